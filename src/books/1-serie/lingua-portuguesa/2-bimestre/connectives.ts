import type { Gap } from '#book/activities/gaps/record.ts';
import { gaps } from '#book/write.ts';

/** The connectives game is free practice: it earns no points, and Prof. Velmo stays out of it. */
export const connectives = (name: string, title: string, items: readonly Gap[]) =>
  gaps(name, {
    title,
    instruction: 'Toque no conectivo que completa cada frase.',
    crown: false,
    mascot: false,
    words: { right: '✅ Correto!' },
    items,
  });
