// In the shell, what goes to another site waits a moment for the network and tries once more.
import { pause } from '../pause.ts';
import { isNative } from '../shell.ts';
import { failWhenUnreached } from '../unreached.ts';
import { connectivityEvent, ensureOnline, isConnected, refreshStatus } from './state.ts';

const RETRY_DELAY_MS = 900;

function needsPatience(address: string): boolean {
  if (!isNative() || !/^https?:\/\//i.test(address)) return false;
  try {
    return new URL(address).origin !== location.origin;
  } catch {
    return true;
  }
}

const networkReturns = (milliseconds?: number) =>
  ensureOnline(milliseconds).then(
    () => true,
    () => false,
  );

const isNetworkFailure = (error: unknown) =>
  /^$|failed to fetch|network|load failed/i.test((error as Error | undefined)?.message ?? '');

export function patientFetch(send: typeof fetch): typeof fetch {
  return async (input, init) => {
    const request = input instanceof Request ? input : undefined;
    // A request that must outlive the page has no time to wait.
    if ((init?.keepalive ?? request?.keepalive) || !needsPatience(request?.url ?? String(input))) {
      return send(input, init);
    }
    // A request's body can be sent only once.
    const attempt = () => send(request?.clone() ?? input, init).then(failWhenUnreached);
    await refreshStatus();
    await networkReturns();
    try {
      return await attempt();
    } catch (error) {
      if (!isNetworkFailure(error) || !(await networkReturns())) throw error;
      await pause(RETRY_DELAY_MS);
      return attempt().catch(() => Promise.reject(error));
    }
  };
}

/** Sound and film from another site that failed without a network start again when it is back. */
export function recoverMedia(): void {
  const pending = new Set<HTMLMediaElement>();
  const isOutside = (media: HTMLMediaElement) => needsPatience(media.currentSrc || media.src);

  const { play } = HTMLMediaElement.prototype;
  HTMLMediaElement.prototype.play = function (this: HTMLMediaElement) {
    if (!isOutside(this)) return play.call(this);
    this.dataset.klvRetryPlay = 'true';
    return networkReturns(5000)
      .then(() => play.call(this))
      .catch((error) => {
        pending.add(this);
        throw error;
      });
  };

  document.addEventListener(
    'error',
    ({ target }) => {
      if (target instanceof HTMLMediaElement && isOutside(target)) pending.add(target);
    },
    true,
  );

  addEventListener(connectivityEvent, () => {
    if (!isConnected()) return;
    const present = [...pending].filter((media) => media.isConnected);
    pending.clear();
    for (const media of present) {
      media.load();
      if (media.dataset.klvRetryPlay === 'true') media.play().catch(() => {});
    }
  });
}
