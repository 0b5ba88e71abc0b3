export interface EffectOptions {
  /** Symbols that drift over the cover: a first burst, then one more every so many milliseconds. */
  cover: { burst: number; every: number };
  /** Behind a section that has symbols of its own: one more after `every`, up to `spread` later. */
  sections?: { every: number; spread: number };
  /** Nothing moves by itself on iPhones and iPads. */
  stillOnIos?: boolean;
}
