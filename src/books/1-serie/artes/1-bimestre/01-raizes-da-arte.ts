import { callout, figure, heading, sortZones, topic, trueFalse } from '#book/write.ts';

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
        q: 'Uma artesã do Jordão repete, na rede de algodão que está tecendo, as linhas que a tia lhe pintou no rosto para a festa. Que nome tem o que ela faz?',
        right: [
          'Grafismo',
          'O mesmo desenho de linhas passa da pele ao tecido, como o kenê dos Huni Kuin.',
        ],
        wrong: [
          [
            'Arte rupestre',
            'Rupestre é o que se pinta ou se grava na rocha, e ela trabalha com fio.',
          ],
          [
            'Geoglifo',
            'O geoglifo também tem linhas geométricas, mas abertas no chão, em tamanho gigante.',
          ],
          ['Pigmento', 'Pigmento é o que dá cor à tinta. O que ela repete é o desenho.'],
          [
            'Máscara',
            'A máscara transforma o ator em personagem; as linhas da rede não fazem papel de ninguém.',
          ],
        ],
      },
      {
        q: 'Na peça da escola, Davi faz o herói e dona Lúcia, da padaria, paga os tecidos. Seis colegas, sem papel próprio, cantam juntos o que vai acontecendo. Que função têm esses seis?',
        right: ['A de coro', 'Como em Atenas, um grupo conta e comenta a história a uma só voz.'],
        wrong: [
          ['A de ator', 'Ator é quem se separa do grupo e fala como personagem, caso de Davi.'],
          ['A de mecenas', 'Quem sustenta a arte com o próprio dinheiro, aqui, é dona Lúcia.'],
          ['A de plateia', 'A plateia fica no lugar de onde se vê, e os seis estão em cena.'],
          ['A de autor', 'O autor escreve a peça antes; eles cantam o que já estava escrito.'],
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
        q: 'Sentados, de uniforme e de cara limpa, dois alunos discutem como se fossem a onça e o jabuti. A cada resposta do jabuti, a turma entoa um refrão. Que linguagens artísticas se juntaram?',
        right: [
          'Música e teatro',
          'Falar como personagem é teatro, e o refrão cantado lembra o coro grego.',
        ],
        wrong: [
          ['Música e dança', 'Há canto, mas os dois estão sentados e ninguém dá um passo.'],
          ['Dança e teatro', 'As personagens estão lá; falta o movimento dançado.'],
          [
            'Artes visuais e música',
            'O refrão é música, porém nada foi pintado, tecido ou modelado.',
          ],
          [
            'Teatro e artes visuais',
            'Uma máscara pintada traria as artes visuais, e eles estão de cara limpa.',
          ],
        ],
      },
    ],
  },
});
