/*
 * Builds one lesson on how English texts are organised, explained in Portuguese, and exports it as
 * a single topic value. The data flows one way: small builder calls turn literal text into reading
 * blocks, games, translation sentences, open tasks and a quiz, and topic receives them all in one
 * object. All of it is evaluated when the module loads, so the list of relations and the helper
 * that uses it have to stand above the export. Much of the content leans on other content: games,
 * verdicts and tasks reuse the labels, characters and examples that the reading introduces first,
 * so a change in one text can leave another pointing at nothing.
 */
import { callout, heading, picker, source, table, topic } from '#book/write.ts';
import {
  classify,
  concepts,
  lab,
  pairs,
  paragraph,
  sentence,
  statements,
  task,
  vocabulary,
} from './pieces.ts';

/**
 * The order matters beyond display. The helper below walks this list to write its verdicts, and
 * the connectives game receives the same list as its options, so position 1 means Contraste in
 * both. Keeping one shared list is what holds them in step. The const assertion keeps the exact
 * strings as types, so a misspelt relation in a call fails to compile. The table in the reading
 * repeats these six labels by hand, in the same order, and no type ties it to this list: rename a
 * label there too. Each label must also read well straight after “expressa” and “não”, with no
 * article.
 */
const relations = [
  'Adição',
  'Contraste',
  'Causa/Efeito',
  'Exemplo',
  'Sequência',
  'Conclusão',
] as const;

/** Its verdict names the relation, and after a miss also the one that she took it for. */
const connective = (word: string, relation: (typeof relations)[number], tip: string) => {
  // Writes one verdict for each option the reader could choose, in the order of the list, rather
  // than one for the word. For “but”, whose relation is Contraste, index 0 gives “but” expressa
  // Contraste, não Adição. Como em “small but strong”. Index 1 is the right choice, so miss is
  // empty and the text goes straight from Contraste to the full stop. The full stop after the
  // relation is added here, while the tip is appended as it is, so a tip has to be a complete
  // sentence with its own final punctuation.
  const whys = relations.map((chosen) => {
    const miss = chosen === relation ? '' : `, não ${chosen}`;
    return `“${word}” expressa ${relation}${miss}. ${tip}`;
  });
  // The const assertion makes this a fixed tuple of word, relation and verdicts. Without it
  // TypeScript would infer a plain array mixing strings and string arrays, and the meaning of each
  // position would be lost to the type checker. The relation goes along as its label, not as an
  // index, while the verdicts depend on position, so reordering the relations is harmless only as
  // long as the game's options come from that same list.
  return [word, relation, whys] as const;
};

/**
 * The four sheets appear out of order on purpose, as third, fourth, first, second; the reading
 * gives the solution, and later passages count sheets in the solved order, so moving one means
 * rereading those too. The 2 passed to the builders matches the id t2. In the paragraph games the
 * sentences stand in their correct order, main idea first. In the lab, the four loose words after
 * each translation must not occur in it. Each quiz question has one right answer and four wrong
 * ones, each paired with its reason, and exactly one option may fit the passage.
 */
