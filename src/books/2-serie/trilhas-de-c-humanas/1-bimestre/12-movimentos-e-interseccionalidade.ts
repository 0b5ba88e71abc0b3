/*
 * Builds one lesson, in Portuguese, on social movements and on disadvantages that show only when
 * sex, race and class are crossed, exported as a single topic value. The reading opens with a
 * court case in which two separate counts missed a group, and the first activity has students
 * repeat that discovery with an invented workforce. The second activity practises the vocabulary
 * of organising that the reading defines, and the quiz brings both threads back in fresh
 * situations. It is all static data assembled once at import, with the helper results nested
 * inside the object given to topic.
 */
import { choice, figure, heading, list, picker, source, table, topic } from '#book/write.ts';

/**
 * The picker's tables describe the same hundred employees, so the cross table must add up to the
 * earlier ones: 44 + 4 = 48 women, 10 + 42 = 52 men, 44 + 10 = 54 white, 4 + 42 = 46 black. The
 * items keep their order because the balanced totals have to come before the four black women
 * appear. In choice, answer is a zero-based position in options: 3 is 'Cooptação', 0 is 'Dilema do
 * carona'. Reordering options without renumbering would pair explanations with the wrong term. In
 * the health post quiz, only the morning exam lacks an interpreter; filling that cell would remove
 * the right answer.
 */
