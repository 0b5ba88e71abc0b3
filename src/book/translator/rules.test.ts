/*
 * Checks the search in a book's dictionary, in both directions, and how the answers of outside
 * services are told from their warnings.
 */
import { expect, test } from 'vitest';
import { lookUp, requests } from './rules.ts';

const dictionary = {
  en: { 'target audience': 'público-alvo', ad: 'anúncio' },
  pt: { marca: 'brand' },
};

// "Anúncio" is found backwards, as the translation of `ad`. Blanks inside a term count, and
// `constructor` must not find what every object inherits.
test.each([
  ['  Target Audience ', 'en', 'público-alvo'],
  ['target  audience', 'en', undefined],
  ['Marca', 'pt', 'brand'],
  ['Anúncio', 'pt', 'ad'],
  ['anuncio', 'pt', undefined],
  ['constructor', 'en', undefined],
])('"%s" from %s is %s', (text, from, found) => {
  expect(lookUp(text, from, dictionary)).toBe(found);
});

test('a service’s warning or refusal is no translation', () => {
  const { path, read } = requests.memory('a & b?', 'en', 'pt');
  expect(path).toBe('/get?q=a%20%26%20b%3F&langpair=en|pt-BR');
  const answer = (translatedText: string, responseStatus = 200) =>
    read({ responseStatus, responseData: { translatedText } });
  expect(answer('olá')).toBe('olá');
  // This warning comes with status 200, so only its wording gives it away; the refusal below is
  // known by its status.
  expect(answer('MYMEMORY WARNING: YOU USED ALL AVAILABLE FREE TRANSLATIONS')).toBeUndefined();
  expect(answer("'XX' IS AN INVALID TARGET LANGUAGE", 403)).toBeUndefined();
  expect(requests.page('a', 'en', 'pt').read([[['Olá. '], ['Tudo bem?']]])).toBe('Olá. Tudo bem?');
});
