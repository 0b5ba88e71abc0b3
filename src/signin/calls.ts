// Everything that the sign-in pages ask of the backend. A call either answers or throws a Refusal.
import type { AuthError, Session, User } from '@supabase/supabase-js';
import { hasAccountSession } from '../people/reader.ts';
import { getBackend } from '../platform/backend.ts';
import { answerWithin } from '../platform/pause.ts';
import { backendConfigured } from '../platform/settings.ts';
import type { SupabaseClient, Written } from '../platform/supabase.ts';
import type { Identity, RosterLine, SignInAnswer } from './identity.ts';
import { formatRpcError, type RpcError } from './rpc-error.ts';

/** The call can't help the person now; the message is hers to read. */
export class Refusal extends Error {}

export type FoundRoster =
  ({ ambiguous?: false } & RosterLine) | { ambiguous: true; matches?: RosterLine[] };

export const findStudentRoster = (nome: string) =>
  call<FoundRoster>(
    (client) => client.rpc('find_student_roster', { p_nome: nome }),
    'Nao foi possivel localizar seu nome agora.',
  );

export const checkAluno = (nome: string, identity: Identity, fallback: string) =>
  call<RosterLine & { first_access?: boolean }>(
    (client) => client.rpc('check_aluno', { p_nome: nome, ...scope(identity) }),
    fallback,
  );

export const setStudentPassword = (nome: string, senha: string, identity: Identity) =>
  call<SignInAnswer>(
    (client) =>
      client.rpc('set_student_password', { p_nome: nome, p_senha: senha, ...scope(identity) }),
    'Nao foi possivel criar sua senha agora.',
  );

export const loginAluno = (nome: string, senha: string, identity: Identity) =>
  call<({ first_access?: false } & SignInAnswer) | { first_access: true; nome_completo: string }>(
    (client) => client.rpc('login_aluno', { p_nome: nome, p_senha: senha, ...scope(identity) }),
    'Nao foi possivel entrar agora.',
  );

/** The code tells two students of one name in one class group apart. */
const scope = (identity: Identity) => ({
  p_escola_slug: identity.escola_slug,
  p_grupo_turma_slug: identity.grupo_turma_slug,
  p_student_code: identity.student_code || null,
});

async function call<Answer extends object>(
  question: Question<unknown>,
  fallback: string,
): Promise<Answer> {
  const data = await ask(question, fallback);
  if (!data || typeof data !== 'object') throw new Refusal(fallback);
  if ('error' in data && data.error) throw new Refusal(String(data.error));
  return data as Answer;
}

/** An account of the backend's own, with what the school knows of its owner. */
export interface Account {
  user: User;
  /** Null also when it can't be read now. */
  profile: { role: string | null; nome_completo: string | null; serie: string | null } | null;
}

export async function signInWithEmail(email: string, password: string): Promise<Account> {
  const { user } = await ask(async ({ auth }) => {
    const { data, error } = await auth.signInWithPassword({ email, password });
    return { data, error: error && accountProblem(error) };
  });
  return withProfile(user!);
}

function accountProblem(error: AuthError): RpcError {
  if (error.message === 'Invalid login credentials')
    return { message: 'E-mail ou senha incorretos.' };
  if (error.status === 429) {
    return { message: 'Muitas tentativas seguidas. Espere 30 segundos e tente de novo.' };
  }
  // What answers without a status, or with a gateway's, is not the school.
  return !error.status || error.status > 500 ? unreachable : error;
}

/** The account that is signed in on this device, if any. */
export async function readAccountWithProfile(): Promise<Account | null> {
  if (!hasAccountSession()) return null;
  const { session } = await ask<{ session: Session | null }>(({ auth }) => auth.getSession());
  return session && withProfile(session.user);
}

async function withProfile(user: User): Promise<Account> {
  const columns = 'role, nome_completo, serie';
  const profile = await ask((client) =>
    client.from('profiles').select(columns).eq('id', user.id).maybeSingle(),
  ).catch(() => null);
  return { user, profile };
}

export const saveProfile = (row: Written<'profiles'>): Promise<null> =>
  ask((client) => client.from('profiles').upsert(row));

/** Silence for this long, in milliseconds, counts as no connection. */
const patience = 25_000;
const unreachable = { message: 'Failed to fetch' };

type Question<Data> = (
  client: SupabaseClient,
) => PromiseLike<{ data: Data; error: RpcError | null }>;

async function ask<Data>(question: Question<Data>, fallback?: string): Promise<Data> {
  const answer = await answerWithin(
    patience,
    getBackend().then((client) => client && question(client)),
  );
  if (!answer)
    throw new Refusal(formatRpcError(backendConfigured() ? unreachable : null, fallback));
  if (answer.error) throw new Refusal(formatRpcError(answer.error, fallback));
  return answer.data;
}
