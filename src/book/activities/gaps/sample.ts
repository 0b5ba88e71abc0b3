import { button, shownAsWrong, type Solve } from '../solving.ts';
import { gaps, type Gaps } from './record.ts';

const items = [
  {
    text: 'Choveu muito, ___ o ramal ficou fechado.',
    answer: 'por isso',
    wrong: ['porém', 'embora'],
    why: 'É a consequência.',
  },
  {
    text: 'Estudei, ___ esqueci a fórmula.',
    answer: 'mas',
    wrong: ['logo', 'pois'],
    also: ['porém'],
  },
];

export const samples = [
  gaps('toque', { title: 'Complete: tocando', items }),
  gaps('lista', { title: 'Complete: escolhendo', form: 'select', items }),
  gaps('escrita', { title: 'Complete: escrevendo', form: 'typed', items }),
];

export const solve: Solve<Gaps> = async (card, { form = 'chips', items }, { press, slip }) => {
  const put = async (at: number, word: string) => {
    const row = card.locator('form').nth(at);
    if (form === 'chips') return press(row.getByRole('button', { name: word, exact: true }));
    if (form === 'typed') await row.locator('input').fill(word);
    else await row.locator('select').selectOption(word);
    await press(button(row, 'Verificar'));
  };
  if (slip) await Promise.all([shownAsWrong(card), put(0, items[0]!.wrong?.[0] ?? '?')]);
  for (const [at, { answer }] of items.entries()) await put(at, answer);
};
