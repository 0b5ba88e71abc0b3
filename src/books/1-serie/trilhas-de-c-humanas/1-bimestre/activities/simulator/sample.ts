/*
 * Provides a small example of the simulator and a solver that plays it through the page. The
 * solver reads the same steps the card was built from, so it knows where each press leads without
 * inspecting the question on screen.
 */
import type { Solve } from '#book/activities/solving.ts';
import { simulator, type Place, type Simulator } from './record.ts';

export const samples = [
  simulator('ponte', {
    title: 'A ponte caiu',
    steps: [
      {
        q: 'A ponte do ramal caiu, e você coordena a associação. O que vem primeiro?',
        opts: [
          { text: 'Reunir os vizinhos', next: 1 },
          { text: 'Esperar a prefeitura', next: 'espera' },
        ],
      },
      {
        q: 'Na reunião, ninguém concorda. E agora?',
        opts: [
          { text: 'Ouvir cada um e votar', next: 'voto' },
          { text: 'Decidir só', next: 'espera' },
        ],
      },
    ],
    verdicts: {
      voto: { tone: 'right', text: 'A ponte provisória ficou pronta em dois sábados.' },
      espera: { tone: 'wrong', text: 'A água subiu, e a escola ficou sem aula.' },
    },
  }),
];

/** Takes the first answer of every step. */
export const solve: Solve<Simulator> = async (card, { steps, verdicts }, { press }) => {
  let place: Place = 0;
  // Ends once the first answer points to a verdict key. For ponte, place goes 0, 1, voto, after
  // two presses. First answers that formed a loop would never finish.
  while (typeof place === 'number') {
    await press(card.locator('.act-option').first());
    place = steps[place]!.opts[0]!.next;
  }
  await card.locator(`.act-verdict.${verdicts[place]!.tone}`).waitFor();
};
