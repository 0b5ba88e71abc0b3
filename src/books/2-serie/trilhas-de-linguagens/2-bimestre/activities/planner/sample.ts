/*
 * Sets up two planner cards, a class outing with things to tick and a sleep diary, and the script
 * that fills in either of them on a page. Both samples go through the same solver, which reads the
 * group names from the card's own record, so a new label needs no change there. The samples differ
 * where the solver branches: the outing has ticks and no diary, and the sleep card has a diary and
 * no ticks.
 */
import type { Solve } from '#book/activities/solving.ts';
import { planner, type Planner } from './record.ts';

/**
 * With both items ticked the outing reaches the entry from 2 and says 🏆 2/2; with none or one it
 * stays at the entry from 0. That last entry keeps a card with no ticks from having nothing to
 * say. The two keys differ, so the samples do not share a place in memory.
 */
export const samples = [
  planner('passeio', {
    title: 'O passeio da turma',
    choices: { lugar: { label: 'Lugar', options: ['Praça', 'Museu'] } },
    ticks: {
      label: 'Já temos',
      items: ['Lanche', 'Transporte'],
      says: [
        [2, '🏆 {done}/{total}'],
        [0, '📌 {done}/{total}'],
      ],
    },
    key: 'amostra-passeio',
    saved: '✅ Salvo!',
  }),
  planner('sono', {
    title: 'Diário do sono',
    choices: { sono: { label: 'Horas de sono', options: ['Menos de 8', '8 ou mais'] } },
    key: 'klv-amostra-sono',
    diary: { last: 7, title: 'Últimas entradas', line: '**{date}** 🌙 {sono}' },
    saved: '✅ Entrada salva!',
  }),
];

/**
 * The order matters: the slip comes first, while nothing is chosen yet, then the choices and
 * ticks, then the save that must succeed. A card without a diary skips the slip even when one is
 * asked for.
 */
export const solve: Solve<Planner> = async (card, { choices, diary }, { press, slip }) => {
  const save = card.locator('.act-action');
  if (slip && diary) {
    await press(save);
    // Waiting here proves that the empty save was answered with a warning before the choices below
    // change the card.
    await card.locator('.act-verdict.warning').waitFor();
  }
  // The label is the group's accessible name, and `exact` keeps a label from matching a longer one
  // that contains it. Taking the last button gives "Museu" for the outing and "8 ou mais" for the
  // diary. Two choices with the same label would match together, and the first group would be left
  // without an answer.
  for (const { label: name } of Object.values(choices))
    await press(card.getByRole('group', { name, exact: true }).getByRole('button').last());
  // `all()` lists the boxes present at that moment and does not wait for more. The diary sample
  // has none, so the loop simply does nothing there.
  for (const tick of await card.getByRole('checkbox').all()) await press(tick);
  await press(save);
  await card.locator('.act-verdict.right').waitFor();
};
