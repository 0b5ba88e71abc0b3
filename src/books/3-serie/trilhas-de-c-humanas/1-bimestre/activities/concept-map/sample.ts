/*
 * Supplies a filled-in concept map and the steps that complete it in a browser. The solver walks
 * the same items the sample declares, so the order of items must match the order of the buttons on
 * the card.
 */
import type { Solve } from '#book/activities/solving.ts';
import { conceptMap, type ConceptMap } from './record.ts';

/**
 * Six items are needed, one for the middle and five round it, and their titles must differ, or the
 * problems check of the record reports them.
 */
export const samples = [
  conceptMap('viagem', {
    title: 'A viagem num mapa',
    items: [
      { emoji: '🌿', title: 'A Amazônia', text: 'Vista de dentro, e com **perguntas**.' },
      { emoji: '🗺️', title: 'Que lugar é este?', text: 'O recorte.', topics: ['T01 · Região'] },
      { emoji: '🎙️', title: 'Quem conta a história', text: 'A memória.' },
      { emoji: '📶', title: 'Redes e saberes', text: 'O que circula.' },
      { emoji: '🐟', title: 'Viver da floresta', text: 'O que se colhe.' },
      { emoji: '🔍', title: 'Conferir e juntar', text: 'O que se prova.' },
    ],
  }),
];

export const solve: Solve<ConceptMap> = async (card, { items }, { press }) => {
  for (const [at, { title }] of items.entries()) {
    await press(card.locator('.concept-map > button').nth(at));
    // Waiting for the heading proves that the press opened the right text before the next one is
    // pressed. A role query passes over hidden elements, so a heading still closed does not count.
    await card.getByRole('heading', { name: title }).waitFor();
  }
};
