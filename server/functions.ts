// The push function. Here nothing leaves the machine: it records what it was asked to send.
import type { Database } from './database.ts';
import { readJson, Refusal, type Answer, type Call } from './http.ts';

export async function answerFunctions(db: Database, call: Call): Promise<Answer> {
  if (call.path !== 'send-push' || call.method !== 'POST') {
    throw new Refusal(404, { code: 'NOT_FOUND', message: 'Requested function was not found' });
  }
  const { rows } = await db.as(call.claims, (tx) =>
    tx.query<{ teacher: boolean }>('select private.is_admin() as teacher'),
  );
  if (!rows[0]!.teacher) throw new Refusal(403, { error: 'Somente o professor envia avisos.' });
  await db.asOwner.query('insert into local_server.pushes (sender, body) values ($1, $2)', [
    call.claims.sub,
    readJson<object>(call.body),
  ]);
  return { status: 200, body: { recorded: true } };
}
