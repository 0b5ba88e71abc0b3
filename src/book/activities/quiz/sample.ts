/*
 * Two quizzes as samples and a player that answers them by the texts of their options. The second
 * is set to run in steps and also lists an `accepted` answer beside the right and wrong ones.
 */
import type { Solve } from '../solving.ts';
import { quiz, type SmallQuiz } from './record.ts';

export const samples = [
  quiz('chamar', {
    title: 'Onde vai a vírgula?',
    questions: [
      {
        q: 'Qual destas frases chama o Raimundo?',
        right: ['Raimundo, espera na porta.', 'A vírgula separa o nome de quem é chamado.'],
        wrong: [['Raimundo espera na porta.', 'Sem vírgula, a frase conta o que ele faz.']],
      },
    ],
  }),
  quiz('debate', {
    title: 'O que responder no debate?',
    inSteps: true,
    questions: [
      {
        q: '“Quem é contra o horário novo não gosta de estudar.”',
        right: [
          'O horário novo tira a primeira aula de quem mora longe.',
          'Volta ao assunto e traz uma razão que se pode conferir.',
        ],
        accepted: [
          'Isso é um ataque às pessoas, não ao horário.',
          'Aponta a falha, mas ainda não defende nada.',
        ],
        wrong: [
          ['Quem é a favor é que dorme na aula.', 'Devolve o ataque e esquece o horário.'],
          ['Então ninguém aqui gosta de estudar.', 'Aceita a acusação para fazer graça.'],
        ],
      },
      {
        q: '“Todo mundo sabe que celular em sala atrapalha.”',
        right: [
          'Em que aula ele atrapalhou, e em qual ajudou?',
          'Pede o exemplo que falta a uma afirmação tão larga.',
        ],
        wrong: [
          ['Se todo mundo sabe, está decidido e acabou.', 'Muita gente repetindo não vira prova.'],
          ['Eu não sabia, logo não é todo mundo.', 'Uma exceção não diz se o celular atrapalha.'],
        ],
      },
    ],
  }),
];

export const solve: Solve<SmallQuiz> = async (card, { questions }, { press, slip }) => {
  for (const [at, { right, wrong }] of questions.entries()) {
    // An entry is a pair of option and comment, and only the option is needed to find the button.
    // A slip falls on the first question alone.
    const [text] = slip && at === 0 ? wrong[0] : right;
    // A name given as a string matches any button that contains it, in either case, so no option's
    // text may be part of another's.
    await press(card.getByRole('button', { name: text }));
    await press(card.getByRole('button', { name: 'Confirmar resposta' }));
    const begin = card.page().getByRole('button', { name: 'Iniciar quiz' });
    // The start button is sought on the whole page, not in the card, and is pressed once, after
    // the first answer is confirmed.
    if (at === 0) await press(begin);
    const next = card.locator('.qmc-next');
    // Questions that aren't shown one by one have no visible button here, and then the loop simply
    // goes on.
    if (at < questions.length - 1 && (await next.isVisible())) await press(next);
  }
};
