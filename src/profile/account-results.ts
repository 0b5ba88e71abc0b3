// What stands under an account's card: every quiz with its answers, and the grades.
import { html } from 'lit-html';
import { groupBy } from '../platform/lists.ts';
import type { SupabaseClient } from '../platform/supabase.ts';
import { formatDate } from '../school/wording.ts';
import { section } from './card.ts';
import { gradeCards, gradesSection, loadForAuthAluno } from './grades/cards.ts';
import { reportPanel } from './grades/report-panel.ts';
import type { Person } from './person.ts';
import { percentOf, scoreStyle, type Score } from './rules.ts';

interface QuizResult extends Score {
  book_label: string | null;
  quiz_id: string;
  quiz_label: string | null;
  completed_at: string | null;
  answers: unknown;
}

/**
 * The shape of the answers isn't promised, so anything but a filled array becomes one line saying
 * that there are no details. An entry counts as right just when `correct` is exactly true, so a
 * null entry shows as wrong. Without a questionId its place in the list names it: index 0 becomes
 * "Questão 1".
 */
function answerLines(answers: unknown) {
  if (!Array.isArray(answers) || answers.length === 0) {
    return html`<li>Detalhes não disponíveis</li>`;
  }
  return answers.map(
    (answer: { questionId?: unknown; correct?: unknown } | null, index) =>
      html`<li>
        <span>${answer?.correct === true ? '✅' : '❌'}</span>
        <span>${String(answer?.questionId || `Questão ${index + 1}`)}</span>
        <b>${answer?.correct === true ? 'Correto' : 'Errado'}</b>
      </li>`,
  );
}

function quizRow(result: QuizResult) {
  // Worked out once for both the label and the colour: 119 of 200 gives 60, which scoreStyle calls
  // 'good'.
  const percent = percentOf(result);
  const date = formatDate(result.completed_at);
  return html`<details class="qr-row">
    <summary>
      <span>${result.quiz_label || result.quiz_id}<small>${date && ` · ${date}`}</small></span>
      <b class="qr-score ${scoreStyle(percent)}">${result.correct}/${result.total} (${percent}%)</b>
      <span class="chevron" aria-hidden="true">▼</span>
    </summary>
    <ul>
      ${answerLines(result.answers)}
    </ul>
  </details>`;
}

/**
 * Expects the rows in the order in which readAccountResults asks for them, by book and then by
 * quiz; nothing is sorted here.
 */
const quizList = (results: QuizResult[]) =>
  results.length === 0
    ? html`<p class="empty">Nenhum quiz realizado ainda.</p>`
    : groupBy(results, (result) => result.book_label).map(
        ([book, quizzes]) =>
          html`<h4>📖 ${book}</h4>
            ${quizzes.map(quizRow)}`,
      );

/** The owner gets her report card, the teacher the table of grades. */
export async function readAccountResults(client: SupabaseClient, person: Person, isOwner: boolean) {
  // Neither read needs the other's answer, so they run side by side.
  const [results, cards] = await Promise.all([
    client
      .from('quiz_results')
      .select()
      .eq('user_id', person.id)
      .order('book_label')
      .order('quiz_id'),
    loadForAuthAluno(client, person.id),
  ]);
  const list = html`<div id="quiz-results-body">${quizList(results.data ?? [])}</div>`;
  // The teacher finds the grades in gradesSection below, so here they are left out; gradeCards
  // takes the missing list for an empty one and drops that card.
  const shownHere = isOwner ? cards : { notifications: cards.notifications };
  return [
    section('📊 DESEMPENHO NOS QUIZZES', [list, gradeCards(shownHere)], 'quiz-results-section'),
    isOwner ? reportPanel('klv-auth-student-notes', person) : gradesSection(cards.grades),
  ];
}
