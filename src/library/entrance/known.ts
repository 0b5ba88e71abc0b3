import { getVisitorContext } from '../../people/library-context.ts';
import { hasAccountSession } from '../../people/reader.ts';
import { readStoredAlunoSession } from '../../people/student.ts';

/** Whoever this device doesn't know sees only the splash, and goes on to the sign-in. */
export const isKnownHere = (): boolean =>
  !!readStoredAlunoSession() || !!getVisitorContext() || hasAccountSession();