export default topic({
  id: 't2',
  title: 'A organização do texto',
  skills: ['leitura'],
  reading: [
    'Dona Nonata ligou o ventilador, e a carta da Nigéria decolou. Quatro folhas, nenhuma numerada. Uma foi parar no pé do Jucimar, uma no filtro de água e duas juntas atrás do cofre.',
    '— Essa se perdeu — disse ela.',
    '— Só saiu da ordem — disse Kauane. — As folhas sabem onde moram.',

    heading('Quatro folhas no chão'),
    callout(
      'Folha do cofre',
      'Last month she stayed with us in Lagos. For three nights she was [[awake|acordada]], because of the buses. So my sister Kemi went to the village and recorded the goats. Now Grandma sleeps like a baby.',
    ),
    callout(
      'Folha do filtro',
      'In short, everybody needs a little noise from home. What is yours? Your friend, Tunde',
    ),
    callout(
      'Folha do Jucimar',
      'Dear friend in Brazil, Lagos is never quiet. For example, the yellow buses start work at four in the morning. In addition, every shop has its own radio. So people here learn to sleep with one ear.',
    ),
    callout(
      'A outra folha do cofre',
      'My grandmother’s [[village|povoado]] is different. There, the [[goats|cabras]] are the only traffic. However, she plays the radio all day. She says that silence is too loud.',
    ),
    source('Carta escrita para este livro.'),
    'Pegue um lápis e numere as folhas antes de continuar. Duas se entregam pela primeira palavra.',
    '*Dear friend* abre uma carta, e *In short*, em resumo, fecha. Falta o meio. A folha das cabras gravadas diz *she*, e ninguém sabe quem é *she* antes de conhecer a avó. Então a ordem é: o pé do Jucimar, o povoado da avó, as cabras gravadas, o filtro.',

    heading('Um parágrafo por dentro'),
    'Volte à folha do Jucimar. *Lagos is never quiet* é a **frase principal** (*topic sentence*). Ela diz a ideia, e as outras trabalham para ela. Os ônibus e os rádios são as **frases de apoio** (*supporting sentences*): provam, com casos. *So people here learn…* é a **conclusão** (*concluding sentence*).',
    'Em inglês, a frase principal costuma abrir o parágrafo. Nem sempre: às vezes o autor mostra os casos e só no fim diz a que vieram. Quando ela abre, há um atalho. Leia só a primeira frase de cada parágrafo, e a carta inteira aparece em miniatura.',

    heading('As placas do caminho'),
    'Os **conectivos** (*connectives*) avisam o que vem. Se você entende a placa, já espera a curva.',
    table(
      ['O que anunciam', 'Conectivos'],
      ['Adição', '[[also|também]], [[in addition|além disso]]'],
      ['Contraste', '[[but|mas]], [[however|no entanto]]'],
      ['Causa/Efeito', '[[because|porque]], [[as a result|como resultado]]'],
      ['Exemplo', '[[for example|por exemplo]], [[such as|como, tal como]]'],
      ['Sequência', '[[first|primeiro]], [[then|depois, então]]'],
      ['Conclusão', '[[in short|em resumo]], [[in conclusion|em conclusão]]'],
    ),
    'Alguns são os mesmos em roupa de festa. *Besides* e *moreover* querem dizer “além disso”, e o segundo quase só sai em texto formal. *So* vira *therefore*.',

    heading('O desenho do texto inteiro'),
    'Cada folha de Tunde tem um trabalho. A primeira explica como é Lagos, a segunda compara a cidade com o povoado, e a terceira resolve um problema. São três dos cinco desenhos mais comuns:',
    picker('t2-desenhos', {
      title: '🗺️ O que este texto está fazendo?',
      instruction: 'Toque em cada desenho. As placas dele estão embaixo.',
      items: [
        {
          title: 'Explica',
          heading: 'Explica uma coisa (expository)',
          text: [
            '*A talking drum can copy a voice. For example, my uncle’s drum says “good morning”.*',
            'Diz o que é e como é, sem tomar partido. Placas: *for example, such as, also*.',
          ],
        },
        {
          title: 'Compara',
          heading: 'Compara duas coisas (compare and contrast)',
          text: [
            '*Both buses are yellow. Unlike the old one, the new bus has doors.*',
            'Põe lado a lado o que é igual e o que não é. Placas: [[both|os dois, as duas]], [[unlike|ao contrário de]], *however*.',
          ],
        },
        {
          title: 'Resolve',
          heading: 'Traz um problema e a solução (problem and solution)',
          text: [
            '*The drum was too loud. As a result, nobody slept. Now it lives in the garden.*',
            'Primeiro o que vai mal, depois o conserto. Placas: *because, as a result, so*.',
          ],
        },
        {
          title: 'Conta',
          heading: 'Conta uma história (narrative)',
          text: [
            '*First, the bus stopped. Then the driver took out a drum. Finally, everybody sang.*',
            'Uma ação puxa a outra. Placas: *first, then*, [[finally|por fim]].',
          ],
        },
        {
          title: 'Defende',
          heading: 'Defende uma opinião (argumentative)',
          text: [
            '*I think every street needs a drum, because a phone never wakes the neighbors.*',
            'Quer que você concorde, e dá motivos. Placas: [[I think|eu acho]], *because, therefore*.',
          ],
        },
      ],
    }),
    'E quase todo texto formal anda em três passos: introdução, desenvolvimento, conclusão.',
    callout(
      'Costurado, e sem sentido',
      'Kauane inventou um parágrafo: *I love tea. However, the moon is round. Therefore, my shoes are new.* Os conectivos estão lá, e a gramática não tem defeito. É a **coesão** (*cohesion*). Só que as ideias não se conhecem. Falta **coerência** (*coherence*).',
    ),
    callout(
      'A carta azul',
      'Seven years [[ago|atrás]], my boat left without me. Then it started to rain. However, one person in your town was kind.',
      'Soltou-se a primeira folha, e ela tem duas placas. *Then* soma um azar ao outro. *However* faz a curva: depois dele vem gente boa. Que gentileza foi essa? A folha acaba aí.',
    ),
    vocabulary(2, {
      noise: 'Barulho.',
      quiet: 'Silencioso, quieto.',
      traffic: 'Trânsito. Com drogas, também é tráfico.',
      village: 'Povoado.',
      goat: 'Cabra.',
      awake: 'Acordado.',
      'to record': 'Gravar um som.',
      'to start': 'Começar.',
      kind: 'Gentil. Noutra frase, é “tipo”: a kind of tea.',
    }),
  ],

  parts: [
    {
      title: '🎮 Jogos',
      reading: [
        paragraph(
          't2-floresta',
          '🧵 Um parágrafo sobre a floresta',
          'The Amazon rainforest is full of life.',
          'For example, a single tree can be home to hundreds of insects.',
          'In addition, scientists still find new animals there.',
          'As a result, every tree that falls takes a small city with it.',
        ),
        paragraph(
          't2-ingles',
          '🧵 Um parágrafo sobre o inglês',
          'English connects people who speak different languages at home.',
          'For example, a pilot from Japan can use it to land in Brazil.',
          'It also helps doctors in Kenya and Peru to read the same page.',
          'In short, it belongs to everybody who uses it.',
        ),
        classify(
          't2-conectivos',
          {
            title: '🪧 O que a placa anuncia?',
            instruction: 'A qual categoria pertence esse conectivo?',
            cup: 9,
            item: 'Conectivo',
            options: relations,
            words: {
              right: '✅ Correto! {why}',
              wrong: '❌ Errado. {why}',
              end: 'Fim! Você acertou {correct} de {total}',
            },
          },
          connective('also', 'Adição', 'Como em “big, and also cheap”.'),
          connective('in addition', 'Adição', 'Soma mais uma razão.'),
          connective('but', 'Contraste', 'Como em “small but strong”.'),
          connective('however', 'Contraste', 'É o “but” de terno.'),
          connective('because', 'Causa/Efeito', 'Depois dele vem o motivo.'),
          connective('as a result', 'Causa/Efeito', 'Depois dele vem o resultado.'),
          connective('for example', 'Exemplo', 'Desce da ideia geral para um caso.'),
          connective('such as', 'Exemplo', 'Abre uma amostra, e não a lista.'),
          connective('first', 'Sequência', 'Abre a fila das ações.'),
          connective('then', 'Sequência', 'Traz a ação seguinte.'),
          connective('in conclusion', 'Conclusão', 'Avisa que o texto vai fechar.'),
          connective('in short', 'Conclusão', '“Short” é curto: tudo em poucas palavras.'),
        ),
        concepts(2, '🧠 O que faz cada conectivo?', {
          also: 'soma mais um',
          however: 'muda o rumo',
          because: 'dá o motivo',
          'for example': 'mostra um caso',
          then: 'traz o passo seguinte',
          while: 'ao mesmo tempo',
        }),
        pairs(2, {
          besides: 'além disso (na conversa)',
          moreover: 'além disso (formal)',
          however: 'no entanto',
          therefore: 'portanto',
          although: 'embora',
          finally: 'por fim',
          'topic sentence': 'frase principal',
          paragraph: 'parágrafo',
        }),
        statements(2, {
          true: [
            [
              '“However” avisa que o texto vai mudar de rumo.',
              'Quer dizer “no entanto”: “The car is old. However, it runs well.”',
            ],
            [
              'Textos formais costumam ter introdução, desenvolvimento e conclusão.',
              'Em inglês: introduction, body, conclusion. “Body” é corpo, o do texto também.',
            ],
          ],
          false: [
            [
              'A frase principal de um parágrafo em inglês costuma ser a última.',
              'Ela costuma abrir o parágrafo. No fim aparece às vezes, como surpresa.',
            ],
            [
              'Coesão e coerência são dois nomes para a mesma coisa.',
              'A coesão liga as frases, e a coerência faz as ideias combinarem. A lua e os sapatos da Kauane só tinham a primeira.',
            ],
            [
              '“As a result” anuncia a causa do que já foi dito.',
              'Ele anuncia o resultado. A causa vem com “because”.',
            ],
          ],
        }),
      ],
    },
  ],

  activities: [
    lab(
      2,
      sentence(
        'Most paragraphs begin with the topic sentence.',
        'A maior parte dos parágrafos começa com a frase principal.',
        ['termina', 'menor', 'texto', 'sem'],
        [
          'most',
          'most = a maior parte',
          'Antes de um substantivo, “most” não leva artigo: “most people”, a maior parte das pessoas.',
          'Most buses are yellow.',
          'Most days are sunny.',
        ],
      ),
      sentence(
        'The word “however” shows contrast between two ideas.',
        'A palavra however mostra contraste entre duas ideias.',
        ['soma', 'exemplo', 'três', 'esconde'],
        [
          'however',
          'however = no entanto',
          'Costuma abrir a frase, com uma vírgula depois.',
          'It is late. However, I am awake.',
          'The room is small. However, it is clean.',
        ],
      ),
      sentence(
        'Therefore, we must protect the rainforest and its rivers.',
        'Portanto, devemos proteger a floresta e seus rios.',
        ['porém', 'queimar', 'nossas', 'árvore'],
        [
          'therefore',
          'therefore = portanto',
          '“Rainforest” junta chuva e floresta: a floresta tropical. “Its” é “dela”.',
          'It is Sunday. Therefore, the bank is closed.',
          'The rain is back.',
        ],
      ),
      sentence(
        'In addition, the phone changed the way we write letters.',
        'Além disso, o telefone mudou nosso jeito de escrever cartas.',
        ['mas', 'perdeu', 'ler', 'nossa'],
        [
          'in addition',
          'in addition = além disso',
          'Soma um fato a outro. “Way” é caminho e também jeito: “the way we write”, nosso jeito de escrever.',
          'In addition, it is free.',
          'I like the way you sing.',
        ],
      ),
      sentence(
        'A text has an introduction, a body and a conclusion.',
        'Um texto tem uma introdução, um desenvolvimento e uma conclusão.',
        ['perde', 'título', 'duas', 'nem'],
        [
          'body',
          'body = corpo',
          'O “corpo” do texto é o desenvolvimento. Antes de som de vogal, “a” vira “an”: an introduction.',
          'An orange, a big orange.',
          'A letter has a body too.',
        ],
      ),
    ),
  ],

  questions: [
    task(
      'A frase que falta',
      '“___ For example, the baker sings to the bread. In addition, the barber tells the same joke every morning. So I always take the long way home.” Escreva em inglês a frase principal.',
      'O que o padeiro e o barbeiro têm em comum? Diga isso da rua deles, numa frase curta com “is” ou “has”.',
      '“___ For example, the clock is ten minutes late. Also, the door needs two people to open.” Os dois casos falam de coisas que funcionam mal, e a frase pode ser: “Our school is full of old things.”',
    ),
    task(
      'Ligado, mas sem sentido',
      '“I have a small boat. Because of that, Monday is a long word. In addition, my boat eats fish.” Explique o que está certo e o que está errado nesse parágrafo. Depois o conserte, mudando o menos possível.',
      'Separe duas perguntas. Os conectivos estão bem usados na frase? As ideias têm a ver umas com as outras?',
      '“My cat is lazy. Therefore, the bridge is new.” O “therefore” está no lugar, e a ponte não é resultado do gato. Basta trocar a segunda ideia: “Therefore, the mice are happy.”',
    ),
    task(
      'O texto pelos conectivos',
      'De três textos só sobraram os conectivos. A: first, then, after that, finally. B: both, unlike, on the other hand. C: because, as a result, therefore. O que cada texto fazia?',
      'Procure no conteúdo os trabalhos que um texto pode ter. “Both” é “os dois”, e “unlike” é “ao contrário de”. Invente um título em inglês para cada texto e veja se combina.',
      'Se só restassem “I think”, “in my opinion” e “that is why”, eu diria que alguém defendia uma ideia. Um título possível: “Why Dogs Should Ride the Bus”.',
    ),
    task(
      'Uma palavra, duas cidades',
      '“Bayo is from Lagos. ___, he speaks very softly.” Complete uma vez com “However” e outra com “As a result”. O que cada versão faz pensar de Lagos?',
      'Com “however”, falar baixo é uma surpresa. Com “as a result”, é uma consequência. Surpresa ou consequência de quê?',
      '“It was Sunday. However, the shop was closed”: quem escreve esperava a loja aberta no domingo. “It was Sunday. As a result, the shop was closed”: ali o comércio descansa. O fato é o mesmo, e a cidade mudou.',
    ),
    task(
      'A carta em miniatura',
      'Copie só a primeira frase de cada folha de Tunde, na ordem certa. Alguém que leia apenas isso entende a carta? O que fica de fora?',
      'Leia a miniatura em voz alta a alguém e peça que conte a história. Repare onde a pessoa faz uma pergunta.',
      'Numa notícia sobre uma feira, as primeiras frases eram “The market opens again”, “The roof is new” e “The fish is still late”. Sabe-se o que aconteceu. Não se sabe o que houve com o telhado antigo.',
    ),
    task(
      'Uma postagem também tem corpo',
      '“My bike is back!!! 🚲 Someone left it at my door, with a new bell. Whoever you are: thank you. Tell me your favorite cake 👇” Onde estão a ideia principal, o apoio e o fechamento dessa postagem inventada?',
      'Emoji e exclamações não mudam o esqueleto. Pergunte a cada frase: você dá a notícia, prova a notícia ou chama o leitor?',
      '“Rain again ☔ Three shoes wet, one missing. Send boats.” A primeira frase dá o assunto, a segunda traz os casos, e a terceira fecha com um pedido de brincadeira.',
    ),
    task(
      'Quem fica por último',
      '“The room is small, but the window shows the whole river.” Troque as duas partes de lugar, mantendo o “but”. Qual versão o dono do quarto escreveria? E qual escreveria um hóspede zangado?',
      'Leia cada frase e feche os olhos. O que ficou na cabeça? Costuma ser o que vem depois do “but”.',
      '“Folake is late, but she brings cake” perdoa Folake. “Folake brings cake, but she is late” ainda olha para o relógio. São os mesmos fatos.',
    ),
  ],

  quiz: {
    id: 'quizT2Container',
    questions: [
      {
        text: [
          '______. At four, the baker opens his window, and the smell of bread walks in. At half past four, the first yellow bus calls its passengers by name. By five, Kemi’s radio is reading the news to the goats.',
          source('Parágrafo escrito para este livro.'),
        ],
        q: 'Falta a frase principal, que abre o parágrafo. Qual é?',
        right: [
          'My street wakes up very early',
          'Quatro, quatro e meia, cinco: o que une pão, ônibus e rádio é a hora.',
        ],
        wrong: [
          [
            'My street smells of fresh bread',
            'O cheiro é do padeiro. O ônibus e o rádio ficariam sem casa.',
          ],
          ['My neighbors love their radios', 'Só Kemi tem um rádio ali, e ele chega no fim.'],
          ['My city has too many buses', 'Aparece um ônibus só, e ninguém se queixa dele.'],
          ['My family keeps a few goats', 'As cabras ouvem as notícias. São um detalhe engraçado.'],
        ],
      },
      {
        text: [
          'At Bayo’s restaurant the soup arrives late, the fan is broken, and the waiter is also the singer. He knows two songs. ______, the same people come back every night, and they bring their cousins.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Que conectivo completa melhor o texto?',
        right: [
          'However',
          'Sopa atrasada e duas músicas deveriam espantar a freguesia. Ela volta: é um contraste.',
        ],
        wrong: [
          ['For example', 'A volta dos fregueses não é um caso de serviço ruim.'],
          ['As a result', 'Diria que as pessoas voltam por causa do ventilador quebrado.'],
          ['In addition', 'Somaria mais um defeito. Fregueses fiéis não são defeito.'],
          ['In short', 'Resumiria o que veio antes, e aqui há um fato novo.'],
        ],
      },
      {
        text: [
          'A *danfo* is a small yellow bus with black stripes. It takes passengers across Lagos all day. A conductor hangs from the door, shouts the stops and collects the money. Many owners paint a sentence on the back: a joke, a [[prayer|oração]], some advice. No two buses say the same thing in the same way.',
          source('Texto escrito para este livro.'),
        ],
        q: 'O texto está organizado para',
        right: [
          'explicar o que é uma coisa',
          'Diz o que é um danfo, como funciona e que cara tem, sem tomar partido.',
        ],
        wrong: [
          [
            'contar o que houve num dia',
            '“All day” é o dia a dia. Nenhum fato acontece uma única vez.',
          ],
          [
            'comparar dois tipos de ônibus',
            'A última frase põe os ônibus lado a lado, mas todos são danfos.',
          ],
          [
            'defender uma opinião sobre algo',
            'O autor parece gostar deles. Não pede, porém, que você concorde.',
          ],
          [
            'resolver um problema de trânsito',
            'Lagos é grande e movimentada. O texto não trata disso como problema.',
          ],
        ],
      },
      {
        text: [
          '“Our school garden feeds more than just the students.”',
          source('Frase principal de um parágrafo escrito para este livro.'),
        ],
        q: 'Qual destas frases sustenta essa ideia?',
        right: [
          'The neighbors take home a bag on Fridays.',
          'Os vizinhos levam uma sacola: eis as outras pessoas que a horta alimenta.',
        ],
        wrong: [
          [
            'The students water it before their first class.',
            'Fala de quem rega. A frase principal fala de quem come.',
          ],
          [
            'The garden is behind the old school kitchen.',
            'Diz onde fica. Perto da cozinha, mas sem alimentar mais ninguém.',
          ],
          [
            'The tomatoes need sun, water and patience.',
            'Ensina a cuidar dos tomates. Não diz quem os recebe.',
          ],
          [
            'The students eat salad from it every day.',
            'Esses a frase principal já contou. Ela promete outras pessoas.',
          ],
        ],
      },
      {
        text: [
          'My uncle is ______. For example, his chair is an old car seat, and his shop is a big beach umbrella. When the sun is hot, he sells shade and cold water. When it rains, he turns the sign around. The other side says: “Umbrellas”.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Pelo caso que vem depois de “for example”, o tio é',
        right: [
          'inventivo',
          'Um banco de carro vira cadeira, e a mesma placa serve para sol e chuva.',
        ],
        wrong: [
          ['generoso', 'Ele vende sombra e água. Não dá.'],
          ['preguiçoso', 'Está sentado, é verdade, e trabalha com qualquer tempo.'],
          ['desconfiado', 'Ele não vigia ninguém: vira a placa e atende.'],
          ['distraído', 'Quem percebe cada mudança do céu anda bem atento.'],
        ],
      },
      {
        text: [
          'The bridge closes at nine.',
          'Our doctor lives on one side of the water, and most of us on the other.',
          'Last year, two babies were born in a fishing boat.',
          'One boat with a light costs less than the new fountain in the square.',
          source(
            'As primeiras frases dos quatro parágrafos de uma carta inventada para este livro.',
          ),
        ],
        q: 'Só por essas primeiras frases, a carta inteira deve tratar',
        right: [
          'da travessia durante a noite',
          'A ponte fecha, o médico está do outro lado, e um barco com luz resolveria.',
        ],
        wrong: [
          ['da falta de médicos na cidade', 'Médico há. O difícil é chegar a ele depois das nove.'],
          ['do aumento dos nascimentos', 'Os dois bebês mostram o perigo de não poder atravessar.'],
          [
            'da iluminação de uma praça',
            'A praça ganhou uma fonte, que entra para comparar preços.',
          ],
          [
            'dos riscos da pesca de noite',
            'O barco era de pesca, e naquela noite fez outro serviço.',
          ],
        ],
      },
      {
        text: [
          'My two grandmothers are both small, and there the list ends. Mama Folake cooks with pepper; Mama Abeni, with patience. One says goodbye at the door, again and again, until the bus is gone. The other, unlike her, just says “Come back”, and returns to her radio.',
          source('Texto escrito para este livro.'),
        ],
        q: 'O que as duas avós têm em comum?',
        right: ['O tamanho', '“Both” junta as duas numa coisa só: são pequenas.'],
        wrong: [
          ['O tempero', 'Uma cozinha com pimenta, e a outra, com paciência.'],
          ['A despedida', 'Uma não acaba de se despedir. A outra diz duas palavras.'],
          ['A paciência', 'É o ingrediente de Mama Abeni.'],
          ['O gosto pelo rádio', 'O rádio é o da segunda. Da primeira não se sabe.'],
        ],
      },
      {
        text: [
          'Lagos is a large city. However, my sister’s bicycle is red. Therefore, bread is cheaper on Mondays.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Cada frase está correta, e os conectivos também. O que impede o trecho de fazer sentido é a falta de',
        right: [
          'um assunto comum',
          'Cidade, bicicleta e pão não se encontram. Nenhum conectivo cria uma relação que não existe.',
        ],
        wrong: [
          ['uma conclusão', 'Há uma, com “therefore”. Ela só não conclui nada do que veio antes.'],
          ['um contraste', '“However” anuncia um. Falta o que contrastar.'],
          ['uma ordem no tempo', 'Em qualquer ordem as três frases continuariam estranhas.'],
          ['uma pontuação correta', 'Pontos e vírgulas estão onde devem.'],
        ],
      },
      {
        text: [
          'The library bus stops in our street once a month. Little Kemi waits with last month’s book under her arm. The driver knows who likes dragons and who likes football. But the tires are old, and new ones are expensive. In short, a good thing is about to stop, so please bring one coin on Friday.',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'A última frase do cartaz serve para',
        right: [
          'chamar o leitor a agir',
          '“In short” resume o caso, e “please bring” diz o que cada um pode fazer.',
        ],
        wrong: [
          ['dar mais um exemplo', 'Os exemplos são Kemi e os dragões, no meio do cartaz.'],
          ['mudar para outro assunto', 'A moeda é para os pneus: o assunto continua no ônibus.'],
          ['explicar a causa do problema', 'A causa, os pneus caros, está na frase anterior.'],
          ['contar o fim da história', 'O fim ainda não aconteceu. Depende da sexta-feira.'],
        ],
      },
      {
        text: [
          'Tunde’s uncle arrives with his drum. The neighbor brings rice, and stays. Somebody’s baby sleeps on the coats. At midnight, the lights go out, and nobody leaves. A birthday in our house belongs to the street.',
          source('Parágrafo escrito para este livro.'),
        ],
        q: 'Nesse parágrafo, a frase principal não abre o texto. Qual é ela?',
        right: [
          'A birthday in our house belongs to the street.',
          'Primeiro vieram os casos: o tio, a vizinha, o bebê, a meia-noite. Ela os junta no fim.',
        ],
        wrong: [
          [
            'Tunde’s uncle arrives with his drum.',
            'É a primeira, e só conta um caso. O lugar não basta.',
          ],
          ['The neighbor brings rice, and stays.', 'Mais um convidado, e com panela.'],
          [
            'Somebody’s baby sleeps on the coats.',
            'Mostra que a casa está cheia. Cheia de quê, diz outra frase.',
          ],
          [
            'At midnight, the lights go out, and nobody leaves.',
            'É o último caso, e o mais forte. A ideia vem logo depois.',
          ],
        ],
      },
    ],
  },
});
