/*
 * Follows one question from its written form through judging and explaining to the entry kept on
 * the device, with the real option families where they matter. All tests but the one on bands
 * share a single printed item and only read it, so they can run in any order.
 */
import { expect, test } from 'vitest';
import { quizItems } from './bank.ts';
import { explainedQuiz, plainQuiz } from './families.ts';
import { bannerOf, explain, judge } from './judge.ts';
import { readKept, writeKept } from './kept.ts';

/**
 * Key D is position 3: three wrong options come before the right one and Recife after it.
 */
const [item] = quizItems(
  {
    key: 'D',
    questions: [
      {
        q: 'Onde nasceu o ator?',
        right: ['Atenas', 'Lá Téspis saiu do coro.'],
        wrong: [
          ['Roma', 'Veio depois.'],
          ['Paris', 'Lá cresceu o balé.'],
          ['Veneza', 'Fez máscaras.'],
          ['Recife', 'É mais nova.'],
        ],
      },
    ],
  },
  { right: 'Correto!', wrong: 'Não é isso.' },
);

test('the key places the right option, and every option keeps its own reason', () => {
  // `toEqual` passes over undefined fields, so the absent `text` and `accepted` needn't be named.
  expect(item).toEqual({
    q: 'Onde nasceu o ator?',
    opts: ['Roma', 'Paris', 'Veneza', 'Atenas', 'Recife'],
    correct: 3,
    exps: [
      'Não é isso. Veio depois.',
      'Não é isso. Lá cresceu o balé.',
      'Não é isso. Fez máscaras.',
      'Correto! Lá Téspis saiu do coro.',
      'Não é isso. É mais nova.',
    ],
  });
});

// Band limits are inclusive: 9 of 10 is exactly 90 and gets the trophy, while 4 of 5 is 80 and
// falls to the band from 70.
test.each([
  [5, 5, '🏆', '5/5 corretas!'],
  [4, 5, '😄', '4/5 corretas!'],
  [3, 5, '📚', '3/5 corretas.'],
  [2, 5, '🤔', '2/5 corretas.'],
  [9, 10, '🏆', '9/10 corretas!'],
  [7, 10, '😄', '7/10 corretas!'],
  [5, 10, '📚', '5/10 corretas.'],
])('%i of %i is worth %s', (correct, total, emoji, text) => {
  expect(bannerOf({ correct, total }, plainQuiz)).toMatchObject({
    emoji,
    text,
  });
});

test('each book explains in its own way', () => {
  // Position 1 is Paris, letter B: a miss.
  const answer = judge(item!, 1);
  expect(answer.right).toBe(false);
  expect(explain(item!, answer, { right: '✅', wrong: '❌', of: 'chosen' })).toEqual({
    lead: '❌',
    text: 'Não é isso. Lá cresceu o balé.',
    all: [],
  });
  const byLetters = explain(item!, answer, explainedQuiz.explain);
  expect(byLetters.lead).toBe('❌ Errado. Você marcou B. A resposta certa era D.');
  // The reason is kept as "Correto! Lá Téspis…", but its opening repeats the first word of the
  // right verdict and is dropped.
  expect(byLetters.text).toBe('Lá Téspis saiu do coro.');
  // With 'none' the reason is looked up at -1, which gives an empty text.
  const named = { right: '', wrong: 'A melhor resposta é “{answer}”.', of: 'none' } as const;
  expect(explain(item!, answer, named, 'Atenas')).toEqual({
    lead: 'A melhor resposta é “Atenas”.',
    text: '',
    all: [],
  });
  // `rightText` keeps its "Correto!", because only `text` loses an echo.
  expect(explain(item!, answer, { right: '✅', wrong: '❌', of: 'both' })).toMatchObject({
    text: 'Não é isso. Lá cresceu o balé.',
    rightText: 'Correto! Lá Téspis saiu do coro.',
  });
  expect(byLetters.all.map(({ lead }) => lead)).toEqual([
    '❌ A)',
    '❌ B)',
    '❌ C)',
    '✅ D)',
    '❌ E)',
  ]);
  // An empty mark must not leave a space before the letter.
  expect(
    explain(item!, answer, { ...explainedQuiz.explain, all: { right: '', other: '' } }).all[4]!
      .lead,
  ).toBe('E)');
});

test('an answer is kept under the book’s own names, and only its position is read back', () => {
  // The item's `correct` is the number 3 and the verdict is `right`; the usual field named
  // `correct` holds the verdict, hence false below.
  const values = { ...item!, ...judge(item!, 2), text: 'Veneza', said: 'Fez máscaras.', now: 1 };
  const { kept } = plainQuiz;
  const entry = writeKept(kept, null, 0, values);
  expect(entry).toEqual({ optIndex: 2, correct: false, feedback: 'Fez máscaras.' });
  expect(readKept(kept, entry, 0)).toBe(2);
  // None has a number under `optIndex`. The last one fails because `chosen` is what a field holds,
  // not the usual field's name.
  for (const stored of [null, 'done', {}, { chosen: 2 }])
    expect(readKept(kept, stored, 0)).toBeUndefined();
});

test('a whole quiz can lie in one entry', () => {
  const form = {
    entry: 'q',
    fields: { selected: 'chosen' },
    together: true,
  } as const;
  const values = { ...item!, ...judge(item!, 2), text: '', said: '', now: 1 };
  const entry = writeKept(form, { 0: { selected: 4 } }, 3, values);
  // Question 0's answer must survive the writing of question 3's; question 1 has none and reads as
  // undefined.
  expect(entry).toEqual({ 0: { selected: 4 }, 3: { selected: 2 } });
  expect([0, 1, 3].map((index) => readKept(form, entry, index))).toEqual([4, undefined, 2]);
});
