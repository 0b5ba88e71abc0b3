/*
 * One sample card that leads to the topic `also`, solved by pressing its button once.
 */
import type { Solve } from '#book/activities/solving.ts';
import { also, type Also } from './record.ts';

export const samples = [also('amostra', { title: 'O quiz também pergunta sobre', to: 'also' })];

export const solve: Solve<Also> = async (card, _record, { press }) => {
  await press(card.getByRole('button'));
};
