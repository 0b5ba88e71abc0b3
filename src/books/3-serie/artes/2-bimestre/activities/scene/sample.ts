/*
 * Holds one example scene and the steps that play it in a browser. `solve` reads the stage while
 * it is still empty, then fills it from the palette, moves and removes one thing by keyboard, and
 * reads again. Both readings go through the same button, so the first shows the refusal and the
 * second the drawn result.
 */
import { button, type Solve } from '#book/activities/solving.ts';
import { scene, type Scene } from './record.ts';

export const samples = [
  scene('rampa', {
    title: 'Uma cena na rampa de carga',
    instruction: 'Ponha alguém em cena e alguém para ver.',
    tokens: [
      { kind: 'ator', icon: '🤴', label: 'Rei' },
      { kind: 'publico', icon: '🧍', label: 'Público' },
      { kind: 'objeto', icon: '🥥', label: 'Saco de castanha' },
    ],
    reading: {
      near: '**Bem perto.** Ouve-se o rei respirar.',
      middle: '**A alguns passos.** Ouve-se o rei falar.',
      far: '**Longe.** O rei terá de gritar.',
      around: 'Ele não sabe para que lado morrer.',
      oneSide: 'Todos veem o mesmo lado da coroa.',
      things: 'A castanha também está em cena.',
      noThings: 'Falta uma coisa em que tropeçar.',
    },
  }),
];

export const solve: Solve<Scene> = async (card, { tokens }, { press }) => {
  const read = () => press(button(card, 'Ler a cena'));
  await read();
  // This text answers a reading with too little on the stage, so it has to be awaited before the
  // palette is touched.
  await card.getByText('Sua planta precisa de pelo menos').waitFor();
  const palette = card.locator('.scene-palette > button');
  // The palette is addressed by position, so its buttons must stand in the order of `tokens`: 0, 1
  // and 2 for this sample.
  for (const at of tokens.keys()) await press(palette.nth(at));
  const last = card.locator('.scene-floor > button').last();
  await last.press('ArrowLeft');
  await last.press('Delete');
  await read();
  // Playwright counts an element without area as hidden, and a level or upright line can have such
  // a box. So it is enough that the line exists.
  await card.locator('.scene-floor line').waitFor({ state: 'attached' });
};
