/*
 * Builds one lesson on what literature is, as a single nested object handed to topic, whose result
 * is the default export. The reading comes first and sets out the terms that the later parts lean
 * on: the four genres, the difference between author and narrator, the canon, and the three ways
 * of treating a heritage. The activity then lays out literary periods in time order, and the quiz
 * tests the reading's terms on newly written passages. Data runs one way: the helpers wrap pieces
 * of text, the arrays fix their order, and topic receives the whole. No state is kept here.
 */
import { callout, heading, list, reveal, source, table, topic, verse } from '#book/write.ts';

/**
 * Quiz key 'DCABC' has five letters for five questions, and each question has one right and three
 * wrong options, so a question added or removed changes that match. Options are pairs of answer
 * and explanation; the explanations name no letter, so they hold wherever an option is shown. They
 * do quote their passage, so edit both together. The first passage must stay without a final full
 * stop, because its explanation says the sentence never reaches one. In the third question, a
 * narrator born in 1890 and Mário, aged 25, cannot be the same person, which leaves author as the
 * answer.
 */
export default topic({
  id: 't08',
  title: 'O que é literatura?',
  skills: ['EM13LP48'],

  reading: [
    'Dois textos, escritos por nós, falam da mesma madrugada.',
    table(
      ['Boletim', 'Poema'],
      [
        'O rio subiu quarenta centímetros e atingiu doze casas.',
        'O rio entrou sem bater, sentou na nossa cozinha e não disse quando ia embora.',
      ],
    ),
    'O boletim serve para hoje; amanhã sai outro. O poema não diz quantos centímetros foram, mas daqui a cinquenta anos alguém ainda poderá sentir o que é ter a água dentro de casa. **Literatura** é a arte feita com palavras, escritas ou faladas. Nela, o modo de dizer importa tanto quanto o que se diz.',
    'Quatro traços costumam aparecer. A **ficção** inventa pessoas e acontecimentos. A **plurissignificação** permite mais de uma leitura. A **sonoridade** trabalha ritmo e rima. A **subjetividade** mostra o mundo pelos sentimentos de alguém. Nem toda obra tem os quatro.',
    heading('Grandes famílias'),
    list(
      '**Lírico**: uma voz, o *eu lírico*, exprime o que sente.',
      '**Épico**: um longo poema conta os feitos de um herói e de seu povo.',
      '**Dramático**: as personagens falam e agem diretamente, num texto feito para o palco.',
      '**Narrativo**: um narrador conta uma história em prosa, como no conto e no romance. É o herdeiro moderno do épico.',
    ),
    'Não confunda as vozes. O **autor** é a pessoa de carne e osso. O **narrador** é a voz inventada que conta; o **eu lírico**, a que fala no poema; a **personagem**, quem vive a história. Uma autora de quinze anos pode criar um narrador de noventa.',
    heading('Quem escolhe os clássicos?'),
    'O conjunto de obras que uma sociedade considera fundamentais é o **cânone literário**. Escolas, críticos, editoras e exames ajudam a formá-lo, e ele muda. Maria Firmina dos Reis, escritora negra maranhense, publicou o romance *Úrsula* em 1859 e ficou esquecida por cerca de um século. Hoje é estudada em todo o país. O livro é o mesmo; mudaram os leitores. Quando o encontrar, procure o capítulo da velha Susana: ali uma africana escravizada conta, com a própria voz, como foi capturada.',
    'Nossa literatura escrita nasceu em diálogo com a portuguesa. Diante de uma herança, há três movimentos. Na **permanência**, algo continua como era. Na **assimilação**, o que veio de fora é absorvido e ganha feição local. Na **ruptura**, o modelo é recusado. Os próximos capítulos mostram os três em ação.',
    callout(
      'Para que serve?',
      'A literatura diverte, denuncia injustiças, guarda a memória de um povo e nos faz experimentar a vida dos outros. No ensaio *O direito à literatura*, o crítico Antonio Candido defendeu que ela é um direito de todos, porque ninguém passa um dia inteiro sem imaginar.',
    ),
  ],

  activities: [
    reveal('periodos', {
      title: 'A estrada que vem pela frente',
      instruction: 'Os períodos literários são marcos aproximados. Abra um de cada vez.',
      form: 'timeline',
      single: true,
      items: [
        {
          label: 'Séculos XII a XIV',
          title: 'Trovadorismo',
          text: 'Em Portugal e na Galiza, a poesia é cantada: amor, saudade e zombaria.',
        },
        {
          label: 'Século XV e início do XVI',
          title: 'Humanismo',
          text: 'O poema se separa da música, e o teatro de Gil Vicente ri dos vícios da sociedade.',
        },
        {
          label: 'Século XVI',
          title: 'Classicismo e Quinhentismo',
          text: 'Em Portugal, Camões publica *Os Lusíadas*. No Brasil, escrevem viajantes e jesuítas.',
        },
        {
          label: 'Séculos XVII e XVIII',
          title: 'Barroco e Arcadismo',
          text: 'Primeiro, o conflito entre a fé e o prazer; depois, o sonho de uma vida simples no campo.',
        },
        {
          label: 'Século XIX',
          title: 'Romantismo e Realismo',
          text: 'O país independente procura seus heróis. Mais tarde, Machado de Assis desconfia de todos eles.',
        },
        {
          label: 'Século XX',
          title: 'Modernismo',
          text: 'A fala do dia a dia entra no poema, e o passado é relido com humor.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Se a sua comunidade tivesse um cânone de três histórias, escritas ou contadas, quais seriam? Quem deveria escolher?',
      hint: 'Pense nas histórias que todo mundo aí conhece e que os mais velhos fazem questão de repetir. Depois pergunte a alguém de outra idade e compare as listas: o que ficou de fora, e por quê?',
    },
  ],

  curiosities: [
    '“Literatura” vem de “littera”, letra em latim. Mas a arte é mais velha que o nome: já se contavam histórias muito antes do alfabeto.',
    'O gênero lírico deve o nome à lira, instrumento de cordas que acompanhava os poemas na Grécia. Poesia e música cresceram juntas.',
    'Machado de Assis criou um narrador que escreve depois de morto, Brás Cubas. É a melhor prova de que narrador e autor são dois.',
  ],

  quiz: {
    id: 'quiz08',
    key: 'DCABC',
    questions: [
      {
        text: [
          'O barco apontou na curva, ou talvez fosse um tronco, porque troncos também apontam, e Raimunda pôs a sacola no ombro, e tornou a pôr a sacola no chão, e contou as tábuas do trapiche, que eram vinte e uma, as mesmas vinte e uma de quando o sol estava baixo, e o barco, se era barco, continuava na curva, do tamanho de um dedo, e a filha vinha nele, ou viria, e as tábuas eram vinte e uma',
          source('Trecho de conto escrito para este livro.'),
        ],
        q: 'Na literatura, o modo de dizer importa tanto quanto o que se diz. Nesse trecho, a construção da frase faz o leitor sentir',
        right: [
          'a demora de uma espera',
          'A frase dá voltas, refaz a mesma conta e não chega ao ponto final: o leitor fica no trapiche também.',
        ],
        wrong: [
          [
            'a pressa de uma partida',
            'Sacola no ombro lembra viagem, mas ela volta para o chão, e ninguém parte.',
          ],
          [
            'o susto de um encontro',
            'O encontro com a filha é o que se deseja, e o trecho acaba antes dele.',
          ],
          [
            'a mesmice de uma rotina',
            'As repetições enganam: esse não é um dia qualquer, pois alguém vem chegando.',
          ],
        ],
      },
      {
        q: 'Uma obra traz apenas os nomes das personagens, suas falas e avisos como “entra pela esquerda”. Ninguém conta a história. A que gênero ela pertence?',
        right: ['Ao dramático', 'As personagens agem diretamente, num texto feito para o palco.'],
        wrong: [
          ['Ao lírico', 'O lírico se concentra no que uma voz sente.'],
          ['Ao épico', 'No épico, alguém conta em versos os feitos de um herói.'],
          ['Ao narrativo', 'Sem narrador, não há conto nem romance.'],
        ],
      },
      {
        q: 'Um romance começa assim: “Nasci em 1890, num seringal, e vou contar como perdi meu barco”. Na capa está o nome de Mário, de 25 anos, que nunca navegou. O que Mário é nessa obra?',
        right: ['O autor', 'Ele é a pessoa real que inventou a voz do barqueiro.'],
        wrong: [
          ['O narrador', 'Quem conta é o homem que nasceu em 1890.'],
          ['O eu lírico', 'Esse é o nome da voz que fala num poema.'],
          ['O protagonista', 'Quem vive a história é o dono do barco.'],
        ],
      },
      {
        text: [
          verse(
            'Deixa, Delmira, a vila e seu ruído:',
            'à sombra do carvalho corre a fonte,',
            'e o meu rebanho, que desceu do monte,',
            'bebe sem susto o inverno derretido.',
            '',
            'Dizem que o ouro fala ao teu ouvido.',
            'Eu só te dou a lua no horizonte,',
            'um cordeirinho, e flores para a fronte,',
            'e a minha flauta, e o peito meu rendido.',
          ),
          source(
            'Versos escritos para este livro, à maneira de um poeta brasileiro do século XVIII.',
          ),
        ],
        q: 'Durante séculos, poetas portugueses cantaram o amor de pastores em campos europeus. Diante desse modelo, os versos do poeta brasileiro',
        right: [
          'conservam a cena e a sua paisagem',
          'Carvalho, neve derretida e flauta continuam como eram: é a permanência.',
        ],
        wrong: [
          [
            'levam a cena para a paisagem daqui',
            'Seria a assimilação, com seringueira no lugar do carvalho e rio no lugar da neve.',
          ],
          [
            'recusam a cena em nome da vida real',
            'O que se recusa é a vila e o ouro, e isso o próprio modelo já fazia.',
          ],
          [
            'explicam a cena a quem a desconhece',
            'O pastor fala a Delmira para convencê-la, e não para ensinar poesia.',
          ],
        ],
      },
      {
        text: [
          'Prezada comissão do vestibular,',
          'Sei que a lista de clássicos saiu de uma reunião de meia dúzia, e três dos livros me deram sono. Mas no ônibus, com o romance aberto na página do enterro, ouvi do banco de trás: “Ela volta, viu?”. Era uma senhora do Paraná, que o tinha lido em 1978. Fomos até a rodoviária discutindo a viúva. Mudem os títulos quando for preciso; só não me deixem sem ter com quem brigar por eles.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Sobre o cânone literário, o argumento principal da carta é que ele',
        right: [
          'dá um assunto comum a gente distante',
          'Uma estudante e uma senhora de outro estado e de outra geração brigam pela mesma viúva.',
        ],
        wrong: [
          [
            'reflete o gosto de quem o escolhe',
            'A “meia dúzia” concede esse ponto, e o “mas” passa adiante.',
          ],
          [
            'protege livros que seriam esquecidos',
            'O romance lido em 1978 continua vivo, mas a carta aceita até que os títulos mudem.',
          ],
          [
            'afasta da leitura quem está começando',
            'O sono diante de três livros é admitido no começo e perde para a conversa no ônibus.',
          ],
        ],
      },
    ],
  },
});
