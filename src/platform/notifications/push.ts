// The token by which the school's pushes find this phone.
import { firstText } from '../unchecked.ts';
import { pause } from '../pause.ts';
import { askShell, callShell, shellCan } from '../shell.ts';
import { local } from '../store.ts';
import { isRemotePushEnabled } from './permissions.ts';

/** The stored key, and the window's event that announces a token: `{ token, source }`. */
export const pushTokenEvent = 'klv-native-push-token';

let held: string | undefined;
let registrationTried = false;

export const getPushToken = (): string => (held ??= local.readText(pushTokenEvent)?.trim() ?? '');

/** Enough of a token to recognise it, never enough to use it. */
export const previewToken = (token: string): string =>
  token.length > 12 ? `***${token.slice(-12)}` : token;

export function storePushToken(received: unknown, source: string, announce: boolean): string {
  const token = firstText(received).trim();
  if (!token) return '';
  const changed = token !== getPushToken();
  held = token;
  local.writeText(pushTokenEvent, token);
  if (changed || announce)
    dispatchEvent(new CustomEvent(pushTokenEvent, { detail: { token, source } }));
  return token;
}

/** A fresh token is announced even when it is the one already held. */
export async function fetchPushToken(source: string, fresh = true): Promise<string> {
  const operation = (fresh ? ['refreshToken', 'getToken'] : ['getToken', 'refreshToken']).find(
    (name) => shellCan('NativePushBridge', name),
  );
  const answer = operation ? await askShell('NativePushBridge', operation) : null;
  return storePushToken(answer?.token, source, fresh);
}

export async function registerPush(): Promise<boolean> {
  if (!isRemotePushEnabled()) return false;
  let registered = false;
  if (!registrationTried && shellCan('PushNotifications', 'register')) {
    registrationTried = true;
    try {
      await callShell('PushNotifications', 'register');
      registered = true;
    } catch (error) {
      console.warn('[KLV native notifications] Push remoto nao ativado.', error);
    }
  }
  for (let time = 0; time < 6 && !getPushToken(); time++) {
    if (!(await fetchPushToken('register-fallback', time === 0))) await pause(220);
  }
  return registered || getPushToken() !== '';
}
