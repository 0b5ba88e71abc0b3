/*
 * Sets how this volume's theme, cover effect, quiz and mascot behave, as one value that book.ts
 * passes on to `book`.
 */
import { bookOptions } from '#book/write.ts';

/**
 * `bands` has a single entry starting at 0, so a score of 0 and a full score get the same neutral
 * message. Adding praise for high scores means adding entries with higher starting points.
 */
export const options = bookOptions({
  shell: {
    theme: { on: 'body', plain: 'default', key: 'tch2b1-theme' },
    place: 'none',
    unknownSkill: 'Descrição não disponível.',
  },
  effects: { cover: { burst: 12, every: 1100 } },
  quiz: {
    card: '{quiz}_{place}',
    letter: 'A',
    order: 'dealt',
    marks: { right: '✅', wrong: '❌', other: '' },
    explain: { right: '✅ Correto!', wrong: '❌ Incorreto.', of: 'both' },
    score: '',
    bands: [[0, '🗳️', 'Você acertou {correct} de {total}.', 'Os motivos estão em cada questão.']],
  },
  mascot: { inTurn: true, reacts: {}, box: 'next' },
});
