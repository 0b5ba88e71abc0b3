/*
 * Checks the pure helpers of the event log: the layout of a row, the title taken from a page's
 * heading, and the rounding of seconds.
 */
import { expect, test } from 'vitest';
import type { PageIdentity } from '../../people/reader.ts';
import { bookTitleFromPage, buildActivityRow, emptyState, secondsBetween } from './log.ts';

const reader: PageIdentity = {
  id: '6f1c2c1e-3f57-4a55-9d0b-0d6f6f1c2c1e',
  name: 'Ana Teste',
  serie: '1ª Série',
  turma: '',
  schoolSlug: 'padre-dornavel',
  schoolName: 'E.E. Rural Pe. Dornavel',
  groupSlug: 'pdv-1-serie',
  groupName: '',
  role: 'aluno',
};

test('a row carries the readable message, then its context, which the feed splits off', () => {
  // The current title is empty and the detail names none, so the row falls back on the last book,
  // "Artes".
  const state = {
    ...emptyState,
    sessionId: 'sess-1',
    sessionDay: '2026-03-02',
    lastBookTitle: 'Artes',
  };
  const row = buildActivityRow(reader, state, '/livros/x.html?a=1', 'saida_app', 7, 'Saiu. ', {
    outsideSeconds: 7,
    source: 'visibility_resume',
  });
  // The text is `Saiu.[KLV_META]{…}`: the message loses its trailing space, and all after the
  // marker is JSON.
  const [message, context] = row.motivo_aluno.split('[KLV_META]');
  expect(message).toBe('Saiu.');
  expect(JSON.parse(context!)).toMatchObject({
    v: 1,
    event_key: 'saida_app',
    session_day: '2026-03-02',
    turma: null,
    book_title: 'Artes',
    outside_seconds: 7,
    book_seconds: null,
    page_path: '/livros/x.html?a=1',
  });
  expect(row).toMatchObject({ turma: null, duracao_segundos: 7, notificado_professor: true });
});

test('small readings of the log', () => {
  expect(bookTitleFromPage('Artes 1º Bimestre | ARVELUNE — Livro')).toBe('Artes 1º Bimestre');
  expect(bookTitleFromPage('')).toBe('Livro digital');
  // 0 ms is lifted to the minimum of 1; 1499 rounds down to 1, 1500 up to 2.
  expect([0, 1499, 1500].map((ms) => secondsBetween(0, ms))).toEqual([1, 1, 2]);
});
