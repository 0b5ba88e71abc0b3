// Brings a student the teacher's notices and stores her confirmations. Which notices are meant for
// her is the server's to say: it gives her no others.
import type { HomeReader } from '../frame/home.ts';
import { readStoredAlunoSession } from '../people/student.ts';
import { getBackend } from '../platform/backend.ts';
import { latestOnly } from '../platform/latest.ts';
import { answerWithin } from '../platform/pause.ts';
import { listenLive } from '../platform/live.ts';
import { nativeNotifications, pushTokenEvent } from '../platform/native-notifications.ts';
import { registerForPush } from '../platform/push-registration.ts';
import { openNoticeQueue } from './bubble.ts';
import type { Notice } from './queue.ts';
import { offerWebPush } from './web-push.ts';

interface StudentNotification {
  id: string;
  tipo: string;
  titulo: string | null;
  mensagem: string | null;
  payload: { mago_message_id?: string; target_url?: string } | null;
}

/**
 * Ids become strings so that the queue's comparisons with `===` hold whichever table they came
 * from. Empty titles and texts get the general wording just as null ones do.
 */
const toNotice = (id: string, titulo: string | null, texto: string | null): Notice => ({
  id: String(id),
  titulo: titulo || 'Professor enviou um aviso',
  texto: texto || 'Abra o app para ler o novo aviso.',
});

const tellPhone = ({ id, titulo, texto }: Notice, targetUrl?: string) =>
  void nativeNotifications.notifyTeacherMessage({
    id,
    title: titulo,
    body: texto,
    targetUrl: targetUrl || '/index.html',
  });

/**
 * A student's name comes from the session stored on the device, any other reader's from the
 * profiles table. With no client or no row the name is an empty string, so starting up goes on
 * without it.
 */
async function readName({ id, type }: HomeReader): Promise<string> {
  if (type === 'aluno') return readStoredAlunoSession()?.nome_completo ?? '';
  const profile = (await getBackend())?.from('profiles').select('nome_completo').eq('id', id);
  return (await profile?.maybeSingle())?.data?.nome_completo ?? '';
}

/** Null when that can't be told now. */
async function readUnconfirmed(userId: string): Promise<Notice[] | null> {
  const client = await getBackend();
  if (!client) return null;
  const [active, confirmed] = await Promise.all([
    client.from('mago_mensagens').select('id, titulo, texto').eq('ativo', true).order('created_at'),
    client.from('mago_respostas').select('mensagem_id').eq('respondente_id', userId),
  ]);
  // Both answers are needed: without the confirmations, every active notice would look unread.
  // Null leaves the queue alone, whereas an empty list says that nothing is waiting.
  if (!active.data || !confirmed.data) return null;
  const done = new Set(confirmed.data.map((row) => row.mensagem_id));
  return active.data
    .filter(({ id }) => !done.has(id))
    .map(({ id, titulo, texto }) => toNotice(id, titulo, texto));
}

export async function initMago(reader: HomeReader): Promise<void> {
  const { id, type } = reader;
  // Read before the queue is opened, because each confirmation row carries the name.
  const name = await readName(reader);
  const beginCheck = latestOnly();

  // The bubble holds back the next notice until this promise settles. Without a client it ends
  // quietly with nothing stored, and the notice comes back with a later check.
  const queue = openNoticeQueue(async (mensagem_id) => {
    const client = await getBackend();
    if (!client) return;
    const row = { mensagem_id, respondente_id: id, respondente_nome: name };
    // One row for each pair of notice and reader: confirming again updates that row and doesn't
    // fail on a duplicate.
    const onConflict = 'mensagem_id,respondente_id';
    await answerWithin(8000, client.from('mago_respostas').upsert(row, { onConflict }));
  });

  async function checkMagoMessage(): Promise<void> {
    // Marks the start of this check before the wait. If a newer one begins meanwhile, this older
    // answer is dropped and can't put back a notice that she has confirmed since.
    const isLatest = beginCheck();
    const waiting = await readUnconfirmed(id);
    if (!waiting || !isLatest()) return;
    for (const notice of waiting) tellPhone(notice);
    queue.refill(waiting);
  }

  function hearNotification({ tipo, titulo, mensagem, payload, ...row }: StudentNotification) {
    if (tipo !== 'aviso_admin') return;
    // The message's own id is preferred to the row's, so a notice that arrives here and through
    // `checkMagoMessage` is the same one to the queue, which ignores the second.
    const notice = toNotice(payload?.mago_message_id ?? row.id, titulo, mensagem);
    tellPhone(notice, payload?.target_url);
    queue.add(notice);
  }

  void checkMagoMessage();
  // Storing a confirmation changes mago_respostas and so sets off a check of its own, whose answer
  // may come while the bubble is still confirming; `refill` allows for that. The filter keeps
  // other readers' confirmations from causing checks here.
  listenLive({
    channel: `mago-live-${id}`,
    tables: [
      { table: 'mago_mensagens', hear: checkMagoMessage },
      { table: 'mago_respostas', filter: `respondente_id=eq.${id}`, hear: checkMagoMessage },
    ],
    catchUp: checkMagoMessage,
  });
  // Only readers of type profile listen to this table; the others learn of notices through the
  // checks above.
  if (type === 'profile') {
    const [table, filter] = ['student_notifications', `aluno_id=eq.${id}`] as const;
    listenLive({
      channel: `mago-student-notifications-${id}`,
      tables: [{ table, filter, event: 'INSERT', hear: hearNotification }],
    });
  }

  offerWebPush(name);
  const register = (token?: string) =>
    void registerForPush({ id, role: type, nome_completo: name }, 'home', token);
  // Listens before the first `register()` below, so a token announced from then on isn't missed.
  // Each announcement registers again, now with the token.
  window.addEventListener(pushTokenEvent, (event) =>
    register((event as CustomEvent).detail?.token),
  );
  register();
}
