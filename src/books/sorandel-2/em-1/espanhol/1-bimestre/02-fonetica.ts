/*
 * Holds the second Spanish lesson, on the alphabet, spelling aloud and written stress, as one
 * topic object. A small helper turns short rows into cards for the 27 letters, and the reading
 * shows them in a picker between the rule on sounds and the rule on stress. The activities and the
 * quiz then use both rules, so the wording of a rule, its examples and the later explanations have
 * to agree. Some facts are written in several places, among them the number of letters and what
 * the voice spells in the listening game.
 */
import {
  callout,
  choice,
  figure,
  heading,
  list,
  picker,
  reveal,
  source,
  table,
  topic,
} from '#book/write.ts';
import { aula2 } from './lessons.ts';
import { games, typed } from './pieces.ts';

/**
 * Makes one card from a row. `words` is cut at a comma followed by one space, and each piece gets
 * its own brackets, so a missing space would leave two words in one pair. With “vaca, vecino, uva”
 * and the remark “soa como o b”, the text becomes “[[vaca]], [[vecino]], [[uva]] (soa como o b)”.
 * Without a remark, `remark && …` gives the empty string and no parentheses appear. The hint
 * follows “Dica: ” in the label, which is why the hints below start in lower case.
 */
const letter = (sign: string, name: string, hint: string, words: string, remark = '') => ({
  emoji: sign,
  title: name,
  heading: `${sign} · “${name}”`,
  label: `Dica: ${hint}`,
  text: `${words
    .split(', ')
    .map((word) => `[[${word}]]`)
    .join(', ')}${remark && ` (${remark})`}`,
});

/**
 * The cards stand in the order of the Spanish alphabet, with Ñ between N and O, and there are 27
 * of them. “Ch” and “ll” have no card, because the reading says that they no longer count as
 * letters. The picker's title and the reading both state the number by hand, so neither follows a
 * change in this list. The examples have to bear out the hint beside them: “pero, perro, rosa”
 * shows the single r between vowels, the double one and the one that opens a word.
 */
const letters = [
  letter('A', 'a', 'sempre aberta, mesmo antes de m e n.', 'agua, cama, mañana'),
  letter(
    'B',
    'be',
    'entre vogais fica tão macia que os lábios quase não se tocam.',
    'barco, nube, abierto',
  ),
  letter(
    'C',
    'ce',
    'som de k antes de a, o, u. Antes de e, i, faz o mesmo que o z.',
    'cocina, cena, doce',
  ),
  letter('D', 'de', 'a língua toca os dentes. “Di” nunca vira “dji”.', 'día, dedo, verdad'),
  letter('E', 'e', 'no fim da palavra continua sendo e, não vira i.', 'leche, enero, tarde'),
  letter('F', 'efe', 'igual à nossa.', 'fecha, café, familia'),
  letter('G', 'ge', 'como em “gato”. Antes de e, i, soa como o jota.', 'gato, amigo, gemelos'),
  letter(
    'H',
    'hache',
    'não faça nada. É isso.',
    'hola, hermana, zanahoria',
    'nas três, um silêncio',
  ),
  letter('I', 'i', 'igual à nossa.', 'isla, vivir, lindo'),
  letter('J', 'jota', 'um sopro forte na garganta, perto do r de “rato”.', 'jugo, jueves, viaje'),
  letter('K', 'ka', 'só aparece em palavras que vieram de fora.', 'kilo, kiwi'),
  letter('L', 'ele', 'no fim da sílaba a língua sobe. “Sol” não é “sou”.', 'lengua, luna, sol'),
  letter(
    'M',
    'eme',
    'feche os lábios e não deixe a vogal vizinha sair pelo nariz.',
    'mesa, tiempo, amigo',
  ),
  letter('N', 'ene', 'também no fim a língua toca atrás dos dentes.', 'noche, nariz, jardín'),
  letter('Ñ', 'eñe', 'é o nosso nh.', 'baño, araña, español'),
  letter('O', 'o', 'no fim da palavra continua sendo o, não vira u.', 'ojo, ocho, libro'),
  letter('P', 'pe', 'igual à nossa.', 'pelo, papel, pueblo'),
  letter('Q', 'cu', 'anda com um u que não se ouve: que, qui.', 'queso, quince, aquí'),
  letter(
    'R',
    'erre',
    'entre vogais, um toque só. Dobrado ou no começo da palavra, vibra.',
    'pero, perro, rosa',
  ),
  letter('S', 'ese', 'como em “sapo”. Nunca como o z de “zebra”.', 'sonido, casa, lunes'),
  letter('T', 'te', 'a língua toca os dentes. “Ti” nunca vira “tchi”.', 'tío, tilde, martes'),
  letter(
    'U',
    'u',
    'some em que, qui, gue, gui. Com dois pontos em cima, volta.',
    'luz, guitarra, pingüino',
  ),
  letter(
    'V',
    'uve',
    'em muitos países se chama “ve corta” ou “ve chica”.',
    'vaca, vecino, uva',
    'soa como o b',
  ),
  letter(
    'W',
    'uve doble',
    'também se diz “doble ve”, e só há em palavras de fora.',
    'web, kiwi, sándwich',
  ),
  letter(
    'X',
    'equis',
    'como em “táxi”. Em nomes mexicanos, às vezes soa como o jota.',
    'taxi, examen, México',
  ),
  letter(
    'Y',
    'ye',
    'muita gente a chama de “i griega”. No fim da palavra, soa i.',
    'yo, ayer, hoy',
  ),
  letter(
    'Z',
    'zeta',
    'soa como o s na América; em boa parte da Espanha, com a língua entre os dentes.',
    'zapato, azul, voz',
  ),
];

