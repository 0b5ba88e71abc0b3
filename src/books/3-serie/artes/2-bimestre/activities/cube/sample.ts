/*
 * Gives one sample cube with six sides and a walk that brings each of them to the front, waiting
 * for its text after every press.
 */
import type { Solve } from '#book/activities/solving.ts';
import { plain } from '#book/reading/inline.ts';
import { cube, type Cube } from './record.ts';

export const samples = [
  cube('caixote', {
    title: 'O caixote do cenário',
    instruction: 'Gire e leia os seis lados.',
    sides: [
      { icon: '🪟', title: 'Janela', text: 'De frente, é a **janela** da cozinha.' },
      { icon: '🚪', title: 'Porta', text: 'À direita, a porta por onde ninguém entra.' },
      { icon: '🪵', title: 'Madeira', text: 'Atrás, ninguém pintou nada.' },
      { icon: '🧱', title: 'Muro', text: 'À esquerda, um muro que pesa dois quilos.' },
      { icon: '🌙', title: 'Telhado', text: 'Em cima dorme o gato do vigia.' },
      { icon: '🛞', title: 'Rodinhas', text: 'Embaixo está o segredo da mudança de cena.' },
    ],
  }),
];

export const solve: Solve<Cube> = async (card, { sides }, { press }) => {
  // The same order as in the record: front, right, back, left, top, bottom.
  const [front, right, back, left, top, bottom] = sides;
  const texts = card.locator('.cube-texts');
  // Turning to the right brings up the side on the left, hence the order of the first four. From
  // the top, `cima` leads back to the front, and only the next one shows the bottom.
  for (const [way, side] of [
    ['direita', left],
    ['direita', back],
    ['direita', right],
    ['direita', front],
    ['baixo', top],
    ['cima', front],
    ['cima', bottom],
  ] as const) {
    await press(card.getByRole('button', { name: way }));
    await texts.getByText(plain(side!.text)).waitFor();
  }
};
