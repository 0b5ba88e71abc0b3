// What the teacher decides about rows: to discard them, to save them for reports, to delete all.
import { ask, tell } from '../../frame/dialog.ts';
import type { Tables } from '../../platform/supabase.ts';
import type { EventLog } from './log.ts';
import { readIds, writeRows } from './table.ts';

export type Decision = 'discard' | 'save';
export type BulkAction = 'discard' | 'delete';

/**
 * The reason from the failed request is added straight after these, hence the closing colon and
 * space.
 */
const failures = {
  discard: { one: 'Erro ao descartar: ', block: 'Erro ao descartar o grupo: ' },
  save: { one: 'Erro ao registrar infração: ', block: 'Erro ao registrar o dia: ' },
};

const bulkTexts = {
  discard: {
    question: 'Isso marcara todas as infracoes pendentes como descartadas. Deseja continuar?',
    label: 'Descartar todas',
    busy: 'Descartando...',
    none: 'Nao ha infracoes pendentes para descartar.',
    failed: 'Erro ao descartar infracoes: ',
  },
  delete: {
    question:
      'Isso excluira permanentemente todas as infracoes e todos os registros salvos para relatorios. Deseja continuar?',
    label: 'Excluir todas',
    busy: 'Excluindo...',
    none: 'Nao ha infracoes para excluir.',
    failed: 'Erro ao excluir infracoes: ',
  },
};

export interface Desk {
  client: Tables;
  log: EventLog;
  teacherName: Promise<string>;
  reload(): Promise<void>;
}

/** Only a decision about one row has a note, though it may be empty. */
async function columnsOf({ teacherName }: Desk, decision: Decision, note?: string) {
  // The time is taken before the wait for the name, and one call gives the same stamp to the whole
  // block.
  const [at, by] = [new Date().toISOString(), await teacherName];
  // An undefined note leaves the column out of the update, so a block decision keeps remarks
  // already stored. A given note overwrites: ' ok ' is stored as 'ok', and a blank one as null.
  const noted = (column: string) => (note === undefined ? {} : { [column]: note.trim() || null });
  return decision === 'discard'
    ? {
        descartado_professor: true,
        descartado_por: by,
        descartado_em: at,
        ...noted('observacao_professor'),
      }
    : {
        registrado_relatorio: true,
        registrado_por: by,
        registrado_em: at,
        ...noted('observacao_registro'),
      };
}

/**
 * The log hears of each slice as soon as it is written. When a later slice fails, the earlier ones
 * are already shown as changed.
 */
const write = ({ client, log }: Desk, ids: string[], changes: object | null) =>
  writeRows(client, ids, changes, (written) => log.apply(written, changes));

/** True when it is written. */
export async function decide(desk: Desk, decision: Decision, ids: string[], note?: string) {
  try {
    await write(desk, ids, await columnsOf(desk, decision, note));
    return true;
  } catch (error) {
    void tell(failures[decision][note === undefined ? 'block' : 'one'] + (error as Error).message);
    return false;
  }
}

/**
 * Shared by the views, because the same action can have a button in more than one of them.
 */
const running = new Set<BulkAction>();

function setBusy(action: BulkAction, busy: boolean): void {
  if (busy) running.add(action);
  else running.delete(action);
  for (const button of document.querySelectorAll<HTMLButtonElement>(`[data-bulk="${action}"]`)) {
    button.disabled = busy;
    button.textContent = bulkTexts[action][busy ? 'busy' : 'label'];
  }
}

/** Every row of the table, whatever the filters show. */
export async function decideAll(desk: Desk, action: BulkAction): Promise<void> {
  const { question, label, none, failed } = bulkTexts[action];
  // Nothing is marked as running until she agrees, so a refusal leaves the buttons as they were.
  if (running.has(action) || !(await ask(question, { yes: label, danger: true }))) return;
  setBusy(action, true);
  try {
    const changes = action === 'discard' ? await columnsOf(desk, action) : null;
    // Discarding asks for the ids not yet discarded, and deletion for the whole table. They are
    // read from the server, as the log here may still be incomplete.
    const ids = await readIds(desk.client, action === 'discard');
    await write(desk, ids, changes);
    // Not awaited: the buttons come free once the writing is over, while the fresh reading goes
    // on.
    void desk.reload();
    if (ids.length === 0) void tell(none);
  } catch (error) {
    void tell(failed + (error as Error).message);
  }
  // Reached after a failure too, since the catch above does not throw again; otherwise the buttons
  // would stay disabled.
  setBusy(action, false);
}
