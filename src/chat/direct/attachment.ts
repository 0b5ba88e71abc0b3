// The photo, video or recording that waits over the desk, and its way to the school.
import { part } from '../../frame/parts.ts';
import { toast, toastError } from '../../frame/toast.ts';
import { newUuid } from '../../platform/ids.ts';
import type { Conversation } from './conversation.ts';
import { prepareRecorder } from './recorder.ts';
import { fileEnding, fmtSize } from './rules.ts';
import { mediaAddress, mediaBucket, type Talk } from './talk.ts';

interface Attached {
  /** Of its message: a send that is tried again stores no second one. */
  id: string;
  file: Blob;
  type: 'image' | 'video' | 'audio';
  name: string;
  ending: string;
}

/** What the bucket refuses, trying again doesn't mend. */
const advice: Record<string, string> = {
  '413': 'Erro ao enviar mídia: o limite é de 25MB',
  '415': 'Erro ao enviar mídia: escolhe outro formato',
};

export function prepareAttachment(talk: Talk, conversation: Conversation, onChange: () => void) {
  const picker = part<HTMLInputElement>('file-input');
  const thumb = part<HTMLImageElement>('preview-thumb');
  const viewOnce = part<HTMLInputElement>('view-once');
  let attached: Attached | null = null;

  function attach(next: Omit<Attached, 'id'> | null): void {
    attached = next && { ...next, id: newUuid() };
    URL.revokeObjectURL(thumb.src);
    thumb.hidden = next?.type !== 'image';
    if (next?.type === 'image') thumb.src = URL.createObjectURL(next.file);
    else thumb.removeAttribute('src');
    viewOnce.checked = false;
    part('media-preview').hidden = !next;
    part('preview-audio').hidden = next?.type !== 'audio';
    part('view-once-label').hidden = next?.type === 'audio';
    part('preview-name').textContent = next?.name ?? '';
    part('preview-size').textContent = fmtSize(next?.file.size ?? 0);
    onChange();
  }

  async function send(): Promise<void> {
    const { id, file, type, ending } = attached!;
    const { client, reader, partnerId } = talk;
    const view_once = viewOnce.checked;
    // Whoever knows a file's address can fetch it, so nobody must be able to guess one.
    const media_path = `${reader.id}/${Date.now()}-${newUuid()}.${ending}`;
    toast('Enviando mídia…');
    const { error: refusal } = await mediaBucket(talk, view_once).upload(media_path, file);
    if (refusal) return toastError(advice[refusal.statusCode ?? ''] ?? 'Erro ao enviar mídia');
    const { error } = await client.rpc('send_chat_message', {
      p_id: id,
      p_sender_id: reader.id,
      p_receiver_id: partnerId,
      p_content: null,
      p_type: type,
      p_media_url: view_once ? null : mediaAddress(talk, media_path),
      p_media_path: media_path,
      p_view_once: view_once,
    });
    if (error) return toastError('Erro ao enviar mídia');
    const people = { sender_id: reader.id, receiver_id: partnerId };
    conversation.showSent({ id, ...people, type, media_path, view_once });
    if (attached?.id === id) attach(null);
    toast('Mídia enviada!');
  }

  part('attach-btn').addEventListener('click', () => picker.click());
  part('preview-remove').addEventListener('click', () => attach(null));
  picker.addEventListener('change', () => {
    const file = picker.files?.[0];
    if (!file) return;
    const type = file.type.startsWith('image/') ? 'image' : 'video';
    attach({ file, type, name: file.name, ending: fileEnding(file.name) });
    picker.value = '';
  });
  prepareRecorder((file) =>
    attach(file && { file, type: 'audio', name: 'Áudio gravado', ending: 'webm' }),
  );

  return { isWaiting: () => attached !== null, send };
}
