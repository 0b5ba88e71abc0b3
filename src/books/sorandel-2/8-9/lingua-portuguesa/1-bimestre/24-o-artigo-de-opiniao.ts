import { callout, figure, heading, source, topic } from '#book/write.ts';
import { classify, clipping, evaluate } from './pieces.ts';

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
          'Na minha rua há sete martelos e nenhuma chave de grifo. Continuando assim, no Natal serão oito martelos, e a torneira da dona Elis vai encher o terceiro balde. Há quem ache o barulhinho bom para dormir. Eu já sonho que moro num aquário.',
          source('Trecho de artigo escrito para este livro.'),
        ],
        q: 'O artigo defende que cada rua tenha uma caixa de ferramentas para emprestar. O que esse parágrafo faz pela tese?',
        right: [
          'mostra o que vai acontecer se nada mudar',
          'Mais um martelo, mais um balde: é o futuro da rua sem a caixa.',
        ],
        wrong: [
          [
            'conta um caso em que a ideia deu certo',
            'A caixa ainda não existe em rua nenhuma do parágrafo.',
          ],
          [
            'responde a quem prefere não emprestar',
            'Quem gosta do barulhinho não falou de empréstimo.',
          ],
          [
            'explica como a caixa iria funcionar',
            'Falta dizer quem guarda, quem leva e quando devolve.',
          ],
          [
            'diz em que ruas a ideia não caberia',
            'Uma rua só é descrita, e nela a caixa faria muita falta.',
          ],
        ],
      },
      {
        text: [
          '**Quem toca o sino?** *Por Rudá*',
          'O sino da capela tocou três vezes nesta semana, sem ninguém por perto. “É o vento”, diz Keila, que mora em frente. Na carta da página 2, Poliana culpa os morcegos. O editorial deste jornal pede uma corda nova. Subi à torre com uma lanterna. É um gato, e gosta de música.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Quem responde, no jornal, pela explicação do gato?',
        right: [
          'o repórter que assina a notícia',
          '“Subi à torre” é dele, e o nome está embaixo do título.',
        ],
        wrong: [
          [
            'a moradora que deu a entrevista',
            'Keila foi ouvida e apostou no vento. A frase dela está entre aspas.',
          ],
          [
            'a leitora que escreveu uma carta',
            'Poliana também assina, mas defende os morcegos, e em outra página.',
          ],
          [
            'o jornal inteiro, em seu editorial',
            'O editorial fala da corda. Quem subiu até lá foi uma pessoa.',
          ],
          [
            'a editora que escolheu o título',
            'O título é uma pergunta e não culpa ninguém, nem o gato.',
          ],
        ],
      },
      {
        text: [
          'A rede de vôlei da Ponta da Praia tem um rasgo por onde passam a bola, o vento e um cachorro chamado Gol. Já a costuramos com barbante, cadarço e um colar. Quem joga ali aprendeu a dar nó. As três redes novas estão no depósito. Boa tarde, senhor Maurício, que guarda a chave.',
          source('Artigo escrito para este livro.'),
        ],
        q: 'A última frase conclui o artigo com',
        right: [
          'um pedido a quem pode resolver',
          'É só um “boa tarde”, mas dirigido ao dono da chave. Ele entendeu.',
        ],
        wrong: [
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
            'A frase é educada. Três redes guardadas, porém, não são motivo de elogio.',
          ],
          [
            'uma dúvida sobre quem é o culpado',
            'O texto sabe onde estão as redes e com quem está a chave.',
          ],
        ],
      },
      {
        text: [
          '**Artigo, por Iasmim:** A rua do campinho deve fechar para os carros aos domingos. É nela que se joga, se anda e se conversa.',
          '**Editorial:** Este jornal também chuta bola ali e contou dezoito bicicletas no domingo. Mas a farmácia fica no fim da rua. Uma faixa pintada no chão daria lugar a todos.',
          source('Textos escritos para este livro.'),
        ],
        q: 'Sobre fechar a rua aos domingos, o editorial',
        right: [
          'discorda do artigo e propõe outra saída',
          'O “mas” vira o texto: a farmácia precisa da rua, e a faixa é a proposta.',
        ],
        wrong: [
          [
            'concorda com o artigo por uma razão nova',
            'As bicicletas parecem ajudar Iasmim. Logo depois vem a farmácia.',
          ],
          [
            'concorda com o artigo em parte do domingo',
            'Ninguém fala em horário. O que se divide é o chão.',
          ],
          ['discorda do artigo sem pôr nada no lugar', 'No fim do editorial há uma lata de tinta.'],
          [
            'apresenta os dois lados e não escolhe nenhum',
            'Ele conhece os dois lados, e termina com uma proposta sua.',
          ],
        ],
      },
      {
        text: [
          'Na quinta-feira, a praça da Cadeia Velha ganhou um papagaio de cimento com dois metros de altura. Este jornal é a favor dele. Dizem que tapa a vista. Fomos conferir: atrás dele só há um muro. Pedimos à prefeitura que mande pintá-lo de verde antes do Natal.',
          source('Editorial escrito para este livro.'),
        ],
        q: 'O que falta a esse editorial sobre a estátua?',
        right: [
          'uma razão para gostar da estátua',
          'O jornal é a favor e não diz por quê. Não tapar a vista ainda não é qualidade.',
        ],
        wrong: [
          [
            'um fato que tenha motivado o texto',
            'A chegada do papagaio, na quinta-feira, é o fato.',
          ],
          [
            'uma posição do jornal sobre a estátua',
            '“É a favor dele”: a posição está na segunda frase.',
          ],
          ['uma resposta a quem critica a estátua', 'O jornal foi até lá e respondeu com o muro.'],
          ['um pedido a quem cuida da praça', 'Pede-se tinta verde, com prazo e endereço certo.'],
        ],
      },
      {
        q: 'Em um artigo sobre o sinal do recreio, qual destas frases seria a tese?',
        right: [
          'O recreio merece um sino de verdade',
          'É uma ideia para defender, e alguém poderia discordar dela.',
        ],
        wrong: [
          [
            'Sino se ouve até no fundo do pátio',
            'É um argumento: diz por que o sino seria melhor.',
          ],
          ['Ontem o sinal tocou por meia hora', 'É o fato que deu vontade de escrever o artigo.'],
          ['Sino faz barulho, mas logo se cala', 'É a resposta a quem reclamaria do barulho.'],
          [
            'Quem tiver um sino, traga-o na segunda',
            'É um convite ao leitor, bom para a conclusão.',
          ],
        ],
      },
      {
        text: [
          'O carrossel da praça deve voltar a girar aos sábados. Conheço cada cavalo pelo nome e, se faltar motor, empurro.',
          '*Jeremias Prado é professor de natação. O dono do carrossel é Jeremias Pardo.*',
          source('Fim de um artigo escrito para este livro.'),
        ],
        q: 'A nota depois do artigo serve para',
        right: [
          'evitar que se tome o autor por outra pessoa',
          'Prado e Pardo: sem a nota, pareceria que o dono faz propaganda do carrossel.',
        ],
        wrong: [
          [
            'provar que o autor entende do assunto',
            'Natação não ensina nada sobre carrosséis. Os cavalos ele conhece por amor.',
          ],
          ['avisar que o autor ganha com a ideia', 'Quem ganharia é o outro Jeremias, o dono.'],
          [
            'separar a opinião do autor da do jornal',
            'Há notas assim. Esta separa dois homens e não fala do jornal.',
          ],
          [
            'dizer ao leitor como falar com o autor',
            'A nota não traz endereço nem horário. Só uma letra fora do lugar.',
          ],
        ],
      },
      {
        text: [
          'Em maio, este jornal pediu um espelho na curva da rua das Flores, para que os ciclistas se vissem. Ele veio, e as trombadas acabaram. Desde então, há uma fila ali: gente que ajeita o cabelo no meio da curva. Três leitores nos escreveram, um deles muito bem penteado. Pedimos agora que o espelho suba um metro.',
          source('Editorial escrito para este livro.'),
        ],
        q: 'O jornal volta a falar do espelho porque',
        right: [
          'a solução que pediu trouxe outro problema',
          'O espelho acabou com as trombadas e criou um salão de beleza na curva.',
        ],
        wrong: [
          [
            'a solução que pediu ainda não foi atendida',
            'Foi, sim. O espelho está lá, e com fila.',
          ],
          [
            'os leitores discordaram do pedido dele',
            'Três escreveram, e o pedido de maio continua de pé. Só ganhou um metro.',
          ],
          [
            'o problema que apontou voltou a acontecer',
            'As trombadas acabaram. A fila é uma novidade.',
          ],
          [
            'o lugar que citou na época estava errado',
            'É a mesma curva, na mesma rua, nos dois pedidos.',
          ],
        ],
      },
      {
        text: [
          '**Artigo, por Cléo:** Cinema na rua, às sete, para que as crianças vejam. Uma vez por mês, na parede da padaria. Do projetor cuido eu.',
          '**Editorial:** Este jornal apoia o cinema, porque a rua anda sem conversa. Que seja toda semana, às nove, com a turma se revezando no projetor. Tela melhor do que a do padeiro não há.',
          source('Textos da mesma edição, escritos para este livro.'),
        ],
        q: 'Os dois textos querem o cinema. Em que mais eles concordam?',
        right: ['no lugar em que ele vai acontecer', 'A “tela do padeiro” é a parede da padaria.'],
        wrong: [
          [
            'na hora em que ele vai começar',
            'Cléo pensa nas crianças, às sete. O jornal prefere as nove.',
          ],
          [
            'no motivo que faz dele uma boa ideia',
            'Para ela, são as crianças. Para o jornal, a conversa da rua.',
          ],
          [
            'em quem vai cuidar do equipamento',
            'Cléo se oferece sozinha, e o jornal quer um rodízio.',
          ],
          [
            'em quantas vezes ele vai se repetir',
            'Uma vez por mês no artigo, toda semana no editorial.',
          ],
        ],
      },
    ],
  },
});
