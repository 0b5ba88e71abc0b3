import { castle } from '../props/castle.ts';
import { glow, cloud, ridge, cypress, leafy, grass } from '../props/nature.ts';
import { traveller } from '../props/people.ts';
import { framed, shield, gilded, ribbon } from '../props/boards.ts';
import { moved, linear, chance } from '../toolkit/svg.ts';
import type { Studio } from '../toolkit/studio.ts';
const W = 800,
  H = 400;
function dawn() {
  const all = { width: W, foot: H + 20 };
  let b = `<rect width="${W}" height="${H}" fill="${linear(90, '#23365f 0%', '#5f568a 28%', '#d98062 55%', '#ffd08a 76%')}"/>`;
  b += glow(300, 235, 360, 'torch-400');
  b +=
    cloud(540, 78, 280, '#ffb98a', '#9a6a8c', 3) +
    cloud(720, 136, 220, '#ffc89a', '#b87a88', 5) +
    cloud(400, 128, 150, '#ffe0b0', '#dd937a', 8);
  b += ridge({ ...all, y: 248, swing: 14, seed: 4 }, linear(90, '#a8728a', '#eab184 40%'));
  b += ridge(
    { ...all, y: 268, swing: 10, seed: 14, step: 45 },
    linear(90, '#8f7a80', '#c99a78 40%'),
  );
  b += moved(
    592,
    262,
    castle({
      light: '#e3a684',
      shade: '#76547a',
      roof: '#b04a3e',
      roofShade: '#5d2f4a',
      window: '#fff0b8',
    }),
    0.98,
  );
  b += `<path d="M430 300Q520 250 600 252T770 290L820 310V400H400Z" fill="${linear(90, '#a59a5c', '#5d7a48 50%')}"/>`;
  b += ridge(
    { ...all, y: 304, swing: 9, seed: 9, step: 90 },
    linear(90, '#93a058 0%', '#3f7048 35%', '#1f452f 90%'),
  );
  const c = chance(12);
  for (let i = 0; i < 13; i++) {
    const x = c(300, 800);
    if (Math.abs(x - 590) < 46) continue;
    b += (i % 3 ? cypress : leafy)(x, 304 + c(-6, 14), c(26, 50), '#2a553a', '#a3ad62');
  }
  b += `<path d="M594 258C598 275 632 282 618 300S500 322 530 345S700 372 690 410H480C480 380 410 362 452 335S582 312 588 296S584 275 587 258Z" fill="${linear(90, '#ffe6ac', '#eab678 40%', '#a8703f')}"/>`;
  b += `<path d="M-20 350Q220 320 400 366T620 405L-20 420Z" fill="${linear(90, '#4a7a42', '#132a1b 70%')}"/>`;
  b += `<path d="M560 410Q700 352 820 356V410Z" fill="${linear(90, '#55803f', '#10261a 70%')}"/>`;
  b +=
    grass({ x: 560, y: 400 }, { x: 800, y: 366 }, 70, 30, '#1b3b26', '#b5b860', 3) +
    grass({ x: 250, y: 352 }, { x: 600, y: 402 }, 70, 26, '#1b3b26', '#b5b860', 5);
  b += moved(700, 384, traveller('green-600'), 0.92);
  b += grass({ x: 640, y: 402 }, { x: 780, y: 392 }, 36, 22, '#12291b', '#8fa050', 8);
  return { width: W, height: H, body: b };
}
export const firstGrade = async (s: Studio) => {
  const scene = await s.brush(dawn());
  const b =
    framed({ x: 36, y: 34, width: 744, height: 330 }, scene) +
    shield(
      172,
      6,
      290,
      'green-600',
      gilded('1', -28, 226, { size: 250, depth: 4.5 }) +
        gilded('ª', 72, 150, { size: 120, family: 'IM Fell English', depth: 2.6 }),
    ) +
    ribbon(172, 318, 210, 'wax-500', 'SÉRIE', 44);
  return { width: W, height: H, body: b };
};
