import { defineActivity, doubled, type Common } from '#book/activities/activity.ts';

export type TokenKind = 'ator' | 'publico' | 'objeto';

/** A floor for actors, audience and things, and what their places say about the scene. */
export interface Scene extends Common {
  tokens: readonly { kind: TokenKind; icon: string; label: string }[];
  /** The sentences of the reading, in the order in which they are said. */
  reading: Readonly<
    Record<'near' | 'middle' | 'far' | 'around' | 'oneSide' | 'things' | 'noThings', string>
  >;
}

export const scene = defineActivity<Scene>({
  type: 'scene',
  problems: ({ tokens }) => [
    ...doubled(tokens.map(({ label }) => label)),
    ...(['ator', 'publico', 'objeto'] as const).map(
      (kind) => !tokens.some((token) => token.kind === kind) && `the palette lacks "${kind}"`,
    ),
  ],
});
