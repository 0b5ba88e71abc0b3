/*
 * Checks `classifyExternalUrl` as seen from one page of a book. The first table lists addresses
 * that must be refused, each with the reason the student reads; the second lists addresses that
 * must open and whether they stay on the page's own site.
 */
import { expect, test } from 'vitest';
import { classifyExternalUrl } from './addresses.ts';

const page = 'https://biblioteca.example/livros/1-serie/artes/1-bimestre.html';
const social = 'Redes sociais estao bloqueadas no navegador pedagógico da biblioteca.';
const improper =
  'Este endereco foi bloqueado por conter indicios de conteudo improprio para estudantes.';

test.each([
  ['', 'Nao foi possivel entender este link.'],
  ['https://', 'Nao foi possivel entender este link.'],
  ['javascript:alert(1)', 'Apenas links da web podem ser abertos aqui.'],
  ['mailto:a@b.example', 'Apenas links da web podem ser abertos aqui.'],
  ['https://www.instagram.com/museu', social],
  ['https://baixar-instagram.com/x', social],
  ['https://noticias.example/share?u=https%3A%2F%2Fwww.facebook.com%2Fx', social],
  ['https://player.vimeo.com/video/1', /YouTube/],
  ['https://saude.example/adulto', improper],
  ['https://saude.example/SEXO', improper],
  ['https://filmes.example/sextape', improper],
])('"%s" stays closed', (address, reason) => {
  const decision = classifyExternalUrl(address, page);
  expect(decision.allowed).toBe(false);
  // For an allowed address the left side is false, which equals no reason, so the row fails here
  // too.
  expect('reason' in decision && decision.reason).toEqual(
    reason instanceof RegExp ? expect.stringMatching(reason) : reason,
  );
});

// Near misses: "dropbox.com" ends in the letters of "x.com", the YouTube search is let through by
// its host before any word is looked at, and the part after "#" is not examined.
test.each([
  ['../2-bimestre.html', true],
  ['https://www.youtube.com/results?search_query=sexo', false],
  ['https://dropbox.com/arquivo', false],
  ['https://busca.example/search?q=sexto%20ano%20na%20sexta-feira', false],
  ['https://museu.example/#sexo', false],
])('%s opens', (address, internal) => {
  expect(classifyExternalUrl(address, page)).toMatchObject({ allowed: true, internal });
});
