// The dashboard's second tab: whom the pupil writes to, and the way into each conversation.
import { html, type TemplateResult } from 'lit-html';
import { gameEventOf, gameLabel } from '../../people/game-events.ts';
import {
  chatAddress,
  findPeople,
  mediaLabels,
  messagePreview,
  type ChatMessageRow,
} from '../../people/messages.ts';
import type { Tables } from '../../platform/supabase.ts';
import { formatDate, formatTime } from '../../school/wording.ts';
import { counted, plural } from '../page.ts';
import { idsOf, type MergedStudent } from '../roster/merge.ts';

/**
 * Rows come straight from the select in loadDashboardChats, so a field added here must be added to
 * that column list too.
 */
type Message = Pick<
  ChatMessageRow,
  'sender_id' | 'receiver_id' | 'content' | 'type' | 'created_at'
>;

/**
 * One pair of ids that have written to each other. A pupil with two ids who wrote to one person
 * under both has two of these.
 */
interface Conversation {
  /** Which of her ids she has in it. */
  own: string;
  partner: string;
  latest: Message;
}

/** `messages` come newest first, and so do the conversations. */
function conversationsOf(messages: Message[], ids: string[]): Conversation[] {
  // A Map keeps the order of insertion. As the newest message comes first, the first one met for a
  // pair is its latest, and the pairs come out ordered by it.
  const found = new Map<string, Conversation>();
  for (const latest of messages) {
    const { sender_id, receiver_id } = latest;
    // The side that is hers decides who is the partner. If both ids are hers, the message counts
    // as sent.
    const sent = ids.includes(sender_id);
    const [own, partner] = sent ? [sender_id, receiver_id] : [receiver_id, sender_id];
    if (!found.has(own + partner)) found.set(own + partner, { own, partner, latest });
  }
  return [...found.values()];
}

export async function loadDashboardChats(
  client: Tables,
  student: MergedStudent,
  teacherId: string,
): Promise<TemplateResult> {
  const ids = idsOf(student);
  // One "or" list covers every id of hers as sender and as receiver. The limit counts messages,
  // not conversations: a partner whose last message lies beyond the newest 200 is missing from the
  // list and from the count above it.
  const { data, error } = await client
    .from('chat_messages')
    .select('sender_id,receiver_id,content,type,created_at')
    .or(ids.map((id) => `sender_id.eq.${id},receiver_id.eq.${id}`).join())
    .is('deleted_at', null)
    .order('created_at', { ascending: false })
    .limit(200);
  if (error) throw error;
  const conversations = conversationsOf(data, ids);
  const count = conversations.length;
  // Leaves before findPeople, which would have nobody to look up.
  if (!count) return html`<p class="state">Nenhuma conversa encontrada.</p>`;
  const people = await findPeople(
    client,
    conversations.map(({ partner }) => partner),
  );

  const row = ({ own, partner, latest }: Conversation) => {
    const mine = partner === teacherId;
    const name = people.get(partner)?.name ?? `(desconhecido — ${partner.slice(0, 8)}…)`;
    // The teacher's own conversation is addressed by the pupil's id alone, as in pointToChat; for
    // another partner both ids are needed.
    const address = chatAddress(own, mine ? undefined : partner);
    return html`<a class="db-conversation panel" href=${address} target="_blank" rel="noopener">
      <span aria-hidden="true">${mine ? '👑' : '💬'}</span>
      <div>
        <b>${mine ? '👑 Você (Admin)' : name}</b>
        <small>${preview(latest)}</small>
      </div>
      <small>${when(latest.created_at)}</small>
    </a>`;
  };
  return html`<p class="soft">${counted(count, 'conversa')} ${plural(count, 'encontrada')}</p>
    ${conversations.map(row)}`;
}

function preview(message: Message): string {
  // Asked before the type, so a game event shows its label and not its raw content.
  if (gameEventOf(message)) return gameLabel;
  return message.type === 'text' ? messagePreview(message, 80) : mediaLabels.pictured.other;
}

/** Today's hour, or another day's day and month. */
function when(moment: string): string {
  // Days are compared as formatted text, so "today" follows the same rule as the date shown. The
  // slice relies on formatDate putting a two-digit day and month first.
  const day = formatDate(moment);
  return day === formatDate(Date.now()) ? formatTime(moment) : day.slice(0, 5);
}
