/*
 * Supplies an example calculator and the steps that bring such a card to its result. `solve` reads
 * the inputs from the record it is given, so it works for other calculators than this sample.
 */
import type { Solve } from '#book/activities/solving.ts';
import { calculator, type Calculator } from './record.ts';

/**
 * The sum runs from 0 to 20 × 9 + 12 = 192, so both readings can be reached. At the start the
 * slider gives 5 × 9 = 45, but no reading shows until the tap question is answered.
 */
export const samples = [
  calculator('agua', {
    title: 'Quanta água?',
    inputs: [
      { label: 'Minutos de banho', times: 9, to: 20, start: 5, unit: 'min' },
      { label: 'Torneira aberta ao escovar os dentes?', times: 12, options: ['Não', 'Sim'] },
    ],
    readings: [
      { from: 0, title: '{result} litros', text: 'Enche {baldes}.' },
      { from: 100, title: '{result} litros', text: 'É muita água: {baldes}.' },
    ],
    values: { baldes: { times: 1 / 10, up: true, of: ['balde', 'baldes'] } },
  }),
];

/**
 * On the sample this ends at 6 minutes and "Sim": 54 + 12 = 66 litres, the first reading, with 6.6
 * rounded up to 7 buckets.
 */
export const solve: Solve<Calculator> = async (card, { inputs }, { press }) => {
  // Every group needs an answer, or the result never appears. `exact` keeps a label that is part
  // of a longer one from matching both groups.
  for (const { label: name, options } of inputs)
    if (options)
      await press(card.getByRole('group', { name, exact: true }).getByRole('button').last());
  // One key press moves a slider by one step. It already had a value, so the result doesn't depend
  // on this.
  for (const slider of await card.getByRole('slider').all()) await slider.press('ArrowRight');
  // The wait fails if no reading is drawn, which makes it the check that the card was completed.
  await card.locator('.calculator-result').waitFor();
};
