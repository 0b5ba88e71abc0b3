/*
 * Holds one example script with two plans of different lengths, and the steps that play it in a
 * browser. `solve` chooses each plan, has the script made and waits until its last step is on the
 * card.
 */
import { button, type Solve } from '#book/activities/solving.ts';
import { script, type Script } from './record.ts';

export const samples = [
  script('visita', {
    title: 'Uma visita aos bastidores',
    instruction: 'Quanto tempo o público fica em cada porta?',
    minutes: [2, 6],
    plans: [
      {
        label: 'Com a sala de costura',
        steps: [
          { share: 0.3, text: 'O palco, por trás.' },
          { share: 0.3, text: 'A sala de costura de Dalvina.' },
          { share: 0.4, text: 'A rampa de carga, e a rua.' },
        ],
      },
      {
        label: 'Sem ela',
        steps: [
          { share: 0.4, text: 'O palco, por trás.' },
          { share: 0.6, text: 'A rampa de carga, e a rua.' },
        ],
      },
    ],
  }),
];

export const solve: Solve<Script> = async (card, { plans, words }, { press }) => {
  const steps = card.locator('.script-steps > li');
  // The first plan is already chosen, so starting with the other one makes the choice matter. The
  // order also keeps the waiting honest: here two steps come before three, so the third item can't
  // be left over from the earlier script.
  for (const plan of [...plans].reverse()) {
    await press(button(card, plan.label));
    // The fallback has to be the same text as the default label in play.ts, or the button isn't
    // found.
    await press(button(card, words?.make ?? '⏱️ Montar o roteiro'));
    await steps.nth(plan.steps.length - 1).waitFor();
  }
};
