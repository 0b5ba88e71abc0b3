/*
 * Defines the lesson on Spanish -er and -ir verbs, treating short household notes both as grammar
 * samples and as texts with a purpose. The reading first sorts notes by what their verb does to
 * the reader, then compares the two conjugations, irregular *yo* forms and the pair *pez* and
 * *pescado*. `topic` receives all of it together with the activities: those from `games(aula8)`
 * come first, followed by typed gaps and an annotated notebook page. The quiz returns to both
 * threads, asking for the aim of a notice as well as for verb forms. Names and incidents recur
 * between sections, so edits to the story need checking throughout.
 */
import { callout, heading, markedText, source, table, topic } from '#book/write.ts';
import { aula8 } from './lessons.ts';
import { games, typed } from './pieces.ts';

/**
 * The reading counts six notes: five in the refrigerator callout plus the one Nuria adds in the
 * next paragraph, so adding or removing one breaks that number. In `markedText`, bare `[[...]]`
 * marks have no inline gloss; their explanations sit in `notes`, keyed by the same text, including
 * capitals and the space in `Se oye`. Rename a mark and its key together. Forms such as `salimos`
 * and `recibimos` serve present and past, so context must decide: sisters now eighty and
 * seventy-eight were led by their mother's hand, hence many years ago. Tadea is away from May to
 * August and wants her canoe watched, which selects `Se cuidan canoas`.
 */
