/*
 * Builds one Portuguese lesson on Marx, Weber, the State and everyday politics, and exports
 * whatever topic() returns for it. All the content is literal data evaluated once, when the module
 * loads: the inner calls such as heading(), table(), sortZones() and memoryGame() run first, and
 * their results become entries of the object handed to topic(). The parts lean on each other
 * through their wording. The reading introduces the terms in bold, the activities drill them, and
 * the quiz applies them to new scenes, so a definition changed in the reading has to be followed
 * through the later sections.
 */
import { callout, figure, heading, sortZones, source, table, topic } from '#book/write.ts';
import { memoryGame, nothingPlaced, placing, situations } from './games.ts';

/**
 * In situations(), answer is a zero-based index into options: the gravel road item has answer 1,
 * its second option, so reordering options means updating it. Quiz entries instead keep the
 * correct pair under right and four pairs under wrong, each pairing an option with its
 * explanation; key has five letters for five questions. The surplus value sums must agree: 500 −
 * 180 = 320 new value, 320 − 130 = 190 for the owner, while the wrong 310 is 180 + 130 and 370 is
 * 500 − 130. Placeholders like {correct} sit in ordinary quotes, so sortZones() receives them
 * unreplaced, unlike ${placing}, which is filled in here.
 */
export default topic({
  id: 'b4',
  title: 'Economia, Estado e política',
  skills: ['CHSOA1C2', 'CHSOA1C4'],

  reading: [
    'Rosa passa o dia quebrando castanha numa usina. A castanha não é dela, a máquina também não. No fim do mês, recebe um salário; uma lei diz qual é o mínimo, e um fiscal pode vir conferir. Nessa cena cabem a economia, o Estado e a política.',
    heading('Tópico 7 · Marx e Weber olham a usina'),
    'Para o alemão Karl Marx (1818–1883), entender uma sociedade começa por ver como ela produz. Essa base é a **infraestrutura**. Ela reúne as forças produtivas (terra, ferramentas, técnicas e a capacidade de trabalhar) e as relações de produção (quem é dono, quem trabalha para quem).',
    'Sobre a base se ergue a **superestrutura**: o direito, as instituições políticas, a religião, a escola e a **ideologia**, o conjunto de ideias que faz a ordem existente parecer natural. A base condiciona o andar de cima, que ajuda a conservá-la.',
    figure('04-casa.svg', {
      alt: 'Uma casa sobre esteios. Na casa, a superestrutura: leis e ideias. Nos esteios, a infraestrutura: a produção.',
      caption: 'Em Marx, infraestrutura não quer dizer só ponte e asfalto.',
    }),
    'Suponha que, num dia, Rosa produza R$ 300. Tirando R$ 100 de matéria-prima e desgaste das máquinas, sobram R$ 200 criados pelo trabalho dela. Se ganha R$ 80, os outros R$ 120 ficam com o dono: é a **mais-valia**. Para Marx, daí nasce a **luta de classes**. Economistas de outras correntes discordam, e veem no lucro o pagamento pelo risco e pelo investimento.',
    'Outro alemão, Max Weber (1864–1920), olharia para o fiscal. Por que o dono obedece? Porque atrás dele está o **Estado**, que tem o **monopólio do uso legítimo da força** dentro de um território. Outros só podem usar a força por delegação, até onde o Estado permite. Legítimo é o poder aceito como válido: pela tradição, pelo carisma de um líder ou pela lei, aplicada por uma **burocracia** de funcionários.',
    table(
      ['Não confunda', 'O que é'],
      ['Estado', 'As instituições permanentes: tribunais, Forças Armadas, serviços públicos.'],
      ['Governo', 'O grupo que dirige o Estado por um tempo, com seus planos.'],
      ['Regime', 'As regras para chegar ao poder: democracia ou ditadura.'],
    ),
    heading('Tópico 8 · A política pega ônibus'),
    'Rosa diz que não se mete em política. Mas a passagem que ela paga não caiu do céu. **Política** é toda disputa sobre decisões que valem para a coletividade: quem recebe o quê, e quem paga. Só no ônibus, a prefeitura decide que empresa explora as linhas, quando e quanto a tarifa sobe, quem viaja de graça e que parte do custo sai dos impostos, o subsídio.',
    'O mesmo vale para o ramal, a merenda e o horário do posto. Como o dinheiro não dá para tudo, o orçamento público é uma lista de escolhas.',
    callout(
      'Faça o teste',
      'Nem tudo é política: preferir açaí a cupuaçu é gosto. Pergunte se a situação atinge muita gente, se alguém a decidiu e se poderia ser decidida de outro jeito.',
    ),
  ],

  activities: [
    sortZones('b4', {
      title: 'Os dois andares de Marx',
      instruction: placing,
      check: 'end',
      zones: [
        {
          key: 'infra',
          emoji: '🏭',
          label: 'Infraestrutura',
          items: [
            'Uma fábrica de farinha',
            'Uma plantação de café',
            'Trabalhar para um patrão por um salário mínimo',
            'A técnica de extrair o látex',
          ],
        },
        {
          key: 'supra',
          emoji: '⚖️',
          label: 'Superestrutura',
          items: [
            'O Poder Judiciário',
            'Uma igreja',
            'A Constituição',
            'A rede de escolas públicas',
          ],
        },
      ],
      words: {
        empty: nothingPlaced,
        right: '✅ Perfeito! Todos os {total} itens classificados corretamente!',
        wrong: '❌ {correct} de {placed} corretos. Itens em vermelho estão na categoria errada!',
      },
    }),
    sortZones('estgov', {
      title: 'Estado ou Governo?',
      instruction: `O que continua depois da eleição, e o que pode mudar com ela? ${placing}`,
      check: 'end',
      zones: [
        {
          key: 'estado',
          emoji: '🏛️',
          label: 'Estado',
          items: [
            'As Forças Armadas',
            'O Supremo Tribunal Federal',
            'A Constituição Federal',
            'O Banco Central',
          ],
        },
        {
          key: 'governo',
          emoji: '🗳️',
          label: 'Governo',
          items: [
            'O presidente eleito',
            'A equipe de um ministério nesta gestão',
            'O partido no poder',
            'O plano econômico atual',
          ],
        },
      ],
      words: {
        empty: nothingPlaced,
        right: '✅ Excelente! Você domina a distinção entre Estado e Governo!',
        wrong: '❌ {correct} de {placed} corretos. Revise os conceitos e tente novamente!',
      },
    }),
    memoryGame('b4', {
      title: 'Memória do poder',
      symbol: '⚖',
      pairs: [
        ['Karl Marx', 'Luta de classes'],
        ['Max Weber', 'Monopólio da força legítima'],
        ['Infraestrutura', 'A base que produz'],
        ['Superestrutura', 'Leis, crenças e ideias'],
        ['Mais-valia', 'Valor criado e não pago'],
        ['Estado', 'Instituições permanentes'],
        ['Governo', 'Dirige por um mandato'],
        ['Burocracia', 'Funcionários que seguem regras'],
      ],
    }),
    situations('pcg', {
      title: 'A política no dia a dia',
      ends: [
        'Excelente! Você enxerga a política no cotidiano!',
        'Bom! Você está desenvolvendo o olhar político crítico.',
        'Releia o tópico 8 e tente de novo — a política está em todo lugar!',
      ],
      items: [
        {
          text: 'Choveu igual em dois ramais, mas só um tinha recebido piçarra. O outro virou atoleiro. Isso é política?',
          options: [
            'Sim, pelo tamanho da chuva',
            'Sim, pela escolha da obra',
            'Não, é efeito do clima',
          ],
          answer: 1,
          why: 'A chuva é natural; decidir qual ramal recebe a obra é política.',
        },
        {
          text: 'A escola troca a bolacha por macaxeira comprada dos agricultores vizinhos. O que há de político aí?',
          options: ['O destino da verba', 'A preferência dos alunos', 'A época da colheita'],
          answer: 0,
          why: 'Alguém decidiu com quem gastar o dinheiro de todos.',
        },
        {
          text: 'O posto fecha às 13h, e quem trabalha de manhã fica sem consulta. De que tipo é o problema?',
          options: [
            'Particular: cada um tem sua agenda',
            'Técnico: só médicos podem opinar',
            'Coletivo: é regra de um serviço',
          ],
          answer: 2,
          why: 'O horário atinge muita gente e poderia ser outro.',
        },
        {
          text: 'A turma vota como dividir a quadra entre o futsal e o vôlei. Houve política?',
          options: [
            'Não, pois nenhum partido participou',
            'Só se a direção assinar embaixo',
            'Sim, pois repartiram um bem comum',
          ],
          answer: 2,
          why: 'Há política sempre que um grupo decide o que vale para todos.',
        },
        {
          text: 'Dois cadernos custam o mesmo na fábrica, mas um paga menos imposto e sai mais barato. Quem criou a diferença?',
          options: ['Os consumidores', 'Os legisladores', 'Os comerciantes'],
          answer: 1,
          why: 'Impostos são fixados em lei, por gente eleita.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Refaça o seu caminho de casa até a escola e aponte três decisões políticas que aparecem nele.',
      hint: 'Repare no chão, na luz e no transporte. O que falta também foi decidido.',
    },
    {
      ask: 'Uma placa diz: “Esta escola é um presente do prefeito.” Corrija a frase com o que você aprendeu.',
      hint: 'De onde veio o dinheiro? E de quem será a escola quando o mandato acabar?',
    },
  ],

  quiz: {
    id: 'b4',
    key: 'BBBBB',
    questions: [
      {
        q: 'Numa casa de farinha, o ralador manual é trocado por um a motor. O dono, os empregados e o trato entre eles continuam os mesmos. Nos termos de Marx, onde ocorreu a mudança?',
        right: [
          'Nas forças produtivas',
          'Ferramentas e técnicas formam essa parte da infraestrutura.',
        ],
        wrong: [
          [
            'Nas relações de produção',
            'Elas também são infraestrutura, mas quem manda e quem trabalha não mudou.',
          ],
          [
            'Nas instituições políticas',
            'Essas ficam na superestrutura, e o motor não mexeu nelas.',
          ],
          [
            'Nas formas da ideologia',
            'Ideologia são ideias que justificam a ordem, e trocou-se uma máquina.',
          ],
          ['Nas normas do direito', 'Nenhuma lei foi criada ou alterada.'],
        ],
      },
      {
        text: [
          'Amigos, na quinta-feira entrego a chave do gabinete e a cadeira que range. O ginásio ficou pela metade, e peço ao próximo que o termine. Meu adversário disse que gastei demais com a festa do padroeiro; gastei, e ele dançou até de manhã. Mas o que me aperta o peito é deixar o meu posto de saúde. São vinte anos de porta aberta e quarenta funcionários de concurso. Cuidem bem dele, que um dia eu venho buscar.',
          source('Discurso de um prefeito, escrito para este livro.'),
        ],
        q: 'O governo passa, e o Estado fica. O prefeito esquece essa diferença quando fala',
        right: [
          'do serviço de saúde.',
          'O posto é do Estado: já estava lá antes dele e continua depois. Nem “meu”, nem para buscar.',
        ],
        wrong: [
          ['da obra inacabada.', 'Aqui ele acerta: sabe que outro governo vai assumir o ginásio.'],
          [
            'do gasto com a festa.',
            'Gastar assim foi escolha do governo dele, e como tal ele responde à crítica.',
          ],
          [
            'do adversário político.',
            'Ele brinca com o rival, sem confundir a própria pessoa com a cidade.',
          ],
          ['da entrega do cargo.', 'A chave e a cadeira voltam no prazo, como manda a regra.'],
        ],
      },
      {
        q: 'Um marceneiro empregado faz, num dia, móveis que valem R$ 500. A madeira e o desgaste das máquinas custam R$ 180, e ele recebe R$ 130. De quanto é a mais-valia?',
        right: ['R$ 190', 'O trabalho criou R$ 320; tirado o salário, ficam R$ 190 com o dono.'],
        wrong: [
          ['R$ 130', 'Esse é o salário, a parte paga do trabalho.'],
          ['R$ 320', 'É todo o valor novo, do qual ainda sai o salário.'],
          ['R$ 310', 'Essa soma é o que o dono gastou com material e salário.'],
          ['R$ 370', 'Faltou descontar a madeira e o desgaste das máquinas.'],
        ],
      },
      {
        text: [
          'A empresa abriu as planilhas: pneu e diesel subiram, e a passagem precisa ir a cinco reais. A representante dos estudantes refez as contas e chegou ao mesmo valor. Lembrou, porém, que em fevereiro há matrícula e que o salário novo só sai em março. Um motorista pediu, de passagem, que a linha volte a entrar no conjunto. A empresa insistiu em janeiro e falou em prejuízo. Às dez da noite, por sete votos a quatro, ficou abril.',
          source('Ata de um conselho de transportes, escrita para este livro.'),
        ],
        q: 'O preço do ônibus não cai do céu: é decisão política. Nessa reunião, o que se disputou foi',
        right: [
          'quando a tarifa vai subir.',
          'O valor ninguém contestou. Três meses a mais ou a menos, porém, mudam quem aperta o cinto.',
        ],
        wrong: [
          [
            'quanto a tarifa vai subir.',
            'As duas contas deram cinco reais, e a conversa seguiu adiante.',
          ],
          [
            'quem vai viajar de graça.',
            'A estudante está presente, mas pede prazo, e não gratuidade.',
          ],
          [
            'por onde o ônibus vai passar.',
            'O motorista levantou o assunto, que não chegou a ser votado.',
          ],
          [
            'que empresa vai ficar com a linha.',
            'A empresa fala em prejuízo, sem que ninguém queira trocá-la.',
          ],
        ],
      },
      {
        text: [
          'Às 4h10 avistamos a lancha com os motores roubados. Eu tinha a ordem do juiz no bolso e, ao meu lado, dois vigias do porto, que a lei autoriza a andar armados. Da margem nos acenavam: o sargento Wanderley é querido por ali. Logo depois do marco de concreto, o nosso piloto desligou o motor sem que ninguém mandasse. A lancha seguiu, devagar, e o homem ao leme nos deu adeus. Pelo rádio, uma voz respondeu em espanhol que assumia dali.',
          source('Relatório policial escrito para este livro.'),
        ],
        q: 'Para Weber, o Estado tem o monopólio do uso legítimo da força. Que característica desse poder explica o fim da perseguição?',
        right: [
          'Ele vale num território.',
          'O marco é a fronteira. Do outro lado, a força legítima é a de outro Estado, que responde pelo rádio.',
        ],
        wrong: [
          [
            'Ele age por meio de papéis.',
            'A burocracia está no bolso do policial, e a ordem do juiz continua válida, do lado de cá.',
          ],
          [
            'Ele pode ser delegado.',
            'Os vigias armados são um exemplo. Não foi por causa deles que o barco parou.',
          ],
          [
            'Ele se apoia no carisma.',
            'O sargento é querido, mas ninguém desliga um motor por isso.',
          ],
          [
            'Ele se apoia na tradição.',
            'Parar ali pode até ser costume do piloto. O costume nasceu de um limite, que a lei fixou.',
          ],
        ],
      },
    ],
  },
});
