// The Android shell's bridge. In a browser there is none: every question answers "no" and every
// request does nothing, so callers always have their browser way ready.

type Operation = (options?: Record<string, unknown>) => Promise<Record<string, unknown> | void>;

/** One of the shell's plugins: asynchronous operations, and events where it has any. */
export interface ShellPlugin {
  addListener?: (event: string, listener: (detail: Record<string, unknown>) => void) => unknown;
  [operation: string]: Operation | unknown;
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

/** Served by the shell: its own scheme, its https address on this device, or the bridge says so. */
export function isNativeLike(localHosts: string[] = ['localhost', '127.0.0.1']): boolean {
  const { protocol, hostname } = location;
  if (protocol === shellScheme) return true;
  return (protocol === 'https:' && localHosts.includes(hostname)) || isNative();
}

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

/** Hears the phone's back button. False when the shell offers no such event. */
export function onBackButton(listener: (canGoBack: boolean) => void): boolean {
  try {
    const application = shellPlugin('Application');
    if (!application?.addListener) return false;
    application.addListener('backButton', (detail) => listener(detail.canGoBack === true));
    return true;
  } catch {
    return false;
  }
}

/** Closes the application. False when that is not possible here. */
export function exitApplication(): boolean {
  try {
    return callShell('Application', 'exitApp') !== undefined;
  } catch {
    return false;
  }
}
