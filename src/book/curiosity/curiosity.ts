/*
 * Lets each mascot box on the page hand out the texts stored in its data. One click listener per
 * box reads the pressed button's data: an answer, a step to the next text, or a way to close. A
 * "next" box shows the text itself, and each step is also announced for the mascot to say.
 */
import { between } from '../chance.ts';
import { announce } from '../events.ts';

const refusal = '🙄 Tá bom, tá bom... você que perde a curiosidade!';

function wake(box: HTMLElement): void {
  const texts = JSON.parse(box.dataset.texts!) as string[];
  const message = box.querySelector('.sec-mascot-msg')!;
  const shownAtFirst = box.dataset.box === 'next';
  // Starting at -1, a first step of one lands on text 0; a box that already shows text 0 goes on
  // to 1.
  let index = shownAtFirst ? 0 : -1;

  box.addEventListener('click', ({ target }) => {
    const button = (target as Element).closest<HTMLElement>('button');
    const answer = button?.dataset.answer;
    if (answer === 'yes' || answer === 'no') {
      message.textContent = answer === 'yes' ? `🤓 ${texts[0]}` : refusal;
      button!.parentElement!.remove();
    }
    if (answer === 'next' || (shownAtFirst && !button)) {
      // Among three texts a draw of 0.4 moves one on and 1.7 moves two; the remainder wraps 3 back
      // to 0.
      const steps = box.dataset.random ? Math.ceil(between(0, texts.length - 1)) : 1;
      index = (index + steps) % texts.length;
      if (shownAtFirst) message.textContent = texts[index]!;
      announce('book:say', { text: texts[index]! });
    }
    if (button?.dataset.closes === 'hides') box.hidden = true;
    if (button?.dataset.closes === 'shrinks') {
      box.classList.add('mini');
      button.remove();
      // The focused button has just been removed, so focus moves to the hint, without scrolling
      // the page.
      box.querySelector<HTMLElement>('.sec-mascot-hint')?.focus({ preventScroll: true });
    }
  });
}

document.querySelectorAll<HTMLElement>('.sec-mascot').forEach(wake);
