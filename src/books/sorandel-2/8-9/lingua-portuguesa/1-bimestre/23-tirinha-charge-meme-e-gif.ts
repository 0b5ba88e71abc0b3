/*
 * Builds a lesson on four forms of visual humour, taking each from an example to the idea that
 * explains its joke. The object is assembled at load time from strings and helper results, passed
 * to topic and exported as the default. Terms accumulate along the reading: broken expectation
 * comes from the snail strip, then context, exaggeration, irony and criticism from the cartoon,
 * then reuse and repetition from the meme and gif. The details activity gathers the four forms for
 * comparison, and the questions ask pupils to make a strip and a cartoon with those same tools.
 */
import { callout, figure, heading, steps, topic } from '#book/write.ts';
import { details } from './pieces.ts';

/**
 * Each details entry is positional: emoji, name, one-sentence definition, then a list of three
 * traits, so swapping two strings would still type-check as text yet put them in the wrong role.
 * The alt texts carry the dialogue and the clue behind each joke; the cartoon's must keep the
 * clock at ten past ten plus ten minutes, 10h20, because the next paragraph explains the joke by
 * that time. The three steps form a loop: the third ends with another friend in sight, which leads
 * back to the wave in the first. The meme's caption gives last week's phrase to show one image
 * taking different words.
 */
export default topic({
  id: 't23',
  title: 'Tirinha, charge, meme e gif',
  skills: ['EF69LP03'],

  reading: [
    'Hadassa leu a tirinha três vezes, à procura de um erro. Não achou nenhum e, mesmo assim, riu. Ficou desconfiada: de quê?',
    figure('23-tirinha.svg', {
      alt: 'Tirinha de três quadros. O caracol Vagaroso, com uma trouxa, diz: “Vou sair de casa.” Sobe um morro, debaixo do sol. No fim, olha para trás, vê a própria concha e diz: “Ué.”',
      caption: 'Vagaroso, o caracol de Tiê.',
    }),
    'Vagaroso faz a trouxa, e a gente já imagina a estrada. No fim, a casa veio junto. A história prometeu uma coisa e entregou outra. Isso se chama **quebra de expectativa**, e está em quase tudo o que faz rir.',

    heading('Um riso que aponta'),
    figure('23-charge.svg', {
      alt: 'É noite, com lua e estrelas. Dois velhos de barbas muito compridas jogam dominó em uma mesa redonda. Um deles diz: “Ainda é cedo!” Atrás, o relógio da torre marca dez e vinte, com um ninho no alto.',
      caption: 'Charge de Tiê para O Ouriço.',
    }),
    'Quem leu no jornal que o relógio da praça parou às 10h20 entende logo. Quem não leu só vê dois amigos. O que é preciso saber antes se chama **contexto**.',
    'As barbas são um **exagero**: ninguém esperou tanto. “Ainda é cedo!” é uma **ironia**: pelas barbas, é tarde há anos. E, embaixo do riso, há uma **crítica**: ninguém consertou o relógio.',

    heading('Uma galinha, muitas frases'),
    figure('23-meme.svg', {
      alt: 'Uma galinha muito séria choca uma bola de futebol no ninho. A frase diz: “Eu, estudando a matéria errada”.',
      caption: 'Na semana passada, a frase era: “Domingo nasce”.',
    }),
    'No **meme**, a imagem passa de mão em mão, e cada um lhe dá outra frase. Já o **gif** não cabe no papel. Imagine três quadros:',
    steps(
      'Um rapaz acena para um amigo, do outro lado da rua.',
      'Não é o amigo. O aceno vira um carinho no próprio cabelo.',
      'O rapaz avista, mais adiante, outro amigo.',
    ),
    'E tudo recomeça, para sempre. Coitado.',
    callout(
      'Entre no desenho',
      'Antes de passar uma piada adiante, ponha-se no lugar de quem aparece nela. Se a graça toda é o corpo, o sotaque ou a cor de alguém, a piada machuca. Vagaroso ri junto: é essa a diferença.',
    ),
  ],

  activities: [
    details(
      't23-humor',
      '😄 Quatro jeitos de fazer rir',
      [
        '📖',
        'Tirinha',
        'Conta uma história curta em poucos quadros e guarda a surpresa para o último.',
        [
          'Tem personagens que o leitor reencontra.',
          'Junta desenho, balões e silêncio.',
          'Continua engraçada anos depois.',
        ],
      ],
      [
        '🗞️',
        'Charge',
        'Comenta um fato da atualidade com um desenho, quase sempre num quadro só.',
        [
          'Critica alguém ou alguma situação.',
          'Usa o exagero e a ironia.',
          'Pede que o leitor conheça a notícia.',
        ],
      ],
      [
        '📱',
        'Meme',
        'Junta uma imagem conhecida a uma frase nova, e muita gente o copia e muda.',
        [
          'Raramente se sabe quem fez o primeiro.',
          'Fala de coisas que muitos já viveram.',
          'Perde a graça para quem não conhece a situação.',
        ],
      ],
      [
        '🔁',
        'Gif',
        'Mostra uma cena de poucos segundos que recomeça sozinha, sem parar.',
        [
          'Não tem som: o movimento diz tudo.',
          'Serve de resposta numa conversa.',
          'A repetição muda o sentido da cena.',
        ],
      ],
    ),
  ],

  questions: [
    {
      ask: 'Desenhe uma tirinha em que Vagaroso tente fazer uma coisa que você faz todo dia.',
      hint: 'Decida primeiro o último quadro, porque é ele que surpreende. Se Vagaroso vai ao barbeiro, por exemplo, pode acabar mandando polir a concha. Os dois primeiros só preparam o leitor para esperar outra coisa. Bonecos de palito servem, e um quadro sem fala também conta.',
    },
    {
      ask: 'Escolha um problema pequeno da sua rua e imagine uma charge sobre ele.',
      hint: 'Aumente o problema até ele ficar absurdo. Uma torneira que pinga pode ter um pescador sentado ao lado, com três peixes no balde. Critique a situação, e não o jeito de uma pessoa. No fim, escreva em uma linha o que o leitor precisa saber para entender.',
    },
  ],
});
