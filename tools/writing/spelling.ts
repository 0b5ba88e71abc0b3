// Which words of a text no dictionary knows.
import { getDictionary, readSettings } from 'cspell-lib';
import { fileURLToPath } from 'node:url';

async function dictionary(name: string) {
  const file = fileURLToPath(import.meta.resolve(`@cspell/dict-${name}/cspell-ext.json`));
  const { dictionaryDefinitions = [] } = await readSettings(file);
  const dictionaries = dictionaryDefinitions.map((definition) => definition.name);
  const words = await getDictionary({ dictionaryDefinitions, dictionaries, caseSensitive: true });
  // Told to ignore case, it would ignore accents too.
  const has = (word: string) => words.has(word, { ignoreCase: false });
  return (word: string) =>
    has(word) || has(word.toLowerCase()) || has(word[0] + word.slice(1).toLowerCase());
}

const languages = {
  pt: await dictionary('pt-br'),
  es: await dictionary('es-es'),
  en: await dictionary('en_us'),
};

export type Language = keyof typeof languages;

/**
 * Spanish would excuse many a missing accent in Portuguese. So outside a language course the other
 * dictionaries speak only for names and for words in italics.
 */
export function unknownWords(
  text: string,
  own: readonly Language[],
  accepted: ReadonlySet<string>,
) {
  const pieces = text
    .replace(/\*\*|\{\w+\}|https?:\S+/g, (found) => (found === '**' ? '' : ' '))
    .split('*');
  return pieces.flatMap((piece, at) => {
    // A capital makes a name only inside a sentence.
    const names = new Set(piece.match(/(?<=[\p{L},] )\p{Lu}\p{L}+/gu));
    const known = (word: string) => {
      const anyLanguage = at % 2 === 1 || names.has(word);
      const asked = anyLanguage ? Object.values(languages) : own.map((name) => languages[name]);
      return word.length < 2 || accepted.has(word.toLowerCase()) || asked.some((has) => has(word));
    };
    const plain = piece.replaceAll('’', "'");
    // In English any name can own something.
    const words =
      (own.includes('en') ? plain.replace(/'s\b/g, '') : plain).match(
        /[\p{L}\d]+(?:['-][\p{L}\d]+)*/gu,
      ) ?? [];
    return words.filter(
      (word) => !/\d/.test(word) && !known(word) && !word.split('-').every(known),
    );
  });
}
