/*
 * Builds the lesson on text genres and exports the value that topic() returns for it. Eight
 * crumpled papers, most of them about the same flying chair, give the reading one example of each
 * genre, and a table then sets out what each genre is for and what gives it away. The games,
 * sentences, open tasks and quiz apply the same test of purpose, reader and form to new texts.
 * Everything is plain data evaluated once at import, so the links between the papers, the table
 * and the exercises hold only while their order and wording are kept in step by hand.
 */
import { callout, figure, heading, list, source, table, topic } from '#book/write.ts';
import { game, lab, pairs, sentence, statements, task, vocabulary } from './pieces.ts';

/**
 * The lesson number is repeated by hand: 't4' as the topic id, 't4-generos' for the game, the bare
 * 4 given to vocabulary, pairs, statements and lab, and 'quizT4Container' for the quiz. Change
 * them together, since no value here is computed from another.
 */
export default topic({
  id: 't4',
  title: 'Gêneros textuais',
  skills: ['generos'],
  reading: [
    'Conteúdo de uma caixa vinda da Nova Zelândia, segundo Jucimar:',
    list(
      'uma xícara azul, em onze pedaços;',
      'um cartão: *Fragile! With love, Aroha*;',
      'oito bolas de papel amassado, todas inteiras.',
    ),
    'A xícara saiu de Wellington, a capital, embrulhada no que havia na cozinha. Ela não resistiu à viagem, e os papéis, sim. Kauane alisou um por um no balcão do correio e achou a mesma cadeira em quase todos.',

    heading('Uma cadeira, oito papéis'),
    callout(
      'Papel 1',
      '**CAFÉ CHAIR CROSSES THE CITY.** A strong [[wind|vento]] carried a chair across three streets in Wellington on Tuesday. Nobody was [[hurt|ferido]]. “It is a light chair,” said its owner, Hemi Parata.',
    ),
    callout('Papel 2', 'Has anybody seen a blue chair?? It can fly 😂 @hemi #FlyingChair'),
    callout(
      'Papel 3',
      'Dear Sir or Madam, I am writing about the blue chair on my roof. [[I would be grateful|Eu ficaria grata]] if you could collect it before Sunday. Yours faithfully, Rangi Walker',
    ),
    callout(
      'Papel 4',
      '**HEAVY CHAIRS FOR LIGHT PEOPLE!** Our chairs stay at home. Buy four today and pay for three. Hurry: the wind is coming!',
    ),
    callout(
      'Papel 5',
      '**Windy-day soup.** 1. Close the window. 2. Cut two onions and one potato. 3. [[Boil|Ferva]] them for twenty minutes. Finally, close the window again.',
    ),
    callout(
      'Papel 6',
      'For nine years, the chair stood outside the café and watched the birds. “Next week,” it said, every week. Then came Tuesday.',
    ),
    callout(
      'Papel 7',
      'Hi, everybody! I moved here for the sea, and nobody told me about the wind. Now I think it is my best friend. Yesterday it brought me a chair! What does it bring you?',
    ),
    figure('04-vento.svg', {
      alt: 'Cartaz “What the wind takes”, com uma figura para cada coisa levada: 6 chapéus, 3 jornais e 1 cadeira, a de Hemi. Embaixo: “Source: Lost Property Office”.',
      caption: 'Papel 8.',
    }),
    source('Papéis, números e repartição inventados para este livro.'),

    heading('O que mudou, se a cadeira é a mesma'),
    'Mudou **para que** se escreve, **para quem** e **com que cara**. Finalidade, leitor e forma fazem um **gênero textual** (*text genre*). Em português você já reconhece um pelo jeito. Em inglês, o jeito aparece antes das palavras difíceis.',
    table(
      ['Gênero', 'Serve para', 'O que o entrega'],
      ['1. [[News article|notícia]]', 'informar um fato recente', 'quem, o quê, quando, onde'],
      ['2. [[Social media post|postagem em rede social]]', 'chamar a rede', '@, #, frase curta'],
      ['3. [[Formal letter|carta formal]]', 'pedir, com distância', '*Dear Sir or Madam*'],
      ['4.\u00a0[[Advertisement|anúncio]]', 'fazer comprar', 'vantagem e pressa'],
      ['5. [[Instructions|instruções]]', 'ensinar a fazer', 'passos numerados'],
      ['6. [[Narrative|narrativa]]', 'contar uma história', 'personagem, *then*'],
      ['7. [[Blog post|postagem de blog]]', 'dar a sua visão', '*I think*, conversa'],
      ['8. [[Infographic|infográfico]]', 'mostrar dados de uma vez', 'figuras, números, fonte'],
    ),

    heading('Saber onde procurar'),
    'Quem reconhece o gênero já sabe onde mora cada coisa. Na carta formal, o pedido vem depois de *I am writing*. Na notícia, o começo do texto, o **lide** (*lead*), responde ao principal. O porquê às vezes fica para depois, ou ninguém sabe.',
    'O gênero também avisa do que desconfiar. *Buy* e *cut* são dois **imperativos**, verbos que mandam. A receita manda para o seu jantar dar certo. O anúncio, para o dele.',
    'E há sinais que só funcionam numa tela. A **hashtag** (#) reúne textos do mesmo assunto. A **menção** (@) avisa uma pessoa de que falaram dela. O **link** abre outra página. Amassados numa caixa, os três viram desenho.',

    callout(
      'A carta azul',
      'You are invited to tea. Any Sunday. Bring nothing. The umbrella is [[already|já]] here.',
      'Desta vez soltou-se um cartãozinho duro. Pelo jeito, é um convite, e convite a gente confere: o quê, quando, onde, de quem. Chá, num domingo qualquer. As outras duas respostas faltam. Ou quem convida se esqueceu delas, ou estão num pedaço que ainda não secou.',
    ),
    vocabulary(4, {
      purpose: 'Finalidade: para que se faz.',
      audience: 'Público: quem lê, vê ou ouve.',
      wind: 'Vento.',
      'to carry': 'Carregar, levar.',
      heavy: 'Pesado.',
      light: 'Leve. Também é luz.',
      'to hurry': 'Apressar-se.',
      'to invite': 'Convidar.',
      already: 'Já.',
    }),
  ],

  parts: [
    {
      title: '🎮 Jogos',
      reading: [
        game(
          't4-generos',
          {
            title: '🗂️ Papéis sem nome',
            instruction: 'Qual é o gênero textual deste trecho?',
            cup: 5,
            item: 'Trecho',
          },
          [
            '“NINE NESTS IN ONE TREE. Scientists found the rare birds in a city park on Monday. The government will close the park for a week.”',
            ['News Article', 'Blog Post', 'Advertisement', 'Social Media Post', 'Instructions'],
            'Título em maiúsculas, um fato de segunda-feira e quem o descobriu = notícia.',
          ],
          [
            '“Hi again! Last week I wrote about learning English with songs. Today I want to share my strangest tip: I talk to my dog. 🐶 He corrects nothing.”',
            ['Blog Post', 'Formal Letter', 'News Article', 'Instructions', 'Infographic'],
            '“Hi again”, “I want to share” e uma semana puxando a outra = postagem de blog.',
          ],
          [
            '“TODAY ONLY! ☔ Half price on every raincoat. Don’t wait for the clouds. Buy yours now!”',
            ['Advertisement', 'Blog Post', 'Narrative', 'News Article', 'Formal Letter'],
            '“Today only”, metade do preço e “buy” = anúncio. A pressa é dele, e não sua.',
          ],
          [
            '“Dear Ms. Walker, · I am writing to apply for the job of night guard at your museum. I am never afraid of statues. · Yours sincerely, Wiremu”',
            ['Formal Letter', 'Blog Post', 'Social Media Post', 'Instructions', 'Narrative'],
            '“Dear Ms. Walker”, “I am writing to apply” e “Yours sincerely” = carta formal, mesmo com estátuas.',
          ],
          [
            '“1. Mash two bananas. 2. Add one egg. 3. Cook for three minutes. Finally, share with somebody.”',
            ['Instructions', 'News Article', 'Blog Post', 'Advertisement', 'Narrative'],
            'Números, um verbo no começo de cada passo e “finally” = instruções. Esta é uma receita.',
          ],
          [
            '“Day 10 with my guitar 🎸 Only two angry people at the door! Who else is learning? 👇 @tane #DayTen”',
            ['Social Media Post', 'Blog Post', 'Formal Letter', 'News Article', 'Narrative'],
            'Um @ para chamar Tane e uma hashtag para achar outros alunos = postagem em rede social. O blog dispensaria os dois.',
          ],
        ),
        pairs(4, {
          'news article': 'notícia',
          'blog post': 'postagem de blog',
          advertisement: 'anúncio / propaganda',
          'social media': 'redes sociais',
          'formal letter': 'carta formal',
          instructions: 'instruções / passo a passo',
          narrative: 'narrativa / história',
          infographic: 'infográfico / dados com figuras',
        }),
        statements(4, {
          true: [
            [
              'A notícia serve para informar sobre um fato recente.',
              'Por isso ela corre a dizer quem, o quê, quando e onde.',
            ],
            [
              'A postagem de blog e a de rede social nasceram na internet.',
              'Em papel elas perdem pedaços: ninguém toca numa hashtag impressa.',
            ],
            [
              'Um infográfico junta figuras, números e textos curtos.',
              'Com seis chapéus desenhados, “six hats” nem precisa ser lido.',
            ],
          ],
          false: [
            [
              'Todo texto publicado em inglês usa linguagem formal.',
              '“Has anybody seen a blue chair??” foi publicado, e está de chinelo.',
            ],
            [
              'Os anúncios informam os fatos e deixam as emoções para os contos.',
              'Eles vivem de emoção: medo de perder, vontade de ter, pressa.',
            ],
          ],
        }),
      ],
    },
  ],

  activities: [
    lab(
      4,
      sentence(
        'A news article informs readers about the events of the day.',
        'Uma notícia informa os leitores sobre os fatos do dia.',
        ['carta', 'esconde', 'noite', 'sem'],
        [
          'event',
          'event = fato, acontecimento',
          'Também é evento, como uma festa. Aqui, “events of the day” são os fatos do dia.',
          'It was a strange event.',
          'The news of the day is good.',
        ],
      ),
      sentence(
        'Blog posts are usually written in informal language.',
        'Postagens de blog costumam ser escritas em linguagem informal.',
        ['formal', 'jornal', 'raramente', 'lidas'],
        [
          'usually',
          'usually = costuma, geralmente',
          'Vem depois de “are” e antes dos outros verbos: “I usually walk”.',
          'They are usually late.',
          'We usually eat at noon.',
        ],
      ),
      sentence(
        'Advertisements try to persuade people to buy.',
        'Anúncios tentam convencer as pessoas a comprar.',
        ['vender', 'conseguem', 'dormir', 'proibir'],
        [
          'to persuade',
          'persuade = convencer',
          'Primeiro quem, depois o quê: “persuade Tane to sing”.',
          'She persuades me to wait.',
          'They try to persuade the cat.',
        ],
      ),
      sentence(
        'Genres have a purpose and a target audience.',
        'Gêneros têm um objetivo e um público-alvo.',
        ['dois', 'texto', 'sem', 'autor'],
        [
          'target',
          'target audience = público-alvo',
          '“Target” é alvo: o leitor em quem o texto mira.',
          'The target is small.',
          'Children are the target audience.',
        ],
      ),
      sentence(
        'Infographics use pictures and numbers to explain a subject.',
        'Infográficos usam figuras e números para explicar um assunto.',
        ['letras', 'esconder', 'porque', 'outro'],
        [
          'subject',
          'subject = assunto',
          'Na escola, “subject” é também a matéria: “my best subject”.',
          'The subject of the letter is a chair.',
          'History is a good subject.',
        ],
      ),
    ),
  ],

  questions: [
    task(
      'Quatro vontades, quatro gêneros',
      'Hemi quer quatro coisas: que a prefeitura conserte a calçada, que os vizinhos provem o seu bolo, que um turista aprenda a abrir o portão e que os amigos riam do seu chapéu novo. Que gênero serve a cada uma? Escreva em inglês a primeira frase de um dos textos.',
      'Pergunte quem vai ler e o que essa pessoa deve fazer depois. A abertura muda com a resposta: “Dear…”, “Try…”, “1. …”, “Look…”.',
      'Mereana quer que todos saibam do cachorro que achou a medalha perdida. O leitor não precisa fazer nada, só ficar sabendo: notícia. “A dog found a lost medal on the beach on Sunday.”',
    ),
    task(
      'A noite sem luz',
      'A rua de Mereana ficou uma noite sem luz. Escreva em inglês a primeira frase da notícia e a primeira frase da postagem de blog. Depois diga, em português, o que as duas têm em comum.',
      'Para a notícia, escolha o que se sabe: onde, quando. Para o blog, o que alguém sentiu, ouviu ou achou engraçado.',
      'Sobre uma ponte fechada, a notícia seria: “The old bridge is closed until Friday.” E o blog: “Good morning from the wrong side of the river!” As duas falam da ponte. Só uma toma café.',
    ),
    task(
      'Quatro avisos numa tela',
      'Na tela do celular de Tane apareceram: “Your soup is on its way!” · “WIND WARNING: stay indoors after noon” · “Dad: where is my blue cup?” · “Rangi mentioned you in a post”. Diga de cada um quem fala, para quê e com que linguagem.',
      'Não comece pelas palavras que não conhece. Veja primeiro o que Tane precisa fazer depois de ler: esperar, ficar em casa, responder, olhar?',
      'Noutro celular havia: “Reminder: return two library books today.” Fala a biblioteca, para lembrar um prazo. A linguagem é curta e neutra, sem “please” e sem bronca.',
    ),
    task(
      'Aroha e o melhor chá do mundo',
      'Aroha leu “The best tea in the world is now in your street! Come in today!” e contou à família que a rua deles tinha ganhado um prêmio. Que gênero ela leu, e que gênero pensou ter lido? Copie três sinais do texto que a teriam avisado.',
      'Uma notícia diria quem escolheu o melhor, e quando. Procure quem diz isso no texto. Depois repare nos verbos.',
      'Wiremu leu “Our pillows know your dreams” e ficou preocupado. Um travesseiro que sabe sonhos parece conto. Mas “our” é a voz de quem vende, e no canto havia um preço. Era anúncio.',
    ),
    task(
      'Os truques da vitrine',
      '“ONLY TWO LEFT! Everybody in Hill Street has this lamp. Take it home tonight, and feel like a child again.” Esse anúncio inventado usa pelo menos três truques. Copie o trecho de cada um e explique em que o leitor acaba pensando.',
      'Um truque mexe com o relógio, outro com os vizinhos, outro com as lembranças. Qual é qual?',
      'Em “Dentists love this chair. Do you love your back?”, o primeiro truque empresta a fama de uma profissão, que nem entende de cadeiras. O segundo faz uma pergunta a que ninguém responde “não”.',
    ),
    task(
      'De texto a infográfico',
      '“In Rangi’s class, twelve students walk to school, six take the bus, and two come by boat. One of the boats has a cat.” Transforme o texto num infográfico em inglês, com título, figuras e números. O gato entra?',
      'Escolha uma figura fácil de repetir para cada grupo. Uma figura pode valer por duas pessoas, se você avisar num canto.',
      'De “Hemi sells eight soups and four teas a day”, fiz o título “WHAT HEMI SELLS”, oito tigelas e quatro xícaras. A cor da cozinha, que o texto também contava, ficou de fora: não era número nem assunto.',
    ),
    task(
      'Uma ovelha, dois textos',
      'Uma ovelha entrou num cinema e viu o filme até o fim. Escreva em inglês a frase de abertura da notícia e uma postagem em rede social sobre o mesmo fato.',
      'Na notícia, comece por “A sheep…”. Na postagem, quem escreve pode ser uma testemunha, o vendedor de pipoca ou a própria ovelha.',
      'Sobre um galo num ônibus. Notícia: “A rooster took the number 3 bus to the market on Monday.” Postagem: “He had no ticket, but he had the window seat 🐓 #Bus3”.',
    ),
  ],

  quiz: {
    id: 'quizT4Container',
    questions: [
      {
        text: [
          '**SHEEP TAKES THE LIFT TO WORK**',
          'A sheep walked into a Wellington office on Monday and went up and down in the lift for an hour. “I think she is our best colleague,” said Mereana Scott, from the third floor. The sheep is now back on her farm, where visitors can meet her for five dollars.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Pela finalidade e pela forma, esse texto é',
        right: [
          'uma notícia',
          'Manchete, fato recente, lugar, dia e uma testemunha com nome e sobrenome.',
        ],
        wrong: [
          [
            'uma postagem de blog',
            '“I think” é opinião, mas de Mereana, entre aspas. Quem escreve não dá a sua.',
          ],
          ['um anúncio', 'Os cinco dólares aparecem no fim, como informação. Ninguém diz “come”.'],
          [
            'um texto de instruções',
            'Sabe-se o que a ovelha fez. Como fazer igual, o texto não ensina.',
          ],
          ['uma carta formal', 'Faltam o “Dear”, o pedido e a despedida.'],
        ],
      },
      {
        text: [
          'Dear Ms. Scott,',
          'I am writing about a corner of my room. On the left is my bed; on the right, my grandmother’s piano. Between them there is space for my future wife, or for two [[wheels|rodas]] and a bell. The price is forty dollars. The coat that hangs on it is not included.',
          'Yours sincerely, Hemi',
          source('Carta escrita para este livro.'),
        ],
        q: 'A carta é formal, e quer convencer alguém a comprar',
        right: [
          'uma bicicleta',
          'Duas rodas e uma campainha. Com o casamento, o canto do quarto tem de ficar livre.',
        ],
        wrong: [
          ['um piano', 'Fica à direita, é da avó e não está à venda.'],
          ['uma cama', 'Serve para mostrar onde é o canto. Hemi ainda dorme nela.'],
          ['um casaco', 'Está pendurado no que se vende, e “not included”.'],
          ['um barco a remo', 'Wellington tem mar, mas barcos não andam sobre rodas.'],
        ],
      },
      {
        text: [
          'The old cinema opens again on Friday. “I met my wife here in 1961,” says Wiremu, the first in the [[queue|fila]]. “Is she inside?” asks the boy behind him. The owner thanks the whole street for the paint. Tickets are eight dollars, and Tane finds that too expensive. I bet it rains on us before the film ends.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Numa notícia, quem escreve não aparece. Neste blog a autora aparece, com',
        right: [
          'um palpite',
          '“I bet” é aposto. Ela aposta em goteiras, e nenhum entrevistado disse isso.',
        ],
        wrong: [
          ['uma lembrança', 'O encontro de 1961 é de Wiremu, e está entre aspas.'],
          ['uma pergunta', 'Quem pergunta é o menino da fila.'],
          ['um agradecimento', 'Vem do dono do cinema, por causa da tinta.'],
          ['uma reclamação', 'Caro é o que Tane acha. Ela só conta.'],
        ],
      },
      {
        text: [
          '1. Open your window.',
          '2. Listen to the rain.',
          '3. Look at your old shoes, and say goodbye to them.',
          '4. Call Tane. He is in Hill Street until Saturday, with dry feet for nine dollars a pair.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Pela finalidade, e não só pela forma, esse texto é',
        right: [
          'um anúncio',
          'Os passos levam a uma compra: sapatos a nove dólares o par, e só até sábado.',
        ],
        wrong: [
          [
            'um texto de instruções',
            'A forma é essa, com números e imperativos. Mas o que se aprende a fazer é comprar.',
          ],
          [
            'uma notícia',
            'Há rua, prazo e preço. Fato nenhum aconteceu, a não ser a chuva de sempre.',
          ],
          ['uma carta formal', 'Ele fala com o leitor, mas sem “Dear” e sem assinatura.'],
          [
            'uma postagem de blog',
            'A brincadeira com os sapatos caberia num blog. O preço e o prazo mostram outra intenção.',
          ],
        ],
      },
      {
        text: [
          'Dear guest, welcome! My key is older than the house. First, lift the door a little and turn the key twice. Then say hello to the parrot. If he answers, walk in slowly. If he doesn’t, he is asleep on your [[pillow|travesseiro]]. Finally, close the window: I think the wind here reads newspapers. Aroha',
          source('Texto escrito para este livro.'),
        ],
        q: 'Pela finalidade, e não só pela forma, esse texto é',
        right: [
          'um texto de instruções',
          '“First”, “then”, “finally”, e um verbo que manda em cada passo: o hóspede precisa entrar.',
        ],
        wrong: [
          [
            'uma carta formal',
            'Tem “Dear” e assinatura, mas um papagaio no travesseiro não é assunto de cerimônia.',
          ],
          [
            'uma postagem de blog',
            '“I think” é bem de blog. Este texto, porém, tem um leitor só, e ele está do lado de fora.',
          ],
          ['um anúncio', '“Welcome” também recebe fregueses. Aqui nada se vende.'],
          ['uma notícia', 'O vento e os jornais são uma brincadeira. Nenhum fato é noticiado.'],
        ],
      },
      {
        text: [
          '**THE QUIETEST CAFÉ IN WELLINGTON**',
          'Six tables and no music. The first guest gets the window. The cups are small, so some people bring their own. Mereana’s soup needs no salt, and our telephone never rings. We have one problem: the street doesn’t know that we are here. So please, don’t keep it a secret.',
          source('Anúncio inventado para este livro.'),
        ],
        q: 'Anúncios usam o imperativo para fazer o leitor agir logo. O que este lhe pede?',
        right: [
          'Que fale do café a outros',
          '“Don’t keep it a secret”: não guarde segredo. A rua precisa saber que o café existe.',
        ],
        wrong: [
          ['Que prove logo a sopa', 'Ela é elogiada, e isso dá vontade. Pedir, o texto não pede.'],
          [
            'Que traga a sua xícara',
            'Alguns trazem, porque as de lá são pequenas. É costume deles.',
          ],
          ['Que chegue antes de todos', 'Quem chega primeiro ganha a janela. É um prêmio.'],
          ['Que telefone antes de ir', 'O telefone nunca toca, e faz parte do sossego.'],
        ],
      },
      {
        text: [
          '**BUS STOPS FOR A SONG**',
          'A bus driver parked near the port in Wellington last Tuesday, turned off the engine and sang to his passengers for three minutes. They all missed the five o’clock boat, and nobody complained.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'O começo da notícia, o lide, costuma responder a perguntas básicas. Qual delas ficou sem resposta?',
        right: [
          'Por quê?',
          'Ele parou, cantou e seguiu viagem. O motivo, se há um, fica para o resto da notícia.',
        ],
        wrong: [
          ['Quem?', 'Um motorista de ônibus. O nome não veio, mas a pessoa, sim.'],
          ['O quê?', 'Estacionou e cantou durante três minutos.'],
          ['Quando?', 'Na terça-feira passada, pouco antes do barco das cinco.'],
          ['Onde?', 'Perto do porto de Wellington.'],
        ],
      },
      {
        text: [
          '**In the newspaper:** Forty people pulled two old buses through Market Street on Sunday. The race took nineteen minutes, and one bus lost a door. Next year there will be boats.',
          '**On Mereana’s page:** Nineteen minutes!!! 😱 My arms are still in Market Street. The door is in my garden, and so is the [[cup|taça]] 🏆 See you on the water! #BusRace',
          source('Notícia e postagem inventadas para este livro.'),
        ],
        q: 'O mesmo fato, em dois gêneros. O que só a postagem permite saber?',
        right: [
          'Quem ganhou a corrida',
          'A taça está no jardim de Mereana. A notícia não deu o resultado.',
        ],
        wrong: [
          [
            'Quanto durou a corrida',
            'Dezenove minutos, nas duas. Na postagem, com três exclamações.',
          ],
          [
            'Onde foi a corrida',
            '“Market Street” está nas duas, e os braços dela também ficaram lá.',
          ],
          ['O que se perdeu na corrida', 'A notícia já contava que um ônibus perdeu a porta.'],
          [
            'Como será a próxima corrida',
            '“On the water” combina com os barcos anunciados no jornal.',
          ],
        ],
      },
      {
        text: [
          'On the night of the big wind, Wiremu’s grandmother put three spoons, a letter and a price list in her left shoe. She was eighty-one years old, and she had a boat to catch. The kitchen clock said ten to nine.',
          source('Começo de um texto escrito para este livro.'),
        ],
        q: 'Quem reconhece o gênero prevê o que vem. Na página seguinte, deve-se encontrar',
        right: [
          'as ações de uma personagem',
          'Uma personagem, uma noite e um barco que não espera: é uma narrativa.',
        ],
        wrong: [
          ['os passos de um preparo', 'Três colheres lembram uma receita. Estas vão no sapato.'],
          ['o pedido de um cliente', 'Há uma carta na bagagem dela. O texto não é a carta.'],
          ['as vantagens de um produto', 'A lista de preços viaja dobrada, e nada está à venda.'],
          [
            'a fonte de alguns números',
            'Três, oitenta e um, dez para as nove: são detalhes da cena, e não dados.',
          ],
        ],
      },
      {
        q: 'Rangi publica uma foto e quer que Tane receba um aviso de que ela falou dele. Que recurso dos gêneros digitais faz isso?',
        right: ['A menção', 'O @ com o nome chama a pessoa, onde quer que ela esteja na rede.'],
        wrong: [
          ['A hashtag', 'O # reúne postagens de um assunto. Tane não é avisado por ela.'],
          ['O link', 'Abre outra página, para quem o tocar.'],
          ['O emoji', 'Dá o tom da frase, e não chama ninguém.'],
          ['A legenda', 'Acompanha a foto. Tane só a veria se passasse por ali.'],
        ],
      },
    ],
  },
});
