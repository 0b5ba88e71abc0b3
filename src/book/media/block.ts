// What a media block shows, told from its attributes: its kind, its labels, its player's address.
import { isOn, isWebUrl, resolveUrl } from '../../school/addresses.ts';

export type MediaKind = 'image' | 'gif' | 'audio' | 'video' | 'embed' | 'external';

const endings: [RegExp, MediaKind][] = [
  [/\.(png|jpe?g|webp|svg|avif)$/i, 'image'],
  [/\.gif$/i, 'gif'],
  [/\.(mp3|wav|ogg|m4a)$/i, 'audio'],
  [/\.(mp4|webm|mov|m3u8)$/i, 'video'],
  [/(youtube\.com\/embed|player\.vimeo\.com\/video)\//i, 'embed'],
];

/** A declared kind holds; without one the address decides. */
export function normalizeMediaKind(declared: string | undefined, source: string): string {
  const kind = declared?.trim().toLowerCase();
  return kind || (endings.find(([ending]) => ending.test(source))?.[1] ?? 'external');
}

/** The player of a YouTube video that sets no cookies; empty for every other address. */
export function buildYoutubeEmbed(source: string): string {
  const url = resolveUrl(source, 'https://invalid.example');
  if (!url) return '';
  const onSite = isOn(url.hostname, ['youtube.com', 'youtube-nocookie.com']);
  if (onSite && url.pathname.startsWith('/embed/')) return url.href;
  const id = isOn(url.hostname, ['youtu.be'])
    ? url.pathname.slice(1).trim()
    : onSite && url.searchParams.get('v');
  return id ? `https://www.youtube-nocookie.com/embed/${encodeURIComponent(id)}` : '';
}

export function detectSourceLabel(address: string): string {
  const host = resolveUrl(address, 'https://invalid.example')?.hostname.replace(/^www\./, '');
  if (!host || host === 'invalid.example') return 'Web';
  if (isOn(host, ['youtube.com', 'youtu.be'])) return 'YouTube';
  if (isOn(host, ['drive.google.com'])) return 'Google Drive';
  if (/(^|\.)google\./.test(host)) return 'Google';
  if (host.endsWith('gov.br')) return 'Gov';
  return host.endsWith('org') ? 'Org' : host;
}

/** Pupils read these pages online and offline alike. */
export const stripOnlineLabel = (label: string): string =>
  label
    .replace(/\bonline\b/gi, '')
    .replace(/\s{2,}/g, ' ')
    .replace(/\s+([,.!?;:])/g, '$1')
    .trim();

/** The address as a picture, player or frame may load it; empty when it could run as a script. */
export function safeSource(address: string, page: string, picture = false): string {
  const url = resolveUrl(address, page);
  const drawn = picture && url?.protocol === 'data:' && url.pathname.startsWith('image/');
  const shipped = url !== null && url.protocol === new URL(page).protocol;
  return url && (isWebUrl(url) || shipped || drawn) ? url.href : '';
}
