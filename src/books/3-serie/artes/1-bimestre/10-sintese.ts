/*
 * Builds one textbook chapter, in Portuguese, as the result of a single topic call, with no logic
 * of its own. Helpers make the richer pieces, and plain strings stand between them as paragraphs.
 * The reading sets out four decisions of a project (theme, language, material, public) in a table,
 * and later parts lean on it: the matching game gives a sentence to each decision, the first
 * question's hint asks for one line per row, and two quiz questions turn on which decision changed
 * or is still open. Characters and story details recur across the parts, so a change to one has to
 * be followed through the others.
 */
import {
  callout,
  checklist,
  figure,
  heading,
  reveal,
  sheet,
  source,
  table,
  topic,
} from '#book/write.ts';
import { pairs } from './pieces.ts';

/**
 * Several texts here depend on each other. The names in braces in the sheet's text match keys of
 * its fields, except date, which has no field, so a renamed key needs its mark renamed too. The
 * five reveal items follow the order of the details in the paragraph before them. The heading with
 * two hours comes from the two-hour gap: seven in Juazeiro is five in Thaumaturgo. Each right or
 * wrong entry pairs an answer with its reply, and replies may lean on exact wording: “terceira
 * fala” counts the lines of the dialogue, where the third names the shadow theatre.
 */
