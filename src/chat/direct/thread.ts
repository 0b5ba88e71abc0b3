// Draws the messages, and opens their photos and videos.
import { html, nothing, render } from 'lit-html';
import { guard } from 'lit-html/directives/guard.js';
import { repeat } from 'lit-html/directives/repeat.js';
import { until } from 'lit-html/directives/until.js';
import { showOver } from '../../frame/overlay.ts';
import { part } from '../../frame/parts.ts';
import { toastError } from '../../frame/toast.ts';
import type { ChatMessageRow } from '../../people/messages.ts';
import { answerWithin } from '../../platform/pause.ts';
import { formatTime } from '../../school/wording.ts';
import { dayLine, placard } from '../parts.ts';
import { conversationDay } from '../times.ts';
import { goneText } from './rules.ts';
import { mediaAddress, mediaBucket, type Talk } from './talk.ts';

const lightbox = part<HTMLDialogElement>('lightbox');
const picture = lightbox.querySelector('img')!;
// A click on the photo itself keeps it open; one beside it closes the dialog.
lightbox.addEventListener('click', ({ target }) => target === picture || lightbox.close());
// Listens to `close` and not to the click, because Escape closes the dialog too. Otherwise the
// last photo could show for a moment at the next opening.
lightbox.addEventListener('close', () => picture.removeAttribute('src'));

export interface Shown {
  rows: ChatMessageRow[];
  /** Those that came while the page was open. */
  fresh: ReadonlySet<string>;
  failed: boolean;
}

