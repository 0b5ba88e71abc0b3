/*
 * Opens one note at a time below a marked text and reports progress on each toggle. Clicks and
 * keys both end in toggle, which keeps the open state in aria-expanded.
 */
import { fill } from '../../quiz/patterns.ts';
import { wake } from '../wake.ts';

wake('marked-text', (card, _record, host) => {
  const marks = Array.from(card.querySelectorAll<HTMLElement>('.marked'));
  const notes = Array.from(card.querySelectorAll<HTMLElement>('.marked-note'));
  // Two marks for the same note count once towards being done.
  const names = new Set(marks.map(({ dataset }) => dataset.note));
  const count = card.querySelector<HTMLElement>('[data-count]');
  const seen = new Set<string | undefined>();
  let opened = 0;

  function toggle(mark: HTMLElement) {
    const { note } = mark.dataset;
    const opens = mark.getAttribute('aria-expanded') !== 'true';
    for (const other of marks) other.setAttribute('aria-expanded', String(opens && other === mark));
    // Paragraphs can share a note's name, so only the note in the mark's own part is shown.
    for (const text of notes)
      text.hidden =
        !opens || text.dataset.name !== note || !text.closest('.marked-part')!.contains(mark);
    seen.add(note);
    if (opens) opened += 1;
    if (count) count.textContent = fill(count.dataset.count!, { opened });
    host.progress({ done: seen.size === names.size, score: 0, total: 0 });
  }

  for (const mark of marks) {
    mark.addEventListener('click', () => toggle(mark));
    mark.addEventListener('keydown', (event) => {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      // Otherwise the space bar would also scroll the page.
      event.preventDefault();
      toggle(mark);
    });
  }
});
