/*
 * Builds the lesson on oral tradition and indigenous literature as a single object, passes it to
 * topic and exports the result as the module's default. Everything runs once, at import: the inner
 * calls to heading, list, table, callout, source and ask are evaluated first, and their results
 * sit beside plain strings in the arrays that topic receives. The arrays lean on each other
 * through vocabulary rather than through code. The reading introduces the bold terms, the activity
 * sorts examples into three of the ideas, and the quiz asks for the terms again, so a term
 * reworded in the reading has to be followed through the other two.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { ask } from './games.ts';

/**
 * In the ask activity, answer is a zero-based index into options: the grandmother telling her
 * grandchildren has 0, Tradição oral, and the Gonçalves Dias item has 2, Indianismo. Reordering
 * options therefore silently changes which answer counts as right, unless every index moves too.
 * In the quiz, right is one pair of alternative and explanation, while wrong holds three such
 * pairs, giving four alternatives per question. The key CDBAD has one letter for each of the five
 * questions, so adding, removing or moving a question means editing the key as well. Passages in
 * text are optional; the second and fifth questions go without one.
 */
export default topic({
  id: 't11',
  title: 'Saberes e literaturas indígenas',
  skills: ['EM13LP48', 'EM13LP03'],

  reading: [
    'Anoitece na aldeia, e uma avó começa a contar. Ela faz a voz de cada bicho, para no momento do susto, canta um trecho. As crianças já conhecem o fim e corrigem se ela pula uma parte. Ali funciona uma biblioteca, sem uma folha de papel.',
    'A **tradição oral** guarda e transmite histórias pela fala. Cada apresentação, com voz, gesto e pausa, é uma **performance**. Como quem conta nunca repete tudo igual, surgem versões: é a **variação**. A história pertence ao povo inteiro, numa **autoria coletiva**, e liga os vivos aos que vieram antes, o que se chama **ancestralidade**.',
    heading('No plural'),
    'Há no Brasil centenas de povos indígenas e mais de 150 línguas. No Acre vivem, entre outros, os Huni Kuin, os Yawanawá, os Ashaninka, os Manchineri e os Puyanawa. Cada povo tem suas artes da palavra, e por isso dizemos *literaturas* indígenas.',
    list(
      'A **narrativa de origem** conta como algo passou a existir: a noite, o fogo, um povo.',
      'O **canto ritual** acompanha a cura, a festa ou o plantio.',
      'O **relato histórico** lembra o que a comunidade viveu, como as *correrias*, ataques armados às aldeias no tempo da borracha.',
      'O **conselho** ensina aos mais novos como agir.',
    ),
    'Essas palavras carregam conhecimento: quando plantar, que folha trata uma ferida, até onde vai o território, quem é parente de quem. Para quem as conta, muitas são sagradas e verdadeiras. Chamá-las de “lendinhas” é medir com a régua dos outros.',
    heading('Quem segura a caneta'),
    'No século XIX, José de Alencar escreveu *O guarani* e *Iracema*, com heróis indígenas idealizados. Isso é **indianismo**: o indígena é personagem de um autor não indígena. Na **literatura indígena**, ele é o autor.',
    table(
      ['Quem', 'Uma obra'],
      ['Eliane Potiguara', '*Metade cara, metade máscara*'],
      ['Daniel Munduruku', '*Meu vô Apolinário*'],
      ['Ailton Krenak', '*Ideias para adiar o fim do mundo*'],
      ['Davi Kopenawa, yanomami, com Bruce Albert', '*A queda do céu*'],
    ),
    'Comece por *Meu vô Apolinário*, curto e bem-humorado, e repare no que o menino aprende com o avô diante do rio.',
    'Esses autores escrevem para guardar a memória, defender a terra, fortalecer a língua e desfazer estereótipos. Um dos mais teimosos é o de que indígena é gente do passado. Ninguém deixa de ser Huni Kuin por usar celular ou cursar Medicina.',
    callout(
      'No Acre',
      'Professores Huni Kuin gravaram os mais velhos e publicaram *Shenipabu Miyui*, a história dos antigos, na sua língua e em português. Uma **edição bilíngue** serve à escola da aldeia e ao leitor de fora. Ao recontar uma história indígena, diga sempre de que povo ela é.',
    ),
  ],

  activities: [
    ask('autoria', {
      title: 'Quem está falando?',
      options: ['Tradição oral', 'Autoria indígena', 'Indianismo'],
      instruction:
        'Separe o que passa de boca em boca, o livro assinado por um indígena e o indígena imaginado por outros.',
      items: [
        {
          text: 'Daniel Munduruku escreve as lembranças que tem do avô.',
          answer: 1,
          why: 'Um escritor indígena assina a própria história.',
        },
        {
          text: 'Gonçalves Dias canta, no século XIX, um guerreiro tupi que recupera a honra em combate.',
          answer: 2,
          why: 'É o herói idealizado do Romantismo, em *I-Juca-Pirama*.',
        },
        {
          text: 'Uma avó ashaninka conta aos netos o que ouviu da avó dela.',
          answer: 0,
          why: 'A história é do povo e vive na voz de quem conta.',
        },
        {
          text: 'Eliane Potiguara publica poemas sobre as mulheres de seu povo.',
          answer: 1,
          why: 'Quem antes era só personagem agora escolhe as palavras.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Peça a uma pessoa mais velha que conte uma história e, com a licença dela, escreva-a. O que não coube no papel?',
      hint: 'Ouça uma vez inteira sem anotar, reparando nas mãos, nas pausas e nas mudanças de voz. Depois de escrever, leia para quem contou e pergunte o que ficou faltando. Registre o nome da pessoa.',
    },
  ],

  curiosities: [
    'Em 2024, Ailton Krenak tomou posse na Academia Brasileira de Letras. Foi o primeiro indígena a ocupar uma cadeira ali.',
    'Os Huni Kuin chamam sua língua de hãtxa kuin, a língua verdadeira. Seus desenhos geométricos, os kenê, também guardam saberes.',
    'Igarapé, jabuti, capim, mingau: você usa palavras de origem tupi o dia inteiro e nem pede licença.',
  ],

  quiz: {
    id: 'quiz11',
    key: 'CDBAD',
    questions: [
      {
        text: [
          'Seu bisavô subiu este rio no tempo das correrias. Remava de noite, sem deixar o remo bater na canoa. Eram sete, com fome, e chegaram a uma casa que não conheciam. Ali ninguém perguntou o nome deles antes de dar de comer. Depois abriram este roçado, e a festa daquele ano ainda é cantada. Ontem encostou gente no nosso porto, e você ficou na rede, olhando. Vá ver se há peixe na panela.',
          source('Fala de uma avó ao neto, escrita para este livro.'),
        ],
        q: 'Na tradição oral, uma história pode cumprir várias tarefas. Aqui, a avó conta a do bisavô principalmente para',
        right: [
          'mostrar ao neto como se deve agir',
          'É um conselho. O caso antigo ganha sentido nas últimas frases, quando ela fala da visita de ontem.',
        ],
        wrong: [
          [
            'guardar a memória de uma violência',
            'As correrias são lembradas, como num relato histórico, mas a fala não termina nelas.',
          ],
          [
            'explicar de onde veio aquele roçado',
            'O roçado aparece de passagem, no fim da viagem da família.',
          ],
          [
            'celebrar com os parentes uma colheita',
            'Ela menciona a festa que se canta. Nesse momento, ninguém está cantando.',
          ],
        ],
      },
      {
        q: 'Numa aldeia, quem rouba o fogo na história é um periquito. Em outra, do mesmo povo, é um sapo. Que característica da tradição oral o caso mostra?',
        right: ['A variação', 'Passando de boca em boca, a mesma história ganha versões.'],
        wrong: [
          ['A performance', 'Performance é o uso da voz e do corpo na hora de contar.'],
          ['A ancestralidade', 'Esse é o vínculo com os antigos, igual nas duas aldeias.'],
          ['A repetição', 'Repetir ajuda a lembrar, mas o que se nota aqui é uma diferença.'],
        ],
      },
      {
        text: [
          'O guerreiro do romance nunca erra a flecha, nunca sente frio e morre sem reclamar. Fala como um fidalgo, é verdade, e o autor nem diz de que povo ele vem. Isso eu ainda perdoava: o livro é de 1870. O que me cansou foi não encontrar ali uma pessoa. Meu tio é huni kuin, teima, esquece o café no fogo e tem medo de dentista. O moço do livro não parece parente de ninguém.',
          source('Resenha de uma estudante, escrita para este livro.'),
        ],
        q: 'No indianismo, o indígena é personagem de um autor não indígena. O que mais incomoda a leitora nesse romance é que ele',
        right: [
          'faz do herói uma figura sem fraquezas',
          'É a idealização. O tio teimoso e esquecido mostra o que falta ao guerreiro: ser gente.',
        ],
        wrong: [
          [
            'dá ao herói o modo de falar da corte',
            'Ela nota a fala de fidalgo, mas diz que isso perdoava.',
          ],
          [
            'deixa de informar o povo do guerreiro',
            'Essa falha é apontada de passagem, e a queixa principal vem depois.',
          ],
          [
            'prende os indígenas a um tempo passado',
            'A crítica caberia a muitos livros da época. Esta leitora desculpa a data.',
          ],
        ],
      },
      {
        text: [
          'Aprendi a escrever em português para contar o que minha avó só contava na nossa língua, de porta fechada. Deixei no livro as palavras dela que não têm tradução. Deixei também um mapa do igarapé, com o lugar de cada casa antes do fogo. Os homens que vieram naquela noite são hoje nomes de rua. O livro é pequeno, para caber no bolso de quem passa por essas ruas.',
          source('Prefácio escrito para este livro.'),
        ],
        q: 'Na literatura indígena, quem era personagem passa a assinar a obra. A autora desse prefácio escreve, antes de tudo, para',
        right: [
          'tornar pública uma violência calada',
          'O que se contava de porta fechada vai para as ruas, justamente as que homenageiam os culpados.',
        ],
        wrong: [
          [
            'fortalecer uma língua ameaçada',
            'As palavras da avó estão no livro, mas ele foi escrito em português, para os de fora.',
          ],
          [
            'provar o direito a um território',
            'O mapa ajudaria nisso, mas, no prefácio, mostra o que o fogo destruiu.',
          ],
          [
            'desfazer uma imagem preconceituosa',
            'Muitos autores escrevem por esse motivo; aqui não se fala do que os outros pensam do povo.',
          ],
        ],
      },
      {
        q: 'Uma narrativa ensina que o roçado deve ser aberto quando certo grupo de estrelas aparece de madrugada. Que conhecimento ela guarda?',
        right: ['O calendário do trabalho', 'O céu marca a época certa de cada tarefa.'],
        wrong: [
          ['Os limites da terra', 'As estrelas dizem quando abrir o roçado, e não até onde.'],
          ['Os laços de parentesco', 'Nada se diz sobre famílias ou casamentos.'],
          ['O uso das plantas de cura', 'Nenhum remédio é mencionado.'],
        ],
      },
    ],
  },
});
