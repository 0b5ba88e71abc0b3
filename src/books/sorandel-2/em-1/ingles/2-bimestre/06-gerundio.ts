/*
 * Separates the English gerund from the Present Continuous, two uses of the same -ing ending that
 * Portuguese speakers easily mix up. The band's poster gives the first examples, a table sets the
 * two uses side by side, and a café notice then serves as a counting exercise. The working test is
 * whether a form of "to be" stands before the -ing word as its helper. The lesson relies on the
 * previous topic for the ongoing-action meaning, and the sorting game at the end applies the same
 * test to new sentences.
 */
import { callout, figure, heading, list, source, table, topic } from '#book/write.ts';
import { classify, pairs, sentences, statements, wall } from './pieces.ts';

/**
 * The prose counts words in the callouts, so the two must change together. The café notice has
 * four gerunds: "leaving", "paying", "leaving" again and "parking"; "are baking" and "is singing"
 * don't count because "to be" helps them. In `classify`, the second string of a row must repeat
 * one of the `options` exactly, accent included. The six rows split three and three. "Washing a
 * drum is a bad idea" is the tricky one: its "is" comes after the -ing word, so the answer is
 * "Gerúndio". "Foot-stompin’" stays out of the game because the reading calls it an adjective.
 */
export default topic({
  id: 't6',
  title: 'O gerúndio em inglês',
  skills: ['EM13LGG401'],
  reading: [
    callout(
      'Sunday at three',
      '**Otis and the Foot-Stompin’ Seven**',
      'Dancing is free. Standing still is difficult.',
      'Bring a [[handkerchief|lenço]] for waving, and a friend who waves back.',
      'Thank you for not feeding the tuba.',
    ),
    source('Cartaz inventado para este livro.'),
    'O cartaz está num poste de Nova Orleans, nos Estados Unidos. Convida e proíbe de uma vez, com a mesma educação. O lenço é costume: lá, quem segue uma banda pela rua, dançando e acenando, forma a *second line*, a segunda fila.',
    'A última linha tem uma história. Num domingo, alguém tomou a tuba por lixeira. Otis tocou três músicas com meio sanduíche lá dentro, e as notas saíram com mostarda.',

    heading('Dançando é grátis?'),
    'Procure no cartaz as palavras com *-ing*: *dancing, standing, waving, feeding*. No tópico passado, esse final mostrava uma ação em andamento. Tente aqui: “dançando é grátis”. A frase tropeça. O que o cartaz diz é **dançar** é grátis.',
    'Sem o verbo *to be* a ajudá-lo, o *-ing* pode dar nome a uma ação, como se ela fosse uma coisa. É o *gerund*, o **gerúndio** inglês.',
    table(
      ['Em inglês', 'O que é', 'Em português'],
      ['*The tuba is eating.*', '**Present Continuous**', 'A tuba está **comendo**.'],
      ['*Eating is not for tubas.*', '**Gerúndio**', '**Comer** não é para tubas.'],
    ),
    'Aí mora a confusão. O nosso gerúndio, *comendo*, aparece na primeira linha. O deles está na segunda, e quase sempre vira o nosso infinitivo, *comer*. Nos jogos deste tópico, “gerúndio” é sempre o inglês.',
    figure('06-tuba.svg', {
      alt: 'Dois quadros com a mesma tuba. No primeiro, uma mão põe um sanduíche dentro dela, e embaixo se lê: is feeding. No segundo, uma placa com o sanduíche riscado diz: no feeding.',
      caption: 'À esquerda, alguém está alimentando. À direita, alimentar é proibido.',
    }),

    heading('Onde ele costuma ficar'),
    list(
      '**Como sujeito**, antes do verbo: *Standing still is difficult*, ficar parado é difícil.',
      '**Depois de uma preposição**, como *for, before* ou *without*: *for waving*, para acenar.',
    ),
    'É também o *-ing* das placas de rua: *No parking*, proibido estacionar. Rosetta, que tem um café ao lado do poste, pôs vários na porta:',
    callout(
      'Before you go',
      'Leaving without paying is also a kind of music. We can hear it.',
      'Before leaving, look under your chair. Last week we found one shoe, a trumpet and Cedric.',
      'No parking drums between the tables.',
      'We are baking until six. Please don’t open the [[oven|forno]]. The cake is singing.',
    ),
    source('Aviso inventado para este livro.'),
    'Conte os gerúndios. São quatro: *leaving, paying*, outra vez *leaving*, e *parking*. Na última linha não há nenhum, porque *are baking* e *is singing* têm um *to be* logo antes e alguém trabalhando. Até o bolo.',

    heading('E o g que caiu?'),
    '*Foot-stompin’ music* é música de bater o pé. O apóstrofo imita o *-ing* da conversa, que muita gente termina em som de *n*. Canções e slogans escrevem assim para parecer que falam com você na calçada. Repare no serviço: *foot-stompin’* diz **como é** a música. É um adjetivo, e não entra em nenhuma das duas gavetas.',
    'Shelby, que passa a semana corrigindo provas, acrescentou o *g* no cartaz, a caneta. Otis jura que naquele domingo a banda tocou mais devagar.',
    wall(
      6,
      'Um ponto final! Weslen fechou a lista, e o menino de seis anos levou o prêmio, um picolé de cupuaçu. Raylane continuou olhando o *selling*. Antes dele há um *is*, e há um rio ocupado em não vender: gerúndio não é. Seu Abdoral achou o ponto bem redondo.',
    ),
    callout(
      'Para ler mais',
      'A Universidade Purdue, nos Estados Unidos, mantém na internet um laboratório de escrita, o Purdue OWL. Ali há uma página, em inglês, sobre os gerúndios.',
    ),
  ],

  activities: [
    pairs(6, {
      handkerchief: 'lenço',
      'to feed': 'alimentar',
      'to wave': 'acenar',
      oven: 'forno',
      'before leaving': 'antes de sair',
      'without paying': 'sem pagar',
    }),
    sentences(
      6,
      [
        '“Obrigado por não alimentar a tuba.” (cartaz da banda)',
        'Thank you for not feeding the tuba.',
        'feed',
        '“For” é uma preposição, e o verbo que vem depois dela leva -ing. O “not” se encaixa no meio.',
      ],
      [
        'Cozinhar me deixa feliz.',
        'Cooking makes me happy.',
        'cooks',
        'O sujeito é uma ação inteira, cozinhar, e conta como uma coisa só: makes.',
      ],
    ),
    statements(
      6,
      [
        '“Fishing is slow” quer dizer “pescando é devagar”.',
        false,
        'Quer dizer “pescar é demorado”. O gerúndio inglês virou o nosso infinitivo.',
      ],
      [
        'Depois de “without”, o verbo leva -ing.',
        true,
        '“Without” é uma preposição: without paying, without looking.',
      ],
      [
        'Em “foot-stompin’ music”, a palavra com apóstrofo descreve a música.',
        true,
        'Ela responde a “como é a música?”. Esse é o serviço de um adjetivo.',
      ],
      [
        'Em “Otis is cleaning the tuba”, “cleaning” é um gerúndio.',
        false,
        'Há um “is” antes, e Otis de pano na mão. É o Present Continuous: está limpando.',
      ],
    ),
    classify(
      6,
      {
        title: '🎺 Em que gaveta?',
        instruction: 'O que é a palavra com -ing em cada frase?',
        options: ['Present Continuous', 'Gerúndio'],
      },
      [
        'Rosetta is counting the cups.',
        'Present Continuous',
        '“Is” vem antes, e Rosetta está contando agora.',
      ],
      ['Counting cups makes me sleepy.', 'Gerúndio', 'É o sujeito: contar xícaras me dá sono.'],
      ['Thanks for waiting.', 'Gerúndio', 'Vem depois da preposição “for”: obrigado por esperar.'],
      [
        'Are you waiting for the band?',
        'Present Continuous',
        'Na pergunta, o “are” pulou para a frente. Você está esperando?',
      ],
      [
        'The neighbors are closing their windows.',
        'Present Continuous',
        'Estão fechando, uma a uma. A banda chegou.',
      ],
      [
        'Washing a drum is a bad idea.',
        'Gerúndio',
        'Lavar um tambor é má ideia. O “is” está lá, mas depois, e o tambor continua seco.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Escreva em inglês o cartaz de uma lavanderia onde os clientes cantam enquanto esperam. Um gerúndio convida, e outro proíbe.',
      hint: 'Uma biblioteca com um gato poderia dizer: “Reading to the cat is welcome. Thank you for not asking his opinion.” A primeira frase começa pela ação. A segunda agradece antes que alguém erre.',
    },
    {
      ask: '“Do not feed the tuba” e “Thank you for not feeding the tuba” pedem a mesma coisa. O que muda para quem lê? Em que lugar você usaria cada uma?',
      hint: 'Compare dois avisos de ônibus: “Não suba no banco” e “Obrigado por deixar o banco limpo”. O primeiro já imagina você errando. O segundo conta com a sua ajuda. E se houver perigo, qual dos dois se lê mais depressa?',
    },
    {
      ask: 'Invente em inglês o nome de uma banda e o de um consultório de dentista, os dois com uma palavra em -ing. Em qual deles você cortaria o g, e por quê?',
      hint: 'Em português, “tá bom” e “está bem” dizem quase o mesmo, e só um deles cabe num contrato. Escreva cada nome das duas formas e imagine a placa na porta. Em qual dos lugares você entraria de chinelo?',
    },
  ],
});
