// The red note that tells the teacher of a new row. A newer one takes its place.
import { render } from 'lit-html';
import { foreground } from '../frame/overlay.ts';
import './announce.css';

let shown: HTMLElement | undefined;

export function announce(id: string, lines: unknown, milliseconds: number, onPress: () => void) {
  shown?.remove();
  const toast = (shown = document.createElement('button'));
  Object.assign(toast, { id, type: 'button', className: 'guard-toast' });
  toast.setAttribute('aria-live', 'polite');
  toast.addEventListener('click', () => {
    toast.remove();
    onPress();
  });
  render(lines, toast);
  foreground().append(toast);
  setTimeout(() => toast.remove(), milliseconds);
}
