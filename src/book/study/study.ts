/*
 * Keeps the study buttons, the links of the summary and the progress line in step with the stored
 * marks. A click, a quiz result or a caller of the global object goes through setComplete, which
 * stores the mark, redraws and then tells the page by an event. The drawing functions hold no
 * state of their own: they ask isStudied again on each run, so refresh can be called at any time
 * and as often as needed.
 */
import { newElement } from '../../frame/parts.ts';
import { local } from '../../platform/store.ts';
import { entryKey } from '../memory.ts';
import { savedResult, watchResults } from '../results/saved.ts';
import { isStudied, markStudied, own } from './marks.ts';

const buttons = () => document.querySelectorAll<HTMLElement>('[data-klv-study-btn]');

function drawButton(button: HTMLElement): void {
  const studied = isStudied(button.dataset.klvStudyBtn!);
  // Nothing to do where the button shows this state already. Before the first drawing `complete`
  // is unset and equals neither '1' nor '0', so that one goes through.
  if (button.dataset.complete === (studied ? '1' : '0')) return;
  button.dataset.complete = studied ? '1' : '0';
  button.setAttribute('aria-pressed', String(studied));
  const label = button.querySelector('.klv-study-btn-label')!;
  // With a book's own wording a studied topic locks its button. This form leaves before the icon
  // is looked up, so its buttons need only a label.
  if (own) {
    (button as HTMLButtonElement).disabled = studied;
    label.textContent = studied ? own.done : own.button;
    return;
  }
  button.title = studied
    ? 'Toque novamente para desmarcar este tema'
    : 'Marcar este tema como estudado';
  button.querySelector('.klv-study-btn-icon')!.textContent = studied ? '☑' : '🏆';
  label.textContent = studied ? 'Estudo Concluído!' : 'Concluir Estudo deste Tema';
}

/** The share of studied topics, in the summary. */
function drawCount(): void {
  const count = document.getElementById('progCount');
  if (!count) return;
  const targets = [...buttons()].map(({ dataset }) => dataset.klvStudyBtn!);
  const done = targets.filter(isStudied).length;
  // 3 of 8 topics are 37.5, shown as 38%.
  const percent = Math.round((done / targets.length) * 100);
  document.getElementById('progFill')!.style.width = `${percent}%`;
  document.getElementById('progPct')!.textContent = `${percent}% concluído`;
  count.textContent = `${done} de ${targets.length} temas concluídos`;
}

/** The summary's entry of a studied topic turns gold and carries a check. */
function drawEntry(entry: HTMLElement, studied: boolean): void {
  if (entry.classList.contains('klv-study-complete') === studied) return;
  entry.classList.toggle('klv-study-complete', studied);
  // Goes before a new flag is added, so an entry doesn't collect two of them.
  entry.querySelector('.klv-study-flag')?.remove();
  if (!studied) {
    delete entry.dataset.klvStudyComplete;
    return;
  }
  entry.dataset.klvStudyComplete = '1';
  const flag = newElement('span', 'klv-study-flag');
  flag.ariaHidden = 'true';
  entry.append(flag);
}

function refresh(): void {
  drawCount();
  for (const button of buttons()) {
    drawButton(button);
    const target = button.dataset.klvStudyBtn!;
    // The summary may link to a topic more than once; each of these links is drawn.
    for (const entry of document.querySelectorAll<HTMLElement>(`#sumario a[href="#${target}"]`)) {
      drawEntry(entry, isStudied(target));
    }
  }
}

function setComplete(targetId: string, completed: boolean): void {
  // The mark comes first because refresh reads it back, and the event last, so that its listeners
  // find the page already redrawn.
  markStudied(targetId, completed);
  refresh();
  document.dispatchEvent(
    new CustomEvent('klv-study-progress', { detail: { targetId, completed } }),
  );
}

function completeByQuiz(): void {
  for (const { dataset } of buttons()) {
    const topic = dataset.klvStudyBtn!;
    const quiz = document.querySelector(`#${topic} .quiz-section:not(.inside)`);
    // Topics already studied are passed over, so a later result neither marks them again nor
    // repeats the event. A result that isn't `sent` doesn't count.
    if (quiz && !isStudied(topic) && savedResult(quiz.id)?.sent) setComplete(topic, true);
  }
}

declare global {
  var KLVBookStudyRuntime: { refresh: typeof refresh; setComplete: typeof setComplete } | undefined;
}

globalThis.KLVBookStudyRuntime = { refresh, setComplete };
document.addEventListener('click', ({ target }) => {
  const button = (target as Element).closest<HTMLElement>('[data-klv-study-btn]');
  if (!button) return;
  const topic = button.dataset.klvStudyBtn!;
  setComplete(topic, !isStudied(topic));
});
// A reading dot of this page, another tab of the same book, or this page coming back from the
// browser's memory.
local.onWrite(({ key }) => {
  if (key === entryKey('read-progress')) refresh();
});
// A storage event doesn't reach the page that wrote, which is why this page's own writes are heard
// through onWrite above.
for (const type of ['storage', 'pageshow']) window.addEventListener(type, refresh);
refresh();
if (own?.byQuiz) watchResults(completeByQuiz);
