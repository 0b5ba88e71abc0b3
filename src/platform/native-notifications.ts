// The door to the Android shell's notices. Anywhere else every notice answers false; no operation
// ever rejects. It starts by itself on a page that imports it.
import { firstText } from './unchecked.ts';
import * as notices from './notifications/notice.ts';
import {
  ensurePermissions,
  isRemotePushEnabled,
  permissions,
} from './notifications/permissions.ts';
import {
  fetchPushToken,
  getPushToken,
  previewToken,
  registerPush,
  storePushToken,
} from './notifications/push.ts';
import { showNotice } from './notifications/show.ts';
import { followTap, openTarget } from './notifications/taps.ts';
import './settings.ts';
import { askShell, isNative, isNativeAndroid, onShell, shellPlugin } from './shell.ts';
import { local } from './store.ts';

export { pushTokenEvent } from './notifications/push.ts';
export { allowOutsideTargets } from './notifications/taps.ts';

const inPage = typeof document !== 'undefined';

/**
 * Holds the promise of the one start, so calls to init that come while it runs share it. notify
 * also reads it: undefined means that no start has begun, and the notice is refused.
 */
let starting: Promise<boolean> | undefined;
let ready = false;
/**
 * Two sources write this, the page's visibility and the shell's appStateChange, and the later word
 * counts.
 */
let foreground = inPage && !document.hidden;

const isActive = () => isNativeAndroid() && shellPlugin('LocalNotifications') !== undefined;

/**
 * Runs once, within the start, and before registerPush, so that the token which a registration
 * brings finds its listener. With remote push off, only the application's state and taps on local
 * notices are followed.
 */
function listenToShell(): void {
  // Here `isActive` is the event's own field and hides the function above.
  onShell('Application', 'appStateChange', ({ isActive }) => {
    foreground = isActive === true;
    // setTimeout hands 'app-resume' on as the source. `fresh` keeps its default of true, so each
    // return to the foreground announces the token again, even an unchanged one.
    if (foreground && isRemotePushEnabled()) setTimeout(fetchPushToken, 180, 'app-resume');
  });
  onShell('LocalNotifications', 'noticeTapped', (tap) => followTap(tap, 'local'));
  if (!isRemotePushEnabled()) return;
  onShell('PushNotifications', 'registration', ({ token }) =>
    storePushToken(token, 'shell-registration', true),
  );
  onShell('PushNotifications', 'registrationError', (failure) =>
    console.warn(
      '[KLV native notifications] Falha ao registrar push:',
      firstText(failure.error) || failure,
    ),
  );
  onShell('PushNotifications', 'pushReceived', (push) => {
    // In the background Android shows the push itself; a notice from here as well would be a
    // second one.
    if (foreground) void notify(notices.receivedPush(push));
  });
  onShell('PushNotifications', 'pushTapped', (tap) => followTap(tap, 'push'));
}

function offerFirstLaunchGuide(): void {
  const key = 'klv-native-notif-first-launch-guide-seen';
  if (local.readText(key) === '1') return;
  // Noted before the timer runs, so a page that closes within the 1.8 seconds has still used up
  // its one guide.
  local.writeText(key, '1');
  setTimeout(() => {
    // Read when the timer fires, not when it is set, so the detail carries the permission as it
    // stands then.
    const detail = { permission: permissions.local, remotePushEnabled: isRemotePushEnabled() };
    dispatchEvent(new CustomEvent('klv-native-first-launch-notif-guide', { detail }));
  }, 1800);
}

/**
 * The order matters: listeners first, then channels, since Android 8 and later drop a notice whose
 * channel doesn't exist, then the permission, and only then the push registration, which is of use
 * once notices may be shown.
 */
async function start(): Promise<boolean> {
  if (!isActive()) return false;
  const push = isRemotePushEnabled();
  listenToShell();
  for (const channel of notices.channels) {
    await askShell('LocalNotifications', 'createChannel', channel);
    if (push) await askShell('PushNotifications', 'createChannel', channel);
  }
  await askShell('LocalNotifications', 'registerActionTypes', {
    types: [
      { id: notices.appUpdateActions, actions: [{ id: 'update_now', title: 'Atualizar agora' }] },
    ],
  });
  await ensurePermissions({ autoPrompt: true, skipPush: !push });
  if (push) {
    await registerPush();
    // registerPush may end without a token; this asks one last time under a source name of its
    // own.
    if (!getPushToken()) await fetchPushToken('init-fallback');
  }
  offerFirstLaunchGuide();
  return true;
}

/** True after a complete start on Android, and when the start lies behind. */
async function init(): Promise<boolean> {
  // `ready` says only that the start has ended, not that it succeeded. Off Android the first call
  // gives false and later ones give true.
  if (ready) return true;
  const started = await (starting ??= start());
  ready = true;
  return started;
}

/** True when the notice was put on the phone. Before the start none is. */
const notify = async (notice: notices.Notice): Promise<boolean> =>
  starting !== undefined && isActive() && showNotice(notice);

/**
 * Turns a builder from notice.ts into a call that builds and shows in one step. Without options
 * the builder gets an empty record and falls back on its standard texts.
 */
const notifier =
  (build: (options: notices.NoticeOptions) => notices.Notice) =>
  (options: notices.NoticeOptions = {}) =>
    notify(build(options));

/**
 * The screen's name is also the name of the bridge's operation. True means that the shell gave an
 * answer other than null.
 */
const opener = (screen: string) => async () =>
  (await askShell('NativePushBridge', screen)) !== null;

export const nativeNotifications = {
  __ready: true,
  init,
  notify,
  notifyChatMessage: notifier(notices.chatMessage),
  notifyGuildMessage: notifier(notices.guildMessage),
  notifyTeacherMessage: notifier(notices.teacherMessage),
  notifyStudentNotice: notifier(notices.studentNotice),
  notifyContentUpdate: notifier(notices.contentUpdate),
  notifyAppUpdate: notifier(notices.appUpdate),
  ensurePermissions,
  registerPush,
  refreshPushToken: () => fetchPushToken('manual-refresh'),
  openTarget,
  buildMediaPreview: notices.buildMediaPreview,
  isNativeAndroid,
  // State is offered through functions, because a plain value in this object would stay as it was
  // when the module loaded.
  isForeground: () => foreground,
  isRemotePushEnabled,
  getPushToken,
  getPermissionState: () => permissions.local,
  getPushPermissionState: () => permissions.push,
  getDebugSnapshot: () => ({
    native: isNative(),
    android: isNativeAndroid(),
    ready,
    foreground,
    remotePushEnabled: isRemotePushEnabled(),
    permission: permissions.local,
    pushPermission: permissions.push,
    hasToken: getPushToken() !== '',
    tokenPreview: previewToken(getPushToken()),
  }),
  openAppSettings: opener('openAppSettings'),
  openNotificationSettings: opener('openNotificationSettings'),
};

declare global {
  var KLVNativeNotifications: typeof nativeNotifications | undefined;
}

// Without a document the module can still be imported; it then sets no global and starts nothing.
if (inPage) {
  globalThis.KLVNativeNotifications = nativeNotifications;
  document.addEventListener('visibilitychange', () => (foreground = !document.hidden));
  // A notice asked for within this half second answers false, unless someone has called init
  // earlier.
  setTimeout(init, 500);
}
