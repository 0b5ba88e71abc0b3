import { defineActivity, doubled, tooFew, type Common } from '#book/activities/activity.ts';

/**
 * Sides of politics on one line, at equal distances, from left to right. Each says of itself what it
 * stands for; it is done when all were heard. Nothing is measured, so no side has a number.
 */
export interface Spectrum extends Common {
  /** The words at the two ends. */
  left: string;
  right: string;
  sides: readonly { label: string; text: string }[];
  /** Stands below: what the line doesn't say. */
  source: string;
}

export const spectrum = defineActivity<Spectrum>({
  type: 'spectrum',
  instruction: 'Toque em um lugar da linha e ouça o que esse lado diz de si mesmo.',
  printed: true,
  problems: ({ sides }) => [tooFew('sides', sides, 3), ...doubled(sides.map(({ label }) => label))],
});
