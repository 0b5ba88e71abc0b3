/*
 * Produces the lesson on the Spanish simple past and exports it through topic. An audio message
 * told in that tense comes first, the grammar section then pulls its verbs out of the message, and
 * a table turns the endings into a pattern. Practice follows in a fixed sequence: the spread
 * result of games, a list pairing infinitives with "yo" forms through verbs, then fill-in
 * sentences through past. The quiz closes by asking for the same skill in short stories, where an
 * ending or the order of events gives the answer. Both verbs and past receive the id 'c07',
 * whereas games takes the imported c07.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';
import { c07 } from './lessons.ts';
import { games, past, verbs } from './pieces.ts';

/**
 * The grammar text quotes "hice, puse, miré, llegó, comieron, apagué, crucé, cerré" in the order
 * the audio uses them and says the story survives in order, so edits to the audio must keep that
 * sequence. The picture's numbers come from it too: forty servings minus three diners leaves
 * thirty-seven full plates. Unlike verbs, which gets one array of pairs, past gets each row as a
 * separate argument holding sentence, answer and explanation. Accents decide answers: "llegó" is
 * she, yesterday, while "llego" is I, now. "Cenamos" fits both present and past, and the quiz
 * misunderstanding rests on that.
 */
export default topic({
  id: 'c07',
  title: 'Pretérito Indefinido',
  skills: ['ESP9'],
  reading: [
    'Foi Keliane quem perguntou: “Tia, por que a senhora fechou?” O telefone ficou quieto dois dias. No terceiro chegou um áudio.',
    callout(
      'Audio de tía Hermelinda',
      '[[Anteayer|Anteontem]] no supe qué decir. [[Anoche|Ontem à noite]], tampoco. Hoy les cuento.',
      'Una mañana de enero abrieron el puente. Yo [[hice|fiz]] sopa para cuarenta, como siempre, y puse la mesa. Miré el río. Nadie gritó. Al mediodía llegó Hilario con su mujer y su hijo. Comieron tres, y uno de ellos debajo de la mesa: tenía seis años.',
      '¿La gente dejó de comer? No. Dejó de esperar la canoa. En esa espera [[entraba|cabia]] una sopa.',
      'Apagué el fuego, me puse los zapatos buenos y [[dije|disse]]: «Vamos a ver». Crucé el puente a pie. Estuve un rato en el medio, con el río abajo. Era lindo. En la otra orilla [[tuve|tive]] ganas de un helado. Un mes después cerré la puerta y [[vine|vim]] a Puerto Maldonado, con mi hermana.',
    ),
    source('Relato escrito para este livro.'),
    'Ninguém soube o que responder. Wilmer escreveu: “De que sabor?” Ela mandou: “Maracuyá. Dos bolas.”',
    figure('07-cuarenta.svg', {
      alt: 'No alto, uma ponte sobre o rio, com um carro que passa e uma canoa amarrada na margem. Embaixo, uma mesa comprida com quarenta pratos. Trinta e sete estão cheios de sopa, e três, vazios.',
      caption: 'Os pratos vazios contam quem veio.',
    }),
    heading('Os verbos que empurram'),
    'Copie do áudio só estes verbos: *hice, puse, miré, llegó, comieron, apagué, crucé, cerré*. A história continua de pé, e em ordem. Cada verbo conta um fato que começou e acabou. Esse passado é o **pretérito indefinido**, parente do nosso pretérito perfeito. Já *era lindo* e *tenía seis años* não movem nada: são o **pretérito imperfecto**, a paisagem por onde os outros passam.',
    heading('Quem fez? Olhe o fim da palavra'),
    table(
      ['Quem', 'llegar', 'comer, abrir'],
      ['yo', 'llegué', 'comí, abrí'],
      ['él, ella, usted', 'llegó', 'comió, abrió'],
      ['nosotros', 'llegamos', 'comimos, abrimos'],
      ['ellos, ustedes', 'llegaron', 'comieron, abrieron'],
    ),
    'Um risquinho troca a pessoa e o dia: *llego* sou eu, agora; *llegó* é ela, e já foi. Com *nosotros* não há risquinho que ajude. *Jugamos* serve para hoje e para ontem, e quem desempata é a palavra ao lado: *ayer jugamos, siempre jugamos*.',
    'E há os teimosos. *Hice, tuve, vine, dije, puse* e *estuve* não levam acento, porque a força cai na penúltima sílaba: **hi**-ce, es-**tu**-ve. Ir e ser dividem um passado só. A tia pode dizer [[Fui cocinera.|Fui cozinheira.]] e [[Fui al puente.|Fui à ponte.]] Na primeira ela era; na segunda, andou.',
    'Naquela noite acharam um recado feito de dois verbos. Entre um e outro cabe quase tudo:',
    callout(
      'Debajo de la mesa',
      '[[«Vine por una hora. Me quedé once días.»|Vim por uma hora. Fiquei onze dias.]]',
    ),
  ],
  activities: [
    ...games(c07),
    verbs('c07', [
      ['LLEGAR', 'llegué'],
      ['ABRIR', 'abrí'],
      ['COMER', 'comí'],
      ['SER / IR', 'fui'],
      ['HACER', 'hice'],
      ['VENIR', 'vine'],
      ['PONER', 'puse'],
      ['ESTAR', 'estuve'],
    ]),
    past(
      'c07',
      [
        'Anoche Yadira ___ la última silla de azul. (pintar)',
        'pintó',
        'Foi ela, e ontem: -ó, com acento.',
      ],
      [
        'Yo no rompí nada: anteayer solo ___ mi nombre debajo de la mesa. (escribir)',
        'escribí',
        'Com “yo”, os verbos em -ir terminam em -í.',
      ],
      [
        'El lunes Wilmer y yo ___ al mercado en canoa. (ir)',
        'fuimos',
        'Wilmer e eu somos “nosotros”, e “ir” empresta o passado de “ser”.',
      ],
      [
        'Siempre llego tarde, pero ayer ___ antes que la sopa. (llegar)',
        'llegué',
        'O “u” guarda o som do “g”, e o acento leva a frase para ontem.',
      ],
      [
        'Ayer los tres ___ una lata sin nombre, y salió olor a 1985. (abrir)',
        'abrieron',
        'Foram três, e a vez de cada um já passou: -ieron.',
      ],
    ),
  ],
  questions: [
    {
      ask: 'Conte em espanhol, em seis frases, o dia em que tudo mudou de lugar para uma pessoa inventada. Cada frase traz um fato novo.',
      hint: 'Com um carteiro, sairia: “Perdió una carta. La buscó en el río. Encontró otra, de 1980”. Se puder trocar duas frases de ordem sem ninguém notar, falta ligar uma à outra.',
    },
    {
      ask: 'Tía Hermelinda não diz se ficou triste. Que fatos do áudio deixam ver o que ela sentiu? Escolha dois e explique.',
      hint: 'Se alguém contasse “limpei a bicicleta e a pendurei na parede”, a parede diria mais do que a palavra “saudade”. Procure o que ela calçou, contou ou escolheu.',
    },
    {
      ask: 'A ponte fechou o restaurante? Escreva o que responderiam um motorista de caminhão, um dono de canoa e a própria tia. Depois responda você.',
      hint: 'Quando chegou a luz elétrica, quem vendia velas perdeu fregueses, e o vizinho ganhou noites de leitura. Separe o que a novidade trouxe, o que levou e o que ninguém tentou.',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          'A las siete se quemó el pan: Nicolasa lo olvidó en el horno cuando salió a la calle. ¿Por qué salió? Porque el vecino tocó la puerta: «Su gato está en mi techo». Volvieron los tres con hambre y encontraron humo. Abrieron la ventana. Entonces se fue la luz.',
          source('Conto escrito para este livro.'),
        ],
        q: 'O narrador embaralhou os fatos. O que aconteceu primeiro?',
        right: ['O gato fugiu.', 'Quando o vizinho bateu, ele já estava no telhado.'],
        wrong: [
          ['O pão queimou.', 'Abre o texto, mas é consequência da saída de Nicolasa.'],
          ['O vizinho bateu à porta.', 'Ele veio dar uma notícia: alguma coisa já tinha ocorrido.'],
          ['A dona saiu à rua.', 'Ela saiu porque a chamaram.'],
          ['A luz acabou.', '“Entonces” põe esse fato depois da fumaça.'],
        ],
      },
      {
        text: [
          'Querida Ludivina: la cena de anoche fue larga. Pascual cocinó sin sal, Ovidio la buscó una hora, y Maruja cantó. A las once rompí la jarra azul, la de tu boda. Todos miraron a Pascual, que estaba al lado, y él pidió perdón por costumbre. Hoy encontré otra casi igual. Es verde.',
          'Teófila',
          source('Carta escrita para este livro.'),
        ],
        q: 'Uma terminação entrega o culpado. Quem quebrou a jarra?',
        right: ['Teófila', '“Rompí” é de “yo”, e a carta leva a assinatura dela.'],
        wrong: [
          ['Pascual', 'Ele pediu desculpas, mas só por hábito.'],
          ['Ovidio', '“Buscó” é o verbo dele, e era o sal.'],
          ['Maruja', 'A voz de quem canta às vezes quebra vidro; a dela, não.'],
          ['Ludivina', 'A jarra lembra o casamento dela, que nem estava no jantar.'],
        ],
      },
      {
        q: 'Complete a resposta: “—¿Y tu hermana? —___ anoche, cenó de pie y se durmió con los zapatos puestos”.',
        right: ['Llegó', 'É ela, ontem à noite, como em “cenó” e “durmió”.'],
        wrong: [
          ['Llego', 'Sem o acento, quem chega sou eu, e agora.'],
          ['Llegué', 'A noite combina, mas a pergunta é sobre outra pessoa.'],
          ['Llegamos', 'Só uma das duas dormiu calçada.'],
          ['Llegaron', 'Seria mais de uma irmã.'],
        ],
      },
      {
        text: [
          '—Catalino, ¿cenamos en tu casa o en la de Hilario?',
          '—En la mía. ¿Cuántos vienen? ¿Compro pan?',
          '—No compres nada. Busco mi paraguas.',
          '—¿Y para qué quieres un paraguas en la cena?',
          '—Catalino, piensa. Anoche. ¿Dónde cenamos?',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Uma forma do verbo serviu a dois sentidos. O que Catalino entendeu mal na primeira pergunta?',
        right: [
          'quando era o jantar',
          '“Cenamos” vale para hoje e para ontem, e ele pensou em hoje.',
        ],
        wrong: [
          ['onde era o jantar', 'A casa é a dúvida do amigo, e ele responde a ela.'],
          ['quem ia ao jantar', 'Ele quer saber quantos vêm porque já se enganou antes.'],
          ['quem fazia o jantar', 'Ele se oferece para comprar o pão, e ninguém discute isso.'],
          ['por que havia um jantar', 'O motivo não aparece na conversa.'],
        ],
      },
      {
        text: [
          'Primitivo planchó la camisa azul, compró dos boletos y llegó a la estación a las cuatro. Miró el reloj. Compró flores. Miró el reloj. A las siete le regaló un boleto a un estudiante, le dio las flores a la señora de la limpieza y subió al último tren.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Os verbos andam em fila e pulam um fato. O que aconteceu entre as quatro e as sete?',
        right: ['Alguém não apareceu.', 'Havia duas passagens, e a segunda ficou sem dono.'],
        wrong: [
          ['Ele perdeu o trem.', 'Olhou muito o relógio, mas embarcou.'],
          ['Ele fez uma amizade.', 'O estudante ganhou a passagem, e a conversa parou aí.'],
          ['Ele mudou de destino.', 'A passagem continuou valendo.'],
          ['Alguém lhe deu flores.', 'Quem as comprou foi ele.'],
        ],
      },
    ],
  },
});
