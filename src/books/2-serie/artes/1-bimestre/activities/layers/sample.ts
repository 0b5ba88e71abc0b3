/*
 * Gives an example card of three layers and a solver that tries the switches in both directions,
 * ending with all of them on.
 */
import type { Solve } from '#book/activities/solving.ts';
import { layers, type Layers } from './record.ts';

export const samples = [
  layers('radio', {
    title: 'Um programa de rádio',
    layers: [
      { icon: '🎙️', name: 'Voz', label: 'Voz: quem conta' },
      { icon: '🎵', name: 'Música', label: 'Música: o clima' },
      { icon: '🚪', name: 'Ruído', label: 'Ruído: a porta que range' },
    ],
  }),
];

/** All on, the first off and on again. */
export const solve: Solve<Layers> = async (card, { layers }, { press }) => {
  const switches = card.locator('.layers-switches > button');
  for (const at of layers.keys()) await press(switches.nth(at));
  await press(switches.first());
  // The label stands only in the preview, as the switch shows just the name. Its going away
  // therefore proves that the layer is off, and its return below that it is on again.
  await card.getByText(layers[0]!.label).waitFor({ state: 'detached' });
  await press(switches.first());
  await card.getByText(layers[0]!.label).waitFor();
};
