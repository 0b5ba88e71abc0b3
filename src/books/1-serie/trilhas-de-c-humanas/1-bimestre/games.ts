// The games that come back from block to block. None of them counts for the crown.
import type { Choice } from '#book/activities/choice/record.ts';
import type { Memory } from '#book/activities/memory/record.ts';
import { choice, memory } from '#book/write.ts';

export const memoryGame = (name: string, game: Memory) =>
  memory(name, {
    instruction: 'Clique em duas cartas para encontrar os pares!',
    crown: false,
    turnBack: 900,
    words: { found: '✅ Par! {found}/{total} pares encontrados.' },
    ...game,
  });

type Run = Omit<Choice, 'bands'> & { ends: readonly [top: string, middle: string, low: string] };

/** Five questions, one after the other, worth 20 points each. */
export const speedQuiz = (name: string, { ends: [top, middle, low], words, ...game }: Run) =>
  choice(name, {
    form: 'steps',
    crown: false,
    mascot: false,
    letters: true,
    pause: 1500,
    bands: [
      [80, '🏆', top],
      [60, '📚', middle],
      [0, '🤔', low],
    ],
    words: {
      label: '{n}/{total}',
      right: '✅ Correto!',
      score: '',
      end: '{percent}/100',
      ...words,
    },
    ...game,
  });

/** A speed quiz of situations, each followed by its reason. */
export const situations = (name: string, game: Run) =>
  speedQuiz(name, {
    letters: false,
    pause: 2000,
    words: { right: '✅ Correto! {why}', wrong: '❌ {why}' },
    ...game,
  });

export const placing = 'Toque em um item e depois na categoria dele. No fim, verifique.';
export const nothingPlaced = '⚠️ Mova pelo menos um item antes de verificar!';
export const pairsMissing = '⚠️ Conecte todos os pares antes de verificar!';
