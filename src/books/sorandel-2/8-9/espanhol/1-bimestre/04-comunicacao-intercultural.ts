/*
 * Builds the topic with id t4, about intercultural communication and identity, and exports the
 * result of a single topic call. There are no local helpers: pickers, panel, tables and cards are
 * written in place, and the practice activities come from the same shared builders as in the
 * MERCOSUL topic. An iceberg image ties the sections together, appearing in the reading, the
 * panel, an open question and the quiz, with visible customs at the top and values and beliefs at
 * the bottom. The story of Tiago and the grandmother is likewise picked up again later, so neither
 * can be changed in one place alone.
 */
import {
  callout,
  cards,
  figure,
  glossary,
  heading,
  list,
  picker,
  source,
  table,
  topic,
  vocabulary,
} from '#book/write.ts';
import { pairs, sentence, statements } from '../course.ts';
import { chipLab } from './labs.ts';
import { guessing, panel } from './panels.ts';

/**
 * The regional word table and the guessing game must agree: each table word asked about belongs to
 * a single Spanish-speaking column, as [[guagua]] does to Cuba, or two options would be correct.
 * Its answer there is 1, the zero-based place of Cuba among the options. A word like [[celular]],
 * shared by several columns, could not be asked this way. The channel shares 7, 38 and 55 add up
 * to 100 and are typed in both preview and label, so edit them in pairs. An open question says "as
 * seis", which ties it to the six skill cards.
 */
