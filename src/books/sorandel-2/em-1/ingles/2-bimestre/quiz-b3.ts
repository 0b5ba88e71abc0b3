/*
 * Drills the -ing forms through five short invented texts, again as data without logic. The
 * difficulty moves from spotting a missing ending to telling apart the jobs that one ending does:
 * continuous verb, subject, word after a preposition, adjective. Every question depends on its
 * text, and the last one puts a `table` there in place of paragraphs, still followed by `source`.
 * Its options name the players by instrument, so they must match the first column. Double brackets
 * inside a text pair a hard English word with its Portuguese, and the bold markers belong to the
 * content.
 */
import { source, table, type Quiz } from '#book/write.ts';

/**
 * “Otis is try” has to stay as it is, in the second sentence: the question asks what is missing
 * there. In the price list the other actions cost 0, 1, 2 and 4 dollars, 7 in all. Dancing costs
 * more than that sum, yet has no figure, so whoever looks for the highest number stops at 4. The
 * house rules must be read backwards: shoes off, wash, pay, choose a table, ask the cat. In the
 * show, only “Squeakin’” describes a noun. Two titles have a form of “is” before the -in’ word,
 * and two use gerunds.
 */
export const quiz: Quiz = {
  id: 'qz_b3',
  label: 'Present continuous e gerúndio',
  questions: [
    {
      text: [
        'Dear neighbors, we are not having a party. Otis is try to get a sandwich out of the tuba. Nobody is dancing, and the trumpet is only helping. Can somebody bring a long [[spoon|colher]]? Cedric',
        source('Bilhete inventado para este livro.'),
      ],
      q: 'Cedric escreveu correndo. O que falta à segunda frase para ela ficar no Present Continuous?',
      right: ['O final -ing', 'Seria “Otis is trying”. O resto da frase já estava no lugar.'],
      wrong: [
        ['O sujeito', 'É Otis, logo na primeira palavra.'],
        [
          'O verbo to be',
          'Sem ele a frase também cairia. Mas o “is” está lá, esperando companhia.',
        ],
        ['A negação', 'O bilhete nega uma festa. Já o sanduíche, Otis tenta mesmo tirar.'],
        ['A preposição', 'Há até duas juntas, “out of”, e o sanduíche continua lá dentro.'],
      ],
    },
    {
      text: [
        'Your fish was as long as a car, and then it got away? Sit down and tell us. The coffee is hot, and nobody here has a [[ruler|régua]]. Other shops ask for a photo. At Shelby’s Fishing Shop, with or without a photo, **we are ______ you**.',
        source('Anúncio inventado para este livro.'),
      ],
      q: 'O slogan entorta de propósito um verbo de estado. Qual deles completa a promessa da loja?',
      right: [
        'believing (acreditando em)',
        'Acreditar. Quem pede foto ou régua duvida, e Shelby promete o contrário.',
      ],
      wrong: [
        [
          'loving (adorando)',
          'O café quente é carinhoso. A foto, porém, serviria de prova, e não de afeto.',
        ],
        [
          'knowing (conhecendo)',
          'Conhecer o freguês ajudaria. A loja recebe qualquer um que traga uma história.',
        ],
        [
          'needing (precisando de)',
          'Toda loja precisa de fregueses. Para isso, ter ou não ter foto não importa.',
        ],
        [
          'wanting (querendo)',
          'Ela quer companhia para o café, mas a frase responde a quem pede a foto.',
        ],
      ],
    },
    {
      text: [
        '**ROSETTA’S SATURDAY BAND: PRICES**',
        'Sitting down is free. Singing along is one dollar, and taking photos is two. Leaving before the end is four, because it hurts us. Dancing costs more than all of that together, but it comes with a teacher and dry socks.',
        source('Cartaz inventado para este livro.'),
      ],
      q: 'Em cada preço, o sujeito é uma ação com -ing. Qual delas sai mais cara?',
      right: [
        'Dançar',
        'Custa mais do que a soma das outras. “Dancing”, sujeito da frase, é o nosso infinitivo.',
      ],
      wrong: [
        ['Cantar junto', 'Um dólar, e dá para cantar baixinho.'],
        ['Sentar-se', 'É de graça. O “free” está logo depois.'],
        ['Fotografar', 'São dois dólares, o dobro de cantar.'],
        [
          'Sair antes do fim',
          'Quatro é o maior número escrito. O preço mais alto está por extenso, numa comparação.',
        ],
      ],
    },
    {
      text: [
        '**HOUSE RULES**',
        'Choose a table after paying. Please don’t pay without washing your hands: last week the money was [[sticky|grudento]]. And the floor around the [[sink|pia]] is new, so take off your shoes before washing. After choosing a table, ask the cat. It is her chair.',
        source('Aviso inventado para este livro.'),
      ],
      q: 'As preposições com -ing põem as regras em ordem. O que o freguês faz primeiro?',
      right: [
        'Tira os sapatos',
        '“Before washing”: antes de lavar as mãos. E sem lavar as mãos não se paga.',
      ],
      wrong: [
        ['Escolhe a mesa', 'É a primeira regra do papel, mas manda escolher “after paying”.'],
        ['Lava as mãos', 'Vem antes do dinheiro. Só que o piso em volta da pia é novo.'],
        ['Paga a conta', '“Without washing” avisa: sem lavar as mãos, não.'],
        ['Fala com a gata', 'Isso é no fim, “after choosing”. A cadeira é dela.'],
      ],
    },
    {
      text: [
        table(
          ['Who sings', 'Song'],
          ['The tuba player', 'My Squeakin’ Shoes'],
          ['The trumpet player', 'Who’s Sleepin’ in My Boat?'],
          ['The drummer', 'Cookin’ Is Easy, Washin’ Isn’t'],
          ['The pianist', 'Thanks for Callin’, Grandma'],
          ['The banjo player', 'The Moon Is Followin’ Me'],
        ),
        source('Programa de um show inventado para este livro. “Squeak” é o som de um rato.'),
      ],
      q: 'Em “foot-stompin’ music”, a palavra com -in’ diz como é a música. Quem canta outra canção em que o -in’ faz esse serviço?',
      right: [
        'Quem toca tuba',
        '“Squeakin’” diz como são os sapatos: fazem barulho de rato. É um adjetivo.',
      ],
      wrong: [
        [
          'Quem toca trompete',
          '“Who’s” é “who is”: alguém está dormindo no barco. É o Present Continuous.',
        ],
        ['Quem toca tambor', 'Cozinhar é fácil, lavar não é. São dois gerúndios, como sujeitos.'],
        ['Quem toca piano', 'Depois da preposição “for” vem um gerúndio: obrigado por ligar.'],
        ['Quem toca banjo', 'A lua está seguindo alguém. Há um “is” antes: Present Continuous.'],
      ],
    },
  ],
};
