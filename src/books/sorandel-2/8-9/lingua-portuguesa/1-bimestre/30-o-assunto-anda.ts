import { callout, figure, heading, list, order, source, table, topic } from '#book/write.ts';
import { reflect } from './pieces.ts';

export default topic({
  id: 't30',
  title: 'O assunto anda para a frente',
  skills: ['EF69LP18'],

  reading: [
    'Tiê escreveu a apresentação do seu caracol para a página de tirinhas:',
    '“Vagaroso é um caracol. Esse caracol se chama Vagaroso. Ele é um caracol com nome de Vagaroso.”',
    source('Texto escrito para este livro.'),
    '— Três frases — disse Açucena — e ele ainda não saiu do lugar.',
    'Nem o caracol nem o texto. Para um texto andar, cada frase precisa de duas coisas: um pé no que o leitor já sabe e outro no que é novo.',

    heading('De onde parte, o que traz'),
    'Tiê tentou outra vez: “Vagaroso mora em um vaso. O vaso fica na janela. A janela dá para o mercado.” Desmonte as frases:',
    table(
      ['Parte de…', '…e traz'],
      ['Vagaroso', 'mora em um vaso'],
      ['O vaso', 'fica na janela'],
      ['A janela', 'dá para o mercado'],
    ),
    'O ponto de partida se chama **tema**. A novidade se chama **rema**. E o avanço do texto, de frase em frase, é a **progressão temática**. Nome comprido para uma coisa que você faz ao contar fofoca.',

    heading('A corrente e a estrela'),
    figure('30-corrente-e-estrela.svg', {
      alt: 'À esquerda, uma corrente de quatro elos: no primeiro há um caracol, no segundo, um vaso, no terceiro, uma janela, no quarto, uma barraca de mercado. À direita, uma estrela: o caracol no meio e, nas pontas, uma folha, uma lua, um relógio e um pingo de chuva.',
      caption: 'De um lado, o caracol fica para trás. Do outro, tudo volta a ele.',
    }),
    list(
      '**Progressão linear**, a corrente: a novidade de uma frase vira a partida da seguinte. Foi assim que se chegou ao mercado.',
      '**Tema constante**, a estrela: toda frase parte do mesmo ponto. “Vagaroso come alface. Dorme de dia. Detesta pressa.”',
    ),
    'A corrente é boa para contar como uma coisa levou a outra. A estrela é boa para apresentar alguém. Muitos textos misturam as duas.',
    callout(
      'Corrente de três',
      'Diga uma frase. Um colega começa a dele pela última coisa que você disse. Um terceiro continua. Aonde vocês chegaram em dez frases?',
    ),
  ],

  activities: [
    order('t30-corrente', {
      title: '⛓️ Refaça a corrente',
      instruction:
        'Cada frase parte da novidade da anterior. Use as setas para pôr a história em ordem.',
      items: [
        'No telhado de Aruna mora uma coruja.',
        'A coruja deixou cair uma pena.',
        'A pena pousou na sopa do vizinho.',
        'O vizinho espirrou com toda a força.',
        'O espirro apagou as velas de um bolo.',
        'O bolo era de quem ainda não tinha feito o pedido.',
      ],
    }),
    reflect(
      't30',
      'Que conversa sua já terminou muito longe de onde começou?',
      'Começa-se pelo preço do tomate e, meia hora depois, fala-se de dinossauros. Ninguém pulou nada: o tomate lembrou o molho, o molho lembrou a tia, e a tia tem um lagarto. Quem volta pelos elos encontra o caminho inteiro.',
    ),
  ],

  questions: [
    {
      ask: 'Escreva quatro frases em corrente que comecem na sua mesa e terminem no mar.',
      hint: 'Da janela até a lua daria: “A janela tem uma cortina. A cortina foi da minha avó. Minha avó pescava à noite. À noite, a lua serve de lanterna.” A última coisa de cada frase abre a outra. Comece pela sua mesa e por um objeto que tenha vindo de algum lugar.',
    },
    {
      ask: 'Apresente uma pessoa inventada em quatro frases que formem uma estrela.',
      hint: 'No meio da estrela fica um nome só, e cada ponta conta uma coisa. Para não repetir o nome, use “ela”, outro modo de chamá-la ou nada: “Dona Zilá conserta guarda-chuvas. Assobia. Nunca se molhou.” Escolha pontas que surpreendam, e deixe a melhor para o fim.',
    },
    {
      ask: 'O que acontece com o leitor quando uma frase não traz nenhuma novidade?',
      hint: 'Leia: “O portão é azul. A cor do portão é o azul.” O que você sentiu na segunda frase? Talvez tenha procurado uma diferença que não existe. ⚠️ Invente um par de frases seu, sem caracol nem portão, em que a segunda não ande. Depois conserte só a segunda.',
    },
    {
      ask: 'E quando a frase é toda novidade, sem nada que o leitor já conheça?',
      hint: 'Experimente em um colega: “Comprei um chapéu. O dentista de Marte desistiu.” Ele vai perguntar alguma coisa. A pergunta dele mostra o elo que falta. Escreva a frase do meio, a que ligaria o chapéu ao dentista. Depois explique o que ela pegou de cada lado.',
    },
    {
      ask: 'Para ensinar um caminho a alguém, você usaria a corrente ou a estrela? Por quê?',
      hint: 'Compare com outra tarefa: contar como é a sua rua para quem nunca a viu. Ali, tudo pode partir da rua. Agora pense em alguém que anda: depois da ponte vem a igreja, e depois da igreja vem o quê? Teste os dois modos em voz alta e veja em qual deles a pessoa se perde.',
    },
    {
      ask: 'Reconstrua os elos de uma conversa que foi longe, do último assunto ao primeiro.',
      hint: 'Volte à caixa de reflexão deste tema e escolha uma conversa leve. Escreva no pé da folha o assunto em que ela parou e pergunte: o que nos trouxe aqui? Suba um elo de cada vez. Se faltar um, invente o que poderia caber ali. No fim, leia a folha de cima para baixo.',
    },
  ],

  quiz: {
    id: 't30quiz',
    label: 'O assunto que anda e a língua de cada lugar',
    questions: [
      {
        text: [
          'Às seis da tarde, Aruna abriu uma carta. Ela achou no envelope uma chave enferrujada. Ela experimentou a chave na gaveta de baixo do armário. Ela sentiu, às seis e dez, um cheiro de laranja. Ela foi até o quintal, onde nunca houve laranjeira.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Depois da primeira, as frases desse conto partem',
        right: [
          'da personagem que abriu o conto',
          '“Ela” é sempre Aruna. O tema fica, e as novidades mudam: é uma progressão com tema constante.',
        ],
        wrong: [
          [
            'da novidade que a frase anterior trouxe',
            'A chave volta na terceira frase, mas quem abre essa frase é Aruna.',
          ],
          [
            'da hora que o relógio marca na cena',
            'Há duas horas no conto, e elas só acompanham o que acontece.',
          ],
          [
            'do lugar da casa em que se está',
            'Armário e quintal aparecem no fim das frases, e não no começo.',
          ],
          [
            'da pergunta que a frase anterior deixou',
            'O leitor fica curioso, mas o conto não responde a nada.',
          ],
        ],
      },
      {
        text: [
          'A lata de biscoitos de Emanuelle já viu muita coisa. Subiu de elevador ao décimo andar, cheia de botões. Guardou as moedas da padaria durante um carnaval. Em março, rolou pela calçada e caiu em um bueiro. (…)',
          source('Começo de uma crônica, escrito para este livro.'),
        ],
        q: 'Se, a partir daí, o texto virar uma corrente, a próxima frase será:',
        right: [
          'O bueiro fica em frente ao ponto de táxi',
          'O bueiro é a última novidade. A corrente puxa por ele: é a progressão linear.',
        ],
        wrong: [
          [
            'A lata hoje serve de tambor ao caçula',
            'Voltar à lata é continuar em estrela, como o texto fez até aqui.',
          ],
          [
            'Emanuelle coleciona botões desde pequena',
            'Ela e os botões ficaram nas primeiras frases, longe do último elo.',
          ],
          [
            'O elevador parou de funcionar em abril',
            'Abril vem depois de março, mas o elevador ficou duas frases atrás.',
          ],
          [
            'A padaria abre antes de o sol aparecer',
            'A padaria apareceu uma frase antes. A corrente parte da última.',
          ],
        ],
      },
      {
        text: [
          'Senhor diretor dos Correios: solicito que a entrega em nosso *ramal* seja feita pela manhã. À tarde, o *carapanã* não deixa o carteiro abrir a bolsa. Na terça-feira, ele acertou a própria orelha com a minha conta de luz. Agradeço a atenção. Norberta, costureira aposentada.',
          source('Carta escrita para este livro.'),
        ],
        q: 'As duas palavras em itálico dão ao leitor uma pista sobre',
        right: [
          'a região de onde vem a carta',
          'Estrada de terra e mosquito têm esses nomes no Acre. São marcas de uma variedade regional.',
        ],
        wrong: [
          [
            'a distância entre quem escreve e quem lê',
            'Essa pista está em “senhor diretor” e em “solicito”.',
          ],
          [
            'a profissão que Norberta teve na vida',
            'Ela mesma a conta na assinatura. Nenhuma das duas palavras é de costura.',
          ],
          [
            'a irritação de quem espera o carteiro',
            'O carteiro é que se irrita, e a orelha dele conta isso sozinha.',
          ],
          [
            'a época em que a carta foi escrita',
            'As duas palavras são antigas e continuam em uso todos os dias.',
          ],
        ],
      },
      {
        text: [
          'Marcelo vende picolé na porta do estádio. Ele nunca grita: assobia. O assobio tem quatro notas, e a última sobe, como quem pergunta. Desde março, o sabiá da esquina também sabe as quatro.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Qual é a novidade que a última frase traz?',
        right: [
          'alguém mais passou a fazer aquele som',
          'O assobio e as quatro notas já eram conhecidos. O sabiá é o rema, a parte nova.',
        ],
        wrong: [
          [
            'o vendedor tem um modo próprio de chamar',
            'Isso se soube na segunda frase. Aqui já é ponto de partida.',
          ],
          ['a música do vendedor é bem curta', 'São quatro notas desde a terceira frase.'],
          ['a música termina em tom de pergunta', 'É um belo detalhe, contado uma frase antes.'],
          [
            'o vendedor mudou de lugar na rua',
            'Quem está na esquina é o sabiá. Marcelo continua na porta.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Isaque, no hotel, disse ou escreveu…', '…a quem?'],
            ['“Solicito a devolução da bola.”', 'ao clube vizinho, em um ofício'],
            ['“Vem logo, o pão está acabando!”', 'ao colega da cozinha'],
            ['“Informamos que o elevador parou.”', 'aos hóspedes, em um cartaz'],
            ['“A senhora aceita um cafezinho?”', 'a uma hóspede'],
            ['“Bah, que saudade de ti, guri!”', 'ao prefeito, em um ofício'],
          ),
          source('Falas escritas para este livro.'),
        ],
        q: 'Qual dessas falas precisa de outro registro para combinar com quem a recebe?',
        right: [
          '“Bah, que saudade de ti, guri!”',
          'A um velho amigo, cairia bem. Em um ofício, o prefeito espera um registro formal.',
        ],
        wrong: [
          [
            '“Vem logo, o pão está acabando!”',
            'É informal, e serve: colegas de cozinha se falam assim.',
          ],
          [
            '“Informamos que o elevador parou.”',
            'É formal, como costuma ser o cartaz de um hotel.',
          ],
          ['“A senhora aceita um cafezinho?”', 'O tratamento é cuidadoso, e ela é uma hóspede.'],
          [
            '“Solicito a devolução da bola.”',
            'Parece muita cerimônia para uma bola, mas é assim que se escreve um ofício.',
          ],
        ],
      },
      {
        text: [
          'A casa de Viviane tem uma porta no telhado. Foi o avô quem a fez, no dia em que perdeu a chave da outra. Chega-se até ela por uma escada. Como a porta fica no alto, é de escada que se sobe até lá. O carteiro pediu aumento.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Em certo ponto, esse texto para de andar porque uma frase',
        right: [
          'diz de outro jeito o que já foi dito',
          'A escada sobe duas vezes, com palavras trocadas. A quarta frase não traz nada novo.',
        ],
        wrong: [
          [
            'fala de algo que o leitor não conhece',
            'O carteiro chega de repente, mas o leitor logo entende a queixa dele.',
          ],
          [
            'volta a um tempo anterior ao da história',
            'O avô é do passado, e explica a porta. Isso é novidade, e das boas.',
          ],
          [
            'contradiz o que se contou antes dela',
            'Tudo combina: porta alta, escada, carteiro cansado.',
          ],
          [
            'usa um registro diferente das outras',
            'O tom é o mesmo do começo ao fim, de conversa tranquila.',
          ],
        ],
      },
      {
        q: 'Petra está em uma padaria de Santos, onde mora, e pede quatro médias. O que ela vai receber?',
        right: [
          'quatro pãezinhos do tipo francês',
          'Em Santos, “média” é o pãozinho. A palavra muda de recheio conforme a cidade.',
        ],
        wrong: [
          [
            'quatro copos de café com leite',
            'Seria assim na capital paulista, a uma serra de distância.',
          ],
          ['quatro pedaços de bolo de milho', 'Combina com o café, mas atende pelo próprio nome.'],
          [
            'quatro sucos de tamanho médio',
            'O nome faz pensar em tamanho. Em Santos, ele nem passa pelo copo.',
          ],
          [
            'quatro sanduíches cortados ao meio',
            '“Média” lembra “metade”. O que ela pediu vem inteiro.',
          ],
        ],
      },
      {
        text: [
          'Na oficina de Diogo há um rádio que só pega uma estação. (…) Os ventos chegam pelo correio, em garrafas, cada um com a sua etiqueta. Às oito da noite, o dono deles destampa um perto do microfone. Diogo segura os papéis.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Que frase liga a primeira parte do conto à segunda?',
        right: [
          'Nela se ouve um homem que coleciona ventos do mundo',
          '“Nela” parte da estação e traz o homem e os ventos, de que o resto precisa.',
        ],
        wrong: [
          [
            'Ele fica ligado enquanto Diogo trabalha',
            'Parte bem, do rádio. Mas os ventos continuariam sem explicação.',
          ],
          [
            'O botão quebrou em uma noite de vento',
            'O vento aparece, mas como tempo ruim. Ninguém ainda poderia ser dono dele.',
          ],
          [
            'A oficina recebe muitas cartas e pacotes',
            'O correio ganharia um motivo. As garrafas de vento, não.',
          ],
          [
            'Um dos fregueses já quis comprar o aparelho',
            'É uma novidade que o resto do conto não aproveita.',
          ],
        ],
      },
      {
        text: [
          'Mãe, cheguei há três semanas ao Recife. Já digo “oxente” e já como macaxeira no café, com os colegas do Pará. Na feira, pedi bergamota, como sempre, e a moça me olhou com pena. Ontem o filho da vizinha caiu da bicicleta, e me saiu sem pensar: “Levanta, guri!”',
          source('Carta de Helga, escrita para este livro.'),
        ],
        q: 'Pelas palavras que trouxe de casa, Helga deve ter crescido',
        right: [
          'em alguma cidade da região Sul',
          '“Bergamota” e “guri” ela diz “como sempre” e “sem pensar”. São as palavras da infância.',
        ],
        wrong: [
          [
            'em alguma cidade da região Nordeste',
            '“Oxente” é de lá, e ela o aprendeu nas últimas três semanas.',
          ],
          ['em alguma cidade da região Norte', 'Do Pará são os colegas com quem ela toma café.'],
          [
            'em alguma cidade da região Sudeste',
            'Ali, “bergamota” também faria muita gente olhar sem entender.',
          ],
          [
            'em alguma cidade da região Centro-Oeste',
            '“Guri” se ouve em parte dela. “Bergamota” aponta para mais longe.',
          ],
        ],
      },
      {
        text: [
          'Senhor diretor do teatro de Rio Branco: nosso grupo ensaia em um galpão. O galpão tem telhado de zinco. Quando chove no zinco, a peça vira mímica. Quando a chuva passa, entram os carapanãs. Quebra esse galho pra gente e libera o palco às quintas? Respeitosamente, Cauê.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Antes de enviar a carta, Cauê deveria rever',
        right: [
          'o registro da frase em que ele pede um palco',
          '“Quebra esse galho” é para amigos. O “respeitosamente” logo depois até se assusta.',
        ],
        wrong: [
          [
            'a palavra regional que dá nome ao mosquito',
            'O diretor mora em Rio Branco e conhece bem o carapanã. Ela cabe em uma carta formal.',
          ],
          [
            'a repetição que prende o texto no galpão',
            'O galpão volta para trazer o telhado. É um elo da corrente.',
          ],
          [
            'a ordem em que conta os problemas do grupo',
            'Primeiro a chuva, depois os mosquitos: a ordem é a dos acontecimentos.',
          ],
          [
            'a saudação com que se dirige ao diretor',
            'Ela combina com alguém que Cauê não conhece.',
          ],
        ],
      },
    ],
  },
});
