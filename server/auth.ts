// Accounts with e-mail and password: sign-in, refresh, sign-out, as the published client asks.
import { randomBytes } from 'node:crypto';
import type { Database } from './database.ts';
import { readJson, Refusal, type Answer, type Call } from './http.ts';
import { makeToken } from './tokens.ts';

const sessionSeconds = 3600;

interface User {
  id: string;
  email: string;
  app_metadata: object;
  user_metadata: object;
  created_at: string;
}

const userColumns = `id, aud, role, email, email_confirmed_at, raw_app_meta_data as app_metadata,
  raw_user_meta_data as user_metadata, created_at, updated_at`;

const refuse = (status: number, error_code: string, msg: string) =>
  new Refusal(status, { code: status, error_code, msg });

export async function answerAuth(db: Database, call: Call): Promise<Answer> {
  switch (`${call.method} ${call.path}`) {
    case 'POST token':
      return { status: 200, body: await openSession(db, call) };
    case 'GET user':
      return { status: 200, body: await currentUser(db, call) };
    case 'POST logout':
      await db.asOwner.query('delete from auth.refresh_tokens where user_id = $1', [
        call.claims.sub ?? null,
      ]);
      return { status: 204 };
    default:
      throw refuse(404, 'not_found', 'Not found');
  }
}

async function openSession(db: Database, call: Call): Promise<object> {
  const sent = readJson<{ email?: string; password?: string; refresh_token?: string }>(call.body);
  if (call.query.get('grant_type') === 'refresh_token') {
    const { rows } = await db.asOwner.query<User>(
      `select ${userColumns} from auth.users
       where id = (select user_id from auth.refresh_tokens where token = $1)`,
      [sent.refresh_token ?? ''],
    );
    if (rows[0]) return session(db, rows[0], sent.refresh_token!);
    throw refuse(400, 'refresh_token_not_found', 'Invalid Refresh Token: Refresh Token Not Found');
  }
  const { rows } = await db.asOwner.query<User>(
    `select ${userColumns} from auth.users
     where email = lower($1) and encrypted_password = extensions.crypt($2, encrypted_password)`,
    [sent.email ?? '', sent.password ?? ''],
  );
  if (!rows[0]) throw refuse(400, 'invalid_credentials', 'Invalid login credentials');
  const refreshToken = randomBytes(16).toString('hex');
  await db.asOwner.query('insert into auth.refresh_tokens (token, user_id) values ($1, $2)', [
    refreshToken,
    rows[0].id,
  ]);
  return session(db, rows[0], refreshToken);
}

function session(db: Database, user: User, refreshToken: string): object {
  const now = Math.floor(Date.now() / 1000);
  const expires_at = now + sessionSeconds;
  const claims = {
    role: 'authenticated' as const,
    aud: 'authenticated',
    sub: user.id,
    email: user.email,
    iat: now,
    exp: expires_at,
  };
  return {
    access_token: makeToken(claims, db.secret),
    token_type: 'bearer',
    expires_in: sessionSeconds,
    expires_at,
    refresh_token: refreshToken,
    user,
  };
}

async function currentUser(db: Database, call: Call): Promise<object> {
  const { rows } = await db.asOwner.query<User>(
    `select ${userColumns} from auth.users where id = $1`,
    [call.claims.sub ?? null],
  );
  if (rows[0]) return rows[0];
  throw refuse(403, 'user_not_found', 'User from sub claim in JWT does not exist');
}
