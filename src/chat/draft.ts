// The texts of a chat's field, on their way to the school: each leaves the field at once and is a
// message of its own, however slow the network. What could not be stored comes back into the field.
import { answerWithin } from '../platform/pause.ts';
import { newUuid } from '../platform/ids.ts';
import { patience } from '../platform/one-at-a-time.ts';

/** Stores the text under this id and tells whether that worked. */
export type StoreText = (text: string, id: string) => Promise<boolean>;

export function openDraft(field: EventTarget & { value: string }, store: StoreText) {
  const waiting: { text: string; id: string }[] = [];
  /** The school may have stored it. While it stands in the field untouched, it is the same message. */
  let returned: { text: string; id: string } | null = null;
  field.addEventListener('input', () => (returned = null));

  async function storeAll(): Promise<boolean> {
    for (; waiting[0]; waiting.shift()) {
      const { text, id } = waiting[0];
      if (await answerWithin(patience, store(text, id)).catch(() => false)) continue;
      if (waiting.length === 1 && !field.value) returned = { text, id };
      const texts = waiting.splice(0).map((message) => message.text);
      field.value = [...texts, field.value].join('\n').trimEnd();
      return false;
    }
    return true;
  }
  let storing: Promise<boolean> | undefined;

  /** False when a text came back. */
  return function send(): Promise<boolean> {
    const text = field.value.trim();
    waiting.push(returned?.text === text ? returned : { text, id: newUuid() });
    returned = null;
    field.value = '';
    return (storing ??= storeAll().finally(() => (storing = undefined)));
  };
}

/** Lets the field grow with its text, as far as its style allows. */
export function fitToText(field: HTMLTextAreaElement): void {
  field.style.height = 'auto';
  field.style.height = `${field.scrollHeight + field.offsetHeight - field.clientHeight}px`;
}
