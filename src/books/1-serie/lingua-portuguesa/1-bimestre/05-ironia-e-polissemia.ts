/*
 * Builds one Portuguese lesson on irony, polysemy and ambiguity and exports it as the result of a
 * single `topic` call made when the module loads. The argument is plain data: reading passages,
 * activities, an open question, curiosities and a quiz. Helpers such as `heading`, `figure`,
 * `list` and `verse` are called inline, so their results sit in the same arrays as bare strings,
 * and array order is the order of the lesson. The reading introduces the terms first, and the
 * activities and quiz then lean on them: the homonymy paragraph, for instance, is what lets a
 * reader reject the last wrong option about “leito”.
 */
import { callout, figure, heading, list, picker, source, topic, verse } from '#book/write.ts';

/**
 * The number 05 recurs in `id`, in the quiz `id` and in the figure name, so renumbering touches
 * all three. `right` is one pair of option and explanation, `wrong` holds three such pairs, and
 * `key` has one letter per question: five letters, five questions. Explanations quote their
 * passages, so edit both together. In the note about the child, “disse que precisa passar no
 * posto” must stay without a written subject; naming the mother there would settle who goes and
 * leave the correct option false. Likewise, both readings in the first picker depend on “sua” in
 * its instruction. Passages are optional, as the last two questions show.
 */
