// What the ten topics of this book share.
import { textOf, type Field } from '#book/activities/sheet/record.ts';
import { match } from '#book/write.ts';

/** Three pairs to join. */
export const threePairs = (
  topic: string,
  game: { title: string; instruction?: string; pairs: readonly (readonly [string, string])[] },
  done = '🎉 Você ligou os {total} pares! Mandou bem!',
) => match(topic, { ...game, words: { score: 'Pares: {correct} de {total}', right: done } });

type Option = NonNullable<Field['options']>[number];

/** A field of a sheet where she takes one of these. The first stands chosen from the beginning. */
export const oneOf = (label: string, first: Option, ...others: Option[]) => ({
  label,
  options: [first, ...others],
  start: textOf(first),
});
