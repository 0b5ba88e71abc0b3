import { callout, figure, heading, topic, trueFalse } from '#book/write.ts';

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
    'O **direito patrimonial** cuida do uso e do dinheiro. Copiar, vender, traduzir, gravar, transformar em filme: tudo isso depende da sua **autorização**, paga ou de graça. Esse direito pode ser vendido. Quando o autor morre, ele passa para os herdeiros.',
    'Volte à vitrine. Na caneca faltam duas coisas: o seu nome e o seu sim.',

    heading('O dia em que Emília ficou livre'),
    'O direito patrimonial tem prazo. Dura **setenta anos**, contados a partir de 1º de janeiro do ano seguinte à morte do autor.',
    figure('08-emilia.svg', {
      alt: 'Três quadros. No primeiro, 1948, uma pena de escrever pousada sobre um livro fechado. No segundo, setenta quadradinhos, um para cada ano, e um cadeado. No terceiro, 2019, a boneca Emília de braços abertos.',
      caption:
        'Cada quadradinho é um ano. Até 2018, este desenho da Emília precisaria de autorização.',
    }),
    'Monteiro Lobato, que inventou a boneca Emília, morreu em 1948. A contagem começou em 1º de janeiro de 1949 e terminou no último dia de 2018. Na manhã seguinte, os livros dele estavam em **domínio público**: qualquer pessoa pode imprimir, desenhar, encenar e vender aquelas histórias, sem pedir nem pagar. Só não pode apagar o nome de quem as criou.',
    'Isso vale para a Emília dos livros. A da televisão é outra obra, e em filmes e fotografias os setenta anos se contam do ano seguinte à divulgação.',

    heading('“Peguei na internet”'),
    'Quase tudo o que aparece na tela tem autor, e escrever “créditos ao autor” não substitui a autorização dele.',
    'Mas a lei também abre portas. Em um estudo ou em uma crítica, você pode citar um trecho, desde que diga de quem é e de onde veio. Pode fazer uma paródia que não copie nem desmoralize a original. E a turma pode montar uma peça ou tocar uma canção como parte da aula, na escola, sem ganhar dinheiro com isso.',
    'Há ainda autores que dizem sim antes de você perguntar. Procure o selo *Creative Commons*: ele avisa se dá para copiar, mudar ou vender.',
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
          'Quem vende os direitos patrimoniais de um desenho ainda pode exigir seu nome nele.',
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
          'Os setenta anos começam quando a obra fica pronta.',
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
        q: 'Um rapaz de Feijó compõe uma música no quarto e canta para os amigos. Ele não registrou nada nem assinou papel nenhum. Pelo que o texto explica, desde quando a música está protegida?',
        right: [
          'Desde a criação, mesmo sem registro.',
          'A obra já nasce protegida. O registro só ajudaria a provar que ela é dele.',
        ],
        wrong: [
          [
            'Desde o registro, feito em cartório.',
            'Registrar é opcional. Sem registro, a música continua sendo dele.',
          ],
          [
            'Desde o lançamento em disco ou aplicativo.',
            'A música pode ficar para sempre no quarto. É o autor quem decide se ela sai de lá, e até isso é um direito.',
          ],
          [
            'Desde que ela comece a render dinheiro.',
            'O dinheiro pode nunca chegar. A proteção não espera por ele.',
          ],
          [
            'Desde os dezoito anos completos do autor.',
            'A lei protege quem cria, em qualquer idade. A sua onça também conta.',
          ],
        ],
      },
      {
        q: 'Uma ilustradora vendeu a uma editora todos os direitos patrimoniais de seus desenhos. Quando o livro saiu, o nome dela não aparecia em lugar nenhum. O que o texto permite concluir?',
        right: [
          'Ela ainda pode exigir que seu nome apareça.',
          'O nome faz parte do direito moral, que não se vende. A editora comprou o uso dos desenhos.',
        ],
        wrong: [
          [
            'A editora comprou o nome com os desenhos.',
            'O nome não estava à venda, nem que a ilustradora quisesse. Ele pertence ao direito moral.',
          ],
          [
            'Ela só teria direito ao nome com um registro.',
            'O registro ajuda a provar quem fez, mas é opcional. O nome acompanha a obra com ou sem ele.',
          ],
          [
            'Ela deve devolver o dinheiro para ser citada.',
            'O dinheiro pagou o direito patrimonial. O outro direito continuou com ela o tempo todo.',
          ],
          [
            'Os desenhos já estavam em domínio público.',
            'Para isso ela teria de ter morrido há mais de setenta anos. Seria estranho que reclamasse.',
          ],
        ],
      },
      {
        q: 'Você publica um quadrinho sobre um boto que joga futebol. Um mês depois, outra pessoa publica o dela, com outro traço e outras falas, também sobre um boto que joga futebol. O que vale, segundo o texto?',
        right: [
          'A ideia é livre, e cada quadrinho tem seu autor.',
          'É como a onça: o seu desenho é seu, e a ideia continua solta por aí.',
        ],
        wrong: [
          [
            'O segundo é uma cópia, porque apareceu depois.',
            'Chegar depois não é copiar. O traço e as falas são outros.',
          ],
          [
            'O boto pertence a quem registrar a ideia primeiro.',
            'Registro nenhum torna alguém dono de uma ideia. O que se protege é a obra pronta, do jeito que foi feita.',
          ],
          [
            'Os dois são livres, porque o boto vem de uma lenda.',
            'A lenda é de todos. Os quadrinhos, com seus desenhos e suas falas, têm autor.',
          ],
          [
            'Os dois autores precisam dividir o que ganharem.',
            'Cada um fez a sua obra. Eles só dividiriam se a tivessem criado juntos.',
          ],
        ],
      },
      {
        q: 'Graciliano Ramos, autor de Vidas secas, morreu em março de 1953. Os setenta anos se contam a partir de 1º de janeiro do ano seguinte à morte. Quando os livros dele entraram em domínio público?',
        right: [
          'No primeiro dia de janeiro de 2024.',
          'A contagem começa em 1954 e termina em 31 de dezembro de 2023. O ano novo já nasceu com Graciliano livre.',
        ],
        wrong: [
          [
            'No primeiro dia de janeiro de 2023.',
            'Essa conta parte de 1953. A lei espera o ano virar: o primeiro ano inteiro é 1954.',
          ],
          [
            'Em março de 2023, no dia da morte.',
            'Seriam setenta anos exatos, mas a contagem não começa no dia da morte. Começa no janeiro seguinte.',
          ],
          [
            'No primeiro dia de janeiro de 2019.',
            'Essa é a data de Monteiro Lobato, que morreu cinco anos antes de Graciliano.',
          ],
          [
            'No primeiro dia de janeiro de 2009.',
            'Aqui alguém contou desde a publicação de Vidas secas, em 1938. O que vale é a morte do autor.',
          ],
        ],
      },
      {
        q: 'Uma banda encontra na internet uma foto perfeita para a capa do disco que vai vender. Embaixo dela escreve: “créditos ao fotógrafo”. Pelo texto, o que falta para usar a foto?',
        right: [
          'A autorização de quem fotografou.',
          'O crédito respeita o nome. O uso depende do sim de quem fez a foto.',
        ],
        wrong: [
          [
            'Nada, porque o crédito foi dado.',
            'Dar o crédito é metade do caminho. O dono da foto ainda não disse sim.',
          ],
          [
            'Nada, porque a foto estava na rede.',
            'Uma bicicleta na calçada também está à vista. Nem por isso pode ser levada.',
          ],
          [
            'Mudar as cores da foto original.',
            'Mudar uma obra também depende de autorização. Agora faltariam duas.',
          ],
          [
            'Um selo com o nome da gravadora.',
            'O selo diz quem lança o disco. Quem pode autorizar a foto é o fotógrafo.',
          ],
        ],
      },
    ],
  },
});
