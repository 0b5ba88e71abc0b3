// Whether the device has a network: the shell's word where there is one, else the browser's.
import { firstText, type Unchecked } from '../unchecked.ts';
import { settings } from '../settings.ts';
import { askShell, isNative, onShell, shellCan } from '../shell.ts';

/**
 * By the browser's word `online` and `internet` are always equal. By the shell's they can differ:
 * a Wi-Fi without internet gives both as false, yet keeps its `type`.
 */
export interface ConnectivityState {
  online: boolean;
  internet: boolean;
  /** The shell has confirmed the internet. */
  verified: boolean;
  native: boolean;
  source: 'browser' | 'browser-fallback' | 'native' | 'native-ping';
  type: string;
  lastChangeAt: number;
}

/** The window's event after every update; its detail is the state. */
export const connectivityEvent = 'klv-connectivity-change';

const WAIT_ONLINE_MS = 8000;

/**
 * The default for `online` is read at each call. Only an explicit false counts as offline, so a
 * browser that doesn't know is taken to be online.
 */
const byBrowser = (typeWhenOnline: string, online = navigator.onLine !== false) => ({
  online,
  internet: online,
  verified: false,
  native: false,
  source: 'browser' as const,
  type: online ? typeWhenOnline : 'offline',
});

/**
 * A connection alone isn't enough: connected true with internet false gives online false.
 */
const byShell = ({ connected, internet, type }: Unchecked) => ({
  online: !!connected && !!internet,
  internet: !!internet,
  verified: !!internet,
  native: true,
  source: 'native' as const,
  type: firstText(type, connected ? 'unknown' : 'offline'),
});

/**
 * A first guess, made without an event; the page's data attributes appear with the first update.
 */
let state: ConnectivityState = { ...byBrowser('unknown'), lastChangeAt: Date.now() };

/**
 * A copy, so that a caller who changes it doesn't change the state kept here.
 */
export const getState = (): ConnectivityState => ({ ...state });

export const isConnected = (): boolean => state.online && state.internet;

/**
 * The state is replaced before the event goes out, because listeners call isConnected while it is
 * being dispatched. The event also comes when nothing has changed, so a listener must check the
 * state itself.
 */
function update(next: Omit<ConnectivityState, 'lastChangeAt'>): ConnectivityState {
  state = { ...next, lastChangeAt: Date.now() };
  document.documentElement.dataset.klvOnline = String(state.online);
  document.documentElement.dataset.klvConnectionType = state.type;
  dispatchEvent(new CustomEvent(connectivityEvent, { detail: getState() }));
  return getState();
}

export async function refreshStatus(): Promise<ConnectivityState> {
  if (!shellCan('NativeNetwork', 'getStatus')) return update(byBrowser('browser-online'));
  const status = await askShell('NativeNetwork', 'getStatus');
  // When the shell gives no status, the browser's word stands in, marked as "browser-fallback" but
  // still native.
  return update(
    status
      ? byShell(status)
      : { ...byBrowser('unknown'), native: true, source: 'browser-fallback' },
  );
}

/**
 * Only a success changes the state. A failed ping is just reported to the caller, and the last
 * known state stays.
 */
export async function pingInternet(timeoutMs = 4500): Promise<Unchecked & { ok: boolean }> {
  if (!shellCan('NativeNetwork', 'ping')) return { ok: navigator.onLine !== false, native: false };
  const url = new URL(settings.updateFeed, location.href).href;
  const answer = await askShell('NativeNetwork', 'ping', { url, timeoutMs });
  const ok = answer?.ok === true;
  if (ok)
    update({
      ...byShell({ connected: true, internet: true, type: state.type }),
      source: 'native-ping',
    });
  // `ok` stands last so that the strict boolean replaces whatever the answer held under that name.
  return { ...answer, ok };
}

/** Rejects with "offline_timeout" when the network stays away that long. */
export function ensureOnline(milliseconds = WAIT_ONLINE_MS): Promise<ConnectivityState> {
  if (isConnected()) return Promise.resolve(getState());
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => {
      removeEventListener(connectivityEvent, hear);
      reject(new Error('offline_timeout'));
    }, milliseconds);
    // An update that still says offline leaves both the timer and the listener in place; the first
    // one that says connected ends the wait and removes both.
    function hear() {
      if (!isConnected()) return;
      clearTimeout(timer);
      removeEventListener(connectivityEvent, hear);
      resolve(getState());
    }
    // Must come before refreshStatus, whose own update may already be the one that ends the wait.
    addEventListener(connectivityEvent, hear);
    void refreshStatus();
  });
}

export function followNetwork(): void {
  for (const event of ['online', 'offline']) {
    // The event's name decides, not navigator.onLine: "offline" gives online false and type
    // "offline".
    addEventListener(event, () =>
      update({ ...byBrowser('browser-online', event === 'online'), native: isNative() }),
    );
  }
  onShell('NativeNetwork', 'networkChange', (status) => update(byShell(status)));
  // The ping follows the status because a successful one keeps the `type` that is then in the
  // state.
  void refreshStatus().then(() => pingInternet(3600));
}
