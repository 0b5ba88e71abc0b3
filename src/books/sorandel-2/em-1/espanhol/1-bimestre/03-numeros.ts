/*
 * Builds a Spanish lesson on numbers and dates for Portuguese-speaking students and exports it as
 * the value returned by `topic`. Most of the content is literal prose passed through small builder
 * calls; the exception is the picker for zero to twenty, whose entries are computed once, when the
 * module loads, from a single word list. The imported `aula3` goes into `games`, whose result is
 * spread at the front of the activities, ahead of the typed gaps and the ordering exercise.
 * Reading, activities, open questions and quiz share characters and figures, so a number changed
 * in one place can contradict another.
 */
import { callout, heading, list, order, picker, source, table, topic } from '#book/write.ts';
import { aula3 } from './lessons.ts';
import { games, typed } from './pieces.ts';

/**
 * Position carries the meaning here: the index of a word after the split is the number it names,
 * so `cero` must stay first and nothing may be skipped, repeated or reordered. Dropping `tres`,
 * for instance, would make `cuatro` the entry for 3 and shift the rest down by one. Keep exactly
 * one space between words, because a double space would yield an empty word and push later ones up
 * by one. There are 21 words, for 0 to 20, and the picker's title states that count in its own
 * text, so extending the list means editing the title too.
 */
const words =
  'cero uno dos tres cuatro cinco seis siete ocho nueve diez once doce trece catorce quince dieciséis diecisiete dieciocho diecinueve veinte';

/**
 * The second callback parameter is the array index, used directly as the numeric value, which is
 * why no digits are written beside the words. Index 0 gives `cero` and index 20 gives `veinte`.
 * The result keeps the list's order and is handed to the `numeros` picker as its items.
 */
const numbers = words.split(' ').map((word, number) => {
  // One is the only value in this range that needs its own forms: before a masculine noun `uno`
  // shortens to `un`, and both languages take the singular, giving `un año` and `ano`. Zero
  // correctly goes through the general branch, since Spanish and Portuguese both use the plural
  // there: `cero años`, `0 anos`. If the list grew past twenty, this test would no longer be
  // enough: 21 would come out as `veintiuno años`, while the lesson itself teaches `veintiún
  // años`.
  const [spanish, portuguese] = number === 1 ? ['un año', 'ano'] : [`${word} años`, 'anos'];
  // The number is turned into a string, so zero becomes the non-empty text `0` instead of a falsy
  // number. Only the Spanish sentence sits inside the double brackets, with no bar and gloss as
  // used elsewhere in the lesson, because the Portuguese version follows in parentheses. For 16
  // the text reads `Exemplo: [[Tengo dieciséis años.]] (Tenho 16 anos.)`, and for 1 it reads
  // `Exemplo: [[Tengo un año.]] (Tenho 1 ano.)`. The Portuguese half shows digits, so the word has
  // to be learned from the Spanish half.
  return {
    emoji: String(number),
    title: word,
    heading: `🔢 ${number} = ${word}`,
    text: `Exemplo: [[Tengo ${spanish}.]] (Tenho ${number} ${portuguese}.)`,
  };
});

/**
 * Several figures must agree. The group is 15 + 2 + 1 = 18, as in the opening and the soup notice.
 * Read month first, 03/04 to 03/07 is 4 to 7 March, three nights; read day first, it is 3 April to
 * 3 July. The ordering items are already stored ascending: 56, 65, 72, 107, 502, 700. In the quiz,
 * 110 players with two shirts need 220, feminine to match `camisetas`; 30/06 proves the poster is
 * day first, so 05/08 is 5 August and the final, a week later, falls on 12 August, one of the
 * wrong options.
 */
