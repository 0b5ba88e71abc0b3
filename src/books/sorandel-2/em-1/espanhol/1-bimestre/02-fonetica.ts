import {
  accordion,
  callout,
  choice,
  figure,
  heading,
  picker,
  source,
  table,
  topic,
} from '#book/write.ts';
import { aula2 } from './lessons.ts';
import { games, typed } from './pieces.ts';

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

const letters = [
  letter('A', 'a', 'sempre aberta, mesmo antes de m e n.', 'agua, cama, mañana'),
  letter('B', 'be', 'entre vogais fica tão macia que os lábios quase não se tocam.', 'barco, nube, abierto'),
  letter('C', 'ce', 'som de k antes de a, o, u. Antes de e, i, faz o mesmo que o z.', 'cocina, cena, doce'),
  letter('D', 'de', 'a língua toca os dentes. “Di” nunca vira “dji”.', 'día, dedo, miércoles de abril'),
  letter('E', 'e', 'no fim da palavra continua sendo e, não vira i.', 'leche, enero, tarde'),
  letter('F', 'efe', 'igual à nossa.', 'fecha, café, familia'),
  letter('G', 'ge', 'como em “gato”. Antes de e, i, soa como o jota.', 'gato, amigo, gemelos'),
  letter('H', 'hache', 'não faça nada. É isso.', 'hola, hermana, zanahoria', 'nas três, um silêncio'),
  letter('I', 'i', 'igual à nossa.', 'isla, vivir, lindo'),
  letter('J', 'jota', 'um sopro forte na garganta, perto do r de “rato”.', 'jugo, jueves, viaje'),
  letter('K', 'ka', 'só aparece em palavras que vieram de fora.', 'kilo, kiwi'),
  letter('L', 'ele', 'no fim da sílaba a língua sobe. “Sol” não é “sou”.', 'lengua, luna, sol'),
  letter('M', 'eme', 'feche os lábios e não deixe a vogal vizinha sair pelo nariz.', 'mesa, tiempo, amigo'),
  letter('N', 'ene', 'também no fim a língua toca atrás dos dentes.', 'noche, nariz, jardín'),
  letter('Ñ', 'eñe', 'é o nosso nh.', 'baño, araña, español'),
  letter('O', 'o', 'no fim da palavra continua sendo o, não vira u.', 'ojo, ocho, libro'),
  letter('P', 'pe', 'igual à nossa.', 'pelo, papel, pueblo'),
  letter('Q', 'cu', 'anda com um u que não se ouve: que, qui.', 'queso, quince, aquí'),
  letter('R', 'erre', 'entre vogais, um toque só. Dobrado ou no começo da palavra, vibra.', 'pero, perro, rosa'),
  letter('S', 'ese', 'como em “sapo”. Nunca como o z de “zebra”.', 'sonido, casa, martes'),
  letter('T', 'te', 'a língua toca os dentes. “Ti” nunca vira “tchi”.', 'tío, tilde, martes'),
  letter('U', 'u', 'some em que, qui, gue, gui. Com dois pontos em cima, volta.', 'luz, guitarra, pingüino'),
  letter('V', 'uve', 'em muitos países se chama “ve corta” ou “ve chica”.', 'vaca, vecino, uva', 'soa como o b'),
  letter('W', 'uve doble', 'também se diz “doble ve”, e só há em palavras de fora.', 'web, kiwi, sándwich'),
  letter('X', 'equis', 'como em “táxi”. Em nomes mexicanos, às vezes soa como o jota.', 'taxi, examen, México'),
  letter('Y', 'ye', 'muita gente a chama de “i griega”. No fim da palavra, soa i.', 'yo, ayer, hoy'),
  letter('Z', 'zeta', 'soa como o s na América; em boa parte da Espanha, com a língua entre os dentes.', 'zapato, azul, voz'),
];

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
      '—Temuco, sí. Es la única que no me da trabajo.',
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
      ['**ll** e **y**, para muita gente: *calle, ayer*', '[[¿Con elle o con ye?|Com ll ou com y?]]'],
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
      'Mi [[lengua|língua]] es el español. La de mi abuela es el [[mapudungún|A língua do povo mapuche.]], y en ella *rayen* quiere decir flor. En la escuela escribían mi apellido con ene. Un [[sonido|som]] distinto, una letra distinta, ¡y ya era otra familia! Por eso aprendí a deletrear antes que a leer. Digo las consonantes despacio, cada [[vocal|vogal]] bien abierta, y si hace falta, hasta la [[coma|vírgula]]. Elmer ya escribe mi nombre sin mirar. El [[baño|banheiro. Também pode ser o banho.]] está limpio y el perro es muy educado, pero [[ronca|ronca]].',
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
    accordion({
      '🔇 Sem som? Leia as letras': [
        'A hóspede: equis, i, eme, e, ene, a.',
        'O peixe: ce, a, erre, o.',
        'O mar: o, ele, a.',
        'A professora: pe, e, eñe, a.',
      ],
    }),
  ],
  questions: [],
});
