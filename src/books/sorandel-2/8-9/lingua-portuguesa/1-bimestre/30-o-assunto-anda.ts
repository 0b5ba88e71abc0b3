/*
 * Assembles a lesson on how a text moves forward, contrasting the chain, where new information
 * opens the next sentence, with the star, where sentences keep returning to one subject. The
 * reading sets up both patterns, and the ordering activity, the reflection box and the open
 * questions practise them. A ten-question quiz closes the topic and also tests register and
 * regional words, which the reading here doesn't teach; the topic with id t31 covers them. Its
 * answers therefore depend on wording in two lessons. The module only builds data and exports the
 * result of `topic`.
 */
import { callout, figure, heading, list, order, source, table, topic } from '#book/write.ts';
import { reflect } from './pieces.ts';

/**
 * `key` holds ten letters for ten questions, in the same order, from A to E to fit one `right` and
 * four `wrong` options; adding, removing or moving a question means revising it too. Options are
 * pairs: the answer, then its explanation. `text` may be absent, as in the question about "média".
 * The `order` items are written in solved order, and only the shared nouns fix it: "uma coruja"
 * leads to "A coruja", "uma pena" to "A pena", "do vizinho" to "O vizinho". Rewording one link can
 * make the order ambiguous. The last open question sends pupils back to the `reflect` box, so keep
 * that box.
 */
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
    label: 'Progressão do texto e variação da língua',
    key: 'ACEBDBACED',
    questions: [
      {
        text: [
          'Às seis, Aruna abriu uma carta e achou no envelope uma chave enferrujada. Na sala, nenhuma gaveta a quis. Na cozinha, ela girou sozinha dentro do açucareiro. No corredor, às seis e dez, havia um cheiro de laranja. No quintal, onde nunca houve laranjeira, alguém disse boa-noite.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Depois da primeira, as frases desse conto partem',
        right: [
          'do lugar da casa em que se está',
          'Sala, cozinha, corredor, quintal: o conto anda de porta em porta, e cada lugar traz uma novidade.',
        ],
        wrong: [
          [
            'da personagem que abriu o conto',
            'Aruna anda por toda a casa, mas nenhuma das outras frases começa por ela.',
          ],
          [
            'da novidade que a frase anterior trouxe',
            'Seria uma corrente: depois da chave, “A chave…”. Aqui, a chave fica no meio da frase.',
          ],
          [
            'da hora que o relógio marca na cena',
            'Há duas horas no conto. Depois da primeira frase, nenhuma vem no começo.',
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
          '*Prezado* senhor diretor dos Correios: no ramal em que moro, o carapanã não deixa o carteiro abrir a bolsa. Na terça-feira, ele acertou a própria orelha com a minha conta de luz. *Solicito* que a entrega seja feita pela manhã. Norberta, costureira aposentada.',
          source('Carta escrita para este livro.'),
        ],
        q: 'As duas palavras em itálico dão ao leitor uma pista sobre',
        right: [
          'a cerimônia entre quem escreve e quem lê',
          'São marcas do registro formal. A um sobrinho, ela escreveria “querido” e “peço”.',
        ],
        wrong: [
          [
            'a região em que mora quem escreve',
            'Essa pista está em “ramal” e em “carapanã”, que não vêm em itálico.',
          ],
          [
            'a profissão que teve quem escreve',
            'Ela mesma a conta na assinatura. Nenhuma das duas palavras é de costura.',
          ],
          [
            'a irritação que sente quem escreve',
            'Quem se irrita é o carteiro, e a orelha dele conta isso sozinha.',
          ],
          [
            'a época em que viveu quem escreve',
            'As duas palavras são antigas e continuam em uso todos os dias.',
          ],
        ],
      },
      {
        text: [
          'Marcelo vende picolé na porta do estádio. Ali, para chamar os fregueses, ele assobia quatro notas. As quatro notas só param no domingo, quando ele descansa. No domingo, quem as assobia é o sabiá da esquina.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Cada frase dessa crônica traz algo novo. Qual é a novidade da última?',
        right: [
          'o animal que aprendeu com Marcelo',
          'O domingo e as quatro notas já eram conhecidos. O sabiá é o rema, a parte nova.',
        ],
        wrong: [
          [
            'o lugar em que Marcelo trabalha',
            'A porta do estádio vem na primeira frase. Dali em diante, já se sabe.',
          ],
          [
            'o modo de Marcelo chamar fregueses',
            'As quatro notas aparecem na segunda frase e viram ponto de partida.',
          ],
          [
            'o dia em que Marcelo descansa',
            'O domingo abre a última frase porque a anterior acabou de contá-lo.',
          ],
          [
            'o produto que Marcelo oferece',
            'É picolé desde o começo, e ninguém volta a falar dele.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Isaque disse ou escreveu…', '…a quem?'],
            ['“Solicito a devolução da bola.”', 'ao irmão mais novo, no quintal'],
            ['“Vem logo, o pão está acabando!”', 'ao colega da cozinha'],
            ['“Informamos que o elevador parou.”', 'aos hóspedes do hotel, em um cartaz'],
            ['“A senhora aceita um cafezinho?”', 'a uma hóspede'],
            ['“Bah, que saudade de ti, guri!”', 'a um velho amigo, em um bilhete'],
          ),
          source('Falas escritas para este livro.'),
        ],
        q: 'Qual dessas falas precisa de outro registro para combinar com quem a recebe?',
        right: [
          '“Solicito a devolução da bola.”',
          'Em um ofício, cairia bem. O irmão, no quintal, entende melhor um “devolve a bola!”.',
        ],
        wrong: [
          [
            '“Bah, que saudade de ti, guri!”',
            'É informal e mostra a região. Um velho amigo vai gostar das duas coisas.',
          ],
          [
            '“Vem logo, o pão está acabando!”',
            'É informal, e serve: colegas de cozinha se falam assim.',
          ],
          [
            '“Informamos que o elevador parou.”',
            'É formal, como costuma ser o cartaz de um hotel.',
          ],
          ['“A senhora aceita um cafezinho?”', 'O tratamento é cuidadoso, e ela é uma hóspede.'],
        ],
      },
      {
        text: [
          'A casa de Viviane tem uma porta no telhado. Foi o avô quem a fez, no dia em que perdeu a chave da outra. Chega-se até ela por uma escada. Informamos a Vossa Senhoria que na referida escada venta bastante. O carteiro sobe cantando e já pediu aumento.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Uma das frases dessa crônica destoa das outras porque',
        right: [
          'usa um registro que as outras não usam',
          '“Informamos a Vossa Senhoria” é língua de ofício no meio de uma conversa tranquila.',
        ],
        wrong: [
          [
            'repete uma informação que já foi dada',
            'A escada volta, mas traz o vento. É assim que o texto anda.',
          ],
          [
            'fala de alguém que o leitor não conhece',
            'O carteiro chega de repente, e o leitor logo entende a queixa dele.',
          ],
          [
            'volta a um tempo anterior ao da história',
            'O avô é do passado, e explica a porta. Crônicas fazem isso sem tropeçar.',
          ],
          [
            'contradiz uma informação que já foi dada',
            'Tudo combina: porta alta, escada, vento, carteiro cansado.',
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
          'Na oficina de Diogo há um rádio que só pega uma estação. (…) O homem ofereceu por ele uma bicicleta, depois um bode, depois a bicicleta e o bode. Diogo disse não três vezes. À noite, o rádio tocou uma marcha de vitória.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Que frase, no lugar das reticências, liga a primeira parte do conto à segunda?',
        right: [
          'Um dos fregueses já quis levar o aparelho',
          'Ela parte do rádio e traz o freguês. Assim se sabe quem é “o homem” e o que ele queria.',
        ],
        wrong: [
          [
            'Um dos botões quebrou em noite de vento',
            'Parte bem, do rádio. Mas “o homem” continuaria sem aparecer.',
          ],
          [
            'Uma das paredes treme quando ele toca',
            'É uma novidade que o resto do conto não aproveita.',
          ],
          [
            'Uma das vizinhas dança com as músicas',
            'A marcha do fim ganharia par. O homem da bicicleta, não.',
          ],
          [
            'Uma das músicas sempre para no meio',
            'A música volta no fim do conto, e o elo que falta vem antes.',
          ],
        ],
      },
      {
        text: [
          'Mãe, cheguei há três semanas ao Recife. Já digo “oxente” e já peço macaxeira no café. Com o vizinho gaúcho aprendi “guri”, e com uma colega do Pará, “égua”, que ela usa para qualquer espanto. Ontem a bicicleta dele caiu no meu pé, e me saiu sem pensar: “Tira esse trem daqui!” Ninguém viu trem nenhum.',
          source('Carta de Helga, escrita para este livro.'),
        ],
        q: 'Qual destas palavras Helga já trazia do lugar em que cresceu?',
        right: [
          '“trem”',
          'Saiu sem pensar, e quem estava perto estranhou. Em Minas e em Goiás, “trem” é qualquer coisa.',
        ],
        wrong: [
          ['“oxente”', 'O “já” mostra que é novidade: ela o pegou no Recife.'],
          [
            '“macaxeira”',
            'É como o café do Recife chama a mandioca. Ela começou a dizer assim lá.',
          ],
          ['“guri”', 'Quem a trouxe foi o vizinho gaúcho. Helga aprendeu com ele.'],
          ['“égua”', 'O espanto é da colega do Pará, e Helga o ouviu dela.'],
        ],
      },
      {
        text: [
          'Senhor diretor do teatro de Rio Branco: nosso grupo ensaia em um galpão de zinco. É em um galpão, feito de zinco, que ele realiza os seus ensaios. Quando chove no zinco, a peça vira mímica. Quando a chuva passa, entram os carapanãs. Por isso, solicitamos o palco às quintas-feiras. Respeitosamente, Cauê.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Antes de enviar a carta, Cauê deveria rever',
        right: [
          'a frase que não faz o texto andar',
          'O galpão de zinco já estava na primeira frase. Com outras palavras, continua sem novidade.',
        ],
        wrong: [
          [
            'a frase que não combina com o diretor',
            '“Solicitamos” e “respeitosamente” combinam com quem Cauê não conhece.',
          ],
          [
            'a frase que não se entende na capital',
            'O diretor é de Rio Branco e conhece bem o carapanã.',
          ],
          [
            'a frase que não se liga à anterior',
            'Zinco, chuva, mosquito: cada frase pega alguma coisa da outra.',
          ],
          [
            'a frase que não diz o que ele deseja',
            'O pedido está claro: o palco, às quintas-feiras.',
          ],
        ],
      },
    ],
  },
});
