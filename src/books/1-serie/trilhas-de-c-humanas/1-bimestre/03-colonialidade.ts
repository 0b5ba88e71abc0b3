/*
 * Puts together the lesson on colonialism, the domination itself, and coloniality, what outlasts
 * it, and exports it as one value. The reading fixes three kinds of coloniality (power, knowledge,
 * being) and a set of responses to them, and the later sections reuse exactly these categories. A
 * two-option choice drills the basic distinction first, then memory, matching and speed activities
 * move on to thinkers, inheritances and concepts. The final quiz asks for finer separation, often
 * with wrong options that are true statements about the quoted text but do not answer the question
 * asked.
 */
import {
  callout,
  cards,
  choice,
  figure,
  heading,
  match,
  source,
  table,
  topic,
} from '#book/write.ts';
import { memoryGame, pairsMissing, speedQuiz } from './games.ts';

/**
 * In the two-option choice, answer 0 means Colonialismo and 1 means Colonialidade, and each why
 * starts with the name of the right concept, so flipping an answer means rewriting its why. The
 * wrong message inserts that text through {why}. Bands run from the highest threshold down to 0,
 * which leaves no score uncovered. Read as percentages over the 8 items, 6 correct is 75 and earns
 * the trophy text, 5 is 62.5 and gets the middle one, 3 is 37.5 and gets the last. Adding items
 * shifts these cut-offs. The matching messages spell out 4, so they must follow the number of
 * pairs.
 */
