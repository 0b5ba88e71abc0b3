/*
 * Gives an example card with one preset and a solver that picks exactly that preset, so that it
 * can wait for a title known beforehand.
 */
import { button, type Solve } from '#book/activities/solving.ts';
import { mashup, type Mashup } from './record.ts';

export const samples = [
  mashup('festa', {
    title: 'O que sai daqui?',
    columns: [
      { title: 'Imagem', options: [{ text: 'Grafismo', leave: true }, { text: 'Foto antiga' }] },
      { title: 'Som', options: [{ text: 'Sanfona' }, { text: 'Chuva' }] },
      { title: 'Formato', options: [{ text: 'Cartaz' }, { text: 'Vídeo' }] },
    ],
    presets: [
      {
        picks: ['Grafismo', 'Sanfona', 'Cartaz'],
        title: '🪗 Cartaz que dança',
        desc: 'As linhas abrem e fecham como o fole.',
      },
    ],
    leave: 'Peça licença a quem fez.',
  }),
];

export const solve: Solve<Mashup> = async (card, { columns, presets }, { press, slip }) => {
  const create = button(card, 'Criar mashup');
  // With `slip` the solver first presses the button with nothing picked, and goes on only after
  // the warning has appeared.
  if (slip) {
    await press(create);
    await card.locator('.act-verdict.warning').waitFor();
  }
  const [preset] = presets;
  // Each pick is sought inside its own column's group, as the preset lists its picks in column
  // order.
  for (const at of columns.keys())
    await press(card.locator('[role="group"]').nth(at).getByText(preset!.picks[at]!));
  await press(create);
  // The preset's own title proves that the combination was recognised; otherwise a title joined
  // from the three names would stand there.
  await card.getByText(preset!.title).waitFor();
};
