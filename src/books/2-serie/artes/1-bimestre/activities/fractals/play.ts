/*
 * Draws the chosen fractal on the card's canvas bit by bit, so that the page stays responsive.
 * Choosing a button shows its text and puts a fresh generator in `drawing`; `goOn` then asks for a
 * frame, and `drawOn` runs the generator for a short slice before calling `goOn` again. This goes
 * round until the generator ends or the canvas leaves the view. An unfinished drawing is kept and
 * resumes where it stopped.
 */
import { oneByOne } from '#book/activities/one-by-one.ts';
import { wake } from '#book/activities/wake.ts';
import { night, shapes, type Kind } from './shapes.ts';

/** How long it may draw before the page has its turn. */
const sliceMs = 8;
/**
 * The clock is read once per batch, not per stroke, so a slice can run over by at most one batch.
 */
const strokesAtOnce = 40;

wake('fractals', (card, _record, host) => {
  const canvas = card.querySelector('canvas')!;
  const pen = canvas.getContext('2d')!;
  const buttons = Array.from(card.querySelectorAll<HTMLElement>('[data-kind]'));
  const texts = Array.from(card.querySelectorAll<HTMLElement>('.fractals-texts > p'));
  // The canvas has two pixels for each unit of length, which `start` makes up for by scaling the
  // pen by 2. The shapes reckon in units only.
  const [width, height] = [canvas.width / 2, canvas.height / 2];
  let drawing: Generator | undefined;
  let frame = 0;
  let isSeen = false;

  function drawOn() {
    frame = 0;
    const end = performance.now() + sliceMs;
    while (drawing && performance.now() < end) {
      // A drawing may end in the middle of a batch; `drawing` is then undefined and the remaining
      // turns do nothing.
      for (let stroke = 0; stroke < strokesAtOnce; stroke += 1)
        if (drawing?.next().done) drawing = undefined;
    }
    goOn();
  }

  /** Nothing is drawn that nobody sees. */
  function goOn() {
    // Cancelling first leaves at most one frame waiting, whether `start`, `drawOn` or the watcher
    // called. Otherwise two loops could pull strokes from the same generator.
    cancelAnimationFrame(frame);
    frame = drawing && isSeen ? requestAnimationFrame(drawOn) : 0;
  }

  // Replacing `drawing` drops the earlier generator, even a half-finished one, and the night
  // colour covers what it had drawn.
  function start(chosen: number) {
    pen.setTransform(2, 0, 0, 2, 0, 0);
    pen.fillStyle = night;
    pen.fillRect(0, 0, width, height);
    drawing = shapes[buttons[chosen]!.dataset.kind as Kind](pen, width, height);
    goOn();
  }

  // Buttons and texts share one order: the index of the button chosen also picks the text to show.
  oneByOne(host, buttons, (chosen) => {
    texts.forEach((text, at) => text.classList.toggle('unread', at !== chosen));
    start(chosen);
  });
  host.watch(canvas, (seen) => {
    isSeen = seen;
    goOn();
  });
  // The first drawing is made ready without a press; its strokes wait until the watcher has set
  // `isSeen`.
  start(0);
});
