/*
 * Builds one self-contained lesson, written in Portuguese for learners of English, on how author,
 * audience, medium, moment and purpose shape a text. Everything is a single nested value assembled
 * when the module loads: the helper calls run innermost first, and their results become the
 * argument of `topic`, whose result is the default export. The reading introduces the ideas and
 * the invented market papers; the games, sentence drills, open tasks and quiz then reuse its
 * terms, characters and places. `element` is the only shared data, read by three quiz questions so
 * that their options keep identical wording.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';
import { game, lab, pairs, sentence, statements, task, vocabulary } from './pieces.ts';

/** What may differ between two texts: the same five options in a run of questions. */
const element = {
  author: 'Quem escreve',
  audience: 'Para quem se escreve',
  medium: 'Onde se publica',
  moment: 'Quando se escreve',
  purpose: 'Para que se escreve',
};

/**
 * Answers depend on the exact wording of their passages, so edit a passage together with its
 * explanations. Game items list the option that the explanation supports first; quiz questions
 * keep one `right` pair apart from four `wrong` ones. In the three questions built on `element`,
 * all five options appear once, and the two texts may differ in just one respect. The radio
 * warnings, for example, share announcer, station and goal, and 4:00 and 4:05 are too close to
 * matter, leaving `audience`; a gap of years would make `moment` correct too. Dates also
 * interlock: 1998 minus seven years gives the 1991 in the reading.
 */
