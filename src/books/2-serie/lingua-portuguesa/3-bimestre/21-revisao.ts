/*
 * Builds one textbook topic on revising a text and exports it as a single data object, with no
 * logic of its own. The builders imported here turn plain strings into reading blocks, and those
 * from pieces.ts turn tuples into exercises, all evaluated once when the module loads. The reading
 * sets up the terms (surface, clarity, coherence, proofreader) that the activities, open questions
 * and quiz then lean on, so a change to a definition or anecdote there has to be followed down
 * through the later sections. Quiz options are pairs of an answer and the remark that explains it,
 * one right and four wrong.
 */
import { figure, heading, source, steps, table, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The reread entries repeat the heading texts above word for word, so a renamed heading must be
 * renamed there too. Several quiz remarks depend on exact details. The grandfather turns 90 and
 * was born when his father was 20, so the father would be 110, not the 100 the passage gives, and
 * that clash is the answer. The ship draft has 15 words and the final version 14, which is the
 * "uma palavra em quinze" remark. In the door instructions the latch must stay fourth and the dog
 * first, because the wrong options cite those positions. The writer's diary follows the laundry
 * stages named in the reading.
 */
export default topic({
  id: 't21',
  title: 'O texto dorme, e você também',
  skills: ['EM13LP46'],

  reading: [
    'Hortência corrigiu dois acentos, uma vírgula e o nome da rua. A notícia ficou limpa. Dona Ercília a lia em voz alta, varrendo no compasso das vírgulas, até que a vassoura travou:',
    '“O ladrão devolveu a galinha sem pena.”',
    '— Quem é que estava sem pena? — perguntou. — Ele ou ela?',
    figure('21-galinha.svg', {
      alt: 'Dois quadros. À esquerda, um ladrão mascarado assobia ao lado de uma galinha com todas as penas. À direita, o mesmo ladrão chora ao lado de uma galinha depenada, que treme de frio.',
      caption: 'A frase é a mesma, e não tem nenhum erro de português.',
    }),

    heading('Duas revisões'),
    'A **revisão de superfície** cuida de ortografia, pontuação e concordância. Essa já estava feita. Faltava a **revisão de conteúdo**, que pergunta duas coisas. Entende-se de primeira? É a **clareza**. Uma parte desmente a outra? É a **coerência**.',
    table(
      ['No rascunho', 'O que falta'],
      ['O barco sai as oito.', 'superfície: “às”'],
      ['Zita avisou a irmã de que tinha ganhado.', 'clareza: qual das duas?'],
      ['Mora sozinho, com três primos.', 'coerência: quantos almoçam?'],
    ),
    'Para consertar a frase, a gramática não bastou. Elói teve de ir ver a galinha. Estava gorda e emplumada. Saiu assim: “O ladrão devolveu a galinha inteira e não pediu desculpas”.',

    heading('Por que você não vê'),
    'Quem escreveu lê o que queria dizer. Para ler o que está no papel, é preciso virar outra pessoa. O sono ajuda: amanhã, metade do que você tinha na cabeça já foi embora. A voz também: onde a língua tropeça, o leitor vai cair.',
    'E há o **leitor de prova**, que lê antes de todo mundo. Não lhe pergunte se gostou. Pergunte o que entendeu.',
    'Graciliano Ramos, o do livro da mesa, mandava aprender com as lavadeiras de Alagoas. Elas molham, ensaboam, batem na pedra, torcem, enxáguam e torcem outra vez. Só penduram a roupa quando não pinga mais nada. Com as palavras, disse ele numa entrevista de 1948, devia ser igual: elas não foram feitas para brilhar, e sim para dizer.',
  ],

  activities: [
    reread(
      't21',
      ['t21', 'Duas revisões'],
      ['t21', 'Por que você não vê'],
      ['t19', 'Livre não é de qualquer jeito'],
    ),
    statements(
      't21',
      [
        'Ninguém percebe melhor o que falta num texto do que a pessoa que o escreveu.',
        false,
        'Ela tem o resto na cabeça e o completa sem notar. O leitor só recebe o papel.',
      ],
      [
        'Um bom leitor de prova começa por dizer se gostou.',
        false,
        'Isso aquece o coração e conserta pouco. Ele ajuda mais quando conta o que entendeu.',
      ],
      [
        'Uma frase sem nenhum erro de português pode dizer o que o autor não queria.',
        true,
        'A da galinha passou por todas as regras e deixou o bicho pelado.',
      ],
      [
        'Para revisar uma frase, às vezes é preciso sair da sala.',
        true,
        'A resposta estava no galinheiro, e não na gramática.',
      ],
      [
        'Vale a pena ler em voz alta até um texto que ninguém vai ouvir.',
        true,
        'O olho é educado e pula os buracos. A língua cai em todos.',
      ],
    ),
    pairs(
      't21',
      ['Revisão de superfície', 'Acentos, vírgulas, concordância'],
      ['Clareza', 'Entende-se de primeira'],
      ['Coerência', 'Nenhuma parte desmente outra'],
      ['Leitor de prova', 'Conta o que entendeu'],
    ),
    complete(
      't21',
      ['Um texto em que uma parte desmente a outra não tem ___.', 'coerência'],
      ['Acentos e vírgulas ficam para a revisão de ___.', 'superfície'],
    ),
  ],

  questions: [
    {
      ask: 'Procure num aviso, numa embalagem ou num caderno seu uma frase que se entenda de dois modos. Escreva duas versões, uma para cada sentido.',
      hint: 'No prédio de Nuno havia um anúncio: “Vendo cadeira para bebê de balanço”. Ele desenhou as duas cenas, e numa delas o bebê ia e vinha. Desenhe antes de escrever. Depois mude uma palavra de lugar e veja qual dos desenhos sobra.',
    },
    {
      ask: 'Releia uma página sua que já tenha dormido pelo menos uma semana. O que outra pessoa não teria como saber?',
      hint: 'Esmeralda achou num caderno: “Depois daquilo, nunca mais usei o chapéu”. Nem ela se lembrava do que tinha sido. Marque as palavras que apontam para fora do papel, como aquilo, lá, ela, o de sempre. Cada uma delas deve um endereço ao leitor.',
    },
  ],

  quiz: {
    id: 'qzT21',
    label: 'Revisão de texto',
    questions: [
      {
        text: [
          'Senhores passageiros a maioria dos coletes está debaixo do banco. A exceção é o do piloto, perdido em março. Desde então, ele viaja sentado numa boia.',
          source('Aviso inventado, num barco.'),
        ],
        q: 'Uma última correção, e o aviso pode ser pregado. Ela é de',
        right: [
          'pontuação',
          'Quem chama alguém respira depois. A vírgula de “passageiros” caiu na água.',
        ],
        wrong: [
          ['ortografia', '“Exceção” sempre dá medo, e está certa.'],
          ['concordância', 'O verbo “está” acompanha “a maioria”. Pode ficar sentado.'],
          ['clareza', 'Entende-se tudo, inclusive por que convém saber nadar.'],
          ['coerência', 'Um piloto numa boia é estranho, mas nada no aviso o desmente.'],
        ],
      },
      {
        text: [
          '“Amigos, espero todos no sábado. Vai ser uma coisa simples, sem música, como eu sempre quis. Tragam flores. A porta se fecha às oito.”',
          table(
            ['Leitor de prova', 'Comentário'],
            ['Graciela', 'Li de uma vez, sem tropeçar.'],
            ['Pascoal', 'Faltou o endereço.'],
            ['Nuno', 'Oito horas é cedo. Ponha nove.'],
            ['Lourdes', 'Simples, mas bonito.'],
            ['Ondino', 'Que notícia! E foi de repente?'],
          ),
          source('Convite e comentários inventados.'),
        ],
        q: 'Argemiro vai fazer uma festa. Que comentário lhe mostra que o convite diz outra coisa?',
        right: [
          'O de Ondino',
          'Ele contou o que entendeu. Argemiro releu a frase das flores e ouviu um sino.',
        ],
        wrong: [
          ['O de Graciela', 'Um texto pode correr muito bem na direção errada.'],
          [
            'O de Pascoal',
            'Ele deu pela falta do endereço, o que ajuda. Mas continua achando que é festa.',
          ],
          ['O de Nuno', 'Ele discute a hora, e já está escolhendo a camisa.'],
          ['O de Lourdes', 'O elogio consola e não avisa nada.'],
        ],
      },
      {
        text: [
          '**Rascunho:** O navio saiu às 18h10, com 212 passageiros, e um deles era o meu irmão.',
          '**Versão final:** O navio saiu de tardinha, com umas duzentas pessoas. E com o meu irmão.',
          source('Frases escritas para este livro.'),
        ],
        q: 'O que a revisão deu a esse texto?',
        right: ['Emoção', 'O irmão saiu da conta dos outros. Sozinho na frase, faz falta no cais.'],
        wrong: [
          ['Clareza', 'O rascunho já se entendia sem esforço.'],
          ['Coerência', 'Nenhuma das versões se desmente.'],
          ['Brevidade', 'Saiu uma palavra em quinze. Não foi por ela que alguém suspirou.'],
          ['Precisão', 'Essa foi embora: 212 virou “umas duzentas”.'],
        ],
      },
      {
        text: [
          'Ontem, às três da tarde, meu avô Pascoal saiu na chuva, de terno branco, para festejar os noventa anos. Pediu dois sorvetes. O segundo era para o pai dele, que o teve aos vinte e fazia cem no mesmo dia. Quem os serviu foi uma tia minha, dois anos mais nova do que eu.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Para que a história não se desminta, o autor precisa rever',
        right: [
          'a idade',
          'Quem teve um filho aos vinte faz cento e dez quando ele faz noventa. E merece mais sorvete.',
        ],
        wrong: [
          ['a hora', 'Três da tarde é uma hora excelente para isso.'],
          ['o clima', 'Sorvete na chuva é um gosto, e não uma contradição.'],
          ['o traje', 'Vai ser uma pena para o terno. Possível, é.'],
          ['o parentesco', 'Há tias mais novas do que os sobrinhos. Elas aproveitam.'],
        ],
      },
      {
        text: [
          '“Lourdes, acabou a briga! Zita e Graciela se encontram amanhã, às cinco, na porta do cinema. Ela devolve os três guarda-chuvas e pede desculpas. Leve um lenço, que eu vou chorar.”',
          source('Mensagem inventada.'),
        ],
        q: 'A mensagem ainda pede uma revisão de clareza. Ela não deixa Lourdes saber',
        right: [
          'quem',
          '“Ela” serve para as duas. Se cada uma pensar que é a outra, adeus, guarda-chuvas.',
        ],
        wrong: [
          ['quando', 'Amanhã, às cinco.'],
          ['onde', 'Na porta do cinema, à vista de todos.'],
          ['quantos', 'São três. Deve ter sido uma briga comprida.'],
          ['para quê', 'Para acabar a briga. O lenço confirma.'],
        ],
      },
      {
        text: [
          '**9 de maio.** O conto passou janeiro na gaveta. Em março, apertei, e saíram onze páginas. Em abril, minha tia o ouviu inteiro e bateu nele sem dó, com toda a razão. Hoje procurei a tarde toda alguma coisa que ainda pingasse. Fui ao correio. Agora, que o vento faça a parte dele.',
          source('Diário de um escritor inventado.'),
        ],
        q: 'Na comparação de Graciliano Ramos com as lavadeiras, esse escritor passou o dia 9 de maio a',
        right: ['pendurar a roupa', 'Nada mais pingava. O conto saiu de casa e ficou à vista.'],
        wrong: [
          ['molhar a roupa', 'O molho foi em janeiro, na gaveta.'],
          ['ensaboar a roupa', 'Para isso, ele teria de achar uma mancha, e procurou bastante.'],
          ['bater a roupa', 'Desse serviço cuidou a tia.'],
          ['torcer a roupa', 'Foi em março, e encheu um balde de onze páginas.'],
        ],
      },
      {
        text: [
          '“Há trinta anos, seu Reinaldo abre a porta deste ônibus. Abre para quem corre, abre para quem esqueceu a carteira, abre para o cachorro da esquina. E por que fez isso a vida inteira? Obrigada, seu Reinaldo.”',
          'Lourdes baixou o papel. A família toda continuava a olhar para ela, de garfo no ar.',
          source('Ensaio de um discurso inventado.'),
        ],
        q: 'A leitura em voz alta revelou no discurso',
        right: [
          'uma pergunta sem resposta',
          'Os garfos estavam esperando por ela. No papel, ninguém tinha notado.',
        ],
        wrong: [
          [
            'uma rima sem querer',
            '“Carteira” e “inteira” rimam, e não foi isso que parou os garfos.',
          ],
          ['uma palavra repetida', 'O “abre” se repete de propósito, como a porta.'],
          ['uma frase sem fôlego', 'A maior tem três partes, e se respira entre elas.'],
          ['uma palavra difícil', 'Não há nenhuma em que a língua se enrole.'],
        ],
      },
      {
        text: [
          '— O conto não parava em pé. Cortei o casamento, e ele continuou torto. Pus o fim no começo: torto e confuso. Um dia, minha leitora de prova quis saber o que o carteiro almoçava. Ri dela até em casa. De noite, servi-lhe um prato de sopa. Era a primeira pessoa daquela história a ter fome.',
          source('Entrevista inventada.'),
        ],
        q: 'O que pôs o conto em pé foi',
        right: [
          'um acréscimo',
          'O prato de sopa não existia. Revisar também é pôr mais um lugar à mesa.',
        ],
        wrong: [
          ['um corte', 'Foi a primeira tentativa. O casamento saiu, e nada se endireitou.'],
          ['uma inversão', 'Com o fim no começo, ficou pior.'],
          ['uma substituição', 'A sopa não tomou o lugar de nada. O carteiro vivia em jejum.'],
          ['uma correção', 'Para o autor, não havia erro no carteiro. Faltava-lhe um almoço.'],
        ],
      },
      {
        text: [
          steps(
            'Prenda o cachorro.',
            'Acenda a luz da varanda.',
            'Ponha a chave na fechadura.',
            'Levante o trinco.',
            'Puxe a porta com força. A sopa está no fogão.',
          ),
          source('Instruções inventadas.'),
        ],
        q: 'Reinaldo seguiu tudo à risca e jantou biscoitos no degrau. O que o autor das instruções não escreveu, de tão acostumado?',
        right: [
          'Girar a chave',
          'A mão do autor faz isso sem consultá-lo. A do leitor obedece ao papel.',
        ],
        wrong: [
          ['Levantar o trinco', 'Está no quarto passo, e ele o levantou com muito capricho.'],
          ['Puxar a porta', 'Puxou, com força, três vezes.'],
          ['Acender a luz', 'Ele jantou os biscoitos bem iluminado.'],
          ['Prender o cachorro', 'Foi o primeiro passo. Os dois ainda se olham de longe.'],
        ],
      },
      {
        text: [
          table(
            ['Onde está', 'O que diz'],
            ['Cantina', 'Temos suco para crianças de caju.'],
            ['Biblioteca', 'Aberta todos os dias, menos de segunda a domingo.'],
            ['Quadra', 'O jogo de amanhã foi ontem.'],
            ['Horta', 'Não pizem nas alfaces.'],
            ['Portaria', 'Falem com a diretora ou com a vice, quando ela chegar.'],
          ),
          source('Avisos inventados.'),
        ],
        q: 'Qual desses avisos se resolve só com uma revisão de superfície?',
        right: ['O da horta', 'Um s no lugar do z, e as alfaces podem dormir.'],
        wrong: [
          ['O da cantina', 'As palavras estão certas. As crianças é que saíram de caju.'],
          ['O da biblioteca', 'Não sobrou dia nenhum. É a coerência que está fechada.'],
          ['O da quadra', 'Para saber a data, vai ser preciso perguntar a alguém.'],
          ['O da portaria', 'Quando chegar quem? Falta clareza.'],
        ],
      },
    ],
  },
});
