/*
 * Builds one lesson as plain data, evaluated once when the module loads and exported as the result
 * of `topic`. The material runs from teaching to checking: `reading` tells the coin anecdote and
 * names irony, psychological analysis and digression, the `choice` activity makes the reader spot
 * what a boastful speaker gives away, and the quiz asks for the same inference on longer passages.
 * The parts share no variables, but they depend on each other through their wording: later
 * explanations assume terms and scenes introduced in `reading`. Helpers such as `steps`, `list`
 * and `callout` sit between plain strings, so array order is the order of the argument.
 */
import { callout, choice, heading, list, source, steps, topic } from '#book/write.ts';

/**
 * In the `choice` items, `answer` is a zero-based index into `options`: the uncle's item has 1,
 * which selects “Que subiu de carona”, so reordering options means updating the index. The
 * instruction's “Cinco pessoas” must match the five items. `{correct}` and `{total}` stand in an
 * ordinary quoted string, so JavaScript doesn't fill them in and they must stay literal. Quiz
 * answers use no index: `right` is one pair of answer and explanation, `wrong` a list of such
 * pairs. Explanations quote numbers from their passages; five returns to the stage minus the one
 * that would do gives “outras quatro”.
 */
export default topic({
  id: 'c22',
  title: 'Realismo',

  reading: [
    'Um jumento derrubou o dono e disparou. O rapaz ficou com o pé preso no estribo e ia ser arrastado até morrer. Um almocreve, homem que conduzia animais de carga, agarrou o bicho e o salvou.',
    'Agradecido, o rapaz decidiu dar-lhe três das suas cinco moedas de ouro. Enquanto as procurava, foi pensando:',
    steps(
      'Três não seriam demais? Duas bastavam.',
      'Talvez uma. O homem, pobre como era, nunca tinha visto ouro.',
      'Deu-lhe uma de prata.',
      'Já longe, achou no bolso uns cobres. Era isso que devia ter dado! Sentiu remorso, por tanta generosidade.',
    ),
    'Quem conta o caso é o próprio rapaz, Brás Cubas, nas *Memórias póstumas de Brás Cubas*, de Machado de Assis. O romance saiu numa revista em 1880 e em livro em 1881. Brás não se acha mesquinho. Acha-se sensato. A mesquinharia, quem vê somos nós.',

    heading('Um morto que escreve'),
    'Brás começa o livro depois do próprio enterro. Faz questão da ordem das palavras: não é um autor defunto, que escreveu e morreu. É um **defunto autor**. Não tem mais noiva, patrão nem eleitor a quem agradar, e promete franqueza.',
    'É franco, sim, e nem vê tudo o que mostra. Conta que, em menino, montava em Prudêncio, uma criança escravizada, e o fustigava como a um cavalo. Ele se lembra de um garoto levado. Nós vemos o chicote. Quando o que se conta e o modo de contar não combinam, estamos diante de um **narrador não confiável**.',

    heading('O Realismo puxa a cadeira'),
    'O Romantismo olhava de longe, e de longe tudo é bonito. O **Realismo**, na segunda metade do século XIX, senta-se perto e repara nos interesses. Em Machado, observe três ferramentas:',
    list(
      '**Ironia**: dizer uma coisa para que se entenda outra. O narrador se elogia, e o elogio o entrega.',
      '**Análise psicológica**: seguir o pensamento enquanto ele arruma desculpas. De moeda em moeda, o ouro vira cobre.',
      '**Digressão**: sair do assunto. Brás larga a história para falar de botas e de narizes. Às vezes é graça, às vezes é fuga.',
    ),
    callout(
      'Tire o som',
      'Quando alguém contar vantagem, imagine a mesma cena filmada, sem a voz de quem conta. O que as mãos fizeram?',
    ),
  ],

  activities: [
    choice('c22', {
      title: 'O que escapou?',
      instruction: 'Cinco pessoas inventadas falam bem de si. O que cada uma mostra sem querer?',
      form: 'steps',
      pause: false,
      items: [
        {
          text: '“Nunca guardei mágoa de Tales. No dia 4 de março, às dez e quinze da manhã, perdoei tudo.”',
          options: ['Que ainda está magoada', 'Que se esqueceu do caso', 'Que tem pena de Tales'],
          answer: 0,
          why: 'Quem perdoa não costuma olhar o relógio.',
        },
        {
          text: '“Cheguei ao topo sozinho. O meu tio, que é dono do topo, ficou até surpreso.”',
          options: ['Que detesta a família', 'Que subiu de carona', 'Que tem medo de altura'],
          answer: 1,
          why: 'Entre “sozinho” e “dono do topo” falta um elevador.',
        },
        {
          text: '“Detesto aplausos. Saí do palco cinco vezes, e nas cinco precisei voltar para dizer isso.”',
          options: ['Que se cansou do público', 'Que esqueceu a fala', 'Que adora ser aplaudido'],
          answer: 2,
          why: 'Uma vez bastaria. As outras quatro foram para ele.',
        },
        {
          text: '“Quando baixei o salário da cozinheira, dei-lhe de graça um bom conselho: economize.”',
          options: ['Que é mesquinho', 'Que entende de dinheiro', 'Que se preocupa com ela'],
          answer: 0,
          why: 'Brás Cubas o convidaria para jantar, e cada um levaria o seu prato.',
        },
        {
          text: '“Minha irmã adora as minhas piadas. Ri antes que eu termine, e já sai da sala rindo.”',
          options: [
            'Que conta piadas ótimas',
            'Que conta sempre as mesmas',
            'Que não gosta da irmã',
          ],
          answer: 1,
          why: 'Ela sabe o fim, e foge dele com educação.',
        },
      ],
      words: { end: 'Você ouviu {correct} de {total} coisas que ninguém quis dizer!' },
      bands: [
        [80, '🎩', 'Nenhum narrador vaidoso está seguro perto de você.'],
        [0, '👂', 'Releia as falas e desconfie do que elas têm de mais bonito.'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva cinco linhas em que alguém se elogia e, sem perceber, se entrega.',
      hint: 'Escolha antes o defeito e guarde-o no bolso: ele não pode ser dito. Um avarento, por exemplo, conta os presentes que dá: “Este pente está quase completo”. O que o seu personagem acha bonito em si mesmo? Faça-o dar um exemplo a mais. É quase sempre nele que escorrega.',
    },
    {
      ask: 'Conte a história das moedas pela voz do almocreve. O que ele viu, e o que nunca vai saber?',
      hint: 'Treine com outra dupla: um garçom e o freguês que procura a gorjeta em todos os bolsos. O garçom vê as mãos, os olhos, o tempo que aquilo leva. A conta que se faz lá dentro, não. Pode ser que o seu almocreve tenha ficado contente. Pode ser que tenha entendido tudo.',
    },
  ],

  quiz: {
    id: 'quiz-c22-1',
    questions: [
      {
        text: [
          'Fui ao casamento do meu irmão, que eu tanto admiro: orquestra, duzentos convidados, três sobremesas. Dei-lhe um relógio de parede. Duas vezes por dia, ele marca a hora exata. Fiquei até o fim, para que tanta empada não se sentisse abandonada, e o meu paletó tem bolsos fundos. Voltei a pé, com medo dos cachorros. O bonde faz mal à alma. No outro dia, dormi até as duas.',
          source('Texto escrito para este livro.'),
        ],
        q: 'O que o narrador mostra de si, sem querer, é que ele é',
        right: [
          'avarento',
          'O relógio está parado, as empadas foram no bolso, e do bonde só faz mal a passagem.',
        ],
        wrong: [
          [
            'invejoso',
            'A lista da festa podia ser de quem a queria para si. Mas ele não a diminui: leva-a para casa.',
          ],
          ['medroso', 'O medo dos cachorros, ele mesmo confessa. E nem assim tomou o bonde.'],
          ['preguiçoso', 'Quem atravessa a cidade a pé mereceu dormir até as duas.'],
        ],
      },
      {
        text: [
          'Não me importa que Efigênia ensaie agora com outra pianista. Desejo às duas saúde e um metrônomo. Ontem passei pela rua delas, que não fica no meu caminho, para devolver um lápis. Tocavam a nossa valsa, e depressa demais. Não bati à porta. A moça tem as mãos pequenas, pobrezinha: não alcança a oitava. Amanhã volto, para devolver a borracha.',
          source('Diário escrito para este livro.'),
        ],
        q: 'O que a narradora sente, e não admite, é',
        right: [
          'ciúme',
          'O caminho comprido, a valsa que era “nossa”, as mãos medidas pela janela: alguém se sentou no lugar dela.',
        ],
        wrong: [
          ['pena', '“Pobrezinha” parece pena. É a palavra que ela põe em cima de um golpe.'],
          [
            'culpa',
            'Devolver um lápis tem ar de consciência pesada. Ela o devolve, ou quase, para poder olhar.',
          ],
          [
            'medo',
            'Ela não bateu à porta, é verdade. Só que amanhã estará lá outra vez, com a borracha.',
          ],
        ],
      },
      {
        text: [
          'Sou um pai para os rapazes da oficina. Quando entro, calam-se todos. Ontem contei a anedota do bispo, e os onze riram juntos, um pouco antes do fim. Perguntei se alguém queria sair mais cedo, por causa do jogo. Ninguém quis. Que dedicação! No meu aniversário deram-me um chapéu, que custou a cada um metade do salário da semana. Nem precisei pedir duas vezes.',
          source('Texto escrito para este livro.'),
        ],
        q: 'O leitor percebe que, na oficina, esse narrador é',
        right: [
          'temido',
          'Silêncio quando ele entra, riso antes da graça, e ninguém se atreve a ver o jogo.',
        ],
        wrong: [
          ['querido', 'É a conclusão dele. Cada prova que ele dá aponta para o outro lado.'],
          [
            'explorado',
            'Há alguém explorado nessa história, e são onze. O dinheiro do chapéu saiu do bolso deles.',
          ],
          [
            'ridicularizado',
            'Nós podemos rir dele. Os rapazes riem na hora certa, ou um pouco antes.',
          ],
        ],
      },
      {
        text: [
          'Vou dizer, enfim, quem soltou os canários do coronel. Antes, uma palavra sobre gaiolas. Os gregos, que leio sem dicionário, já as faziam de vime. O leitor, pessoa de gosto, há de preferir as de bambu. O coronel só comprava das baratas. Mas voltemos àquela noite. Estava escuro, e eu usava sapatos macios… Já reparou como é difícil achar uma boa dobradiça?',
          source('Texto escrito para este livro.'),
        ],
        q: 'As digressões desse texto servem ao narrador, antes de tudo, para',
        right: [
          'adiar uma confissão',
          'Ele chega à noite escura, olha para os próprios sapatos e foge para a dobradiça.',
        ],
        wrong: [
          [
            'exibir cultura',
            'Os gregos estão lá para isso. Duram uma frase, e ele continua fugindo.',
          ],
          [
            'conquistar o leitor',
            'O elogio ao bom gosto é um agrado. O agrado também ajuda a ganhar tempo.',
          ],
          [
            'diminuir um rival',
            'Sobra uma alfinetada para as gaiolas do coronel. Não foi por ela que ele saiu do assunto.',
          ],
        ],
      },
      {
        q: 'Brás Cubas começa a escrever depois do próprio enterro. Ele se apresenta como',
        right: [
          'um defunto autor',
          'Primeiro defunto, depois autor. A ordem das palavras é a ordem dos fatos.',
        ],
        wrong: [
          [
            'um autor defunto',
            'Esse escreveu em vida e depois morreu. As estantes estão cheias deles.',
          ],
          [
            'um autor arrependido',
            'Ele conta os seus defeitos com muita calma, e não pede desculpa por eles.',
          ],
          [
            'um defunto arrependido',
            'Defunto ele é. O remorso que confessa, no caso do almocreve, é o de ter dado demais.',
          ],
        ],
      },
    ],
  },

  curiosities: [
    'Um capítulo das “Memórias póstumas” só tem pontinhos. Ele conta como Brás não foi ministro. Nunca um fracasso gastou tão pouca tinta. 🖋️',
    'Brás Cubas inventou um emplasto contra a tristeza. O que ele mais queria era ler o próprio nome na caixinha do remédio. 🩹',
    'Machado conversa com quem lê: agrada, provoca, dá bronca. Responda a lápis, na margem, se o livro for seu. Ele aguenta. ✏️',
  ],
});
