/*
 * Sets up a lesson on how the order of events shapes a story, using Kafka's *A metamorfose*, where
 * the great shock comes in the opening sentence. A conventional version of the plot is sketched
 * first as a foil, and then the three remaining parts are summarised in sequence. The second half
 * turns from structure to argument, separating fact, taste and interpretive thesis and backing the
 * thesis with passages. Both halves meet at the end, when the reader imagines the insect moved to
 * the last page.
 */
import { heading, list, steps, table, topic } from '#book/write.ts';

/**
 * The numbered parts follow the book's order, and later material checks against them: the table's
 * sample fact says Gregor dies in the third part, which is where the third step puts it. The tram
 * ride in that step returns twice, as the reader's personal reaction and as the scene of the last
 * piece of evidence. The list holds three passages and the next paragraph says all three vanish,
 * so the number must agree. Each of them shows a relative changing rather than Gregor, because the
 * thesis claims that the family is what transforms.
 */
export default topic({
  id: 't16',
  title: 'O pior vem na primeira frase',
  skills: ['EM13LP52'],

  reading: [
    'Uma história de susto bem-comportada faria assim: um rapaz trabalha demais, vive cansado, briga com o patrão e, na última página, vira bicho. Cai o pano.',
    'Franz Kafka começou pelo pano caído. Na primeira frase de *A metamorfose* (1915), Gregor Samsa acorda transformado num inseto monstruoso. Ele estranha as patinhas, reclama do emprego e olha o despertador. Aí, sim, se apavora: perdeu o trem das cinco.',

    heading('O que sobrou para contar'),
    'O momento de maior tensão de uma história é o **clímax**, e quase sempre mora perto do fim. Aqui ele veio antes do café. Restam três partes, e nenhuma explica o inseto.',
    steps(
      'O gerente da firma aparece para cobrar o atraso. Quando a porta se abre, foge. O pai enxota Gregor de volta ao quarto.',
      'A irmã descobre o que ele come. Depois, ela e a mãe retiram os móveis. O pai lhe atira maçãs, e uma fica cravada nas costas.',
      'O quarto vira depósito. A irmã diz que é preciso livrar-se dele. Gregor morre de madrugada. Os três tiram o dia de folga e vão passear de bonde.',
    ),
    'A ordem e o tamanho das partes formam a **estrutura da composição**. Ela muda a pergunta do leitor. Com o inseto no fim, seria: “o que vai acontecer com ele?”. Com o inseto no começo, é: “o que vão fazer com ele?”.',

    heading('Da impressão à tese'),
    'Três leitores saem do livro com uma frase cada um:',
    table(
      ['A frase', 'O que ela é'],
      ['“Gregor morre na terceira parte.”', 'Um fato. Abra o livro e confira.'],
      ['“Aquele passeio de bonde me deu raiva.”', 'Um gosto. Ninguém pode dizer que não deu.'],
      [
        '“Quem se transforma, no livro, é a família.”',
        'Uma **tese interpretativa**. Dá para discordar, e é preciso mostrar.',
      ],
    ),
    'Mostrar é trazer **evidências**, passagens que sustentam a tese:',
    list(
      'o pai, que vivia na poltrona, reaparece de pé, em uniforme;',
      'a irmã, tratada como menina, arruma emprego e passa a decidir;',
      'no bonde, os pais reparam que ela virou uma mulher bonita.',
    ),
    'Agora empurre o inseto para a última página. As três evidências somem, e a tese vai com elas. Uma história não é feita apenas do que acontece: também de quando ficamos sabendo.',
  ],

  questions: [
    {
      ask: 'Pegue um conto conhecido e escreva um começo que já entregue o fim. Que pergunta o leitor passa a fazer?',
      hint: 'Se “João e Maria” abrisse com a bruxa no forno, ninguém perguntaria se as crianças escapam. Talvez quisesse saber quem acendeu o fogo. Escreva a sua frase, leia-a a alguém e anote a primeira pergunta que vier.',
    },
    {
      ask: 'Formule uma tese sobre um filme ou livro de que você gosta e ache duas evidências. Com que cena alguém poderia discordar?',
      hint: '“O vilão é o mais sincero da história” serviria para muitos desenhos. Teste a sua frase com um colega teimoso. Se ele não tiver como discordar, talvez você tenha escrito um fato.',
    },
  ],
});
