// What the ten topics of this book share: the forms of their activities, and what these leave on a device.
import { gaps, media, sheet, trueFalse } from '#book/write.ts';

type Statement = readonly [statement: string, isTrue: boolean, why: string];

/** Five statements, each answered once. Their reasons open with "Verdadeiro." or "Falso.". */
export const statements = (topic: string, ...items: Statement[]) =>
  trueFalse(topic, {
    title: 'Verdadeiro ou falso?',
    items,
    words: { right: '✅ {why}', wrong: '❌ {why}' },
    keep: { entry: `tf-${topic}-{item}`, fields: { userAns: 'chosen', isCorrect: 'right' } },
  });

/** What a sentence with gaps says when she asked for the answer. */
export const told = 'Resposta revelada: {answer}.';

/** Five descriptions, each with a `___` for one of the choices. */
export const selects = (
  topic: string,
  game: {
    title: string;
    instruction: string;
    choices: readonly string[];
    choose: string;
    items: readonly (readonly [text: string, answer: string])[];
    right: string;
    wrong: string;
  },
) =>
  gaps(topic, {
    title: game.title,
    instruction: game.instruction,
    form: 'select',
    options: game.choices,
    items: game.items.map(([text, answer]) => ({ text, answer })),
    words: {
      right: game.right,
      wrong: game.wrong,
      open: 'Selecione uma opção antes de verificar.',
      choose: game.choose,
      told,
    },
    keep: { entry: `select-${topic}-{item}`, fields: { val: 'chosen' } },
  });

/** A page of her own, which stays on this device. */
export const reflection = (topic: string, label: string, example: string) =>
  sheet(`reflect-${topic}`, {
    title: 'Para pensar por escrito',
    instruction: 'Só você lê. O texto fica guardado neste aparelho.',
    fields: { [topic]: { label, example, lines: 5, empty: '' } },
    words: { make: 'Salvar reflexão', saved: '✅ Reflexão salva neste aparelho.' },
    keep: { entry: 'reflect-{item}' },
  });

/** A search for pictures of a work that no drawing of ours can stand for. */
export const pictures = (title: string, query: string) =>
  media({
    kind: 'external',
    title,
    caption: 'Busca de imagens, se houver internet.',
    source: 'Imagens',
    src: `{search}/search?tbm=isch&safe=active&q=${encodeURIComponent(query)}`,
  });

/** The same for what has to be heard, or seen moving. */
export const films = (title: string, query: string) =>
  media({
    kind: 'external',
    title,
    caption: 'Busca de vídeos, se houver internet.',
    source: 'Vídeos',
    src: `https://www.youtube.com/results?search_query=${encodeURIComponent(query)}`,
  });
