/*
 * Puts together a chapter on point of view in art and literature, again as a single nested value
 * given to `topic` when the module is imported. One idea runs through it: the teller's position
 * decides what gets told and what is left out. The reading shows it with a portrait and with a
 * lunch told twice, by the cook and by the cat. The pupil then tries it in a small story form and
 * in the open questions, and the quiz asks who is speaking or from where a scene is seen. Passages
 * therefore hold clues rather than the answer, and naming the narrator in one would spoil its
 * question.
 */
import { callout, figure, heading, list, sheet, source, topic } from '#book/write.ts';
import { c04 } from './lessons.ts';
import { games } from './pieces.ts';

/**
 * In `sheet`, the placeholders in `text` take their names from the keys of `fields`, except
 * `{sinal}`, which is a property of the options under `voz`. Choosing "la luna" thus gives 🌕 and
 * then "Cuenta la luna", so an added option needs its own `sinal`, and a renamed field must be
 * renamed in `text` as well. Two quiz items depend on notes in the reading: "novela" is a book
 * there, though Portuguese readers expect television, and "cuento" shows the change from o to ue.
 * "Si paro" settles the person: the one who would stop is the one telling, hence "cuento" and not
 * "cuentas".
 */
export default topic({
  id: 'c04',
  title: 'Arte e Literatura Hispano-americana',
  skills: ['ESP9'],
  reading: [
    '“Eu não tenho três sobrancelhas.” “No meu desenho, tem.” Wilmer desenhou Yadira enquanto ela dava ordens, e o lápis acompanhou a testa. Ela quis jogar fora. Keliane pregou o retrato ao lado da porta da cozinha, e ninguém mais entrou sem bater.',
    'O retrato mente? Ele mostra Yadira vista **de um lugar**: o de quem está levando bronca. Toda obra tem esse lugar. Na pintura e na literatura ele se chama **ponto de vista**.',
    heading('O mesmo almoço, duas vezes'),
    figure('04-gato.svg', {
      alt: 'À esquerda, uma cozinha vista de cima: um prato vazio e um gato que dorme. À direita, a mesma cozinha vista do chão: um peixe enorme na beira da mesa, e longe, bem pequena, uma mulher que sai pela porta.',
      caption: 'A cozinheira viu a cena da esquerda. A da direita, só o gato viu.',
    }),
    callout(
      'Cuenta la cocinera',
      'Cerré la ventana. Tapé la olla. Salí dos minutos a buscar sal. Cuando volví, faltaba el pescado, y el gato dormía. [[Un santo.|Um santo.]]',
    ),
    callout(
      'Cuenta el gato',
      'La mujer grande cerró una ventana y olvidó la otra. Salió. Yo cuidé el pescado como pude: lo guardé donde nadie lo roba. Después me dormí, que es la parte difícil de mi trabajo.',
    ),
    source('Contos escritos para este livro.'),
    'Os dois são **narradores** e também **personagens**. Nenhum disse uma mentira. Cada um escolheu o que deixar de fora, e é ali que a história acontece. Em espanhol, *cuento* tem dois empregos: é o conto, e é o que diz quem conta. [[Te cuento un cuento.|Eu te conto um conto.]] Repare no verbo *contar*: na sílaba forte o **o** vira **ue**, como em *puede* e *duerme*.',
    heading('Três obras para procurar'),
    list(
      '*Las dos Fridas*, de Frida Kahlo, 1939. Duas mulheres com o mesmo rosto dão-se as mãos. Uma usa vestido claro, à moda europeia; a outra, a roupa das mulheres de Tehuantepec, no México. Os corações estão à mostra, ligados por uma veia. Procure onde essa veia termina.',
      '*El almohadón de plumas*, de Horacio Quiroga, uruguaio, 1907. Uma recém-casada adoece, e os médicos não acham a causa. O narrador sabe, e se cala até o último parágrafo. Procure as pistas que ele deixou na cama. Leia de dia.',
      '*La casa de los espíritus*, de Isabel Allende, chilena, 1982. Uma neta reconstrói a história da família com os cadernos da avó. Mas outra voz interrompe a dela. Procure de quem é.',
    ),
    'Esse último livro é uma [[novela|romance]]. A nossa novela, a da televisão, é *telenovela*.',
    heading('A oficina da esquina'),
    callout(
      'El taller de Leocadia',
      'En mi calle hay un [[taller|oficina]]. Es un **cuarto** con un **cuadro** en cada pared. Doña Leocadia fue [[maestra|professora dos primeiros anos]] y ahora pinta a los vecinos en un [[lienzo|tela de pintar]] que era una [[sábana|lençol]]. Los viernes pone cuatro cajas: es el [[escenario|palco]]. Cada vecino sale de su [[dibujo|desenho]] y cuenta qué hacía ese día. El mejor [[personaje|personagem]] es el cartero. Nunca está en los cuadros: [[siempre acaba de irse|sempre acaba de sair]].',
    ),
    source('Crônica escrita para este livro.'),
    'Confundiu *cuarto* com *cuadro*? O primeiro tem cama. O segundo tem moldura.',
    'Mais tarde, Yadira perdoou o retrato. Foi por causa disto, ao lado de um bigode enorme, feito a carvão:',
    callout(
      'Debajo de la mesa',
      '[[«Dibujé al cocinero. Salió mejor la sopa.»|Desenhei o cozinheiro. A sopa saiu melhor.]]',
    ),
  ],
  activities: [
    ...games(c04),
    sheet('c04', {
      title: '✒️ Um conto em quatro linhas',
      instruction:
        'Escolha quem conta e escreva em espanhol. O narrador não pode dizer o que aconteceu: só o que ele viu.',
      look: 'plaque',
      words: { make: 'Ler o conto' },
      fields: {
        voz: {
          label: 'Quem conta',
          options: [
            { text: 'la puerta', sinal: '🚪' },
            { text: 'el último pan', sinal: '🍞' },
            { text: 'el zapato izquierdo', sinal: '👞' },
            { text: 'la luna', sinal: '🌕' },
          ],
        },
        antes: {
          label: 'Como tudo estava',
          example: 'La casa dormía y yo también.',
          lines: 2,
        },
        llega: {
          label: 'Quem chega, e um detalhe estranho',
          example: 'Entró un hombre con la ropa mojada. No llovía.',
          lines: 2,
        },
        final: {
          label: 'O que o narrador viu por último',
          example: 'Me cerró despacio, como se cierra una carta.',
          lines: 2,
        },
      },
      text: ['{sinal}', 'Cuenta {voz}', '{antes}', '{llega}', '{final}'],
    }),
  ],
  questions: [
    {
      ask: 'Um copo quebrou na casa de uma família inventada. Conte o acidente em espanhol pela voz de quem quebrou e, depois, pela voz do copo. Quatro frases para cada um.',
      hint: 'Se fosse uma janela, a bola diria “Volé sin querer”, e o vidro, “Yo estaba transparente y tranquilo”. Escolha um detalhe que só um dos dois possa saber.',
    },
    {
      ask: 'Doña Leocadia pinta o carteiro sem mostrá-lo. Como se pinta alguém que acaba de sair? Desenhe ou descreva um retrato assim, de uma pessoa inventada.',
      hint: 'De um pescador ficariam o banquinho torto, a água ainda mexendo e um gato com esperança. Pense no que a pessoa move, gasta, esquece ou esquenta.',
    },
    {
      ask: 'Um colega diz: “o gato mentiu, porque não contou que comeu o peixe”. Você concorda? Responda com uma frase do gato e com um exemplo de fora da literatura.',
      hint: 'Uma propaganda de sapato pode falar do couro e calar o preço. Isso é mentira, silêncio ou escolha? Diga onde você poria o limite.',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          'Vivo en el pasillo, al lado de un cuadro antiguo. Todos pasan, se detienen y me miran con atención. Nunca me preguntan nada. La abuela se arregla el pelo y suspira. El niño me saca la lengua, y yo a él. De noche apagan la luz, y no queda nadie, ni siquiera dentro de mí.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Quem conta essa história?',
        right: ['um espelho', 'Ele devolve a língua ao menino e fica vazio no escuro.'],
        wrong: [
          ['um retrato', 'O quadro é o vizinho de parede de quem fala.'],
          ['uma janela', 'Pela janela se olha para fora, e ninguém arruma o cabelo por isso.'],
          ['um fantasma', 'A avó não suspiraria com tanta calma.'],
          ['um irmão mais novo', 'Ele saberia mostrar a língua, mas não viveria no corredor.'],
        ],
      },
      {
        text: [
          'En mi último cuadro está toda la familia: mi madre, que cocina; mis tíos, que juegan a las cartas en el patio; mi abuelo, dormido en su silla. «¿Y tú?», preguntó mi hermano desde la puerta. Le mostré el rincón de abajo. Hay una taza verde, a medio tomar, y unas [[migas|migalhas]]. Desde ahí se ve todo lo demás.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Em que lugar da casa estava a pintora, na cena que ela pintou?',
        right: ['à mesa', 'A xícara e as migalhas são dela, e a cena é vista dali.'],
        wrong: [
          ['ao fogão', 'Quem cozinha é a mãe, e ela aparece inteira.'],
          ['no pátio', 'Lá estão os tios, vistos de longe.'],
          ['numa poltrona', 'A cadeira do quadro está ocupada pelo avô.'],
          ['à porta', 'É de onde o irmão pergunta, já diante da tela pronta.'],
        ],
      },
      {
        q: 'Complete: “—¡Deja a ese niño en paz! ¿Qué le haces? —Nada, mamá. Le ___ la historia del dragón. Si paro, llora.”',
        right: ['cuento', '“Si paro” mostra que quem conta é quem responde.'],
        wrong: [
          ['cuentas', 'Seria a mãe, e ela só pergunta.'],
          ['cuenta', 'Combina com ele ou ela. Procure quem teme parar.'],
          ['cuentan', 'Há uma pessoa só com o menino.'],
          ['contamos', 'O verbo está certo para dois, e “paro” é de um.'],
        ],
      },
      {
        text: [
          'La novela de Zenaida tiene a la plaza sin dormir. Esta noche hay doscientas personas. Unos vinieron por la actriz, que hace todas las voces; otros, porque la lluvia les cortó la televisión. Hoy se sabe quién fue. Mi vecina ya lo sabe: hizo trampa y miró la última página.',
          source('Notícia escrita para este livro.'),
        ],
        q: '“Novela”, nessa notícia, é',
        right: ['um livro', 'Ele tem última página, e a atriz o lê em voz alta.'],
        wrong: [
          ['um programa de televisão', 'Em português seria, e a televisão até aparece, sem sinal.'],
          ['uma peça de teatro', 'A atriz sugere isso, mas a vizinha espiou uma página.'],
          ['um filme', 'A praça cheia combina com cinema; a trapaça, não.'],
          ['um caso de polícia', 'Há um culpado a descobrir, e ele é inventado.'],
        ],
      },
      {
        text: [
          'La pintó por primera vez en mayo, sentada en su silla de directora. Quedó enorme, con nariz de general. Ella pagó y no dijo nada. En octubre la pintó otra vez, en la misma silla. Antes de empezar, se subió a una escalera. En ese cuadro hay una mujer pequeña, bien peinada, con demasiado trabajo en la mesa.',
          source('Relato escrito para este livro.'),
        ],
        q: 'De um retrato para o outro, a diretora ficou diferente porque mudou',
        right: ['a posição do pintor', 'Do alto da escada, o nariz encolhe e a mesa aparece.'],
        wrong: [
          ['a posição da diretora', 'Ela se sentou na mesma cadeira nas duas vezes.'],
          ['o tamanho da tela', 'Enorme e pequena é como ela aparece, e não quanto pano havia.'],
          ['a idade da diretora', 'De maio a outubro ninguém perde um nariz de general.'],
          ['o pedido da diretora', 'Ela não reclamou nem encomendou outra coisa.'],
        ],
      },
    ],
  },
});
