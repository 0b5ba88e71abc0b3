// Keeps the page covered until its first pictures are there, but never for long.
import { getLibraryContext, getVisibleGroups } from '../../people/library-context.ts';
import { pause } from '../../platform/pause.ts';
import { bundleMode, isNativeLike } from '../../platform/shell.ts';
import { local } from '../../platform/store.ts';
import { getLandingPlaqueSrc } from '../artwork.ts';
import { isKnownHere } from './known.ts';

export const messages = [
  'Abrindo os Pergaminhos Sagrados…',
  'Acendendo as Tochas do Acervo…',
  'Invocando os Escribas Medievais…',
  'Preparando o Scriptorium…',
  'Carregando os Tomos Antigos…',
  'Consultando os Arquivos da Guilda…',
] as const;

const images = 'assets/images';

/** The shell shows its first page sooner; the rest comes with the content download. */
const picturesInShell = ['livro-azul.webp', 'livro-verde.webp', 'splash-screen-mobile.jpeg'].map(
  (file) => `${images}/${file}`,
);

/** What this reader's first screens show: her school's pictures, in the shape of her screen. */
function pictures(returning: boolean): string[] {
  const wide = matchMedia('(min-aspect-ratio: 1/1)').matches;
  const hall = `${images}/splash-screen-${wide ? 'pc.webp' : 'mobile.jpeg'}`;
  if (!isKnownHere()) return [hall, `${images}/perfil.webp`];
  if (returning) return [hall, window.IMG_VERDE, window.IMG_AZUL];
  return [
    hall,
    getLandingPlaqueSrc(getLibraryContext().schoolSlug),
    ...getVisibleGroups().map(({ image }) => image),
    `${images}/pilhadelivros.webp`,
  ];
}

const longest = 5000;
const cachedKey = 'klv-cache-complete';

/** Counts as done when the picture has failed, too. */
const load = (file: string) =>
  new Promise<void>((resolve) => {
    const picture = new Image();
    picture.onload = picture.onerror = () => resolve();
    picture.src = file;
  });

/** Resolves when every picture is there; `longest` after the start at the latest. */
export async function runLoadingScreen(): Promise<void> {
  const screen = document.getElementById('screen-loading');
  const bar = document.getElementById('loading-bar');
  if (!screen || !bar) return;

  const native = isNativeLike();
  if (native && bundleMode() === 'full') {
    local.writeText(cachedKey, '1');
    local.writeText('klv-deferred-cache-complete', '1');
  }
  const cached = local.readText(cachedKey) === '1';
  const lite = document.documentElement.classList.contains('lite');
  // On the way back from a book every moment counts, also those before this script ran.
  const returning = cached && location.search.includes('klv-return-group=');
  const minimum = pause((lite || cached ? 700 : 2000) - (returning ? performance.now() : 0));
  const still = lite || matchMedia('(prefers-reduced-motion: reduce)').matches;
  if (!still && !returning && (cached || hasFastNetwork())) playFilm();
  const endMessages = rotateMessages(document.getElementById('loading-msg'));

  const files = native && !cached ? picturesInShell : pictures(returning);
  let done = 0;
  const all = files.map(async (file) => {
    await load(file);
    done += 1;
    bar.style.width = `${8 + (80 * done) / files.length}%`;
  });
  await Promise.race([Promise.all(all), pause(longest)]);
  bar.style.width = '100%';
  await minimum;
  await pause(150);
  endMessages();
  screen.classList.add('fade-out');
  setTimeout(() => screen.remove(), 820);
}

/** The film must not take the road from the pictures. */
function hasFastNetwork(): boolean {
  const { connection } = navigator as Navigator & { connection?: { downlink?: number } };
  return (connection?.downlink ?? 0) >= 5;
}

function playFilm(): void {
  const film = document.getElementById('loading-video') as HTMLVideoElement | null;
  film?.addEventListener('playing', () => {
    film.classList.add('is-ready');
    film.parentElement!.classList.add('with-film');
  });
  film?.play().catch(() => {
    // The crest stays.
  });
}

function rotateMessages(line: HTMLElement | null): () => void {
  let shown = 0;
  const timer = setInterval(async () => {
    if (!line) return;
    line.style.opacity = '0';
    await pause(300);
    shown = (shown + 1) % messages.length;
    line.textContent = messages[shown]!;
    line.style.opacity = '1';
  }, 950);
  return () => clearInterval(timer);
}
