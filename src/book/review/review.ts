// Keeps the review's panel and the rows of dots in step with what is saved.
import { savedResult, watchResults } from '../results/saved.ts';
import { markOf, sumUp } from './rules.ts';

const all = (selector: string, within: ParentNode = document) =>
  Array.from(within.querySelectorAll<HTMLElement>(selector));

function drawPanel(panel: HTMLElement) {
  const percents = all('[data-quiz]', panel).flatMap((row) => {
    const percent = savedResult(row.dataset.quiz!)?.percent;
    // Compared with undefined because 0 is a real result: a quiz with nothing right gets a mark,
    // an open one gets the dash.
    const mark = percent === undefined ? null : markOf(percent);
    row.dataset.tone = mark?.tone ?? 'open';
    row.style.setProperty('--share', `${percent ?? 0}%`);
    row.querySelector('b')!.textContent = mark ? `${mark.emoji} ${percent}%` : '—';
    // An empty array vanishes in flatMap, so open quizzes leave no trace in the list. Rows of 80%,
    // open and 0% give [80, 0], and sumUp makes a mean of 40 from them.
    return percent ?? [];
  });
  const lines = sumUp(percents);
  all('#progressoResumo > *', panel).forEach((line, at) => (line.textContent = lines[at]!));
}

function drawDots(row: HTMLElement) {
  const dots = all('[data-quiz]', row);
  // savedResult gives an object even for a score of 0, so a dot tells that a quiz is done, not
  // that it went well.
  const done = dots.filter((dot) => savedResult(dot.dataset.quiz!));
  for (const dot of dots) {
    dot.classList.toggle('done', done.includes(dot));
    dot.title = `${dot.dataset.name}: ${done.includes(dot) ? 'Concluído' : 'Pendente'}`;
    dot.setAttribute('aria-label', dot.title);
  }
  const percent = Math.round((done.length / dots.length) * 100);
  row.style.setProperty('--share', `${percent}%`);
  row.querySelector('p')!.textContent = `${percent}% concluído`;
}

// This draws at once and after each change, so both kinds of display start out right without a
// first call of their own.
watchResults(() => {
  all('#progressoPainel').forEach(drawPanel);
  all('.saved-dots').forEach(drawDots);
});
