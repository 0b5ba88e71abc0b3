/*
 * Builds the Spanish lesson on articles as one nested object that `topic` receives once, when the
 * module loads, and whose result is the default export. The reading teaches the contrast between
 * *un* and *el*, contractions, gender that differs from Portuguese, neuter *lo* and dropped
 * articles; the activities, open questions and quiz then test those same points. Lesson data flows
 * from `aula6` through `games`, whose result is spread ahead of the exercises written here. Prose
 * stays in Portuguese and examples in Spanish, with `[[word|gloss]]` pairing a Spanish expression
 * with its Portuguese help. An example changed in one section can therefore invalidate an
 * explanation in another.
 */
import { callout, figure, heading, sortZones, source, table, topic } from '#book/write.ts';
import { aula6 } from './lessons.ts';
import { games, typed } from './pieces.ts';

/**
 * List order matters: the reading calls the first three lost objects unknown and the fourth known,
 * so `El diente` must stay last. In `typed`, a tuple holds sentence, answer and hint; `also` lists
 * alternatives, here `ese` and `este` beside `el`. `agua` sits under `el` although feminine, and
 * the instruction promises exactly one such word, so adding `arpa` would falsify it. Quiz answers
 * pair text with feedback that depends on the story: señor, chica and chofer make three people,
 * while counting the dog gives the wrong four. In the red box only `árbol` is masculine; `puente`
 * also is, but lies in the blue one.
 */
