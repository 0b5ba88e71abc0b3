// The text in a chat's field, on its way to the school: it leaves the field only once it is stored,
// and is stored once however often it is tried.
import { answerWithin } from '../platform/pause.ts';
import { newUuid } from '../platform/ids.ts';
import { patience } from '../platform/one-at-a-time.ts';

/** Stores the text under this id and tells whether that worked. */
export type StoreText = (text: string, id: string) => Promise<boolean>;

export function openDraft(field: { value: string }) {
  let attempt: { text: string; id: string } | null = null;
  return async function send(store: StoreText): Promise<boolean> {
    const typed = field.value;
    const text = typed.trim();
    if (attempt?.text !== text) attempt = { text, id: newUuid() };
    if (!(await answerWithin(patience, store(text, attempt.id)))) return false;
    attempt = null;
    // What she went on typing meanwhile is the start of her next message.
    if (field.value.startsWith(typed)) field.value = field.value.slice(typed.length).trimStart();
    return true;
  };
}

/** Lets the field grow with its text, as far as its style allows. */
export function fitToText(field: HTMLTextAreaElement): void {
  field.style.height = 'auto';
  field.style.height = `${field.scrollHeight + field.offsetHeight - field.clientHeight}px`;
}
