// What the ten topics of this book share: the forms of their activities.
import { callout, choice, gaps, memory, sentenceLab, trueFalse } from '#book/write.ts';

const voiceLang = 'en-US';

/** What the wall of Porto Acre says in each topic, and what that means: one more word a week. */
const wallSays = [
  ['THE', 'O, a, os, as'],
  ['THE RIVER', 'O rio'],
  ['THE RIVER IS', 'O rio é, ou: o rio está'],
  ['THE RIVER IS SELLING', 'O rio está vendendo'],
  ['THE RIVER IS SELLING NOTHING', 'O rio não está vendendo nada'],
  ['THE RIVER IS SELLING NOTHING TODAY.', 'O rio não está vendendo nada hoje.'],
  ['THE RIVER IS SELLING NOTHING TODAY. COME', 'O rio não está vendendo nada hoje. Venha'],
  ['THE RIVER IS SELLING NOTHING TODAY. COME AND', 'O rio não está vendendo nada hoje. Venha e'],
  [
    'THE RIVER IS SELLING NOTHING TODAY. COME AND SIT',
    'O rio não está vendendo nada hoje. Venha e sente',
  ],
  [
    'THE RIVER IS SELLING NOTHING TODAY. COME AND SIT DOWN.',
    'O rio não está vendendo nada hoje. Venha e sente-se.',
  ],
] as const;

/** The wall in that topic's week, and what the town makes of it. */
export const wall = (topic: number, ...text: string[]) => {
  const [words, meaning] = wallSays[topic - 1]!;
  return callout('O muro', `**[[${words}|${meaning}]]**`, ...text);
};

/** Six English words or phrases, each with its Portuguese. */
export const pairs = (topic: number, words: Readonly<Record<string, string>>) =>
  memory(`t${topic}`, {
    title: '🃏 Jogo da memória',
    instruction: 'Vire duas cartas: uma em inglês, outra em português.',
    symbol: '❓',
    turnBack: 850,
    voiceLang,
    words: { pairs: 'Pares encontrados: {found}/{total}', attempts: 'Tentativas: {attempts}' },
    pairs: Object.entries(words),
  });

type Sentence = readonly [portuguese: string, english: string, extra: string, note: string];

/** She builds the English sentence from its words and one or two that don't belong, until it is right. */
export const sentences = (topic: number, ...list: readonly Sentence[]) =>
  sentenceLab(`t${topic}`, {
    title: '🧩 Monte em inglês',
    instruction: 'Toque nas palavras na ordem certa. Sempre sobra alguma.',
    form: 'list',
    speaks: 'answer',
    voiceLang,
    anyCase: true,
    words: {
      listen: '🔊 Ouvir em inglês',
      answer: 'Sua frase',
      right: '✅ Isso aí!',
      praise: '“{translation}” está correto.',
      wrong: '❌ Ainda não.',
      retry: 'Observe a tradução em português e tente de novo.',
      explain: '💡 Entenda a frase',
    },
    rounds: list.map(([source, english, extra, text]) => ({
      source,
      answer: english.replace(/[.,!?:;]/g, '').split(' '),
      translation: english.replace(/\.$/, ''),
      distractors: extra.split(' '),
      explain: [{ label: 'Dica', title: 'Repare nisto', text }],
    })),
  });

type Statement = readonly [statement: string, isTrue: boolean, why: string];

/** In this order. Their reasons get "Verdadeiro." and "Falso." here. */
export const statements = (topic: number, ...items: readonly Statement[]) =>
  trueFalse(`t${topic}-vf`, {
    title: '⚖️ Verdadeiro ou falso?',
    words: { right: '✅ {why}', wrong: '❌ {why}', score: '' },
    items: items.map(([text, isTrue, why]) => [
      text,
      isTrue,
      `${isTrue ? 'Verdadeiro' : 'Falso'}. ${why}`,
    ]),
  });

/** Two categories, the same for every item. Its reason gets the right one's name here. */
export const classify = <const Option extends string>(
  topic: number,
  game: { title: string; instruction: string; options: readonly [Option, Option] },
  ...items: readonly (readonly [item: string, right: NoInfer<Option>, why: string])[]
) =>
  choice(`t${topic}-classificar`, {
    ...game,
    words: { right: '✅ {why}', wrong: '❌ {why}', score: '' },
    items: items.map(([text, right, why]) => ({
      text,
      answer: game.options.indexOf(right),
      why: `${right}. ${why}`,
    })),
  });

type Typed = readonly [text: string, answer: string | readonly [string, ...string[]], why: string];

/** One English word is typed for each `___`. Of several that are right the first one is shown. */
export const typed = (topic: number, ...items: readonly Typed[]) =>
  gaps(`t${topic}`, {
    title: '⌨️ Complete com uma palavra',
    instruction: 'Digite em inglês.',
    form: 'typed',
    words: {
      right: '✅ Correto! {why}',
      wrong: '❌ Não. A resposta certa é “{answer}”.',
    },
    items: items.map(([text, answers, why]) => {
      const [answer, ...also] = typeof answers === 'string' ? [answers] : answers;
      return { text, answer: answer!, also, why };
    }),
  });