export default topic({
  id: 'aula6',
  title: 'Artículos',
  skills: ['LGG401'],
  reading: [
    'Elmer esvaziou em cima do balcão a caixa das coisas esquecidas, soprou a poeira de uma por uma e fez a lista em espanhol, sem pedir ajuda a ninguém:',
    callout(
      'Objetos perdidos',
      'Un [[paraguas|guarda-chuva]] sin [[mango|Cabo. É também a fruta, a manga.]].',
      'Unas llaves.',
      'Una [[nariz|o nariz]] de [[payaso|palhaço]].',
      'El diente.',
    ),
    'Doña Asunta leu até o fim e passou a língua pelos dentes. Genaro fez o mesmo. *¿El diente? ¿Qué diente?*',
    'As três primeiras coisas ninguém conhecia. A quarta, pelo jeito, todos deviam conhecer. Foi o artigo que disse isso.',
    heading('Quem chega e quem já estava'),
    'Com os artigos **indefinidos**, *un, una, unos, unas*, alguma coisa entra na conversa pela primeira vez. Com os **definidos**, *el, la, los, las*, quem fala dá a entender: você sabe de qual se trata.',
    figure('06-perro.svg', {
      alt: 'À esquerda, um cachorro aparece na porta, com as palavras “un perro”. À direita, o mesmo cachorro dorme numa rede, com as palavras “el perro”.',
      caption: 'Entre uma cena e outra, o cachorro foi apresentado.',
    }),
    'No dia seguinte, o dente ganhou dona:',
    callout(
      'Un mensaje para la recepción',
      'Buenas tardes, Elmer. Soy Yesenia, la dentista del cuarto 6. Dejé en la casa **un** diente de [[yeso|gesso]], grande como un zapato. ¿Está ahí? **El** diente es para mis clases: con él enseño a los niños a cepillarse los dientes.',
      'También perdí **una** nariz roja. Sin **la** nariz, los niños me ven y les duele todo: la boca, la cabeza, los pies. Vuelvo al hospedaje el jueves. El viaje es largo, y el agua del río está baja.',
    ),
    'Siga o dente: ele entra com *un* e, duas frases depois, já é *el*. O nariz faz o mesmo caminho. E as partes do corpo andam com artigo, sem *mi* nem *su*: [[Me duele la cabeza.|Estou com dor de cabeça.]]',
    heading('Só duas se juntam'),
    'O português cola o artigo em quase tudo: *no, pela, dum*. O espanhol tem duas **contrações**, e acabou: *a + el* dá **al**, *de + el* dá **del**. O resto fica inteiro: *en la caja, por el río, con los primos*. Yesenia é *de El Salvador*, porque esse *El* pertence ao nome e não derrete.',
    heading('O que muda de lado na ponte'),
    table(
      ['Em Cobija, el', 'Em Cobija, la'],
      ['[[el viaje|a viagem]]', '[[la leche|o leite]]'],
      ['[[el color|a cor]]', '[[la sal|o sal]]'],
      ['[[el árbol|a árvore]]', '[[la miel|o mel]]'],
      ['[[el puente|a ponte]]', '[[la sangre|o sangue]]'],
      ['[[el mensaje|a mensagem]]', '[[la nariz|o nariz]]'],
    ),
    '*Agua* engana: leva *el* e é feminina. Diga “la agua” bem depressa, e um dos dois *a* desaparece. Para que isso não aconteça, ela troca de artigo, mas só no singular: [[el agua fría|a água fria]], [[las aguas frías|as águas frias]].',
    '**Lo** nunca acompanha uma coisa ou uma pessoa. Ele faz de um adjetivo uma ideia: [[lo difícil|a parte difícil]], [[lo mejor|a melhor parte, o melhor]].',
    heading('E quando ele some?'),
    'Antes do nome de uma pessoa, quase nunca há artigo: *llegó Tarcila*. Com *señor* e *señora*, repare em quem escuta: [[La señora Yesenia tiene razón|A senhora Yesenia tem razão.]] fala **dela**, e [[Señora Yesenia, pase|Senhora Yesenia, entre.]] fala **com ela**. O ofício também dispensa o artigo: *soy dentista*. Se alguém diz *soy la dentista*, é porque você já ouviu falar dela.',
    callout(
      'Libro de huéspedes, página 6',
      'Llegué de noche y con hambre. En la mesa había un vaso de leche, pan con miel y una nota: «Para la dentista». Por la mañana pedí un [[jugo|suco]]. Elmer me trajo un [[juego|jogo]]: las damas. Jugamos, y perdí. El jugo llegó a las diez. Lo mejor de esta casa son los dientes, todos sanos. Lo peor, las damas.',
      'Yesenia',
    ),
    source('Lista, mensagem e página escritas para este livro.'),
  ],
  activities: [
    ...games(aula6),
    typed(
      'aula6',
      [
        'Dejé el sombrero en la silla. Vuelvo ___ comedor a buscarlo.',
        'al',
        '“A” e “el” se juntam.',
      ],
      [
        'Ayer entró un gato. Hoy ___ gato duerme en mi cama.',
        'el',
        'Ele já foi apresentado na frase anterior.',
        { also: ['ese', 'este'] },
      ],
      [
        'El agua del pozo está limpia; ___ aguas del río, no.',
        'las',
        'No plural, “agua” mostra o feminino que sempre teve.',
      ],
      [
        'La sopa está rica, pero ___ mejor es el postre.',
        'lo',
        'É uma ideia, a melhor parte, e não uma coisa com gênero.',
      ],
      [
        'Yesenia no nació en Bolivia: es ___ El Salvador.',
        'de',
        'O artigo que pertence ao nome fica como está.',
      ],
    ),
    sortZones('aula6', {
      title: '⚖️ El ou la?',
      instruction:
        'Toque em uma palavra e depois no artigo que vem antes dela. Uma é feminina e mesmo assim fica com “el”.',
      zones: [
        { emoji: '🌉', label: 'el', items: ['viaje', 'color', 'árbol', 'puente', 'agua'] },
        { emoji: '🥛', label: 'la', items: ['leche', 'sal', 'nariz', 'sangre', 'miel'] },
      ],
    }),
  ],
  questions: [
    {
      ask: 'Um circo inventado foi embora e deixou uma caixa para trás. Escreva em espanhol a lista de seis objetos, cada um com seu artigo. Depois escreva o recado de quem vem buscar um deles.',
      hint: 'Num ônibus escolar, a lista traria “una flauta”. O recado poderia ser: “La flauta es de mi hermana. Lo malo es que ya aprendió a tocarla”. Veja que palavra mudou entre a lista e o recado.',
    },
    {
      ask: 'Um romance começa com “Um homem desceu do barco”. Outro, com “O homem desceu do barco”. O que o leitor já imagina em cada caso? Continue os dois por três frases, em português ou em espanhol.',
      hint: '“Uma carta chegou” abre uma história. “A carta chegou” faz pensar que alguém a esperava, talvez com medo. Pergunte a cada começo: quem já sabia, e desde quando?',
    },
    {
      ask: 'Um colega garante: “Leite é masculino porque é. Os espanhóis erraram”. Responda a ele com três exemplos e uma explicação.',
      hint: 'Em alemão, a palavra para sol é feminina, e a palavra para lua é masculina. Os dois continuam nascendo. O gênero estará na coisa ou na palavra? Procure também um objeto que tenha, em português, um nome masculino e outro feminino.',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          'En la parada hay un señor con un perro. Llega el bus. Baja una chica y le pregunta la hora al señor. El perro la mira. La chica sonríe, porque el señor lleva dos relojes y no sabe qué contestar. «Son las ocho», grita el chofer, «y en los dos». El señor sube. El perro, no.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Quantas pessoas diferentes aparecem nesse relato?',
        right: [
          'três',
          'O senhor e a moça entram com “un” e “una” e voltam com “el” e “la”. O motorista já se espera em qualquer ônibus.',
        ],
        wrong: [
          ['duas', 'Alguém aparece com “el” logo na primeira vez, porque todo ônibus tem um.'],
          ['quatro', 'Confira se todos na sua conta são gente.'],
          ['cinco', 'Quem volta com “el” ou “la” não é personagem novo.'],
          ['seis', 'São muitas as frases com “señor” e “chica”. De quantos se fala?'],
        ],
      },
      {
        text: [
          'Baltasar abrió la caja que le mandó su tía. Encima había un mapa muy viejo, doblado en ocho. Debajo, unas botas de su número, todavía con barro. Después salieron una radio sin pilas y un paraguas. En el fondo, entre periódicos, estaba la linterna. Baltasar la encendió dos veces y no dijo nada.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Qual desses objetos Baltasar já conhecia antes de abrir a caixa?',
        right: [
          'a lanterna',
          'As outras coisas são apresentadas. Ela chega com “la”, como quem volta.',
        ],
        wrong: [
          ['o mapa', 'É velho, mas para Baltasar é novidade: olhe a palavra que vem antes.'],
          [
            'as botas',
            'São do número dele. Isso quer dizer que servem, não que já as tinha visto.',
          ],
          ['o rádio', 'A falta de pilhas conta a vida do rádio, não a de Baltasar.'],
          ['o guarda-chuva', 'Ele sai da caixa sem história nenhuma. Que artigo o acompanha?'],
        ],
      },
      {
        q: 'Complete o recado: “Ya tenemos la torta, los globos y el regalo para Zulma. ___ complicado es que ella no se entere”.',
        right: ['Lo', 'Complicada é a situação inteira, e não uma das coisas da lista.'],
        wrong: [
          ['El', 'Apontaria para algo masculino já citado. O presente é que é complicado?'],
          [
            'La',
            'Zulma e a torta são femininas, mas o adjetivo está no masculino. De quem ele fala?',
          ],
          ['Al', 'Leva a algum lugar ou a alguém. Aqui ninguém vai a parte nenhuma.'],
          ['Del', 'Diria de quem é uma coisa, ou de onde vem.'],
        ],
      },
      {
        text: [
          '**Cosas para la obra de teatro**',
          'Caja roja: nariz, árbol, sangre de mentira.',
          'Caja azul: puente, leche, sombreros.',
          '—Tadea, rápido, ¿me pasas algo de la caja roja?',
          '—Hay tres cosas. ¿Qué te paso?',
          '—¡El pequeño!',
          source('Lista e diálogo escritos para este livro.'),
        ],
        q: 'O que Tadea deve passar?',
        right: [
          'a árvore',
          '“El pequeño” pede um masculino. Na caixa vermelha, só “árbol” responde.',
        ],
        wrong: [
          ['o nariz', 'É pequeno, e em português o artigo serviria. E em espanhol?'],
          ['o sangue', 'Está na caixa certa. Confira o gênero da palavra do outro lado da ponte.'],
          ['a ponte', 'O artigo combina, mas a caixa é outra.'],
          ['o leite', 'Nem a caixa nem o artigo levam a ele.'],
        ],
      },
      {
        text: [
          'El bus salía a las nueve, y faltaba una maleta. Todos hablaban a la vez. Entonces se oyó una voz: «El señor Virgilio no la encuentra, la señora Edelmira tampoco, y la profesora ya está llorando. ¿La vio usted, señor Quintín, o le pregunto al chofer?».',
          source('Relato escrito para este livro.'),
        ],
        q: 'Com quem fala a voz que se ouviu?',
        right: [
          'com o senhor Quintín',
          'É o único “señor” sem artigo: dos outros se fala, com ele se conversa.',
        ],
        wrong: [
          ['com o senhor Virgilio', '“El señor Virgilio” é assunto da conversa.'],
          ['com a senhora Edelmira', 'Ela procurou a mala, e alguém conta isso a outra pessoa.'],
          ['com a professora', 'Se a voz falasse com ela, diria “profesora”, sem o “la”.'],
          ['com o motorista', 'A ele ainda vão perguntar, talvez.'],
        ],
      },
    ],
  },
});
