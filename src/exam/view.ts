// Draws the exam page.
import { html, nothing, render } from 'lit-html';
import { setBlocking } from '../frame/overlay.ts';
import { part, setTexts } from '../frame/parts.ts';
import { formatGrade } from '../school/wording.ts';
import type { SaveState } from './answer-sheet.ts';
import type { Answers, ExamQuestion, ExamResult } from './procedures.ts';
import { limitOf, questionsOf, worthOf, type ExamTemplate } from './template.ts';

/**
 * Puts the exam's data into elements that the page already has, and keeps no state of its own.
 * Simple texts go through setTexts, while the questions are lit-html templates drawn again from a
 * Paper whenever something changes. Clicks go back to the caller through the Paper's onChoice, so
 * a choice shows as selected only when the next drawing brings it in the answers. The body's data
 * attributes carry the current card and the look of the status.
 */
export function updateStatus(text: string, look: 'plain' | 'trouble' = 'plain'): void {
  setTexts({ 'exam-status-main': text, 'exam-status-aside': text });
  document.body.dataset.status = look;
}

export function showCard(shown: 'intro' | 'running' | 'result'): void {
  for (const card of ['intro', 'running', 'result']) {
    part(`exam-${card}-card`).hidden = card !== shown;
  }
  part('exam-submit-btn').hidden = shown !== 'running';
  document.body.dataset.card = shown;
  scrollTo(0, 0);
  // Comes after the card is unhidden, because a hidden element cannot take the focus. Without
  // preventScroll the focus could move the page away from the top just set.
  part(`exam-${shown}-card`).focus({ preventScroll: true });
}

/**
 * Attempts and incidents share one limit, 3 when the template sets none. The worth of a question
 * is rounded to three decimals: 10 points over 30 questions show as 0,333.
 */
export function renderIntro(template: ExamTemplate, studentName: string): void {
  setTexts({
    'exam-title': template.titulo,
    'exam-subtitle':
      template.instrucoes ||
      'Leia com atenção, responda com calma e finalize apenas quando concluir a prova.',
    'meta-bimestre': `${template.bimestre}º bimestre`,
    'meta-disciplina': template.disciplina_nome,
    'meta-questoes': `${questionsOf(template)} questões`,
    'meta-nota': `${worthOf(template)} por questão - total ${formatGrade(template.nota_maxima)}`,
    'attempt-limit': limitOf(template),
    'incident-limit': limitOf(template),
    'student-name': studentName,
  });
  part('exam-facts').hidden = false;
}

/**
 * Typed by SaveState, so a new state does not compile until it has a label here.
 */
const badges: Record<SaveState, string> = {
  blank: 'Não respondida',
  kept: 'Salva localmente',
  saving: 'Salvando...',
  failed: 'Falha ao salvar',
  saved: 'Salva local e online',
};

export interface Paper {
  questions: ExamQuestion[];
  answers: Answers;
  stateOf(question: string): SaveState;
  /** No choice can be changed now. */
  locked: boolean;
  onChoice(question: string, letter: string): void;
}

/**
 * A column that is null or blank gives no button, and the others keep their letters: without C,
 * the fourth option is still D. That matters because the letter is what gets saved as the answer.
 */
function renderOption(paper: Paper, question: ExamQuestion, column: 'a' | 'b' | 'c' | 'd' | 'e') {
  const text = question[`alternativa_${column}`];
  if (!text?.trim()) return nothing;
  const letter = column.toUpperCase();
  // Compares with the capital letter, the same form that onChoice hands out; a stored 'a' would
  // not show as chosen.
  const chosen = paper.answers[question.id] === letter;
  return html`<button
    type="button"
    class="exam-option ${chosen ? 'is-selected' : ''}"
    aria-pressed=${chosen}
    data-question-id=${question.id}
    data-answer=${letter}
    ?disabled=${paper.locked}
    @click=${() => paper.onChoice(question.id, letter)}
  >
    <span class="exam-option-letter">${letter}</span>
    <span class="exam-option-text">${text}</span>
  </button>`;
}

