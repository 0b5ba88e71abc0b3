/*
 * Builds a unit on rap, graffiti and the names a city gives its places, and exports it as one
 * object checked against Section at compile time. Data flows one way: two topic modules go into
 * topics, statements and complete take tuples and return activities, and verse, table and source
 * wrap strings for the quiz passages. Parts of a passage are listed in reading order, so the
 * guidebook extract precedes the rap it is compared with, and the source credit closes each
 * passage. The helpers run during import, so an error thrown by one would stop the modules that
 * import this unit from loading too.
 */
import { source, table, verse, type Section } from '#book/write.ts';
import rap from './13-hip-hop.ts';
import rua from './14-a-rua-fala.ts';
import { complete, statements } from './pieces.ts';

/**
 * There is no group here, so Section has to admit a unit without one. Many quiz stems run straight
 * into their options, and a new option must finish the sentence in grammar as well as sense, as
 * “é” does with “um ônibus”. The passage must rule out all four wrong options: in the mural table,
 * a magazine prize, a head who learned from photos, a councillor's praise and a tenant's consent
 * are not the owner's permission, which leaves the bakery. Feedback speaks of an option's content,
 * not its letter or position, so wrong entries can be reordered without rewriting it.
 */
export default {
  id: 't13',
  title: 'A rua escreve',
  about: 'Dois envelopes, uma ladeira e um coronel de pedra',
  topics: [rap, rua],

  curiosities: [
    'Em 2022, os Brô MC’s levaram o guarani ao palco do Rock in Rio. Para pular no refrão, ninguém pede tradução. 🎤',
    'Em bens da União, a lei proíbe nome de gente viva. E, desde 2013, o de quem defendeu ou explorou trabalho escravo. ⚖️',
    'Em Brasília, muito endereço é só letra e número: SQS 308, bloco C. Não esqueceram ninguém, porque não lembraram ninguém. 🔢',
    '“Lambe-lambe” também era o fotógrafo de praça. Dizem que ele lambia a chapa para descobrir o lado certo. 📷',
  ],

  activities: [
    statements(
      't13',
      [
        'Quem não gosta de rap tem, por isso mesmo, preconceito contra quem o faz.',
        false,
        'Gosto não é processo. O caso muda quando “não gosto” vira “isso não é música”.',
      ],
      [
        'Um poema pode dizer “eu” e contar uma vida que não é a de quem o escreveu.',
        true,
        'Quem fala é o eu lírico. Bruna mora num terceiro andar, e a chuva entrou no poema assim mesmo.',
      ],
      [
        'Todas as placas de uma cidade podem ser justas, e o conjunto delas, injusto.',
        true,
        'Cada doutor pode ter merecido a sua. Some trinta e um, e procure quem calçou a rua.',
      ],
      [
        'O mesmo desenho, no mesmo muro, pode ser crime ou não.',
        true,
        'Depende da licença de quem responde pelo muro. Ao desenho, a lei não dá nota.',
      ],
      [
        'Um pedaço de gravação antiga pode fazer num rap o trabalho de uma placa de rua.',
        true,
        'O avô de Bruna não virou topônimo. Virou batida, e quem ouve pergunta por ele.',
      ],
    ),
    complete(
      't13',
      ['A voz que fala num poema, e que não precisa ser a do autor, é o eu ___.', 'lírico'],
      ['O nome próprio de um lugar, como Tarauacá ou Londrina, é um ___.', 'topônimo'],
    ),
  ],

  quiz: {
    id: 'qt13',
    label: 'Rap, grafite e memória da cidade',
    questions: [
      {
        text: [
          verse(
            'Saio no escuro. Já tem gente na esquina.',
            'Carrego a padeira, o pedreiro, a menina',
            'que encosta em meu vidro a testa e o sono.',
            'Na ladeira eu gemo feito um cão sem dono.',
            'Me xingam de lerdo na chuva das seis.',
            'De noite me varrem. Amanhã, outra vez.',
          ),
          source('Rap escrito para este livro.'),
        ],
        q: 'O eu lírico desses versos é',
        right: [
          'um ônibus',
          'Leva gente, tem vidro, geme na subida e à noite é varrido por dentro.',
        ],
        wrong: [
          [
            'um motorista',
            'Ele faz o mesmo caminho e ouve os mesmos xingamentos. Mas ninguém passa a vassoura nele.',
          ],
          ['uma ladeira', 'É onde quem fala sofre mais. Ela fica, e ele sobe.'],
          ['um cachorro', 'Está no verso como comparação: “feito um cão”.'],
          ['uma padeira', 'É uma das pessoas carregadas, e talvez nem tenha acordado.'],
        ],
      },
      {
        text: [
          'Senhor diretor, ouvi da janela o ensaio do festival. Uma moça do morro, de boné, cantava com aquele “r” arrastado lá de cima. Bonita voz. Bati o pé até o fim e perguntei ao porteiro onde ela tinha aprendido. “Parou na quinta série”, disse ele. Fechei a janela. Aquilo, senhor diretor, não é música.',
          source('Carta escrita para este livro.'),
        ],
        q: '“Aquilo não é música”, diz a carta. O que essa frase julga, na verdade, é',
        right: [
          'a escolaridade de quem canta',
          'O pé acompanhou a canção inteira. A janela se fechou com a notícia da quinta série.',
        ],
        wrong: [
          [
            'o sotaque de quem canta',
            'Ele notou o “r” arrastado e, na frase seguinte, achou a voz bonita.',
          ],
          [
            'o bairro de quem canta',
            'O morro foi a primeira coisa que ele disse dela. Continuou ouvindo.',
          ],
          ['a roupa de quem canta', 'O boné entrou no retrato e não atrapalhou o pé.'],
          [
            'a idade de quem canta',
            '“Moça” mostra que ela é jovem. Dessa vez, ninguém reclamou da juventude.',
          ],
        ],
      },
      {
        text: [
          '**Do guia da cidade:** Alto do Sereno. Bairro de moradias. Uma escola, uma padaria, festa de São Pedro.',
          '**De um rap do bairro:**',
          verse(
            'Em junho a fogueira na porta da escola,',
            'às cinco sai pão, e o cheiro consola.',
            'Quem vem da avenida dá a volta inteira.',
            'Quem é daqui corta por trás da mangueira.',
          ),
          source('Textos escritos para este livro.'),
        ],
        q: 'O rap conserva um saber que o guia não registrou. Esse saber ajuda o leitor a',
        right: [
          'chegar mais depressa',
          'Por trás da mangueira há um atalho. Nenhum carro de mapa passa por ali.',
        ],
        wrong: [
          ['comprar o que comer', 'A padaria também está no guia, ainda que sem cheiro.'],
          [
            'participar de uma festa',
            'A fogueira de junho é a festa de São Pedro, e o guia a anuncia.',
          ],
          ['encontrar onde estudar', 'A escola está nos dois textos.'],
          [
            'conhecer os moradores',
            'O rap fala de “quem é daqui”, mas não apresenta ninguém pelo nome.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Muro', 'Pintura', 'O que aconteceu'],
            ['do mercado', 'um peixe de seis metros', 'Ganhou prêmio numa revista.'],
            ['da escola', 'retratos dos alunos', 'O diretor soube pelas fotos.'],
            ['da ponte', 'uma onça azul', 'Um vereador a elogiou no rádio.'],
            ['do cinema', 'um beijo', 'O inquilino deixou. A dona está viajando.'],
            ['da padaria', 'um pão meio torto', 'O dono do muro escolheu até a cor.'],
          ),
          source('Tabela inventada para este livro.'),
        ],
        q: 'Pela lei brasileira, qual dessas pinturas é, com certeza, um grafite permitido?',
        right: [
          'A da padaria',
          'Quem escolhe a cor deu licença para a tinta. O pão torto está em dia com a lei.',
        ],
        wrong: [
          ['A do mercado', 'A revista premia o peixe. O muro é de outra pessoa.'],
          [
            'A da escola',
            'O assunto é da casa, e o diretor talvez goste. Mas soube depois, como todo mundo.',
          ],
          ['A da ponte', 'Elogio de vereador não é autorização do órgão que cuida da ponte.'],
          ['A do cinema', 'A licença do inquilino é metade do caminho. Falta a da proprietária.'],
        ],
      },
      {
        text: [
          'A Câmara votou “Rua Doutor Edmundo Leme”, e a família do doutor mandou flores. O pintor da placa, com pressa, escreveu “Rua Doutor Leme”. Os moradores diziam “rua do Limoeiro”, e as cartas voltavam todas. Até que Hugo, o carteiro, anotou a lápis no caderno da agência: “Limão, antes da ponte”. As cartas chegaram. No mapa novo, é Rua do Limão.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O nome com que a rua entrou no mapa foi decidido, afinal,',
        right: [
          'pelo carteiro',
          'Votou-se, pintou-se, falou-se. O que ficou foi um lápis que só queria entregar cartas.',
        ],
        wrong: [
          [
            'pelos moradores',
            'Deles veio a árvore, o limoeiro. A fruta, que está no mapa, veio de outra mão.',
          ],
          ['pelos vereadores', 'Eles têm o poder de dar o nome, e deram. O nome é que não pegou.'],
          ['pela família do doutor', 'Ela agradeceu a homenagem e perdeu as flores.'],
          [
            'pelo pintor da placa',
            'Ele encurtou o nome oficial. Foi a primeira mudança, e não a última.',
          ],
        ],
      },
      {
        text: [
          'Esta ponte foi ordenada em gabinete, paga em trinta prestações e desenhada por mão firme. Uma cabra a inaugurou, antes da banda. Os nomes abaixo seguem a ordem das pedras, da margem para o meio do rio: Joaquina, Solano, Rosendo, Dalva, Olímpio, Solano outra vez.',
          source('Placa de uma ponte inventada para este livro.'),
        ],
        q: 'De quem essa placa quis guardar o nome?',
        right: [
          'De quem construiu a ponte',
          'Os nomes estão na ordem das pedras. Solano pôs duas.',
        ],
        wrong: [
          [
            'De quem mandou fazer a ponte',
            'É o costume das placas. Nesta, o gabinete aparece sem ninguém dentro.',
          ],
          ['De quem pagou a ponte', 'Ficaram as trinta prestações. O bolso não foi apresentado.'],
          ['De quem desenhou a ponte', 'A mão firme é elogiada e continua anônima.'],
          ['De quem inaugurou a ponte', 'A cabra ganhou uma frase inteira, e nenhum nome.'],
        ],
      },
      {
        text: [
          'Ao meio-dia, apareceram na praça onze guarda-chuvas abertos, presos em estacas. Cada um tinha uma etiqueta: “mangueira”, “oiti”, “sumaúma”. Debaixo de cada um havia um banco, e em cada banco, gente. Uma senhora trouxe água. Um guarda quis saber quem tinha autorizado a sinalização. Às seis, recolheram os guarda-chuvas, e as pessoas foram junto.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'Com essa intervenção urbana, o grupo chamou a atenção para a falta de',
        right: ['sombra', 'Os guarda-chuvas têm nome de árvore e vão embora quando o sol se põe.'],
        wrong: [
          ['assentos', 'Os bancos ficaram cheios. Mas o que foi posto ali está em cima deles.'],
          ['água', 'Ela chegou pelas mãos de uma senhora, e não do grupo.'],
          [
            'transporte',
            'Gente sentada ao meio-dia lembra um ponto de ônibus. As etiquetas não anunciam linha nenhuma.',
          ],
          ['sinalização', 'Foi assim que o guarda leu as etiquetas. Ele procurava trânsito.'],
        ],
      },
      {
        text: [
          'Meu pai chegava à festa quando as caixas de som ainda dormiam. Rimava baixinho, para dar ritmo ao braço. De vez em quando gingava para trás, quase dançando, e olhava de longe. O DJ vinha pedir conselho, os meninos vinham perguntar como tinha sido no começo de tudo. Quando o povo entrava, ele já estava lavando as mãos.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'Qual elemento do hip hop o pai praticava?',
        right: [
          'O grafite',
          'Trabalha antes da festa, recua para ver de longe e precisa lavar as mãos.',
        ],
        wrong: [
          ['O DJ', 'O DJ está na cena e é quem pede conselho.'],
          ['O MC', 'Ele rima, mas baixinho e para o próprio braço.'],
          ['O breaking', 'A ginga é de quem toma distância. O filho diz: “quase dançando”.'],
          [
            'O conhecimento',
            'Os meninos aprendem história com ele. Não era para isso que ele chegava cedo.',
          ],
        ],
      },
      {
        text: [
          'Mãe, a senhora pergunta o que eu fui fazer lá em cima, com esse medo todo. Jade acha que é pelas palmas, e palma é bom, esquenta a orelha. A professora acha que quero levar poesia a quem não abre livro. Deixei que achasse. A senhora viu o tamanho do abacaxi que dão ao primeiro lugar? Ensaiei dois meses pensando na calda.',
          source('Carta de uma poeta de slam, escrita para este livro.'),
        ],
        q: 'O que levou a poeta ao palco do slam foi a vontade de',
        right: [
          'ganhar o prêmio',
          'Dois meses de ensaio, com a calda na cabeça. Poeta também tem fome.',
        ],
        wrong: [
          ['ouvir os aplausos', 'Ela gosta deles. A explicação, porém, é de Jade.'],
          ['espalhar a poesia', 'É a razão que a professora lhe empresta, e ela não devolve.'],
          ['vencer o medo', 'O medo subiu junto. Não foi por ele que ela ensaiou.'],
          [
            'impressionar a mãe',
            'A mãe recebe a carta e uma pergunta sobre o abacaxi. Já tem pistas do que vem na calda.',
          ],
        ],
      },
      {
        text: [
          'Gosto de lambe-lambe, e daquele em particular. O poema é bom, está assinado, e há até um carimbo com a licença da prefeitura. A cola é de ontem. Só que puseram a poesia em cima da tabela dos ônibus, e já perdi dois. Três palmos para a esquerda, e serei o primeiro a parar para ler.',
          source('Comentário escrito para este livro.'),
        ],
        q: 'O autor defende o lambe-lambe, desde que se mude',
        right: ['o lugar', 'Três palmos resolvem. Ele quer o poema e o ônibus.'],
        wrong: [
          ['a mensagem', 'O poema é elogiado logo no começo.'],
          ['a assinatura', 'Ela já está lá, e ele a conta entre as qualidades.'],
          [
            'a licença',
            'O carimbo é da prefeitura. A licença existe, e o ônibus foi embora assim mesmo.',
          ],
          ['o material', 'A cola é nova e segura bem, o que até piora o caso da tabela.'],
        ],
      },
    ],
  },
} satisfies Section;
