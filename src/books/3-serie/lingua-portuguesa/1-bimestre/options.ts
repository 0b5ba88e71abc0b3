/*
 * Builds the settings object for one book: its shell, effects, quiz wording and mascot. Two small
 * helpers and a generated table supply fragments that are spread into the quiz section, where
 * general settings come first and entries keyed by quiz name state what differs.
 */
import { bookOptions } from '#book/write.ts';

/**
 * Only the word is filled in here. The braces around place and total have no dollar sign, so they
 * stay in the string as placeholders: counted('Caso') gives 'Caso {place}/{total}'.
 */
const counted = (word: string) => ({ numbering: `${word} {place}/{total}` });
/**
 * Spread into the entries of quizmyth8 and quizgenregame10, where it stands against the empty
 * score of the general quiz settings.
 */
const scored = { score: 'Acertos: {correct}' };

/** The school knows the questions of a topic's own quiz by its number: mcq7_3. */
const ofTopics = Object.fromEntries(
  Array.from({ length: 11 }, (_, at) => at + 1).map((topic) => [
    `qz_c${String(topic).padStart(2, '0')}`,
    { card: `mcq${topic}_{place}` },
  ]),
);

/**
 * The entries under except carry only their differences: quizrepjudge17 changes the numbering and
 * nothing else. The generated topic entries are spread in first, and their keys, qz_c01 to qz_c11,
 * do not collide with the named ones. The number is padded in the key but not in the card, so
 * qz_c07 pairs with mcq7_{place}.
 */
export const options = bookOptions({
  shell: {
    theme: { on: 'body', plain: 'default', key: 'lp3b1-theme' },
    place: 'none',
    unknownSkill: '',
  },
  effects: { cover: { burst: 12, every: 1000 } },
  quiz: {
    ...counted('Questão'),
    card: '{quiz}_q{place}',
    order: 'dealt',
    marks: { right: '✅', wrong: '❌', other: '' },
    explain: { right: '✅ Correto!', wrong: '❌ Incorreto.', of: 'right' },
    score: '',
    bands: [[0, '', 'Acertos: {correct} de {total}', '']],
    except: {
      ...ofTopics,
      // Every reply gets its own comment.
      quizdebate6: { ...counted('Situação'), explain: { right: '✅', wrong: '❌', of: 'chosen' } },
      quizmyth8: { ...counted('Afirmação'), ...scored },
      quizgenregame10: { ...counted('Trecho'), ...scored },
      quizrepjudge17: counted('Caso'),
      quizeditor24: counted('Decisão'),
    },
  },
  mascot: {
    plain: 5000,
    offer: { after: 1200, share: 0.3 },
    anger: { taps: 2, for: 5000 },
    reacts: {},
  },
});
