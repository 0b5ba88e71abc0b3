/*
 * Trains the reader to ask whether a reason leads to its conclusion, instead of judging by tone.
 * Ondina's green pen supplies one example for each fallacy in the table, the cards then mix sound
 * and unsound arguments, and the quiz asks for the flaw, or for what the evidence does allow, in
 * longer passages. All of it is data evaluated once at import: helper calls produce their parts
 * first, and topic wraps the finished object for export. The fallacy names are the thread between
 * the stages, so a name changed in the table must also change in the card explanations and quiz
 * options.
 */
import { callout, choice, heading, source, table, topic } from '#book/write.ts';

/**
 * Each card's answer is a zero-based index into options: 0 is 'válido', 1 is 'falácia', so
 * swapping the two labels would invert all the cards. The text fixes some counts: the instruction
 * promises six cards, and the reading says Ondina gave five reasons, the number of table rows. The
 * bands descend from 80 to 0, and the 0 entry leaves a message for the lowest score; taken as
 * percentages, five of six (83) reaches the first, four (67) the second, two (33) the last. In the
 * third quiz question all eleven members answered, nine plus two, so the conclusion holds for them
 * and nobody wider.
 */
export default topic({
  id: 'c04',
  title: 'O detector de falácias',
  skills: ['EM13LP05'],

  reading: [
    'Ondina tem uma caneta verde. Desde que a comprou, ganhou três debates seguidos. Na quinta-feira ela a esqueceu em casa, e quis adiar a reunião.',
    'O clube pediu razões. Ela deu cinco. Todas tinham cara de argumento, e em todas faltava um pedaço. No ano passado você conheceu algumas **falácias**, como o espantalho e o falso dilema. Estas são outras.',
    table(
      ['O que Ondina disse', 'O que faltou'],
      [
        '“Comprei a caneta e comecei a ganhar. Foi ela.”',
        '**Falsa causa.** Uma coisa veio depois da outra. Falta mostrar que veio por causa dela.',
      ],
      [
        '“Silas também ganhou com caneta verde. Então, caneta verde ganha debate.”',
        '**Generalização apressada.** Duas pessoas viraram uma regra.',
      ],
      [
        '“Se falo hoje sem ela, perco. Amanhã desisto do clube. Em dezembro estou criando cabras.”',
        '**Ladeira escorregadia.** Nenhum degrau foi provado, e já chegamos às cabras.',
      ],
      [
        '“Ela dá sorte porque é uma caneta da sorte.”',
        '**Círculo vicioso.** A razão repete a conclusão com outra roupa.',
      ],
      [
        '“Na minha família sempre se escreveu de verde.”',
        '**Apelo à tradição.** Um costume pode ser antigo e bom, ou antigo e só.',
      ],
    ),
    source('Falas escritas para este livro.'),

    heading('Nem tudo o que arranha é falácia'),
    'Kauê levantou a mão: “Desconfio desse elogio às canetas verdes. Quem o escreveu é dono da papelaria”. Ataque pessoal? Desta vez, não. O interesse do autor pesa no que se está discutindo.',
    'O contrário também engana. Uma frase pode trazer números, latim e voz calma, e continuar furada. Por isso, não procure o tom. Faça uma pergunta: **o que teria de ser verdade para que essa razão levasse a essa conclusão?** Com a caneta, seria preciso que a tinta pensasse.',
    callout(
      'E a conclusão?',
      'Um argumento furado não prova que a conclusão é falsa. Talvez a caneta ajude, porque Ondina fica mais calma com ela. Só que isso é outro argumento, e dá para testar.',
    ),
  ],

  activities: [
    choice('c04', {
      title: 'Detector de falácias',
      instruction: 'Seis cartões, uma chance em cada um. A razão sustenta a conclusão?',
      form: 'steps',
      pause: false,
      options: ['válido', 'falácia'],
      items: [
        {
          text: 'Pelo regimento, só vota quem assinou a lista. Teodora não assinou. Logo, hoje ela não vota.',
          answer: 0,
          why: 'Quem aceita a regra e a lista não escapa da conclusão, nem com cara de choro.',
        },
        {
          text: 'O som da festa estava ótimo até Hildebrando chegar. Ele estragou o som.',
          answer: 1,
          why: '**Falsa causa.** Ele chegou antes do chiado. A chuva, o fio velho e o gato também.',
        },
        {
          text: 'Este é o melhor coral da região, já que nenhum outro da região é melhor do que ele.',
          answer: 1,
          why: '**Círculo vicioso.** São duas maneiras de dizer a mesma coisa, e nenhuma razão.',
        },
        {
          text: 'A oculista examinou Breno e disse que ele precisa de óculos. É um bom motivo para ele usar óculos.',
          answer: 0,
          why: 'Ela é do ramo e fez o exame. Confiar em quem sabe, naquilo que a pessoa sabe, é razoável.',
        },
        {
          text: 'Provei um caju azedo em Penedo. O caju de lá é azedo.',
          answer: 1,
          why: '**Generalização apressada.** Uma mordida contra um município inteiro.',
        },
        {
          text: 'Se um sair antes do fim, na semana que vem saem dois, e em maio a mediadora debate com a galinha.',
          answer: 1,
          why: '**Ladeira escorregadia.** Cada passo precisaria de uma prova própria.',
        },
      ],
      words: { end: 'Você acertou {correct} de {total} questões!' },
      bands: [
        [80, '🏆', 'Excelente detector de falácias!'],
        [50, '👍', 'Bom trabalho! Continue praticando.'],
        [0, '📚', 'Continue estudando para melhorar!'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Invente um objeto da sorte e defenda-o com três falácias diferentes. Depois, escreva o que falta em cada uma.',
      hint: 'Escolha um objeto que não faz nada, como uma tampa de panela. “Desde que a trago na mochila, não choveu” já é uma. Para a próxima, pense num caso só e estique-o até o mundo inteiro. O que falta pode caber em cinco palavras.',
    },
    {
      ask: 'Conserte uma falácia: o que seria preciso juntar à razão para que ela convencesse?',
      hint: 'Pegue “plantei de noite, e o feijão nasceu”. Sozinho, não prova nada sobre a noite. E se houvesse outro canteiro, plantado de dia, com a mesma terra? Escreva o que você mediria, quantas vezes, e o que faria você mudar de ideia.',
    },
  ],

  quiz: {
    id: 'quiz-c04-1',
    questions: [
      {
        text: [
          'Prezada direção do cinema, não acabem com a sessão das onze. Já vi doze filmes nela, sempre depois de um bom jantar, e saí feliz de todos. Ela é a melhor da semana, porque nenhuma das outras chega a ser tão boa. E a moça da pipoca sabe o meu nome.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Por que a terceira frase da carta não sustenta o elogio que faz à sessão?',
        right: [
          'Porque a razão repete o elogio',
          'Ser a melhor e não haver outra tão boa são a mesma coisa. É um círculo.',
        ],
        wrong: [
          [
            'Porque os casos são poucos',
            'Os doze filmes estão na frase anterior, e a terceira não conta filme nenhum.',
          ],
          [
            'Porque a causa pode ser outra',
            'O jantar talvez explique a felicidade. Dele a terceira frase não fala.',
          ],
          ['Porque o costume serve de prova', 'Ninguém defende ali a sessão por ser antiga.'],
        ],
      },
      {
        text: [
          'Hoje a festa leva uma cadeira do teatro. Em agosto, leva a cortina. Em dezembro, a plateia assiste de pé, ao relento, a uma peça sem atores. O meu avô já dizia isso do coreto, que continua no lugar.',
          source('Fala de um debate, escrita para este livro.'),
        ],
        q: 'Para não emprestar a cadeira, quem fala recorre a uma',
        right: [
          'ladeira escorregadia',
          'Da cadeira se chega à peça sem atores, e nenhum passo traz prova.',
        ],
        wrong: [
          [
            'generalização apressada',
            'Não há um caso que vire regra. Há uma fila de consequências.',
          ],
          [
            'falsa causa',
            'Ela liga duas coisas que já aconteceram. Aqui quase tudo ainda está por acontecer.',
          ],
          [
            'defesa pela tradição',
            'O avô aparece no fim. O que ele dizia era outra previsão, e o coreto a desmente.',
          ],
        ],
      },
      {
        text: [
          'O clube de Penedo se reúne na maior escola da cidade. Breno perguntou a todos os onze membros a que horas preferem debater. Nove disseram: de manhã. Dois pediram café.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Esses números permitem concluir que a manhã é a hora preferida',
        right: ['dos debatedores do clube', 'Foram eles que responderam, e todos eles.'],
        wrong: [
          [
            'dos alunos daquela escola',
            'A escola é grande, e só onze foram ouvidos, justamente os que gostam de debater.',
          ],
          ['dos jovens da cidade', 'Os onze são jovens de Penedo. Os outros ninguém consultou.'],
          [
            'dos clubes de debate',
            'Um clube respondeu. O de Sena Madureira, à tarde, mandou lembranças.',
          ],
        ],
      },
      {
        text: [
          '— Puseram música no mercado em junho. Em julho, a banca de peixe vendeu o dobro.',
          '— Então é a música que vende peixe!',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Qual informação mais enfraquece essa conclusão?',
        right: [
          'Em julho, o preço do peixe caiu pela metade',
          'Aparece outra causa possível, e das fortes. A música pode ter só assistido.',
        ],
        wrong: [
          [
            'Em julho, a banca de carne vendeu mais',
            'A carne também ouve a música. Isso até ajuda a conclusão.',
          ],
          [
            'A caixa de som fica longe da banca de peixe',
            'Se a música toca no mercado inteiro, a distância muda pouco.',
          ],
          [
            'A dona da banca de peixe não gosta de música',
            'Quem compra é o freguês. Dele não se sabe.',
          ],
        ],
      },
      {
        text: [
          'Por que a bandeira do clube sobe com a mão esquerda? Porque o avô do porteiro já fazia assim, e o pai também, de luvas brancas. Uma vez, um primo usou a direita. Foi muito aplaudido, e não se falou mais nisso.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O hábito da mão esquerda é justificado por',
        right: [
          'apelo à tradição',
          'A única razão dada é que sempre foi assim, de luvas ou sem elas.',
        ],
        wrong: [
          ['falsa causa', 'Nada de bom ou de ruim é atribuído à mão esquerda.'],
          [
            'círculo vicioso',
            'A razão não repete a conclusão: ela aponta para o avô e para o pai.',
          ],
          [
            'generalização apressada',
            'Os casos da família não servem para tirar uma regra sobre o mundo.',
          ],
        ],
      },
    ],
  },

  curiosities: [
    'Em muitos lugares, sorvetes e afogamentos aumentam nos mesmos meses. O sorvete é inocente: quem aproxima os dois é o calor. 🍦',
    'Achou uma falácia? Diga o que falta ao argumento, em vez do nome dela. O nome impressiona. A explicação convence. 🔍',
    'Aristóteles fez uma lista de argumentos enganosos há mais de dois mil anos. Quase todos continuam com saúde de ferro. 🏛️',
  ],
});
