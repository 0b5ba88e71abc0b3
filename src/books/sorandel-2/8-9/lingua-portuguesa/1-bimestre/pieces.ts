// What the forty topics of this book share: the forms of its games and of its boxes.
import {
  checklist,
  choice,
  gaps,
  list,
  order,
  picker,
  reveal,
  sortZones,
  trueFalse,
} from '#book/write.ts';

export { clipping, photo } from './activities/clipping/record.ts';
export { pauses } from './activities/pauses/record.ts';

interface Bin {
  emoji: string;
  label: string;
  items: readonly string[];
}

/** Phrases into their bins; she may move them until they are checked. */
export const classify = (
  name: string,
  game: { title: string; instruction?: string; zones: readonly Bin[] },
) =>
  sortZones(name, {
    ...game,
    check: 'end',
    words: {
      open: 'Classifique todas as {total} frases antes de verificar. Faltam {missing}.',
      right: '✅ Perfeito! Você acertou as {total} frases.',
      wrong:
        'Você acertou {correct} de {total}. As em vermelho estão erradas: toque nelas e mude-as.',
    },
  });

interface Sentence {
  /** With a `___` for each answer. */
  text: string;
  answer: string | readonly string[];
  wrong: readonly string[];
}

/** Gaps that are filled from lists and checked all together. */
export const cloze = (name: string, title: string, ...items: readonly Sentence[]) =>
  gaps(name, {
    title,
    instruction: 'Escolha uma palavra para cada lacuna. Depois, verifique todas.',
    form: 'select',
    check: 'end',
    crown: false,
    words: {
      right: '✅ Perfeito! Você acertou as {total} lacunas.',
      wrong:
        'Você acertou {correct} de {total}. As corretas estão em verde. Tente as marcadas em vermelho.',
    },
    items,
  });

const outOfOrder =
  (rows: string, whole: string) =>
  (name: string, title: string, ...items: readonly string[]) =>
    order(name, {
      title,
      form: 'numbers',
      items,
      words: {
        right: `✅ Perfeito! Você reconstruiu a sequência correta${whole}.`,
        wrong: 'Você acertou {correct} de {total} posições. Reinicie para tentar de novo.',
        open: `Toque em todas as ${items.length} ${rows}, na ordem que você acha correta, antes de verificar.`,
      },
    });

/** Steps that have lost their order. She numbers them by touch. */
export const sequence = outOfOrder('linhas', '');

/** The same, with what people say to each other. */
export const dialogue = outOfOrder('falas', ' do diálogo');

/** True or false, answered once. */
export const statements = (
  name: string,
  ...items: readonly (readonly [statement: string, isTrue: boolean, why: string])[]
) => trueFalse(name, { title: 'Verdadeiro ou falso?', keep: true, items });

/** Sayings that she calls a myth or a fact. Nothing is judged: what opens gives the answer. */
export const myths = (
  name: string,
  title: string,
  ...items: readonly (readonly [saying: string, what: string])[]
) =>
  choice(name, {
    title,
    crown: false,
    options: ['🦄 Mito', '📌 Fato'],
    items: items.map(([text, what]) => ({ text, why: [what, what] })),
  });

type Three = readonly [string, string, string];

/** Cards with a detail each: one sentence that defines, and three traits. */
export const details = (
  name: string,
  title: string,
  ...items: readonly (readonly [emoji: string, title: string, what: string, traits: Three])[]
) =>
  picker(name, {
    title,
    instruction: 'Toque em um cartão para saber mais.',
    firstOpen: false,
    items: items.map(([emoji, title, what, traits]) => ({
      emoji,
      title,
      text: [what, list(...traits)],
    })),
  });

/** What she ticks of her own work, and finds again. */
export const evaluate = (name: string, ...items: readonly string[]) =>
  checklist(name, {
    title: '📋 Autoavaliação',
    instruction: 'Marque o que já é verdade. Só você vê, e pode mudar quando quiser.',
    keep: { entry: `selfeval-${name}` },
    words: { count: '{ticked} de {total}' },
    items,
  });

/** A question to carry about, and a thought behind it. */
export const reflect = (name: string, question: string, ...thought: readonly string[]) =>
  reveal(name, { title: '💭 Caixa de reflexão', items: [{ title: question, text: thought }] });
