import { callout, figure, heading, topic, trueFalse } from '#book/write.ts';

export default topic({
  id: 'b3t4',
  title: 'Ética, Estética e Política',

  reading: [
    'São Paulo, fevereiro de 1922. Heitor Villa-Lobos entra no palco do Theatro Municipal de casaca, elegantíssimo, e com um chinelo em um dos pés. A plateia acha que é deboche e vaia. Era só um pé inflamado.',
    'O público já chegava de pavio curto. Naquelas noites acontecia a **Semana de Arte Moderna**, em que pintores, poetas e músicos mostravam o que as academias não ensinavam.',
    'A pintora Anita Malfatti já conhecia aquela fúria. Em 1917, o escritor Monteiro Lobato tinha atacado a exposição dela no jornal, e houve comprador que devolveu o quadro. Hoje os vaiados estão nos livros de escola. Neste, por exemplo.',
    'Mas como é que um quadro ofende alguém? Três palavras ajudam a entender.',

    heading('Estética: o que eu sinto?'),
    'Em 1944, Candido Portinari pintou *Retirantes*: uma família que foge da seca, de ossos à mostra e olhos fundos. Ninguém diria que é um quadro bonitinho, mas é difícil parar de olhar.',
    'A **estética** pensa no que uma obra nos faz perceber e sentir. Beleza entra nisso. Susto, nojo, riso e pena também.',

    heading('Ética: é justo?'),
    'Agora imagine uma loja de Rio Branco. O dono vê o *kenê* de uma tecelã Huni Kuin, copia o desenho, imprime quinhentas camisetas e vende todas. Ficaram lindas. Só que ninguém pediu licença à tecelã, e o povo dela não recebeu nada.',
    'A **ética** pergunta o que é justo fazer com os outros, e “ficou lindo” não responde a isso.',
    figure('04-tres-perguntas.svg', {
      alt: 'Uma camiseta com um desenho geométrico em degraus. Ao lado, três cartões: estética, o que eu sinto? Ética, é justo? Política, quem decide?',
      caption:
        'Uma camiseta, três perguntas. Este desenho foi inventado para o livro. Para usar um kenê, seria preciso pedir licença.',
    }),

    heading('Política: quem decide?'),
    '**Política** é o jeito como se decide a vida em comum: o que pode, o que não pode, quem é ouvido. A eleição é só uma parte disso. A arte entra na conversa quando mostra o que alguém preferia esconder. Havia retirantes nas estradas, e muita gente fingia não ver. Diante do quadro, ficou mais difícil.',
    'Por isso governos autoritários têm medo de canção. Na ditadura militar, entre 1964 e 1985, letras, peças e filmes passavam pela mesa de um funcionário, que riscava o que quisesse. Isso é **censura**: alguém com poder decide o que você pode ver, ler e ouvir.',
    figure('04-vetado.svg', {
      alt: 'A folha datilografada de uma letra de música, com versos cobertos de preto e um carimbo vermelho por cima: vetado. Ao lado, o carimbo.',
      caption: 'Vetado quer dizer proibido. O público nem ficava sabendo o que perdeu.',
    }),
    'Em 1973, Gilberto Gil e Chico Buarque escreveram “Cálice”. Diga o título em voz alta: cálice, cale-se. A censura também escutou, e a música só pôde sair em disco cinco anos depois.',

    callout(
      'Para levar no bolso',
      'Diante de qualquer obra, faça as três perguntas. As respostas podem brigar entre si: há obras lindas e injustas, e há obras duras de olhar que fazem um bem enorme.',
    ),
  ],

  activities: [
    trueFalse('B3t4', {
      crown: false,
      title: 'Verdade ou boato?',
      true: [
        [
          'Villa-Lobos entrou de chinelo no palco da Semana de 1922.',
          'O pé estava inflamado. A plateia achou que era deboche.',
        ],
        [
          'Na ditadura, um funcionário podia proibir uma música antes de ela sair.',
          'Isso é censura, e aconteceu com “Cálice”.',
        ],
        [
          'Dito em voz alta, o título “Cálice” vira uma ordem.',
          'Cale-se! A censura também escutou.',
        ],
      ],
      false: [
        [
          'O público de 1922 aplaudiu a Semana de Arte Moderna do começo ao fim.',
          'Houve vaia, e muita. O público já chegava de pavio curto.',
        ],
        [
          'Em “Retirantes”, Portinari pintou uma família indo a uma festa.',
          'A família foge da seca. Os ossos à mostra contam a fome.',
        ],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Lembre-se de uma música, um filme ou uma imagem que incomodou você. O incômodo era estético, ético ou político?',
      hint: 'Pense no momento exato em que você fez careta, mudou de canal ou ficou em silêncio. Foi pelo que viu e ouviu? Foi porque alguém estava sendo maltratado ou enganado? Ou porque aquilo dizia quem manda e quem obedece? Pode ser mais de um motivo. Comece pelo mais forte e conte a cena.',
    },
    {
      ask: 'A loja de camisetas agora é sua, e você quer vender kenê de um jeito justo. Qual é o plano?',
      hint: 'Antes de pensar no preço, pense nas pessoas com quem é preciso conversar, e em quem tem o direito de dizer não. Um desenho pode ser de uma pessoa, de uma família ou de um povo inteiro, e alguns não são para vender. Depois venha para o lado prático: quem assina, quem recebe, o que vai escrito na etiqueta?',
    },
    {
      ask: 'Vaiar é uma forma de crítica ou uma falta de respeito?',
      hint: 'Imagine três vaias: a de 1922, contra um músico de chinelo; a de um estádio, contra o juiz; e a de uma turma, contra um colega que esqueceu a fala. O som é parecido. O que muda de uma para a outra? Repare em quem tem força, em quem está sozinho e no que a pessoa vaiada pode responder.',
    },
    {
      ask: 'Um vídeo some da rede social. Como saber se foi uma regra justa ou censura?',
      hint: 'Pense como investigador e faça perguntas ao sumiço. Quem tirou o vídeo do ar? Havia uma regra escrita antes, igual para todos? O vídeo machucava alguém ou só desagradava a alguém poderoso? Dá para reclamar e ser ouvido? Invente dois casos, um de cada tipo, e compare as respostas.',
    },
    {
      ask: 'Invente um verso que diga uma coisa no papel e outra em voz alta, como “cálice”.',
      hint: 'Comece pelo ouvido. Fale frases bem depressa e escute o que aparece na emenda das palavras: em “ela tinha” mora uma latinha, e em “por cada” passa uma porcada. Quando achar um par, pergunte o que valeria a pena dizer escondido. Aí escreva o verso em que as duas leituras façam sentido.',
    },
  ],

  curiosities: [
    'Cansado de ver suas músicas proibidas, Chico Buarque inventou um compositor, Julinho da Adelaide, e assinou canções com o nome dele. A censura liberou. Julinho, que nunca existiu, deu até entrevista a um jornal.',
  ],

  quiz: {
    key: 'EBADC',
    questions: [
      {
        q: 'Retirantes, de Candido Portinari, mostra uma família de ossos à mostra e olhos fundos. O texto diz que não é um quadro bonitinho. Por que, então, ele serve para explicar a estética?',
        right: [
          'Porque ela trata do que uma obra faz a gente sentir.',
          'Beleza é uma parte da estética. A pena e o susto diante de Retirantes também são.',
        ],
        wrong: [
          [
            'Porque ela ensina a trocar o que é feio por algo belo.',
            'Portinari fez questão de não enfeitar a fome. A estética ajuda a entender por que isso mexe com a gente.',
          ],
          [
            'Porque ela decide se o pintor foi justo com a família.',
            'Essa pergunta é ótima, mas pertence à ética, que pensa no que é justo fazer com os outros.',
          ],
          [
            'Porque ela mede se as pessoas foram bem copiadas.',
            'Os retirantes nem são parecidos com uma fotografia. O que conta é o que o quadro provoca em quem olha.',
          ],
          [
            'Porque ela escolhe as obras que entram no museu.',
            'Quem escolhe são pessoas, por muitos motivos. Uma parede pintada na rua também tem estética.',
          ],
        ],
      },
      {
        q: 'Uma loja imaginária copia o kenê de uma tecelã Huni Kuin e vende quinhentas camisetas. Várias perguntas podem ser feitas sobre isso. Qual delas pertence à ética?',
        right: [
          'A tecelã e o povo dela aceitaram a cópia?',
          'A ética quer saber o que é justo fazer com os outros. Sem licença e sem pagamento, a camiseta linda tem um problema.',
        ],
        wrong: [
          [
            'O vermelho do desenho chama a atenção?',
            'Chamar a atenção é efeito sobre quem olha. Essa pergunta é da estética.',
          ],
          [
            'Quantas camisetas ainda cabem na vitrine?',
            'Aqui se cuida da arrumação da loja. A ética começa quando aparece outra pessoa na história.',
          ],
          [
            'O desenho fica melhor na frente ou nas costas?',
            'Você está escolhendo o que agrada aos olhos: estética outra vez.',
          ],
          [
            'O tecido aguenta quantas lavagens sem desbotar?',
            'Boa pergunta para quem vai usar a camiseta. Quem criou o desenho não aparece nela.',
          ],
        ],
      },
      {
        q: 'Muita gente ouve a palavra política e pensa em eleição. O texto usa um sentido mais largo. De acordo com ele, em que momento a arte entra na política?',
        right: [
          'Quando mostra o que alguém preferia esconder.',
          'Foi o que Portinari fez com os retirantes. Diante do quadro, ficou mais difícil fingir que eles não existiam.',
        ],
        wrong: [
          [
            'Quando o artista se candidata a vereador.',
            'Aí é o cidadão que entra na eleição. A obra pode ser política sem que o autor peça um único voto.',
          ],
          [
            'Quando o governo compra a obra para um museu.',
            'A compra é uma decisão do governo. O texto fala de algo que a própria obra faz.',
          ],
          [
            'Quando a plateia vaia antes de o artista começar.',
            'Em 1922 houve vaia por causa de um chinelo. Barulho nem sempre é sinal de política.',
          ],
          [
            'Quando o quadro traz o retrato de um presidente.',
            'Um retrato oficial costuma mostrar o que o poder quer exibir. O texto fala do contrário.',
          ],
        ],
      },
      {
        q: 'Em 1973, Gilberto Gil e Chico Buarque escreveram “Cálice”. A ditadura proibiu a música por cinco anos. O que, segundo o texto, a censura percebeu no título?',
        right: [
          'Que ele soava como uma ordem para ficar calado.',
          'Cálice, cale-se. Quem cantasse o refrão estaria contando o que acontecia no país.',
        ],
        wrong: [
          [
            'Que ele fazia propaganda de bebida para os jovens.',
            'Cálice é mesmo um copo, mas o incômodo não estava na bebida. Diga a palavra em voz alta.',
          ],
          [
            'Que ele tinha sido copiado de uma música antiga.',
            'Ninguém acusou os autores de cópia. O assunto era o que se podia ou não dizer.',
          ],
          [
            'Que ele usava uma palavra difícil para o público.',
            'O problema foi o oposto: bastava ouvir para entender.',
          ],
          [
            'Que ele zombava dos músicos da Semana de 1922.',
            'A Semana acontecera meio século antes. “Cálice” falava do próprio tempo.',
          ],
        ],
      },
      {
        q: 'Diante das camisetas copiadas, uma colega diz: “Se ficou lindo, está tudo certo.” O texto termina sugerindo três perguntas para qualquer obra. O que ele responderia a ela?',
        right: [
          'Que uma obra pode ser linda e também injusta.',
          'Uma boa resposta para “o que eu sinto?” não responde “é justo?”. As perguntas são separadas.',
        ],
        wrong: [
          [
            'Que a beleza é uma questão de gosto e não se discute.',
            'O texto convida à discussão. Ele só avisa que beleza e justiça são assuntos diferentes.',
          ],
          [
            'Que as camisetas são feias, porque foram copiadas.',
            'Elas continuam lindas. É por isso que o caso faz pensar.',
          ],
          [
            'Que a estética vem primeiro e a ética vem depois.',
            'O texto não põe as perguntas em fila. Elas valem ao mesmo tempo e podem brigar entre si.',
          ],
          [
            'Que ela tem razão, porque as camisetas venderam bem.',
            'Vender bem mostra que muita gente gostou. A tecelã continua sem ter sido consultada.',
          ],
        ],
      },
    ],
  },
});
