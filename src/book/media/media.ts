// Turns the media blocks of a page into cards: pictures to enlarge, players, and links that open
// under the school's rule.
import { html, nothing, render } from 'lit-html';
import {
  buildYoutubeEmbed,
  detectSourceLabel,
  normalizeMediaKind,
  safeSource,
  stripOnlineLabel,
} from './block.ts';
import './lightbox.ts';
import { isSearchUrl, openUrl } from './open-url.ts';
import { isWebUrl, resolveUrl } from '../../school/addresses.ts';
import { presetPicture } from './presets.ts';

/**
 * A block needs a declared kind, or the class together with a source.
 */
const selector =
  '[data-media-kind], [data-klv-media-kind], .klv-media[data-src], .klv-media[data-media-src]';

interface Card {
  /**
   * Not a `MediaKind`, since a declared kind that nobody knows is kept as it is.
   */
  kind: string;
  source: string;
  title: string;
  alt: string;
  caption: string;
  credit: string;
  poster: string;
  sourceLabel: string;
  openLabel: string;
}

/** Texts may carry character references ("&eacute;"); nothing in them becomes an element. */
function plain(text = ''): string {
  if (!text.includes('&')) return text;
  // Each `<` is escaped before parsing, so a tag stays text: `<b> &amp; c` comes out as `<b> & c`.
  const inert = new DOMParser().parseFromString(text.replaceAll('<', '&lt;'), 'text/html');
  return inert.body.textContent ?? '';
}

/**
 * Must run before the block is emptied, because the block's own text can become the title.
 */
function readCard(block: HTMLElement): Card {
  const { dataset } = block;
  const given = (dataset.src || dataset.mediaSrc || dataset.klvSrc || '').trim();
  const page = location.href;
  const drawn = presetPicture(given);
  // `??` and not `||`: an unknown preset gives an empty string, and that must not fall back to the
  // raw `klv-svg:` name.
  const address = drawn ?? given;
  // The kind is told from the full address, and has to be known before `safeSource`, which admits
  // `data:` images only for pictures.
  const kind = normalizeMediaKind(
    dataset.mediaKind || dataset.klvMediaKind,
    resolveUrl(address, page)?.href ?? '',
  );
  const picture = kind === 'image' || kind === 'gif';
  const source = safeSource(address, page, picture);
  const fallback = isSearchUrl(source) ? 'Pesquisa recomendada' : 'Abrir recurso';
  // The first text that isn't empty wins: `data-title`, the `title` attribute, the block's text,
  // then the fallback. The title also stands in for a missing `alt`.
  const title = plain(dataset.title) || plain(block.title) || block.textContent!.trim() || fallback;
  return {
    kind,
    source,
    title,
    alt: plain(dataset.alt) || title,
    caption: plain(dataset.caption),
    credit: plain(dataset.credit),
    poster: safeSource(dataset.poster ?? '', page, true),
    sourceLabel: plain(dataset.sourceLabel) || detectSourceLabel(source),
    openLabel:
      stripOnlineLabel(plain(dataset.openLabel)) ||
      (kind === 'external' ? 'Abrir recurso' : 'Abrir no navegador interno'),
  };
}

/**
 * The kinds that play inside the card. Any other kind finds `undefined` here and becomes a link.
 */
const players: Record<
  string,
  { pill: string; open: string; frame: (card: Card) => unknown } | undefined
> = {
  audio: {
    pill: 'Audio',
    open: 'Abrir audio',
    frame: ({ source }) => html`<audio controls preload="none" src=${source}></audio>`,
  },
  video: {
    pill: 'Video',
    open: 'Abrir video',
    // `nothing` leaves the `poster` attribute out when there is no address for it.
    frame: ({ source, poster }) =>
      html`<video
        controls
        playsinline
        preload="metadata"
        src=${source}
        poster=${poster || nothing}
      ></video>`,
  },
  embed: {
    pill: 'Embed',
    open: 'Abrir fonte',
    // `buildYoutubeEmbed` is empty for other sites, such as Vimeo, and their own address is then
    // framed.
    frame: ({ source, title }) =>
      html`<iframe
        src=${buildYoutubeEmbed(source) || source}
        title=${title}
        loading="lazy"
        allowfullscreen
        referrerpolicy="strict-origin-when-cross-origin"
      ></iframe>`,
  },
};

