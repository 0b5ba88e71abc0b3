// In an ordinary browser: invites the reader to install the application, without nagging.
import { homeUsable } from '../../frame/home.ts';
import { frontWindow, frontWindowEvent, putAway, showOver } from '../../frame/overlay.ts';
import { part } from '../../frame/parts.ts';
import { answerWithin, pause } from '../../platform/pause.ts';
import { local } from '../../platform/store.ts';
import { isApple } from '../elements.ts';
import { packageAddress, readFeed } from '../feed.ts';

declare global {
  interface Window {
    /** The browser has offered to install, and the invitation hasn't followed yet. */
    _pwaReadyToShow?: boolean;
  }
}

const dismissedKey = 'klv-pwa-dismissed';
const quietFor = 7 * 24 * 60 * 60 * 1000;
const downloadsPage = '/downloads/index.html';

const overlay = () => part('pwa-msg-overlay');
let hiding: ReturnType<typeof setTimeout> | undefined;

const isQuiet = () =>
  Date.now() - (parseInt(local.readText(dismissedKey) ?? '', 10) || 0) < quietFor;

/** Waits while she reads a notice, and a moment longer: her next tap was meant for that. */
async function otherWindowsClosed(): Promise<void> {
  while (frontWindow()) {
    await new Promise((changed) =>
      window.addEventListener(frontWindowEvent, changed, { once: true }),
    );
    await pause(1500);
  }
}

async function invite(): Promise<void> {
  await homeUsable;
  await otherWindowsClosed();
  if (isQuiet()) return;
  clearTimeout(hiding);
  for (const picture of overlay().querySelectorAll('img')) picture.src ||= picture.dataset.src!;
  overlay().style.display = 'flex';
  requestAnimationFrame(() => overlay().classList.add('show'));
  showOver(overlay(), hidePwaMsg);
}

function hidePwaMsg(): void {
  overlay().classList.remove('show');
  putAway(overlay());
  clearTimeout(hiding);
  hiding = setTimeout(() => (overlay().style.display = 'none'), 420);
}

/** One offer of the browser leads to one invitation. */
function takeOffer(delay: number): void {
  if (!window._pwaReadyToShow) return;
  window._pwaReadyToShow = false;
  setTimeout(invite, delay);
}

function pwaOverlayClick({ target }: Event): void {
  if (target === overlay()) hidePwaMsg();
}

/** An iPhone can't use the Android file, and there may be none: the downloads page says what to do. */
async function triggerPwaInstall(): Promise<void> {
  hidePwaMsg();
  local.writeText(dismissedKey, String(Date.now()));
  const app = isApple()
    ? null
    : await answerWithin(
        3000,
        readFeed('/updates.json').catch(() => null),
      );
  location.assign(
    packageAddress(app?.downloadUrl, location.origin + downloadsPage) || downloadsPage,
  );
}

export function startInstallPrompt(): void {
  const installed =
    matchMedia('(display-mode: standalone)').matches ||
    (navigator as { standalone?: boolean }).standalone;
  if (installed) return;
  const maybShowPwaMsg = () => isQuiet() || takeOffer(800);
  Object.assign(window, { hidePwaMsg, maybShowPwaMsg, pwaOverlayClick, triggerPwaInstall });
  overlay().addEventListener('click', pwaOverlayClick);
  addEventListener(frontWindowEvent, () => {
    const covered = overlay().classList.contains('show') && frontWindow() !== overlay();
    if (covered) hidePwaMsg();
  });
  part('pwa-install').addEventListener('click', triggerPwaInstall);
  part('pwa-later').addEventListener('click', hidePwaMsg);

  addEventListener('beforeinstallprompt', (offer) => {
    offer.preventDefault();
    window._pwaReadyToShow = true;
    part('dash-install').hidden = false;
    setTimeout(takeOffer, 3500, 0);
  });
  addEventListener('appinstalled', () => {
    hidePwaMsg();
    part('dash-install').hidden = true;
  });
  if (!isApple()) return;
  part('dash-install').hidden = false;
  setTimeout(invite, 5000);
}
