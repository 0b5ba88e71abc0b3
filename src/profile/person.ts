// Reading the person whom a profile page shows.
import { getBackend } from '../platform/backend.ts';
import { readRow } from '../platform/one-row.ts';
import { backendConfigured } from '../platform/settings.ts';
import type { SupabaseClient } from '../platform/supabase.ts';
import type { Standing } from '../results/levels.ts';
import { drawPage, unreachableCard } from './card.ts';

/** A row of `profiles`, or what `get_aluno_public` tells of a student who signs in by name. */
export interface Person extends Standing {
  id: string;
  role?: string;
  nome_completo: string | null;
  avatar_url: string | null;
  serie: string | null;
  turma?: string | null;
  numero_chamada: number | null;
  student_code: string | null;
  escola_id: string | null;
  grupo_turma_id: string | null;
  created_at?: string | null;
  escola_nome?: string;
  grupo_turma_nome?: string;
}

export const idInAddress = (): string => new URLSearchParams(location.search).get('id') ?? '';

/** No answer came, which is not the same as "there is no such person". */
class Unreachable extends Error {}

function found<Row>({ data, status }: { data: Row | null; status: number }): Row | null {
  if (status === 0 || status >= 500) throw new Unreachable();
  return data;
}

/** Runs a page's start; without a network the reader is told so and may try again. */
export async function startProfile(show: (client: SupabaseClient) => Promise<void>): Promise<void> {
  if (!backendConfigured()) return;
  try {
    const client = await getBackend();
    if (!client) throw new Unreachable();
    await show(client);
  } catch (error) {
    if (!(error instanceof Unreachable)) throw error;
    drawPage(unreachableCard());
  }
}

export const readProfile = async (client: SupabaseClient, id: string, columns = '*') =>
  found(await client.from('profiles').select(columns).eq('id', id).maybeSingle<Person>());

/** With her points and level, which the ranking knows. */
export async function readStudent(client: SupabaseClient, id: string): Promise<Person | null> {
  const [person, standing] = await Promise.all([
    client.rpc('get_aluno_public', { p_id: id }),
    client.from('ranking_all').select('pontos, nivel').eq('id', id).maybeSingle<Standing>(),
  ]);
  const row = found(person)?.[0] as Person | undefined;
  return row ? { ...row, ...found(standing) } : null;
}

export async function withPlaceNames(client: SupabaseClient, person: Person): Promise<Person> {
  const { escola_id, grupo_turma_id } = person;
  const [school, group] = await Promise.all([
    readRow(client, 'escolas', escola_id, ['nome']),
    readRow(client, 'grupos_turma', grupo_turma_id, ['nome_exibicao']),
  ]);
  return { ...person, escola_nome: school?.nome, grupo_turma_nome: group?.nome_exibicao };
}
