// The roster that every part of the console works with.
import type { SupabaseClient } from '@supabase/supabase-js';
import { readAllRows } from '../../platform/all-rows.ts';
import { latestOnly } from '../../platform/latest.ts';
import { mergeRoster, type MergedStudent, type Person, type RosterSources } from './merge.ts';

export let allStudents: MergedStudent[] = [];

const listeners: ((loaded: boolean) => void)[] = [];
const beginRequest = latestOnly();

/** Hears the end of every load. After one that failed the roster is what it was. */
export const onRosterLoad = (listener: (loaded: boolean) => void) => void listeners.push(listener);

let ahead: Promise<RosterSources | null> | undefined;

/** Starts the reads of the next load now; nothing is shown before that load. */
export function readAhead(client: SupabaseClient): void {
  ahead = readSources(client).catch(() => null);
}

export async function loadStudents(client: SupabaseClient): Promise<void> {
  const isLatest = beginRequest();
  const reading = ahead ?? readSources(client).catch(() => null);
  ahead = undefined;
  const sources = await reading;
  if (!isLatest()) return;
  if (sources) allStudents = mergeRoster(sources);
  for (const listener of listeners) listener(sources !== null);
}

const person = 'id,student_code,nome_completo,serie,numero_chamada,escola_id,grupo_turma_id';
const listing = 'turma_original,segmento';
const standing = 'avatar_url,pontos,nivel';

async function readSources(client: SupabaseClient): Promise<RosterSources> {
  const select = <Row = Person>(table: string, columns: string, ...order: string[]) =>
    [...order, 'id'].reduce(
      (query, column) => query.order(column),
      client.from(table).select<string, Row>(columns, { count: 'exact' }),
    );
  const inClass = ['serie', 'numero_chamada'];
  const orNone = () => [];
  const [lines, accounts, profiles, schools, groups] = await Promise.all([
    readAllRows(() =>
      select('student_roster', `${person},${listing}`, 'escola_id', 'grupo_turma_id', ...inClass),
    ),
    readAllRows(() =>
      select('alunos', `${person},${listing},${standing},turma,has_password`, ...inClass),
    ),
    readAllRows(() => select('profiles', `${person},${standing}`).eq('role', 'aluno')).catch(
      orNone,
    ),
    readAllRows(() => select<RosterSources['schools'][0]>('escolas', 'id,slug,nome')).catch(orNone),
    readAllRows(() =>
      select<RosterSources['groups'][0]>('grupos_turma', 'id,slug,nome_exibicao'),
    ).catch(orNone),
  ]);
  return { lines, accounts, profiles, schools, groups };
}
