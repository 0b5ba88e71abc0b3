// Where a tap on a notice leads.
import { asRecord, firstText, type Unchecked } from '../unchecked.ts';
import { local } from '../store.ts';
import { homePage } from './notice.ts';

/** The window's event for a tap on the notice of a new application, and where it waits for home. */
export const appUpdateActionEvent = 'klv-native-app-update-action';
export const pendingAppUpdateActionKey = 'klv-native-pending-app-update-action';

let mayLeaveFor: (address: string) => boolean = () => false;

/** A target comes from outside. Until a rule is given, only the library's own pages open. */
export function allowOutsideTargets(rule: typeof mayLeaveFor): void {
  mayLeaveFor = rule;
}

export function openTarget(address: string): boolean {
  if (!address) return false;
  try {
    const target = new URL(address, location.href);
    const own = target.protocol === location.protocol && target.host === location.host;
    if (!own && !mayLeaveFor(target.href)) return false;
    if (target.href !== location.href) location.assign(target.href);
    return true;
  } catch {
    return false;
  }
}

/** False when the notice is about something else. */
function handleAppUpdateInteraction(
  { payload: inner, ...outer }: Unchecked,
  action: unknown,
): boolean {
  const payload = { ...asRecord(inner) };
  for (const [name, value] of Object.entries(outer)) {
    if ((payload[name] ?? '') === '') payload[name] = value;
  }
  if (firstText(payload.kind).toLowerCase() !== 'app-update') return false;
  const actionId = firstText(action).trim() || 'tap';
  const detail = { actionId, targetUrl: firstText(payload.targetUrl, homePage), payload };
  local.writeJson(pendingAppUpdateActionKey, { ...detail, savedAt: Date.now() });
  dispatchEvent(new CustomEvent(appUpdateActionEvent, { detail }));
  if (!['/', homePage].includes(location.pathname.toLowerCase())) openTarget(detail.targetUrl);
  return true;
}

/** A notice of this page without a target leads nowhere; a push leads home. */
export function followTap({ notification, actionId }: Unchecked, from: 'local' | 'push'): void {
  const notice = asRecord(notification);
  const record = asRecord(notice.extra ?? notice.data);
  if (handleAppUpdateInteraction(record, actionId)) return;
  openTarget(
    from === 'push'
      ? firstText(notice.link, record.targetUrl, homePage)
      : firstText(record.targetUrl),
  );
}
