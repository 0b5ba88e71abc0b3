/*
 * Builds one Portuguese lesson, about how a news story changes once it is published on screen, and
 * exports it as a single topic value. The helper calls run while the module loads, and their
 * results sit in arrays beside plain strings, so array order is the order of the lesson. The
 * reading introduces updates, links, corrections, clickbait and reader comments through one
 * running story. The true-or-false statements then test those ideas against the same story, and
 * the open questions ask the student to write a headline and a correction.
 */
import { callout, heading, list, source, topic } from '#book/write.ts';
import { clipping, statements } from './pieces.ts';

/**
 * Details here depend on each other across strings. The opening 11h20 version says the melon is
 * the size of a fusca, and the correction in the clipping quotes that error, so both must change
 * together. The edition line gives 11h20 and 14h10, a gap of 2h50 that the title rounds to three
 * hours. The lead note speaks of a last sentence that would be a link, so the first clipping
 * paragraph must keep ending with the poster sentence. In statements, each tuple holds the claim,
 * its truth value and an explanation that has to agree with that value.
 */
export default topic({
  id: 't33',
  title: 'A notícia na tela',
  skills: ['EF69LP03'],

  reading: [
    '**11h20.** *Objeto verde e redondo, do tamanho de um fusca, boia no canal 3. Moradores falam em melancia.*',
    source('Notícia on-line escrita para este livro.'),
    'O Ouriço sai em papel, às sextas. Quem erra na sexta passa sete dias vermelho. Já A Catraia, de Santos, também tem uma página na internet, e ali o texto pode mudar antes do almoço. Petra mandou a Rio Branco as duas versões, impressas. Esta é a segunda:',
    clipping('t33-melancia', {
      title: 'A mesma notícia, três horas depois',
      paper: 'A Catraia',
      edition: 'Publicada às 11h20 · Atualizada às 14h10',
      headline: 'Melancia gigante do canal 3 é de isopor',
      text: [
        'A melancia que boiou hoje no canal 3 é de isopor e caiu do caminhão de um grupo de teatro. Na peça, ela faz o papel de lua. *Veja o cartaz da peça.*',
        '**Correção:** a primeira versão dizia que ela era do tamanho de um fusca. Petra mediu: é do tamanho de uma geladeira.',
      ],
      notes: {
        edition:
          'A **atualização** traz o que se descobriu depois. Com a hora à vista, o leitor sabe qual versão está lendo.',
        lead: 'Na tela, a última frase seria um **hiperlink**, ou link: um toque leva a outra página. Antes de tocar, pergunte o que ela pode provar.',
        text: 'A **correção** diz qual era o erro. Trocar o número em silêncio seria mais fácil e menos honesto.',
      },
    }),
    source('Página escrita para este livro.'),

    heading('A isca'),
    'O primo de Petra sugeriu outro título: “Você não vai acreditar no que boiava no canal!”. Muita gente tocaria. Mas compare: o título dela conta que é de isopor, e o dele esconde até a melancia. Um título que guarda a informação para ganhar o toque é uma **isca de clique**. Peixe esperto pergunta pelo anzol.',

    heading('Embaixo da notícia'),
    'No pé da página ficam os **comentários**. Quem escreve ali são os leitores, e não o jornal. Naquela tarde havia três:',
    list(
      '“Eu sabia!” *(Não sabia.)*',
      '“É a nossa lua! Passamos aí às cinco.”',
      '“Alguém provou?”',
    ),
    source('Comentários escritos para este livro.'),
    'O segundo virou notícia. Antes, Petra ligou para o teatro e confirmou.',
    callout(
      'Atualize no papel',
      'Escreva em duas linhas uma novidade da sua manhã e anote a hora. À noite, volte a ela. O que se descobriu? O que estava errado? Faça a segunda versão sem apagar a primeira.',
    ),
  ],

  activities: [
    statements(
      't33',
      [
        'Se uma notícia foi atualizada, é porque a primeira versão estava errada.',
        false,
        'Às vezes, o fato é que andou. De manhã a melancia não tinha dono; à tarde, tinha um teatro inteiro.',
      ],
      [
        'Um texto cheio de links já está comprovado.',
        false,
        'Depende de aonde eles levam. O cartaz da peça prova que a peça existe, e não o tamanho da melancia.',
      ],
      [
        'O jornal é o autor do que se lê nos comentários.',
        false,
        'Ali falam os leitores. O jornal pode aproveitar uma pista, depois de conferi-la.',
      ],
      [
        'A isca de clique esconde do leitor o que ele veio saber.',
        true,
        'É assim que ela ganha o toque. “Melancia gigante é de isopor” também desperta curiosidade, e conta.',
      ],
      [
        'Uma correção à vista pode aumentar a confiança no jornal.',
        true,
        'Quem mostra onde errou ajuda o leitor a acreditar no resto.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Transforme uma isca de clique em um título que informa sem perder a graça.',
      hint: 'A isca “O que este gato fez vai mudar a sua vida” pode virar “Gato abre geladeira e divide o queijo”. A graça estava no fato, e a isca o escondia. Invente uma isca sobre algo que aconteceu em casa. Depois conte logo no título quem fez o quê, em até oito palavras.',
    },
    {
      ask: 'Escreva a correção que um jornal publicaria depois de errar o nome de alguém.',
      hint: 'Uma boa correção tem três partes curtas: o que se publicou, o que é certo e onde estava o erro. “Dissemos que a banda toca frevo. Ela toca polca. O erro estava na legenda.” Não precisa de desculpa comprida. Imagine a pessoa lendo: o que ela quer encontrar ali?',
    },
  ],
});
