/*
 * Assembles the lesson on how Spanish connectors and reference words hold a text together, and
 * exports it as one topic value. The reading sets a short passage about regional cooking, then
 * explains connectors, reference and coherence by quoting phrases from it. The activities drill
 * those relations, the essays ask pupils to produce them, and the quiz tests them on new passages.
 * Because the explanations, several true-or-false statements and one essay cite the cooking
 * passage directly, its wording acts as shared state for the lesson. There is no logic of its own
 * here, just nested builder calls evaluated when the module loads.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { lab, sentence, trueOrFalse } from '../course.ts';
import { board, essay, game, mustHave } from './tasks.ts';

/**
 * Some Spanish here is incoherent on purpose and must stay so: the vegetarian who eats meat, Marta
 * who hates the sea, and the soup that is served, then cooked, then shopped for, which is what its
 * quiz question asks about. The cooking passage must end on its summing-up sentence, since the
 * reading calls the last sentence its global meaning. Each game item carries its own three options
 * with a zero-based answer, so Luego is 1 in the potato item. In the quiz, la cortó must fit one
 * gift alone; tarta is the only feminine singular among the five, and a second would make two
 * answers valid.
 */
export default topic({
  id: 't4',
  title: 'A costura do texto',
  skills: ['estrategias', 'gramatica', 'persuasao'],
  reading: [
    '“Valencia tiene arroz. Valencia tiene paella. Galicia tiene lluvia.” Dá para entender, mas parece uma pilha de retalhos. Veja os mesmos assuntos costurados num texto nosso:',
    callout(
      'Un país, muchas cocinas',
      'En Valencia se cultiva mucho arroz; [[por eso|por isso]], su plato más famoso es la paella. Esta ciudad tiene, [[además|além disso]], muchos [[naranjos|laranjeiras]]. En Galicia llueve mucho. [[Sin embargo|No entanto]], los turistas la visitan todo el año, [[porque|porque]] allí se come un [[pulpo|polvo]] excelente.',
      'En Andalucía, [[en cambio|por outro lado]], el verano es seco y se toma gazpacho, una sopa fría. [[Primero|Primeiro]] se lavan los tomates, [[luego|depois]] se trituran y, [[por último|por fim]], se sirven con aceite. [[En resumen|Em resumo]], cada región cocina con lo que tiene.',
    ),
    'A ligação entre as partes de um texto é a **coesão**. As palavras que ligam ideias são os **conectores**, e cada um anuncia uma relação.',
    table(
      ['Relação', 'Conectores'],
      ['**Adição**: soma', '[[y|e]], [[además|além disso]], [[también|também]]'],
      [
        '**Contraste**: opõe',
        '[[pero|mas]], [[sin embargo|no entanto]], [[aunque|embora]], [[en cambio|por outro lado]]',
      ],
      ['**Causa**: dá o motivo', '[[porque|porque]], [[ya que|já que]]'],
      ['**Consequência**: dá o resultado', '[[por eso|por isso]], [[así que|de modo que]]'],
      [
        '**Sequência**: põe em ordem',
        '[[primero|primeiro]], [[luego|depois]], [[por último|por fim]]',
      ],
      ['**Exemplo** e **resumo**', '[[por ejemplo|por exemplo]], [[en resumen|em resumo]]'],
    ),
    'Causa e consequência são o mesmo fato visto de dois lados: *No salí porque llovía* e *Llovía, por eso no salí*. Olhe sempre o que vem depois do conector: é o motivo ou o resultado?',
    heading('Dizer de novo sem repetir'),
    'A outra linha da costura é a **referência**: retomar o que já foi dito.',
    list(
      'Com um **pronome**: em *los turistas la visitan*, *la* é Galicia. [[lo|o]], [[la|a]], [[los|os]] e [[las|as]] concordam com a palavra que retomam. [[le|lhe]] é o nosso “lhe”.',
      'Com um **sinônimo** ou **nome mais geral**: Valencia vira *esta ciudad*.',
      'Com um **advérbio de lugar**: [[allí|ali]] evita outro “en Galicia”.',
      'Com um **pronome relativo**, que junta duas frases: *el plato que probé*, *la ciudad donde nací*.',
      'Com um **possessivo**: *su plato* é o prato de Valencia.',
    ),
    heading('Costurado, mas sem sentido'),
    '*Soy vegetariano, por eso como carne todos los días.* O conector está lá, e a frase não para em pé. Falta **coerência**: as ideias precisam combinar entre si e com o que sabemos do mundo.',
    'Um texto perde a coerência quando cai em **contradição**, quando **foge do tema** ou quando conta os fatos **fora de ordem**. Quando tudo combina, você consegue dizer numa frase o **sentido global** dele. No nosso, essa frase é a última.',
  ],
  activities: [
    lab(
      't4',
      sentence(
        'La paella lleva arroz y, además, lleva azafrán.',
        'A paella leva arroz e, além disso, leva açafrão.',
        'porém, demais, feijão',
        [
          'Adição',
          'además = além disso',
          'Soma uma informação. Demais se diz demasiado.',
          'Es barato y, además, rico.',
          'También lleva pollo.',
        ],
      ),
      sentence(
        'Llueve mucho; sin embargo, los turistas llegan.',
        'Chove muito; no entanto, os turistas chegam.',
        'sem, embargo, saem',
        [
          'Contraste',
          'sin embargo = no entanto',
          'Anuncia o contrário do que se esperava.',
          'Es caro; sin embargo, lo compro.',
          'Es tarde, pero voy.',
        ],
      ),
      sentence(
        'Tomamos sopa fría porque hace calor.',
        'Tomamos sopa fria porque faz calor.',
        'quente, embora, frio',
        [
          'Causa',
          'porque = porque',
          'Depois dele vem o motivo.',
          'Bebo porque tengo sed.',
          'Ya que estás aquí, come.',
        ],
      ),
      sentence(
        'Galicia tiene mar, por eso tiene buen pescado.',
        'A Galícia tem mar, por isso tem bom peixe.',
        'mas, pescador, rio',
        [
          'Consequência',
          'por eso = por isso',
          'Depois dele vem o resultado.',
          'Llovió, por eso hay barro.',
          'Es tarde, así que me voy.',
        ],
      ),
      sentence(
        'Primero lava los tomates y luego corta el pan.',
        'Primeiro lave os tomates e depois corte o pão.',
        'antes, nunca, pano',
        [
          'Sequência',
          'luego = depois',
          'Marca o passo seguinte.',
          'Luego añade la sal.',
          'Por último, sirve.',
        ],
      ),
      sentence(
        'Aunque está lejos, quiero conocer Sevilla.',
        'Embora fique longe, quero conhecer Sevilha.',
        'Porque, perto, deixar',
        [
          'Contraste',
          'aunque = embora',
          'Admite um obstáculo que não muda a decisão.',
          'Aunque llueve, salgo.',
          'Aunque es difícil, me gusta.',
        ],
      ),
      sentence(
        'Compré una naranja y la pelé.',
        'Comprei uma laranja e a descasquei.',
        'lá, o, vendi',
        [
          'Referência',
          'la = a',
          'O pronome retoma naranja e concorda com ela.',
          'El pan, lo compro yo.',
          'Las uvas, las lavo.',
        ],
      ),
      sentence(
        'Valencia es la ciudad donde compré naranjas.',
        'Valência é a cidade onde comprei laranjas.',
        'quando, comprou, limões',
        [
          'Relativo',
          'donde = onde',
          'Junta duas frases e retoma um lugar.',
          'la casa donde vivo',
          'el libro que leí',
        ],
      ),
    ),
    board(4, '🌍', {
      además: 'além disso',
      'sin embargo': 'no entanto',
      pero: 'mas',
      aunque: 'embora',
      'por eso': 'por isso',
      'ya que': 'já que',
      luego: 'depois',
      'por último': 'por fim',
    }),
    trueOrFalse('t4', 'Não.', [
      [
        'Uma frase que tem conector é, por isso, coerente.',
        false,
        'Ela pode estar bem ligada e se contradizer.',
      ],
      ['“Pero” e “sin embargo” marcam a mesma relação.', true, 'Os dois opõem ideias.'],
      [
        'Depois de “por eso” vem o motivo do que foi dito.',
        false,
        'Vem o resultado. O motivo segue *porque*.',
      ],
      ['No texto, “esta ciudad” retoma Valencia.', true, 'Um nome mais geral evita a repetição.'],
      [
        'Segundo o texto, a chuva afasta os turistas da Galícia.',
        false,
        '*Sin embargo* avisa que eles vão assim mesmo.',
      ],
      ['O texto opõe o clima da Andaluzia ao da Galícia.', true, 'Quem faz isso é *en cambio*.'],
    ]),
    game('conector', '🔌 Frase', {
      title: '🔌 Qual é o conector?',
      instruction: 'Descubra a relação entre as duas frases.',
      pause: 2200,
      items: [
        {
          text: 'Perdí el autobús. ___, llegué tarde.',
          options: ['Por eso', 'Sin embargo', 'Por ejemplo'],
          answer: 0,
          why: '*Por eso*, por isso: o atraso é a consequência.',
        },
        {
          text: 'El restaurante es muy caro. ___, siempre está lleno.',
          options: ['Por ejemplo', 'Sin embargo', 'Primero'],
          answer: 1,
          why: '*Sin embargo*, no entanto: há contraste com o esperado.',
        },
        {
          text: 'Madrid tiene grandes museos. ___, tiene parques preciosos.',
          options: ['Además', 'Por eso', 'En resumen'],
          answer: 0,
          why: '*Además*, além disso: é a adição de outra qualidade.',
        },
        {
          text: 'Primero pela las patatas. ___, córtalas.',
          options: ['En cambio', 'Luego', 'Por ejemplo'],
          answer: 1,
          why: '*Luego*, depois: a receita segue uma sequência.',
        },
        {
          text: 'El norte es húmedo. ___, el sur es seco.',
          options: ['En cambio', 'Por último', 'Por eso'],
          answer: 0,
          why: '*En cambio*, por outro lado: duas regiões em contraste.',
        },
      ],
    }),
  ],
  questions: [
    essay(
      'Coesão não é coerência',
      'Explique a diferença entre coesão e coerência. Invente uma frase que tenha a primeira e não tenha a segunda.',
      'Mínimo 5 linhas',
      'Pense numa camisa bem costurada, com três mangas.',
      [
        mustHave,
        'O que a coesão liga.',
        'O que a coerência exige.',
        'A sua frase.',
        'O motivo de ela não fazer sentido.',
      ],
    ),
    essay(
      'Uma frase, quatro rumos',
      'Continue “Hoy llueve…” de quatro maneiras, com “y”, “pero”, “porque” e “por eso”. Explique a relação criada em cada uma.',
      '4 frases com explicação',
      'O conector manda no que pode vir depois.',
      [
        'Pergunte a si mesmo:',
        'O que mais acontece hoje?',
        'O que farei apesar da chuva?',
        'Qual é o motivo dela?',
        'Qual é o resultado?',
      ],
    ),
    essay(
      'Uma receita em ordem',
      'Ensine em espanhol a preparar algo que se come na sua casa. Sublinhe os conectores.',
      'Texto com conectores sublinhados',
      'Liste os passos em português e numere-os.',
      [
        'Vocabulário útil:',
        '*primero, luego, por último*',
        '*lava, corta, pela*',
        '*mezcla* (misture), *añade* (acrescente)',
        '*cocina, sirve*',
      ],
    ),
    essay(
      'Chega de repetir',
      'Reescreva sem repetições e explique as trocas: “Cobija está en Bolivia. Cobija tiene tiendas. Mi tía visita Cobija. Mi tía compra ropa en Cobija”.',
      'Mínimo 4 linhas',
      'Deixe o nome da cidade só na primeira frase.',
      [
        'Recursos à mão:',
        'Um nome mais geral.',
        'Um pronome.',
        'Um advérbio de lugar.',
        'Um relativo.',
      ],
    ),
    essay(
      'A cozinha da minha região',
      '“Cada región cocina con lo que tiene.” Isso vale para o Acre? Defenda sua opinião usando conectores.',
      'Mínimo 6 linhas',
      'De onde vem o que estava no seu prato ontem?',
      [mustHave, 'Sua posição.', 'Um exemplo.', 'Uma causa.', 'Uma conclusão.'],
    ),
    essay(
      'Conserte a contradição',
      'Leia: “Marta odia el mar. Por eso, va a la playa todos los días”. Aponte o problema e proponha dois consertos.',
      'Mínimo 4 linhas',
      'Dá para mexer na ligação ou numa das ideias.',
      [
        mustHave,
        'O que não combina.',
        'Uma versão com outro conector.',
        'Uma versão com outro verbo.',
      ],
    ),
  ],
  quiz: {
    id: 'quizT4',
    label: 'Conectores',
    key: 'ACEBDBACED',
    questions: [
      {
        q: 'O guia quer somar uma segunda qualidade, sem ligação com a primeira: “El hotel está limpio. ___, queda cerca del centro”. Que conector usa?',
        right: ['Además', 'É o nosso “além disso”: uma vantagem se junta à outra.'],
        wrong: [
          ['Sin embargo', 'As duas qualidades não se opõem.'],
          ['Por eso', 'A limpeza não aproxima o hotel do centro.'],
          ['Por ejemplo', 'Ficar perto não é um caso de limpeza.'],
          ['En resumen', 'A segunda frase traz novidade, em vez de resumir.'],
        ],
      },
      {
        q: 'Em “Visitamos el museo y luego paseamos por el puerto”, que relação “luego” marca?',
        right: ['Sequência', '“Luego” é depois: põe os dois passeios em ordem.'],
        wrong: [
          ['Causa', 'Um motivo viria com “porque” ou “ya que”.'],
          ['Consequência', 'O passeio no porto não resulta da visita; para isso há “por eso”.'],
          ['Contraste', 'Os dois programas não se opõem.'],
          ['Exemplo', 'O porto não é um tipo de museu.'],
        ],
      },
      {
        q: 'Que pronome evita a repetição em “Compré un queso en el mercado y ___ guardé en la nevera”?',
        right: ['lo', 'Retoma “un queso”, masculino singular.'],
        wrong: [
          ['la', 'Pediria algo feminino, como “una naranja”.'],
          ['los', 'O queijo é um só.'],
          ['las', 'Serve para o feminino plural.'],
          ['le', 'Equivale a “lhe” e indica a quem se dá ou diz algo.'],
        ],
      },
      {
        q: 'Leia: “Estuve en Toledo en mayo. Allí probé el mazapán”. Que recurso retoma Toledo?',
        right: ['Um advérbio de lugar', '“Allí” vale por “en Toledo”.'],
        wrong: [
          ['Um nome mais geral', 'Seria algo como “esa ciudad”.'],
          ['Um pronome relativo', 'Com “donde”, as duas frases virariam uma.'],
          ['Um possessivo', 'Não aparece “su mazapán”.'],
          ['Um pronome pessoal', 'Não há “lo” nem “la” retomando a cidade.'],
        ],
      },
      {
        q: 'Complete mostrando o que resultou do problema: “Se acabó el gas, ___ hoy comemos ensalada”.',
        right: ['así que', 'Vale por “de modo que”: a salada resulta da falta de gás.'],
        wrong: [
          ['ya que', '“Já que” dá a causa, e a salada não fez o gás acabar.'],
          ['aunque', '“Embora” admite um obstáculo, e salada dispensa fogo.'],
          ['por ejemplo', 'A refeição não exemplifica o fim do gás.'],
          ['en cambio', 'A frase não compara dois lados.'],
        ],
      },
      {
        text: [
          'Ayer hice sopa con mi tía. Primero la servimos en los platos azules. Luego la cocinamos media hora y, por último, fuimos a comprar los tomates para hacerla. Mi tía dice que es la mejor sopa del barrio. Yo digo que le faltaba sal.',
          source('Redação de aluno, inventada para este livro.'),
        ],
        q: 'Que problema de coerência há nessa redação?',
        right: [
          'Os fatos estão fora de ordem',
          'Ninguém serve a sopa antes de comprar os tomates e cozinhar.',
        ],
        wrong: [
          [
            'As opiniões se contradizem',
            'Elas divergem, mas são de duas pessoas, e isso acontece em qualquer mesa.',
          ],
          ['O final foge do tema', 'O bairro e o sal ainda falam da mesma sopa.'],
          ['Um pronome está sem referência', '“La” retoma a sopa do começo ao fim.'],
          [
            'Faltam conectores entre as frases',
            'Há três: “primero”, “luego” e “por último”. O problema é o que eles ordenam.',
          ],
        ],
      },
      {
        text: [
          'Encarna llegó con unas naranjas, un queso, un melón, dos panes y una tarta. Los niños pelaron las naranjas. El abuelo olió el queso y pidió un cuchillo. «Los panes son para mañana, y el melón todavía está verde», dijo la tía. Después la cortó en ocho pedazos y llamó a todos.',
          source('Conto escrito para este livro.'),
        ],
        q: 'O que a tia cortou em oito pedaços?',
        right: [
          'A torta',
          '“La” é feminino singular, e dos cinco presentes só “una tarta” combina.',
        ],
        wrong: [
          ['O queijo', 'O avô já queria a faca, mas “queso” pediria “lo cortó”.'],
          ['O melão', 'É o último citado antes do corte. Só que “melón” é masculino.'],
          ['As laranjas', 'São femininas e estão no plural: “las cortó”.'],
          ['Os pães', 'O pronome seria “los”.'],
        ],
      },
      {
        text: [
          'El domingo, Lisardo cocinó porque su madre trabajaba. Tenía hambre, así que empezó temprano. Además, le gusta el silencio de la mañana. Le dolía la mano derecha; sin embargo, a las doce la sopa estaba en la mesa. Luego durmió la siesta.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que podia ter impedido Lisardo de cozinhar, e não impediu?',
        right: [
          'A dor na mão',
          '“Sin embargo” marca o contraste: doía, e mesmo assim a sopa saiu.',
        ],
        wrong: [
          ['O trabalho da mãe', 'Esse é o motivo de ele cozinhar, apresentado por “porque”.'],
          ['A fome', 'Com “así que”, ela tem um resultado: ele começou cedo.'],
          ['O silêncio da casa', '“Además” o soma às razões de começar cedo.'],
          ['O sono', 'A sesta veio depois de tudo, como diz “luego”.'],
        ],
      },
      {
        q: 'Em “Ayer, en el mercado, saludé a la vecina que vende queso”, o que a palavra “que” retoma?',
        right: ['Uma pessoa', 'O relativo fica no lugar de “la vecina”: é ela quem vende.'],
        wrong: [
          ['Um lugar', 'Para retomar o mercado, a frase usaria “donde”.'],
          ['Um momento', '“Ayer” só diz quando foi o encontro.'],
          ['Um produto', 'O queijo aparece depois, e só se retoma o que já foi dito.'],
          ['Uma ação', 'Não é o cumprimento que vende queijo.'],
        ],
      },
      {
        text: [
          'Antes, en este pueblo todos pescaban. Luego llegaron los turistas y, por eso, mi padre vendió las redes y abrió una cocina. Mi tío pinta barcos que ya no salen al mar. Mi hermana, que conoce todas las playas, ahora las enseña en inglés. En agosto seguimos celebrando la fiesta del pescador.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'Qual é o sentido global do texto?',
        right: [
          'O trabalho no lugar mudou',
          'O pai, o tio e a irmã são três casos da mesma mudança.',
        ],
        wrong: [
          [
            'A vida no lugar encareceu',
            'Costuma acontecer com o turismo, mas nenhum preço é citado.',
          ],
          [
            'A população do lugar cresceu',
            'Os turistas chegam e vão embora. Os moradores são os mesmos.',
          ],
          [
            'A tradição do lugar resistiu',
            'A festa continua, e é só a última frase. As outras falam do que mudou.',
          ],
          [
            'A comida do lugar melhorou',
            'O pai abriu uma cozinha, e não sabemos se ele cozinha bem.',
          ],
        ],
      },
    ],
  },
});