export default topic({
  id: 't5',
  title: 'Contexto de produção',
  skills: ['generos', 'EM13LGG101'],
  reading: [
    'Em Kisumu, no Quênia, um rapaz entregava folhetos no ponto das vans. O papel era grosso, e o peixe da capa sorria como quem está de férias. As pessoas quiseram saber o preço, o dia e se havia onde estacionar.',
    'Quem tinha pago o papel, ninguém perguntou.',
    'Njeri levou um para casa. Naquela semana juntou mais dois papéis sobre o mesmo mercado e mandou os três a Rauane, em Porto Acre, com uma linha: *Same market?* Rauane já tinha se mudado. O envelope foi para a gaveta.',

    heading('Três papéis, um mercado'),
    callout(
      'A NEW HOME FOR YOUR FISH!',
      'Clean tables! Free parking! Cold drinks! The new Silver Basket Market is only minutes from the lake. Come on Saturday and take home a free bag of [[ice|gelo]].',
      '*Printed for Silver Basket, the [[owner|dona, proprietária]] of the market.*',
    ),
    callout(
      'The Lake Whistle, 12 May',
      '**New fish market opens on Saturday** · *By Achieng*',
      'The market has 120 tables and a lot of ice. It is three kilometers from the beach where the boats arrive. A table costs 200 shillings a day. In the old market, it costs 80. “The [[rent|aluguel]] pays for the ice,” says the company. The fishers want a bus.',
    ),
    callout(
      'To the Town Office',
      'Dear Sir or Madam, We are sixty-four fishers. Our fish leave the lake at six, and they cannot walk. So we walk for them, forty minutes, with [[baskets|cestos]] on our heads. Please send us a bus before the sun arrives. Yours faithfully, Otieno and the boats',
    ),
    source('Folheto, notícia e carta escritos para este livro.'),
    'Um mesmo caminho aparece nos três. Ache-o em cada um antes de olhar o desenho.',
    figure('05-caminho.svg', {
      alt: 'Três quadros com um lago à esquerda e um mercado à direita. No primeiro, leaflet, o mercado é enorme e encosta na água. No segundo, newspaper, uma seta entre os dois marca 3 km. No terceiro, letter, o mercado é minúsculo, e três pescadores andam para ele sob um sol grande, com cestos na cabeça.',
      caption: 'O lago e o mercado não saíram do lugar.',
    }),
    '*Only minutes from the lake* não é mentira. Quarenta minutos também são minutos.',

    heading('Cinco perguntas ao papel'),
    'O que cerca um texto quando ele nasce é o seu **contexto de produção**. Você já o procurou em português. Em inglês ele vale ainda mais: mora nos cantos da página e se lê com poucas palavras.',
    table(
      ['Pergunte', 'Procure'],
      ['[[Who?|Quem?]] O **autor**', 'depois de *by*, na assinatura, na letra miúda'],
      ['[[For whom?|Para quem?]] O **público-alvo**', 'depois de *Dear*, perto de *you* e *your*'],
      ['[[Where?|Onde?]] O **meio**', 'no nome do jornal, no envelope, na parede'],
      ['[[When?|Quando?]] O **momento**', 'na data, no carimbo'],
      ['[[Why?|Por quê?]] A **finalidade**', 'no verbo que fala com você: *come, take, send*'],
    ),
    'Cuidado com a data só em números. No Quênia, 12/5 é 12 de maio. Nos Estados Unidos, é 5 de dezembro.',

    heading('Em quem acreditar?'),
    'A empresa quer alugar mesas, e os pescadores querem um ônibus. Cada um tem um **interesse**. Interesse não é mentira: o gelo existe, a caminhada também. Ele escolhe o que entra no papel. O folheto esqueceu o aluguel, e a carta esqueceu o gelo.',
    'O jornal ouviu os dois. É um bom motivo para confiar nele, e não uma prova: jornal também erra. A confiança tem volume, como o rádio. Sobe com nome, data, fonte. Desce quando o texto esconde quem fala, ou tem pressa demais.',

    heading('A carta que saiu de casa'),
    'Em junho, a cidade pôs o ônibus. Mas alguém tinha fotografado a carta, sem a data e sem a assinatura, e ela continuou correndo de celular em celular: *They walk for forty minutes!* Ninguém mentiu, e já não era verdade. Virou **desinformação** (*misinformation*).',
    'O caminho de um texto depois de publicado é a sua **circulação**. É nele que os cantos da página costumam cair.',
    callout(
      'A carta azul',
      'Savitri, [[Ticket Office|bilheteria]], Georgetown Ferry',
      '9 March 1998',
      'Soltaram-se o fim da carta e o carimbo. Temos um nome, um lugar de trabalho e uma data. Junte-a ao *seven years ago* do tópico 2: aquela chuva caiu por volta de 1991. Quem escreveu, agora se sabe. Para quem, o papel ainda guarda.',
    ),
    vocabulary(5, {
      leaflet: 'Folheto.',
      owner: 'Dono, dona.',
      rent: 'Aluguel.',
      ice: 'Gelo.',
      basket: 'Cesto, cesta.',
      fisher: 'Pescador, pescadora.',
      free: 'De graça. De uma pessoa, é livre.',
      beach: 'Praia. Num lago também há.',
      'to print': 'Imprimir.',
    }),
  ],

  parts: [
    {
      title: '🎮 Jogos',
      reading: [
        game(
          't5-autores',
          {
            title: '🕵️ Quem está falando?',
            instruction: 'Quem produziu este texto?',
            cup: 5,
            item: 'Texto',
          },
          [
            '“BREAKING NEWS: The lake is 40 centimeters higher than last year, says the Heron Water Institute. Our reporter is on the beach.”',
            ['A journalist', 'A scientist', 'A boat company', 'A tourist'],
            'O instituto inventado mediu, e quem conta é o jornal: “our reporter”.',
          ],
          [
            '“Good morning, my stars! ✨ This little lamp changed my evenings. Use my code for 10% off. Link in my profile! #sponsored”',
            ['A paid influencer', 'A lamp factory', 'A close friend', 'A journalist'],
            '“Sponsored” quer dizer patrocinado: a voz é de amiga, e a lâmpada pagou a conversa.',
          ],
          [
            '“We measured 312 fish from four beaches. On average, fish from the north were 9% longer (p < 0.05).”',
            ['A researcher', 'A fisher', 'A fish seller', 'A cook'],
            'Quantos peixes, de onde, com que margem: quem pesquisa mostra como chegou ao número.',
          ],
          [
            '“The pen that teaches English! Number one in Kenya. Write today, speak tomorrow. Try it free for seven days.”',
            ['A company', 'An English teacher', 'A student', 'A public library'],
            '“Number one” sem dizer quem contou, e “try it free”: é um anúncio.',
          ],
          [
            '“Dear Minister, On behalf of eleven groups that protect the lake, we ask for a meeting about the plastic on our beaches.”',
            ['A citizens’ group', 'A government office', 'A plastic factory', 'A news agency'],
            '“On behalf of” é “em nome de”. Onze grupos falam por uma só carta.',
          ],
          [
            '“KISUMU, Monday. The new road will not cross the forest, the government said today, after letters from nine countries.”',
            ['A news agency', 'The government', 'A forest guide', 'An environmental group'],
            'O governo aparece como “the government said”: alguém de fora conta o que ele disse.',
          ],
        ),
        pairs(5, {
          author: 'autor',
          'target audience': 'público-alvo',
          platform: 'meio em que se publica',
          purpose: 'finalidade',
          source: 'fonte',
          reliable: 'confiável',
          circulation: 'por onde o texto passa',
          misinformation: 'desinformação',
        }),
        statements(5, {
          true: [
            [
              'O que uma empresa escreve sobre o próprio produto pede leitura crítica.',
              'Ela tem um interesse (interest). O texto pode ser verdadeiro, e vale perguntar o que ficou de fora.',
            ],
            [
              'Conhecer o contexto de produção ajuda a perceber uma notícia falsa em inglês.',
              'Sem “who”, sem “when” e com muita pressa, o volume da confiança desce.',
            ],
          ],
          false: [
            [
              'O contexto de produção é o autor e a data de um texto.',
              'Faltam o público (audience), o meio (platform), a finalidade (purpose) e a circulação.',
            ],
            [
              'O público-alvo não muda as palavras que o autor escolhe.',
              'Muda, e muito. “Mud” para uma criança pode ser “sediment” para uma geóloga.',
            ],
            [
              'Um mesmo aviso fica igual numa placa de estrada e numa carta.',
              'O meio aperta ou folga o texto. Na estrada, quem lê está passando a oitenta por hora.',
            ],
          ],
        }),
      ],
    },
  ],

  activities: [
    lab(
      5,
      sentence(
        'The author’s interest decides what stays out of the text.',
        'O interesse do autor decide o que fica fora do texto.',
        ['leitor', 'dentro', 'esconde', 'nunca'],
        [
          'out of',
          'out of = fora de',
          'O ’s mostra de quem é a coisa: “the author’s interest” é o interesse do autor.',
          'The cat is out of the box.',
          'Njeri’s letter is long.',
        ],
      ),
      sentence(
        'A text for children explains words that adults know.',
        'Um texto para crianças explica palavras que adultos conhecem.',
        ['esconde', 'livros', 'esquecem', 'velhos'],
        [
          'children',
          'children = crianças',
          'É o plural de “child”, e não leva s.',
          'One child, two children.',
          'The children know this song.',
        ],
      ),
      sentence(
        'A poster has little space, so every word works hard.',
        'Um cartaz tem pouco espaço, e por isso cada palavra trabalha muito.',
        ['descansa', 'frase', 'perde', 'mas'],
        [
          'hard',
          'to work hard = trabalhar muito',
          '“Hard” é duro, difícil. Depois de “work”, conta o esforço.',
          'The fishers work hard.',
          'This bread is hard.',
        ],
      ),
      sentence(
        'Misinformation travels fast when nobody asks where it comes from.',
        'A desinformação viaja depressa quando ninguém pergunta de onde ela vem.',
        ['devagar', 'todos', 'responde', 'vai'],
        [
          'from',
          'where it comes from = de onde vem',
          'Em português, “de” vai na frente. Em inglês, “from” espera no fim.',
          'Where are you from?',
          'Where does this smell come from?',
        ],
      ),
      sentence(
        'Before believing a text, ask who wrote it and who paid.',
        'Antes de acreditar num texto, pergunte quem o escreveu e quem pagou.',
        ['depois', 'leu', 'duvidar', 'quando'],
        [
          'wrote, paid',
          'wrote = escreveu; paid = pagou',
          'São os passados de “write” e “pay”. Muitos verbos comuns não fazem o passado com -ed.',
          'She wrote a letter.',
          'Who paid for the ice?',
        ],
      ),
    ),
  ],

  questions: [
    task(
      'Cinco perguntas a um cartaz',
      'No portão da escola: “LOST BAG. Blue, with one hole. Inside: my English homework and half a sandwich. Keep the sandwich. Wanjiru, Class 2B, Tuesday.” Diga quem escreveu, para quem, onde, quando e por quê. Por onde mais esse texto pode circular?',
      'Três respostas têm uma palavra em que pôr o dedo, e uma está antes das aspas. A do público você conclui: quem passa por ali?',
      'No mural do porto: “Two boat tickets. We can’t go: our baby arrived early! Call Otieno. Friday.” Escreveu Otieno, para quem quer viajar, numa sexta, para passar adiante as passagens. Vai circular de boca em boca, e a parte do bebê vai chegar primeiro.',
    ),
    task(
      'De graça para quem?',
      'Duas telas. A: “WORD FROG. Learn English for free! You will see six ads a day.” B: “TOWN LIBRARY. Free English class on Tuesdays. Paid for by the town.” Quem paga cada uma, e o que ganha com isso?',
      'Cubra a palavra “free” e leia de novo. Que outra palavra fala de dinheiro, ou de quem o recebe?',
      '“Free map of the lake! The red dots are our six restaurants.” Eu não paguei o mapa. Os restaurantes pagaram, e ganham fregueses que já sabem o caminho. O mapa pode estar certo mesmo assim.',
    ),
    task(
      'Dois números, um motor',
      'O fabricante: “Our boat engine uses half the fuel! Tested by our own team.” Uma revista de pesca: “We tested six engines. This one uses 10% less fuel.” Os dois testes são inventados. Com que número Otieno deve fazer as contas? O que ele ainda perguntaria?',
      'Imagine que Otieno compre o motor. Quem ganha com isso? Agora imagine que não compre. Quem perde?',
      'A padaria diz: “Our bread stays soft for a week.” A vizinha diz: “Two days.” A vizinha não vende pão, e eu conto com dois dias. Falta saber onde cada uma o guardou.',
    ),
    task(
      'A palavra que entrega o leitor',
      'A: “The lake gives us water, fish and a place to splash.” B: “The lake supports fishing, transport and the water supply of the region.” Para quem é cada frase? Que palavras mostram isso? Escreva em inglês uma terceira, para um turista.',
      'O que um turista quer fazer num lago? Experimente começar com “You can…”.',
      'Sobre um mercado de flores: “Flowers wake up early, like you!” fala com crianças. “Prices fall after noon” fala com quem compra. Para um fotógrafo, eu escreveria: “Come at six, when the light is soft.”',
    ),
    task(
      'Baixe o volume',
      '“URGENT! Experts say that green boats sink first. Tell everybody before this message disappears! Paint your boat today with Happy Blue.” Ache três motivos para desconfiar. Para cada um, escreva uma pergunta em inglês.',
      'As perguntas podem começar com Who, When, Why ou How many. Procure uma palavra que parece gente e não tem nome.',
      '“Everybody knows that square melons are sweeter. Last three boxes!” Um motivo: “everybody” não assina nada. Pergunta: “Who tasted them?” Outro: a pressa. Pergunta: “Why only three?”',
    ),
    task(
      'A notícia muda de casa',
      'O mercado abre no sábado, às seis da manhã, e um ônibus sai da praia. Escreva isso em inglês duas vezes: numa placa que se lê de dentro de um carro, e num bilhete para uma tia que adora detalhes.',
      'Na placa cabem umas cinco palavras. Quais não podem faltar? No bilhete, acrescente um cheiro, uma cor ou um conselho.',
      'Um jogo passou para domingo. Placa: “GAME: SUNDAY, 4 P.M.” Bilhete: “Dear Aunt Achieng, the game is on Sunday now, because a cow is asleep on the field. Bring your yellow hat.”',
    ),
    task(
      'O telhado que canta',
      '“KISUMU, 3 June. Our school has a new roof, and it sings when it rains. ‘We stop the class and listen,’ says Ms. Njeri, the teacher. The roof is a gift from Loud Metal, a local factory. By Odhiambo, The Lake Whistle.” Faça as cinco perguntas a essa notícia inventada. Até onde você confia nela?',
      'Separe quem escreveu, quem falou e quem deu o telhado. Algum deles ganha com a notícia? Como foi que você soube?',
      'Um jornal elogia o café novo da praça e avisa, no fim, que os dois têm o mesmo dono. O elogio pode ser justo. Como o jornal contou o que o prende, confio um pouco mais nele, e vou provar o café.',
    ),
  ],

  quiz: {
    id: 'quizT5Container',
    questions: [
      {
        text: [
          '**OLD PIER FALLS INTO THE LAKE**',
          'Nobody was hurt. One story on the beach says that a truck did it. Another says a [[hippo|hipopótamo]]. I arrived at nine, and the water was calm. Truck or hippo? Today this page can only print a question mark. Come back on Thursday. *Achieng*',
          source('Notícia inventada para este livro.'),
        ],
        q: 'Nessa notícia, a repórter ganha a confiança do leitor porque',
        right: [
          'admite o que ainda não sabe',
          'Ela podia escolher a versão mais divertida. Imprimiu um ponto de interrogação.',
        ],
        wrong: [
          ['presenciou o que está contando', 'Ela esteve lá, mas depois: a água já estava calma.'],
          [
            'diz de quem ouviu os fatos',
            '“One story says”: pode ter sido qualquer pessoa da praia.',
          ],
          [
            'deu a palavra aos dois lados',
            'Há duas versões, e nenhum lado. O caminhão e o hipopótamo não deram entrevista.',
          ],
          [
            'corrigiu um erro que cometeu',
            'Na quinta-feira ela talvez tenha o que corrigir. Hoje não afirmou nada.',
          ],
        ],
      },
      {
        text: [
          '**THE PEN THAT TEACHES ENGLISH**',
          'In March, our own team gave it to twenty students in Kisumu. Twenty others used a common pen. At the end, our students knew twice as many words! We can’t explain it. We can only sell it.',
          source('Anúncio inventado para este livro.'),
        ],
        q: 'O anúncio conta como foi o teste. Que informação ficou de fora?',
        right: [
          'Quanto tempo o teste durou',
          '“At the end”: no fim de uma hora ou de um ano? Sem isso, o dobro de palavras diz pouco.',
        ],
        wrong: [
          [
            'Quem fez o teste',
            '“Our own team”: a própria empresa. Pede cautela, mas foi informado.',
          ],
          ['Quantas pessoas participaram', 'Vinte com a caneta da empresa, e vinte com outra.'],
          ['Quando o teste começou', '“In March” dá o começo. O fim é que ninguém marcou.'],
          ['Com o que se comparou a caneta', 'Com uma comum: “a common pen”.'],
        ],
      },
      {
        text: [
          table(
            ['Paper', 'Written by', 'What it tells us'],
            ['Leaflet', 'the market company, this month', '“More fish than ever!”'],
            ['Diary', 'Odhiambo, a fisher, since 2014', 'his baskets of fish, night by night'],
            ['Notice', 'the town office, last year', 'when boats can leave'],
            ['Study', 'a university, one week in July', 'the size of 300 fish'],
            ['News story', 'a journalist, two days on a boat', 'how the fishers live'],
          ),
          source('Lista de papéis inventada para este livro.'),
        ],
        q: 'Njeri quer saber se hoje se pesca menos do que há oito anos. Onde ela deve procurar?',
        right: [
          'No diário',
          'É de um homem só, sem laboratório. Mas só ele contou os cestos durante todos esses anos.',
        ],
        wrong: [
          [
            'No folheto',
            '“More than ever” parece responder. Falta a conta, e quem fala aluga mesas.',
          ],
          ['No aviso', 'Diz quando se pode sair, e não o que se traz de volta.'],
          ['No estudo', 'É o mais cuidadoso dos cinco. Só que durou uma semana e mediu tamanhos.'],
          ['Na reportagem', 'Em dois dias se vê como é a vida no barco, e não como ela mudou.'],
        ],
      },
      {
        text: [
          '**Note 1.** Neighbors, our blue boat has three holes and a bad back. Who can help us on Saturday? There is tea. *Wanjiru*',
          '**Note 2.** Neighbors, our blue boat is looking for a new family. Strong wood, beautiful color, forty years of stories! *Wanjiru*',
          source('Bilhetes da mesma manhã, no mesmo mural. Escritos para este livro.'),
        ],
        q: 'O barco é um só. O que explica a diferença entre os dois bilhetes?',
        right: [
          element.purpose,
          'Um pede ajuda para o conserto, e os furos aparecem. O outro quer vender, e eles somem.',
        ],
        wrong: [
          [element.author, 'Wanjiru assina os dois, sem corar.'],
          [element.audience, 'Os dois chamam os vizinhos: “Neighbors”.'],
          [element.medium, 'Estão no mesmo mural, talvez lado a lado.'],
          [element.moment, 'São da mesma manhã. O barco não sarou nesse meio-tempo.'],
        ],
      },
      {
        text: [
          '**WHO TURNED OFF THE STARS?**',
          'Our grandparents knew every star over the lake. Today we know every street lamp. Teachers take their classes outside on Fridays, and whole towns sign letters for darker streets. But why wait? With a Star Box on the [[balcony|sacada]], nine hundred stars come home tonight, even when it rains.',
          source('Artigo sem assinatura, escrito para este livro.'),
        ],
        q: 'O artigo começa como uma lembrança do céu. O que ele quer do leitor?',
        right: [
          'Que compre um aparelho',
          'Avós, professores e cidades abriram caminho para a caixa que traz as estrelas para casa.',
        ],
        wrong: [
          [
            'Que se inscreva num curso',
            'As aulas ao ar livre são de outros, e ele não convida ninguém.',
          ],
          [
            'Que assine um pedido',
            'Cidades inteiras assinam cartas. “But why wait?” deixa isso para trás.',
          ],
          [
            'Que apague as lâmpadas',
            'Elas escondem o céu, mas o texto resolve o caso sem tocar nelas.',
          ],
          [
            'Que ouça os mais velhos',
            'Os avós conheciam as estrelas, e ficaram na primeira frase.',
          ],
        ],
      },
      {
        text: [
          '**On the office door, 2011.** Dear Mr. Odhiambo, I am very sorry, but I will be ten minutes late tomorrow. Yours sincerely, Achieng',
          '**On the office door, 2024.** Odhi, I’m late again. Coffee’s [[on me|por minha conta]]! Achieng',
          source('Bilhetes escritos para este livro.'),
        ],
        q: 'O segundo bilhete é bem menos formal. O que mudou de um para o outro?',
        right: [
          element.moment,
          'Passaram-se treze anos na mesma sala. O “Mr.” caiu em algum deles.',
        ],
        wrong: [
          [element.author, 'Achieng assina os dois.'],
          [
            element.audience,
            '“Mr. Odhiambo” e “Odhi” são a mesma pessoa, antes e depois de muito café.',
          ],
          [element.medium, 'A porta continua a mesma.'],
          [element.purpose, 'Nos dois ela avisa que vai se atrasar.'],
        ],
      },
      {
        text: [
          '**4:00 p.m.** The water is 80 centimeters higher than normal. Wind: 45 kilometers an hour, from the southwest. All boats stay in port until Tuesday.',
          '**4:05 p.m.** The lake is very full, and the wind is in a bad [[mood|humor]]. So all boats sleep at home until Tuesday. Yes, yours too, even if it is made of paper.',
          source('Avisos da mesma locutora, no mesmo rádio. Escritos para este livro.'),
        ],
        q: 'Os dois avisos saíram no dia em que o lago subiu. O que explica a diferença entre eles?',
        right: [
          element.audience,
          'Capitães precisam de números. Quem tem barco de papel precisa de um vento mal-humorado.',
        ],
        wrong: [
          [element.author, 'É a mesma locutora, com duas vozes.'],
          [element.medium, 'Os dois foram lidos no mesmo rádio.'],
          [element.moment, 'Cinco minutos não mudam um lago.'],
          [element.purpose, 'Nos dois, os barcos devem ficar em casa até terça-feira.'],
        ],
      },
      {
        text: [
          '**HOW TO KEEP YOUR FISH HAPPY**',
          'Buy it where you like. Walk home: the bus is too hot. Your fridge is fine, but slow. So take a bucket and cover the fish with ice. One bag for the road, two for the kitchen. In hot months, three. Tomatoes like ice too.',
          source('Folheto sem assinatura, escrito para este livro.'),
        ],
        q: 'Se todos seguirem esses conselhos, quem mais sai ganhando?',
        right: [
          'A fábrica de gelo',
          'Um saco no caminho, dois na cozinha, três no calor: o conselho muda, e o gelo fica.',
        ],
        wrong: [
          ['O vendedor de peixe', 'O assunto é peixe, mas tanto faz onde comprá-lo.'],
          ['A loja de geladeiras', 'Ninguém precisa trocar a sua: ela é lenta, e serve.'],
          ['O motorista do ônibus', 'Ele perde passageiros: “Walk home”.'],
          ['A feira de verduras', 'Os tomates entram no fim, e só para ganhar gelo também.'],
        ],
      },
      {
        text: [
          'To all families on Hill Road: the bridge is closed today! There is a very large cow on it, and she is not in a hurry. Please take the beach road. I am putting this on the office door too. *Odhiambo, Town Office*',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'A mensagem passou por muitos celulares até chegar a Wanjiru, que mora em Hill Road. Que pergunta ela ainda precisa fazer?',
        right: [
          'When did he write this?',
          '“Today” é o dia de quem escreveu. Na circulação, a data caiu, e a vaca pode estar em casa.',
        ],
        wrong: [
          ['Who wrote this?', 'Odhiambo assina, e diz onde trabalha.'],
          ['Who is this for?', 'Para as famílias de Hill Road, e a dela é uma.'],
          ['Where did he put this?', 'Também na porta do escritório. Ele mesmo conta.'],
          ['Why did he write this?', 'Para que as pessoas tomem o caminho da praia.'],
        ],
      },
      {
        text: [
          'Dear customers, Our fridge broke on Friday, and we lost your fish. It was a hot night, but a good fridge laughs at hot nights. We didn’t check ours: our mistake. You will all get your money back. The list is ready, the envelopes are ready, and the day will be a beautiful one. *Silver Basket Market*',
          source('Nota de uma empresa inventada para este livro.'),
        ],
        q: 'A nota reconhece o erro. Mesmo assim, ela protege a empresa ao',
        right: [
          'prometer sem dar prazo',
          'A lista e os envelopes estão prontos. O dia será lindo, e não se sabe qual é.',
        ],
        wrong: [
          ['mudar de assunto', 'Do começo ao fim se fala do peixe e do dinheiro.'],
          [
            'suavizar as palavras duras',
            '“We lost your fish”, “our mistake”: não há nada de macio nisso.',
          ],
          ['culpar outra pessoa', 'O calor quase leva a culpa, e a própria nota o absolve.'],
          ['esconder quem errou', '“We didn’t check ours”: o “nós” aparece com todas as letras.'],
        ],
      },
    ],
  },
});
