// The row of reading dots: the reader ticks what she has read, the share is shown below.
import { loadBookData, saveBookData } from '../memory.ts';

const dots = [...document.querySelectorAll<HTMLElement>('.prog-dot')];
const read = loadBookData<Record<string, boolean>>('read-progress') ?? {};

function draw() {
  for (const dot of dots) {
    const done = read[dot.dataset.mark!] === true;
    dot.classList.toggle('done', done);
    dot.setAttribute('aria-pressed', String(done));
  }
  const done = Object.values(read).filter((value) => value === true).length;
  const percent = Math.round((done / dots.length) * 100);
  document.getElementById('progFill')!.style.width = `${percent}%`;
  document.getElementById('progPct')!.textContent = `${percent}% concluído`;
}

for (const dot of dots) {
  dot.addEventListener('click', () => {
    read[dot.dataset.mark!] = !read[dot.dataset.mark!];
    saveBookData('read-progress', read);
    draw();
  });
}

draw();
