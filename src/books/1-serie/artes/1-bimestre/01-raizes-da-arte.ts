import { callout, figure, heading, sortZones, topic, trueFalse } from '#book/write.ts';

export default topic({
  id: 'b1',
  title: 'Raízes da Arte',

  reading: [
    'Alguém encosta a mão aberta na pedra. Outra pessoa enche a boca de tinta vermelha e sopra por cima. A mão sai, e a marca dela fica: cinco dedos claros no meio do vermelho.',
    'Há milhares de anos, muita gente fez isso. Numa gruta da Patagônia, na Argentina, existem centenas dessas mãos. Ninguém sabe o nome dos donos, mas ainda dá para medir os dedos deles.',

    heading('A pedra e o osso'),
    'No Piauí, os paredões da Serra da Capivara estão cobertos de figuras pequenas: gente caçando, gente dançando, bichos correndo. A tinta era feita de **ocre**, uma terra avermelhada, cheia de ferro, que os pintores moíam até virar pó.',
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
    'Numa festa para o deus Dioniso, em Atenas, há uns 2.500 anos, um **coro** canta e dança uma história que todo mundo já conhece. De repente, um homem se separa do grupo e responde ao coro como se fosse o herói. Conta a tradição que assim nasceu o ator, e que ele se chamava Téspis.',
    'O povo assistia sentado na encosta de um morro. Esse lugar se chamava *théatron*, “de onde se vê”, e daí vem a nossa palavra **teatro**. As máscaras mostravam de longe quem era a personagem, e com elas o mesmo homem fazia o rei e, logo depois, a rainha. As mulheres não entravam em cena.',
    'Téspis viveu na **Antiguidade**, a época que começa com as primeiras escritas.',

    heading('O baile do palácio'),
    'Dois mil anos depois, no **Renascimento** (séculos XV e XVI), a Europa volta a se encantar com a Grécia e com Roma. Nos palácios da Itália há festas com danças ensaiadas, e quem dança são os próprios nobres. Delas nasceu o balé. Quem levou a moda para a França foi uma moça de Florença, Catarina de Médici, que se casou com um príncipe de lá.',

    heading('Um corredor de 40 metros'),
    'Imagine que o corredor da escola tem 40 metros e que cada metro vale mil anos. A flauta de osso está na entrada. Você anda, anda, e só encontra o primeiro ator quando faltam dois metros e meio para o fim. O balé está a meio metro da parede. O celular, a quatro centímetros.',
    figure('01-corredor.svg', {
      alt: 'Uma faixa comprida com quarenta marcas, uma por metro. A flauta está na primeira. Uma lente aumenta os últimos três metros, onde se apertam a máscara de teatro, a sapatilha de balé e, encostado na parede, o celular.',
      caption: 'Cada metro vale mil anos. Quase tudo o que você viu hoje cabe no finzinho.',
    }),

    heading('Tudo na mesma festa'),
    'A festa de Atenas tinha canto, dança e máscara ao mesmo tempo. Separar cada arte em sua aula e em seu prédio é um costume bem mais novo, e muita gente nunca o adotou.',
    'Os Huni Kuin, que vivem no Acre e no Peru, chamam de *kenê* os seus desenhos. Eles aparecem no algodão que as mulheres tecem, nas cestas e na pele pintada para a festa, onde também se canta e se dança. A tradição vem de longe e não parou: enquanto você lê, alguma tecelã pode estar escolhendo o próximo desenho.',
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
      hint: 'Abra a galeria do seu celular e veja o que aparece mais: amigos, comida, jogo, paisagem? Alguém que só tivesse essas fotos já saberia bastante sobre você, e ficaria sem saber outro tanto. Use o mesmo olhar com as paredes do Piauí: o que aparece muito? E o que será que ficou de fora?',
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
      hint: 'Imagine um filme sobre a sua turma feito inteiro por pessoas que nunca entraram na sua escola. O que elas acertariam? O que virariam piada sem querer? Agora volte a Atenas e pense na rainha da peça, escrita por um homem, feita por um homem e assistida sem que ela pudesse responder.',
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
        q: 'Na Alemanha, arqueólogos encontraram uma flauta feita com o osso da asa de um abutre, com cinco furos para os dedos. O que esse achado nos conta sobre a música?',
        right: [
          'Ela já existia muito antes da escrita.',
          'A flauta tem cerca de 40 mil anos. Quando alguém inventou a escrita, a música já era velha conhecida.',
        ],
        wrong: [
          [
            'Ela nasceu na Alemanha e de lá ganhou o mundo.',
            'O achado diz onde essa flauta ficou guardada. Onde a música começou, ninguém sabe: canto e palmas não deixam osso para trás.',
          ],
          [
            'Ela surgiu com os coros das festas de Atenas.',
            'Os coros de Atenas têm uns 2.500 anos. A flauta é dezesseis vezes mais velha.',
          ],
          [
            'Ela servia para atrair os animais na caça.',
            'O texto não diz para que a flauta servia. E, para atrair um bicho, talvez bastasse um apito: cinco furos pedem dedos e alguma melodia.',
          ],
          [
            'Ela tocava com o vento, sem nenhum músico.',
            'Os furos estão no lugar dos dedos. Alguém segurava essa flauta, soprava e escolhia as notas.',
          ],
        ],
      },
      {
        q: 'Os geoglifos do Acre são valas em forma de círculos e quadrados, abertas há cerca de dois mil anos. Que pista leva os arqueólogos a pensar em lugares de reunião e de cerimônia?',
        right: [
          'Quase não há restos de casas dentro deles.',
          'Onde se mora ficam marcas de fogueira, de esteio, de comida. Ali quase nada disso apareceu: parece que as pessoas vinham, se reuniam e iam embora.',
        ],
        wrong: [
          [
            'Há textos antigos que descrevem as festas.',
            'Quem abriu as valas não deixou textos. Os arqueólogos tiveram de ler a própria terra.',
          ],
          [
            'O desenho completo só aparece visto do alto.',
            'Isso é verdade, mas não explica o uso. Um campo de futebol também se vê melhor do alto, e o jogo acontece embaixo.',
          ],
          [
            'Os círculos copiam os teatros da Grécia.',
            'Um lado do oceano não sabia do outro. Os povos daqui chegaram aos círculos por conta própria.',
          ],
          [
            'As paredes das valas têm cenas de dança.',
            'As cenas de dança estão pintadas na pedra, na Serra da Capivara. Nos geoglifos, o desenho é a própria vala.',
          ],
        ],
      },
      {
        q: 'Na festa de Dioniso, em Atenas, um coro cantava e dançava uma história que todos já conheciam. Segundo a tradição, o que Téspis fez para ser lembrado como o primeiro ator?',
        right: [
          'Deixou o coro e falou como se fosse o herói.',
          'Até ali se contava a história de alguém. Téspis virou esse alguém, diante de todo mundo.',
        ],
        wrong: [
          [
            'Inventou uma história que ninguém conhecia.',
            'A história continuava a mesma, sabida de cor pela plateia. Novo era o jeito de contar.',
          ],
          [
            'Ensinou o coro a dançar sem dizer palavra.',
            'Foi o contrário: ele acrescentou uma voz, a de quem responde ao coro.',
          ],
          [
            'Convidou as mulheres de Atenas para atuar.',
            'As mulheres não entravam em cena no teatro grego. Os homens, de máscara, faziam também os papéis delas.',
          ],
          [
            'Levou a festa da praça para dentro do palácio.',
            'Festa dançada em palácio é coisa do Renascimento, dois mil anos mais tarde. Em Atenas o povo assistia ao ar livre.',
          ],
        ],
      },
      {
        q: 'No corredor de 40 metros, cada metro vale mil anos. A flauta de osso está na entrada, o primeiro ator fica a dois metros e meio do fim e o balé, a meio metro. O que a comparação deixa ver?',
        right: [
          'A arte passou muito mais tempo sem atores do que com eles.',
          'São mais de 37 metros de corredor antes de Téspis e só dois e meio depois dele.',
        ],
        wrong: [
          [
            'A arte foi melhorando à medida que se aproximou de nós.',
            'O corredor mede tempo. A mão soprada na pedra não vale menos por estar longe.',
          ],
          [
            'O balé e o teatro apareceram praticamente juntos.',
            'Parecem vizinhos vistos da entrada, mas há dois metros entre eles: dois mil anos.',
          ],
          [
            'A música parou de ser feita depois da Pré-história.',
            'A flauta marca um começo. Depois dela houve canto em Atenas, e há música no seu fone.',
          ],
          [
            'O Renascimento durou mais do que a Antiguidade.',
            'A comparação mostra quando cada arte apareceu. Sobre quanto durou cada época, ela não diz nada.',
          ],
        ],
      },
      {
        q: 'O texto aproxima a festa de Dioniso, em Atenas, e as festas dos Huni Kuin, no Acre e no Peru. São povos e tempos muito diferentes. O que as duas festas têm em comum?',
        right: [
          'Várias artes acontecem juntas, na mesma ocasião.',
          'Canto, dança e imagem dividem a festa. Separar cada arte em seu prédio é um costume mais novo.',
        ],
        wrong: [
          [
            'As duas ficaram no passado e hoje são só lembrança.',
            'As festas dos Huni Kuin acontecem hoje, e as tecelãs continuam criando.',
          ],
          [
            'As mulheres assistem, enquanto os homens se pintam.',
            'Em Atenas elas não atuavam. Entre os Huni Kuin, são as mulheres que tecem o kenê.',
          ],
          [
            'Os desenhos das peles nasceram das máscaras gregas.',
            'O kenê é criação dos Huni Kuin. Povos diferentes podem ter ideias parecidas sem copiar uns aos outros.',
          ],
          [
            'Cada pessoa escolhe uma arte e deixa as demais.',
            'Nessas festas, a mesma pessoa pode cantar, dançar e estar pintada. É justamente isso que as aproxima.',
          ],
        ],
      },
    ],
  },
});
