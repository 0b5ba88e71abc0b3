// The row of reading dots: the reader ticks what she has read, the share is shown below.
import { loadBookData, saveBookData } from '../memory.ts';
import { shareRead } from './share.ts';

const dots = [...document.querySelectorAll<HTMLElement>('.prog-dot')];
const buttons = [...document.querySelectorAll<HTMLElement>('[data-topic-complete]')];
const readMarks = () => loadBookData<Record<string, boolean>>('read-progress') ?? {};

function draw() {
  const read = readMarks();
  for (const dot of dots) {
    const done = read[dot.dataset.mark!] === true;
    dot.classList.toggle('done', done);
    dot.setAttribute('aria-pressed', String(done));
  }
  for (const button of buttons) {
    const { topicComplete, topicIndex } = button.dataset;
    const done = read[topicComplete!] === true;
    button.classList.toggle('done', done);
    button.textContent = done ? `✅ Assunto ${topicIndex} concluído` : 'Concluir esse assunto';
  }
  const done = dots.filter(({ dataset }) => read[dataset.mark!] === true).length;
  const { percent, text } = shareRead(done, dots.length, buttons.length > 0);
  document.getElementById('progFill')!.style.width = `${percent}%`;
  document.getElementById('progPct')!.textContent = text;
}

for (const control of [...dots, ...buttons]) {
  control.addEventListener('click', () => {
    const read = readMarks();
    const mark = control.dataset.mark ?? control.dataset.topicComplete!;
    saveBookData('read-progress', { ...read, [mark]: !read[mark] });
    draw();
  });
}

// The button at a topic's end ticks the topic's dot too.
document.addEventListener('klv-study-progress', draw);
draw();