/** `redraw` is asked for when a message's look has changed here on the page. */
export function openThread(talk: Talk, redraw: () => void): (shown: Shown) => void {
  const { client, reader, peerId, transcript } = talk;
  /** A video's one look is spent when it starts, and lasts to its end. */
  const playing = new Set<string>();

  async function markViewed({ id, viewed_by }: ChatMessageRow): Promise<void> {
    await answerWithin(
      3000,
      client.rpc('mark_view_once', { p_msg_id: id, p_viewer_id: reader.id }),
    );
    // The page adds the reader itself and doesn't wait for the live copy. For a photo or video to
    // be seen once, goneText answers "Visualizado" from now on, except to a teacher.
    transcript.amend(id, { viewed_by: [...viewed_by, reader.id] });
    redraw();
  }

  /** What is to be seen once, as the store has handed it out: it does so until it was seen. */
  const fetched = new Map<string, Promise<string>>();

  // Keeps the promise and not its result, and does so before the download ends: redraws and clicks
  // in between share one download. An empty address stands for a failed one.
  function fetchOnce({ id, media_path }: ChatMessageRow): Promise<string> {
    const address =
      fetched.get(id) ??
      mediaBucket(true)
        .then((bucket) => bucket?.download(media_path!))
        .then((answer) => (answer?.data ? URL.createObjectURL(answer.data) : ''));
    fetched.set(id, address);
    return address;
  }

  /** The whole file comes first, and only then her one look is spent. */
  async function openOnce(row: ChatMessageRow): Promise<void> {
    const address = await fetchOnce(row);
    if (!address) {
      // Forgets the failed download; otherwise each later click would get the same empty address.
      fetched.delete(row.id);
      return toastError('Erro ao carregar');
    }
    // Must come before markViewed, whose redraw would otherwise put the "Visualizado" notice where
    // the player belongs.
    if (row.type === 'video') playing.add(row.id);
    await markViewed(row);
    // The redraw may have replaced the button by now, but the file is already on the page and its
    // address still opens it.
    if (row.type === 'image') showPhoto(address);
  }

  function showPhoto(address: string): void {
    picture.src = address;
    showOver(lightbox);
  }

  function mediaOnce(row: ChatMessageRow) {
    const note = (verb: string) =>
      html`<p class="once-note">👁 Visualização única — ${verb} apenas uma vez</p>`;
    if (playing.has(row.id)) {
      const end = () => {
        // Taken out before the redraw, which reads this set. The row itself hasn't changed; only
        // this makes its line be built anew.
        playing.delete(row.id);
        redraw();
      };
      return html`<video
        controls
        autoplay
        playsinline
        src=${until(fetchOnce(row), nothing)}
        @ended=${end}
      ></video>`;
    }
    const [name, verb] = row.type === 'image' ? ['foto', 'abre'] : ['vídeo', 'assiste'];
    // A teacher sees such a photo in the line itself, so it is fetched while drawing. For others
    // it stays veiled, and the download waits for the click.
    const seen = reader.isTeacher && row.type === 'image';
    return html`<button
        type="button"
        class="msg-photo ${seen ? '' : 'veiled'}"
        aria-label=${name}
        @click=${() => openOnce(row)}
      >
        ${seen ? html`<img alt="" src=${until(fetchOnce(row), nothing)} />` : nothing}
      </button>
      ${note(verb)}`;
  }

  function media(row: ChatMessageRow) {
    if (row.view_once) return mediaOnce(row);
    // The path is there: bubble() asks goneText first, and that answers with the expiry text for
    // media without one.
    const address = mediaAddress(row.media_path!);
    if (row.type === 'audio')
      return html`<audio controls preload="metadata" src=${address}></audio>`;
    if (row.type === 'image') {
      const open = () => {
        // Not awaited, unlike in openOnce: this photo can be opened again, so it shows at once.
        void markViewed(row);
        showPhoto(address);
      };
      return html`<button type="button" class="msg-photo" @click=${open}>
        <img alt="foto" loading="lazy" src=${address} />
      </button>`;
    }
    return html`<video
      controls
      playsinline
      preload="metadata"
      src=${address}
      @play=${() => markViewed(row)}
    ></video>`;
  }

  function bubble(row: ChatMessageRow) {
    // While a video plays, the look already spent is hidden from goneText, so the player stays. A
    // deletion or an expiry still takes it away.
    const gone = goneText(playing.has(row.id) ? { ...row, viewed_by: [] } : row, reader);
    if (gone) return html`<p class="msg-gone">${gone}</p>`;
    return row.type === 'text' ? html`<p class="msg-text">${row.content}</p>` : media(row);
  }

  function message(row: ChatMessageRow, fresh: boolean) {
    // When a teacher reads along, both students stand on the same side and are told apart by the
    // name above the bubble.
    const side = peerId ? 'monitor' : row.sender_id === reader.id ? 'sent' : 'recv';
    // Only the reader's own messages can carry the mark; for the other two sides this is false.
    const read = side === 'sent' && row.read_at;
    // The message menu finds its row through the class `msg` and `data-id`, so both must stay on
    // this element.
    return html`<div
      class="msg ${side} ${fresh ? 'fresh' : ''}"
      tabindex="0"
      data-id=${row.id}
      data-type=${row.type}
      data-sender=${row.sender_id}
    >
      ${peerId ? html`<p class="msg-name">${talk.names.get(row.sender_id)}</p>` : nothing}
      <div class="bubble">${bubble(row)}</div>
      <p class="msg-meta">
        ${formatTime(row.created_at)} ${row.edited_at ? '· editado' : ''}
        ${read ? html`<span class="read-mark" role="img" aria-label="lida">✓✓</span>` : nothing}
      </p>
    </div>`;
  }

  return ({ rows, fresh, failed }) => {
    // The notice doesn't replace the rows: after a failed read, messages that are there are still
    // drawn below it.
    const notice = failed
      ? placard('chat-error', '⚠', 'Erro ao carregar')
      : rows.length === 0
        ? placard('chat-empty', '✉', 'Nenhuma mensagem ainda.', 'Inicia a conversa abaixo.')
        : nothing;
    // guard compares by identity, so a changed message must come as a new object to be drawn anew.
    // The row above counts because the day line depends on it: when older messages arrive, the
    // former first row gets a neighbour.
    const line = (row: ChatMessageRow, place: number) =>
      guard([row, rows[place - 1], playing.has(row.id)], () => [
        dayLine(rows, place, conversationDay),
        message(row, fresh.has(row.id)),
      ]);
    // The first drawing takes the loading text away; later ones find nothing to remove.
    document.getElementById('chat-loading')?.remove();
    // Keyed by id, so that older messages put in front leave the elements of the others in place,
    // along with a sound or video that is playing in them.
    render([notice, repeat(rows, ({ id }) => id, line)], part('message-list'));
  };
}
