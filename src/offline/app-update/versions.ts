// Which application is the newer one, and how badly it is needed.
import { readCode, type Installed } from '../../platform/installed-version.ts';
import { asTexts, firstText, type Unchecked } from '../../platform/unchecked.ts';

function compareVersions(one: unknown, other: unknown): number {
  const [a, b] = [one, other].map((version) =>
    (firstText(version).match(/\d+/g) ?? []).map(Number),
  ) as [number[], number[]];
  for (let place = 0; place < Math.max(a.length, b.length); place++) {
    const difference = (a[place] ?? 0) - (b[place] ?? 0);
    if (difference) return Math.sign(difference);
  }
  return 0;
}

export function isNewer(update: Unchecked, current: Installed): boolean {
  const code = readCode(update.versionCode);
  if (code && current.versionCode && code !== current.versionCode)
    return code > current.versionCode;
  return compareVersions(update.version, current.version) > 0;
}

export const isCriticalUpdate = (update: Unchecked, current: Installed): boolean =>
  (current.versionCode > 0 && current.versionCode < readCode(update.minimumVersionCode)) ||
  compareVersions(current.version, update.minimumSupportedVersion) < 0 ||
  Boolean(update.mandatory);

/** Whether a remembered version may stand for the one that the page was built with. */
export function supersedes(offer: Installed, current: Installed): boolean {
  if (offer.versionCode && offer.versionCode >= current.versionCode) return true;
  return offer.version !== '' && compareVersions(offer.version, current.version) >= 0;
}

export const updateKey = (update: Unchecked): string =>
  firstText(update.versionCode, update.version);

function readNotes(notes: unknown): string[] {
  if (typeof notes !== 'string') return asTexts(notes);
  try {
    if (notes.trim().startsWith('[')) return asTexts(JSON.parse(notes));
  } catch {
    // Then it is one note that begins with a bracket.
  }
  return asTexts([notes]);
}

/** A tapped notice tells of an update in its own way: in a push every value is a text. */
export const updateFromPayload = (payload: Unchecked) => ({
  version: firstText(payload.version).trim(),
  versionCode: readCode(payload.versionCode),
  headline: firstText(payload.headline, payload.title, 'Nova versao disponivel'),
  summary: firstText(payload.summary, payload.body),
  notes: readNotes(payload.notes),
  downloadUrl: firstText(payload.downloadUrl),
  publishedAt: firstText(payload.publishedAt).trim(),
  mandatory: payload.mandatory === true || payload.mandatory === '1',
  minimumVersionCode: readCode(payload.minimumVersionCode),
  minimumSupportedVersion: firstText(payload.minimumSupportedVersion).trim(),
  targetUrl: firstText(payload.targetUrl).trim() || '/index.html',
});
