// A few words at the foot of the page that go away by themselves. A page has one such place.
import { foreground, frontWindowEvent } from './overlay.ts';
import './toast.css';

declare global {
  var toastMessage: typeof toast | undefined;
}

// A screen reader only tells changes of a region that it already knows.
const element = Object.assign(document.createElement('p'), { id: 'back-toast' });
element.setAttribute('role', 'status');
const stayInSight = () => element.parentElement === foreground() || foreground().append(element);
stayInSight();
window.addEventListener(frontWindowEvent, stayInSight);

let hiding: ReturnType<typeof setTimeout> | undefined;

export function toast(text: string, milliseconds = 3200): void {
  element.textContent = text;
  element.className = 'show';
  clearTimeout(hiding);
  hiding = setTimeout(() => element.classList.remove('show'), milliseconds);
}

/** The same in the colour of a failure. */
export function toastError(text: string): void {
  toast(text);
  element.classList.add('err');
}

globalThis.toastMessage = toast;
