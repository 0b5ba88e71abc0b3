/*
 * Exports lesson t9, on giving a short talk in Spanish about a community. One sample talk is kept
 * in a constant and placed in the reading as a card, and the translation, the signpost table, the
 * marked-up score and several questions all lean on its wording. The reading goes from the
 * rehearsal to the structure of a talk, then to pauses, gaze and volume, and the exercises and
 * quiz apply the same ideas to other short talks. Nested helper calls run before topic does, as
 * the module loads, so the finished lesson is ready when it is imported.
 */
import { callout, figure, heading, list, source, table, topic } from '#book/write.ts';
import {
  build,
  builder,
  card,
  interactive,
  listening,
  reflection,
  selfCheck,
  statements,
} from './pieces.ts';

/**
 * Declared before the topic call because that call reads it while the module loads, and a const
 * cannot be read before its declaration has run. Other text depends on this wording without
 * referring to the constant, so an edit here must be carried over by hand: the Portuguese
 * translation, the figure and its alt text, which mark pauses and stress in the opening lines, the
 * story's mention of madruga tres veces, and the exercise on the last four sentences, which run
 * from Después to Muchas gracias. It also shows two signposts from the table in use, Les doy un
 * ejemplo and Por eso digo que.
 */
const speech =
  'Buenos días. Soy Yanina y vivo en San Pedro de Bolpebra. En ese nombre caben tres países: Bolivia, Perú y Brasil. ¿Cómo suena un lugar así? Les doy un ejemplo. A las seis canta el gallo de mi casa. Enseguida le contesta uno de Perú, donde todavía son las cinco. Después, del otro lado del río, se despierta un brasileño. No se ven, pero tampoco se callan. Por eso digo que mi pueblo es pequeño y madruga tres veces. Muchas gracias.';

/**
 * The quiz key has ten letters for ten questions, so reorder both together; the first letter, C,
 * goes with the question whose right answer is passing to another subject. That question also
 * relies on the figure caption, where two strokes mean counting to two, so changing the score's
 * signs would make its marked pause unreadable. In statements the boolean is the verdict on the
 * Spanish sentence: the first is false because por eso introduces a consequence, not an example.
 * In listening the matching sentence comes first. Except for t9-text, see values must equal a
 * heading id, and one hint cites topics 4 and 9 by number.
 */
