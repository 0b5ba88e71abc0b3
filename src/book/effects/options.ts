export interface EffectOptions {
  /** Symbols that drift over the cover: a first burst, then one more every so many milliseconds. */
  cover: { burst: number; every: number };
  /** Behind a section that has symbols of its own: one more after `every`, up to `spread` later. */
  sections?: { every: number; spread: number };
  /** On iPhones and iPads nothing moves by itself, and Prof. Velmo makes no offers. */
  stillOnIos?: boolean;
}
