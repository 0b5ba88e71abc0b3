/*
 * Builds the topic `c01` as one nested value and exports it as the default. Plain strings and the
 * results of `heading`, `table`, `figure`, `markedText` and `callout` share the `reading` array,
 * so their order there is the order of the lesson. The later parts lean on that text: the activity
 * asks for the three forms of rule in the first table plus the neocolonialism explained near the
 * end, and the quiz returns to the invented country of Lumara and its copper. A change to a
 * definition or to Lumara's details therefore has to be carried through to the activity, the open
 * questions and the quiz explanations.
 */
import { callout, choice, figure, heading, markedText, source, table, topic } from '#book/write.ts';

/**
 * In the `dominio` activity, `answer` is a zero-based index into `options`: the sultan who keeps
 * his throne has 1, which is 'Protetorado', and the appointed governor has 0, 'Colônia'.
 * Reordering `options` would silently change every answer. In `markedText`, each key of `notes`
 * repeats a `[[...]]` phrase letter for letter, so both must be edited together. The quiz `key`
 * has five letters for five questions, and each question has one `right` pair and four `wrong`
 * pairs of option and explanation. Explanations cite the source text, such as 'artigo 4º' or the
 * fall from 94% to 28%, so those details cannot change alone.
 */
export default topic({
  id: 'c01',
  title: 'Imperialismo, colonialismo e neocolonialismo',
  skills: ['EM13CHS102', 'EM13CHS201'],

  reading: [
    'Em 1876, o inglês Henry Wickham embarcou no Pará com cerca de 70 mil sementes de seringueira. Elas brotaram numa estufa de Londres e seguiram para colônias inglesas da Ásia. Menos de quarenta anos depois, a borracha de lá saía tão barata que os seringais do Acre entraram em crise.',
    'O Brasil já era independente, e nenhum soldado inglês pisou no seringal. Mesmo assim, uma decisão tomada do outro lado do mar mudou a vida de quem cortava seringa. De quantos modos um país pode mandar em outro?',

    heading('Três maneiras de mandar'),
    'Na 1ª série você viu o colonialismo e a partilha da África. Ele faz parte de algo maior. **Imperialismo** é a política de um país que estende seu poder sobre outros, pelas armas, por tratados ou pelo dinheiro. No século XIX, as potências industriais procuravam três coisas lá fora: **matéria-prima**, compradores e lugares onde investir. Nem sempre precisavam trocar a bandeira.',
    table(
      ['Forma', 'Quem governa', 'Exemplo'],
      ['**Colônia**', 'Um governador enviado pela metrópole.', 'Angola, sob Portugal.'],
      [
        '**Protetorado**',
        'O rei local fica no trono, mas a potência cuida do exército e da política externa.',
        'Marrocos, sob a França, em 1912.',
      ],
      [
        '**Área de influência**',
        'Um governo próprio, obrigado por tratados a dar vantagens aos estrangeiros.',
        'China, depois da Guerra do Ópio.',
      ],
    ),
    'O caso da China parece inventado. Comerciantes ingleses vendiam ali ópio, uma droga que vicia. O governo chinês apreendeu a carga e a destruiu; a Inglaterra respondeu com navios de guerra. Em 1842, derrotada, a China teve de abrir cinco portos e entregar a ilha de Hong Kong.',

    heading('O trilho que não liga as cidades'),
    figure('01-ferrovia.svg', {
      alt: 'Mapa de um país inventado. Dois trilhos saem do porto: um vai até a mina, o outro até a plantação. As três cidades ficam longe dos trilhos e não têm ligação entre si.',
      caption: 'Lumara é um país que inventamos. Quem faria um mapa assim?',
    }),
    'Muitas ferrovias coloniais tinham esse desenho: da riqueza ao navio. Quem as construiu chamava isso de progresso. Veja um anúncio que inventamos, no estilo de 1900:',
    markedText('anuncio', {
      title: 'Companhia dos Trilhos de Lumara',
      instruction: 'Toque no que está marcado e descubra o que a frase esconde.',
      text: [
        'Levamos a luz a povos [[que dormiam]]. Ganham eles, que [[aprendem a trabalhar]]. Ganha a pátria, que [[recebe o cobre]].',
      ],
      notes: {
        'que dormiam': 'Apaga as cidades, os reinos e o comércio que já existiam ali.',
        'aprendem a trabalhar':
          'Esconde o trabalho forçado. Plantar, pescar e forjar o ferro eles já sabiam.',
        'recebe o cobre': 'O motivo da viagem fica para a última frase, como se fosse um detalhe.',
      },
    }),
    'É o discurso da **missão civilizadora**. Ele se apoiava no **darwinismo social**, uma deturpação da Biologia que punha os povos em fila, do “atrasado” ao “evoluído”. Os dominados responderam de muitos modos. Em 1930, Gandhi caminhou quase 400 quilômetros até o mar para apanhar um punhado de sal. Na Índia, a lei britânica só permitia o sal que pagava imposto.',

    heading('Hino novo, dono antigo'),
    'Gana se tornou independente em 1957. Seu primeiro presidente, **Kwame Nkrumah**, notou que ter bandeira não bastava. Num livro de 1965, ele chamou de **neocolonialismo** a situação do país que é livre no papel, mas tem a economia, e com ela a política, dirigida de fora. Os fios são discretos: a dívida com condições, a venda de um produto só, a mina que pertence a outros.',
    'Nem todo empréstimo ou empresa estrangeira é neocolonialismo. Pergunte quem decide, quem lucra e se o país poderia dizer não.',
    callout(
      'Uma palavra, dois usos',
      'Muitos livros também chamam de neocolonialismo a corrida do século XIX por colônias na África e na Ásia, “nova” em relação à de 1500. Olhe a data: depois da independência, o sentido é o de Nkrumah.',
    ),
  ],

  activities: [
    choice('dominio', {
      title: 'Quem manda aqui?',
      instruction: 'Os casos são inventados. Que forma de domínio aparece em cada um?',
      options: ['Colônia', 'Protetorado', 'Área de influência', 'Neocolonialismo'],
      items: [
        {
          text: 'O sultão assina as leis do país. As cartas a outros reis, quem escreve é um general estrangeiro.',
          answer: 1,
          why: 'O trono ficou; o exército e a política externa mudaram de mãos.',
        },
        {
          text: 'O país elege seu presidente. O preço do cacau, que paga quase tudo ali, é decidido por três empresas de fora.',
          answer: 3,
          why: 'Há voto e bandeira, mas a economia obedece a quem não foi eleito.',
        },
        {
          text: 'Depois de perder uma guerra, o imperador continua a governar. Os navios do vencedor entram sem pagar taxa.',
          answer: 2,
          why: 'O governo é próprio, e um tratado forçado o obriga a dar vantagens.',
        },
        {
          text: 'O novo governador desce do navio sem falar a língua de ninguém. Foi nomeado a oito mil quilômetros dali.',
          answer: 0,
          why: 'A metrópole governa diretamente, por um funcionário seu.',
        },
        {
          text: 'Para receber um empréstimo, o governo eleito aceita que os credores aprovem cada gasto com escolas.',
          answer: 3,
          why: 'A dívida passou a decidir o que o eleitor deveria decidir.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Desenhe de memória os caminhos da sua região: rios, estradas, ramais, pistas de pouso. O que eles levam para fora? O que trazem?',
      hint: 'Siga um produto só, como um detetive: de onde parte, onde troca de transporte, quem o transforma. Depois faça o caminho contrário com algo que vocês compram pronto.',
    },
    {
      ask: 'Uma empresa estrangeira oferece a um país pobre um porto de graça, em troca de trinta anos de minério. Que perguntas você faria antes de assinar?',
      hint: 'Pense em como se lê um contrato de aluguel: quem conserta o telhado, quem pode desistir, o que acontece no último dia. Adapte cada pergunta ao porto.',
    },
    {
      ask: 'Reescreva o anúncio da Companhia dos Trilhos do ponto de vista de um comerciante que já vivia em Lumara.',
      hint: 'Comece pelo que ele via da porta de casa antes do trem. Que palavra do anúncio o deixaria mais irritado?',
    },
  ],

  curiosities: [
    'O Haiti ficou livre em 1804, numa revolução feita por escravizados. Em 1825, a França cobrou uma indenização pela perda da colônia, e a dívida levou mais de cem anos para acabar.',
    'Hong Kong só voltou para a China em 1997, 155 anos depois daquele tratado.',
  ],

  quiz: {
    key: 'BCCBB',
    questions: [
      {
        text: [
          'Os trilhos que herdamos dos estrangeiros continuam a servir à mina, e o cobre desce por eles até os navios. Não é disso que trata esta obra. Hoje, uma professora de Osso Velho nomeada para Tarim viaja nove dias, quase todos de barco, dando a volta pelo litoral. Com a linha nova, chegará em onze horas. O Exército pediu vagões próprios, que foram previstos. Algumas famílias já perguntam por lotes à beira da estrada. O traçado, porém, seguiu outro lápis: o que une os mercados de milho, as escolas e os dois hospitais do país.',
          source('Relatório de um ministério de Lumara, país inventado, em 1962.'),
        ],
        q: 'Pelo relatório, a nova ferrovia foi planejada sobretudo para',
        right: [
          'aproximar cidades que antes viviam separadas.',
          'O traçado une mercados, escolas e hospitais do próprio país. É o contrário da ferrovia colonial, que ia da riqueza ao navio.',
        ],
        wrong: [
          [
            'escoar as riquezas do interior até o porto.',
            'Isso faz a linha antiga, citada no começo só para marcar a diferença.',
          ],
          [
            'deslocar soldados contra revoltas do interior.',
            'Os vagões do Exército foram um pedido atendido, e não o motivo da obra.',
          ],
          [
            'atrair colonos para terras ainda sem dono.',
            'A procura por lotes é um efeito que o relatório registra de passagem.',
          ],
          [
            'substituir os barcos no comércio exterior.',
            'O barco aparece na viagem de uma professora, dentro do país.',
          ],
        ],
      },
      {
        text: [
          'Senhores deputados, já ouvi nesta casa que demos estradas e escolas àquele povo. Já ouvi, com números, que o cobre ainda paga a conta. Não discuto. Pergunto apenas como se governa uma terra em que as lojas fecham todas no mesmo dia e ninguém se apresenta às obras. Outros impérios, mais velhos que o nosso, souberam sair pela porta antes que ela caísse. Talvez convenha que os nossos netos estudem num mapa menor.',
          source('Discurso escrito para este livro, como se fosse de 1955.'),
        ],
        q: 'Diante do parlamento da metrópole, o ministro procura',
        right: [
          'preparar os ouvintes para o fim da ocupação.',
          '“Sair pela porta” e “mapa menor” são modos suaves de dizer que a colônia vai embora. A resistência tornou impossível governá-la.',
        ],
        wrong: [
          [
            'apresentar a ocupação como um favor ao povo.',
            'Esse é o argumento da missão civilizadora, que ele cita como fala de outros.',
          ],
          [
            'provar que a ocupação ainda dá lucro ao país.',
            'O lucro do cobre é admitido, mas não resolve o problema que ele traz.',
          ],
          [
            'exigir mais força contra os que resistem.',
            'As lojas fechadas poderiam levar a esse pedido; a conclusão dele é outra.',
          ],
          [
            'elogiar a ocupação feita por outros impérios.',
            'Os outros impérios são lembrados pelo modo como saíram.',
          ],
        ],
      },
      {
        text: [
          '**Artigo 1º** O rei de Osembe conservará o título, o palácio de verão e uma pensão, que passará a seus filhos.',
          '**Artigo 2º** Os navios da República entrarão nos portos de Osembe sem pagar taxa.',
          '**Artigo 3º** Valerão em Osembe a moeda, os tribunais e o Exército da República, para cujo parlamento votarão os seus moradores.',
          '**Artigo 4º** O nome Osembe designará, de hoje em diante, o nono departamento da República.',
          source('Tratado inventado para este livro.'),
        ],
        q: 'O que acontece com o reino por força desse tratado?',
        right: [
          'Deixa de existir e vira parte de outro país.',
          'Com o artigo 4º, Osembe é um departamento da República. O rei guarda honras e renda, mas já não há reino para governar.',
        ],
        wrong: [
          [
            'Mantém o rei no governo e perde a política externa.',
            'Assim seria um protetorado. Aqui o rei fica com o título e sem função.',
          ],
          [
            'Continua soberano e cede vantagens ao comércio.',
            'O artigo 2º lembra uma área de influência, mas os seguintes vão muito além.',
          ],
          [
            'Torna-se colônia, sob um governador nomeado.',
            'Não há governador no texto, e os moradores passam a votar como os demais.',
          ],
          [
            'Recupera poderes que havia cedido a outro país.',
            'O caminho é o inverso: moeda, tribunais e Exército são entregues.',
          ],
        ],
      },
      {
        q: 'Para Kwame Nkrumah, o que torna neocolonial a situação de um país que já é independente?',
        right: [
          'A economia conduzida por interesses de fora',
          'O país tem bandeira e governo próprios, mas dívidas, preços e empresas de fora acabam decidindo também a sua política.',
        ],
        wrong: [
          [
            'O governo confiado a um enviado da metrópole',
            'Com um governador assim, o país ainda seria colônia.',
          ],
          [
            'A escola dada na língua de quem o colonizou',
            'É uma herança da colonização, e pode existir num país dono das suas decisões.',
          ],
          [
            'A fronteira riscada sem ouvir os moradores',
            'O problema é real e vem da partilha do século XIX; Nkrumah falava de outro.',
          ],
          [
            'A cultura medida pela régua dos europeus',
            'Essa permanência nas ideias é o que Quijano chamou de colonialidade.',
          ],
        ],
      },
      {
        text: [
          table(
            ['O cobre de Lumara', '1960', '1985'],
            ['Parte que sai sem virar fio ou chapa', '97%', '96%'],
            ['Parte comprada pela antiga metrópole', '94%', '28%'],
            ['Toneladas vendidas por ano', '210 mil', '260 mil'],
            ['Minas de empresas estrangeiras', '9 em 10', '9 em 10'],
            ['Gasto com importados, a cada 100 moedas ganhas', '108', '121'],
          ),
          source('País e dados inventados para este livro.'),
        ],
        q: 'Um historiador afirma que, em 1985, Lumara vivia um neocolonialismo igual ao de 1960. Que dado da tabela mais enfraquece a palavra “igual”?',
        right: [
          'O peso da antiga metrópole nas compras',
          'De 94% para 28%: o país já não depende de um só comprador e pode negociar. É a única linha em que a sua autonomia cresce.',
        ],
        wrong: [
          [
            'A quantidade de cobre vendida por ano',
            'O número sobe, mas vender mais matéria-prima não dá mais poder de decisão.',
          ],
          [
            'O estado em que o cobre deixa o país',
            'O metal continua saindo bruto, o que dá razão ao historiador.',
          ],
          [
            'O gasto com os produtos importados',
            'Ele aumentou: a conta com o exterior ficou pior.',
          ],
          ['A nacionalidade das donas das minas', 'Nada mudou nessa linha em vinte e cinco anos.'],
        ],
      },
    ],
  },
});
