/*
 * Assembles the lesson on debate and school participation, and exports what topic returns for it.
 * The reading moves from the places where a voice counts, to the documents of a meeting, to the
 * turns of a debate and finally to ways of disagreeing and deciding. The activities and quiz draw
 * on those same stages: reveal walks through the levels of participation, turn rehearses a
 * réplica, and the quiz takes its wrong alternatives largely from neighbouring terms of the same
 * reading. Helper calls can nest, as where a quiz passage holds a list between its title and its
 * source, and inner calls finish before outer ones.
 */
import { callout, figure, heading, list, reveal, source, table, topic } from '#book/write.ts';
import { turn } from './games.ts';

/**
 * Within turn, options and why are parallel arrays, unlike the single why string that ask takes in
 * the previous lesson. Index 1 picks both the calendar reply and the explanation that it meets the
 * objection, so the two arrays must keep equal length and order. The reveal items also depend on
 * order, since the instruction promises a path from the desk to the Câmara. Quiz explanations
 * quote their own passages and sums: with 60 in favour, 25 against and 5 undecided, the 25 rule
 * out Consenso and the 5 are the Abstenção. Changing a number or a line of dialogue means
 * rereading all four explanations.
 */
export default topic({
  id: 't12',
  title: 'Debate e participação',
  skills: ['EM13LP25', 'REC9EF1'],

  reading: [
    'O bebedouro quebrou em março. Em abril, todo mundo reclamava no corredor. Em maio, uma turma levou o caso à reunião, com uma proposta escrita, e saiu de lá com uma data para o conserto. A sede era a mesma desde o começo; o que mudou foi o lugar e o jeito de falar.',
    heading('Onde a sua voz conta'),
    table(
      ['Espaço', 'Quem participa, e para quê'],
      [
        '**Grêmio**',
        'Estudantes eleitos pelos colegas. Trata de interesses e projetos dos alunos.',
      ],
      [
        '**Conselho escolar**',
        'Direção, professores, funcionários, famílias e alunos. Trata de verbas e rumos da escola.',
      ],
      ['**Associação de moradores**', 'Vizinhos. Trata de problemas do bairro ou do ramal.'],
      [
        '**Audiência pública**',
        'Autoridades e qualquer cidadão. Trata de leis e obras, antes da decisão.',
      ],
    ),
    'Organizar um grêmio livre é direito dos estudantes, garantido por lei federal desde 1985. Quando todos os membros de um grupo se reúnem para decidir, temos uma **assembleia**.',
    'Reunião também tem seus textos. O **edital** convoca, com dia, hora e local. A **pauta** lista os assuntos. A **ata** registra o que foi dito e decidido. O **estatuto** reúne as regras permanentes do grupo.',
    heading('O debate regrado'),
    'No bate-boca, ganha quem grita. No **debate regrado**, cada pessoa tem seu **turno de fala**, com tempo marcado. O **mediador** distribui a palavra sem tomar partido, os debatedores defendem posições, o secretário anota e a plateia pergunta no momento combinado.',
    figure('12-debate.svg', {
      alt: 'Uma sala de debate. No centro, a mediadora, com uma ampulheta. De cada lado, um debatedor atrás de um púlpito; só a da esquerda fala. Na frente, o secretário escreve. Embaixo, a plateia, de costas.',
      caption: 'Cada um com a sua tarefa. De quem é o turno agora?',
    }),
    list(
      '**Abertura**: cada lado apresenta sua posição.',
      '**Réplica**: um lado responde ao que o outro disse.',
      '**Tréplica**: quem foi contestado responde à réplica.',
      '**Considerações finais**: cada lado resume o que defendeu.',
    ),
    heading('Discordar e continuar conversando'),
    'Algumas frases fazem a conversa andar. Você pode **pedir esclarecimento**: “O que você chama de atraso?”. Pode **conceder**, aceitando uma parte: “Nisso você tem razão, mas…”. Pode **refutar**, mostrando o erro: “Os registros dizem outra coisa”. E pode **propor um acordo**: “E se testássemos por um mês?”.',
    'O alvo é sempre a ideia, e não a pessoa. “Essa conta não fecha” abre uma discussão; “você não sabe fazer conta” encerra uma amizade.',
    'No fim, é preciso decidir. Há **consenso** quando a conversa chega a uma proposta que todos aceitam. Sem ele, vota-se, e vale a maioria. Quem não quer escolher um lado declara **abstenção**. E a decisão só vale se houver **quórum**, o número mínimo de presentes.',
    callout(
      'Se a voz treme',
      'Leve três linhas no papel: o problema, um exemplo e a proposta. Pode ler. Quem está ouvindo quer saber o que você pensa e repara no tremor bem menos do que você imagina.',
    ),
  ],

  activities: [
    reveal('participacao', {
      title: 'Mapa da participação',
      instruction: 'Da sua carteira até a Câmara, há uma porta em cada nível.',
      form: 'timeline',
      single: true,
      items: [
        {
          label: 'Na turma',
          title: 'Representante de classe',
          text: 'Ouve os colegas e leva os pedidos à coordenação. Comece por aqui.',
        },
        {
          label: 'Na escola',
          title: 'Grêmio e conselho',
          text: 'Você pode votar, montar uma chapa e pedir que um assunto entre na pauta.',
        },
        {
          label: 'Na comunidade',
          title: 'Associação e abaixo-assinado',
          text: 'Um pedido com cem assinaturas e número de protocolo é difícil de esquecer na gaveta.',
        },
        {
          label: 'No município',
          title: 'Câmara, audiências e ouvidoria',
          text: 'As sessões dos vereadores são públicas, e a ouvidoria recebe reclamações de qualquer cidadão.',
        },
      ],
    }),
    turn('turno', {
      title: 'É a sua vez no debate',
      items: [
        {
          text: 'Uma colega diz que a gincana vai atrapalhar as provas. Você sabe que as datas não coincidem, e o mediador lhe dá trinta segundos para a réplica. O que você diz?',
          options: [
            '“Nisso você tem razão; vamos adiar.”',
            '“Pelo calendário, as provas acabam uma semana antes.”',
            '“A gincana vai unir muito as turmas.”',
          ],
          answer: 1,
          why: [
            'Conceder é bom quando o outro está certo. Aqui você cederia a um engano.',
            'Você respondeu exatamente à objeção, com algo que todos podem conferir.',
            'É um bom argumento, mas deixa a preocupação dela sem resposta.',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um problema da sua escola e prepare uma fala de um minuto. A que espaço de participação você a levaria?',
      hint: 'Pergunte-se quem tem poder para resolver: os próprios alunos, a escola ou a prefeitura. Conte um caso que mostre o problema e termine com um pedido que possa ser respondido com sim ou não.',
    },
  ],

  curiosities: [
    'Nos tribunais da antiga Atenas, o tempo de fala era medido por um relógio de água, a clepsidra. Secou, calou.',
    'No Brasil, o voto é permitido a partir dos 16 anos. O grêmio é um bom lugar para treinar antes da estreia.',
    '“Parlamento” é parente de “parler”, falar em francês. É, ao pé da letra, o lugar onde se resolve falando.',
  ],

  quiz: {
    id: 'quiz12',
    key: 'DABCB',
    questions: [
      {
        text: [
          '**Gente da beira do açude!** O poço da dona Vanda secou, e o nosso vai atrás. Quinta-feira, às sete da noite, vamos combinar a vez de cada casa usar a bomba e escolher quem fica com a chave. O diretor da escola emprestou as cadeiras. Um vereador avisou que passa para ouvir. Tragam o caderno das contribuições e uma caneca.',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'Cada espaço de participação tem a sua tarefa. O do cartaz existe para',
        right: [
          'cuidar de problemas comuns de quem mora perto',
          'É a associação de moradores. As casas dividem a bomba, a chave e as contas.',
        ],
        wrong: [
          [
            'ouvir a população antes de votar uma lei',
            'Na audiência pública, quem convoca são as autoridades. O vereador vem só como visita.',
          ],
          [
            'representar os interesses dos estudantes',
            'Essa é a tarefa do grêmio, e o assunto da noite é a água das casas.',
          ],
          [
            'decidir com as famílias os rumos da escola',
            'É o que faz o conselho escolar. Aqui, a escola entra com as cadeiras.',
          ],
        ],
      },
      {
        text: [
          '**Assembleia do grêmio**',
          list(
            'Leitura do que ficou resolvido em abril: 5 minutos.',
            'Uso da quadra aos sábados, com as propostas do 1º e do 3º ano: 20 minutos.',
            'Mudança no artigo 4º, sobre quem pode votar: 15 minutos.',
            'Outros avisos: 10 minutos.',
          ),
          source('Folha escrita para este livro.'),
        ],
        q: 'Numa reunião, um documento como esse serve para',
        right: [
          'mostrar a ordem dos assuntos a tratar',
          'É a pauta. Com ela, todos sabem o que vem agora e quanto tempo há.',
        ],
        wrong: [
          [
            'chamar os participantes com antecedência',
            'O edital faz isso, e traria o dia, a hora e o local.',
          ],
          [
            'registrar o que os presentes decidiram',
            'A ata de abril será lida, mas a folha ainda não conta decisão nenhuma.',
          ],
          [
            'fixar as regras permanentes do grupo',
            'O artigo 4º é do estatuto. Aqui ele aparece como tema de conversa.',
          ],
        ],
      },
      {
        text: [
          '— Som no recreio, não. Ninguém consegue ler.',
          '— Ninguém? Ontem contei nove pessoas lendo, do lado da caixa.',
          '— Nove heróis. Da biblioteca, eu ouço até a respiração do cantor.',
          '— Nisso você tem razão, Odilon. Eu também ouvi.',
          '— Então desliga.',
          '— E se a caixa tocasse às terças e quintas, lá na quadra?',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Debater é discordar e continuar conversando. Com a última fala, a colega de Odilon',
        right: [
          'propõe uma saída que atende aos dois',
          'Ela oferece um acordo: haverá música, com menos dias e mais longe dos livros.',
        ],
        wrong: [
          [
            'mostra que a afirmação dele é falsa',
            'Ela refutou o “ninguém” antes, com a contagem de leitores.',
          ],
          [
            'aceita uma parte do que ele disse',
            'A concessão veio antes, em “Nisso você tem razão”.',
          ],
          [
            'pede que ele explique o que defende',
            'É uma pergunta, mas ela já entendeu muito bem o que Odilon quer.',
          ],
        ],
      },
      {
        q: 'Beto apresentou sua posição. Em seguida, Nara ganhou um minuto para responder ao que ele disse. Como se chama o turno de Nara?',
        right: ['Réplica', 'É a primeira resposta à fala do outro lado.'],
        wrong: [
          ['Tréplica', 'A tréplica será de Beto, se ele responder a Nara.'],
          ['Abertura', 'Na abertura se expõe a própria posição, como Beto fez.'],
          ['Mediação', 'Mediar é distribuir a palavra, sem entrar na disputa.'],
        ],
      },
      {
        q: 'Na assembleia, 60 alunos votaram a favor da gincana e 25 contra. Outros 5, presentes, preferiram não escolher. Como a ata registra a atitude desses cinco?',
        right: ['Abstenção', 'Eles participaram da reunião sem apoiar nenhum lado.'],
        wrong: [
          ['Consenso', 'Consenso é o acordo de todos, e houve divisão.'],
          ['Quórum', 'Quórum é o mínimo de presentes para a votação valer.'],
          ['Concessão', 'Conceder é admitir parte do argumento do outro.'],
        ],
      },
    ],
  },
});
