import { callout, heading, list, table, topic } from '#book/write.ts';
import { ask } from './games.ts';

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
          text: 'Gonçalves Dias canta, no século XIX, um guerreiro tupi de honra perfeita.',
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
        q: 'Um ancião conta aos netos em que ano a família foi expulsa do igarapé onde morava e por onde andou até retomar a terra. Que tipo de texto oral é esse?',
        right: ['Relato histórico', 'Ele guarda acontecimentos vividos pela comunidade.'],
        wrong: [
          ['Narrativa de origem', 'Essa explicaria como o igarapé ou o povo passou a existir.'],
          ['Canto ritual', 'A fala não acompanha cura, festa nem plantio.'],
          ['Conselho aos jovens', 'Os netos ouvem o que houve, e não uma regra de conduta.'],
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
        q: 'Em 1870, um escritor da corte, não indígena, publica um romance cujo herói é um guerreiro da floresta, puro e invencível. Como se classifica a obra?',
        right: ['Literatura indianista', 'O indígena aparece idealizado, pela mão de outro.'],
        wrong: [
          ['Literatura indígena', 'Esse nome depende da autoria, e não do assunto.'],
          [
            'Literatura informativa',
            'Os relatos de viajantes são do século XVI e não eram romances.',
          ],
          ['Literatura catequética', 'O livro não foi feito para ensinar religião.'],
        ],
      },
      {
        q: 'Numa aldeia onde as crianças já só falam português, uma professora escreve um livro de adivinhas com as palavras que apenas os avós ainda usam. O que ela procura fazer, antes de tudo?',
        right: [
          'Fortalecer uma língua',
          'O livro devolve às crianças palavras que estavam sumindo.',
        ],
        wrong: [
          ['Defender um território', 'As adivinhas não tratam da posse da terra.'],
          [
            'Desfazer um estereótipo',
            'Isso pediria um texto que respondesse à imagem criada pelos de fora.',
          ],
          ['Denunciar uma violência', 'Nenhum ataque é relatado no livro.'],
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
