// The Android shell's bridge. In a browser there is none: every question answers "no" and every
// request does nothing, so callers always have their browser way ready.

type Operation = (options?: Record<string, unknown>) => Promise<Record<string, unknown> | void>;

/** One of the shell's plugins: asynchronous operations, and events where it has any. */
export interface ShellPlugin {
  addListener?: (event: string, listener: (detail: Record<string, unknown>) => void) => unknown;
  [operation: string]: unknown;
}

/** What the shell puts on each of its pages as `KLVShell`. */
export interface ShellBridge {
  isNative(): boolean;
  /** "android" */
  platform(): string;
  plugins: Partial<Record<string, ShellPlugin>>;
}

declare global {
  var KLVShell: ShellBridge | undefined;
}

/** The scheme under which the shell serves the pages that ship inside the application. */
const shellScheme = 'klv-app:';

/** The bridge says that this page runs inside the application. */
export function isNative(): boolean {
  try {
    return globalThis.KLVShell?.isNative() === true;
  } catch {
    return false;
  }
}

/** The application is the Android one: only there are notices and push native. */
export function isNativeAndroid(): boolean {
  try {
    return isNative() && globalThis.KLVShell?.platform() === 'android';
  } catch {
    return false;
  }
}

const deviceHosts = ['localhost', '127.0.0.1'];

/** The shell's https address on this device. The worker has no bridge and goes by this alone. */
export const isShellOrigin = (
  { protocol, hostname }: Pick<URL, 'protocol' | 'hostname'>,
  localHosts = deviceHosts,
): boolean => protocol === 'https:' && localHosts.includes(hostname);

/** Served by the shell: its own scheme, its https address on this device, or the bridge says so. */
export const isNativeLike = (localHosts = deviceHosts): boolean =>
  location.protocol === shellScheme || isShellOrigin(location, localHosts) || isNative();

/** "full" when everything ships inside the application; "lite-shell" fetches the books. */
export const bundleMode = (): string =>
  document
    .querySelector<HTMLMetaElement>('meta[name="klv-mobile-bundle-mode"]')
    ?.content.trim()
    .toLowerCase() ?? '';

/** In the shell, with the content coming from the library's public address. */
export const isRemoteContentMode = (): boolean => isNativeLike() && bundleMode() !== 'full';

export function shellPlugin(name: string): ShellPlugin | undefined {
  return isNative() ? globalThis.KLVShell?.plugins[name] : undefined;
}

/** Calls a plugin's operation; undefined when the shell, the plugin or the operation is missing. */
export function callShell(
  plugin: string,
  operation: string,
  options?: Record<string, unknown>,
): Promise<Record<string, unknown> | void> | undefined {
  const target = shellPlugin(plugin);
  const call = target?.[operation];
  return typeof call === 'function' ? (call as Operation).call(target, options) : undefined;
}

export const shellCan = (plugin: string, operation: string): boolean =>
  typeof shellPlugin(plugin)?.[operation] === 'function';

/** Calls a plugin's operation and gives its answer; null when it is missing or fails. */
export async function askShell(
  plugin: string,
  operation: string,
  options?: Record<string, unknown>,
): Promise<Record<string, unknown> | null> {
  try {
    const call = callShell(plugin, operation, options);
    return call ? ((await call) ?? {}) : null;
  } catch {
    return null;
  }
}

/** Hears a plugin's event. False when the shell offers no such events. */
export function onShell(
  plugin: string,
  event: string,
  listener: (detail: Record<string, unknown>) => void,
): boolean {
  try {
    const target = shellPlugin(plugin);
    if (!target?.addListener) return false;
    Promise.resolve(target.addListener(event, (detail) => listener(detail ?? {}))).catch(() => {});
    return true;
  } catch {
    return false;
  }
}

/** Hears the phone's back button. False when the shell offers no such event. */
export const onBackButton = (listener: (canGoBack: boolean) => void): boolean =>
  onShell('Application', 'backButton', (detail) => listener(detail.canGoBack === true));

/** Closes the application. False when that is not possible here. */
export function exitApplication(): boolean {
  try {
    return callShell('Application', 'exitApp') !== undefined;
  } catch {
    return false;
  }
}
