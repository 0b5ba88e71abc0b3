// What the toys of this book sound like. Their sound goes onto a tape, whose clock is the page's.
import { expect, inject, test } from 'vitest';
import type { Page } from 'playwright-core';
import { button } from '#book/activities/solving.ts';
import { phone, useBrowser, visit } from '#tests/help/browser.ts';
import { schoolUrl } from '#tests/help/own-school.ts';
import type {} from '#tests/help/server.setup.ts';

useBrowser();

/**
 * Long enough for both tests: two parts of 2.2 seconds around the bell, and 17 drum steps of 0.3
 * seconds, which take 5.1.
 */
const seconds = 5.2;

/**
 * Opens the page at one card with a recording context in place of the real one, and returns it
 * with its clock stopped. From then on time passes only when a test runs the clock, so the sounds
 * fall at exact moments.
 */
async function open(card: string): Promise<Page> {
  const page = await visit(
    `/livros/galeria/3-serie/artes/2-bimestre.html#${card}`,
    { ...phone, reducedMotion: 'reduce', baseURL: inject('sampleUrl') || schoolUrl() },
    async (context) => {
      // The clock has to be replaced before the page's scripts run, since they and the tape both
      // read the time from it.
      await context.clock.install();
      // The function runs inside the page and can't see this file's variables, so the length is
      // handed over as an argument.
      await context.addInitScript((length) => {
        class Tape extends OfflineAudioContext {
          begin = performance.now();
          constructor() {
            // One channel at 44,100 samples a second: 5.2 seconds make 229,320 samples.
            super(1, 44_100 * length, 44_100);
            // The page makes its context itself, so the newest one is left in a global where
            // `loudness` can find it.
            Object.assign(globalThis, { tape: this });
          }
          /**
           * An offline context's own time stands at 0 until it is rendered. Code that plans sounds
           * ahead needs a time that moves, so this one follows the page's clock.
           */
          override get currentTime() {
            return (performance.now() - this.begin) / 1000;
          }
          /**
           * An `OfflineAudioContext` has no `close`, unlike the `AudioContext` it stands in for,
           * so a call to it would throw.
           */
          close() {}
        }
        Object.assign(globalThis, { AudioContext: Tape });
      }, seconds);
    },
  );
  await page.locator(`#${card} button`).first().waitFor();
  // The clock can only be paused at a moment still to come, hence the extra second.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  return page;
}

/** The loudest moment of each part of the tape, from 0 to 1, of all that is heard or of a band. */
const loudness = (page: Page, part: number, band: BiquadFilterOptions = { type: 'allpass' }) =>
  page.evaluate(
    async ([length, filter]) => {
      const recorded = globalThis as unknown as { tape: OfflineAudioContext; sound?: AudioBuffer };
      // An offline context can be rendered only once, so the result is kept and later calls for
      // other bands reuse it.
      const buffer = (recorded.sound ??= await recorded.tape.startRendering());
      const player = new OfflineAudioContext(1, buffer.length, buffer.sampleRate);
      const source = new AudioBufferSourceNode(player, { buffer });
      // The kept recording is played through the filter into a second offline context, which
      // leaves the recording itself unchanged for the next band.
      source.connect(new BiquadFilterNode(player, filter)).connect(player.destination);
      source.start();
      const heard = (await player.startRendering()).getChannelData(0);
      const size = Math.round(length * buffer.sampleRate);
      // Only whole parts count: 5.2 seconds in parts of 2.2 give two, and the last 0.8 seconds are
      // left out.
      return Array.from({ length: Math.floor(heard.length / size) }, (_, at) =>
        heard
          .slice(at * size, (at + 1) * size)
          .reduce((most, one) => Math.max(most, Math.abs(one)), 0),
      );
    },
    [part, band] as const,
  );

// `mix` takes one digit per slider, plays the full tape and returns its loudness, so each line
// below is a fresh recording.
test('each sound of the mixer is silent at 0 and heard at the top, and all together fit', async () => {
  const page = await open('mixer-porto');
  const card = page.locator('#mixer-porto');
  const sliders = await card.getByRole('slider').all();
  /** Each slider at its end or, with a 0, at its beginning. */
  async function mix(levels: string, part = 1) {
    for (const [at, slider] of sliders.entries())
      await slider.press(levels[at] === '0' ? 'Home' : 'End');
    await button(card, '▶️ Ativar').tap();
    // These 5.2 seconds pass at once on the page's clock, and whatever is planned within them
    // lands on the tape.
    await page.clock.runFor(1000 * seconds);
    const heard = await loudness(page, part);
    // Without this the next mix would be measured on the recording of this one, because `loudness`
    // prefers the kept sound.
    await page.evaluate(() => Object.assign(globalThis, { sound: undefined }));
    await button(card, '⏸️ Desativar').tap();
    return heard;
  }
  expect(Math.max(...(await mix('0000')))).toBe(0);
  // The least of the five seconds has to pass 0.08, so a sound that falls silent for a whole
  // second fails.
  for (const one of ['1000', '0100', '0010'])
    expect(Math.min(...(await mix(one))), one).toBeGreaterThan(0.08);
  // The bell is first struck after 2.2 seconds.
  const [before, stroke] = await mix('0001', 2.2);
  expect(before).toBe(0);
  // One digit of precision allows a difference of less than 0.05.
  expect(stroke).toBeCloseTo(0.45, 1);
  // Samples beyond 1 would be clipped on a real output, so the sum of all the sounds has to stay
  // below it.
  expect(Math.max(...(await mix('1111')))).toBeLessThan(1);
});

test('each drum sounds on its steps, and what she changes is heard in the next round', async () => {
  const page = await open('drums-goteira');
  const card = page.locator('#drums-goteira');
  await button(card, '▶️ Tocar').tap();
  // The silence of 0.3 seconds and eight steps of 0.3 make 2.7, so the change is tapped just as
  // the first round ends.
  await page.clock.runFor(2700);
  await button(card, 'Balde, tempo 8').tap();
  await page.clock.runFor(2500);
  /** A step lasts 0.3 seconds, and so does the silence before the first. */
  const stepsOf = async (band: BiquadFilterOptions, least: number) =>
    (await loudness(page, 0.3, band)).flatMap((level, at) => (level > least ? [at] : [])).join(' ');
  // Part 0 is the silence, parts 1 to 8 are the first round and 9 to 16 the second. The low drum's
  // 1, 4 and 7 return as 9, 12 and 15, and the added eighth step is heard at 16 but not at 8.
  expect(await stepsOf({ type: 'lowpass', frequency: 300 }, 0.1)).toBe('1 4 7 9 12 15 16');
  expect(await stepsOf({ type: 'highpass', frequency: 8000 }, 0.03)).toBe('1 3 5 7 9 11 13 15');
  expect(Math.max(...(await loudness(page, 1)))).toBeLessThan(1);
});
