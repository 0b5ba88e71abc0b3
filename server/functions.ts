// Runs the project's functions as the hosted service does: a web request in, a web response out.
import { generateVAPIDKeys } from 'web-push';
import { sampleKey } from '../src/platform/sample-key.ts';
import { handlePush } from '../supabase/functions/send-push/handler.ts';
import { readPushSettings } from '../supabase/functions/send-push/settings.ts';
import type { Database } from './database.ts';
import { Refusal, type Answer, type Call } from './http.ts';

/**
 * Settings are read once, when this runs, and serve every later call. process.env is spread last,
 * so a key set there wins over the stored one.
 */
export async function openFunctions(db: Database): Promise<(call: Call) => Promise<Answer>> {
  const settings = readPushSettings({ ...(await ownPushKeys(db)), ...process.env });
  return async ({ method, path, headers, body, origin }) => {
    if (path !== 'send-push') {
      throw new Refusal(404, { code: 'NOT_FOUND', message: 'Requested function was not found' });
    }
    // Of the caller's headers only authorization goes on, empty if it was missing. A body goes
    // along with POST alone, since the Request constructor throws on a GET or HEAD that has one.
    const request = new Request(`${origin}/functions/v1/${path}`, {
      method,
      headers: { authorization: headers.authorization ?? '' },
      body: method === 'POST' ? new Uint8Array(body) : null,
    });
    const answer = await handlePush(request, {
      ...settings,
      backendUrl: origin,
      anonKey: sampleKey,
    });
    return { status: answer.status, body: await answer.text() };
  };
}

/** Made at the first start and kept: browsers' subscriptions are tied to the pair. */
async function ownPushKeys({ asOwner }: Database): Promise<Record<string, string>> {
  const { publicKey, privateKey } = generateVAPIDKeys();
  await asOwner.query(
    'insert into local_server.push_keys values (true, $1, $2) on conflict do nothing',
    [publicKey, privateKey],
  );
  // The pair is read back rather than taken from above: where a row stood already, the insert
  // changed nothing and the fresh pair is dropped. The aliases are names of environment variables,
  // so process.env can override them.
  const { rows } = await asOwner.query<Record<string, string>>(
    `select public_key as "VAPID_PUBLIC_KEY", private_key as "VAPID_PRIVATE_KEY"
     from local_server.push_keys`,
  );
  return rows[0]!;
}
