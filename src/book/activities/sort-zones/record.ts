/** Tap an item, then the zone where it belongs. */
export interface SortZones {
  type: 'sort-zones';
  /** Ends the ids of the game's elements on the page, for example `sortGameB1`. */
  name: string;
  title: string;
  instruction?: string;
  /** Ends the line after a placement; `{zone}` stands for the label of the right zone. */
  says: { right: string; wrong: string };
  zones: readonly Zone[];
}

export interface Zone {
  key: string;
  emoji: string;
  label: string;
  items: readonly string[];
}

export function sortZones(name: string, game: Omit<SortZones, 'type' | 'name'>): SortZones {
  return { type: 'sort-zones', name, ...game };
}
