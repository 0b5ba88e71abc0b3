// The kit's games in this book's words. They are practice: the crown waits for the quizzes only.
import type { Choice } from '#book/activities/choice/record.ts';
import type { Match } from '#book/activities/match/record.ts';
import { choice, match } from '#book/write.ts';

/** Questions, or things to classify: one answer each, then the reason. */
export const ask = (name: string, game: Choice) => choice(name, { crown: false, ...game });

/** It is the pupil's turn in a debate. */
export const turn = (name: string, game: Choice) =>
  ask(name, { words: { right: '✅ Boa estratégia! {why}', wrong: '❌ Cuidado! {why}' }, ...game });

export const fourPairs = (name: string, game: Match) =>
  match(name, {
    instruction: 'Toque em um item da esquerda e depois no seu par.',
    words: {
      score: '',
      found: '{correct}/{total} pares encontrados!',
      right: '{correct}/{total} pares encontrados! 🏆 Perfeito!',
    },
    ...game,
  });
