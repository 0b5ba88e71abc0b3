import { button, type Solve } from '../solving.ts';
import { round, sentenceLab, type SentenceLab } from './record.ts';

export const samples = [
  sentenceLab('saudacoes', {
    title: '🧩 Desafio de tradução',
    instruction: 'Monte a tradução tocando nas palavras na ordem correta.',
    rounds: [
      round('Hola, me llamo Ana.', 'Olá, me chamo Ana.', 'nome ligo', {
        label: 'llamo',
        text: 'O verbo é “llamarse”, chamar-se.',
        examples: ['¿Cómo te llamas?'],
      }),
      round('¿Dónde vives?', 'Onde você mora?', 'quando'),
    ],
  }),
];

export const solve: Solve<SentenceLab> = async (card, { rounds }, { press, slip }) => {
  for (const [at, { answer }] of rounds.entries()) {
    const misses = slip && at === 0;
    for (const name of misses ? answer.slice(1) : answer)
      await press(card.locator('.lg-bank').getByRole('button', { name, exact: true }).first());
    await press(button(card, 'Verificar'));
    await card.locator(misses ? '.lg-feedback.no' : '.lg-feedback.ok').waitFor();
    await press(card.locator('.lg-feedback .main'));
  }
};
