/*
 * Builds the review topic of an English course for Portuguese speakers as one nested literal, with
 * no state or logic of its own. The reading tells how a letter in six pieces is put back together,
 * then recaps eight earlier topics; games, sentence work, open tasks and a quiz follow. Helpers
 * from the two imports turn the strings into content blocks, and their results are passed straight
 * to `topic`, whose return value is the default export. Arguments are evaluated from top to
 * bottom, and array order carries the sequence of the lesson, so moving an entry changes what the
 * learner meets first.
 */
import {
  callout,
  figure,
  heading,
  list,
  order,
  savedResults,
  source,
  table,
  topic,
} from '#book/write.ts';
import { game, lab, pairs, sentence, statements, task } from './pieces.ts';

/**
 * Position carries meaning here. The `order` items stand in solved order, matching the callout
 * after them, which gives the solution away if moved earlier. Each `game` round lists its correct
 * option first, while quiz questions keep `right` apart from four `wrong` pairs, each an answer
 * plus its explanation. Numbers must agree across strings: the clock stopped 24 years ago, and the
 * distractors 8, 60, 95 and 140 are the other figures in that text. Figure words and table rows
 * share the order 1 to 8. Keep `{correct}` and `{total}` literal; these are plain quotes, so
 * JavaScript doesn't fill them.
 */
