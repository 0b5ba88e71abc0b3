// Decides, once for each page load, who is using the library and what she gets.
import type { Session } from '@supabase/supabase-js';
import {
  buildLibraryContextFromAlunoSession,
  getAdminSelectedLibraryContext,
  getVisitorContext,
  hydrateAlunoSessionFromRanking,
  rememberAccountContext,
  resolveStudentLibraryContext,
  setLibraryContext,
} from '../../people/library-context.ts';
import { cachedRoleKey, hasAccountSession } from '../../people/reader.ts';
import { announceHomeReader } from '../../frame/home.ts';
import { isIntroSeen, rememberIntro } from '../../frame/intro-seen.ts';
import { forgetStudent } from '../../frame/sign-out.ts';
import { readStoredAlunoSession, type AlunoSession } from '../../people/student.ts';
import { getBackend, studentToken } from '../../platform/backend.ts';
import { backendConfigured } from '../../platform/settings.ts';
import { local } from '../../platform/store.ts';
import type { SupabaseClient } from '../../platform/supabase.ts';
import { _showDashItems } from '../menu/side-menu.ts';
import { startBgMusic } from '../settings/music.ts';
import { playIntro } from './intro.ts';
import { isKnownHere } from './known.ts';

/** "?intro=1" asks for the film once more, and for nothing else. */
function takeIntroWish(): boolean {
  if (new URLSearchParams(location.search).get('intro') !== '1') return false;
  history.replaceState(null, '', location.pathname);
  return true;
}

/** `uncovered` resolves when the loading screen gives way. */
export async function resolveHomeSession(uncovered: Promise<unknown>): Promise<void> {
  const introDue = takeIntroWish() || !isIntroSeen();
  const intro = () => (introDue ? playIntro(uncovered) : undefined);
  const student = readStoredAlunoSession();
  const visitor = getVisitorContext();

  const splash = document.getElementById('screen-splash');
  splash?.classList.toggle('hidden', isKnownHere());

  const client = hasAccountSession() ? await getBackend() : null;
  const account = (await client?.auth.getSession())?.data.session ?? null;
  // A session that could not be renewed is gone by now; one that only the network keeps away stays.
  if (hasAccountSession()) return welcomeAccount(client, account, uncovered, intro);

  local.remove(cachedRoleKey);
  if (student) return welcomeStudent(student, uncovered, intro);
  if (visitor) {
    setLibraryContext(visitor);
    _showDashItems('visitor');
    startBgMusic();
  } else {
    splash?.classList.remove('hidden');
  }
}

async function welcomeStudent(
  student: AlunoSession,
  uncovered: Promise<unknown>,
  intro: () => Promise<void> | undefined,
): Promise<void> {
  const { id } = student;
  // The device knows her already; the server may wait until the pictures are there.
  const refreshed = uncovered.then(getBackend).then(hydrateAlunoSessionFromRanking);
  await intro();
  _showDashItems('aluno');
  startBgMusic();

  const context = buildLibraryContextFromAlunoSession((await refreshed) ?? student);
  if (!context) {
    forgetStudent();
    location.assign('auth/login.html');
    return;
  }
  // Her password was reset, or the school year is over: nothing of hers would reach the school.
  if (backendConfigured() && navigator.onLine && !studentToken()) {
    location.assign('auth/login.html');
    return;
  }
  setLibraryContext(context);
  announceHomeReader({ id, type: 'aluno', isTeacher: false });
}

/** The teacher, or a student with an account; `account` is null while the server is out of reach. */
async function welcomeAccount(
  client: SupabaseClient | null,
  account: Session | null,
  uncovered: Promise<unknown>,
  intro: () => Promise<void> | undefined,
): Promise<void> {
  const userId = account?.user.id ?? '';
  const profile = userId
    ? await client!.from('profiles').select('role').eq('id', userId).maybeSingle()
    : null;
  const isTeacher = profile?.data?.role === 'admin';
  if (isTeacher) {
    rememberIntro();
    local.writeText(cachedRoleKey, 'admin');
    setLibraryContext(getAdminSelectedLibraryContext());
    _showDashItems('admin');
  } else {
    // Without an answer the school on show stays as it is, and a teacher stays one: books must not
    // take her for the next student of this device.
    const answered = profile !== null && !profile.error;
    if (answered) local.remove(cachedRoleKey);
    const context = answered && resolveStudentLibraryContext(client, userId);
    await intro();
    _showDashItems('aluno');
    const own = await context;
    if (own) rememberAccountContext(userId, own);
    if (answered) setLibraryContext(own || undefined);
  }
  startBgMusic();
  await uncovered;
  if (account) announceHomeReader({ id: userId, type: 'profile', isTeacher });
}
