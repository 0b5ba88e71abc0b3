// The desk's one button saves an edit, else sends what is attached, else the text.
import { part } from '../../frame/parts.ts';
import { toastError } from '../../frame/toast.ts';
import { sendText, type ChatMessageRow } from '../../people/messages.ts';
import { patience } from '../../platform/one-at-a-time.ts';
import { answerWithin } from '../../platform/pause.ts';
import { fitToText, openDraft } from '../draft.ts';
import { prepareAttachment } from './attachment.ts';
import type { Conversation } from './conversation.ts';
import type { Talk } from './talk.ts';

/** Gives the way to begin an edit. */
export function prepareComposer(talk: Talk, conversation: Conversation) {
  const { client, reader, partnerId } = talk;
  const field = part<HTMLTextAreaElement>('msg-input');
  const button = part<HTMLButtonElement>('send-btn');
  const attachment = prepareAttachment(talk, conversation, refresh);
  // Null means that the button writes a new message; an id means that it stores an edit of that
  // one, and an attachment that waits is left alone meanwhile.
  let editedId: string | null = null;
  let sending = false;

  function refresh(): void {
    // With an empty field and an attachment waiting, this is true for a new message and false
    // during an edit, since an edit can only hold text.
    const ready = field.value.trim() !== '' || (attachment.isWaiting() && !editedId);
    button.disabled = sending || !ready;
    part('edit-bar').hidden = !editedId;
    fitToText(field);
  }

  function edit(row: ChatMessageRow | null): void {
    editedId = row?.id ?? null;
    field.value = row?.content ?? '';
    refresh();
    field.focus();
  }

  const sendDraft = openDraft(field, async (text, id) => {
    // The stored row and the one shown get the same id, so that both stand for one message.
    if (!(await sendText(client, { id, from: reader.id, to: partnerId, text }))) return false;
    const people = { sender_id: reader.id, receiver_id: partnerId };
    conversation.showSent({ id, ...people, type: 'text', content: text });
    return true;
  });

  async function storeEdit(id: string, typed: string): Promise<boolean> {
    // Only the stored text is trimmed. `typed` keeps its full length for the slice below: with
    // "Oi" sent off and "Oi Vens?" in the field by now, "Vens?" stays.
    const content = typed.trim();
    const change = { p_msg_id: id, p_sender_id: reader.id, p_content: content };
    if ((await client.rpc('edit_chat_message', change)).error) return false;
    conversation.showChange(id, { content, edited_at: new Date().toISOString() });
    // While the answer was awaited she may have cancelled or begun another edit. The field belongs
    // to that one then, and must not be touched.
    if (editedId !== id) return true;
    editedId = null;
    // What she went on typing meanwhile is the start of her next message.
    if (field.value.startsWith(typed)) field.value = field.value.slice(typed.length).trimStart();
    return true;
  }

  /** The desk is locked for as long as the work takes. */
  async function locked(work: Promise<unknown>): Promise<void> {
    // Set in the same turn in which the work began, so a second Enter already finds the button
    // disabled.
    sending = true;
    refresh();
    await work;
    sending = false;
    refresh();
  }

  async function send(): Promise<void> {
    // Enter comes here past the button, so its disabled state has to be asked for as well.
    if (button.disabled) return;
    if (editedId) {
      const stored = answerWithin(patience, storeEdit(editedId, field.value));
      return locked(stored.then((done) => done || toastError('Erro ao editar')));
    }
    if (attachment.isWaiting()) {
      return locked(attachment.send().catch(() => toastError('Erro ao enviar mídia')));
    }
    // Text goes without the lock: `sending` stays false, and the button follows what the desk
    // holds, once after the draft has started and again after the answer.
    field.focus();
    const sent = sendDraft();
    refresh();
    if (!(await sent)) toastError('Erro ao enviar');
    refresh();
  }

  field.addEventListener('input', refresh);
  field.addEventListener('keydown', (event) => {
    // Shift+Enter stays a line break, and an Enter that only confirms a composed character must
    // not send.
    if (event.key !== 'Enter' || event.shiftKey || event.isComposing) return;
    event.preventDefault();
    void send();
  });
  button.addEventListener('click', send);
  part('edit-cancel').addEventListener('click', () => edit(null));
  refresh();
  return edit;
}
