/*
 * Puts together the lesson on Spanish adjectives, built around a lost hat and two posters: a vague
 * one that brings no calls and a precise one that gets the hat back. From that story comes the
 * distinction used throughout, between adjectives that help find something and adjectives that
 * express a judgement. The typed gaps drill forms and false friends, while the poster sheet has
 * the student apply the distinction in a text of their own. The quiz returns to both, so its
 * explanations depend on meanings given in the reading, such as `largo` for long, `ancho` for wide
 * and `exquisito` for delicious.
 */
import { callout, heading, list, sheet, source, table, topic } from '#book/write.ts';
import { aula5 } from './lessons.ts';
import { games, typed } from './pieces.ts';

/**
 * In the sheet, names in braces inside `text` have to match the keys under `fields`, except
 * `{sinal}`, which is a property carried by the options of `cosa`; a new option therefore needs
 * its own `sinal`. Taking the umbrella and the sample answers, the main line reads `Busco un
 * paraguas: pequeño y azul, con una estrella en el mango.` The `empty` value of `julga` is worded
 * to complete `Estoy` grammatically, as `Estoy esperando`. Quiz clues hinge on single words:
 * `resfriada` marks a woman writing, while `cansados` makes the pair mixed, so changing one ending
 * changes the right answer.
 */
