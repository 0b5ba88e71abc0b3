import { callout, figure, heading, list, sortZones, steps, table, topic } from '#book/write.ts';
import { memoryGame, placing, situations } from './games.ts';

export default topic({
  id: 'b5',
  title: 'Argumentar e participar',
  skills: ['CHSOA1C1', 'CHSOA1C4'],

  reading: [
    'O barco escolar vive atrasando. Na reunião, um pai grita que é um absurdo. Depois Iara, da 1ª série, abre o caderno: “Em março, chegamos depois da primeira aula em 12 dos 20 dias.” A sala fica quieta. O secretário pede para ver o caderno.',
    heading('Tópico 9 · Da reclamação ao argumento'),
    'O pai deu uma **opinião**. Iara trouxe uma **evidência**, algo que outros podem conferir. Se disser o que fazer, terá uma **proposta**. Um argumento forte tem cinco peças:',
    steps(
      '**Tese**, o que se defende: “O barco deve sair mais cedo.”',
      '**Evidência**: “Atrasamos em 12 dos 20 dias.”',
      '**Justificativa**, que liga uma à outra: “Saindo antes, sobra tempo para as paradas.”',
      '**Ressalva**, o limite do que se sabe: “Só anotei um mês.”',
      '**Refutação**, a resposta ao outro lado: “Dirão que estará escuro, mas o sol já terá nascido.”',
    ),
    'Toda evidência vem de uma fonte, e é preciso **situar a fonte**: saber o **autor**, a **época**, o **destinatário** (para quem foi feita), o **suporte** (papel, áudio, parede) e a **circulação** (por onde andou depois). A própria Iara contaria o atraso de um jeito à amiga e de outro ao secretário.',
    heading('Tópico 10 · A democracia não veio pronta'),
    'Iara pode votar aos 16 anos porque outros brigaram por isso. A democracia é uma **disputa histórica**: direitos avançam e também recuam.',
    table(
      ['Ano', 'O voto no Brasil'],
      ['**1881**', 'Uma reforma passa a barrar os analfabetos.'],
      [
        '**1891**',
        'A Constituição da República não exige renda. Mulheres e analfabetos seguem fora.',
      ],
      ['**1932**', 'Mulheres alfabetizadas conquistam o voto.'],
      ['**1964**', 'Um golpe inicia a ditadura, que tira do povo a escolha do presidente.'],
      ['**1985**', 'Acaba a ditadura, e os analfabetos voltam a votar.'],
      ['**1988**', 'A Constituição permite o voto aos 16 anos.'],
    ),
    'Nem tudo muda na mesma velocidade. Um **acontecimento** dura um dia ou poucos. Uma **conjuntura** é uma fase de meses ou anos, como uma crise. Uma **estrutura** atravessa gerações, como a concentração de terras. Por isso trocar o **governo**, ou mesmo o **regime**, não desfaz sozinho uma desigualdade antiga.',
    figure('05-tempos.svg', {
      alt: 'Um rio em corte. O acontecimento é um respingo, a conjuntura é o nível da água e a estrutura é o leito.',
      caption: 'O respingo passa, a cheia demora, e o leito leva gerações para mudar.',
    }),
    '**Cidadania ativa** é acompanhar e cobrar também entre uma eleição e outra. Cada necessidade tem a sua porta:',
    list(
      '**Pedido de informação:** obriga o órgão a mostrar dados e documentos públicos.',
      '**Ouvidoria:** recebe, no próprio órgão, queixas e sugestões sobre um serviço.',
      '**Conselho municipal:** tem cadeiras para a comunidade acompanhar uma área o ano todo.',
      '**Audiência pública:** reúne os interessados antes de uma decisão.',
      '**Ministério Público:** investiga de fora e pode levar o caso à Justiça.',
    ),
    callout(
      'Comece perto',
      'Os estudantes têm, por lei, o direito de organizar um **grêmio**. Se a sua escola não tem um, o primeiro passo é chamar uma assembleia.',
    ),
  ],

  activities: [
    sortZones('b5', {
      title: 'Evidência, opinião ou proposta?',
      instruction: `As falas são de um debate inventado. ${placing}`,
      check: 'end',
      zones: [
        {
          key: 'evid',
          emoji: '📊',
          label: 'Evidência',
          items: [
            'Na enquete, 48 de 60 alunos disseram vir a pé',
            'A tabela do censo escolar mostra 30 matrículas a menos',
            'A ata do conselho registra duas reuniões no ano',
          ],
        },
        {
          key: 'op',
          emoji: '💬',
          label: 'Opinião',
          items: [
            'Os jovens de hoje são desinteressados',
            'Nossa escola é a mais bonita das três',
            'O conselho trabalha pouco',
          ],
        },
        {
          key: 'prop',
          emoji: '🧭',
          label: 'Proposta',
          items: [
            'Fazer uma assembleia por mês',
            'Pôr os gastos da escola no mural',
            'Pedir à Câmara uma audiência sobre o ramal',
          ],
        },
      ],
      words: {
        empty: '⚠️ Classifique pelo menos um item antes de verificar!',
        right: '✅ Excelente! Você distinguiu muito bem dado, interpretação e proposta.',
        wrong: '❌ {correct} de {placed} corretos. Revise a função de cada enunciado no debate.',
      },
    }),
    memoryGame('b5', {
      title: 'Memória do bimestre',
      symbol: '📜',
      pairs: [
        ['Tese', 'O que se defende'],
        ['Evidência', 'O que se pode conferir'],
        ['Ressalva', 'O limite do que se sabe'],
        ['Refutação', 'Resposta ao outro lado'],
        ['Situar a fonte', 'Quem, quando, para quem'],
        ['Conjuntura', 'Fase de meses ou anos'],
        ['Estrutura', 'Atravessa gerações'],
        ['Cidadania ativa', 'Cobrar entre as eleições'],
      ],
    }),
    situations('radar', {
      title: 'Radar democrático',
      ends: [
        'Excelente! Você está lendo a democracia com olhar crítico.',
        'Bom! Revise algumas relações entre fonte, participação e cidadania.',
        'Releia o Bloco V e tente novamente — sintetizar também é aprender.',
      ],
      items: [
        {
          text: 'Um áudio sem nome diz que a escola vai fechar. O que você procura primeiro?',
          options: ['Quantos o repassaram', 'Quem o gravou', 'Quem concorda com ele'],
          answer: 1,
          why: 'Sem autor, não há como saber se quem fala conhece o assunto.',
        },
        {
          text: 'O grêmio quer saber quanto custou a reforma da quadra. Qual é a porta?',
          options: ['Audiência pública', 'Iniciativa popular', 'Pedido de informação'],
          answer: 2,
          why: 'Contratos e gastos são públicos, e qualquer pessoa pode pedi-los.',
        },
        {
          text: 'A reunião sobre o ramal é marcada na cidade, em dia sem transporte. O que fica mais prejudicado?',
          options: ['A igualdade de voz', 'A divisão dos poderes', 'O rodízio dos cargos'],
          answer: 0,
          why: 'Quem não consegue chegar perde, na prática, o direito de falar.',
        },
        {
          text: 'Cinco prefeitos depois, as melhores terras seguem com as mesmas famílias. Isso revela…',
          options: ['uma conjuntura', 'uma estrutura', 'um acontecimento'],
          answer: 1,
          why: 'O que resiste a tantos governos pertence ao tempo longo.',
        },
        {
          text: 'Você diz que faltam livros, e a diretora duvida. O que fortalece a sua fala?',
          options: ['Uma tese mais firme', 'Uma proposta de compra', 'Uma contagem por turma'],
          answer: 2,
          why: 'Contra a dúvida sobre um fato, vale a evidência que ela pode conferir.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um problema da sua comunidade e escreva um argumento com as cinco peças.',
      hint: 'Comece pela evidência: o que você pode contar ou anotar durante uma semana?',
    },
    {
      ask: 'A quem você entregaria esse argumento, e por quê?',
      hint: 'Veja se você precisa de um documento, de um conserto ou de uma investigação.',
    },
  ],

  quiz: {
    id: 'b5',
    key: 'CBCBC',
    questions: [
      {
        q: 'Davi diz: “A biblioteca deve abrir à tarde, pois 40 alunos pediram, e horário bom é o que atende quem a usa. É verdade que só consultei duas turmas.” Que peça falta para o argumento ficar mais forte?',
        right: [
          'A refutação',
          'Ele não responde a quem é contra, por exemplo pela falta de funcionário.',
        ],
        wrong: [
          ['A tese', 'Ela abre a fala: a biblioteca deve abrir à tarde.'],
          ['A evidência', 'Os 40 pedidos são um dado que se pode conferir.'],
          ['A justificativa', 'A ligação está em “horário bom é o que atende quem a usa”.'],
          ['A ressalva', 'Davi admite o limite: só ouviu duas turmas.'],
        ],
      },
      {
        q: 'Um seringalista escreve duas cartas ao irmão, que as guarda na gaveta. Na de 1910, com a borracha em alta, chama o Acre de paraíso; na de 1920, em plena crise, de fim de mundo. Ao situar as fontes, o que explica a diferença?',
        right: [
          'A época',
          'Entre uma carta e outra, o preço da borracha despencou, e o olhar dele mudou junto.',
        ],
        wrong: [
          ['O autor', 'A mesma pessoa escreveu as duas.'],
          ['O destinatário', 'Ambas foram feitas para o irmão.'],
          ['O suporte', 'Nos dois casos, trata-se de carta em papel.'],
          ['A circulação', 'Depois de entregues, nenhuma delas saiu da gaveta.'],
        ],
      },
      {
        q: 'Dona Zefa nasceu em 1908, viveu 95 anos e nunca pôde aprender a ler. Na longa disputa pelo voto no Brasil, qual mudança lhe deu esse direito?',
        right: ['A de 1985', 'Só então os analfabetos voltaram a votar, após mais de um século.'],
        wrong: [
          ['A de 1891', 'Essa Constituição não pedia renda, mas exigia saber ler.'],
          ['A de 1932', 'O voto feminino veio apenas para as alfabetizadas.'],
          ['A de 1964', 'O golpe reduziu direitos políticos.'],
          ['A de 1988', 'A novidade foi o voto aos 16; Dona Zefa já podia votar.'],
        ],
      },
      {
        q: 'Durante três anos, o preço da castanha fica baixo e o comércio de uma cidade enfraquece; depois tudo volta ao que era. Um candidato culpa o prefeito, outro culpa a herança colonial. Como um historiador classificaria essa fase?',
        right: [
          'Uma conjuntura',
          'É uma situação de alguns anos, que passa sem mudar a base da sociedade.',
        ],
        wrong: [
          ['Uma estrutura', 'Estruturas atravessam gerações, e essa baixa acabou em três anos.'],
          ['Um acontecimento', 'Acontecimento é o fato breve, como o fechamento de uma loja.'],
          ['Um governo', 'Governo é o grupo que administra, e não uma fase dos preços.'],
          ['Um regime', 'As regras de acesso ao poder não entram no caso.'],
        ],
      },
      {
        q: 'Luana foi mal atendida no posto. Ela não quer documentos, processo nem reuniões: quer que a própria Secretaria de Saúde registre o caso e responda. Que caminho da cidadania ativa serve melhor?',
        right: ['Ouvidoria', 'É o canal do próprio órgão para queixas sobre o serviço.'],
        wrong: [
          ['Conselho municipal', 'Ele acompanha a área inteira, em reuniões ao longo do ano.'],
          ['Audiência pública', 'Ela é convocada para discutir uma decisão que ainda virá.'],
          ['Ministério Público', 'Esse age de fora da Secretaria e pode ir à Justiça.'],
          ['Pedido de informação', 'Serve para obter dados e documentos, que Luana dispensa.'],
        ],
      },
    ],
  },
});
