// The exam page: finds the student and her exam, and starts one attempt after another.
import { part, setTexts } from '../frame/parts.ts';
import { readStoredAlunoSession } from '../people/student.ts';
import { getBackend } from '../platform/backend.ts';
import { backendConfigured } from '../platform/settings.ts';
import { local } from '../platform/store.ts';
import type { SupabaseClient } from '../platform/supabase.ts';
import { runLoadingSequence } from './loading.ts';
import { examProcedures, type ExamProcedures } from './procedures.ts';
import { openRecord, type KeptRecord } from './record.ts';
import { Sitting } from './sitting.ts';
import {
  findTemplate,
  hasNoAttemptLeft,
  limitOf,
  questionsOf,
  type ExamTemplate,
} from './template.ts';
import {
  explainClosing,
  renderIntro,
  renderResult,
  showCard,
  showClosedResult,
  updateStatus,
} from './view.ts';

/**
 * The stored student session wins; the backend's own login is asked when that one has no id. A
 * getSession that fails counts as not logged in: the result is undefined, and init asks her to
 * sign in.
 */
async function getStudentContext(client: SupabaseClient) {
  const student = readStoredAlunoSession();
  if (student?.id) return { id: student.id, nome: student.nome_completo || 'Aluno' };
  const user = (await client.auth.getSession().catch(() => null))?.data.session?.user;
  return user && { id: user.id, nome: String(user.user_metadata.nome_completo || 'Aluno') };
}

function allowStart(allowed: boolean): void {
  for (const id of ['exam-start-btn', 'exam-retake-btn'])
    part<HTMLButtonElement>(id).disabled = !allowed;
}

/** Says why there is no exam, and shows the element that helps. */
function unavailable(status: string, help?: string): void {
  updateStatus(status, 'trouble');
  if (help) part(help).hidden = false;
}

/** The exam was closed while she was away from her attempt: what it holds can still be graded. */
function offerHandingIn(server: ExamProcedures, record: KeptRecord, attemptId: string): void {
  // Takes over the start button. init returns right after this call, so no start handler replaces
  // the one set here.
  const button = part<HTMLButtonElement>('exam-start-btn');
  button.textContent = 'Entregar respostas salvas';
  button.disabled = false;
  updateStatus('O professor fechou esta prova. Você ainda pode entregar o que já estava salvo.');
  button.onclick = async () => {
    button.disabled = true;
    try {
      // Read at the click, not when the button was offered, so the reports are those still
      // unconfirmed by then. An attempt left at 'ending' is handed in as abortada, one at another
      // stage as finalizada.
      const { stage, untold } = record.read();
      const status = stage === 'ending' ? 'abortada' : 'finalizada';
      showClosedResult(await server.submit(attemptId, status, {}, untold));
      // Marked over after the server has accepted it. When submit throws, the record keeps its
      // stage and unsaved list, and the button can be pressed again.
      record.change({ stage: 'over', unsaved: [] });
      button.hidden = true;
    } catch (error) {
      updateStatus((error as Error).message, 'trouble');
      button.disabled = false;
    }
  };
}

export class KlvBimesterExamPage {
  /**
   * Made from the page's path, so exams at different addresses keep separate records. The storage
   * listener compares with it to pick out changes to this one.
   */
  readonly storageKey = `klv-bimester-exam::${location.pathname}`;
  #sitting?: Sitting;

