/*
 * Offers the same three pairs in both ways of checking, and a solver that plays either, with a
 * mistake first when slip is set.
 */
import { button, shownAsWrong, type Solve } from '../solving.ts';
import { match, type Match } from './record.ts';

const pairs = [
  ['Debate', 'Posições opostas, defendidas com argumentos'],
  ['Seminário', 'Uma pesquisa apresentada à turma'],
  ['Manifesto', 'Um grupo chama o público à ação'],
] as const;

export const samples = [
  match('cada', {
    title: 'Ligue os pares',
    instruction: 'Toque em um item de cada coluna.',
    pairs,
  }),
  match('fim', { title: 'Ligue tudo, depois confira', check: 'end', pairs }),
];

export const solve: Solve<Match> = async (card, { pairs, check }, { press, slip }) => {
  const join = async (left: number, right: number) => {
    await press(card.locator(`[data-end="0-${left}"]`));
    await press(card.locator(`[data-end="1-${right}"]`));
  };
  const joinAll = async (offset: number) => {
    // With three pairs, offset 1 joins 0-1, 1-2 and 2-0, all wrong; offset 0 joins each to its
    // partner.
    for (const pair of pairs.keys()) await join(pair, (pair + offset) % pairs.length);
    if (check === 'end') await press(button(card, 'Verificar'));
  };
  // With "end" the restart is needed because linked items ignore taps. Otherwise the wait for the
  // mark starts along with the taps, as the mark lasts only 600 ms.
  if (slip && check === 'end') {
    await joinAll(1);
    await shownAsWrong(card);
    await press(button(card, 'Reiniciar'));
  } else if (slip) await Promise.all([card.locator('.wrong').first().waitFor(), join(0, 1)]);
  await joinAll(0);
};
