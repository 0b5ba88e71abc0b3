/*
 * Teaches self-similarity by letting the reader meet it in a fern, carry out a rule by hand, and
 * then inspect four drawings. The reading array fixes that path: the definition comes before the
 * steps, the steps before the fractals call, and the drawings before the section that explains why
 * one of them does not belong. The drawings are part of the reading, so this topic passes no
 * separate activities list. The questions then ask the reader to find, invent and judge such
 * rules. Fractals comes from a path relative to this folder, unlike the shared writing helpers.
 */
import { callout, figure, heading, steps, topic } from '#book/write.ts';
import { fractals } from './activities/fractals/record.ts';

/**
 * The fourth step says to go back to "passo 2" by number, so inserting a step before the second
 * one would send the reader to the wrong place. Each round leaves three triangles for every one:
 * 3, 9, 27, then 81 after four rounds, with sides one sixteenth of the first. A 16 cm side is down
 * to 1 cm, which is why the text says the pencil is too thick by then. The paragraph after the
 * steps promises the triangle "junto com três companheiros", so the drawings list must hold four
 * entries, with the triangle among them.
 */
export default topic({
  id: 'b3t1',
  title: 'Fractais',
  skills: ['EM13LGG602', 'EM13LGG603'],

  reading: [
    'Arranque um pedacinho de uma folha de samambaia. Ele parece uma folha de samambaia. Arranque um pedacinho do pedacinho. Adivinhe.',
    figure('07-samambaia.svg', {
      alt: 'Uma folha de samambaia. Um círculo marca um dos seus ramos, que aparece aumentado ao lado: é igual à folha inteira. Outro círculo marca um ramo do ramo, aumentado também, e a forma se repete.',
      caption: 'Três tamanhos, uma forma só.',
    }),
    'Quando a parte se parece com o todo, e a parte da parte também, há **autossimilaridade**. As figuras construídas assim se chamam **fractais**. Quem inventou a palavra, em 1975, foi o matemático Benoît Mandelbrot, a partir do latim *fractus*, quebrado. Ele andava intrigado com o que a régua não sabe medir: nuvem, montanha, casca de árvore, beira de praia.',

    heading('Uma regra teimosa'),
    'Um fractal de computador nasce de uma **regra** que se aplica ao próprio resultado. Cada volta é uma **iteração**. Dá para ser o computador, com lápis e régua:',
    steps(
      'Desenhe um triângulo grande, de lados iguais.',
      'Marque o meio de cada lado e ligue os três pontos. Surgiram quatro triângulos.',
      'Pinte o do centro e esqueça-o.',
      'Nos outros três, volte ao passo 2.',
    ),
    'Na quarta volta o seu lápis já está grosso demais. O papel acabou; a regra, não. Esse é o triângulo de Sierpiński, e você pode vê-lo abaixo junto com três companheiros.',

    fractals('b3t1', {
      title: 'Quatro desenhos, quatro regras',
      instruction: 'Escolha um desenho e procure, dentro dele, uma cópia menor do desenho inteiro.',
      drawings: [
        {
          kind: 'sierpinski',
          label: '🔺 Triângulo',
          text: 'Um triângulo feito de três triângulos menores, um em cima e dois embaixo, com um vazio no meio. Cada um dos três também é feito de três, e assim por diante, até ficarem do tamanho de um grão.',
        },
        {
          kind: 'tree',
          label: '🌳 Árvore',
          text: 'Um tronco branco se abre em três galhos, e cada galho em mais três, sempre menores e mais verdes. Cubra o tronco com o dedo: qualquer galho parece uma árvore inteira.',
        },
        {
          kind: 'fern',
          label: '🌿 Samambaia',
          text: 'Cinquenta mil pontos verdes formam uma folha de samambaia. Nenhum foi desenhado à mão: quatro regras simples, sorteadas a cada ponto, dizem onde cai o seguinte. Cada raminho repete a folha.',
        },
        {
          kind: 'spiral',
          label: '🌀 Espiral',
          text: 'Seis fitas coloridas giram em torno do mesmo centro e se abrem até sair do quadro. É bonita, e não é um fractal: aumente um pedaço de fita, e só restará uma curva, sem espiral nenhuma dentro.',
        },
      ],
    }),

    heading('O intruso'),
    'Muita gente chama de fractal qualquer desenho que gira ou se repete. A espiral que você viu gira. O piso de azulejos e o favo de mel repetem. Nenhum dos três guarda o todo dentro da parte, e por isso ficam de fora.',

    heading('Antes do computador'),
    'Por volta de 1831, o japonês Katsushika Hokusai gravou em madeira *A grande onda de Kanagawa*. A crista da onda termina em garras de espuma. As garras terminam em garras. Faltava mais de um século para a palavra existir, e o olho dele já conhecia a coisa.',
    'Na Zâmbia, no sul da África, aldeias do povo Ba-ila foram construídas em anel. Cada família tinha ali o seu próprio anel de casas, e os anéis cresciam da entrada para o fundo. Quem contou isso a outros matemáticos foi o pesquisador Ron Eglash, que encontrou fractais também em tecidos, esculturas e penteados africanos.',
    callout(
      'No Acre',
      'Visto de um avião, um igarapé entra num igarapé maior, que entra no Moa, que entra no Juruá. Vire o mapa de cabeça para baixo. É um rio ou uma árvore?',
    ),
  ],

  questions: [
    {
      ask: 'Procure um fractal na natureza ou na cozinha e desenhe-o em três tamanhos.',
      hint: 'Corte, quebre ou olhe bem de perto, e pergunte sempre a mesma coisa: este pedaço se parece com o inteiro? Uma laranja não passa no teste, porque um gomo não é uma laranjinha. Teste três candidatos antes de escolher. Os que se dividem em ramos costumam ir mais longe.',
    },
    {
      ask: 'Invente uma regra que caiba em uma frase e aplique-a quatro vezes. O que apareceu?',
      hint: 'Comece com uma forma fácil, como um quadrado ou um traço. A regra deve mandar fazer algo com cada parte que a rodada anterior deixou: “em cada canto, um quadrado com a metade do tamanho”. Não tente adivinhar o fim. Se ficar feio, mude uma palavra da regra, e não o desenho.',
    },
    {
      ask: 'Se é o computador que faz os cinquenta mil pontos da samambaia, quem é o artista?',
      hint: 'Pense em outros casos em que alguém escreve as instruções e outro as cumpre: um compositor e uma orquestra, um arquiteto e os pedreiros, uma receita e quem a cozinha. O que se decidiu antes do primeiro ponto? Alguma decisão ficou para depois do último?',
    },
  ],
});
