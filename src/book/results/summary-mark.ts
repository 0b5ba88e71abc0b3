// "Salvo" at a topic's entry in the summary, in the books that want it.
import { newElement } from '../../frame/parts.ts';
import { savedResult, watchResults } from './saved.ts';

function markSummary(quiz: HTMLElement): void {
  // The entry is the one that links to the section around the quiz. Where the summary has none,
  // nothing is made and nothing is watched.
  const entry = document.querySelector(
    `#sumario .s-item[href="#${quiz.closest('section[id]')?.id}"]`,
  );
  if (!entry) return;
  const icon = newElement('span', 'quiz-saved-badge-icon');
  icon.setAttribute('aria-hidden', 'true');
  icon.textContent = quiz.dataset.summaryMark === 'sent' ? '👑' : '🏆';
  const text = document.createElement('span');
  const badge = newElement('span', 'quiz-saved-badge');
  badge.append(icon, text);

  watchResults(() => {
    const result = savedResult(quiz.id);
    const when = quiz.dataset.summaryMark;
    // With "saved" a result on the device is enough; with "sent" the mark waits until the school
    // has it.
    const marks = result !== null && (result.sent || when === 'saved');
    entry.classList.toggle(when === 'sent' ? 'quiz-saved-topic' : 'topic-done', marks);
    text.textContent = result?.sent ? 'Salvo' : 'Só neste aparelho';
    // There is one badge for all draws, and appending it again only moves it, so it can't appear
    // twice.
    if (marks) entry.append(badge);
    else badge.remove();
  });
}

for (const quiz of document.querySelectorAll<HTMLElement>('[data-summary-mark]')) markSummary(quiz);
