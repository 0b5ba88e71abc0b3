// What the ten topics of this book share: the tab "Interativa" and the forms of its games.
import type { LanguageRound } from '#book/activities/sentence-lab/record.ts';
import type { Part } from '#book/book.ts';
import type { Reading } from '#book/reading/blocks.ts';
import { helpLines } from '#book/words/rules.ts';
import { accordion, checklist, choice, memory, sentenceLab, sheet } from '#book/write.ts';
import { points } from './activities/points/record.ts';

/**
 * A sentence of the lesson that speaks when touched, and shows what it means. The window has room for
 * three sentences.
 */
export function card(spanish: string, meaning: string, note = ''): string {
  const help = `${meaning} ${note}`.trim();
  if (helpLines(help).join(' ') !== help)
    throw new Error(`card("${spanish}"): translation and note have more than three sentences`);
  return `[[${spanish}|${help}]]`;
}

/** The tab of a topic's games; her points stand over them. */
export const interactive = (topic: string, ...games: (Reading[number] | Reading)[]): Part => ({
  title: '🎮 Interativa',
  reading: [points(topic, { title: 'Seus pontos neste tópico' }), ...games.flat()],
});

/** The Spanish words become chips, without their punctuation. `extra`: "mas, de dia". */
export const build = (
  portuguese: string,
  spanish: string,
  extra: string,
  [label, title, text, ...examples]: readonly [tag: string, title: string, ...string[]],
): LanguageRound => ({
  source: portuguese,
  answer: spanish.replace(/[¿¡.,!?:;]/g, '').split(' '),
  translation: spanish,
  distractors: extra.split(', '),
  explain: [{ label, title, text, examples }],
});

export const builder = (topic: string, ...rounds: LanguageRound[]) =>
  sentenceLab(topic, {
    title: '🧩 Monte a frase em espanhol',
    instruction: 'Cada palavra fala quando você a coloca. Algumas vão sobrar.',
    form: 'list',
    speaks: false,
    wordsLang: 'es-ES',
    words: {
      right: '¡Correcto!',
      praise: '{translation}',
      wrong: 'Todavía no.',
      retry: 'Inténtalo de nuevo o toca "Explique minha resposta".',
    },
    rounds,
  });

type Round = readonly [
  scene: string,
  /** The first one is spoken. */
  sentences: readonly [string, string, string],
  meaning: string,
  why: string,
];

/** Who can't hear, or has no voice on her phone, reads what each sentence means and chooses by that. */
export const listening = (topic: string, ...rounds: Round[]): Reading => [
  choice(`${topic}-ouvir`, {
    title: '👂 Ouça e escolha',
    voiceLang: 'es-ES',
    shuffle: 'options',
    words: {
      label: 'Ronda {n} de {total} · Ouça e escolha',
      right: '¡Excelente oído! La frase era: "{answer}" {why}',
      wrong: 'La frase era: "{answer}" ¡Sigue practicando! {why}',
    },
    items: rounds.map(([text, options, , why]) => ({
      text,
      spoken: options[0],
      options,
      answer: 0,
      why,
    })),
  }),
  accordion({
    '🔇 Sem som? Escolha pelo sentido': rounds.map(
      ([, , meaning], at) => `**Ronda ${at + 1}:** ${meaning}`,
    ),
  }),
];

export const statements = (
  topic: string,
  ...items: (readonly [statement: string, isTrue: boolean, why: string])[]
) =>
  choice(`${topic}-vf`, {
    title: '⚖️ ¿Verdadero o falso?',
    instruction: 'As afirmações estão em espanhol. O motivo vem em português.',
    shuffle: 'items',
    showRight: false,
    options: ['✔ Verdadero', '✘ Falso'],
    words: { right: 'Correcto. {why}', wrong: 'No es correcto. {why}' },
    items: items.map(([text, isTrue, why]) => ({ text, answer: isTrue ? 0 : 1, why })),
  });

/** Sentences with a `___`; the first of the three words fits. */
export const fill = (
  topic: string,
  ...items: (readonly [
    sentence: string,
    words: readonly [string, string, string],
    why: string,
    hint?: string,
  ])[]
) =>
  choice(`${topic}-lacunas`, {
    title: '✏️ Complete a frase',
    instruction: 'Uma tentativa em cada frase.',
    shuffle: 'options',
    items: items.map(([text, options, why, hint]) => ({ text, options, answer: 0, why, hint })),
  });

export const pairs = (
  topic: string,
  words: Readonly<Record<string, string>>,
  instruction?: string,
) =>
  memory(topic, {
    title: '🃏 Memória rápida',
    instruction: instruction ?? 'Vire duas cartas e junte cada palavra em espanhol ao seu sentido.',
    symbol: '🌎',
    turnBack: 900,
    voiceLang: 'es-ES',
    words: {
      pairs: 'Pares encontrados: {found}/{total}',
      attempts: 'Tentativas: {attempts}',
    },
    pairs: Object.entries(words),
  });

/** A page of her own, which stays on this device. */
export const reflection = (topic: string, label: string, example: string) =>
  sheet(`reflect-${topic}`, {
    title: '📔 Página do seu caderno',
    instruction: 'Só você lê. O texto fica guardado neste aparelho.',
    fields: { [topic]: { label, example, lines: 4, empty: '' } },
    words: { make: 'Salvar', saved: '✓ Salvo neste aparelho.' },
    keep: { entry: 'reflect-{item}' },
  });

/** Before she speaks in front of others. */
export const selfCheck = (topic: string, ...items: string[]) =>
  checklist(topic, {
    title: '✅ Antes de falar',
    instruction: 'Marque o que já está pronto. A lista espera por você.',
    items,
    keep: { entry: `checklist-${topic}-{item}` },
  });
