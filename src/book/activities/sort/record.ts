import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';
import type { Closes } from '../closing.ts';

/** Tap an item, then the zone where it belongs. */
export interface Sort extends Common, Closes {
  zones: readonly Zone[];
  /**
   * `each` (the default) judges every placement, for good; `again` sends a wrong item back; `end` lets
   * them move until she asks.
   */
  check?: 'each' | 'again' | 'end';
  /** `each`: ends the line after a placement; `{zone}` stands for the label of the right zone. */
  says?: { right: string; wrong: string };
  /**
   * `end`: what a check says; `{correct}` of the `{placed}` items stand right, of `{total}`. With `open`
   * it asks for those that are `{missing}`.
   * `again`: `picked` while she holds an item, then whether it is `placed` or `wrong`, and `right` at the end.
   */
  words?: {
    empty?: string;
    open?: string;
    picked?: string;
    placed?: string;
    right?: string;
    wrong?: string;
  };
}

export interface Zone {
  key?: string;
  emoji?: string;
  label: string;
  items: readonly string[];
  /** `each`: all that is said of one of its items, when the usual line won't do. `{item}` is its text. */
  says?: { right: string; wrong: string };
}

export const sortZones = defineActivity<Sort>({
  type: 'sort',
  instruction: 'Toque em um item. Depois, no grupo dele.',
  problems: ({ zones }) => [
    tooFew('zones', zones),
    ...doubled(zones.flatMap(({ items }) => items)),
  ],
});
