/*
 * Builds, in one nested call evaluated when the module loads, a Portuguese-language lesson on
 * register and purpose in English texts, and exports the result as the default. The reading comes
 * first because it introduces the five register steps and the six purposes that the games,
 * translation exercises, open tasks and quiz then reuse as answers. Helpers from the two imports
 * turn plain strings and arrays into the pieces nested inside that call, so the module keeps no
 * state of its own and its work is choosing content and order. A change to a term in the reading
 * tables therefore has to be carried into the later sections by hand.
 */
import { callout, heading, source, table, topic } from '#book/write.ts';
import { classify, game, lab, pairs, sentence, statements, task, vocabulary } from './pieces.ts';

/**
 * The topic's 6 is repeated in 't6', both game ids, the quiz id and the first argument of
 * vocabulary, pairs, statements and lab, so renumbering means changing them together. Entries are
 * positional. In classify, each answer must match a shared option exactly, as 'Neutral' does for
 * the plastic islands. In game, each entry has its own five options with the fitting one first:
 * 'To instruct' leads for the numbered domino steps. Each sentence adds four Portuguese words
 * absent from its translation. Each quiz question pairs one right and four wrong answers with
 * explanations, so rewording a passage means rechecking all five.
 */
export default topic({
  id: 't6',
  title: 'Finalidade e registro',
  skills: ['generos', 'EM13LGG101'],
  reading: [
    'Devon escreveu três cartas sobre a mesma peça de dominó, e trocou os envelopes.',
    'Em Kingston, na Jamaica, dominó é assunto sério. Faltava o duplo seis da família, e Devon sabia com quem estava: Jarbas, mecânico de barcos, tinha voltado para Porto Acre com a peça no bolso da camisa. Distração. As cartas eram para ele, para o correio da cidade dele e para o clube de Kingston.',
    callout(
      'Esta era para Jarbas. Quem abriu foi o correio',
      'yo jarbas!! u took my double six 😂 look in [[ur|your: seu, sua]] shirt pocket. grandma says no dominoes, no dinner. send it back [[pls|please: por favor]], miss u man',
    ),
    callout(
      'Esta era para o correio. Quem abriu foi o clube',
      'Dear Sir or Madam, I am writing to ask for your help. Is there a small packet for Kingston at your office? It is from my friend Jarbas. I would be very [[grateful|grato, agradecido]] for an answer. Yours faithfully, Devon Reid',
    ),
    callout(
      'Esta era para o clube. Quem abriu foi Jarbas',
      'In accordance with Rule 9, the [[undersigned|abaixo assinado]] hereby requests thirty days for the return of one (1) [[tile|peça de dominó]]. If the tile is not returned, the Committee shall decide the matter.',
    ),
    source('Cartas escritas para este livro.'),
    'No correio, dona Nonata procurou pela cidade um certo Yo Jarbas, e não achou. No clube, olharam embaixo das mesas. Jarbas leu *Rule 9*, leu *Committee* e achou que ia preso. Devolveu a peça no mesmo dia. Só voltou a brincar com Devon em dezembro.',

    heading('Cinco degraus'),
    'O grau de cerimônia de um texto é o seu **registro** (*register*). Veja o mesmo pedido descer a escada:',
    table(
      ['Registro', 'O pedido'],
      ['**Very Formal**', 'The undersigned hereby requests the return of the tile.'],
      ['**Formal**', 'I am writing to ask for the return of the tile.'],
      ['**Neutral**', 'Please return the tile.'],
      ['**Informal**', 'Hi, Jarbas! I’m still waiting for my tile.'],
      ['**Very Informal**', 'yo wheres my tile 😂'],
    ),
    'No alto fica o que ninguém diz na cozinha: contratos, leis, artigos de ciência. Ali há *hereby*, *shall* e termos técnicos, e a pessoa some da frase. Um degrau abaixo, numa carta de emprego, ela volta: *I am*. No meio, o texto não se enfeita nem se desarruma, como numa notícia.',
    'Mais abaixo, *I am* vira *I’m*: é a **contração**. No último degrau entram a **gíria** (*slang*), as **abreviações**, como [[lol|risada alta]], e os emojis, e a pontuação tira os sapatos.',
    'Em português, o respeito pode caber numa palavra: *a senhora*, *você*. O inglês diz *you* à juíza e ao gato. Então o respeito se muda para a vizinhança: *Could you…? Would you…? Please.*',
    'Nenhum degrau é melhor. O registro serve a quem lê, ou não serve.',
    callout(
      'Patoá não é inglês desarrumado',
      'Em casa, Devon fala também o **patoá jamaicano** (*Patois*), uma língua crioula, com gramática própria. *Mi deh yah* é “estou aqui”. Ela tem os seus degraus: serve para a piada na esquina e serviu para traduzir o Novo Testamento inteiro.',
    ),

    heading('O que o texto quer de você'),
    'A outra pergunta é a **finalidade** (*purpose*). São seis as mais comuns:',
    table(
      ['Finalidade', 'No clube de dominó'],
      ['[[To inform|informar]]', 'The club opens at six.'],
      ['[[To persuade|persuadir, convencer]]', 'Join us! Your grandfather would.'],
      ['[[To instruct|instruir, ensinar a fazer]]', 'Shuffle the tiles. Take seven.'],
      ['[[To entertain|entreter, divertir]]', 'Errol plays so slowly that his tiles grow beards.'],
      ['[[To express|expressar]]', 'I miss our Friday games.'],
      ['[[To evaluate|avaliar]]', 'Good tiles, but a weak box.'],
    ),
    'Um texto pode ter duas ou três, e uma delas manda. Para achá-la, pergunte o que deve acontecer depois da leitura. Você fica sabendo, muda de ideia, faz, ri, sente ou escolhe melhor?',
    'Persuadir nem sempre é vender: *no dominoes, no dinner* também quer mover alguém. Quem persuade costuma puxar quatro alavancas: a emoção, o exemplo dos outros, a pressa e a autoridade. Contra Jarbas, Devon usou a quarta sem querer.',
    callout(
      'A carta azul',
      'I don’t want anything from you. I just want to say thank you.',
      'Eis a finalidade, numa folha inteira só para ela: agradecer. O registro conta o resto. Savitri escreve a alguém cujo nome não sabe, e diz *I don’t*, como se diz a uma amiga. Por que esperou sete anos para agradecer, a folha não explica.',
    ),
    vocabulary(6, {
      tile: 'Peça de dominó. No chão ou na parede, é azulejo.',
      pocket: 'Bolso.',
      rule: 'Regra.',
      grateful: 'Grato, agradecido.',
      'to return': 'Devolver. Também é voltar.',
      'to shuffle': 'Embaralhar.',
      'to join': 'Entrar num grupo, juntar-se a ele.',
      'to miss': 'Sentir falta de alguém. Um ônibus, é perder.',
      beard: 'Barba.',
    }),
  ],

  parts: [
    {
      title: '🎮 Jogos',
      reading: [
        classify(
          't6-registro',
          {
            title: '🪜 Em que degrau está?',
            instruction: 'Qual é o REGISTRO desta linguagem?',
            cup: 5,
            item: 'Trecho',
            options: ['Very Formal', 'Formal', 'Neutral', 'Informal', 'Very Informal'],
          },
          [
            '“The Tenant shall return all keys to the Owner no later than the last day of this Agreement.”',
            'Very Formal',
            'É a cláusula de um contrato: “shall”, e gente que virou “the Tenant” e “the Owner”.',
          ],
          [
            '“Satellite images show fourteen islands of plastic in the bay, according to the Pelican Institute. The largest is 60 meters long.”',
            'Neutral',
            'Uma notícia, com instituto inventado: frases completas, sem cerimônia e sem intimidade.',
          ],
          [
            '“Dear Ms. Grant, I am writing to apply for the job of assistant baker. I have three years of experience.”',
            'Formal',
            '“Dear Ms.” e “I am writing to” abrem uma carta de emprego. A pessoa está ali: “I have”.',
          ],
          [
            '“omg did u see errols new hat?? 😭 he looks like a lamp lol”',
            'Very Informal',
            '“omg”, “u”, “lol”, um emoji e nenhuma maiúscula, nem para Errol.',
          ],
          [
            '“Okay, I’ll be honest: I’ve never liked mangoes. Yes, I live in Jamaica. Please don’t tell my aunt.”',
            'Informal',
            '“I’ll”, “I’ve” e um segredo contado ao leitor. Mas as frases estão inteiras, sem gíria nem abreviação.',
          ],
          [
            '“A significant difference in call frequency was observed between the two frog populations (p < 0.01).”',
            'Very Formal',
            'Termos técnicos, e ninguém na frase: “was observed”. Alguém, porém, passou a noite com os sapos.',
          ],
        ),
        game(
          't6-finalidade',
          {
            title: '🎯 O que ele quer de mim?',
            instruction: 'Qual é a finalidade comunicativa principal deste texto?',
            cup: 5,
            item: 'Texto',
          },
          [
            '“1. Put the tiles face down. 2. Shuffle them. 3. Take seven. 4. The player with the highest double starts.”',
            ['To instruct', 'To inform', 'To persuade', 'To entertain', 'To express'],
            'Passos numerados e verbos que dão ordens: “put”, “shuffle”, “take”.',
          ],
          [
            '“The Homerus swallowtail is a butterfly that lives only in Jamaica. With its wings open, it can measure 15 centimeters.”',
            ['To inform', 'To persuade', 'To instruct', 'To express', 'To evaluate'],
            'Onde vive e quanto mede: dois fatos, e nenhum pedido ao leitor.',
          ],
          [
            '“Four hundred neighbors already read with us! Your first month is free. Join the Book Bus today, before the seats are gone.”',
            ['To persuade', 'To inform', 'To instruct', 'To express', 'To evaluate'],
            'Os outros já foram, os lugares acabam, e o fim chama: “Join”.',
          ],
          [
            '“The sun came up behind the mountains, and I forgot my wet shoes. I felt very small, and I liked it.”',
            ['To express', 'To inform', 'To persuade', 'To instruct', 'To evaluate'],
            '“I felt”, “I liked”: o nascer do sol está ali pelo que fez com alguém.',
          ],
          [
            '“The game is beautiful, and the music is even better. But the last level is too short. Seven out of ten.”',
            ['To evaluate', 'To inform', 'To persuade', 'To entertain', 'To express'],
            'Um ponto a favor, um contra e uma nota: “seven out of ten”.',
          ],
          [
            '“My goat ate my homework. The teacher didn’t believe me, so I brought the goat. Now the goat has my desk, and better grades.”',
            ['To entertain', 'To inform', 'To instruct', 'To express', 'To evaluate'],
            'Cada frase prepara a última. Depois dela não há nada a fazer, a não ser rir.',
          ],
        ),
        pairs(6, {
          register: 'registro, grau de cerimônia',
          audience: 'público',
          slang: 'gíria',
          contraction: 'I’m, don’t, it’s',
          polite: 'educado, gentil',
          'to persuade': 'convencer',
          'to entertain': 'divertir',
          'to evaluate': 'dizer se é bom ou ruim',
        }),
        statements(6, {
          true: [
            [
              'O mesmo assunto pode dar textos de registros muito diferentes.',
              'O público (audience) e a finalidade (purpose) mudam, e as palavras vão atrás.',
            ],
            [
              'Saber a finalidade de um texto ajuda a decidir como lê-lo.',
              'De uma instrução (to instruct) você quer a ordem dos passos. De um convite que persuade (to persuade), quer saber também o que ele não contou.',
            ],
          ],
          false: [
            [
              'O registro é a escolha entre palavras difíceis e palavras fáceis.',
              'Também contam as contrações, a pontuação, o tamanho das frases e o jeito de tratar o leitor.',
            ],
            [
              'Um texto que quer persuadir está vendendo alguma coisa.',
              'Pode pedir silêncio, um voto ou uma peça de volta. Vender é um caso de “to persuade”.',
            ],
            [
              'Gírias e emojis dão simpatia a um pedido formal de emprego em inglês.',
              'Ali eles mostram que o autor não pensou em quem lê. No grupo de amigos, o estranho seria “Dear Sir”.',
            ],
          ],
        }),
      ],
    },
  ],

  activities: [
    lab(
      6,
      sentence(
        'The purpose of a text decides how the author speaks to us.',
        'A finalidade de um texto decide como o autor fala conosco.',
        ['onde', 'leitor', 'esconde', 'título'],
        [
          'us',
          'to us = conosco, a nós',
          '“Purpose” é a finalidade, o para quê de uma coisa.',
          'Write to us!',
          'What is the purpose of this button?',
        ],
      ),
      sentence(
        'Formal register avoids contractions and prefers complete sentences.',
        'O registro formal evita contrações e prefere frases completas.',
        ['informal', 'usa', 'gírias', 'curtas'],
        [
          'to avoid',
          'to avoid = evitar',
          'Na carta formal, “I’m” volta a ser “I am”, e “can’t” volta a ser “cannot”.',
          'Avoid the bridge on Mondays.',
          'My cat avoids water.',
        ],
      ),
      sentence(
        'The reader decides whether a letter should be formal.',
        'O leitor decide se uma carta deve ser formal.',
        ['autor', 'informal', 'quando', 'longa'],
        [
          'whether',
          'whether = se',
          'Aparece quando há dúvida entre dois caminhos. Soa igual a “weather”, o tempo que faz.',
          'I don’t know whether she is home.',
          'Ask whether the bus is late.',
        ],
      ),
      sentence(
        'A persuasive text wants to change what you will do tomorrow.',
        'Um texto persuasivo quer mudar o que você vai fazer amanhã.',
        ['ontem', 'contar', 'ninguém', 'leu'],
        [
          'will',
          'will do = vai fazer',
          '“Will” leva o verbo para o futuro, e serve para todas as pessoas.',
          'She will send the tile.',
          'It will rain.',
        ],
      ),
      sentence(
        'Informal language sounds like a conversation between friends.',
        'A linguagem informal parece uma conversa entre amigos.',
        ['formal', 'carta', 'briga', 'contra'],
        [
          'sounds like',
          'sounds like = parece, pelo som',
          'Para o que se vê, diz-se “looks like”. Para o que se ouve, “sounds like”.',
          'It sounds like rain.',
          'He looks like a lamp.',
        ],
      ),
    ),
  ],

  questions: [
    task(
      'Uma bicicleta, três finalidades',
      'Escolha três das seis finalidades. Escreva em inglês uma frase para cada uma, todas sobre a mesma bicicleta velha. Ao lado, anote a palavra que denuncia a finalidade.',
      'Comece pelo verbo. Quem instrui dá ordens, quem avalia pesa o bom e o ruim, e quem expressa costuma dizer “I”.',
      'Com um guarda-chuva: “It opens with one button” informa. “Dry it before you close it” instrui. “I feel brave under it” expressa. Denunciam: “opens”, que conta um fato, a ordem “dry” e o “I feel”.',
    ),
    task(
      'As respostas trocadas',
      'À dona de uma padaria: “hey!! saw ur ad, i want the job lol. when do i start”. À melhor amiga: “Dear Ms. Brown, I have received your joke and find it amusing.” O que cada uma deve ter pensado? Reescreva uma das mensagens, em inglês.',
      'Imagine a cara de quem abre a mensagem. Depois mude o necessário, e só: a saudação, uma contração, uma abreviação.',
      'Tanika escreveu ao vizinho de noventa anos: “gimme ur hammer pls”. Ele procurou “gimme” no dicionário. No degrau dele: “Good morning, Mr. Reid. Could I borrow your hammer?”',
    ),
    task(
      'O degrau do meio',
      'Num teatro: “Guests are kindly requested to refrain from eating during the performance.” No sofá: “stop eating my chips lol”. Escreva em inglês um pedido neutro, entre os dois. Em que lugar cada um dos três ficaria bem?',
      'O neutro não se enfeita nem se desarruma. “Please” e um verbo costumam bastar.',
      'Entre “Silence shall be observed in the reading room” e “shhh!!” cabe “Please be quiet”. O primeiro mora num regulamento, o segundo na carteira ao lado, e o do meio numa parede.',
    ),
    task(
      'Quatro alavancas',
      '“The whole street already dances with us! Only five places left. Your teacher is Errol, champion of 1987. Remember how happy your feet were?” Que alavanca da persuasão cada frase puxa? Qual delas moveria você?',
      'Pergunte o que cada frase quer provocar: vontade de ir junto, medo de perder, respeito ou saudade?',
      'Na feira: “Last three pineapples!” é pressa. “My mother chose them herself” é autoridade, porque a mãe entende do assunto, e também emoção. Uma frase pode puxar duas alavancas.',
    ),
    task(
      'Cinco mensagens num minuto',
      'No celular inventado de Leroy: “By continuing, you accept the terms set out below.” · “Your chickens miss you! Come back to the farm!” · “Your bus leaves at 4:10.” · “where r u??” · “Dear student, your library card is ready.” Ponha-as em ordem, da mais formal à mais informal. Quem fala em cada uma?',
      'Ache primeiro as duas pontas. Depois veja de qual delas cada mensagem do meio está mais perto.',
      'Noutro celular: “Your appointment has been confirmed” fica no alto, e “dinner’s ready!” fica embaixo. A primeira é de um sistema que trata todos igual. A segunda só pode ser de casa.',
    ),
    task(
      'O mar para dois leitores',
      'O mar está mais quente do que há cinquenta anos. Conte isso em inglês a uma criança de seis anos e, depois, a uma reunião de pescadores. Além das palavras, o que mudou?',
      'Comece pelo que cada um já conhece: um banho, um peixe, uma rede. “The sea is…” serve para os dois.',
      'A luz das cidades apaga as estrelas. A uma criança: “The stars are shy. Our lamps are too bright for them.” A um clube de astronomia: “City lights make it hard to see faint stars.” Mudou também o que cada um pode fazer com a notícia.',
    ),
    task(
      'Uma mensagem por dentro',
      '“Tanika! Big news: the band needs a drummer, and you hit things so well. Practice is on Thursday. Say yes, say yes, say yes! Shanice” Qual é a finalidade principal? Quem é a leitora? Qual é o registro? Prove com palavras da mensagem.',
      'Há uma notícia e há um elogio. Para saber qual finalidade manda, veja o que Shanice espera que aconteça depois.',
      '“Devon, your soup was a surprise. The salt won. Next time, call me first. Love, Grandma.” Ela avalia a sopa, e o fim revela o que quer: um telefonema. O registro é informal: “Love”, e uma brincadeira com o sal.',
    ),
  ],

  quiz: {
    id: 'quizT6Container',
    questions: [
      {
        text: [
          'The road to the Blue Mountains is open again. Rain and mud closed it for eleven days. Buses leave at seven and at nine, and the trip takes one hour. “The best view in Jamaica,” says Errol, the driver, who looks only at the road. Bring a jacket: it is cold at the top.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'O texto foi escrito, antes de tudo, para',
        right: [
          'dar uma informação',
          'A estrada reabriu, os ônibus têm hora: depois de ler, você fica sabendo.',
        ],
        wrong: [
          ['convencer o leitor', 'Ninguém insiste na viagem. O elogio à vista é do motorista.'],
          ['ensinar a fazer algo', '“Bring a jacket” é uma ordem só, no fim, e de passagem.'],
          ['contar um sentimento', 'Errol gosta da estrada. O texto não é sobre isso.'],
          ['julgar uma qualidade', '“The best view” julga, entre aspas. O jornal não dá nota.'],
        ],
      },
      {
        q: 'Aqui está um mesmo pedido em cinco registros. Qual das frases é informal, sem ser muito informal?',
        right: [
          'Hi, Leroy! I’m still waiting for my ladder.',
          '“Hi” e “I’m” dão intimidade. As palavras estão inteiras, e a pontuação também.',
        ],
        wrong: [
          [
            'The undersigned requests the return of one ladder.',
            'Quem chama a si mesmo de “the undersigned” está no alto da escada.',
          ],
          [
            'I would be grateful if you could return my ladder.',
            '“I would be grateful” é de carta formal. Há uma pessoa ali, e de gravata.',
          ],
          [
            'Please bring back the ladder before Friday.',
            'É o degrau do meio: nem cerimônia nem intimidade.',
          ],
          [
            'yo leroy u still got my ladder lol',
            '“yo”, “u”, “lol” e nenhuma maiúscula: desceu um degrau a mais.',
          ],
        ],
      },
      {
        text: [
          'The mango tree on our corner is ninety years old. Four generations played dominoes under it. I still smell the fruit when I can’t sleep. On Friday, the town chooses between the tree and six parking spaces. A car can sleep anywhere. The meeting is at seven, and there is a chair with your name on it.',
          source('Texto de um mural, escrito para este livro.'),
        ],
        q: 'O texto foi escrito, antes de tudo, para',
        right: [
          'convencer o leitor',
          'A idade, a saudade e o carro que dorme em qualquer lugar levam à mesma cadeira: a sua, na reunião.',
        ],
        wrong: [
          [
            'dar uma informação',
            'O dia e a hora estão ali para que você apareça, e do lado da árvore.',
          ],
          ['ensinar a fazer algo', 'Não há passos a seguir. Há uma escolha a fazer.'],
          ['contar um sentimento', 'A saudade da fruta é verdadeira, e também é uma alavanca.'],
          [
            'divertir quem lê',
            'O carro que dorme faz sorrir. Depois do sorriso, ainda há a sexta-feira.',
          ],
        ],
      },
      {
        text: [
          'A hurricane is a very big wind that walks in circles. It has one eye, and the eye is quiet. When it comes near, boats go home, and hotels close their windows. We close ours too. Then we sit on the big bed and count. Can you blow like the wind? Softer!',
          source('Texto escrito para este livro.'),
        ],
        q: 'Pelo jeito de explicar, o texto foi escrito para',
        right: [
          'crianças pequenas',
          'O vento anda, o olho é quieto, e no fim há uma brincadeira de soprar.',
        ],
        wrong: [
          [
            'turistas de passagem',
            'Os hotéis aparecem. Mas “we close ours” fala com quem é de casa.',
          ],
          ['capitães de barco', 'Eles precisariam de hora, rumo e força do vento.'],
          ['donos de hotel', 'Fecham as janelas no texto, e não são chamados a ler.'],
          [
            'estudantes de ciências',
            'O olho do furacão é ciência. Aqui ele vem sem nenhum termo dela.',
          ],
        ],
      },
      {
        text: [
          '**First version.** I lost the key to the music room on Monday. I found it on Tuesday, in my shoe.',
          '**Second version.** The key to the music room was lost on Monday. It was found on Tuesday, in a shoe.',
          source('Recados escritos para este livro.'),
        ],
        q: 'O que Leroy fez para deixar o recado mais formal?',
        right: [
          'Tirou a pessoa da frase',
          'A chave “was lost”, e o sapato é de ninguém. O tom impessoal também serve de esconderijo.',
        ],
        wrong: [
          ['Desfez as contrações', 'Não havia nenhuma: “I lost” e “I found” já estavam inteiros.'],
          ['Trocou uma gíria', 'A primeira versão é simples, e não tem gíria.'],
          ['Completou as abreviações', 'Os dias da semana vinham por extenso desde o começo.'],
          ['Juntou as frases curtas', 'Eram duas frases, e continuam sendo.'],
        ],
      },
      {
        text: [
          'In January, I stopped driving to work. The walk takes 25 minutes, and the drive takes 40. I know eleven dogs by name. I arrive awake. Do you live near your job? Try it for one week. Your shoes are ready, and so is the sidewalk.',
          source('Postagem escrita para este livro.'),
        ],
        q: 'Quais são a finalidade principal e o registro dessa postagem?',
        right: [
          'persuadir, em registro neutro',
          'Minutos, cachorros e sapatos levam a “Try it”. Não há contrações, gírias nem cerimônia.',
        ],
        wrong: [
          [
            'avaliar, em registro formal',
            'Ela compara carro e caminhada, mas para mover o leitor. E de formal não há marca.',
          ],
          [
            'expressar, em registro informal',
            'O texto diz “I”, e fala mais de minutos do que de sentimentos.',
          ],
          [
            'informar, em registro muito formal',
            'Há números, e eles servem a um convite. “Eleven dogs” não cabe num contrato.',
          ],
          [
            'instruir, em registro informal',
            '“Try it” é um convite. Ninguém precisa aprender a andar.',
          ],
        ],
      },
      {
        text: [
          '**To my little brother:** Wash the rice. Close the gate. Feed the small cat, the one that [[bites|morde]].',
          '**To Grandma Tanika:** Could you wash the rice, please? Could you close the gate? And would you feed the small cat, the one that bites?',
          source('Bilhetes escritos para este livro.'),
        ],
        q: 'Devon precisou do mesmo favor de duas pessoas. O que ele mudou para a avó?',
        right: [
          'Transformou ordens em pedidos',
          '“Could you” e “would you” fazem o serviço que “a senhora” faz em português.',
        ],
        wrong: [
          [
            'Trocou os termos técnicos',
            'Arroz, portão e gato são as mesmas palavras nos dois bilhetes.',
          ],
          [
            'Encurtou as frases longas',
            'Elas cresceram. Em inglês, a gentileza costuma ocupar espaço.',
          ],
          [
            'Tirou as brincadeiras',
            'O gato que morde continua no fim, e talvez nem seja brincadeira.',
          ],
          ['Acrescentou um exemplo', 'As tarefas são as mesmas três.'],
        ],
      },
      {
        text: [
          table(
            ['To', 'Message'],
            ['The judge', 'Your Honor, the ladder is mine.'],
            ['Grandma', 'I’m coming at six. Save me the corner of the cake!'],
            ['My best friend', 'Dear Leroy, your singing was terrible. I miss it.'],
            ['A customer', 'Good morning! Your bike’s ready. Sorry for the wait.'],
            ['My teacher', 'hey miss, cant do the test fri, gimme monday k?'],
          ),
          source('Mensagens escritas para este livro.'),
        ],
        q: 'Shanice mandou cinco mensagens. Em qual delas o registro não serve a quem lê?',
        right: [
          'Na da professora',
          'É um pedido, a quem pode dizer não, e vem com “gimme” e “k”. Faltou o “could you”.',
        ],
        wrong: [
          ['Na da juíza', 'É curta, e não é rude: “Your Honor” faz a reverência.'],
          ['Na da avó', 'Ela dá ordens à avó, com um carinho que dispensa o resto.'],
          ['Na do amigo', '“Dear” também abre carta de amigo. A franqueza prova a amizade.'],
          ['Na da cliente', 'A contração não atrapalha: uma oficina pode ser cordial.'],
        ],
      },
      {
        text: [
          'It is hereby announced that, in accordance with Article 12, the annual games shall be held in the garden. Fees shall be paid at the gate. Those who joined after May shall not vote for president. Those who sing during the vote shall be asked to leave.',
          source('Aviso escrito para este livro.'),
        ],
        q: 'O aviso, muito formal, foi escrito para informar os',
        right: [
          'sócios de um clube',
          'Pagam taxa, elegem presidente, e cada um entrou numa data: “joined”. Jogar, pelo visto, também é assunto sério.',
        ],
        wrong: [
          ['candidatos a um emprego', 'Há regras e uma escolha, mas quem vota são os leitores.'],
          [
            'compradores de uma casa',
            'O jardim e a taxa fariam pensar nisso. Casa não tem presidente.',
          ],
          ['leitores de um jornal', 'Um jornal daria a notícia em tom neutro, e a quem quisesse.'],
          ['alunos de uma escola', 'Há jogos e jardim. Mas não se fala de turma nem de professor.'],
        ],
      },
      {
        text: [
          '**Letter.** Dear Sir or Madam, On Sunday at five, the power went out on our street. There was a cake in my oven, and it is now a stone. I would like to know who will pay for the eggs.',
          '**Phone message.** no power AGAIN 😭 my cakes a rock lol. want some?? bring a hammer',
          source('Textos escritos para este livro.'),
        ],
        q: 'Os dois textos falam da mesma falta de luz. O que mais eles têm em comum?',
        right: [
          'O autor',
          'É o mesmo bolo, e quem o perdeu escreveu duas vezes: uma para reclamar, outra para rir.',
        ],
        wrong: [
          ['A finalidade', 'A carta cobra os ovos. A mensagem convida para a desgraça.'],
          ['O registro', 'De “Dear Sir or Madam” a “lol” há três degraus.'],
          ['O público', 'Um texto vai para a companhia de luz, e o outro para alguém com martelo.'],
          ['O meio', 'Um é carta, e o outro, mensagem de celular.'],
        ],
      },
    ],
  },
});
