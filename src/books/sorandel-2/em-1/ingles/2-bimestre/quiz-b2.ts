/*
 * Gives five questions on campaign language and on putting oneself in another's place, all as
 * static data. Four of them are unfinished sentences that the options complete, as in “passou a”
 * followed by “valer em mais lugares”. Those options therefore begin in lower case, and each must
 * fit the grammar of its stem. The question on the road signs is a full one, and its options begin
 * with a capital. Each option travels with its own reason, which explains that option by a detail
 * of the text or the question, so the pairs have to move together.
 */
import { source, type Quiz } from '#book/write.ts';

/**
 * The order of the three road signs matters, because the question asks for the third and the
 * reasons speak of the first and the second. Sign 1 repeats, sign 2 asks, sign 3 rhymes “wait”
 * with “late”, so two wrong options are true of the other signs. In the trumpet diary all five
 * options are women, so “her” alone doesn't decide. The salt in the coffee and the good night said
 * in the morning point to the neighbor who didn't sleep. The coffee fire needs its ten miles to
 * the nearest tree: with a forest close by, “wildfires” would add nothing.
 */
export const quiz: Quiz = {
  id: 'qz_b2',
  questions: [
    {
      text: [
        'I have a poster that says “forest fires” and a newer one that says “wildfires.” Visitors ask me why. So I tell them about the man who made coffee ten miles from the nearest tree. “Is this a forest?” he asked. He was very polite. The grass behind him was black.',
        source('Página de diário escrita para este livro.'),
      ],
      q: 'O caso do café explica a palavra nova. Com ela, o cartaz passou a',
      right: [
        'valer em mais lugares',
        'No capim não havia floresta, e o homem achou que o aviso não era para ele. “Wildfires” são incêndios em qualquer mato.',
      ],
      wrong: [
        [
          'tratar melhor o visitante',
          'Educado era o homem. A frase do cartaz continuou dando a mesma ordem.',
        ],
        [
          'culpar menos o leitor',
          'O “only you” ficou onde estava. A culpa continua com quem acendeu.',
        ],
        [
          'falar mais das árvores',
          'É o contrário: a árvore mais próxima estava a dez milhas, e houve incêndio.',
        ],
        [
          'proibir todas as fogueiras',
          'O cartaz pede cuidado com o incêndio. Fogueira vigiada e bem apagada não é um.',
        ],
      ],
    },
    {
      text: [
        'Our town wanted a new road sign. There were three ideas:',
        '1. SLOW, SLOW, SLOW, PLEASE.',
        '2. WHO IS WAITING FOR YOU? A TREE?',
        '3. YOUR PHONE CAN WAIT, EVEN IF YOU’RE LATE.',
        'We read them once to the children. At dinner, they were still singing number three.',
        source('Notícia inventada para este livro.'),
      ],
      q: 'O que há na terceira placa, e falta às outras duas?',
      right: [
        'Uma rima',
        '“Wait” e “late” terminam no mesmo som. No papel as letras são outras; no jantar ninguém notou.',
      ],
      wrong: [
        ['Uma repetição', 'Essa é a primeira placa, e são três vezes “slow”.'],
        ['Uma pergunta', 'Quem pergunta é a segunda, e a resposta dói.'],
        [
          'Uma comparação',
          'O telefone e a pressa disputam o motorista, mas a placa não diz qual deles é maior, pior ou mais perigoso.',
        ],
        [
          'Um exagero',
          'Um telefone pode mesmo esperar. A frase é modesta, e por isso difícil de contestar.',
        ],
      ],
    },
    {
      text: [
        'Dear diary, I play the trumpet best at midnight. Grandma never hears it. My sister sleeps at her friend’s house on Fridays. My teacher says that I have talent. This morning, the lady on the second floor put salt in her coffee and said good night to the [[mailman|carteiro]]. “Put yourself in her shoes,” said Mom.',
        source('Página de diário escrita para este livro.'),
      ],
      q: 'A mãe pede que ele se ponha no lugar',
      right: [
        'da vizinha',
        'Sal no café, boa-noite de manhã: a moradora do segundo andar não dormiu. “In her shoes” é no lugar dela.',
      ],
      wrong: [
        ['da avó', 'Ela não ouve o trompete. Do lugar dela, a noite é ótima.'],
        ['da irmã', 'Às sextas ela dorme na casa da amiga. Talvez não seja por acaso.'],
        ['da professora', 'Ela elogia o talento, e de dia.'],
        ['da própria mãe', 'É ela quem fala. Se falasse de si mesma, diria “in my shoes”.'],
      ],
    },
    {
      q: 'O conselho de andar uma milha nos mocassins de alguém antes de julgá-lo passa por provérbio antigo. Em 1895, Mary T. Lathrap já o tinha escrito',
      right: [
        'num poema',
        'Chama-se “Judge Softly”, julgue com brandura. A frase correu o mundo sem o nome dela.',
      ],
      wrong: [
        ['num sermão', 'O conselho tem jeito de púlpito, mas nasceu em versos.'],
        [
          'numa peça de teatro',
          'Calçar os sapatos de outro é o que um ator faz. Ali não havia palco.',
        ],
        ['numa reportagem', 'Nenhum fato era noticiado. Era um pedido, em versos, a quem lê.'],
        [
          'numa carta',
          'Ela fala com “você”, como nas cartas. O leitor, porém, podia ser qualquer um.',
        ],
      ],
    },
    {
      text: [
        '**WALK ONE MILE IN THEIR BOOTS**',
        'Every summer you see the smoke on TV. You don’t see who is under it. On Sunday, ten [[firefighters|bombeiros]] lend you their boots, their heavy coats and their road, which goes up. Free. Bring water. At the end, you can take the coat off.',
        source('Cartaz inventado para este livro.'),
      ],
      q: 'O objetivo principal dessa caminhada é',
      right: [
        'mostrar de perto um trabalho pesado',
        'Botas, casaco e subida são os deles. A última frase lembra quem não pode tirar o casaco.',
      ],
      wrong: [
        [
          'chamar gente nova para um serviço',
          'Talvez alguém se anime. O convite, porém, dura uma milha, e de vaga não se fala.',
        ],
        [
          'juntar dinheiro para equipamentos',
          'As botas são emprestadas, e a caminhada é de graça.',
        ],
        [
          'ensinar a evitar incêndios',
          'A fumaça está no começo do cartaz. De como não acendê-la ele não diz nada.',
        ],
        [
          'preparar atletas para uma subida',
          'A estrada sobe, e é preciso levar água. Ninguém mede o tempo de ninguém.',
        ],
      ],
    },
  ],
};
