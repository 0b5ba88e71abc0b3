// Who is using this page. The device answers at once; an account's session is asked for besides,
// and only where one is stored, so that most pages never wait for the server.
import { getBackend, readAccount } from '../platform/backend.ts';
import { answerWithin } from '../platform/pause.ts';
import { local } from '../platform/store.ts';
import { bindToStudent, readOwnerId } from './quiz-state.ts';
import { readStoredAlunoSession } from './student.ts';
import { isVisitor, visitorSchool } from './visitor.ts';

export interface PageIdentity {
  /** A UUID, or empty. */
  id: string;
  name: string;
  serie: string;
  turma: string;
  schoolSlug: string;
  schoolName: string;
  groupSlug: string;
  groupName: string;
  /** "aluno", "admin", "visitante", or "authenticated" for an account without a profile. */
  role: string;
}

const uuid = /^[0-9a-f]{8}-[0-9a-f]{4}-[1-5][0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/i;
export const isUuid = (value: unknown): boolean => uuid.test(String(value ?? ''));

export const cachedRoleKey = 'klv-cached-role';

export function readLocalIdentity(): PageIdentity {
  const student = readStoredAlunoSession();
  const known = isUuid(student?.id) ? student : null;
  return {
    id: known?.id ?? '',
    name: known
      ? known.nome_completo || 'Aluno'
      : isVisitor()
        ? 'Visitante monitorado'
        : 'Acesso protegido',
    serie: known?.serie ?? '',
    turma: known?.turma ?? '',
    schoolSlug: known?.escola_slug ?? '',
    schoolName: known?.escola_nome ?? '',
    groupSlug: known?.grupo_turma_slug ?? '',
    groupName: known?.grupo_turma_nome ?? '',
    role: known ? known.role || 'aluno' : 'visitante',
  };
}

const accountKeys = () => local.keys().filter((key) => /^sb-.*-auth-token$/.test(key));

/** An account (the teacher's, or a student's own) has signed in on this device. */
export const hasAccountSession = (): boolean => accountKeys().some((key) => local.readText(key));

/** The id of the signed-in account, else of the student; empty for anybody else. */
export function readerOfDevice(): string {
  for (const key of accountKeys()) {
    const account = local.readJson<{ user?: { id?: string } }>(key)?.user?.id;
    if (account) return account;
  }
  return readStoredAlunoSession()?.id ?? '';
}

/**
 * Makes the student who reads the owner of the answers on this device and gives her id; empty for a
 * visitor. Null for a teacher, who may look into a book on a student's device.
 */
export function claimQuizState(): string | null {
  if (hasAccountSession() && local.readText(cachedRoleKey) === 'admin') return null;
  const id = readerOfDevice();
  return id ? bindToStudent(id) : readOwnerId();
}

/** The identity with what the signed-in account's profile says; unchanged without an account. */
export async function enrichSessionIdentity(identity: PageIdentity): Promise<PageIdentity> {
  if (!hasAccountSession()) return identity;
  const user = (await readAccount())?.user;
  if (!user || !isUuid(user.id)) return identity;

  const { tables } = await import('../platform/tables.ts');
  const { data: profile } = await tables
    .from('profiles')
    .select('nome_completo, serie, turma, role')
    .eq('id', user.id)
    .maybeSingle();
  const role = profile ? profile.role || identity.role : 'authenticated';
  if (role === 'admin') local.writeText(cachedRoleKey, 'admin');
  return {
    ...identity,
    id: user.id,
    name: profile?.nome_completo || user.email || identity.name,
    serie: profile?.serie || identity.serie,
    turma: profile?.turma || identity.turma,
    role,
  };
}

/** Longest wait for the server's goodbye, in milliseconds. */
const patience = 4000;

/** Ends the account's session on this device, also when the server can't be reached. */
export async function endAccountSession(): Promise<void> {
  if (!hasAccountSession()) return;
  const goodbye = getBackend().then((client) => client?.auth.signOut({ scope: 'local' }));
  await answerWithin(patience, goodbye).catch(() => undefined);
  local.remove(...accountKeys());
}

/** Hears when another tab has signed somebody in or out. */
export function onPeopleChange(listener: () => void): void {
  window.addEventListener('storage', ({ key }) => {
    if (key === null || /^(klv-aluno|klv-cached-role|sb-.+-auth-token)$/.test(key)) listener();
  });
}

/** Whoever steps back to a page, or returns to its tab, never finds it as another reader left it. */
export function renewForNextReader(): void {
  const readerNow = () => readerOfDevice() || visitorSchool().slug;
  const readerAtStart = readerNow();
  const renew = () => {
    if (readerNow() !== readerAtStart) location.reload();
  };
  window.addEventListener('pageshow', ({ persisted }) => persisted && renew());
  onPeopleChange(() => document.addEventListener('visibilitychange', renew, { once: true }));
}
