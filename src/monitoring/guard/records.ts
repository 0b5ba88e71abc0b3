// The app guard's rows in the teacher's event log.
import { eventRow, localDay, placeOfReader } from '../../frame/reading-history/log.ts';
import type { PageIdentity } from '../../people/reader.ts';
import { BackendRefusal, callWithKeepalive, insertWithKeepalive } from '../../platform/backend.ts';
import { newUuid } from '../../platform/ids.ts';
import type { Closing, ReadingIncident } from './rules.ts';

/**
 * All four texts are built and `type` picks one, so `metric` is read even where it is undefined
 * but shows only for a split screen. A saida_app of 3 seconds by a link of the book gives
 * "Deteccao automatica: app enviado ao segundo plano por 3s, por um link do livro."
 */
const buildAutoReason = ({ type, secondsAway, metric, ledOut }: ReadingIncident) =>
  `Deteccao automatica: ${
    {
      split_screen: `janela reduzida (${metric})`,
      janela_flutuante: 'perda de foco com app ainda visivel',
      saida_app: `app enviado ao segundo plano por ${secondsAway}s`,
      saida_pagina: 'tentativa de fechar ou sair da pagina',
    }[type]
  }${ledOut ? ', por um link do livro' : ''}.`;

function buildPayload(reader: PageIdentity, incident: ReadingIncident, source = 'app_guard') {
  const { type, secondsAway, metric } = incident;
  const page = location.pathname + location.search;
  return eventRow(reader, page, type, secondsAway, buildAutoReason(incident), {
    v: 1,
    event_key: type,
    session_day: localDay(new Date()),
    ...placeOfReader(reader),
    outside_seconds: type === 'saida_app' || type === 'janela_flutuante' ? secondsAway : null,
    metric: metric ?? null,
    source,
    page_path: page,
  });
}

/**
 * Gives back undefined, since console.warn does. `recordIncident` relies on that: a failed insert
 * makes `written` falsy.
 */
const warn = (doing: string) => (error: unknown) =>
  error instanceof BackendRefusal
    ? console.warn(`[KLV guard] Erro ao ${doing} infracao:`, error.message)
    : console.warn(`[KLV guard] Erro de rede ao ${doing} infracao:`, error);

/** Gives the way to complete the row, which waits for the row to be there. */
export function recordIncident(reader: PageIdentity, incident: ReadingIncident) {
  // Made here and not by the database, so the completion can name its row without reading anything
  // back from the insert.
  const id = newUuid();
  const written = insertWithKeepalive('infracoes', { id, ...buildPayload(reader, incident) }).then(
    () => true,
    warn('salvar'),
  );
  return async ({ reason, confirmed, seconds, metric }: Closing): Promise<void> => {
    // She may answer before the insert has ended, and completing a row that isn't there yet would
    // find nothing. After a failed insert there is nothing to complete.
    if (!(await written)) return;
    await callWithKeepalive('complete_infraction', {
      p_id: id,
      p_reason: reason,
      p_confirmed: confirmed,
      p_seconds: seconds,
      p_metric: metric,
    }).catch(warn('atualizar'));
  };
}

/**
 * Here `source` is the name of the browser event, beforeunload or pagehide. The row gets no
 * completion, and a failure passes silently as the page is going away.
 */
export function recordPageExit(reader: PageIdentity, source: string): void {
  const row = buildPayload(reader, { type: 'saida_pagina', secondsAway: 0 }, source);
  insertWithKeepalive('infracoes', row).catch(() => {});
}
