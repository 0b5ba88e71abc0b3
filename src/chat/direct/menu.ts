// The small list that a right click or a held finger opens over a message.
import { html, render } from 'lit-html';
import { ask } from '../../frame/dialog.ts';
import { part } from '../../frame/parts.ts';
import { toast, toastError } from '../../frame/toast.ts';
import type { ChatMessageRow } from '../../people/messages.ts';
import type { Conversation } from './conversation.ts';
import { allowedActions } from './rules.ts';
import type { Talk } from './talk.ts';

interface Choice {
  label: string;
  /**
   * A choice without it only closes the menu, which the click listener on the document does for
   * each choice anyway.
   */
  act?: () => unknown;
  danger?: boolean;
}

const holdTime = 600;
const edge = 8;
const menu = part('ctx-menu');
const closeMenu = () => void (menu.hidden = true);

// Before the click reaches its target, which may open the menu anew.
document.addEventListener('click', closeMenu, true);
document.addEventListener('keydown', ({ key }) => key === 'Escape' && closeMenu());

export function showMenu(x: number, y: number, choices: Choice[]): void {
  const item = ({ label, act, danger }: Choice) =>
    html`<button type="button" role="menuitem" class=${danger ? 'danger' : ''} @click=${act}>
      ${label}
    </button>`;
  render([...choices, { label: '✕ Fechar' }].map(item), menu);
  // Shown before it is placed, because a hidden element measures 0 by 0 and the limits below would
  // be wrong.
  menu.hidden = false;
  // In a window 400 wide, a menu of 180 asked for at 350 lands at 400 - 180 - 8 = 212.
  menu.style.left = `${Math.min(x, innerWidth - menu.offsetWidth - edge)}px`;
  menu.style.top = `${Math.min(y, innerHeight - menu.offsetHeight - edge)}px`;
  // There is a button in any case, as the closing choice is always added. The conversation must
  // not scroll when the focus moves.
  menu.querySelector('button')!.focus({ preventScroll: true });
}

async function copy({ content }: ChatMessageRow): Promise<void> {
  try {
    // A refused permission and a browser without a clipboard here both end in the catch.
    await navigator.clipboard.writeText(content ?? '');
    toast('Copiado!');
  } catch {
    toastError('Não foi possível copiar');
  }
}

/**
 * `edit` is left out when a teacher reads along.
 */
export function prepareMessageMenu(
  { client, reader, transcript }: Talk,
  conversation: Conversation,
  edit?: (row: ChatMessageRow) => void,
): void {
  async function remove({ id }: ChatMessageRow): Promise<void> {
    if (!(await ask('Excluir esta mensagem?', { yes: 'Excluir', danger: true }))) return;
    const message = { p_msg_id: id, p_sender_id: reader.id };
    // On success the row gets a deletion time from this device, which is enough for goneText to
    // put its notice in place of the content without another read.
    if ((await client.rpc('delete_chat_message', message)).error) toastError('Erro ao excluir');
    else conversation.showChange(id, { deleted_at: new Date().toISOString() });
  }

  function open(target: EventTarget | null, at: { clientX: number; clientY: number }): boolean {
    const id = (target as Element).closest<HTMLElement>('.msg')?.dataset.id;
    const row = transcript.since().find((known) => known.id === id);
    // Outside a message, or for an id the transcript doesn't hold, nothing opens, and false leaves
    // the browser's own behaviour in place.
    if (!row) return false;
    const may = allowedActions(row, edit ? reader.id : '');
    const choices = [
      may.copy && { label: '📋 Copiar', act: () => copy(row) },
      may.edit && { label: '✏ Editar', act: () => edit?.(row) },
      may.remove && { label: '🗑 Excluir', act: () => remove(row), danger: true },
    ];
    // Refused actions are false and drop out. A deleted message allows none, so its menu holds
    // only the closing choice.
    const offered = choices.filter((choice) => choice !== false);
    showMenu(at.clientX, at.clientY, offered);
    return true;
  }

  const area = part('messages');
  let hold: ReturnType<typeof setTimeout> | undefined;
  // Tells whether the present touch has opened the menu; each new touch starts from false.
  let held = false;
  area.addEventListener('contextmenu', (event) => {
    if (open(event.target, event)) event.preventDefault();
  });
  area.addEventListener(
    'touchstart',
    ({ target, touches }) => {
      // A second finger starts the wait anew, so that two timers never run side by side.
      clearTimeout(hold);
      held = false;
      hold = setTimeout(() => (held = open(target, touches[0]!)), holdTime);
    },
    { passive: true },
  );
  for (const type of ['touchmove', 'touchcancel']) {
    area.addEventListener(type, () => clearTimeout(hold), { passive: true });
  }
  // Not passive, unlike the others, because it may cancel the event. A short tap leaves `held`
  // false and goes on as an ordinary click.
  area.addEventListener('touchend', (event) => {
    clearTimeout(hold);
    // Lifting the finger is no click on the menu that it has just opened.
    if (held && event.cancelable) event.preventDefault();
  });
}
