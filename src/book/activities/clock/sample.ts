/*
 * Two example clocks, one that counts up and has lines for stopping, one that counts down from a
 * chosen time, and a solver that plays either in a browser. The solver takes over the page's time,
 * starts the clock, and then stops it or jumps to its end.
 */
import { button, type Solve } from '../solving.ts';
import { clock, type Clock } from './record.ts';

export const samples = [
  clock('presenca', {
    title: 'Quanto tempo você sustenta um gesto?',
    choices: [
      { label: 'Andar devagar', text: 'Ande em linha reta, o mais devagar que conseguir.' },
      { label: 'Olhar', text: 'Olhe para um ponto da parede. Só isso.' },
    ],
    marks: [
      [15, 'Quinze segundos. Parece mais, não?'],
      [60, 'Um minuto inteiro. Há artistas que ficam dias.'],
    ],
    stops: [
      [30, 'Você sustentou o gesto por {time}. O que mudou no seu corpo?'],
      [0, 'Parou em {time}. Tente outra vez sem olhar para o relógio.'],
    ],
  }),
  clock('estacao', {
    title: 'Tempo da estação',
    choices: [
      { label: 'Ensaio', from: 3 },
      { label: '2 minutos', from: 120 },
    ],
    marks: [
      [30, '⚠️ Faltam 30 segundos!'],
      [10, '🔴 Faltam 10 segundos!'],
    ],
  }),
];

export const solve: Solve<Clock> = async (card, { from, choices, words }, { press }) => {
  // Must come before the start button: `fastForward` below can only move time that has been taken
  // over.
  await card.page().clock.install();
  await press(button(card, words?.start ?? 'Iniciar'));
  // No choice is pressed, so the first one's time goes before the record's: 3 for `estacao`, a
  // jump of 3000 ms. `presenca` has neither and is stopped by hand.
  const seconds = choices?.[0]?.from ?? from;
  if (seconds === undefined) return press(button(card, words?.stop ?? 'Parar'));
  await card.page().clock.fastForward(seconds * 1000);
  await card.getByText(words?.over ?? 'Acabou o tempo!').waitFor();
};
