// The pictures that change with the school.
import { getLibraryContext } from '../people/library-context.ts';

declare global {
  interface Window {
    /** Picture of a book that can be opened, in the school on show. */
    IMG_VERDE: string;
    /** Picture of a sealed book. */
    IMG_AZUL: string;
  }
}

const ownArtwork = (schoolSlug: string) =>
  schoolSlug === 'sorandel-2' ? 'assets/images/imagens-SRD' : 'assets/images';

export const getLandingPlaqueSrc = (schoolSlug: string) => `${ownArtwork(schoolSlug)}/placa.webp`;
const getAvailableBookSrc = (schoolSlug: string) => `${ownArtwork(schoolSlug)}/livro-verde.webp`;
const getUnavailableBookSrc = () => 'assets/images/livro-azul.webp';

/** Names the pictures with which the shelf's books are painted from now on. */
export function updateBookArtwork(): void {
  window.IMG_VERDE = getAvailableBookSrc(getLibraryContext().schoolSlug);
  window.IMG_AZUL = getUnavailableBookSrc();
}

/** A picture that can't be had leaves its place; the page's styles put words there where needed. */
export function markMissingPictures(): void {
  const mark = (picture: HTMLImageElement) => {
    const missing = picture.classList.toggle('missing', picture.complete && !picture.naturalWidth);
    picture.parentElement?.classList.toggle('without-picture', missing);
  };
  const onEnd = ({ target }: Event) => target instanceof HTMLImageElement && mark(target);
  document.addEventListener('error', onEnd, true);
  document.addEventListener('load', onEnd, true);
  for (const picture of document.images) if (picture.getAttribute('src')) mark(picture);
}
