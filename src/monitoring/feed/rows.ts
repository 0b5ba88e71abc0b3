// A row of the event log, and what the feed makes of it.
import { localDay, metaMarker } from '../../frame/reading-history/log.ts';
import { asRecord, type Unchecked } from '../../platform/unchecked.ts';

/**
 * Just the id, the time and the type are sure to be there. Code that reads the rest must cope with
 * null and with a column that was not sent.
 */
export interface InfractionRow {
  id: string;
  created_at: string;
  aluno_id?: string | null;
  aluno_nome?: string | null;
  serie?: string | null;
  turma?: string | null;
  tipo: string;
  motivo_aluno?: string | null;
  descartado_professor?: boolean | null;
  registrado_relatorio?: boolean | null;
  observacao_professor?: string | null;
  observacao_registro?: string | null;
}

/**
 * Keep in step with InfractionRow: a column left out here stays undefined in the rows that are
 * read, and the type does not tell.
 */
export const shownColumns =
  'id,created_at,aluno_id,aluno_nome,serie,turma,tipo,motivo_aluno,descartado_professor,registrado_relatorio,observacao_professor,observacao_registro';

export interface RosterEntry {
  id: string;
  /** Her other sign-in, by e-mail. */
  profile_id?: string | null;
  nome_completo: string;
  escola_slug: string;
  escola_nome: string;
  grupo_turma_slug: string;
  grupo_turma_nome: string;
}

/**
 * The order here is also that of the type filter. A Map, because the key may come from a device,
 * and a plain object would answer to inherited names such as 'constructor'.
 */
export const typeLabels = new Map([
  ['entrada_app', 'Entrada no App'],
  ['entrada_livro', 'Entrada no Livro'],
  ['retorno_livro', 'Retorno ao Livro'],
  ['saida_livro', 'Saida do Livro'],
  ['saida_app', 'Saida do App'],
  ['janela_flutuante', 'Janela Flutuante'],
  ['split_screen', 'Tela Dividida'],
  ['saida_pagina', 'Saiu da Pagina'],
  ['captura_tela', 'Tentativa de Captura'],
]);

/** At the last marker: a student may have typed one herself. */
export function extractMeta(raw: string | null | undefined): { text: string; meta: Unchecked } {
  // 'Saiu. [KLV_META]{"metric":"x"}' gives the text 'Saiu.' and a meta with metric 'x'. With no
  // marker, or with JSON that does not parse, the whole string is the text and the meta is empty.
  const whole = raw ?? '';
  const at = whole.lastIndexOf(metaMarker);
  try {
    if (at >= 0) {
      // Nothing after the marker is read as an empty meta; the bare empty string would make the
      // parser throw.
      const meta = asRecord(JSON.parse(whole.slice(at + metaMarker.length).trim() || '{}'));
      return { text: whole.slice(0, at).trim(), meta };
    }
  } catch {
    // Then it is all reason.
  }
  return { text: whole.trim(), meta: {} };
}

/** The meta is whatever a student's device sent: only a text is taken for one. */
const text = (value: unknown) => (typeof value === 'string' ? value : '');

/**
 * 90 gives 'Fora: 90s' for the label 'Fora'. Zero, a negative number or a text gives false, which
 * joined then drops.
 */
const seconds = (label: string, value: unknown) =>
  typeof value === 'number' && value > 0 && `${label}: ${value}s`;

export const joined = (...parts: unknown[]): string => parts.filter(Boolean).join(' · ');

/**
 * Serie '1ª' with turma 'B' gives '1ª · Turma B'. With both missing the result is empty, which
 * lets derive pass on to its fixed text.
 */
export const classOf = ({ serie, turma }: InfractionRow): string =>
  joined(serie, turma && `Turma ${turma}`);

/**
 * For school and group the meta comes first, then the roster, then the row or a fixed text. For
 * her name the roster comes before the row. EventLog calls this again when the roster changes, so
 * it must depend on its arguments and not on an earlier event.
 */
export function derive(row: InfractionRow, student?: RosterEntry) {
  const { text: reason, meta } = extractMeta(row.motivo_aluno);
  // An unreadable date parses to NaN, which would upset the sorting by time; such a row counts as
  // happening now.
  const time = Date.parse(row.created_at) || Date.now();
  const eventKey = text(meta.event_key) || row.tipo || 'atividade';
  const event = {
    row,
    time,
    eventKey,
    eventLabel: typeLabels.get(eventKey) || row.tipo || 'Evento',
    dayKey: text(meta.session_day) || localDay(new Date(time)),
    schoolSlug: text(meta.school_slug) || student?.escola_slug || 'sem-escola',
    schoolName: text(meta.school_name) || student?.escola_nome || 'Escola nao identificada',
    groupSlug:
      text(meta.group_slug) ||
      student?.grupo_turma_slug ||
      `${row.serie ?? ''}|${row.turma || 'sem-turma'}`,
    groupName:
      text(meta.group_name) ||
      student?.grupo_turma_nome ||
      classOf(row) ||
      'Turma nao identificada',
    studentKey: row.aluno_id || row.aluno_nome || 'sem-aluno',
    studentName: student?.nome_completo || row.aluno_nome || 'Aluno',
    detail: joined(
      text(meta.book_title) && `Livro: ${text(meta.book_title)}`,
      seconds('Leitura', meta.book_seconds),
      seconds('Fora', meta.outside_seconds),
      text(meta.metric),
      reason,
    ),
  };
  // Built from the finished fields, so their fallbacks count too: day '2026-03-02', school 'a' and
  // group '1' give '2026-03-02|a|1'.
  return { ...event, bucketKey: `${event.dayKey}|${event.schoolSlug}|${event.groupSlug}` };
}

export type FeedEvent = ReturnType<typeof derive>;

/** What the badge counts: rows that the teacher has neither discarded nor saved. */
export const awaitsDecision = ({ row }: FeedEvent): boolean =>
  !row.descartado_professor && !row.registrado_relatorio;
