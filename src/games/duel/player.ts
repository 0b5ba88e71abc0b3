// Who plays online, and which class group is hers.
import { hasAccountSession } from '../../people/reader.ts';
import { readStoredAlunoSession, studentKey } from '../../people/student.ts';
import { getBackend } from '../../platform/backend.ts';
import { readRow } from '../../platform/one-row.ts';
import { local } from '../../platform/store.ts';

/** Named as the student record names them, so that what is learned can be put back there. */
export interface Player {
  id: string;
  nome_completo: string;
  serie: string;
  role: string;
  escola_slug: string | null;
  grupo_turma_slug: string | null;
  grupo_turma_nome: string;
}

const nobody = {
  nome_completo: 'Aluno',
  serie: '',
  role: 'aluno',
  escola_slug: null,
  grupo_turma_slug: null,
  grupo_turma_nome: '',
};

export const knowsGroup = (player: Player): boolean =>
  Boolean(player.escola_slug && player.grupo_turma_slug);

/** What is empty in the row leaves the player's own value. */
function learn(player: Player, row: object): Player {
  const known = Object.entries(row).filter(([field, value]) => field in nobody && value);
  return { ...player, ...Object.fromEntries(known) };
}

async function fromRanking(id: string): Promise<object | null> {
  const client = await getBackend();
  return (
    client &&
    readRow(client, 'ranking_all', id, [
      'nome_completo',
      'serie',
      'escola_slug',
      'grupo_turma_slug',
      'grupo_turma_nome',
    ])
  );
}

async function fromProfile(id: string): Promise<object | null> {
  const client = await getBackend();
  if (!client) return null;
  const columns = ['nome_completo', 'serie', 'role', 'escola_id', 'grupo_turma_id'] as const;
  const row = await readRow(client, 'profiles', id, columns);
  if (!row || row.role === 'admin') return row;
  const [school, group] = await Promise.all([
    readRow(client, 'escolas', row.escola_id, ['slug']),
    readRow(client, 'grupos_turma', row.grupo_turma_id, ['slug', 'nome_exibicao']),
  ]);
  return {
    ...row,
    escola_slug: school?.slug,
    grupo_turma_slug: group?.slug,
    grupo_turma_nome: group?.nome_exibicao,
  };
}

/** The student of this device, else the signed-in account, who may be the teacher; null for others. */
export async function hydrateIdentity(): Promise<Player | null> {
  const stored = readStoredAlunoSession();
  if (stored?.id) return learn({ ...nobody, id: stored.id }, stored);
  if (!hasAccountSession()) return null;
  const user = (await (await getBackend())?.auth.getSession())?.data.session?.user;
  const row = user && ((await fromRanking(user.id)) ?? (await fromProfile(user.id)));
  return row ? learn({ ...nobody, id: user.id, nome_completo: user.email || 'Aluno' }, row) : null;
}

/** Asks the school for a missing class group, and mends her record on the device. */
export async function completeIdentity(given: Player): Promise<Player> {
  let player = given;
  for (const source of [fromRanking, fromProfile]) {
    if (player.role === 'admin' || knowsGroup(player)) break;
    const row = await source(player.id);
    if (row) player = learn(player, row);
  }
  const stored = readStoredAlunoSession();
  if (player !== given && player.role !== 'admin' && stored?.id === player.id)
    local.writeJson(studentKey, { ...stored, ...player });
  return player;
}
