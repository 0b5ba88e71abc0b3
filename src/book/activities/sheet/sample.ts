import type { Solve } from '../solving.ts';
import { sheet, type Sheet } from './record.ts';

export const samples = [
  sheet('manifesto', {
    title: 'Monte o seu manifesto',
    fields: {
      quem: { label: 'Quem fala?', example: 'estudantes da 1ª série' },
      verbo: { label: 'Com que força?', options: ['pedimos', 'exigimos'] },
      causa: { label: 'O quê, e por quê?', example: 'um ramal seguro, porque…', lines: 3 },
    },
    text: ['Nós, {quem}, {verbo} {causa}.'],
  }),
];

export const solve: Solve<Sheet> = async (card, _record, { press, slip }) => {
  if (slip) {
    await press(card.locator('.act-action'));
    await card.locator('.act-verdict.warning').waitFor();
  }
  for (const field of await card.getByRole('textbox').all()) await field.fill('<b>nós</b>');
  for (const list of await card.locator('select').all()) await list.selectOption({ index: 1 });
  await press(card.locator('.act-action'));
};
