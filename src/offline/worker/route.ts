// Which way a request is answered. The first rule that applies decides.
import { isBook, isBundled } from '../paths.ts';

export type Strategy =
  /** The worker stays out of it. */
  | 'untouched'
  | 'probe'
  | 'outside'
  | 'remoteFirst'
  | 'packageFile'
  | 'media'
  | 'cacheFirst'
  | 'networkFirst'
  | 'staleWhileRevalidate';

/**
 * These three look at the path alone, so a query such as `?_t=1` changes nothing. `isIndex`
 * accepts `/games/` and `/games/index.html`, but not `/games`.
 */
const isBackend = (path: string) => /\/(rest|auth|realtime|storage|functions)\/v1\//.test(path);
const isManifest = (path: string) => /(cache|content)-manifest\.json$/.test(path);
const isIndex = (path: string) => /\/(index\.html)?$/.test(path);

/**
 * Origin and shell flag come in as arguments, so both surroundings can be tried side by side.
 */
export function chooseStrategy(
  request: Pick<Request, 'method' | 'url' | 'mode'>,
  site: { origin: string; native: boolean },
): Strategy {
  const { protocol, origin, pathname: path, searchParams } = new URL(request.url);
  if (request.method !== 'GET' || !/^https?:$/.test(protocol)) return 'untouched';
  // Stands before the origin rule, so a probe to another origin is still a probe.
  if (searchParams.has('klv_availability_probe')) return 'probe';
  if (origin !== site.origin) return 'outside';
  // Has to precede the shell rules: `/downloads/arvelune.apk` would otherwise match the downloads
  // folder and become `remoteFirst`.
  if (isBackend(path) || path.endsWith('.apk')) return 'untouched';
  // What matches neither shell rule falls through to the browser rules, as `/updates.json` does,
  // ending in `networkFirst`.
  if (site.native) {
    const isShellPage = isIndex(path) || /^\/(auth|games|downloads)\//.test(path);
    if (request.mode === 'navigate' || isBook(path) || isShellPage || isManifest(path))
      return 'remoteFirst';
    if (path === '/manifest.json' || path.startsWith('/assets/')) return 'packageFile';
  }
  // Safari plays no sound either without byte ranges.
  if (/\/assets\/(gif|audio)\/|\.(mp4|webm|mp3)$/.test(path)) return 'media';
  if (isManifest(path) || path.endsWith('updates.json') || isIndex(path)) return 'networkFirst';
  return isBundled(path) ? 'cacheFirst' : 'staleWhileRevalidate';
}