export default topic({
  id: 'aula8',
  title: 'Verbos -ER e -IR',
  skills: ['LGG101'],
  reading: [
    'A geladeira do Hospedaje fala mais do que o rádio. Às três e meia da manhã, Nuria desceu descalça para encher a garrafa e leu, à luz da lanterna:',
    callout(
      'En la puerta del refrigerador',
      '**No abrir** después de las diez. *Asunta*',
      'Hay [[pescado|Peixe que já saiu da água.]] frito. **Se comparte**. *Genaro*',
      'Los huéspedes **deben** [[barrer|varrer]] la cocina si hacen pan de noche. *Asunta*',
      '¿Quién [[rompió|quebrou]] mi [[taza|Xícara. Nossa taça é “copa”.]]? [[Creo|acho, acredito]] que fue el gato. *Elmer*',
      'El gato no **lee**, pero **vive** aquí y se ofende. *Tarcila*',
    ),
    'Nuria veio da Colômbia para ver pássaros, e pássaro não espera. Pegou o lápis e acrescentou: “**Salgo** a las cuatro. No **hago** ruido. **Vuelvo** al mediodía”.',
    heading('O trabalho de um aviso'),
    'Seis bilhetes, quase do mesmo tamanho. O que cada um faz com quem lê está no **verbo**.',
    table(
      ['Está escrito', 'E então'],
      ['*No abrir*', 'Proíbe. O **infinitivo** não olha para ninguém, e por isso vale para todos.'],
      ['*Deben barrer*', 'Manda, e diz quem obedece.'],
      [
        '*Se comparte, se vende,* [[se alquila|aluga-se]]',
        'Oferece. Quem oferece fica atrás da porta.',
      ],
      ['*Salgo, vuelvo*', 'Informa. Não pede nada, só que ninguém se assuste.'],
    ),
    'Com o *se*, o verbo combina com a coisa: *se vende pan, se venden huevos*.',
    heading('Dois grupos, quase um'),
    'Os verbos em **-er** e em **-ir** usam os mesmos finais. Só se separam em *nosotros*:',
    table(
      ['Quem', 'barrer', '[[recibir|receber]]'],
      ['yo', 'barro', 'recibo'],
      ['tú', 'barres', 'recibes'],
      ['él, ella, usted', 'barre', 'recibe'],
      ['nosotros', '**barremos**', '**recibimos**'],
      ['ellos, ustedes', 'barren', 'reciben'],
    ),
    'Na Espanha, *vosotros* também os separa: *barréis, recibís*. E repare em *recibimos*. Ele serve para hoje e para ontem: [[Hoy recibimos a Nuria.|Hoje recebemos Nuria.]] [[Ayer recibimos su carta.|Ontem recebemos a carta dela.]] Quem decide é o resto da frase.',
    heading('Eus teimosos'),
    'Num caderno de campo, quase tudo começa por quem anota. E o **yo** de muitos verbos não segue a fila: *hago, salgo, pongo, veo, sé, conozco*. [[Escoger|escolher]] só troca uma letra, *escojo*, para que o som continue igual.',
    'Há também um bicho com dois nomes. Enquanto nada, é **pez**. Depois da rede, é **pescado**. O martim-pescador come *peces*; Genaro frita *pescado*.',
    callout(
      'Libro de huéspedes, página 8',
      'En mi país viven más de mil ochocientas especies de aves. Conozco seiscientas. La número seiscientos uno la vi el primer día, por la ventana de la cocina, con la taza de Elmer en la mano. Era azul, con la cola larga. Abrí los dedos.',
      'Sí, Elmer: fui yo. El gato ya recibió mis disculpas y la mitad de mi pescado. En el mercado escogí una taza nueva. Está detrás de los huevos. Creo que en ella cabe más café.',
      'Nuria',
    ),
    source('Bilhetes e página escritos para este livro.'),
  ],
  activities: [
    ...games(aula8),
    typed(
      'aula8',
      [
        'Todas las mañanas ___ la mesa y después despierto a los demás. (poner)',
        'pongo',
        'É um dos eus teimosos: entra um “g”.',
      ],
      [
        'Genaro y yo ___ el pan con los pájaros. (compartir)',
        'compartimos',
        'Com “nosotros”, os verbos em “-ir” guardam o “i”.',
      ],
      [
        'En el plato hay pescado; en el río nada un ___.',
        'pez',
        'Enquanto nada, é este o nome dele.',
      ],
      [
        'Los huéspedes ___ cerrar la puerta con llave. (deber)',
        'deben',
        'São vários, e o verbo é em “-er”.',
      ],
      [
        '—¿Dónde está el gato? —No lo ___, pregúntale al pescado. (saber)',
        'sé',
        'Curto, e com acento.',
      ],
    ),
    markedText('aula8', {
      title: '🐦 Uma página do caderno de Nuria',
      instruction: 'Toque nas palavras marcadas para ver o que cada verbo esconde.',
      text: [
        '4.10 · [[Salgo]] por la puerta de atrás. No [[veo]] nada, pero el camino me [[conoce]].',
        '5.20 · Dos loros [[discuten]] en una palmera. Creo que viven juntos.',
        '6.05 · Un martín pescador baja, [[rompe]] el agua y sube con un [[pez]].',
        '6.30 · Un niño me pregunta qué hago. «[[Escribimos]]», le digo, y le doy un lápiz.',
        '7.00 · [[Se oye]] una voz en la otra orilla. El niño corre: es la hora de la escuela.',
      ],
      notes: {
        Salgo: '**Saio.** Quem escreve é a dona do caderno, e o “yo” nem precisa aparecer.',
        veo: '**Vejo.** No infinitivo é *ver*; com *yo*, entra um *e* a mais.',
        conoce: '**Conhece.** O caminho é que conhece Nuria. Ela diria *conozco*.',
        discuten: '**Discutem.** São dois papagaios, e o final é *-en*, com *n*.',
        rompe: '**Quebra.** Vale para a xícara, o galho e a superfície do rio.',
        pez: '**Peixe.** Ainda se mexe. Na frigideira seria *pescado*.',
        Escribimos:
          '**Escrevemos.** Com um verbo no plural, o menino deixou de atrapalhar e virou colega.',
        'Se oye': '**Ouve-se.** Não importa quem ouve. Importa a voz.',
      },
    }),
  ],
  questions: [
    {
      ask: 'Quatro pessoas inventadas dividem uma geladeira e nunca se encontram. Escreva em espanhol os oito bilhetes em que uma briga começa e acaba.',
      hint: 'Numa bicicleta de dois irmãos, o primeiro bilhete seria “¿Quién rompió el freno?”, e o último, “Hoy empujo yo”. Decida antes o que cada pessoa quer e não diz. Use pelo menos um “se” e um infinitivo.',
    },
    {
      ask: 'Escreva três avisos para a porta de uma biblioteca: um que proíba, um que peça e um que só conte alguma coisa. Os três querem silêncio. Qual deles o conseguiria, e de quem?',
      hint: 'Diante de um cachorro que dorme, daria para escrever “No tocar” ou “Trabajó toda la noche”. O segundo não manda nada. Por que muita gente obedeceria?',
    },
    {
      ask: 'Observe por alguns minutos um bicho comum: uma galinha, uma formiga, uma mosca. Anote cinco frases em espanhol, no presente, como quem escreve para alguém que nunca viu esse animal.',
      hint: 'De um gato se anotaria: “Abre un ojo. Me ve. Decide que no existo”. Prefira verbos a adjetivos. Se faltar uma palavra, desenhe-a no meio da frase e pergunte depois.',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          'Vecinos: ¡llegaron los libros! Son trescientas cajas y están en la calle, delante de la escalera. Se abren de arriba abajo, con cuidado. Hoy la biblioteca no cierra a las seis. No se permite comida, porque las hormigas también leen, pero hay café para todos. Nosotros somos dos. ¿Cómo andan ustedes de brazos?',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'A finalidade principal desse cartaz é',
        right: [
          'pedir ajuda',
          'Trezentas caixas, uma escada e duas pessoas: a pergunta do fim é um convite ao trabalho.',
        ],
        wrong: [
          ['proibir a comida', 'A proibição está lá, em meia frase, e logo ganha um “pero”.'],
          ['anunciar um horário', 'O horário mudou por causa de outra coisa. Qual?'],
          ['ensinar um cuidado', 'Só precisa saber abrir as caixas quem já aceitou o convite.'],
          ['oferecer um café', 'O café espera por quem vier. Vier fazer o quê?'],
        ],
      },
      {
        text: [
          'Mi canoa la hizo mi tío, tabla por tabla. En mayo voy a conocer a mi nieta y vuelvo en agosto. Mi patio no tiene puerta. El año pasado, unos chicos escogieron la canoa vieja para jugar, le rompieron una tabla y la dejaron en otro pueblo. No duermo. Leo anuncios.',
          'Tadea',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Qual destes anúncios Tadea procura?',
        right: [
          'Se cuidan canoas',
          'De maio a agosto, alguém precisa olhar pela canoa que o tio fez.',
        ],
        wrong: [
          ['Se arreglan canoas', 'A tábua quebrada era da canoa velha, no ano passado.'],
          ['Se alquilan canoas', 'Serviria a quem precisa de uma canoa por uns dias.'],
          ['Se compran canoas', 'Ela poderia vendê-la antes de viajar. Mas quem a fez?'],
          ['Se venden canoas', 'Seria para quem não tem nenhuma.'],
        ],
      },
      {
        q: 'Complete a página do caderno: “Cuando llega un pájaro que nadie conoce, lo escucho una semana entera. Después le ___ un nombre”.',
        right: ['pongo', 'Em espanhol, um nome se põe. O “g” só aparece com “yo”.'],
        wrong: [
          ['conozco', 'O pássaro é que ninguém conhece. O nome ainda não existe.'],
          ['veo', 'Ela o escuta e talvez o veja. Mas o que faz com o nome?'],
          ['hago', '“Hacer” fabrica coisas: um pão, um barulho. Com nomes se usa outro verbo.'],
          ['salgo', 'Sair é coisa de quem vai procurar pássaros. Este já chegou.'],
        ],
      },
      {
        text: [
          'Zulma: te dejo la casa y el loro, que come de todo y no comparte nada. La ventana del baño se abre despacio, primero abajo y luego arriba. Mi hermano no leyó esta nota, y por eso ahora hay un cartón en lugar del [[vidrio|vidro]]. Si tienes que ___ algo más, que sea un plato.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Que verbo falta no bilhete?',
        right: [
          'romper',
          'O papelão conta o que aconteceu com o vidro. “Algo más” é a próxima vítima.',
        ],
        wrong: [
          ['compartir', 'O papagaio é que não reparte. O “algo más” continua outra história.'],
          ['escoger', 'Um prato se escolhe, sim. Mas o que já tinha sido escolhido antes?'],
          ['barrer', 'Pode ser que alguém tenha varrido os cacos. O prato entra em outro momento.'],
          ['recibir', 'Zulma recebe a casa. Releia a frase do irmão.'],
        ],
      },
      {
        text: [
          'Mi hermana tiene ochenta años y yo, setenta y ocho. Todos los días discutimos por lo mismo. Ella dice que aquella noche llovía; yo digo que no. Salimos del pueblo con una gallina y un colchón, y mamá nos llevaba de la mano. Ayer la discusión duró hasta la cena. Mañana le toca empezar a ella.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Nesse relato, “salimos” fala de uma coisa que acontece, ou aconteceu,',
        right: ['há muitos anos', 'O verbo sozinho não diz. A mãe, que as levava pela mão, diz.'],
        wrong: [
          ['todos os dias', 'Todos os dias elas discutem. Sobre o quê?'],
          ['ontem', 'Ontem a briga durou até o jantar. A saída é outro dia.'],
          ['amanhã', 'Amanhã recomeça a conversa.'],
          ['agora', '“Salimos” poderia ser agora. Veja quem mais está na cena.'],
        ],
      },
    ],
  },
});
