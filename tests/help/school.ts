// People of the sample school, each with the published client and her own rights.
import { createClient, type SupabaseClient } from '@supabase/supabase-js';
import { sampleKey } from '../../src/platform/sample-key.ts';

export interface Student {
  id: string;
  access_token: string;
  client: SupabaseClient;
}

export const teacherSignIn = {
  email: 'professor@guilda.example',
  password: 'mestre-da-guilda',
};

/**
 * Clients share no stored session, so several people can be signed in within one process, and no
 * refresh timer outlives a test.
 */
const auth = { persistSession: false, autoRefreshToken: false };

/** Whoever holds the public key and nothing else. */
export const visitorClient = (url: string) => createClient(url, sampleKey, { auth });

/**
 * The token is sent as it is with each request; a client made this way has no `auth` of its own to
 * sign in or out with.
 */
export const clientWithToken = (url: string, token: string) =>
  createClient(url, sampleKey, { accessToken: () => Promise.resolve(token) });

export async function signInStudent(url: string, name: string, code?: string): Promise<Student> {
  const { data, error } = await visitorClient(url).rpc('login_aluno', {
    p_nome: name,
    p_senha: 'pergaminho',
    p_student_code: code,
  });
  // A failed call fills `error`, while a refusal by the procedure itself comes as `error` inside
  // the data.
  if (error ?? data.error) throw new Error(error?.message ?? data.error);
  return { ...data, client: clientWithToken(url, data.access_token) };
}

export async function signInTeacher(url: string): Promise<SupabaseClient> {
  const client = visitorClient(url);
  // The session stays in this client's memory, so the same client must be used afterwards.
  const { error } = await client.auth.signInWithPassword(teacherSignIn);
  if (error) throw error;
  return client;
}
