// What the ten topics of this book share: the forms of its cards, its games and its written tasks.
import type { ChoiceWords } from '#book/activities/choice/record.ts';
import type { Bands } from '#book/activities/closing.ts';
import type { MemoryBoard } from '#book/activities/memory/record.ts';
import type { LanguageRound } from '#book/activities/sentence-lab/record.ts';
import {
  callout,
  choice,
  memory,
  order,
  reveal,
  sentenceLab,
  trueFalse,
  type OpenQuestion,
} from '#book/write.ts';

const voiceLang = 'en-US';

const allFound = [
  '🏆 Parabéns! Você descobriu todas as {total} palavras!',
  '🏆 Todos os termos do Tópico 2 descobertos!',
  '🏆 Todos os termos do Tópico 3 descobertos!',
  '🏆 Todos os termos do Tópico 4 descobertos!',
  '🏆 Todos os termos do Tópico 5 descobertos!',
  '🏆 Todos os termos do Tópico 6!',
  '🏆 Todos os termos do Tópico 7!',
  '🏆 Dominou o vocabulário do Tópico 8!',
];

/** A topic's nine English words. Each card says its word when it turns, then shows what it means. */
export const vocabulary = (topic: number, words: Readonly<Record<string, string>>) =>
  reveal(`t${topic}-palavras`, {
    title: '🔤 Nove palavras deste tópico',
    form: 'flip',
    voiceLang,
    words: {
      count: `🌟 {seen} de {total} ${topic === 1 ? 'palavras descobertas' : 'termos descobertos'}`,
      done: allFound[topic - 1],
    },
    items: Object.entries(words).map(([title, text]) => ({ title, text })),
  });

type Four<Text> = readonly [Text, Text, Text, Text];

/** The translation's words, without their punctuation, become the chips; four more don't belong. */
export const sentence = (
  source: string,
  translation: string,
  distractors: Four<string>,
  [label, title, text, ...examples]: readonly [tag: string, title: string, ...string[]],
): LanguageRound => ({
  source,
  translation,
  answer: translation.replace(/[.,!?:;]/g, '').split(' '),
  distractors,
  explain: [{ label, title, text, examples }],
});

export const lab = (topic: number, ...rounds: readonly [...Four<LanguageRound>, LanguageRound]) =>
  sentenceLab(`t${topic}`, {
    title: '🧩 Laboratório de frases',
    instruction: 'Ouça ou leia a frase e monte a tradução. Quatro palavras vão sobrar.',
    voiceLang,
    anyCase: true,
    words: {
      round: '🎯 Frase',
      verify: 'VERIFICAR',
      right: '✅ Excelente!',
      praise: '',
      combo: '🔥 COMBO x{combo}',
      streak: '🔥 COMBO! Excelente!',
      wrong: '❌ Quase!',
      expected: 'Correto:',
      explain: '💡 Entenda a frase',
      next: 'CONTINUAR ▶',
      last: 'CONTINUAR ▶',
      score: 'Acertou **{score}** de **{total}** frases.',
    },
    bands: [
      [100, '🏆', 'Perfeito! Zero erros!'],
      [60, '⭐', 'Muito bom!'],
      [0, '📚', 'Continue praticando!'],
    ],
    rounds,
  });

const board = (
  name: string,
  title: string,
  words: Readonly<Record<string, string>>,
  said: MemoryBoard['words'],
) =>
  memory(name, {
    title,
    instruction: 'Vire duas cartas. O lado em inglês fala.',
    symbol: '❓',
    turnBack: 900,
    voiceLang,
    words: { attempts: 'Tentativas: {attempts}', ...said },
    pairs: Object.entries(words),
  });

/** Eight English words, each with its Portuguese. */
export const pairs = (topic: number, words: Readonly<Record<string, string>>) =>
  board(`t${topic}`, '🃏 Memória das palavras', words, {
    pairs: 'Pares: {found} de {total}',
    done: '🏆 Todos os pares em {attempts} tentativas!',
  });

