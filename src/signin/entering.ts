// What the device remembers of whoever comes in. One person uses it at a time, a student, a
// visitor or an account, and the former one's session ends with the next one's.
import { sendUnsentResults } from '../results/send.ts';
import { rememberStudentToken } from '../platform/backend.ts';
import { settings } from '../platform/settings.ts';
import { local } from '../platform/store.ts';
import { cachedRoleKey, endAccountSession } from '../people/reader.ts';
import { forgetIntro, rememberIntro } from '../frame/intro-seen.ts';
import { forgetStudent } from '../frame/sign-out.ts';
import { studentKey, type AlunoSession } from '../people/student.ts';
import { forgetVisitor, rememberVisitor } from '../people/visitor.ts';
import { bindToStudent, clearQuizState } from '../people/quiz-state.ts';
import type { Account } from './calls.ts';
import { registerForPush } from '../platform/push-registration.ts';

/** False when this device can't keep the student's record; then nobody is signed in. */
export async function salvarSessao(student: AlunoSession, token: string): Promise<boolean> {
  await endAccountSession();
  bindToStudent(student.id);
  if (!local.writeJson(studentKey, student)) return false;
  rememberStudentToken(token);
  await sendUnsentResults();
  forgetVisitor();
  forgetIntro();
  local.remove(cachedRoleKey);
  return true;
}

/** False when this device can't keep the choice. */
export async function enterAsVisitor(schoolSlug: string, schoolName: string): Promise<boolean> {
  await endAccountSession();
  clearQuizState();
  forgetStudent();
  forgetVisitor();
  local.remove(cachedRoleKey);
  return rememberVisitor(schoolSlug, schoolName);
}

/** Makes the device the account's. Gives the page where it belongs. */
export async function enterWithAccount({ user, profile }: Account): Promise<string> {
  forgetStudent();
  forgetVisitor();
  const administrator =
    profile?.role === 'admin' || (!!settings.adminEmail && user.email === settings.adminEmail);
  if (!administrator) {
    local.remove(cachedRoleKey);
    return '/index.html';
  }
  local.writeText(cachedRoleKey, 'admin');
  rememberIntro();
  await registerForPush(
    {
      id: user.id,
      role: 'admin',
      nome_completo: profile?.nome_completo || user.email || 'Administrador',
    },
    'login',
  );
  return '/auth/admin.html';
}
