// The room's field. Enter makes a new line here; only the button sends.
import { part } from '../../frame/parts.ts';
import { toastError } from '../../frame/toast.ts';
import { fitToText, openDraft, type StoreText } from '../draft.ts';

const longest = 500;

export function prepareDesk(store: StoreText): void {
  const field = part<HTMLTextAreaElement>('chat-geral-input');
  const counter = part('chat-geral-charcount');
  const sendDraft = openDraft(field, store);

  function refresh(): void {
    const { length } = field.value;
    counter.textContent = length > 400 ? `${longest - length} restantes` : '';
    counter.classList.toggle('warn', length > 470);
    fitToText(field);
  }

  field.addEventListener('input', refresh);
  part('chat-geral-send').addEventListener('click', async () => {
    const { length } = field.value.trim();
    if (length === 0 || length > longest) return;
    field.focus();
    const sent = sendDraft();
    refresh();
    if (!(await sent)) toastError('Erro ao enviar');
    refresh();
  });
}
