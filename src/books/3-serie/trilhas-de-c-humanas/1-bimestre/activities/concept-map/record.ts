import { defineActivity, doubled, type Common } from '#book/activities/activity.ts';

/** An idea with five others round it. Each opens its text below; it is done when all were opened. */
export interface ConceptMap extends Common {
  /** The idea in the middle comes first; the others follow clockwise, from the top. */
  items: readonly Concept[];
}

export interface Concept {
  emoji: string;
  title: string;
  text: string;
  /** The topics that belong to it. */
  topics?: readonly string[];
}

export const conceptMap = defineActivity<ConceptMap>({
  type: 'concept-map',
  instruction: 'Toque em cada parte do mapa.',
  printed: true,
  problems: ({ items }) => [
    items.length !== 6 && `${items.length} items: the map has room for one and five`,
    ...doubled(items.map(({ title }) => title)),
  ],
});
