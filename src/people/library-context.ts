// Which school's library a page shows, and which class group's books the reader may open.
import type { SupabaseClient } from '../platform/supabase.ts';
import { defaultSchool, getLibraryConfig, isSchool, type ClassGroup } from '../school/catalogue.ts';
import { readRow } from '../platform/one-row.ts';
import { local } from '../platform/store.ts';
import { cachedRoleKey, readerOfDevice } from './reader.ts';
import {
  getForcedGroupKeyFromStudentCode,
  getForcedSchoolSlugFromStudentCode,
  normalizeAlunoSessionScope,
  readStoredAlunoSession,
  resolveAllowedGroupKey,
  studentKey,
  type AlunoSession,
  type IdentityLike,
} from './student.ts';
import { isVisitor, visitorSchool } from './visitor.ts';

export interface LibraryContext {
  schoolSlug: string;
  schoolName: string;
  /** The one group whose books may be opened; null opens every group of the school. */
  allowedGroupKey: string | null;
}

export type RequestedContext = Partial<LibraryContext> & IdentityLike;

/** Fired on the window after every change, with the new context as detail. */
export const contextEvent = 'klv-library-context-ready';

const adminSchoolKey = 'klv-admin-school-slug';
export const accountContextKey = 'klv-account-context';

const wholeSchool = (schoolSlug: string): LibraryContext => ({
  schoolSlug,
  schoolName: getLibraryConfig(schoolSlug).schoolName,
  allowedGroupKey: null,
});

let current = wholeSchool(defaultSchool);

export function buildLibraryContextFromAlunoSession(
  record: Partial<AlunoSession> | null,
): LibraryContext | null {
  if (!record) return null;
  const scoped = normalizeAlunoSessionScope(record);
  if (!scoped.escola_slug || !scoped.grupo_turma_slug) return null;
  return {
    schoolSlug: scoped.escola_slug,
    schoolName: scoped.escola_nome ?? '',
    allowedGroupKey: resolveAllowedGroupKey(scoped.escola_slug, scoped.grupo_turma_slug, scoped),
  };
}

/** A signed-in student's own record always wins over what a page has set. */
export const getLibraryContext = (): LibraryContext =>
  buildLibraryContextFromAlunoSession(readStoredAlunoSession()) ?? current;

export function setLibraryContext(requested: RequestedContext = {}): void {
  const schoolSlug = requested.schoolSlug || defaultSchool;
  current = {
    schoolSlug,
    schoolName: requested.schoolName || getLibraryConfig(schoolSlug).schoolName,
    allowedGroupKey: resolveAllowedGroupKey(schoolSlug, requested.allowedGroupKey, requested),
  };
  window.dispatchEvent(new CustomEvent(contextEvent, { detail: current }));
}

/** Every group of the school can be looked at, whatever the reader may open. */
export const getVisibleGroups = (): ClassGroup[] => [
  ...getLibraryConfig(getLibraryContext().schoolSlug).groups,
];

export function isGroupAccessible(groupKey: string): boolean {
  const { allowedGroupKey } = getLibraryContext();
  return !allowedGroupKey || allowedGroupKey === groupKey;
}

/** The group to open for a reader who asks for this one, or for none; may be empty. */
export function getAuthorizedGroupKey(wanted = ''): string {
  if (wanted && isGroupAccessible(wanted)) return wanted;
  return getLibraryContext().allowedGroupKey || getVisibleGroups()[0]?.key || '';
}

// What the device alone can tell, before any server answers.

/** The school a visitor chose in this tab; null for everybody else. */
export function getVisitorContext(): LibraryContext | null {
  if (!isVisitor()) return null;
  const { slug, name } = visitorSchool();
  const school = wholeSchool(slug || defaultSchool);
  return { ...school, schoolName: name || school.schoolName };
}

export function getAdminSelectedLibraryContext(): LibraryContext {
  const chosen = local.readText(adminSchoolKey);
  return wholeSchool(isSchool(chosen) ? chosen : defaultSchool);
}

export const rememberAdminSchoolSelection = (schoolSlug: string): boolean =>
  local.writeText(adminSchoolKey, schoolSlug);

/** A student with an account has no record on the device; without a network this names her school. */
export const rememberAccountContext = (id: string, context: LibraryContext): boolean =>
  local.writeJson(accountContextKey, { id, context });

