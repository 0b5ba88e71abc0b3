// Accounts with e-mail and password: sign-in, refresh, sign-out, as the published client asks.
import type { Transaction } from '@electric-sql/pglite';
import type { Database } from './database.ts';
import { readJson, Refusal, type Answer, type Call } from './http.ts';
import { makeToken } from './tokens.ts';

/**
 * Sets both exp in the signed claims and expires_in in the answer, so token and client agree.
 */
const sessionSeconds = 3600;

interface Session {
  session_id: string;
  token: string;
  user_id: string;
}

/**
 * The status goes into the body too, since a Refusal's answer is sent as it stands.
 */
const refuse = (status: number, error_code: string, msg: string) =>
  new Refusal(status, { code: status, error_code, msg });

export async function answerAuth(db: Database, call: Call): Promise<Answer> {
  switch (`${call.method} ${call.path}`) {
    case 'POST token':
      return { status: 200, body: await openSession(db, call) };
    case 'GET user':
      return { status: 200, body: await findUser(db, call.claims.sub) };
    case 'POST logout':
      await closeSessions(db, call);
      return { status: 204 };
    default:
      throw refuse(404, 'not_found', 'Not found');
  }
}

/**
 * Only grant_type=refresh_token takes the first branch; any other request is tried as a password.
 */
async function openSession(db: Database, call: Call): Promise<object> {
  const sent = readJson<{ email?: string; password?: string; refresh_token?: string }>(call.body);
  if (call.query.get('grant_type') === 'refresh_token') {
    // Comparing as text lets a malformed token find no row instead of failing in a cast. The row
    // stays, so the same refresh token is handed out again.
    const found = await db.asOwner.query<Session>(
      'select * from auth.refresh_tokens where token::text = $1',
      [typeof sent.refresh_token === 'string' ? sent.refresh_token : ''],
    );
    if (found.rows[0]) return describe(db, found.rows[0]);
    throw refuse(400, 'refresh_token_not_found', 'Invalid Refresh Token: Refresh Token Not Found');
  }
  const [email, password] = [sent.email, sent.password].map((text) =>
    typeof text === 'string' ? text : '',
  );
  // A wrong password returns undefined instead of throwing, so the transaction commits and keeps
  // whatever its procedures have noted. That is why the refusal stands out here.
  const opened = await db.asOwner.transaction((tx) => tryPassword(tx, call, email!, password!));
  if (opened) return describe(db, opened);
  throw refuse(400, 'invalid_credentials', 'Invalid login credentials');
}

/** Guessing is slowed as for the students. */
async function tryPassword(tx: Transaction, call: Call, email: string, password: string) {
  // Must run before the procedures, which can then read the headers; true limits the setting to
  // this transaction.
  await tx.query(`select set_config('request.headers', $1, true)`, [JSON.stringify(call.headers)]);
  const waiting = await tx.query<{ problem: string | null }>(
    'select private.wait_to_try(id::text) as problem from auth.users where email = lower($1)',
    [email],
  );
  if (waiting.rows[0]?.problem) {
    throw refuse(429, 'over_request_rate_limit', 'Request rate limit reached');
  }
  // Checks the password and opens the session in one statement: crypt with the stored hash as salt
  // gives that hash again only for the right password. Otherwise nothing is inserted and rows[0]
  // is undefined.
  const { rows } = await tx.query<Session>(
    `insert into auth.refresh_tokens (user_id)
     select id from auth.users
     where email = lower($1) and encrypted_password = extensions.crypt($2, encrypted_password)
     returning *`,
    [email, password],
  );
  if (rows[0]) await tx.query('select private.note_sign_in($1)', [rows[0].user_id]);
  return rows[0];
}

/** Ends this device's session, or with the usual scope "global" all of the person's. */
async function closeSessions(db: Database, { query, claims }: Call): Promise<void> {
  // Without scope=local, $3 is true and the session no longer matters. The user_id condition still
  // keeps other people's rows out of it.
  await db.asOwner.query(
    'delete from auth.refresh_tokens where user_id = $1 and (session_id = $2 or $3)',
    [claims.sub, claims.session_id, query.get('scope') !== 'local'],
  );
}

/**
 * Builds the answer for both grants. Times are whole seconds: iat 1000 gives exp 4600.
 */
async function describe(db: Database, { session_id, token, user_id }: Session): Promise<object> {
  const now = Math.floor(Date.now() / 1000);
  const user = await findUser(db, user_id);
  const claims = {
    role: 'authenticated' as const,
    aud: 'authenticated',
    sub: user_id,
    email: user.email,
    session_id,
    iat: now,
    exp: now + sessionSeconds,
  };
  return {
    access_token: makeToken(claims, db.secret),
    token_type: 'bearer',
    expires_in: sessionSeconds,
    expires_at: claims.exp,
    refresh_token: token,
    user,
  };
}

/**
 * Serves "GET user" as well as the user inside a new session; an id without a row ends in 403.
 */
async function findUser(db: Database, id: string | undefined): Promise<{ email: string }> {
  const { rows } = await db.asOwner.query<{ email: string }>(
    `select id, aud, role, email, email_confirmed_at, raw_app_meta_data as app_metadata,
       raw_user_meta_data as user_metadata, created_at, updated_at
     from auth.users where id = $1`,
    [id],
  );
  if (rows[0]) return rows[0];
  throw refuse(403, 'user_not_found', 'User from sub claim in JWT does not exist');
}
