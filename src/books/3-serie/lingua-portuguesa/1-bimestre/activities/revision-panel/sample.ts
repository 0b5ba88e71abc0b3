/*
 * Provides a sample card and a run through it that rates each axis and waits for the advice.
 */
import type { Common } from '#book/activities/activity.ts';
import type { Solve } from '#book/activities/solving.ts';
import { revisionPanel } from './record.ts';

export const samples = [revisionPanel('bimestre', { title: 'Como você está?' })];

export const solve: Solve<Common> = async (card) => {
  // All medium means none fragile and none secure, which leads to the last advice.
  for (const list of await card.getByRole('combobox').all()) await list.selectOption('medio');
  await card.getByText('Você já tem base').waitFor();
};
