/*
 * Builds a Portuguese lesson on planning an oral presentation and exports it as plain data wrapped
 * by one topic() call. The reading follows one character from a vague plan to three planning
 * questions, then to an opening, a middle and an end. A fill-in planning sheet and a
 * self-evaluation box put those ideas to use, open questions extend them, and a ten-question quiz
 * tests them on short invented passages. The helpers run while the module loads, their results sit
 * in arrays whose order is the lesson's order, and later parts lean on earlier ones, so the pieces
 * are not independent.
 */
import { figure, heading, list, sheet, source, steps, table, topic } from '#book/write.ts';
import { evaluate } from './pieces.ts';

/**
 * The names in braces in the sheet's text lines, such as {publico}, match the keys under fields,
 * so rename both together. The last open question sends the reader back to the evaluate box, which
 * must stay. The quiz key holds ten letters from A to E for ten questions with one right and four
 * wrong options, so adding, removing or reordering questions means revising it. Option notes argue
 * from the passage: 4600 spoons among 32 people is about 144 each, which supports "mais de cem".
 * Luzinete's rehearsal took five minutes for a four-minute slot, so something must go, but nothing
 * her stated goal names.
 */
export default topic({
  id: 't4',
  title: 'Planejar uma apresentação',
  skills: ['EF69LP06'],

  reading: [
    'Ananda sabe dar nove nós. Na quinta-feira ela vai falar ao clube de pesca do bairro Seis de Agosto, durante cinco minutos. Na quarta, o plano estava assim: “Chego lá e falo de nós.”',
    'É um bom título para uma canção de amor. Para uma **apresentação oral**, falta quase tudo.',

    heading('Três perguntas no papel'),
    steps(
      '**Para quê?** O **objetivo** cabe em uma frase e diz o que o público vai levar: “No fim, cada um vai saber prender um barco.”',
      '**Para quem?** O **público** é de pescadores. Corda eles conhecem. O nó de Ananda, não.',
      '**Em quanto tempo?** Cinco minutos dão para um nó. Os outros oito ficam em casa.',
    ),

    'O assunto não basta para decidir. Com a mesma corda, ela poderia querer outras coisas:',
    table(
      ['O objetivo', 'A primeira frase'],
      ['ensinar um nó', '“Peguem a ponta com a mão esquerda.”'],
      ['convencer a trocar a corda velha', '“Quem confia nesta aqui, puxe.”'],
      ['contar um caso', '“Era meia-noite, e o barco já ia longe.”'],
    ),

    heading('Uma corda com três nós'),
    figure('04-tres-nos.svg', {
      alt: 'À beira do rio, uma corda vai de um poste até um barco e tem três nós, com as palavras abrir, contar e fechar. Perto do poste há um canteiro de flores.',
      caption: 'Se um dos três se solta, o barco vai embora.',
    }),
    list(
      '**Introdução:** diz de que se trata e por que vale a pena ouvir. “Ontem um barco foi embora sozinho.”',
      '**Desenvolvimento:** traz poucos pontos, em ordem. A volta, o laço, o aperto.',
      '**Conclusão:** recolhe o que foi dito e deixa algo com o público. No caso, um pedaço de corda.',
    ),
    'Ananda pensou primeiro no fim. Quem sabe aonde quer chegar escolhe melhor o caminho, e também o que vai deixar de fora. Cortar dói um pouco. Ouvir nove nós dói mais.',
  ],

  activities: [
    sheet('t4-plano', {
      title: 'Plano de bolso',
      instruction:
        'Você tem três minutos para ensinar uma coisa que sabe fazer. Preencha e leve o plano com você.',
      fields: {
        assunto: { label: 'O que você vai ensinar', example: 'dobrar um barco de papel' },
        publico: { label: 'Quem vai ouvir', example: 'as crianças da minha rua' },
        abertura: {
          label: 'A primeira frase',
          example: 'Esta folha atravessa uma poça.',
          lines: 2,
        },
        pontos: {
          label: 'Dois ou três pontos, em ordem',
          example: 'dobra, ponta, puxão',
          lines: 2,
        },
        fim: { label: 'O que fica com quem ouviu', example: 'um barco para cada um', lines: 2 },
      },
      text: [
        'Plano de bolso',
        'Para: {publico}',
        'No fim, quem ouviu vai saber {assunto}.',
        'Começo: {abertura}',
        'Pontos: {pontos}',
        'Fim: {fim}',
      ],
      words: { make: 'Montar o plano' },
    }),
    evaluate(
      't4',
      'Sei dizer em uma frase o que quero que o público leve.',
      'Escolho menos pontos do que eu gostaria.',
      'Penso no que o público já sabe.',
      'Sei qual vai ser a minha última frase.',
      'Ensaio em voz alta, com um relógio por perto.',
    ),
  ],

  questions: [
    {
      ask: 'Escreva o objetivo de uma apresentação sobre algo que você sabe fazer.',
      hint: 'Comece por “No fim, cada um vai saber…” ou “No fim, todos vão querer…”. Para quem conserta guarda-chuvas, seria: “No fim, cada um vai saber trocar uma vareta.” Se a sua frase tiver dois “e”, há dois objetivos nela. Escolha um e guarde o outro.',
    },
    {
      ask: 'Como mudaria a apresentação de Ananda se o público tivesse seis anos?',
      hint: 'Pegue as três perguntas do papel e responda outra vez a cada uma. Crianças de seis anos prendem barcos? Que nó elas gostariam de levar para casa: o do tênis, o da pipa? Cinco minutos continuam sendo cinco minutos? Diga o que sai, o que entra e o que fica igual.',
    },
    {
      ask: 'Planeje a introdução de uma fala de três minutos sobre um lugar de que você gosta.',
      hint: 'Uma introdução responde a duas perguntas do público: “do que se trata?” e “o que eu ganho ouvindo?”. Sobre um porão, alguém poderia começar pelo cheiro e prometer uma descoberta. ⚠️ O lugar tem de ser seu conhecido, e não o rio de Ananda. Escreva duas aberturas e escolha uma.',
    },
    {
      ask: 'Monte o desenvolvimento de uma fala sobre como se faz a sua comida preferida.',
      hint: 'Escreva em um papel tudo o que você sabe sobre ela. Depois risque, até sobrarem três pontos em uma ordem que ajude quem ouve. Para uma tapioca, a ordem do fogo funciona melhor que a ordem das lembranças. O que você riscou ainda pode servir, se alguém perguntar.',
    },
    {
      ask: 'Por que é difícil ouvir alguém que quer contar tudo o que sabe?',
      hint: 'Lembre uma explicação comprida demais: um jogo, um caminho, um parentesco. Em que momento você parou de acompanhar? Quem explicava percebeu? Pense no que essa pessoa poderia ter deixado para depois e no que você teria perguntado, se sobrasse tempo.',
    },
    {
      ask: 'Que item da sua autoavaliação mudaria mais a sua próxima apresentação?',
      hint: 'Volte à caixa de autoavaliação deste tema e leia os itens como um mecânico lê um painel. Escolha um que ainda esteja sem marca. Conte como foi a sua última apresentação nesse ponto e como seria com ele resolvido. Uma mudança pequena e certa vale mais que cinco promessas.',
    },
  ],

  quiz: {
    id: 't4quiz',
    label: 'Planejar e apresentar',
    key: 'CEDABAEBCD',
    questions: [
      {
        text: [
          'Você já jogou fora um guarda-chuva? Eu joguei sete, e de um deles tenho saudade até hoje. Sábado, às quatro, no galpão da Cadeia Velha, conto essa história e mostro como se troca uma vareta. Traga um guarda-chuva e volte sem ele: quem espera na calçada do posto de saúde não tem telhado, e novembro vem aí. *Dona Ilda*',
          source('Convite escrito para este livro.'),
        ],
        q: 'O objetivo da apresentação anunciada no convite é',
        right: [
          'arrecadar guarda-chuvas para doação',
          'O público chega com um e sai sem nenhum. É isso que deve acontecer no fim.',
        ],
        wrong: [
          [
            'contar histórias de guarda-chuvas',
            'A saudade do guarda-chuva serve para atrair o público. Ela prepara o pedido.',
          ],
          [
            'ensinar a consertar guarda-chuvas',
            'A troca da vareta será mostrada, mas ninguém levará um guarda-chuva para casa.',
          ],
          [
            'explicar a origem do guarda-chuva',
            'Ela lembra os seus sete. De onde veio o primeiro do mundo, não diz.',
          ],
          [
            'vender guarda-chuvas consertados',
            'Há guarda-chuvas e há conserto, e em nenhum momento há preço.',
          ],
        ],
      },
      {
        text: [
          '“Lembram do barco que foi embora sozinho? Ele levava uma rede, dois remos e um cachorro dormindo. Com a volta, o laço e o aperto, o cachorro teria acordado em casa. Os pedaços de corda que distribuí são de vocês.”',
          source('Fala escrita para este livro.'),
        ],
        q: 'Esse trecho pertence a que parte da apresentação?',
        right: [
          'à conclusão, porque recolhe o que foi dito',
          'A história do começo volta, os três passos cabem em uma frase e o público ganha algo.',
        ],
        wrong: [
          [
            'à introdução, porque apresenta o assunto',
            'A pergunta parece de abertura. Mas “lembram” supõe que o barco já foi contado.',
          ],
          [
            'ao desenvolvimento, porque explica um ponto',
            'A volta, o laço e o aperto são citados de passagem. A explicação já aconteceu.',
          ],
          [
            'à transição, porque leva ao ponto seguinte',
            'Nada é anunciado depois dele. O público já está com a corda na mão.',
          ],
          [
            'às perguntas do público, porque responde a uma',
            'Quem pergunta é a própria apresentadora, para fechar a história.',
          ],
        ],
      },
      {
        text: [
          '“Boa tarde! Vocês vêm da feijoada, então serei breve. Pediram abelhas, e eu trouxe abelhas. Campeira é a que sai para buscar comida, certo? Agora venham ver uma de perto, nesta lupa. Um de cada vez. Isso. A fila… nossa, a fila dá a volta no galpão. O pessoal do fundo está me ouvindo? Pessoal?”',
          source('Fala de Noel, escrita para este livro.'),
        ],
        q: 'Ao planejar essa apresentação, o que Noel deixou de considerar sobre o público?',
        right: [
          'o número de pessoas que viriam',
          'Uma lupa e uma voz bastam para dez ouvintes. A fila dava a volta no galpão.',
        ],
        wrong: [
          [
            'a idade que as pessoas tinham',
            'Uma lupa agrada a crianças e a velhos. A idade não atrapalhou ninguém.',
          ],
          ['o cansaço que as pessoas traziam', 'Ele se lembrou da feijoada e prometeu ser breve.'],
          [
            'o conhecimento que as pessoas tinham',
            '“Campeira” é palavra de quem cria abelhas, e ele a explicou.',
          ],
          ['o interesse que as pessoas mostravam', 'Foi o próprio público que pediu as abelhas.'],
        ],
      },
      {
        text: [
          'No fim, cada um vai saber fazer a caldeirada da minha bisavó, do jeito dela e com a história dela. O peixe eu levo escolhido: todos ganham um, inteiro. Tenho quatro minutos. O ensaio deu cinco.',
          source('Anotação de Luzinete, escrita para este livro.'),
        ],
        q: 'Para respeitar o tempo sem perder o objetivo, Luzinete pode cortar',
        right: [
          'o modo de saber se o peixe está fresco',
          'É útil na feira. Ali, o peixe já chega escolhido por ela.',
        ],
        wrong: [
          [
            'a história da bisavó e da receita',
            'Parece enfeite, e está no objetivo: “com a história dela”.',
          ],
          [
            'a lista dos temperos da caldeirada',
            'Sem os temperos, ninguém faz do jeito da bisavó.',
          ],
          [
            'o desenho de como se corta o peixe',
            'O peixe vem inteiro. Alguém vai precisar cortá-lo.',
          ],
          [
            'a ordem em que as coisas vão à panela',
            'É a receita. Sem ela, todos voltam para casa com um peixe e uma dúvida.',
          ],
        ],
      },
      {
        text: [
          '“Comecei com uma formiga que descia a mangueira, sozinha, com uma folha maior do que ela. Depois falei de túneis, de rainhas e de cheiros. Vocês já sabem que a fila inteira segue um cheiro. E a formiga? Ia sozinha porque era a primeira: o cheiro era dela.”',
          source('Fala de Clarissa, escrita para este livro.'),
        ],
        q: 'Na apresentação de Clarissa, a frase “E a formiga?” serve para',
        right: [
          'retomar o que ficou no começo',
          'A formiga da abertura volta, e agora o público entende por que ela ia sozinha.',
        ],
        wrong: [
          [
            'anunciar um assunto ainda novo',
            'Ela muda o rumo da fala, mas para trás: a formiga já foi apresentada.',
          ],
          [
            'convidar o público a responder',
            'É uma pergunta, e quem responde é a própria Clarissa, logo depois.',
          ],
          [
            'corrigir o que ela disse antes',
            'A formiga descia mesmo sozinha. O que faltava era o motivo.',
          ],
          [
            'explicar uma palavra difícil',
            '“Formiga” não pede explicação. A frase arruma o caminho de quem ouve.',
          ],
        ],
      },
      {
        text: [
          'Ensaio do cartaz de Gilson. Do fundo da sala dá para ler tudo: são quatro palavras e um mapa do rio de que ele fala. Só que ele diz “sigam a linha verde”, e há a verde da mata, a verde da estrada e a verde do barco. Metade da turma foi parar no mato.',
          source('Anotação escrita para este livro.'),
        ],
        q: 'O que Gilson precisa mudar no cartaz?',
        right: [
          'as cores, que se confundem umas com as outras',
          'Três linhas verdes são três caminhos com o mesmo nome.',
        ],
        wrong: [
          [
            'as letras, que são pequenas demais para a sala',
            'Do fundo se lê tudo, segundo quem assistiu ao ensaio.',
          ],
          [
            'as frases, que repetem o que ele vai dizer',
            'O cartaz tem quatro palavras. Quem explica é a voz.',
          ],
          [
            'a figura, que não tem relação com o assunto',
            'O mapa é do próprio rio da apresentação.',
          ],
          [
            'o tamanho, que deixa uma parte escondida',
            'Nada está escondido. A turma viu linhas demais, e não de menos.',
          ],
        ],
      },
      {
        text: [
          '“Boa tarde. Na minha rua moram trinta e duas pessoas e quatro mil e seiscentas colheres. Minha avó e eu contamos, gaveta por gaveta. As de pau já nem mexem panela. Perguntei na padaria se alguém usava tantas, e o padeiro riu. O meu tema são as coisas que a gente guarda.”',
          source('Fala escrita para este livro.'),
        ],
        q: 'Para prender a atenção do público, essa abertura',
        right: [
          'apresenta um número de espantar',
          'São mais de cem colheres por pessoa. Quem ouve a conta quer saber por quê.',
        ],
        wrong: [
          [
            'conta uma lembrança de família',
            'A avó ajudou na contagem, em uma frase curta. A história é das colheres.',
          ],
          [
            'faz uma pergunta a quem escuta',
            'A pergunta foi feita na padaria. Aqui se conta que o padeiro riu.',
          ],
          [
            'mostra um objeto fora de uso',
            'As colheres de pau estão aposentadas, mas nenhuma veio à apresentação.',
          ],
          [
            'promete uma surpresa para o fim',
            'Ela anuncia o tema, e não o que vai acontecer no final.',
          ],
        ],
      },
      {
        text: [
          '**Plateia:** vinte crianças do segundo ano. **No fim, cada uma vai** saber fazer com as mãos uma coisa que não sabia. **Tempo:** cinco minutos. **Ordem:** mostrar pronto, fazer devagar, fazer junto. **Dúvida:** eu digo nó de marinheiro, você diz avião de papel. Conversamos no recreio?',
          source('Plano de uma dupla, escrito para este livro.'),
        ],
        q: 'Sobre a apresentação, essa dupla ainda precisa decidir',
        right: [
          'de que assunto ela vai tratar',
          'Nó ou avião? O plano serve para os dois, e o recreio vai resolver.',
        ],
        wrong: [
          [
            'o que o público vai levar dela',
            'Esse é o objetivo, e está na frase que começa por “no fim”.',
          ],
          ['em que ordem virão os pontos', 'Pronto, devagar, junto: os três passos já têm lugar.'],
          ['quem vai estar na plateia dela', 'São vinte crianças do segundo ano.'],
          ['quantos minutos ela vai durar', 'Cinco, para o nó ou para o avião.'],
        ],
      },
      {
        text: [
          '“Adorei o susto do começo!” — “Não me perdi nenhuma vez.” — “Do fundo da sala, li o cartaz do morcego inteiro. Quatro vezes.” — “Que bonita a última frase! Aplaudi de pé, para acordar a perna.” — “A nossa dupla era a seguinte. Voltamos amanhã?”',
          source('Bilhetes da plateia de Calebe, escritos para este livro.'),
        ],
        q: 'Pelos bilhetes, Calebe precisa melhorar',
        right: [
          'o tempo, para caber no combinado',
          'A perna dormiu, e a dupla seguinte ficou para amanhã. Ele falou demais.',
        ],
        wrong: [
          [
            'a abertura, para chamar a atenção',
            'O susto do começo foi elogiado, com ponto de exclamação.',
          ],
          [
            'a conclusão, para marcar o final',
            'A última frase foi reconhecida e aplaudida. De pé, por causa da perna.',
          ],
          ['as transições, para ligar as partes', 'Quem ouviu diz que não se perdeu nenhuma vez.'],
          [
            'o cartaz, para ser lido de longe',
            'Do fundo se lia tudo. Ler quatro vezes é sinal de outra coisa.',
          ],
        ],
      },
      {
        text: [
          'Vicentina falou dez minutos, como no ensaio. Começou batendo numa panela, e ninguém mais dormiu. Disse o que é nascente e o que é grota. O mapa se lia até da porta. No fim, metade da plateia foi buscar enxadas para limpar a nascente, e a outra metade, toalhas. Perguntaram a Vicentina quem tinha entendido certo. Ela pediu um tempo para pensar.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Antes da próxima apresentação, Vicentina deve',
        right: [
          'escolher um objetivo mais claro',
          'Nem ela sabe o que o público devia fazer no fim. Por isso há enxadas e toalhas.',
        ],
        wrong: [
          [
            'abrir a fala com mais surpresa',
            'A panela acordou todo mundo. A abertura cumpriu o seu papel.',
          ],
          [
            'ensaiar a fala com um relógio',
            'Ela já fez isso: os dez minutos do ensaio foram os da apresentação.',
          ],
          [
            'explicar melhor os termos raros',
            'Nascente e grota foram explicadas. A confusão é sobre o que fazer lá.',
          ],
          [
            'preparar um mapa mais legível',
            'Da porta se lia o mapa. Todos sabiam aonde ir, e não para quê.',
          ],
        ],
      },
    ],
  },
});
