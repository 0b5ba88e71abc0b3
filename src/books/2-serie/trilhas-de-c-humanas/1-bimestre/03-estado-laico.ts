/*
 * Builds one textbook chapter on how governments relate to religion and exports it as the module's
 * default value. Loading the module evaluates a single nested expression: the inner helper calls
 * run first, and their results become entries in the arrays handed to topic, so array order is the
 * order of the lesson. The parts lean on one another: the reading sets out four kinds of state and
 * three forbidden verbs, and the activity and quiz then test those same terms. No state is kept
 * here beyond that one exported value, so an edit to the reading can affect explanations further
 * down.
 */
import {
  callout,
  choice,
  figure,
  heading,
  list,
  quote,
  source,
  table,
  topic,
} from '#book/write.ts';

/**
 * In the choice activity, answer is a zero-based index into options: the church roof paid from
 * health funds has answer 1, so it selects 'Deixou de ser', while the vaccination case has 0, 'Foi
 * laico'. Reordering options would silently flip the verdicts. Keep the table rows in order too,
 * since the next paragraph contrasts "os dois últimos", Laico and Ateu, and the figure's alt text
 * follows the same sequence. Quiz options are pairs of option text and explanation, one right and
 * four wrong per question. A stem without a question mark is completed by its options, which
 * therefore start in lower case and end with a full stop.
 */