function renderQuestion(paper: Paper, question: ExamQuestion, index: number) {
  const { id, texto_base, enunciado } = question;
  const state = paper.stateOf(id);
  return html`<article class="exam-question-card" data-question-id=${id}>
    <div class="exam-question-top">
      <span class="exam-question-num">Questão ${index + 1}</span>
      <span class="exam-question-save" id="save-${id}" data-state=${state}>${badges[state]}</span>
    </div>
    ${texto_base ? html`<p class="exam-base-text" .textContent=${texto_base}></p>` : nothing}
    <h2 class="exam-question-text" id="ask-${id}">${enunciado}</h2>
    <div class="exam-options" role="group" aria-labelledby="ask-${id}">
      ${(['a', 'b', 'c', 'd', 'e'] as const).map((column) => renderOption(paper, question, column))}
    </div>
  </article>`;
}

/**
 * Goes by the questions on the paper, so answers under other ids do not count. An empty string is
 * as good as no answer. With 20 questions and 17 answered it gives 3, and renderExam shows 17 /
 * 20.
 */
export const remainingOf = (questions: ExamQuestion[], answers: Answers): number =>
  questions.filter(({ id }) => !answers[id]).length;

export function renderExam(paper: Paper): void {
  const { questions, answers } = paper;
  const remaining = remainingOf(questions, answers);
  // lit-html changes only what differs from the last drawing, so frequent redraws leave the
  // existing buttons, and the focus on them, in place.
  render(
    questions.map((question, index) => renderQuestion(paper, question, index)),
    part('exam-questions'),
  );
  setTexts({
    'question-count': questions.length,
    'progress-count': `${questions.length - remaining} / ${questions.length}`,
    'remaining-count': remaining,
  });
}

/**
 * With a limit of 3, a count of 2 still warns, while 3 announces the end. The texts are set before
 * the dialog opens, so the numbers of an earlier incident do not flash up.
 */
export function showIncident(seconds: number, used: number, limit: number): void {
  setTexts({
    'incident-seconds': seconds,
    'incident-used': used,
    'incident-max': limit,
    'incident-warning-text':
      used < limit
        ? 'Se o limite de incidentes for atingido, a prova será encerrada e a pontuação atual será enviada automaticamente.'
        : 'O limite de incidentes foi atingido. A prova será encerrada e a pontuação atual será enviada ao professor.',
  });
  setBlocking(part('incident-modal'), true);
}

/**
 * Also called after a submission when no incident is on show, so closing a closed dialog must do
 * no harm.
 */
export const hideIncident = (): void => setBlocking(part('incident-modal'), false);

/**
 * The grade is the server's nota, not a product worked out here; the formula line only sets it
 * beside the count and the rounded worth.
 */
export function renderResult(result: ExamResult, template: ExamTemplate, mayRetake: boolean): void {
  const grade = formatGrade(result.nota);
  setTexts({
    'result-correct': result.acertos,
    'result-summary-correct': result.acertos,
    'result-total': result.questoes_total,
    'result-errors': result.erros,
    'result-grade': grade,
    'result-formula': `${result.acertos} x ${worthOf(template)} = ${grade}`,
    'result-status-text':
      result.status === 'abortada'
        ? 'A prova foi encerrada antes do fim e a pontuação atual foi registrada para o professor.'
        : 'A prova foi concluída com segurança e a nota final já ficou registrada para o professor.',
  });
  part('exam-retake-btn').hidden = !mayRetake;
  // Emptied through lit-html, which remembers what it drew in this element. Removing the nodes by
  // hand would upset the next renderExam.
  render(nothing, part('exam-questions'));
  showCard('result');
  updateStatus('Prova encerrada. Resultado salvo para o professor.');
}

/**
 * explainClosing writes this into the element that renderResult fills, so it has to run after
 * renderResult or its text is lost.
 */
const closedText =
  'O professor fechou esta prova. Valeram as respostas que chegaram à escola até o fechamento.';

/** Over the result of an attempt that the closing of the exam has ended. */
export const explainClosing = (): void => setTexts({ 'result-status-text': closedText });

/** A closed exam tells nobody its values, so this result is one line. */
export function showClosedResult({ acertos, questoes_total, nota }: ExamResult): void {
  updateStatus(
    `${closedText} Você acertou ${acertos} de ${questoes_total} questões: nota ${formatGrade(nota)}.`,
  );
}
