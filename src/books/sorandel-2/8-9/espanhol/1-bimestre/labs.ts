// The sentence labs. In the first four topics the first play has chips and words of its own.
import type { LanguageRound, SentenceLab } from '#book/activities/sentence-lab/record.ts';
import { sentenceLab } from '#book/write.ts';
import { lab as courseLab } from '../course.ts';

/** The course's lab. This book's grammar can be read before the answer. */
export function lab(name: string, ...rounds: LanguageRound[]) {
  // The cast gives the course's lab the type that `sentenceLab` returns, which lets it be spread
  // here and lets `chipLab` read `words` and `bands` from it. It checks nothing at run time.
  const builder = courseLab(name, ...rounds) as ReturnType<typeof sentenceLab>;
  // `explainsFirst` comes after the spread so that it wins over a value the course's lab may
  // already carry.
  return sentenceLab(name, { ...builder, explainsFirst: true });
}

/**
 * Texts shared by the four first plays. `wrong` and `expected` are left out because each topic
 * adds its own. The braces in `praise`, `score` and `combo` sit in ordinary quoted strings, so
 * JavaScript leaves them as literal placeholders.
 */
const words = {
  round: 'Frase',
  listen: '🔊 Ouvir em espanhol',
  answer: '📝 Sua tradução:',
  empty: 'Clique nas palavras abaixo...',
  bank: '🔤 Palavras disponíveis:',
  verify: '✅ Verificar',
  clear: '🗑️ Limpar',
  explain: '💡 Explicação gramatical',
  open: '⚠️ Monte a frase antes de verificar!',
  right: '✅ Perfeito!',
  praise: '"{translation}"',
  next: '➡️ Próxima frase',
  last: '➡️ Próxima frase',
  score: '**{score}/{total}**',
  combo: '✅ {correct}',
};

/**
 * Only the messages differ between topics, passed from best result to worst. The numbers are fixed
 * here in descending order, so changing one changes all four topics.
 */
const bands = (good: string, fair: string, low: string): SentenceLab['bands'] => [
  [83, '', good],
  [50, '', fair],
  [0, '', low],
];

const prompt = 'Monte a tradução em português';

/**
 * The keys double as the names `chipLab` accepts, through `keyof typeof`, so a new topic needs an
 * entry here first. Within an entry, texts placed after `...words` replace the shared ones: t3
 * ends up with “💡 Explicação” for `explain`, while t2 keeps “💡 Explicação gramatical”.
 */
const firstPlays = {
  t1: {
    prompt: 'Monte a tradução em português abaixo',
    words: {
      ...words,
      empty: 'Clique nas palavras abaixo para montar a frase...',
      open: '⚠️ Monte a frase clicando nas palavras acima antes de verificar!',
      wrong: '❌ Ainda não.',
      expected: 'A tradução correta é:',
    },
    bands: bands(
      '¡Excelente! Você dominou as frases desta rodada!',
      '¡Bien! Continue praticando para melhorar!',
      'Revise as frases e tente novamente. Você consegue!',
    ),
  },
  t2: {
    prompt,
    words: { ...words, wrong: '❌ Quase!', expected: 'A tradução correta é:' },
    bands: bands('¡Excelente!', '¡Bien! Continue!', 'Revise e tente de novo!'),
  },
  t3: {
    prompt,
    words: {
      ...words,
      explain: '💡 Explicação',
      wrong: '❌ Quase!',
      expected: 'Tradução correta:',
    },
    bands: bands(
      '¡Excelente! Você dominou as frases!',
      '¡Bien! Pratique mais!',
      'Revise e tente novamente!',
    ),
  },
  t4: {
    prompt,
    words: { ...words, wrong: '❌ Tradução correta:', expected: '' },
    bands: bands('¡Excelente!', '¡Bien! Continue!', 'Revise e tente!'),
  },
};

/**
 * Builds a lab whose first play uses the topic's entry in `firstPlays`, while the course's own
 * texts are kept for `again`. It goes through `lab`, so `explainsFirst` is set here too.
 */
export function chipLab(name: keyof typeof firstPlays, ...rounds: LanguageRound[]) {
  const builder = lab(name, ...rounds);
  // Taken from `builder` because the spread of `firstPlays[name]` below covers both fields;
  // without this the course's words and bands would not reach the result.
  const again = { words: builder.words, bands: builder.bands };
  // Later spreads win, so `prompt`, `words` and `bands` come from the topic and the remaining
  // fields from `builder`. The merge is shallow: `words` is replaced whole, which is why each
  // entry has to spread the full shared set and not list just its differences.
  return sentenceLab(name, { ...builder, ...firstPlays[name], again });
}