export default topic({
  id: 'c10',
  title: 'Síntese: do Rascunho à Parede',
  skills: ['EM13LGG301', 'EM13LGG503', 'EM13LGG701'],

  reading: [
    'O caixote chegou ao Gelo leve demais. Odília o sacudiu, e nada. Cosme mediu o nada, por hábito. No fundo havia um bilhete com a letra de Cícera:',
    '“Desta vez não mandamos coisa nenhuma. Façam uma obra com o que houver aí, e nós faremos outra com o que houver aqui. No sábado, às sete, cada ateliê abre a sua porta. P.S.: às sete de quem?”',
    'O P.S. era sério. Entre Juazeiro do Norte e Marechal Thaumaturgo há duas horas de diferença. Na Relojoaria, onde cada relógio marca o que bem entende, procuraram um que servisse. Acharam. Fazia nove anos que ele dava a hora certa do Acre, e que o chamavam de quebrado.',

    heading('Quatro decisões'),
    'Uma ideia ainda não é um **projeto**. Vira projeto quando alguém responde a quatro perguntas. Pode-se começar por qualquer uma delas. No fim, as respostas precisam se dar bem.',
    table(
      ['Decisão', 'No Gelo', 'Na Relojoaria'],
      ['**Tema:** sobre o quê?', 'o que muda numa viagem', 'o que muda numa viagem'],
      ['**Linguagem:** de que jeito?', 'instalação sonora', 'dança'],
      ['**Material:** com quê?', 'latas, corda de barco, vento', 'papelão, ponteiros, joelhos'],
      ['**Público:** para quem?', 'quem sobe do porto', 'quem sai da padaria'],
    ),
    'O tema era um só, e as obras não se pareciam em nada. Odília catou na praia do rio as latas que a água tinha trazido e as pendurou numa corda. Sem alguém que a puxasse, não havia som. Aristides, que não consegue ficar quieto, passou metade da dança parado, com o peso num pé só, como um ponteiro que esqueceu a hora. Os dois cartazes tinham um “SÁBADO” do tamanho de uma porta e, embaixo, os nomes de todos os que ajudaram. Quantos tópicos deste livro você reconheceu neste parágrafo?',
    reveal('escondidos', {
      title: 'Quem estava escondido ali?',
      instruction: 'Conte primeiro. Depois abra uma pista de cada vez e confira.',
      single: true,
      items: [
        {
          title: 'As latas que a água trouxe',
          text: 'Dois tópicos numa lata só. Ecoarte: a praia ficou melhor do que estava. Moda Sustentável: o material já existia, e alguém lhe deu outra vida.',
        },
        {
          title: 'A corda que espera uma mão',
          text: 'Novas Mídias, e sem nenhuma tomada. Como na bicicleta diante do telão, a obra só começa quando o visitante faz a parte dele.',
        },
        {
          title: 'O dançarino parado',
          text: 'Corpo e Cena: peso e pausa. E também Danças: quem dança na rua aproveita o lugar que tem.',
        },
        {
          title: 'O “SÁBADO” do tamanho de uma porta',
          text: 'Design Gráfico. Quem passa com pressa lê uma palavra só, e foi essa que escolheram.',
        },
        {
          title: 'Os nomes embaixo',
          text: 'Arte, IA e Ética. O crédito continua não custando nada.',
        },
      ],
    }),

    heading('O outro lado da parede'),
    figure('10-parede.svg', {
      alt: 'Uma parede vista de lado, no meio do desenho. À esquerda, uma adulta e uma criança olham um quadro iluminado. À direita, atrás da parede, há sete desenhos de barco, três deles riscados, uma mesa com pincéis e uma caneca, e papéis amassados no chão.',
      caption: 'Quem visita fica à esquerda. De que lado se aprende mais?',
    }),
    'O público vê um barco. Quem o fez se lembra de sete, três deles riscados com raiva. Tudo isso é o **processo**, e ele costuma ir para o lixo na véspera da abertura. Salve uma parte. Rascunhos com data e uma lista do que deu errado já são um **registro**. A obra enferruja. O registro continua dando aula.',
    'Entre os dois lados cabe um papel pequeno, o **texto de parede**. Em três ou quatro frases, ele põe na mão do visitante a ponta da corda, e não a corda inteira. O do Gelo era assim:',
    callout(
      'Coisas que a água devolveu',
      'Estas latas viajaram mais do que você. Puxe devagar. Se reconhecer algum barulho, conte ao rapaz do caderno: ele está medindo.',
    ),

    heading('Sete horas, cinco horas'),
    'Em Juazeiro já era noite, e faltou luz no meio da dança. Aristides continuou, porque os relógios não usam tomada. Em Thaumaturgo ainda havia sol e não soprava vento. As latas, mudas. Os visitantes, educados. Foi então que um cachorro resolveu se coçar na corda.',
    'Na segunda-feira, o caixote tinha de voltar com alguma coisa. As latas não cabiam. Cosme pôs nele a sua lista, “O que não funcionou”, com quarenta e quatro itens. Vinte e três dias mais tarde, Cícera a leu inteira e fez um círculo em volta do número doze. “Este funciona”, escreveu na margem. “Faltava um relógio.”',
  ],

  activities: [
    pairs('matchGame10', 'O que foi decidido?', [
      ['“É sobre quem vai embora.”', 'O tema'],
      ['“Vai ser teatro de sombras.”', 'A linguagem'],
      ['“Um lençol e duas lanternas.”', 'O material'],
      ['“Os avós da rua vêm assistir.”', 'O público'],
    ]),
    checklist('abertura', {
      title: 'Do rascunho à parede',
      instruction:
        'Um projeto seu, pequeno: cabe numa folha, numa cadeira ou em um minuto. Marque enquanto ele anda.',
      items: [
        'Escrevi o tema como uma pergunta.',
        'Escolhi a linguagem e sei dizer por que não é outra.',
        'Todo o material já existia perto de mim.',
        'Sei quem vai ver, e por onde essa pessoa chega.',
        'Errei pelo menos três vezes e guardei uma delas.',
        'Pus o nome de todos os que ajudaram.',
        'Mostrei a alguém e não expliquei nada enquanto a pessoa olhava.',
      ],
      mascot: false,
      words: {
        count: '{ticked} de {total} passos',
        done: '🎉 Pode abrir a porta. E deixe o cachorro entrar.',
      },
    }),
    sheet('parede', {
      title: 'O texto da sua parede',
      instruction:
        'Escreva o texto que ficará ao lado da sua obra. Pode assinar com apelido. Depois, copie-o à mão num papel pequeno.',
      look: 'plaque',
      live: true,
      keep: true,
      fields: {
        sinal: { label: 'Um sinal', options: ['🌱', '🧵', '💃', '📐', '🎭', '📦'] },
        titulo: { label: 'O título da obra', example: 'Coisas que a água devolveu' },
        quem: { label: 'Quem assina', example: 'um apelido serve' },
        material: { label: 'De que é feita', example: 'latas, corda e vento' },
        convite: {
          label: 'Uma frase que dê ao visitante a ponta da corda',
          example: 'Puxe devagar.',
          lines: 2,
        },
        ajuda: { label: 'Quem ajudou', example: 'Odília e um cachorro' },
      },
      text: [
        '{sinal}',
        '“{titulo}”',
        '{quem}, {date}',
        '{material}',
        '{convite}',
        'Com a ajuda de {ajuda}.',
      ],
    }),
  ],

  questions: [
    {
      ask: 'Abra o caixote vazio. Que obra você faria com o que está ao seu redor agora, sem se levantar?',
      hint: 'Anote dez coisas que a sua mão alcança e tire as que fariam falta a alguém. Numa sala de espera, sobrariam talvez três senhas velhas e um copo. Que assunto elas já têm em comum, sem que ninguém lhes tenha dito? Responda às quatro perguntas da tabela, uma linha para cada uma.',
    },
    {
      ask: 'Faça a sua lista “O que não funcionou” neste bimestre. Que item merece um círculo?',
      hint: 'Vale de tudo: um desenho, uma coreografia, um remendo. Escreva também o que você esperava que acontecesse. Um bolo que não cresceu pode ser um ótimo biscoito, se alguém o cortar fino. Mostre a lista a uma pessoa que não estava lá e peça que ela desenhe o círculo.',
    },
    {
      ask: 'Escolha a obra deste livro que mais mexeu com você. O que levaria dela para um trabalho seu, sem copiar?',
      hint: 'Separe o que se vê do que se decidiu. Num telhado de palha, vê-se a palha. O que se decidiu foi deixar o calor sair. É a decisão que pode viajar para outra coisa. Escreva-a com um verbo, como “esperar”, “repetir”, “deixar que mexam”, e aplique esse verbo a um material que o artista nunca usou.',
    },
  ],

  curiosities: [
    'O Acre já trocou de hora e voltou atrás. Em 2010, um referendo pediu o fuso antigo, e ele voltou três anos depois. Não se deve apressar um relógio. 🕰️',
    'A festa de abertura de uma exposição se chama vernissage, de verniz. Na véspera, os pintores ainda iam lá dar a última demão. 🖼️',
    'Para pintar “Guernica”, Picasso fez uns quarenta e cinco estudos em poucas semanas. Um deles é um cavalo bem mais simpático. 🐴',
    'Quando um pintor muda de ideia e cobre um braço, às vezes o braço reaparece séculos depois. Chama-se pentimento, “arrependimento” em italiano. 💪',
  ],

  quiz: {
    id: 'q10',
    questions: [
      {
        text: [
          'Cosme, ninguém mexeu na dança. Ela ainda conta a viagem do caixote, em vinte e três passos, e o chapéu de papelão já pede aposentadoria. Mas na última vez as senhoras do coral se sentaram na primeira fila e dormiram, todas no mesmo tom. Agora vamos às dez da manhã, na porta da creche. Ninguém dorme. Ontem um menino entrou no passo nove e não saiu mais. *Aristides.*',
          source('Carta escrita para este livro.'),
        ],
        q: 'Das decisões do projeto, Aristides mudou',
        right: [
          'o público',
          'Saíram as senhoras e entraram as crianças. Com elas veio até um dançarino a mais.',
        ],
        wrong: [
          ['o tema', 'Continua sendo a viagem do caixote.'],
          ['a linguagem', 'Era dança e é dança, agora com um menino no meio.'],
          ['o material', 'O chapéu gostaria de se aposentar. Ainda não deixaram.'],
          ['o título', 'Se a dança tem nome, a carta não conta qual é.'],
        ],
      },
      {
        text: [
          'Desmontamos tudo no domingo. Ismênia, que só tinha vindo emprestar a escada, já me ensinou três receitas. Aprendi a furar lata sem cortar o dedo. A mais amassada ficou comigo, na janela. Faz quatro noites que me deito, apago a luz e lá vem a menina de tranças, com a corda na mão: “Quando a gente sai, elas continuam conversando?”',
          source('Diário de uma artista, escrito para este livro.'),
        ],
        q: 'O que esse processo deixou de mais vivo na artista foi',
        right: [
          'uma dúvida',
          'É ela que volta toda noite, e com tranças. Talvez a próxima obra comece ali.',
        ],
        wrong: [
          ['uma amizade', 'Ismênia trouxe a escada e as receitas. À noite, vai para casa.'],
          ['uma técnica', 'Furar lata sem se cortar é útil, e não tira o sono de ninguém.'],
          ['um objeto', 'A lata amassada está na janela, muito quieta.'],
          ['um remorso', 'Ela perde o sono, é verdade, mas não fez nada de errado.'],
        ],
      },
      {
        text: [
          '**NENHUM VENTO**',
          'Sete latas, uma corda e um sábado parado. Hoje o vento é você. Se houver um bebê dormindo na sala, comece pela lata menor. A parte do meio foi ideia de um cachorro. Onze pessoas assinam embaixo, e uma delas está atrás da porta, louca para saber o que você achou.',
          source('Texto de parede escrito para este livro.'),
        ],
        q: 'Esse texto de parede convida o visitante, antes de tudo, a',
        right: [
          'produzir um som',
          'O vento faria as latas baterem. Na falta dele, o serviço é de quem entra.',
        ],
        wrong: [
          ['guardar silêncio', 'O bebê só pede que se comece pela menor.'],
          ['dar uma opinião', 'Ela será bem-vinda, depois que houver o que achar.'],
          ['descobrir um autor', 'Os onze assinam, e o cachorro está citado.'],
          ['imaginar uma viagem', 'As latas viajaram, mas este cartão não conta isso.'],
        ],
      },
      {
        text: [
          '— Papelão a gente tem de sobra.',
          '— E o muro da quadra é branquinho.',
          '— Então, teatro de sombras. De noite.',
          '— Minha avó já avisou a rua inteira.',
          '— Quem diz a primeira fala?',
          '— Diz o quê?',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Para esse grupo, ainda falta escolher',
        right: [
          'o tema',
          '“Diz o quê?” é uma excelente pergunta. Eles têm tudo, menos um assunto.',
        ],
        wrong: [
          ['o material', 'Há papelão de sobra para recortar as figuras.'],
          ['o lugar', 'Será no muro da quadra.'],
          ['a linguagem', 'Teatro de sombras. Foi decidido na terceira fala.'],
          ['o público', 'A rua inteira foi avisada, e não se contraria uma avó.'],
        ],
      },
      {
        text: [
          'Aristides, aí vai o meu rascunho número três, com data, assinatura e café. O barco que chegou aí em março nasceu do número quatro. Mas repare no lado esquerdo deste: a vela era uma porta, e a porta abria. Larguei a ideia porque aqui ninguém faz uma dobradiça tão miúda. Você mora em cima de uma relojoaria, não mora? *Odília.*',
          source('Carta escrita para este livro.'),
        ],
        q: 'Odília manda o rascunho para',
        right: [
          'retomar uma ideia largada',
          'A pergunta do fim é um convite: quem mexe com relógio sabe fazer dobradiça miúda.',
        ],
        wrong: [
          [
            'provar a autoria do barco',
            'A data e a assinatura serviriam para isso. Ninguém duvidou.',
          ],
          [
            'lembrar um dia de trabalho',
            'O café lembra. A carta, porém, olha para o que ainda pode ser feito.',
          ],
          ['explicar o barco pronto', 'Aquele nasceu do rascunho quatro, e este é o três.'],
          ['agradecer uma ajuda antiga', 'A ajuda de Aristides ainda não aconteceu.'],
        ],
      },
    ],
  },
});