export default topic({
  id: 'aula5',
  title: 'Adjetivos',
  skills: ['LGG101', 'LGG201'],
  reading: [
    'Nieves perdeu um chapéu entre o mercado e a ponte, num dia de vento. Elmer quis ajudar: pediu uma cartolina a doña Asunta e fez o cartaz na mesma hora, com o coração:',
    callout(
      'Se perdió',
      'Un sombrero hermoso, elegante, único y muy querido. Su [[dueña|dona]] está triste.',
    ),
    'Três dias, nenhum telefonema. Tarcila pegou uma folha nova e fez cinco perguntas a Nieves. O segundo cartaz ficou assim:',
    callout(
      'Se perdió',
      'Un sombrero blanco, de ala [[ancha|larga]], con una cinta negra y una mancha pequeña en forma de pez. Está un poco [[sucio|sujo]].',
    ),
    source('Cartazes escritos para este livro.'),
    'O chapéu voltou em quarenta minutos.',
    heading('Dois ofícios'),
    'Há adjetivos que **acham**: *blanco, ancha, pequeña*. Quem os lê sabe o que procurar. E há adjetivos que **julgam**: *hermoso, elegante, querido*. Eles falam menos do chapéu do que de quem o usa. Os dois ofícios são honestos. O erro é mandar um fazer o trabalho do outro.',
    'O lugar ajuda a separá-los. Depois do substantivo, o adjetivo costuma **escolher**: [[el sombrero viejo|o chapéu velho, e não o novo]]. Antes, costuma trazer a **voz de quem fala**: [[mi viejo sombrero|meu velho chapéu, companheiro de tantos anos]].',
    table(
      ['Também muda alguma coisa', 'Por exemplo'],
      [
        'Antes de masculino singular, *bueno* e *malo* encurtam.',
        '[[un buen día, un mal negocio|Um bom dia, um mau negócio.]]',
      ],
      [
        '**Muy** vem antes de adjetivo e não varia. **Mucho** acompanha o substantivo e concorda.',
        '[[muy ancho, mucha gente|Muito largo, muita gente.]]',
      ],
      [
        'Cores que também são nome de fruta ou flor costumam ficar no singular.',
        '[[dos cintas naranja|Duas fitas cor de laranja.]]',
      ],
    ),
    heading('Quem trouxe o chapéu'),
    'Elmer descreveu o rapaz para doña Asunta. Conte quantos adjetivos dele acham e quantos julgam:',
    callout(
      'En la cocina',
      '—¿Cómo era el chico?',
      '—[[Guapo|Bonito.]], abuela. Bueno, no sé. [[Flaco|magro]], [[rubio|loiro]], con el pelo largo y [[rizado|cacheado]].',
      '—¿Largo hacia los lados?',
      '—Hacia abajo. Y llevaba un perro gordo, [[perezoso|preguiçoso]] y muy [[ruidoso|barulhento]].',
      '—Ah, entonces es el nieto de Rufina. ¿Por qué no empezaste por el perro?',
    ),
    'Doña Asunta não é avó de Elmer. Na primeira semana ele já a chamava assim, e ela deixou.',
    heading('O chapéu que mente'),
    '“Que belo chapéu panamá!”, disse o rapaz. Nieves respirou fundo. Ela é de Montecristi, no Equador, e ali se tecem esses chapéus há séculos, com a palha de uma planta chamada *toquilla*. Eles viajavam para o mundo pelos portos do Panamá, e quem comprava leu a etiqueta errada. **Adjetivo de nacionalidade** parece um documento. Às vezes é só o carimbo do caminho.',
    callout(
      'Libro de huéspedes, página 5',
      'Cuarto pequeño, cama ancha, ventana larga. El ventilador es viejo y ruidoso, pero no es perezoso: trabaja toda la noche. El desayuno, [[exquisito|delicioso]]. El recepcionista es un buen chico. Un poco [[raro|estranho, esquisito]]: cuando le di las gracias, me preguntó si yo también era exquisita. Mi sombrero es **ecuatoriano**. Lo escribo [[grande|Em letras grandes.]] para que se lea desde Panamá.',
      'Nieves',
    ),
    list(
      '*Largo* é comprido; o nosso largo é *ancho*.',
      '*Exquisito* é delicioso; o nosso esquisito é *raro*. Você já conhecia a dupla. Elmer, não.',
    ),
  ],
  activities: [
    ...games(aula5),
    typed(
      'aula5',
      [
        'El río no es estrecho: es muy ___.',
        'ancho',
        'O contrário de estreito. “Largo” falaria do comprimento.',
      ],
      [
        'Lavé el sombrero. No estaba limpio: estaba ___.',
        'sucio',
        'Sujo, e no masculino, como o chapéu.',
      ],
      [
        'Genaro es un ___ cocinero. (bueno)',
        'buen',
        'Antes de masculino singular, a palavra encurta.',
      ],
      ['Nieves nació en Ecuador. Es ___.', 'ecuatoriana', 'Com minúscula, e no feminino.'],
      ['En la plaza había ___ gente. (mucho)', 'mucha', '“Gente” é feminino e singular.'],
    ),
    sheet('aula5', {
      title: '📌 O cartaz que funciona',
      instruction:
        'Escolha uma coisa perdida e escreva em espanhol o que ajuda a achá-la. Cuidado com a concordância: un, una, unos ou unas?',
      look: 'poster',
      words: { make: 'Fazer o cartaz' },
      fields: {
        cosa: {
          label: 'O que se perdeu',
          options: [
            { text: 'un paraguas', sinal: '☂️' },
            { text: 'una mochila', sinal: '🎒' },
            { text: 'unos lentes', sinal: '👓' },
            { text: 'unas llaves', sinal: '🔑' },
          ],
        },
        acha: { label: 'Dois adjetivos que acham', example: 'pequeño y azul' },
        detalle: {
          label: 'Um detalhe que nenhum outro tem',
          example: 'con una estrella en el mango',
          lines: 2,
        },
        julga: { label: 'Como está quem o perdeu', example: 'muy preocupado', empty: 'esperando' },
      },
      text: ['{sinal}', 'SE PERDIÓ', 'Busco {cosa}: {acha}, {detalle}.', 'Estoy {julga}. Gracias.'],
    }),
  ],
  questions: [
    {
      ask: 'Dois hóspedes dormiram no mesmo quarto. Um adorou, o outro odiou, e nenhum mentiu. Escreva em espanhol a avaliação de cada um, com quatro adjetivos.',
      hint: 'Sobre um ônibus, um diria “antiguo y tranquilo”, e o outro, “viejo y lento”. Comece pelas coisas do quarto. Só depois escolha, para cada uma, a palavra de quem gosta e a de quem reclama.',
    },
    {
      ask: 'O chapéu panamá é do Equador. Que outras coisas levam no nome um lugar de onde não vieram? Escolha uma e escreva a carta de protesto que o lugar verdadeiro mandaria.',
      hint: 'O porquinho-da-índia é dos Andes, e poderia começar assim: “Prezados senhores, nunca estive na Índia”. Procure na cozinha, na feira e entre os bichos. Se não souber a origem, pergunte a quem planta ou vende.',
    },
    {
      ask: 'Descreva uma pessoa inventada para alguém que vai buscá-la na rodoviária. Depois descreva a mesma pessoa numa carta de amor. Que adjetivos trocaram de lugar, e quais sumiram?',
      hint: 'De um violão, o vendedor diria “marrón y pequeño”; o músico, “mi pequeño compañero”. Marque os adjetivos que um estranho poderia conferir de longe.',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          'Mi maleta es fácil de encontrar. Ancha no es: entra un [[remo|remo]], pero no entra una [[sandía|melancia]]. Es roja, y todavía se nota donde no hay barro. El lunes la limpié. El martes llovió, y el bus la llevó en el techo.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Que mala o funcionário da rodoviária deve procurar?',
        right: [
          'comprida, vermelha e suja',
          'Cabe um remo, a cor é “roja”, e a chuva veio depois da limpeza.',
        ],
        wrong: [
          ['larga, vermelha e limpa', 'Releia o que não cabe nela, e o que aconteceu na terça.'],
          [
            'comprida, roxa e limpa',
            'Uma das três está certa. “Roja” engana, e a terça-feira também.',
          ],
          [
            'larga, roxa e suja',
            'Suja ela está. As outras duas palavras parecem portuguesas, e não são.',
          ],
          ['comprida, vermelha e limpa', 'Era assim na segunda-feira.'],
        ],
      },
      {
        text: [
          '**SE BUSCA**',
          'Perro negro y flaco, de dos años, con una oreja sucia y otra limpia. Camina de un modo raro, como si bailara. Se llama Capitán. Si lo ve, no corra: siéntese en el suelo. Mi viejo amigo se acerca solo.',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'Qual destes adjetivos fala do que o dono sente, e não de como o cachorro é?',
        right: ['viejo', 'O cão tem dois anos. Antes de “amigo”, a palavra mede o afeto.'],
        wrong: [
          ['flaco', 'É o corpo dele: dá para conferir de longe.'],
          ['sucia', 'É uma orelha, e serve de sinal.'],
          ['raro', 'Parece uma opinião, mas descreve o andar, e ajuda a reconhecê-lo.'],
          ['negro', 'É a cor do pelo.'],
        ],
      },
      {
        text: [
          'Llegamos cansados y mojados. Yo, además, estaba [[resfriada|resfriada, gripada]]. El cuarto es ruidoso: los jugadores cantan hasta las diez. La dueña nos dio una manta ancha y dos tés. Mis amigas me recomendaron esta casa, y tenían razón.',
          source('Avaliação escrita para este livro.'),
        ],
        q: 'Quem dormiu nesse quarto?',
        right: ['um homem e uma mulher', 'Ela escreve “resfriada”; os dois juntos são “cansados”.'],
        wrong: [
          ['um homem sozinho', 'Procure o adjetivo que acompanha “yo”.'],
          ['uma mulher sozinha', 'O chá veio em dobro, e “llegamos” é plural.'],
          ['duas amigas', 'As amigas só recomendaram a casa. E duas mulheres chegariam como?'],
          ['um time de jogadores', 'Eles são os que cantam, do outro lado da parede.'],
        ],
      },
      {
        text: [
          'Casa preciosa, cama ancha, silencio. La cocina es exquisita y la dueña, simpatiquísima. El café se acaba pronto, porque es muy bueno. Si usted llega de noche, una cosa: el escalón de la entrada es alto, y la luz del pasillo, perezosa.',
          source('Avaliação escrita para este livro.'),
        ],
        q: 'Com os dois últimos adjetivos, quem escreve quer sobretudo',
        right: ['prevenir', 'A frase se dirige a quem chega no escuro: olhe o degrau.'],
        wrong: [
          [
            'elogiar',
            'Os elogios enchem as primeiras linhas. Depois a conversa muda de destinatário.',
          ],
          ['reclamar', 'O degrau e a luz são defeitos, mas para que são citados?'],
          ['divertir', 'Luz preguiçosa tem graça. A graça vem junto com outra coisa.'],
          ['agradecer', 'Não há ninguém a quem ele agradeça na última frase.'],
        ],
      },
      {
        text: [
          'La crítica tenía cuatro líneas. «El comedor es pequeño y ruidoso. El cocinero, flaco y callado, no sonríe. Y el pescado...». Elmer leyó la última palabra, «exquisito», y escondió el periódico debajo de la mesa. Genaro ya tenía otro. Lo estaba cortando con cuidado, para ponerlo en la pared.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que Genaro sentiu ao ler a última palavra da crítica?',
        right: ['orgulho', 'O peixe foi chamado de delicioso, e isso merece parede.'],
        wrong: [
          ['vergonha', 'Foi o que Elmer temeu, porque leu a palavra em português.'],
          ['raiva', 'Ele corta o jornal, sim. Repare como, e para quê.'],
          ['pena', 'O salão é pequeno e barulhento, mas não é disso que fala a última palavra.'],
          ['saudade', 'Guardar um recorte pode ser coisa de saudade. Este é de hoje.'],
        ],
      },
    ],
  },
});
