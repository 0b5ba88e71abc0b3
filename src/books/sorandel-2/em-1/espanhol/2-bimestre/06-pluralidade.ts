/*
 * Assembles a lesson on how Spanish vocabulary changes from country to country and exports topic's
 * result. The reading runs as a story with a menu at each end: the first uses one traveller's word
 * per dish, the last adds second names or descriptions, and the explanations between them supply
 * the reason for the change. The same word pairs then feed the sorting game and the quiz, so the
 * comparison table acts as shared reference data for the exercises. The c06 lesson value goes only
 * to games, whose items are spread before the sorting game, while the other helpers receive
 * literal text.
 */
import { callout, figure, heading, sortZones, source, table, topic } from '#book/write.ts';
import { c06 } from './lessons.ts';
import { games } from './pieces.ts';

/**
 * Each sorting sentence needs a clue that fits one country. "Guagua" appears in both the Cuban and
 * Chilean zones, so context decides: one that passes without stopping is a bus, one with a tooth
 * is a baby. The instruction promises eight speakers, which matches four zones of two sentences;
 * adding a sentence means changing that number. In the first quiz question, the answer comes from
 * the guest's verb forms, not from the relatives she mentions: "tenéis" and "digáis" are vosotros
 * forms, which point to the España row and "alubias". The other four rows supply the wrong
 * options, so table and options must change together.
 */
