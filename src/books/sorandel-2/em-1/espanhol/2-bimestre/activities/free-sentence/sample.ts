/*
 * Supplies one example of the activity and a walk through it as a pupil would do it. The walk
 * presses one word, clears, then builds a two-word sentence and waits for it to appear, so it
 * covers adding, clearing and order in one pass.
 */
import { button, type Solve } from '#book/activities/solving.ts';
import { freeSentence, type FreeSentence } from './record.ts';

export const samples = [
  freeSentence('amostra', { title: 'Diga o que quiser', words: ['Quiero', 'agua', 'pan', 'y'] }),
];

export const solve: Solve<FreeSentence> = async (card, { words }, { press }) => {
  // The fallbacks keep both names plain strings for the type checker. With the sample they are
  // “Quiero” and “agua”.
  const [first = '', second = ''] = words;
  await press(card.getByRole('button', { name: first, exact: true }));
  await press(button(card, 'Limpar'));
  // Waiting for the prompt shows that the clearing worked. If “Quiero” had stayed, the end would
  // read “Quiero agua Quiero” and the exact match at the bottom would fail.
  await card.getByText('Clique nas palavras para montar uma frase...').waitFor();
  // The words go in backwards on purpose: “agua Quiero” can only come from the order of the
  // presses, not from the order of the list. Two presses are also the fewest that make the
  // activity report itself done.
  for (const word of [second, first])
    await press(card.getByRole('button', { name: word, exact: true }));
  await card.getByText(`${second} ${first}`, { exact: true }).waitFor();
};
