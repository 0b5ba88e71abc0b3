/*
 * Checks the texts of a spoken word from the written form to the popup: its markup, the lines of
 * help, the place on the screen and the choice of a recording.
 */
import { expect, test } from 'vitest';
import { inline, plain } from '../reading/inline.ts';
import { helpLines, placePopup, recordingIn } from './rules.ts';

test('a spoken word carries its texts whole, and as text', () => {
  // Stars become markup in the visible word but are dropped from the attributes, where quotes and
  // brackets are escaped.
  const written = 'Diga [[muy **alto**|"Muito" *alto* <b>]].';
  expect(inline(written)).toContain(
    'data-esp="muy alto" data-pt="&quot;Muito&quot; alto &lt;b&gt;">muy <strong>alto</strong></span>',
  );
  expect(plain(written)).toBe('Diga muy alto.');
});

// Only the first dash cuts. A full stop before a small letter ends no sentence, as in "séc.
// passado", and a fourth sentence is left out.
test.each([
  ['', []],
  ['sur — Sul. Oposto de norte — ou quase.', ['Sul.', 'Oposto de norte — ou quase.']],
  ['Um. Dois. Três. Quatro.', ['Um.', 'Dois.', 'Três.']],
  ['Do séc. passado.', ['Do séc. passado.']],
])('the help "%s"', (help, lines) => expect(helpLines(help)).toEqual(lines));

// The first word would put the popup at -145, so the margin of 8 holds. The second is held at 400
// - 320 - 8 = 72, and since 720 + 12 + 120 passes the limit of 720, it goes above: 700 - 12 - 120
// = 568.
test.each([
  [
    { left: 0, right: 30, top: 100, bottom: 120 },
    { left: 8, top: 132 },
  ],
  [
    { left: 360, right: 400, top: 700, bottom: 720 },
    { left: 72, top: 568 },
  ],
])('the popup stays on the screen and off its word', (word, place) => {
  expect(placePopup(word, { width: 320, height: 120 }, { width: 400, height: 800 })).toEqual(place);
});

test('of a word’s recordings the first entry’s American one is played', () => {
  const [british, american] = ['//voz.example/word-uk.mp3', 'https://voz.example/word-us.mp3'];
  const entry = (...audio: string[]) => ({
    phonetics: audio.map((address) => ({ audio: address })),
  });
  expect(recordingIn([{}, entry('', british, american), entry(american)])).toBe(american);
  // The order of entries goes before the accent: a British recording in the first wins over an
  // American one in the second.
  expect(recordingIn([entry(british), entry(american)])).toBe(`https:${british}`);
  expect(recordingIn([entry('')])).toBeUndefined();
});
