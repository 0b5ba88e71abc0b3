// A school's ranking, from the best source that has it.
import { readAllRows } from '../platform/all-rows.ts';
import { getBackend } from '../platform/backend.ts';
import { rankRoster, rowsOfSchool, type RankingRow } from './rules.ts';

const columns =
  'id,student_code,nome_completo,avatar_url,pontos,nivel,serie,numero_chamada,cadastrado,last_seen,id_type,escola_slug,escola_nome,posicao_escola';
const rosterColumns =
  'student_code,nome_completo,serie,numero_chamada,escolas!inner(slug,nome),grupos_turma!inner(slug,nome_exibicao,ordem)';

/** Null when no source answers. */
export async function readRanking(slug: string, name: string): Promise<RankingRow[] | null> {
  const client = await getBackend();
  if (!client) return null;
  // A function, so that every source builds its query from the start and adds its own filter or
  // order.
  const ranked = () => client.from('ranking_all').select(columns).order('posicao_escola');
  const listed = () =>
    client
      .from('student_roster')
      .select(rosterColumns)
      .match({ ativo: true, 'escolas.slug': slug })
      .order('student_code');

  // From narrow to wide: the school by its exact slug, then the whole ranking sifted by looser
  // spelling, then the class lists without points. A later source is read only when those before
  // it gave no rows.
  const sources = [
    () => readAllRows(() => ranked().eq('escola_slug', slug)),
    async () => rowsOfSchool(await readAllRows(() => ranked().order('escola_slug')), slug, name),
    async () => rankRoster(await readAllRows(listed)),
  ];
  let rows: RankingRow[] | null = null;
  for (const read of sources) {
    // Asked before each source, so going offline midway gives null even if an earlier source
    // answered with an empty list.
    if (!navigator.onLine) return null;
    // A failure counts as no rows and the next source is tried. The result is that of the last
    // source read: empty if it answered so, null if it failed.
    rows = await read().catch(() => null);
    if (rows?.length) break;
  }
  return rows;
}
