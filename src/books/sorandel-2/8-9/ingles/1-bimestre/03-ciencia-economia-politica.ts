/*
 * Defines the third topic, on English in science, economics and politics, and exports what
 * `topic(...)` returns for it. One story, a frog researcher invited to a meeting in Accra, links
 * the three sections: her paper leads to the science part, and sessions from the meeting's
 * programme introduce the other two. The game board then sorts words under those same three fields
 * plus Tecnologia, and the quiz replays the arguments in new short scenes. The number 3 goes to
 * `words`, `flash` and `board`, in step with the `t3` id, and all of it runs once at load.
 */
import { callout, figure, heading, source, topic } from '#book/write.ts';
import { board, flash, words } from './pieces.ts';

/**
 * The chart's figures live in the `alt` text here as well as in the SVG, so both need the same
 * edit. Paul's 40 + 5 makes 45 hours and Dulcineide's 60 + 30 makes 90; the gap is 20 hours in
 * writing but 25 in correcting, which is the part the hint on the chart question leads to. The
 * last quiz item depends on the six UN languages listed in the reading: Moçambique is right
 * because português is absent, while árabe, espanhol, inglês and russo rule out the others. In
 * `board`, each category key holds its own two words, eight in total, so a word's key is its
 * answer.
 */
export default topic({
  id: 't3',
  title: 'Ciência, economia e política',
  skills: ['EF09LI18'],
  reading: [
    'Um sapo de gravata fala ao microfone. Embaixo dele está escrito: *I SPOKE ABOUT FROGS IN ACCRA*. Dona Marinete vende essa camiseta há um ano como “a do cantor”.',
    'Accra é a capital de Gana, na África. A dona da camiseta é Dulcineide, bióloga, que passou nove anos à beira de um igarapé ouvindo sapos cantarem antes da chuva. Escreveu tudo em português, numa revista brasileira. Doze pessoas leram. A décima terceira mandou este e-mail:',
    callout(
      'Your frogs',
      'Dear Dr. Dulcineide, I am a scientist in Ghana. I study [[frogs|sapos, rãs]] that sing before the rain. Your [[research|pesquisa]] is about the same thing!',
      'But only the first paragraph is in English. My computer translates the [[rest|resto]], and it says: “The frogs wear the rain like a grandmother.” Is this a [[discovery|descoberta]] or a mistake?',
      'Please write it in English, and come to our [[meeting|encontro, reunião]]. Akosua',
    ),
    source('E-mail escrito para este livro.'),

    heading('Ciência: quem lê quem'),
    'O parágrafo que Akosua conseguiu ler é o **abstract**, o resumo em inglês. Muitas revistas científicas do Brasil o pedem, e algumas já publicam o artigo inteiro nessa língua. Assim, um erro achado na Noruega corrige uma conta feita no Acre. Em compensação, quem mora ao lado do igarapé pode ficar sem ler o que se descobriu nele.',
    'E escrever em outra língua custa. O gráfico é inventado, mas o problema não: pesquisadores que não são **nativos** contam que levam mais tempo e ouvem mais pedidos de correção.',
    figure('03-horas.svg', {
      alt: 'Gráfico de barras com as horas gastas num mesmo artigo. Paul, de Londres: 40 para escrever e 5 para corrigir o inglês. Dulcineide, do Acre: 60 para escrever e 30 para corrigir.',
      caption: 'Dois artigos, o mesmo sapo. Dados inventados para este livro.',
    }),

    heading('Economia: quem contrata quem'),
    'No encontro havia mais do que sapos. Este é um pedaço do programa:',
    callout(
      'Tuesday, Room B',
      '9:00. Frogs and rain: new research from Brazil.',
      '10:30. Who [[pays for|paga]] a dry river? Prices, jobs and fish.',
      '2:00. One lake, three countries, no law. Can they [[share|dividir]] it?',
      '4:00. Coffee. Please speak to a [[stranger|desconhecido]].',
    ),
    source('Programa inventado para este livro.'),
    'A sala das 10h30 tratava de dinheiro. Contratos entre empresas de países diferentes são feitos muitas vezes em inglês, e há empregos que o exigem. Por isso existem **índices de proficiência**, listas que comparam o inglês dos países. Antes de acreditar numa delas, pergunte quem fez a prova. Se só responderam pessoas que quiseram, pela internet, a lista fala delas. É uma **amostra**, e não o país.',

    heading('Política: quem ouve quem'),
    'A sala das duas horas tratava de leis e acordos. O lugar mais conhecido para isso é a **ONU** (*UN, United Nations*), que tem seis línguas oficiais: árabe, chinês, espanhol, francês, inglês e russo. O português não está entre elas. Um país pode discursar na sua língua, desde que providencie a **interpretação**, a tradução feita na hora. É o que o Brasil costuma fazer quando abre o debate dos chefes de Estado, todo ano, em Nova York.',
    'Dulcineide falou das nove às nove e vinte. Tremeu, esqueceu a palavra *rain* e fez o barulho dela com os dedos na mesa. Akosua foi a primeira a bater palmas. O sapo da gravata veio depois, de presente.',
    words(3),
  ],

  parts: [
    {
      title: '🎮 Jogos',
      reading: [
        flash(3),
        board(
          3,
          { title: '🗂️ De que área é a palavra?', of: 'palavras', what: 'as categorias' },
          {
            Ciência: ['laboratory', 'experiment'],
            Economia: ['salary', 'money'],
            Política: ['election', 'president'],
            Tecnologia: ['keyboard', 'software'],
          },
        ),
      ],
    },
  ],

  questions: [
    {
      ask: 'Dulcineide deve publicar a próxima pesquisa em português ou em inglês? Defenda uma das duas e diga o que se perde com ela.',
      hint: 'Imagine um músico que só pode tocar uma noite: na praça da sua cidade ou numa rádio de outro país. Quem o ouviria em cada lugar? Quem sentiria falta? Escolher bem não é esconder a perda, é saber o nome dela.',
    },
    {
      ask: 'O computador traduziu: “The frogs wear the rain like a grandmother.” Que frase em português pode ter saído assim? Invente-a.',
      hint: 'A máquina às vezes troca o sentido de uma palavra que tem dois. “O banco está cheio” pode virar um assento lotado de dinheiro. Procure em português palavras que sirvam ao mesmo tempo para roupa, chuva e família.',
    },
    {
      ask: 'Leia o gráfico das horas. Que ajuda um encontro de cientistas poderia dar a quem escreve em outra língua? Proponha duas.',
      hint: 'Veja em que parte da barra está a maior diferença e ataque essa parte. Se numa corrida um dos atletas larga de mais longe, há várias saídas: mudar a largada, o relógio ou o prêmio. Cada uma resolve uma coisa diferente.',
    },
    {
      ask: 'Escreva em inglês o título de uma pesquisa sobre um bicho ou uma planta de perto de você. De três a sete palavras.',
      hint: 'Um bom título diz quem e o quê: “Frogs and rain”, “Why cats hate Mondays”. Comece com duas palavras ligadas por “and”. Se couber uma pergunta com “why” ou “how”, o leitor já chega curioso.',
    },
    {
      ask: 'Uma lista diz que o país X fala inglês pior do que o país Y. Escreva três perguntas para quem fez a lista.',
      hint: 'Experimente com “a escola Azul corre mais do que a Verde”. Quem correu? Foram escolhidos ou se ofereceram? Todos tinham tênis? As mesmas dúvidas servem para provas de língua, e você pode achar outras.',
    },
    {
      ask: 'A ONU decide aceitar uma sétima língua oficial. Que critério você usaria para escolhê-la? Explique em poucas linhas.',
      hint: 'Há mais de uma medida: número de falantes, de países, de continentes, línguas que nunca são ouvidas. Para escolher o prato de uma festa, uns contariam votos, e outros, quem não pode comer os demais. Diga qual é a sua conta e por quê.',
    },
    {
      ask: 'Às quatro horas, o programa pede: “Please speak to a stranger.” Por que pôr isso num encontro de ciência? Responda com um exemplo.',
      hint: 'Muita coisa boa começa fora da aula. Dois pedreiros que dividem a marmita podem descobrir que um tem areia sobrando, e o outro, telha. Pense em duas pessoas do encontro que nunca se sentariam juntas, e no que cada uma sabe.',
    },
    {
      ask: 'Quem mora ao lado do igarapé não lê inglês. Como Dulcineide pode contar a ele o que descobriu? Planeje em três passos.',
      hint: 'Um médico que descobre algo sobre o joelho não lê o artigo ao paciente: mostra, pede que ele dobre a perna, compara com uma dobradiça. Pense no lugar, no que se pode ver ou ouvir ali, e na pergunta que o vizinho faria.',
    },
  ],

  quiz: {
    id: 't3-quiz-wrap',
    questions: [
      {
        text: [
          'My [[paper|artigo]] about frogs is in English now. For two weeks, nothing happens. Then a man in Norway writes: “Nice frogs! But look at page 4. Is it 30 [[eggs|ovos]] or 300?” I look. Oh no! My [[cousin|prima]] asks: “Are you rich now? Are you famous? Do they want you in Norway?” No, no and no. But I love page 4 today.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'O que a pesquisadora ganhou por publicar em inglês?',
        right: [
          'Uma correção',
          'Um leitor distante viu o zero que faltava, e a página 4 ficou certa.',
        ],
        wrong: [
          ['Um pagamento', 'A prima pergunta se ela está rica. A resposta é não.'],
          ['Um convite', 'O homem da Noruega elogia os sapos, mas não a chama para ir lá.'],
          ['Uma premiação', 'Fama também está entre os três “não”.'],
          ['Uma tradução', 'O artigo já estava em inglês quando ele o leu.'],
        ],
      },
      {
        text: [
          '*River Notes* is a Brazilian [[journal|revista científica]], and now it is only in English. The editor has readers in ten countries. The translator has work every week. The student learns five new words a day. Ozimar is a [[fisherman|pescador]]. He [[showed|mostrou]] the scientists where the fish sleep. The new *River Notes* is on his table. He looks at the photos.',
          source('Texto sobre uma revista inventada para este livro.'),
        ],
        q: 'Quem perdeu alguma coisa quando a revista deixou de sair em português?',
        right: ['O pescador', 'O saber dele está nas páginas, e só as fotos ainda falam com ele.'],
        wrong: [
          ['A editora', 'Ela ganhou leitores em dez países.'],
          ['A tradutora', 'Para ela, a mudança trouxe trabalho toda semana.'],
          ['O estudante', 'Dá mais trabalho ler assim, e ele sai com cinco palavras por dia.'],
          ['O leitor de fora', 'Antes ele não lia a revista. Agora lê.'],
        ],
      },
      {
        text: [
          'Paul is from London. He starts his [[paper|artigo]] on Monday and [[sends|envia]] it on Friday. Dulcineide starts on Monday, too. She writes, asks a friend, writes [[again|de novo]], asks again. Her friend doesn’t want money, only coffee. In June, [[both|os dois]] papers are out, and both are good. Paul is already at the river with another frog.',
          source('Caso inventado para este livro.'),
        ],
        q: 'O que o inglês custou a Dulcineide, e não a Paul?',
        right: [
          'Tempo',
          'Ele gastou cinco dias. Enquanto ela corrigia, ele já estava em outra pesquisa.',
        ],
        wrong: [
          ['Dinheiro', 'A amiga corrigiu em troca de café.'],
          ['Qualidade', 'Os dois artigos são bons, diz o texto.'],
          ['Reconhecimento', 'Os dois saíram em junho. Ninguém ficou sem o seu.'],
          ['Amizade', 'A amiga foi consultada várias vezes e continua aceitando café.'],
        ],
      },
      {
        text: [
          '**THE BIG ENGLISH TEST**',
          'Free! Online! 20 minutes! Do it at home, alone or with your cat. Last year, 2,000 people in your country clicked on START. Some were students, and some had jobs with [[foreigners|estrangeiros]]. Here is the English [[level|nível]] of your country: LOW.',
          source('Anúncio inventado para este livro.'),
        ],
        q: 'De quem é, na verdade, o nível que o anúncio chama de “nível do país”?',
        right: [
          'De quem quis fazer a prova',
          'Só duas mil pessoas clicaram em START. É uma amostra, e ela se escolheu sozinha.',
        ],
        wrong: [
          ['De quem mora no país', 'É o que o anúncio dá a entender. Quase ninguém foi ouvido.'],
          ['De quem estuda inglês', 'Alguns eram estudantes. Os outros também entraram na conta.'],
          ['De quem trabalha com estrangeiros', 'Esses eram uma parte dos que clicaram.'],
          [
            'De quem fala inglês em casa',
            'O teste se faz em casa, mas não pergunta que língua há nela.',
          ],
        ],
      },
      {
        text: [
          'Welcome to the United Nations! Today you can speak the language of your country. Is it one of our six official languages? Then sit down and relax: our [[interpreters|intérpretes]] are ready. Is it a different one? No problem, but please [[bring|traga]] your own interpreter.',
          source('Aviso inventado para este livro, a partir de uma regra real.'),
        ],
        q: 'Cada visitante vai discursar na língua oficial do seu país. Qual deles precisa trazer um intérprete?',
        right: [
          'O de Moçambique',
          'Lá a língua oficial é o português, que não está entre as seis.',
        ],
        wrong: [
          ['O do Egito', 'Ele fala árabe, uma das seis.'],
          ['O do México', 'O espanhol está na lista.'],
          ['O da Jamaica', 'A língua oficial do país dele é o inglês.'],
          ['O da Rússia', 'O russo é uma das seis.'],
        ],
      },
    ],
  },
});
