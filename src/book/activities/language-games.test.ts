/*
 * Checks the rules under the language games on plain values, without a page: judging sentences,
 * filling the word bank, turning memory cards, and choosing and timing speech. The sentence tests
 * share one round, and the memory test plays whole runs of taps.
 */
import { expect, test } from 'vitest';
import { estimateSpeechDuration, pickSpeechVoice } from '../../platform/speech.ts';
import { dealMemory, turnBack, turnCard, type MemoryGame } from './memory/rules.ts';
import { buildBank, explanationsOf, judgeSentence } from './sentence-lab/rules.ts';

const round = { source: 'Hola, soy Ana.', answer: ['Olá,', 'sou', 'a', 'Ana.'] };
const place = (...labels: string[]) => labels.map((label) => ({ label }));

test('a sentence is right only whole, in order and to the letter', () => {
  expect(judgeSentence(round, place('Olá,', 'sou', 'a', 'Ana.')).right).toBe(true);
  expect(judgeSentence(round, place('Olá', 'sou', 'a', 'Ana.'))).toEqual({
    marks: [false, true, true, true],
    right: false,
  });
  // Two right words of four get two true marks, yet the sentence isn't right until it is whole.
  expect(judgeSentence(round, place('Olá,', 'sou'))).toEqual({ marks: [true, true], right: false });
  expect(judgeSentence(round, place('Olá,', 'sou', 'a', 'Ana.', 'não')).marks.at(-1)).toBe(false);
});

test('the bank holds every word once, and a round without explanations explains itself', () => {
  const bank = buildBank({ ...round, distractors: ['tu'] }, () => 0);
  expect(bank.map(({ label }) => label).sort()).toEqual(['Ana.', 'Olá,', 'a', 'sou', 'tu']);
  expect(explanationsOf(round)).toMatchObject([
    { label: 'Estrutura', examples: ['Olá, sou a Ana.'] },
  ]);
  expect(explanationsOf({ ...round, explain: [{}, { label: 'soy' }] })).toMatchObject([
    { label: 'Ponto 1', title: '' },
    { label: 'soy', title: 'soy' },
  ]);
});

test('memory cards match by pair, not by word', () => {
  const deck = [0, 1, 0, 1].map((pair) => ({ pair, label: 'no' }));
  const taps = (game: MemoryGame, ...places: number[]) => places.reduce(turnCard, game);
  // The fixed deck replaces the dealt one, so shuffling can't change the places tapped below.
  const start: MemoryGame = { ...dealMemory([]), deck };

  // The second tap on 0 does nothing, 0 and 1 differ and cost one attempt, and 2 is ignored while
  // two cards lie open.
  const missed = taps(start, 0, 0, 1, 2);
  expect(missed).toMatchObject({ open: [0, 1], matched: [], attempts: 1 });
  const done = taps(turnBack(missed), 0, 2, 0, 1, 3);
  expect(done).toMatchObject({ open: [], matched: [0, 2, 1, 3], attempts: 3 });
});

test.each([
  ['es-ES', ['en-US', 'es-MX', 'es-ES'], 'es-ES'],
  ['es-ES', ['en-US', 'es-MX', 'es'], 'es-MX'],
  ['es-ES', ['en-US', 'es'], 'es'],
  ['es-ES', ['en-US', 'es_MX'], undefined],
])('for %s and the voices %o the page speaks with %s', (language, tags, chosen) => {
  const voices = tags.map((lang) => ({ lang }));
  expect(pickSpeechVoice(voices, language)?.lang).toBe(chosen);
});

test('how long a text takes to say', () => {
  const words = (count: number) => Array(count).fill('uno').join(' ');
  // The figures fit 520 ms a word, held between 1600 and 7000: 3 words would give 1560, 4 give
  // 2080, 14 would give 7280.
  expect([0, 3, 4, 14].map((count) => estimateSpeechDuration(words(count)))).toEqual([
    1600, 1600, 2080, 7000,
  ]);
});
