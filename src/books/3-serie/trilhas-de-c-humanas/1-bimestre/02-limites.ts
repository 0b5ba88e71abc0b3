/*
 * Defines the topic that separates three overlapping Amazons, the legal, the natural and the
 * international one, and then turns to the region's cities. Three phone calls about one shop
 * poster open the reading, and each caller stands for a different case: Cuiabá is inside the law's
 * line but outside the forest, Iquitos the reverse, and Rio Branco is in both. The list then gives
 * the definitions on which the chart, the sorting activity and several quiz answers depend. A
 * change to one of those definitions therefore has to be followed through the rest of the object.
 * The second half prepares the quiz questions on city services and on a district far from its
 * seat.
 */
import {
  barChart,
  callout,
  figure,
  heading,
  list,
  sortZones,
  source,
  table,
  topic,
} from '#book/write.ts';

/**
 * The chart's bars, 45, 49 and 59, are shares of Brazil for areas that overlap, so they aren't
 * meant to add up to 100. In `sortZones` a place's answer is the zone it is listed under, and
 * moving it changes the answer. The Porto Clarão table is balanced to leave one sound choice:
 * residents go from 40 to 92 thousand, 2.3 times as many, while streets with sewers go from 31 to
 * 33 and beds from 60 to 64. Jobs grow 2.5 times, from 6 to 15, and the boat trip shortens, which
 * rules out those options. Check these ratios before altering a figure.
 */
