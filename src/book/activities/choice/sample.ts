/*
 * Gives examples of the activity's forms: a list, steps, true or false, a scene with no right
 * answer, and a spoken question. The solver answers whatever item is on the page by the positions
 * in its data attributes, so shuffling doesn't mislead it, and on request it misses the first one.
 */
import { button, shownAsWrong, type Solve } from '../solving.ts';
import { choice, trueFalse, type Choice } from './record.ts';

/**
 * `cena` has no `answer`, so its `why` must hold one reason for each option; `lista` shows that a
 * judged item may have them too.
 */
export const samples = [
  choice('lista', {
    title: 'Qual é a figura?',
    instruction: 'Em lista: todas as perguntas à vista, uma tentativa em cada.',
    options: ['Metáfora', 'Hipérbole', 'Ironia'],
    shuffle: 'options',
    keep: true,
    items: [
      { text: '“Já te chamei um milhão de vezes!”', answer: 1, why: 'O número é um **exagero**.' },
      {
        text: 'Em “o rio é a nossa estrada” há uma ___.',
        answer: 0,
        why: [
          'O rio vira estrada.',
          'Nada foi exagerado.',
          'Ninguém diz o contrário do que pensa.',
        ],
      },
    ],
    won: { dialog: 'Você reconheceu todas as figuras!' },
  }),
  choice('passos', {
    title: 'Quiz relâmpago',
    form: 'steps',
    letters: true,
    pause: false,
    words: { wrong: '❌ Errado. Resposta certa: {answer}', end: '{percent}/100' },
    items: [
      { text: 'Qual rio corta a capital do Acre?', options: ['Juruá', 'Acre', 'Purus'], answer: 1 },
      { text: 'De qual árvore vem o látex?', options: ['Seringueira', 'Castanheira'], answer: 0 },
    ],
  }),
  trueFalse('vf', {
    title: 'Verdadeiro ou falso?',
    items: [
      ['O Acre faz fronteira com o Peru.', true, 'E também com a Bolívia.'],
      ['Xapuri é a capital do Acre.', false, 'A capital é Rio Branco.'],
    ],
  }),
  choice('cena', {
    title: 'E se você entrasse na cena?',
    instruction: 'Sem resposta certa: cada caminho tem a sua leitura.',
    items: [
      {
        text: 'Na fila da merenda, riem do sotaque de um colega novo. Você…',
        options: ['responde à altura', 'puxa conversa com ele', 'chama a professora'],
        why: [
          'A turma ouve, mas a briga pode virar o assunto.',
          'Ele deixa de estar sozinho, e quem ria perde a plateia.',
          'Alguém com autoridade entra. E amanhã, quando ela não estiver?',
        ],
      },
    ],
  }),
  choice('ouvir', {
    title: 'Ouça e escolha',
    voiceLang: 'es-ES',
    items: [
      {
        text: 'O que você ouviu?',
        spoken: '¿Dónde está la biblioteca?',
        options: ['¿Dónde está la biblioteca?', '¿Cuándo abre la biblioteca?'],
        answer: 0,
        why: '*Dónde* pergunta pelo lugar.',
      },
    ],
  }),
];

export const solve: Solve<Choice> = async (card, { items, form }, { press, slip }) => {
  for (let turn = 0; turn < items.length; turn++) {
    // Steps show one item at a time, so it is always the first on the page; a list has them all,
    // and the turn picks one.
    const shown = card.locator('[data-item]').nth(form === 'steps' ? 0 : turn);
    // `data-item` is the position in the record, whatever the order on the page.
    const { answer } = items[Number(await shown.getAttribute('data-item'))]!;
    // Where no option is right none can be missed, so a slip needs an `answer`.
    const misses = slip && turn === 0 && answer !== undefined;
    // A miss takes option 1 when 0 is right, and otherwise option 0: both exist, as an item needs
    // at least two options. An item without a right answer gets option 0.
    await press(shown.locator(`[data-option="${misses ? Number(answer === 0) : (answer ?? 0)}"]`));
    if (misses) await shownAsWrong(card);
    if (form !== 'steps') continue;
    // On a slow machine the next item may already have come by itself.
    await button(card, 'Continuar').evaluateAll((all) =>
      (all[0] as HTMLElement | undefined)?.click(),
    );
  }
};
