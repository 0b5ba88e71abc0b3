/*
 * Offers one sample text and the steps that finish it.
 */
import type { Solve } from '../solving.ts';
import { markedText, type MarkedText } from './record.ts';

export const samples = [
  markedText('aviso', {
    title: 'Como o boato canta',
    text: [
      '“Gente, [[acabaram de me avisar|dono]]: [[amanhã]] vão cortar a água!',
      '[[Repassem|ordem]], porque isso não vai sair no jornal.”',
    ],
    notes: {
      dono: '**Não tem dono.** Quem avisou? O sujeito indeterminado esconde a fonte.',
      amanhã: '**Não envelhece.** Leia em março ou em outubro: o corte será sempre amanhã.',
      ordem: '**Dá ordens.** O imperativo põe você para trabalhar.',
    },
  }),
];

export const solve: Solve<MarkedText> = async (card, _record, { press }) => {
  // The three marks open three different notes, so one press on each is enough. The presses wait
  // for each other, as each one closes the note before.
  for (const mark of await card.locator('.marked').all()) await press(mark);
};
