import { callout, figure, heading, source, topic, trueFalse } from '#book/write.ts';

/**
 * Dates follow one rule: seventy years counted from 1 January after the author's death. Lobato
 * died in 1948, so the count runs from 1949 through 2018 (1949 + 70 = 2019) and use is free from
 * 2019; the figure, its caption and a true-or-false item repeat these years. For Machado, 1908
 * gives 1909 through 1978. The quiz novelist died twenty years ago, well inside the term, so the
 * buyer of the economic rights still authorises the film. Quiz text is optional, as the last two
 * questions show; where present, it is an array ending in a source call.
 */
export default topic({
  id: 'b5t8',
  title: 'Direitos Autorais',

  reading: [
    'Você desenhou uma onça no caderno de Matemática. Uma colega tirou foto, a foto correu de grupo em grupo e, duas semanas depois, a onça está numa vitrine, estampada em canecas. Você não registrou nada. Nem terminou a pata esquerda. De quem é a onça?',
    'Sua. Desde que o lápis saiu do papel.',
    'Quem garante é a Lei 9.610, de 1998, a Lei de Direitos Autorais. Ela chama de **autor** a pessoa que cria uma obra, e a obra já nasce protegida. Registrar é opcional: ajuda a provar que foi você.',
    'Protegida é aquela onça, com aquela pata. A ideia de desenhar onças continua livre: qualquer pessoa pode fazer a dela.',

    heading('O seu nome e o seu sim'),
    'A lei dá ao autor dois tipos de direito.',
    'O **direito moral** liga a obra a quem a fez. Seu nome acompanha a onça. Ninguém pode mexer nela de um jeito que prejudique a obra ou você. E é você quem decide se ela sai da gaveta. Esse direito não se vende, nem que você queira.',
    'O **direito patrimonial** cuida do uso e do dinheiro. Copiar, vender, traduzir, gravar, fazer uma **adaptação** para o cinema: tudo isso depende da sua **autorização**, paga ou de graça. Esse direito pode ser vendido. Quando o autor morre, ele passa para os herdeiros.',
    'Volte à vitrine. Na caneca faltam duas coisas: o seu nome e o seu sim. Se o lojista assinasse a onça como dele, seria **plágio**. Fazer e distribuir cópias sem autorização é **pirataria**.',

    heading('O dia em que Emília ficou livre'),
    'O direito patrimonial tem prazo. Vale por toda a vida de quem criou e por mais **setenta anos**, contados a partir de 1º de janeiro do ano seguinte à morte do autor.',
    figure('08-emilia.svg', {
      alt: 'Três quadros. No primeiro, 1948, uma pena de escrever pousada sobre um livro fechado. No segundo, setenta quadradinhos, um para cada ano, e um cadeado. No terceiro, 2019, a boneca Emília de braços abertos.',
      caption:
        'Cada quadradinho é um ano. Até 2018, este desenho da Emília precisaria de autorização.',
    }),
    'Monteiro Lobato, que inventou a boneca Emília, morreu em 1948. A contagem começou em 1º de janeiro de 1949 e terminou no último dia de 2018. Na manhã seguinte, os livros dele estavam em **domínio público**: qualquer pessoa pode imprimir, desenhar, encenar e vender aquelas histórias, sem pedir nem pagar. Só não pode apagar o nome de quem as criou.',
    'Isso vale para a Emília do texto de Lobato. A de cada ilustrador e a da televisão são outras obras, e em filmes e fotografias os setenta anos se contam do ano seguinte à divulgação.',
    callout(
      'Ler de olhos abertos',
      'Há **racismo** na obra de Lobato. Tia Nastácia, uma mulher negra, é insultada por causa da cor, inclusive por Emília, e em cartas o escritor defendeu a eugenia, a falsa ciência que dividia as pessoas em raças melhores e piores. Quem reconta essas histórias hoje pode discutir isso com o leitor e dar a Nastácia a voz que ela não teve.',
    ),

    heading('“Peguei na internet”'),
    'Quase tudo o que aparece na tela tem autor, e escrever “créditos ao autor” não substitui a autorização dele.',
    'Mas a lei também abre portas. Em um estudo ou em uma crítica, você pode fazer a **citação** de um trecho, desde que diga de quem é e de onde veio. Pode fazer uma **paródia**, uma recriação bem-humorada, que não copie nem desmoralize a original. E a turma pode montar uma peça ou tocar uma canção como parte da aula, na escola, sem ganhar dinheiro com isso.',
    'Há ainda autores que dizem sim antes de você perguntar. Procure o selo da **licença** *Creative Commons*: ele avisa se dá para copiar, mudar ou vender.',
    callout(
      'No Acre',
      'E um kenê, de quem é? Muitas vezes, de um povo inteiro, e a lei foi pensada para autores com nome e sobrenome. Ela mesma avisa que os saberes dos povos tradicionais têm proteção à parte. Antes de usar, faça a pergunta da ética e peça licença.',
    ),
  ],

  activities: [
    trueFalse('B5t8', {
      crown: false,
      title: 'Verdade ou “ouvi dizer”?',
      true: [
        [
          'Um poema escrito ontem e guardado na gaveta já está protegido.',
          'A obra nasce protegida, com ou sem registro.',
        ],
        [
          'Quem vende os direitos de um desenho pode exigir seu nome nele.',
          'O direito moral não se vende.',
        ],
        [
          'Qualquer editora pode publicar os livros de Monteiro Lobato.',
          'Estão em domínio público desde 2019.',
        ],
      ],
      false: [
        [
          'Quem escreve “créditos ao autor” pode usar a foto que quiser.',
          'O crédito não substitui a autorização.',
        ],
        [
          'Os setenta anos de um livro começam quando ele fica pronto.',
          'Começam no ano seguinte à morte do autor.',
        ],
      ],
    }),
  ],

  questions: [
    {
      ask: 'O dono das canecas chama você para uma conversa. O que você pede?',
      hint: 'Ele já vendeu algumas, e ainda há canecas na vitrine. Faça duas colunas no caderno, uma para cada direito do texto, e anote o que está faltando em cada uma. Pense também no futuro: quantas canecas, por quanto tempo, com que nome embaixo? E lembre que uma resposta possível do autor é simplesmente não.',
    },
    {
      ask: 'Você escreve “onça de óculos em uma canoa” em um programa de inteligência artificial, e a imagem aparece. Quem é o autor?',
      hint: 'Essa briga ainda está acontecendo no mundo inteiro, então não procure uma resposta pronta. Conte quem participou: quem teve a ideia, quem escolheu as palavras, quem fez o programa, quem desenhou os milhares de onças com que ele aprendeu. Depois volte ao que a lei chama de autor e veja quem cabe ali.',
    },
    {
      ask: 'Setenta anos depois da morte do autor: é muito, é pouco ou está na medida?',
      hint: 'Ponha três pessoas em volta da mesa: a neta de um compositor, que vive do que as canções rendem; a diretora de um teatro de escola, sem dinheiro para pagar licença; e o próprio compositor, que queria ser lembrado. O que cada uma diria? Só depois entre na conversa e proponha o seu número.',
    },
    {
      ask: 'Escolha uma obra em domínio público e dê a ela uma vida nova. O que você faria?',
      hint: 'Primeiro confira a data da morte do autor e faça a conta. Machado de Assis, por exemplo, morreu em 1908. Depois pense em trocar uma coisa só: o lugar, a época ou quem conta a história. Uma personagem do Rio antigo pode acordar em uma casa flutuante do Juruá, com um celular na mão. O que ela estranharia primeiro?',
    },
    {
      ask: 'Lembre-se de uma imagem, música ou texto que você usou sem pedir. O que faria diferente hoje?',
      hint: 'Ninguém vai brigar com você: quase todo mundo já fez isso. Pense em um trabalho de escola, um vídeo, uma foto de perfil. De quem era aquilo, e dava para descobrir? Veja se alguma das portas que a lei abre servia para o seu caso. Se não servia, que mensagem você mandaria ao autor?',
    },
  ],

  curiosities: [
    'Na Indonésia, um macaco mexeu na câmera de um fotógrafo e fez uma selfie, sorrindo. De quem era a foto? O caso foi parar na Justiça dos Estados Unidos, que decidiu: macaco não pode processar ninguém por direito autoral.',
  ],

  quiz: {
    key: 'BDCEA',
    questions: [
      {
        text: [
          'Prezada editora, recebi o livro com a minha onça na capa. Meu nome está certo, até com o acento que todos esquecem. O pagamento caiu na sexta, como combinamos. Só que a minha onça dormia. Alguém lhe abriu a boca e pôs dentes, “para vender mais”. São dentes muito bem desenhados. Passei dois anos fazendo uma onça de que nenhuma criança precisasse ter medo. Peço que recolham a capa.',
          source('Carta de uma desenhista, escrita para este livro.'),
        ],
        q: 'A lei dá vários direitos a quem cria. Qual deles a desenhista está cobrando?',
        right: [
          'O de não ver a obra deturpada',
          'Os dentes mudam o sentido da onça inteira. Esse é um direito moral, e nem o pagamento o compra.',
        ],
        wrong: [
          [
            'O de ter o nome junto da obra',
            'Também é um direito moral, e a editora caprichou até no acento.',
          ],
          ['O de receber pelo uso da obra', 'É patrimonial, e foi cumprido na sexta-feira.'],
          [
            'O de decidir se a obra é publicada',
            'A onça saiu da gaveta porque ela quis. Queria que saísse dormindo.',
          ],
          [
            'O de registrar a obra quando quiser',
            'Registrar ajuda a provar a autoria, de que ninguém duvida.',
          ],
        ],
      },
      {
        text: [
          'Escolhemos um conto de Machado de Assis. A tesoureira separou duzentos reais para os herdeiros. O sonoplasta acha melhor esperar a resposta da editora que imprimiu o livro da biblioteca. Trocamos o bonde por uma canoa e a tia por um papagaio, sem nenhum voto contra. O cartaz ficou pronto hoje, e está lindo: “*A canoa das onze*, uma história do grupo Pé de Vento”.',
          source('Ata de um grupo de teatro, escrita para este livro.'),
        ],
        q: 'Machado morreu em 1908, e sua obra está em domínio público. O que o grupo ainda precisa fazer?',
        right: [
          'Pôr o nome do autor no cartaz',
          'O uso é livre, mas a história não é do Pé de Vento. O nome de quem criou acompanha a obra para sempre.',
        ],
        wrong: [
          [
            'Pagar uma parte aos herdeiros',
            'O prazo acabou há muito tempo. Os duzentos reais podem virar papagaio.',
          ],
          ['Esperar a resposta da editora', 'Ela é dona da edição que fez, e não do conto.'],
          [
            'Trazer de volta o bonde e a tia',
            'Em domínio público pode-se adaptar à vontade, até com papagaio.',
          ],
          ['Registrar a peça antes da estreia', 'O registro é opcional, como em qualquer obra.'],
        ],
      },
      {
        text: [
          '— Viu o cartaz do torneio? Sua foto ficou linda!',
          '— Vi. Na farmácia, na padaria e no ônibus.',
          '— Pus o seu nome embaixo, bem grande.',
          '— Está maior do que o do torneio.',
          '— E guardei uma camiseta para você.',
          '— Obrigada. Essa foto era um presente de aniversário para o dono da canoa. Surpresa, no sábado.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'O que o organizador do torneio deveria ter feito antes de imprimir o cartaz?',
        right: [
          'Pedido uma autorização',
          'Ele deu o crédito e até um presente, mas não esperou o sim. Cabe à autora decidir se e quando a foto sai.',
        ],
        wrong: [
          [
            'Combinado um pagamento',
            'A camiseta faz pensar nisso. Só que o sim pode ser pago ou de graça, e foi o sim que faltou.',
          ],
          ['Conferido o nome da autora', 'O nome está lá, e em letras enormes.'],
          ['Registrado a fotografia', 'A foto já nasceu protegida, com ou sem registro.'],
          [
            'Escolhido outra imagem',
            'Esta ficou linda no cartaz, e talvez a autora até a cedesse, depois de sábado. Ninguém lhe perguntou.',
          ],
        ],
      },
      {
        q: 'Uma escritora registrou seu romance sobre uma vila de pescadores e vendeu em definitivo, por contrato escrito, todos os direitos patrimoniais a quem o publicou. Ela morreu há vinte anos e deixou dois filhos. A quem um estúdio deve pedir autorização para filmá-lo?',
        right: [
          'À editora do livro',
          'O direito patrimonial pode ser vendido, e quem o comprou passa a autorizar as adaptações.',
        ],
        wrong: [
          [
            'À família da autora',
            'Os filhos herdariam esse direito se a mãe não o tivesse vendido. Ainda podem exigir o nome dela no filme.',
          ],
          ['Ao órgão de registro', 'O registro ajuda a provar a autoria, mas não autoriza usos.'],
          [
            'À comunidade retratada',
            'Pede-se licença a um povo para usar uma criação dele, como o kenê. O romance é criação da escritora.',
          ],
          [
            'Ao governo federal',
            'O governo não fica dono da obra: vencido o prazo, ela será de uso livre.',
          ],
        ],
      },
      {
        q: 'Os cinco usos abaixo são permitidos, cada um por uma razão. Qual deles dispensa o pedido porque o próprio autor já disse sim de antemão?',
        right: [
          'Postar uma foto de licença aberta',
          'Numa licença como a Creative Commons, o autor avisa que usos libera.',
        ],
        wrong: [
          [
            'Comentar um verso numa resenha',
            'Quem permite a citação de um trecho é a lei, queira o autor ou não.',
          ],
          [
            'Encenar uma peça na aula de Artes',
            'Aqui vale a exceção para o uso escolar, sem lucro.',
          ],
          [
            'Imprimir um soneto de Cruz e Sousa',
            'O poeta morreu em 1898, e a obra está em domínio público.',
          ],
          [
            'Inventar mais um herói que sabe voar',
            'Voar é uma ideia, e a lei protege obras, não ideias.',
          ],
        ],
      },
    ],
  },
});
