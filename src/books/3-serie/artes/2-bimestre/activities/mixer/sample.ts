/*
 * Holds one sample studio and the steps that solve it: the bell is raised, the studio turned on,
 * the bell silenced and the studio turned off.
 */
import { button, type Solve } from '#book/activities/solving.ts';
import { mixer, type Mixer } from './record.ts';

export const samples = [
  mixer('porto', {
    title: 'O que se ouve da janela?',
    instruction: 'Ligue o estúdio e invente um lugar só com sons.',
    layers: {
      crowd: { icon: '🛶', label: 'Porto cheio' },
      tension: { icon: '🚛', label: 'Motor parado' },
      water: { icon: '🌧️', label: 'Chuva no rio' },
      bell: { icon: '🔔', label: 'Sino da igreja' },
    },
  }),
];

export const solve: Solve<Mixer> = async (card, { layers }, { press }) => {
  const bell = card.getByRole('slider', { name: layers.bell.label });
  // End takes the slider to its maximum, 100, before there is a studio, so `turnOn` has to pick
  // the level up.
  await bell.press('End');
  await press(button(card, '▶️ Ativar o estúdio sonoro'));
  await card.getByText('ao vivo').waitFor();
  await bell.press('Home');
  await press(button(card, '⏸️ Desativar o estúdio sonoro'));
  await card.getByText('desligado').waitFor();
};
