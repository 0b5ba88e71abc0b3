/*
 * Defines a lesson on ordering and annotating a playlist, told through a list made for a van ride
 * of unknown length. The figure draws the order as a hill, the prose names the parts of a
 * sequence, and the table adds what the order alone cannot tell. These three describe the same ten
 * tracks from different sides and must agree on track numbers. The callout hands the idea to the
 * reader with songs known by heart, and the questions ask for a new list, a reversed one and a
 * judgement on whether comments help.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';

/**
 * The table gives tracks 1, 6, 7 and 10 out of ten, the points the hill makes visible: the start,
 * the peak with the van, the drop, and the end whose dotted line leads back to 1. Tracks 1 and 10
 * must keep the same trio and the remark that they are now two, since the paragraph below relies
 * on the missing member. The second question's hint points to 'volta' and 'depois', words found in
 * the comments on tracks 1 and 10, so rewording those cells affects it. The opening text is said
 * to have five words, and three songs do give 3 × 2 × 1 = 6 orders.
 */
export default topic({
  id: 't7',
  title: 'A ordem das músicas',
  skills: ['EM13LP21'],

  reading: [
    'Weza mandou de Luanda uma mensagem de voz, com buzinas atrás. Precisava de dez músicas para ir de casa ao cineclube dela, que funciona num terraço. Vai de candongueiro, a van azul e branca que para onde alguém levanta o braço. E quanto tempo leva?',
    '“Vinte minutos. Ou duas horas, se houver maka no trânsito. Nem o motorista sabe.”',
    'Maka é confusão, e a de Weza era das boas. A lista dela pode acabar na terceira música. Também pode chegar à décima e ter de recomeçar.',

    heading('Dez músicas e um morro'),
    figure('07-morro.svg', {
      alt: 'Um morro visto de lado, numerado de 1 a 10. Ele sobe aos poucos até o 6, onde há uma van azul e branca à beira de um degrau. O 7 fica lá embaixo, e dali em diante o chão é quase plano. Uma linha pontilhada volta do 10 ao 1.',
      caption: 'Quanto mais alto, mais gente bate o pé. O que se ouve na sétima?',
    }),
    'Cada música de uma lista é uma **faixa**, e a ordem em que uma puxa a outra é o **encadeamento**. Weza subiu devagar até a sexta, a mais barulhenta. Na sétima pôs uma voz sozinha. Essa **transição**, a passagem de uma faixa para a seguinte, tem um degrau de propósito: metade do candongueiro para de falar.',

    heading('O que a ordem não conta'),
    'Imagine um ensaio cujos parágrafos foram escritos por outra pessoa. A você cabe arrumá-los e anotar na margem. É esse o trabalho do **curador** de uma playlist.',
    table(
      ['Faixa', 'O comentário de Weza'],
      ['1. *Já vou*, Trio Paragem', 'Começa com um assobio. Guarda-o, que ele volta.'],
      [
        '6. *Cabe mais um*, Kotas do Largo',
        'Kota é gente mais velha, que se respeita. Estes têm setenta anos e tocam bué depressa.',
      ],
      [
        '7. *Tampa*, Julieta Zau',
        'Gravada na cozinha. Se o motorista desligar o motor, ouve-se a colher.',
      ],
      ['10. *Já volto*, Trio Paragem', 'Dois anos depois da primeira. Agora são dois.'],
    ),
    source('Músicas e artistas inventados para este livro.'),
    'Sem os comentários, ouvimos a viagem subir, cair e recomeçar. Que no trio falta um, nenhuma ordem diria. E o assobio do fim já não é o mesmo do começo.',
    'Antes da primeira faixa vem o **texto de abertura**, que diz para quem é a lista, e para que momento. O de Weza tem cinco palavras: “Para quem vai de pé.”',
    callout(
      'De cabeça',
      'Pense em três músicas que você sabe cantar. Cante o fim de uma e emende o começo de outra. Qual das seis ordens faz alguém rir?',
    ),
    'Se puder, procure o disco *Construção* (1971), de Chico Buarque, e não mude a ordem. No fim da quarta faixa volta um pedaço da primeira.',
  ],

  questions: [
    {
      ask: 'Monte uma lista de cinco músicas para uma tarefa que você detesta e escreva uma linha sobre cada uma.',
      hint: 'Para descascar alho, alguém deixou a mais longa em segundo lugar e anotou: “aqui a mão já cheira, não adianta fugir”. Em que minuto da sua tarefa bate a vontade de desistir? Que música deve chegar nessa hora?',
    },
    {
      ask: 'Toque a lista de Weza de trás para a frente. Que viagem é essa, e que comentário deixou de servir?',
      hint: 'Folheie um álbum de família do fim para o começo: os avós rejuvenescem, e a casa perde paredes. Que legenda passaria a mentir? Na lista, desconfie de palavras como “volta” e “depois”.',
    },
    {
      ask: 'Uma lista sem comentário nenhum pode ser melhor do que a mesma lista comentada?',
      hint: 'Lembre um passeio com guia e outro sem. O que você achou sozinho, e o que teria passado sem ver? Depois escolha um comentário da tabela para apagar e um para salvar.',
    },
  ],
});
