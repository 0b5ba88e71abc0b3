// In a browser: asks once whether notices may come while the library is closed, and tells the school
// where to send them.
import { getBackend } from '../platform/backend.ts';
import { getPushPublicKey } from '../platform/push-key.ts';
import { isNative } from '../platform/shell.ts';
import { local } from '../platform/store.ts';

const askedKey = 'klv-notif-asked';

async function subscribe(name: string): Promise<void> {
  const { pushManager } = await navigator.serviceWorker.ready;
  let subscription = await pushManager.getSubscription();
  if (!subscription) {
    const key = await getPushPublicKey();
    if (!key) return;
    const bytes = atob(key.replace(/-/g, '+').replace(/_/g, '/'));
    const applicationServerKey = Uint8Array.from(bytes, (byte) => byte.charCodeAt(0));
    subscription = await pushManager.subscribe({ userVisibleOnly: true, applicationServerKey });
  }
  const { endpoint, keys } = subscription.toJSON();
  await (
    await getBackend()
  )?.rpc('register_web_push_subscription', {
    p_endpoint: endpoint!,
    p_p256dh: keys?.p256dh ?? '',
    p_auth_key: keys?.auth ?? '',
    p_user_nome: name,
    p_user_agent: navigator.userAgent,
  });
}

export function offerWebPush(name: string): void {
  // The phone shell has pushes, and a question, of its own.
  if (isNative()) return;
  if (!('Notification' in window && 'PushManager' in window && navigator.serviceWorker)) return;
  // A failure leaves no row; the next visit tries again.
  const subscribeIfGranted = (permission: NotificationPermission) =>
    permission === 'granted' && void subscribe(name).catch(() => {});
  subscribeIfGranted(Notification.permission);
  if (Notification.permission !== 'default' || local.readText(askedKey) === '1') return;

  const banner = document.getElementById('notif-push-banner')!;
  banner.classList.add('visible');
  banner.addEventListener('click', ({ target }) => {
    const answer = (target as Element).closest('button');
    if (!answer) return;
    banner.classList.remove('visible');
    local.writeText(askedKey, '1');
    // Browsers put the question only within the press itself.
    if (answer.value === 'yes') void Notification.requestPermission().then(subscribeIfGranted);
  });
}
