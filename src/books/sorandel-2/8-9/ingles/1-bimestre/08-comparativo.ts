/*
 * Teaches the English comparative through a quarrel in postcards between Glasgow and Darwin over
 * who has the worse weather. The cards come first and supply examples for the grammar that
 * follows: what stands after than, the three ways to form the comparative, doubled consonants and
 * y turning into i. A later card finds both sides right, one by total rain and the other by rainy
 * days, which brings in the idea of a criterion. All of it goes to `topic` as data in array order,
 * and the sorting game, questions and quiz draw on the forms and characters set up in the reading.
 */
import { callout, heading, source, table, topic } from '#book/write.ts';
import { board, flash, words } from './pieces.ts';

/**
 * Quiz answers are worked out from the passage, so figures and wording are part of the key. For
 * the hat, warmer than green means more than two stars, which leaves black, red and yellow;
 * cheaper than black means under £12, which drops black itself and red at £15, so yellow at £9
 * remains. Raising yellow to £12 would leave no answer. `sader` is misspelt on purpose, since the
 * question asks which adjective lost its double letter, while hotter, wetter, bigger and thinner
 * are right. On the board, hot stays under -er because doubling belongs to that path.
 */
export default topic({
  id: 't8',
  title: 'Comparativo',
  skills: ['EF08LI15'],
  reading: [
    callout(
      'Glasgow, Scotland, 3 January',
      'Dear Jarrah, you say that your city has bad [[weather|tempo, clima]]. Ha! Glasgow is colder and [[greyer|mais cinzenta]]. My [[umbrella|guarda-chuva]] is older than my father, and it works harder. Hamish',
    ),
    callout(
      'Darwin, Australia, 20 January',
      'Dear Hamish, today is hotter than soup. Our rain is [[heavier|mais pesada, mais forte]] than yours, and it is wetter, too. My umbrella lives in another town now. It is happier there. Jarrah',
    ),
    callout(
      'Glasgow, 9 February',
      'Rain is rain, Jarrah! It can’t be wetter! And we have it every day. My sister Fiona counts the days. Hamish',
    ),
    callout(
      'Darwin, 1 March',
      'Kirra counts the [[buckets|baldes]]. It is worse here. We win. Jarrah',
    ),
    source('Cartões-postais escritos para este livro.'),
    'Hamish e Jarrah disputam quem vive com o pior tempo do mundo, e nenhum aceita perder. Já são catorze cartões. Depois do quinto, Jarrah mandou estampar uma camiseta, *MY RAIN IS WETTER THAN YOUR RAIN*. Ela acabou no varal de Porto Acre, onde a chuva também tem a sua opinião.',

    heading('A medida vem depois'),
    'Para pôr duas coisas lado a lado, os amigos usam o **comparativo**. *My umbrella is older than my father*: meu guarda-chuva é mais velho do que meu pai. O pai é a medida, e ela vem depois de **than**, “do que”. Quando todos já sabem qual é a medida, ela pode ficar de fora: *It is worse here*, aqui é pior.',

    heading('Três caminhos'),
    table(
      ['O adjetivo', 'O que se faz', 'Exemplo'],
      ['é curto', 'ganha *-er*', '*cold, colder*'],
      ['é longo', 'ganha *more* na frente', '*more expensive*'],
      ['é irregular', 'vira outra palavra', '*good, better*'],
    ),
    'Os irregulares são poucos, e aparecem em todo lugar: *good* e **better**, *bad* e **worse**, *far* e **farther**.',
    'Os curtos têm dois caprichos. Quando terminam em consoante, vogal, consoante, a última letra **dobra**: *hot, hotter; wet, wetter; big, bigger*. O *w* não dobra: *slow, slower*. Quando terminam em *-y*, ele vira *i*: *heavy, heavier; easy, easier*.',
    callout(
      'Um caminho de cada vez',
      'Quem já pôs *-er* não precisa de *more*. *More colder* é como “mais melhor”: todo mundo entende, e a professora suspira.',
    ),

    heading('Afinal, quem ganha?'),
    'Fiona e Kirra, as irmãs, cansaram de ler a correspondência e foram procurar os números. Voltaram com duas respostas:',
    callout(
      'To our brothers',
      'How much rain is there in a year? More in Darwin. On how many days does it rain? On more days in Glasgow. So Darwin is wetter, and Glasgow is wetter. Please write about something more interesting. Fiona and Kirra',
    ),
    source('Cartão escrito para este livro.'),
    'Em Darwin a chuva se concentra numa estação e cai de uma vez. Em Glasgow ela se espalha pelo ano inteiro, fininha. Dizer que uma cidade é mais chuvosa não basta: falta o **critério**, aquilo que se mede. “Este ônibus é melhor” pode querer dizer mais rápido, mais barato ou mais vazio. Antes de discutir, pergunte: melhor em quê?',
    'Os dois tinham razão, o que estragou completamente a briga. O cartão seguinte já falava de sopa.',
    words(8),
  ],

  parts: [
    {
      title: '🎮 Jogos',
      reading: [
        flash(8),
        board(
          8,
          { title: '🛤️ Que caminho ele toma?', of: 'adjetivos', what: 'as regras' },
          {
            'Ganha -er': ['heavy', 'slow', 'hot'],
            'Ganha more': ['expensive', 'important', 'dangerous'],
            'Vira outra palavra': ['bad', 'far'],
          },
        ),
      ],
    },
  ],

  questions: [
    {
      ask: 'Darwin ou Glasgow: quem merece o título de cidade mais chuvosa? Escolha uma e defenda a sua régua.',
      hint: 'De duas padarias, qual vende mais? Uma atende cem pessoas, um pão para cada. A outra atende dez, que levam vinte cada uma. Conte de dois jeitos, escolha um e diga a quem essa conta interessa.',
    },
    {
      ask: 'Entre na briga: escreva a Hamish, em inglês, um cartão sobre o tempo na sua cidade, com duas comparações.',
      hint: 'O exagero precisa de uma medida que todos conheçam. De uma estrada, alguém poderia escrever: “Our road is longer than Monday. The mud is deeper than my boots.” Escolha o que incomoda e depois a medida.',
    },
    {
      ask: '“It can’t be wetter”, protesta Hamish: molhado é molhado. Ache três adjetivos que não deviam aceitar comparação e explique um deles.',
      hint: 'Teste assim: existe um meio do caminho? Uma porta pode estar mais aberta do que outra. E uma conta, pode estar mais certa? Procure palavras que são sim ou não, e desconfie de quem as compara para vender algo.',
    },
    {
      ask: 'Um cartaz diz: “Nosso sabão lava melhor.” Falta alguma coisa. Escreva as perguntas que você faria ao fabricante.',
      hint: 'Uma empresa de barcos anuncia: “Chegue mais cedo!” Mais cedo do que quem? Do que a empresa vizinha, do que no ano passado, do que a nado? Cada medida faria um cartaz diferente. Ache as que o sabão esconde.',
    },
    {
      ask: 'Compare em inglês duas coisas de que você gosta, sem que nenhuma saia perdendo. Três frases.',
      hint: 'Dê uma vitória a cada uma e termine no que as duas têm. De rede e cama: “The bed is bigger. The hammock is cooler. I sleep well in both.” Frases curtas e justas também podem ter graça.',
    },
    {
      ask: 'Invente um jeito de nunca mais esquecer a letra dobrada de hotter, wetter e bigger. Pode ser desenho, verso ou gesto.',
      hint: 'Para lembrar quais meses têm 31 dias, muita gente conta os nós dos dedos. A regra virou uma coisa que se vê. O que, em palavras tão curtas, poderia pedir companhia quando chega o final -er?',
    },
    {
      ask: 'O melhor aluno, a melhor escola, o melhor bairro: por que comparar pessoas e lugares assim é mais arriscado do que comparar guarda-chuvas?',
      hint: 'Um guarda-chuva não ouve o que se diz dele e serve para uma coisa só. Um rio serve para beber, pescar, atravessar e olhar. Com quantas réguas seria justo medi-lo? E quem ficaria com a régua na mão?',
    },
    {
      ask: 'O cartão seguinte fala de sopa. Escreva o começo da nova briga: um cartão de Hamish e a resposta de Jarrah.',
      hint: 'Cada um elogia ou condena o que é seu, e o outro responde no mesmo ponto, um degrau acima. Sobre cadeiras seria assim: “My chair is noisier than a goose.” “My chair is the goose.” Pode misturar as duas línguas.',
    },
  ],

  quiz: {
    id: 't8-quiz-wrap',
    questions: [
      {
        text: [
          table(
            ['Hat', 'How warm?', 'Price'],
            ['Black', '★★★★', '£12'],
            ['Red', '★★★★★', '£15'],
            ['Green', '★★', '£6'],
            ['Yellow', '★★★', '£9'],
            ['Blue', '★', '£4'],
          ),
          '“I want a hat for my brother,” says Fiona. “It has to be warmer than the green one and cheaper than the black one.”',
          source('Loja inventada para este livro.'),
        ],
        q: 'Que chapéu Fiona vai levar?',
        right: ['O amarelo', 'Três estrelas são mais do que duas, e £9 é menos do que £12.'],
        wrong: [
          ['O preto', 'Esquenta bastante, mas é ele a medida do preço.'],
          ['O vermelho', 'É o campeão do calor, e custa mais do que o preto.'],
          ['O verde', 'O preço serve. Só que ele é a medida do calor, e ela quer mais.'],
          ['O azul', 'O mais barato da loja esquenta menos do que o verde.'],
        ],
      },
      {
        text: [
          'Dear Fiona, I have your photo of Glasgow on my wall. It is more beautiful than Darwin, and I am not happy about it. But our river is more dangerous. Our fish is more expensive than your fish. Our name is more famous: my aunt in Perth knows it. And to a hungry crocodile, I am more important than you. Kirra',
          source('Cartão-postal escrito para este livro.'),
        ],
        q: 'Kirra compara as duas cidades com “more”. Em que Glasgow fica na frente?',
        right: ['Na beleza', 'É a única vitória que ela entrega, e de má vontade.'],
        wrong: [
          ['No preço', 'Nesse ponto ganha o peixe de Darwin.'],
          ['No perigo', 'O rio com crocodilos é o dela.'],
          ['Na fama', 'Segundo a tia de Perth, Darwin é mais conhecida.'],
          ['Na importância', 'Para o crocodilo, importante é quem mora perto dele.'],
        ],
      },
      {
        text: [
          'Day two in the [[tent|barraca]]. My soup is better today, because there is salt in it. My bed is farther from the door, so my feet are dry. The dog feels better and sings all night. The bus is late, like every day. And my umbrella? On day one it was good. Now I can see the stars through it. Hamish',
          source('Diário escrito para este livro.'),
        ],
        q: 'Do primeiro para o segundo dia, o que merece a palavra “worse”?',
        right: [
          'O pano do guarda-chuva',
          'Era bom, e agora dá para ver as estrelas através dele. Está pior.',
        ],
        wrong: [
          ['O gosto da sopa', 'A sopa ganhou sal: está “better”.'],
          ['O lugar da cama', 'Está “farther”, mais longe da porta, e os pés agradecem.'],
          ['A hora do ônibus', 'Atrasa como todo dia. É ruim, e não pior.'],
          ['O humor do cachorro', 'Ele melhorou. Quem dorme perto pode discordar.'],
        ],
      },
      {
        text: [
          'Dear Fiona, it is hotter today, and my shirt is wetter than the sea. The [[mosquitoes|mosquitos]] are bigger than my hand. The soup is thinner than the rain. My dog looks at it and is sader than the soup. Kirra',
          source('Cartão-postal escrito para este livro.'),
        ],
        q: 'Kirra se esqueceu de dobrar uma consoante. De que adjetivo vem a palavra errada?',
        right: ['sad', 'Consoante, vogal, consoante: “sad” vira “sadder”, com dois “d”.'],
        wrong: [
          ['hot', '“Hotter” está com os dois “t”.'],
          ['wet', '“Wetter” dobrou como devia.'],
          ['big', 'Os mosquitos são enormes, e o “g” está em dobro.'],
          ['thin', 'A sopa é rala, mas “thinner” tem os dois “n”.'],
        ],
      },
      {
        text: [
          'The [[oven|forno]] is on, and there is hot soup on the table. The dog sleeps next to the oven. He is warmer than the soup. Then Hamish comes home and leaves the door open. “Now our kitchen is colder than January!” says Fiona. The dog gets up and walks to the bathroom. There is a hot bath there.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que vem depois de “than” é a medida. Com o que Fiona compara a cozinha?',
        right: ['Com o inverno', 'Em Glasgow, janeiro é frio de verdade. É essa a medida dela.'],
        wrong: [
          ['Com o forno', 'Ele aquecia a cozinha até a porta se abrir.'],
          ['Com a sopa', 'A sopa é a medida do cachorro.'],
          ['Com o banho', 'É para onde o cachorro foge. Ninguém o compara com nada.'],
          ['Com o cachorro', 'Ele também é comparado, mas com a sopa.'],
        ],
      },
    ],
  },
});
