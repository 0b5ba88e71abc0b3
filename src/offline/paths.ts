// What a path says about its file. The build and the worker go by the same rules.
import { firstText } from '../platform/unchecked.ts';

export const isBook = (path: string): boolean => path.includes('/livros/');
export const isPage = (path: string): boolean => path.endsWith('.html');
export const isAudio = (path: string): boolean => /\/assets\/audio\/|\.mp3$/i.test(path);
export const isFilm = (path: string): boolean => /\/assets\/gif\/|\.(mp4|webm)$/i.test(path);
export const isDeferredRemoteEntry = (path: string): boolean => isAudio(path) || isFilm(path);

/** Scripts, styles, typefaces and drawings: the name holds a hash, so the content never changes. */
export const isBundled = (path: string): boolean => path.includes('/assets/app/');

/** The shell's installation leaves the large pictures to the content download. */
export const isInLightShell = (path: string): boolean =>
  !isBundled(path) &&
  (!path.includes('/assets/images/') ||
    /\/images\/(sala-jogos\/|chats\/|livro-azul|livro-verde|splash-screen-mobile)/.test(path));

const bundledName = String.raw`([^\s"'\x60()<>\\/?#&,]+\.[\w-]{8}\.\w+)`;
const byFolder = new RegExp(`assets/app/${bundledName}`, 'g');
const byFolderOrBeside = new RegExp(`(?:assets/app/|["'\x60(]\\./)${bundledName}`, 'g');

export const canHaveNeeds = (path: string): boolean => /\.(html|js|css)$/.test(path);

/** The bundled files that a page, a script or a style names, also those that it loads only later. */
export function needsOf(path: string, text: string): string[] {
  const found = text.matchAll(isBundled(path) ? byFolderOrBeside : byFolder);
  return [...new Set([...found].map(([, name]) => `./assets/app/${name}`))];
}

/** Each of these letters as it looks when its two UTF-8 bytes are read as Latin-1. */
const MOJIBAKE_FIXES = [...'ãáàâêéíóôõúçºª'].map(
  (letter) => [String.fromCharCode(...new TextEncoder().encode(letter)), letter] as const,
);

export const normalizeManifestPath = (path: unknown): string =>
  MOJIBAKE_FIXES.reduce(
    (text, [pair, letter]) => text.replaceAll(pair, letter),
    firstText(path).trim(),
  );

/** The one name under which a file is kept: escaped, from the root, a folder as its index page. */
export function sitePath(path: string): string {
  const { pathname } = new URL(path, 'https://site/');
  return pathname.replace(/^\/+/, '/').replace(/\/$/, '/index.html');
}
