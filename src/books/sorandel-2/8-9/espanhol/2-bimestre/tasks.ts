// The forms that this book gives to its memory boards, its games and its written tasks.
import type { Activity } from '#book/activities/activity.ts';
import type { Choice } from '#book/activities/choice/record.ts';
import type { Reading } from '#book/reading/blocks.ts';
import { choice, heading, list, type OpenQuestion } from '#book/write.ts';
import { pairs } from '../course.ts';

export const board = (
  topic: number,
  symbol: string,
  words: Readonly<Record<string, string>>,
): Activity =>
  pairs(
    `t${topic}`,
    {
      symbol,
      turnBack: 1000,
      words: {
        pairs: 'Pares: {found}/{total}',
        attempts: 'Tentativas: {attempts}',
        done: topic <= 5 ? '🏆 Parabéns! Todos os pares!' : '🏆 Parabéns!',
      },
    },
    words,
  );

/** One item at a time, counted under `label`. One miss still wins the cup, two the medal. */
export function game(name: string, label: string, record: Choice): Activity {
  const total = record.items.length;
  const share = (misses: number) => Math.floor((100 * (total - misses)) / total);
  return choice(name, {
    form: 'steps',
    crown: false,
    bands: [
      [share(1), '🏆'],
      [share(2), '🥇'],
      [0, '📚'],
    ],
    ...record,
    words: { label: label && `${label} {n} de {total}`, wrong: '❌ Não. {why}', ...record.words },
  });
}

/** Its guidance opens with the hint, then a list under a heading, then whatever else helps. */
export const essay = (
  title: string,
  ask: string,
  expects: string,
  hint: string,
  [lead, ...points]: readonly [lead: string, ...points: string[]],
  ...more: Reading
): OpenQuestion => ({
  title,
  ask,
  expects,
  hint,
  guide: [heading(lead), list(...points), ...more],
});

export const mustHave = 'O que seu texto precisa ter:';
