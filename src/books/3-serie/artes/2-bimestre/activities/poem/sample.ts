/*
 * Holds one sample poem and the steps that solve it. The words are left to chance, so only the
 * punctuation is looked at.
 */
import { button, type Solve } from '#book/activities/solving.ts';
import { poem, type Poem } from './record.ts';

export const samples = [
  poem('bastidores', {
    title: 'Poema de camarim',
    subjects: ['A cortina', 'O refletor', 'A goteira'],
    verbs: ['boceja', 'decora', 'aplaude'],
    adverbials: ['no escuro', 'sem ensaio', 'atrás do cenário'],
    endings: ['e a plateia acredita', 'porque sim'],
  }),
];

export const solve: Solve<Poem> = async (card, _record, { press }) => {
  await press(button(card, '🎲 Sortear um poema'));
  const lines = card.locator('.poem-line');
  // The first line ends in a comma and the last in a full stop; white space may follow either.
  await lines.first().filter({ hasText: /,\s*$/ }).waitFor();
  await lines
    .last()
    .filter({ hasText: /\.\s*$/ })
    .waitFor();
};
