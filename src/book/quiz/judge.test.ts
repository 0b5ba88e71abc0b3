import { expect, test } from 'vitest';
import { bookOptions } from '../defaults.ts';
import { quizItems } from './bank.ts';
import { explain, judge, resultOf } from './judge.ts';
import { recordForm } from './records.ts';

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

const bands = [
  { from: 90, emoji: '🏆', text: '{correct}/{total} corretas!', sub: '' },
  { from: 70, emoji: '😄', text: '{correct}/{total} corretas!', sub: '' },
  { from: 50, emoji: '📚', text: '{correct}/{total} corretas.', sub: '' },
  { from: 0, emoji: '🤔', text: '{correct}/{total} corretas.', sub: '' },
];

test.each([
  [5, 5, '🏆', '5/5 corretas!'],
  [4, 5, '😄', '4/5 corretas!'],
  [3, 5, '📚', '3/5 corretas.'],
  [2, 5, '🤔', '2/5 corretas.'],
  [9, 10, '🏆', '9/10 corretas!'],
  [7, 10, '😄', '7/10 corretas!'],
  [5, 10, '📚', '5/10 corretas.'],
])('%i of %i is worth %s', (correct, total, emoji, text) => {
  expect(resultOf({ correct, answered: total, total }, bands)).toMatchObject({
    emoji,
    text,
  });
});

test('each book explains in its own way', () => {
  const answer = judge(item!, 1);
  expect(answer.right).toBe(false);
  expect(explain(item!, answer, { right: '✅', wrong: '❌', of: 'chosen' })).toEqual({
    lead: '❌',
    text: 'Não é isso. Lá cresceu o balé.',
    all: [],
  });
  const byLetters = explain(item!, answer, {
    right: '✅ Correto!',
    wrong: '❌ Errado.',
    of: 'right',
    letters: { chosen: 'Você marcou', right: 'A resposta certa é' },
    all: { right: '✅', other: '○' },
  });
  expect(byLetters.lead).toBe('❌ Errado. Você marcou B. A resposta certa é D.');
  expect(byLetters.text).toBe('Correto! Lá Téspis saiu do coro.');
  expect(byLetters.all.map(({ lead }) => lead)).toEqual(['○ A)', '○ B)', '○ C)', '✅ D)', '○ E)']);
  expect(
    explain(item!, answer, { ...bookOptions().quiz.explain, all: { right: '', other: '' } }).all[4]!
      .lead,
  ).toBe('E)');
});

test.each(['option', 'card', 'block', 'full'] as const)(
  'an answer kept as "%s" is read back',
  (name) => {
    const form = recordForm(name)!;
    const kept = form.write(judge(item!, 2), item!) as Record<string, unknown>;
    expect(form.read(kept)).toMatchObject({ chosen: 2, right: false });
  },
);
