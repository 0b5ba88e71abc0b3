import { defineActivity, doubled, tooFew, type Common } from '#book/activities/activity.ts';

/** Beats pop up on a dance floor, in the rhythm that she chose. Each is to be hit before it vanishes. */
export interface DanceBeat extends Common {
  /** The first one is chosen at the start. */
  rhythms: readonly Rhythm[];
}

export interface Rhythm {
  name: string;
  /** Milliseconds from one beat to the next. */
  interval: number;
  /** Of its beats, and of the lights over the floor. */
  colours: readonly [string, string, string];
  symbols: readonly string[];
}

export const danceBeat = defineActivity<DanceBeat>({
  type: 'dance-beat',
  instruction:
    'Toque em cada batida antes que ela suma. No teclado, use a barra de espaço. Acertos seguidos valem mais.',
  problems: ({ rhythms }) => [
    tooFew('rhythms', rhythms, 1),
    ...doubled(rhythms.map(({ name }) => name)),
    ...rhythms.flatMap(({ name, interval, symbols }) => [
      interval < 200 && `"${name}" is too fast: its interval is in milliseconds`,
      tooFew(`symbols in "${name}"`, symbols, 1),
    ]),
  ],
});
