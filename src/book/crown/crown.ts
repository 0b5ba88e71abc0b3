// Crowns a topic in the book's summary once everything in it is done.
import { progressOf } from './progress.ts';
import './crown.css';

const entries = '.s-item, a[href^="#"], [data-target]';
const withoutCrown = ['', 'cover', 'capa', 'sumario'];
/** What drifts or talks all the time and never holds an activity. */
const restless = '#floaters, #particles, .sfloat-layer, #sumario, [id^="velmo"], [id^="mascot"]';
const delay = 120;

const targetOf = (entry: HTMLElement): string =>
  /^#(.+)/.exec(entry.getAttribute('href') ?? '')?.[1] ?? entry.dataset.target ?? '';

function refresh(): void {
  for (const entry of document.querySelectorAll<HTMLElement>(`#sumario :is(${entries})`)) {
    const target = targetOf(entry);
    const section = withoutCrown.includes(target.toLowerCase())
      ? null
      : document.getElementById(target);
    crown(entry, section ? finishedLabel(section) : '');
  }
}

/** The topic's score, or nothing while something in it is still open. */
function finishedLabel(section: HTMLElement): string {
  const { activities, completed, correct, total } = progressOf(section);
  if (activities === 0 || completed < activities) return '';
  return total > 0 ? `${correct}/${total}` : `${completed}/${activities}`;
}

function crown(entry: HTMLElement, label: string): void {
  if ((entry.dataset.klvTopicScore ?? '') === label) return;
  entry.querySelector('.klv-topic-crown')?.remove();
  entry.classList.toggle('klv-topic-mastered', label !== '');
  if (!label) {
    delete entry.dataset.klvTopicScore;
    delete entry.dataset.klvTopicComplete;
    return;
  }
  entry.dataset.klvTopicScore = label;
  entry.dataset.klvTopicComplete = '1';
  const badge = part('klv-topic-crown', '');
  badge.setAttribute('role', 'img');
  badge.setAttribute('aria-label', `Pontuacao do topico: ${label}`);
  const icon = part('klv-topic-crown-icon', '👑');
  icon.ariaHidden = 'true';
  badge.append(icon, part('klv-topic-crown-score', label));
  entry.append(badge);
}

function part(name: string, text: string): HTMLElement {
  const element = document.createElement('span');
  element.className = name;
  element.textContent = text;
  return element;
}

declare global {
  var KLVSummaryCrownRuntime: { refresh: () => void } | undefined;
}

function start(): void {
  let timer = 0;
  const schedule = () => {
    clearTimeout(timer);
    timer = window.setTimeout(refresh, delay);
  };
  refresh();
  new MutationObserver((changes) => {
    const matters = ({ target }: MutationRecord) => !(target as Element).closest(restless);
    if (changes.some(matters)) schedule();
  }).observe(document.body, {
    subtree: true,
    childList: true,
    attributeFilter: [
      'class',
      'disabled',
      'data-answered',
      'data-done',
      'data-klv-activity',
      'data-klv-activity-complete',
      'data-klv-activity-score',
      'data-klv-activity-total',
      'data-klv-answers',
    ],
  });
  document.addEventListener('klv-activity-progress', schedule);
  for (const type of ['pageshow', 'storage']) window.addEventListener(type, schedule);
}

if (!globalThis.KLVSummaryCrownRuntime) {
  globalThis.KLVSummaryCrownRuntime = { refresh };
  if (document.getElementById('sumario')) start();
}
