/*
 * Builds one lesson on sustainable clothing as a single literal passed to `topic` and exported as
 * the default. The reading sets out five stages of a garment's life, fibre, cloth, sewing, use and
 * end, and the rest keeps returning to them: the first open question asks for one sentence per
 * stage, and the first two quiz items ask which stage a letter or an advert is really about.
 * General layout helpers come from the shared writing module, while the card deck, region picker
 * and slider come from the neighbouring `pieces.ts`. Changing the list of stages therefore means
 * revisiting the figure, that question and those quiz items together.
 */
import {
  callout,
  checklist,
  figure,
  heading,
  pictures,
  source,
  table,
  topic,
} from '#book/write.ts';
import { deck, regions, slider } from './pieces.ts';

/**
 * Osmarina's quiz table has exactly one row passing both tests, someone waiting and ready today.
 * The coat waits for a June zip, the hammock's owner moved away, the backpack was replaced, and
 * the uniform needs three afternoons; the skirt takes two hours and is danced in tomorrow.
 * Changing a cell can create a second correct answer. In the materials table, keep three cells per
 * row and the questions last, since the prose sends readers to “a terceira coluna”. In the
 * checklist, `{ticked}` and `{total}` are literal text in ordinary quotes, not template
 * interpolation, so keep those names intact when rewording; the total for this list is six items.
 */
