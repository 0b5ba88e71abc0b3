// The little that all parts of the teacher's pages do alike.
import { part } from '../frame/parts.ts';
import type { Choice } from './roster/filters.ts';

export const onClick = (id: string, action: () => unknown): void =>
  part(id).addEventListener('click', () => void action());

export const onSubmit = (id: string, action: () => unknown): void =>
  part(id).addEventListener('submit', (event) => {
    event.preventDefault();
    void action();
  });

/** "1 erro", "0 erros". */
export const plural = (count: number, word: string): string => (count === 1 ? word : `${word}s`);
export const counted = (count: number, word: string): string => `${count} ${plural(count, word)}`;

/** Puts options after a list's empty one. The choice stays when it is still offered. */
export function fillSelect(id: string, empty: string, options: Choice[]): void {
  const select = part<HTMLSelectElement>(id);
  const chosen = select.value;
  select.replaceChildren(
    ...[{ value: '', label: empty }, ...options].map(
      ({ value, label }) => new Option(label, value),
    ),
  );
  if (options.some(({ value }) => value === chosen)) select.value = chosen;
}

/** Writes a message line; an empty text hides it. */
export function say(id: string, text: string, look: 'error' | 'success' = 'error'): void {
  part(id).textContent = text;
  part(id).className = `message ${look}`;
  if (text) part(id).scrollIntoView({ block: 'nearest' });
}

/** Keeps a button from being pressed again while its work runs. */
export async function whileBusy(id: string, work: () => Promise<void>, label?: string) {
  const button = part<HTMLButtonElement>(id);
  const [usual, focused] = [button.textContent, document.activeElement === button];
  button.disabled = true;
  if (label) button.textContent = label;
  try {
    await work();
  } finally {
    button.disabled = false;
    if (button.textContent === label) button.textContent = usual;
    if (focused && document.activeElement === document.body) button.focus();
  }
}