/** Six terms of the lesson, each with what it does. */
export const concepts = (topic: number, title: string, words: Readonly<Record<string, string>>) =>
  board(`t${topic}-ideias`, title, words, {
    pairs: 'Pares encontrados: {found} de {total}',
    done: `🏆 ${topic === 1 ? 'Parabéns! Você encontrou todos os pares' : 'Todos os pares encontrados'} em {attempts} tentativas!`,
  });

type Statement = readonly [statement: string, why: string];

/** Five in all. Their reasons get "Verdade!" and "Falso!" here. */
export const statements = (
  topic: number,
  game: { true: readonly Statement[]; false: readonly Statement[] },
) =>
  trueFalse(`t${topic}-vf`, {
    title: '⚖️ Verdadeiro ou falso?',
    crown: false,
    pause: 2400,
    bands: [
      [80, '🏆'],
      [0, '📚'],
    ],
    words: {
      end: topic === 1 ? 'Fim! Você acertou {correct} de {total}' : 'Acertou {correct} de {total}!',
    },
    ...game,
  });

interface Game {
  title: string;
  /** What is asked of every item. */
  instruction: string;
  /** So many right answers win the cup; or how it closes, by the share of right answers. */
  cup: number | Bands;
  /** Over an item: "Trecho" makes "Trecho 2 de 6". */
  item?: string;
  /** What it says otherwise than the other games. */
  words?: Partial<ChoiceWords>;
}

const steps = (
  name: string,
  { title, instruction, cup, item = 'Item', words }: Game,
  record: Pick<Parameters<typeof choice>[1], 'items' | 'options' | 'shuffle'>,
) =>
  choice(name, {
    title,
    instruction,
    form: 'steps',
    crown: false,
    pause: 2400,
    voiceLang,
    bands:
      typeof cup === 'number'
        ? [
            [Math.floor((100 * cup) / record.items.length), '🏆'],
            [0, '📚'],
          ]
        : cup,
    words: {
      label: `${item} {n} de {total}`,
      right: '✅ {why}',
      wrong: '❌ Correto: {answer}. {why}',
      score: 'Pontuação: {correct}/{answered}',
      end: 'Fim! Acertou {correct} de {total}!',
      ...words,
    },
    ...record,
  });

/** One item at a time, each with its own options: the first one is right, the page mixes them. */
export const game = (
  name: string,
  form: Game,
  ...items: readonly (readonly [
    text: string,
    options: readonly [right: string, ...wrong: string[]],
    why: string,
    hint?: string,
  ])[]
) =>
  steps(name, form, {
    shuffle: 'both',
    items: items.map(([text, options, why, hint]) => ({ text, options, answer: 0, why, hint })),
  });

/** The same options for every item, always in this order; `right` is one of them. */
export const classify = <const Option extends string>(
  name: string,
  { options, speaks, ...form }: Game & { options: readonly Option[]; speaks?: boolean },
  ...items: readonly (readonly [
    text: string,
    right: NoInfer<Option>,
    /** One, or one for each option. */
    why: string | readonly string[],
    hint?: string,
  ])[]
) =>
  steps(name, form, {
    options,
    shuffle: 'items',
    items: items.map(([text, right, why, hint]) => ({
      text,
      answer: options.indexOf(right),
      why,
      hint,
      spoken: speaks ? text : undefined,
    })),
  });

/** A paragraph whose four sentences have lost their order: topic, two details, conclusion. */
export const paragraph = (name: string, title: string, ...sentences: Four<string>) =>
  order(name, {
    title,
    instruction:
      'Selecione na ordem: Topic → Supporting (x2) → Concluding. Outro toque tira o número.',
    form: 'numbers',
    items: sentences,
    words: {
      right:
        '✅ Perfeito! Você montou o parágrafo na ordem correta: Topic Sentence → Supporting Details → Concluding Sentence.',
      wrong:
        '❌ A ordem não está certa. A sequência correta é: Topic Sentence → Supporting Detail 1 → Supporting Detail 2 → Concluding Sentence. Tente novamente!',
      open: 'Numere as quatro frases antes de verificar.',
    },
  });

/** A question for the notebook. Its window shows a way to begin, and an example on something else. */
export const task = (title: string, ask: string, hint: string, example: string): OpenQuestion => ({
  title,
  ask,
  hint,
  guide: [callout('Um exemplo, com outro caso', example)],
});
