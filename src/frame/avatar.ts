// A person's face: her picture, else her initials. It fills the round box that its caller gives it.
import { html, nothing } from 'lit-html';
import { keyed } from 'lit-html/directives/keyed.js';
import { settings } from '../platform/settings.ts';
import { initials } from '../school/wording.ts';
import './avatar.css';

export interface Face {
  nome_completo?: string | null;
  avatar_url?: string | null;
}

/** Only the school's own pictures: any other host would learn who looks, and when. */
function pictureOf(address: string | null | undefined): string {
  const [, name] =
    /\/storage\/v1\/object\/public\/(avatares\/[\w.-]+(?:\?t=\d+)?)$/.exec(address ?? '') ?? [];
  if (name) return `${settings.url}/storage/v1/object/public/${name}`;
  // One that she has just chosen.
  return address?.startsWith('blob:') ? address : '';
}

/** A picture that can't be had uncovers the initials. */
function giveWay({ target }: Event): void {
  (target as HTMLElement).hidden = true;
}

/** `alt` is for where no name stands beside the face. */
export function avatar({ nome_completo, avatar_url }: Face, alt = '') {
  const picture = pictureOf(avatar_url);
  const image = html`<img loading="lazy" alt=${alt} src=${picture} @error=${giveWay} />`;
  return html`<span class="klv-avatar">
    <span aria-hidden="true">${initials(nome_completo)}</span>
    ${picture ? keyed(picture, image) : nothing}
  </span>`;
}

/** The picture that lies around the face of somebody of level 1 to 5. */
export const levelFrameSrc = (level: number): string =>
  `/assets/images/frames/frame-nivel-${level}.webp`;
