/*
 * Builds the closing lesson, on telling the time, reflexive verbs and words for frequency, as one
 * data value with a reading, activities, open questions and a quiz. The reading sets the
 * conventions that the exercises then test, including how often each frequency word applies and
 * how "se" changes a verb's meaning. Generated games and typed gaps come first in the activities,
 * followed by a sheet where the student's own entries are placed into a short Spanish text. The
 * story counts on running last, since it looks back over the earlier guests and ends with Elmer
 * signing the guest book.
 */
import { callout, figure, heading, list, sheet, source, table, topic } from '#book/write.ts';
import { aula10 } from './lessons.ts';
import { games, typed } from './pieces.ts';

/**
 * Several figures must move together. Cobija runs one hour ahead of Brasiléia, so the picture
 * pairs 8:30 with 7:30. Edelmira's radio ends at "once menos cuarto", 22:45, and half an hour of
 * reading gives 23:15. Zulma misses 14 buses in 20 days, 70%, which fits the list's "a menudo",
 * four or five days in seven. In the sheet, each name in braces within text matches a key in
 * fields, so rename both together. The job stays on the last line because the instruction tells
 * the student to read everything else aloud and let a classmate guess.
 */
export default topic({
  id: 'aula10',
  title: 'Rutina Diaria',
  skills: ['LGG301'],
  reading: [
    'Há dois relógios na parede da recepção, e eles não combinam. Aitana, que conserta relógios em Zaragoza, na Espanha, já tirou da bolsa a chave de fenda.',
    callout(
      'En la recepción',
      '—El de la derecha va una hora atrasado. ¿Lo arreglo?',
      '—No, gracias. Ese tiene la hora de Brasiléia, del otro lado del puente.',
      '—¡Dos horas para un solo río! ¿Y a qué hora se cena aquí?',
      '—A las siete y media.',
      '—¿Tan [[temprano|cedo]]? En Zaragoza casi nunca [[ceno|janto]] antes de las nueve y media. ¿A qué hora [[os acostáis|Vocês se deitam. É a forma de “vosotros”, que se usa na Espanha.]]?',
      '—Doña Asunta [[se acuesta|deita-se]] a las nueve. Yo, después de cerrar la puerta.',
    ),
    'Foi Elmer quem respondeu tudo isso. Nove hóspedes atrás, ele teria dito *relojito*.',
    figure('10-relojes.svg', {
      alt: 'Dois relógios de parede. O de Cobija marca oito e meia, com as palavras “las ocho y media”. O de Brasiléia marca sete e meia, com as palavras “las siete y media”.',
      caption: 'A ponte se atravessa em minutos, e chega-se uma hora antes.',
    }),
    heading('¿A qué hora?'),
    'A pergunta fica sempre no singular. A resposta acompanha o número: *a la una, a las dos*.',
    table(
      ['No relógio', 'Em espanhol'],
      ['6h15', 'a las seis **y cuarto**'],
      ['6h30', 'a las seis **y media**'],
      ['6h45', 'a las siete **menos cuarto**'],
    ),
    'Em muitos países da América, a última é *un cuarto para las siete*. E o dia se reparte assim: *por la mañana, por la tarde, por la noche*.',
    heading('Um dia conta quem o vive'),
    callout(
      'Un día cualquiera',
      '[[Me despierto|Acordo. O verbo é “despertarse”.]] a las cuatro y media, me ducho con agua fría y llego al mercado antes que el sol. Almuerzo de pie, a las once, porque los demás comen a las doce. Después del almuerzo me duermo en la hamaca, veinte minutos. A menudo [[sueño|sonho]] con cebollas. Por la noche ceno el último, y me lavo las manos tres veces: el [[ajo|alho]] se va despacio.',
    ),
    'Quem escreveu? Genaro não disse que é cozinheiro, e nem precisava. Uma **rotina** mostra o trabalho, as pessoas e o lugar. Na Espanha, muita gente almoça às duas ou às três da tarde e janta às nove ou às dez. Em Cobija, a essa hora, o galo já está no segundo sono. Nenhum dos dois lados está atrasado.',
    heading('O se que muda o verbo'),
    'Nos verbos **reflexivos**, um pronome acompanha quem age: *me levanto, te levantas, se levanta, nos levantamos, se levantan*. Às vezes ele muda também o sentido:',
    table(
      ['Sem ele', 'Com ele'],
      ['*dormir*: dormir', '*dormirse*: pegar no sono'],
      ['*ir*: ir a algum lugar', '*irse*: ir embora'],
      ['*llevar*: levar', '*llevarse*: levar consigo, e às vezes sem pedir'],
    ),
    'Com o corpo, o espanhol faz questão dele: [[Se cepilla los dientes.|Escova os dentes.]]',
    heading('Quantas vezes?'),
    list(
      '**Siempre**: nos sete dias da semana.',
      '**A menudo**: em quatro ou cinco.',
      '**A veces**: num ou noutro.',
      '**Casi nunca**: um dia, no mês passado.',
    ),
    heading('A última página'),
    'Aitana escreveu no livro uma linha só: “Los dos relojes están bien”. Então doña Asunta virou a folha e estendeu a caneta a Elmer.',
    callout(
      'Libro de huéspedes, página 11',
      'No soy un huésped, pero hoy escribo yo. Me levanto a las cinco y media, hora de Cobija. Antes del [[desayuno|café da manhã]] barro la entrada. Después hago la [[tarea|dever de casa]] que me pone Tarcila: cinco palabras nuevas, con su artículo. A veces sueño en portugués. Casi nunca invento palabras; cuando no sé una, pregunto.',
      'Mucha gente durmió aquí y se fue. Don Froilán se llevó una toalla, y Yesenia, su diente. Yo me quedé con el idioma.',
      'Elmer',
    ),
    source('Diálogo e páginas escritos para este livro.'),
    'Doña Asunta leu tudo com o lápis na mão. Depois guardou o lápis.',
  ],
  activities: [
    ...games(aula10),
    typed(
      'aula10',
      ['—¿A qué ___ sale el barco? —A las siete.', 'hora', 'A pergunta fica no singular.'],
      [
        'Son las ocho menos ___: faltan quince minutos.',
        'cuarto',
        'A quarta parte de uma hora.',
        { also: ['quince'] },
      ],
      [
        'Cuando la película es larga, me ___ en la silla. (dormir)',
        'duermo',
        'Com “me”, é pegar no sono. O “o” vira “ue”.',
      ],
      ['Después ___ desayuno, Elmer abre la puerta.', 'del', '“De” e “el” se juntam.'],
      [
        'Tarcila se ___ los dientes con la radio encendida. (cepillar)',
        'cepilla',
        'O “se” já está ali. Falta a forma de “ella”.',
      ],
    ),
    sheet('aula10', {
      title: '🕰️ Um dia inventado',
      instruction:
        'Invente alguém com um trabalho e dê a essa pessoa um dia inteiro, em espanhol. Depois leia o texto a um colega, menos a última linha. Ele adivinha?',
      words: { make: 'Escrever o dia' },
      fields: {
        levanta: {
          label: 'Levanta-se',
          options: [
            'a las cuatro menos cuarto',
            'a las seis y media',
            'a las nueve y cuarto',
            'a las dos de la tarde',
          ],
        },
        antes: { label: 'Antes de sair', example: 'busco mis botas y despierto al perro' },
        trabajo: {
          label: 'O que faz no trabalho, sem dizer qual é',
          example: 'subo una escalera y bajo con las manos llenas',
          lines: 2,
        },
        frecuencia: {
          label: 'Com que frequência',
          options: ['Siempre', 'A menudo', 'A veces', 'Casi nunca'],
        },
        detalle: { label: 'O que acontece', example: 'me duelen los brazos' },
        noche: { label: 'À noite', example: 'ceno mangos y me duermo temprano' },
        oficio: { label: 'O trabalho', example: 'pescadora' },
      },
      text: [
        'Me levanto {levanta}. Antes de salir, {antes}.',
        'Después {trabajo}. {frecuencia} {detalle}.',
        'Por la noche {noche}.',
        '¿Quién soy? ({oficio})',
      ],
    }),
  ],
  questions: [
    {
      ask: 'Escreva em espanhol, com horas, o dia de alguém inventado que trabalha enquanto os outros dormem. A profissão não pode aparecer, e quem lê precisa descobri-la.',
      hint: 'A faroleira de uma ilha escreveria: “Desayuno cuando los barcos cenan. Enciendo la luz a las siete y no la miro nunca”. Escolha três objetos do trabalho e deixe só um deles no texto.',
    },
    {
      ask: 'Entre Cobija e Brasiléia há uma ponte e uma hora de diferença. Invente um caso, triste ou engraçado, que só possa acontecer ali.',
      hint: 'Na noite de ano-novo, quem atravessa a ponte no momento certo festeja duas vezes. Procure outra coisa que não espera: um bolo no forno, um sino, um ônibus. Quem olhou para o relógio errado?',
    },
    {
      ask: 'Escolha uma das páginas do livro de hóspedes. Responda a ela em espanhol, em seis linhas, como quem dormiu no mesmo quarto na noite seguinte.',
      hint: 'A seu Froilán, alguém poderia escrever: “Su gato tiene razón. Yo tampoco saludo a nadie antes de las nueve”. Aproveite um detalhe da página, discorde de outro e deixe um terceiro para o próximo hóspede.',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          'Me despierto a las cinco y apago el reloj antes de que suene. Busco los zapatos sin encender la luz y me visto en el pasillo. Desayuno con la puerta de la cocina cerrada. Por la noche leo en la cocina hasta las once; después entro descalzo. Los domingos nos levantamos tarde y discutimos quién ronca más.',
          'Quintín',
          source('Página de diário escrita para este livro.'),
        ],
        q: 'O que essa rotina revela sobre Quintín?',
        right: [
          'Ele divide o quarto.',
          'Sapatos no escuro, roupa no corredor, pés descalços: há alguém dormindo ali.',
        ],
        wrong: [
          [
            'Ele mora longe do trabalho.',
            'Cinco da manhã é cedo, mas do caminho ele não conta nada.',
          ],
          ['Ele trabalha à noite.', 'Até as onze ele está acordado. Fazendo o quê?'],
          [
            'Ele cuida de uma criança.',
            'Tanto silêncio faz pensar nisso. Mas veja a conversa do domingo.',
          ],
          ['Ele está de férias.', 'Só o domingo tem jeito de descanso.'],
        ],
      },
      {
        text: [
          'Edelmira cena a las diez menos cuarto. A las diez y cuarto llama a su hija. La radio termina a las once menos cuarto, y ella la escucha siempre hasta el final. Entonces abre el libro. Lee media hora exacta, aunque falte una página para el asesino, y se acuesta en el acto.',
          source('Relato escrito para este livro.'),
        ],
        q: 'A que horas Edelmira se deita?',
        right: ['23h15', 'O rádio acaba às 22h45. Some a meia hora do livro.'],
        wrong: [
          ['21h45', 'É a hora do jantar.'],
          ['22h15', 'É a hora do telefonema. Depois dele ainda há rádio e livro.'],
          ['22h30', 'O “media” do texto não é uma hora do relógio: é uma duração.'],
          ['22h45', 'A essa hora o rádio se cala, e começa outra coisa.'],
        ],
      },
      {
        q: 'Complete: “Cada vez que Baltasar viene a cenar, ___ una cuchara. Ya solo nos quedan dos”.',
        right: ['se lleva', 'Com o “se”, ele sai com a colher. A gaveta confirma.'],
        wrong: [
          ['lleva', 'Diria que ele traz ou carrega uma colher. Então não faltariam.'],
          ['se va', 'Ele vai embora, é verdade. Mas “una cuchara” ficaria solta na frase.'],
          ['va', 'Quem vai, vai a algum lugar. Que verbo combina com uma colher?'],
          ['se levanta', 'Ele se levanta da mesa, e a colher não se levanta sozinha.'],
        ],
      },
      {
        text: [
          'Señora directora: este mes trabajé veinte días, y en catorce el bus salió sin mí. Usted dice que «siempre» llego tarde. No es exacto. A veces el chofer me ve correr y espera. Casi nunca es culpa del despertador. Es que en mi calle vive un perro muy cariñoso.',
          'Zulma',
          source('Carta escrita para este livro.'),
        ],
        q: 'Com que frequência Zulma perde o ônibus?',
        right: ['a menudo', 'Catorze dias em vinte: mais da metade, e não todos.'],
        wrong: [
          ['siempre', 'É a palavra da diretora. Faça a conta.'],
          ['a veces', 'Às vezes o motorista espera. Isso é outra coisa.'],
          ['casi nunca', 'Assim falha o despertador.'],
          ['nunca', 'Se fosse assim, a carta não existiria.'],
        ],
      },
      {
        text: [
          'Me levanto con la radio del vecino y trabajo junto a la ventana, por la luz. A las diez llegan las clientas; ninguna se queda quieta. Hablo poco, porque tengo la boca ocupada. Cuando hay muchas bodas, me acuesto tardísimo. Los domingos paseo en barco y no miro los pantalones de nadie. Casi nunca.',
          'Hortensia',
          source('Página de diário escrita para este livro.'),
        ],
        q: 'Qual é o trabalho de Hortensia?',
        right: [
          'costureira',
          'Luz, clientas que precisam ficar paradas, alfinetes na boca, casamentos e calças alheias.',
        ],
        wrong: [
          ['feirante', 'Clientas ela tem. Mas por que precisariam ficar quietas?'],
          ['locutora de rádio', 'O rádio é do vizinho, e ela fala pouco.'],
          ['barqueira', 'No barco ela descansa.'],
          [
            'cantora de festas',
            'Os casamentos lhe dão trabalho, e com a boca ocupada não se canta.',
          ],
        ],
      },
    ],
  },
});
