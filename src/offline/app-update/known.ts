// What this phone knows: the application that is installed, and the newer one that waits.
import { closeWindow } from '../../frame/overlay.ts';
import { part } from '../../frame/parts.ts';
import {
  noteInstalled,
  readCode,
  readInstalled,
  type Installed,
} from '../../platform/installed-version.ts';
import { firstText, isRecord, type Unchecked } from '../../platform/unchecked.ts';
import { pause } from '../../platform/pause.ts';
import { askShell, isRemoteContentMode } from '../../platform/shell.ts';
import { local } from '../../platform/store.ts';
import { packageAddress, readFeed } from '../feed.ts';
import { isNewer, supersedes } from './versions.ts';

const pendingKey = 'klv-pending-app-update';

export const updateWindow = 'app-update-overlay';

const meta = (name: string) => document.querySelector<HTMLMetaElement>(`meta[name="${name}"]`);

/**
 * One shared object, changed in place by adopt, so modules that imported it see the settled
 * version without asking again.
 */
export const current: Installed = {
  version: meta('klv-app-version')?.content || '0.0.0',
  versionCode: readCode(meta('klv-app-version-code')?.content),
};

/**
 * A stored address goes before the meta tag, and the meta tag before updates.json; a relative one
 * is resolved against the page.
 */
const feedAddress = new URL(
  firstText(
    local.readText('klv-update-feed-url'),
    meta('klv-update-feed')?.content,
    './updates.json',
  ),
  location.href,
).href;

export const downloadAddress = (named: unknown): string => packageAddress(named, feedAddress);

/**
 * An empty version or a code of 0 leaves the known value standing: version '' with code 61 over
 * 1.0.53 (54) gives 1.0.53 (61). The meta tags and the stored record are then brought into line.
 */
function adopt({ version, versionCode }: Installed, source: string): void {
  current.version = version || current.version;
  current.versionCode = versionCode || current.versionCode;
  meta('klv-app-version')?.setAttribute('content', current.version);
  meta('klv-app-version-code')?.setAttribute('content', String(current.versionCode));
  noteInstalled(current, source);
  // A library that has not started yet reads the stored record when it does.
  window.updateDashFooterSchool?.();
}

async function askApplication(): Promise<Installed | null> {
  const info = await askShell('Application', 'getInfo');
  const installed = {
    version: firstText(info?.version).trim(),
    versionCode: readCode(info?.build),
  };
  // Null when the shell names neither, which is what makes the caller ask again or fall back.
  return installed.version || installed.versionCode ? installed : null;
}

/** The page may be newer than the application around it, so the shell's word counts most. */
export async function settleCurrentVersion(): Promise<void> {
  const noted = readInstalled();
  // The remembered version serves while the shell is being asked, provided it is not behind the
  // page's own.
  if (supersedes(noted, current)) adopt(noted, noted.source || 'storage');
  // A shell that gives nothing usable gets a second chance after 350 ms; after that the version
  // known so far stands.
  const installed = (await askApplication()) ?? (await pause(350).then(askApplication));
  adopt(installed ?? current, installed ? 'native' : 'meta');
}

let lastFetched: Unchecked | null = null;

export async function fetchFeedAppData(): Promise<Unchecked | null> {
  // The changing _t makes each address unique, so a cached copy of an earlier feed does not match
  // it.
  const update = await readFeed(
    `${feedAddress}${feedAddress.includes('?') ? '&' : '?'}_t=${Date.now()}`,
  );
  // An empty answer does not erase the last good one, which the settings panel may still show.
  lastFetched = update ?? lastFetched;
  return update;
}

/** Keeps a newer application as the one that waits; anything else clears it. Gives what is kept. */
export function storePendingUpdate(update: unknown): Unchecked | null {
  const pending = isRecord(update) && isNewer(update, current) ? update : null;
  if (pending) local.writeJson(pendingKey, pending);
  else local.remove(pendingKey);
  part('dash-update').hidden = !pending && !isRemoteContentMode();
  return pending;
}

export function readPendingUpdate(): Unchecked | null {
  // Storing what was just read tests it again: a waiting 61 is cleared once the installed code is
  // 61, and the window offering it closes.
  const pending = storePendingUpdate(local.readJson(pendingKey));
  if (!pending) closeWindow(updateWindow);
  return pending;
}

/**
 * The feed's last answer in this session wins even when it is not newer, so the panel can say that
 * the application is up to date.
 */
export const lastKnownUpdate = (): Unchecked | null => lastFetched ?? readPendingUpdate();
