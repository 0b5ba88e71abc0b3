// The widgets that a book has for itself are played from their samples; a new one needs no test of its own.
import { expect, inject, test } from 'vitest';
import { foldersOf } from '../../src/book/book.ts';
import { galleries, loadGallery } from '../../src/book/gallery.ts';
import { activitiesIn } from '../../src/book/walk.ts';
import { chosenBook } from '../../tools/one-book.ts';
import { byKeyboard, byTouch, playActivity } from '../help/activities.ts';
import { desktop, phone, useBrowser, visit } from '../help/browser.ts';
import { schoolUrl } from '../help/own-school.ts';

useBrowser();

/**
 * With a chosen book the list shrinks to that one; otherwise every address stays.
 */
const books = galleries.filter((address) => (chosenBook ? address === chosenBook : address));

test.for(books)(
  '%s: its widgets are played by touch, by keyboard and with wrong moves',
  async (address) => {
    const gallery = await loadGallery(address);
    // Two passes with different aims: touch on a phone without a mistake, then the keyboard on a
    // desktop with wrong moves, which a widget must survive and still be finished.
    for (const [device, how] of [
      [phone, { press: byTouch, slip: false }],
      [desktop, { press: byKeyboard, slip: true }],
    ] as const) {
      const page = await visit(`/livros/${gallery.address}.html`, {
        ...device,
        reducedMotion: 'reduce',
        baseURL: inject('sampleUrl') || schoolUrl(),
      });
      // All the widgets are played on one page, one after another, so each also has to work after
      // its neighbours have been used.
      for (const widget of activitiesIn(gallery)) {
        const card = await playActivity(page, widget, { ...how, folders: foldersOf(gallery) });
        // Full marks are expected only from the pass without misses; the other one proves no more
        // than that the widget can be finished.
        if (!how.slip) {
          const { klvActivityScore, klvActivityTotal } = await card.evaluate(({ dataset }) => ({
            ...dataset,
          }));
          expect(klvActivityScore, `${widget.name}, without a miss`).toBe(klvActivityTotal);
        }
      }
    }
  },
);
