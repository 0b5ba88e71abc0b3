// The wizard's bubble. It shows the teacher's notices one by one; a notice of the app goes first.
import { putAway, showOver } from '../frame/overlay.ts';
import { part } from '../frame/parts.ts';
import * as notices from './queue.ts';

export interface AppNotice {
  text?: string;
  counterText?: string;
  buttonText?: string;
  /** Without `onConfirm` the button restarts the app. */
  requiresRestart?: boolean;
  image?: string;
  onConfirm?: () => unknown;
}

/**
 * The restart hook is optional: `answerAppNotice` merely closes the bubble when it isn't there.
 */
const page = globalThis as { restartKlvApp?: () => void };

const bubble = part('mago-bubble');
const button = part<HTMLButtonElement>('mago-btn-ok');

let queue = notices.emptyQueue;
let onScreen: notices.Notice | undefined;
let appNotice: AppNotice | undefined;
/**
 * True from the press of the button until the answer. Meanwhile `showNext` holds back the next
 * teacher's notice, while an app notice may still take the bubble.
 */
let confirming = false;
/**
 * Unset until `openNoticeQueue` runs. That is enough, because `onScreen` comes from the queue and
 * the queue is filled only through what that function returns.
 */
let storeConfirmation: (noticeId: string) => Promise<unknown>;

const isOpen = () => bubble.classList.contains('open');

function indicate(waiting: boolean): void {
  part('mago-wrapper').classList.toggle('visible', waiting);
  part('mago-dot').hidden = !waiting;
}

function open(): void {
  if (isOpen()) return;
  bubble.classList.add('open');
  showOver(bubble, closeMagoBubble);
}

function show(text: string, counter: string, label: string, picture: string): void {
  part('mago-bubble-text').textContent = text;
  part('mago-counter').textContent = counter;
  part('mago-aviso-mago').setAttribute('src', picture);
  button.textContent = label;
  // `confirmMagoMessage` disables the button, and nothing else enables it again.
  button.disabled = false;
  open();
}

function showNext(): void {
  // Its texts are in the bubble since `showMagoSystemNotice`, so opening is all that is left to
  // do.
  if (appNotice) return open();
  if (confirming) return;
  onScreen = queue.waiting[0];
  if (onScreen) {
    const picture = notices.wizardPicture(queue.position);
    return show(onScreen.texto, notices.counterText(queue), '✓ Entendido!', picture);
  }
  closeMagoBubble();
  indicate(false);
}

export function closeMagoBubble(): void {
  const wasOpen = isOpen();
  bubble.classList.remove('open');
  putAway(bubble);
  if (!appNotice) {
    // What she puts off stays at hand.
    if (wasOpen) indicate(queue.waiting.length > 0);
    return;
  }
  // Cleared before the timer is set, or `showNext` would open the same app notice again. The timer
  // lets this close end first; a page that is reloading gets no further notice.
  appNotice = undefined;
  if (queue.waiting.length > 0 && !document._klvReloading) setTimeout(showNext);
}

export const toggleMagoBubble = (): void => (isOpen() ? closeMagoBubble() : showNext());

export function showMagoSystemNotice(notice: AppNotice = {}): void {
  appNotice = notice;
  // The teacher's notice that was showing isn't lost: it stays first in the queue, and `showNext`
  // picks it up once the app notice is closed.
  onScreen = undefined;
  indicate(false);
  show(
    notice.text?.trim() || 'Reinicie o app para carregar as atualizacoes.',
    notice.counterText?.trim() || 'Aviso do app',
    notice.buttonText?.trim() || (notice.requiresRestart ? 'Reiniciar app' : 'Entendi'),
    notice.image || notices.wizardPicture(),
  );
}

async function answerAppNotice({ onConfirm, requiresRestart }: AppNotice): Promise<void> {
  if (!onConfirm && requiresRestart && page.restartKlvApp) return page.restartKlvApp();
  // Closes before waiting, so a slow `onConfirm` doesn't hold the bubble open. The restart above
  // is taken only without an `onConfirm`.
  closeMagoBubble();
  await onConfirm?.();
}

export async function confirmMagoMessage(): Promise<void> {
  if (appNotice) return answerAppNotice(appNotice).catch(() => {});
  if (!onScreen) return closeMagoBubble();
  // Taken now because an app notice that arrives during the wait clears `onScreen`.
  const { id } = onScreen;
  confirming = button.disabled = true;
  button.textContent = '⌛ Confirmando…';
  // A confirmation that is lost leaves no row, and the next check brings the notice back.
  await storeConfirmation(id).catch(() => {});
  confirming = false;
  queue = notices.remove(queue, id);
  showNext();
}

/** Where the teacher's notices come in; `confirm` stores that one of them was read. */
export function openNoticeQueue(confirm: typeof storeConfirmation) {
  storeConfirmation = confirm;
  return {
    refill(waiting: notices.Notice[]): void {
      const before = queue;
      // The notice that is being confirmed leaves when its own answer comes.
      const leaving = confirming && onScreen && !waiting.some(({ id }) => id === onScreen!.id);
      queue = notices.refill(queue, leaving ? [onScreen!, ...waiting] : waiting);
      if (waiting.length === 0) return;
      indicate(true);
      // `notices.refill` gives back the same object when the ids are the same, so a repeated check
      // doesn't reopen what she has put off.
      if (queue !== before) setTimeout(showNext, 1600);
    },
    add(notice: notices.Notice): void {
      queue = notices.add(queue, notice);
      indicate(true);
      // Only the first one opens the bubble by itself; later ones wait their turn behind it. The
      // second look is needed as the bubble may have opened during the 500 ms.
      if (!isOpen() && queue.waiting.length === 1) setTimeout(() => isOpen() || showNext(), 500);
    },
  };
}
