/*
 * Assembles a lesson on building arguments, reading sources and taking part in democracy, and
 * exports the result of topic(). The helper calls nested in the object are evaluated before
 * topic() itself, so it receives finished reading blocks and activities along with plain strings
 * and quiz data. One running example, Iara's record of late boats, carries the reading from
 * opinion to evidence to a five-part argument. The sorting game, memory pairs, situations, open
 * questions and quiz then reuse that vocabulary, which ties their wording to the definitions given
 * in the reading.
 */
import {
  callout,
  figure,
  heading,
  list,
  sortZones,
  source,
  steps,
  table,
  topic,
} from '#book/write.ts';
import { memoryGame, placing, situations } from './games.ts';

/**
 * The count of five argument parts is repeated in the sentence before steps() and in the first
 * open question, so adding or removing a step touches both. The first quiz item depends on it too:
 * its four wrong options name parts the fruit seller's speech already contains, leaving evidence
 * as the gap. In the cooperative table, men without boats gain the vote in 1963, lose it in 1970
 * and regain it in 1982; the explanation's "doze anos" is 1982 − 1970, so dates and answers must
 * move together. The empty message is written out here, so edits to nothingPlaced do not reach it.
 */
export default topic({
  id: 'b5',
  title: 'Argumentar e participar',
  skills: ['CHSOA1C1', 'CHSOA1C4'],

  reading: [
    'O barco escolar vive atrasando. Na reunião, um pai grita que é um absurdo. Depois Iara, da 1ª série, abre o caderno: “Em março, chegamos depois da primeira aula em 12 dos 20 dias.” A sala fica quieta. O secretário pede para ver o caderno.',
    heading('Tópico 9 · Da reclamação ao argumento'),
    'O pai deu uma **opinião**. Iara trouxe uma **evidência**, algo que outros podem conferir. Se disser o que fazer, terá uma **proposta**. Um argumento forte tem cinco peças:',
    steps(
      'Tese, o que se defende: “O barco deve sair mais cedo.”',
      'Evidência: “Atrasamos em 12 dos 20 dias.”',
      'Justificativa, que liga uma à outra: “Saindo antes, sobra tempo para as paradas.”',
      'Ressalva, o limite do que se sabe: “Só anotei um mês.”',
      'Refutação, a resposta ao outro lado: “Dirão que estará escuro, mas o sol já terá nascido.”',
    ),
    'Toda evidência vem de uma fonte, e é preciso **situar a fonte**: saber o autor, a época, o destinatário (para quem foi feita), o suporte (papel, áudio, parede) e a circulação (por onde andou depois). A própria Iara contaria o atraso de um jeito à amiga e de outro ao secretário.',
    heading('Tópico 10 · A democracia não veio pronta'),
    'Iara pode votar aos 16 anos porque outros brigaram por isso. A democracia é uma disputa histórica: direitos avançam e também recuam.',
    table(
      ['Ano', 'O voto no Brasil'],
      ['1881', 'Uma reforma passa a barrar os analfabetos.'],
      ['1891', 'A Constituição da República não exige renda. Mulheres e analfabetos seguem fora.'],
      ['1932', 'Mulheres alfabetizadas conquistam o voto.'],
      ['1964', 'Um golpe inicia a ditadura, que tira do povo a escolha do presidente.'],
      ['1985', 'Acaba a ditadura, e os analfabetos voltam a votar.'],
      ['1988', 'A Constituição permite o voto aos 16 anos.'],
    ),
    'Nem tudo muda na mesma velocidade. Um **acontecimento** dura um dia ou poucos. Uma **conjuntura** é uma fase de meses ou anos, como uma crise. Uma **estrutura** atravessa gerações, como a concentração de terras. Por isso trocar o governo, ou mesmo o regime, não desfaz sozinho uma desigualdade antiga.',
    figure('05-tempos.svg', {
      alt: 'Um rio em corte. O acontecimento é um respingo, a conjuntura é o nível da água e a estrutura é o leito.',
      caption: 'O respingo passa, a cheia demora, e o leito leva gerações para mudar.',
    }),
    '**Cidadania ativa** é acompanhar e cobrar também entre uma eleição e outra. Cada necessidade tem a sua porta:',
    list(
      'Pedido de informação: obriga o órgão a mostrar dados e documentos públicos.',
      'Ouvidoria: recebe, no próprio órgão, queixas e sugestões sobre um serviço.',
      'Conselho municipal: tem cadeiras para a comunidade acompanhar uma área o ano todo.',
      'Audiência pública: reúne os interessados antes de uma decisão.',
      'Ministério Público: investiga de fora e pode levar o caso à Justiça.',
    ),
    callout(
      'Comece perto',
      'Os estudantes têm, por lei, o direito de organizar um grêmio. Se a sua escola não tem um, o primeiro passo é chamar uma assembleia.',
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
        text: [
          'A cantina tem de trocar o refresco de pó por suco de fruta. Falo como quem vende fruta ali na esquina, e os senhores podem descontar isso. A diretora dirá que o pó sai mais barato no saco; cajá da época, comprado na porta, também não custa caro. E o motivo é simples: criança que bebe açúcar a manhã inteira cochila depois do recreio. Aqui é assim, todo mundo sabe, nem precisa perguntar.',
          source('Fala numa reunião de pais, escrita para este livro.'),
        ],
        q: 'O que tornaria mais forte o argumento do vendedor?',
        right: [
          'Um dado que se possa conferir',
          '“Todo mundo sabe” não é evidência. Bastaria contar, por uma semana, quantos alunos cochilam.',
        ],
        wrong: [
          [
            'Uma tese que diga o que ele quer',
            'Ela abre a fala: trocar o refresco de pó por suco de fruta.',
          ],
          [
            'Uma ligação entre motivo e pedido',
            'O açúcar dá sono, logo é melhor trocar: a justificativa está lá.',
          ],
          [
            'Uma ressalva sobre o próprio limite',
            'Ele avisou que vende fruta, e até pediu o desconto.',
          ],
          [
            'Uma resposta a quem pensa diferente',
            'A objeção do preço foi lembrada e respondida com o cajá da época.',
          ],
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
        text: [
          table(
            ['Ano', 'Quem vota na cooperativa'],
            ['1951', 'Os homens que têm barco.'],
            ['1963', 'Todos os homens, com barco ou sem, depois de dois meses de briga.'],
            ['1970', 'Ninguém. A diretoria suspende as eleições.'],
            ['1982', 'Todos os homens, como antes da suspensão.'],
            ['1986', 'Todos os sócios. As mulheres votam pela primeira vez.'],
          ),
          source('Resumo das atas de uma cooperativa de pescadores, inventado para este livro.'),
        ],
        q: 'A democracia é uma disputa histórica. O que aconteceu, nessa cooperativa, com o voto dos homens sem barco?',
        right: [
          'Foi obtido, perdido e obtido de novo.',
          'Veio em 1963, sumiu em 1970 e voltou em 1982. Direito conquistado também se perde.',
        ],
        wrong: [
          [
            'Foi obtido tarde e mantido até hoje.',
            'Seria assim se a história pulasse de 1963 para 1982.',
          ],
          [
            'Foi obtido na mesma luta das mulheres.',
            'Elas tiveram de esperar mais: para elas, a porta se abriu em 1986.',
          ],
          [
            'Existiu desde o início, com uma pausa.',
            'No início, só votava quem tinha barco. A pausa veio depois.',
          ],
          [
            'Existiu por um tempo e acabou de vez.',
            'Em 1970 parecia que sim. Doze anos depois, o voto voltou.',
          ],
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
        text: [
          'Professora, o freezer da merenda está parado faz um mês. Reclamei na Secretaria, deram-me um número e pediram paciência. A empresa jura que o contrato não cobre o motor. A diretora garante que cobre. O rapaz do conserto diz que conserta no dia em que mandarem. Passei a tarde indo de um para outro, e cada um me contou um contrato diferente. Não quero acusar ninguém antes de saber qual deles está enganado.',
          source('Mensagem de uma mãe de aluno, escrita para este livro.'),
        ],
        q: 'Cidadania ativa é cobrar também entre as eleições. Que passo resolve a dúvida dessa mãe?',
        right: [
          'Pedir cópia de um documento',
          'O contrato é público. Com ele na mão, acaba a discussão sobre quem paga o motor.',
        ],
        wrong: [
          [
            'Registrar queixa na ouvidoria',
            'Queixa ela já fez, e recebeu um número. O que falta é saber o que foi combinado.',
          ],
          [
            'Levar o caso ao Ministério Público',
            'Talvez seja o passo seguinte. Por ora, ela não quer acusar ninguém.',
          ],
          [
            'Pedir uma cadeira no conselho',
            'O conselho da merenda acompanha a área o ano todo, e a dúvida é de hoje.',
          ],
          [
            'Falar numa audiência pública',
            'Lá ela ouviria, outra vez, três versões do mesmo papel.',
          ],
        ],
      },
    ],
  },
});
