/*
 * Assembles the lesson on the present tense of Spanish -ar verbs and exports what `topic` returns
 * for it. The reading starts from a dialogue, derives the person from the verb ending, and uses
 * that to explain when a pronoun is still useful, before turning to time words, misleading verbs
 * and the personal *a*. Practice follows the same path: `games` turns `aula7` into the opening
 * activities, `typed` asks for single forms, and `order` has the reader rebuild a story. The quiz
 * moves from forms to inference, so its feedback relies on details in the short texts and must
 * change together with them.
 */
import { callout, heading, list, order, source, table, topic } from '#book/write.ts';
import { aula7 } from './lessons.ts';
import { games, typed } from './pieces.ts';

export default topic({
  id: 'aula7',
  title: 'Verbos -AR',
  skills: ['LGG301'],
  reading: [
    'Onze da noite. A parede do quarto 7 está cantando. Doña Asunta bate à porta; do lado de dentro, alguém toca harpa. Em espanhol, os dois fazem a mesma coisa: *tocan*.',
    callout(
      'En el pasillo',
      '—¿Quién toca a esta hora?',
      '—Toco yo, doña Asunta. Perdone. Mañana canto en la plaza y [[ensayo|ensaio]] un poco.',
      '—Usted toca muy bien, Evelio. Pero el señor del ocho trabaja mañana temprano.',
      '—Entonces guardo el [[arpa|Harpa. É feminina e leva “el”, como “agua”.]].',
      '—No guarde nada. Él ya no duerme, y yo tampoco. Si abre la puerta, escuchamos los tres.',
    ),
    heading('O dono está no fim'),
    'Leia de novo só os verbos: *canto, trabaja, escuchamos*. O final de cada um já conta quem faz.',
    table(
      ['Final', 'Quem', 'Por exemplo'],
      ['**-o**', 'yo', '[[Bailo mal.|Danço mal.]]'],
      ['**-as**', 'tú', '[[¿Bailas?|Você dança?]]'],
      ['**-a**', 'él, ella, usted', '[[Baila sola.|Ela dança sozinha.]]'],
      ['**-\u2060amos**', 'nosotros', '[[Bailamos juntos.|Dançamos juntos.]]'],
      ['**-an**', 'ellos, ellas, ustedes', '[[Bailan toda la noche.|Dançam a noite toda.]]'],
    ),
    'O último é traiçoeiro para a nossa mão, que quer escrever *bailam*. Em espanhol a palavra termina em *n*, com a língua atrás dos dentes. A Espanha tem mais um final, *-áis*, para *vosotros*.',
    heading('Então para que serve o pronome?'),
    'Como o verbo já diz quem é, o **pronome** fica livre para outros serviços:',
    list(
      '**Opor** duas pessoas: [[Yo canto y ella toca.|Eu canto, e ela toca.]]',
      '**Responder** a quem pergunta “quem?”: [[Toco yo.|Quem toca sou eu.]]',
      '**Separar** o que o final confunde: *canta* pode ser ele ou ela. [[Canta él.|Quem canta é ele.]]',
      '**Respeitar**: [[¿Baila usted?|O senhor dança?]]',
    ),
    'Quem põe *yo* em todas as frases parece estar sempre discutindo com alguém.',
    heading('Um presente, três relógios'),
    '*Todas las noches ensayo*: é um costume. *Ahora ensayo*: é já. E *mañana ensayo en la plaza*? É amanhã, e o verbo nem se mexeu. No **presente**, a hora está nas outras palavras.',
    heading('Verbos que prometem outra coisa'),
    table(
      ['O verbo', 'O que faz'],
      [
        '**sacar**',
        'tira uma foto, uma nota, um coelho do chapéu: [[Saco fotos del río.|Tiro fotos do rio.]]',
      ],
      ['**tirar**', 'joga, e joga fora: [[Tiro el papel a la basura.|Jogo o papel no lixo.]]'],
      ['**tocar**', 'um instrumento, ou a porta: [[Toco el arpa.|Toco harpa.]]'],
      ['**jugar**', 'um jogo: [[Juego al ajedrez.|Jogo xadrez.]]'],
      [
        '**empezar**',
        'começa, e ganha um *i* onde a força cai no *e*: *empiezo, empieza*, mas *empezamos*',
      ],
    ),
    'Mais uma surpresa: para procurar ou esperar **alguém**, é preciso um *a*. [[Busco a mi tía.|Procuro minha tia.]] Para uma coisa, não: [[Busco mis llaves.|Procuro minhas chaves.]]',
    callout(
      'Libro de huéspedes, página 7',
      'Vengo de los [[llanos|planícies]] de Venezuela. Allí el joropo se toca con arpa, [[cuatro|Um violão pequeno, de quatro cordas.]] y maracas. Mis primos llegan a las fiestas en moto; yo [[llego|chego]] tarde, porque el arpa no cabe.',
      'Anoche [[olvidé|esqueci]] la hora. Nadie gritó. Toqué una canción, y una mano [[contestó|respondeu]] en la pared, con buen ritmo. El señor del ocho toca las maracas. Hoy [[empezamos|começamos]] a las siete, los dos, en la plaza. Elmer nos sacó una foto, la [[miró|olhou]] y la [[borró|apagou]]: había salido su dedo.',
      'Evelio',
    ),
    source('Diálogo e página escritos para este livro.'),
  ],
  activities: [
    ...games(aula7),
    typed(
      'aula7',
      [
        'Mis primos ___ las maracas en la fiesta. (tocar)',
        'tocan',
        'São vários, e o fim é um “n”.',
      ],
      [
        'La película ___ a las ocho: ¡corre! (empezar)',
        'empieza',
        'A força cai no “e”, e por isso entra um “i”.',
      ],
      [
        'Zulma y yo ___ en el coro todos los jueves. (cantar)',
        'cantamos',
        'Zulma mais eu somos nós.',
      ],
      [
        'Yo nunca ___ fotos con los ojos cerrados. (sacar)',
        'saco',
        'Com “yo”, o verbo termina em “-o”.',
      ],
      ['¿Alguien vio ___ mi tía? La busco desde las cuatro.', 'a', 'Quem se procura é uma pessoa.'],
    ),
    order('aula7', {
      title: '🎶 Uma tarde na praça',
      instruction:
        'A história de Evelio se embaralhou. Toque nas frases na ordem em que as coisas acontecem.',
      form: 'numbers',
      items: [
        'Evelio llega a la plaza con el arpa dentro de una caja enorme.',
        'Busca un lugar con sombra y saca el arpa.',
        'Toca la primera canción para dos gatos y un niño.',
        'El niño llama a su abuela, y la abuela llama a todo el barrio.',
        'Ahora bailan treinta personas, y nadie mira la hora.',
        'Empieza a llover, y todos ayudan a guardar el arpa.',
      ],
      words: {
        right: '✅ {correct} de {total}. A praça pede outra.',
        wrong: '{correct} de {total} no lugar certo. Veja quem já chegou em cada frase.',
      },
    }),
  ],
  questions: [
    {
      ask: 'Apresente em espanhol, para uma rádio, um conjunto inventado de três músicos. São seis frases no presente, e o pronome só aparece onde presta um serviço. Diga qual.',
      hint: 'De uma oficina de barcos se diria: “Hortensia corta la madera y canta. Sus hijos pintan; ella nunca”. Sem o “ella”, a última frase ficaria pela metade. Que serviço ele presta ali?',
    },
    {
      ask: 'Em muitas conversas brasileiras se ouve “você canta, ele canta, a gente canta”. O final é um só. O que acontece com o pronome, e por quê? Compare com o espanhol.',
      hint: 'Em inglês, “I sing, you sing, we sing” têm o mesmo verbo. Apague o “I” e pergunte a alguém quem está cantando. Depois faça a mesma experiência com “canto”.',
    },
    {
      ask: 'Uma parede fina separa um trompetista que ensaia à noite e uma padeira que acorda às três. Escreva em espanhol o acordo dos dois, com cinco frases no presente.',
      hint: 'Entre um gato e um pescador, o acordo diria: “El pescador deja una sardina en la puerta. El gato no entra en la cocina”. O presente, aí, não conta: promete. O que cada um ganha, e o que entrega?',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          'Tadea: el sábado Zulma toca el arpa y sus primos bailan. Ya sé que tú cantas mejor que nadie. Pero viajas el domingo muy temprano, y necesitas descansar esa voz. Así que canto en tu lugar. Llega a las seis, aplaude y no digas nada.',
          'Hortensia',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Quem vai cantar no sábado?',
        right: ['Hortensia', '“Canto en tu lugar”: o final “-o” é de quem assina a mensagem.'],
        wrong: [
          ['Tadea', 'É a melhor cantora. Mas o que ela vai fazer no sábado?'],
          ['Hortensia e Tadea', 'Para as duas juntas, o verbo terminaria em “-amos”.'],
          ['Zulma', 'Ela estará ocupada com outro instrumento.'],
          ['os primos de Zulma', 'Deles se diz “bailan”.'],
        ],
      },
      {
        text: [
          '—Don Virgilio, ¿cómo está usted? ¿Durmió bien?',
          '—Muy bien. La mesa está puesta, el café está caliente... ¿Quién trabaja aquí tan temprano?',
          '—Nosotros. Zulma prepara el pan y yo barro.',
          '—¿Y por qué no me llaman para ayudar?',
          '—Porque usted ronca tan bien que trabajamos con música.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Nesse diálogo, o pronome “nosotros” serve para',
        right: [
          'responder à pergunta “quem?”',
          'Sozinho, sem verbo nenhum, ele entrega os donos do trabalho.',
        ],
        wrong: [
          [
            'opor o que fazem duas pessoas',
            'Isso acontece na mesma fala, um pouco depois, com outro pronome.',
          ],
          [
            'tratar alguém com respeito',
            'Há um pronome assim na conversa, duas vezes. Não é este.',
          ],
          ['separar o que faz ele do que faz ela', 'Essa dúvida nasce com verbos em “-a”.'],
          ['incluir no grupo quem está ouvindo', 'Quem ouve é don Virgilio. Ele ajudou?'],
        ],
      },
      {
        text: [
          'Hola, hermana: los domingos cocino para toda la casa, y los martes estudio guitarra. Mañana viajo a La Paz, por fin. Te escribo rápido porque tengo a un señor en la silla, con media barba cortada, y otros dos esperan. Uno ya ronca. El lunes descanso y te llamo. Un abrazo,',
          'Quintín',
          source('Carta escrita para este livro.'),
        ],
        q: 'O que Quintín está fazendo no momento em que escreve?',
        right: [
          'trabalhando',
          'Quase todos os verbos estão no presente, mas só o senhor da meia barba está ali agora.',
        ],
        wrong: [
          ['cozinhando', 'É o que ele faz aos domingos.'],
          ['estudando', 'O violão tem dia certo na semana.'],
          ['viajando', 'O verbo está no presente, e a palavra ao lado o leva para outro dia.'],
          ['descansando', 'Alguém ali ronca. É ele?'],
        ],
      },
      {
        q: 'Complete: “La banda es puntual, pero los instrumentos viajan en otro bus. Si no ___ antes de las ocho, cantamos sin música”.',
        right: ['llegan', 'Os instrumentos é que podem atrasar, e eles são vários.'],
        wrong: [
          ['llega', 'Serviria para a banda, que é pontual. Quem preocupa?'],
          ['llegamos', '“Cantamos” é conosco. Mas é de nós que a música depende?'],
          ['llego', 'Ninguém fala só de si nessa frase.'],
          ['llegas', 'Não há nenhum “tú” na conversa.'],
        ],
      },
      {
        text: [
          'Edelmira saca del armario cartas, ropa y zapatos. Mira debajo de la cama. Tira una caja a la basura, se arrepiente y la abre otra vez. Después llama a su hermana: «Las fotos de la boda, ¿las tienes tú?». La hermana contesta que nunca olvida ese día. Y que no, que ella no borró nada.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que Edelmira quer fazer com as fotos do casamento?',
        right: ['achar', 'Ela esvazia o armário, olha embaixo da cama e pergunta à irmã.'],
        wrong: [
          ['tirar', '“Saca” é tirar, mas aqui o que sai do armário são cartas e roupas.'],
          ['jogar fora', 'Uma caixa quase foi para o lixo. As fotos estavam nela?'],
          ['apagar', '“Borró” aparece no fim, e com um “não” antes.'],
          ['esquecer', 'Quem fala em esquecer é a irmã, e fala do dia.'],
        ],
      },
    ],
  },
});
