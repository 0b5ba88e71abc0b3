/*
 * Builds the topic on borrowed words, which opens section b5. The reading follows a road with two
 * directions: off and delivery come into Brazil, cashew goes out and turns up on a packet in
 * Toronto, and words such as outdoor prove to have another meaning abroad. The activities come
 * after it because they rest on facts told there, such as the bill of 1999 that never became law.
 * Unlike the topics on either side, it has no sorting game and ends its activities with typed
 * gaps, where the reader supplies the missing word.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';
import { pairs, sentences, statements, typed, wall } from './pieces.ts';

/**
 * In typed the second item is one string or an array of accepted answers. The sign with old price
 * 100 and new price 70 drops 30 of 100, so off, discount, less and cheaper all fit after 30%,
 * while only cashew is listed for the nut. An answer that also fits goes in the array. The
 * statement on outdoor is false because the English word means in the open air, the mistake that
 * sends Rildo to garden chairs. The alt text describes both arrows and their words, so it must
 * change with the drawing.
 */
export default topic({
  id: 't9',
  title: 'Palavras emprestadas',
  skills: ['EM13LGG401'],
  reading: [
    'Da balsa até a loja de ventiladores são duzentos passos, e Ketlen vai lendo. *Delivery*, na pizzaria. *Self-service*, no almoço a quilo. *Sale*, nos sapatos. O *food truck* tem toldo, mesas e um pé de mamão na frente; rodar, não roda desde a inauguração. E na vitrine da própria Ketlen, pendurado no ventilador maior: *30% OFF*.',
    'Um senhor entrou, leu a placa com atenção e quis saber onde ficava o botão do *on*.',

    heading('Palavras que se mudam'),
    'Ele tinha razão de perguntar. Num aparelho, *off* é desligado. Depois de um número, é desconto: trinta por cento a menos. A palavra veio de fora e trouxe na mala dois sentidos.',
    'Quando uma língua pega uma palavra de outra, faz um **empréstimo** (*loanword*). É um empréstimo curioso: ninguém devolve, e o dono não fica sem. Se a palavra conserva a roupa com que chegou, como *delivery*, é um **estrangeirismo**. Com o tempo, muitas trocam de roupa. *Football* virou futebol, e *beef*, bife.',
    'Nada disso é erro. Às vezes a palavra chega junto com a coisa. Às vezes vem só para a loja parecer mais moderna, e aí vale olhar quem ficou do lado de fora da vitrine sem entender.',

    heading('A estrada tem duas mãos'),
    'Rildo, primo de Ketlen, mora em Toronto, no Canadá. De lá mandou a foto de um pacote:',
    callout(
      'CASHEWS / NOIX DE CAJOU',
      '[[Roasted|torradas]], with a little salt. The tree is from Brazil, and so is the name. Indigenous people there said it first. Then it learned Portuguese, took a ship and changed its [[spelling|jeito de escrever]]. The soft red fruit stayed at home, because it hates ships.',
      'Open here. Share them, or eat them in the [[closet|armário]].',
    ),
    source('Rótulo inventado para este livro.'),
    'O nome está em inglês e em francês, porque no Canadá a lei pede as duas línguas nos pacotes. E nas duas é o nosso **caju**, que já era do tupi antes de ser do português. *Jaguar* e *piranha* fizeram a mesma viagem.',
    figure('09-estradas.svg', {
      alt: 'Duas setas entre o Brasil, à esquerda, e as terras de língua inglesa, à direita. Na de cima, um caju vai para a direita: caju vira cashew. Na de baixo, uma bola vem para a esquerda: football vira futebol.',
      caption: 'Quem emprestou a quem?',
    }),

    heading('Inglês que não sai do Brasil'),
    'No mês seguinte, Rildo procurou em Toronto um *outdoor* para anunciar. Levaram-no a ver cadeiras de jardim. *Outdoor*, em inglês, é ao ar livre. O anúncio enorme na beira da estrada tem outro nome.',
    table(
      ['Nós dizemos', 'Em inglês é'],
      ['outdoor', '[[billboard|outdoor, o anúncio]]'],
      ['shopping', '[[mall|shopping center]]'],
      ['smoking, o traje', '[[tuxedo|smoking]]'],
    ),
    'Quando enfim achou um, escreveu nele:',
    callout(
      'Rildo’s Juice Bar',
      'You can’t say it, but you can drink it: *cupuaçu, taperebá, graviola*. [[Point at|aponte para]] the picture. We understand fingers. First glass: half price. Second glass: we teach you the name.',
    ),
    source('Anúncio inventado para este livro.'),
    'Lá, o estrangeirismo é *cupuaçu*.',

    heading('E pode?'),
    'Em 1999, um projeto de lei quis limitar as palavras estrangeiras no Brasil. Nunca virou lei. O que vale para a vitrine é o Código de Defesa do Consumidor, que você já conhece. Ele pede que a oferta dê informações corretas, claras e **em língua portuguesa**. *Sale* pode enfeitar a porta. O preço, o prazo e o defeito do produto têm de se entender sem dicionário.',
    'Ketlen trocou a placa: “30% de desconto. O botão de ligar fica atrás.”',
    wall(
      9,
      'Weslen leu a palavra nova em voz alta, e um só morador obedeceu: o cachorro da balsa, que foi treinado com palavras estrangeiras. Sentou-se e esperou o biscoito. Para ele, *sit* é um empréstimo dos bons. As pessoas continuaram de pé, discutindo em que lugar.',
    ),
  ],

  activities: [
    pairs(9, {
      loanword: 'empréstimo de outra língua',
      delivery: 'entrega',
      cashew: 'castanha de caju',
      billboard: 'anúncio enorme na estrada',
      sale: 'liquidação',
      spelling: 'jeito de escrever',
    }),
    sentences(
      9,
      [
        'Esta palavra veio do Brasil.',
        'This word came from Brazil.',
        'these',
        '“This” mostra uma coisa só, e “these”, várias. De onde se vem é “from”.',
      ],
      [
        'Ninguém é dono de uma palavra.',
        'Nobody owns a word.',
        'own',
        '“Ser dono de” cabe num verbo: to own. Com “nobody”, ele ganha um s.',
      ],
    ),
    statements(
      9,
      [
        'Palavras brasileiras também entraram no inglês.',
        true,
        '“Cashew”, “jaguar” e “piranha” saíram do tupi e passaram pelo português.',
      ],
      [
        'Em Toronto, quem pede um “outdoor” recebe um anúncio de estrada.',
        false,
        'Recebe um olhar confuso. O anúncio é “billboard”; “outdoor” é ao ar livre.',
      ],
      [
        'Desde 1999, uma lei limita as palavras estrangeiras nas lojas do Brasil.',
        false,
        'Naquele ano houve um projeto, que nunca virou lei.',
      ],
      [
        '“Futebol” é um empréstimo que já trocou de roupa.',
        true,
        'Veio de “football” e hoje se escreve e se fala à nossa moda.',
      ],
    ),
    typed(
      9,
      [
        'In English, a very big ad beside the road is a ___.',
        ['billboard', 'hoarding'],
        'No Brasil, a mesma coisa atende por outdoor.',
      ],
      [
        'In English, the nut of our “caju” is a ___ nut.',
        'cashew',
        'O som mudou no caminho, e a castanha não.',
      ],
      [
        'Old price: 100. New price: 70. The sign says: “30% ___ today.”',
        ['off', 'discount', 'less', 'cheaper'],
        'Depois de um número, “off” é desconto. O botão é outra conversa.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Ketlen quer manter na vitrine uma única palavra em inglês. Qual você deixaria, e que informação poria ao lado, em português?',
      hint: 'Numa sorveteria, “milkshake” não tem substituto curto, e todo mundo pede assim. Já “topping” deixa gente sem cobertura por vergonha de perguntar. Teste a palavra com três fregueses de idades diferentes.',
    },
    {
      ask: 'Escolha uma comida, um bicho ou uma dança do Brasil que o inglês ainda não emprestou. Apresente-a em inglês, em três frases, como num rótulo.',
      hint: 'Para “rede”, se o inglês não tivesse “hammock”: “A rede is a bed with no legs. It hangs between two trees. Lie down, and forget your phone.” Diga primeiro o que é, depois o que faz, e por fim convide.',
    },
    {
      ask: '“Se há palavra em português, usar a estrangeira é exibição”, diz um freguês. “Se todo mundo entende, a palavra já é nossa”, diz outro. Responda aos dois.',
      hint: 'Experimente com “bife”. Quem reclamaria dele hoje? Depois, com “coffee break”. Talvez a resposta dependa de quanto tempo a palavra tem de casa, ou de quem está na sala. Dê um exemplo que complique a vida de cada freguês.',
    },
  ],
});
