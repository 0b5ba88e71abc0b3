import { callout, cards, choice, figure, heading, list, match, table, topic } from '#book/write.ts';
import { memoryGame, pairsMissing, speedQuiz } from './games.ts';

export default topic({
  id: 'b3',
  title: 'Colonialismo e colonialidade',
  skills: ['CHSOA1C3'],

  reading: [
    'Numa aula, alguém diz que o francês é uma língua e que o hãtxa kuin, falado pelo povo Huni Kuin, é “só um dialeto”. Os dois têm gramática, história e poesia. O Brasil deixou de ser colônia em 1822. De onde vem, então, essa diferença de tratamento?',
    heading('Tópico 5 · O que acabou e o que ficou'),
    '**Colonialismo** é o domínio de um território e de seu povo por um Estado de fora, a **metrópole**. Ela nomeia governantes, toma terras e explora o trabalho. Portugal fez isso no Brasil por três séculos, escravizando indígenas e africanos.',
    'No século XIX, foi a vez de quase toda a África. Na **Conferência de Berlim** (1884–1885), sem nenhum representante africano, as potências combinaram as regras da partilha:',
    list(
      '**Ocupação efetiva:** para ficar com um trecho da costa, era preciso instalar autoridade nele.',
      '**Notificação:** cada nova posse devia ser comunicada às outras potências.',
      '**Livre navegação** nos rios Congo e Níger.',
      '**Proteção às missões** religiosas.',
      '**Proibição do tráfico** de escravizados, o que não impediu o trabalho forçado.',
    ),
    'As fronteiras traçadas nos anos seguintes separaram parentes e juntaram rivais. As colônias se tornaram independentes, mas a ideia de que uns povos valem mais que outros continuou de pé. O sociólogo peruano **Aníbal Quijano** chamou essa permanência de **colonialidade**.',
    figure('03-raizes.svg', {
      alt: 'Um tronco cortado, o colonialismo. Debaixo da terra seguem vivas três raízes: poder, saber e ser.',
      caption: 'A independência cortou o tronco. A colonialidade são as raízes.',
    }),
    table(
      ['Colonialidade', 'Onde aparece'],
      ['**do poder**', 'Terra, trabalho e mando continuam repartidos pela cor e pela origem.'],
      [
        '**do saber**',
        'Só conta como conhecimento o que segue o modelo europeu. É o **eurocentrismo**.',
      ],
      ['**do ser**', 'A pessoa é tratada como menos humana, ou aprende a ter vergonha de si.'],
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
    'Há muitos modos de agir. A **restituição** devolve o que foi levado. A **ação afirmativa** abre vagas a quem foi excluído. A **revitalização** traz de volta uma língua ou um costume. A **política de memória** revê quem é homenageado. E a **ecologia de saberes**, expressão do sociólogo Boaventura de Sousa Santos, põe a ciência e outros conhecimentos para resolver juntos um problema.',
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
          options: ['revitalização', 'ação afirmativa', 'notificação', 'restituição'],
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
        q: 'Num país independente há dois séculos, uma menina passa a detestar o próprio rosto, porque só vê gente de traços europeus ser chamada de bonita. Que conceito descreve melhor o que ela vive?',
        right: ['Colonialidade do ser', 'A velha hierarquia atinge a imagem que ela tem de si.'],
        wrong: [
          ['Colonialidade do poder', 'Essa aparece na divisão de terra, trabalho e mando.'],
          [
            'Colonialidade do saber',
            'O que está sendo diminuído é a pessoa, e não um conhecimento.',
          ],
          ['Colonialismo', 'O país é independente: já não há metrópole que o governe.'],
          ['Contracolonização', 'Com essa palavra, Nêgo Bispo nomeia a resistência.'],
        ],
      },
      {
        q: 'Imagine que, em 1887, uma potência instale um forte e um governador num trecho da costa africana. As rivais protestam, pois só souberam disso um ano depois, por marinheiros. Que regra da Conferência de Berlim foi descumprida?',
        right: [
          'A notificação da posse',
          'As potências deviam avisar umas às outras; aos africanos, ninguém perguntava.',
        ],
        wrong: [
          ['A ocupação efetiva', 'Com forte e governador, essa exigência foi atendida.'],
          ['A livre navegação', 'Nenhum barco foi barrado no Congo ou no Níger.'],
          ['A proteção às missões', 'O protesto não fala de religiosos impedidos de atuar.'],
          ['A proibição do tráfico', 'O caso não envolve venda de pessoas.'],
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
        q: 'A escola prepara uma feira com cinco bancas. Qual delas atende ao que a Lei 10.639 passou a exigir em 2003?',
        right: [
          'As rodas de capoeira',
          'A lei de 2003 trata da história da África e da cultura afro-brasileira.',
        ],
        wrong: [
          ['Os desenhos dos Huni Kuin', 'A cultura indígena entrou em 2008, com a Lei 11.645.'],
          ['Os empates dos seringueiros', 'É história do Acre, mas não é o tema dessa lei.'],
          ['As estradas dos incas', 'Os incas são um povo dos Andes, e a lei olha para a África.'],
          [
            'Os mascates libaneses',
            'A imigração árabe pode ser estudada, sem que essa lei a exija.',
          ],
        ],
      },
    ],
  },
});
