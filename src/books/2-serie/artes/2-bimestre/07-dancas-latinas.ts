/*
 * Builds one textbook chapter on Hispanic and Latin dances as a single object literal, handed to
 * topic and exported as the default. The helper calls inside the literal run first, when the
 * module loads, so topic receives their results already in place among the plain strings. The
 * reading introduces the facts, and the activities, open questions and quiz draw on them
 * afterwards. The two-circle figure, for instance, is what the Haitian statement, the cousin
 * question and the two-lists quiz item rest on. A change to a fact in the reading therefore has to
 * be followed through the later sections.
 */
import { callout, cards, figure, heading, memory, source, topic, verse } from '#book/write.ts';
import { films, reflection, selects, statements } from './pieces.ts';

/**
 * The id 'c07' is repeated by hand in the four activity calls and inside 'quiz-c07', so renaming
 * it means editing them all. In selects, an item's answer must match a string in choices exactly;
 * answers may repeat (República Dominicana serves two scenes) and Cuba is a spare. Statement
 * feedback opens with Verdadeiro or Falso, so flipping a boolean means rewriting its text. The
 * clave figure paints 1, 4, 7, 11 and 13: with rows of eight, three fall in 1–8 and two in 9–16,
 * as its caption says. The quiz key has ten letters for ten questions, so both change together.
 */
