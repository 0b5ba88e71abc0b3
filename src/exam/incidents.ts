// Tells the server of an incident, and of what followed it.
import type { Incident } from '../frame/absence/detector.ts';
import { callWithKeepalive } from '../platform/backend.ts';
import { newUuid } from '../platform/ids.ts';
import { answerWithin } from '../platform/pause.ts';
import type { IncidentReport } from './procedures.ts';
import type { KeptRecord } from './record.ts';

const sequels = {
  retorno_prova: ['Aluno informou que saiu sem querer e retornou.', 'voltar_sem_querer'],
  encerramento_por_saida: [
    'Aluno encerrou a prova a partir do modal de incidente.',
    'finalizar_enviar',
  ],
  encerramento_automatico_por_incidente: [
    'Prova encerrada automaticamente por atingir o limite de incidentes.',
    'finalizar_enviar',
  ],
};

export type Sequel = keyof typeof sequels;

/** The next registration waits no longer than this for the one before, in milliseconds. */
const patience = 4000;

let last: Promise<unknown> = Promise.resolve();

/**
 * In the order of the calls, by requests that outlive the page. The record keeps what the server has
 * not confirmed: it goes along when the attempt is handed in.
 */
export function registerIncident(
  record: KeptRecord,
  attemptId: string,
  what: Incident | Sequel,
): void {
  const isSequel = typeof what === 'string';
  const [description, action] = isSequel ? sequels[what] : ['Saída detectada durante a prova.'];
  const report: IncidentReport = {
    p_tipo: isSequel ? what : what.type,
    p_descricao: description!,
    p_tempo_fora_segundos: isSequel ? 0 : what.secondsAway,
    p_acao_escolhida: action,
    p_sent_as: newUuid(),
  };
  const { studentId, untold } = record.read();
  record.change({ untold: [...untold, report] });
  async function send(): Promise<void> {
    const attempt = { p_attempt_id: attemptId, p_aluno_id: studentId };
    await callWithKeepalive('register_bimester_exam_incident', { ...attempt, ...report });
    const others = record.read().untold.filter(({ p_sent_as }) => p_sent_as !== report.p_sent_as);
    record.change({ untold: others });
  }
  last = last.then(() => answerWithin(patience, send())).catch(() => {});
}
