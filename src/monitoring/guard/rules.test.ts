/*
 * Plays absences on a staged page against `guardReading` and checks which become incidents, which
 * are shown and how they are closed. `guarded` wires the rules to plain lists: rows land in
 * `written` as type and seconds, overlays in `shown`, completions in `closed`. The stage's calls
 * move the time, so a test reads as a timeline and can expect its result at once.
 */
import { expect, test } from 'vitest';
import { stagedPage, type Stage } from '../../../tests/help/staged-page.ts';
import { ledOutEvent } from '../../frame/absence/window.ts';
import { guardReading, type Closing } from './rules.ts';

function guarded(ready = true) {
  const stage = stagedPage();
  const written: string[] = [];
  const shown: string[] = [];
  const closed: Closing[] = [];
  const finalize = guardReading(
    {
      touch: true,
      show: ({ type }) => shown.push(type),
      record({ type, secondsAway }) {
        written.push(`${type} ${secondsAway}`);
        return (closing) => closed.push(closing);
      },
    },
    stage.page,
  );
  // The rules begin to watch at 2200 ms and take a first measure 600 ms later, so at 3000 both are
  // behind. With `ready` false a test starts at 0 and meets that grace itself.
  if (ready) stage.wait(3000);
  return { ...stage, written, shown, closed, finalize };
}

// Several cases sit close to a limit in the rules: 1499 and 1500 around the shortest absence of
// 1500, a blur of 400 under the touch delay of 500, a size held for 700 under the settling time of
// 750.
test.each<[string, (stage: Stage) => unknown, string[]]>([
  ['hidden for a moment', (s) => s.hideFor(1499), []],
  ['hidden', (s) => s.hideFor(1500), ['saida_app 2']],
  ['a flicker of the focus', (s) => s.blurFor(400), []],
  ['a floating window', (s) => s.blurFor(2000), ['janela_flutuante 2']],
  [
    'one absence, told twice',
    (s) => [s.fire('blur'), s.wait(900), s.hideFor(3000), s.fire('focus')],
    ['saida_app 3'],
  ],
  ['a video', (s) => [s.focusOn('iframe'), s.blurFor(60_000)], []],
  ['the picker of a list', (s) => [s.focusOn('select'), s.blurFor(5000)], []],
  ['the keyboard', (s) => [s.focusOn('input'), s.resizeTo('50%'), s.wait(900)], []],
  [
    'a size that passes',
    (s) => [s.resizeTo('50%'), s.wait(700), s.resizeTo(null), s.wait(900)],
    [],
  ],
  [
    'a page kept for the way back',
    (s) => [s.fire('pagehide'), s.hideFor(9000), s.fire('pageshow')],
    [],
  ],
  ['again while the overlay is up', (s) => [s.hideFor(2000), s.hideFor(4000)], ['saida_app 2']],
  [
    'another kind meanwhile',
    (s) => [s.blurFor(600), s.hideFor(2000)],
    ['janela_flutuante 0', 'saida_app 2'],
  ],
])('%s', (_, play, incidents) => {
  const guard = guarded();
  play(guard);
  expect(guard.written).toEqual(incidents);
});

test('what happens while the page settles leaves no trace, but a window that stays small does', () => {
  const guard = guarded(false);
  guard.hideFor(2500);
  guard.resizeTo('50% da largura');
  expect(guard.written).toEqual([]);
  // 2500 + 300 reaches 2800, the moment of the first measure. The resize alone would still need
  // 750 ms to settle.
  guard.wait(300);
  expect(guard.written).toEqual(['split_screen 0']);
});

test('whom the book itself leads out is accused of nothing, but only that once', () => {
  const guard = guarded();
  guard.fire(ledOutEvent);
  guard.hideFor(3000);
  guard.hideFor(2000);
  expect([guard.written, guard.shown]).toEqual([['saida_app 3', 'saida_app 2'], ['saida_app']]);
});

test('a link that opened inside the page excuses no later absence', () => {
  const guard = guarded();
  guard.fire(ledOutEvent);
  guard.wait(15_000);
  guard.hideFor(2000);
  expect(guard.shown).toEqual(['saida_app']);
});

test('the same kind counts again only after a while', () => {
  const guard = guarded();
  // Rounds are 1000 ms apart, counting the 600 ms of blur. The second falls within 1800 ms of the
  // first and is dropped; the third comes 2000 ms after the first and counts, because a dropped
  // one doesn't move the mark.
  for (const pause of [0, 400, 400]) {
    guard.wait(pause);
    guard.blurFor(600);
    guard.finalize('', true);
  }
  expect(guard.written).toHaveLength(2);
});

test('a split screen is one incident, and is over only at full size', () => {
  const guard = guarded();
  for (const share of ['70%', '60%', '40%']) {
    guard.resizeTo(share);
    guard.wait(1000);
    guard.focusOn('input');
  }
  guard.blurFor(2000);
  expect(guard.finalize('mapa', true)).toBe(false);
  guard.resizeTo(null);
  expect(guard.finalize(' mapa ', false)).toBe(true);
  // The incident begins when the first size has settled, at 750 ms, and is closed at 5000: 4250
  // ms, given as 4 seconds. The share is the last one measured.
  expect(guard.closed).toEqual([{ reason: 'mapa', confirmed: false, seconds: 4, metric: '40%' }]);
  expect(guard.written).toHaveLength(1);

  // The full size had no time to settle, so only the successful `finalize` can have made room for
  // a second split screen. Focus leaves the input because a smaller window then passes for the
  // keyboard.
  guard.focusOn('body');
  guard.resizeTo('50%');
  guard.wait(750);
  expect(guard.written).toHaveLength(2);
});
