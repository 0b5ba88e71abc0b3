// The signed-in student's record on the device, and the rules that tell from it which school and
// class group are hers. The school's lists are uneven, so a student code counts more than a stored
// key, and a stored key more than free text.
import { getLibraryConfig, LIBRARY_GROUP_ALIASES } from '../school/catalogue.ts';
import { local } from '../platform/store.ts';
import { foldText } from '../school/wording.ts';

export const studentKey = 'klv-aluno';

/** The record under `klv-aluno`. */
export interface AlunoSession {
  id: string;
  student_code: string;
  nome_completo: string;
  serie: string;
  turma: string;
  numero_chamada: number | null;
  role: string;
  escola_slug: string | null;
  escola_nome: string;
  grupo_turma_slug: string | null;
  grupo_turma_nome: string;
  segmento: string;
  school_switch_enabled?: boolean;
  multi_school?: boolean;
}

/** Whatever is known of a student's place in the school. */
export interface IdentityLike {
  student_code?: string | null;
  grupo_turma_slug?: string | null;
  grupo_turma_nome?: string | null;
  serie?: string | null;
  turma?: string | null;
  groupName?: string | null;
}

/** "1ª Série A" and "1 serie a" are the same text. */
function normalizeLibraryToken(value: unknown): string {
  return foldText(String(value ?? ''))
    .replace(/[^a-z0-9]+/g, ' ')
    .trim();
}

const normalizeStudentCode = (code: unknown): string =>
  String(code ?? '')
    .trim()
    .toUpperCase();

/** The last part of a code names the school: "…-SRD2" or "…-PDV". */
export function getForcedSchoolSlugFromStudentCode(code: unknown): string | null {
  const ending = normalizeStudentCode(code).split('-').pop();
  if (ending === 'SRD2') return 'sorandel-2';
  if (ending === 'PDV') return 'padre-dornavel';
  return null;
}

/** The part before the school holds the grade, in codes of at least four parts. */
function getStudentCodeSeriesNumber(code: unknown): string | null {
  const parts = normalizeStudentCode(code).split('-').filter(Boolean);
  return parts.length < 4 ? null : (/\d+/.exec(parts[parts.length - 2]!)?.[0] ?? null);
}

const groupsByGrade: Record<string, Record<string, string>> = {
  'sorandel-2': {
    '8': 'srd2-8-9',
    '9': 'srd2-8-9',
    '1': 'srd2-em-1',
    '2': 'srd2-em-2-3',
    '3': 'srd2-em-2-3',
  },
  'padre-dornavel': { '1': 'pdv-1-serie', '2': 'pdv-2-serie', '3': 'pdv-3-serie' },
};

export function getForcedGroupKeyFromStudentCode(
  code: unknown,
  schoolSlug?: string | null,
): string | null {
  const grade = getStudentCodeSeriesNumber(code);
  return (grade && groupsByGrade[schoolSlug ?? '']?.[grade]) || null;
}

/** The one class group of the school that the texts point to; null when nothing decides. */
export function resolveAllowedGroupKey(
  schoolSlug: string | null | undefined,
  rawGroupKey?: string | null,
  identity: IdentityLike = {},
): string | null {
  const { groups } = getLibraryConfig(schoolSlug);
  const known = (key?: string | null) => groups.find((group) => group.key === key)?.key;
  const direct =
    known(rawGroupKey) ??
    known(getForcedGroupKeyFromStudentCode(identity.student_code, schoolSlug));
  if (direct) return direct;

  const corpus = normalizeLibraryToken(
    [
      identity.grupo_turma_slug,
      identity.grupo_turma_nome,
      identity.serie,
      identity.turma,
      identity.groupName,
      identity.student_code,
    ]
      .filter(Boolean)
      .join(' '),
  );
  if (!corpus) return null;
  const named = groups.find(({ key, title }) =>
    [...(LIBRARY_GROUP_ALIASES[schoolSlug ?? '']?.[key] ?? []), key, title].some((name) =>
      corpus.includes(normalizeLibraryToken(name)),
    ),
  );
  return named?.key ?? null;
}

/** Puts the school and the group that the rules give into a copy of the record. */
export function normalizeAlunoSessionScope<T extends Partial<AlunoSession>>(record: T): T {
  const scoped: T = { ...record };
  delete scoped.school_switch_enabled;
  delete scoped.multi_school;
  const school =
    getForcedSchoolSlugFromStudentCode(record.student_code) || record.escola_slug || null;
  if (!school) return scoped;
  scoped.escola_slug = school;
  scoped.escola_nome = getLibraryConfig(school).schoolName;
  const group =
    getForcedGroupKeyFromStudentCode(record.student_code, school) ??
    resolveAllowedGroupKey(school, record.grupo_turma_slug, record);
  if (group) scoped.grupo_turma_slug = group;
  return scoped;
}

/** The signed-in student, or null. The stored record is put in order on the way. */
export function readStoredAlunoSession(): AlunoSession | null {
  const stored = local.readJson<AlunoSession>(studentKey);
  if (!stored || typeof stored !== 'object') return null;
  const record = normalizeAlunoSessionScope(stored);
  if (JSON.stringify(record) !== JSON.stringify(stored)) local.writeJson(studentKey, record);
  return record;
}
