/*
 * Supplies one example record with three themes and a solver that draws once and waits for the
 * outcome.
 */
import { button, type Solve } from '#book/activities/solving.ts';
import { themeDraw, type ThemeDraw } from './record.ts';

export const samples = [
  themeDraw('feira', {
    title: 'O que o seu grupo apresenta?',
    themes: [
      { emoji: '🐝', name: 'Abelhas', tip: 'Bom para quem conhece um apicultor.' },
      { emoji: '🧂', name: 'Sal', tip: 'Bom para quem gosta de mapas e de cozinha.' },
      { emoji: '🪁', name: 'Vento', tip: 'Bom para quem prefere construir a ler.' },
    ],
  }),
];

export const solve: Solve<ThemeDraw> = async (card, _record, { press }) => {
  // “Sortear” stands in both labels that the button can have, before and after a draw.
  await press(button(card, 'Sortear'));
  // This element exists only after a draw, and whichever theme comes up has it, so chance doesn't
  // matter here.
  await card.locator('.drawn-theme').waitFor();
};
