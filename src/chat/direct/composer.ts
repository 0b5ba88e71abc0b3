// The desk's one button saves an edit, else sends what is attached, else the text.
import { part } from '../../frame/parts.ts';
import { toastError } from '../../frame/toast.ts';
import { sendText, type ChatMessageRow } from '../../people/messages.ts';
import { fitToText, openDraft, type StoreText } from '../draft.ts';
import { prepareAttachment } from './attachment.ts';
import type { Conversation } from './conversation.ts';
import type { Talk } from './talk.ts';

/** Gives the way to begin an edit. */
export function prepareComposer(talk: Talk, conversation: Conversation) {
  const { client, reader, partnerId } = talk;
  const field = part<HTMLTextAreaElement>('msg-input');
  const button = part<HTMLButtonElement>('send-btn');
  const sendDraft = openDraft(field);
  const attachment = prepareAttachment(talk, conversation, refresh);
  let editedId: string | null = null;
  let sending = false;

  function refresh(): void {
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

  const storeText: StoreText = async (text, id) => {
    if (!(await sendText(client, { id, from: reader.id, to: partnerId, text }))) return false;
    const people = { sender_id: reader.id, receiver_id: partnerId };
    conversation.showSent({ id, ...people, type: 'text', content: text });
    return true;
  };

  const storeEdit: StoreText = async (content) => {
    const id = editedId!;
    const change = { p_msg_id: id, p_sender_id: reader.id, p_content: content };
    if ((await client.rpc('edit_chat_message', change)).error) return false;
    conversation.showChange(id, { content, edited_at: new Date().toISOString() });
    if (editedId === id) editedId = null;
    return true;
  };

  async function send(): Promise<void> {
    if (button.disabled) return;
    sending = true;
    refresh();
    if (attachment.isWaiting() && !editedId) {
      await attachment.send().catch(() => toastError('Erro ao enviar mídia'));
    } else {
      field.focus();
      const failure = editedId ? 'Erro ao editar' : 'Erro ao enviar';
      if (!(await sendDraft(editedId ? storeEdit : storeText))) toastError(failure);
    }
    sending = false;
    refresh();
  }

  field.addEventListener('input', refresh);
  field.addEventListener('keydown', (event) => {
    if (event.key !== 'Enter' || event.shiftKey || event.isComposing) return;
    event.preventDefault();
    void send();
  });
  button.addEventListener('click', send);
  part('edit-cancel').addEventListener('click', () => edit(null));
  refresh();
  return edit;
}
