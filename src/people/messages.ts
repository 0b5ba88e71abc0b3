// A direct message, as the chat, the bell, the teacher's console and the games all know it.
import type { Row, Tables } from '../platform/supabase.ts';

export type ChatMessageRow = Row<'chat_messages'>;

/** The conversation with one person; with a `peer`, the teacher's view of theirs. */
export function chatAddress(partnerId: string, peerId?: string): string {
  const query = new URLSearchParams({ with: partnerId, ...(peerId && { peer: peerId }) });
  return `/auth/chat.html?${query}`;
}

/** What each list calls a message that is no text. */
export const mediaLabels = {
  plain: { image: 'Foto', video: 'Video', audio: 'Audio', other: 'Midia' },
  pictured: { image: '📷 Foto', video: '🎥 Vídeo', audio: '🎵 Áudio', other: '📎 Mídia' },
  told: {
    image: 'Enviou uma foto.',
    video: 'Enviou um video.',
    audio: 'Enviou um audio.',
    other: 'Nova mensagem recebida.',
  },
};

type Previewed = { type?: string | null; content?: string | null };

/** A message in one line: the first characters of a text, else what kind of media it is. */
export function messagePreview(
  { type, content }: Previewed,
  length: number,
  labels = mediaLabels.pictured,
): string {
  if (type === 'text') return [...(content ?? '')].slice(0, length).join('');
  return type === 'image' || type === 'video' || type === 'audio' ? labels[type] : labels.other;
}

/** The line of a notice on the phone. */
export const noticePreview = (message: Previewed): string =>
  messagePreview(message, Infinity, mediaLabels.told).trim() || mediaLabels.told.other;

/** Gives the message's id, or null on a failure. Tried again with the same `id`, it is stored once. */
export async function sendText(
  client: Tables,
  { id, from, to, text }: { id?: string; from: string; to: string; text: string },
): Promise<string | null> {
  const { data, error } = await client.rpc('send_chat_message', {
    p_id: id,
    p_sender_id: from,
    p_receiver_id: to,
    p_content: text,
    p_type: 'text',
  });
  return error ? null : (data as string);
}

/** Marks these of the reader's messages read; false when that failed. */
export async function markMessagesRead(
  client: Tables,
  readerId: string,
  ids: string[],
): Promise<boolean> {
  // The ids travel in the address, which has a limit.
  const atOnce = 100;
  for (let from = 0; from < ids.length; from += atOnce) {
    const { error } = await client
      .from('chat_messages')
      .update({ read_at: new Date().toISOString() })
      .in('id', ids.slice(from, from + atOnce))
      .eq('receiver_id', readerId)
      .is('read_at', null);
    if (error) return false;
  }
  return true;
}

export interface Person {
  name: string;
  avatar: string | null;
  serie: string | null;
  /** She signs in by e-mail, not by name. */
  hasAccount: boolean;
  /** By her role: anybody may call himself "Prof." */
  isTeacher: boolean;
}

/** Names and pictures of people, whichever way they sign in; whoever can't be read is left out. */
export async function findPeople(client: Tables, ids: string[]) {
  const read = (table: 'alunos' | 'profiles') =>
    client
      .from(table)
      .select('id, nome_completo, avatar_url, serie, role')
      .in('id', [...new Set(ids)]);
  const answers = ids.length ? await Promise.all([read('alunos'), read('profiles')]) : [];
  const people = new Map<string, Person>();
  for (const [place, { data }] of answers.entries()) {
    for (const { id, nome_completo: name, avatar_url: avatar, serie, role } of data ?? []) {
      const [hasAccount, isTeacher] = [place === 1, role === 'admin'];
      if (name) people.set(id, { name, avatar, serie, hasAccount, isTeacher });
    }
  }
  return people;
}
