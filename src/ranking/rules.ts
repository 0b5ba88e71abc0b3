// Who stands where in a school's ranking, and who is found by a search.
import type { Standing } from '../results/levels.ts';
import { firstLetter, foldName, wordsOf } from '../school/wording.ts';

/** A row of `ranking_all`. Somebody who has never signed in has no id. */
export interface RankingRow extends Standing {
  id: string | null;
  id_type: string | null;
  student_code?: string | null;
  nome_completo: string | null;
  avatar_url: string | null;
  serie: string | null;
  cadastrado: boolean | null;
  escola_slug?: string | null;
  escola_nome?: string | null;
}

export const rankedLevel = ({ pontos, nivel }: Standing): number =>
  (pontos ?? 0) < 10 ? 0 : nivel || 1;

/** "Alice T." */
export function shortName(name: string | null): string {
  const [first = '—', second] = wordsOf(name);
  return second ? `${first} ${firstLetter(second)}.` : first;
}

export function profileAddress({ id, id_type, cadastrado }: RankingRow): string | null {
  if (!cadastrado || !id) return null;
  const page = id_type === 'aluno' ? 'perfil-aluno' : 'perfil-publico';
  return `auth/${page}.html?id=${encodeURIComponent(id)}`;
}

/** "Sorandel 2" and "sorandel-2" are one school. */
const normalizeRankingKey = (text: unknown): string =>
  foldName(text)
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

export function rowsOfSchool(rows: RankingRow[], slug: string, name: string): RankingRow[] {
  const [slugKey, nameKey] = [normalizeRankingKey(slug), normalizeRankingKey(name)];
  return rows.filter(
    (row) =>
      normalizeRankingKey(row.escola_slug) === slugKey ||
      (nameKey !== '' && normalizeRankingKey(row.escola_nome) === nameKey),
  );
}

export interface RosterLine {
  student_code: string | null;
  nome_completo: string;
  serie: string;
  numero_chamada: number | null;
  grupos_turma: { ordem: number | null };
}

/** While nobody has points the class lists stand in, in their own order. */
export const rankRoster = (lines: RosterLine[]): RankingRow[] =>
  [...lines]
    .sort(
      (a, b) =>
        (a.grupos_turma.ordem || 999) - (b.grupos_turma.ordem || 999) ||
        (a.numero_chamada || 999) - (b.numero_chamada || 999) ||
        a.nome_completo.localeCompare(b.nome_completo),
    )
    .map((line) => ({ ...line, id: null, id_type: null, avatar_url: null, cadastrado: false }));

const searchable = (text: unknown) => foldName(text).replace(/[^a-z0-9 ]/g, '');

/** By name or code, however accents and dashes were typed. */
export function findStudents(rows: RankingRow[], term: string): RankingRow[] {
  const wanted = searchable(term);
  const holds = (text: unknown) => searchable(text).includes(wanted);
  return rows.filter((row) => holds(row.nome_completo) || holds(row.student_code)).slice(0, 7);
}