/**
 * The lightbox finds the button by `data-klv-zoom-src` and takes the picture and its alternative
 * text from these attributes.
 */
const picture = ({ source, alt }: Card) => html`
  <div class="klv-media-card image-only">
    <button
      type="button"
      class="klv-media-frame"
      data-klv-zoom-src=${source}
      data-klv-zoom-alt=${alt}
    >
      <img src=${source} alt=${alt} loading="lazy" decoding="async" />
      <span class="klv-media-zoom-chip" aria-hidden="true">Zoom</span>
    </button>
  </div>
`;

/**
 * The click listener in `open-url.ts` catches links with `data-klv-open-url`, so they pass through
 * the school's rule instead of being followed directly.
 */
const action = (source: string, label: string, secondary = '') =>
  html`<a class="klv-media-action ${secondary}" href=${source} data-klv-open-url=${source}
    >${label}</a
  >`;

/**
 * Also draws undeclared and unknown kinds. `mapa` has no player, so it gets the note and one link,
 * but it keeps the full card and its credit, which only `external` loses.
 */
function linkOrPlayer(card: Card) {
  const { kind, source, title, caption, credit } = card;
  const player = players[kind];
  // A player with a web address gets two links, its own `open` and the card's `openLabel`; with
  // any other address it gets none. A card without a player always has its one link.
  const opens = isWebUrl(resolveUrl(source, location.href));
  return html`
    <div class="klv-media-card ${kind === 'external' ? 'compact-link' : ''}">
      ${
        player
          ? html`<div class="klv-media-frame">${player.frame(card)}</div>`
          : html`<p class="klv-media-inline-note">Abre sem sair do app no Android.</p>`
      }
      <div class="klv-media-meta">
        <p class="klv-media-eyebrow">
          <span class="klv-media-pill">
            ${player?.pill ?? (isSearchUrl(source) ? 'Pesquisa' : 'Recurso')}
          </span>
          <span class="klv-media-host">${card.sourceLabel}</span>
        </p>
        <p class="klv-media-title">${title}</p>
        ${caption ? html`<p class="klv-media-caption">${caption}</p>` : nothing}
        ${
          credit && kind !== 'external'
            ? html`<p class="klv-media-credit">Fonte: ${credit}</p>`
            : nothing
        }
        <p class="klv-media-actions">
          ${player && opens ? action(source, player.open, 'secondary') : nothing}
          ${!player || opens ? action(source, card.openLabel) : nothing}
        </p>
      </div>
    </div>
  `;
}

export function renderMediaBlock(block: HTMLElement): void {
  if (block.dataset.klvMediaRendered) return;
  const card = readCard(block);
  // Marks the block before drawing, so that a second pass over the page skips it. Attributes
  // changed afterwards have no effect.
  block.dataset.klvMediaRendered = '1';
  block.replaceChildren();
  // The source is also empty when `safeSource` refused the address, as with `javascript:`, and the
  // same message then shows.
  if (!card.source) {
    render(
      html`<div class="klv-media-card">
        <p class="klv-media-missing">Bloco de midia sem <code>data-src</code>.</p>
      </div>`,
      block,
    );
    return;
  }
  block.classList.add('klv-media-block');
  render(card.kind === 'image' || card.kind === 'gif' ? picture(card) : linkOrPlayer(card), block);
}

/**
 * Searches below `root` only; a block that is itself the root goes to `renderMediaBlock`.
 */
function renderMediaBlocks(root: ParentNode = document): void {
  root.querySelectorAll<HTMLElement>(selector).forEach(renderMediaBlock);
}

const service = { openUrl, renderMediaBlocks };

declare global {
  // `var` is needed here: `let` or `const` would not become a property of `globalThis` for the
  // type checker.
  var KLVMediaRuntime: typeof service | undefined;
}

// Draws the blocks that are there when the module runs. Blocks added later need another call,
// which other scripts can make through the service.
renderMediaBlocks();
globalThis.KLVMediaRuntime = service;
