/*
 * Plays a round of statements in a new order, one at a time. `answer` counts and announces the
 * choice, starts a timer and draws the reason; `next`, called by that timer or by the button,
 * moves on. `draw` derives the card from `index` and `chosen`, so both must be set before it is
 * called.
 */
import { html, nothing, render } from 'lit-html';
import { announce } from '../../events.ts';
import { findGames } from '../game-data.ts';
import { shuffle } from '../shuffle.ts';
import type { ChoiceRound } from './record.ts';
import { isRight, pauseAfter, wonRound } from './rules.ts';

function play({ name, choices, items: all }: ChoiceRound): void {
  const place = document.getElementById(`vmCardWrap${name}`)!;
  const score = document.getElementById(`vmScore${name}`)!;
  const items = shuffle(all);
  let index = 0;
  let right = 0;
  let answered = 0;
  // Open is `null` and not 0, because 0 is the position of the first choice.
  let chosen: number | null = null;
  let advance = 0;

  function answer(choice: number) {
    const item = items[index]!;
    chosen = choice;
    answered += 1;
    right += isRight(item, choice) ? 1 : 0;
    score.textContent = `Pontuação: ${right}/${answered}`;
    announce('book:answer', {
      right: isRight(item, choice),
      correct: right,
      answered,
      total: items.length,
    });
    advance = window.setTimeout(next, pauseAfter(item));
    draw();
    // Must follow `draw`, which disables the button just pressed and creates this one.
    place.querySelector<HTMLElement>('.vm-next')!.focus({ preventScroll: true });
  }

  function next() {
    // When the button is faster than the timer, the timer still waits; left running, it would skip
    // the following item.
    clearTimeout(advance);
    // Asked before drawing, as the focused button is gone afterwards. If her focus was elsewhere
    // on the page, it stays there.
    const wasHere = place.contains(document.activeElement);
    index += 1;
    chosen = null;
    draw();
    // The button she was on is gone: go on reading where the game goes on.
    if (wasHere) place.querySelector<HTMLElement>('[tabindex]')!.focus({ preventScroll: true });
  }

  function draw() {
    const item = items[index];
    // Past the last position there is no item, which is what ends the game: with 10 items, when
    // `index` is 10. There 7 right give the trophy and 6 don't.
    if (!item) {
      render(
        html`<div class="vm-card vm-end" tabindex="-1">
          <span aria-hidden="true">${wonRound(right, items.length) ? '🏆' : '📚'}</span>
          <b>Fim do jogo!</b>
          <p>Você acertou ${right} de ${items.length} afirmações.</p>
        </div>`,
        place,
      );
      return;
    }
    const won = chosen !== null && isRight(item, chosen);
    render(
      html`<div class="vm-card">
        <p class="vm-statement" tabindex="-1">${item.text}</p>
        <div class="vm-btns">
          ${choices.map(
            (label, choice) =>
              html`<button
                type="button"
                class="vm-btn ${choice === chosen ? 'chosen' : ''}"
                ?disabled=${chosen !== null}
                @click=${() => answer(choice)}
              >
                ${label}
              </button>`,
          )}
        </div>
        <p
          class="vm-result ${chosen === null ? '' : won ? 'correct' : 'wrong'}"
          id="vmRes${name}"
          role="status"
        >
          ${chosen === null ? nothing : `${won ? '✅' : '❌'} ${item.why}`}
        </p>
        ${
          chosen === null
            ? nothing
            : html`<button type="button" class="vm-next" @click=${next}>Continuar →</button>`
        }
      </div>`,
      place,
    );
  }

  draw();
}

for (const { game } of findGames<ChoiceRound>('choice-round')) play(game);