export default topic({
  id: 'c03',
  title: 'Estado laico e teocracia',
  skills: ['EM13CHS501', 'EM13CHS102'],

  reading: [
    'Em 1869, o Recife não sabia onde enterrar um general. Abreu e Lima tinha lutado ao lado de Simón Bolívar pela independência dos vizinhos e escrevia a favor da liberdade religiosa. O bispo não perdoou: proibiu que ele entrasse no cemitério da cidade. O herói foi parar no cemitério dos ingleses, que eram protestantes.',
    'Como um bispo podia decidir isso? No Brasil do Império, o catolicismo era a **religião oficial**. A Igreja cuidava do registro de nascimento, do casamento e dos mortos, e o imperador pagava os padres e escolhia os bispos. Outras crenças eram permitidas, contanto que o templo não parecesse templo por fora.',

    heading('Quatro respostas a uma pergunta'),
    'O que o governo tem a ver com a fé? Cada país responde a seu modo.',
    figure('03-estados.svg', {
      alt: 'Quatro esquemas. Na teocracia, o prédio do governo está dentro do círculo de uma religião. No Estado confessional, uma barra liga o prédio a uma só religião. No laico, cinco religiões cercam o prédio à mesma distância. No ateu, todas estão riscadas.',
      caption: 'A casa é o governo. Cada cor é uma crença.',
    }),
    table(
      ['Estado', 'Como funciona', 'Exemplo'],
      ['**Teocracia**', 'Autoridades religiosas têm a última palavra no governo.', 'Vaticano, Irã'],
      [
        '**Confessional**',
        'Há uma religião oficial, e outras são mais ou menos toleradas.',
        'Brasil do Império, Inglaterra',
      ],
      ['**Laico**', 'Nenhuma é oficial, e todas são livres.', 'Brasil desde 1890, México'],
      ['**Ateu**', 'O governo combate as religiões.', 'Albânia, de 1967 a 1990'],
    ),
    'Repare na diferença entre os dois últimos, que muita gente confunde. O Estado laico não é contra a fé. Ele não tem uma, do mesmo jeito que o juiz de futebol não tem time enquanto apita.',
    'Os exemplos reais têm misturas. O Irã elege um presidente, mas acima dele está um líder religioso. Na Inglaterra, o rei é chefe da igreja oficial, e ninguém é obrigado a frequentá-la.',

    heading('Três verbos proibidos'),
    'A separação brasileira veio por um decreto de janeiro de 1890, semanas depois da República. Hoje ela está na Constituição:',
    quote(
      'É vedado […] estabelecer cultos religiosos ou igrejas, subvencioná-los, embaraçar-lhes o funcionamento ou manter com eles ou seus representantes relações de dependência ou aliança, ressalvada, na forma da lei, a colaboração de interesse público.',
      'Constituição Federal de 1988, artigo 19, inciso I',
    ),
    list(
      '**Estabelecer** é criar ou escolher uma religião para todos.',
      '**Subvencionar** é sustentar uma igreja com o dinheiro público.',
      '**Embaraçar** é atrapalhar: negar o alvará ao terreiro, por exemplo.',
    ),
    'O fim da frase abre uma porta. Governo e igreja podem colaborar quando o serviço é de todos, como num hospital. E há casos que ainda dão briga. Em 2024, o Supremo Tribunal Federal aceitou crucifixos em prédios públicos, por fazerem parte da tradição cultural; quem discorda pergunta como se sente ali a pessoa de outra fé.',
    callout(
      'No Acre',
      'Católicos, evangélicos, gente de terreiro, pajés e quem não tem religião moram na mesma rua. Do Acre também saiu o Santo Daime, fundado por Raimundo Irineu Serra, maranhense negro que veio trabalhar nos seringais. A **liberdade de crença** protege a todos. Ofender ou impedir alguém por causa da religião é **intolerância religiosa**, e é crime. O Disque 100 recebe denúncias.',
    ),
  ],

  activities: [
    choice('laico', {
      title: 'O juiz apitou certo?',
      instruction: 'Todos os casos são inventados. O Estado foi laico?',
      options: ['Foi laico', 'Deixou de ser'],
      items: [
        {
          text: 'Com verba da saúde, a prefeitura troca o telhado da igreja do prefeito.',
          answer: 1,
          why: 'Sustentou um culto com o dinheiro de quem tem outra fé, ou nenhuma.',
        },
        {
          text: 'Uma aluna guarda o sábado por motivo religioso. A escola marca a prova dela para outro dia.',
          answer: 0,
          why: 'Uma lei de 2019 garante essa troca. A matéria cobrada continua a mesma.',
        },
        {
          text: 'No salão emprestado por um centro espírita, a equipe do posto vacina o bairro inteiro.',
          answer: 0,
          why: 'É colaboração de interesse público: ninguém precisou rezar para ser vacinado.',
        },
        {
          text: 'A diretora de uma escola pública põe no regulamento uma oração antes da merenda.',
          answer: 1,
          why: 'Obrigar todos a rezar é escolher uma religião por eles.',
        },
        {
          text: 'Um vereador pastor defende uma creche com números sobre mães que trabalham.',
          answer: 0,
          why: 'Religiosos podem ter cargos. As razões dele valem para qualquer morador.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Por que uma pessoa muito religiosa pode preferir viver num Estado sem religião?',
      hint: 'Conte a história de Abreu e Lima trocando as peças: imagine que a religião oficial fosse outra, e que essa pessoa é que ficasse de fora.',
    },
    {
      ask: 'A turma quer um momento de silêncio e emoção na formatura. Escreva uma abertura em que todos caibam e ninguém precise fingir.',
      hint: 'Pense em como um time faz para homenagear alguém antes do jogo. O que há ali que não pertence a nenhuma fé?',
    },
  ],

  curiosities: [
    'O menor país do mundo é uma teocracia: o Vaticano tem menos de meio quilômetro quadrado.',
    'O casamento civil também é de 1890. Até então, para quase todo mundo, casar era coisa de igreja.',
  ],

  quiz: {
    key: 'BBBBB',
    questions: [
      {
        q: 'O que define um Estado laico?',
        right: [
          'Ficar à mesma distância de todas as crenças',
          'O governo não adota, não sustenta e não persegue nenhuma religião. Por isso cada pessoa pode ter a sua, mudar de fé ou não ter nenhuma.',
        ],
        wrong: [
          [
            'Dar a mesma ajuda em dinheiro a todas as crenças',
            'Parece justo, e ainda seria sustentar cultos, inclusive com o dinheiro de quem não segue nenhum.',
          ],
          [
            'Dar preferência à crença da maior parte do povo',
            'Com uma religião preferida, o Estado seria confessional, ainda que a maioria gostasse.',
          ],
          [
            'Manter as crenças longe das ruas e das praças',
            'A procissão e o culto ao ar livre podem acontecer. Empurrar a fé para dentro de casa é coisa do Estado ateu.',
          ],
          [
            'Entregar os cargos a quem não segue crença alguma',
            'Um padre ou uma mãe de santo pode se candidatar; a lei que fizer é que vale para todos.',
          ],
        ],
      },
      {
        text: [
          'Senhores vereadores, da missa e do altar cuidam os devotos, e é assim que deve ser. Quem reza que pague as velas. Escrevo pelo que sai à rua: o mastro enfeitado, o mingau servido a quem chega, de qualquer fé ou de nenhuma, e o toque das caixas, que meu avô aprendeu com um vizinho de terreiro. Dos sete caixeiros restam dois. Se eles se forem sem ensinar a ninguém, a igreja continua de pé e a festa acaba. O município tem um livro onde escreve o que não quer esquecer. Há lugar nele para mais uma linha.',
          source('Carta de Adalgisa, de uma vila do Pará. Escrita para este livro.'),
        ],
        q: 'A autora da carta quer que os vereadores',
        right: [
          'registrem um saber que está desaparecendo.',
          'O “livro” é o registro do patrimônio do município. Proteger um saber que é de todos não sustenta nenhum culto, e cabe num Estado laico.',
        ],
        wrong: [
          [
            'parem de dar dinheiro à igreja da vila.',
            'Ela concorda com isso logo na abertura, sem fazer do assunto um pedido.',
          ],
          [
            'paguem por igual as festas de cada religião.',
            'A carta cita várias crenças para mostrar que a festa é de todos; verba ela não pede.',
          ],
          [
            'abram a festa aos moradores de outra fé.',
            'A rua já recebe todo mundo: o mingau é servido a quem chega.',
          ],
          [
            'salvem da ruína um templo muito antigo.',
            'O templo não corre perigo, e é isso que ela lamenta com ironia.',
          ],
        ],
      },
      {
        text: [
          'Vendi a mula, afinal. Procurei um cartório e me mandaram ao templo: aqui, o juro, a herança e até o número de testemunhas vêm do livro sagrado. Quem o interpreta é um conselho de doze anciãos do altar, que também nomeia os ministros e demite os juízes. O povo elege os chefes de bairro, e com muita festa. Meu hospedeiro é de outra crença. Reza em casa, paga um imposto a mais e não se queixa: já morou numa terra em que rezar dava cadeia.',
          source('Carta de uma viajante, num país inventado para este livro.'),
        ],
        q: 'Pelo que conta a viajante, nesse país',
        right: [
          'o poder maior pertence a autoridades da fé.',
          'Os anciãos interpretam a lei, nomeiam ministros e demitem juízes. É uma teocracia, mesmo havendo eleição para cargos menores.',
        ],
        wrong: [
          [
            'a fé oficial convive com um governo civil.',
            'Num Estado confessional, os ministros não dependeriam de um conselho religioso.',
          ],
          [
            'a prática de uma religião pode dar cadeia.',
            'Isso acontecia na terra onde o hospedeiro morou antes.',
          ],
          [
            'a lei trata do mesmo modo todas as crenças.',
            'O imposto a mais do hospedeiro desmente a igualdade.',
          ],
          [
            'o voto popular decide quem comanda o país.',
            'O povo escolhe chefes de bairro; acima deles, ninguém é eleito.',
          ],
        ],
      },
      {
        text: [
          'Uma igreja e um terreiro da mesma rua pedem licença para funcionar à noite, com os mesmos documentos. A igreja a recebe em uma semana. O terreiro ouve há oito meses que falta um carimbo, e em toda festa aparece um fiscal.',
        ],
        q: 'O que a prefeitura fez de proibido ao Estado laico?',
        right: [
          'Pôs obstáculos no caminho de um dos cultos',
          'O carimbo que nunca chega e o fiscal de toda festa atrapalham só o terreiro. É o que a Constituição chama de embaraçar.',
        ],
        wrong: [
          [
            'Pagou as despesas de um dos cultos',
            'A igreja recebeu uma licença, a que tinha direito, e nenhum recurso.',
          ],
          [
            'Tornou oficial a fé de um dos cultos',
            'A preferência aparece no tratamento, mas nenhum ato da prefeitura declarou uma fé oficial.',
          ],
          [
            'Deixou um dos cultos sem fiscalização',
            'A igreja apresentou os documentos, e funcionar com licença é o normal.',
          ],
          [
            'Fez aliança com os chefes de um dos cultos',
            'A pressa com a igreja pode dar essa desconfiança. No caso, porém, não se conta nenhum acordo.',
          ],
        ],
      },
      {
        text: [
          'Dizem os colegas que, separada do governo, a Igreja ficará pobre, e o povo, sem rumo. Também temi isso, e por isso fui ver. Do outro lado da serra, fez-se a separação há vinte anos. Os sinos tocam, as procissões cresceram, e ninguém pergunta a fé do ferreiro antes de enterrá-lo. Rio abaixo, é a mesma coisa. Chegam ali famílias da Europa que passam diante do nosso porto sem descer, e o que se pagava aos bispos paga professores. Não vos peço a coragem dos pioneiros. Peço que olheis pela janela.',
          source('Discurso de um deputado, escrito para este livro como se fosse de 1889.'),
        ],
        q: 'O deputado sustenta a separação entre Igreja e Estado com o argumento de que ela',
        right: [
          'já deu certo em terras vizinhas.',
          'Ele descreve dois lugares próximos e conclui: “olheis pela janela”. Sinos, famílias e professores são detalhes dessa prova pelo exemplo.',
        ],
        wrong: [
          [
            'atrai imigrantes de outra fé.',
            'As famílias da Europa são um dos bons efeitos que ele viu na viagem.',
          ],
          [
            'poupa dinheiro para o ensino.',
            'Os professores pagos entram como mais um resultado, em meia frase.',
          ],
          [
            'liberta a Igreja do governo.',
            'Seria um bom argumento, e há religiosos que o usam. O deputado não passa por ele.',
          ],
          ['exige ousadia dos deputados.', 'Ele diz o contrário: não é preciso ser pioneiro.'],
        ],
      },
    ],
  },
});
