// What the ten topics of this book share.
import { match } from '#book/write.ts';

/** Three pairs to join. */
export const threePairs = (
  topic: string,
  game: { title: string; instruction?: string; pairs: readonly (readonly [string, string])[] },
  done = '🎉 Você ligou os {total} pares! Mandou bem!',
) => match(topic, { ...game, words: { score: 'Pares: {correct} de {total}', right: done } });

type Option = string | Readonly<{ text: string } & Record<string, string>>;

/** A field of a sheet where she takes one of these. */
export const oneOf = (label: string, ...options: Option[]) => ({ label, options });