export default topic({
  id: 'c04',
  title: 'Moda Sustentável',
  skills: ['EM13LGG301'],

  reading: [
    '“Algodão. Tamanho M. Lavar à mão. É tudo o que a minha etiqueta diz de mim, e eu acho pouco. Fui planta. Fui fio num país e pano em outro. Uma moça me pregou a manga às onze da noite. Atravessei um oceano dobrada, fui usada nove vezes e estou há dois anos no fundo desta gaveta. Alguém aí me ouve?”',
    source('Depoimento de uma camiseta, escrito para este livro.'),
    'Uma roupa tem **ciclo de vida**: a fibra, o pano, a costura, o uso e o fim. “Sustentável” é uma palavra sobre o caminho inteiro. Quando a propaganda só fala de uma parada, pergunte pelas outras.',
    figure('04-ciclo.svg', {
      alt: 'Cinco paradas em fila, ligadas por setas: fibra, um capulho de algodão; pano, uma pilha dobrada; costura, uma máquina; uso, uma camiseta; fim, um monte de roupas. Por cima do uso, uma seta curva volta a ele mesmo, com a palavra remendo. Por baixo, uma seta vai do fim de volta à costura.',
      caption: 'As duas setas curvas são as mais baratas. Onde você já entrou em uma delas?',
    }),

    heading('A pressa'),
    'A **moda rápida** troca de coleção o tempo todo, vende barato e costura para durar até a próxima. O que sobra vai parar longe dos olhos: no deserto do Atacama, no Chile, há morros de roupa descartada, e parte dela ainda tem etiqueta.',
    'Alguém paga a diferença. Em 2013, em Bangladesh, desabou o Rana Plaza, um prédio cheio de oficinas de costura. Morreram mais de 1.100 pessoas. As rachaduras tinham aparecido na véspera, e mandaram todo mundo voltar ao trabalho. Desde então, muita gente pergunta às marcas: “Quem fez as minhas roupas?”',

    heading('Couro de fruta'),
    'A espanhola Carmen Hijosa trabalhava com couro. Visitou curtumes nas Filipinas, viu o estrago que faziam e largou o ofício. Passou anos estudando as folhas do abacaxi, que apodreciam no campo. Delas saiu um material que leva o nome de uma marca, *Piñatex*. Nenhum material novo é perfeito. Leia a terceira coluna com carinho.',
    table(
      ['Material', 'Vem de', 'Pergunte também'],
      ['Fibra de banana', 'caule, depois da colheita', 'quem a separa, e por quanto?'],
      ['Piñatex (marca)', 'folha de abacaxi', 'que plástico a cobre?'],
      ['Mylo (marca)', 'fios de um cogumelo', 'ainda se fabrica? Parou em 2023.'],
      ['rPET', 'garrafa derretida', 'quanto plástico solta ao lavar?'],
      ['Patchwork', 'retalhos', 'há tempo para costurar?'],
      ['Tingimento natural', 'casca, folha, semente', 'o que fixa a cor?'],
    ),

    heading('Agulha de artista'),
    'O material mais sustentável costuma ser o que já está pronto. Fazer dele algo que vale mais do que antes é o **upcycling**. No Gelo, Zilma costura sacolas com o pano de guarda-chuvas quebrados. Não deixam passar água nem fofoca. E há quem tenha levado a agulha até os museus.',
    slider('slider04', 'Quatro maneiras de usar uma agulha', [
      {
        title: 'Sonia Delaunay',
        label: 'França, 1911',
        text: [
          figure('04-delaunay.svg', {
            alt: 'Retalhos de várias cores, já meio costurados uns nos outros, uma tesoura aberta e uma agulha com linha.',
          }),
          'Para o berço do filho, juntou retalhos, como vira fazer as camponesas da Ucrânia, onde nasceu. Olhou a colcha pronta e pensou: isto é pintura. Passou a vida pondo cores em briga, lado a lado, em telas, vestidos e até num automóvel.',
        ],
      },
      {
        title: 'Arthur Bispo do Rosário',
        label: 'Rio de Janeiro, século XX',
        text: [
          figure('04-bispo.svg', {
            alt: 'Uma manga azul se desfaz na ponta. O fio solto dá voltas e chega a um carretel e a uma agulha.',
          }),
          'Viveu quase cinquenta anos em hospitais psiquiátricos. Sem linha para bordar, desfazia os uniformes azuis dos internos e guardava o fio. Com ele bordou estandartes e um manto, em que escreveu os nomes das pessoas que queria apresentar a Deus.',
        ],
      },
      {
        title: 'As artistas de Gee’s Bend',
        label: 'Estados Unidos, desde o século XIX',
        text: [
          figure('04-gees-bend.svg', {
            alt: 'Uma calça de trabalho com linhas tracejadas mostra onde será cortada. Uma seta leva a uma colcha feita das mesmas tiras.',
          }),
          'Numa curva de rio do Alabama, mulheres negras, descendentes de pessoas escravizadas, faziam colchas de calça gasta, porque as casas eram frias. Em 2002, as colchas foram para grandes museus. Os críticos se espantaram com a composição. Elas, não.',
        ],
      },
      {
        title: 'Issey Miyake',
        label: 'Japão, anos 1990',
        text: [
          figure('04-miyake.svg', {
            alt: 'Dois panos com os mesmos moldes de roupa. No primeiro, os moldes estão espalhados e sobra muito pano vermelho. No segundo, bem menor, eles se encaixam e quase nada sobra.',
          }),
          'Com o designer Dai Fujiwara, criou uma malha em forma de tubo que já sai da máquina com a roupa marcada dentro. Quem compra pega a tesoura e corta nas linhas: manga curta ou comprida? Do pano, quase nada vai para o lixo.',
        ],
      },
    ]),
    pictures('Veja as colchas', 'Gee’s Bend quilts museu'),
    callout(
      'Cor de cozinha',
      'Um retalho de algodão, com a ajuda de um adulto, ganha cor na água em que ferveram cascas de cebola. Uma pitada de sal ajuda pouco; um fixador de verdade, o **mordente**, ajuda mais. Sem fogo também dá: esfregue no pano uma folha, terra, urucum. Guarde-o numa janela por uma semana e anote qual das cores foi embora.',
    ),
  ],

  activities: [
    deck('memGrid04', 'Memória do guarda-roupa', [
      '🍌 Fibra de banana',
      '🍍 Fibra de abacaxi (Piñatex)',
      '🍄 Couro de cogumelo (Mylo)',
      '♻️ PET reciclado (rPET)',
      '🧵 Patchwork de retalhos',
      '🌿 Tingimento natural',
    ]),
    regions('reg04', 'De que se faz pano no Brasil', [
      {
        emoji: '🌊',
        title: 'Norte',
        heading: 'Juta e malva',
        text: 'Crescem na várzea do Amazonas e do Pará, e são colhidas com água pela cintura. A juta veio com imigrantes japoneses, nos anos 1930. Viram saco de café, corda, tapete.',
      },
      {
        emoji: '🌵',
        title: 'Nordeste',
        heading: 'Algodão colorido',
        text: 'Na Paraíba, há algodão que já nasce marrom ou verde. A Embrapa o desenvolveu a partir de plantas antigas da região. A tinta fica para outra ocasião.',
      },
      {
        emoji: '🚜',
        title: 'Centro-Oeste',
        heading: 'Algodão em grande escala',
        text: 'De Mato Grosso sai a maior parte do algodão brasileiro, com máquinas enormes e muito agrotóxico. “Natural” descreve a fibra, e não a lavoura.',
      },
      {
        emoji: '🧶',
        title: 'Sudeste',
        heading: 'Tear de retalho',
        text: 'Em Resende Costa, Minas Gerais, boa parte da cidade tece. A trama é feita de tiras que sobram das malharias. Lixo de uma fábrica, tapete de muitas casas.',
      },
      {
        emoji: '🐑',
        title: 'Sul',
        heading: 'Lã e seda',
        text: 'A lã vem dos campos gaúchos. A seda vem quase toda do Paraná, onde lagartas comem folhas de amoreira dia e noite e depois fazem um quilômetro de fio cada uma.',
      },
    ]),
    checklist('roupa', {
      title: 'Antes de desistir de uma roupa',
      instruction: 'Pense em uma peça que você não usa mais e marque o que já tentou.',
      items: [
        'Descobri por que parei de usá-la.',
        'Procurei o botão no fundo da gaveta.',
        'Vesti do avesso, ou com outra coisa por cima.',
        'Perguntei a alguém que costura.',
        'Troquei com alguém que gostou mais dela.',
        'Imaginei o pano sem a roupa: sacola, almofada, bandeira.',
      ],
      mascot: false,
      words: {
        count: '{ticked} de {total} tentativas',
        done: '🧵 Depois disso tudo, ela merece um bom fim.',
      },
    }),
  ],

  questions: [
    {
      ask: 'Escreva a autobiografia de uma peça de roupa em cinco frases, uma para cada parada do ciclo.',
      hint: 'Onde a etiqueta se cala, imagine e escreva “talvez”. Uma meia poderia começar assim: “Talvez eu tenha sido garrafa.” A frase do uso é a sua: nela ninguém sabe mais do que você. Para o fim, escolha entre o que aconteceria hoje e o que você gostaria que acontecesse.',
    },
    {
      ask: 'Uma camiseta custa menos do que um almoço. Quem deixou de receber?',
      hint: 'Faça a fila de todos os que tocaram nela, de trás para a frente: quem vendeu, quem transportou, quem costurou, quem colheu. Divida entre eles um preço inventado, usando grãos de feijão. Num suco vendido a dois reais, sobraria quase nada para quem subiu na árvore. Quando os feijões acabarem, olhe quem ficou de mão vazia.',
    },
    {
      ask: 'Desenhe um remendo que não se esconde para uma peça que você usa muito.',
      hint: 'Copie primeiro a forma do rasgo, sem corrigi-la. Um rasgo comprido pode virar rio, minhoca, assinatura. Decida depois a cor: a mais parecida com o pano ou a que mais briga com ele? Anote o que alguém perguntaria ao ver o remendo na rua, e o que você responderia.',
    },
  ],

  curiosities: [
    'O jeans tem rebites de cobre porque os bolsos dos trabalhadores rasgavam. A ideia foi de um alfaiate, Jacob Davis, em 1871. Nos meus bolsos só há migalhas. 👖',
    'No Japão existe uma arte de remendo em pontinhos brancos, o sashiko. Começou como reforço para o frio, e hoje tem gente rasgando a calça para poder consertar. 🪡',
    'Botão de camisa feminina e de camisa masculina fica de lados diferentes. Há várias explicações, e nenhuma convence o botão. 👔',
    'A cor roxa que mudou a moda saiu de um erro: em 1856, um estudante de dezoito anos tentava fazer remédio para malária e sujou o pano. 🟣',
  ],

  quiz: {
    id: 'q04',
    questions: [
      {
        text: [
          'Prezada fábrica, comprei a sua jaqueta há nove anos. O algodão é bom, o azul não desbotou, e a costura resistiu a um bezerro. Ela veio de navio, de barco e de canoa, e chegou inteira. Agora os punhos acabaram. A loja não a recebe. O forro foi soldado no pano, e não há tesoura que separe um do outro. Minha neta não me deixa queimá-la. O que os senhores sugerem?',
          source('Carta escrita para este livro.'),
        ],
        q: 'O problema que a carta apresenta está em que momento da vida da peça?',
        right: [
          'No descarte',
          'A jaqueta foi boa até o último dia. Ninguém pensou no dia seguinte.',
        ],
        wrong: [
          ['Na produção da fibra', 'O algodão é elogiado logo no começo.'],
          ['No tingimento', 'Depois de nove anos, o azul continua azul.'],
          ['Na costura', 'Ela venceu até o bezerro.'],
          ['No transporte', 'A viagem foi comprida e não fez estrago.'],
        ],
      },
      {
        text: [
          '**MOCHILA MARÉ**',
          'Treze garrafas não foram para o rio: foram para as suas costas! Costurada onde a costura sai mais em conta, ela cruza meio mundo e chega em sete dias, numa caixa tão linda que dá pena abrir. Seja sustentável. Leve duas: em março muda a cor da moda.',
          source('Anúncio inventado para este livro.'),
        ],
        q: 'O anúncio chama a mochila de sustentável com base',
        right: [
          'no material',
          'São as treze garrafas. Costura, viagem, caixa e a segunda mochila ficaram fora da conta.',
        ],
        wrong: [
          ['na durabilidade', 'Ele quer que você a troque em março.'],
          [
            'no transporte',
            'Sete dias para cruzar meio mundo é pressa, e pressa gasta combustível.',
          ],
          ['no trabalho', 'Diz onde a costura é barata, e não como vive quem costura.'],
          ['na embalagem', 'A caixa é elogiada por ser linda.'],
        ],
      },
      {
        text: [
          'Na escola adoraram o coração vermelho que está no joelho da minha calça. Uma colega quis saber de quem era a saudade. O professor falou em manifesto. A verdade é que sobrou pano da cadeira da cozinha, e era vermelho. O azul, na loja, custava quatro reais. Recortei em curva porque a tesoura puxa para a esquerda. Mas gostei da parte do manifesto.',
          source('Diário de Teodoro, escrito para este livro.'),
        ],
        q: 'Teodoro pôs aquele remendo na calça para',
        right: [
          'poupar dinheiro',
          'O pano já estava em casa, e o azul custava quatro reais. O resto foram os outros que viram.',
        ],
        wrong: [
          ['lembrar alguém', 'A saudade foi ideia da colega.'],
          ['defender uma causa', 'Do manifesto ele gostou depois, de carona.'],
          ['enfeitar a roupa', 'O coração agradou, e nasceu de uma tesoura torta.'],
          ['puxar conversa', 'Conversa houve bastante. Ele não contava com ela.'],
        ],
      },
      {
        q: 'Quem trocou o trabalho com couro pelo estudo das fibras de uma folha que sobrava no campo?',
        right: [
          'Carmen Hijosa',
          'Ela conheceu os curtumes nas Filipinas e foi atrás das folhas do abacaxi.',
        ],
        wrong: [
          ['Sonia Delaunay', 'Da colcha de retalhos do filho ela tirou um modo de pintar.'],
          ['Issey Miyake', 'Ele procurou, com Dai Fujiwara, um corte que não deixasse sobras.'],
          ['Arthur Bispo do Rosário', 'Ele desfiava uniformes para ter com que bordar.'],
          ['Mierle Laderman Ukeles', 'Ela apertou a mão de quem limpava Nova York.'],
        ],
      },
      {
        text: [
          'Na oficina vale a regra de Osmarina: “Primeiro, o que alguém está esperando. Entre essas peças, a que fica pronta hoje.”',
          table(
            ['Peça', 'Conserto', 'Quem a deixou'],
            ['casaco', 'zíper, que chega em junho', 'viaja em julho'],
            ['rede', 'um punho, dez minutos', 'mudou-se'],
            ['saia', 'a bainha, duas horas', 'dança amanhã'],
            ['mochila', 'uma alça, meia hora', 'já ganhou outra'],
            ['uniforme', 'o joelho, três tardes', 'tem aula na segunda'],
          ),
          source('Caderno inventado para este livro.'),
        ],
        q: 'Pela regra, Osmarina deve começar',
        right: [
          'pela saia',
          'Alguém a espera, e ela fica pronta hoje. Só ela cumpre as duas condições.',
        ],
        wrong: [
          ['pelo casaco', 'Há quem o espere, mas o zíper só chega em junho.'],
          ['pela rede', 'É o conserto mais rápido. O dono foi embora.'],
          ['pela mochila', 'Meia hora bastaria, se ainda fizesse falta.'],
          ['pelo uniforme', 'Faz falta na segunda, e três tardes não cabem em hoje.'],
        ],
      },
    ],
  },
});
