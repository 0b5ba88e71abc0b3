// Inside the phone shell: is there a newer application than this one? Importing this starts it.
import { closeWindow } from '../../frame/overlay.ts';
import { toast } from '../../frame/toast.ts';
import { asRecord, firstText, isRecord, type Unchecked } from '../../platform/unchecked.ts';
import {
  appUpdateActionEvent,
  pendingAppUpdateActionKey,
} from '../../platform/notifications/taps.ts';
import { isRemoteContentMode } from '../../platform/shell.ts';
import { local } from '../../platform/store.ts';
import {
  current,
  downloadAddress,
  fetchFeedAppData,
  readPendingUpdate,
  settleCurrentVersion,
  storePendingUpdate,
  updateWindow,
} from './known.ts';
import {
  bindSettingsSection,
  fillSettingsSection,
  syncSettingsUpdateSection,
} from './settings-section.ts';
import {
  bindUpdateWindow,
  dismissedKey,
  showUpdateModal,
  startAppUpdateDownload,
} from './update-window.ts';
import { isCriticalUpdate, isNewer, updateFromPayload, updateKey } from './versions.ts';

/**
 * An automatic check that comes within 45 seconds of the last one is dropped, so a load, a
 * reconnect and a return to the page in quick succession ask the feed once. Manual checks ignore
 * the gap but still restart it.
 */
const leastGap = 45_000;
const interval = 300_000;

/**
 * The checks wait for this one promise before they compare, so they measure the feed against the
 * version settled with the shell, not just the one in the page's meta tags.
 */
const versionKnown = settleCurrentVersion();
let lastCheckAt = 0;

/** Gives the feed's record; null when there is none or it wasn't asked. */
async function checkKlvAppUpdate(manual = false): Promise<Unchecked | null> {
  await versionKnown;
  if (!manual && Date.now() - lastCheckAt < leastGap) return null;
  // Set before the fetch, so a check that fails or is still running also holds back the next
  // automatic one.
  lastCheckAt = Date.now();
  const update = await fetchFeedAppData().catch(() => {
    if (manual) toast('⚜ Nao foi possivel verificar atualizacoes agora ⚜', 2800);
    return null;
  });
  if (!update) return null;
  fillSettingsSection(update);
  // Null here means the feed's application is not newer than the installed one, so a window that
  // still offers it has to close.
  if (!storePendingUpdate(update)) {
    closeWindow(updateWindow);
    if (manual) toast('⚜ Seu app ja esta atualizado ⚜', 2600);
    return update;
  }
  // Putting an update off silences that key alone: after "61" is dismissed, automatic checks stay
  // quiet until the feed names 62 or 61 becomes critical. A manual check shows it regardless.
  const postponed =
    updateKey(update) === local.readText(dismissedKey) && !isCriticalUpdate(update, current);
  if (manual || !postponed) showUpdateModal(update);
  return update;
}

/**
 * A waiting update opens at once without asking the feed. Otherwise the check runs as manual, so
 * the reader gets a toast even when nothing is found.
 */
async function showPendingOrCheck(notice: boolean): Promise<Unchecked | null> {
  await versionKnown;
  const pending = readPendingUpdate();
  if (pending) showUpdateModal(pending, { notice });
  return pending ?? checkKlvAppUpdate(true);
}

async function openPendingAppUpdate(): Promise<unknown> {
  await versionKnown;
  const updateContent = isRemoteContentMode() && window.triggerKlvContentUpdate;
  return updateContent ? updateContent() : showPendingOrCheck(true);
}

async function handleNativeAppUpdateAction(detail: Unchecked): Promise<void> {
  const told = updateFromPayload(isRecord(detail.payload) ? detail.payload : detail);
  // The assertion holds because storePendingUpdate repeats the same isNewer test. A notice that is
  // not newer gives way to the update already waiting, if there is one.
  const update = isNewer(told, current) ? storePendingUpdate(told)! : (readPendingUpdate() ?? told);
  if (firstText(detail.actionId).trim() !== 'update_now') {
    local.remove(pendingAppUpdateActionKey);
    if (isNewer(update, current)) showUpdateModal(update, { notice: false });
    else await checkKlvAppUpdate(true);
    return;
  }
  // The addresses at hand are tried first; the feed is asked only when none of them is usable.
  const address =
    downloadAddress(firstText(update.downloadUrl, told.downloadUrl, detail.downloadUrl)) ||
    downloadAddress((await checkKlvAppUpdate(true))?.downloadUrl);
  // Without an address the wish waits for the next start.
  if (!address) return;
  local.remove(pendingAppUpdateActionKey);
  await startAppUpdateDownload(address);
}

function checkOnSchedule(): void {
  const check = () => void checkKlvAppUpdate();
  const afterLoad = () => setTimeout(check, 4500);
  if (document.readyState === 'complete') afterLoad();
  else addEventListener('load', afterLoad);
  addEventListener('online', () => setTimeout(check, 1800));
  document.addEventListener('visibilitychange', () => {
    // Coming back to the page needs the full five minutes: after two minutes away nothing is
    // asked, though the 45 second gap has passed.
    if (!document.hidden && Date.now() - lastCheckAt >= interval) check();
  });
  setInterval(() => !document.hidden && navigator.onLine && check(), interval);
}

Object.assign(window, {
  checkKlvAppUpdate,
  syncSettingsUpdateSection,
  openPendingAppUpdate,
  openKlvAppUpdateDetails: () => showPendingOrCheck(false),
});
bindUpdateWindow();
bindSettingsSection(versionKnown);
checkOnSchedule();
addEventListener(
  appUpdateActionEvent,
  (event) => void handleNativeAppUpdateAction(asRecord((event as CustomEvent).detail)),
);
// A tap that was stored before this page started is handled once the version is settled, because
// the handler compares the told version with the current one. A stored value that is not a record
// is dropped.
void versionKnown.then(() => {
  fillSettingsSection();
  const tapped = local.readJson(pendingAppUpdateActionKey);
  if (isRecord(tapped)) return handleNativeAppUpdateAction(tapped);
  return local.remove(pendingAppUpdateActionKey);
});
