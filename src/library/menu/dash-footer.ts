// The side menu's last lines: which school is on show, and which version of the application runs.
import { getLibraryContext } from '../../people/library-context.ts';
import { readCode, readInstalled } from '../../platform/installed-version.ts';
import { isNativeLike } from '../../platform/shell.ts';
import { getLibraryConfig } from '../../school/catalogue.ts';

const meta = (name: string) =>
  document.querySelector<HTMLMetaElement>(`meta[name="${name}"]`)?.content.trim() ?? '';

/** The page's own version, unless the update check has found the installed application's. */
function getDashFooterVersionLabel(): string {
  const installed = readInstalled();
  const version = installed.version || meta('klv-app-version') || '0.0.0';
  const code = installed.versionCode || readCode(meta('klv-app-version-code'));
  const inApplication = isNativeLike(['localhost']) || installed.source === 'native';
  const build = inApplication && code ? `  BUILD ${code}` : '';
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
