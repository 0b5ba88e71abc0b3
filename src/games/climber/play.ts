// The game on its page: the screens, the display over the world, and the loop.
// It is built into one script that needs nothing from outside its folder.
import { part } from '../../frame/parts.ts';
import { initAudio } from '../synth.ts';
import { draw } from './drawing/frame.ts';
import { startPace } from './pace.ts';
import { openRecords } from './records.ts';
import { sfx, startMusic, stopMusic } from './sound.ts';
import { createWorld } from './spawn.ts';
import { stageOf } from './stages.ts';
import { watchSteering } from './steering.ts';
import { ageEffects, update } from './step.ts';
import { W, type World } from './world.ts';

declare global {
  /** The world of the present run, for whoever tunes or tests the game. */
  var brasmoriaWorld: () => World;
}

const frame = part('gameContainer');
const canvas = part<HTMLCanvasElement>('gameCanvas');
const pen = canvas.getContext('2d', { alpha: false })!;
const records = openRecords();
const gameOverAfter = 420;

let state: 'START' | 'PLAYING' | 'OVER' = 'START';
/**
 * A world exists before the first run, so there is something to paint behind the start screen.
 * `frame` and `canvas` must be set by now, because `sizeSurface` reads them.
 */
let world = createWorld(sizeSurface(), Math.random);
let nextFrame = 0;
const steering = watchSteering(canvas, () => state === 'PLAYING', initAudio);

/**
 * The width is always `W` and the height follows the frame's shape: a frame of 400 by 800 gives 2
 * W. A frame without any size gives NaN, and then the surface is square. Setting the size also
 * wipes the canvas, so a `draw` has to follow.
 */
function sizeSurface(): number {
  canvas.width = W;
  canvas.height = Math.round((W * frame.clientHeight) / frame.clientWidth) || W;
  return canvas.height;
}

function updateRankingPanel(entries: (string | number)[] = records.ranking): void {
  // An empty ranking still shows one line, "1. 0".
  const lines = (entries.length ? entries : [0]).map((entry, place) =>
    Object.assign(document.createElement('li'), { textContent: `${place + 1}. ${entry}` }),
  );
  part('rankingList').replaceChildren(...lines);
}

const swellsUntil: Record<string, number> = {};

function display(id: string, text: string, swell: number, duration: number): void {
  const element = part(id);
  if (element.textContent === text) return;
  element.textContent = text;
  // On the way up the score changes in every frame: one swelling at a time.
  if (world.score === 0 || performance.now() < (swellsUntil[id] ?? 0)) return;
  // Kept by id, so a swelling score doesn't hold back the stage's name.
  swellsUntil[id] = performance.now() + duration;
  element.animate({ transform: [`scale(${swell})`, 'scale(1)'] }, duration);
}

function show(): void {
  draw(pen, world);
  display('score', String(world.score), 1.28, 100);
  display('stageName', stageOf(world.score).name, 1.7, 700);
}

/** Calls `advance` with the steps that are due in each frame, for as long as it answers true. */
function loop(advance: (steps: number) => boolean): void {
  // A fresh pace for each loop, so the time spent hidden or between two loops is never owed as
  // steps.
  const stepsDue = startPace();
  const onFrame = (now: number) => {
    const steps = stepsDue(now);
    // On a fast screen some frames have no step due; they paint nothing and just wait for the
    // next.
    if (!steps || advance(steps)) nextFrame = requestAnimationFrame(onFrame);
  };
  // At most one frame is pending, so a new loop takes the place of the old one.
  cancelAnimationFrame(nextFrame);
  nextFrame = requestAnimationFrame(onFrame);
}

function climb(steps: number): boolean {
  steering.steer(world, steps);
  // Steps that were still due after a death are dropped, so the world stays as it was when the
  // sphere died.
  for (let step = 0; step < steps && !world.deathReason; step++) {
    update(world);
    for (const effect of world.sounds) sfx(effect, world.score);
  }
  show();
  if (world.deathReason) endGame();
  // `endGame` has already started the loop of `settle`. Answering true here would ask for a
  // further frame of the climb as well, and overwrite the number by which the other can be
  // cancelled.
  return !world.deathReason;
}

/** The world stands still; only the sparks of the end fly out and fade. */
function settle(steps: number): boolean {
  for (let step = 0; step < steps; step++) ageEffects(world);
  draw(pen, world);
  return world.particles.length > 0;
}

function resume(): void {
  startMusic(() => world.score);
  loop(climb);
}

function startGame(): void {
  // Browsers let sound start only from a user's action, and this runs within the click.
  initAudio();
  for (const id of ['startScreen', 'gameOverScreen', 'epitaph']) part(id).hidden = true;
  for (const id of ['score', 'stageName', 'rankingBox', 'loreButton']) part(id).hidden = false;
  world = createWorld(sizeSurface(), Math.random);
  state = 'PLAYING';
  // Nothing held down in the last run may steer the new one.
  steering.letGo();
  updateRankingPanel();
  show();
  resume();
}

function endGame(): void {
  const { score } = world;
  // From here on the steering counts as idle, and hiding the page no longer stops or restarts
  // anything.
  state = 'OVER';
  stopMusic();
  part('score').hidden = part('stageName').hidden = true;
  // Enters the score before the record is read below, so a new record is shown at once.
  part('newRecord').hidden = !records.enter(score);
  part('finalScore').textContent = String(score);
  part('finalRecord').textContent = String(records.record);
  updateRankingPanel();
  // Not every page offers this function, and the game doesn't wait for it. A score of 0 isn't
  // passed on.
  if (score > 0) void globalThis._gameSaveScore?.(score);
  loop(settle);
  // The delay in milliseconds leaves the sparks in view before the screen covers them.
  setTimeout(() => {
    part('gameOverScreen').hidden = false;
    part('retryButton').focus();
  }, gameOverAfter);
}

function lore(): void {
  part('epitaph').textContent = `${world.deathReason}. ${stageOf(world.score).epitaph}`;
  part('epitaph').hidden = false;
  part('loreButton').hidden = true;
  // The button just pressed is now hidden, so the focus needs a new place.
  part('retryButton').focus();
}

part('startButton').addEventListener('click', startGame);
part('retryButton').addEventListener('click', startGame);
part('loreButton').addEventListener('click', lore);

window.addEventListener('resize', () => {
  // The run goes on at the new height. The canvas was wiped, and after a run no loop may be left
  // to fill it, hence the `draw`.
  world.H = sizeSurface();
  draw(pen, world);
});

document.addEventListener('visibilitychange', () => {
  if (state !== 'PLAYING') return;
  if (!document.hidden) return resume();
  // Stops the climb while nobody sees it; on return `resume` begins with a new pace and a single
  // step.
  cancelAnimationFrame(nextFrame);
  stopMusic();
  steering.letGo();
});

document.addEventListener('brasmoria-ranking', ({ detail }) => {
  // The records take the scores alone. The names are only shown, until the panel is next filled
  // from `records.ranking`.
  records.replaceRanking(detail.map(({ score }) => score));
  updateRankingPanel(detail.map(({ name, score }) => `${name} ${score}`));
});

// A function and not the world itself, since `startGame` puts a new world in its place.
globalThis.brasmoriaWorld = () => world;
updateRankingPanel();
draw(pen, world);
