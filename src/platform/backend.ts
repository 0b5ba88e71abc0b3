// The door to the hosted backend. Every request and the realtime socket speak for the same
// person: the account that is signed in, else the student, else nobody (the public key).
import type { Database } from './database.ts';
import type { Arguments, Procedure, SupabaseClient, WritableTable, Written } from './supabase.ts';
import { failWhenUnreached } from './unreached.ts';
import { backendConfigured, settings } from './settings.ts';
import { local } from './store.ts';

const studentTokenKey = 'klv-student-token';

let client: SupabaseClient | null = null;
let loading: Promise<SupabaseClient | null> | undefined;

/**
 * The page's one backend client; its library is fetched when first asked for.
 * Null when no backend is configured or the library can't be fetched now: ask again later.
 */
export function getBackend(): Promise<SupabaseClient | null> {
  loading ??= openClient().catch(() => {
    loading = undefined;
    return null;
  });
  return loading;
}

async function openClient(): Promise<SupabaseClient | null> {
  if (!backendConfigured()) return null;
  const { createClient } = await import('./supabase.ts');
  const opened: SupabaseClient = createClient<Database>(settings.url, settings.anonKey, {
    auth: { storageKey: accountKey(), detectSessionInUrl: false },
    global: { fetch: fetchAsStudent },
    realtime: {
      accessToken: async () => {
        const { data } = await opened.auth.getSession();
        return data.session?.access_token ?? studentToken() ?? settings.anonKey;
      },
    },
  });
  client = opened;
  return opened;
}

/** The client repeats a failed read for seven seconds, unless it bears this code. */
function giveUpOffline(error: Error): never {
  const final = error instanceof TypeError && globalThis.navigator?.onLine === false;
  throw final ? Object.assign(error, { code: 'ABORT_ERR' }) : error;
}

/** The client puts the public key where no account is signed in; a student's token goes there. */
const fetchAsStudent: typeof fetch = async (input, init) => {
  const headers = new Headers(init?.headers);
  const token = studentToken();
  const address = input instanceof Request ? input.url : String(input);
  const isPublic = headers.get('authorization') === `Bearer ${settings.anonKey}`;
  const send = (given = init) => fetch(input, given).then(failWhenUnreached).catch(giveUpOffline);
  if (!token || !isPublic || address.startsWith(`${settings.url}/auth/`)) return send();
  headers.set('authorization', `Bearer ${token}`);
  const answer = await send({ ...init, headers });
  if (answer.status !== 401) return answer;
  // Her password was reset, or she was removed. Without the token she can at least sign in again.
  if (token === studentToken()) forgetStudentToken();
  return send();
};

declare global {
  var klvFirstReads: Record<string, Promise<Response | undefined>> | undefined;
}

/** The answer to what the page has asked for ahead of its scripts; a failed one counts for nothing. */
async function takeFirstAnswer(address: string): Promise<Response | undefined> {
  const asked = globalThis.klvFirstReads?.[address];
  delete globalThis.klvFirstReads?.[address];
  const answer = await asked;
  return answer?.ok ? answer : undefined;
}

/** Speaks for whoever is signed in, also before the client is here. */
export const fetchAsReader: typeof fetch = async (input, init) => {
  const known = await takeFirstAnswer(String(input));
  if (known) return known;
  const account = await readAccount();
  // Her session can't be renewed now. As nobody she would read an empty school.
  if (!account && accountOfDevice()) giveUpOffline(new TypeError('Failed to fetch'));
  const headers = new Headers(init?.headers);
  headers.set('apikey', settings.anonKey);
  headers.set('authorization', `Bearer ${account?.access_token ?? settings.anonKey}`);
  return fetchAsStudent(input, { ...init, headers });
};

/** Keeps the token that a student's sign-in answered; from now on requests speak for her. */
export function rememberStudentToken(token: string): void {
  local.writeText(studentTokenKey, token);
  void client?.realtime.setAuth();
}

/** Belongs wherever the student record is dropped. */
export function forgetStudentToken(): void {
  local.remove(studentTokenKey);
  void client?.realtime.setAuth();
}

/** The signed-in student's token, while it is valid. */
export function studentToken(): string | null {
  const token = local.readText(studentTokenKey);
  return token && expiry(token) > Date.now() ? token : null;
}

/** The backend answered, and its answer is a refusal. */
export class BackendRefusal extends Error {}

/** Inserts one row; the request leaves at once and outlives the page. */
export async function insertWithKeepalive<Name extends WritableTable>(
  table: Name,
  row: Written<Name>,
): Promise<void> {
  if (!backendConfigured()) return;
  await post(table, row, { Prefer: 'return=minimal' });
}

/** Writes the row with this `id`, new or not, without the client library. */
export async function upsertWithKeepalive<Name extends WritableTable>(
  table: Name,
  row: Written<Name>,
): Promise<void> {
  const prefer = 'resolution=merge-duplicates,return=minimal';
  await post(`${table}?on_conflict=id`, row, { Prefer: prefer });
}

/** Calls a procedure without the client library; the request outlives the page. */
export function callWithKeepalive<Name extends Procedure>(
  procedure: Name,
  args: Arguments<Name>,
): Promise<unknown> {
  return post(`rpc/${procedure}`, args);
}

/** Rejects with a `BackendRefusal`, or with fetch's own error when no answer came. */
async function post(path: string, body: object, headers: HeadersInit = {}): Promise<unknown> {
  if (!backendConfigured()) throw new BackendRefusal('Backend not configured');
  const answer = await fetchAsStudent(`${settings.url}/rest/v1/${path}`, {
    method: 'POST',
    keepalive: true,
    headers: {
      'Content-Type': 'application/json',
      apikey: settings.anonKey,
      Authorization: `Bearer ${accountToken() ?? settings.anonKey}`,
      ...headers,
    },
    body: JSON.stringify(body),
  });
  const text = await answer.text();
  const data: unknown = text ? JSON.parse(text) : null;
  if (!answer.ok) {
    throw new BackendRefusal((data as { message?: string } | null)?.message ?? '');
  }
  return data;
}

/** Where the client keeps an account's session. Other pages test for keys of this form. */
function accountKey(): string {
  return `sb-${new URL(settings.url).hostname.split('.')[0]}-auth-token`;
}

interface Account {
  access_token: string;
  user: { id: string; email?: string };
}

const accountOfDevice = () => local.readJson<Partial<Account>>(accountKey());

function accountToken(): string | null {
  const token = accountOfDevice()?.access_token;
  return token && expiry(token) > Date.now() ? token : null;
}

/** So many milliseconds before its end: a token must outlast its way to the school and a minute's rest. */
const renewalLead = 90_000;

/** The account that is signed in. It waits for the client only when its token has to be renewed. */
export async function readAccount(): Promise<Account | null> {
  const account = accountOfDevice();
  if (!account) return null;
  const lasts = expiry(account.access_token ?? '') > Date.now() + renewalLead;
  if (lasts && account.user) return account as Account;
  return (await (await getBackend())?.auth.getSession())?.data.session ?? null;
}

/** When a signed token ends, in milliseconds; 0 for anything unreadable. */
function expiry(token: string): number {
  try {
    const payload = (token.split('.')[1] ?? '').replace(/-/g, '+').replace(/_/g, '/');
    return Number((JSON.parse(atob(payload)) as { exp?: number }).exp ?? 0) * 1000;
  } catch {
    return 0;
  }
}
