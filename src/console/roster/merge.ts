// One roster out of three sources: the official class lists, the accounts of those who sign in by
// name, and the profiles of those who sign in by e-mail. A wrong join would let the teacher edit,
// remove or reset another pupil, so the surest key goes first and nobody is joined twice.
import { foldName } from '../../school/wording.ts';

/** What the three sources have in common. */
export interface Person {
  id: string;
  student_code?: string | null;
  nome_completo?: string | null;
  serie?: string | null;
  numero_chamada?: number | null;
  escola_id?: string | null;
  grupo_turma_id?: string | null;
}

export interface StudentRosterRow extends Person {
  turma_original?: string | null;
  segmento?: string | null;
}

export interface ProfileRow extends Person {
  avatar_url?: string | null;
  pontos?: number;
  nivel?: number;
}

export interface AlunoRow extends StudentRosterRow, ProfileRow {
  turma?: string | null;
  has_password?: boolean;
}

export interface RosterSources {
  lines: StudentRosterRow[];
  accounts: AlunoRow[];
  profiles: ProfileRow[];
  schools: { id: string; slug: string; nome: string }[];
  groups: { id: string; slug: string; nome_exibicao: string }[];
}

export interface MergedStudent {
  /** The account's id; without an account, that of her line in the class list. */
  id: string;
  aluno_id: string | null;
  roster_id: string | null;
  profile_id: string | null;
  has_account: boolean;
  has_password: boolean;
  student_code: string;
  nome_completo: string;
  serie: string;
  turma: string;
  turma_original: string;
  numero_chamada: number | null;
  avatar_url: string | null;
  pontos: number;
  nivel: number;
  segmento: string;
  escola_id: string | null;
  escola_nome: string;
  escola_slug: string;
  grupo_turma_id: string | null;
  grupo_turma_nome: string;
  grupo_turma_slug: string;
}

/** Her results, messages and confirmations lie under whichever id she signed in with. */
export const idsOf = ({ id, profile_id }: MergedStudent): string[] =>
  profile_id && profile_id !== id ? [id, profile_id] : [id];

const codeOf = (person: Person) => person.student_code?.trim() ?? '';
const nameOf = (person: Person) => foldName(person.nome_completo);
const groupOf = (person: Person) => `${person.grupo_turma_id ?? ''}|${person.escola_id ?? ''}`;

/** From the surest down; an empty key joins nobody. `takes`: which of several that share a key. */
const steps: { key: (person: Person) => string; takes: 'first' | 'last' }[] = [
  { key: codeOf, takes: 'last' },
  {
    key: (person) =>
      typeof person.numero_chamada === 'number'
        ? `${groupOf(person)}|${person.serie ?? ''}|${person.numero_chamada}`
        : '',
    takes: 'last',
  },
  { key: (person) => nameOf(person) && `${nameOf(person)}|${groupOf(person)}`, takes: 'last' },
  { key: nameOf, takes: 'first' },
];

const differ = (one?: string | null, other?: string | null) => !!one && !!other && one !== other;

/** Two codes are two pupils; so are two schools, unless one code says otherwise. */
const mayBeOne = (one: Person, other: Person) =>
  codeOf(one) && codeOf(other)
    ? codeOf(one) === codeOf(other)
    : !differ(one.escola_id, other.escola_id);

/** For each person her own among the others, where there is one. */
function pair<Other extends Person>(people: Person[], others: Other[]): Map<Person, Other> {
  const pairs = new Map<Person, Other>();
  const free = new Set(others);
  for (const { key, takes } of steps) {
    if (!free.size) break;
    const byKey = new Map<string, Other[]>();
    for (const other of takes === 'first' ? free : [...free].reverse()) {
      const own = key(other);
      if (own) byKey.set(own, [...(byKey.get(own) ?? []), other]);
    }
    for (const person of people) {
      if (pairs.has(person)) continue;
      const found = byKey.get(key(person))?.find((one) => free.has(one) && mayBeOne(person, one));
      if (!found) continue;
      pairs.set(person, found);
      free.delete(found);
    }
    // Codes have been compared first: where everybody has one, nobody else can be found.
    if ([...people, ...free].every(codeOf)) break;
  }
  return pairs;
}

/** The lines of the class lists in their order, then the accounts that belong to no line. */
export function mergeRoster(sources: RosterSources): MergedStudent[] {
  const accountOf = pair(sources.lines, sources.accounts);
  const listed = new Set(accountOf.values());
  const unlisted = sources.accounts.filter((account) => !listed.has(account));
  const profileOf = pair([...sources.lines, ...unlisted], sources.profiles);
  return [
    ...sources.lines.map((line) => join(sources, line, accountOf.get(line), profileOf.get(line))),
    ...unlisted.map((account) => join(sources, undefined, account, profileOf.get(account))),
  ];
}

function join(
  { schools, groups }: RosterSources,
  line: StudentRosterRow | undefined,
  account: AlunoRow | undefined,
  profile: ProfileRow | undefined,
): MergedStudent {
  const text = (field: Exclude<keyof StudentRosterRow, 'numero_chamada'>) =>
    account?.[field] || line?.[field] || '';
  const school = schools.find(({ id }) => id === text('escola_id'));
  const group = groups.find(({ id }) => id === text('grupo_turma_id'));
  const standing = account ?? profile;
  return {
    id: text('id'),
    aluno_id: account?.id ?? null,
    roster_id: line?.id ?? null,
    profile_id: profile?.id ?? null,
    has_account: !!account,
    has_password: account?.has_password ?? false,
    student_code: text('student_code'),
    nome_completo: text('nome_completo'),
    serie: text('serie'),
    turma: account?.turma || text('turma_original'),
    turma_original: text('turma_original') || (!line && account?.turma) || '',
    numero_chamada: account?.numero_chamada ?? line?.numero_chamada ?? null,
    avatar_url: standing?.avatar_url || null,
    pontos: standing?.pontos ?? 0,
    nivel: standing?.nivel ?? 0,
    segmento: text('segmento'),
    escola_id: text('escola_id') || null,
    escola_nome: school?.nome ?? '',
    escola_slug: school?.slug ?? '',
    grupo_turma_id: text('grupo_turma_id') || null,
    grupo_turma_nome: group?.nome_exibicao ?? '',
    grupo_turma_slug: group?.slug ?? '',
  };
}
