/*
 * Builds a Portuguese lesson on checking messages before forwarding them and exports it as one
 * topic value holding reading, activities, open questions and a quiz. The reading follows a real
 * photo with a wrong caption and defines rumour, disinformation, sensationalism, checking and
 * curation along the way. The activities and quiz apply those terms to new invented cases, so a
 * changed definition can invalidate answers further down. Answers are recorded in two ways: the
 * choice activity stores a numeric index in each item, while the quiz keeps a string of letters
 * apart from its questions.
 */
import { choice, figure, heading, list, source, topic } from '#book/write.ts';
import { reflect } from './pieces.ts';

/**
 * In the choice activity, answer is a zero-based index into options: 2 gives “Na fonte”, and that
 * item's why opens with the same words. Reordering options therefore means changing both the
 * indexes and the explanations. In the quiz, key has ten letters for ten questions, in the same
 * order, so adding, removing or moving a question requires the matching edit there. Each question
 * has one right and four wrong pairs of alternative and explanation, fitting letters A to E.
 * Explanations rely on exact details: the 9h10 message and the 9h30 departure give the “vinte
 * minutos” in the first question.
 */
export default topic({
  id: 't34',
  title: 'Antes de passar adiante',
  skills: ['EF89LP06'],

  reading: [
    '**Tia Tonha:** 😱 URGENTE! Piano DESPENCA de sobrado em Rio Branco!!! Mandem para todos!',
    source('Mensagem escrita para este livro.'),
    figure('34-piano.svg', {
      alt: 'À esquerda, a fotografia de um sobrado: um piano está no ar, preso por uma corda, diante da janela de cima. Numa placa da parede está escrito “Macuco”. À direita, duas legendas: “Cai piano!” e “Sobe piano!”.',
      caption: 'Uma foto, duas legendas. Qual delas a imagem prova?',
    }),
    'Iberê abriu a imagem e procurou um truque. Não havia nenhum. A foto era verdadeira.',
    'Então olhou para onde ninguém olha, a beirada. Numa placa se lia *Macuco*, que é um bairro de Santos. Ele escreveu a Petra, e a resposta veio no mesmo dia: “Esse piano não caiu. Subiu, em 2019, porque a escada era estreita. Toca até hoje, e mal.”',

    heading('A foto não fala sozinha'),
    'Uma imagem parada não diz onde, nem quando, nem se o piano sobe ou desce. Quem diz é a legenda. Com a legenda errada, uma foto verdadeira fica **fora de contexto** e passa a enganar.',
    list(
      '**Boato** é a notícia sem dono, que corre de boca em boca.',
      '**Desinformação** é todo conteúdo falso ou enganoso que circula como se fosse verdade.',
      '**Sensacionalismo** são as maiúsculas, o susto e a pressa. Até um fato verdadeiro pode vir assim.',
    ),

    heading('Antes do dedo'),
    'Fazer a **checagem** é conferir: o que a foto mostra? De quando é? Quem contou? Fazer **curadoria** é escolher: de tudo o que chegou hoje, o que merece ir adiante?',
    'Às vezes, a mensagem mais esquisita é verdadeira. Só se sabe depois de conferir. E, na dúvida, basta não mandar.',

    heading('E a tia?'),
    'Iberê não respondeu no grupo, diante de trinta parentes. Escreveu só para ela: “Tia, também levei um susto! Fui ver, e o piano está bem.” Mandou junto o recado de Petra.',
    'Tia Tonha riu e consertou ela mesma: “Gente, o piano SOBE!!!” Das maiúsculas ela não abriu mão.',
  ],

  activities: [
    choice('t34-cinco', {
      title: '🔎 O que há de errado aqui?',
      instruction: 'Leia a mensagem e o que se descobriu depois. Onde estava o problema?',
      keep: true,
      options: ['Na foto', 'Na data', 'Na fonte', 'No tom', 'Em nada'],
      items: [
        {
          text: '“Especialistas garantem: quem come banana-comprida cresce mais.” Nenhum deles tem nome.',
          answer: 2,
          why: 'Na fonte. Um especialista sem nome não pode ser procurado, nem para uma banana.',
        },
        {
          text: '“Disco voador no Tucumã!” Olhando bem, o disco tem um cabo e a marca de uma fábrica de panelas.',
          answer: 0,
          why: 'Na foto. Ela mostra uma tampa, e não o que a mensagem promete.',
        },
        {
          text: '“Uma capivara entrou na missa.” O padre confirma, o coral também, e há pegadas até o altar.',
          answer: 4,
          why: 'Em nada. É esquisito, foi conferido e aconteceu.',
        },
        {
          text: '“É amanhã a corrida de carrinhos de mão!” No pé do cartaz, alguém escreveu o nome do vencedor.',
          answer: 1,
          why: 'Na data. Se já há vencedor, a corrida passou. O cartaz é verdadeiro e velho.',
        },
        {
          text: '“PÂNICO E CORRERIA NO MERCADO!!!” Um abacaxi rolou da banca, e três pessoas foram atrás dele.',
          answer: 3,
          why: 'No tom. Houve mesmo uma correria, do tamanho de um abacaxi.',
        },
        {
          text: '“Nevou em Santos!” A calçada está branca. Na porta da lavanderia, um homem pede desculpas com um rodo na mão.',
          answer: 0,
          why: 'Na foto. O branco existe e é espuma. A imagem foi usada para provar outra coisa.',
        },
      ],
    }),
    reflect(
      't34',
      'O que dá mais vontade de passar uma notícia adiante?',
      'O susto, o riso, a raiva, o gosto de ser o primeiro. Nada disso é vergonha, e tudo isso tem pressa. Da próxima vez, espere o tempo de um copo de água. Se a notícia for boa, ela ainda estará lá.',
    ),
  ],

  questions: [
    {
      ask: 'Escreva uma legenda verdadeira e uma enganosa para uma cena da sua rua.',
      hint: 'Procure uma cena parada no meio de um movimento. Um homem com uma perna para dentro da janela pode estar entrando ou saindo, pode ser ladrão ou dono sem chave. Descreva a sua cena em uma frase, sem dizer o que houve antes. Depois escreva as duas legendas e mostre-as a alguém. Em qual a pessoa acreditou?',
    },
    {
      ask: 'Como você contaria a alguém de quem gosta que a notícia que ele mandou é falsa?',
      hint: 'Para avisar um amigo de que há couve no dente dele, ninguém usa microfone. Chega-se perto, fala-se baixo e oferece-se um espelho. No caso de uma notícia, qual seria o lugar, qual seria o tom e o que faria o papel do espelho? Escreva a mensagem inteira, da primeira palavra à despedida.',
    },
    {
      ask: 'Por que um boato costuma correr mais depressa do que a correção dele?',
      hint: 'Ponha as duas mensagens lado a lado: “a festa acabou em briga!” e “não houve briga na festa”. Qual delas alguém contaria na escada? E quem recebeu a primeira recebe sempre a segunda? ⚠️ Dê um exemplo que você viu ou inventou, e não o do piano. Ninguém precisa ter nome.',
    },
    {
      ask: 'Que três perguntas você faria a uma fotografia sem data e sem autor?',
      hint: 'Faça como quem acha um retrato no fundo de uma gaveta. Roupas, sombras, uma placa, uma fruta da estação: tudo isso responde um pouco. Escreva as suas perguntas da mais fácil à mais difícil. Ao lado de cada uma, diga quem ou o que poderia respondê-la.',
    },
    {
      ask: 'Uma notícia pode ser verdadeira e sensacionalista ao mesmo tempo?',
      hint: 'Separe o que se conta do modo de contar. “Gato sobe em mangueira” e “DRAMA NAS ALTURAS!” podem falar do mesmo gato. Escolha um fato pequeno e verdadeiro e escreva-o dos dois jeitos. O que o leitor fica sabendo em cada um? E o que ele sente? A resposta mora nessa diferença.',
    },
    {
      ask: 'Faça uma curadoria: que três textos, músicas ou conversas explicam um assunto de que você gosta?',
      hint: 'Pense em um leitor com nome. Para uma prima que quer criar galinhas, alguém indicaria um folheto, uma vizinha e uma canção, nessa ordem. Cada indicação precisa de um motivo que caiba em uma frase. Conte também o que ficou de fora, porque escolher é isso.',
    },
  ],

  quiz: {
    id: 't34quiz',
    label: 'Boatos e checagem',
    key: 'BCEBDADACE',
    questions: [
      {
        text: [
          '“Tem um jabuti na fila do posto do Calafate, com senha e tudo! 😂” *Luara, hoje, 9h10*',
          'A foto está tremida, e Luara vive pregando peças. Denílson ligou para o posto. A recepcionista riu: o bicho veio com o dono, ganhou a senha 41 para que ninguém pisasse nele e foi embora às nove e meia.',
          source('Mensagem e apuração escritas para este livro.'),
        ],
        q: 'Depois da ligação de Denílson, o que se pode dizer que está errado na mensagem?',
        right: [
          'nada: foi mesmo como ela contou',
          'O posto confirmou o bicho, o lugar e a senha. Esquisito não é o mesmo que falso.',
        ],
        wrong: [
          [
            'a foto: ela mostra uma cena diferente',
            'Ela está tremida, e tremer não é mentir. O que se vê ali é o jabuti.',
          ],
          [
            'a data: o caso é de um outro dia',
            'Às 9h10, ele ainda esperava a vez. Saiu vinte minutos depois, no mesmo dia.',
          ],
          [
            'a fonte: ninguém ali viu o bicho',
            'Luara gosta de brincar. Desta vez, a recepcionista viu o mesmo que ela.',
          ],
          [
            'o tom: ele assusta quem recebe',
            'A risada e a exclamação combinam com um jabuti na fila. Ninguém se assustou.',
          ],
        ],
      },
      {
        text: [
          '“São oito da manhã, e a fila da vacina dos gatos já dá a volta na praça do Bosque, em Rio Branco. Corram!”',
          'Na foto, a fila contorna um coreto, com o nome da praça em uma placa. Um rapaz leva uma caixa com furos, e de um deles sai uma pata. Os postes estão acesos. Na casa ao lado, um homem de pijama fecha a janela e olha a lua.',
          source('Mensagem e foto inventadas para este livro.'),
        ],
        q: 'Essa foto está fora de contexto porque mostra',
        right: [
          'uma hora diferente da anunciada',
          'Postes acesos, pijama e lua: é noite. A fila existe, mas não às oito da manhã.',
        ],
        wrong: [
          [
            'uma cidade diferente da anunciada',
            'A placa traz o nome da praça, e nada aponta para outra cidade.',
          ],
          [
            'uma fila diferente da anunciada',
            'Ela dá a volta na praça, como diz o aviso. O tamanho confere.',
          ],
          [
            'um animal diferente do anunciado',
            'Só se vê uma pata. Ela pode muito bem ser de um gato a caminho da vacina.',
          ],
          [
            'um motivo diferente do anunciado',
            'Gente em fila, com bichos em caixas, combina com um dia de vacina.',
          ],
        ],
      },
      {
        text: [
          'Vô, li no grupo a história da roda-gigante no telhado do mercado. Ri com o desenho! Achei o engenheiro que aparece ali: ele existe, e é primo do barbeiro. Já se vão mesmo construir, eu não sei. Liguei duas vezes para o mercado, e ninguém atendeu. Não apague nada. Amanhã tento de novo. *Gaia*',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Gaia escreve essa resposta ao avô principalmente para',
        right: [
          'avisar o que ainda não foi conferido',
          'O engenheiro existe, e a obra continua em dúvida. É essa parte que ela deixa clara.',
        ],
        wrong: [
          [
            'perguntar de quem ele ouviu a notícia',
            'Seria uma boa pergunta, e ela não está na mensagem.',
          ],
          [
            'explicar por que a notícia era falsa',
            'Ela não afirma isso. Por enquanto, ninguém atendeu o telefone.',
          ],
          [
            'sugerir um jeito de corrigir a notícia',
            'Ela pede que ele deixe tudo onde está. Corrigir o quê, ainda não se sabe.',
          ],
          [
            'contar que a notícia foi confirmada',
            'Confirmado está o engenheiro. A roda-gigante é outra conversa.',
          ],
        ],
      },
      {
        text: [
          heading('Perereca visita piscina do clube'),
          '*Alunas vivem dez minutos de PAVOR!*',
          'Uma perereca de três centímetros entrou ontem na piscina. As doze alunas saíram da água para vê-la melhor. A professora a levou até o jardim dentro de uma touca, e a aula recomeçou. “Ela nada muito bem”, disse uma aluna. A perereca continua por ali.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Em que parte dessa notícia está o sensacionalismo?',
        right: [
          'Na linha fina, que exagera a reação das alunas',
          'Elas saíram por curiosidade, e uma até elogiou o nado do bicho. Pavor não houve.',
        ],
        wrong: [
          [
            'No título, que exagera a chegada do bicho',
            '“Visita” é uma palavra calma, do tamanho de uma perereca.',
          ],
          [
            'Na primeira frase, que exagera o tamanho do bicho',
            'Três centímetros é um tamanho comum para uma perereca.',
          ],
          [
            'Na cena da touca, que exagera o papel da professora',
            'A cena é engraçada, e mostra alguém que resolveu bem o caso.',
          ],
          [
            'Na última frase, que exagera o risco de outra visita',
            'Ela diz onde o bicho está, sem maiúsculas e sem susto.',
          ],
        ],
      },
      {
        text: [
          'Na festa do Sobral, Luara recebeu trinta fotos e separou a mais bonita: o sanfoneiro dormindo em uma cadeira. Perguntou a ele a hora. “Cinco da manhã. Toquei a noite inteira.” Ela escreveu embaixo: “Sanfoneiro dorme, e a festa fica sem música”. Assinou e mandou a quarenta pessoas.',
          source('História escrita para este livro.'),
        ],
        q: 'O que chegou às quarenta pessoas foi',
        right: [
          'uma foto fora de contexto, por causa da legenda',
          'A foto é verdadeira, e a legenda faz pensar que ele não tocou. Luara sabia que tocou.',
        ],
        wrong: [
          [
            'uma curadoria, por causa da escolha da foto',
            'Ela escolheu uma entre trinta. Depois disso, a legenda mudou o que se via.',
          ],
          [
            'uma checagem, por causa da pergunta sobre a hora',
            'Ela perguntou, e a resposta não chegou a ninguém.',
          ],
          [
            'um boato, por causa do caminho que a notícia fez',
            'Boato não tem dono. Esta notícia saiu de Luara, com assinatura.',
          ],
          [
            'um caso de sensacionalismo, por causa do tom',
            'Não há maiúsculas nem susto. A frase engana em voz baixa.',
          ],
        ],
      },
      {
        text: [
          '“É neste sábado! Há mudas de ipê de graça na praça do Sobral. Corra, que acaba!” Junto vinha a foto de uma mudinha.',
          'No sábado, Iberê levou pá e sacola. Não achou fila. Achou um ipê de quatro metros, cheio de flores, e uma plaquinha: “Ganhei a muda aqui mesmo. Potira, 7 anos.” Potira lia na sombra. É professora.',
          source('História escrita para este livro.'),
        ],
        q: 'O que havia de errado na mensagem que Iberê recebeu?',
        right: [
          'a data: a entrega era de anos atrás',
          'A muda cresceu até fazer sombra, e a menina virou professora. O aviso era velho.',
        ],
        wrong: [
          [
            'o lugar: a entrega era em outra praça',
            'A plaquinha diz “aqui mesmo”. A praça está certa.',
          ],
          [
            'a foto: a muda era de outra árvore',
            'Da mudinha nasceu um ipê, e ele está lá, florido.',
          ],
          [
            'o tom: o aviso inventava uma urgência',
            'Mudas de graça acabam mesmo. Na época, correr fazia sentido.',
          ],
          [
            'a fonte: ninguém tinha dado muda nenhuma',
            'Deram, sim. Potira ganhou uma e escreveu isso na placa.',
          ],
        ],
      },
      {
        text: [
          'Ontem, Zeca passou por três feiras e, às quatro, tirou esta foto. Messias, de braço erguido e boca aberta, está diante de um vendedor de abacaxis. Os dois olham um balão em forma de porco. Atrás há um muro branco. Ambos querem sair no jornal e já pediram uma cópia. Legenda proposta: “Porco voador visita a feira do Tucumã”.',
          source('Ficha de uma foto, escrita para este livro.'),
        ],
        q: 'Antes de aprovar a legenda, a redação precisa descobrir',
        right: [
          'o lugar em que a foto foi feita',
          'Foram três feiras, e muro branco há em todas. O Tucumã, por enquanto, é um palpite.',
        ],
        wrong: [
          [
            'o dia e a hora em que a foto foi feita',
            'Ontem, às quatro. Está logo na primeira frase da ficha.',
          ],
          ['o nome de quem estava com a câmera', 'Foi Zeca, e a ficha diz isso antes de tudo.'],
          [
            'o motivo do espanto dos dois homens',
            'Os dois olham um balão em forma de porco. Está explicado.',
          ],
          [
            'a opinião dos dois sobre sair no jornal',
            'Os dois querem sair, e a ficha conta isso antes da legenda.',
          ],
        ],
      },
      {
        text: [
          '“Chegou à loja do Marapé o travesseiro que conta histórias para dormir! Custa R$ 39,87. O barbeiro já comprou dois. Às vezes, ele pega no sono antes de você.”',
          '— Acreditei na hora — disse Jaqueline. — Quem inventa arredonda: trinta, quarenta. Ninguém mente com um sete no fim.',
          source('Mensagem e conversa escritas para este livro.'),
        ],
        q: 'Para Jaqueline, o que deu à mensagem um ar de verdade foi',
        right: [
          'um preço escrito com os centavos',
          'O “sete no fim” é o de R$ 39,87. Número quebrado parece medido, e também se inventa.',
        ],
        wrong: [
          [
            'um defeito confessado pela loja',
            'O travesseiro que dorme antes do dono parece sincero. Ela, porém, fala de números.',
          ],
          [
            'um comprador conhecido no bairro',
            'O barbeiro ajuda a história a parecer próxima. Não foi ele que a convenceu.',
          ],
          [
            'um endereço em que se podia conferir',
            'A loja do Marapé está na primeira frase, e Jaqueline nem a menciona.',
          ],
          [
            'uma novidade que todos desejavam ter',
            'O desejo ajuda a acreditar. O motivo que ela deu é outro.',
          ],
        ],
      },
      {
        text: [
          '— O cavalo da foto é da vizinha?',
          '— Era. Ela se mudou, e ele ficou comigo.',
          '— E roubou esse pão?',
          '— Roubou nada! Fui eu que pus na boca dele, ainda quente.',
          '— Em troca de trabalho?',
          '— Carroça, só quando era moço. Hoje ele chega depois de tudo assado, boceja e come.',
          source('Conversa com um padeiro, escrita para este livro.'),
        ],
        q: 'Depois dessa conversa, que legenda Zeca pode pôr na foto do cavalo?',
        right: [
          'Cavalo do padeiro ganha pão ainda quente',
          'O dono agora é ele, e o pão foi dado. Cada palavra da legenda foi conferida.',
        ],
        wrong: [
          [
            'Cavalo espera a primeira fornada',
            'Ele gosta de pão quente, mas chega depois de tudo assado.',
          ],
          [
            'Cavalo rouba pão e foge pela rua',
            'Era o que a foto parecia mostrar. O padeiro até se ofendeu.',
          ],
          [
            'Cavalo puxa a carroça da padaria',
            'Isso foi quando ele era moço. Hoje, o trabalho é bocejar.',
          ],
          [
            'Cavalo da vizinha visita a padaria',
            'Da vizinha ele já foi. Ela se mudou, e ele ficou.',
          ],
        ],
      },
      {
        text: [
          'Às oito da noite, Elaine recebeu a foto de um bode no telhado do coreto. Achou estranho e foi conferir. O coreto era o do Tucumã, e nele se via a faixa da festa daquela tarde. Às nove, ela escreveu a quatro amigas: “É verdade! Levem uma escada!” As quatro foram. O bode era de papelão. Robson, que o fez e o fotografou, teria contado tudo a quem perguntasse. Elaine pediu desculpas na mesma hora.',
          source('História escrita para este livro.'),
        ],
        q: 'Que cuidado Elaine deixou de tomar naquela noite?',
        right: [
          'descobrir de quem era a imagem',
          'Quem fez a foto fez também o bode. Bastava uma pergunta a ele, e a escada ficava em casa.',
        ],
        wrong: [
          [
            'desconfiar de uma imagem estranha',
            'Ela achou estranho. Foi por isso que começou a conferir.',
          ],
          [
            'descobrir de quando era a imagem',
            'Era daquele dia mesmo. A faixa da festa mostrava isso.',
          ],
          [
            'descobrir de onde era a imagem',
            'Era do Tucumã. As amigas foram ao lugar certo, com escada.',
          ],
          ['avisar as amigas do seu engano', 'Ela pediu desculpas assim que soube do papelão.'],
        ],
      },
    ],
  },
});