  async init(): Promise<void> {
    const noTemplate = 'Template da prova ainda não configurado no banco.';
    this.#bindStaticEvents();
    if (!backendConfigured()) return unavailable('Supabase não configurado nesta página.');
    const client = await getBackend();
    if (!client) return unavailable(noTemplate, 'exam-unreached');
    const student = await getStudentContext(client);
    if (!student) {
      return unavailable('Entre com sua conta de aluno para iniciar a prova.', 'exam-sign-in');
    }
    const record = openRecord(local, this.storageKey, student.id);
    const server = examProcedures(client, student.id);
    const template = await findTemplate(client, document.body.dataset);
    const { attemptId, stage } = record.read();
    // Undefined and null differ here: undefined with an unfinished attempt leads to handing in,
    // while null, even with such an attempt, goes on to the exam-unreached help below.
    if (template === undefined && attemptId && stage !== 'over') {
      return offerHandingIn(server, record, attemptId);
    }
    if (!template) return unavailable(noTemplate, template === null ? 'exam-unreached' : '');

    const start = () => void this.#startExam(server, record, template);
    part('exam-start-btn').onclick = start;
    part('exam-retake-btn').onclick = start;
    this.#showIntro(record, template);
    renderIntro(template, student.nome);
    allowStart(true);

    if (await hasNoAttemptLeft(client, template, student.id)) {
      setTexts({ 'incidents-so-far': '' });
      return updateStatus('Limite de tentativas atingido para esta prova.', 'trouble');
    }
    const [found, needed] = [template.active_question_count, questionsOf(template)];
    updateStatus(
      found < needed
        ? `Template localizado, mas com banco parcial (${found}/${needed}). O sistema vai tentar usar o melhor conjunto disponível ao iniciar.`
        : 'Pronto para iniciar a prova bimestral.',
    );
  }

  #bindStaticEvents(): void {
    // The sitting is looked up at the click, so one binding serves a retake as well, and before
    // the first start nothing happens.
    part('exam-submit-btn').onclick = () => this.#sitting?.submitExam();
    part('incident-stay-btn').onclick = () => this.#sitting?.resumeAfterIncident();
    part('incident-finish-btn').onclick = () => this.#sitting?.finishFromIncident(false);
    window.addEventListener('online', () => this.#sitting?.catchUp());
    // Browsers send this event to the other tabs of the same origin, not to the one that wrote, so
    // it brings in what another tab did to the record.
    window.addEventListener('storage', ({ key }) => {
      if (key === this.storageKey) this.#sitting?.onRecordChange();
    });
  }

  #showIntro(record: KeptRecord, template: ExamTemplate): void {
    const { stage, incidentsUsed } = record.read();
    // With a limit of 3 and 2 used, 2 + 1 reaches the limit and the warning is added; with 1 used
    // it isn't.
    const last = incidentsUsed + 1 >= limitOf(template) ? ': o próximo encerra a tentativa' : '';
    setTexts({
      'exam-start-btn': stage === 'over' ? 'Iniciar prova' : 'Continuar prova',
      'incidents-so-far': incidentsUsed ? `Você já tem ${incidentsUsed}${last}.` : '',
    });
    showCard('intro');
  }

  async #startExam(server: ExamProcedures, record: KeptRecord, template: ExamTemplate) {
    // Keeps a second click from starting another attempt meanwhile; onResult or the catch below
    // allows it again.
    allowStart(false);
    this.#showIntro(record, template);
    updateStatus('Criando tentativa segura da prova...');
    // The questions need the new attempt's id, so the two requests go one after the other. They
    // are not awaited here, so they run while the loading sequence is on show.
    const drawing = server
      .start(template.id)
      .then(async (attempt) => ({ attempt, ...(await server.questions(attempt.attempt_id)) }));
    try {
      const { attempt, questoes = [], respostas } = await runLoadingSequence(drawing);
      const limit = limitOf(template);
      // The device may have counted incidents whose reports haven't reached the server, and the
      // server may know of some that the record lacks, so the higher count stands: 2 here and 1
      // there stays 2.
      record.change({
        incidentsUsed: Math.max(record.read().incidentsUsed, attempt.incidentes ?? 0),
      });
      setTexts({ 'attempt-number': attempt.tentativa_numero });
      this.#sitting = new Sitting({
        server,
        record,
        limit,
        attemptId: attempt.attempt_id,
        questions: questoes,
        stored: respostas ?? attempt.respostas ?? {},
        onResult(result, examClosed) {
          renderResult(result, template, !examClosed && attempt.tentativa_numero < limit);
          if (examClosed) explainClosing();
          allowStart(true);
        },
      });
    } catch (error) {
      updateStatus((error as Error).message, 'trouble');
      allowStart(true);
    }
  }
}
