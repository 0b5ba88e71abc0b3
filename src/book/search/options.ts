/** The search window's line of news, and its other words. */
export interface SearchWords {
  title: readonly [kicker: string, title: string];
  ready: string;
  /** With `{query}`; and what is said without one. */
  loading: string;
  home: string;
  loaded: string;
  /** The button that opens the same search outside. */
  outside: string;
  /** What stands there before the first search. */
  empty: readonly [kicker: string, title: string, text: string];
}
