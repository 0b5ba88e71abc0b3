/*
 * Gives one Spanish-to-Portuguese memory game as a sample and plays it to the end, turning up a
 * mismatched pair first when `slip` is set.
 */
import type { Solve } from '../solving.ts';
import { memory, type Memory } from './record.ts';

export const samples = [
  memory('palavras', {
    title: 'Memória de vocabulário',
    instruction: 'Encontre cada palavra e a tradução correspondente.',
    voiceLang: 'es-ES',
    pairs: [
      ['ventana', 'janela'],
      ['perro', 'cachorro'],
      ['calle', 'rua'],
    ],
  }),
];

export const solve: Solve<Memory> = async (card, { pairs }, { press, slip }) => {
  const cards = (pair: number) => card.locator(`[data-pair-id="p-${pair}"]`);
  if (slip) {
    await press(cards(0).first());
    await press(cards(1).first());
    // The locator is looked up anew, so the real pairs begin only once no card is `.revealed`.
    await card.locator('.revealed').first().waitFor({ state: 'detached' });
  }
  for (const pair of pairs.keys()) {
    await press(cards(pair).first());
    await press(cards(pair).last());
  }
};
