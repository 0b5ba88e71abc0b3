/*
 * Builds the lesson on the opinion article and exports it as the result of one topic call. The
 * reading prints a mock newspaper article with notes on its parts and then sets a thesis apart
 * from a mere subject. A sorting activity, a self-assessment, six open questions and a
 * ten-question quiz build on that. The helper calls run when the module is imported, and their
 * results sit in the arrays beside plain strings, so array order is the order of the lesson's
 * content. The quiz also asks about editorials, which topic t25 explains, and the editorial
 * printed there answers the article printed here.
 */
import { callout, figure, heading, source, topic } from '#book/write.ts';
import { classify, clipping, evaluate } from './pieces.ts';

/**
 * The quiz key has ten letters from A to E for ten questions, and a question has one right and
 * four wrong options, so adding, dropping or moving a question means editing key in step. An
 * option is a pair, the answer and then its explanation, and the explanations speak of content,
 * not of letters. The clipping notes rely on four paragraphs: thesis, two of arguments,
 * conclusion. Twelve benches is a shared figure, because t25 halves it to six and six. The last
 * open question sends readers back to the evaluate box, and the first one to the “não” test, so
 * both must stay.
 */
export default topic({
  id: 't24',
  title: 'O artigo de opinião',
  skills: ['EF89LP03'],

  reading: [
    'A praça do Sobral ganhou doze bancos novos, de cimento, lisinhos e sem encosto. Keila, que mora em frente, levou uma cadeira para a janela e um relógio. Ninguém ficou sentado mais de quatro minutos.',
    'Ela podia reclamar no portão. Preferiu o jornal:',
    clipping('t24-artigo', {
      title: 'A página de opinião',
      paper: 'O Ouriço',
      kicker: 'Opinião',
      headline: 'Banco sem encosto é banquinho',
      byline: 'Por Keila, moradora do Sobral',
      text: [
        'Banco de praça precisa de encosto. Os nossos doze chegaram sem nenhum, e a praça esvaziou.',
        'No sábado, marquei no relógio: quatro minutos foi o recorde. No muro da padaria, onde dá para encostar, a conversa passou de uma hora.',
        'Há quem goste do banco liso, porque serve para os dois lados. Serve, sim: para a gente se levantar por qualquer um deles.',
        'Uma tábua por banco resolve. A praça já tem sombra, pipoca e fofoca. Falta onde apoiar as costas.',
      ],
      notes: {
        byline: 'A **assinatura**. Quem opina é Keila, e é a ela que se responde.',
        lead: 'A **tese**: a ideia que o artigo defende. Ela cabe em uma frase.',
        text: 'Dois parágrafos de **argumentos**: uma contagem e uma resposta a quem pensa diferente. No último vem a **conclusão**, com um pedido.',
      },
    }),
    source('Artigo escrito para este livro.'),

    heading('Suba, que cabe mais um'),
    figure('24-onibus.svg', {
      alt: 'Um ônibus com três passageiros e uma motorista. No letreiro está escrito “tese”. Na lateral, “argumentos”. Na placa do ponto, “conclusão”.',
      caption: 'A motorista assina. O letreiro diz para onde se vai.',
    }),
    'O **artigo de opinião** leva o leitor de uma ideia a um ponto. Se o letreiro muda no meio da viagem, todo mundo desce. Se um argumento só ocupa lugar, peça licença e abra a porta.',
    'Tese não é assunto. “Os bancos da praça” é um assunto, e ninguém discorda dele. “Os bancos precisam de encosto” é uma tese: seu Zélio, que vira de lado conforme o sol, discordou na hora.',
    callout(
      'O teste do “não”',
      'Diga a sua tese e ponha um “não” na frente. “Não, banco não precisa de encosto.” Alguém sensato poderia dizer isso? Então há o que defender.',
    ),
  ],

  activities: [
    classify('t24-letreiro', {
      title: '🚌 Letreiro ou passageiro?',
      instruction:
        'Cléo escreveu sobre a quadra do bairro. Separe as teses, que dizem o que ela defende, dos argumentos, que dizem por quê. No fim, verifique.',
      zones: [
        {
          emoji: '🪧',
          label: 'Tese',
          items: [
            'A quadra deveria abrir às seis da manhã.',
            'Toda quadra precisa de uma torneira.',
            'O vôlei merece a mesma quadra que o futebol.',
          ],
        },
        {
          emoji: '💺',
          label: 'Argumento',
          items: [
            'Às nove, o cimento já queima o pé.',
            'No domingo, três jogadores foram beber água na farmácia.',
            'Os dois times têm o mesmo número de inscritos.',
          ],
        },
      ],
    }),
    evaluate(
      't24',
      'Encontro a tese de um artigo e a digo em uma frase.',
      'Separo a tese do assunto.',
      'Sei dizer o que cada parágrafo faz pela tese.',
      'Reparo em quem assina.',
      'Percebo se é uma pessoa ou o jornal quem fala.',
    ),
  ],

  questions: [
    {
      ask: 'Transforme um assunto de que você gosta em uma tese que alguém possa contrariar.',
      hint: '“Gatos” é um assunto. “Gato devia pagar aluguel” é uma tese, e o gato discorda. Escreva o seu assunto e pergunte: o que eu mudaria, manteria ou proibiria nele? A resposta costuma ter um verbo como “deve”, “precisa” ou “merece”. Depois faça o teste do “não”.',
    },
    {
      ask: 'Que argumento faria você mudar de ideia sobre os bancos da praça?',
      hint: 'Escreva primeiro o que você pensa hoje. Depois imagine alguém que usa a praça de outro jeito: quem dança, quem dorme, quem vende, quem anda de cadeira de rodas. O que essa pessoa mostraria a você? Um bom argumento contrário merece ser escrito com capricho.',
    },
    {
      ask: 'Por que um artigo fica mais forte quando responde a quem discorda?',
      hint: 'Pense em alguém que vende guarda-chuvas e admite: “Com vento forte, ele vira, e eu conserto”. Você compraria dele ou de quem jura que nada vira? Diga o que a resposta faz pela confiança do leitor. ⚠️ Mostre isso com um exemplo seu, longe de bancos e praças.',
    },
    {
      ask: 'Escreva uma conclusão que peça alguma coisa a uma pessoa que possa resolver.',
      hint: 'Descubra antes quem tem a chave, a tinta ou a caneta. Para trocar a lâmpada do corredor, não adianta pedir ao mundo: é melhor pedir ao zelador, e dizer qual delas. Uma boa conclusão cabe em duas frases e não traz argumento novo. Qual seria a sua?',
    },
    {
      ask: 'O que muda num artigo quando o leitor sabe quem o assinou?',
      hint: 'Leia esta frase com duas assinaturas: “A feira devia ter mais barracas de pastel”. Primeiro, assina uma cliente com fome. Depois, o dono da fábrica de pastéis. A frase não mudou, e o seu jeito de ler talvez tenha mudado. Isso torna o argumento falso, ou só pede mais atenção?',
    },
    {
      ask: 'Que parte do artigo de opinião você ainda precisa treinar, e como vai fazer isso?',
      hint: 'Volte à caixa de autoavaliação deste tema e escolha um item sem marca. Um treino pequeno funciona melhor que uma promessa grande. Para achar teses, por exemplo, ouça uma discussão sobre futebol e anote, de cada pessoa, uma frase só. Conte como foi.',
    },
  ],

  quiz: {
    id: 't24quiz',
    label: 'Artigo de opinião e editorial',
    key: 'CADEDBEBAC',
    questions: [
      {
        text: [
          'Às sete, a vassoura passa. Às nove, a mangueira já cobriu o chão outra vez. Dizem que é sujeira. Pois debaixo desse tapete a terra guarda água, o besouro trabalha e as árvores mais velhas almoçam. Quem espera manga em dezembro devia agradecer. Deem férias à vassoura.',
          source('Artigo de um jardineiro, escrito para este livro.'),
        ],
        q: 'Que tese sobre a praça esse artigo defende?',
        right: [
          'A praça deve ficar com as folhas no chão',
          'O tapete que alimenta a terra são elas. Por isso a vassoura ganha férias.',
        ],
        wrong: [
          [
            'A praça deve ter mais árvores com frutas',
            'A manga aparece como prêmio de quem deixa a terra em paz.',
          ],
          [
            'A praça deve trocar as árvores mais velhas',
            'Elas são citadas com carinho: almoçam do que cai.',
          ],
          [
            'A praça deve ser regada logo de manhã',
            'A água entra na conta, mas é o tapete que a guarda.',
          ],
          [
            'A praça deve ser varrida mais tarde',
            'Às nove já está tudo coberto outra vez. Outro horário não mudaria nada.',
          ],
        ],
      },
      {
        text: [
          'Na rua do porto há uma oficina aberta até a meia-noite. Na rua de cima moram um encanador e a dona Elis, que tem furadeira desde mocinha e a empresta com bolo. Ali, a nossa caixa juntaria poeira. Que ela vá para quem ainda conserta torneira com barbante.',
          source('Trecho de artigo escrito para este livro.'),
        ],
        q: 'O artigo defende uma caixa de ferramentas para emprestar aos vizinhos. O que esse parágrafo faz pela tese?',
        right: [
          'diz onde a caixa não faria falta',
          'Oficina, encanador, furadeira com bolo: duas ruas já estão servidas.',
        ],
        wrong: [
          [
            'mostra o que acontece sem a caixa',
            'O barbante na torneira lembra isso, em meia frase. O parágrafo fala de quem não precisa dela.',
          ],
          [
            'conta onde a caixa já deu certo',
            'O que deu certo ali foi a furadeira da dona Elis. A caixa ainda não existe.',
          ],
          [
            'responde a quem recusa a caixa',
            'Ninguém a recusou. É o próprio artigo que a dispensa em duas ruas.',
          ],
          [
            'explica como a caixa funcionaria',
            'Falta dizer quem guarda, quem leva e quando devolve.',
          ],
        ],
      },
      {
        text: [
          '**Quem toca o sino?** *Por Rudá*',
          'O sino da capela tocou três vezes nesta semana, sem ninguém por perto. Subi à torre com uma lanterna e achei uma corda gasta. “É o vento”, diz Keila, da casa ao lado. O editorial deste jornal pede uma corda nova. Na página 2, Poliana escreve à redação: é o gato dela, que gosta de música.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Quem responde, no jornal, pela explicação do gato?',
        right: [
          'a leitora que escreveu uma carta',
          'Poliana escreveu à redação e pôs o nome embaixo. O gato não quis comentar.',
        ],
        wrong: [
          [
            'o repórter que assina a notícia',
            'Rudá subiu à torre e conta o que viu: uma corda. Do gato, só repete o que leu.',
          ],
          [
            'a moradora que deu uma entrevista',
            'Keila foi ouvida e apostou no vento. A frase dela está entre aspas.',
          ],
          [
            'o jornal que publicou um editorial',
            'O editorial fala da corda, e não de quem a puxa.',
          ],
          [
            'a editora que escolheu o título',
            'O título é uma pergunta e não culpa ninguém, nem o gato.',
          ],
        ],
      },
      {
        text: [
          'A rede de vôlei da Ponta da Praia tem um rasgo por onde passam a bola, o vento e um cachorro chamado Gol. Já a costuramos com barbante, cadarço e um colar. As três redes novas estão no depósito, e a chave sumiu em março. Foi o vigia que a perdeu, ou a secretaria que não a devolveu?',
          source('Artigo escrito para este livro.'),
        ],
        q: 'A última frase conclui o artigo com',
        right: [
          'uma dúvida sobre quem é o culpado',
          'Vigia ou secretaria? O texto acaba sem saber em que bolso está a chave.',
        ],
        wrong: [
          [
            'um pedido a quem pode resolver',
            'A pergunta cutuca os dois, mas não pede nada a nenhum deles.',
          ],
          [
            'um convite para que o leitor ajude',
            'Quem joga já ajudou, com barbante e cadarço. Agora falta uma chave.',
          ],
          [
            'uma volta à cena que abriu o texto',
            'Gol e o rasgo ficaram no começo. O fim leva ao depósito.',
          ],
          [
            'um elogio a quem cuida do material',
            'Três redes trancadas, sem chave, não são motivo de elogio.',
          ],
        ],
      },
      {
        text: [
          '**Artigo, por Iasmim:** A rua do campinho deve fechar para os carros aos domingos. É nela que se joga, se anda e se conversa.',
          '**Editorial:** Este jornal também chuta bola ali e contou dezoito bicicletas no domingo. Mas a farmácia do fim da rua abre até o meio-dia. Que os carros passem até essa hora. Depois dela, a rua é da bola.',
          source('Textos escritos para este livro.'),
        ],
        q: 'Sobre fechar a rua aos domingos, o editorial',
        right: [
          'concorda com o artigo em parte do dia',
          'Até o meio-dia, farmácia. Depois, a rua se fecha, como Iasmim queria.',
        ],
        wrong: [
          [
            'concorda com o artigo por outra razão',
            'A razão é a mesma: jogar, andar. O que muda é a hora de começar.',
          ],
          [
            'discorda do artigo e quer outro lugar',
            'A farmácia parece levar a isso. Mas o jogo continua na mesma rua.',
          ],
          ['discorda do artigo e não propõe nada', 'Há uma proposta, com hora marcada.'],
          [
            'apresenta os dois lados e não escolhe',
            'Ele conhece os dois lados, e reparte o domingo entre eles.',
          ],
        ],
      },
      {
        text: [
          'Na quinta-feira, a praça da Cadeia Velha ganhou um papagaio de cimento com dois metros de altura. Este jornal é a favor dele: na sombra das asas já cabem um tabuleiro e quatro jogadores. Dizem que tapa a vista. Fomos conferir, e atrás dele só há um muro, cinzento e descascado.',
          source('Editorial escrito para este livro.'),
        ],
        q: 'O que falta a esse editorial sobre a estátua?',
        right: [
          'um pedido a quem cuida da praça',
          'O muro descascado ficou à espera de uma frase que pedisse tinta a alguém.',
        ],
        wrong: [
          [
            'um motivo para a posição do jornal',
            'A sombra, com tabuleiro e quatro jogadores, é o motivo.',
          ],
          [
            'um fato que tenha provocado o texto',
            'A chegada do papagaio, na quinta-feira, é o fato.',
          ],
          [
            'uma posição do jornal sobre o caso',
            '“É a favor dele”: a posição está na segunda frase.',
          ],
          ['uma resposta a quem pensa diferente', 'O jornal foi até lá e respondeu com o muro.'],
        ],
      },
      {
        q: 'Em um artigo sobre o sinal do recreio, qual destas frases seria a tese?',
        right: [
          'O recreio merece um apito de verdade',
          'É uma ideia para defender, e alguém poderia discordar dela.',
        ],
        wrong: [
          [
            'Apito se ouve até no fundo do pátio',
            'É um argumento: diz por que o apito seria melhor.',
          ],
          ['Ontem o sinal tocou por meia hora', 'É o fato que deu vontade de escrever o artigo.'],
          ['Apito faz barulho, mas logo se cala', 'É a resposta a quem reclamaria do barulho.'],
          [
            'Quem tiver um apito, traga-o na segunda',
            'É um convite ao leitor, bom para a conclusão.',
          ],
        ],
      },
      {
        text: [
          'O carrossel da praça deve voltar a girar aos sábados. Conheço cada cavalo pelo nome e, se faltar motor, empurro.',
          '*Otávio Prado dá aulas de natação na praia do Embaré, às terças, das seis às oito. Está sempre de touca amarela e interrompe a aula por um bom assunto.*',
          source('Fim de um artigo escrito para este livro.'),
        ],
        q: 'A nota depois do artigo serve para',
        right: [
          'dizer ao leitor como encontrar o autor',
          'Praia, dia, hora e touca: quem quiser falar de carrossel sabe aonde ir.',
        ],
        wrong: [
          [
            'evitar que se confunda o autor com outro',
            'A touca serve para achá-lo na praia. A nota não fala de ninguém parecido com ele.',
          ],
          [
            'provar que o autor entende do assunto',
            'Natação não ensina nada sobre carrosséis. Os cavalos ele conhece por amor.',
          ],
          [
            'avisar que o autor ganha com a ideia',
            'Ele vive das aulas. Um carrossel que gira não lhe traz alunos.',
          ],
          [
            'separar a opinião do autor da do jornal',
            'Há notas assim. Esta não diz o que o jornal pensa.',
          ],
        ],
      },
      {
        text: [
          'Em maio, este jornal pediu um espelho na curva da rua das Flores, para que os ciclistas parassem de trombar. Ele veio, e com ele uma fila de gente que ajeita o cabelo. Fomos ver se funcionava. Em duas horas, nenhuma trombada ali e cinco na curva de baixo. “Sempre foi nesta”, dizem os vizinhos. Pedimos que o espelho desça a rua.',
          source('Editorial escrito para este livro.'),
        ],
        q: 'O jornal volta a falar do espelho porque',
        right: [
          'o lugar que citou em maio estava errado',
          'As trombadas eram na curva de baixo, e o jornal mandou o espelho para a de cima.',
        ],
        wrong: [
          [
            'a solução que pediu criou outro problema',
            'A fila do cabelo é nova, mas não é por causa dela que o espelho vai descer.',
          ],
          [
            'a solução que pediu ainda não foi atendida',
            'Foi, sim. O espelho está lá, e com fila.',
          ],
          [
            'os leitores discordaram do pedido de maio',
            'Os vizinhos só contam onde se tromba. Do espelho, ninguém reclamou.',
          ],
          [
            'o problema que apontou voltou a acontecer',
            'Ele nunca tinha parado. Só acontecia um pouco mais abaixo.',
          ],
        ],
      },
      {
        text: [
          '**Artigo, por Cléo:** Cinema na rua, às sete, para que as crianças vejam. Uma vez por mês, na parede da padaria. Do projetor cuido eu.',
          '**Editorial:** Este jornal apoia o cinema, porque a rua anda sem conversa. Que seja às nove, no muro da escola, a cada lua cheia, com a turma se revezando no projetor.',
          source('Textos da mesma edição, escritos para este livro.'),
        ],
        q: 'Os dois textos querem o cinema. Em que mais eles concordam?',
        right: [
          'em quantas vezes ele vai se repetir',
          'De uma lua cheia à outra passa um mês, como Cléo queria.',
        ],
        wrong: [
          [
            'no lugar em que ele vai acontecer',
            'Ela prefere a padaria. O jornal, o muro da escola.',
          ],
          [
            'na hora em que ele vai começar',
            'Cléo pensa nas crianças, às sete. O jornal prefere as nove.',
          ],
          [
            'no motivo por que ele vale a pena',
            'Para ela, são as crianças. Para o jornal, a conversa da rua.',
          ],
          [
            'em quem vai cuidar do projetor',
            'Cléo se oferece sozinha, e o jornal quer um rodízio.',
          ],
        ],
      },
    ],
  },
});
