// Crowns a topic in the book's summary once everything in it is done.
import { newElement } from '../../frame/parts.ts';
import { debounced } from '../../platform/pause.ts';
import { crownLabel, progressOf } from './progress.ts';
import './crown.css';

// The dots of a book's saved quizzes gild themselves.
const entries = '.s-item, a[href^="#"]:not([data-quiz]), [data-target]';
const withoutCrown = ['', 'cover', 'capa', 'sumario'];
const delay = 120;

/**
 * A bare "#" doesn't match, since a character must follow it, so such an entry falls back to its
 * data-target, and without one to an empty string.
 */
const targetOf = (entry: HTMLElement): string =>
  /^#(.+)/.exec(entry.getAttribute('href') ?? '')?.[1] ?? entry.dataset.target ?? '';

const reportsIn = (section: HTMLElement) =>
  [...section.querySelectorAll<HTMLElement>('[data-klv-answers], [data-klv-activity="true"]')].map(
    ({ dataset }) => progressOf(dataset),
  );

/**
 * Every score is read afresh from the page, so it makes no difference which activity reported, or
 * in what order.
 */
function refresh(): void {
  for (const entry of document.querySelectorAll<HTMLElement>(`#sumario :is(${entries})`)) {
    const target = targetOf(entry);
    // An entry without a target gives an empty string, which the list holds too. Lower case lets
    // "Capa" match "capa".
    const section = withoutCrown.includes(target.toLowerCase())
      ? null
      : document.getElementById(target);
    // A section that isn't on the page also gives an empty label, which takes an earlier crown
    // away.
    crown(entry, section ? crownLabel(reportsIn(section)) : '');
  }
}

function crown(entry: HTMLElement, label: string): void {
  // No stored score counts as an empty label, so entries whose label hasn't changed are left
  // untouched.
  if ((entry.dataset.klvTopicScore ?? '') === label) return;
  // The old badge goes first: when 1/2 becomes 2/2, the entry must not end up with two.
  entry.querySelector('.klv-topic-crown')?.remove();
  entry.classList.toggle('klv-topic-mastered', label !== '');
  if (!label) {
    delete entry.dataset.klvTopicScore;
    delete entry.dataset.klvTopicComplete;
    return;
  }
  entry.dataset.klvTopicScore = label;
  entry.dataset.klvTopicComplete = '1';
  const badge = newElement('span', 'klv-topic-crown');
  badge.setAttribute('role', 'img');
  badge.setAttribute('aria-label', `Pontuacao do topico: ${label}`);
  const icon = newElement('span', 'klv-topic-crown-icon', '👑');
  icon.setAttribute('aria-hidden', 'true');
  badge.append(icon, newElement('span', 'klv-topic-crown-score', label));
  entry.append(badge);
}

declare global {
  var KLVSummaryCrownRuntime: { refresh: () => void } | undefined;
}

function start(): void {
  const schedule = debounced(delay, refresh);
  // Crowns what is already done when the page opens, before any progress event.
  schedule();
  document.addEventListener('klv-activity-progress', schedule);
}

// If the script runs twice, the second run finds the global and adds no second listener.
if (!globalThis.KLVSummaryCrownRuntime) {
  globalThis.KLVSummaryCrownRuntime = { refresh };
  if (document.getElementById('sumario')) start();
}