/**
 * In the listening game `answer` is an index into `options` as written, and the right word stands
 * first in each item, so the order here matters although the options are shuffled for the reader.
 * The reveal after it repeats each `spoken` text for those without sound; change both together.
 * The stress rule asks first for a tilde, then for the last letter. The quiz depends on it:
 * “alfiler” has no tilde and ends in r, so its last syllable is strong; “imagen” ends in n, so the
 * one before it is; “azúcar” shows its own.
 */
export default topic({
  id: 'aula2',
  title: 'Abecedario y Fonética',
  skills: ['LGG401'],
  reading: [
    'A linha chia como peixe na frigideira. Do outro lado, no sul do Chile, uma mulher quer reservar um quarto. Elmer escreve no livro: “Raiem Iancupiu”. Tarcila lê por cima do ombro dele e pega o telefone.',
    callout(
      'Por teléfono',
      '—Perdón, señora. ¿Cómo se escribe su apellido?',
      '—Con [[eñe|O nome da letra ñ.]]: eñe, a, ene, ce, u, pe, i, ele.',
      '—Ñancupil. ¿Y su nombre? ¿Con i latina o con i griega?',
      '—Con i griega: erre, a, i griega, e con [[tilde|acento]], ene. Rayén.',
      '—Gracias. ¿Y [[Temuco|Cidade do sul do Chile.]] se escribe como suena?',
      '—Temuco, sí. Es la única palabra que no me da trabajo.',
    ),
    'O que Tarcila fez se chama **deletrear**, ou soletrar. Quem fala espanhol faz isso o tempo todo, e há um motivo.',
    heading('Uma rua de mão única'),
    '**Da letra ao som**, quase não há dúvida. Pense no nosso x: *xícara, exame, táxi, próximo*, quatro sons. Em espanhol, quem vê a palavra escrita já sabe dizê-la.',
    '**Do som à letra**, a rua tem buracos. O ouvido não distingue estes pares, e por isso se pergunta:',
    table(
      ['Soam igual', 'Então se pergunta'],
      ['**b** e **v**: *barco, vaca*', '[[¿Con be o con uve?|Com b ou com v?]]'],
      ['**h** e nada: *hola, ola*', '[[¿Con hache o sin hache?|Com h ou sem h?]]'],
      ['**g** e **j**, antes de e, i: *gente, jefe*', '[[¿Con ge o con jota?|Com g ou com j?]]'],
      [
        '**ll** e **y**, para muita gente: *calle, ayer*',
        '[[¿Con elle o con ye?|Com ll ou com y?]]',
      ],
      ['**s** e **z**, na América: *casa, caza*', '[[¿Con ese o con zeta?|Com s ou com z?]]'],
    ),
    'As letras são femininas: *la hache, la eme*. E são vinte e sete. O *ch* e o *ll* já foram contados como letras; hoje são duas letras que trabalham juntas. O **ñ** continua na fila. O sinal que ele usa não é acento: sem ele, a letra é outra, e a palavra também. *Caña* é cana; *cana*, um fio de cabelo branco.',
    picker('letras', {
      title: '🔤 As 27 letras',
      instruction: 'Toque em uma letra para ver a dica. Depois toque nos exemplos para ouvi-los.',
      firstOpen: false,
      items: letters,
    }),
    heading('O acento que mostra o caminho'),
    'Rayén chegou na sexta e leu em voz alta o cardápio inteiro, sem tropeçar. Metade das palavras ela nunca tinha visto. O truque está na última letra:',
    figure('02-tilde.svg', {
      alt: 'Quatro palavras divididas em sílabas, com a sílaba forte mais alta. Sem acento: casa, forte na penúltima, e papel, forte na última. Com acento: café, forte na última, e árbol, forte na penúltima.',
      caption: 'A sílaba mais alta é a que se diz com mais força.',
    }),
    'Termina em vogal, *n* ou *s*? A força cai na penúltima sílaba: *casa, joven, lunes*. Termina em outra letra? Cai na última: *papel, vivir*. Quando a palavra desobedece, a **tilde** avisa onde: *café, jardín, árbol, lápiz*.',
    callout(
      'Libro de huéspedes, página 2',
      'Mi [[lengua|língua]] es el español. La de mi abuela es el [[mapudungún|A língua do povo mapuche.]], y en ella *rayen* quiere decir flor. En la escuela escribían mi apellido con ene. Un [[sonido|som]] distinto, una letra distinta, ¡y ya era otra familia! Por eso aprendí a deletrear antes que a leer. Mi [[apodo|apelido]] es Ray: tres letras, ningún problema. Digo las consonantes despacio, cada [[vocal|vogal]] bien abierta, y si hace falta, hasta la [[coma|vírgula]]. Elmer ya escribe mi nombre sin mirar. El [[baño|banheiro. Também pode ser o banho.]] está limpio y el perro es muy educado, pero [[ronca|ronca]].',
    ),
    source('Diálogo e página escritos para este livro.'),
    'Leia a última frase outra vez: *perro*, com a língua vibrando, é o cachorro; *pero*, com um toque só, é o mas. Treine: [[El perro de Rita corre, pero Rita corre más.|O cachorro de Rita corre, mas Rita corre mais.]]',
  ],
  activities: [
    ...games(aula2),
    typed(
      'aula2',
      [
        '—¿Cómo se ___ su apellido? —Con eñe. (escribir)',
        'escribe',
        'É a pergunta que pede que alguém soletre.',
      ],
      [
        'En “zanahoria” hay una letra que nadie oye: la ___.',
        'hache',
        'É a única letra espanhola que sozinha não tem som nenhum.',
        { also: ['h'] },
      ],
      [
        'Rayén es su nombre, Ñancupil es su ___ y Ray es su apodo.',
        'apellido',
        'Nome, sobrenome, apelido: nesta ordem.',
      ],
      ['El gato maúlla y el ___ ladra.', 'perro', 'Com um erre só, seria “mas”.'],
      [
        'Un joven, dos ___.',
        'jóvenes',
        'O plural ganhou uma sílaba. Sem a tilde, a força cairia no “ve”.',
      ],
    ),
    choice('aula2', {
      title: '👂 Soletraram. O que foi?',
      instruction: 'Toque no som, ouça as letras e escolha a palavra.',
      voiceLang: 'es-ES',
      shuffle: 'options',
      items: [
        {
          text: 'O nome de uma hóspede que chega amanhã.',
          spoken: 'equis, i, eme, e, ene, a',
          options: ['Ximena', 'Jimena', 'Gimena'],
          answer: 0,
          why: 'As três formas existem e soam igual. Só soletrando se sabe.',
        },
        {
          text: 'O adjetivo que Genaro pôs ao lado do peixe.',
          spoken: 'ce, a, erre, o',
          options: ['caro', 'carro', 'claro'],
          answer: 0,
          why: 'Um erre só: o peixe subiu de preço.',
        },
        {
          text: 'O que Jovana disse que viu no mar.',
          spoken: 'o, ele, a',
          options: ['ola', 'hola', 'ala'],
          answer: 0,
          why: 'Sem hache, é onda. Com ela, seria um cumprimento.',
        },
        {
          text: 'O sobrenome da professora de Tarcila.',
          spoken: 'pe, e, eñe, a',
          options: ['Peña', 'Pena', 'Peina'],
          answer: 0,
          why: 'Peña é também um rochedo.',
        },
      ],
    }),
    reveal('aula2', {
      title: '🔇 Sem som? Leia as letras',
      items: [
        {
          title: 'O que a voz diz em cada rodada',
          text: [
            list(
              'A hóspede: equis, i, eme, e, ene, a.',
              'O peixe: ce, a, erre, o.',
              'O mar: o, ele, a.',
              'A professora: pe, e, eñe, a.',
            ),
          ],
        },
      ],
    }),
  ],
  questions: [
    {
      ask: 'Uma hóspede inventada tem um sobrenome com pelo menos duas letras que o ouvido não decide. Escreva em espanhol o telefonema em que Elmer o anota, em oito falas.',
      hint: 'Com “Vallejo”, as dúvidas seriam três: “¿Con be o con uve?”, “¿Con elle o con ye?”, “¿Con ge o con jota?”. Deixe Elmer errar uma vez, e a hóspede corrigir sem perder a paciência.',
    },
    {
      ask: 'Um chileno está aprendendo português e pergunta como se lê o x. Que resposta honesta você lhe dá? Faça para ele uma tabela com exemplos e um conselho.',
      hint: 'Com o s, a tabela teria duas linhas: “sapo”, no começo da palavra, e “casa”, entre vogais. O conselho diria onde olhar primeiro. Se o x não tiver conselho que sirva sempre, diga isso também.',
    },
    {
      ask: 'Leia em voz alta estas palavras, que talvez você nunca tenha visto: tenedor, luciérnaga, ciudad, relámpago, cuchara. Em cada uma, anote a sílaba forte e a pista que a entregou.',
      hint: 'Em “alfombra”, a última letra é vogal e não há tilde: a força cai em “fom”. Em “murciélago”, nem é preciso olhar o fim. Faça as duas perguntas nesta ordem: há tilde? Que letra termina a palavra?',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          'El empleado escribió «Hilda Yáñez» sin ninguna ayuda, con su hache y su eñe. Luego me preguntó de qué ciudad venía. Se lo dije dos veces, despacio. Levantó el lápiz. «¿Empieza como *vaca* o como *barco*?», preguntó. Nací en Valdivia. No es fácil.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Que dúvida fez o funcionário levantar o lápis?',
        right: [
          'b ou v',
          '“Vaca” e “barco” começam com o mesmo som. No papel, é preciso escolher.',
        ],
        wrong: [
          ['h ou nada', 'O h de Hilda ele já tinha posto, sem perguntar.'],
          ['n ou ñ', 'Essas duas o ouvido separa bem, e o sobrenome saiu certo.'],
          [
            'll ou y',
            'A dúvida poderia surgir em Yáñez. Mas a pergunta veio depois, com outra palavra.',
          ],
          ['i ou y', 'Os exemplos que ele deu não têm nenhuma das duas.'],
        ],
      },
      {
        q: 'Mesmo sem ter ouvido estas palavras, você já sabe qual delas tem a última sílaba forte. É',
        right: ['alfiler', 'Termina em r e não tem tilde. Quer dizer alfinete.'],
        wrong: [
          ['tinaja', 'Termina em vogal. Volte à regra da última letra.'],
          ['cántaro', 'A tilde já avisa onde está a força, e não é no fim.'],
          ['imagen', 'O n final engana: ele fica no mesmo grupo das vogais.'],
          ['azúcar', 'Termina em r, mas tem tilde. E a tilde aponta outra sílaba.'],
        ],
      },
      {
        text: [
          'Señores de la imprenta: pedí un letrero para mi taller de pesca, «Se arreglan cañas». Lo dicté por teléfono. La dirección está perfecta, con su hache y sus dos erres. Pero desde el lunes entran señoras a preguntar por el color del pelo. Ninguna trae un [[anzuelo|anzol]].',
          'Ubaldo',
          source('Carta escrita para este livro.'),
        ],
        q: 'O que a gráfica fez com o letreiro?',
        right: [
          'trocou uma letra por outra',
          'Saiu “canas”, cabelos brancos. O ñ não é um n enfeitado: é outra letra.',
        ],
        wrong: [
          ['esqueceu um acento', '“Cañas” não tem acento. O sinal que ela usa faz parte da letra.'],
          ['pôs uma letra a mais', 'Conte as letras do que ele pediu e do que as senhoras leram.'],
          ['comeu uma letra dobrada', 'Os dois erres estavam na dirección, e ali tudo saiu bem.'],
          ['pôs uma letra muda', 'A hache é do endereço, e estava certa.'],
        ],
      },
      {
        text: [
          'Genaro lee la lista del mercado: «Arroz, zapallo, jícama». Nadie en la cocina conoce esa última palabra. «Será *jicama*, como *mañana*», dice Elmer, y pone la fuerza en *ca*. «En Brasil no existe». Genaro no discute. Tampoco la oyó nunca. Mira el papel, pone el dedo sobre la i y la dice bien a la primera.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que permitiu a Genaro dizer a palavra certa?',
        right: ['o acento escrito', 'O dedo dele está em cima da tilde: é ali que a voz sobe.'],
        wrong: [
          ['a última letra', 'Foi por ela que Elmer se guiou. Faltou olhar antes outra coisa.'],
          ['a lembrança do som', 'O texto diz que ele também nunca a tinha ouvido.'],
          ['a palavra em português', 'Elmer procurou essa ajuda, e não havia.'],
          ['o sentido da lista', 'Ele diz que é algo de comer. Não diz qual sílaba é forte.'],
        ],
      },
      {
        text: [
          '—Falta una palabra en el letrero: «Prohibida la...».',
          '—Apunte: ce, a, ese, a.',
          '—¿Casa? ¿Quién prohíbe una casa?',
          '—Perdón. En mi país suenan igual. Cambie la ese por la última letra del abecedario.',
          '—¡Ah, claro! El letrero es para el bosque.',
          source('Telefonema escrito para este livro.'),
        ],
        q: 'Que palavra entra no letreiro?',
        right: ['caza', 'A zeta fecha o abecedário. “Caza” é caça.'],
        wrong: [
          ['casa', 'Foi o que se anotou primeiro, e um dos dois estranhou.'],
          ['cama', 'A eme não é citada. Qual é a letra que fecha o abecedário?'],
          ['capa', 'Só uma letra muda, e não é por pe.'],
          ['cara', 'Trocar a ese pela erre daria isso. O pedido foi outro.'],
        ],
      },
    ],
  },
});
