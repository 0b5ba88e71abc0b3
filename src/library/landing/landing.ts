// The guild's entrance: the school's plaque and one picture for each class group.
import { getLibraryContext, getVisibleGroups } from '../../people/library-context.ts';
import { getLandingPlaqueSrc } from '../artwork.ts';
import { getLibraryConfig, type ClassGroup } from '../../school/catalogue.ts';
import { selectSerie } from '../shelf/shelf.ts';
import { copyTemplate } from '../template.ts';

function createBookButton(group: ClassGroup, index: number): HTMLElement {
  const button = copyTemplate('serie-template');
  button.id = `serie-btn-${index + 1}`;
  button.setAttribute('aria-label', group.title);
  const picture = button.querySelector('img')!;
  picture.alt = picture.title = group.title;
  picture.src = group.image;
  button.addEventListener('click', () => selectSerie(group.key));
  return button;
}

export function renderLandingBooks(): void {
  const scene = document.getElementById('books-scene');
  const { schoolSlug } = getLibraryContext();
  // The same school once more: no button may vanish under a finger.
  if (!scene || scene.dataset.school === schoolSlug) return;
  scene.dataset.school = schoolSlug;
  scene.replaceChildren(...getVisibleGroups().map(createBookButton));
}

/** The plaque, and the school's own colours by the attribute `data-school`. */
export function updateLandingSchool(): void {
  const { schoolSlug, schoolName } = getLibraryContext();
  const screen = document.getElementById('screen-landing');
  if (screen) screen.dataset.school = schoolSlug;
  const plaque = document.getElementById('landing-plaque-img');
  if (!(plaque instanceof HTMLImageElement)) return;
  plaque.src = getLandingPlaqueSrc(schoolSlug);
  plaque.alt = schoolName || getLibraryConfig(schoolSlug).schoolName;
}
