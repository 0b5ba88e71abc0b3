import { figure, heading, list, sheet, source, steps, table, topic } from '#book/write.ts';
import { evaluate } from './pieces.ts';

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
    questions: [
      {
        text: [
          'Você já jogou fora um guarda-chuva? Eu joguei sete, e de um deles tenho saudade até hoje. Sábado, às quatro, no galpão da Cadeia Velha. A conversa dura vinte minutos. Traga o seu, quebrado de preferência. O meu oitavo estará lá, de pé. Você vai embora debaixo do seu, chova ou não. *Dona Ilda*',
          source('Convite escrito para este livro.'),
        ],
        q: 'O objetivo da apresentação anunciada no convite é',
        right: [
          'ensinar o público a fazer um conserto',
          'Quem chega com um guarda-chuva quebrado sai debaixo dele. É isso que o público leva.',
        ],
        wrong: [
          [
            'contar ao público uma história vivida',
            'A saudade do guarda-chuva serve de abertura. O convite promete outra coisa para o fim.',
          ],
          ['convencer o público a comprar um objeto', 'Ninguém vende nada: cada um traz o seu.'],
          [
            'recolher do público coisas para doação',
            'Os guarda-chuvas quebrados voltam para casa com os donos.',
          ],
          [
            'avisar o público sobre a previsão do tempo',
            'A chuva aparece como brincadeira: com conserto, tanto faz.',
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
          '“Boa tarde! Que bom ver o galpão cheio, e depois de uma feijoada. Vocês pediram abelhas, e eu trouxe abelhas. Quem está no fundo me escuta? Ótimo. Então: quando o alvado suja, a campeira não entra, e o enxame abandona a melgueira. Alguma dúvida? Nenhuma? Nossa, como vocês são rápidos.”',
          source('Fala de Noel, escrita para este livro.'),
        ],
        q: 'Ninguém perguntou nada porque Noel deixou de levar em conta',
        right: [
          'o que o público sabia, ao falar do assunto',
          'Alvado, campeira e melgueira são termos de quem cria abelhas. A plateia nem soube o que perguntar.',
        ],
        wrong: [
          [
            'o cansaço do público, ao marcar o horário',
            'Houve feijoada, e a plateia veio assim mesmo. O problema surge quando a explicação começa.',
          ],
          [
            'o interesse do público, ao escolher o assunto',
            'Foi o próprio público que pediu uma fala sobre abelhas.',
          ],
          [
            'o tamanho do público, ao regular a voz',
            'Ele perguntou ao fundo da sala, e o fundo ouvia bem.',
          ],
          [
            'a idade do público, ao fazer brincadeiras',
            'Nada indica crianças nem velhos. A brincadeira vem no fim, quando o silêncio já existia.',
          ],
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
            'a história da panela da bisavó',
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
          '“…e assim a formiga leva a folha até o topo, sem cair. Até aqui, falamos de quem sobe. Agora imaginem a mesma formiga voltando, de ré, com a família inteira no caminho. É aí que o trânsito complica.”',
          source('Fala de Clarissa, escrita para este livro.'),
        ],
        q: 'Na apresentação de Clarissa, a frase “Até aqui, falamos de quem sobe” serve para',
        right: [
          'levar o público de um ponto ao ponto seguinte',
          'Ela fecha a subida e abre a descida. É uma transição, a placa no meio da estrada.',
        ],
        wrong: [
          [
            'corrigir uma informação que ela deu antes',
            'A subida continua valendo. O que vem é outra parte do caminho.',
          ],
          [
            'pedir que o público faça menos barulho',
            'Não há sinal de barulho. Ela fala das formigas, e não da plateia.',
          ],
          [
            'resumir toda a apresentação antes do fim',
            'Ela resume a primeira metade. O trânsito das formigas ainda será contado.',
          ],
          [
            'explicar o sentido de uma palavra difícil',
            '“Quem sobe” é simples. A frase arruma o caminho de quem ouve.',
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
          'as cores, que se confundem no mapa',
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
          '“Boa tarde. Isto aqui na minha mão tem um cabo, três dentes de madeira e uma mola. Garfo não é. Perguntei a vocês, um por um, na entrada: ninguém soube o nome. Minha avó usava dois por dia. O meu tema são as ferramentas que sumiram.”',
          source('Fala escrita para este livro.'),
        ],
        q: 'Para prender a atenção do público, essa abertura',
        right: [
          'mostra um objeto que ninguém ali conhecia',
          'Três dentes e uma mola: até quem estava com sono quer saber o que é.',
        ],
        wrong: [
          [
            'promete que alguma coisa vai acontecer',
            'A mola poderia saltar, mas a fala não anuncia nada.',
          ],
          [
            'conta uma lembrança da infância de quem fala',
            'A avó passa em uma frase curta, sem nenhuma história.',
          ],
          [
            'faz uma pergunta difícil sobre o assunto',
            'A pergunta foi feita na entrada. Aqui só se conta o resultado.',
          ],
          [
            'apresenta um número que causa espanto',
            'Três dentes, dois por dia: são números pequenos, que ajudam a imaginar.',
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
          '“Adorei o susto do começo!” — “Não me perdi nenhuma vez.” — “O cartaz do morcego era lindo.” — “Já tinham passado os cinco minutos? Nem vi.” — “Bati palmas antes da hora, e depois fiquei com medo de bater de novo.” — “Alguém sabe se já acabou?”',
          source('Bilhetes da plateia de Calebe, escritos para este livro.'),
        ],
        q: 'Pelos bilhetes, Calebe precisa melhorar',
        right: [
          'a conclusão, que ninguém reconheceu',
          'Uns aplaudiram cedo, outros ainda esperam. Faltou uma última frase com cara de última.',
        ],
        wrong: [
          ['a abertura, que assustou as pessoas', 'O susto foi elogiado, com ponto de exclamação.'],
          [
            'as transições, que confundiram o público',
            'Quem ouviu diz que não se perdeu nenhuma vez.',
          ],
          [
            'o cartaz, que desviou a atenção de todos',
            'Acharam o morcego lindo, e ninguém reclamou dele.',
          ],
          ['o tempo, que passou da conta combinada', 'Os cinco minutos voaram, o que é bom sinal.'],
        ],
      },
      {
        text: [
          'O objetivo estava claro: ensinar o caminho até a nascente. Havia mapa, havia placa, e até as crianças entenderam o que é nascente. Vicentina tinha lido o texto dez vezes na rede, sem mexer os lábios, e achou que dava e sobrava. Quando o vigia apagou a luz do galpão, os ouvintes ainda estavam na segunda curva do caminho.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Antes da próxima apresentação, Vicentina deve',
        right: [
          'ensaiar em voz alta, com um relógio',
          'Em silêncio a gente lê mais depressa do que fala. Foi aí que a conta dela errou.',
        ],
        wrong: [
          [
            'explicar melhor os termos difíceis',
            'O termo difícil era “nascente”, e até as crianças o entenderam.',
          ],
          [
            'escolher um objetivo mais claro',
            'O objetivo cabia em uma frase. O que não coube foi o caminho.',
          ],
          [
            'preparar um mapa para o público',
            'Havia mapa e havia placa. O público é que não chegou até eles.',
          ],
          [
            'abrir a fala com algo surpreendente',
            'A abertura não é criticada. As pessoas ficaram até a luz se apagar.',
          ],
        ],
      },
    ],
  },
});
