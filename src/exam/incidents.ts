// Tells the server of an incident, and of what followed it.
import type { Incident } from '../frame/absence/detector.ts';
import { callWithKeepalive } from '../platform/backend.ts';
import { answerWithin } from '../platform/pause.ts';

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

/** The exam waits no longer than this for a registration, in milliseconds. */
const patience = 4000;

let last: Promise<unknown> = Promise.resolve();

/** In the order of the calls, by requests that outlive the page. Never rejects. */
export function registerIncident(attemptId: string, studentId: string, what: Incident | Sequel) {
  const isSequel = typeof what === 'string';
  const [description, action] = isSequel
    ? sequels[what]
    : ['Saída detectada durante a prova.', null];
  const send = () =>
    callWithKeepalive('register_bimester_exam_incident', {
      p_attempt_id: attemptId,
      p_aluno_id: studentId,
      p_tipo: isSequel ? what : what.type,
      p_descricao: description,
      p_tempo_fora_segundos: isSequel ? 0 : what.secondsAway,
      p_acao_escolhida: action,
    });
  return (last = last.then(() => answerWithin(patience, send())).catch(() => {}));
}
