import type { Solve } from '#book/activities/solving.ts';
import { reread, type Reread } from './record.ts';

export const samples = [
  reread('amostra', { title: 'Para reler', passages: [['reread', 'Para reler']] }),
];

export const solve: Solve<Reread> = async (card, _record, { press }) => {
  for (const passage of await card.locator('.reread-passage').all()) await press(passage);
};
