import { callout, figure, heading, source, table, topic, trueFalse } from '#book/write.ts';

/**
 * The three question sections come in the order aesthetics, ethics, politics, and the figure with
 * the T-shirt repeats the same three questions in its alt text, so a reworded heading should be
 * matched there. Its caption says that the pattern was invented for the book and that using a kenê
 * would need permission. That sentence has to stay true of the drawing: putting a real kenê in its
 * place without permission would do what the section on ethics has just called "apropriação
 * cultural".
 */
export default topic({
  id: 'b3t4',
  title: 'Ética, Estética e Política',

  reading: [
    'São Paulo, fevereiro de 1922. Heitor Villa-Lobos entra no palco do Theatro Municipal de casaca, elegantíssimo, e com um chinelo em um dos pés. A plateia acha que é deboche e vaia. Era só um pé inflamado.',
    'O público já chegava de pavio curto. Naquelas noites acontecia a **Semana de Arte Moderna**, em que pintores, poetas e músicos mostravam o que as academias não ensinavam. A **arte acadêmica** pedia temas solenes, proporções exatas e cores fiéis. Eles queriam cor livre, verso com a fala da rua e o Brasil como assunto. Esse movimento é o **modernismo**.',
    'A pintora Anita Malfatti já conhecia aquela fúria. Em 1917, o escritor Monteiro Lobato tinha atacado a exposição dela no jornal, e houve comprador que devolveu o quadro. Julgar uma obra e dar razões, com justiça ou sem ela, é fazer **crítica de arte**. O que irritou Lobato foi o **expressionismo** de Anita: ela deformava cores e formas para mostrar emoções.',

    heading('Devorar a Europa'),
    'Em 1928, Tarsila do Amaral deu ao marido, o escritor Oswald de Andrade, o quadro de uma figura de pé gigante e cabeça miúda, ao lado de um cacto. Era o *Abaporu*, “homem que come gente”, em tupi. Dali Oswald tirou a ideia da **antropofagia**: em vez de copiar a arte estrangeira, devorá-la e fazer com ela uma coisa nossa.',
    table(
      ['Quem e o quê', 'Repare'],
      ['Anita Malfatti, *O homem amarelo*', 'a cor da pele mostra a inquietação'],
      [
        'Di Cavalcanti, *Samba*',
        'o autor da capa do catálogo da Semana pinta a festa e o subúrbio carioca',
      ],
      ['Tarsila do Amaral, *Abaporu*', 'o corpo cresce onde toca a terra'],
      ['Candido Portinari, *Café*', 'mãos e pés enormes, de quem trabalha'],
    ),
    'Hoje os vaiados estão nos livros de escola. Mas como é que um quadro ofende alguém? Três palavras ajudam a entender.',

    heading('Estética: o que eu sinto?'),
    'Em 1944, Candido Portinari pintou *Retirantes*: uma família que foge da seca, de ossos à mostra e olhos fundos. Ninguém diria que é um quadro bonitinho, mas é difícil parar de olhar.',
    'A **estética** pensa no que uma obra nos faz perceber e sentir. Beleza entra nisso. Susto, nojo, riso e pena também.',

    heading('Ética: é justo?'),
    'Agora imagine uma loja de Rio Branco. O dono vê o *kenê* de uma tecelã Huni Kuin, copia o desenho, imprime quinhentas camisetas e vende todas. Ficaram lindas. Só que ninguém pediu licença à tecelã, e o povo dela não recebeu nada.',
    'A **ética** pergunta o que é justo fazer com os outros, e “ficou lindo” não responde a isso. Explorar a criação de outro povo, sem licença nem retorno, é **apropriação cultural**.',
    figure('04-tres-perguntas.svg', {
      alt: 'Uma camiseta com um desenho geométrico em degraus. Ao lado, três cartões: estética, o que eu sinto? Ética, é justo? Política, quem decide?',
      caption:
        'Uma camiseta, três perguntas. Este desenho foi inventado para o livro. Para usar um kenê, seria preciso pedir licença.',
    }),

    heading('Política: quem decide?'),
    '**Política** é o jeito como se decide a vida em comum: o que pode, o que não pode, quem é ouvido. A eleição é só uma parte disso. A arte entra na conversa quando mostra o que alguém preferia esconder. Havia retirantes nas estradas, e muita gente fingia não ver. Diante do quadro, ficou mais difícil. A obra que faz uma denúncia social ou defende uma causa é **arte engajada**.',
    'Por isso governos autoritários têm medo de canção. Na ditadura militar, entre 1964 e 1985, letras, peças e filmes passavam pela mesa de um funcionário, que riscava o que quisesse antes da estreia. Isso é **censura** prévia: alguém com poder decide o que você pode ver, ler e ouvir.',
    figure('04-vetado.svg', {
      alt: 'A folha datilografada de uma letra de música, com versos cobertos de preto e um carimbo vermelho por cima: vetado. Ao lado, o carimbo.',
      caption: 'Vetado quer dizer proibido. O público nem ficava sabendo o que perdeu.',
    }),
    'Em 1973, Gilberto Gil e Chico Buarque escreveram “Cálice”. Diga o título em voz alta: cálice, cale-se. A censura também escutou o duplo sentido, e a música só pôde sair em disco cinco anos depois.',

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
        text: [
          'Senhor redator, visitei a exposição. A moça sabe desenhar, o que se vê nas mãos do retrato, e estudou na Alemanha, o que não é crime. O modelo é um carregador do porto, homem sério, que conheço há vinte anos. Pois lá está ele, de testa verde e olheiras cor de laranja. Perguntei se andava doente. “Não, senhor”, disse ela. “Anda com saudade.” Saudade, senhor redator, não é fruta para amadurecer na cara de ninguém.',
          source('Carta escrita para este livro, à maneira dos jornais de 1917.'),
        ],
        q: 'O que o autor da carta não aceita no retrato?',
        right: [
          'A cor que mostra uma emoção',
          'Testa verde não copia o carregador: mostra o que ele sente. É o expressionismo, que também enfureceu muita gente diante dos quadros de Anita Malfatti.',
        ],
        wrong: [
          [
            'O modelo tirado do povo',
            'A academia preferia heróis. Mas ele respeita o carregador e até o defende.',
          ],
          ['O traço que deforma o corpo', 'As mãos estão bem desenhadas, e ele reconhece.'],
          [
            'O estilo vindo do estrangeiro',
            'Ele torce o nariz para a Alemanha e perdoa na mesma frase.',
          ],
          [
            'A denúncia da vida no porto',
            'O porto aparece só como lugar de trabalho. O quadro fala de saudade.',
          ],
        ],
      },
      {
        text: [
          'Meu pai não gosta de museu. Foi porque chovia. Ele sempre contou que viemos do sertão de ônibus, cantando. Diante de *Retirantes*, de Portinari, ficou parado tanto tempo que o guarda se aproximou. “Esses pés eu conheço”, disse, sem olhar para mim. “O ônibus era mentira.” Não falou mais nada até chegarmos. No caminho, comprou pão para um batalhão.',
          source('Relato escrito para este livro. O quadro existe, e é de 1944.'),
        ],
        q: 'A arte engajada mostra o que muita gente prefere não ver. O que o quadro fez com o pai?',
        right: [
          'Levou-o a contar o que escondia.',
          'A viagem a pé estava atrás de um ônibus. Diante da família pintada, a história inventada perdeu a força.',
        ],
        wrong: [
          [
            'Mostrou-lhe a vida dos mais pobres.',
            'O pai já conhecia aquela estrada. Quem a descobre no quadro são outros visitantes.',
          ],
          [
            'Ensinou-o a olhar para uma pintura.',
            'Ele ficou muito tempo parado. Mas o que via não era pintura: eram uns pés conhecidos.',
          ],
          [
            'Despertou nele a vontade de ajudar.',
            'O pão foi para casa. Quem passou fome às vezes compra demais.',
          ],
          [
            'Aproximou-o de quem estava ao lado.',
            'Talvez um dia. Naquela tarde, ele nem olhou para o lado, e foi calado até em casa.',
          ],
        ],
      },
      {
        text: [
          '— Bonito é, isso ninguém discute. Mas em que reunião se resolveu cobrir o muro da feira? Vendo ali há dez anos e soube pelo cheiro da tinta.',
          '— Pois eu soube pelo azul. Passo de manhã cedo, com sono e com conta atrasada, e parece que abriram uma janela naquele muro.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Diante de uma obra cabem perguntas de estética, de ética e de política. De que trata cada fala, nessa ordem?',
        right: [
          'Política e estética',
          'O feirante quer saber quem decidiu. A outra pessoa conta o que sente ao passar.',
        ],
        wrong: [
          [
            'Estética e ética',
            'Ele até acha bonito, mas só para chegar ao que o incomoda. E ela não discute o que é justo.',
          ],
          [
            'Ética e política',
            'A conta atrasada parece assunto sério. É só o humor com que ela encontra o azul.',
          ],
          ['Estética e política', 'Os dois campos são esses, e estão trocados.'],
          [
            'Política e ética',
            'A primeira está certa. A segunda fala não pergunta se alguém foi prejudicado.',
          ],
        ],
      },
      {
        q: 'Uma blogueira escreve que a peça do grêmio é arrastada e explica por quê. O elenco fica magoado, e a peça segue em cartaz. Que nome tem o que ela fez?',
        right: [
          'Crítica de arte',
          'Ela julgou a obra e deu razões; o público continua livre para ver e discordar.',
        ],
        wrong: [
          ['Censura prévia', 'Censurar exige poder para proibir, e a peça não foi impedida.'],
          ['Denúncia social', 'A denúncia expõe uma injustiça, como a fome em Retirantes.'],
          ['Duplo sentido', 'Ela disse tudo às claras, ao contrário de “Cálice”.'],
          [
            'Apropriação cultural',
            'Isso é explorar a criação de outro povo sem licença, como fez a loja de camisetas.',
          ],
        ],
      },
      {
        q: 'Cinco estudantes apresentam seus projetos de arte. Qual deles põe em prática a ideia que Oswald de Andrade tirou do Abaporu?',
        right: [
          'Refazer um rock em ritmo de forró',
          'Devorar o que vem de fora e devolvê-lo como coisa nossa é a antropofagia.',
        ],
        wrong: [
          [
            'Retratar um herói em medidas exatas',
            'Tema solene e cópia fiel eram as regras da arte acadêmica.',
          ],
          [
            'Pintar a tristeza com cores berrantes',
            'Mudar a cor para mostrar uma emoção é expressionismo, como o de Anita.',
          ],
          ['Denunciar a fome num mural', 'Isso é arte engajada, na linha de Retirantes.'],
          [
            'Copiar à risca um quadro francês',
            'A cópia obediente era justamente o que Oswald queria deixar para trás.',
          ],
        ],
      },
    ],
  },
});