export default topic({
  id: 't9',
  title: 'Com a palavra, a comunidade',
  skills: ['EF08LI02', 'EF09LI10'],
  reading: [
    'Dezenove segundos. Foi o que Yanina gastou para apresentar o seu povoado inteiro, do *buenos días* ao *gracias*. Na última fila, Matías anotou o que tinha entendido: “galo, galo, obrigada”.',
    'Era só o ensaio. Na sexta-feira, as turmas de Assis Brasil e de Iñapari vão fechar o caderno, e convidaram para falar uma vizinha da terceira margem: Yanina mora na Bolívia.',
    callout(
      'Después del ensayo',
      `—${card('Hablaste para el ventilador.', 'Você falou para o ventilador.')} Él te miraba, y tú a él —dijo Matías.`,
      `—${card('¿Y si me quedo en blanco?', 'E se me der um branco?', 'Quedarse en blanco é esquecer tudo de repente.')}`,
      `—${card('Respira y mira a alguien.', 'Respire e olhe para alguém.')} Nadie sabe qué dice tu papel —contestó la profesora Zenobia.`,
      `—Además, ${card('se me nota el acento.', 'dá para notar o meu sotaque.')}`,
      `—${card('¡Por suerte! Vas a hablar de tu pueblo.', 'Ainda bem! Você vai falar do seu povoado.', 'Quem apresenta um lugar leva a voz dele.')}`,
      `—Y ${card('cuenta hasta dos después del gallo.', 'conte até dois depois do galo.')} Yo me quería reír —dijo Matías.`,
    ),
    'O texto, aliás, era bom. Toque nele para ouvi-lo inteiro, ou leia em voz alta, sem pressa.',
    callout('La presentación de Yanina', card(speech, 'A tradução está logo abaixo.')),
    callout(
      'Em português',
      'Bom dia. Sou Yanina e moro em San Pedro de Bolpebra. Nesse nome cabem três países: Bolívia, Peru e Brasil. Como soa um lugar assim? Dou um exemplo. Às seis canta o galo da minha casa. Logo lhe responde um do Peru, onde ainda são cinco horas. Depois, do outro lado do rio, acorda um brasileiro. Eles não se veem, mas também não se calam. Por isso digo que o meu povoado é pequeno e madruga três vezes. Muito obrigada.',
    ),
    source('Diálogo e apresentação escritos para este livro.'),
    heading('Placas para quem não pode voltar', 't9-placas'),
    'Quem lê e se perde volta à linha de cima. Quem ouve, não volta. Por isso uma **apresentação oral** avisa a cada curva onde está.',
    table(
      ['O que cada parte dá ao público', 'Placas em espanhol'],
      ['**Abertura**: quem fala, e de quê', '[[Hoy les hablaré de…|Hoje vou lhes falar de…]]'],
      [
        '**Desenvolvimento**: uma cena que mostre a ideia',
        '[[Les doy un ejemplo.|Dou um exemplo.]] · [[Ahora bien,|Só que, por outro lado,]]',
      ],
      [
        '**Encerramento**: a frase para levar para casa',
        '[[Para terminar,|Para terminar,]] · [[Por eso digo que…|Por isso digo que…]]',
      ],
    ),
    'Yanina não disse quantas pessoas moram ali nem em que ano tudo começou. Escolheu um som que só se ouve naquele lugar. O que um grupo reconhece como seu, das comidas às palavras e aos galos, faz a sua **identidade cultural**. Uma cena pequena a mostra melhor que um adjetivo grande.',
    heading('A partitura', 't9-partitura'),
    figure('09-partitura.svg', {
      alt: 'As primeiras linhas da fala, com sinais. Há um olho ao lado de Buenos días e de tres países, dois traços depois de días e de Bolpebra, um traço depois de Yanina e de países. Yanina, Bolpebra e tres estão sublinhados.',
      caption:
        'Um traço: respire. Dois: conte até dois. O olho: tire os olhos do papel. Sublinhado: mais força.',
    }),
    'Voz e corpo também falam. São os **recursos paralinguísticos**.',
    list(
      '**A pausa** dá tempo: de rir, de imaginar, de perceber que o assunto mudou. Para quem fala, dois segundos parecem uma semana. Para quem ouve, são dois segundos.',
      '**O olhar** escolhe alguém, pergunta se deu para entender, passa a palavra.',
      '**O volume** leva a voz até a última fila. Quando baixa de repente, todos se inclinam.',
      '**O gesto** mostra o tamanho, o lugar, o barulho.',
    ),
    heading('E quem treme?', 't9-treme'),
    'Treme e fala, ou combina outro jeito. Gaguejar, ter sotaque e ser tímido não são defeitos de uma apresentação. Dá para falar sentado, em dupla, com o papel na mão ou para um colega só. E a comunidade pode ser qualquer grupo: uma feira, um time, uma rua inventada.',
    'Na sexta-feira, a mesma fala durou cinquenta segundos. Depois de *madruga tres veces*, Yanina contou até dois. No silêncio, lá fora, um galo cantou. Ninguém soube dizer de que país.',
  ],
  parts: [
    interactive(
      't9',
      builder(
        't9',
        build(
          'Hoje falarei a vocês do meu bairro.',
          'Hoy les hablaré de mi barrio.',
          'hablé, los, del',
          [
            'Abertura',
            'les hablaré de',
            '“Les” é o público. O futuro anuncia o assunto antes de ele chegar.',
            'Les contaré un secreto.',
            'Les hablaré de mi calle.',
          ],
        ),
        build(
          'Por isso dizemos que o rio nos une.',
          'Por eso decimos que el río nos une.',
          'unen, la',
          [
            'Encerramento',
            'por eso',
            'Avisa que vem a consequência do que se contou. O verbo final concorda com quem une.',
            'Por eso cantamos.',
            'Por eso nos gusta la plaza.',
          ],
        ),
        build(
          'Para terminar, mostro a vocês uma foto muito velha.',
          'Para terminar, les muestro una foto muy vieja.',
          'terminando, los, mucho',
          [
            'Encerramento',
            'para terminar',
            'Depois de “para” vai o infinitivo. Quem ouve entende que falta pouco, e presta atenção de novo.',
            'Para empezar, una pregunta.',
            'Para terminar, les leo una carta.',
          ],
        ),
        build('Dá para ouvir bem aí atrás?', '¿Se oye bien allá atrás?', 'oyes, bueno, oído', [
          'Com o público',
          'se oye',
          'Com “se”, não importa quem ouve. E o verbo se faz acompanhar de “bien”.',
          '¿Se ve bien la foto?',
          'Desde aquí no se oye nada.',
        ]),
      ),
      statements(
        't9',
        [
          '“Por eso” presenta un ejemplo.',
          false,
          'Apresenta uma consequência. Para o exemplo há “les doy un ejemplo”.',
        ],
        [
          '“Ahora bien” anuncia el otro lado del asunto.',
          true,
          'Apesar do “ahora”, ele não fala da hora: prepara um contraste.',
        ],
        [
          'Toda pregunta al público espera una respuesta en voz alta.',
          false,
          'Muitas vezes basta que cada um responda em silêncio. Para isso há a pausa.',
        ],
        [
          'En “les muestro”, “les” es el público.',
          true,
          'Mostra-se alguma coisa a eles, ou a vocês: “les”.',
        ],
        [
          'Si la voz baja, el orador olvidó el texto.',
          false,
          'Pode ter esquecido, mas a voz também baixa de propósito, para chamar os ouvidos.',
        ],
      ),
      listening(
        't9',
        [
          'Yanina respira fundo e começa.',
          [
            'Voy a contarles una historia corta.',
            'Van a contarnos una historia corta.',
            'Voy a contarles una historia larga.',
          ],
          'Ela promete ao público uma história breve.',
          '*Voy* é ela; *van*, eles. E *larga* é comprida.',
        ],
        [
          'Matías levanta a mão no fundo da sala.',
          ['Desde aquí no se oye nada.', 'Desde aquí no se ve nada.', 'Desde aquí no se oía nada.'],
          'A voz não está chegando até ele.',
          '*Se oye* é para os ouvidos; *se ve*, para os olhos. E *oía* já passou.',
        ],
        [
          'A professora Zenobia dá um conselho.',
          [
            'Míralos antes de empezar.',
            'Míralos antes de terminar.',
            'Míralos después de empezar.',
          ],
          'Primeiro os olhos no público; só então a primeira palavra.',
          '*Antes de* e *después de* trocam a ordem; *empezar* e *terminar*, a ponta.',
        ],
      ),
      selfCheck(
        't9',
        'Minha primeira frase diz de que vou falar.',
        'Há uma cena ou um exemplo que dá para imaginar.',
        'Usei pelo menos três placas em espanhol.',
        'Marquei no papel onde respirar e onde esperar.',
        'Sei para quem olhar quando tirar os olhos do papel.',
        'Li em voz alta e contei o tempo.',
        'A última frase é a que eu quero que levem para casa.',
      ),
      reflection(
        't9',
        'Quem conta casos tão bem que você escuta até o fim? O que essa pessoa faz com a voz?',
        'Ela para bem na hora em que a porta se abre, e então…',
      ),
    ),
  ],
  questions: [
    {
      ask: 'Copie as quatro últimas frases de Yanina e faça a partitura delas. Leia-as a alguém. O que você mudaria nos sinais?',
      hint: 'Em “Perdí las llaves, la linterna y el miedo”, um traço antes de “y el miedo” prepara a surpresa. Procure primeiro a palavra que o público não espera.',
      see: 't9-partitura',
    },
    {
      ask: 'Escreva em espanhol a abertura de uma apresentação sobre um mercado: saudação, nome, assunto e uma pergunta. São quatro frases.',
      hint: 'Para um campo de futebol: “¿Quién pinta las líneas cuando llueve?” Uma boa pergunta não se responde com sim ou não, e a apresentação a responde depois.',
      see: 't9-placas',
    },
    {
      ask: 'Que som, cheiro ou objeto contaria, sozinho, como é uma comunidade? Escolha um grupo qualquer e explique.',
      hint: 'Numa oficina de costura, poderia ser o pote de botões: cada um veio da roupa de alguém. Pergunte se a mesma coisa serviria para outro lugar. Se servir, procure mais.',
      see: 't9-placas',
    },
    {
      ask: 'Um colega liga todas as frases com “y entonces”. Dê a ele quatro conectores e diga o que cada um avisa a quem ouve.',
      hint: '“Por un lado” promete que haverá outro lado, e o público fica esperando. Volte aos Tópicos 4 e 9. Pense no que o ouvinte passa a esperar quando cada placa aparece.',
      see: 't9-placas',
    },
    {
      ask: 'Alguém prefere tirar zero a falar na frente da turma. Proponha três formas de apresentar que sirvam a essa pessoa.',
      hint: 'Um músico que não gosta de palco pode tocar atrás da cortina, ou ensaiar com um amigo até a sala parecer menor. Mude uma coisa de cada vez: o lugar, o público, a companhia.',
      see: 't9-treme',
    },
    {
      ask: 'Escute alguém contando um caso, ao vivo ou no rádio, e anote três silêncios. O que cada um fez com você?',
      hint: 'Antes de “e a porta estava aberta”, um silêncio assusta. Depois de uma piada, ele espera. Há também o de quem procura uma palavra, e esse pode até aproximar.',
      see: 't9-partitura',
    },
    {
      ask: 'Escreva em espanhol uma fala de um minuto sobre uma comunidade, verdadeira ou inventada. Apresente-a do jeito que combinar com a turma.',
      hint: 'Comece pela última frase e pergunte que cena leva até ela. Na aba Interativa, a lista “Antes de falar” mostra o que conferir quando o texto estiver pronto.',
      see: 't9-text',
    },
  ],
  quiz: {
    id: 'quiz-t9',
    label: 'Apresentação oral',
    key: 'CADBEBDCAE',
    questions: [
      {
        text: [
          '¿Saben cuántas cabras hay en mi pueblo? Ochenta y dos. Mi tío las conoce por el nombre y se ríe cuando me equivoco. Con su leche hace un queso blando, que vende los sábados en la plaza. **| |** El río, de noche, es de las mujeres. Salen a pescar con linternas, y esta es la foto.',
          source('Trecho de apresentação escrito para este livro.'),
        ],
        q: 'A pausa marcada com dois traços dá ao público tempo de',
        right: ['passar a outro assunto', 'Antes dela, as cabras e o queijo. Depois, o rio.'],
        wrong: [
          ['responder a uma pergunta', 'A pergunta abriu o trecho, e já foi respondida.'],
          ['rir de uma brincadeira', 'Quem ri é o tio, e faz algumas frases.'],
          ['guardar um número', 'Oitenta e dois ficou lá atrás. Para ele, a pausa chega tarde.'],
          ['olhar uma imagem', 'A foto só aparece no fim.'],
        ],
      },
      {
        text: [
          'Buenas tardes a todos. Me llamo Matías. Por ejemplo, el martes llegó un señor con una maleta atascada, y entre seis la abrimos con una cuchara. Nadie le preguntó qué llevaba. Por eso digo que no hay otra igual. Muchas gracias por venir.',
          source('Apresentação escrita para este livro.'),
        ],
        q: 'Que parte falta a essa apresentação?',
        right: [
          'o assunto',
          '“Otra igual” a quê? Uma rua, uma família, uma oficina? Ele não anunciou.',
        ],
        wrong: [
          ['a saudação', 'É a primeira frase.'],
          ['o exemplo', 'É a mala, aberta com uma colher.'],
          ['a conclusão', 'Ela está em “por eso digo”. Só não se sabe de quê.'],
          ['o agradecimento', 'É a última frase.'],
        ],
      },
      {
        text: [
          '**Ensayo 1.** ¿Qué es un vecino? En mi barrio nos ayudamos mucho. Por eso digo que un vecino es una escalera. Gracias.',
          '**Ensayo 2.** ¿Qué es un vecino? En mayo, el viento se llevó el techo de la panadera. A las seis ya había techo nuevo, y pan. Por eso digo que un vecino es una escalera. Gracias.',
          source('Ensaios escritos para este livro.'),
        ],
        q: 'O que o segundo ensaio tem, e o primeiro não?',
        right: ['um exemplo', 'O telhado da padeira mostra o que “nos ayudamos” só afirmava.'],
        wrong: [
          ['uma pergunta', 'Os dois começam com a mesma.'],
          ['uma comparação', 'O vizinho é uma escada nos dois. Só no segundo se entende por quê.'],
          ['uma conclusão', '“Por eso digo” está em ambos.'],
          ['uma despedida', 'Os dois agradecem no fim.'],
        ],
      },
      {
        q: 'Complete: “En mi pueblo no hay cine. ___ vemos las películas en la pared de la iglesia”.',
        right: ['Por eso', 'A parede da igreja é a consequência da falta de cinema.'],
        wrong: [
          ['Por ejemplo', 'Ver filmes na parede não é um exemplo de não ter cinema.'],
          ['Además', 'Somaria outra falta: “además, no hay teatro”.'],
          ['Por un lado', 'Promete outro lado, e a frase acaba sem ele.'],
          ['Para terminar', 'Anunciaria a despedida, e o assunto acaba de começar.'],
        ],
      },
      {
        text: [
          'Yanina preguntó: «¿Y con qué se envuelve la masa?». Lo tenía escrito en el papel. Buscó con los ojos a la cocinera de la escuela, sentada al fondo, levantó las cejas y esperó. «Con hojas de plátano», dijo la mujer. La sala la aplaudió, y ella se puso roja.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O olhar de Yanina serviu para',
        right: ['passar a palavra', 'Ela sabia a resposta e a deixou para quem cozinha.'],
        wrong: [
          ['pedir socorro', 'Parece um branco, mas a resposta estava no papel.'],
          ['pedir silêncio', 'Ela esperava justamente que alguém falasse.'],
          ['agradecer uma ajuda', 'A ajuda só veio depois do olhar.'],
          ['conferir se entenderam', 'Para isso ela olharia a sala, e não uma pessoa escolhida.'],
        ],
      },
      {
        text: [
          'Desde que hay puente, mi tía llega en diez minutos. El pan llega caliente, y el médico llega. El día que lo abrieron tocó una banda, y hasta mi abuelo, que odia las bandas, cruzó bailando. Ahora bien, …',
          source('Trecho de apresentação escrito para este livro.'),
        ],
        q: 'Depois desse “ahora bien”, o público espera',
        right: ['um problema da ponte', 'Até ali só houve elogios. O conector abre o outro lado.'],
        wrong: [
          ['mais uma vantagem dela', 'Seria anunciada por “además”.'],
          [
            'uma notícia de hoje',
            'É o que sugere “ahora”. Com “bien”, ele deixa de marcar a hora.',
          ],
          ['um exemplo de viagem', 'Viria com “por ejemplo”, e a tia já serviu de exemplo.'],
          ['um resumo da festa', 'Pediria “en pocas palabras”.'],
        ],
      },
      {
        text: [
          'Ese día, Matías habló bajito desde la mañana. Pidió el pan bajito, saludó bajito y le cantó bajito al perro. Creíamos que guardaba un secreto, o que se moría de vergüenza. A las cuatro subió a la tarima, sin micrófono, y lo oyeron desde la otra orilla.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Por que Matías passou o dia falando baixo?',
        right: ['para poupar a voz', 'Ele a gastou toda às quatro, e ela atravessou o rio.'],
        wrong: [
          ['para guardar um segredo', 'Foi o que os outros imaginaram.'],
          [
            'para esconder a vergonha',
            'Quem se esconde não canta para o cachorro nem fala para duas margens.',
          ],
          [
            'para chamar a atenção',
            'Baixar a voz às vezes chama, mas ele a baixou até na padaria.',
          ],
          ['para não acordar alguém', 'Ninguém dorme no relato.'],
        ],
      },
      {
        text: [
          'Mi pueblo tiene tres árboles, una torre altísima y una niebla que se lo come todo. A las siete no vemos ni los zapatos. Y, sin embargo, sabemos dónde estamos. Suena la campana. Contestan las ranas. Y muy lejos, casi nada, el barco de las seis, que viene tarde.',
          source('Trecho de apresentação escrito para este livro.'),
        ],
        q: 'Que gesto acompanha melhor o fim desse trecho, a partir da campana?',
        right: ['levar a mão ao ouvido', 'Sino, rãs e barco só se ouvem.'],
        wrong: [
          ['apontar para o alto', 'Combina com a torre, no começo.'],
          ['mostrar três dedos', 'Serve para as três árvores.'],
          ['olhar para os pés', 'É o gesto dos sapatos que sumiram na neblina.'],
          ['bater no relógio', 'O barco vem tarde, mas isso é só o rabo da última frase.'],
        ],
      },
      {
        text: [
          'Buenos días. Quiero saber quién de ustedes ha dormido en un país y desayunado en otro sin subir a un avión. Levanten la mano, por favor. En mi calle somos cuarenta, y el martes lo hicimos todos. Este pan, que todavía está caliente, cruzó con nosotros.',
          source('Abertura de apresentação escrita para este livro.'),
        ],
        q: 'Logo depois da saudação, quem fala chama o público com',
        right: ['uma pergunta', 'Ela não tem ponto de interrogação, e mesmo assim pede resposta.'],
        wrong: [
          ['um número', 'Os quarenta da rua vêm depois das mãos levantadas.'],
          ['um objeto', 'O pão entra no fim.'],
          ['uma lembrança', 'A terça-feira é lembrada mais tarde, como prova.'],
          ['um elogio', 'Ninguém é elogiado: pede-se que levantem a mão.'],
        ],
      },
      {
        text: [
          'Mi pueblo no sale en las canciones. La plaza tiene un banco, y el banco tiene un perro. La sopa es como la de los vecinos, y hablamos igual que ellos. Pero en marzo, cuando madura el arroz, nadie pregunta de quién es el campo. Se empieza por el de la más vieja y se termina de noche, en el mío. Ahí sé de dónde soy.',
          source('Apresentação escrita para este livro.'),
        ],
        q: 'Nessa apresentação, o que dá identidade à comunidade?',
        right: [
          'o trabalho em comum',
          'Em março, a colheita passa de campo em campo, com todos juntos.',
        ],
        wrong: [
          ['o lugar de encontro', 'Na praça, o banco já tem dono.'],
          ['a comida de sempre', 'A sopa é igual à dos vizinhos.'],
          ['o jeito de falar', 'Também é o deles.'],
          ['a música da terra', 'O povoado não sai em canção nenhuma.'],
        ],
      },
    ],
  },
});
