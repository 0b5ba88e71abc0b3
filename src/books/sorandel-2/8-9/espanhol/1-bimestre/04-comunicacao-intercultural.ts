import {
  callout,
  figure,
  glossary,
  heading,
  list,
  picker,
  table,
  topic,
  vocabulary,
} from '#book/write.ts';
import { lab, pairs, sentence, statements } from '../course.ts';
import { guessing, panel } from './panels.ts';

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
        panel(
          'canais',
          'Três canais de uma mensagem',
          [
            [
              '💬 Palavras',
              '7% da mensagem',
              'Se alguém diz “adorei” de cara fechada, quase ninguém acredita na palavra.',
            ],
            [
              '🎵 Tom de voz',
              '38% da mensagem',
              'O mesmo [[gracias|Obrigado.]] pode soar sincero ou debochado.',
            ],
            [
              '🙆 Linguagem corporal',
              '55% da mensagem',
              'No estudo, o que mais pesou foi a expressão do rosto.',
            ],
          ],
          'Os números são do psicólogo Albert Mehrabian. Valem só para sentimentos, quando palavra, voz e rosto se contradizem; não para qualquer conversa.',
        ),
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
        vocabulary({
          '🔎 Curiosidade cultural': 'Pergunte antes de julgar. Todo costume tem uma história.',
          '💛 Empatia': 'Imagine a cena pelos olhos do outro. Como ele se sentiu?',
          '🌿 Flexibilidade': 'Ajuste o seu jeito. Você não deixa de ser quem é.',
          '🪞 Consciência cultural':
            'Repare nos seus hábitos. Eles também são estranhos para alguém.',
          '🌫️ Tolerância à incerteza': 'Aguente não entender tudo. O sentido pode vir depois.',
          '👂 Escuta ativa': 'Ouça até o fim. Depois repita com suas palavras, para conferir.',
        }),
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
        panel(
          'situacoes',
          'Seis mal-entendidos',
          [
            [
              '⏰ A hora marcada',
              'Tempo',
              'Você chega às oito em ponto, e o dono da festa ainda está no banho. Para ele, oito queria dizer “a partir das nove”.',
            ],
            [
              '↔️ Um passo atrás',
              'Espaço pessoal',
              'Um se aproxima para ser simpático, o outro recua para ser educado. Os dois saem achando o outro esquisito.',
            ],
            [
              '👀 Olhos baixos',
              'Contato visual',
              'Em algumas comunidades, não encarar um adulto é respeito. Em outras, parece que se esconde algo.',
            ],
            [
              '👌 A mão que ofende',
              'Gestos',
              'O círculo com os dedos é “ótimo” em muitos países. No Brasil, pode ser um insulto.',
            ],
            [
              '🙂 Riso sem graça',
              'Emoções',
              'Há quem sorria por vergonha. Quem não sabe disso pensa que é deboche.',
            ],
            [
              '🤫 A pausa',
              'Silêncio',
              'Para uns, ficar calado é pensar na resposta. Para outros, é falta de interesse.',
            ],
          ],
          'Essas diferenças são chamadas de "choques culturais" e são normais em qualquer processo de comunicação intercultural. Conhecê-las ajuda a evitar mal-entendidos e a construir relações mais respeitosas.',
        ),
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
    lab(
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
          'Ana trae sus libros. (Ana traz seus livros.)',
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
        q: 'Após dois meses em Lima, Ana nota que deve cumprimentar cada pessoa ao entrar numa sala. Que parte do iceberg da cultura ela descobriu?',
        right: ['Os modos', 'São as regras de convívio, na linha da água.'],
        wrong: [
          ['Os valores', 'Ficam mais fundo: seriam o motivo por trás da regra.'],
          ['As crenças', 'Tratam do que é verdadeiro ou sagrado.'],
          ['As festas', 'Estão na ponta, à vista de qualquer turista.'],
          ['As artes', 'Música e dança se veem no primeiro dia.'],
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
        q: 'No sábado, Téo comeu quibe, jogou capoeira, treinou judô e dormiu na rede. Que raiz da identidade brasileira ficou sem exemplo nessas quatro atividades?',
        right: ['Portuguesa', 'Ela apareceria se Téo fosse a uma festa junina.'],
        wrong: [
          ['Sírio-libanesa', 'Está no quibe, trazido por esses imigrantes.'],
          ['Africana', 'Dela vem a capoeira.'],
          ['Japonesa', 'O judô chegou com os japoneses.'],
          ['Indígena', 'Dormir em rede é herança dos povos originários.'],
        ],
      },
      {
        q: 'Um colega peruano explica como é a festa da sua cidade. Rui espera o fim e diz: “Então primeiro vem a procissão e só depois a dança, é isso?”. Que habilidade Rui mostra?',
        right: ['Escuta ativa', 'Ele repetiu com suas palavras, para conferir se entendeu.'],
        wrong: [
          ['Empatia', 'Seria imaginar o que o colega sente na festa.'],
          ['Flexibilidade', 'Rui não precisou mudar nada no seu jeito.'],
          ['Consciência cultural', 'Para isso, ele teria de reparar nos próprios costumes.'],
          ['Tolerância à incerteza', 'É aguentar não entender, e ele preferiu tirar a dúvida.'],
        ],
      },
      {
        q: 'Você quer dizer a um amigo boliviano que aquelas duas meninas são primas de você. Complete: “Ellas son ___ primas”.',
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
        q: 'Para Ortega y Gasset, cada um é também a sua circunstância. Nina e a avó cresceram na mesma casa da fronteira, com a mesma língua e a mesma roça, mas só Nina cresceu com internet. O que mudou?',
        right: ['A época', 'O tempo em que se vive também forma a pessoa.'],
        wrong: [
          ['O lugar', 'A casa é a mesma.'],
          ['A língua', 'As duas cresceram falando igual.'],
          ['A família', 'Avó e neta são da mesma.'],
          ['O trabalho', 'A roça continuou lá.'],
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