export default topic({
  id: 'c02',
  title: 'Três Amazônias e muitas cidades',
  skills: ['CHSOA1C1'],

  reading: [
    'O cartaz da loja prometia: “Frete grátis para toda a Amazônia!” Na segunda-feira, tocaram três telefones.',
    'Bráulio, de Cuiabá, citou uma lei: sua oficina fica na Amazônia. Gildete, de Rio Branco, nem discutiu. Alcione mora em Iquitos, no Peru, e descreveu a janela: o mesmo rio, a mesma mata, o mesmo mosquito. O gerente desligou os três aparelhos e foi procurar um mapa. Achou o primeiro, o segundo e o terceiro.',

    figure('02-tres-amazonias.svg', {
      alt: 'Mapa do norte da América do Sul. Uma grande mancha verde, a floresta, vai de Iquitos, no Peru, até Belém. Uma linha vermelha contorna a Amazônia Legal, só no Brasil. Dentro da linha e da mancha estão Rio Branco, Manaus e Belém. Iquitos está na mancha, fora da linha. Cuiabá está dentro da linha, num pedaço amarelo sem floresta.',
      caption: 'Em verde, a floresta. Em vermelho, a lei. Quem está certo ao telefone?',
    }),
    list(
      'A **Amazônia Legal** foi criada por lei, em 1953, para o governo planejar a região e dar descontos em impostos. Reúne nove estados: os sete do Norte, Mato Grosso e a maior parte do Maranhão. Muito Cerrado entrou junto.',
      'O **bioma Amazônia** segue a natureza: clima, solo, plantas e bichos que formam um conjunto. Cuiabá, no Cerrado, está fora dele.',
      'A **Pan-Amazônia** atravessa fronteiras. A floresta ocupa terras de oito países, além da Guiana Francesa. Em 1978, os oito assinaram o Tratado de Cooperação Amazônica.',
    ),
    barChart('c02', {
      title: 'Que parte do Brasil cabe em cada recorte?',
      unit: '%',
      bars: [
        {
          label: 'Região Norte',
          value: 45,
          text: 'Sete estados inteiros. É o recorte das notícias sobre emprego, escola e eleição.',
        },
        {
          label: 'Bioma Amazônia',
          value: 49,
          text: 'Só a parte brasileira da floresta e dos campos que vivem com ela.',
        },
        {
          label: 'Amazônia Legal',
          value: 59,
          text: 'É a maior das três, porque a lei levou também Cerrado e um canto do Pantanal.',
        },
      ],
      source: 'Áreas do IBGE, arredondadas.',
    }),
    'A diferença sai nos jornais. “A Amazônia perdeu menos mata” e “a Amazônia perdeu mais mata” podem ser verdade na mesma semana, se cada manchete usar um mapa. Antes de comparar dois números, pergunte se eles falam do mesmo lugar.',

    heading('A floresta tem semáforo'),
    'Cerca de três em cada quatro moradores da Amazônia brasileira vivem em cidades. Nos anos 1980, a geógrafa Bertha Becker já falava em **floresta urbanizada**. Manaus, com mais de dois milhões de habitantes, é uma **metrópole**: de longe se vai a ela atrás de hospital, fábrica e universidade. Dela dependem cidades médias, das quais dependem outras, pequeninas. É a **rede urbana**. Nas cidades antigas, a rua principal é o rio. Nas novas, a estrada.',
    'Muitas cresceram antes da água encanada e do esgoto. Urbanizada, portanto, não quer dizer bem servida.',
    callout(
      'Carta de Altamira (PA)',
      'Portugal cabe inteiro em Altamira, o maior **município** do Brasil, e ainda sobra lugar. A **cidade** é só um pontinho dele. Quem mora no distrito de Castelo dos Sonhos viaja perto de mil quilômetros para resolver um papel na sede. E ela fica no mesmo município.',
    ),
  ],

  activities: [
    sortZones('c02', {
      title: 'O frete é grátis?',
      instruction: 'Toque em um lugar e depois no mapa a que ele pertence.',
      check: 'again',
      zones: [
        {
          emoji: '📜',
          label: 'Só na lei',
          items: ['Cuiabá (MT), no Cerrado', 'Palmas (TO), no Cerrado'],
        },
        {
          emoji: '🌳',
          label: 'Só na floresta',
          items: ['Iquitos, no Peru', 'Letícia, na Colômbia', 'Cobija, na Bolívia'],
        },
        {
          emoji: '📜🌳',
          label: 'Nas duas',
          items: ['Santa Rosa do Purus (AC)', 'Manaus (AM)', 'Altamira (PA)'],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Reescreva a promessa do cartaz de modo que ninguém mais telefone. Use no máximo quinze palavras.',
      hint: 'Uma piscina anunciava “desconto para crianças”, e apareceram homens de bigode com a mãe ao lado. Ela trocou a palavra por uma conta: “para quem nasceu depois de”. Que palavra do cartaz está causando a confusão? Que lista ou linha a substitui?',
    },
    {
      ask: 'Siga uma coisa que não se faz na sua cidade: um exame, um diploma, uma peça de moto. Desenhe o caminho até onde ela existe.',
      hint: 'Para os óculos de uma tia minha, o desenho teria quatro bolinhas: a vila, a cidade do oculista, a capital do laboratório e a fábrica da lente. Faça maior a bolinha de que mais gente depende. Aí está um pedaço da rede urbana.',
    },
  ],

  curiosities: [
    '🇫🇷 A maior fronteira terrestre da França não é com a Espanha. É com o Brasil, no Amapá.',
    '🗺️ Goiás já teve um pedaço na Amazônia Legal. Em 1988, o pedaço foi embora e virou Tocantins.',
    '✈️ A Iquitos só se chega de barco ou de avião. E lá moram mais de 400 mil pessoas.',
    '⛴️ De Belém a Manaus, o barco de passageiros leva uns cinco dias. Leve a rede e alguém bom de conversa.',
  ],

  quiz: {
    questions: [
      {
        text: [
          '**Prêmio Pé na Água.** Concorrem escolas dos sete estados do Norte, de todo o Mato Grosso e do Maranhão até o meridiano de 44 graus. O trabalho deve falar de um rio ou de um bicho da floresta. A turma vencedora subirá o Amazonas até Iquitos, no Peru, e ficará em dia com a lição de casa pelo caminho.',
          source('Regulamento escrito para este livro.'),
        ],
        q: 'A área de onde podem vir os trabalhos corresponde',
        right: [
          'à Amazônia Legal',
          'Norte, Mato Grosso e uma parte do Maranhão formam a lista da lei. O bioma aparece no tema e a Pan-Amazônia, no passeio, mas nenhum dos dois decide quem concorre.',
        ],
        wrong: [
          ['ao bioma Amazônia'],
          ['à Pan-Amazônia'],
          ['à Região Norte'],
          ['à bacia do Amazonas'],
        ],
      },
      {
        text: [
          table(
            ['Porto Clarão', '2005', '2025'],
            ['Moradores (em milhares)', '40', '92'],
            ['Empregos com carteira (em milhares)', '6', '15'],
            ['Ruas com rede de esgoto', '31', '33'],
            ['Leitos no hospital', '60', '64'],
            ['Horas de barco até a capital', '30', '22'],
            ['Famílias que se mudaram no ano', '300', '900'],
          ),
          source('Cidade e números inventados para este livro.'),
        ],
        q: 'Que problema urbano se agravou em Porto Clarão?',
        right: [
          'A falta de infraestrutura',
          'Há mais que o dobro de moradores para quase o mesmo esgoto e os mesmos leitos. As novecentas famílias que partiram chamam a atenção, mas a cidade cresceu assim mesmo.',
        ],
        wrong: [
          ['A perda de moradores'],
          ['A falta de empregos'],
          ['A distância da capital'],
          ['A alta dos aluguéis'],
        ],
      },
      {
        text: [
          'Minha avó vendia peixe na margem de cá e lavava roupa na pedra de lá. Ninguém achava estranho, nem o peixe. Hoje, para levar um tambaqui à outra margem, preciso de dois carimbos; para a roupa, ainda não decidiram. Quando a água sobe, o guarda trepa no telhado do posto e continua pedindo o documento. À tardinha, as crianças do outro lado cantam, muito afinadas, um hino que não é o nosso.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'Para quem mora nessa cidade, o rio passou a ser sobretudo',
        right: [
          'uma fronteira',
          'Carimbo, guarda, documento e outro hino: o rio que juntava as margens agora separa dois países. O peixe e a roupa lembram a feira e o quintal que ele já foi.',
        ],
        wrong: [['uma rua'], ['uma feira'], ['um quintal'], ['um calendário']],
      },
      {
        q: 'Qual destes estados está inteiro na Amazônia Legal, embora só uma parte dele pertença ao bioma Amazônia?',
        right: [
          'Mato Grosso',
          'O norte é de floresta; o resto, de Cerrado e Pantanal. O Maranhão também tem os dois tipos de terra, mas a lei não o incluiu por inteiro.',
        ],
        wrong: [['Maranhão'], ['Amazonas'], ['Mato Grosso do Sul'], ['Acre']],
      },
      {
        text: [
          'Senhora deputada,',
          'Moro no distrito do Jabuti, a novecentos quilômetros da prefeitura que me cobra o imposto. O cartório é longe, o ônibus é caro, e a estrada é aquela em que a senhora perdeu um sapato. Já pedimos as três coisas, uma por mandato. Desta vez, pedimos uma só. Queremos eleger uma prefeita que compre pão na mesma padaria que nós.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O que os moradores do distrito reivindicam agora?',
        right: [
          'Um município novo',
          'Prefeita que mora ali só existe se o distrito virar município. Cartório, ônibus e estrada foram os pedidos antigos, e viriam depois, com ela.',
        ],
        wrong: [
          ['Um cartório próprio'],
          ['Uma estrada melhor'],
          ['Um ônibus mais barato'],
          ['Uma padaria maior'],
        ],
      },
    ],
  },
});
