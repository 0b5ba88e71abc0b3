/*
 * Builds a Portuguese textbook chapter about choosing sources and matching the way of reading to
 * the goal. It is plain data: one object literal goes to topic, and the imported helpers run while
 * that literal is evaluated, so their results sit among ordinary strings in reading order. One
 * library visit carries the reading, first through the parts of a book that let a reader in, then
 * through three reading speeds. The quiz reuses the names sondagem, seletiva and detida as its
 * answers, so renaming one in the reading means renaming it there too. The module keeps no state
 * of its own, and its one result is the default export.
 */
import { callout, heading, list, match, source, table, topic } from '#book/write.ts';

/**
 * The quiz answers depend on exact details in their passages, so edit both together. The pages 9,
 * 27, 44, 61, 80 must keep rising while the titles break the alphabet at “Por que”, or the list
 * stops being a sumário. In the dentist question, 33 is right because “extrações” sits under
 * barbeiros, and the wrong options 5, 12 and 40 are pages from the same index. The range 1890 to
 * 1910 has to contain 1902. In the story, eight books minus five returned leaves the three read
 * selectively. Apostrophes inside the text are typographic, since a straight one would end the
 * single-quoted string.
 */
export default topic({
  id: 'c12',
  title: 'Escolher fontes e modos de ler',
  skills: ['EM13LP12', 'EM13LP28'],

  reading: [
    'Biblioteca de Diamantina, quatro e dez da tarde. Fecha às seis. O clube de debate da cidade, amigo do nosso por carta, tinha pela frente oito livros, nenhuma internet e esta pergunta: **uma vez por mês, a cidade deveria apagar os postes para ver as estrelas?**',
    'Wesley abriu o primeiro livro na página 1. “Desde sempre, o céu encanta a humanidade.” Era um começo bonito, e havia mais 380 páginas.',
    'Geraldina, a bibliotecária, fechou o livro com o dedo dele dentro. “Antes de ler, pergunte se ele quer falar com você.”',

    heading('As portas de um livro'),
    list(
      'A **quarta capa**, do lado de trás, diz em poucas linhas do que ele trata. Elogia um pouco: é mãe.',
      'O **sumário** dá os capítulos, na ordem das páginas. Costuma estar no começo.',
      'O **índice remissivo**, no fim, põe os assuntos em ordem alfabética e diz em que páginas aparecem. Nem todo livro tem.',
    ),
    'Para entrar por essas portas é preciso uma **palavra-chave**. O grupo procurou “poluição luminosa” e não achou nada: os livros eram mais velhos do que a expressão. Geraldina mandou chamar os parentes dela. *Lâmpada, noite, iluminação, mariposa.*',
    table(
      ['Índice', 'Páginas'],
      ['iluminação a gás', '102'],
      ['lâmpadas: e insetos', '57, 60–63'],
      ['lua', '12'],
      ['mariposas', '*ver* lâmpadas'],
    ),
    source('Trecho de um índice inventado para este livro.'),

    heading('Três velocidades'),
    'No ano passado você viu que cada objetivo pede uma leitura. Naquela tarde, elas vieram em fila.',
    list(
      '**Sondagem**, dois minutos por livro: serve ou não serve? Cinco voltaram à estante.',
      '**Leitura seletiva**: nos três que ficaram, só as páginas que o índice prometia.',
      '**Leitura detida**: um único trecho, lido devagar, com lápis e até a última linha, porque ia ser citado. Era sobre as mariposas que dão voltas na lâmpada até cansar.',
    ),
    'Às dez para as seis, havia duas páginas de notas, cada uma com título, autor e página. Faltava saber o que acha da ideia quem volta a pé do trabalho à meia-noite. Isso não estava em livro nenhum. “Para essa”, disse Geraldina, apagando a luz, “a fonte é a rua.”',
    callout(
      'Dois minutos no relógio',
      'Pegue um livro que você nunca abriu e leia só a quarta capa, o sumário e um parágrafo do meio. Que pergunta ele responderia? Escreva-a num papel e deixe-o dentro, para o próximo.',
    ),
  ],

  activities: [
    match('c12', {
      title: 'Em que porta bater?',
      instruction: 'Toque numa pergunta. Depois, na parte do livro que a responde mais depressa.',
      pairs: [
        ['“Este livro trata do meu assunto?”', 'Quarta capa'],
        ['“Em que ordem vêm os capítulos?”', 'Sumário'],
        ['“Em que páginas se fala de corujas?”', 'Índice remissivo'],
        ['“O que quer dizer esta palavra difícil?”', 'Glossário'],
        ['“Que outros livros a autora consultou?”', 'Referências'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Você tem uma tarde e um armário de livros para responder: vale a pena dormir depois do almoço? Planeje as duas horas.',
      hint: 'Divida a pergunta antes de dividir o tempo. Para “É bom viajar sozinho?”, alguém procuraria a saúde num livro, os preços em outro e a solidão num terceiro. Que palavras-chave saem da sua? Reserve o fim para o trecho que merece lápis, e deixe uma pergunta para alguém que entende de rede.',
    },
    {
      ask: 'Faça o índice remissivo de uma semana da sua vida, com dez entradas.',
      hint: 'Use os dias no lugar das páginas: “chuva, seg., qua.; pão queimado, ter.; silêncio: ver dentista”. Ordem alfabética, por favor. Depois, dê o índice a alguém e peça que adivinhe o assunto principal da semana. A pessoa acertou?',
    },
  ],

  quiz: {
    id: 'quiz-c12-1',
    questions: [
      {
        text: [
          table(
            ['Livro', 'Quarta capa'],
            ['*Bandas de praça*', 'Os maestros que fizeram o coreto tremer, com fotos.'],
            ['*Ferro e madeira*', 'Como se ergue um coreto, parafuso por parafuso.'],
            ['*Passeios de domingo*', 'O coreto, o mercado e o mirante, com mapa e horários.'],
            ['*Contas da Câmara*', 'O que a cidade mandou fazer de 1890 a 1910, e a quem pagou.'],
          ),
          source('Livros inventados para este livro.'),
        ],
        q: 'Para descobrir quem construiu o coreto da cidade, em 1902, convém começar por',
        right: [
          'Contas da Câmara',
          'É o único que não fala em coreto, e o único que guarda o nome de quem recebeu pela obra.',
        ],
        wrong: [
          [
            'Bandas de praça',
            'Conta quem tocou lá dentro. Quem pregou as tábuas é outra história.',
          ],
          [
            'Ferro e madeira',
            'Ensina a construir um coreto qualquer, e não diz quem construiu este.',
          ],
          ['Passeios de domingo', 'Leva até o coreto de hoje, com horário e tudo.'],
        ],
      },
      {
        text: [
          'Segurei o tijolo de seiscentas páginas com respeito. Li duas vezes a quarta capa, depois os títulos dos capítulos e um pedaço do prefácio, em que o autor agradece ao gato. Eu procurava trens. Ele só tinha navios. Devolvi-o à estante. Levei quatro minutos, e três foram do gato.',
          source('Diário escrito para este livro.'),
        ],
        q: 'O que o autor do diário fez com esse livro foi uma',
        right: [
          'leitura de sondagem',
          'Ele quis saber se o livro lhe servia. Não servia, e a descoberta custou quatro minutos.',
        ],
        wrong: [
          ['leitura seletiva', 'Ela viria depois, nas páginas sobre trens, se o livro as tivesse.'],
          [
            'leitura detida',
            'Ler duas vezes parece vagar. Mas foram quatro minutos para seiscentas páginas.',
          ],
          ['releitura', 'A quarta capa ele releu. O livro, nem chegou a ler.'],
        ],
      },
      {
        text: [
          'Açúcar: o começo de tudo, 9',
          'Baunilha e outros ciúmes, 27',
          'Canela para os dias de chuva, 44',
          'Por que o bolo sola, 61',
          'Festas em que faltou garfo, 80',
          source('Parte de um livro inventado para este livro.'),
        ],
        q: 'Essas linhas foram tiradas',
        right: ['do sumário', 'São títulos de capítulos, na ordem das páginas: 9, 27, 44, 61, 80.'],
        wrong: [
          ['do índice remissivo', 'A, B, C… e então vem o “Por que”. O alfabeto era coincidência.'],
          ['da quarta capa', 'Ela apresentaria o livro em frases, sem números de página.'],
          ['do glossário', 'Ali, “baunilha” viria com uma explicação. Os ciúmes, talvez também.'],
        ],
      },
      {
        text: [
          'alho: dentes de, 5; no pão, 9',
          'barbeiros: e bigodes, 31; e extrações, 33',
          'boticas: remédios para dor de dente, 12',
          'ferreiros: alicates, 40; ferraduras, 41',
          source('Índice de um livro inventado sobre uma vila do século XIX.'),
        ],
        q: 'Aylla quer saber quem arrancava os dentes dos moradores da vila. Ela deve abrir o livro na página',
        right: [
          '33',
          '“Extração” é arrancar. Em muitas vilas, o barbeiro fazia a barba e também esse serviço.',
        ],
        wrong: [
          ['5', 'São dentes, sim, mas de alho. A palavra-chave caiu na panela.'],
          ['12', 'A botica aliviava a dor com remédio. O dente continuava no lugar.'],
          ['40', 'Um alicate ajudaria. O índice, porém, não diz que o ferreiro o usava em gente.'],
        ],
      },
      {
        text: [
          'Érico procurou “coruja” no índice, foi à página 80 e copiou: “A coruja traz azar”. No debate, leu a frase com voz de trovão. A adversária tinha o mesmo livro aberto e continuou: “… diziam os vizinhos, até que ela acabou com os ratos do celeiro”. Érico pediu um copo d’água.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que faltou a Érico foi uma',
        right: [
          'leitura detida',
          'Ele achou a página certa e parou no meio da frase. Um trecho que se vai citar é lido até o fim.',
        ],
        wrong: [
          ['palavra-chave', 'Tinha uma boa, “coruja”, e ela o levou à página 80.'],
          ['leitura seletiva', 'Essa ele fez: foi direto à página que lhe interessava.'],
          ['leitura de sondagem', 'O livro servia ao debate. Serviu até aos dois lados.'],
        ],
      },
    ],
  },

  curiosities: [
    'Os primeiros livros impressos quase nunca traziam número de página. Para voltar a um trecho, era contar folhas ou ter boa memória. 📜',
    'Achou um livro bom na estante? Olhe os dois vizinhos. As bibliotecas juntam os livros por assunto, e o melhor pode estar ao lado. 📚',
    'Anote a página na mesma hora em que anota a ideia. Procurar depois uma frase sem endereço é brincar de pegar com um fantasma. 👻',
  ],
});
