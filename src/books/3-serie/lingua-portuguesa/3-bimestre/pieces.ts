// The exercises that close this book's blocks. Each is answered once and is still answered at the
// next visit, under the names that the pupils' devices know.
import { choice, match } from '#book/write.ts';

const fields = { chosen: 'chosen', correct: 'right' } as const;
const words = { right: '✅ {why}', wrong: '❌ {why}' };

type Judged = readonly [sentence: string, isSo: boolean, why: string];

interface Judgement {
  title: string;
  instruction: string;
  /** The two buttons: it is so, and it isn't. */
  buttons: readonly [yes: string, no: string];
}

/** Sentences to be judged with one of two buttons. */
export const judge = (
  block: string,
  { buttons, ...texts }: Judgement,
  ...sentences: readonly Judged[]
) =>
  choice(block, {
    ...texts,
    options: buttons,
    items: sentences.map(([text, isSo, why]) => ({ text, answer: isSo ? 0 : 1, why })),
    keep: { entry: `vf-${block}_{item}`, fields, values: [true, false] },
    words,
  });

type Blank = readonly [sentence: string, word: string, why: string];

/** Sentences with one `___` each. All offer the same `words`, some of which fit nowhere. */
export const blanks = (block: string, offered: readonly string[], ...sentences: readonly Blank[]) =>
  choice(`${block}-lacunas`, {
    title: 'Complete a frase',
    instruction: 'Toque na palavra que falta. Vale a primeira escolha, e algumas palavras sobram.',
    options: offered,
    items: sentences.map(([text, word, why]) => ({ text, answer: offered.indexOf(word), why })),
    keep: { entry: `fill-${block}_{item}`, fields, values: offered },
    words,
  });

const kinds = {
  cronica: 'Crônica',
  poema: 'Poema',
  romance: 'Romance',
  marginal: 'Literatura marginal',
};

type Kind = keyof typeof kinds;
const codes = Object.keys(kinds) as Kind[];

type Card = readonly [description: string, kind: Kind, why: string];

/** Cards that describe a text of one genre, or the texts of a movement. */
export const genres = (block: string, ...cards: readonly Card[]) =>
  choice(`${block}-generos`, {
    title: 'Que literatura é essa?',
    instruction:
      'Três respostas são gêneros, e servem para um texto só. A quarta é um movimento, que reúne textos de vários gêneros.',
    options: Object.values(kinds),
    items: cards.map(([text, kind, why]) => ({ text, answer: codes.indexOf(kind), why })),
    keep: { entry: `genre-${block}_{item}`, fields, values: codes },
    words,
  });

/** Five pairs to join. */
export const board = (
  block: string,
  title: string,
  ...pairs: readonly (readonly [left: string, right: string])[]
) =>
  match(block, {
    title,
    pairs,
    keep: { entry: `match-${block}-{item}` },
    words: { right: '🎉 Todos os pares estão juntos!' },
  });