export default topic({
  id: 'b3',
  title: 'Colonialismo e colonialidade',
  skills: ['CHSOA1C3'],

  reading: [
    'Numa aula, alguém diz que o francês é uma língua e que o hãtxa kuin, falado pelo povo Huni Kuin, é “só um dialeto”. Os dois têm gramática, história e poesia. O Brasil deixou de ser colônia em 1822. De onde vem, então, essa diferença de tratamento?',
    heading('Tópico 5 · O que acabou e o que ficou'),
    '**Colonialismo** é o domínio de um território e de seu povo por um Estado de fora, a **metrópole**. Ela nomeia governantes, toma terras e explora o trabalho. Portugal fez isso no Brasil por três séculos, escravizando indígenas e africanos.',
    'No século XIX, foi a vez de quase toda a África. Na **Conferência de Berlim** (1884–1885), sem nenhum representante africano, as potências combinaram as regras da partilha. Para ficar com um trecho da costa, era preciso ocupá-lo de fato e avisar as outras. Falou-se também em proteger missões religiosas e acabar com o tráfico de escravizados, o que não impediu o trabalho forçado.',
    'As fronteiras traçadas nos anos seguintes separaram parentes e juntaram rivais. As colônias se tornaram independentes, mas a ideia de que uns povos valem mais que outros continuou de pé. O sociólogo peruano **Aníbal Quijano** chamou essa permanência de **colonialidade**.',
    figure('03-raizes.svg', {
      alt: 'Um tronco cortado, o colonialismo. Debaixo da terra seguem vivas três raízes: poder, saber e ser.',
      caption: 'A independência cortou o tronco. A colonialidade são as raízes.',
    }),
    table(
      ['Colonialidade', 'Onde aparece'],
      [
        'do poder',
        'Terra, trabalho e mando continuam repartidos pela cor e pela origem, dentro dos países e entre eles.',
      ],
      [
        'do saber',
        'Só conta como conhecimento o que segue o modelo europeu. É o **eurocentrismo**.',
      ],
      ['do ser', 'A pessoa é tratada como menos humana, ou aprende a ter vergonha de si.'],
    ),
    heading('Tópico 6 · Pensar a partir daqui'),
    'O **pensamento decolonial** procura essas raízes para arrancá-las. Ele não joga fora a ciência europeia: pede que ela não seja a única voz. Quijano não está sozinho.',
    cards(
      {
        icon: '🎭',
        title: 'Frantz Fanon',
        label: 'Martinica, 1925–1961',
        text: 'Psiquiatra. Mostrou como o racismo fere a imagem que o colonizado tem de si.',
      },
      {
        icon: '🌎',
        title: 'Lélia Gonzalez',
        label: 'Brasil, 1935–1994',
        text: 'Chamou de amefricanidade a experiência negra e indígena que forma as Américas.',
      },
      {
        icon: '🌿',
        title: 'Ailton Krenak',
        label: 'Brasil, nascido em 1953',
        text: 'Critica a ideia de uma humanidade separada da natureza.',
      },
      {
        icon: '🌱',
        title: 'Nêgo Bispo',
        label: 'Brasil, 1959–2023',
        text: 'Quilombola. Chamou de contracolonização a defesa dos modos de vida de seu povo.',
      },
    ),
    'Há muitos modos de agir. A **restituição** devolve o que foi levado. A **ação afirmativa** abre vagas a quem foi excluído. A revitalização traz de volta uma língua ou um costume. A política de memória revê quem é homenageado. E a **ecologia de saberes**, expressão do sociólogo Boaventura de Sousa Santos, põe a ciência e outros conhecimentos para resolver juntos um problema.',
    callout(
      'Na sua escola',
      'A **Lei 10.639, de 2003**, conquista do movimento negro, tornou obrigatório ensinar a história da África e a cultura afro-brasileira. Em 2008, a Lei 11.645 acrescentou a história e a cultura indígenas.',
    ),
  ],

  activities: [
    choice('colquiz', {
      title: 'Colonialismo ou colonialidade?',
      form: 'steps',
      crown: false,
      pause: 1800,
      options: ['⛓️ Colonialismo', '👻 Colonialidade'],
      words: { label: 'Situação {n} de {total}', wrong: '❌ Errado. {why}', score: '', end: '' },
      bands: [
        [
          75,
          '🏆',
          'Excelente! {correct}/{total} corretos! Você entende a diferença entre colonialismo e colonialidade!',
        ],
        [50, '📚', '{correct}/{total} corretos. Revise os exemplos e tente novamente!'],
        [
          0,
          '🤔',
          '{correct}/{total} corretos. Releia o conteúdo sobre colonialidade e tente de novo!',
        ],
      ],
      items: [
        {
          text: 'A Coroa portuguesa fica com um quinto do ouro tirado de Minas Gerais.',
          answer: 0,
          why: 'Colonialismo: a metrópole recolhe a riqueza do território que domina.',
        },
        {
          text: 'Um curso de Filosofia em Manaus só lê autores europeus.',
          answer: 1,
          why: 'Colonialidade do saber: nenhum rei exige isso, mas o hábito ficou.',
        },
        {
          text: 'Um governador nomeado em Paris manda no Senegal.',
          answer: 0,
          why: 'Colonialismo: quem governa é escolhido por um Estado de fora.',
        },
        {
          text: 'Numa empresa, a diretoria é toda branca e a equipe da limpeza é quase toda negra.',
          answer: 1,
          why: 'Colonialidade do poder: o trabalho segue repartido pela cor.',
        },
        {
          text: 'Um rapaz esconde dos colegas que a avó é indígena.',
          answer: 1,
          why: 'Colonialidade do ser: ele aprendeu a ter vergonha da própria origem.',
        },
        {
          text: 'Soldados do rei belga obrigam aldeias do Congo a entregar borracha.',
          answer: 0,
          why: 'Colonialismo: há ocupação estrangeira e trabalho forçado.',
        },
        {
          text: 'O aviso de um pescador sobre o rio só é levado a sério quando um doutor estrangeiro o repete.',
          answer: 1,
          why: 'Colonialidade do saber: a mesma ideia muda de valor conforme quem fala.',
        },
        {
          text: 'Londres decide quanto os indianos pagam de imposto sobre o sal.',
          answer: 0,
          why: 'Colonialismo: a lei da colônia é ditada pela metrópole.',
        },
      ],
    }),
    memoryGame('b3', {
      title: 'Memória decolonial',
      symbol: '⛓',
      pairs: [
        ['Aníbal Quijano', 'Colonialidade do poder'],
        ['Frantz Fanon', 'O racismo fere a imagem de si'],
        ['Lélia Gonzalez', 'Amefricanidade'],
        ['Ailton Krenak', 'Somos parte da natureza'],
        ['Nêgo Bispo', 'Contra a colonização, o quilombo'],
        ['Eurocentrismo', 'A Europa como medida de tudo'],
        ['Ecologia de saberes', 'Conhecimentos que cooperam'],
        ['Metrópole', 'Estado que domina a colônia'],
      ],
    }),
    match('b3', {
      title: 'Ontem e hoje',
      instruction: 'Ligue cada fato da época colonial à herança que ele deixou.',
      check: 'end',
      pairs: [
        ['Escravização de africanos', 'Salários menores para pessoas negras'],
        ['Doação de terras enormes a poucos', 'Latifúndios ao lado de famílias sem roça'],
        ['Imposição do português', 'Línguas indígenas com poucos falantes'],
        ['Açúcar e ouro para a metrópole', 'Economia que exporta matéria-prima'],
      ],
      words: {
        open: pairsMissing,
        right: '✅ Perfeito! Todos os 4 pares ligados corretamente!',
        wrong: '❌ {correct} de 4 corretos. Reinicie e tente novamente!',
      },
    }),
    speedQuiz('speed-b3', {
      title: 'Quiz relâmpago: quem pensou?',
      pause: 1600,
      words: { wrong: '❌ Errado. Resposta: {answer}' },
      ends: [
        'Excelente! Você domina o pensamento decolonial!',
        'Bom! Revise os pensadores que errou.',
        'Releia o Bloco III e tente novamente!',
      ],
      items: [
        {
          text: 'Quem estudou, como psiquiatra, as feridas do racismo?',
          options: ['Quijano', 'Krenak', 'Fanon', 'Nêgo Bispo'],
          answer: 2,
        },
        {
          text: 'Qual destes conceitos é de Lélia Gonzalez?',
          options: ['Amefricanidade', 'Contracolonização', 'Ecologia de saberes', 'Colonialidade'],
          answer: 0,
        },
        {
          text: 'Um museu europeu devolve ao Brasil um manto tupinambá. Isso é…',
          options: ['revitalização', 'ação afirmativa', 'eurocentrismo', 'restituição'],
          answer: 3,
        },
        {
          text: 'Quem deu nome ao que sobra do domínio colonial depois da independência?',
          options: ['Fanon', 'Quijano', 'Lélia Gonzalez', 'Krenak'],
          answer: 1,
        },
        {
          text: 'Tratar um rio como parente, e não como recurso, lembra as ideias de…',
          options: ['Quijano', 'Fanon', 'Lélia Gonzalez', 'Krenak'],
          answer: 3,
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Liste cinco nomes de ruas, escolas ou praças do seu município. Quem é lembrado, e quem falta?',
      hint: 'Conte quantos são de mulheres, de indígenas, de pessoas negras e de trabalhadores.',
    },
    {
      ask: 'Conte algo que uma pessoa da sua comunidade sabe e que não está em nenhum livro da escola.',
      hint: 'Vale planta, peixe, sinal de chuva ou receita. Diga como ela aprendeu e como confere se dá certo.',
    },
  ],

  quiz: {
    id: 'b3',
    key: 'BCBBC',
    questions: [
      {
        text: [
          'Na escola onde ensino há uma bandeira de 1874, do dia em que o último governador embarcou. É bonita, e o algodão é nosso. O algodão de hoje desce o rio em fardos e volta em camisas, dez vezes mais caro. O dono do porto tem o sobrenome daquele governador. Meu avô, que era tecelão, escondia as mãos quando chegava visita. Os alunos perguntam por que não existe uma fábrica aqui. Respondo que um jornal de 1790 já perguntava a mesma coisa.',
          source('Crônica escrita para este livro. O país é inventado.'),
        ],
        q: 'O domínio estrangeiro acabou, mas deixou heranças. Qual delas a professora quer que os alunos percebam?',
        right: [
          'O país vende o produto bruto e compra o pronto.',
          'A rota do algodão é a mesma do tempo da colônia. Continuar assim sem que ninguém de fora obrigue é colonialidade.',
        ],
        wrong: [
          [
            'O mando fica com as mesmas famílias de antes.',
            'O sobrenome do dono do porto aponta para isso. A pergunta dos alunos, porém, é sobre a fábrica.',
          ],
          [
            'As pessoas têm vergonha da própria origem.',
            'As mãos escondidas do avô são colonialidade do ser, lembrada de passagem.',
          ],
          [
            'O saber local só vale com o aval de estrangeiros.',
            'O avô sabia tecer, mas ninguém de fora aparece julgando esse saber.',
          ],
          [
            'As melhores terras continuam com poucos donos.',
            'É herança comum na América Latina. De quem é a terra do algodão, a crônica não diz.',
          ],
        ],
      },
      {
        text: [
          'Berlim, dezembro de 1884. Mãe, há três semanas sirvo o café dos diplomatas. Eles têm um mapa da África do tamanho de uma porta, com rios que param no meio porque nenhum deles os subiu até o fim. Falam muito em levar a fé e acabar com o tráfico, e logo depois perguntam pelo marfim. Ontem contei as bandeiras: catorze. Tinha guardado uma xícara para o convidado de lá, curioso de saber se ele toma com açúcar. A xícara voltou limpa para o armário.',
          source('Carta escrita para este livro. A Conferência de Berlim aconteceu de verdade.'),
        ],
        q: 'Com a história da xícara, a carta mostra que a Conferência',
        right: [
          'excluiu os povos de que tratava.',
          'Nenhum africano foi chamado a dizer o que queria. Outros decidiram em torno de um mapa.',
        ],
        wrong: [
          [
            'repartiu terras que mal conhecia.',
            'Quem conta isso são os rios que param no meio do mapa, e não a xícara.',
          ],
          [
            'escondeu o lucro atrás da caridade.',
            'A fé e o marfim, na mesma conversa, é que sugerem isso.',
          ],
          [
            'favoreceu os países mais poderosos.',
            'Entre as catorze bandeiras houve quem levasse mais. A xícara não era para nenhuma delas.',
          ],
          [
            'rompeu acordos feitos com os reis locais.',
            'Muitos acordos foram desrespeitados na África, mas a carta não trata deles.',
          ],
        ],
      },
      {
        q: 'Uma cidade anuncia cinco medidas contra a herança colonial. Qual delas é um exemplo de ecologia de saberes?',
        right: [
          'Levar parteiras à equipe do posto',
          'Medicina e conhecimento tradicional passam a cuidar juntos das gestantes.',
        ],
        wrong: [
          [
            'Devolver à aldeia as urnas do museu',
            'Entregar de volta o que foi levado é restituição.',
          ],
          [
            'Reabrir a roda de cantos na língua antiga',
            'Retomar uma língua ou um costume é revitalização.',
          ],
          ['Reservar bolsas a quilombolas', 'Abrir vagas a excluídos é ação afirmativa.'],
          ['Dar à praça o nome de um pajé', 'Rever homenagens é política de memória.'],
        ],
      },
      {
        q: 'Uma turma separou cinco casos para um mural sobre dominação. Qual deve ficar na coluna “colonialidade do saber”?',
        right: [
          'Um calendário indígena é chamado de crendice',
          'Um conhecimento é descartado por não seguir o modelo europeu.',
        ],
        wrong: [
          [
            'Um jovem tem vergonha do sobrenome indígena',
            'A vergonha de si pertence à colonialidade do ser.',
          ],
          [
            'Uma firma só promove brancos à chefia',
            'Repartir o mando pela cor é colonialidade do poder.',
          ],
          ['Um rei de além-mar nomeia o governador', 'Governo direto da metrópole é colonialismo.'],
          [
            'Um torcedor compara o goleiro negro a um bicho',
            'Negar a humanidade de alguém é racismo, e colonialidade do ser.',
          ],
        ],
      },
      {
        text: [
          'Fiz a escola inteira sem que a África passasse de um mapa com uma girafa. Outro dia meu filho perguntou se eu conhecia Mansa Musa. Achei que fosse cantor. Era um imperador do Mali, e no século XIV atravessou o deserto com tanto ouro que o Cairo não esqueceu. A professora também não tinha visto isso na faculdade e estudou nas férias. Na sexta, uma mestra de capoeira vem conversar com a turma. Sobrou para mim: passei a noite lendo sobre Tombuctu, de boca aberta.',
          source('Depoimento de um pai, escrito para este livro.'),
        ],
        q: 'Desde 2003, a Lei 10.639 manda ensinar a história da África e a cultura afro-brasileira. Que efeito dela o pai sentiu em si mesmo?',
        right: [
          'A descoberta de um passado ignorado',
          'De uma girafa no mapa a um império: ele soube, adulto, o que a escola lhe tinha calado.',
        ],
        wrong: [
          [
            'A mudança no modo de ver a si mesmo',
            'A lei pode ter esse efeito, e muitos o relatam. O espanto do pai é com o Mali.',
          ],
          [
            'A formação nova dos professores',
            'Ela aconteceu, e foi a professora que passou as férias estudando.',
          ],
          ['A presença de mestres na escola', 'A capoeira chega na sexta, para a turma do filho.'],
          [
            'A renovação dos livros da biblioteca',
            'Ele leu a noite toda, mas não conta onde achou o livro.',
          ],
        ],
      },
    ],
  },
});
