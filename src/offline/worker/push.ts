// The teacher's notice while the library is closed.
import { asRecord, firstText, type Unchecked } from '../../platform/unchecked.ts';
import { worker, type WorkerEvents } from './scope.ts';

const icon = './assets/icons/icon-192x192.png';

/**
 * A push without data, or with data that is not JSON, still has to lead to a notice; the default
 * texts then fill in.
 */
function readPayload(data: WorkerEvents['push']['data']): Unchecked {
  try {
    return asRecord(data?.json());
  } catch {
    return {};
  }
}

/**
 * The fixed tag makes a new notice replace the one still showing, and `renotify` alerts the reader
 * again all the same.
 */
export function handleWorkerPush({ data }: WorkerEvents['push']): Promise<void> {
  const { titulo, texto } = readPayload(data);
  return worker.registration.showNotification(`🧙‍♂️ ${firstText(titulo, 'Arvelune')}`, {
    body: firstText(texto, 'Um aviso foi emitido pelo mestre, compareça à biblioteca'),
    icon,
    badge: icon,
    tag: 'mago-mensagem',
    renotify: true,
    data: { url: './' },
    actions: [{ action: 'open', title: 'Abrir Arvelune' }],
  });
}

export async function handleWorkerNotificationClick({
  notification,
}: WorkerEvents['notificationclick']): Promise<unknown> {
  notification.close();
  const windows = await worker.clients.matchAll({ type: 'window', includeUncontrolled: true });
  // Uncontrolled windows are listed too, so the origin is compared. A new window is opened just
  // when none of this site can take the focus.
  const open = windows.find(({ url, focus }) => focus && new URL(url).origin === location.origin);
  return (
    open?.focus?.() ?? worker.clients.openWindow(firstText(asRecord(notification.data).url, './'))
  );
}
