import { isWebUrl, resolveUrl } from '../../school/addresses.ts';
import type { ExtraActivityRow } from '../../school/extra-activity.ts';

export interface ExtraActivity extends ExtraActivityRow {
  turmas: { grupo_turma_id: string; escola_nome: string; nome_exibicao: string }[];
}

/** The form as it was filled in, its texts trimmed. */
export interface Draft {
  tema: string;
  questoes: string;
  anexoUrl: string;
  hours: string;
  groupIds: string[];
}

const hour = 3_600_000;

export function eaStatusInfo(
  { ativa, prazo_at }: Pick<ExtraActivity, 'ativa' | 'prazo_at'>,
  now = Date.now(),
): { label: string; look: string } {
  if (!ativa) return { label: 'Encerrada', look: 'ea-status-encerrada' };
  const left = Date.parse(prazo_at) - now;
  if (!(left > 0)) return { label: 'Expirada', look: 'ea-status-expirada' };
  const hours = Math.floor(left / hour);
  const minutes = Math.floor((left % hour) / 60_000);
  return { label: `Faltam ${hours ? `${hours}h ` : ''}${minutes}min`, look: 'ea-status-ativa' };
}

/** What the hours field shows for a deadline: rounded up, so that saving never shortens it. */
export function hoursLeft(deadline: string | undefined, now = Date.now()): string {
  const left = Date.parse(deadline ?? '') - now;
  return left > 0 ? String(Math.ceil(left / hour)) : '';
}

/** Null unless the hours are a number above 0 that ends in a date. */
export function deadlineIn(hours: string, now = Date.now()): string | null {
  const end = new Date(now + parseFloat(hours) * hour);
  return end.getTime() > now && end.getFullYear() <= 9999 ? end.toISOString() : null;
}

/** The first thing that keeps the draft from being saved. */
export function findProblem(draft: Draft): string | null {
  if (!draft.tema) return 'Informe o tema da atividade.';
  if (!draft.questoes) return 'Informe as questões da atividade.';
  if (!deadlineIn(draft.hours)) return 'Informe quantas horas a atividade fica disponível.';
  if (!draft.groupIds.length) return 'Selecione ao menos uma turma.';
  if (draft.anexoUrl && !isWebUrl(resolveUrl(draft.anexoUrl, 'about:blank'))) {
    return 'O link do anexo deve começar com http:// ou https://.';
  }
  return null;
}
