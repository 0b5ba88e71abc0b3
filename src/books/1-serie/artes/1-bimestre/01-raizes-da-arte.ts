/*
 * Tells the origins of painting, music, theatre and ballet, then has the reader work with them,
 * all as one record given to topic(). The reading sets out the facts in five headed parts, and the
 * activities, open questions and quiz draw on those same facts. Dates and places therefore recur:
 * the bone flute's 40 thousand years appear in the reading, in a true statement and behind a quiz
 * option. A change to one fact has to be carried through all of these. Paragraphs are plain
 * strings, while headings, the callout, figures and sources go through helper calls, in the order
 * they are read.
 */
import { callout, figure, heading, sortZones, source, topic, trueFalse } from '#book/write.ts';

/**
 * The corridor sets one metre to a thousand years: a flute of 40,000 years stands at 40 m, Greek
 * theatre of 2,500 at 2.5 m, ballet of about 500 at half a metre. The fourth quiz question uses
 * this scale, so writing, some 5,000 years old, gives five metres, and its wrong options are the
 * distances of other events. Each answer is a pair, the option and then the explanation shown with
 * it. A question's text is optional: three have a passage ending in source(), two go straight to
 * q. The key keeps one letter per question.
 */
export default topic({
  id: 'b1',
  title: 'Raízes da Arte',

  reading: [
    'Alguém encosta a mão aberta na pedra. Outra pessoa enche a boca de tinta vermelha e sopra por cima. A mão sai, e a marca dela fica: cinco dedos claros no meio do vermelho.',
    'Há milhares de anos, muita gente fez isso. Numa gruta da Patagônia, na Argentina, existem centenas dessas mãos. Ninguém sabe o nome dos donos, mas ainda dá para medir os dedos deles.',

    heading('A pedra e o osso'),
    'No Piauí, os paredões da Serra da Capivara estão cobertos de figuras pequenas: gente caçando, gente dançando, bichos correndo. O que se pinta ou se grava na rocha é **arte rupestre**. Ali o **pigmento**, o pó que dá cor à tinta, vinha do ocre, uma terra avermelhada, cheia de ferro.',
    'E havia música. Na Alemanha, arqueólogos encontraram uma flauta feita com o osso da asa de um abutre. Ela tem cerca de 40 mil anos e cinco furos para os dedos. Ninguém fura um osso cinco vezes por acaso.',
    'Esse tempo, anterior à escrita, se chama **Pré-história**. O nome engana um pouco, porque história havia, e muita.',
    callout(
      'No Acre',
      'Há cerca de dois mil anos, povos indígenas abriram valas enormes na terra que hoje é o Acre, em forma de círculos e quadrados. São os **geoglifos**, e já se conhecem centenas. Os arqueólogos acham que muitos serviam para reuniões e cerimônias, porque quase não encontraram ali restos de casas.',
    ),
    figure('01-geoglifo.svg', {
      alt: 'À esquerda, uma pessoa de pé ao lado de uma vala funda no pasto. À direita, o mesmo lugar visto do alto: a vala forma um quadrado com um círculo dentro, e a pessoa virou um pontinho.',
      caption: 'De pé, você vê uma vala. Do avião, um desenho.',
    }),

    heading('Alguém sai do coro'),
    'Numa festa para o deus Dioniso, em Atenas, há uns 2.500 anos, um **coro** canta e dança uma história que todo mundo já conhece. De repente, um homem se separa do grupo e responde ao coro como se fosse o herói. Conta a tradição que assim nasceu o ator, e que ele se chamava Téspis. Ninguém pode garantir: os relatos foram escritos muito depois.',
    'O povo assistia sentado na encosta de um morro. Esse lugar se chamava *théatron*, “de onde se vê”, e daí vem a nossa palavra **teatro**. As máscaras mostravam de longe quem era a personagem, e com elas o mesmo homem fazia o rei e, logo depois, a rainha. As mulheres não entravam em cena.',
    'O teatro grego pertence à **Antiguidade**, a época que começa com as primeiras escritas, há uns cinco mil anos.',

    heading('O baile do palácio'),
    'Dois mil anos depois, no **Renascimento** (séculos XV e XVI), a Europa volta a se encantar com a Grécia e com Roma. Nos palácios da Itália há festas com danças ensaiadas, e quem dança são os próprios nobres. Delas nasceu o balé. Uma moça de Florença, Catarina de Médici, casou-se com um príncipe francês e ajudou a espalhar a moda na França. Famílias ricas como a dela sustentavam pintores e músicos: eram os **mecenas**.',

    heading('Um corredor de 40 metros'),
    'Imagine que o corredor da escola tem 40 metros e que cada metro vale mil anos. A flauta de osso está na entrada. Você anda, anda, e só encontra o teatro grego quando faltam dois metros e meio para o fim. O balé está a meio metro da parede. O celular, a quatro centímetros.',
    figure('01-corredor.svg', {
      alt: 'Uma faixa comprida com quarenta marcas, uma por metro. A flauta está na primeira. Uma lente aumenta os últimos três metros, onde se apertam a máscara de teatro, a sapatilha de balé e, encostado na parede, o celular.',
      caption: 'Cada metro vale mil anos. Quase tudo o que você viu hoje cabe no finzinho.',
    }),

    heading('Tudo na mesma festa'),
    'A festa de Atenas tinha canto, dança e máscara ao mesmo tempo. Hoje falamos em quatro **linguagens artísticas**: artes visuais, música, dança e teatro. Separar cada uma em sua aula e em seu prédio é um costume bem mais novo, e muita gente nunca o adotou.',
    'Os Huni Kuin, que vivem no Acre e no Peru, chamam de *kenê* os seus **grafismos**, desenhos de linhas que se repetem. Eles aparecem no algodão que as mulheres tecem, nas cestas e na pele pintada para a festa, onde também se canta e se dança. A tradição vem de longe e não parou: enquanto você lê, alguma tecelã pode estar escolhendo o próximo desenho.',
  ],

  activities: [
    trueFalse('B1', {
      crown: false,
      title: 'Verdade ou conversa fiada?',
      true: [
        [
          'A palavra “teatro” vem do lugar onde o público grego se sentava.',
          'Théatron era o lugar de onde se via. Depois o nome passou para o prédio e para a arte.',
        ],
        [
          'A flauta é mais antiga do que a escrita.',
          'A flauta de osso tem cerca de 40 mil anos. A escrita tem pouco mais de cinco mil.',
        ],
        [
          'Nas festas em que o balé nasceu, quem dançava eram os nobres.',
          'Eles mesmos ensaiavam os passos. Bailarino de profissão veio depois.',
        ],
      ],
      false: [
        [
          'Na Grécia antiga, as atrizes usavam máscara para fazer papel de homem.',
          'Só os homens atuavam. De máscara, faziam até as rainhas.',
        ],
        [
          'Os geoglifos do Acre são pinturas em paredões de pedra.',
          'São valas abertas na terra. Paredões pintados há na Serra da Capivara, no Piauí.',
        ],
      ],
    }),
    sortZones('B1', {
      title: 'Cada arte em sua época',
      instruction: 'Toque em um item, depois toque na época correta:',
      says: { right: 'pertence a essa época', wrong: 'pertence à época: {zone}' },
      zones: [
        {
          key: 'pre',
          emoji: '🖐️',
          label: 'Pré-história',
          items: [
            'Mãos sopradas na pedra',
            'Flauta de osso de abutre',
            'Figuras da Serra da Capivara',
          ],
        },
        {
          key: 'ant',
          emoji: '🎭',
          label: 'Antiguidade',
          items: ['Atores de máscara em Atenas'],
        },
        {
          key: 'ren',
          emoji: '🩰',
          label: 'Renascimento',
          items: ['Festas que deram origem ao balé'],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Se você pudesse deixar a marca da sua mão em uma parede da sua cidade, que parede escolheria? Por quê?',
      hint: 'Pense em quem passa por esse lugar hoje e em quem passaria daqui a mil anos. O que essa pessoa descobriria sobre você só pela parede que você escolheu? Uma mão no mercado conta uma história; a mesma mão no hospital, na beira do rio ou no muro da escola conta outra.',
    },
    {
      ask: 'O texto diz que o nome “Pré-história” engana um pouco. Que outro nome você daria a esse tempo?',
      hint: 'Um nome costuma destacar uma coisa e deixar outras na sombra. “Pré-história” destaca o que faltava, a escrita. Faça uma lista do que já existia naquele tempo, a partir do texto, e veja qual desses itens merece aparecer no nome novo. Depois explique a escolha em duas frases.',
    },
    {
      ask: 'Os pintores da Serra da Capivara encheram a pedra de caçadas, danças e bichos. O que essa escolha sugere sobre a vida deles?',
      hint: 'Pense nas fotos que você tira, ou gostaria de tirar, e no que aparece mais: amigos, comida, jogo, paisagem? Alguém que só tivesse essas fotos já saberia bastante sobre você, e ficaria sem saber outro tanto. Use o mesmo olhar com as paredes do Piauí: o que aparece muito? E o que será que ficou de fora?',
    },
    {
      ask: 'O desenho de um geoglifo só se vê inteiro do alto, e quem o fez não podia voar. Para quem, ou para quê, você acha que ele foi feito?',
      hint: 'Ninguém tem a resposta final, nem os arqueólogos. Por isso vale levantar uma hipótese e defendê-la com pistas do texto. Imagine-se andando por dentro da vala, e não olhando de cima: o que você sentiria ao dar a volta inteira, junto com muita gente? Uma procissão ou uma roda também têm forma, e ninguém precisa voar para participar.',
    },
    {
      ask: 'Escolha uma festa da sua família, da sua comunidade ou do seu bairro. Que artes se juntam nela?',
      hint: 'Pense na festa com os olhos fechados, um sentido de cada vez. O que se ouve? O que se veste? Há enfeite, comida arrumada de um jeito especial, alguém que conta um caso ou faz um discurso? Muita coisa que a gente chama de “arrumação” também é arte. Anote antes de decidir o que vale.',
    },
    {
      ask: 'No teatro grego, as mulheres não entravam em cena. O que muda em uma história quando quem ela retrata não pode contá-la?',
      hint: 'Imagine um filme sobre a sua turma feito inteiro por pessoas que nunca entraram na sua escola. O que elas acertariam? O que viraria piada sem querer? Agora volte a Atenas e pense na rainha da peça, escrita por um homem, feita por um homem e assistida sem que ela pudesse responder.',
    },
    {
      ask: 'Hoje quase ninguém põe máscara para atuar. Que recursos fazem o mesmo serviço no cinema, nos jogos e nas redes?',
      hint: 'Comece pelo que a máscara fazia em Atenas: mostrava de longe quem era a personagem e transformava uma pessoa em outra. Depois procure quem faz essas duas coisas agora. Pense no que acontece com um rosto antes de entrar em cena, em uma chamada de vídeo ou na tela de escolha de um jogo.',
    },
    {
      ask: 'Desenhe o corredor da sua vida: um passo para cada ano. Onde ficam três encontros seus com a arte?',
      hint: 'Pense em encontros seus, mesmo que ninguém mais se lembre deles: uma música que alguém cantava para você dormir, um desenho que ficou pregado na geladeira, a primeira vez em que dançou sem vergonha. Marque o ano de cada um e repare nos espaços vazios entre eles. O que estava acontecendo ali?',
    },
  ],

  curiosities: [
    'O teatro grego tinha um guindaste de madeira para fazer os deuses descerem voando. Quando um filme resolve tudo com uma ajuda que cai do céu, ainda dizemos que foi um “deus ex machina”, o deus que vem da máquina.',
  ],

  quiz: {
    key: 'DAEBC',
    questions: [
      {
        text: [
          'O desenho da minha rede é uma escadinha que dá a volta e começa de novo. São duzentos e doze fios, e quem erra um desmancha a carreira toda. Na feira gostam dela: já comprei um fogão assim. Perguntam o que a escadinha quer dizer. Não sei, e minha avó também não sabia. Mas passo o dedo num degrau meio torto e reconheço a mão dela. Minha neta começou ontem. O primeiro degrau que fez é a cara do meu.',
          source('Depoimento de uma tecelã, escrito para este livro.'),
        ],
        q: 'O que essa tecelã mais valoriza no grafismo que repete?',
        right: [
          'Ele aproxima pessoas de tempos diferentes.',
          'Num degrau torto cabem a avó, ela e a neta. Uma tradição vem de longe e continua nas mãos de alguém.',
        ],
        wrong: [
          [
            'Ele exige atenção e muita disciplina.',
            'Ela conta os duzentos e doze fios só para que a gente entenda o trabalho.',
          ],
          [
            'Ele dá independência a quem tece.',
            'O fogão veio da feira, e ela o menciona com gosto. Não é ali que a fala se demora.',
          ],
          [
            'Ele guarda um sentido que se perdeu.',
            'A pergunta pelo sentido é dos fregueses. Ela vive bem sem a resposta, como a avó viveu.',
          ],
          [
            'Ele transforma o que é útil em belo.',
            'A rede agrada na feira, mas a tecelã olha para o degrau que saiu torto.',
          ],
        ],
      },
      {
        text: [
          'Até ontem éramos vinte vozes contando a história do boto, todas de acordo. Ficava bonito e dava sono. Hoje a professora mandou a Cleonir dar três passos à frente. “O boto veio”, cantamos. “Não veio”, disse ela, baixinho, do jeito que fala em casa. A moça da limpeza largou o rodo para ouvir. Cantamos mais forte, e ela cruzou os braços. Depois esqueceu a frase seguinte, que estava escrita no caderno, e ninguém ligou.',
          source('Diário de um ensaio, escrito para este livro.'),
        ],
        q: 'Conta a tradição que o ator nasceu assim, ao sair do coro. O que a cena ganhou com a saída de Cleonir?',
        right: [
          'Alguém que contraria os outros',
          'Vinte vozes de acordo contam uma história. Com uma que diz não, a história acontece na nossa frente.',
        ],
        wrong: [
          [
            'Alguém que canta mais forte',
            'Quem aumentou a voz foi o coro. Ela falou baixinho, e foi ouvida.',
          ],
          [
            'Alguém que o público admira',
            'A moça da limpeza parou para ouvir. O que a prendeu foi a discussão.',
          ],
          ['Alguém que explica o enredo', 'Explicar era o que o coro já fazia, e dava sono.'],
          [
            'Alguém que conhece a verdade',
            'Não se sabe se o boto veio. Com a dúvida, a cena até melhora.',
          ],
        ],
      },
      {
        q: 'Num abrigo de pedra, arqueólogos acham lajes gastas de tanto esfregar, com restos de ocre nas ranhuras. O que esse achado permite supor?',
        right: [
          'Que ali se fazia tinta',
          'O ocre, moído, dá o pigmento avermelhado das pinturas da Serra da Capivara.',
        ],
        wrong: [
          [
            'Que ali se fazia música',
            'A pista da música seria um instrumento, como a flauta de osso achada na Alemanha.',
          ],
          [
            'Que ali morava gente',
            'Moradia se reconhece por restos de casas, e o achado é de outro tipo.',
          ],
          [
            'Que ali havia reuniões',
            'Essa é a hipótese para os geoglifos, grandes espaços quase sem sinal de casas.',
          ],
          [
            'Que ali se caçava',
            'A caça deixa ossos de bichos e pontas de pedra, e ocre é uma terra colorida.',
          ],
        ],
      },
      {
        q: 'Uma turma risca no pátio uma linha do tempo em que cada metro vale mil anos, e o muro é o dia de hoje. A que distância do muro fica a placa “Aqui termina a Pré-história e começa a Antiguidade”?',
        right: [
          'A cinco metros',
          'A divisa são as primeiras escritas, de uns cinco mil anos atrás.',
        ],
        wrong: [
          [
            'A meio metro',
            'Quinhentos anos atrás já era Renascimento, o tempo das festas que deram origem ao balé.',
          ],
          [
            'A dois metros e meio',
            'Nesse ponto fica o teatro grego, quando a escrita já era antiga.',
          ],
          ['A dois metros', 'Dois mil anos atrás, povos indígenas abriam geoglifos no Acre.'],
          ['A quarenta metros', 'Tão longe fica a flauta de osso, em plena Pré-história.'],
        ],
      },
      {
        text: [
          'Comadre, fui ver a nossa saia de festa no museu da capital. Está limpa, engomada, com uma luz só para ela. A etiqueta esqueceu a costureira, e eu avisei o rapaz. O tambor mora dois andares acima, na sala de música. A dança passa num filme, no prédio do outro lado da rua, às quintas. Andei a tarde inteira de um para outro, montando na cabeça uma noite que, no nosso terreiro, cabia numa roda. Saí com dor nos pés.',
          source('Carta escrita para este livro.'),
        ],
        q: 'A festa virou peças de museu. Para a autora da carta, o que mais se perdeu nessa mudança?',
        right: [
          'A união entre as artes',
          'Roupa, música e dança eram uma noite só. Guardar cada linguagem em seu prédio é um costume recente.',
        ],
        wrong: [
          [
            'O respeito por quem fez',
            'A etiqueta esqueceu a costureira, e ela logo avisou. Depois disso, ainda andou a tarde inteira.',
          ],
          [
            'O sentido sagrado da festa',
            'Terreiro, ali, é o quintal da casa, e de fé a carta não fala.',
          ],
          [
            'A lembrança dos mais velhos',
            'Um museu costuma guardá-la bem, e ela não se queixa disso.',
          ],
          [
            'A vontade de participar',
            'A dela não se perdeu: andou de prédio em prédio atrás da festa.',
          ],
        ],
      },
    ],
  },
});
