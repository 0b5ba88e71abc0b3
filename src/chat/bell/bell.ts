// The bell counts, lists and clears what its watch tells it.
import { html, nothing, render } from 'lit-html';
import type { HomeReader } from '../../frame/home.ts';
import { closeWindow, openWindow } from '../../frame/overlay.ts';
import { part } from '../../frame/parts.ts';
import { listenLive } from '../../platform/live.ts';
import { oneAtATime } from '../../platform/one-at-a-time.ts';
import type { SupabaseClient } from '../../platform/supabase.ts';
import { showCount, teacherMark } from '../parts.ts';
import { formatNotifTime } from '../times.ts';
import type { Unread } from './invitations.ts';
import { prepareInviteCard } from './invite-card.ts';
import { studentWatch } from './student-watch.ts';
import { teacherWatch } from './teacher-watch.ts';
import type { BellItem } from './watch.ts';

const modal = 'modal-notif';
const close = () => closeWindow(modal);
const line = (text: string) => html`<p id="notif-empty">${text}</p>`;

const item = ({ address, icon, name, isTeacher, preview, time, count }: BellItem) =>
  html`<a class="notif-item" href=${address} @click=${close}>
    <span class="notif-icon" aria-hidden="true">${icon}</span>
    <span class="notif-text">
      <span class="notif-name">${isTeacher ? teacherMark : nothing}${name}</span>
      <span class="notif-preview">${preview}</span>
    </span>
    <span class="notif-side">
      <span class="notif-time">${formatNotifTime(time)}</span>
      ${count ? html`<span class="chat-badge show">${count}</span>` : nothing}
    </span>
  </a>`;

/** Gives the way to empty and hide the bell again. */
export function startBell(client: SupabaseClient, reader: HomeReader): () => void {
  const [button, clearAll] = [part('notif-btn'), part('notif-mark-read')];
  let ended = false;
  const showList = (content: unknown): void => {
    if (!ended) render(content, part('notif-list'));
  };
  const showInvitations = prepareInviteCard(client, reader.id);
  // The student's watch hands over its unread rows on each read, so counting for the bell also
  // refreshes the card. Rows that arrive after the end are dropped.
  const watch = reader.isTeacher
    ? teacherWatch(client, reader.id)
    : studentWatch(client, reader, (rows) => ended || void showInvitations(rows));
  const { title, heading, empty, error } = watch.texts;

  // This is what reveals the button, after a count has succeeded. A count that comes back after
  // the end must not reveal it again.
  const recount = oneAtATime(async () => {
    const count = await watch.count();
    if (ended) return;
    button.hidden = false;
    showCount(part('notif-badge'), count);
  });
  // A failed clear is swallowed and leaves the badge as it was; only a successful one recounts.
  const clear = () => watch.clear().then(recount, () => {});

  const fillList = oneAtATime(async () => {
    // Null stands for a failed read and an empty list for nothing to show, and each gets its own
    // line.
    const items = await watch.list().catch(() => null);
    if (!items?.length) return showList(line(items ? empty : error));
    const head = heading ? html`<h3 class="notif-section-title">${heading}</h3>` : nothing;
    showList([head, items.map(item)]);
    clearAll.hidden = false;
    // For the teacher, drawing the list already moves the seen time, so the badge drops while the
    // window is open.
    if (watch.clearsOnSight) await clear();
  });

  part('notif-title').textContent = title;
  button.addEventListener('click', () => {
    showList(line('Carregando...'));
    clearAll.hidden = true;
    openWindow(modal);
    void fillList();
  });
  clearAll.addEventListener('click', () => clear().then(close));

  // It replaces the watch's own hear in the table entry below, so it must pass the row on, or a
  // student's new message would raise no native notice.
  const hear: NonNullable<typeof watch.live.hear> = (row, kind) => {
    void recount();
    watch.live.hear?.(row, kind);
  };
  const stopListening = listenLive<Unread>({
    channel: watch.channel,
    tables: [{ table: 'chat_messages', ...watch.live, hear }],
    catchUp: recount,
  });
  void recount();

  // The list is emptied before ended is set, because showList draws nothing afterwards. The card
  // is emptied directly, since the check of ended sits in the watch's callback and not in the
  // card.
  return () => {
    stopListening();
    close();
    showList(nothing);
    void showInvitations([]);
    showCount(part('notif-badge'), 0);
    button.hidden = ended = true;
  };
}
