/*
 * Provides a sample card and a run through it, with an optional slip before the proper answer.
 */
import type { Solve } from '#book/activities/solving.ts';
import { textAnalyser, type TextAnalyser } from './record.ts';

export const samples = [
  textAnalyser('recado', {
    title: 'O que a máquina vê?',
    samples: [{ title: 'Um recado', text: 'Tá pronto o bolo, vem buscar!' }],
  }),
];

export const solve: Solve<TextAnalyser> = async (card, _record, { press, slip }) => {
  const run = card.locator('.act-action.main');
  // The field is still empty here, so pressing the button brings up the warning.
  if (slip) {
    await press(run);
    await card.locator('.act-verdict.warning').waitFor();
  }
  // The tags are typed as plain text; their brackets are not letters, so "vc" still stands alone
  // and counts as slang.
  await card.getByRole('textbox').fill('<b>Vc</b> vem às 7?');
  await press(run);
  await card.getByText('👥 Linguagem próxima ao leitor').waitFor();
};
