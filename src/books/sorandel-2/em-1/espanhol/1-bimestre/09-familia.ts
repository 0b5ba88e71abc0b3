/*
 * Builds one lesson about family words and possessives as a single data value: a reading in
 * Portuguese and Spanish, practice activities, open questions and a scored quiz. The reading shows
 * that "su" can have many owners, and the later parts lean on that rule, so a change to its table
 * or lists can leave an exercise without its explanation. Helpers from the shared writer module
 * shape the blocks, while the lesson's entry in lessons.ts feeds the generated games. The finished
 * topic is the default export, which book.ts wraps as its ninth section.
 */
import { callout, choice, figure, heading, list, source, table, topic } from '#book/write.ts';
import { aula9 } from './lessons.ts';
import { games, typed } from './pieces.ts';

/**
 * The id does more than name the topic: book.ts looks up phrasesIn by it while loading, so a
 * rename needs a matching key there. In the choice activity, answer is a zero-based index into
 * options: the notebook scene has 1, "de ella", so reordering options changes every key. Quiz
 * questions need no index, because right and wrong are separate pairs of answer and reply. Their
 * numbers depend on the wording: the chairs are 2 parents, 2 for daughter and boyfriend, 3 for
 * sister and twins, plus Tadea, making 8. Seven forgets Tadea; nine seats the priest, who never
 * sits.
 */
