export interface EffectOptions {
  /** Symbols that drift over the cover: a first burst, then one more every so many milliseconds. */
  cover: { burst: number; every: number };
  /** Sections with symbols of their own: one more after `every` and up to `spread` milliseconds. */
  sections?: { every: number; spread: number };
}