export default topic({
  id: 't9',
  title: 'Revisão do bimestre',
  skills: ['EM13LGG403'],
  reading: [
    'O último pedaço soltou-se sozinho, com um estalinho de casca de ovo, e o envelope azul ficou vazio.',
    'Kauane arrumou tudo no balcão: um cartão, que é o convite para o chá, e seis pedaços da mesma folha. Jucimar leu os seis na ordem em que tinham saído.',
    '— Essa mulher conversa aos pulos — disse dona Nonata, e vendeu um selo a um senhor.',

    heading('Seis pedaços, uma carta'),
    'Com quatro coisas que você já sabe, a folha volta a ser uma só:',
    list(
      'uma história costuma abrir com o **quando**;',
      '*it* precisa do dono por perto, um pouco antes;',
      'o inglês apresenta uma coisa com *a* e volta a ela com *the*. Por isso *a little window* vem antes de *the glass*;',
      'o **para quê** desta carta é agradecer, e Savitri o deixou para o fim, logo antes de assinar.',
    ),
    order('t9-carta', {
      title: '💌 Monte a carta azul',
      instruction: 'Toque nos pedaços na ordem da carta. Outro toque tira o número.',
      form: 'numbers',
      items: [
        'Seven years ago, my boat left without me…',
        'You lent me your umbrella for one hour…',
        'You gave it to me through a little window…',
        'You were behind the glass, with the stamps…',
        '…I just want to say thank you.',
        'Savitri, Ticket Office, Georgetown Ferry',
      ],
      words: {
        right: '✅ A carta está inteira. Agora leia em voz alta.',
        wrong: '❌ {correct} de {total} pedaços no lugar. Procure o dono de cada “it”.',
        open: 'Numere os seis pedaços antes de verificar.',
      },
    }),

    heading('Do outro lado do vidro'),
    'Jucimar foi pondo a carta em português, em voz alta. Uma chuva de 1991. Um guarda-chuva que passou por uma janelinha. Um vidro, uns selos. Aí ele parou.',
    'Em Porto Acre, selo se compra num lugar só. Kauane olhou para o vidro do balcão. Atrás dele, uma mão tinha parado no ar, com o carimbo.',
    '— *Are you still there?* — leu Kauane. — Ela pergunta se a senhora ainda está aí.',
    '— Estou — disse dona Nonata. — E a terceira vareta era torta.',
    'Isso a carta não contava.',
    callout(
      'A carta azul',
      'Seven years ago, my boat left without me. Then it started to rain. However, one person in your town was kind.',
      'You lent me your umbrella for one hour. Actually, I still have it.',
      'You gave it to me through a little window, and I never learned your name.',
      'You were behind the glass, with the stamps. Are you still there? I am older now, and so is the umbrella.',
      'I don’t want anything from you. I just want to say thank you.',
      'Savitri, Ticket Office, Georgetown Ferry',
      '9 March 1998',
    ),
    'Nenhum pedaço traz o nome dela. Bastou juntar as provas: a cidade, a janelinha, o vidro, os selos. Em 1998, dona Nonata carimbou o envelope, não entendeu o endereço e guardou na gaveta a própria carta. Para chegar, faltava um metro.',

    heading('A resposta'),
    'Ela ditou em português, e os dois escreveram em inglês. Só a primeira frase dona Nonata quis dizer sozinha. Ensaiou três vezes.',
    callout(
      'Dear Savitri,',
      'Yes, I am.',
      'I am not a girl now, but the glass is the same. Your letter slept in my [[drawer|gaveta]], one meter from my chair. I can’t read English, so two friends read it to me. They say that they didn’t cry. The paper, they say, was already wet.',
      'You don’t have to thank me. It was only rain. But I would like that tea.',
      'Nonata',
      'P.S. One [[rib|vareta]] of the umbrella is [[bent|torta]]: the third. Now you know that it is really me.',
    ),
    source('Cartas escritas para este livro.'),

    heading('Oito gomos'),
    figure('09-guarda-chuva.svg', {
      alt: 'Guarda-chuva verde aberto, visto de cima, na chuva. Cada um dos oito gomos tem um número e uma palavra: 1 scan, 2 however, 3 parents, 4 genre, 5 who?, 6 please, 7 them, 8 are. A terceira vareta é torta.',
      caption: 'Um gomo para cada tópico. O que cada palavra lembra a você?',
    }),
    'Responda antes de descer os olhos. Depois confira:',
    table(
      ['O que fica', 'Em inglês'],
      ['**1.** Leia com uma pergunta na cabeça', '*The last boat leaves at 5:20.*'],
      ['**2.** Siga as placas', '*The soup was cold. However, I ate two bowls.*'],
      ['**3.** Teste quem parece parente', '*His parents pretend to like jazz.*'],
      ['**4.** Reconheça o texto pelo jeito', '*Once upon a time… Buy now! Dear Sir or Madam,*'],
      ['**5.** Pergunte quem fala', '*“Rain is good for you,” says the umbrella factory.*'],
      ['**6.** Ouça o tom', '*Could you pass the salt, please?*'],
      ['**7.** Siga a seta', '*Someone forgot their shoes, and the dog took them.*'],
      ['**8.** Dê um verbo a cada sujeito', '*I am late, the bus is full, and you are wet.*'],
    ),

    heading('O que você já salvou'),
    savedResults('panel', ['✉️', '🐐', '🚪', '💨', '🐟', '🎲', '⛵', '📝']),
  ],

  parts: [
    {
      title: '🎮 Jogos',
      reading: [
        game(
          't9-topicos',
          {
            title: '🗄️ Em que gaveta isso mora?',
            instruction: 'A qual tópico/conceito isso pertence?',
            cup: [
              [87, '🏆'],
              [62, '💪'],
              [0, '📚'],
            ],
            item: 'Papel',
          },
          [
            'Achar o preço numa página cheia, sem ler o resto.',
            [
              'T1 — Scanning',
              'T1 — Skimming',
              'T1 — Prediction',
              'T2 — Topic sentence',
              'T4 — Infographic',
            ],
            'Scanning (T1) caça um dado. O skimming passaria pela página inteira, atrás da ideia geral.',
          ],
          [
            '“Members shall not feed the President’s parrot.” Que linguagem é essa?',
            [
              'T6 — Very Formal',
              'T6 — Neutral',
              'T6 — Informal',
              'T6 — Very Informal',
              'T3 — Cognato verdadeiro',
            ],
            '“Shall”, numa regra, é do registro Very Formal (T6). No neutro seria “Don’t feed the parrot”.',
          ],
          [
            'A palavra “tenant”, que não é tenente, e sim inquilino.',
            [
              'T3 — Falso cognato (false friend)',
              'T3 — Cognato verdadeiro (true cognate)',
              'T3 — Pista gráfica (graphic cue)',
              'T6 — Gíria (slang)',
              'T7 — Antecedente',
            ],
            'Parece uma palavra nossa e quer dizer outra coisa: é um falso cognato (T3).',
          ],
          [
            '“1. Wash the rice. 2. Add two cups of water. 3. Don’t open the pot.” Que texto é esse?',
            [
              'T4 — Instructions (instruções)',
              'T4 — News article (notícia)',
              'T4 — Advertisement (anúncio)',
              'T4 — Narrative (narrativa)',
              'T4 — Blog post (postagem de blog)',
            ],
            'Passos numerados e verbos que mandam são instruções (T4). “Don’t open” também manda.',
          ],
          [
            'Quem escreveu? Para quem? Onde? Quando? Por quê?',
            [
              'T5 — Contexto de produção',
              'T1 — Inferência (inference)',
              'T2 — Coerência (coherence)',
              'T6 — Registro (register)',
              'T7 — Referência pronominal',
            ],
            'As cinco perguntas cercam o texto, e o que cerca o texto é o contexto de produção (T5).',
          ],
          [
            '“Norman talks to ___ when he cooks.” Ele está sozinho na cozinha.',
            [
              'T7 — Reflexivo (himself)',
              'T7 — Sujeito (he)',
              'T7 — Objeto (him)',
              'T7 — Possessivo (his)',
              'T8 — To be (is)',
            ],
            'A conversa sai dele e volta para ele: “himself” é o reflexivo (T7). Com “him” haveria outro homem ali.',
          ],
          [
            '“___ your soup cold?” Falta a primeira palavra.',
            [
              'T8 — Pergunta com to be (is)',
              'T8 — Passado no plural (were)',
              'T8 — Resposta curta (it is)',
              'T7 — Sujeito (it)',
              'T7 — Possessivo (its)',
            ],
            'Na pergunta, o verbo passa à frente do sujeito: “Is your soup cold?” (T8). “Were” pediria mais de uma sopa.',
          ],
          [
            '“Dear Sir or Madam” no começo, “Yours faithfully” no fim. Que texto é esse?',
            [
              'T4 — Formal letter (carta formal)',
              'T4 — Blog post (postagem de blog)',
              'T4 — News article (notícia)',
              'T4 — Narrative (narrativa)',
              'T4 — Social media post (postagem)',
            ],
            'As duas fórmulas fazem a reverência de uma carta formal (T4): “Madam” na porta, “Yours” na saída.',
          ],
        ),
        pairs(9, {
          'to skim': 'passar os olhos',
          'false friend': 'parece nossa palavra, e engana',
          recipe: 'receita / passo a passo',
          'to trust': 'confiar',
          neutral: 'neutro (nem gravata nem chinelo)',
          'to inform': 'contar um fato',
          themselves: 'a si mesmos / eles mesmos',
          were: 'eram / estavam',
        }),
        statements(9, {
          true: [
            [
              'Um falso cognato parece uma palavra nossa e quer dizer outra coisa.',
              'Como “lunch”, que chega com cara de lanche e é almoço. (T3)',
            ],
            [
              'Com “they”, o verbo to be no presente é “are”.',
              'Vale também para uma pessoa só: “Someone left their hat, and they are cold.” (T8, T7)',
            ],
            [
              'As perguntas “who?” e “when?” servem contra notícias falsas.',
              'A notícia falsa costuma chegar sem autor, sem data e com muita pressa. (T5)',
            ],
          ],
          false: [
            [
              'O scanning dá a ideia geral de um texto em poucos segundos.',
              'Isso é o skimming. O scanning procura um dado e salta o resto. (T1)',
            ],
            [
              '“hey, gimme the job lol” abre bem uma carta a quem contrata.',
              'É o registro Very Informal, e quem lê ainda não é seu amigo. (T6)',
            ],
          ],
        }),
      ],
    },
  ],

  activities: [
    lab(
      9,
      sentence(
        'Before you read every single word, skim the whole text.',
        'Antes de ler cada palavra, passe os olhos pelo texto inteiro.',
        ['depois', 'feche', 'título', 'metade'],
        [
          'T1',
          'to skim = passar os olhos',
          'Skimming (T1) serve para ter a ideia geral. “Whole” é inteiro.',
          'Skim the page, then read it.',
          'I ate the whole cake.',
        ],
      ),
      sentence(
        'A blog post talks to strangers as if they were friends.',
        'Uma postagem de blog fala com desconhecidos como se fossem amigos.',
        ['carta', 'inimigos', 'escuta', 'porque'],
        [
          'T4 + T6',
          'as if they were = como se fossem',
          'O gênero é o blog (T4), e o registro costuma ser informal (T6). “Strangers” são desconhecidos.',
          'He sings as if he were alone.',
          'Don’t talk to the dog as if it were a king.',
        ],
      ),
      sentence(
        'The umbrella is not mine, but I know its owner.',
        'O guarda-chuva não é meu, mas eu conheço a dona dele.',
        ['está', 'esqueço', 'nossa', 'chuva'],
        [
          'T7 + T8',
          'is not mine = não é meu',
          '“Not” vem depois do verbo (T8). “Mine” anda sozinho, e “its” acompanha “owner” (T7).',
          'The red hat is not mine.',
          'The boat is old, but its engine is new.',
        ],
      ),
      sentence(
        'Who, where and when are three tools against fake news.',
        'Quem, onde e quando são três ferramentas contra as notícias falsas.',
        ['é', 'respostas', 'porque', 'verdadeiras'],
        [
          'T5 + T8',
          'fake news = notícias falsas',
          '“Tools” são ferramentas. São três, e por isso “are” (T8). Perguntar quem, onde e quando é buscar o contexto de produção (T5).',
          'The photo is fake.',
          'These tools are new.',
        ],
      ),
      sentence(
        'The word “animal” means the same in English and in Portuguese.',
        'A palavra animal quer dizer o mesmo em inglês e em português.',
        ['frase', 'contrário', 'espanhol', 'nem'],
        [
          'T3',
          'the same = o mesmo',
          '“Animal” é um cognato verdadeiro (T3). Só a voz muda: em inglês, a força cai no primeiro a.',
          'We have the same hat.',
          'Her answer is always the same.',
        ],
      ),
    ),
  ],

  questions: [
    task(
      'Quatro leitores',
      '“BRIDGE OPENS FOR ONE NIGHT. Cardiff, Friday. The old bridge is closed to cars, but tonight it has 300 lamps. Visitors can walk across from eight to ten. Bring a coat: last year we lent out all of ours.” Um leitor só viu o título, outro quis o todo, outro caçou um dado, e outro concluiu algo que não está escrito. O que cada um contaria em casa?',
      'O primeiro pode errar, e tudo bem: quem prevê, aposta. Ao último, pergunte em que palavra ele pôs o dedo.',
      '“BAKER WINS RACE. He ran ten kilometers with a cake on his head, and every slice was perfect.” O do título apostou num concurso de bolos. O do todo contou que um padeiro ganhou uma corrida. O do dado disse: dez quilômetros. E o último concluiu que o padeiro não caiu, porque o bolo chegou perfeito.',
    ),
    task(
      'Um papel, quatro etiquetas',
      '“UMBRELLA SALE. Town Hall, 9 May, at ten. One coin for anything that nobody came back for. Come early: your own umbrella may be here! The Lost Property Office.” Diga o gênero, o contexto de produção, a finalidade e o registro desse texto inventado. Para cada resposta, copie uma palavra que a prove.',
      'Comece pelo que se acha com o dedo: quem assina, que verbo fala com o leitor. O gênero e o registro saem daí.',
      '“Dear neighbors, our son is learning the trumpet. I’m so sorry. It ends in June. Mabel, at number 9.” Gênero: bilhete (“Dear”). Contexto: Mabel escreve a quem mora perto (“neighbors”). Finalidade: pedir desculpas (“sorry”). Registro: informal (“I’m”).',
    ),
    task(
      'Dez cartas e uma tampa',
      'Faça no papel um baralho para um colega: cinco palavras inglesas que são cognatos verdadeiros e cinco que são falsos amigos. O sentido vai no verso. Na tampa da caixa, escreva a sua regra para desconfiar de uma palavra.',
      'Misture palavras deste livro com outras de rótulos, jogos e músicas. A regra deve caber numa linha e funcionar mesmo sem o baralho.',
      'Uma carta diz “giraffe”, e atrás há uma girafa. Outra diz “exit”, e atrás há uma porta, e não um troféu. Uma tampa que eu já vi dizia: “Antes do abraço, pergunte o nome.”',
    ),
    task(
      'A mesma lua',
      'A: “omg look at the moon 😱 its HUGE tonight!!” B: “The Moon appears larger near the horizon. This effect is an optical illusion.” Aponte três diferenças de linguagem. Depois escreva em inglês uma versão neutra, para o mural da escola.',
      'Uma diferença está nas palavras, outra na pontuação, outra em quem aparece dentro da frase.',
      'Sobre o calor: “im melting lol” tem uma pessoa, uma abreviação e um apóstrofo a menos. “The temperature reached 38 °C” tem um número, e ninguém derrete. No meio fica: “It is very hot today.”',
    ),
    task(
      'Cinco frases com alguém dentro',
      'Invente alguém que trabalha num lugar de nome fácil: “museum”, “hospital”, “theater”. Apresente essa pessoa em inglês, em cinco frases, com duas formas de “to be”, dois pronomes e três cognatos. Sublinhe cada grupo de um jeito.',
      'Na primeira frase dê o nome e o trabalho. Da segunda em diante, use um pronome no lugar do nome.',
      '“Otto is an elephant. He is enormous, and his ears are elegant. I am his dentist.” Formas: is, are, am. Pronomes: he, his, I. Cognatos: elephant, enormous, elegant, dentist.',
    ),
    task(
      'O aviso que não combina',
      'Num mural apareceu: “OFFICIAL NOTICE. Ministry of Rivers. OMG!!! On Sunday the river will run backwards 😱 Tell everybody NOW!!” O que o gênero promete? O que o registro mostra? O que o contexto esconde? Escreva em inglês uma pergunta para o autor.',
      'Pense num aviso oficial comum, como o horário de uma biblioteca. Como ele fala? Quem assina? Ele tem pressa?',
      '“SCIENTIFIC STUDY: cats are liars. Buy the book today!” Um estudo costuma mostrar como chegou ao resultado, e este chega logo a um preço. A minha pergunta: “How many cats did you ask?”',
    ),
    task(
      'As dez horas de Norman',
      'Norman tem dez horas de estudo até a prova. Gêneros ele já reconhece de longe. Com pronomes, vai mais ou menos. O verbo to be ainda o derruba. Dê metade do tempo ao mais difícil, 30% ao do meio e 20% ao que ele já sabe. Depois espalhe tudo por cinco dias.',
      'Não ponha o difícil inteiro num dia só. Uma hora hoje e outra depois de amanhã rendem mais do que duas seguidas.',
      'Keisha tinha 100 minutos e três músicas para ensaiar: deu 50 à que desafinava, 30 à que saía às vezes e 20 à que tocava de olhos fechados. Todo dia começou pela pior e terminou pela melhor.',
    ),
  ],

  quiz: {
    id: 'quizT9Container',
    questions: [
      {
        text: [
          '**THE TOWER ON SHEEP STREET**',
          'Our tower is 140 years old, and its key is lost. Trevor, 60, climbs in through a window on Fridays. His mother, 95, holds the [[ladder|escada de mão]]. The clock stopped 24 years ago, at ten past four, so it is right twice a day. The dog, 8, waits outside. He doesn’t like bells.',
          source('Texto de um folheto, escrito para este livro.'),
        ],
        q: 'Mabel tem dez segundos e só quer saber há quanto tempo o relógio parou. A resposta é',
        right: [
          '24 anos',
          'Quem procura “clock” e “stopped” para no número ao lado, e deixa o resto do folheto em paz. (T1)',
        ],
        wrong: [
          ['8 anos', 'É a idade do cachorro, que também tem opinião sobre sinos.'],
          ['60 anos', 'Trevor tem sessenta. Ele sobe até o relógio toda sexta-feira.'],
          ['95 anos', 'É a idade da mãe de Trevor, firme na escada.'],
          ['140 anos', 'A torre tem essa idade. O relógio só parou bem depois.'],
        ],
      },
      {
        text: [
          '**To the reading group:** We meet on Friday at six, in Room 2. There are nine chairs and eleven readers. Please bring the book, and tell me if you can come. Abena',
          source('Recado escrito para este livro.'),
        ],
        q: 'Cinco pessoas responderam que sim. Qual resposta está no mesmo registro do recado?',
        right: [
          'Yes, I can come on Friday, and I have the book.',
          'Frases inteiras, sem cerimônia e sem intimidade: é o neutro de Abena. (T6)',
        ],
        wrong: [
          [
            'I hereby confirm that I shall be present on Friday.',
            '“Hereby” e “shall” são de contrato. O recado só tem “please”.',
          ],
          [
            'I would be delighted to accept your kind invitation.',
            'É uma resposta formal, para um convite com envelope. Abena escreveu um recado.',
          ],
          [
            'Sure, I’ll be there on Friday! Save me a chair.',
            'A contração e a brincadeira descem um degrau: informal.',
          ],
          [
            'yesss c u on fri, save me a chair lol',
            '“c u”, “fri” e “lol” estão no último degrau da escada.',
          ],
        ],
      },
      {
        text: [
          '**Gwen’s list:** 1. Push the green door. 2. Buy two meters of blue fabric in the little shop. 3. Take my book back to the library. 4. Have lunch with Trevor. 5. Call your parents.',
          '**Talita’s answer:** The door is open. The little shop doesn’t sell factories, blue or green. Your book is back on its shelf. At noon, Trevor ate my soup too. Mom and Dad send their love.',
          source('Lista e resposta escritas para este livro.'),
        ],
        q: 'Em qual das cinco tarefas Talita caiu num falso amigo?',
        right: [
          'Na compra',
          'Gwen pediu tecido, “fabric”. Talita foi atrás de uma fábrica, “factory”, e de dois metros dela. (T3)',
        ],
        wrong: [
          ['Na porta', '“Push” parece puxe. Mas a porta abriu, e foi porque ela empurrou.'],
          ['No livro', 'Ele voltou à estante da biblioteca. Uma livraria o poria à venda.'],
          ['Na refeição', 'Foi ao meio-dia e com sopa: almoço, como “lunch” pedia.'],
          ['No telefonema', '“Parents” são o pai e a mãe, e os dois mandaram um beijo.'],
        ],
      },
      {
        text: [
          '**TODAY ONLY!**',
          'Two coats for the price of one! Buy now! So said the sign in Esi’s window, every day, for thirty years. Then, one wet morning, a very small dragon came in and put eleven coins on the table. “Is it still today?” he asked.',
          source('Texto escrito para este livro.'),
        ],
        q: 'O título parece de vitrine. Lido até o fim, o texto é',
        right: [
          'uma narrativa',
          'Com “then, one wet morning”, alguém entra na loja, e começa uma história. (T4)',
        ],
        wrong: [
          ['um anúncio', '“Buy now” é a voz da placa. O texto fala da placa, e não vende casacos.'],
          ['uma notícia', 'Faltam o dia, o lugar e quem confirme o tamanho do dragão.'],
          ['uma carta formal', 'O dragão é educado, mas ninguém escreve a ninguém.'],
          [
            'um texto de instruções',
            '“Buy” é um imperativo, e imperativo sozinho não faz um passo a passo.',
          ],
        ],
      },
      {
        text: [
          '**THE UMBRELLA THAT CALLS YOU BACK** · *By Norman Pugh*',
          'Leave it on a bus, and it shouts your name. Last month, Dry Duck gave fifty of them to our town. The company says that 48 came home. The bus drivers counted 31. “It shouted at me for an hour,” says Keisha, a driver. Dry Duck paid for this page. Buy yours before the next rain!',
          source('Artigo inventado para este livro.'),
        ],
        q: 'O artigo termina numa venda, mas dá quase tudo o que um leitor precisa para conferi-lo. O que ele não diz?',
        right: [
          'Quando foi escrito',
          '“Last month” é o mês passado de quem? Sem data, os cinquenta guarda-chuvas podem já ser sucata. (T5)',
        ],
        wrong: [
          ['Quem o escreveu', 'Norman Pugh assina logo depois do título.'],
          ['Quem pagou por ele', 'Foi a Dry Duck, que vende o guarda-chuva. Está dito sem rodeio.'],
          ['De onde vêm os números', 'Um é da empresa, e o outro, dos motoristas.'],
          ['O que pensa quem discorda', 'Keisha passou uma hora ouvindo gritos, e conta.'],
        ],
      },
      {
        text: [
          'Mabel closed her old [[suitcase|mala]] and put the key in a cup. The cup was on a letter, and the letter was on a chair, next to the open window. At ten, the wind moved the cup, read the letter and took it to the garden. Mabel ran across the room and closed **it**.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Em inglês, uma coisa é “it”, mesmo quando em português dizemos “ela”. Na última frase, “it” é',
        right: [
          'a janela',
          'O vento entrou por ali. Fecha-se a janela, e não se diz “her”, porque coisa não é mulher. (T7)',
        ],
        wrong: [
          ['a carta', 'Era o “it” da frase anterior. Essa já está no jardim.'],
          ['a mala', 'Também se fecha, e está fechada desde a primeira frase.'],
          ['a chave', 'Uma chave fecha outras coisas. Ela mesma não se fecha.'],
          ['a xícara', 'O vento a empurrou. Xícara não tem tranca.'],
        ],
      },
      {
        text: [
          'Hi, Yaw! The news from home is good: your reading glasses are in my kitchen. Everybody here is happy, even the cat. The bus and the boat is full on Sundays, so my two little brothers are on the road with a donkey. Open the gate at six. Kofi',
          source('Mensagem com um erro, escrita para este livro.'),
        ],
        q: 'Kofi errou uma forma do verbo to be. Qual é o sujeito dela?',
        right: ['The bus and the boat', 'São dois, ligados por “and”: “they are full”. (T8)'],
        wrong: [
          ['The news from home', '“News” termina em s e é singular: “the news is good”.'],
          ['Your reading glasses', 'É um objeto só, e o inglês o trata no plural: “glasses are”.'],
          ['Everybody here', 'É muita gente, mas o verbo fica no singular: “everybody is”.'],
          ['My two little brothers', 'São dois, e têm o “are” que merecem.'],
        ],
      },
      {
        text: [
          'Keisha ______ a pilot, and ______ boots are older than her plane. The left one has a hole, and the right one has a name. At night, ______ stand by the door, ready to fly.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Que sequência completa o texto?',
        right: [
          'is · her · they',
          'Keisha é uma só, as botas são dela, e são as botas que esperam à porta. (T7, T8)',
        ],
        wrong: [
          ['is · his · it', 'O verbo está certo. Mas “her plane” já contou que Keisha é “she”.'],
          [
            'are · their · they',
            'Só a última palavra cabe. “Keisha are” junta uma pessoa a um plural.',
          ],
          ['am · my · it', 'Seria a própria Keisha falando, e ela começaria por “I”.'],
          ['are · our · it', '“Our boots” poria quem narra dentro das botas dela.'],
        ],
      },
      {
        text: [
          'Hello, Room 6! I’m in Room 5, and our wall is very thin. Your songs are lovely, and so is the owner’s soup. She says she is sorry about the cold water. I have a small drum and no friends in this town. Are you free at eight? We can play softly.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Gênero, pronomes, registro e finalidade: juntando as pistas, nesse bilhete',
        right: [
          'um hóspede convida outro hóspede',
          '“I’m in Room 5”, “your songs”, “Are you free?”: dois quartos, uma parede e um tambor.',
        ],
        wrong: [
          [
            'um hóspede agradece à dona da casa',
            'A sopa dela é elogiada, mas ela aparece como “she”, e não como “you”.',
          ],
          [
            'um hóspede se queixa à dona da casa',
            'A água está fria, e a dona até já pediu desculpas. O bilhete não é para ela.',
          ],
          [
            'a dona da casa se desculpa com um hóspede',
            '“She says she is sorry”: quem escreve conta o que ela disse.',
          ],
          [
            'a dona da casa pede silêncio a um hóspede',
            'A parede é fina, e “softly” é baixinho. Só que a ideia é tocar, e a dois.',
          ],
        ],
      },
      {
        text: [
          '**LITTLE FROGS SWIMMING CLASS** · ages 4 and 5 · Monday, 3 June',
          'All participants shall remain seated prior to entering the water. Footwear shall be deposited in the designated area. Splashing is strictly prohibited. The undersigned hereby wishes you a pleasant lesson.',
          '*Wendell, swimming teacher*',
          source('Aviso escrito para este livro.'),
        ],
        q: 'Gênero, contexto e registro precisam combinar. Nesse aviso, o que não combina?',
        right: [
          'A linguagem e o leitor',
          '“Shall”, “hereby”, “the undersigned”: um contrato, para quem ainda não amarra o sapato. (T5, T6)',
        ],
        wrong: [
          ['O título e o assunto', 'O título promete natação, e o texto entra na água.'],
          ['A data e o acontecimento', 'A aula tem dia marcado, e o aviso fala dela.'],
          ['A assinatura e quem fala', 'Wendell dá a aula, e é ele “the undersigned”.'],
          [
            'A finalidade e o gênero',
            'Um aviso serve mesmo para dizer o que se pode e o que não se pode.',
          ],
        ],
      },
    ],
  },
});