export default topic({
  id: 'aula9',
  title: 'Familia y Posesivos',
  skills: ['LGG201'],
  reading: [
    'A fotografia mais velha do Hospedaje fica no corredor. Nela há onze pessoas e um galo, todos muito sérios. Ernestina, que chegou ontem da Guatemala, quer saber quem é quem.',
    callout(
      'Delante de la foto',
      '—Esa señora es la madre de doña Asunta —explica Elmer—. Y ese señor es **su** hermano.',
      '—¿Mi hermano? Yo tengo uno solo, y vive en Quetzaltenango.',
      '—No, no: el hermano **de ella**.',
      '—¿De ella, la madre? ¿O de ella, la hija?',
      '—Es Baltasar, el hermano de mi abuela —dice Tarcila, que pasa con una escoba—. El gallo no es pariente de nadie.',
    ),
    'Elmer falou um espanhol sem defeito. Quem complicou a visita foi o **posesivo**: *su* tem donos demais.',
    heading('De quem, afinal?'),
    table(
      ['O dono de “su hermano”', 'Sem deixar dúvida'],
      ['ele, ou ela', '*el hermano de él, el hermano de ella*'],
      ['o senhor, ou a senhora', '*el hermano de usted*'],
      ['eles, ou elas', '*el hermano de ellos, de ellas*'],
      ['vocês', '*el hermano de ustedes*'],
    ),
    'Quase sempre o texto em volta resolve. Quando não resolve, diga o nome do dono, como Tarcila fez. E se é um entre vários, há [[un primo suyo|um primo dele, dela, do senhor]].',
    list(
      '*Su, mi, tu* só contam as coisas: [[su llave|a chave dele]], [[sus llaves|as chaves dele]]. Masculino ou feminino, para eles tanto faz.',
      '*Nuestro* faz o serviço completo: *nuestro abuelo, nuestra abuela, nuestros primos, nuestras primas*.',
      '*Tu* voz é a sua voz. *Tú*, com acento, é você.',
    ),
    heading('Ninguém nasce sogra'),
    figure('09-familia.svg', {
      alt: 'Árvore de família. No alto, doña Asunta. Abaixo dela, dois casais: hijo e nuera, hija e yerno. Do primeiro casal nasce uma nieta; do segundo, nietos gemelos.',
      caption: 'As palavras são de doña Asunta. Quais mudam se quem fala é Tarcila, a neta?',
    }),
    'Doña Asunta é mãe de Genaro, [[suegra|sogra]] de Jovana e avó de Tarcila, tudo antes do café. Em Riberalta moram a filha dela, Edelmira, o [[yerno|genro]], Virgilio, e dois [[nietos|netos]] [[gemelos|gêmeos]]. O nome do **parentesco** não está na pessoa. Está no caminho entre ela e quem fala.',
    heading('Plurais que juntam'),
    list(
      '**Mis padres**: o pai e a mãe. O padre da igreja é [[el cura|o padre]].',
      '**Mis hermanos**: irmãos, com ou sem irmãs no meio. **Mis hijos**: filhos e filhas.',
      '**Los novios**: os namorados. No dia do casamento, os noivos.',
    ),
    'Há quem tenha duas mães, quem cresça só com a avó, quem chame de *tío* um vizinho. A palavra *familia* não confere o número de pratos.',
    callout(
      'Libro de huéspedes, página 9',
      'Busqué a mi familia en esa pared y, claro, no estaba. Doña Asunta me dio un [[clavo|prego]] y un martillo. Ahora hay dos fotos en el pasillo. En la mía están mi abuela, su [[hermana|irmã]], mis primas gemelas y mi [[padrino|padrinho]], que vino a vender una silla y se quedó treinta años.',
      'Mis padres trabajaban lejos, en la costa. Mis hermanos y yo crecimos en la casa de la foto, con once platos distintos. Mi [[hija|filha]] pregunta por qué no sale nuestro perro. Porque empujó al fotógrafo. Miren bien: la casa está un poco [[torcida|torta]].',
      'Ernestina',
    ),
    source('Diálogo e página escritos para este livro.'),
  ],
  activities: [
    ...games(aula9),
    typed(
      'aula9',
      [
        'Zulma y yo somos hermanas, y ___ abuela vive con las dos.',
        'nuestra',
        'Quem fala está no grupo, e a avó é feminina.',
        { hint: 'A avó é das duas.' },
      ],
      [
        'Virgilio perdió las llaves del barco. Sin ___ llaves no puede trabajar.',
        'sus',
        'Um dono só, e várias chaves.',
        { also: ['las', 'esas'] },
      ],
      ['La hija de mi hijo es mi ___.', 'nieta', 'Duas gerações abaixo, e feminina.'],
      [
        'Y ___, Tarcila, ¿a qué hora llegas?',
        'tú',
        'É a pessoa, e não a dona de alguma coisa: leva acento.',
      ],
      [
        'El marido de mi hija es mi ___.',
        'yerno',
        'É o genro. Visto por ele, quem fala é sogra ou sogro.',
      ],
    ),
    choice('aula9', {
      title: '🔑 De quem é?',
      instruction: 'Em cada cena, descubra o dono pelo que está em volta da palavra “su”.',
      options: ['de él', 'de ella', 'de usted', 'de ustedes'],
      items: [
        {
          text: 'Elmer busca a Tarcila por toda la casa. Encontró su cuaderno en la recepción, abierto en la página de matemáticas.',
          hint: '¿De quién es el cuaderno?',
          answer: 1,
          why: 'Ninguém procura a casa inteira para devolver a si mesmo um caderno.',
        },
        {
          text: 'Señora Ernestina, perdone la molestia. Hay humo en la cocina. ¿Puede cerrar su ventana?',
          hint: '¿De quién es la ventana?',
          answer: 2,
          why: '“Perdone” e “puede” falam com a senhora. A janela acompanha.',
        },
        {
          text: 'Jovana prueba la sopa y pide más sal. Genaro contesta que la receta es de su madre. Doña Asunta, desde la puerta, levanta una ceja.',
          hint: '¿De quién es la madre?',
          answer: 0,
          why: 'A sobrancelha é de doña Asunta, e o filho dela é o cozinheiro.',
        },
        {
          text: 'Chicos, la vecina del balcón está muy seria. Dice que en su sopa hay una pelota. ¿Es su pelota?',
          hint: '¿De quién es la pelota?',
          answer: 3,
          why: 'A sopa é da vizinha; a bola, ao que parece, não. Em duas frases, o mesmo “su” trocou de dono.',
        },
      ],
    }),
  ],
  questions: [
    {
      ask: 'Invente uma fotografia com seis pessoas e um bicho. Escreva em espanhol a legenda que explica quem é quem, sem que nenhum “su” deixe dúvida.',
      hint: 'Para um time de pesca: “El del sombrero es Quintín. La señora alta es la madre de él; la otra, la de nadie: pasaba por ahí”. Dê a legenda a alguém e peça que desenhe a foto.',
    },
    {
      ask: 'Volte ao desenho da família e escolha uma pessoa que não seja doña Asunta. Refaça a árvore com as palavras que ela usaria, em espanhol. Quantas continuaram iguais?',
      hint: 'Num navio, o mesmo homem é “mi capitán” para um e “mi hermano” para outro. Comece por quem fala: escreva “yo”. Depois siga as linhas, uma de cada vez.',
    },
    {
      ask: '“Maria disse a João que seu irmão chegou.” Em português o problema também existe. Reescreva a frase de três maneiras, cada uma com um dono diferente para o irmão.',
      hint: 'De “O médico avisou o paciente de que sua filha ligou” daria para fazer: “A filha do médico ligou, e ele avisou o paciente”. Que palavra tomou o lugar de “sua”?',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          'Estimado Baltasar: ayer llovía, y Zulma salió de la fiesta con su novio. En la puerta, él tomó el primer paraguas que encontró. Hoy la madre de ella vino a verme, roja de vergüenza: «¡Era su paraguas, pobre hombre! ¿Y cómo volvió a casa?». Espero que ya esté usted seco. Mañana se lo llevo.',
          'Hortensia',
          source('Carta escrita para este livro.'),
        ],
        q: 'De quem é o guarda-chuva?',
        right: [
          'de Baltasar',
          'Ele voltou molhado da festa, e é a ele que Hortensia vai levar o guarda-chuva.',
        ],
        wrong: [
          ['de Zulma', 'Ela só saiu debaixo dele.'],
          ['do namorado de Zulma', 'Foi quem o pegou na porta. Era dele?'],
          ['da mãe de Zulma', 'Ela tem vergonha do que aconteceu. Quem perdeu alguma coisa?'],
          ['de Hortensia', 'Ela escreve e vai fazer uma entrega.'],
        ],
      },
      {
        text: [
          'Quintín se casó con Tadea hace veinte años, pero Hortensia todavía lo llama «el chico». Los domingos le guarda el mejor pedazo de pollo. Cuando nació la niña, Hortensia lloró más que los padres. «Tiene mi nariz», dijo. Quintín miró a su mujer, que tiene esa misma nariz, y no discutió.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que Hortensia é de Quintín?',
        right: ['sogra', 'O nariz passou de Hortensia a Tadea, e de Tadea à menina.'],
        wrong: [
          ['irmã', 'Ela o trata com carinho antigo. Mas com quem ela se parece?'],
          ['neta', 'Há uma menina na história, e é outra.'],
          ['tia', 'O frango de domingo lembra uma tia. O nariz leva a outro lado da família.'],
          ['madrinha', '“El chico” soa como madrinha. Siga o nariz.'],
        ],
      },
      {
        q: 'Zulma e Tadea deixaram este bilhete na porta ao lado: “Vecinos, perdón por el ruido. ___ gatos celebraron anoche el cumpleaños del perro”. Que palavra falta?',
        right: ['Nuestros', 'Duas assinam, e “gatos” é masculino e plural.'],
        wrong: [
          ['Nuestras', 'As donas são mulheres. E a palavra que vem depois?'],
          ['Sus', 'Assim os gatos seriam dos vizinhos, e quem pediria perdão?'],
          ['Mis', 'Quantas pessoas assinam o bilhete?'],
          ['Tus', 'Os vizinhos são vários, e não devem desculpas a ninguém.'],
        ],
      },
      {
        text: [
          'Hoy cocino para la familia: vienen mis padres, mi hija con su novio, y mi hermana con los gemelos. El cura pasa siempre a saludar, pero no se sienta. La última vez conté mal las sillas y comí de pie, como un caballo. Hoy no.',
          'Tadea',
          source('Página de diário escrita para este livro.'),
        ],
        q: 'De quantas cadeiras Tadea precisa?',
        right: [
          'oito',
          'Pai e mãe, filha e namorado, irmã e dois gêmeos. E Tadea, que desta vez quer se sentar.',
        ],
        wrong: [
          ['cinco', 'Releia “padres” e “gemelos”: cada palavra vale mais de uma pessoa.'],
          ['seis', 'Algum plural ficou pequeno na sua conta.'],
          ['sete', 'Foi assim que ela contou da última vez.'],
          ['nove', 'Alguém nessa conta só passa para cumprimentar.'],
        ],
      },
      {
        text: [
          '—Doña Edelmira, ¿no vio pasar un perro con crema en la nariz?',
          '—El mío duerme debajo de la silla. ¿Qué pasó?',
          '—Se comió el pastel de la panadera, enterito. Mi hermana lo busca por la plaza, y mamá ya fue a pagar.',
          '—El de Quintín hizo lo mismo en mayo. Entonces, ¿el de hoy es...?',
          '—Sí, señora. ___.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Que palavras completam a resposta?',
        right: ['El nuestro', 'A irmã procura, a mãe paga: o cachorro é da família de quem fala.'],
        wrong: [
          ['El de él', 'O cachorro de Quintín tem antecedentes. Mas quem está pagando desta vez?'],
          ['El de ella', 'Da padeira era o bolo.'],
          ['El de ellos', 'Quem seriam “eles”? Veja quem corre e quem paga.'],
          ['El de usted', 'Com quem fala essa pessoa, e onde está o cachorro dela?'],
        ],
      },
    ],
  },
});
