/*
 * Example activities for each form of the gaps, and a solver that fills them in a browser. The
 * solver turns the record into one list of words for each form on the page, gives a wrong answer
 * first if asked to, and then puts in the right ones.
 */
import { button, shownAsWrong, type Solve } from '../solving.ts';
import { answersOf, gaps, type Gaps } from './record.ts';

/**
 * Shared by three samples, so that they differ in their form alone. `also` counts only where words
 * are typed; tapped and chosen words must equal the answer.
 */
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
  gaps('escolha', { title: 'Complete: escolhendo', form: 'select', keep: true, items }),
  gaps('escrita', { title: 'Complete: escrevendo', form: 'typed', items }),
  gaps('lei', {
    title: 'Complete: tudo de uma vez',
    form: 'select',
    check: 'end',
    options: ['família', 'escola', 'comunidade', 'polícia'],
    items: [
      { text: 'É dever da ___ e da ___ proteger a criança,', answer: ['família', 'comunidade'] },
      { text: 'e a ___ também aprende a fazer isso.', answer: 'escola' },
    ],
    words: { wrong: '📚 {correct} de {total}. Releia o artigo e tente de novo.' },
  }),
  gaps('numero', {
    title: 'Complete: com um número',
    form: 'typed',
    words: { wrong: '❌ Ainda não.', open: '❌ Digite um número.' },
    items: [
      {
        text: 'Um quilo de castanha a R$ 12,50 e outro a R$ 9 custam juntos R$ ___.',
        hint: '💡 Some primeiro os reais inteiros.',
        answer: 21.5,
      },
      { text: 'A pé, 5 km levam cerca de ___', answer: 60, tolerance: 15, unit: 'minutos' },
    ],
  }),
];

export const solve: Solve<Gaps> = async (card, record, { press, slip }) => {
  const { form = 'chips', check, items } = record;
  // Fills one form. Chips need no button, as the tap that fills the last gap asks for the verdict.
  const put = async (at: number, words: readonly string[]) => {
    const row = card.locator('form').nth(at);
    if (form === 'chips')
      for (const name of words) await press(row.getByRole('button', { name, exact: true }));
    for (const [place, word] of words.entries()) {
      if (form === 'typed') await row.locator('input').nth(place).fill(word);
      if (form === 'select') await row.locator('select').nth(place).selectOption(word);
    }
    if (form !== 'chips') await press(button(row, 'Verificar'));
  };
  // Checked together, all sentences stand in one form: `lei` gives a single list, "família",
  // "comunidade", "escola".
  const answers = check === 'end' ? [items.flatMap(answersOf)] : items.map(answersOf);
  const [{ answer, wrong: [other] = [] }] = items as [Gaps['items'][number]];
  // The first wrong word of the first sentence, "porém" in the shared items. `lei` has none and
  // takes its second option, "escola", for all three gaps: one is right, but the whole is wrong.
  const miss = typeof answer === 'number' ? '0' : (other ?? record.options?.[1] ?? '?');
  // The watching starts along with the filling, not after it, because the marks on wrong chips
  // last only 900 ms.
  if (slip)
    await Promise.all([
      shownAsWrong(card),
      put(
        0,
        answers[0]!.map(() => miss),
      ),
    ]);
  // One after the other, since each form must have its words before the next is touched. Solved
  // forms stay on the page, so the positions hold.
  for (const [at, words] of answers.entries()) await put(at, words);
};