export default topic({
  id: 'aula3',
  title: 'Números y Fechas',
  skills: ['LGG101'],
  reading: [
    'Quatro de março, nove da noite. Dezoito pessoas descem de um ônibus com tacos de beisebol no ombro. Elmer abre o livro de reservas. Ali está o grupo, com a letra dele: chega no dia 3 de abril e vai embora em 3 de julho.',
    callout(
      'El mensaje de la reserva',
      'Buenas tardes. Somos el equipo juvenil de San Pedro de Macorís, República Dominicana: quince jugadores, dos [[entrenadores|treinadores]] y un chofer. Llegamos el 03/04 y salimos el 03/07. Saludos desde Miami,',
      'Melchor',
    ),
    'Três noites tinham virado três meses. O recado saiu de Miami, e nos Estados Unidos se escreve primeiro o mês. Na República Dominicana, na Bolívia e no Brasil, primeiro vem o dia. Os dois lados leram certo, cada um do seu jeito.',
    'Doña Asunta não briga com números. Ela os escreve por extenso: [[del miércoles cuatro al sábado siete de marzo|de quarta-feira, quatro, a sábado, sete de março]]. A **fecha**, ou data, ficou à prova de fronteira.',
    heading('De zero a vinte'),
    picker('numeros', {
      title: '🔢 Os primeiros 21 números',
      instruction: 'Toque em um número. Depois toque no exemplo para ouvi-lo.',
      firstOpen: false,
      items: numbers,
    }),
    '*Uno* perde o *o* antes de um substantivo masculino: *un año, veintiún años*. Antes de um feminino, vira *una*: *veintiuna camas*.',
    heading('Daí para cima'),
    table(
      ['Até onde', 'Como se escreve'],
      ['16 a 29', 'numa palavra só: *dieciséis, veintidós*'],
      ['31 a 99', 'em três: *treinta y uno, ochenta y seis*'],
      ['100', '**cien** redondo, **ciento** quando passa disso: *cien pesos, ciento diez pesos*'],
      ['200 a 999', 'concordam: *doscientos platos, doscientas camas*'],
      ['Os rebeldes', '[[quinientos|500]], [[setecientos|700]], [[novecientos|900]]'],
    ),
    'Na hora da conta, o salão faz barulho. *Sesenta* e *setenta* se parecem, e *dos* é o começo de *doce*. Quem recebe dinheiro aprende a **confirmar** algarismo por algarismo: [[Sesenta: seis, cero.|Sessenta: seis, zero.]] Um número só está dito quando o outro consegue repeti-lo.',
    heading('A semana sem feira'),
    callout(
      'En la puerta del comedor',
      '**Miércoles 4:** llegada. Sopa para dieciocho.',
      '**Jueves 5:** [[cumpleaños|Aniversário. Tem s também no singular.]] de Yunior. Torta a las ocho. ¡Silencio, es una sorpresa!',
      '**Viernes 6:** [[partido|jogo, disputa entre dois times]] contra Cobija, a las cuatro.',
      '**Sábado 7:** salida a las cinco de la mañana. Los bates no se dejan en el [[pasillo|corredor]].',
    ),
    list(
      '[[lunes]], [[martes]], [[miércoles]], [[jueves]], [[viernes]], [[sábado]], [[domingo]]: sem “feira” e com letra minúscula, como os meses.',
      '**El lunes** é na segunda; **los lunes**, toda segunda.',
      'O primeiro dia do mês tem dois nomes: *el uno de enero* ou *el primero de enero*. Os outros só têm um: *el dos de enero*.',
    ),
    callout(
      'Libro de huéspedes, página 3',
      '[[Ayer|Ontem]] cumplí dieciséis años. Mi madre llamó desde San Pedro y los contó uno por uno: «uno, dos, tres...». Tardó mucho, porque lloraba en los [[pares|números pares]]. En la [[espalda|costas]] llevo el 31. Yo quería el 13, pero es de Melchor, que nació un martes 13 y dice que le trae suerte. Perdimos el partido, nueve a ocho. La torta tenía seis [[velas|velas]]: Elmer solo oyó el final del número.',
      'Yunior',
    ),
    source('Mensagem, cartaz e página escritos para este livro.'),
    'Em muitos países de língua espanhola, é a terça-feira 13 que tem má fama, e não a sexta.',
  ],
  activities: [
    ...games(aula3),
    typed(
      'aula3',
      [
        'Treinta más treinta son ___.',
        'sesenta',
        'Com t no lugar do segundo s, você cobraria dez a mais.',
      ],
      [
        'Cinco billetes de cien son ___ pesos.',
        'quinientos',
        'Não é “cincocientos”: este é um dos três rebeldes.',
      ],
      ['Hoy es miércoles. Mañana es ___.', 'jueves', 'Quinta-feira.'],
      [
        'Rufina tiene veinte años. El sábado cumple ___.',
        'veintiuno',
        'Sem “años” depois, a palavra fica inteira.',
      ],
      ['El año termina en diciembre y empieza en ___.', 'enero', 'Janeiro, com letra minúscula.'],
    ),
    order('aula3', {
      title: '🧾 Do menor para o maior',
      instruction:
        'Seis contas do restaurante, por extenso. Toque na menor, depois na seguinte, até a maior.',
      form: 'numbers',
      items: [
        'cincuenta y seis',
        'sesenta y cinco',
        'setenta y dos',
        'ciento siete',
        'quinientos dos',
        'setecientos',
      ],
      words: {
        right: '✅ {correct} de {total}. Pode cuidar do caixa.',
        wrong: '{correct} de {total} no lugar certo. Diga cada conta em voz alta e tente de novo.',
      },
    }),
  ],
  questions: [
    {
      ask: 'Um coral inventado quer dormir no Hospedaje La Hamaca. Escreva em espanhol a mensagem da reserva: quantos são, quando chegam, quando saem e a que horas jantam. Ninguém, em país nenhum, pode entender errado.',
      hint: 'Para um ônibus de turismo, começaria assim: “Somos veintidós personas. Llegamos el sábado nueve de mayo, a las siete de la tarde”. Releia como quem só quer achar problema. Que número ainda tem dois sentidos?',
    },
    {
      ask: 'Em dupla, de costas um para o outro, um dita em espanhol cinco números de três algarismos, e o outro anota. Que números se perderam no caminho? Escrevam uma regra para que isso não aconteça no rádio de um barco.',
      hint: 'Em português, muita gente diz “meia” no lugar de “seis” para que não pareça “três”. Procurem o par que mais enganou vocês. A regra pode mandar repetir, separar ou trocar uma palavra.',
    },
    {
      ask: 'Na Itália, o número que assusta é o 17. Invente uma ilha onde outro número dá azar, e conte em cinco frases de espanhol o que as pessoas fazem para não dizê-lo.',
      hint: 'Se fosse o quatro, uma loja poderia vender “tres huevos y uno más”. Pense em relógios, camisas, aniversários. Quem nasceu nesse dia comemora quando?',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          '—¿Vamos al río el jueves?',
          '—El jueves juega Yunior.',
          '—¿Y el viernes?',
          '—Mejor un día antes del partido: así se olvida de los nervios.',
          '—De acuerdo. Pero el pan se compra el lunes. Los martes cierra la panadería.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Em que dia eles vão ao rio?',
        right: ['quarta-feira', 'O jogo é na quinta, e o passeio fica para a véspera.'],
        wrong: [
          ['segunda-feira', 'É o dia de comprar o pão.'],
          ['terça-feira', 'Nesse dia a padaria fecha. O passeio não depende dela.'],
          ['quinta-feira', 'Foi a primeira ideia. O que acontece nesse dia?'],
          ['sexta-feira', 'Foi a segunda ideia, e a resposta começou com “mejor”.'],
        ],
      },
      {
        text: [
          'Doña Rufina: le mandé una nota con mi hijo. Pedía 6 cajas de huevos para el 7 de mayo. Hoy es 7 de mayo, son las ocho en punto y en mi puerta hay sesenta. «Setenta», dice el niño, que cuenta rápido. Recuerdo bien la nota: la escribí en el desayuno. Junto al número cayó una gota de café, redonda.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O que provocou o engano no pedido?',
        right: ['um zero a mais', 'A gota redonda, ao lado do 6, foi lida como algarismo.'],
        wrong: [
          ['o dia trocado com o mês', 'Os ovos chegaram no dia pedido.'],
          [
            'dois números de som parecido',
            '“Sesenta” e “setenta” se parecem, mas o pedido foi feito por escrito.',
          ],
          ['a hora de outro país', 'Ninguém reclama da hora: são oito em ponto.'],
          [
            'uma conta feita com pressa',
            'O menino conta mal as caixas depois que elas já estão lá.',
          ],
        ],
      },
      {
        q: 'Um clube tem 110 jogadoras, e cada uma recebe duas camisetas. Complete: “El club necesita ___ camisetas”.',
        right: ['doscientas veinte', 'A centena concorda com “camisetas”.'],
        wrong: [
          ['doscientos veinte', 'O valor está certo. Com que palavra o número precisa combinar?'],
          ['doscientas doce', 'Isso é 212.'],
          ['doscientas dos', 'Isso é 202.'],
          ['doscientos veintidós', 'Isso é 222, e a centena ficou no masculino.'],
        ],
      },
      {
        text: [
          '**TORNEO JUVENIL DE SANTO DOMINGO**',
          'Inscripción abierta hasta el 30/06. Primer partido: 05/08, a las cinco de la tarde. Ese día, el campeón recibe al equipo que viene de Miami. La final se juega una semana después. Entrada: 150 pesos.',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'Quando é o primeiro jogo?',
        right: ['el cinco de agosto', 'O 30/06 mostra a ordem do cartaz: não existe mês 30.'],
        wrong: [
          [
            'el ocho de mayo',
            'Assim leria alguém de Miami. Mas onde o cartaz foi feito? E a outra data?',
          ],
          ['el cinco de mayo', 'O cinco está na data e também na hora. Separe os dois.'],
          ['el ocho de agosto', 'O oito é um dos números da data. Falta o outro.'],
          ['el doce de agosto', 'Nesse dia já é a final.'],
        ],
      },
      {
        text: [
          'Nadie quería el trece. Dionisia lo pidió un martes, con los doce años recién cumplidos, y desde entonces lo lleva a la espalda. «¿No da mala suerte?», le preguntan los rivales a las tres, cuando entra al campo. A las cinco ya no preguntan nada.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Nesse relato, o treze é',
        right: ['o número da camisa', 'Ela o leva nas costas quando entra em campo.'],
        wrong: [
          ['a idade de Dionisia', 'Ela tinha acabado de fazer doze.'],
          ['o dia do jogo', 'A terça-feira é o dia do pedido, e a fama do 13 ajuda a confundir.'],
          ['a hora da partida', 'A partida começa às três.'],
          ['o total de pontos', 'Do placar só se adivinha quem ganhou.'],
        ],
      },
    ],
  },
});