export default topic({
  id: 't4',
  title: 'Comunicação Intercultural e Identidades',
  skills: ['c2', 'c1'],
  reading: [
    'Tiago chega à casa de um amigo em La Paz e abraça a avó dele, como faria em Rio Branco. Ela fica dura, sem jeito. Ninguém foi mal-educado: cada um seguiu a sua [[costumbre|Costume. Em espanhol é feminino: la costumbre.]]. Entender-se com quem tem outros costumes é a **comunicação intercultural**.',
    'Não falamos só com **palavras**. O **tom de voz**, o **gesto**, o **olhar** e a **distância** também dão recados, e cada cultura os lê a seu modo. O polegar para cima, que aqui é “tudo certo”, pode ofender em partes do Oriente Médio.',
    heading('O que fica debaixo da água'),
    figure('04-iceberg.svg', {
      alt: 'Um iceberg. Acima da água: comida, música e festas. Na linha da água: modos e horários. No fundo, a maior parte: valores e crenças.',
      caption: 'O iceberg da cultura: a maior parte não se vê.',
    }),
    'O turista vê a ponta: pratos, roupas, danças. Quem fica uns meses percebe os **modos**, regras de convívio como a hora de chegar. No fundo estão os **valores**, o que um povo acha importante, e as **crenças**, o que ele tem por verdadeiro ou sagrado.',
    'Para mergulhar, é preciso **competência intercultural**: **curiosidade** para perguntar, **empatia** para imaginar o que o outro sente, **flexibilidade** para mudar o próprio jeito, **escuta ativa** para conferir se entendeu e **consciência** de que nós também temos costumes.',
    'A avó de La Paz também contou aquele encontro. O que cada um aprendeu do outro?',
    callout(
      'La abuela lo cuenta así',
      'Abrí la puerta, y un [[muchacho|Rapaz.]] me abrazó. ¡A mí, que al médico le doy dos dedos! Pensé: «¿Quién se murió?». Después mi [[nieto|Neto.]] me explicó que en Brasil mucha gente [[saluda|Cumprimenta.]] así. Al día siguiente Tiago volvió y me dio la mano, muy serio. Yo [[ya|Já.]] tenía los brazos abiertos.',
    ),
    source('Relato escrito para este livro.'),
    heading('Quem sou eu na fronteira?'),
    'A **identidade cultural** é o conjunto de jeitos em que um grupo se reconhece. A brasileira tem raízes indígenas (a macaxeira, a rede), portuguesas (a língua, as festas juninas), africanas (o samba, a capoeira) e de imigrantes, como os sírios e libaneses, que trouxeram o quibe ao Acre, e os japoneses, que trouxeram o judô.',
    'O filósofo espanhol Ortega y Gasset ensinava, em 1914, que cada pessoa é ela mesma e a sua [[circunstancia|Circunstância. Tudo o que nos rodeia.]]: o lugar, a época, a família, o trabalho, as línguas que ouve. Na fronteira, essa circunstância cria o **portunhol**, mistura espontânea de português e espanhol. Ele não é língua oficial, e resolve a vida na feira. É diferente de ser **bilíngue**, que é dominar duas línguas, e de ter **sotaque**, que é só a pronúncia.',
    'O próprio espanhol muda de um país para outro. O ônibus é [[colectivo|Ônibus, na Argentina.]] em Buenos Aires, [[camión|Ônibus, no México. Nos outros países, caminhão.]] no México e [[autobús|Ônibus, na Espanha.]] em Madri, e todos acabam se entendendo. É tanto público que artistas de fora, como a brasileira Anitta, gravam em espanhol.',
    callout(
      'Seu, sua, seus, suas',
      '[[Cada cultura tiene sus propias formas de saludar|Cada cultura tem suas próprias formas de cumprimentar.]]. O possessivo concorda com a coisa possuída, e não com o dono: *su casa*, *sus casas*. *Su* é dele, dela ou deles; *mi* é meu; *tu* é teu; *nuestro* é nosso. No plural: *mis, tus, nuestros*.',
    ),
  ],
  parts: [
    {
      title: '🧊 Culturas',
      reading: [
        picker('canais', {
          title: 'Três canais de uma mensagem',
          instruction:
            'Os números são do psicólogo Albert Mehrabian. Valem só para sentimentos, quando palavra, voz e rosto se contradizem; não para qualquer conversa.',
          firstOpen: false,
          items: [
            {
              emoji: '💬',
              title: 'Palavras',
              preview: '7% da mensagem',
              label: '7% da mensagem total',
              text: 'Se alguém diz “adorei” de cara fechada, quase ninguém acredita na palavra.',
            },
            {
              emoji: '🎵',
              title: 'Tom de voz',
              preview: '38% da mensagem',
              label: '38% da mensagem total',
              text: 'O mesmo [[gracias|Obrigado.]] pode soar sincero ou debochado.',
            },
            {
              emoji: '🙆',
              title: 'Linguagem corporal',
              preview: '55% da mensagem',
              label: '55% da mensagem total',
              text: 'No estudo, o que mais pesou foi a expressão do rosto.',
            },
          ],
        }),
        panel('iceberg', 'Mergulhe no iceberg', [
          [
            '☀️ O que se vê',
            'Acima da água',
            'Aparece no primeiro dia de viagem.',
            'Arte · comida · música · festas · roupas · língua',
          ],
          [
            '🌊 O que se percebe',
            'Na linha da água',
            'Só se nota convivendo, muitas vezes depois de uma gafe.',
            'Cumprimentos · distância · horários · cortesia · modos à mesa · volume da voz',
          ],
          [
            '🐋 O que se esconde',
            'No fundo',
            'Nem quem vive a cultura costuma pensar nisso.',
            'Valores · crenças · honra · autoridade · ideia de tempo · relação com a natureza',
          ],
        ]),
        heading('O que aproxima os latino-americanos'),
        list(
          '🏛️ **História colonial**: fomos colônias e lutamos para deixar de ser.',
          '🗣️ **Língua**: o espanhol liga a maioria dos países, e o português é seu parente próximo.',
          '⛪ **Herança católica**: ela marca o calendário, ao lado de muitas outras religiões.',
          '🌽 **Comida**: milho, feijão e mandioca ganham uma receita em cada lugar.',
          '⚽ **Futebol**: rende conversa em qualquer esquina do continente.',
          '🎶 **Música**: serve para festejar e para protestar.',
        ),
        heading('Seis habilidades para conviver'),
        cards(
          {
            icon: '🔎',
            title: 'Curiosidade cultural',
            text: 'Pergunte antes de julgar. Todo costume tem uma história.',
          },
          {
            icon: '💛',
            title: 'Empatia',
            text: 'Imagine a cena pelos olhos do outro. Como ele se sentiu?',
          },
          {
            icon: '🌿',
            title: 'Flexibilidade',
            text: 'Ajuste o seu jeito. Você não deixa de ser quem é.',
          },
          {
            icon: '🪞',
            title: 'Consciência cultural',
            text: 'Repare nos seus hábitos. Eles também são estranhos para alguém.',
          },
          {
            icon: '🌫️',
            title: 'Tolerância à incerteza',
            text: 'Aguente não entender tudo. O sentido pode vir depois.',
          },
          {
            icon: '👂',
            title: 'Escuta ativa',
            text: 'Ouça até o fim. Depois repita com suas palavras, para conferir.',
          },
        ),
        picker('comparador', {
          title: 'Compare os costumes',
          instruction: 'São tendências: cada família tem o seu jeito.',
          firstOpen: false,
          items: [
            {
              title: 'Cumprimentos',
              text: [
                vocabulary({
                  Brasil: 'Abraço e beijo no rosto, conforme a região.',
                  'Argentina/Uruguai': 'Um beijo no rosto, também entre amigos homens.',
                  México: 'Aperto de mão no começo; abraço quando há amizade.',
                  'Bolívia/Peru (andino)':
                    'Mais reserva com os mais velhos: aperto de mão leve e *usted*.',
                }),
              ],
            },
            {
              title: 'Pontualidade',
              text: [
                vocabulary({
                  Brasil: 'A prova tem hora; a festa, nem tanto.',
                  Argentina: 'Os encontros começam tarde e vão noite adentro.',
                  México: '*Ahorita* pode ser já ou daqui a um bom tempo.',
                  Espanha: 'Os horários são tardios: almoça-se por volta das duas.',
                }),
              ],
            },
            {
              title: 'Família',
              text: [
                vocabulary({
                  Brasil: 'Até o amigo dos pais vira tio.',
                  México: 'No Dia dos Mortos, a família homenageia os que partiram.',
                  Argentina: 'O domingo reúne todos em volta da churrasqueira.',
                  'Bolívia/Peru (andino)': 'Parentes e vizinhos se ajudam na colheita: é o *ayni*.',
                }),
              ],
            },
            {
              title: 'Comida',
              text: [
                vocabulary({
                  Brasil: 'Arroz, feijão e, no Acre, farinha.',
                  México: 'Tortilha de milho e pimenta, desde cedo.',
                  'Argentina/Uruguai': 'Carne assada e mate passando de mão em mão.',
                  'Bolívia/Peru': 'O almoço costuma abrir com sopa, e a batata não falta.',
                }),
              ],
            },
          ],
        }),
        picker('situacoes', {
          title: 'Seis mal-entendidos',
          instruction:
            'Essas diferenças são chamadas de "choques culturais" e são normais em qualquer processo de comunicação intercultural. Conhecê-las ajuda a evitar mal-entendidos e a construir relações mais respeitosas.',
          firstOpen: false,
          items: [
            {
              emoji: '⏰',
              title: 'A hora marcada',
              label: 'Tempo',
              text: 'Você chega às oito em ponto, e o dono da festa ainda está no banho. Para ele, oito queria dizer “a partir das nove”.',
            },
            {
              emoji: '↔️',
              title: 'Um passo atrás',
              label: 'Espaço pessoal',
              text: 'Um se aproxima para ser simpático, o outro recua para ser educado. Os dois saem achando o outro esquisito.',
            },
            {
              emoji: '👀',
              title: 'Olhos baixos',
              label: 'Contato visual',
              text: 'Em algumas comunidades, não encarar um adulto é respeito. Em outras, parece que se esconde algo.',
            },
            {
              emoji: '👌',
              title: 'A mão que ofende',
              label: 'Gestos',
              text: 'O círculo com os dedos é “ótimo” em muitos países. No Brasil, pode ser um insulto.',
            },
            {
              emoji: '🙂',
              title: 'Riso sem graça',
              label: 'Emoções',
              text: 'Há quem sorria por vergonha. Quem não sabe disso pensa que é deboche.',
            },
            {
              emoji: '🤫',
              title: 'A pausa',
              label: 'Silêncio',
              text: 'Para uns, ficar calado é pensar na resposta. Para outros, é falta de interesse.',
            },
          ],
        }),
      ],
    },
    {
      title: '🔤 Palavras',
      reading: [
        heading('Uma coisa, muitos nomes'),

        table(
          ['Conceito', '🇧🇷 PT', '🇦🇷 ARG', '🇲🇽 MEX', '🇪🇸 ESP', '🇧🇴 BOL', '🇨🇺 CUBA'],
          ['🚌', 'ônibus', '[[colectivo]]', '[[camión]]', '[[autobús]]', '[[micro]]', '[[guagua]]'],
          [
            '📱',
            'celular',
            '[[celular]]',
            '[[celular]]',
            '[[móvil]]',
            '[[celular]]',
            '[[celular]]',
          ],
          ['🚗', 'carro', '[[auto]]', '[[carro]]', '[[coche]]', '[[auto]]', '[[carro]]'],
          [
            '💻',
            'computador',
            '[[computadora]]',
            '[[computadora]]',
            '[[ordenador]]',
            '[[computadora]]',
            '[[computadora]]',
          ],
          [
            '🍿',
            'pipoca',
            '[[pochoclo]]',
            '[[palomitas]]',
            '[[palomitas]]',
            '[[pipocas]]',
            '[[rositas]]',
          ],
          ['🍨', 'sorvete', '[[helado]]', '[[helado]]', '[[helado]]', '[[helado]]', '[[helado]]'],
        ),
        heading('Glossário'),
        glossary({
          interculturalidad: 'Interculturalidade. Convivência entre culturas, de igual para igual.',
          'identidad cultural': 'Identidade cultural. Muda ao longo da vida, com cada encontro.',
          'lengua materna': 'Língua materna. A primeira que a criança aprende.',
          diversidad: 'Diversidade. A variedade de povos e modos de viver.',
          costumbre: 'Costume. O que um grupo faz por hábito.',
          prejuicio: 'Preconceito. Não é prejuízo, que se diz *perjuicio*.',
          portuñol: 'Portunhol. A fala misturada das fronteiras.',
          diálogo: 'Diálogo. Conversa em que os dois falam e os dois ouvem.',
        }),
      ],
    },
  ],
  activities: [
    chipLab(
      't4',
      sentence(
        'La comunicación intercultural es esencial en un mundo globalizado.',
        'A comunicação intercultural é essencial em um mundo globalizado.',
        'uma, está, globalizada, sem',
        [
          'Adjetivo',
          'Depois do substantivo',
          'O adjetivo que classifica vem depois do nome, como em português.',
          'Es un país grande. (É um país grande.)',
          'Tengo una amiga peruana. (Tenho uma amiga peruana.)',
        ],
      ),
      sentence(
        'Cada cultura tiene sus propias formas de comunicación.',
        'Cada cultura tem suas próprias formas de comunicação.',
        'seus, próprios, nossas, têm',
        [
          'SUS',
          '“Sus” é “seus” ou “suas”',
          'Tem a mesma forma nos dois gêneros. “Propias” reforça a ideia de posse.',
          'Ella trae sus libros. (Ela traz seus livros.)',
          'Luis lava sus camisas. (Luis lava suas camisas.)',
        ],
      ),
      sentence(
        'Conocer otras culturas nos hace personas más empáticas.',
        'Conhecer outras culturas nos faz pessoas mais empáticas.',
        'nós, mas, fazem, outros',
        [
          'NOS',
          'O pronome antes do verbo',
          'Com verbo conjugado, o pronome vem antes, até no começo da frase. A exceção são as ordens, como “ayúdanos”.',
          'Nos vemos mañana. (A gente se vê amanhã.)',
          'Ella nos ayuda. (Ela nos ajuda.)',
        ],
      ),
      sentence(
        'El español une las identidades de veintiún países.',
        'O espanhol une as identidades de vinte e um países.',
        'uma, trinta, unem, os',
        [
          'Números',
          'De 21 a 29, uma palavra só',
          'Veintiuno, veintidós, veintitrés. Antes de substantivo masculino, veintiuno vira veintiún.',
          'Somos veinticinco. (Somos vinte e cinco.)',
          'Faltan veintiún días. (Faltam vinte e um dias.)',
        ],
      ),
      sentence(
        'El portuñol es parte de la vida en la frontera.',
        'O portunhol é parte da vida na fronteira.',
        'no, lá, parece, dá',
        [
          'EN',
          '“En la” é “na”',
          '“En” indica o lugar e nunca se junta ao artigo.',
          'Vivo en el campo. (Moro no campo.)',
          'Está en la plaza. (Está na praça.)',
        ],
      ),
      sentence(
        'Respetar las diferencias culturales es la base del diálogo.',
        'Respeitar as diferenças culturais é a base do diálogo.',
        'respeito, são, os, cultural',
        [
          'Infinitivo e artigos',
          'O verbo fica no singular',
          'O sujeito é a ação de “respetar”. Por isso se usa “es”, mesmo com “las diferencias” no plural.',
          'Hacer amigos es bueno. (Fazer amigos é bom.)',
          'Oír a los otros ayuda. (Ouvir os outros ajuda.)',
        ],
      ),
    ),
    pairs(
      't4',
      {
        symbol: '🌐',
        won: { dialog: 'Você encontrou todos os pares de vocabulário intercultural! ¡Muy bien!' },
      },
      {
        costumbre: 'costume',
        prejuicio: 'preconceito',
        saludo: 'cumprimento',
        mirada: 'olhar',
        sonrisa: 'sorriso',
        creencia: 'crença',
        escuchar: 'escutar',
        acento: 'sotaque',
      },
    ),
    statements(
      't4',
      [
        'Para haver comunicação intercultural, é preciso haver duas línguas.',
        false,
        'Um acreano e um gaúcho falam português e têm costumes diferentes.',
      ],
      [
        'Quando a fala e o rosto se contradizem, costumamos acreditar no rosto.',
        true,
        'Nos sentimentos, a voz e o corpo pesam mais que as palavras.',
      ],
      [
        'O portunhol é língua oficial nas cidades de fronteira.',
        false,
        'É uma mistura espontânea, que nenhuma lei criou.',
      ],
      [
        'A identidade cultural muda no contato com outros povos.',
        true,
        'O quibe veio de longe e hoje é lanche acreano.',
      ],
      [
        'O polegar para cima é um gesto simpático no mundo inteiro.',
        false,
        'Há lugares em que o gesto é grosseiro.',
      ],
      [
        'Saber ouvir faz parte da competência intercultural.',
        true,
        'A escuta anda junto com a empatia, a curiosidade e a flexibilidade.',
      ],
    ),
    guessing('t4', 'Você conhece o vocabulário dos países hispânicos! ¡Muy bien!', {
      title: '🧭 De onde é a palavra?',
      items: [
        {
          text: '[[colectivo]]',
          hint: 'Onde o ônibus tem esse nome?',
          options: ['Argentina 🇦🇷', 'Cuba 🇨🇺', 'Espanha 🇪🇸', 'México 🇲🇽'],
          answer: 0,
        },
        {
          text: '[[camión]]',
          hint: 'Onde ele leva passageiros pela cidade?',
          options: ['Espanha 🇪🇸', 'México 🇲🇽', 'Argentina 🇦🇷', 'Bolívia 🇧🇴'],
          answer: 1,
        },
        {
          text: '[[ordenador]]',
          hint: 'Quem chama assim o computador?',
          options: ['Bolívia 🇧🇴', 'Cuba 🇨🇺', 'Espanha 🇪🇸', 'México 🇲🇽'],
          answer: 2,
        },
        {
          text: '[[pochoclo]]',
          hint: 'Onde se pede isso no cinema?',
          options: ['México 🇲🇽', 'Cuba 🇨🇺', 'Argentina 🇦🇷', 'Espanha 🇪🇸'],
          answer: 2,
        },
        {
          text: '[[guagua]]',
          hint: 'Onde se espera por ela no ponto?',
          options: ['Bolívia 🇧🇴', 'Cuba 🇨🇺', 'México 🇲🇽', 'Argentina 🇦🇷'],
          answer: 1,
        },
        {
          text: '[[¡Hola, tío!]]',
          hint: 'Onde os jovens chamam o amigo de tio e o celular de *móvil*?',
          options: ['Cuba 🇨🇺', 'Argentina 🇦🇷', 'Espanha 🇪🇸', 'Bolívia 🇧🇴'],
          answer: 2,
        },
      ],
    }),
  ],
  questions: [
    {
      ask: 'Conte uma situação em que o rosto ou o tom de voz disse mais que as palavras.',
      hint: 'Escreva a frase exata que foi dita. Em seguida descreva a voz, a cara e o que você entendeu.',
    },
    {
      ask: 'O que é cultura, no sentido deste tópico? Por que ela importa numa conversa?',
      hint: 'Vá além de arte e festa. Use a história de Tiago e da avó do amigo.',
    },
    {
      ask: 'Por que aprender só a língua, sem a cultura, pode causar mal-entendidos?',
      hint: 'Em que parte do iceberg está a língua? Escolha algo das outras partes que o dicionário não ensina.',
    },
    {
      ask: 'O portunhol é um problema ou uma riqueza? Defenda sua opinião.',
      hint: 'Compare duas situações: comprar tomate na feira e assinar um contrato.',
    },
    {
      ask: 'Qual habilidade intercultural você já tem? Qual é a mais difícil para você?',
      hint: 'Releia as seis e lembre um caso real para cada uma das duas que escolher. Vale ser sincero.',
    },
    {
      ask: 'Cada pessoa é ela e a sua circunstância. Como viver num estado de fronteira faz de você quem você é?',
      hint: 'Imagine que nasceu em outro canto do Brasil. O que mudaria na sua fala, no seu prato e nos seus amigos?',
    },
    {
      ask: 'Dá para aprender espanhol com vídeos e jogos, sem aula? Até onde?',
      hint: 'Separe ouvir, falar, ler e escrever. Qual dessas coisas a diversão treina, e qual fica faltando?',
    },
  ],
  curiosities: [
    'Guagua é ônibus em Cuba e bebê no Chile. Imagine o susto de um chileno ao ouvir que o cubano subiu na guagua.',
  ],
  quiz: {
    id: 'quizT4',
    key: 'EBCACDADEB',
    questions: [
      {
        q: 'Por telefone, Lucas diz “¡qué bien!”, e a prima percebe que ele detestou a notícia. O que levou o recado verdadeiro?',
        right: ['O tom de voz', 'Ao telefone, é ele que pode desmentir as palavras.'],
        wrong: [
          ['As palavras', 'Elas diziam o contrário: que bom.'],
          ['O gesto', 'A prima não via as mãos dele.'],
          ['O olhar', 'Numa ligação de voz os olhos não aparecem.'],
          ['A distância', 'Ela só dá recado quando se conversa frente a frente.'],
        ],
      },
      {
        text: [
          'En la fiesta de agosto, don Tadeo me dio un vaso de chicha. Antes de beber, echó unas gotas al suelo, y todos hicieron lo mismo. Lo hice también: pensé que era como brindar. En septiembre, cuando sembramos las papas, le pregunté por qué. «La tierra está viva, hija. También tiene sed».',
          source('Diário de uma intercambista na Bolívia, inventado para este livro.'),
        ],
        q: 'O iceberg da cultura tem partes à vista e partes no fundo. O que a resposta de don Tadeo deixa ver?',
        right: [
          'Uma crença, aquilo que se tem por verdadeiro',
          'Para ele, a terra é um ser vivo. É o fundo do iceberg, e explica o gesto da festa.',
        ],
        wrong: [
          [
            'Um valor, aquilo que se acha importante',
            'Também fica no fundo. Mas ele não diz o que importa, e sim o que a terra é.',
          ],
          [
            'Um modo, uma regra para conviver',
            'É o gesto de derramar umas gotas, que ela já tinha imitado em agosto.',
          ],
          [
            'Uma festa, que qualquer visitante vê',
            'Ela aconteceu um mês antes, e estava na ponta do iceberg.',
          ],
          [
            'Uma bebida, que se prova na chegada',
            'A chicha estava no copo; a pergunta foi sobre o gesto.',
          ],
        ],
      },
      {
        q: 'Na farmácia de Brasiléia, Elena atende um freguês em português e o seguinte em espanhol. Explica tudo aos dois sem misturar nada, e cada um jura que ela é da sua terra. Elena é um caso de quê?',
        right: ['Bilinguismo', 'Ela domina duas línguas e escolhe uma para cada conversa.'],
        wrong: [
          ['Portunhol', 'Nele as duas línguas aparecem misturadas na mesma fala.'],
          ['Sotaque estrangeiro', 'Se a pronúncia fosse de fora, algum dos dois notaria.'],
          ['Choque cultural', 'Ninguém estranhou o costume de ninguém.'],
          ['Linguagem corporal', 'O caso fala de palavras, e não de gestos.'],
        ],
      },
      {
        text: [
          'En Rio Branco dormí en una hamaca, vi una rueda de capoeira y bailé en una fiesta de San Juan. Mi amigo practica judo y me enseñó a caer. En mi cuaderno llevo una receta de doña Ignacia: trigo, carne, hierbabuena y aceite muy caliente. Se la enseñó su abuelo, que vendía telas de río en río y contaba el dinero en árabe.',
          source('Relato de uma visitante colombiana, inventado para este livro.'),
        ],
        q: 'A cultura brasileira tem muitas raízes. De quem vem a receita que a visitante anotou?',
        right: [
          'Dos sírios e libaneses',
          'É o quibe, trazido ao Acre por imigrantes que falavam árabe, muitos deles vendedores.',
        ],
        wrong: [
          ['Dos povos indígenas', 'Deles vem a rede, em que a visitante dormiu.'],
          ['Dos povos africanos', 'Deles vem a capoeira.'],
          ['Dos colonos portugueses', 'Com eles veio a festa de São João.'],
          ['Dos imigrantes japoneses', 'Trouxeram o judô, que o amigo pratica.'],
        ],
      },
      {
        text: [
          'En la casa de Yolotl, en México, ponen un plato de más en la mesa. Nadie se sienta allí. Iberê, que llegó ayer de Brasil, tiene hambre, y ese plato huele muy bien.',
          '—¿Para quién es? —dice—. ¿Desde cuándo lo hacen?',
          'La abuela acerca su silla y empieza a contar.',
          source('Cena escrita para este livro.'),
        ],
        q: 'A competência intercultural reúne várias habilidades. Qual delas Iberê mostra diante do prato?',
        right: [
          'A curiosidade de perguntar',
          'Ele não ri nem conclui nada: quer saber a história do costume.',
        ],
        wrong: [
          [
            'A empatia de sentir com o outro',
            'Ela pode vir depois da história. Por enquanto, ele nem sabe para quem é o prato.',
          ],
          [
            'A flexibilidade de mudar de hábito',
            'Ele ainda não precisou fazer nada de outro jeito.',
          ],
          [
            'A escuta de quem confere o que ouviu',
            'A avó só começa a contar no fim: não há o que conferir.',
          ],
          [
            'A consciência dos próprios costumes',
            'Ele pergunta pelo costume da casa, sem olhar para os seus.',
          ],
        ],
      },
      {
        q: 'Aquelas duas meninas são filhas da sua tia, e você as apresenta a um amigo boliviano. Complete: “Ellas son ___ primas”.',
        right: ['mis', 'O dono é um só, mas o possessivo concorda com “primas”, no plural.'],
        wrong: [
          ['mi', 'Serviria para uma prima só.'],
          ['su', 'Indica uma prima só, e de outra pessoa.'],
          ['sus', 'Parece o nosso “suas”, mas as primas seriam dele, dela ou deles.'],
          ['tus', 'Assim elas seriam primas do seu amigo.'],
        ],
      },
      {
        q: 'Para evitar um mal-entendido, você pesquisou os cumprimentos antes de viajar. Vai conhecer a avó de um amigo, num povoado dos Andes. O que é mais esperado?',
        right: ['Aperto de mão leve', 'Com os mais velhos, o costume andino pede reserva.'],
        wrong: [
          ['Um beijo no rosto', 'É o comum entre amigos na Argentina.'],
          ['Abraço apertado', 'Foi o engano de Tiago, no começo do tópico.'],
          ['Aceno de longe', 'Ao ser apresentado, isso pareceria pouco caso.'],
          ['Tapinha nas costas', 'O gesto supõe uma intimidade que ainda não existe.'],
        ],
      },
      {
        q: 'O ônibus é “colectivo”, “camión” ou “autobús”, conforme o país. Uma mensagem diz: “Voy en autobús, llámame al móvil”. De onde deve ser quem escreveu?',
        right: ['Da Espanha', 'As duas palavras são as usuais por lá.'],
        wrong: [
          ['Da Argentina', 'Um argentino diria “colectivo” e “celular”.'],
          ['Do México', 'Lá se pega o “camión”.'],
          ['Da Bolívia', 'Os bolivianos andam de “micro”.'],
          ['De Cuba', 'Em Havana seria “guagua”.'],
        ],
      },
      {
        text: [
          'Vivo en la casa donde creció mi abuela, en Cobija. Como ella, vendo pan por la mañana, y hablo español con unos clientes y portugués con otros. En la mesa siguen las mismas tías. Mi abuela esperaba un mes la carta de su hermana, y lloraba al abrirla. Yo veo a la mía todas las noches en la pantalla, y a veces no sé qué contarle.',
          source('Página de diário escrita para este livro.'),
        ],
        q: 'Para Ortega y Gasset, cada pessoa é ela mesma e a sua circunstância. Que parte da circunstância faz a autora viver a distância de outro jeito que a avó?',
        right: ['A época', 'Entre a carta e a tela passaram muitos anos, e mudou até a saudade.'],
        wrong: [
          ['O lugar', 'A neta vive na casa onde a avó cresceu, em Cobija.'],
          ['A família', 'As duas têm uma irmã longe, e as tias são as mesmas.'],
          ['O trabalho', 'A neta vende pão, como a avó vendia.'],
          ['A língua', 'As duas falam espanhol e português com os clientes.'],
        ],
      },
      {
        q: 'Uma cantora brasileira lança uma faixa em espanhol e, no mesmo dia, é ouvida em Lima, Madri e Miami. Que característica da língua ela aproveitou?',
        right: ['O alcance internacional', 'Uma só gravação chega a muitos países.'],
        wrong: [
          [
            'A variedade de sotaques',
            'Ela foi ouvida apesar das diferenças, e não por causa delas.',
          ],
          ['A semelhança com o português', 'Isso ajuda a cantar, mas não explica o público.'],
          ['A tradição literária', 'O caso não envolve livros nem escritores.'],
          ['A presença na fronteira', 'Madri e Miami ficam bem longe dela.'],
        ],
      },
    ],
  },
});
