// The side menu's last lines: which school is on show, and which version of the application runs.
import { getLibraryContext } from '../../people/library-context.ts';
import { isNativeLike } from '../../platform/shell.ts';
import { local } from '../../platform/store.ts';
import { getLibraryConfig } from '../../school/catalogue.ts';

interface VersionInfo {
  version: string;
  versionCode: number;
  /** "meta", "native" or "storage" */
  source: string;
}

const meta = (name: string) =>
  document.querySelector<HTMLMetaElement>(`meta[name="${name}"]`)?.content.trim() ?? '';

/** The page's own version, unless the update check has found the installed application's. */
function readDashFooterVersionInfo(): VersionInfo {
  const stored = local.readJson<Record<keyof VersionInfo, unknown>>('klv-current-app-version-info');
  return {
    version: String(stored?.version ?? '').trim() || meta('klv-app-version') || '0.0.0',
    versionCode:
      parseInt(String(stored?.versionCode), 10) || parseInt(meta('klv-app-version-code'), 10) || 0,
    source: String(stored?.source ?? '').trim() || 'meta',
  };
}

function getDashFooterVersionLabel(): string {
  const { version, versionCode, source } = readDashFooterVersionInfo();
  const inApplication = isNativeLike(['localhost']) || source === 'native';
  const build = inApplication && versionCode ? `  BUILD ${versionCode}` : '';
  return `VERSAO ${inApplication ? 'APP' : 'WEB'} ${version}${build}`;
}

export function updateDashFooterSchool(): void {
  const { schoolSlug, schoolName } = getLibraryContext();
  const school = document.getElementById('dash-footer-school');
  const version = document.getElementById('dash-footer-version');
  if (school) {
    school.textContent = (schoolName || getLibraryConfig(schoolSlug).schoolName).toUpperCase();
  }
  if (version) version.textContent = getDashFooterVersionLabel();
}
