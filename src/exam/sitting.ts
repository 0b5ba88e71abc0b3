// One attempt, from its questions to its result.
import type { Incident } from '../frame/absence/detector.ts';
import { ask } from '../frame/dialog.ts';
import { part, setTexts } from '../frame/parts.ts';
import { AnswerSheet } from './answer-sheet.ts';
import { KlvExamGuard } from './guard.ts';
import { registerIncident, type Sequel } from './incidents.ts';
import { shareWithOtherTabs } from './other-tabs.ts';
import {
  AttemptOver,
  ExamClosed,
  type Answers,
  type ExamProcedures,
  type ExamQuestion,
  type ExamResult,
} from './procedures.ts';
import type { KeptRecord } from './record.ts';
import * as view from './view.ts';

/**
 * Runs one attempt by joining the answer sheet, the guard that reports absences and the record
 * that all tabs share. The state goes from running to submitting to over, and back to running when
 * a submission fails. The finish button, the incident that reaches the limit, a save refused
 * because the attempt is over and a sheet no longer open all lead to the same submit step, which
 * also fetches the result. A timer keeps sending what is unsaved. Drawing reads the record afresh,
 * so choices made in another tab show up here.
 */
export interface SittingOptions {
  server: ExamProcedures;
  record: KeptRecord;
  attemptId: string;
  questions: ExamQuestion[];
  stored: Answers;
  /** The incident that ends the attempt. */
  limit: number;
  onResult(result: ExamResult, examClosed: boolean): void;
}

/** Milliseconds between tries to send what is unsaved. */
const retryEvery = 5000;

export class Sitting {
  readonly #options: SittingOptions;
  readonly #sheet: AnswerSheet;
  readonly #guard = new KlvExamGuard({ onIncident: (incident) => this.#handleIncident(incident) });
  /**
   * Also repeats a submission that failed after the final incident, since catchUp submits while
   * the stage is 'ending'.
   */
  readonly #retries = setInterval(() => this.catchUp(), retryEvery);
  readonly #tabs: ReturnType<typeof shareWithOtherTabs>;
  #state: 'running' | 'submitting' | 'over' = 'running';
  #saveFailed = false;
  /** That her exam wasn't handed in matters more than that a later try to save failed. */
  #submitFailed = false;
  #examClosed = false;

