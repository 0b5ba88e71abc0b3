// The one way in which somebody signs out, on every page.
import { sendUnsentResults } from '../results/send.ts';
import { forgetStudentToken } from '../platform/backend.ts';
import { local } from '../platform/store.ts';
import { accountContextKey } from '../people/library-context.ts';
import { clearQuizState } from '../people/quiz-state.ts';
import { cachedRoleKey, endAccountSession } from '../people/reader.ts';
import { studentKey } from '../people/student.ts';
import { forgetVisitor } from '../people/visitor.ts';
import { forgetIntro } from './intro-seen.ts';

/** Drops the student's record and token; her answers stay for her next sign-in. */
export function forgetStudent(): void {
  local.remove(studentKey);
  forgetStudentToken();
}

export async function signOut(): Promise<void> {
  await sendUnsentResults();
  await endAccountSession();
  clearQuizState();
  forgetStudent();
  forgetVisitor();
  forgetIntro();
  local.remove(cachedRoleKey, accountContextKey);
}
