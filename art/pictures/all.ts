// Every picture file under public/assets/, with its drawing and how it is packed.
import type { Packing, Studio } from '../toolkit/studio.ts';
import type { Picture } from '../toolkit/svg.ts';
import { openBook, pile, sealedBook } from './books.ts';
import { chatWall } from './chat.ts';
import { covers, gamesHall, gamesPanel } from './games.ts';
import { favicon, maskable, medallion, plate } from './icons.ts';
import { firstGrade, secondGrade, thirdGrade } from './journey.ts';
import { profile, stranger, wayIn } from './niches.ts';
import { panels } from './panels.ts';
import { riverSchool, ruralSchool } from './plaques.ts';
import { levelFrames, noticeBoard, podium, rankingBoard } from './ranks.ts';
import { tallHall, wideHall } from './splash.ts';
import { downloadRibbon, noticesOfTheDay, pocketLibrary, recordSheet, winners } from './tour.ts';
import { velmo } from './velmo.ts';
import { notice } from './wizard.ts';
import { firstOfHighSchool, lastOfHighSchool, lastYears } from './voyage.ts';

/**
 * Packing settings and drawing lie side by side in one object, which is why the presets below can
 * be spread into an entry. A quality may be left out, as the frames and the boards do.
 */
export interface Entry extends Packing {
  /**
   * Only a function is kept, so loading this list paints nothing, and `art/overview.ts` can use
   * the names alone. Where an entry calls something, as in `notice('kind')`, that call has to
   * return the drawing function, not a picture.
   */
  draw: (studio: Studio) => Promise<Picture>;
}

/**
 * Shared by the pictures in `avatar-mago`; a change here alters them all.
 */
const wizard = { width: 400, quality: 80 };
/**
 * Also serves the tour pictures and the one for downloading, not just the three from `niches.ts`.
 */
const niche = { width: 480, quality: 80 };
/**
 * Same numbers as `wizard`, but kept apart so that either can change alone. The pile of books has
 * its own, wider setting.
 */
const book = { width: 400, quality: 80 };
/**
 * For the pictures of the school years. The entries under `images/boards/` don't use it: they
 * state their own widths and no quality.
 */
const board = { width: 800, quality: 84 };

/**
 * Keys are paths below `public/assets/`. `art/overview.ts` looks each one up by a part of its name
 * and by its ending, so a new key needs a match in `widths` there, which `images/` and `icons/`
 * give, and an ending listed in `kinds`; without a width the overview fails. The level frames are
 * numbered by their place in `levelFrames`, the first being `frame-nivel-1.webp`, so putting one
 * in the middle renames those after it. The game covers take their file names, endings included,
 * from the keys of `covers`. If a spread repeats a key, the later entry wins.
 */
export const pictures: Record<string, Entry> = {
  'images/1-serie-home.webp': { draw: firstGrade, ...board },
  'images/2-serie-home.webp': { draw: secondGrade, ...board },
  'images/3-serie-home.webp': { draw: thirdGrade, ...board },
  'images/imagens-SRD/8º-9º-ano-web.webp': { draw: lastYears, ...board },
  'images/imagens-SRD/1ª-serie-web.webp': { draw: firstOfHighSchool, ...board },
  'images/imagens-SRD/2ª-3ª-serie-web.webp': { draw: lastOfHighSchool, ...board },
  'images/splash-screen-pc.webp': { draw: wideHall, width: 1920, quality: 68 },
  'images/splash-screen-mobile.jpeg': { draw: tallHall, width: 860, quality: 70 },
  'images/placa.webp': { draw: ruralSchool, width: 1000, quality: 82 },
  'images/imagens-SRD/placa.webp': { draw: riverSchool, width: 1000, quality: 82 },
  'images/login.webp': { draw: wayIn, ...niche },
  'images/perfil.webp': { draw: profile, ...niche },
  'images/forasteiro.webp': { draw: stranger, ...niche },
  'images/tour/painel-de-avisos.webp': { draw: noticesOfTheDay, ...niche },
  'images/tour/ranking-tabela.webp': { draw: winners, ...niche },
  'images/tour/ranking-detalhes.webp': { draw: recordSheet, ...niche },
  'images/mensagem-pra-baixar.webp': { draw: pocketLibrary, ...niche },
  'images/botão-baixar.webp': { draw: downloadRibbon, width: 600, quality: 84 },
  'images/avatar-mago/mago-1.webp': { draw: notice('kind'), ...wizard },
  'images/avatar-mago/mago-3.webp': { draw: notice('wise'), ...wizard },
  'images/avatar-mago/mago-5.webp': { draw: notice('urgent'), ...wizard },
  'images/avatar-mago/mago-7.webp': { draw: notice('merry'), ...wizard },
  'images/livro-azul.webp': { draw: sealedBook, ...book },
  'images/livro-verde.webp': { draw: openBook('guild', 'green-600'), ...book },
  'images/imagens-SRD/livro-verde.webp': { draw: openBook('swallow', '#2a7268'), ...book },
  'images/pilhadelivros.webp': { draw: pile, width: 600, quality: 80 },
  'images/boards/avisos.webp': { draw: noticeBoard, width: 720 },
  'images/boards/ranking.webp': { draw: rankingBoard, width: 800 },
  'images/boards/podio.webp': { draw: podium, width: 600 },
  ...Object.fromEntries(
    levelFrames.map((draw, index) => [
      `images/frames/frame-nivel-${index + 1}.webp`,
      { draw, width: 384 },
    ]),
  ),
  'images/sala-jogos/background.svg': { draw: gamesHall, width: 1200, quality: 55 },
  'images/sala-jogos/painel-sala-de-jogos.png': { draw: gamesPanel, width: 900 },
  ...Object.fromEntries(
    Object.entries(covers).map(([file, draw]) => [
      `images/sala-jogos/capas_jogos/${file}`,
      { draw, width: 400, quality: 74 },
    ]),
  ),
  'icons/icon-192x192.png': { draw: plate, width: 192 },
  'icons/icon-512x512.png': { draw: plate, width: 512 },
  'icons/icon-maskable-512x512.png': { draw: maskable, width: 512 },
  'icons/apple-touch-icon.png': { draw: maskable, width: 180 },
  'icons/favicon-32x32.png': { draw: plate, width: 32, quality: 100 },
  'icons/icon-mago.png': { draw: medallion, width: 320 },
};

/** Drawings that stay drawings, because they are small or a page changes them; by their place. */
export const drawings: Record<string, () => string> = {
  'public/assets/icons/favicon.svg': favicon,
  'public/assets/images/chats/background_chat.svg': chatWall,
  'src/book/mascot/velmo.svg': velmo,
  ...Object.fromEntries(
    Object.entries(panels).map(([id, draw]) => [`src/book/media/presets/${id}.svg`, draw]),
  ),
};
