/*
 * Supplies two example labs and a solver that plays them through Playwright. The solver takes the
 * rounds in order, builds each answer chip by chip, has it checked and waits for the verdict
 * before going on.
 */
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
  sentenceLab('versao', {
    title: '🧩 Agora para o espanhol',
    instruction: 'Tente quantas vezes quiser.',
    form: 'list',
    speaks: 'answer',
    rounds: [
      round('Eu moro em Xapuri.', 'Vivo en Xapuri.', 'vive el'),
      round('Qual é o seu nome?', '¿Cómo te llamas?', 'llama se'),
    ],
  }),
];

export const solve: Solve<SentenceLab> = async (card, { rounds, form }, { press, slip }) => {
  for (const [at, { answer }] of rounds.entries()) {
    const shown = card.locator(`[data-round="${at}"]`);
    const build = async (words: readonly string[], verdict: string) => {
      // Two chips may carry the same word, so the first enabled one with exactly this label is
      // taken.
      for (const name of words)
        await press(
          shown
            .locator('.lg-bank')
            .getByRole('button', { name, exact: true, disabled: false })
            .first(),
        );
      await press(button(shown, 'Verificar'));
      await shown.locator(`.lg-feedback.${verdict}`).waitFor();
    };
    const misses = slip && at === 0;
    // Without its first word the sentence is sure to miss: “Olá, me chamo Ana.” places three chips
    // against an answer of four.
    if (misses) await build(answer.slice(1), 'no');
    if (misses && form === 'list') await press(button(shown, 'Limpar'));
    // In steps a missed round has used its one try; a list still wants the right sentence.
    if (!misses || form === 'list') await build(answer, 'ok');
    if (form !== 'list') await press(shown.locator('.lg-feedback .main'));
  }
};
