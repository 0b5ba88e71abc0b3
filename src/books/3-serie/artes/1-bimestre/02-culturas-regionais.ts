/*
 * Teaches regional culture as knowledge that people learn, use and change, and not as a costume. A
 * crate sent from Ceará opens the reading and returns in the activities and questions; in between
 * come one practice for each of the five regions, the making of a viola, and a school invitation
 * whose stereotypes the reader uncovers. The matching game and one quiz question test the words
 * taught in the regions, while the other quiz questions bring a short invented passage and ask
 * what it really says.
 */
import {
  callout,
  figure,
  heading,
  markedText,
  pictures,
  reveal,
  source,
  table,
  topic,
} from '#book/write.ts';
import { pairs, regions } from './pieces.ts';

/**
 * In the invitation, each phrase inside double brackets must be spelled exactly like a key of
 * `notes`, accents and spaces included: four marks, four notes. The hat leaves with 41 mirrors and
 * arrives with 38, and the card "Espelhinho" counts one beside "outros quarenta", which is the
 * same 41. The quiz question on marabaixo takes its wrong answers from the other four regions, so
 * replacing a practice there means changing that question, and usually a pair of the matching
 * game, too. Every quiz question has one right answer and four wrong ones, each with its own
 * explanation.
 */
export default topic({
  id: 'c02',
  title: 'Culturas Regionais',
  skills: ['EM13LGG301'],

  reading: [
    'O caixote saiu de Juazeiro do Norte, no Ceará, e levou vinte e três dias até o Gelo. A lista vinha colada por dentro da tampa.',
    table(
      ['O que saiu', 'O que chegou'],
      ['um pífano de taboca', 'um pífano rachado, com um som só dele'],
      ['um chapéu de reisado, com 41 espelhinhos', 'o chapéu, com 38'],
      ['dois quilos de farinha', 'farinha em tudo'],
      ['um bilhete: “Não é fantasia. É para usar.”', 'o bilhete, com farinha'],
    ),
    'Cosme pôs o chapéu e fez pose: “Virei nordestino!” Odília continuou varrendo. “Sua bisavó veio de lá”, disse. “Você está atrasado uns oitenta anos.”',
    'Ela tinha razão. Milhares de nordestinos subiram os rios do Acre para cortar seringa. Trouxeram na bagagem santos, sotaques e jeitos de tocar. Uma **cultura regional** é isso: um conjunto de saberes que alguém aprendeu, usa e passa adiante, e que muda em cada entrega.',

    heading('Cinco cores no mapa'),
    'As cinco regiões que você aprendeu a pintar foram traçadas pelo IBGE, para organizar números. Os tambores não foram avisados. Escolha uma região e conheça um fazer que vive ali, entre centenas de outros.',
    regions('reg02', 'Um fazer de cada canto', [
      {
        emoji: '🪘',
        title: 'Norte',
        heading: 'Marabaixo',
        label: 'Amapá',
        text: 'Famílias negras de Macapá dançam em volta de tambores chamados caixas, com saias que abrem como guarda-chuva. Os versos se chamam **ladrões**, porque roubam um caso do dia e o põem na roda. Quem aprontou na segunda-feira é cantado no sábado.',
      },
      {
        emoji: '🪞',
        title: 'Nordeste',
        heading: 'Reisado',
        label: 'Cariri, no Ceará',
        text: 'Entre o Natal e o Dia de Reis, um cortejo com rei, espadas e palhaços vai de porta em porta. Os espelhinhos do chapéu devolvem a luz da rua. Há quem diga que devolvem também o mau-olhado.',
      },
      {
        emoji: '🪕',
        title: 'Centro-Oeste',
        heading: 'Viola de cocho',
        label: 'Mato Grosso e Mato Grosso do Sul',
        text: 'É escavada num tronco inteiro, do jeito que se faz um cocho, o comedouro do gado. Acompanha o cururu, cantado em desafio, e o siriri, dançado aos pares e em roda.',
      },
      {
        emoji: '🔥',
        title: 'Sudeste',
        heading: 'Jongo',
        label: 'Vale do Paraíba',
        text: 'Nasceu entre africanos escravizados nas fazendas de café. Alguém canta um **ponto**, que é um enigma. Outro precisa desatá-lo, cantando também. Assim se combinava muita coisa na frente do feitor, e ele achava que era só música.',
      },
      {
        emoji: '🥿',
        title: 'Sul',
        heading: 'Fandango caiçara',
        label: 'Litoral do Paraná, e também de São Paulo',
        text: 'Os vizinhos se juntavam para roçar ou puxar a rede de alguém. O dono da tarefa pagava com um baile. Até hoje os tamancos de madeira batem no assoalho e fazem parte da banda.',
      },
    ]),

    heading('Um tronco, um buraco, cinco cordas'),
    figure('02-viola.svg', {
      alt: 'Três quadros. No primeiro, o contorno de uma viola riscado num bloco de madeira. No segundo, o bloco já tem a forma da viola e está escavado por dentro. No terceiro, a viola está fechada com uma tampa fina e tem cinco cordas.',
      caption: 'Riscar, escavar, fechar. O difícil não aparece no desenho: saber quando parar.',
    }),
    'Em 2005, o Iphan reconheceu a viola de cocho como patrimônio do país. Repare no que foi registrado: o **modo de fazer**. Uma viola na vitrine está a salvo do cupim. Se ninguém mais souber escavar a próxima, a vitrine vira túmulo.',
    pictures('Veja a viola e quem a faz', 'viola de cocho modo de fazer'),

    heading('“Venha de nordestino!”'),
    'O bilhete do caixote tinha um motivo. Leia este convite, que uma escola inventada distribuiu numa quinta-feira e recolheu na sexta.',
    markedText('convite', {
      title: 'O que há de errado com este convite?',
      text: [
        'Festa das Regiões! Venha de [[nordestino]]: chapéu de couro, [[dente pintado]] e cara de sede. Ou venha de [[indígena]], com pena de cartolina. A melhor [[fantasia]] ganha uma caixa de bombons.',
      ],
      notes: {
        nordestino:
          'São nove estados, com praia, sertão, mata e metrópole. O convite ficou com um chapéu.',
        'dente pintado':
          'A falta de dentista virou piada, e a piada tem endereço: quem mora na roça.',
        indígena:
          'São centenas de povos no Brasil, cada um com seu nome e sua língua. Um colega pode ser de um deles, e não está fantasiado.',
        fantasia:
          'Roupa de festa se veste com quem é da festa. A fantasia se tira no fim, e ninguém aprendeu nada.',
      },
    }),
    'Quando um traço passa a valer pelo povo inteiro, temos um **estereótipo**. Ele costuma vir sorrindo. O remédio é uma pergunta simples: quem faz isso de verdade, e como eu aprendo com essa pessoa?',
    callout(
      'Caixote de papel',
      'Faça a lista de quatro coisas da sua rua que você mandaria a um ateliê distante. Uma delas não pode ser comprada: uma receita, um assobio, um jeito de amarrar a canoa. Ao lado de cada uma, escreva como se usa.',
    ),
  ],

  activities: [
    reveal('caixote', {
      title: 'De onde veio o que veio',
      instruction: 'Vire cada coisa do caixote e veja a viagem dela.',
      form: 'flip',
      items: [
        {
          label: '🛏️',
          title: 'Rede',
          text: 'Invenção indígena. Os portugueses a estranharam numa semana e adotaram na outra. Hoje se tece no Ceará e se arma no Juruá.',
        },
        {
          label: '🥣',
          title: 'Farinha',
          text: 'Também é saber indígena. A de Cruzeiro do Sul ganhou um selo de origem em 2017. Não diga a ninguém do Ceará que ela é a melhor.',
        },
        {
          label: '🎻',
          title: 'Rabeca',
          text: 'Prima do violino, com avós árabes que passaram por Portugal. Aqui, cada um faz a sua com a madeira que tem, e não há duas iguais.',
        },
        {
          label: '🪞',
          title: 'Espelhinho',
          text: 'Vidro barato de feira. Costurado num chapéu, ao lado de outros quarenta, vira coroa.',
        },
      ],
    }),
    pairs('matchGame02', 'Cada coisa na sua roda', [
      ['Ladrão', 'Verso que põe na roda um caso do dia'],
      ['Ponto', 'Enigma cantado, à espera de quem o desate'],
      ['Cocho', 'Tronco escavado que virou instrumento'],
      ['Tamanco', 'Sapato que toca no assoalho'],
    ]),
  ],

  questions: [
    {
      ask: 'Reescreva o convite da Festa das Regiões para que ninguém venha fantasiado de ninguém.',
      hint: 'Troque o verbo. “Venha de pescador” pede uma roupa. “Aprenda um nó com quem pesca” pede uma pessoa, um horário e uma corda. Para cada região, pense em quem você conhece, ou em quem alguém da turma conhece. Se não houver ninguém, o convite pode prometer menos.',
    },
    {
      ask: 'Escolha um saber da sua casa. Quem ensinou a quem, e o que mudou no caminho?',
      hint: 'Desenhe uma fila de pessoas, da mais velha à mais nova. Numa família que faz pamonha, a bisavó ralava o milho, a avó comprou um moedor, e o neto inventou a de pimenta. Ponha debaixo de cada pessoa o que ela acrescentou. E ponha também o que se perdeu.',
    },
    {
      ask: 'O pífano chegou rachado, “com um som só dele”. Conserta-se ou toca-se assim?',
      hint: 'Faça dois bilhetes para Juazeiro, um contando que você consertou, outro contando que não. Qual deles a pessoa que fez o pífano gostaria de receber? Pense numa panela amassada da avó: há quem a leve ao funileiro e quem brigue para que ninguém a toque.',
    },
  ],

  curiosities: [
    'O mapa já teve outras cores. Até os anos 1960, a Bahia ficava na região Leste, e São Paulo, na Sul. Ninguém precisou se mudar. 🗺️',
    'Na roda de marabaixo serve-se gengibirra, uma bebida de gengibre. Adultos a tomam com cachaça. Eu tomo com cuidado. 🥤',
    'Quem deu à rede o nome de rede foi Pero Vaz de Caminha, em 1500. Achou-a parecida com as de pescar. Eu me deitei numa para conferir, e até agora não voltei. 🛏️',
    'No Crato, vizinho de Juazeiro, a banda cabaçal dos Irmãos Aniceto toca pífano há gerações. E, enquanto tocam, eles imitam bichos. 🎶',
  ],

  quiz: {
    id: 'q02',
    questions: [
      {
        text: [
          'A prefeitura deu o som, e eu agradeço. O visitante vem, bate palma, compra o boné. O pessoal do bairro de cima jura que o nosso tambor é pior, e a gente afina só de raiva. Meu avô olha para nós daquele retrato ali. Agora me pergunte o que estou fazendo aqui numa terça-feira, sem festa nenhuma, com onze meninos que não acertam o pé.',
          source('Entrevista com uma mestra, escrita para este livro.'),
        ],
        q: 'O que mantém viva a roda, na visão da mestra, é',
        right: [
          'o ensaio das crianças',
          'Ela guarda para o fim a terça-feira sem festa. É ali que a próxima roda começa.',
        ],
        wrong: [
          ['a ajuda da prefeitura', 'O som ajuda, e ela agradece. Depois muda de assunto.'],
          ['a curiosidade dos visitantes', 'Eles levam o boné. O tambor fica.'],
          ['a rivalidade entre os bairros', 'Serve para afinar o tambor, e já é alguma coisa.'],
          [
            'a lembrança dos antigos',
            'O avô está no retrato. Quem precisa aprender o pé são os onze.',
          ],
        ],
      },
      {
        text: [
          '**SÁBADO, NA CASA DE FARINHA**',
          'Das 3 às 5, quem sabe viola ensina. Quem quer aprender traz uma coisa que saiba fazer: remendo, bolo, conta de cabeça. Jesuíno leva a viola que foi do avô. Há farinha à venda na porta. Chapéu de palha, só se fizer sol.',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'Nesse cartaz, a cultura do lugar aparece como',
        right: [
          'uma troca que se combina',
          'Viola por bolo, acorde por remendo. Todos chegam sabendo alguma coisa.',
        ],
        wrong: [
          [
            'uma herança que se guarda',
            'A viola do avô sai do armário e vai passar de mão em mão.',
          ],
          ['um produto que se vende', 'À venda está a farinha. A aula se paga de outro jeito.'],
          ['uma fantasia que se veste', 'O chapéu depende do sol, e não do papel de cada um.'],
          ['uma competição que se vence', 'Ninguém ganha do outro: cada um ensina e aprende.'],
        ],
      },
      {
        q: 'Tambores chamados caixas, saias rodadas e versos que “roubam” um caso do dia são do',
        right: ['marabaixo', 'Os versos se chamam ladrões, e a roda é do Amapá.'],
        wrong: [
          ['reisado', 'O cortejo do Cariri tem rei, espadas e espelhos no chapéu.'],
          ['siriri', 'Dança-se ao som da viola de cocho, no Centro-Oeste.'],
          ['jongo', 'O verso do jongo é um enigma, e alguém precisa desatá-lo.'],
          ['fandango', 'No litoral do Paraná, quem marca o ritmo são os tamancos.'],
        ],
      },
      {
        text: [
          'Sobrinho, você vai estranhar as espadas do reisado: agora são de madeira. Ivanildo fez doze com os pés de uma cama velha e não gastou nada. Os meninos dizem que parecem de filme. O som ficou mais triste, porque ferro cantava. Mas a sua tia voltou a assistir da primeira fila, e o Tércio já dobra o dedo outra vez.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O grupo trocou o material das espadas para',
        right: [
          'evitar machucados',
          'A tia tinha ido para trás, e o dedo de Tércio não dobrava. O resto foi consequência.',
        ],
        wrong: [
          ['gastar menos dinheiro', 'Saiu de graça, e isso foi sorte. Ninguém reclamava do preço.'],
          ['agradar aos mais novos', 'Eles gostaram do resultado, que veio depois.'],
          [
            'viajar com menos peso',
            'Madeira pesa menos, é certo. A carta não fala de viagem, e sim de um dedo.',
          ],
          ['respeitar o lugar do público', 'A tia voltou à primeira fila porque já não tem medo.'],
        ],
      },
      {
        text: [
          '— Boi se brinca em junho.',
          '— Lá em casa é no Natal.',
          '— Com fogueira?',
          '— Com presépio. O tambor é igualzinho ao seu. Foi o seu avô que ensinou o meu.',
          '— Então ele ensinou o tambor e esqueceu a folhinha.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'As duas pessoas discordam sobre',
        right: [
          'a época da brincadeira',
          'Junho ou Natal? Nos dois casos há boi, e os dois estão certos no seu lugar.',
        ],
        wrong: [
          ['a origem da brincadeira', 'Que veio do avô de um deles, os dois aceitam.'],
          ['o toque do instrumento', 'O tambor é igualzinho, e ninguém o discute.'],
          ['o mestre do instrumento', 'Sabe-se quem ensinou a quem.'],
          ['o valor da tradição', 'Os dois brincam de boi e fazem questão dele.'],
        ],
      },
    ],
  },
});
