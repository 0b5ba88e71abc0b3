/*
 * Builds the lesson on cognates, false friends and graphic cues, and exports the value that
 * topic() returns for it. The module keeps no state and defines no functions: when it is imported,
 * the helper calls nested inside one object literal run first, and topic() receives their results.
 * The reading teaches from a news page about a door, and the games, sentences, open tasks and quiz
 * then reuse its words and cues. Wording is therefore shared across sections by hand, and a change
 * to a word, a number or a translation in the reading has to be carried through to the exercises
 * that rely on it.
 */
import { callout, figure, heading, picker, source, table, topic } from '#book/write.ts';
import { classify, game, lab, pairs, sentence, statements, task, vocabulary } from './pieces.ts';

/**
 * The lesson number is written out several times and nothing derives one copy from another. It
 * appears as 't3' in the topic id, as the 't3-' prefix of 't3-tela', 't3-cognatos' and
 * 't3-pistas', as the bare 3 passed to vocabulary, pairs, statements and lab, and inside
 * 'quizT3Container'. Copying this lesson to start a new one means changing each of them, because
 * one left behind would carry the identity of lesson 3 into the other lesson.
 */
export default topic({
  id: 't3',
  title: 'Cognatos e pistas gráficas',
  skills: ['leitura'],
  reading: [
    'A porta dizia PUSH, e Erivelton puxou.',
    'Puxou com uma mão, com as duas, com o pé apoiado no batente. Do outro lado do vidro, um senhor de suéter verde empurrava o ar, cada vez mais devagar, como quem ensina a nadar.',
    'Erivelton é de Porto Acre e passava um mês em Manchester, na Inglaterra. *Push* parece *puxe*, e é “empurre”. Lá dentro ele quis comprar um livro. Também não deu. *Library* parece *livraria*, e é biblioteca.',
    'A história saiu no jornal do bairro. Ele mandou a página à prima Suzete, a prima tinha se mudado, e o jornal foi dormir na gaveta de dona Nonata.',

    heading('Antes de ler, olhe'),
    figure('03-jornal.svg', {
      alt: 'Página de jornal com cinco números. 1: um título enorme, “The door wins”. 2: uma linha sob a foto de dois homens, um de cada lado de uma porta de vidro com a placa PUSH; o de fora puxa. 3: um título menor, “A simple solution”. 4: uma palavra mais escura no meio do texto. 5: duas barras, pull com 41 e push com 9.',
      caption: 'Quem ganhou de quem? De quanto?',
    }),
    'Você respondeu sem ler uma frase inteira. O que a página diz com tamanho, lugar e forma são as **pistas gráficas** (*graphic cues*).',
    table(
      ['Pista', 'O que ela adianta'],
      ['1. [[Headline|manchete]]', 'O assunto, aos gritos'],
      ['2. [[Caption|legenda]]', 'O que a foto não consegue contar'],
      ['3. [[Subheading|subtítulo]]', 'Do que trata cada parte'],
      ['4. [[Bold|negrito]]', 'O que o autor não quer que você perca'],
      ['5. [[Bar chart|gráfico de barras]]', 'Quantidades, comparadas de longe'],
    ),
    picker('t3-tela', {
      title: '📱 E numa tela?',
      instruction: 'Ali há outras pistas. Toque em cada uma.',
      items: [
        {
          title: 'Hashtag',
          text: 'Vem colada ao sinal #, como em *#LibraryDoor*. Quem toca nela encontra o que outras pessoas escreveram sobre o mesmo assunto.',
        },
        {
          title: 'Thumbnail',
          text: 'É a miniatura, a figura pequena que promete um vídeo ou uma página. *Thumbnail* é a unha do polegar: o tamanho é quase esse.',
        },
        {
          title: 'Emoji',
          text: 'Dá o tom da frase. *Nice door* é um elogio. *Nice door 😂* já não é.',
        },
        {
          title: 'Bullet points',
          text: 'São os marcadores, que servem também no papel. Cada pontinho abre um item de uma lista, e o olho desce por eles como por uma escada.',
        },
      ],
    }),

    heading('Agora, a notícia'),
    callout(
      'The door wins',
      'On Monday, fifty visitors came to the library in Lantern Street. Nine of them opened the door. The other forty-one **pulled** it. The [[sign|placa]] says **PUSH**.',
      '*Photo:* Nigel, the [[librarian|bibliotecário]], gives a lesson through the glass.',
      'The man in the photo is from Brazil. “In my language, *puxe* means *pull*,” he says. “I read your sign in Portuguese.” Nigel is patient, and he has a theory about the other forty. “They look at the door,” he says. “Nobody looks at the sign.”',
      '**A simple solution**',
      'Now there is a second sign under the first one. It says: **NO, THE OTHER WAY**.',
    ),
    source('Notícia escrita para este livro.'),

    heading('Parentes que ajudam'),
    '*Visitors, photo, lesson, patient, theory, simple, solution.* Você leu tudo isso sem dicionário. São **cognatos** (*cognates*): parecem palavras nossas e querem dizer a mesma coisa. Muitos vieram do latim ou do grego para as duas línguas, e alguns trocam sempre a mesma ponta. O fim *-tion* costuma ser o nosso *-ção*: *solution, invention*. O fim *-ty* costuma ser *-dade*: *quality, university*.',

    heading('Parentes que enganam'),
    'Um **falso cognato**, ou falso amigo (*false friend*), tem a cara de uma palavra nossa e o sentido de outra.',
    table(
      ['Em inglês', 'Parece', 'E é'],
      ['[[parents|pai e mãe]]', 'parentes', 'pai e mãe'],
      ['[[pretend|fingir]]', 'pretender', 'fingir'],
      ['[[lunch|almoço]]', 'lanche', 'almoço'],
      ['[[costume|fantasia, traje]]', 'costume', 'fantasia'],
      ['[[fabric|tecido]]', 'fábrica', 'tecido'],
    ),
    'Como desconfiar? Ponha na frase o sentido que parece certo, e veja se ela anda. *The baby pretends to sleep.* Um bebê que pretende dormir? Bebês não fazem planos. Este está fingindo, e com um olho aberto.',
    callout(
      'Uma briga de família',
      '*Push* e *puxar* nasceram da mesma palavra latina, *pulsare*, bater, empurrar. Por isso há quem prefira dizer “falso amigo”. Parentes os dois são. Só ficaram em lados diferentes da porta.',
    ),
    callout(
      'A carta azul',
      'You [[lent|emprestou]] me your [[umbrella|guarda-chuva]] for one hour. Actually, I [[still|ainda]] have it.',
      '*Actually* parece “atualmente”, e aqui o engano até caberia: “atualmente, ainda está comigo”. É o falso amigo mais difícil: aquele em que ninguém tropeça. Ele quer dizer “na verdade”, e muda o tom: quem escreve está confessando. Já se sabe qual foi a gentileza. Onde o guarda-chuva passou aqueles sete anos, a folha não diz.',
    ),
    vocabulary(3, {
      headline: 'Manchete: o título que chama o leitor.',
      caption: 'Legenda: a linha que acompanha a foto.',
      subheading: 'Subtítulo: anuncia uma parte do texto.',
      bold: 'Negrito. De uma pessoa, é atrevida.',
      sign: 'Placa, aviso na parede.',
      'to pull': 'Puxar.',
      'to lend': 'Emprestar a alguém.',
      still: 'Ainda.',
      actually: 'Na verdade.',
    }),
  ],

  parts: [
    {
      title: '🎮 Jogos',
      reading: [
        classify(
          't3-cognatos',
          {
            title: '👯 Amigo ou falso amigo?',
            instruction: 'Esta palavra é um cognato verdadeiro ou falso cognato?',
            cup: 8,
            item: 'Palavra',
            options: ['✅ Cognato Verdadeiro', '⚠️ Falso Cognato'],
            speaks: true,
            words: { wrong: '❌ {why}' },
          },
          [
            'museum',
            '✅ Cognato Verdadeiro',
            '“Museum” só ganhou um m na saída. Cognato verdadeiro! Significado: museu.',
          ],
          [
            'lunch',
            '⚠️ Falso Cognato',
            '“Lunch” chega ao meio-dia, num prato fundo. Falso cognato! Significado: almoço (NÃO lanche, que é “snack”).',
          ],
          [
            'elephant',
            '✅ Cognato Verdadeiro',
            '“Elephant” tem um ph com som de f. Cognato verdadeiro! Significado: elefante.',
          ],
          [
            'fabric',
            '⚠️ Falso Cognato',
            '“Fabric” se corta com tesoura. Falso cognato! Significado: tecido (NÃO fábrica, que é “factory”).',
          ],
          [
            'theory',
            '✅ Cognato Verdadeiro',
            '“Theory” veio do grego, como a nossa palavra. Cognato verdadeiro! Significado: teoria.',
          ],
          [
            'pretend',
            '⚠️ Falso Cognato',
            '“Pretend” é o que faz quem ronca acordado. Falso cognato! Significado: fingir (NÃO pretender, que é “intend”).',
          ],
          [
            'quality',
            '✅ Cognato Verdadeiro',
            '“Quality” tem -ty onde pomos -dade. Cognato verdadeiro! Significado: qualidade.',
          ],
          [
            'costume',
            '⚠️ Falso Cognato',
            '“Costume” se veste para uma festa. Falso cognato! Significado: fantasia, traje (NÃO costume, que é “custom”).',
          ],
          [
            'invention',
            '✅ Cognato Verdadeiro',
            '“Invention” tem -tion onde pomos -ção. Cognato verdadeiro! Significado: invenção.',
          ],
          [
            'novel',
            '⚠️ Falso Cognato',
            '“Novel” fica na estante, e não na televisão. Falso cognato! Significado: romance, o livro (NÃO novela, que é “soap opera”).',
          ],
        ),
        game(
          't3-pistas',
          {
            title: '🗞️ O olho chega primeiro',
            instruction: 'Que tipo de pista gráfica está descrita?',
            cup: 5,
            item: 'Pista',
            words: { wrong: '❌ Resposta correta: {answer}. {why}' },
          },
          [
            'No alto da página, quatro palavras em letras enormes dão a notícia.',
            [
              'Headline / Manchete',
              'Caption / Legenda',
              'Bold / Negrito',
              'Bullet points / Marcadores',
            ],
            'Headline é a manchete: diz o assunto antes de qualquer frase.',
          ],
          [
            'Embaixo da foto, uma linha pequena conta quem é o homem do chapéu.',
            [
              'Caption / Legenda',
              'Hashtag / Etiqueta com #',
              'Headline / Manchete',
              'Table / Tabela',
            ],
            'Caption é a legenda: acrescenta à foto o que só se sabe por palavras.',
          ],
          [
            'No meio do parágrafo, duas palavras são mais escuras do que as vizinhas.',
            ['Bold / Negrito', 'Italics / Itálico', 'Subheading / Subtítulo', 'Caption / Legenda'],
            'Bold é o negrito: segura o olho que vinha correndo.',
          ],
          [
            'No fim da postagem há uma palavra que, tocada, reúne outras postagens do mesmo assunto.',
            [
              'Hashtag / Etiqueta com #',
              'Caption / Legenda',
              'Bold / Negrito',
              'Thumbnail / Miniatura',
            ],
            'A hashtag vem colada ao sinal # e junta textos de gente que nem se conhece.',
          ],
          [
            'A reportagem é longa. A cada três parágrafos, uma linha maior anuncia o próximo assunto.',
            [
              'Subheading / Subtítulo',
              'Caption / Legenda',
              'Headline / Manchete',
              'Bullet points / Marcadores',
            ],
            'Subheading é o subtítulo: reparte o texto e deixa você escolher por onde entrar.',
          ],
          [
            'Quatro colunas de alturas diferentes mostram quantas pessoas vieram em cada dia.',
            [
              'Bar chart / Gráfico de barras',
              'Pie chart / Gráfico de pizza',
              'Table / Tabela',
              'Timeline / Linha do tempo',
            ],
            'Bar chart é o gráfico de barras: quem é mais alto tem mais.',
          ],
        ),
        pairs(3, {
          music: 'música',
          memory: 'memória',
          planet: 'planeta',
          university: 'universidade',
          push: 'empurrar',
          library: 'biblioteca',
          parents: 'pai e mãe',
          actually: 'na verdade',
        }),
        statements(3, {
          true: [
            [
              'Um cognato verdadeiro tem forma parecida e o mesmo sentido nas duas línguas.',
              'É o que faz de “theory” uma palavra que você já sabia.',
            ],
            [
              '“Hospital” é um cognato verdadeiro.',
              'Escreve-se igual e quer dizer o mesmo. Só a voz muda: em inglês, a força cai no “hos”.',
            ],
          ],
          false: [
            [
              '“Actually” quer dizer “atualmente”.',
              'Quer dizer “na verdade”. Atualmente é “currently” ou “nowadays”.',
            ],
            [
              'As pistas gráficas de uma página são o título e as imagens.',
              'Faltaram legendas, subtítulos, negritos, listas e gráficos.',
            ],
            [
              'Se uma palavra inglesa parece portuguesa, o sentido é o que se vê.',
              'Muitas vezes é. Quem confia sem testar na frase acaba puxando a porta.',
            ],
          ],
        }),
      ],
    },
  ],

  activities: [
    lab(
      3,
      sentence(
        'Cognates look alike and mean the same thing.',
        'Cognatos se parecem e querem dizer a mesma coisa.',
        ['outra', 'palavra', 'escutar', 'nem'],
        [
          'alike',
          'look alike = parecer-se',
          '“Alike” vem depois do verbo. Vale para palavras, irmãos e sapatos.',
          'The two sisters look alike.',
          'All my socks look alike.',
        ],
      ),
      sentence(
        '“Actually” means “in fact”, and not “at the moment”.',
        'Actually quer dizer na verdade, e não neste momento.',
        ['mentira', 'sempre', 'palavra', 'ontem'],
        [
          'actually',
          'actually = na verdade',
          'Costuma corrigir o que alguém pensava, com jeitinho.',
          'Actually, my name is Clive.',
          'It is actually a small dog.',
        ],
      ),
      sentence(
        'The headline is the first cue readers see in a news story.',
        'A manchete é a primeira pista que os leitores veem em uma notícia.',
        ['última', 'legenda', 'escrevem', 'foto'],
        [
          'news',
          'news story = notícia',
          '“News” termina em s e é singular: the news is good.',
          'I have good news.',
          'It is a strange news story.',
        ],
      ),
      sentence(
        'False friends look alike but mean something else.',
        'Falsos amigos se parecem, mas significam outra coisa.',
        ['mesma', 'verdadeiros', 'porque', 'inimigos'],
        [
          'else',
          'something else = outra coisa',
          '“Else” acompanha palavras como “something” e “somebody”.',
          'Somebody else has the key.',
          'Do you want something else?',
        ],
      ),
      sentence(
        'Bold words and images help to explain a text.',
        'As palavras em negrito e as imagens ajudam a explicar um texto.',
        ['itálico', 'esconder', 'sem', 'nenhum'],
        [
          'to help',
          'help to explain = ajudar a explicar',
          'O “to” pode cair: “help explain” também está certo.',
          'Glasses help me to read.',
          'Music helps her sleep.',
        ],
      ),
    ),
  ],

  questions: [
    task(
      'Um cartaz quase em português',
      '“TONIGHT: a famous actor, an original menu and live music at the Central Hotel.” Copie os cognatos verdadeiros. Depois escreva, em inglês, mais uma frase para o cartaz, com dois cognatos novos.',
      'Procure palavras em que só a ponta muda. Na sua frase, comece com “We have” ou “There is”.',
      '“OPEN DAY: see a rare insect and an electric train.” Cognatos: “rare”, “insect”, “electric”. Minha frase: “There is a giant telescope in the garden.”',
    ),
    task(
      'A frase que se defende',
      'Escolha dois falsos amigos da tabela e escreva uma frase em inglês com cada um. Quem ler a frase deve perceber, só por ela, que o sentido óbvio não serve.',
      'Ponha ao lado da palavra uma vizinha que a denuncie: quem, onde, com quê.',
      '“Exit” parece êxito, e é saída. “The exit is behind the stage, next to the stairs” funciona, porque nenhum êxito fica ao lado da escada. “I like this exit” não ajuda ninguém.',
    ),
    task(
      'O engano que cabe',
      '“Actually, Clive lives on a boat.” “Actually, Clive lived on a boat in 1980.” Em qual das duas alguém leria “atualmente” sem notar o erro? O que a outra tem que denuncia o engano?',
      'Leia as duas em português com o sentido errado. Numa delas, uma palavra ou um número vai reclamar.',
      '“Eventually” parece “eventualmente”, e é “no fim, depois de muito tempo”. “Eventually, the bus comes” deixa passar o engano. “We waited for two hours. Eventually, the bus came” já não deixa: duas horas de espera pedem “no fim”.',
    ),
    task(
      'A primeira página do gato',
      'Um gato mora na biblioteca e dorme sobre os jornais. Faça a primeira página sobre ele só com pistas gráficas, em inglês: manchete, legenda, dois subtítulos e uma palavra em negrito. O texto pode ser de risquinhos.',
      'Na manchete, poucas palavras e um verbo no presente. Na legenda, conte algo que o desenho não mostra.',
      'Com um galo que canta à meia-noite: manchete “ROOSTER HAS NO WATCH”. Legenda: “Beryl’s street now sleeps at noon.” Subtítulos: “Who owns him?” e “A dark blue blanket”. Em negrito: “midnight”.',
    ),
    task(
      'Uma reportagem pelos ossos',
      'De uma reportagem longa só se veem estas partes: “THE LAST CHIMNEY”, “Nobody wanted it”, “Then the birds came”, “Photo: visitors with binoculars, in the rain”. Preveja a história em quatro linhas e diga que pista sustenta cada uma.',
      'Chaminé é “chimney”. Siga a ordem dos subtítulos: eles já são um enredo. A legenda mostra como tudo acabou.',
      'De outra reportagem se via: “A BRIDGE FOR ONE”, “Too small for cars” e “Now it has a queue” (fila). Eu apostaria numa ponte que não servia aos carros e virou passeio. A fila, no segundo subtítulo, é a minha prova.',
    ),
    task(
      'A tela em inglês',
      'A tela de um aplicativo inventado mostra: “MESSAGES (3) · VOLUME · LANGUAGE · BATTERY: 20% · DELETE ALL PHOTOS”. A última linha está em vermelho. Quais palavras você reconhece? Que pistas gráficas há? O que aconteceria a quem tocasse na última linha sem ler?',
      'Números, cores e letras maiúsculas também são pistas. “Delete” tem um parente que você já viu no teclado.',
      'Noutra tela havia “CAMERA · MAP · EXIT”, e “EXIT” estava num canto, com uma seta. As duas primeiras são cognatas. A terceira parece êxito, mas a seta apontava para fora.',
    ),
    task(
      'Três passos contra um falso amigo',
      '“Beryl is the sensible one: she reads the instructions before she touches the machine.” Mostre a um colega, em três passos, como desconfiar de “sensible” sem abrir o dicionário.',
      'Passo 1: com que palavra ela se parece? Passo 2: a frase anda com esse sentido? Passo 3: o que caberia melhor?',
      '“The tenant pays for his room on the first day of the month.” 1. Parece tenente. 2. Um tenente pagaria pelo quarto? Até poderia, mas por que dizer o posto? 3. Quem paga por um quarto todo mês é o inquilino.',
    ),
  ],

  quiz: {
    id: 'quizT3Container',
    questions: [
      {
        text: [
          '**SATURDAY, EIGHT O’CLOCK, AT THE OLD BICYCLE MUSEUM**',
          'The orchestra has nine instruments and seven musicians, so two of you can join in. Clive, our family photographer, is on the [[drums|bateria]]. Wear comfortable shoes: nobody sits down before midnight. Beryl',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'Erivelton só reconheceu os cognatos do cartaz, e bastou. Beryl convida para',
        right: [
          'uma festa com música',
          '“Orchestra”, “musicians”, “comfortable”: há banda, e os sapatos são para dançar até a meia-noite.',
        ],
        wrong: [
          [
            'um passeio de bicicleta',
            '“Bicycle” está no nome do museu. Ninguém vai pedalar até a meia-noite.',
          ],
          [
            'uma visita a um museu',
            '“Museum” é museu mesmo. Nesse sábado ele só empresta o salão.',
          ],
          [
            'uma aula de instrumento',
            'Há dois instrumentos livres, para quem quiser tocar. Professor não há.',
          ],
          [
            'um retrato de família',
            'Clive é fotógrafo de famílias, mas essa noite ele está na bateria.',
          ],
        ],
      },
      {
        text: [
          'On Friday we have lunch at the library with all the parents. The children want a dragon. Your costume has a green tail, and the fabric is warm. Imogen',
          '**Tradução de Erivelton:** Na sexta-feira almoçamos na biblioteca com todos os pais. As crianças querem um dragão. A sua tradição tem um rabo verde, e o tecido é quente. Imogen',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Em que palavra do bilhete Erivelton caiu num falso cognato?',
        right: [
          'costume',
          'É a fantasia de dragão. Ele leu “costume”, no sentido de tradição, e pôs um rabo nela.',
        ],
        wrong: [
          ['parents', 'São os pais das crianças, como ele escreveu. O engano seria “parentes”.'],
          ['library', 'Biblioteca está certo. Livraria seria “bookshop”.'],
          ['fabric', 'Ele traduziu por tecido, e é tecido. Fábrica é “factory”.'],
          ['lunch', 'É almoço, e eles almoçam. O engano seria “lanchamos”.'],
        ],
      },
      {
        text: [
          'At parties, Clive stands behind the plant in his expensive coat and says nothing. People smile and speak softly to him. Actually, he loves a [[crowd|multidão]]. He follows three conversations at once, and one is in French. On Monday, his wife and his students get the best stories.',
          source('Texto escrito para este livro.'),
        ],
        q: '“Actually” quer dizer “na verdade”, e aqui corrige um engano. O que as pessoas pensam, errando, de Clive?',
        right: [
          'Que é tímido',
          'Calado atrás da planta, ele parece ter medo de gente. Depois de “actually” se vê que adora.',
        ],
        wrong: [
          ['Que é rico', 'O casaco é caro. Sobre isso, “actually” não corrige nada.'],
          ['Que é professor', 'Ele tem alunos: não seria engano. E nas festas ninguém fala disso.'],
          ['Que é estrangeiro', 'Ele entende uma conversa em francês. Os outros nem sabem.'],
          ['Que é casado', 'Isso é verdade, e não engano: a esposa ouve as histórias na segunda.'],
        ],
      },
      {
        text: [
          figure('03-quiz-pagina.svg', {
            alt: 'Página de revista sem palavras legíveis. No alto, um título. À esquerda, o retrato de uma pessoa, com legenda. No resto da página, três vezes, uma linha em negrito com ponto de interrogação e, embaixo dela, linhas comuns.',
          }),
        ],
        q: 'O professor pediu: “Antes de ler, olhem a página.” Pelas pistas gráficas, espera-se encontrar',
        right: [
          'uma entrevista',
          'Um retrato, perguntas em negrito e uma resposta depois de cada uma.',
        ],
        wrong: [
          [
            'um passo a passo',
            'As partes se repetem, mas sem números, e passos não terminam em interrogação.',
          ],
          ['um relato de viagem', 'A foto é de um rosto. De lugar nenhum há sinal.'],
          ['uma pesquisa com números', 'Seria de esperar um gráfico ou uma tabela.'],
          [
            'uma programação de horários',
            'Horários viriam em colunas ou em lista, e não em parágrafos.',
          ],
        ],
      },
      {
        text: [
          'Nigel’s talk about old bridges is on Friday at six, in the small room next to the new [[lift|elevador]]. Last year you paid **three pounds**. This year, please **bring one biscuit**. Nigel eats it at the end, if there are no questions.',
          source('Aviso escrito para este livro.'),
        ],
        q: 'O negrito mostra o que ninguém deve perder. Quem leu só ele descobriu que mudou',
        right: ['o preço', 'Eram três libras, e agora é um biscoito.'],
        wrong: [
          ['o assunto', 'As pontes velhas estão em letra comum, e sem sinal de mudança.'],
          ['a data', 'É sexta-feira. “Last year” e “this year” só comparam o que se paga.'],
          ['o horário', 'Às seis, em letra comum. O biscoito fica para o fim.'],
          ['o lugar', 'Novo é o elevador, ao lado da sala.'],
        ],
      },
      {
        text: [
          'Dear Imogen, your train arrives at nine, and your parents are at work until ten. Your grandparents want to come, but their car is older than they are. So look for two boys with a big sign and no umbrella. Your mother says they are her sons only on good days. Love, Aunt Beryl',
          source('Carta escrita para este livro.'),
        ],
        q: 'Quem vai buscar Imogen na estação?',
        right: [
          'Os irmãos',
          'Dois rapazes, filhos da mãe de Imogen. Nos dias bons, ela até confirma.',
        ],
        wrong: [
          ['Os pais', '“Parents” são o pai e a mãe, e eles trabalham até as dez.'],
          ['Os avós', 'Querem ir. O carro é que não quer.'],
          ['Os tios', 'A tia Beryl escreve a carta, e manda procurar dois rapazes.'],
          [
            'Os primos',
            'Seriam, se fossem filhos da tia. A brincadeira do fim diz de quem eles são.',
          ],
        ],
      },
      {
        text: [
          '**A STREET MADE OF WATER**',
          '**From [[coal|carvão]] to curtains**',
          '**“My kitchen moves on Mondays”**',
          '*Photo:* Clive paints his front door before breakfast. Two ducks wait for the bread.',
          source('Título, subtítulos e legenda de uma reportagem inventada para este livro.'),
        ],
        q: 'Suzete tem um minuto e lê só as pistas gráficas. A reportagem sobre o canal trata',
        right: [
          'de quem mora nele',
          'Cortinas, cozinha, porta da frente: são casas. A cozinha anda porque a casa é um barco.',
        ],
        wrong: [
          [
            'do passado dele',
            'O carvão é de outro tempo. O subtítulo parte dele e chega às cortinas.',
          ],
          ['dos animais dele', 'Os patos estão na foto por causa do pão.'],
          ['das obras nele', 'Clive pinta a própria porta. Não é uma obra do canal.'],
          ['da limpeza dele', 'Carvão suja, é certo, mas de limpar ninguém fala.'],
        ],
      },
      {
        text: [
          figure('03-quiz-foto.svg', {
            alt: 'Foto sem pessoas: uma mesa com uma xícara e um bolo, com velas em forma de 80. Na parede, um calendário em que se lê SUNDAY. Chove do lado de fora da janela, e no vidro está escrito Beryl’s Café.',
          }),
          '*Caption:* A wet Sunday at Beryl’s Café. Behind the camera, nineteen people sing “Happy Birthday” to Clive, who is eighty years old today.',
          source('Foto e legenda inventadas para este livro.'),
        ],
        q: 'O que a legenda conta, e a foto não mostra?',
        right: ['Quantos são', 'São dezenove, e cantam atrás da câmera. Na foto só há bolo.'],
        wrong: [
          ['Onde estão', 'O nome do café está no vidro.'],
          ['Que dia é', 'O calendário diz “Sunday”, domingo.'],
          ['Que tempo faz', '“Wet” é molhado, e a janela concorda.'],
          ['O que comemoram', 'Um bolo com velas de 80 já contou.'],
        ],
      },
      {
        text: [
          'Five of us follow Imogen through the rain. Clive is ill, and Nigel is almost asleep. “Left, then right,” she says, in the new hat that we gave her. She pretends very well. But here is the same red door, for the third time.',
          source('Texto escrito para este livro.'),
        ],
        q: '“Pretend” é fingir. O que Imogen finge?',
        right: [
          'Que sabe o caminho',
          'Ela dá ordens com firmeza, e a porta vermelha aparece pela terceira vez.',
        ],
        wrong: [
          ['Que gostou do presente', 'Ela usa o chapéu novo. Nada indica que não goste dele.'],
          ['Que está doente', '“Ill” é doente, e esse é Clive, sem fingimento.'],
          ['Que está com sono', 'Quem quase dorme em pé é Nigel.'],
          ['Que não sente a chuva', 'Todos se molham, e ninguém discute isso.'],
        ],
      },
      {
        q: 'Os cognatos deixam ler muito com pouco inglês. Qual destas frases se entende só por eles, sem nenhum falso amigo?',
        right: [
          'The pianist has a problem with his memory.',
          'Pianista, problema, memória: as três palavras são o que parecem.',
        ],
        wrong: [
          [
            'The costume is part of a national tradition.',
            '“Costume” é traje. Lido como hábito, ele caberia na frase, e estaria errado.',
          ],
          [
            'The parents visit the hospital in December.',
            'Quem visita são o pai e a mãe, e não os parentes.',
          ],
          [
            'The fabric is modern, elegant and practical.',
            'Elegante, aqui, é um tecido. A fábrica é outra palavra.',
          ],
          [
            'The lunch is simple and delicious on Fridays.',
            '“Lunch” é o almoço. O lanche vem mais tarde, e se chama “snack”.',
          ],
        ],
      },
    ],
  },
});
