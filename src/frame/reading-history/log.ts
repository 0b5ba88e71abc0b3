// The rows of the teacher's event log: their form, their words, and when a repeat is dropped.
import type { PageIdentity } from '../../people/reader.ts';

export type ActivityType =
  | 'entrada_app'
  | 'entrada_livro'
  | 'retorno_livro'
  | 'saida_livro'
  | 'saida_app'
  | 'janela_flutuante'
  | 'split_screen'
  | 'captura_tela';

/** What is known of one event besides its type, seconds and message. */
export interface ActivityDetail {
  bookTitle?: string;
  bookUrl?: string;
  enteredAt?: string;
  exitedAt?: string;
  outsideSeconds?: number;
  bookSeconds?: number;
  metric?: string;
  source?: string;
}

/** The tab's session, kept under `klv-activity-state`. Times are milliseconds; 0 means never. */
export interface ActivityState {
  /** Whose session it is: the next student at a shared computer begins her own in the same tab. */
  studentId: string;
  sessionId: string;
  appEnteredAt: string;
  sessionDay: string;
  currentBookTitle: string;
  currentBookUrl: string;
  currentBookEnteredAt: number;
  currentBookExitLoggedAt: number;
  lastBookExitAt: number;
  lastBookTitle: string;
  lastBookUrl: string;
  lastBackgroundAt: number;
  lastEventKey: string;
  lastEventAt: number;
}

export const emptyState: ActivityState = {
  studentId: '',
  sessionId: '',
  appEnteredAt: '',
  sessionDay: '',
  currentBookTitle: '',
  currentBookUrl: '',
  currentBookEnteredAt: 0,
  currentBookExitLoggedAt: 0,
  lastBookExitAt: 0,
  lastBookTitle: '',
  lastBookUrl: '',
  lastBackgroundAt: 0,
  lastEventKey: '',
  lastEventAt: 0,
};

/** Stands between the readable message and its context in `motivo_aluno`. */
export const metaMarker = '[KLV_META]';

/** Whole seconds between two times, never less than one. */
export const secondsBetween = (from: number, to: number): number =>
  Math.max(1, Math.round((to - from) / 1000));

/** The day on the student's own calendar, YYYY-MM-DD. */
export function localDay(time: Date): string {
  const two = (part: number) => String(part).padStart(2, '0');
  return `${time.getFullYear()}-${two(time.getMonth() + 1)}-${two(time.getDate())}`;
}

/** "Artes 1º Bimestre | Arvelune" is the book "Artes 1º Bimestre". */
export const bookTitleFromPage = (title: string): string =>
  title.replace(/\s*\|\s*arvelune.*$/is, '').trim() || 'Livro digital';

export function buildActivityRow(
  reader: PageIdentity,
  state: ActivityState,
  page: string,
  type: ActivityType,
  seconds: number,
  message: string,
  detail: ActivityDetail,
  now = new Date(),
) {
  const context = {
    v: 1,
    event_key: type,
    session_id: state.sessionId,
    session_day: state.sessionDay || localDay(now),
    ...placeOfReader(reader),
    book_title: detail.bookTitle || state.currentBookTitle || state.lastBookTitle || null,
    book_url: detail.bookUrl || state.currentBookUrl || state.lastBookUrl || null,
    entered_at: detail.enteredAt ?? null,
    exited_at: detail.exitedAt ?? null,
    outside_seconds: detail.outsideSeconds ?? null,
    book_seconds: detail.bookSeconds ?? null,
    metric: detail.metric ?? null,
    source: detail.source ?? null,
    page_path: page,
  };
  return eventRow(reader, page, type, seconds, message, context);
}

export const placeOfReader = (reader: PageIdentity) => ({
  school_slug: reader.schoolSlug || null,
  school_name: reader.schoolName || null,
  group_slug: reader.groupSlug || null,
  group_name: reader.groupName || null,
  serie: reader.serie || null,
  turma: reader.turma || null,
});

/** A row of `infracoes`, whoever writes it. */
export function eventRow(
  reader: PageIdentity,
  page: string,
  type: ActivityType | 'saida_pagina',
  seconds: number,
  message: string,
  context: object,
) {
  return {
    aluno_id: reader.id,
    aluno_nome: reader.name,
    serie: reader.serie || null,
    turma: reader.turma || null,
    tipo: type,
    duracao_segundos: seconds,
    motivo_aluno: `${message.trim()}${metaMarker}${JSON.stringify(context)}`,
    confirmado_pelo_aluno: false,
    page_url: page,
    notificado_professor: true,
  };
}
