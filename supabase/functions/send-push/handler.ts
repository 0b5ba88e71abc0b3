// Pushes a teacher's notice to the browsers of its audience. It speaks to the database with the
// caller's own token, so it holds no right that the caller hasn't.
import { generateRequestDetails } from 'web-push';
import { isPushService, type PushSettings } from './settings.ts';

interface Notice {
  titulo: string;
  texto: string;
  /** Null for everybody. */
  turmaDestino: string | null;
  /**
   * Passed to the database as `p_ids`; when absent, an empty list goes instead.
   */
  targetAlunoIds?: string[];
  kind?: string;
  messageId?: string | null;
  targetUrl?: string;
}

interface Subscription {
  endpoint: string;
  p256dh: string;
  auth_key: string;
}

/**
 * 'gone' makes the subscription be dropped, 'failed' leaves it for the next notice, and 'refused'
 * means that nothing was sent to its address.
 */
type Outcome = 'sent' | 'gone' | 'failed' | 'refused';

/** A phone that is off for a day still gets the notice. */
const keptSeconds = 24 * 60 * 60;
/**
 * Milliseconds allowed for one delivery, not for the whole notice.
 */
const patience = 10_000;
const atOnce = 20;

const headers = {
  'access-control-allow-origin': '*',
  'access-control-allow-headers': 'authorization, apikey, content-type, x-client-info',
};
const answer = (status: number, body: object) => Response.json(body, { status, headers });

export async function handlePush(request: Request, settings: PushSettings): Promise<Response> {
  if (request.method === 'OPTIONS') return new Response(null, { status: 204, headers });
  // Checked before GET is answered, so a browser is never given a missing public key.
  if (!settings.keys.publicKey || !settings.keys.privateKey) {
    return answer(503, { error: 'Faltam as chaves: VAPID_PUBLIC_KEY e VAPID_PRIVATE_KEY.' });
  }
  if (request.method === 'GET') return answer(200, { publicKey: settings.keys.publicKey });
  if (request.method !== 'POST') return answer(405, { error: 'Use GET ou POST.' });

  // A body that isn't JSON becomes null, which `isNotice` turns down, so it ends as a 400 and not
  // as an exception.
  const notice: unknown = await request.json().catch(() => null);
  if (!isNotice(notice)) return answer(400, { error: 'Envie titulo, texto e turmaDestino.' });

  const call = (procedure: string, args: object) =>
    fetch(`${settings.backendUrl}/rest/v1/rpc/${procedure}`, {
      method: 'POST',
      headers: {
        'content-type': 'application/json',
        apikey: settings.anonKey,
        authorization: request.headers.get('authorization') ?? '',
      },
      body: JSON.stringify(args),
    });

  const found = await call('admin_list_push_subscriptions', {
    p_turma_destino: notice.turmaDestino,
    p_ids: notice.targetAlunoIds ?? [],
  });
  // The database decides whether the caller is a teacher. Its refusal is passed on as 403, and any
  // other failure becomes 502.
  if (found.status === 401 || found.status === 403) {
    return answer(403, { error: 'Somente o professor envia avisos.' });
  }
  if (!found.ok) return answer(502, { error: 'Não foi possível ler as inscrições.' });

  const { titulo, texto, kind, messageId, targetUrl } = notice;
  // Written once, since all browsers get the same text. Optional fields that are undefined are
  // left out by `JSON.stringify`.
  const message = JSON.stringify({ titulo, texto, kind, messageId, targetUrl });
  const waiting = (await found.json()) as Subscription[];
  const ends: Record<Outcome, string[]> = { sent: [], gone: [], failed: [], refused: [] };
  // Twenty of these loops share `waiting`. `pop` takes an entry without a pause in between, so no
  // two loops get the same one, and a slow service holds up one loop while the others go on.
  const work = async () => {
    for (let next = waiting.pop(); next; next = waiting.pop()) {
      ends[await deliver(next, message, settings)].push(next.endpoint);
    }
  };
  await Promise.all(Array.from({ length: atOnce }, work));

  // Runs after all deliveries have ended, so the dead subscriptions go in a single call.
  if (ends.gone.length) await call('admin_drop_push_subscriptions', { p_endpoints: ends.gone });
  const counts = Object.entries(ends).map(([outcome, list]) => [outcome, list.length]);
  return answer(200, Object.fromEntries(counts));
}

/**
 * `body ?? {}` lets null be taken apart. `turmaDestino` may be null but not missing, so a
 * forgotten target is refused instead of reaching everybody.
 */
function isNotice(body: unknown): body is Notice {
  const { titulo, texto, turmaDestino } = (body ?? {}) as Partial<Notice>;
  return (
    typeof titulo === 'string' &&
    typeof texto === 'string' &&
    (turmaDestino === null || typeof turmaDestino === 'string')
  );
}

async function deliver(
  { endpoint, p256dh, auth_key }: Subscription,
  message: string,
  { hosts, keys, subject }: PushSettings,
): Promise<Outcome> {
  // Comes before the sealing and the fetch, so an address that isn't listed is never contacted.
  if (!isPushService(endpoint, hosts)) return 'refused';
  try {
    // Encrypts and signs without sending, which leaves the redirect and the time limit to our own
    // fetch. Unusable keys throw here and count as 'failed', so one bad subscription doesn't stop
    // the rest.
    const sealed = generateRequestDetails({ endpoint, keys: { p256dh, auth: auth_key } }, message, {
      TTL: keptSeconds,
      vapidDetails: { subject, ...keys },
    });
    const { ok, status, body } = await fetch(endpoint, {
      method: 'POST',
      headers: sealed.headers,
      body: new Uint8Array(sealed.body),
      // A listed service must not hand us on to an address that isn't listed.
      redirect: 'manual',
      signal: AbortSignal.timeout(patience),
    });
    // The answer's text isn't needed; cancelling it frees the connection.
    await body?.cancel();
    // A redirect isn't followed, so a 307 arrives here as not ok and counts as 'failed'.
    return ok ? 'sent' : status === 404 || status === 410 ? 'gone' : 'failed';
  } catch {
    return 'failed';
  }
}
