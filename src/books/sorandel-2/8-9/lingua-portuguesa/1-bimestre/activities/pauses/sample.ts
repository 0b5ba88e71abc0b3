/*
 * One sample with a pause of each length. The solver shows the first word alone and the other two
 * by the button, then waits for the verdict to become visible.
 */
import { button, type Solve } from '#book/activities/solving.ts';
import { pauses, type Pauses } from './record.ts';

export const samples = [
  pauses('amostra', {
    title: 'O semáforo das pausas',
    text: ['Abriu a [[porta,|curta]] olhou o [[quintal.|media]] Ninguém… [[ninguém?|longa]]'],
    done: 'Agora leia tudo de novo, sem olhar as cores.',
  }),
];

export const solve: Solve<Pauses> = async (card, _record, { press }) => {
  await press(card.locator('.pause').first());
  await press(button(card, 'Mostrar todas as pausas'));
  await card.locator('.act-verdict').waitFor();
};
