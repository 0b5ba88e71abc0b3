// The row of reading dots: the reader ticks what she has read, the share is shown below.
import { loadBookData, saveBookData } from '../memory.ts';

const dots = [...document.querySelectorAll<HTMLElement>('.prog-dot')];
const readMarks = () => loadBookData<Record<string, boolean>>('read-progress') ?? {};

function draw() {
  const read = readMarks();
  for (const dot of dots) {
    const done = read[dot.dataset.mark!] === true;
    dot.classList.toggle('done', done);
    dot.setAttribute('aria-pressed', String(done));
  }
  const done = dots.filter(({ dataset }) => read[dataset.mark!] === true).length;
  const percent = Math.round((done / dots.length) * 100);
  document.getElementById('progFill')!.style.width = `${percent}%`;
  document.getElementById('progPct')!.textContent = `${percent}% concluído`;
}

for (const dot of dots) {
  dot.addEventListener('click', () => {
    const read = readMarks();
    const mark = dot.dataset.mark!;
    saveBookData('read-progress', { ...read, [mark]: !read[mark] });
    draw();
  });
}

// The button at a topic's end ticks the topic's dot too.
document.addEventListener('klv-study-progress', draw);
draw();
