export interface EffectOptions {
  /** Symbols that drift over the cover: a first burst, then one more every so many milliseconds. */
  cover: { burst: number; every: number };
  /** Sections that have drifting symbols of their own. */
  sections: number;
}
