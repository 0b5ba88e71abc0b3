/*
 * Puts together a topic on pictures made or altered by computer, resting on one idea stated early:
 * a digital image is a list of numbers that can be changed. Pixel art, GIF, cinemagraph and glitch
 * art are then taken in turn, and the figure and the table gather them in that same order as a
 * summary. The warning about flashing images closes the reading, after the reader has met
 * techniques that animate. A memory game and three drawing or thinking tasks follow, and they take
 * for granted the vocabulary built up before them.
 */
import { callout, figure, heading, memory, table, topic } from '#book/write.ts';

/**
 * The game covers more than this topic: the pairs for Samambaia, Fractal and Mandelbrot rest on
 * the fractals reading, b3t1, so that topic has to come first, and changes there can leave these
 * clues without support. Each pair is a two-item array with the term first and its clue second,
 * and each clue should fit just one term. GIF and Cinemagraph both involve movement, so one clue
 * says loop and the other says a single moving element. Table rows need two cells to match the
 * heading row. The flashing limit of three per second leaves at least a third of a second per
 * flash.
 */
export default topic({
  id: 'b3t2',
  title: 'Imagens do Computador',
  skills: ['EM13LGG601', 'EM13LGG603'],

  reading: [
    'São Paulo, 1969. O artista Waldemar Cordeiro e o físico Giorgio Moscati pegam a foto de um casal de namorados e a transformam em números. O computador ocupa uma sala e não tem tela. Horas depois, a impressora devolve o casal feito de letras e sinais. De perto é uma sopa. Da porta, eles se abraçam.',
    'A série se chama *Derivadas de uma imagem* e está entre as primeiras obras de **arte computacional** do Brasil. O que os dois descobriram vale para a foto que você tirou hoje: no computador, toda imagem é uma lista de números. E uma lista pode ser mexida.',

    heading('O quadradinho'),
    'Cada ponto de uma imagem digital é um **pixel**. Os primeiros jogos tinham tão poucos que era preciso escolher um por um: três para o bigode, dois para o olho. O que era aperto virou estilo. Na **pixel art**, o artista quer que você veja os quadradinhos.',

    heading('A imagem que recomeça'),
    'O **GIF** apareceu em 1987, para mandar figuras pela internet lenta da época. Ele guarda vários quadros num arquivo só e, no fim, volta ao primeiro. Esse recomeço sem fim é o **loop**. Um bom loop esconde a emenda, e você fica três minutos olhando um gato cair da mesma cadeira.',
    'No **cinemagraph**, quase tudo para. É uma foto em que um único detalhe se mexe: o vapor do café, uma cortina, o cabelo de alguém. O nome é de 2011. Como o resto está imóvel, aquele pouquinho de movimento parece mágica, ou fantasma.',

    heading('O erro de propósito'),
    'Um arquivo estragado abre com faixas fora do lugar e cores que ninguém pediu. Essa falha se chama *glitch*. Na **glitch art**, o artista a provoca. Ele apaga um trecho do código, troca dois números, salva, olha. É a máscara rachada de Juçara, só que o sol é um editor de texto.',
    figure('08-quatro-barcos.svg', {
      alt: 'Quatro quadros com o mesmo barquinho. Pixel art: ele é feito de quadradinhos. GIF: três quadros em fila e uma seta que volta ao primeiro. Cinemagraph: tudo parado, e só a fumaça tem marcas de movimento. Glitch: o barco está cortado em faixas, fora do lugar e com cores trocadas.',
      caption: 'Um barco, quatro jeitos de ser imagem digital.',
    }),
    table(
      ['Técnica', 'O que se mexe'],
      ['Pixel art', 'nada, ou quadro a quadro'],
      ['GIF', 'a cena toda, em loop'],
      ['Cinemagraph', 'um detalhe'],
      ['Glitch art', 'a ordem dos dados'],
    ),
    callout(
      'Cuidado com quem vê',
      'Imagem que pisca depressa pode provocar crises em pessoas com epilepsia e mal-estar em muitas outras. Quem cria tem de saber disso: nada deve piscar mais de três vezes por segundo. Se a ideia depende do pisca-pisca, troque a ideia.',
    ),
  ],

  activities: [
    memory('b3', {
      title: 'Memória da imagem',
      symbol: '📜',
      turnBack: 900,
      pairs: [
        ['Samambaia', 'Folhinha replica a folha'],
        ['Fractal', 'Autossimilar em escala'],
        ['GIF', 'Imagem animada em loop'],
        ['Glitch art', 'Arte de erros digitais'],
        ['Mandelbrot', 'Cunhou o termo “fractal”'],
        ['Cinemagraph', 'Foto com um elemento em movimento'],
      ],
      mascot: { done: 'MANDOU BEM! Completou o jogo da memória! 🧠🏆' },
    }),
  ],

  questions: [
    {
      ask: 'Numa folha quadriculada, desenhe seu bicho preferido com, no máximo, sessenta quadradinhos pintados.',
      hint: 'Descubra primeiro qual parte faz o bicho ser ele. Numa girafa, o pescoço gasta metade do orçamento, e as manchas talvez nem entrem. Pinte só o contorno, afaste a folha e aperte os olhos. Depois tire quadradinhos, um de cada vez, até o bicho sumir. Volte um passo.',
    },
    {
      ask: 'Olhe em volta agora e imagine a cena como um cinemagraph. Que detalhe continuaria a se mexer? O que mudaria na história?',
      hint: 'Congele tudo: as pessoas, o ventilador, a mosca. Agora solte uma coisa só. Numa cozinha, se apenas a chama do fogão se mexesse, alguém teria esquecido a panela? Teste dois detalhes diferentes. A cena é a mesma, e o medo, a graça ou a saudade trocam de lugar.',
    },
    {
      ask: 'Um glitch provocado é diferente de um glitch que aconteceu sozinho? A imagem pode ser idêntica.',
      hint: 'Compare com tropeçar na rua e com um palhaço que tropeça. O chão é o mesmo, o tombo também. O que muda para quem cai? E para quem vê? Se o artista não contasse que foi de propósito, você teria como saber? Isso importa?',
    },
  ],
});
