// A person's face: her picture, else her initials. It fills the round box that its caller gives it.
import { html, nothing } from 'lit-html';
import { keyed } from 'lit-html/directives/keyed.js';
import { pictureAddress } from '../people/avatars.ts';
import { initials } from '../school/wording.ts';
import './avatar.css';

export interface Face {
  nome_completo?: string | null;
  avatar_url?: string | null;
}

/** A picture that can't be had uncovers the initials. */
function giveWay({ target }: Event): void {
  (target as HTMLElement).hidden = true;
}

/** `alt` is for where no name stands beside the face. */
export function avatar({ nome_completo, avatar_url }: Face, alt = '') {
  const picture = pictureAddress(avatar_url);
  const image = html`<img loading="lazy" alt=${alt} src=${picture} @error=${giveWay} />`;
  return html`<span class="klv-avatar">
    <span aria-hidden="true">${initials(nome_completo)}</span>
    ${picture ? keyed(picture, image) : nothing}
  </span>`;
}

/** The picture that lies around the face of somebody of level 1 to 5. */
export const levelFrameSrc = (level: number): string =>
  `/assets/images/frames/frame-nivel-${level}.webp`;