export default topic({
  id: 'c06',
  title: 'Pluralidade da Língua Espanhola',
  skills: ['ESP8'],
  reading: [
    callout(
      'Primera carta de Las Tres Orillas',
      'Ensalada de aguacate · Elote con queso · Porotos de la casa · Jugo de parchita',
    ),
    'Para treinar antes da abertura, puseram um cardápio na porta. Quatro pratos, e nenhum pedido. Wilmer tinha escrito cada um com a palavra do último viajante que passou.',
    callout(
      'En la puerta',
      '—¿Qué es [[parchita|maracujá, na Venezuela]]? —preguntó un camionero de Cusco.',
      '—Maracuyá.',
      '—¿Y por qué no lo escribe?',
      '—Porque ayer vino una señora de Caracas.',
      '—¿Y hoy viene?',
      '—Hoy vino usted.',
      'El camionero cerró la carta y pidió agua. El agua no cambia de nombre.',
    ),
    source('Cena escrita para este livro.'),
    heading('Qual é a palavra normal?'),
    'Nenhuma. *Elote* é milho-verde no México, e *choclo*, no Peru. São **variantes lexicais**: nomes diferentes para a mesma coisa, cada um certo em sua casa. Nem a Espanha desempata: de cada dez pessoas que têm o espanhol como língua materna, cerca de nove vivem fora de lá. A pergunta útil é outra: quem é o meu **interlocutor**, a pessoa com quem estou falando?',
    callout(
      'Debajo de la mesa',
      '[[«Pedí plátano y me trajeron plátano. No era el que yo quería.»|Pedi banana e me trouxeram banana. Não era a que eu queria.]]',
      '—Remedios, Madrid',
    ),
    figure('06-platano.svg', {
      alt: 'À esquerda, sob o nome Madrid, uma banana pequena num prato de sobremesa. À direita, sob o nome Iñapari, uma travessa de fatias de banana-comprida frita, que ainda solta fumaça. Entre as duas, uma só palavra: plátano.',
      caption: 'O que Remedios pediu, e o que a cozinha ouviu.',
    }),
    'Yadira publicou a frase. Três dias depois, a autora apareceu.',
    callout(
      'Comentario de Remedios',
      '¡Esa letra es mía! Me lo comí por educación. Después pedí tres más, sin educación ninguna. Ahora vivo en un [[piso|apartamento]], encima de una tienda de [[gafas|óculos]]. Los viernes apago el [[ordenador|computador]] y el [[móvil|celular]], subo al [[coche|carro]] y cruzo Madrid: una señora de Guayaquil fríe plátanos como los [[vuestros|de vocês]]. Le pido también un [[zumo|suco]]. «Jugo», me corrige. Digo «jugo», y me llena más el vaso.',
    ),
    source('Comentário escrito para este livro.'),
    heading('Troque de ouvinte'),
    table(
      ['Nós', 'Madri', 'Buenos Aires'],
      ['você é', 'tú eres', 'vos sos'],
      ['vocês falam', 'vosotros habláis', 'ustedes hablan'],
      ['computador', 'ordenador', 'computadora'],
      ['celular', 'móvil', 'celular'],
      ['carro', 'coche', 'auto'],
      ['apartamento', 'piso', 'departamento'],
      ['óculos', 'gafas', 'anteojos'],
    ),
    'Às vezes a palavra é uma só, e a coisa muda. *La guagua llora*, diz a chilena, e é um bebê. *La guagua viene llena*, diz a cubana, e é um ônibus. O jeito de falar de cada uma é o seu *acento*, o sotaque. O risquinho de *móvil* se chama *tilde*.',
    heading('Uma sopa que se corta'),
    'No Paraguai, o espanhol divide a casa com o guarani. Os dois são línguas oficiais, e muita gente começa a frase num e termina no outro.',
    callout(
      'Liborio, de Asunción',
      'En mi calle la gente **habla** dos lenguas antes del desayuno. Mi abuela me [[reta|dá bronca]] en guaraní y me perdona en español. El maíz es [[avati|Milho, em guarani.]]. Y nuestra sopa paraguaya se corta con cuchillo: es un pan de maíz con queso.',
    ),
    '*La gente* são as pessoas, e o verbo fica no singular. O nosso “a gente” é *nosotros*. E a carta? Ficou assim:',
    callout(
      'Segunda carta',
      'Ensalada de palta, o aguacate. Choclo: maíz tierno, en su [[mazorca|espiga]]. Frijoles: si usted dice porotos, son estos. Plátano frito, del grande. Jugo de maracuyá. [[Si usted lo llama de otro modo, señale con el dedo.|Se o senhor lhe dá outro nome, aponte com o dedo.]]',
    ),
  ],
  activities: [
    ...games(c06),
    sortZones('c06', {
      title: '🗺️ Quem disse isso?',
      instruction:
        'Oito pessoas falam, cada uma com as palavras de casa. Toque em uma frase e depois no país de quem a disse.',
      zones: [
        {
          emoji: '🇪🇸',
          label: 'Espanha',
          items: ['¿Vosotros queréis zumo?', 'Olvidé las gafas en el piso de Marta.'],
        },
        {
          emoji: '🇦🇷',
          label: 'Argentina',
          items: [
            'Vos sos más alta que yo.',
            'Dejé los anteojos en tu departamento. ¿Vos los ves?',
          ],
        },
        {
          emoji: '🇨🇺',
          label: 'Cuba',
          items: ['La guagua pasó sin parar.', 'En la guagua perdí un zapato y encontré novio.'],
        },
        {
          emoji: '🇨🇱',
          label: 'Chile',
          items: ['La guagua ya tiene un diente.', '¡Silencio, que la guagua se durmió!'],
        },
      ],
    }),
  ],
  questions: [
    {
      ask: 'Uma lanchonete inventada recebe gente de três países. Escreva em espanhol um cardápio de quatro linhas que todos entendam, com uma ajuda diferente em cada linha.',
      hint: 'A macaxeira frita poderia entrar assim: “Yuca frita: raíz blanca, en bastones”. Outras ajudas são um segundo nome, uma comparação ou um desenho.',
    },
    {
      ask: 'Que palavra daqui tem outro sentido em outro estado do Brasil, ou lá nem existe? Invente um engano de seis falas em que ninguém esteja errado.',
      hint: 'Se alguém marcasse encontro “no sinal”, o amigo poderia esperar o semáforo, a sirene da escola ou uma barrinha no celular. Deixe cada um agir antes de perceber.',
    },
    {
      ask: 'Yadira quer um cardápio só com as palavras do Peru. Wilmer quer mudá-lo a cada hóspede. Dê a cada um o seu melhor argumento e diga a quem você daria a caneta.',
      hint: 'Numa placa de hospital, a palavra do lugar ajuda quem mora ali, e o desenho ajuda quem chega. Pergunte quem perde alguma coisa em cada solução.',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          '¿Tenéis mesa para el sábado? Mi marido es de Buenos Aires; mi jefa, de Caracas; mi dentista, de San Juan, y el perro apareció en Cancún. En casa hablan todos a la vez. Por eso viajo sola. Quiero un plato como los de mi madre, y que me digáis «buen provecho».',
          table(
            ['País', 'Feijão'],
            ['Argentina', 'porotos'],
            ['España', 'alubias'],
            ['México', 'frijoles'],
            ['Puerto Rico', 'habichuelas'],
            ['Venezuela', 'caraotas'],
          ),
          source('Mensagem escrita para este livro.'),
        ],
        q: 'O prato do dia é feijão. Com que palavra a resposta serve melhor a essa hóspede?',
        right: ['alubias', '“Tenéis” e “digáis” são de “vosotros”: ela fala como na Espanha.'],
        wrong: [
          ['porotos', 'É a palavra do marido, e ele não vem.'],
          ['frijoles', 'De Cancún veio o cachorro, que come de tudo.'],
          ['habichuelas', 'Com essa você convidaria o dentista.'],
          ['caraotas', 'Assim diria a chefe, e não a mãe dela.'],
        ],
      },
      {
        q: 'No ônibus, um passageiro avisa: “A gente desce aqui, e aquela gente segue até o fim”. Em espanhol, o aviso começa com',
        right: ['Nosotros bajamos aquí', 'Esse “a gente” inclui quem fala.'],
        wrong: [
          [
            'La gente baja aquí',
            'Seriam as pessoas em geral, e quem fala poderia continuar sentado.',
          ],
          ['Ustedes bajan aquí', 'Ele mandaria os outros para a calçada.'],
          ['Ellos bajan aquí', 'Estes são “aquela gente”, e seguem viagem.'],
          ['Vosotros bajáis aquí', 'É “vocês”, dito a amigos na Espanha.'],
        ],
      },
      {
        text: [
          'Me fui de Lima a Sevilla y escribí a casa, muy orgullosa: «Comparto piso con tres estudiantes». Mi tía Maruja reunió a la familia. En dos semanas llegó un [[colchón|colchão]]. Lo recibí llorando, de risa y un poco de verdad, y todavía duermo en él. Pero desde entonces, en mis cartas a Lima, vivo en un departamento.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Nas cartas, a sobrinha trocou uma palavra por outra para',
        right: ['evitar um engano', 'Em Lima, “piso” é o chão: a tia a imaginou dormindo nele.'],
        wrong: [
          ['recusar um presente', 'O colchão foi aceito, e está em uso.'],
          ['mostrar saudade', 'Ela chora um pouco, mas não é disso que a palavra cuida.'],
          ['parecer importante', 'Orgulhosa ela estava na primeira carta, com a outra palavra.'],
          ['esconder uma mudança', 'Ela continua no mesmo endereço.'],
        ],
      },
      {
        text: [
          'Soy de Puebla y vivo en Lima. Mi vecina cumplió ochenta años y me pidió una torta «grande, para todos». Trabajé desde las cinco. Le puse pollo, palta, cebolla y un poco de [[chile|pimenta]]. Ella la miró un rato largo. Después trajo las ochenta velas y dijo: «Bueno, Citlali. ¿Las ponemos entre el pollo y el pan?».',
          source('Relato escrito para este livro.'),
        ],
        q: 'A mesma palavra serviu a duas coisas. O que Citlali preparou?',
        right: ['um sanduíche', 'No México, “torta” é isso; em Lima, é o que leva velas.'],
        wrong: [
          ['um bolo', 'Era o que a vizinha esperava.'],
          ['uma salada', 'Os ingredientes serviriam, mas no fim aparece o pão.'],
          ['uma sopa', 'Nela, as velas teriam de saber nadar.'],
          ['um ensopado', 'O frango e a cebola enganam: falta a panela.'],
        ],
      },
      {
        text: [
          'Se alquila departamento, piso o como le diga su abuela. Tiene dos cuartos, una ventana al puerto y un sofá que parece una vaca. La vaca se queda. Delante de la casa cabe un auto, o sea, un coche, si es flaco. ¿Dudas? Pregunte por Ovidio en la panadería. No mando fotos: la casa sale fea, y es linda.',
          source('Anúncio escrito para este livro.'),
        ],
        q: 'Para ser entendido por leitores de vários países, Ovidio recorre a',
        right: ['sinônimos', 'Apartamento e carro aparecem com mais de um nome.'],
        wrong: [
          ['comparações', 'A vaca descreve o sofá, com a mesma graça em qualquer país.'],
          ['perguntas', 'A única do anúncio leva o leitor à padaria.'],
          ['imagens', 'Ele prefere não mandar nenhuma.'],
          ['exemplos', 'Nada ali é citado como amostra de um grupo.'],
        ],
      },
    ],
  },
});
