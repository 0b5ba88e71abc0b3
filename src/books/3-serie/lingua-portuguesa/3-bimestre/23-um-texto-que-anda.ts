/*
 * Holds a lesson on rewriting one text for different media, following a circus review as it
 * becomes a leaflet, a radio spot, a photo caption and a letter. The full review is given before
 * the versions, since they can be judged only against it, and the prose then names what each
 * medium demands. A second part sets the limit: a version may leave things out but may not invent
 * praise. The content is assembled once on import, as strings and helper results in reading order,
 * and given to topic as a single object with its questions.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';

/**
 * Facts in the review are reused further on, so they must stay in step. It says nine of eleven
 * acts are good, and the later remark about two bad ones is 11 - 9. The leaflet quotes its line on
 * the doctor word for word, and quoting it differently would break the lesson's own rule. The
 * figure's alt text mirrors the table: the radio row gives day and time twice, the caption keeps
 * just the fact, and the letter alone keeps a defect, the weak tamer. Its question about the piece
 * that made every trip is answered by the fact. A fifth version would clash with the question
 * asking for one.
 */
export default topic({
  id: 't23',
  title: 'Um texto que anda',
  skills: ['EM13LP29'],

  reading: [
    'No Circo Marcelino trabalha uma pessoa. Marcelino vende o ingresso, apaga a luz, entra de equilibrista e cai. Volta de médico e se socorre.',
    'Ceci viu tudo da primeira fila. No dia seguinte, havia uma resenha no mural da praça:',
    callout(
      'Onze artistas',
      'Marcelino é onze artistas, e nove são bons. O melhor é o médico, que chega com cara de quem estava dormindo. O domador cansa: o leão é um gato, e até o gato boceja. Quem se senta na frente sai molhado. Vale a noite, sobretudo para quem já teve de fazer tudo sozinho.',
    ),

    heading('Quatro passeios'),
    'O texto gostou da rua e foi andar.',
    table(
      ['Suporte', 'Como ficou'],
      [
        '**Folheto**',
        'UM HOMEM, ONZE ARTISTAS! “O melhor é o médico” (Ceci). Circo Marcelino, sábado, 19h, na praça. Traga guarda-chuva.',
      ],
      [
        '**Rádio**',
        'Você, que está lavando a louça sozinho: o Marcelino faz um circo inteiro assim. Cai, e ele mesmo se socorre. Vale a noite! Sábado, às sete, na praça. Repito: sábado, às sete.',
      ],
      ['**Legenda**', 'O médico Marcelino procura o equilibrista Marcelino, que acaba de cair.'],
      [
        '**Carta**',
        'Tia Geralda, lembra que a senhora quis fugir com um circo? Chegou um com vaga em todas as funções. O médico é ótimo. O domador é fraco, e a senhora faria melhor.',
      ],
    ),
    source('Textos escritos para este livro.'),
    'Refazer um texto para outro leitor, outro lugar ou outro fim é uma **retextualização**. Cada **suporte** faz a sua exigência. O folheto tem três segundos, e começa por uma **chamada**, a frase que segura quem ia passando. No rádio não se volta a linha, e o dia é dito duas vezes. A legenda não descreve a foto: conta o que ela não mostra. A carta tem um leitor só, com nome e passado.',
    figure('23-pecas.svg', {
      alt: 'Quatro suportes com peças coloridas dentro. Folheto: fato, opinião, dia e hora. Rádio: fato, opinião, dia e hora duas vezes. Legenda: só o fato. Carta: fato, opinião e defeito.',
      caption: 'Que peça fez todas as viagens?',
    }),

    heading('O que não se perde na estrada'),
    'O primeiro folheto dizia: “Perfeito, garante a crítica”. Ceci foi à gráfica de chinelo. Ela tinha visto dois artistas ruins em onze.',
    'Deixar o domador de fora era um direito do folheto, porque ali não cabe tudo. Inventar um elogio, não. Na **circulação**, o caminho que faz de mão em mão, um texto muda de tamanho, de ordem e de tom. O que ele afirma continua a ter dona.',
  ],

  questions: [
    {
      ask: 'Leve a resenha de Ceci a um quinto lugar: uma placa na estrada, um recado gravado, uma camiseta. O que mudou, e o que ficou?',
      hint: 'Uma receita de bolo virou ímã de geladeira e perdeu tudo, menos quatro números. Comece pelo tempo que o leitor terá. Depois pense no que ele precisa saber para não ser enganado.',
    },
    {
      ask: 'Dá para recortar um elogio de uma crítica ruim sem mentir? Mostre um exemplo e um limite.',
      hint: 'De “surpreende que alguém pague por isso”, um cartaz aproveitou “Surpreende!”. Todas as letras são verdadeiras. Leia o seu recorte em voz alta, como se a autora da crítica estivesse na sala.',
    },
  ],
});
