/*
 * Sets how the book's page, quizzes and mascot behave, starting from the shared quiz family and
 * changing just what this book needs. The general quiz settings serve the ten-question quizzes,
 * while the except table gives the one-question minis their own explanation style and their own
 * names for kept answers. Both kinds share one field map, so their records have the same shape.
 * The mascot part sets the timing and the answers for the gossip whose text lives with the
 * mascot's phrases.
 */
import { explainedQuiz } from '#book/quiz/families.ts';
import { bookOptions, numbered } from '#book/write.ts';

/**
 * Names on the left are those used in a kept answer, and those on the right say which value fills
 * each one, so optIndex takes the chosen option. Answers already kept use the left-hand names, so
 * renaming one would leave old and new records with different shapes. The const assertion keeps
 * each value as an exact literal such as 'chosen'; without it the type would widen to string and
 * could no longer be matched against a fixed set of words. The minis' entry pattern uses {quiz}
 * where the general one uses {number}, which keeps a mini's first answer apart from the first
 * answer of the large quiz in the same topic.
 */
const fields = {
  optIndex: 'chosen',
  isCorrect: 'right',
  feedbackText: 'said',
  timestamp: 'now',
} as const;

/** The single question inside each topic: one reason is enough. */
const mini = {
  explain: { right: '✅', wrong: '❌', of: 'right' },
  kept: { entry: 'mc-{quiz}-{index}', fields },
} as const;

/**
 * In explain, the spread comes before wrong, and that order matters: put after it, the family's
 * own wrong text would replace this one. The bands run downward from 100 and end at 0, so every
 * score finds a row: 7 right out of 10 is 70 percent, below 80 and above 60, which gives the 60
 * message. The except table is built from the fifteen topic numbers, with one key per mini quiz,
 * and every key points to the same mini object. Those keys must match the ids given in the topics,
 * such as mini-s15, or a mini falls back to the general settings.
 */
export const options = bookOptions({
  shell: {
    theme: { on: 'body', plain: 'default', key: 'lp3b2-theme' },
    essays: { title: '💡 Explicação Didática' },
    unknownSkill: '',
  },
  effects: { cover: { burst: 12, every: 1100 } },
  quiz: {
    title: '📊 Quiz Interativo · {label}',
    explain: {
      ...explainedQuiz.explain,
      wrong: '❌ Errado. Voce marcou {chosen}. A resposta certa era {right}.',
    },
    score: 'Acertos: {correct} / {total}',
    bands: [
      [100, '🏆', 'Nota 10! Incrivel!', 'Prof. Velmo esta orgulhoso de voce!'],
      [80, '🎉', 'Muito bem! {correct}/{total} corretas!', 'Quase perfeito! Revise as que errou.'],
      [60, '📚', '{correct}/{total} corretas!', 'Bom esforco! Releia o conteudo.'],
      [40, '🤔', '{correct}/{total} corretas.', 'Prof. Velmo acredita em voce. Releia o topico!'],
      [0, '😅', '{correct}/{total}...', 'Volte ao conteudo! Voce consegue melhorar!'],
    ],
    kept: { entry: 'mc-s{number}-{index}', fields },
    except: Object.fromEntries(Object.values(numbered('s', 15)).map((n) => [`mini-s${n}`, mini])),
  },
  mascot: {
    welcome: { after: 1800 },
    plain: 9000,
    offer: { after: 1200, for: 9000, share: 0.4, answers: ['🤫 Sim!', '🙄 Nao'] },
    anger: { taps: 7, within: 60_000 },
    reacts: { sharp: true },
    saysResult: true,
  },
});