function getAccountContext(): LibraryContext | null {
  const kept = local.readJson<{ id?: string; context?: LibraryContext }>(accountContextKey);
  return (kept?.id === readerOfDevice() && kept.context) || null;
}

/** Sets the context of whoever used this device last. */
export function hydrateLibraryContextFromStorage(): void {
  const student = readStoredAlunoSession();
  const context =
    buildLibraryContextFromAlunoSession(student) ??
    getVisitorContext() ??
    (!student && local.readText(cachedRoleKey) === 'admin'
      ? getAdminSelectedLibraryContext()
      : getAccountContext());
  if (context) setLibraryContext(context);
}

// What the server knows of a student.

type Row = Record<string, string | null>;

/** The first non-empty value of each field wins, so rows are laid in order of trust. */
function fill(into: Row, from: Row | null): void {
  for (const [name, value] of Object.entries(from ?? {})) into[name] ||= value;
}

/** The student's school and group from her rows; null when they do not name both. */
export async function resolveStudentLibraryContext(
  client: SupabaseClient | null,
  userId: string,
  stored: AlunoSession | null = readStoredAlunoSession(),
): Promise<LibraryContext | null> {
  const known: Row = {
    student_code: stored?.student_code ?? null,
    serie: stored?.serie ?? null,
    turma: stored?.turma ?? null,
  };
  const place = ['escola_id', 'grupo_turma_id', 'serie', 'turma', 'student_code'] as const;

  if (client && userId) {
    fill(known, await readRow(client, 'profiles', userId, place));
    if (!known.escola_id || !known.grupo_turma_id) {
      fill(known, await readRow(client, 'alunos', userId, place));
    }
    if (known.escola_id) {
      const school = await readRow(client, 'escolas', known.escola_id, ['slug', 'nome']);
      fill(known, school && { escola_slug: school.slug, escola_nome: school.nome });
    }
    if (known.grupo_turma_id) {
      const group = await readRow(client, 'grupos_turma', known.grupo_turma_id, ['slug']);
      fill(known, group && { grupo_turma_slug: group.slug });
    }
    if (!known.escola_slug || !known.grupo_turma_slug) {
      fill(
        known,
        await readRow(client, 'ranking_all', userId, [
          'escola_slug',
          'escola_nome',
          'grupo_turma_slug',
          'student_code',
        ]),
      );
    }
  }

  const forced = getForcedSchoolSlugFromStudentCode(known.student_code);
  if (forced) {
    known.escola_slug = forced;
    known.escola_nome = getLibraryConfig(forced).schoolName;
    known.grupo_turma_slug =
      getForcedGroupKeyFromStudentCode(known.student_code, forced) ??
      known.grupo_turma_slug ??
      null;
  }
  const own = stored?.id === userId ? buildLibraryContextFromAlunoSession(stored) : null;
  const schoolSlug = known.escola_slug || own?.schoolSlug;
  if (!schoolSlug) return null;
  const groupSlug = known.grupo_turma_slug || own?.allowedGroupKey;
  const allowedGroupKey = resolveAllowedGroupKey(schoolSlug, groupSlug, {
    ...known,
    grupo_turma_slug: groupSlug,
    grupo_turma_nome: stored?.grupo_turma_nome,
  });
  if (!allowedGroupKey) return null;
  const schoolName =
    known.escola_nome || own?.schoolName || getLibraryConfig(schoolSlug).schoolName;
  return { schoolSlug, schoolName, allowedGroupKey };
}

/** Brings the stored record up to date with the server; null when that gave nothing. */
export async function hydrateAlunoSessionFromRanking(
  client: SupabaseClient | null,
): Promise<AlunoSession | null> {
  const student = readStoredAlunoSession();
  if (!student?.id || !client) return null;
  const context = await resolveStudentLibraryContext(client, student.id, student).catch(() => null);
  // On another page she may have signed out meanwhile, or the next student in.
  const record = readStoredAlunoSession();
  if (!context || record?.id !== student.id) return null;
  if (
    record.escola_slug !== context.schoolSlug ||
    record.grupo_turma_slug !== context.allowedGroupKey
  ) {
    record.escola_slug = context.schoolSlug;
    record.grupo_turma_slug = context.allowedGroupKey;
    record.escola_nome = context.schoolName || record.escola_nome;
    local.writeJson(studentKey, record);
  }
  return record;
}
