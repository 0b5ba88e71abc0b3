// A few words at the foot of the page that go away by themselves. A page has one such place.
import './toast.css';

declare global {
  var toastMessage: typeof toast | undefined;
}

// A screen reader only tells changes of a region that it already knows.
const element = Object.assign(document.createElement('p'), { id: 'back-toast' });
element.setAttribute('role', 'status');
document.body.append(element);

let hiding: ReturnType<typeof setTimeout> | undefined;

export function toast(text: string, milliseconds = 3200): void {
  element.textContent = text;
  element.classList.add('show');
  clearTimeout(hiding);
  hiding = setTimeout(() => element.classList.remove('show'), milliseconds);
}

globalThis.toastMessage = toast;
