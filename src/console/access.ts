// Who may see the teacher's pages. This only spares a pupil the sight: the rights are the server's.
import { rememberIntro } from '../frame/intro-seen.ts';
import { forgetStudent } from '../frame/sign-out.ts';
import { cachedRoleKey, hasAccountSession } from '../people/reader.ts';
import { readStoredAlunoSession } from '../people/student.ts';
import { forgetVisitor } from '../people/visitor.ts';
import { readAccount } from '../platform/backend.ts';
import { local } from '../platform/store.ts';
import type { Tables } from '../platform/supabase.ts';
import { unreachedText } from '../platform/unreached.ts';

export interface Teacher {
  id: string;
  /** Empty when her profile has none. */
  name: string;
  /** Let in by her e-mail alone: the server will refuse whatever she does. */
  lacksRole: boolean;
}

const home = '../index.html';

export const readProfile = (client: Tables, id: string) =>
  client.from('profiles').select('nome_completo,role').eq('id', id).maybeSingle();

/**
 * The teacher; anybody else is sent away and gives null. `adminEmail` is let in whatever her profile
 * says. Rejects when the server can't be asked: a bad network sends no teacher home.
 */
export async function admitTeacher(client: Tables, adminEmail = ''): Promise<Teacher | null> {
  const user = (await readAccount())?.user;
  if (!user) {
    // Without the network her session can't be renewed.
    if (hasAccountSession()) throw new Error(unreachedText);
    location.replace(readStoredAlunoSession() ? home : 'login.html');
    return null;
  }
  const { data: profile, error } = await readProfile(client, user.id);
  if (profile?.role !== 'admin' && !(adminEmail && user.email === adminEmail)) {
    if (error) throw error;
    location.replace(home);
    return null;
  }
  forgetStudent();
  forgetVisitor();
  local.writeText(cachedRoleKey, 'admin');
  rememberIntro();
  const lacksRole = !error && profile?.role !== 'admin';
  return { id: user.id, name: profile?.nome_completo ?? '', lacksRole };
}