export default topic({
  id: 't05',
  title: 'Ironia, polissemia e duplo sentido',
  skills: ['EM13LP06'],

  reading: [
    'O ônibus atolou, começou a chover e todo mundo desceu para empurrar. Com lama até o joelho, dona Neide comenta: “Que passeio maravilhoso”. Ninguém acha que ela está gostando. Todos entendem o contrário do que ouviram, e era isso que ela queria.',
    'Essa é a **ironia**: dizer uma coisa para dar a entender outra, em geral a oposta. Diferente da mentira, ela quer ser percebida, e por isso deixa pistas. Pode ser o **tom de voz**, o **choque com a situação**, um **elogio exagerado** ou, na escrita, as **aspas**. Quando a ironia vem para ferir alguém, vira **sarcasmo**.',
    heading('Uma palavra, vários sentidos'),
    'A boca come, a boca do rio deságua, a boca do fogão acende. A palavra é a mesma, e os sentidos são aparentados: em todos há uma abertura. Isso é **polissemia**. Quase toda palavra muito usada é polissêmica, e o contexto escolhe o sentido sem que a gente perceba.',
    'Às vezes, porém, duas palavras de origens diferentes ficam iguais por acaso, como a manga da camisa e a manga do quintal. Aí temos **homonímia**. Não confunda com a **sinonímia**, em que palavras diferentes têm sentido próximo (barranco e ribanceira), nem com a **antonímia**, em que têm sentidos opostos (cheia e vazante).',
    heading('Quando o contexto não decide'),
    'Leia: “O menino viu o macaco com o binóculo”. Quem estava com o binóculo? Uma frase que admite duas leituras tem **ambiguidade**.',
    figure('05-binoculo.svg', {
      alt: 'Dois quadros. No primeiro, o menino usa um binóculo para olhar um macaco no galho. No segundo, é o macaco que está com o binóculo.',
      caption: 'Uma frase só, duas cenas.',
    }),
    'A ambiguidade costuma nascer em um destes lugares:',
    list(
      'Numa **palavra de vários sentidos**: “Fiquei sem rede”. A de dormir ou a do celular?',
      'Num **possessivo**: “Rosa falou com Inês sobre sua nota”. Nota de quem?',
      'Na **posição de um termo**: “Vendo berço para bebê de madeira”.',
      'Num **sujeito oculto**: “Rui ligou para Téo quando chegou”. Quem chegou?',
    ),
    'Num aviso, num contrato ou numa redação, ela é defeito, e o conserto é reescrever: “Vendo berço de madeira para bebê”. Na piada, no poema e no anúncio, pode ser o melhor do texto. A ambiguidade feita de propósito é o **duplo sentido**. Uma loja de redes que promete “Aqui você nunca fica sem rede” pensa no cochilo e na internet ao mesmo tempo.',
    callout(
      'Por escrito, cuidado',
      'Mensagem não tem tom de voz. “Parabéns, hein” pode chegar como elogio ou como bronca. Se o assunto é sério e o leitor não está vendo seu rosto, diga com todas as letras.',
    ),
  ],

  activities: [
    picker('ambiguidade', {
      title: 'Uma frase, duas leituras',
      instruction: '“A diretora conversou com a aluna na sua sala.”',
      firstOpen: false,
      items: [
        {
          title: 'Leitura A',
          text: 'A sala é **da diretora**. Para não deixar dúvida: “A diretora recebeu a aluna na diretoria”.',
        },
        {
          title: 'Leitura B',
          text: 'A sala é **da aluna**. Para não deixar dúvida: “A diretora foi até a classe da aluna para conversar”.',
        },
      ],
    }),
    picker('banco', {
      title: 'Os sentidos de “banco”',
      instruction: 'Escolha um contexto e veja o que a palavra vira.',
      firstOpen: false,
      items: [
        { emoji: '🌳', title: 'Na praça', text: '**Assento comprido.** “Esperei você no banco.”' },
        {
          emoji: '💰',
          title: 'No centro',
          text: '**Instituição que guarda e empresta dinheiro.** O nome vem da bancada em que se trocavam moedas.',
        },
        {
          emoji: '🛶',
          title: 'No rio',
          text: '**Elevação de areia no leito.** “O batelão encalhou num banco.”',
        },
        {
          emoji: '🩸',
          title: 'No hospital',
          text: '**Reserva para quando for preciso.** “O banco de sangue pede doadores.”',
        },
        {
          emoji: '⚽',
          title: 'No jogo',
          text: '**O grupo dos reservas.** “Nosso time tem um banco forte.”',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva três frases com a palavra “pé”, cada uma com um sentido. Depois crie uma quarta em que dois sentidos valham juntos.',
      hint: 'Passeie pela casa e pelo quintal procurando tudo o que tem pé sem ser gente. Para a última frase, imagine o anúncio de uma sapataria ou de um viveiro de mudas, que adoram esse tipo de jogo.',
    },
  ],

  curiosities: [
    'Já propuseram um sinal de pontuação só para a ironia, parecido com uma interrogação ao contrário. Foi um sucesso. Percebeu?',
    'Abra o dicionário em “ponto”: tem o de ônibus, o de costura, o do doce e o final. Poucas palavras trabalham em tantos empregos.',
    'Sócrates fingia não saber nada e ia perguntando até o sabichão se enrolar sozinho. O truque ficou conhecido como ironia socrática.',
  ],

  quiz: {
    id: 'quiz05',
    key: 'BCDAB',
    questions: [
      {
        text: [
          'Senhor redator,',
          'Cumprimento a prefeitura pela rapidez com que entregou o abrigo da parada de ônibus. Quando pregaram a placa da obra, minha filha esperava a condução no meu colo; ontem ela o estreou com a farda do ensino médio. Ficou bonito: quatro colunas, telha nova, banco para cinco pessoas. Dizem que saiu pelo preço de uma casa. Nessa velocidade, meus netos ainda verão a lixeira.',
          source('Carta escrita para este livro.'),
        ],
        q: 'A ironia diz uma coisa para dar a entender outra. Lida assim, a carta dá a entender sobretudo que a obra',
        right: [
          'demorou mais do que devia',
          'A menina de colo chegou ao ensino médio: o choque com os fatos vira a “rapidez” do avesso.',
        ],
        wrong: [
          [
            'custou mais do que valia',
            'O preço entra como boato, e a carta logo volta ao seu assunto.',
          ],
          [
            'ficou pior do que prometia',
            'O elogio às colunas e à telha não traz pista de que se deva entender o contrário.',
          ],
          ['serve a menos gente do que podia', 'O banco de cinco lugares é descrito sem queixa.'],
        ],
      },
      {
        text: [
          'Pai, o menino amanheceu com febre, mas já está brincando. A enfermeira Lindalva falou com a mãe e disse que precisa passar no posto hoje, antes do meio-dia. A caderneta dele está na gaveta da cozinha, embaixo da sua. O almoço ficou no fogão.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Por causa de uma ambiguidade, o bilhete deixa o leitor sem saber',
        right: [
          'quem deve ir ao posto',
          '“Precisa” veio sem sujeito escrito: é a mãe ou a própria enfermeira?',
        ],
        wrong: [
          ['quem acordou doente', 'Só o menino teve febre, embora já esteja brincando.'],
          [
            'de quem é a caderneta',
            '“Dele” aponta para o menino, e “sua”, para o pai, que lê o bilhete.',
          ],
          ['até que horas é preciso ir', 'O prazo está dito: antes do meio-dia.'],
        ],
      },
      {
        text: [
          verse(
            'Meu avô levanta cedo,',
            'deixa o leito e vai pescar.',
            'O rio, que é mais antigo,',
            'do leito não quer passar.',
            '',
            'À noite, um sobe a ladeira,',
            'o outro desce a cantar:',
            'cada qual fica em seu leito,',
            'um dormindo, o outro a andar.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'O jogo que organiza o poema nasce do encontro entre',
        right: [
          'dois sentidos aparentados de uma palavra',
          'Leito é a cama e é o canal em que o rio corre. Isso é polissemia.',
        ],
        wrong: [
          [
            'duas palavras de sentidos opostos',
            '“Sobe” e “desce” são antônimos, mas só preparam a volta da palavra repetida.',
          ],
          [
            'duas palavras de sentido próximo',
            'O avô e o rio se parecem nos versos; as palavras que os nomeiam não são sinônimas.',
          ],
          [
            'duas palavras iguais de origens distintas',
            'A forma é igual, e a origem também: nos dois casos, é lugar de ficar deitado.',
          ],
        ],
      },
      {
        q: 'Gil detestou a sopa. Mesmo assim, diz “Está ótima, vó”, sem deixar pista nenhuma, e torce para que ela acredite. O que há nessa fala?',
        right: ['Mentira', 'Ele diz o contrário do que pensa e não quer ser descoberto.'],
        wrong: [
          ['Ironia', 'A ironia deixa pistas, porque quer ser percebida.'],
          ['Sarcasmo', 'O sarcasmo procura ferir, e Gil quer poupar a avó.'],
          ['Ambiguidade', 'A frase tem uma leitura só: a sopa está boa.'],
        ],
      },
      {
        q: 'Em “A cabeça da greve foi uma merendeira”, o contexto escolhe um dos sentidos de “cabeça”. Qual?',
        right: ['Liderança', 'Quem é a cabeça de um movimento comanda os demais.'],
        wrong: [
          ['Memória', 'Esse sentido aparece em “sei o número de cabeça”.'],
          ['Unidade', 'É o sentido de “vinte cabeças de gado”.'],
          ['Autocontrole', 'Vale para “ele perdeu a cabeça”, e não para uma greve.'],
        ],
      },
    ],
  },
});
