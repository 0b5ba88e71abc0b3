/*
 * Runs each address through both lookups of the catalogue. The exam page shows that they can
 * differ: it lies in a group's folder and so has a shelf, but it is no bimester book and has no
 * title.
 */
import { expect, test } from 'vitest';
import { findBookShelf, findBookTitle } from './catalogue.ts';

test.each([
  [
    '/livros/1-serie/artes/2-bimestre.html',
    'padre-dornavel',
    'pdv-1-serie',
    '2º Bimestre — Artes — 1ª Série',
  ],
  [
    '/livros/sorandel-2/em-2-3/espanhol/4-bimestre.html',
    'sorandel-2',
    'srd2-em-2-3',
    '4º Bimestre — Espanhol — 2ª e 3ª Séries do Ensino Médio',
  ],
  ['/livros/1-serie/prova-1.html', 'padre-dornavel', 'pdv-1-serie', null],
  ['/livros/outra/artes/1-bimestre.html', undefined, undefined, null],
])('%s', (address, schoolSlug, groupKey, title) => {
  expect(findBookShelf(address)).toEqual(schoolSlug ? { schoolSlug, groupKey } : null);
  expect(findBookTitle(address)).toBe(title);
});