  constructor(options: SittingOptions) {
    const { record, attemptId, stored, server } = (this.#options = options);
    const save = (question: string, letter: string) =>
      server.save(attemptId, question, letter).catch((error: unknown) => {
        // Noted here because #follow treats a closed exam like any other AttemptOver and just
        // submits; the flag lets onResult tell the two apart. The error is thrown on so that the
        // save still counts as failed.
        if (error instanceof ExamClosed) this.#examClosed = true;
        throw error;
      });
    // Must be set before the first #draw, which asks the sheet for the state of each question.
    this.#sheet = new AnswerSheet(record, attemptId, stored, save, () => this.#draw());
    this.#tabs = shareWithOtherTabs(attemptId);
    void this.#guard.start();
    this.#draw();
    view.showCard('running');
    view.updateStatus('Prova iniciada. Cada resposta é salva automaticamente.');
    // A reload does not undo the incident that ended the attempt.
    if (this.#ending) void this.#submit();
    else this.catchUp();
  }

  get #ending(): boolean {
    return this.#options.record.read().stage === 'ending';
  }

  /** Sends what is unsaved, and shows the result if the attempt has ended elsewhere. */
  catchUp(): void {
    if (this.#state !== 'running') return;
    if (this.#sheet.isOpen && !this.#ending) this.#follow(this.#sheet.sendUnsaved());
    else void this.#submit();
  }

  /** Another tab has written the record. */
  onRecordChange(): void {
    if (this.#sheet.isOpen) this.#draw();
    else this.catchUp();
  }

  async submitExam(): Promise<void> {
    const { questions, record } = this.#options;
    const remaining = view.remainingOf(questions, record.read().answers);
    const question = `Ainda faltam ${remaining} questões sem resposta. Se você finalizar agora, a pontuação atual será enviada ao professor. Deseja continuar?`;
    const choices = { yes: 'Finalizar', no: 'Voltar à prova', danger: true };
    // Asks only when something is blank and no incident has ended the attempt; with nothing left
    // to answer the exam is sent without a question.
    if (remaining === 0 || this.#ending || (await ask(question, choices))) await this.#submit();
  }

  resumeAfterIncident(): void {
    view.hideIncident();
    this.#register('retorno_prova');
    void this.#guard.requestFullscreen();
    void this.#guard.requestWakeLock();
    view.updateStatus('Você retornou para a prova. Continue com atenção.');
  }

  finishFromIncident(automatic: boolean): void {
    view.hideIncident();
    // Written before #submit, which reads the stage to send 'abortada' instead of 'finalizada'.
    // Since it is in the record, a reload finds it and submits again.
    if (this.#sheet.isOpen) this.#options.record.change({ stage: 'ending' });
    const why = automatic ? 'encerramento_automatico_por_incidente' : 'encerramento_por_saida';
    this.#register(why);
    void this.#submit();
    if (!automatic) return;
    // #submit has already run up to its first await and set its own status, so this text replaces
    // that one.
    view.updateStatus('Limite de incidentes atingido. Encerrando a prova com a pontuação atual...');
  }

  #handleIncident(incident: Incident): void {
    // Who has handed in her paper may look away while it travels.
    if (this.#state !== 'running' || this.#ending || !this.#sheet.isOpen) return this.catchUp();
    // These two types are reported on her return, when a mark left by the other tab is still
    // fresh. A split screen gets no such excuse.
    const cameBack = incident.type === 'saida_app' || incident.type === 'janela_flutuante';
    // A hidden page loses its hold on the screen.
    if (cameBack && this.#tabs.anotherWasJustInFront()) return void this.#guard.requestWakeLock();
    const { record, limit } = this.#options;
    const incidentsUsed = record.read().incidentsUsed + 1;
    // Stored before anything is shown, so a reload does not give the incident back. With a limit
    // of 3, a count of 2 becomes 3 here and the attempt ends below.
    record.change({ incidentsUsed });
    this.#register(incident);
    this.#draw();
    view.showIncident(incident.secondsAway, incidentsUsed, limit);
    if (incidentsUsed >= limit) this.finishFromIncident(true);
  }

  #register(what: Incident | Sequel): void {
    registerIncident(this.#options.record, this.#options.attemptId, what);
  }

  #follow(saving: Promise<void>): void {
    saving.then(
      () => {
        const { unsaved } = this.#options.record.read();
        // The good news is told only after an earlier failure, and only once nothing is left
        // unsaved; an ordinary save leaves the status alone.
        if (!this.#saveFailed || unsaved.length > 0 || this.#state !== 'running') return;
        this.#saveFailed = false;
        this.#submitFailed = false;
        view.updateStatus('A conexão voltou. Todas as suas respostas estão salvas.');
      },
      (error: Error) => {
        if (this.#state !== 'running') return;
        if (error instanceof AttemptOver) return void this.#submit();
        this.#saveFailed = true;
        if (!this.#submitFailed) view.updateStatus(error.message, 'trouble');
      },
    );
  }

  async #submit(): Promise<void> {
    // Button, timer and incident may all call this. The state changes before the first await, so a
    // second call returns here and one submission travels at a time.
    if (this.#state !== 'running') return;
    const { server, attemptId, record, onResult } = this.#options;
    const status = this.#ending ? 'abortada' : 'finalizada';
    this.#state = 'submitting';
    this.#draw();
    view.updateStatus('Corrigindo prova e salvando nota...');
    try {
      const untold = this.#sheet.isOpen ? record.read().untold : [];
      const result = await server.submit(attemptId, status, this.#sheet.inDoubt(), untold);
      this.#state = 'over';
      clearInterval(this.#retries);
      this.#tabs.stop();
      if (this.#sheet.isOpen) record.change({ stage: 'over', unsaved: [] });
      await this.#guard.stop();
      view.hideIncident();
      onResult(result, this.#examClosed || result.respostas_recusadas === true);
    } catch (error) {
      // Lets the button work again. catchUp repeats the submission by itself only if the stage is
      // 'ending' or the sheet is no longer open; otherwise she has to press the button once more.
      this.#state = 'running';
      this.#submitFailed = true;
      this.#draw();
      view.updateStatus((error as Error).message, 'trouble');
    }
  }

  #draw(): void {
    // The result has replaced the paper by now, and a late redraw would bring the questions back.
    if (this.#state === 'over') return;
    // One reading serves the whole drawing, so answers, save states and the lock agree with each
    // other.
    const kept = this.#options.record.read();
    view.renderExam({
      questions: this.#options.questions,
      answers: kept.answers,
      stateOf: (question) => this.#sheet.stateOf(question, kept),
      locked: this.#state !== 'running' || kept.stage !== 'open',
      onChoice: (question, letter) => this.#follow(this.#sheet.choose(question, letter)),
    });
    setTexts({ 'incident-count': kept.incidentsUsed });
    part<HTMLButtonElement>('exam-submit-btn').disabled = this.#state !== 'running';
  }
}
