/*
 * One example that keeps its ticks, and a solver that ticks each box once.
 */
import type { Solve } from '../solving.ts';
import { checklist, type Checklist } from './record.ts';

/**
 * Without `count`, the play script's own wording counts the ticks.
 */
export const samples = [
  checklist('projeto', {
    title: 'Antes de apresentar',
    keep: true,
    items: ['Escolhemos o **formato**.', 'Cada pessoa tem uma tarefa.', 'Ensaiamos em voz alta.'],
    words: { done: '🎉 Checklist completo!' },
  }),
];

export const solve: Solve<Checklist> = async (card, _record, { press }) => {
  for (const box of await card.getByRole('checkbox').all()) await press(box);
};