export default topic({
  id: 'c07',
  title: 'Danças Hispânicas e Latinas',
  skills: ['REFDANCA', 'EM13LGG501'],

  reading: [
    'Nas noites limpas, o rádio da avó de Leonor, em Bagé, pega Montevidéu melhor do que Porto Alegre. Em Belém, décadas atrás, quem girava o botão encontrava merengue e cúmbia vindos do Caribe. E há quem acorde em Brasiléia com uma canção boliviana que não pediu.',
    'Onda de rádio não mostra documento na fronteira. As danças vieram atrás.',

    heading('Hispânico, latino, os dois'),
    figure('07-dois-circulos.svg', {
      alt: 'Dois círculos que se cruzam. O da esquerda se chama “fala espanhol”, e só nele está a Espanha. O da direita se chama “América Latina”, e só nele estão o Brasil e o Haiti. Na parte comum estão Cuba e Argentina.',
      caption: 'Em que parte do desenho você mora?',
    }),
    '**Hispânico** vem da língua: é o mundo que fala espanhol. **Latino-americano** vem do mapa: são os países da América em que a língua herdada do latim é o espanhol, o português ou o francês. Um dançarino de Sevilha é hispânico, e nasceu na Europa. Você é latino-americano, e talvez nunca tenha dito isso em voz alta.',

    heading('Cinco danças, cinco esquinas'),
    cards(
      {
        icon: '👏',
        title: 'Flamenco',
        label: 'Andaluzia, no sul da Espanha',
        text: 'Deve muito ao povo cigano. Junta o **cante**, que é a voz, o *toque* do violão e o *baile*. Os saltos no tablado também são instrumento, e as palmas têm hora marcada.',
      },
      {
        icon: '🌙',
        title: 'Tango',
        label: 'Buenos Aires e Montevidéu, fim do século XIX',
        text: 'Nasceu nos dois lados do rio da Prata, entre imigrantes, gente do campo e descendentes de africanos. Dança-se abraçado. Um propõe o passo, o outro responde, e quem chora é o **bandoneón**, primo do acordeão, inventado na Alemanha.',
      },
      {
        icon: '🥁',
        title: 'Merengue',
        label: 'República Dominicana',
        text: 'Acordeão, tambor e *güira*, um raspador de metal. O passo é de dois tempos, quase uma caminhada, e por isso a pista enche depressa.',
      },
      {
        icon: '🎸',
        title: 'Bachata',
        label: 'República Dominicana',
        text: 'Violões e amor perdido, em quintais e bares de gente pobre. Durante anos, muitas rádios a desprezaram. Em 1990, Juan Luis Guerra lançou *Bachata rosa*, e os que torciam o nariz aprenderam a letra.',
      },
      {
        icon: '🎺',
        title: 'Salsa',
        label: 'Nova York, anos 1960 e 1970',
        text: 'A raiz é cubana. O nome, que quer dizer molho, pegou entre porto-riquenhos, cubanos e dominicanos que moravam em Nova York, com trombones de acordar o quarteirão.',
      },
    ),
    films('Veja um casal improvisar um tango', 'tango milonga improvisación pareja'),

    heading('Cinco batidas que vieram da África'),
    'Debaixo da salsa corre um desenho de cinco batidas, a **clave**. Ele veio de Cuba, e a ideia é mais velha que a ilha: foi levada por africanos escravizados. Conte de 1 a 16 sem correr e bata palma nos quadrados pintados.',
    figure('07-clave.svg', {
      alt: 'Dezesseis quadrados em duas linhas de oito, numerados. Estão pintados o 1, o 4, o 7, o 11 e o 13.',
      caption: 'Três palmas em cima, duas embaixo.',
    }),
    callout(
      'De pé ou sentado',
      'Metade da turma conta, metade bate a clave na mesa. Quando ela parar em pé sozinha, ponha um ombro nas três primeiras palmas e o outro nas duas últimas. Isso já é dançar.',
    ),

    heading('O que a fronteira faz com um ritmo'),
    'Em Belém, o merengue e a cúmbia do rádio encontraram o carimbó. Do encontro saíram a **guitarrada** e a **lambada**, que depois correu o mundo. Ninguém devolveu o que tinha recebido. Devolveu outra coisa.',
    'Repare também nas esquinas: porto, cortiço, quintal, bairro de imigrantes. O tango e a bachata já foram chamados de indecentes. Hoje estão, com o flamenco e o merengue, na lista da Unesco de **patrimônio cultural imaterial** da humanidade.',
  ],

  activities: [
    selects('c07', {
      title: 'De que país vem?',
      instruction: 'Leia cada cena e escolha o país.',
      choose: 'selecione o país',
      choices: ['Espanha', 'Argentina', 'República Dominicana', 'Estados Unidos', 'Cuba'],
      items: [
        [
          'Na Andaluzia, a voz rasga, o violão responde, e os saltos da dançarina discutem com os dois: ___',
          'Espanha',
        ],
        [
          'No porto de Buenos Aires, estranhos se abraçam para dançar e só se apresentam depois: ___',
          'Argentina',
        ],
        [
          'Chamam de dança nacional esse passo de dois tempos, com tambor, acordeão e um raspador de metal: ___',
          'República Dominicana',
        ],
        [
          'É inverno em Nova York. Filhos de porto-riquenhos e de cubanos põem trombones no baile e o chamam de molho: ___',
          'Estados Unidos',
        ],
        [
          'Nos quintais de Santo Domingo, três violões choram por alguém que foi embora, e o rádio finge que não ouve: ___',
          'República Dominicana',
        ],
      ],
      right: '✅ Correto! A resposta é {answer}.',
      wrong: '❌ Não é esse país. Releia a descrição histórica e cultural da dança.',
    }),
    memory('c07', {
      title: 'Tire um par para dançar',
      symbol: '💃',
      pairs: [
        ['Bandoneón', 'Nasceu alemão e chora no tango'],
        ['Clave', 'Cinco palmas por baixo da salsa'],
        ['Cante', 'A voz do flamenco'],
        ['Güira', 'Raspador de metal do merengue'],
        ['Lambada', 'O Caribe encontra o carimbó'],
        ['Juan Luis Guerra', 'Levou a bachata às rádios'],
      ],
      words: { done: '💃 {total} pares formados, e a orquestra toca mais uma!' },
    }),
    statements(
      'c07',
      [
        'Um haitiano é latino-americano, embora o Haiti não fale espanhol.',
        true,
        'Verdadeiro. O francês também vem do latim. O Haiti e o Brasil ficam na mesma parte do desenho.',
      ],
      [
        'Uruguaios e argentinos podem dizer que o tango é de casa.',
        true,
        'Verdadeiro. Ele cresceu em Montevidéu e em Buenos Aires, com um rio no meio.',
      ],
      [
        'Num baile de tango, o casal decora antes a sequência de passos.',
        false,
        'Falso. No baile se improvisa. Sequência pronta é coisa de espetáculo.',
      ],
      [
        'A bachata foi bem recebida desde o começo pelas rádios do seu país.',
        false,
        'Falso. Era tratada como música de gente pobre. O respeito chegou com décadas de atraso.',
      ],
      [
        'A lambada tem parentes no Caribe.',
        true,
        'Verdadeiro. O merengue e a cúmbia chegaram a Belém e se misturaram com o carimbó.',
      ],
    ),
    reflection(
      'c07',
      'Que música atravessou uma fronteira para chegar até você? Quem a trouxe?',
      'Um primo voltou de Cobija com um disco e…',
    ),
  ],

  questions: [
    {
      ask: 'Que músicas de outros países se ouvem no seu município? Por onde elas entraram?',
      hint: 'Pergunte a quem tem mais de sessenta anos, a quem dirige caminhão e a quem vende na feira. Uma canção pode ter vindo pelo rádio, num barco, numa novela ou na mala de uma tia. Desenhe um mapa com flechas. O que interessa é a porta, mais do que o nome do cantor.',
    },
    {
      ask: 'Explique a um primo mais novo o que é hispânico e o que é latino-americano. Use três pessoas inventadas.',
      hint: 'Dê a cada uma um nome, uma cidade e um café da manhã. Se a primeira fosse uma padeira de Madri, em que círculo ela ficaria? Escolha as outras duas para que nenhuma parte do desenho fique vazia. Depois inclua o seu primo.',
    },
    {
      ask: 'Por que tantas danças hoje premiadas já foram chamadas de indecentes?',
      hint: 'Siga o samba, que você conhece melhor. Quem o dançava? Quem reclamava dele? O que a polícia fazia com os pandeiros? Separe o que incomodava no movimento e o que incomodava em quem se mexia. As duas coisas costumam vir embrulhadas no mesmo papel.',
    },
    {
      ask: 'A escola prepara uma “Noite Latina” com chapéus de palha enormes e bigodes pintados. O que você diz à comissão?',
      hint: 'Imagine uma “Noite Brasileira” num colégio da Suécia, em que todos vão de arara e chuteira. Você riria? E no segundo ano? Não basta dizer que está errado. A festa é no sábado, e a comissão precisa de alguma coisa para pôr no lugar dos bigodes.',
    },
    {
      ask: 'Invente para a clave um passo que se possa fazer sentado e ensine-o por escrito.',
      hint: 'Cinco batidas pedem cinco gestos, ou um gesto cinco vezes. Para uma valsa, alguém escreveria: “1, bato na coxa; 2 e 3, estalo os dedos.” Faça igual com os números do desenho. Entregue a receita a um colega e não explique nada. Onde ele travar, falta uma palavra.',
    },
    {
      ask: 'No tango, um propõe e o outro responde, sem dizer nada. Em que outra situação isso acontece?',
      hint: 'Duas pessoas que carregam um sofá pela escada servem muito bem. Observe como cada uma sabe a hora de virar. Descreva a sua cena com a mesma atenção: por onde passa o aviso? Pelo braço, pelo olhar, pelo peso? E o que acontece quando os dois propõem ao mesmo tempo?',
    },
    {
      ask: 'Um velho tocador de bachata escreve ao rapaz que lota estádios com ela. Como é a carta?',
      hint: 'O velho pode estar orgulhoso, magoado e curioso na mesma página. Dê a ele uma lembrança pequena, como a corda que arrebentou numa festa de batizado. O que ele perguntaria ao rapaz? Se a carta só reclamar, ninguém responde. Deixe nela uma coisa que o rapaz queira aprender.',
    },
  ],

  quiz: {
    id: 'quiz-c07',
    key: 'BBCBCBCBAB',
    questions: [
      {
        text: [
          'Ivonete e Genivaldo, vi vocês no baile. O abraço está próximo, o passo não corre, e já ninguém parece de gesso. Mas cada um pede desculpa antes de levar o outro para a curva! No tango, quem propõe propõe inteiro, mesmo errado. Errem com vontade na quinta.',
          source('Bilhete de uma professora de tango, escrito para este livro.'),
        ],
        q: 'Para a professora, o que ainda atrapalha o casal é',
        right: ['a timidez', 'Eles propõem o passo pedindo desculpa. Ela quer que ousem.'],
        wrong: [
          ['a pressa', 'O passo não corre, e isso ela elogia.'],
          ['a distância', 'O abraço está próximo.'],
          ['a rigidez', 'Já pareceram de gesso. Esse defeito passou.'],
          ['a distração', 'Eles prestam atenção um no outro, até demais.'],
        ],
      },
      {
        text: [
          'Gente, o ensaio de bachata foi bom, considerando. O bongô veio. Amparo cantou com febre, e dois casais dançaram entre os bancos. Na hora do solo, todos olhamos para a mesma cadeira. Aí o Balbino assobiou as seis cordas, uma por uma, e seguimos.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Na hora do solo, o ensaio sentiu falta',
        right: ['do violão', 'O assobio fez as vezes das seis cordas, numa cadeira sem ninguém.'],
        wrong: [
          ['da voz', 'Com febre e tudo, Amparo cantou.'],
          ['do bongô', 'O bongô foi o primeiro a ser elogiado.'],
          ['da dança', 'Houve dois casais, espremidos entre os bancos.'],
          ['do público', 'Ninguém veio assistir, e num ensaio isso não faz falta.'],
        ],
      },
      {
        text: [
          '“Boa noite, ouvintes. Esta dança cabe inteira no rádio, e vocês vão me dar razão. Ouçam os saltos no tablado. Agora as palmas: três pessoas, cada uma no seu canto do tempo. A voz entra rasgada, como quem chama alguém do outro lado da rua. E o violão corre atrás.”',
          source('Programa de rádio escrito para este livro.'),
        ],
        q: 'A locutora está apresentando um número de',
        right: ['flamenco', 'Saltos, palmas, voz rasgada e violão: as partes estão todas no ar.'],
        wrong: [
          ['merengue', 'Para o merengue faltam o acordeão, o tambor e a güira.'],
          ['bachata', 'Há violão e voz sofrida nas duas. Os saltos no tablado decidem.'],
          ['tango', 'No tango os pés quase não se ouvem, e quem chora é o bandoneón.'],
          ['salsa', 'Os trombones da salsa não caberiam num canto do tempo.'],
        ],
      },
      {
        text: [
          'Meu bisavô tocava merengue com um violão de braço remendado. Um dia, um navio alemão que veio buscar tabaco deixou no cais um acordeão. No sábado seguinte estavam lá os mesmos pares, com o mesmo arrastar de pé e os mesmos versos sobre a mesma sogra. Só que agora se ouvia da estrada.',
          source('Relato de um dominicano, escrito para este livro.'),
        ],
        q: 'Com a chegada do navio, o merengue daquele lugar mudou de',
        right: [
          'instrumento',
          'O acordeão tomou o lugar do violão. O ritmo pegou carona no comércio.',
        ],
        wrong: [
          ['frequentadores', 'Passou a ser ouvido da estrada, mas os pares eram os de antes.'],
          ['letra', 'A sogra continuou nos versos.'],
          ['passo', 'O pé se arrastava do mesmo jeito.'],
          ['dia', 'O baile ficou no sábado.'],
        ],
      },
      {
        q: 'Em qual destas cidades o merengue e a bachata estão em casa?',
        right: ['Santo Domingo', 'É a capital da República Dominicana, terra das duas.'],
        wrong: [
          ['Havana', 'De Cuba veio a raiz da salsa, com a clave.'],
          ['Buenos Aires', 'Lá a música da casa é o tango.'],
          ['Sevilha', 'Fica na Andaluzia, e o que se ouve na esquina é o flamenco.'],
          ['Belém', 'O merengue chegou lá pelo rádio e se misturou com o carimbó.'],
        ],
      },
      {
        text: [
          figure('07-quiz-roda.svg', {
            alt: 'Salão visto de cima. Seis pares formam uma grande roda. De cada par sai uma seta, e as seis apontam para o meio da roda.',
            caption: 'Uma roda de casino, dança de salão cubana, vista do teto.',
          }),
        ],
        q: 'Nesse momento da roda, para onde os pares andam?',
        right: ['Para o centro', 'As seis setas se encontram no meio, e a roda encolhe.'],
        wrong: [
          ['Para a direita', 'Então as setas seguiriam a curva da roda.'],
          ['Para a esquerda', 'Seria o mesmo giro, ao contrário. Nenhuma seta faz a curva.'],
          ['Para as paredes', 'É a direção oposta: a roda cresceria.'],
          [
            'Para o par vizinho',
            'A troca de par é comum nessa dança, mas nenhuma seta aponta para o lado.',
          ],
        ],
      },
      {
        text: [
          '— Dizem que “salsa” foi invenção de gravadora.',
          '— Foi. Tenho o disco.',
          '— E que é saudade de Cuba.',
          '— Minha mãe chorava com ela, então é. Mas na minha rua, se alguém gritava “salsa!”, a gente largava a cadeira, soltava o ombro e ia para trás naquele pé. O resto eu li na capa.',
          source('Entrevista com uma moradora de Nova York, escrita para este livro.'),
        ],
        q: 'Na rua da entrevistada, “salsa” era o nome de',
        right: ['um jeito de dançar', 'Cadeira, ombro, pé: a palavra era um aviso para o corpo.'],
        wrong: [
          ['um rótulo de disco', 'Ela concorda que foi. Isso, porém, leu na capa.'],
          ['uma saudade da ilha', 'Era assim para a mãe dela.'],
          ['uma mistura de povos', 'A história da salsa é essa, e a entrevista não entra nela.'],
          [
            'um orgulho do bairro',
            'Ela fala da rua com carinho, mas o grito chamava para o passo.',
          ],
        ],
      },
      {
        text: [
          'Na entrada do festival havia duas listas: “Nasci num país hispânico” e “Nasci num país latino-americano”. A espanhola dava aulas de lambada. A haitiana cantava boleros em espanhol, sem nenhum sotaque. A brasileira morava em Montevidéu havia trinta anos. A francesa tinha se casado com um argentino, no meio de um tango. A cubana dançava balé, e só balé.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Quem podia assinar as duas listas?',
        right: [
          'A cubana',
          'Em Cuba se fala espanhol, e a ilha fica na América Latina. O balé não muda o lugar em que ela nasceu.',
        ],
        wrong: [
          [
            'A espanhola',
            'É hispânica. A lambada atravessou o mar, e a Espanha continua na Europa.',
          ],
          [
            'A haitiana',
            'É latino-americana. O espanhol ela aprendeu: no Haiti se fala francês e crioulo.',
          ],
          ['A brasileira', 'Montevidéu é o endereço dela. A lista pergunta onde nasceu.'],
          [
            'A francesa',
            'Nem o marido nem o tango mudam a certidão: ela não assina nenhuma das duas.',
          ],
        ],
      },
      {
        text: [
          'Minha avó viu tango num teatro de Montevidéu. Chorou no abraço, elogiou a orquestra e aplaudiu de pé. No ônibus, ficou quieta.',
          '— O que foi, vó?',
          '— Amanhã eles vão fazer igualzinho. Com o seu avô, eu nunca soube onde ia dar o passo seguinte.',
          source('Relato de Leonor, escrito para este livro.'),
        ],
        q: 'No espetáculo, a avó sentiu falta',
        right: ['do improviso', 'No baile o passo nasce na hora. No teatro ele se repete.'],
        wrong: [
          ['do abraço', 'Foi ele que a fez chorar.'],
          ['da orquestra', 'Ela saiu elogiando os músicos.'],
          ['da juventude', 'Ela se lembra do marido, mas sem lamentar a idade.'],
          ['do público', 'O teatro aplaudiu, e ela também.'],
        ],
      },
      {
        text: [
          verse(
            'Rádio não tem documento,',
            'passa a fronteira deitado.',
            'Cochila na minha rede',
            'e acorda do outro lado.',
            '',
            'De manhã conta na feira',
            'que em Cobija se dançou,',
            'quem pisou no pé de quem',
            'e com que moça voltou.',
          ),
          source('Canção escrita para este livro.'),
        ],
        q: 'Na segunda estrofe, o rádio se comporta como',
        right: ['um fofoqueiro', 'Ele espalha na feira o que viu no baile do país vizinho.'],
        wrong: [
          ['um viajante', 'Essa é a primeira estrofe, em que ele cruza a fronteira.'],
          ['um dançarino', 'Dançar, dançaram os outros. Ele conta.'],
          ['um professor', 'Ele informa, mas sobre pisões e namoros.'],
          ['um namorado', 'Quem voltou com a moça foi outro.'],
        ],
      },
    ],
  },
});
