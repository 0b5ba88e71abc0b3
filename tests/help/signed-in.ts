// A device on which somebody of the sample school has signed in before the first page opens.
import type { BrowserContextOptions } from 'playwright-core';
import { sampleKey } from '../../src/platform/sample-key.ts';
import { schoolUrl } from './own-school.ts';
import { teacherSignIn, visitorClient } from './school.ts';

export interface SignedIn {
  id: string;
  token: string;
  /** For `visit`, together with the size of the screen. */
  device: Pick<BrowserContextOptions, 'storageState'>;
}

/**
 * Without a token the caller is a mere visitor. The status isn't looked at: a refusal comes back
 * as parsed JSON like any other answer, so callers must check what they got.
 */
export async function callSchool(procedure: string, args: object, token = sampleKey) {
  const answer = await fetch(`${schoolUrl()}/rest/v1/rpc/${procedure}`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      apikey: sampleKey,
      Authorization: `Bearer ${token}`,
    },
    body: JSON.stringify(args),
  });
  return answer.json();
}

/**
 * Storage belongs to an origin, port included, so a device serves only the server that was running
 * when it was made.
 */
function deviceWith(entries: Record<string, string>): SignedIn['device'] {
  const localStorage = Object.entries(entries).map(([name, value]) => ({ name, value }));
  return { storageState: { cookies: [], origins: [{ origin: schoolUrl(), localStorage }] } };
}

export async function studentDevice(name: string, code?: string): Promise<SignedIn> {
  // The token is taken out of the record because the two are stored under separate names.
  const { access_token, ...record } = await callSchool('login_aluno', {
    p_nome: name,
    p_senha: 'pergaminho',
    p_student_code: code,
  });
  // The procedure explains a refusal in `error`, the REST layer in `message`.
  if (!access_token) throw new Error(record.error ?? record.message);
  const entries = { 'klv-aluno': JSON.stringify(record), 'klv-student-token': access_token };
  return { id: record.id, token: access_token, device: deviceWith(entries) };
}

/** Rows that the holder of the token may read, as the tests see them behind the pages' back. */
export async function readRows({ token }: { token: string }, query: string) {
  // When the query is refused this gives the error's object instead of an array.
  const answer = await fetch(`${schoolUrl()}/rest/v1/${query}`, {
    headers: { apikey: sampleKey, Authorization: `Bearer ${token}` },
  });
  return answer.json();
}

export async function accountDevice(email: string): Promise<SignedIn> {
  // Only the teacher has a password of his own here; the other accounts share one.
  const given = email === teacherSignIn.email ? teacherSignIn : { email, password: 'pergaminho' };
  const { data, error } = await visitorClient(schoolUrl()).auth.signInWithPassword(given);
  if (error) throw error;
  const device = deviceWith({ 'sb-127-auth-token': JSON.stringify(data.session) });
  return { id: data.user.id, token: data.session.access_token, device };
}

export const teacherDevice = () => accountDevice(teacherSignIn.email);
