// Whether the phone lets the library show notices and receive pushes.
import { firstText } from '../unchecked.ts';
import { askShell, shellCan } from '../shell.ts';
import { local } from '../store.ts';

/** "granted", "denied" or "prompt", as last heard. */
export const permissions = { local: 'prompt', push: 'prompt' };

/**
 * Read from the global at each call, so the page may set it late. Only the boolean true switches
 * push on, not "true" or 1.
 */
export const isRemotePushEnabled = (): boolean =>
  Reflect.get(globalThis, 'KLV_REMOTE_PUSH_ENABLED') === true;

/**
 * No answer counts as "denied", so nobody is prompted through a plugin that failed; an answer
 * without the field counts as "prompt".
 */
async function ask(plugin: string, operation: string, field: string): Promise<string> {
  const answer = await askShell(plugin, operation);
  return answer ? firstText(answer[field], 'prompt') : 'denied';
}

/** Gives the state of the permission to show notices. */
export async function ensurePermissions({ autoPrompt = false, skipPush = false } = {}) {
  if (!shellCan('LocalNotifications', 'checkPermissions')) return 'denied';
  permissions.local = await ask('LocalNotifications', 'checkPermissions', 'display');
  // The phone's dialog appears only for callers that pass autoPrompt. showNotice doesn't, so a
  // notice never brings it up.
  if (permissions.local === 'prompt' && autoPrompt) {
    local.writeText('klv-native-notif-prompt-attempted', '1');
    permissions.local = await ask('LocalNotifications', 'requestPermissions', 'display');
  }
  // Push is asked about only once local notices are granted; otherwise permissions.push keeps its
  // last value.
  const wantsPush = permissions.local === 'granted' && !skipPush && isRemotePushEnabled();
  if (wantsPush && shellCan('PushNotifications', 'checkPermissions')) {
    permissions.push = await ask('PushNotifications', 'checkPermissions', 'receive');
    if (permissions.push === 'prompt') {
      permissions.push = await ask('PushNotifications', 'requestPermissions', 'receive');
    }
  }
  return permissions.local;
}
