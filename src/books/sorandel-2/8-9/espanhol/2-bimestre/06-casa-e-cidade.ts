/*
 * Builds one Spanish unit for Portuguese speakers about the home, the town and meals, and exports
 * it as a single topic object. The object is assembled by nested helper calls when the module
 * loads, and the one function defined here just phrases the game prompts. Content flows from the
 * reading, which introduces words and customs, into the drills and games, then the essay prompts
 * and the quiz, all of which lean on it. Meal times and the contrast between "postre" and
 * "sobremesa" come back in several sections, so a change to the reading has to be carried through
 * to the later answers and explanations.
 */
import { callout, cards, figure, heading, source, table, topic } from '#book/write.ts';
import { lab, sentence, trueOrFalse } from '../course.ts';
import { board, essay, game, mustHave } from './tasks.ts';

/**
 * Gives the six items of the "Onde fica?" game the same wording. The caller supplies the Spanish
 * article and noun plus the Portuguese gloss in parentheses, so where('el horno (o forno)') yields
 * "Onde normalmente fica: **el horno (o forno)**?". The colon lets any noun follow without making
 * the Portuguese sentence agree with its gender. The argument goes in unescaped between the bold
 * markers, so it should contain no asterisks, and it needs no question mark because the template
 * adds one.
 */
const where = (thing: string) => `Onde normalmente fica: **${thing}**?`;

/**
 * In [[a|b]] the Spanish comes first and the Portuguese gloss second. The number six recurs as
 * 't6', 6 and 'quizT6', so renumbering touches all of them. Game answers are zero-based: 1 for "el
 * horno" picks "la cocina" from its own three options, so reordering options means updating the
 * answer. Each lab sentence has three extra words that must stay out of its Portuguese
 * translation. Quiz items keep one right option apart from four wrong ones, each with its
 * explanation, and the key holds ten letters from A to E, each used twice, for ten questions;
 * adding a question needs another letter.
 */
