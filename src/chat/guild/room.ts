// The guild's room: one school's last seven days, live, with a count of what the reader hasn't seen.
import { ask } from '../../frame/dialog.ts';
import { offerView, type HomeReader } from '../../frame/home.ts';
import { leaveView, notifyAppNavigationChange } from '../../frame/navigation.ts';
import { isWindowOpen, putAway, showOver } from '../../frame/overlay.ts';
import { part } from '../../frame/parts.ts';
import { toastError } from '../../frame/toast.ts';
import { getLibraryContext } from '../../people/library-context.ts';
import { listenLive } from '../../platform/live.ts';
import { nativeNotifications } from '../../platform/native-notifications.ts';
import { local } from '../../platform/store.ts';
import { oneAtATime } from '../../platform/one-at-a-time.ts';
import type { SupabaseClient } from '../../platform/supabase.ts';
import { fitAboveKeyboard, showCount } from '../parts.ts';
import { day } from '../times.ts';
import { prepareDesk } from './desk.ts';
import { countUnread, merge, missingFrom, readAtOnce, type GuildMessage } from './messages.ts';
import { drawRoom } from './view.ts';

const weekAgo = () => new Date(Date.now() - 7 * day).toISOString();
const deleted = (row: GuildMessage) => ({ ...row, deleted_at: new Date().toISOString() });
const alreadyStored = '23505';

/** Gives the way to empty and hide the room again. */
export function startGuildRoom(client: SupabaseClient, reader: HomeReader): () => void {
  const { schoolSlug, schoolName } = getLibraryContext();
  const [dialog, area] = [part('modal-chat-geral'), part('chat-geral-msgs')];
  const table = () => client.from('chat_geral');
  const lastReadKey = `klv-chat-lastread:${schoolSlug}`;
  let lastRead = Number(local.readText(lastReadKey)) || 0;
  let rows: GuildMessage[] = [];
  let ended = false;

  const isOpen = () => isWindowOpen(dialog.id);
  const isAtEnd = () => area.scrollHeight - area.scrollTop - area.clientHeight < 60;
  const scrollToEnd = (behavior?: ScrollBehavior) =>
    area.scrollTo({ top: area.scrollHeight, behavior });

  function show(): void {
    if (isOpen()) {
      // A phone whose clock is behind has read the newest message all the same.
      lastRead = Math.max(Date.now(), ...rows.map((row) => Date.parse(row.created_at)));
      local.writeText(lastReadKey, String(lastRead));
      const follows = isAtEnd();
      drawRoom(rows, reader, remove);
      if (follows) scrollToEnd();
    }
    const unread = countUnread(rows, reader.id, lastRead);
    showCount(part('chat-geral-badge'), unread);
    window._syncChatBadge(unread);
  }

  function take(copies: GuildMessage[]): void {
    if (ended) return;
    rows = merge(rows, copies);
    show();
  }

  const load = oneAtATime(async () => {
    const known = rows;
    const { data } = await table()
      .select()
      .eq('escola_slug', schoolSlug)
      .is('deleted_at', null)
      .gte('created_at', weekAgo())
      .order('created_at', { ascending: false })
      .limit(readAtOnce);
    if (data) take([...missingFrom(data, known).map(deleted), ...data.reverse()]);
  });

  function hearNew(row: GuildMessage): void {
    take([row]);
    if (row.sender_id === reader.id || (isOpen() && !document.hidden)) return;
    const notice = { id: row.id, senderName: row.sender_nome, body: row.content };
    void nativeNotifications.notifyGuildMessage({ ...notice, targetUrl: '/index.html' });
  }

  async function remove(row: GuildMessage): Promise<void> {
    if (!(await ask('Apagar esta mensagem?', { yes: 'Apagar', danger: true }))) return;
    const { deleted_at } = deleted(row);
    const { data } = await table().update({ deleted_at }).eq('id', row.id).select();
    if (data?.length) take(data);
    else toastError('Erro ao apagar');
  }

  // The server signs the message; the room's school matters only for the teacher.
  prepareDesk(async (content, id) => {
    const { data, error } = await table().insert({ id, content, escola_slug: schoolSlug }).select();
    take(data ?? []);
    if (!error) scrollToEnd();
    return !error || error.code === alreadyStored;
  });

  function open(): void {
    if (ended) return;
    rows = rows.filter((row) => !row.deleted_at);
    dialog.classList.add('open');
    showOver(dialog, close);
    notifyAppNavigationChange('chat');
    show();
    scrollToEnd();
    part('chat-geral-input').focus();
  }

  function close(): void {
    if (!isOpen()) return;
    show();
    dialog.classList.remove('open');
    putAway(dialog);
    leaveView('chat');
  }

  const wish = { table: 'chat_geral', filter: `escola_slug=eq.${schoolSlug}` } as const;
  const stopListening = listenLive<GuildMessage>({
    channel: 'chat-geral-room',
    tables: [
      { ...wish, event: 'INSERT', hear: hearNew },
      { ...wish, event: 'UPDATE', hear: (row) => row.deleted_at && take([row]) },
    ],
    catchUp: load,
  });
  void load().then(async () => {
    if (reader.isTeacher) await table().delete().lt('created_at', weekAgo());
  });

  part('chat-geral-school').textContent = schoolName;
  part('chat-geral-btn').classList.add('visible');
  part('chat-geral-btn').addEventListener('click', open);
  part('chat-geral-close').addEventListener('click', close);
  dialog.addEventListener('click', ({ target }) => target === dialog && close());
  const down = part('chat-geral-scroll-btn');
  down.addEventListener('click', () => scrollToEnd('smooth'));
  area.addEventListener('scroll', () => down.classList.toggle('show', !isAtEnd()));
  fitAboveKeyboard(part('chat-geral-frame'));
  Object.assign(window, { openChatGeral: open, closeChatGeral: close });
  offerView('chat', { open, close });

  return () => {
    ended = true;
    stopListening();
    close();
    rows = [];
    drawRoom(rows, reader, remove);
    show();
    part('chat-geral-btn').classList.remove('visible');
  };
}
