// The roster that every part of the console works with.
import { readAllRows } from '../../platform/all-rows.ts';
import { latestOnly } from '../../platform/latest.ts';
import type { Tables } from '../../platform/supabase.ts';
import { mergeRoster, type AlunoRow, type MergedStudent, type RosterSources } from './merge.ts';

export let allStudents: MergedStudent[] = [];

const listeners: ((loaded: boolean) => void)[] = [];
const beginRequest = latestOnly();

/** Hears the end of every load. After one that failed the roster is what it was. */
export const onRosterLoad = (listener: (loaded: boolean) => void) => void listeners.push(listener);

let ahead: Promise<RosterSources | null> | undefined;

/** Starts the reads of the next load now; nothing is shown before that load. */
export function readAhead(client: Tables): void {
  ahead = readSources(client).catch(() => null);
}

/** One that she didn't ask for may fail in silence: the roster on the page is still good. */
export async function loadStudents(client: Tables, unasked = false): Promise<void> {
  const isLatest = beginRequest();
  const reading = ahead ?? readSources(client).catch(() => null);
  ahead = undefined;
  const sources = await reading;
  if (!isLatest() || (unasked && !sources)) return;
  if (sources) allStudents = mergeRoster(sources);
  for (const listener of listeners) listener(sources !== null);
}

const person = 'id,student_code,nome_completo,serie,numero_chamada,escola_id,grupo_turma_id';
const listing = 'turma_original,segmento';
const standing = 'avatar_url,pontos,nivel';

export async function readSources(client: Tables): Promise<RosterSources> {
  const counted = { count: 'exact' } as const;
  const orNone = () => [];
  const [lines, accounts, profiles, schools, groups, passwords] = await Promise.all([
    readAllRows(() =>
      client
        .from('student_roster')
        .select(`${person},${listing}`, counted)
        .order('escola_id')
        .order('grupo_turma_id')
        .order('serie')
        .order('numero_chamada')
        .order('id'),
    ),
    readAllRows(() =>
      client
        .from('alunos')
        .select(`${person},${listing},${standing},turma`, counted)
        .order('serie')
        .order('numero_chamada')
        .order('id'),
    ),
    readAllRows(() =>
      client
        .from('profiles')
        .select(`${person},${standing}`, counted)
        .eq('role', 'aluno')
        .order('id'),
    ).catch(orNone),
    readAllRows(() => client.from('escolas').select('id,slug,nome', counted).order('id')).catch(
      orNone,
    ),
    readAllRows(() =>
      client.from('grupos_turma').select('id,slug,nome_exibicao', counted).order('id'),
    ).catch(orNone),
    readAllRows(() =>
      client.from('students_with_password').select('aluno_id', counted).order('aluno_id'),
    ),
  ]);
  const known = new Set(passwords.map((row) => row.aluno_id));
  for (const account of accounts as AlunoRow[]) account.has_password = known.has(account.id);
  return { lines, accounts, profiles, schools, groups };
}
