// The browser lets the content worker live only while pages ask something of it, and on a slow link
// the library takes longer. An open page therefore has it go on, every minute.
const period = 60_000;

/** `first` names what the device should have before the rest, as beginnings of paths. */
export function keepCopying(first: () => string[] = () => []): void {
  const { serviceWorker } = navigator;
  const goOn = () =>
    serviceWorker?.controller?.postMessage({ type: 'CACHE_MEDIA', first: first() });
  serviceWorker?.addEventListener('controllerchange', goOn);
  setInterval(goOn, period);
  goOn();
}
