// What the exam page asks of the server, which draws, keeps and grades.
import { answerWithin, pause } from '../platform/pause.ts';
import type { SupabaseClient } from '../platform/supabase.ts';
import { unreachedText } from '../platform/unreached.ts';

export type Answers = Record<string, string>;

export interface ExamAttempt {
  attempt_id: string;
  tentativa_numero: number;
  respostas?: Answers;
  /** Of all her attempts at this exam. */
  incidentes?: number;
}

export type ExamQuestion = {
  id: string;
  texto_base: string | null;
  enunciado: string;
} & Record<`alternativa_${'a' | 'b' | 'c' | 'd' | 'e'}`, string | null>;

export interface ExamResult {
  acertos: number;
  erros: number;
  questoes_total: number;
  nota: number;
  status: string;
  /** The exam was closed before the answers that came with the submission. */
  respostas_recusadas?: boolean;
}

export interface IncidentReport {
  p_tipo: string;
  p_descricao: string;
  p_tempo_fora_segundos: number;
  p_acao_escolhida?: string;
  p_sent_as: string;
}

interface Refusal {
  error?: string;
  encerrada?: boolean;
  prova_fechada?: boolean;
  questoes_encontradas?: number;
  questoes_necessarias?: number;
}

/** The attempt was submitted elsewhere, or by a request whose answer never came. */
export class AttemptOver extends Error {}

/** The teacher has closed the exam: only what the server already has can be submitted. */
export class ExamClosed extends AttemptOver {}

/** Longest wait for an answer, in milliseconds; on a bad network one may never come. */
const patience = 15_000;

/** Each of these requests may arrive twice without harm, so a lost one is sent again at once. */
const tries = 6;
const betweenTries = 700;

function refusalText({
  error,
  questoes_encontradas: found,
  questoes_necessarias: needed,
}: Refusal) {
  if (found === undefined || needed === undefined) return error;
  return `${error} Encontradas ${found} de ${needed} questões necessárias.`;
}

/** Each rejects with an error whose message is for the student. */
export function examProcedures(client: SupabaseClient, p_aluno_id: string) {
  async function answerOf<Answer>(
    call: () => PromiseLike<{ data: unknown; status: number; error: { message: string } | null }>,
    failed: string,
    triesLeft = tries,
  ): Promise<Answer> {
    const answer = await answerWithin(patience, call());
    if (!answer || answer.status === 0 || answer.status >= 502) {
      if (triesLeft > 1 && navigator.onLine) {
        await pause(betweenTries);
        return answerOf(call, failed, triesLeft - 1);
      }
      throw new Error(`${failed} ${unreachedText}`);
    }
    const data = answer.data as (Answer & Refusal) | null;
    if (data?.prova_fechada) throw new ExamClosed(data.error);
    if (data?.encerrada) throw new AttemptOver(data.error);
    if (!data || data.error) {
      throw new Error((data && refusalText(data)) || answer.error?.message || failed);
    }
    return data;
  }

  return {
    start: (p_template_id: string) =>
      answerOf<ExamAttempt>(
        () => client.rpc('start_bimester_exam_attempt', { p_aluno_id, p_template_id }),
        'Não foi possível iniciar a prova.',
      ),
    questions: (p_attempt_id: string) =>
      answerOf<{ questoes?: ExamQuestion[]; respostas?: Answers }>(
        () => client.rpc('get_bimester_exam_questions', { p_aluno_id, p_attempt_id }),
        'Não foi possível carregar as questões.',
      ),
    /** Tried once: the answer sheet sends what failed again, with the latest choice. */
    save: (p_attempt_id: string, p_question_id: string, p_answer: string) =>
      answerOf(
        () =>
          client.rpc('save_bimester_exam_answer', {
            p_aluno_id,
            p_attempt_id,
            p_question_id,
            p_answer,
          }),
        'Falha ao salvar resposta.',
        1,
      ),
    /** With the answers and incidents that may not have arrived: nothing sent earlier can undo them. */
    submit: (
      p_attempt_id: string,
      p_force_status: string,
      p_respostas: Answers,
      p_incidentes: IncidentReport[],
    ) =>
      answerOf<ExamResult>(
        () =>
          client.rpc('submit_bimester_exam_attempt', {
            p_aluno_id,
            p_attempt_id,
            p_force_status,
            p_respostas,
            p_incidentes,
          }),
        'Não foi possível finalizar a prova.',
      ),
  };
}

export type ExamProcedures = ReturnType<typeof examProcedures>;
