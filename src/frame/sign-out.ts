// The one way in which somebody signs out, on every page.
import { sendUnsentResults } from '../results/send.ts';
import { forgetStudentToken } from '../platform/backend.ts';
import { local, session } from '../platform/store.ts';
import { accountContextKey } from '../people/library-context.ts';
import { clearQuizState } from '../people/quiz-state.ts';
import { cachedRoleKey, endAccountSession } from '../people/reader.ts';
import { studentKey } from '../people/student.ts';

const visitorKeys = [
  'klv-visitante',
  'klv-school-lock',
  'klv-visitor-school',
  'klv-visitor-school-name',
];

/** Drops the student's record and token; her answers stay for her next sign-in. */
export function forgetStudent(): void {
  local.remove(studentKey);
  forgetStudentToken();
}

/** Drops the visitor's choice of school. */
export const forgetVisitor = (): void => session.remove(...visitorKeys);

export async function signOut(): Promise<void> {
  await sendUnsentResults();
  await endAccountSession();
  clearQuizState();
  forgetStudent();
  forgetVisitor();
  session.remove('klv-nav');
  local.remove(cachedRoleKey, accountContextKey);
}
