// The photo, video or recording that waits over the desk, and its way to the school.
import { part } from '../../frame/parts.ts';
import { toast, toastError } from '../../frame/toast.ts';
import { newUuid } from '../../platform/ids.ts';
import { patience } from '../../platform/one-at-a-time.ts';
import { answerWithin } from '../../platform/pause.ts';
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

/** The bucket refuses a larger file too, but only once a phone has sent it all. */
const largestFile = 25 * 1024 * 1024;
const tooLarge = 'Erro ao enviar mídia: o limite é de 25MB';

/** What the bucket refuses, trying again doesn't mend. */
const advice: Record<string, string> = {
  '413': tooLarge,
  '415': 'Erro ao enviar mídia: escolhe outro formato',
};

/** An upload slower than four bytes a millisecond has stalled. */
const uploadPatience = ({ size }: Blob) => patience + size / 4;

export function prepareAttachment(talk: Talk, conversation: Conversation, onChange: () => void) {
  const picker = part<HTMLInputElement>('file-input');
  const thumb = part<HTMLImageElement>('preview-thumb');
  const viewOnce = part<HTMLInputElement>('view-once');
  const remove = part<HTMLButtonElement>('preview-remove');
  let attached: Attached | null = null;
  /** Ends the wait for an upload whose file she has removed. */
  let takeBack = () => {};

  function attach(next: Omit<Attached, 'id'> | null): void {
    attached = next && { ...next, id: newUuid() };
    takeBack();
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
    if (file.size > largestFile) return toastError(tooLarge);
    const { client, reader, partnerId } = talk;
    const view_once = viewOnce.checked;
    // Whoever knows a file's address can fetch it, so nobody must be able to guess one.
    const media_path = `${reader.id}/${Date.now()}-${newUuid()}.${ending}`;
    toast('Enviando mídia…');
    part('preview-size').textContent = 'Enviando mídia…';
    const uploaded = await Promise.race([
      answerWithin(
        uploadPatience(file),
        mediaBucket(view_once).then((bucket) => bucket?.upload(media_path, file)),
      ),
      new Promise<undefined>((resolve) => (takeBack = () => resolve(undefined))),
    ]);
    if (attached?.id !== id) return;
    part('preview-size').textContent = fmtSize(file.size);
    if (!uploaded || uploaded.error) {
      return toastError(advice[uploaded?.error.statusCode ?? ''] ?? 'Erro ao enviar mídia');
    }
    // From here on it may have arrived.
    remove.disabled = true;
    const stored = await answerWithin(
      patience,
      client.rpc('send_chat_message', {
        p_id: id,
        p_sender_id: reader.id,
        p_receiver_id: partnerId,
        p_content: null,
        p_type: type,
        p_media_url: view_once ? null : mediaAddress(media_path),
        p_media_path: media_path,
        p_view_once: view_once,
      }),
    );
    remove.disabled = false;
    if (!stored || stored.error) return toastError('Erro ao enviar mídia');
    const people = { sender_id: reader.id, receiver_id: partnerId };
    conversation.showSent({ id, ...people, type, media_path, view_once });
    if (attached?.id === id) attach(null);
    toast('Mídia enviada!');
  }

  part('attach-btn').addEventListener('click', () => picker.click());
  remove.addEventListener('click', () => attach(null));
  picker.addEventListener('change', () => {
    const file = picker.files?.[0];
    if (!file) return;
    const type = file.type.startsWith('image/') ? 'image' : 'video';
    attach({ file, type, name: file.name, ending: fileEnding(file.name) });
    picker.value = '';
  });
  prepareRecorder((file) =>
    attach(
      file && { file, type: 'audio', name: 'Áudio gravado', ending: file.type.split('/')[1]! },
    ),
  );

  return { isWaiting: () => attached !== null, send };
}
