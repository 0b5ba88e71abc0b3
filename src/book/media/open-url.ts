// Opens an address outside the book: the school's rule first, then the best window at hand.
import { ledOutEvent } from '../../frame/absence/window.ts';
import { showOver } from '../../frame/overlay.ts';
import { newElement } from '../../frame/parts.ts';
import { callShell } from '../../platform/shell.ts';
import { classifyExternalUrl, isOn, isWebUrl, resolveUrl } from '../../school/addresses.ts';
import './open-url.css';

/** Fired on the window with the reason, before the student reads it. */
export const blockedEvent = 'klv:blocked-external-url';

/**
 * A host with `google` as one of its names counts whatever the path, but YouTube only on its
 * results page.
 */
export function isSearchUrl(address: string): boolean {
  const url = resolveUrl(address, location.href);
  if (!url) return false;
  const videoSearch = isOn(url.hostname, ['youtube.com']) && url.pathname.startsWith('/results');
  return /(^|\.)google\./.test(url.hostname) || videoSearch;
}

/**
 * The decision has three ends: a refusal is announced and shown, an internal address replaces the
 * page, and any other leaves through `openOutside`. Both openings use the address from the
 * decision, not the one passed in.
 */
export function openUrl(address: string): void {
  const decision = classifyExternalUrl(address, location.href);
  if (!decision.allowed) {
    const { reason: message } = decision;
    window.dispatchEvent(new CustomEvent(blockedEvent, { detail: { message } }));
    showRefusal(message);
  } else if (decision.internal) {
    location.assign(decision.url);
  } else {
    void openOutside(decision.url);
  }
}

async function openOutside(url: string): Promise<void> {
  window.dispatchEvent(new Event(ledOutEvent));
  const title = isSearchUrl(url) ? 'Pesquisa recomendada' : 'Abrir recurso';
  // Functions and not promises, so that the second way is tried only after the first has failed.
  const ways = [
    () => callShell('InternalWebGame', 'open', { url, title, adBlock: true }),
    () =>
      callShell('InAppBrowser', 'open', {
        url,
        presentationStyle: 'popover',
        toolbarColor: '#7b160e',
      }),
  ];
  for (const way of ways) {
    try {
      const opening = way();
      // A call that returns nothing, one that throws and one whose promise rejects all lead to the
      // next way. Only a fulfilled promise ends the search.
      if (!opening) continue;
      await opening;
      return;
    } catch {
      // The next way.
    }
  }
  // The last resort, a browser tab; `noopener` gives it no hold on this page.
  window.open(url, '_blank', 'noopener');
}

function showRefusal(reason: string): void {
  const dialog = newElement('dialog', 'klv-closed-address wood-window');
  const text = document.createElement('p');
  text.textContent = reason;
  const close = document.createElement('button');
  close.type = 'button';
  close.className = 'button';
  close.textContent = 'Entendi';
  dialog.append(text, close);
  dialog.addEventListener('click', ({ target }) => {
    // A click on the backdrop has the dialog itself as its target.
    if (target === dialog || target === close) dialog.close();
  });
  // Each refusal builds a new dialog, so a closed one is removed or they would pile up in the
  // page.
  dialog.addEventListener('close', () => dialog.remove());
  document.body.append(dialog);
  showOver(dialog);
}

declare global {
  /** Other scripts open outside addresses through this object; one of them may replace `openUrl`. */
  var KLV: { openUrl?: (address: string) => void } | undefined;
}

globalThis.KLV ??= {};
// An `openUrl` that another script has already set stays.
globalThis.KLV.openUrl ??= openUrl;

/**
 * The link and its address, or null when the browser should handle the event itself. A marked
 * address comes first and is taken as it is. A plain `href` counts only when it is a web address
 * that leaves this origin or asks for a new tab.
 */
const outsideLink = (target: EventTarget | null) => {
  const link = (target as Element).closest<HTMLElement>('[data-klv-open-url], a[href]');
  if (!link) return null;
  const marked = link.dataset.klvOpenUrl;
  if (marked !== undefined) return { link, address: marked };
  const url = resolveUrl(link.getAttribute('href')!, location.href);
  const leaves = url?.origin !== location.origin || (link as HTMLAnchorElement).target === '_blank';
  return isWebUrl(url) && leaves ? { link, address: url.href } : null;
};

function followLink(event: MouseEvent): void {
  const outside = outsideLink(event.target);
  if (!outside) return;
  event.preventDefault();
  // Looked up at each click, so a replaced `openUrl` takes effect at once. An empty marked address
  // opens nothing, though the click is still stopped.
  if (outside.address) globalThis.KLV?.openUrl?.(outside.address);
}

document.addEventListener('click', followLink);
// The wheel's click opens links too.
document.addEventListener('auxclick', (event) => {
  // `auxclick` also fires for the right button, which must keep its menu.
  if (event.button === 1) followLink(event);
});

// Links and buttons turn these keys into clicks by themselves.
document.addEventListener('keydown', (event) => {
  const outside = event.key === 'Enter' || event.key === ' ' ? outsideLink(event.target) : null;
  // Without this check, Enter on a link would open it twice, once here and once through its click.
  if (!outside || outside.link.matches('a, button')) return;
  // Keeps the space bar from scrolling the page.
  event.preventDefault();
  globalThis.KLV?.openUrl?.(outside.address);
});
