// Small things that the conversation, the guild's room and the bell all draw with.
import { html, nothing } from 'lit-html';
import { isSameDay } from './times.ts';

export function showCount(badge: HTMLElement, count: number): void {
  badge.textContent = count > 99 ? '99+' : count > 0 ? String(count) : '';
  badge.classList.toggle('show', count > 0);
}

/** Beside the teacher's name: anybody can call himself "Prof.", nobody can write this. */
export const teacherMark = html`<span class="teacher-mark">Professor</span>`;

/** What stands in the place of messages. */
export const placard = (id: string, sign: string, ...lines: string[]) =>
  html`<div id=${id} class="chat-placard">
    <span aria-hidden="true">${sign}</span>
    ${lines.map((line) => html`<p>${line}</p>`)}
  </div>`;

/** The line over a message that is the first of its day. */
export function dayLine(
  rows: { created_at: string }[],
  place: number,
  label: (time: string) => string,
) {
  const [before, { created_at }] = [rows[place - 1], rows[place]!];
  return before && isSameDay(before.created_at, created_at)
    ? nothing
    : html`<p class="date-sep">${label(created_at)}</p>`;
}

/** Keeps a chat's lower edge above the keyboard, which covers the page without shrinking it. */
export function fitAboveKeyboard(frame: HTMLElement): void {
  const view = window.visualViewport;
  if (!view) return;
  const fit = () => {
    const zoomed = view.scale > 1.01;
    frame.style.maxHeight = zoomed ? '' : `${view.height}px`;
    frame.style.top = zoomed ? '' : `${view.offsetTop}px`;
  };
  view.addEventListener('resize', fit);
  view.addEventListener('scroll', fit);
  fit();
}
