// What the scripts of all activities draw with.
import { html, nothing, render } from 'lit-html';
import { unsafeHTML } from 'lit-html/directives/unsafe-html.js';
import { inline } from '../reading/inline.ts';

/**
 * Draws an activity's board. When the control that had the keyboard is gone, the keyboard goes on at
 * the element marked `data-next`, else at the first control.
 */
export function draw(card: HTMLElement, content: unknown): void {
  const board = card.querySelector<HTMLElement>(':scope > .act-board')!;
  const hadFocus = board.contains(document.activeElement);
  render(content, board);
  const focused = document.activeElement;
  if (!hadFocus || (board.contains(focused) && !focused!.matches(':disabled'))) return;
  const next =
    board.querySelector<HTMLElement>('[data-next]') ??
    board.querySelector<HTMLElement>('button:enabled');
  next?.focus({ preventScroll: true });
}

/** A text of the book, with its stars for bold and italics. */
export const rich = (text: string) => unsafeHTML(inline(text));

/** A text with something in each gap ("___"). Quotes and full stops hold on to it. */
export const withGaps = (text: string, gap: (place: number) => unknown) =>
  text.split(/([“"(¿¡—]*)___([.,;:!?%)”"…]*)/).map((piece, at, pieces) => {
    if (at % 3 === 0) return rich(piece);
    if (at % 3 === 2) return nothing;
    return html`<span class="act-held">${piece}${gap((at - 1) / 3)}${pieces[at + 1]}</span>`;
  });

export { fill } from '../quiz/patterns.ts';

export interface Verdict {
  tone: 'right' | 'wrong' | 'warning';
  text: string;
}

export const toneOf = (right: boolean) => (right ? 'right' : 'wrong');

/** Stands in the page while it is empty too, so that a screen reader hears it change. */
export const verdict = (said?: Verdict | null | false) =>
  html`<p class="act-verdict ${said ? said.tone : ''}" role="status">
    ${said ? rich(said.text) : nothing}
  </p>`;

/** What she asked for may have appeared below the screen. */
export const showAnswer = (board: Element) =>
  board
    .querySelector('.sheet-text, .act-verdict:is(.right, .wrong, .warning)')
    ?.scrollIntoView({ block: 'nearest' });

export function action(label: string, run: () => void, main = false) {
  const act = ({ currentTarget }: Event) => {
    const board = (currentTarget as Element).closest('.act-item, .act-board')!;
    run();
    showAnswer(board);
  };
  return html`<button type="button" class="act-action ${main ? 'main' : ''}" @click=${act}>
    ${label}
  </button>`;
}

/** One mark an item: how it went, `now` for the one on screen, nothing for those to come. */
export const marks = (tones: readonly string[]) =>
  html`<div class="act-marks" aria-hidden="true">
    ${tones.map((tone) => html`<i class=${tone}></i>`)}
  </div>`;

export const bar = (share: number) =>
  html`<div class="act-bar"><div style="width:${share * 100}%"></div></div>`;
