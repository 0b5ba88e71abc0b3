// The teacher looks at one school's library at a time; here she chooses which.
import { newElement } from '../../frame/parts.ts';
import {
  getLibraryContext,
  rememberAdminSchoolSelection,
  setLibraryContext,
} from '../../people/library-context.ts';
import { studentKey } from '../../people/student.ts';
import { local } from '../../platform/store.ts';
import { isSchool, LIBRARY_CONFIG } from '../../school/catalogue.ts';
import { clearContentNavigationUrl, forgetSerie } from '../../frame/navigation.ts';
import { closeWindow, openWindow } from '../../frame/overlay.ts';
import { ensureLandingVisible } from '../screens.ts';

const dialog = 'school-switch-modal';

function buildOption(slug: string, name: string, selected: boolean): HTMLElement {
  const option = document.createElement('button');
  option.type = 'button';
  option.className = 'school-switch-btn';
  option.classList.toggle('active', selected);
  // Written as text for both states, so an unselected school carries "false" rather than lacking
  // the attribute.
  option.setAttribute('aria-pressed', String(selected));
  const line = (className: string, text: string) => newElement('span', className, text);
  option.append(
    line('school-switch-btn-name', name),
    line(
      'school-switch-btn-meta',
      selected ? 'Selecionada agora' : 'Abrir home desta escola na biblioteca',
    ),
  );
  // The selected school's button runs the full switch too, which puts an open shelf away.
  option.addEventListener('click', () => switchAdminSchool(slug));
  return option;
}

/**
 * Builds the buttons afresh at each opening, so the mark follows the school that the context names
 * at that moment.
 */
export function openSchoolSwitchModal(): void {
  const { schoolSlug } = getLibraryContext();
  document
    .getElementById('school-switch-options')
    ?.replaceChildren(
      ...Object.entries(LIBRARY_CONFIG).map(([slug, { schoolName }]) =>
        buildOption(slug, schoolName, slug === schoolSlug),
      ),
    );
  openWindow(dialog);
}

export const closeSchoolSwitchModal = (): void => closeWindow(dialog);

/** Shows another school's library. A student's school is not hers to change. */
export function switchAdminSchool(slug: string): void {
  // This is also callable from window with any string, so the check stands here and not only at
  // the buttons. An unknown slug or a stored student key leaves everything as it was.
  if (!isSchool(slug) || local.readText(studentKey)) return;
  rememberAdminSchoolSelection(slug);
  forgetSerie();
  clearContentNavigationUrl();
  // The old school's shelf goes before the context changes. Unlike goBack, this hides it at once,
  // with no fade still running when the new school is set.
  ensureLandingVisible();
  setLibraryContext({ schoolSlug: slug });
  closeSchoolSwitchModal();
}
