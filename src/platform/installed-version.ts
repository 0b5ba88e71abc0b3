// The application that is installed on this phone, as the update check has last noted it.
import { local } from './store.ts';
import { firstText, type Unchecked } from './unchecked.ts';

const key = 'klv-current-app-version-info';

export interface Installed {
  version: string;
  /** 0 when unknown. */
  versionCode: number;
}

export const readCode = (code: unknown): number => parseInt(String(code), 10) || 0;

/** Both texts are empty where nothing was noted. `source` is "meta", "native" or "storage". */
export function readInstalled(): Installed & { source: string } {
  const noted = local.readJson<Unchecked>(key);
  return {
    version: firstText(noted?.version).trim(),
    versionCode: readCode(noted?.versionCode),
    source: firstText(noted?.source).trim(),
  };
}

export const noteInstalled = (installed: Installed, source: string): boolean =>
  local.writeJson(key, { ...installed, source, savedAt: Date.now() });
