/*
 * Supplies example sheets, with and without a text, live and made by a button, and a solver that
 * fills in any of them through Playwright. The solver writes in the text boxes, picks from the
 * lists and presses the button where there is one.
 */
import type { Solve } from '../solving.ts';
import { sheet, type Sheet } from './record.ts';

export const samples = [
  sheet('manifesto', {
    title: 'Monte o seu manifesto',
    fields: {
      quem: { label: 'Quem fala?', example: 'estudantes da 1ª série' },
      verbo: { label: 'Com que força?', options: ['pedimos', 'exigimos'] },
      causa: { label: 'O quê, e por quê?', example: 'um ramal seguro, porque…', lines: 3 },
    },
    text: ['Nós, {quem}, {verbo} {causa}.'],
  }),
  sheet('plano', {
    title: 'Plano de texto, enquanto você escreve',
    live: true,
    fields: {
      tese: { label: '🎯 Tese', example: 'Ex.: o ramal precisa de manutenção todo ano', lines: 2 },
      fonte: { label: '📚 Fonte', empty: '[fonte]' },
    },
    text: ['**Tese:** {tese}', '**Segundo** {fonte}, …'],
  }),
  sheet('cartaz', {
    title: 'Faça um cartaz',
    look: 'poster',
    words: { make: 'Fazer o cartaz' },
    fields: {
      causa: {
        label: 'A causa',
        options: [
          { text: 'Rios limpos', sinal: '🐟' },
          { text: 'Mais livros', sinal: '📚' },
        ],
      },
      lema: { label: 'O lema', example: 'curto, para ler de longe', empty: 'Sem lema ainda' },
    },
    text: ['{sinal}', '{lema}', '{causa} · {date}'],
  }),
  sheet('placa', {
    title: 'Um objeto vira arte',
    live: true,
    look: 'plaque',
    fields: {
      objeto: { label: 'O objeto', options: ['🚲', '🪑', '🪣'] },
      titulo: { label: 'O título', empty: 'Sem título' },
    },
    text: ['{objeto}', '“{titulo}”', 'Objeto comum, {date}'],
  }),
  sheet('tema', {
    title: 'Guarde o seu tema',
    fields: { tema: { label: 'Tema' } },
  }),
];

export const solve: Solve<Sheet> = async (card, { live }, { press, slip }) => {
  const make = card.locator('.act-action');
  // Pressing while a required field is still blank must bring the warning. A live sheet has no
  // button, so it has no such slip.
  if (slip && !live) {
    await press(make);
    await card.locator('.act-verdict.warning').waitFor();
  }
  // The tags are part of the typed words: they put the escaping in the sheet's `paragraphs` to
  // use.
  for (const field of await card.getByRole('textbox').all()) await field.fill('<b>nós</b>');
  // Without a `start`, index 0 is the empty “escolha…”, so index 1 is the first real option,
  // “pedimos” in the manifesto.
  for (const list of await card.locator('select').all()) await list.selectOption({ index: 1 });
  if (!live) await press(make);
};