export default topic({
  id: 't6',
  title: 'Casa, rua e mesa',
  skills: ['lexico', 'cultura'],
  reading: [
    'Imagine que uma prima foi morar em Madri e mandou esta carta:',
    callout(
      '¡Hola, primo!',
      'Vivo en un [[piso|apartamento]] pequeño. En mi [[calle|rua]] [[hay|há, tem]] una panadería y un parque. Lo más raro es el horario: ¡aquí comemos a las dos y media y [[cenamos|jantamos]] a las nueve y media! Por suerte existe la [[merienda|lanche da tarde]].',
    ),
    heading('Dentro de casa'),
    figure('06-planta.svg', {
      alt: 'Planta de um apartamento: dormitorio com cama, baño com chuveiro, cocina com fogão, salón com sofá e comedor com mesa, ligados pelo pasillo.',
      caption: 'Um apartamento visto de cima.',
    }),
    'Dorme-se no [[dormitorio|quarto]], onde ficam a cama e a [[almohada|travesseiro]]. Na [[cocina|cozinha]] estão a [[nevera|geladeira]] e o [[horno|forno]]; no [[baño|banheiro]], a [[ducha|chuveiro]]. O sofá e o [[sillón|poltrona]] ficam no [[salón|sala de estar]]. A mesa das refeições e as [[sillas|cadeiras]], no [[comedor|sala de jantar]]. O [[pasillo|corredor]] liga tudo.',
    'Para dizer que algo existe, use **hay**, igual no singular e no plural: *hay un baño, hay dos camas*. Para dizer onde fica algo já conhecido, use **está** ou **están**: *el baño está al fondo*.',
    heading('Pela cidade'),
    table(
      ['Lugar', 'Para quê'],
      ['[[la panadería|a padaria]]', 'comprar pão'],
      ['[[la carnicería|o açougue]]', 'comprar carne'],
      ['[[la pescadería|a peixaria]]', 'comprar peixe'],
      ['[[la frutería|a quitanda]]', 'comprar frutas'],
      ['[[la librería|a livraria]]', 'comprar livros'],
      ['[[la biblioteca|a biblioteca]]', 'pegar livros emprestados'],
      ['[[el ayuntamiento|a prefeitura]]', 'falar com a prefeitura'],
      ['[[la comisaría|a delegacia]]', 'procurar a polícia'],
      ['[[Correos|os Correios]]', 'mandar cartas'],
    ),
    'As lojas são lugares **privados**: têm dono. A [[plaza|praça]], o parque e a biblioteca municipal são **públicos**: pertencem a todos.',
    heading('À mesa'),
    'Na Espanha, costuma-se comer mais tarde do que no Brasil. O dia começa com [[el desayuno|o café da manhã]], em geral leve. A refeição principal é [[la comida|o almoço]], entre duas e três da tarde. Lá pelas seis vem [[la merienda|o lanche]], e [[la cena|o jantar]] fica para as nove ou dez.',
    'Depois do prato principal chega [[el postre|a sobremesa]]. E [[la sobremesa|a conversa depois da refeição]]? Essa não se come: é a conversa que segura todo mundo à mesa.',
    cards(
      { icon: '🥘', title: 'Paella', text: 'Arroz com açafrão, feito numa panela larga e rasa.' },
      { icon: '🍳', title: 'Tortilla', text: 'Na Espanha, é uma omelete alta, de ovos e batatas.' },
      { icon: '🍅', title: 'Gazpacho', text: 'Sopa fria de tomate, boa para o verão.' },
      { icon: '🫒', title: 'Tapas', text: 'Pequenas porções variadas, para dividir.' },
      { icon: '🍫', title: 'Churros', text: 'Massa frita, que se molha no chocolate quente.' },
    ),
    callout(
      'Do lado de cá',
      'Na Bolívia e no Peru, o apartamento é [[departamento|apartamento]], o almoço é [[almuerzo|almoço]] e a batata, [[patata|batata]] na Espanha, é [[papa|batata]]. Tudo isso é bom espanhol.',
    ),
  ],
  activities: [
    lab(
      't6',
      sentence(
        'Mi piso tiene dos dormitorios y un baño.',
        'Meu apartamento tem dois quartos e um banheiro.',
        'chão, banho, três',
        [
          'A casa',
          'piso = apartamento',
          'É o nome usado na Espanha. A palavra também quer dizer andar.',
          'un piso pequeño',
          'el tercer piso',
        ],
      ),
      sentence('La leche está en la nevera.', 'O leite está na geladeira.', 'A, neve, forno', [
        'A casa',
        'nevera = geladeira',
        'Repare que leche é palavra feminina.',
        'la leche fría',
        'el horno caliente',
      ]),
      sentence(
        'Hay cuatro sillas en el comedor.',
        'Há quatro cadeiras na sala de jantar.',
        'selas, cozinha, estar',
        [
          'Existência',
          'hay = há',
          'A forma é a mesma para uma coisa ou para muitas.',
          'Hay una mesa.',
          'Hay dos ventanas.',
        ],
      ),
      sentence(
        'Compro el pan en la panadería de la esquina.',
        'Compro o pão na padaria da esquina.',
        'pano, peixaria, praça',
        [
          'A cidade',
          'panadería = padaria',
          'O espanhol só contrai al e del; en la e de la ficam separados.',
          'Voy al mercado.',
          'Vengo del parque.',
        ],
      ),
      sentence(
        'El ayuntamiento está frente a la plaza.',
        'A prefeitura fica em frente à praça.',
        'praia, atrás, delegacia',
        [
          'A cidade',
          'ayuntamiento = prefeitura',
          'Para localizar algo conhecido, usa-se estar.',
          'El banco está cerca.',
          'Las tiendas están lejos.',
        ],
      ),
      sentence(
        'Los españoles suelen cenar muy tarde.',
        'Os espanhóis costumam jantar muito tarde.',
        'almoçar, cedo, sonham',
        [
          'Costumes',
          'suelen = costumam',
          'O verbo soler fala do que é habitual.',
          'Suelo desayunar pan.',
          'Suele comer a las dos.',
        ],
      ),
      sentence(
        'La tortilla lleva huevos y patatas.',
        'A tortilha leva ovos e batatas.',
        'uvas, patas, lava',
        [
          'Comida',
          'huevos = ovos',
          'No México, tortilla é outra coisa: um disco fino de milho.',
          'un huevo frito',
          'patatas fritas',
        ],
      ),
      sentence(
        'Mi postre favorito es el helado de fresa.',
        'Minha sobremesa favorita é o sorvete de morango.',
        'poste, gelo, framboesa',
        [
          'Comida',
          'postre = sobremesa',
          'A sobremesa deles é a conversa que vem depois.',
          '¿Qué hay de postre?',
          'una larga sobremesa',
        ],
      ),
    ),
    board(6, '🛒', {
      'el dormitorio': 'o quarto',
      'el pasillo': 'o corredor',
      'la nevera': 'a geladeira',
      'la carnicería': 'o açougue',
      'la comisaría': 'a delegacia',
      'la merienda': 'o lanche',
      'la cena': 'o jantar',
      'el postre': 'a sobremesa',
    }),
    trueOrFalse('t6', 'Não.', [
      ['Na Espanha, dá para morar num “piso”.', true, 'É o apartamento.'],
      [
        'A tortilla espanhola é feita com farinha de milho.',
        false,
        'Leva ovos e batatas. A de milho é a mexicana.',
      ],
      [
        'Os espanhóis costumam jantar por volta das seis.',
        false,
        'Essa é a hora da *merienda*. O jantar sai às nove ou dez.',
      ],
      ['“La comida” pode ser o nome de uma refeição.', true, 'Na Espanha, é o almoço.'],
      [
        'A “sobremesa” espanhola costuma ser doce e gelada.',
        false,
        'Ela é feita de conversa. O doce é o *postre*.',
      ],
      ['O gazpacho é uma sopa que se toma fria.', true, 'Por isso combina com o verão.'],
    ]),
    game('onde', '🏠 Item', {
      title: '🏠 Onde fica?',
      instruction: 'Ponha cada coisa no seu lugar.',
      pause: 2200,
      items: [
        {
          text: where('la almohada (o travesseiro)'),
          options: ['el dormitorio', 'el comedor', 'el pasillo'],
          answer: 0,
          why: 'Fica sobre a cama, no quarto.',
        },
        {
          text: where('el horno (o forno)'),
          options: ['el salón', 'la cocina', 'el baño'],
          answer: 1,
          why: 'É na cozinha que se assa.',
        },
        {
          text: where('el alcalde (o prefeito)'),
          options: ['la comisaría', 'la librería', 'el ayuntamiento'],
          answer: 2,
          why: 'Ele trabalha na prefeitura.',
        },
        {
          text: where('la ducha (o chuveiro)'),
          options: ['el baño', 'el salón', 'el comedor'],
          answer: 0,
          why: '*Baño* é o banho e também o banheiro.',
        },
        {
          text: where('la chuleta (a costeleta)'),
          options: ['la frutería', 'la carnicería', 'la panadería'],
          answer: 1,
          why: 'Carne se compra no açougue.',
        },
        {
          text: where('el sillón (a poltrona)'),
          options: ['la cocina', 'el pasillo', 'el salón'],
          answer: 2,
          why: 'Faz companhia ao sofá, na sala de estar.',
        },
      ],
    }),
  ],
  questions: [
    essay(
      'Minha casa em espanhol',
      'Descreva a sua casa, ou a casa em que gostaria de morar, para a prima de Madri.',
      'Texto em espanhol, de 5 frases',
      'Entre pela porta da frente e vá andando.',
      [
        mustHave,
        'Os cômodos, com *hay*.',
        'Três móveis ou objetos.',
        'Onde eles ficam, com *está*.',
        'O seu canto preferido.',
      ],
    ),
    essay(
      'Dois relógios, duas mesas',
      'Compare os horários das refeições na Espanha com os da sua família. Você se acostumaria?',
      'Mínimo 6 linhas',
      'Anote a que horas você comeu ontem.',
      ['O que comparar:', '*El desayuno*.', '*La comida*.', '*La merienda*.', '*La cena*.'],
    ),
    essay(
      'Roteiro de compras',
      'Você vai preparar um almoço de domingo. Liste em espanhol quatro lojas por onde passará e justifique cada parada.',
      'Lista com breve justificativa',
      'Decida o cardápio primeiro.',
      [
        'Siga o padrão:',
        'Comece com *Voy a la…*',
        'Diga o nome da loja.',
        'Continue com *para comprar…*',
        'Termine com o produto.',
      ],
    ),
    essay(
      'Um prato daqui para um espanhol',
      'Apresente um prato acreano a alguém da Espanha e compare-o com um dos pratos do tópico.',
      'Mínimo 5 linhas',
      'Seu leitor nunca viu tucupi nem farinha de mandioca.',
      [
        mustHave,
        'O nome do prato.',
        'Os ingredientes.',
        'Quando ele é servido.',
        'Uma semelhança ou diferença.',
      ],
    ),
    essay(
      'O lugar que falta',
      'Que lugares públicos e privados existem onde você mora? Qual faz falta? Dê os nomes em espanhol.',
      'Mínimo 5 linhas',
      'Refaça de memória o caminho até a escola.',
      [
        mustHave,
        'O que existe: *hay…*',
        'O que não existe: *no hay…*',
        'Quem ganharia com o lugar novo.',
      ],
    ),
    essay(
      'Existe “sobremesa” na sua casa?',
      'Explique o costume espanhol da “sobremesa” e conte em que momento a sua família mais conversa.',
      'Mínimo 5 linhas',
      'Pode ser na varanda, na casa de farinha ou no caminho.',
      [
        mustHave,
        'O sentido da palavra em cada língua.',
        'Uma cena da sua casa.',
        'O valor que você dá a esse tempo.',
      ],
    ),
  ],
  quiz: {
    id: 'quizT6',
    label: 'Casa, cidade e comida',
    key: 'CADBEADCBE',
    questions: [
      {
        text: [
          'Querida Celia: en este piso, cada cuarto tiene dos trabajos. Mi hermano duerme en el sofá del salón. Yo estudio en la cocina, junto al horno, y hablo por teléfono en el pasillo. Hoy te escribo en la mesa larga. La abuela ya trae los platos y quiere que guarde los lápices.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Em que parte da casa a carta é escrita?',
        right: ['El comedor', 'A mesa comprida e os pratos que chegam são da sala de jantar.'],
        wrong: [
          ['El pasillo', 'O corredor é o lugar dos telefonemas.'],
          ['El dormitorio', 'No quarto se dorme, e ele nem aparece na carta.'],
          [
            'La cocina',
            'Perto do forno fica o canto de estudo. Hoje, a carta sai na mesa comprida.',
          ],
          ['El salón', 'Na sala de estar fica o sofá em que o irmão dorme.'],
        ],
      },
      {
        q: 'Em Madri, às seis da tarde, um menino chega da escola e come pão com queijo. Como se chama esse momento?',
        right: ['La merienda', 'É o lanche entre o almoço e o jantar.'],
        wrong: [
          ['La cena', 'Lá o jantar só vem pelas nove.'],
          ['La comida', 'O almoço foi entre duas e três.'],
          ['El desayuno', 'Esse abre o dia.'],
          ['La sobremesa', 'É a conversa depois de uma refeição.'],
        ],
      },
      {
        text: [
          'Ignacio salió a comprar carne y a devolver dos novelas. En la puerta de la carnicería dejó la bicicleta un minuto. Cuando volvió, solo quedaba el [[candado|cadeado]], abierto. Una vecina le dijo: «Yo vi al hombre. Vamos, te acompaño y lo contamos todo». Las novelas también habían desaparecido.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Aonde Ignacio e a vizinha vão agora?',
        right: [
          'A la comisaría',
          'Levaram a bicicleta, e ela viu quem foi: é caso para a polícia.',
        ],
        wrong: [
          [
            'A la librería',
            'Ele teria de repor os romances um dia, mas a vizinha quer contar o que viu.',
          ],
          ['Al ayuntamiento', 'A prefeitura cuida da cidade, e não de furtos.'],
          ['A la biblioteca', 'Era para onde iam os romances, antes de sumirem.'],
          ['A la carnicería', 'Ele acabou de sair de lá.'],
        ],
      },
      {
        text: [
          '—¿Falta mucho?',
          '—Diez minutos. El arroz ya está amarillo.',
          '—¿Le pusiste huevo y patatas?',
          '—No, hombre, eso fue anoche. Lava esos tomates, que mañana va a hacer calor y quiero una sopa fría. Y cuidado con la [[sartén|frigideira]]: es muy ancha y quema.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Que prato está no fogo?',
        right: ['Paella', 'O açafrão deixa o arroz amarelo, e a panela é larga.'],
        wrong: [
          ['Tortilla', 'Ovos com batatas foram o prato da noite anterior.'],
          ['Gazpacho', 'É a sopa fria de tomate, que fica para amanhã.'],
          ['Churros', 'São de massa frita, e na panela há arroz.'],
          ['Pulpo', 'O polvo é famoso na Galícia. Nesta cozinha, ninguém falou dele.'],
        ],
      },
      {
        q: 'Complete a resposta: “—¿Y el libro de mis primos? —Su libro ___ en la cocina”.',
        right: ['está', 'Localiza uma coisa já conhecida, no singular.'],
        wrong: [
          ['están', 'Os primos são vários, mas o livro é um só.'],
          ['hay', 'Apresenta algo novo, como em “hay un libro”.'],
          ['es', 'Diz o que a coisa é, e não onde fica.'],
          ['son', 'É o plural de “es”, e também não localiza objetos.'],
        ],
      },
      {
        q: 'Depois da paella, o garçom oferece: “Tenemos flan, helado y fruta”. Que parte da refeição ele anuncia?',
        right: ['El postre', 'É o doce que fecha a refeição.'],
        wrong: [
          ['La sobremesa', 'Em espanhol, essa é a conversa que vem depois.'],
          ['Las tapas', 'As pequenas porções vêm antes, ou no lugar do prato.'],
          ['La merienda', 'O lanche fica para o fim da tarde.'],
          ['El desayuno', 'Ninguém começa o dia com paella.'],
        ],
      },
      {
        q: 'O bilhete diz: “Compra sardinas y dos kilos de atún fresco”. Em que loja você entra?',
        right: ['En la pescadería', 'Sardinha e atum são peixes.'],
        wrong: [
          ['En la carnicería', 'O açougue vende boi, porco e frango.'],
          ['En la panadería', 'De lá você traria pão.'],
          ['En la frutería', 'A quitanda cuida das frutas.'],
          ['En la librería', 'Ela vende livros.'],
        ],
      },
      {
        text: [
          'Hola, Zulema: mañana te llamo, pero no a la hora de la comida, porque mi abuela no permite teléfonos en la mesa. Después voy a la piscina y vuelvo para la merienda. En la cena estarán mis tíos, y no se callan. Te llamo antes de todo eso, con el café y el pan delante.',
          source('Mensagem de um menino de Sevilha, inventada para este livro.'),
        ],
        q: 'Pelos costumes da Espanha, a que horas deve ser a ligação?',
        right: ['Por volta das 8h30', 'Café e pão, antes de tudo: é “el desayuno”.'],
        wrong: [
          [
            'Por volta das 11h30',
            'Muita gente almoça a essa hora no Brasil. Lá, o café da manhã já passou.',
          ],
          ['Por volta das 14h30', 'É a hora de “la comida”, e a avó não deixa.'],
          [
            'Por volta das 18h30',
            'Pão também combina com “la merienda”, mas ela vem depois da piscina.',
          ],
          ['Por volta das 21h30', 'Nessa hora, os tios estarão falando.'],
        ],
      },
      {
        q: 'A mãe procura o filho e ouve: “Está durmiendo en el salón”. Onde ele deve estar?',
        right: ['En el sillón', 'A poltrona fica na sala de estar.'],
        wrong: [
          ['En la cama', 'Ela é do “dormitorio”.'],
          ['En la ducha', 'O chuveiro fica no “baño”.'],
          ['En el pasillo', 'Esse é o corredor.'],
          ['En el comedor', 'É outra sala, a de jantar.'],
        ],
      },
      {
        q: 'Um anúncio de Lima diz “Se alquila departamento”. Que palavra um anúncio de Madri usaria para o mesmo imóvel?',
        right: ['Piso', 'É como se diz apartamento na Espanha.'],
        wrong: [
          ['Salón', 'Seria apenas a sala de estar.'],
          ['Taller', 'É uma oficina de consertos.'],
          ['Dormitorio', 'Assim se alugaria só um quarto.'],
          ['Oficina', 'Serve para trabalhar, e o imóvel é para morar.'],
        ],
      },
    ],
  },
});