export default topic({
  id: 'c12',
  title: 'Movimentos sociais e interseccionalidade',
  skills: ['EM13CHS401', 'EM13CHS601'],

  reading: [
    'Em 1976, um juiz dos Estados Unidos fez duas contas. A General Motors contratava mulheres? Contratava, no escritório. Contratava pessoas negras? Também, na fábrica. Então ele recusou o processo de Emma DeGraffenreid e de quatro colegas, que acusavam a empresa de discriminação.',
    figure('12-duas-portas.svg', {
      alt: 'Duas portas abertas. Na do escritório há duas mulheres brancas. Na da fábrica, dois homens negros. Do lado de fora, entre as duas, uma mulher negra, com um ponto de interrogação.',
      caption: 'Cada porta respondia a uma acusação. Quem não cabia em nenhuma?',
    }),
    'Faltou uma terceira conta. As mulheres do escritório eram brancas, e os negros da fábrica eram homens. Mulheres negras, a empresa só passou a contratar depois de 1964, e foram elas as primeiras a sair quando vieram as demissões. Na 1ª série, você conheceu a **interseccionalidade**, o cruzamento de desvantagens. Foi estudando esse processo, entre outros, que a jurista Kimberlé Crenshaw criou a palavra, em 1989.',

    heading('Na cozinha dos outros'),
    'No Brasil, o cruzamento tem endereço. De cada dez pessoas no trabalho doméstico, cerca de nove são mulheres, e a maioria delas é negra. Quando a CLT reuniu os direitos trabalhistas, em 1943, essa profissão ficou de fora. Era serviço “de mulher”, que mal contava como trabalho. Era herança da escravidão. E quem o fazia não podia perder o dia para reclamar. **Gênero, raça e classe** empurravam para o mesmo lado.',
    'Laudelina de Campos Melo, mineira, trabalhava em casas de família desde menina. Em 1936, fundou em Santos a primeira associação de domésticas do país. O Estado Novo a fechou. Ela reabriu as portas e depois criou outra, em Campinas.',
    table(
      ['Ano', 'O que a lei passou a dar às domésticas'],
      ['1972', 'Carteira assinada, férias e Previdência'],
      ['1988', 'Salário mínimo, décimo terceiro, folga semanal'],
      ['2013', 'Jornada de oito horas por dia e hora extra'],
      ['2015', 'Fundo de garantia obrigatório'],
    ),
    'Laudelina morreu em 1991. Muitas trabalhadoras continuam sem carteira, e o movimento dela continua.',

    heading('Por que alguém iria à reunião?'),
    'Você já sabe que um movimento tem identidade, adversário, projeto e repertório. Falta uma pergunta incômoda. Se a creche conquistada vai servir também a quem ficou no sofá, por que perder a noite? É o **dilema do carona**, estudado pelo economista Mancur Olson em 1965. Se todos esperam pelos outros, ninguém aparece. Por isso os movimentos oferecem curso, festa, ajuda na doença, amizade. Outras escolhas também decidem o seu destino:',
    list(
      'A **pauta** é a lista do que se pede. Comprida demais, ninguém decora; curta demais, alguém fica de fora.',
      'A **aliança** junta grupos diferentes por um objetivo comum.',
      'A **cooptação** acontece quando o poder oferece um cargo ou um favor ao líder, e o movimento se cala.',
      'A **iniciativa popular** é um projeto de lei apresentado pelos próprios cidadãos. No município, pede a assinatura de 5% dos eleitores.',
    ),
    'Um movimento também pode errar a terceira conta dentro de casa. Lélia Gonzalez cobrava das feministas que enxergassem o racismo, e dos companheiros do movimento negro, que enxergassem o machismo.',
  ],

  activities: [
    picker('c12', {
      title: 'A empresa que parecia justa',
      instruction:
        'Numa cidade inventada, metade dos moradores é negra, e metade é mulher. A Tecelagem Aurora emprega cem pessoas. Abra as quatro contas, nesta ordem.',
      firstOpen: false,
      items: [
        {
          emoji: '📋',
          title: 'A lista inteira',
          text: 'Cem funcionários. A diretoria afirma: “Aqui não se olha sexo nem cor.” Vamos conferir.',
        },
        {
          emoji: '👥',
          title: 'Por sexo',
          text: [
            table(['Mulheres', 'Homens'], ['48', '52']),
            'Quase metade e metade. A diretoria sorri.',
          ],
        },
        {
          emoji: '🎨',
          title: 'Por cor',
          text: [
            table(['Brancos', 'Negros'], ['54', '46']),
            'De novo, parecido com a cidade. A diretoria pede café.',
          ],
        },
        {
          emoji: '🔀',
          title: 'Por sexo e cor',
          text: [
            table(
              ['', 'Mulheres', 'Homens'],
              ['**Brancos**', '44', '10'],
              ['**Negros**', '4', '42'],
            ),
            'São os mesmos cem. Cada grupo é um quarto da cidade, e as mulheres negras são quatro em cem. Os dez homens brancos também parecem poucos, até se descobrir a sala deles: é a diretoria.',
          ],
        },
      ],
    }),
    choice('c12', {
      title: 'Diário de uma associação',
      instruction: 'Honorina anota o que acontece no bairro. Dê nome a cada anotação.',
      options: ['Dilema do carona', 'Pauta', 'Aliança', 'Cooptação'],
      items: [
        {
          text: '“Crispim parou de criticar a prefeita. Desde segunda, tem uma sala lá e um carro com motorista.”',
          answer: 3,
          why: 'O cargo comprou o silêncio de quem falava por todos.',
        },
        {
          text: '“Seu Custódio diz que não vem: a praça vai ficar pronta do mesmo jeito, com ele ou sem ele.”',
          answer: 0,
          why: 'Ele espera aproveitar o que os outros conseguirem.',
        },
        {
          text: '“Cortamos dezenove pedidos. Ficaram três: luz, praça e médico.”',
          answer: 1,
          why: 'Três itens cabem na memória e numa faixa.',
        },
        {
          text: '“Os mototaxistas também querem luz na rua. Vamos juntos, cada um com sua camiseta.”',
          answer: 2,
          why: 'Os grupos continuam diferentes e somam força num ponto.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: '“Ela é quase da família.” O que essa frase oferece à trabalhadora doméstica, e o que pode tirar dela?',
      hint: 'Leve a frase para outro lugar: “O caixa do banco é quase da família.” Por que soa estranho? Pense em horário, salário, herança e em quem lava a louça no domingo.',
    },
    {
      ask: 'Escreva um convite de cinco linhas para seu Custódio, o carona, ir à próxima reunião. É proibido dar bronca.',
      hint: 'Bronca convence pouco. Um clube de dominó, para atrair um vizinho tímido, avisaria que falta um jogador na mesa dele. De que modo seu Custódio poderia fazer falta?',
    },
    {
      ask: 'Escolha um horário de funcionamento que você conheça: de um posto, de uma biblioteca, de um ônibus. Invente três pessoas que ele atende e uma que ele esquece, embora ninguém tenha querido esquecê-la.',
      hint: 'Uma feira aos sábados de manhã serve a muita gente. Não serve a quem guarda o sábado e trabalha nos outros dias. Repare que foi preciso cruzar duas informações para achar essa pessoa.',
    },
  ],

  curiosities: [
    'A ex-escravizada Sojourner Truth ficou famosa pela pergunta “E eu não sou uma mulher?”, de um discurso de 1851. O jornal da época não a registrou: a frase surgiu doze anos depois, escrita por outra pessoa.',
    'Laudelina também organizava bailes. Quem vinha pela música acabava ouvindo falar de direitos: um remédio antigo para o dilema do carona.',
  ],

  quiz: {
    key: 'BBBBB',
    questions: [
      {
        text: [
          'O posto de saúde agora tem horário para quem trabalha, exame para as mulheres e intérprete de Libras para os surdos. **Ninguém fica de fora!**',
          table(
            ['Atendimento', 'Manhã', 'Noite'],
            ['Clínico geral', 'com intérprete', 'com intérprete'],
            ['Exame preventivo da mulher', 'sem intérprete', 'com intérprete'],
          ),
          source('Cartaz escrito para este livro.'),
        ],
        q: 'Com um olhar interseccional, percebe-se que o cartaz ainda deixa de fora',
        right: [
          'a mulher surda que trabalha à noite.',
          'Ela só pode ir de manhã, e o exame de que precisa não tem intérprete nesse turno. Cada medida atende a uma característica dela; o problema aparece quando as três se cruzam.',
        ],
        wrong: [
          [
            'a mulher surda que trabalha de dia.',
            'Ela enfrenta duas barreiras, mas à noite encontra o exame e o intérprete juntos.',
          ],
          [
            'a mulher ouvinte que trabalha de dia.',
            'O horário noturno resolve, e ela não depende de intérprete.',
          ],
          [
            'o homem surdo que trabalha de dia.',
            'O clínico geral da noite tem intérprete, e o exame não é para ele.',
          ],
          [
            'o homem ouvinte que trabalha à noite.',
            'De manhã, o clínico geral o atende sem nenhuma dificuldade.',
          ],
        ],
      },
      {
        text: [
          'Quatro comunidades do mesmo rio se reúnem por três noites. Na primeira, cada uma traz as suas queixas. Na última, sobram creche, barco e água, nessa ordem, e todos sabem repeti-las.',
        ],
        q: 'O que saiu pronto dessas noites?',
        right: [
          'A pauta',
          'É a lista do que o movimento pede. Reduzi-la deu trabalho, porque cada comunidade teve de abrir mão de alguma queixa.',
        ],
        wrong: [
          [
            'A aliança',
            'As quatro já estavam juntas na primeira noite; o que faltava era decidir o que pedir.',
          ],
          [
            'O repertório',
            'Seriam os modos de agir, como marcha e abaixo-assinado, ainda por escolher.',
          ],
          ['A cooptação', 'Ninguém trocou o silêncio por um favor do governo.'],
          [
            'O dilema do carona',
            'Ele apareceria se os moradores ficassem em casa, à espera do esforço alheio.',
          ],
        ],
      },
      {
        text: [
          'Boa tarde! Quem deixou este papel na sua caixa de correio conhece muitas cozinhas desta rua. Desde outubro, o fundo de garantia de quem trabalha na sua casa é obrigatório: uma guia por mês, tirada no computador. Oito horas são um dia. A nona é hora extra, mesmo que “só falte a louça”. Já houve colega dispensada por lembrar isso em voz alta, e em Brasília ainda esperam outros direitos nossos. Comece pela guia. Às quartas, na associação, Bartira mostra como se preenche.',
          source('Folheto escrito para este livro, como se fosse de 2015.'),
        ],
        q: 'O folheto foi distribuído com a intenção de',
        right: [
          'explicar às famílias o que a lei passou a exigir.',
          '“Sua casa” mostra a quem ele fala: a quem emprega. Guia, jornada e hora extra são as novas obrigações, ditas com bom humor para que o papel seja lido até o fim.',
        ],
        wrong: [
          [
            'convencer as colegas a entrar para a associação.',
            'A associação aparece no fim, como lugar onde o patrão pode tirar dúvidas.',
          ],
          [
            'pedir aos deputados um direito que ainda falta.',
            'Brasília é lembrada numa oração, mas o papel foi posto em caixas de correio.',
          ],
          [
            'denunciar a dispensa injusta de uma trabalhadora.',
            'A colega dispensada dá peso ao aviso. Não se diz quem é, nem onde foi.',
          ],
          [
            'oferecer os serviços de uma doméstica experiente.',
            'Conhecer muitas cozinhas dá autoridade a quem escreve, que não procura vaga.',
          ],
        ],
      },
      {
        text: [
          'As catadoras de uma cidade querem uma lei municipal que lhes garanta o material reciclável. Nenhum vereador aceita apresentar a proposta.',
        ],
        q: 'Que ação permite que a proposta chegue à Câmara mesmo assim?',
        right: [
          'Reunir assinaturas para um projeto de lei',
          'É a iniciativa popular: com o apoio de 5% dos eleitores do município, os próprios cidadãos apresentam o projeto. Os vereadores ainda vão votá-lo.',
        ],
        wrong: [
          [
            'Exigir na Justiça que se cumpra a lei',
            'Esse é o caminho quando o direito já existe e não sai do papel.',
          ],
          [
            'Formar uma chapa para a próxima eleição',
            'Eleger alguém do grupo pode ajudar muito, só que a proposta esperaria até lá.',
          ],
          [
            'Suspender a coleta até haver um acordo',
            'A greve pressiona quem decide, mas não põe um texto em votação.',
          ],
          [
            'Montar um arquivo com a história do grupo',
            'A memória fortalece a identidade do movimento e prepara os próximos passos.',
          ],
        ],
      },
      {
        text: [
          'Companheiros da coordenação, o retrato do Abelardo voltou à parede da sede, e chorei ao vê-lo. A marcha de maio foi a quinta igual, e a prefeitura nem abriu a janela; isso fica para outra carta. Quero falar de sábado. Vim de dois dias de barco, com mais onze mulheres, e fomos recebidas com abraços. Às dez, a porta da sala se fechou para tratar do acordo, e nos coube o feijão para cem pessoas. Ao meio-dia, soubemos o que havíamos decidido. O feijão estava bom. Na próxima, eu me sento, e os senhores mexem a panela.',
          'Melânia',
          source('Carta escrita para este livro.'),
        ],
        q: 'Melânia escreve porque o movimento de que participa',
        right: [
          'separa quem decide de quem trabalha.',
          'A porta fechada e a panela dividem a sede em dois: homens decidem, mulheres cozinham. “Soubemos o que havíamos decidido” é ironia, pois a desigualdade que eles combatem na rua continua dentro da casa.',
        ],
        wrong: [
          [
            'trata com frieza quem mora longe.',
            'Depois de dois dias de barco, elas ganharam abraços. O problema começou às dez.',
          ],
          [
            'repete ações que já não surpreendem.',
            'A marcha sempre igual a incomoda, e ela mesma deixa o assunto para depois.',
          ],
          [
            'esquece os militantes mais antigos.',
            'O retrato está de volta na parede, para alegria dela.',
          ],
          [
            'troca os seus princípios por cargos.',
            'Há um acordo, e a carta não conta o que havia nele. A queixa é sobre quem estava na sala.',
          ],
        ],
      },
    ],
  },
});
