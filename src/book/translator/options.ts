/** Languages are codes, such as `en` and `pt`. */
export interface TranslatorOptions {
  /** The language of the book first, then Portuguese, then others that outside services know. */
  languages: readonly string[];
  /**
   * Where it looks, one after the other: the marked words of the page, the book's dictionary, and
   * services outside, which are skipped where the school has set no address for them.
   */
  sources: readonly ('words' | 'dictionary' | Service)[];
  /** By the language of their terms: `{ en: { brand: 'marca' }, pt: { marca: 'brand' } }`. */
  dictionary?: Dictionary;
  /** Translates while she types, and takes what she has selected on the page. */
  live?: boolean;
  /** Said of a word that it doesn't find. */
  missing?: string;
}

export type Dictionary = Readonly<Record<string, Readonly<Record<string, string>>>>;

/** A collection of translations, a translation page, a translating machine. */
export type Service = 'memory' | 'page' | 'machine';
