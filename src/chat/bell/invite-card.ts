// The floating card shows the newest waiting invitation or answer, until it is met or expires.
import { closeWindow, openWindow } from '../../frame/overlay.ts';
import { part } from '../../frame/parts.ts';
import { toast, toastError } from '../../frame/toast.ts';
import { findPeople, markMessagesRead, sendText, type Person } from '../../people/messages.ts';
import { answerWithin } from '../../platform/pause.ts';
import { patience } from '../../platform/one-at-a-time.ts';
import type { SupabaseClient } from '../../platform/supabase.ts';
import { day } from '../times.ts';
import * as rules from './invitations.ts';

const modal = 'game-invite-modal';

/** Gives the way to show the card for the unread messages, newest first. */
export function prepareInviteCard(client: SupabaseClient, readerId: string) {
  const card = part('game-invite-fab');
  /** Those that are done with, whether or not the school has heard of it yet. */
  const settled = new Set<string>();
  let unread: rules.Unread[] = [];
  let shown: rules.Invitation | undefined;
  let expiring: ReturnType<typeof setTimeout> | undefined;
  let answering = false;
  const people = new Map<string, Person>();
  const viewOf = (one: rules.Invitation) =>
    rules.viewOf(one, people.get(one.message.sender_id)?.name);

  // The ids join the settled set before the request goes out, so that a show right after it skips
  // them even if the server is slow or fails. The wait lasts three seconds at most.
  function settle(invitations: rules.Invitation[]): Promise<unknown> {
    const ids = invitations.map(({ message }) => message.id);
    for (const id of ids) settled.add(id);
    return answerWithin(3000, markMessagesRead(client, readerId, ids));
  }

  function show(): void {
    const waiting = unread.flatMap((row) => rules.invitationOf(row) ?? []);
    // Expired invitations and those whose players don't match the message are settled first, which
    // keeps the search below from picking them. The rows come newest first, so it finds the newest
    // one left.
    void settle(waiting.filter((one) => rules.isExpired(one) || !rules.isGenuine(one)));
    const next = waiting.find(({ message }) => !settled.has(message.id));
    // The open box must never answer another invitation than the one that she has read.
    if (next?.message.id !== shown?.message.id) closeWindow(modal);
    shown = next;
    clearTimeout(expiring);
    card.classList.toggle('show', !!shown);
    const [title, text] = shown ? viewOf(shown).card : ['', ''];
    part('game-invite-fab-title').textContent = title;
    part('game-invite-fab-text').textContent = text;
    // The extra 150 ms lets isExpired be true when the timer runs show again, which then moves on
    // to the next invitation. The cap keeps a far expiry from overflowing setTimeout; an early run
    // merely sets a new timer.
    if (shown) expiring = setTimeout(show, Math.min(shown.expiry - Date.now() + 150, day));
  }

  /** The invitation on show, unless its time has run out meanwhile. */
  function stillValid(): rules.Invitation | undefined {
    if (!shown || !rules.isExpired(shown)) return shown;
    show();
    toast('Convite expirou.', 2200);
    return undefined;
  }

  async function act(action: rules.InviteAction): Promise<void> {
    const invitation = stillValid();
    closeWindow(modal);
    // While one answer is on its way, a second choice is ignored.
    if (!invitation || answering) return;
    if (action === 'accept' || action === 'decline') {
      const text = rules.answerTo(invitation, action);
      const answer = { from: readerId, to: invitation.message.sender_id, text };
      answering = true;
      const sent = await answerWithin(patience, sendText(client, answer));
      answering = false;
      // The invitation isn't settled on this path, so the card stays and the answer can be tried
      // again.
      if (!sent) return toastError('Erro ao enviar');
    }
    // Settling before show lets the card move on at once. The mark is awaited before leaving for
    // the board, since a change of page could cut the request off.
    const marked = settle([invitation]);
    show();
    await marked;
    if (action === 'accept' || action === 'open') location.assign(rules.boardAddress(invitation));
  }

  card.addEventListener('click', () => {
    const invitation = stillValid();
    if (!invitation) return;
    const view = viewOf(invitation);
    for (const line of ['kicker', 'title', 'body', 'meta'] as const) {
      part(`game-invite-${line}`).textContent = view[line];
    }
    for (const rank of ['primary', 'secondary'] as const) {
      const [button, choice] = [part(`game-invite-${rank}`), view[rank]];
      button.hidden = !choice;
      button.textContent = choice?.[0] ?? '';
      // Assigning onclick replaces the handler of the invitation opened before; added listeners
      // would pile up and answer that one too.
      button.onclick = () => choice && act(choice[1]);
    }
    openWindow(modal);
  });

  return async (rows: rules.Unread[]): Promise<void> => {
    // Kept before the names are fetched, so that a timer's show meanwhile uses the new rows, and a
    // slow earlier call ends by showing the latest rows rather than its own.
    unread = rows;
    const strangers = rows.filter((row) => rules.invitationOf(row) && !people.has(row.sender_id));
    const found = await findPeople(
      client,
      strangers.map((row) => row.sender_id),
    );
    for (const [id, person] of found) people.set(id, person);
    show();
  };
}
