/*
 * Builds the ninth topic, a lesson on the English superlative told in Portuguese, as one object
 * literal passed to topic and exported as the default. The reading moves from an invented record
 * book to the grammar table, then to the group a record belongs to, and last to a T-shirt scene.
 * Games, open questions and a quiz follow as separate properties and lean on that same cast and
 * book. Nothing is computed or stored here: the helpers receive literal text, and the number 9
 * passed to words, flash and build matches the digit in the ids t9 and t9-quiz-wrap, so they
 * should change together.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';
import { build, flash, words } from './pieces.ts';

/**
 * Quiz passages, answers and explanations form one puzzle, so a changed clue means rechecking all
 * five options. In the soup diary, Tuesday is worse than Monday, Thursday is worse than Tuesday,
 * and Wednesday is worse than Thursday; the ranking is Monday, Tuesday, Thursday, Wednesday, which
 * makes Wednesday the worst, and Friday drops out because Litia cooks. Both right and each wrong
 * entry put the option first and the reason second. The build pairs put Portuguese before English,
 * and double brackets hold an English term, a bar and its Portuguese gloss. Open-question hints
 * model a different case, leaving the task itself unanswered.
 */
export default topic({
  id: 't9',
  title: 'Superlativo',
  skills: ['EF08LI15'],
  reading: [
    'Numa aldeia perto de Suva, a capital de Fiji, há um caderno que só sai do armário quando alguma coisa passa da conta.',
    callout(
      'THE BOOK OF RECORDS',
      '**The longest speech:** Uncle Semisi, at a [[wedding|casamento]]. Four hours. The [[bride|noiva]] is [[asleep|dormindo]].',
      '**The slowest dog:** Biscuit. You call him on Monday, and he comes on Tuesday.',
      '**The deepest sleep:** Losana, on the bus to Suva. And on the bus home. And on the bus to Suva again.',
      '**The most dangerous chair:** the one by the door. Don’t ask Semisi.',
      '**The worst song in the village:** you don’t want to know it. Now it is in your head, too.',
      '**The best soup in the world:** Litia’s soup. [[Judge|Jurada]]: Litia.',
    ),
    source('Caderno inventado para este livro.'),
    'Fiji tem centenas de ilhas, no oceano Pacífico, e o inglês é uma das línguas em que elas conversam. Ao varal de Porto Acre chegou só o segundo recorde: a foto de um cachorro deitado e, embaixo, *THE SLOWEST DOG IN FIJI*.',

    heading('Um só no alto'),
    'Com o comparativo, Biscuit perderia uma corrida para o vizinho. Com o **superlativo**, ele perde para a aldeia inteira. É a forma que separa um de todos os outros do grupo, e por isso leva **the** na frente.',
    table(
      ['Adjetivo', 'Comparativo', 'Superlativo'],
      ['*slow*', '*slower*', '*the slowest*'],
      ['*big*', '*bigger*', '*the biggest*'],
      ['*happy*', '*happier*', '*the happiest*'],
      ['*dangerous*', '*more dangerous*', '*the most dangerous*'],
      ['*good*', '*better*', '*the best*'],
      ['*bad*', '*worse*', '*the worst*'],
    ),
    'Os curtos ganham *-est*, os longos ganham *most*, e os irregulares continuam a fazer o que querem.',

    heading('Campeão de onde?'),
    'Todo recorde precisa de um **grupo**. Com lugares, use *in*: *in the village, in the world*. Com o tempo ou com um conjunto, use *of*: *of the year, of all*. Troque o grupo, e o campeão pode ser outro. Biscuit é o mais lento da aldeia. Se é também o mais lento de Fiji, ninguém esperou para ver.',
    'Há ainda recordes sem régua. Quatro horas de discurso se medem no relógio: são um **fato**. A melhor sopa do mundo é uma **opinião**, e Litia tem todo o direito a ela. Só não pode vendê-la como medida.',

    heading('A camiseta que a cidade inteira leu'),
    'Ravena desenhou de memória a camiseta de seu Lucivaldo, para desmontar a frase com calma.',
    figure('09-camiseta.svg', {
      alt: 'Camiseta clara com letras cor-de-rosa desbotadas: THE BEST GRANDMA IN THE WORLD. Três linhas saem da frase. Ao lado de the best está escrito “a melhor”; ao lado de grandma, “avó”; ao lado de in the world, “do mundo”.',
      caption: 'O superlativo, a campeã e o grupo, que não podia ser maior.',
    }),
    '*The best* é o superlativo de *good*. *Grandma* é vovó, do jeito que se diz em casa. E quantas avós podem ser a melhor do mundo ao mesmo tempo? “Todas”, disse dona Marinete. “Cada neto tem o seu mundo.”',
    'Naquela tarde, no meio do rio, Maiquel tomou coragem.',
    '— Seu Lucivaldo, essa sua camiseta…',
    '— O que é que tem?',
    'Maiquel olhou para as letras, para a água, para Ravena.',
    '— É de algodão?',
    '— É — disse o barqueiro, e seguiu viagem.',
    words(9),
  ],

  parts: [
    {
      title: '🎮 Jogos',
      reading: [
        flash(9),
        build(
          9,
          [
            'O cachorro mais lento da aldeia é o mais feliz.',
            'The slowest dog in the village is the happiest.',
          ],
          [
            'Esta é a canção mais difícil do nosso livro.',
            'This is the most difficult song in our book.',
          ],
          ['Litia tem o barco mais estreito de Suva.', 'Litia has the narrowest boat in Suva.'],
          ['Losana tem o maior peixe do dia.', 'Losana has the biggest fish of the day.'],
        ),
      ],
    },
  ],

  questions: [
    {
      ask: 'Escreva em inglês dois recordes da sua escola que não envergonhem ninguém. Valem objetos, bichos e plantas.',
      hint: 'No recorde bom, até o campeão ri. Numa biblioteca seria assim: “The loudest door: the door of the quiet room.” Ande pelos lugares com os ouvidos e só depois procure o adjetivo.',
    },
    {
      ask: 'Releia o caderno da aldeia. Quais recordes têm régua, e quais são opinião? Diga como você mediria um deles.',
      hint: 'O elevador mais lento de um prédio pede um relógio. O mais simpático pediria uma votação, e ela mostraria o gosto de quem votou. Para cada recorde, pergunte: duas pessoas que não se conhecem chegariam ao mesmo resultado?',
    },
    {
      ask: '“Judge: Litia.” Crie duas regras para que o próximo concurso de sopa da aldeia seja justo.',
      hint: 'Imagine um concurso de redes em que a dona da fábrica dá as notas. O que se poderia esconder dos jurados? Quem não deveria votar? Uma boa regra protege também quem perde, porque ele volta no ano seguinte.',
    },
    {
      ask: 'Comece uma frase em inglês com um exagero “in the world” e vá diminuindo o grupo até que ela fique verdadeira.',
      hint: 'Um goleiro sincero faria assim: “I am the best goalkeeper in the world. In Brazil. On my street. In this shirt.” O último grupo costuma ser o mais engraçado. Guarde o menor de todos para o fim.',
    },
    {
      ask: 'Biscuit recebe o prêmio de cachorro mais lento. Escreva o discurso dele em três frases de inglês.',
      hint: 'Quem fala é o bicho, e ele vê o mundo do seu jeito. Uma tartaruga campeã poderia dizer: “I am not slow. The road is long. Thank you for waiting.” O que, para Biscuit, seria a vantagem de chegar depois?',
    },
    {
      ask: 'Uma loja anuncia “o menor preço da cidade”. O que ela teria de mostrar para provar isso?',
      hint: 'Se um barbeiro dissesse ser o mais rápido do bairro, você ia querer saber quem mais foi cronometrado, em que dia e com que cabelo. Faça a lista do que precisaria ver antes de acreditar no anúncio da loja.',
    },
    {
      ask: 'Maiquel quase contou. Você contaria? Dê um motivo para falar e outro para perguntar sobre o algodão.',
      hint: 'Um amigo vai subir ao palco com a etiqueta do casaco para fora. Uns avisariam na hora. Outros esperariam o fim da canção, longe do microfone. Veja o que cada escolha protege, e quem fica mais tranquilo com ela.',
    },
    {
      ask: 'Há um recorde que ninguém quer e alguém precisa ter. Invente um e escreva-o de modo que o campeão queira emoldurar a página.',
      hint: 'O último a chegar a uma corrida é também quem correu por mais tempo. Vire a coisa de lado até achar o que há de bom nela. Depois escolha um adjetivo que conte esse lado sem esconder o outro.',
    },
  ],

  quiz: {
    id: 't9-quiz-wrap',
    questions: [
      {
        text: [
          'Dear Uncle Semisi, my ball is in the river again. It is the deepest river on the island, and people come from Suva to take photos of it. “Be careful,” says the sign. You give me your hat, you go down, and you come back with my ball. You never say a word about it. Not one! And you love words. Litia',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Um superlativo pode servir a muitos fins. Com que finalidade Litia escreve “the deepest”?',
        right: [
          'Elogiar o tio',
          'Quanto mais fundo o rio, maior o que ele faz por uma bola. E sem discurso.',
        ],
        wrong: [
          ['Avisar do perigo', 'É o que faz a placa, citada no bilhete.'],
          ['Atrair visitantes', 'Eles já vêm de Suva. O bilhete é para um homem só.'],
          ['Ganhar uma aposta', 'Há um recorde na frase, mas ninguém apostou nele.'],
          ['Ensinar o caminho', 'Semisi conhece o rio até o fundo.'],
        ],
      },
      {
        text: [
          'Losana reads the book: the longest speech, the tallest house, the oldest fish, the deepest sleep, the narrowest boat. Then she finds some wood from an old boat and carries it to her bedroom. “What is it?” asks Semisi, and he talks for an hour. She doesn’t listen. “From my bed,” she says, “I want to look down at the [[roof|telhado]] of the church.”',
          source('Cena escrita para este livro.'),
        ],
        q: 'Que recorde da lista Losana quer bater?',
        right: [
          'O da casa mais alta',
          '“The tallest”: para ver de cima o telhado da igreja, o quarto vai ter de subir.',
        ],
        wrong: [
          ['O do discurso mais longo', 'Quem fala por uma hora é Semisi.'],
          ['O do peixe mais velho', 'Está na lista e não volta a aparecer.'],
          ['O do sono mais fundo', 'A cama entra na história por causa da vista.'],
          ['O do barco mais estreito', 'Ela usa a madeira de um barco, mas para outra construção.'],
        ],
      },
      {
        text: [
          '**The most … goat in the village: Teacup.** Children sit on her and sing. A tourist wants a photo with her. The first photo is bad, the second is bad, and the ninth is good. Her lunch is on the bus, and the bus is late. Teacup looks at the road.',
          source('Página do caderno de recordes, inventada para este livro.'),
        ],
        q: 'O recorde diz como a cabra se comporta. Que adjetivo falta nele?',
        right: [
          'patient',
          'Nove fotos, um coral nas costas e o almoço atrasado. Ela só olha a estrada.',
        ],
        wrong: [
          [
            'popular',
            'Há crianças e um turista em volta dela. Isso diz do que eles gostam, e não como ela age.',
          ],
          ['dangerous', 'Crianças se sentam nela sem que nada aconteça.'],
          ['important', 'O ônibus não se apressou por causa dela.'],
          ['curious', 'Ela olha a estrada à espera do almoço.'],
        ],
      },
      {
        text: [
          'This week, Uncle Semisi makes the soup. Monday’s soup is bad. Tuesday’s is worse than Monday’s. On Wednesday, the dog leaves the house. Thursday’s soup is better than Wednesday’s, but worse than Tuesday’s. On Friday we eat at Litia’s house, and the dog comes, too.',
          source('Diário escrito para este livro.'),
        ],
        q: 'Qual sopa de Semisi merece o título de “the worst” da semana?',
        right: [
          'A de quarta-feira',
          'A de quinta já é pior do que a de terça, e a de quarta consegue perder para ela.',
        ],
        wrong: [
          ['A de segunda-feira', 'É ruim, e a semana estava só começando.'],
          ['A de terça-feira', 'Perde para a de segunda, mas ganha da de quinta.'],
          ['A de quinta-feira', 'O “worse” está lá, e o “better” também.'],
          ['A de sexta-feira', 'Nesse dia a sopa é de Litia, e até o cachorro aprova.'],
        ],
      },
      {
        text: [
          '**Litia:** My boat is longer than the best boat in Suva.',
          '**Semisi:** My hat is older than my father.',
          '**Losana:** My bed is higher than the church now.',
          '**The teacher:** I have the smallest garden in the village.',
          '**The nurse:** My coffee is more dangerous than the sea.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'O caderno só aceita quem ficou em primeiro no seu grupo. Quem já pode entrar com a frase que disse?',
        right: [
          'O professor',
          '“The smallest” é superlativo: de todos os jardins da aldeia, nenhum é menor.',
        ],
        wrong: [
          ['Litia', 'Há um “the best” na frase, mas ele é do outro barco. O dela só é “longer”.'],
          ['Semisi', 'Ele compara o chapéu com uma pessoa. Pode haver chapéus mais velhos.'],
          ['Losana', 'A cama passou da igreja. Falta saber das outras camas.'],
          ['A enfermeira', '“More dangerous” põe duas coisas lado a lado, e não um grupo.'],
        ],
      },
    ],
  },
});
