import { callout, figure, heading, list, table, topic } from '#book/write.ts';
import { statements } from './practice.ts';

export default topic({
  id: 't01',
  title: 'Debate, seminário e roda de conversa',
  skills: ['LGGOA3C1', 'LGGOA3C2'],

  reading: [
    'A quadra da escola alagou de novo. No recreio, todo mundo fala ao mesmo tempo, e quem grita mais parece ter razão. Para sair do barulho, a turma precisa de um jeito combinado de falar.',
    'Esses jeitos já existem. O pensador russo Mikhail Bakhtin chamou de **gêneros do discurso** as formas mais ou menos estáveis que aprendemos convivendo, como aprendemos a língua. Cada gênero tem um **tema** (do que trata), uma **composição** (a ordem das partes) e um **estilo** (as palavras que escolhe). Tem também uma **finalidade** e uma **esfera**, o lugar social onde circula: a escola, a igreja, o tribunal.',
    heading('Cinco modos de falar em público'),
    figure('01-cadeiras.svg', {
      alt: 'Três salas vistas de cima: no debate, dois grupos frente a frente; no seminário, uma pessoa diante das fileiras; na roda, todos em círculo.',
      caption: 'As cadeiras já contam quem vai falar com quem.',
    }),
    table(
      ['Gênero', 'Para que serve'],
      ['**Debate regrado**', 'Confrontar posições opostas, com tempo marcado.'],
      ['**Seminário**', 'Ensinar ao público o que se pesquisou.'],
      ['**Roda de conversa**', 'Trocar vivências e construir acordos entre iguais.'],
      ['**Entrevista**', 'Obter de alguém, com perguntas, o que essa pessoa sabe.'],
      ['**Assembleia**', 'Decidir uma pauta pelo voto.'],
    ),
    'No debate, o **mediador** não toma partido. Ele apresenta a questão, distribui a palavra, controla o tempo, traz de volta quem foge do assunto e resume as posições no fim. Na roda, a palavra circula, e vale a **escuta ativa**: ouvir para entender, antes de preparar a resposta.',
    'O seminário tem cinco momentos. A **abertura** cumprimenta e apresenta o grupo. A **introdução** anuncia o tema e o roteiro. O **desenvolvimento** explica dados e exemplos. A **conclusão** retoma o essencial. Na **discussão**, o público pergunta.',
    heading('Com que se sustenta uma ideia'),
    'A posição que você defende é a **tese**. As razões que a sustentam são os **argumentos**:',
    list(
      '**De autoridade**: a palavra de quem entende do assunto.',
      '**De dados**: números obtidos em contagem ou pesquisa.',
      '**De exemplo**: um caso concreto.',
      '**De causa e efeito**: uma coisa leva à outra.',
      '**De analogia**: a semelhança com uma situação de outro tipo.',
    ),
    'O outro lado também joga. O **contra-argumento** traz uma razão nova para a posição contrária. A **refutação** mostra que a prova do adversário está errada. A **concessão** admite que ele acerta num ponto. Já a **retomada** repete o que ele disse, para conferir, e a **proposta** sugere o que fazer.',
    callout(
      'No Acre',
      'Em 1985, seringueiros de vários estados se reuniram em Brasília, com Chico Mendes entre eles. Das falas daquele encontro ganhou força a proposta das reservas extrativistas. Conversa organizada pode mudar um mapa.',
    ),
  ],

  activities: [
    statements(
      'vf-t01',
      [
        'No debate regrado, os dois lados têm o mesmo tempo de fala.',
        true,
        'A igualdade de tempo impede que vença quem tem mais fôlego.',
      ],
      [
        'Ao fim de cada rodada, o mediador diz com qual lado concorda.',
        false,
        'Ele pode resumir as posições, mas guarda a própria opinião.',
      ],
      [
        'A roda de conversa termina com a votação da melhor fala.',
        false,
        'Ninguém compete na roda: o grupo constrói um entendimento comum.',
      ],
      [
        'As perguntas do público fazem parte do seminário.',
        true,
        'Elas formam a discussão, o último dos cinco momentos.',
      ],
      [
        'Escutar ativamente é preparar a resposta enquanto o outro fala.',
        false,
        'Quem ensaia a resposta perde metade do que foi dito.',
      ],
    ),
  ],

  questions: [
    {
      title: 'Tese e argumentos',
      ask: 'Escolha um problema da sua escola. Escreva uma tese e dois argumentos de tipos diferentes.',
      hint: 'Comece com “A escola deveria…”. Depois procure algo que você possa contar e um caso que tenha visto.',
    },
  ],

  curiosities: [
    'Na Atenas antiga, um relógio de água media a fala nos tribunais. Debater já era coisa de cidadão, mas mulheres e escravizados ficavam de fora.',
    'Escuta de verdade é artigo raro. Faça o teste: no próximo recreio, conte quantas frases chegam ao ponto final.',
    'Paulo Freire alfabetizava adultos em rodas, os círculos de cultura. A experiência mais famosa foi em Angicos, em 1963.',
    'Falar em público pesa em entrevista de emprego e em reunião de associação. E se aprende: a perna treme menos a cada vez.',
  ],

  quiz: {
    id: 'qt01',
    label: 'Tema 01',
    key: 'ABCDEABCDE',
    questions: [
      {
        q: 'Duas equipes vão defender respostas contrárias à pergunta “O ramal deve ser asfaltado?”. Cada fala terá dois minutos, e nada será votado. Que gênero é esse?',
        right: ['Debate regrado', 'Há posições opostas e tempo igual para cada uma.'],
        wrong: [
          ['Seminário', 'No seminário, um grupo ensina o que estudou, sem equipe adversária.'],
          ['Roda de conversa', 'A roda não divide os participantes em lados.'],
          ['Entrevista', 'Nela, um pergunta e o outro informa.'],
          ['Assembleia', 'A assembleia existe para chegar a uma votação.'],
        ],
      },
      {
        q: 'O grupo de Iara vai à casa de uma parteira com oito perguntas prontas, para registrar o que ela sabe. Que gênero vai praticar ali?',
        right: ['Entrevista', 'As perguntas buscam o conhecimento de uma pessoa.'],
        wrong: [
          ['Seminário', 'Ele virá depois, se o grupo expuser à turma o que aprendeu.'],
          ['Roda de conversa', 'Na roda, todos contariam suas vivências por igual.'],
          ['Debate regrado', 'Ninguém foi contestar a parteira.'],
          ['Assembleia', 'A visita não tem pauta para decidir.'],
        ],
      },
      {
        q: '“Contamos 140 copos descartáveis no lixo em um único recreio”, diz Caio, defendendo as canecas. Que tipo de argumento ele usa?',
        right: ['De dados', 'A força da fala está no resultado de uma contagem.'],
        wrong: [
          ['De autoridade', 'Caio não cita nenhum especialista.'],
          ['De exemplo', 'O exemplo narraria o caso de alguém, em vez de medir o problema.'],
          ['De causa e efeito', 'Ele não diz o que os copos provocam.'],
          ['De analogia', 'Faltaria comparar o lixo com outra situação.'],
        ],
      },
      {
        q: '“Aluno sem pausa é como terra de roçado sem descanso”, diz Bia, a favor de um recreio maior. Seu argumento é:',
        right: [
          'De analogia',
          'Ela aproxima duas situações de tipos diferentes, o estudo e o plantio.',
        ],
        wrong: [
          ['De autoridade', 'Seria preciso recorrer a quem pesquisa o descanso.'],
          ['De dados', 'Nada foi contado nem medido.'],
          ['De exemplo', 'Bia não relata o que houve com um aluno ou uma escola.'],
          ['De causa e efeito', 'Ela não chega a dizer o que a falta de pausa provoca.'],
        ],
      },
      {
        q: 'Num seminário sobre a cheia, Davi diz: “Vejam agora, neste segundo gráfico, como o rio subiu em março”. Em que momento o grupo está?',
        right: ['Desenvolvimento', 'É a hora de explicar os dados, um a um.'],
        wrong: [
          ['Abertura', 'Os cumprimentos já ficaram para trás.'],
          ['Introdução do tema', 'A introdução anuncia o roteiro, sem examinar gráficos.'],
          ['Conclusão', 'Para concluir, ele retomaria o que já mostrou.'],
          ['Discussão', 'Davi segue a exposição, sem responder ao público.'],
        ],
      },
      {
        q: 'A questão do debate é o uniforme. Um aluno começa a reclamar da merenda, e a mediadora intervém: “E o que isso tem a ver com a nossa pergunta?”. Que tarefa ela cumpre?',
        right: ['Manter o foco', 'Ela traz de volta quem se afastou do assunto.'],
        wrong: [
          ['Controlar o tempo', 'O problema não foi a duração da fala.'],
          ['Distribuir a palavra', 'O mesmo aluno continua com a vez.'],
          ['Resumir as posições', 'O resumo juntaria o que os dois lados disseram.'],
          ['Apresentar a questão', 'Isso foi feito no começo; agora ela corrige um desvio.'],
        ],
      },
      {
        q: 'Primeira a falar no debate, Lena diz apenas: “Para nós, ler no papel ensina mais do que ler na tela”. As razões virão depois. O que ela apresentou?',
        right: ['Tese', 'É a posição que os argumentos terão de sustentar.'],
        wrong: [
          ['Refutação', 'Refutar é derrubar uma prova, e o outro lado ainda nem falou.'],
          ['Concessão', 'Lena não dá razão ao adversário em ponto nenhum.'],
          ['Retomada', 'Retomar seria repetir a ideia de alguém para conferir.'],
          ['Proposta', 'Ela diz o que pensa, sem sugerir uma ação.'],
        ],
      },
      {
        q: 'De tanto ir ao arraial, Téo aprendeu como funciona o leilão. Ele explica ao primo: “Isso existe para juntar o dinheiro do telhado da capela”. De que traço do gênero ele fala?',
        right: ['A finalidade', 'Téo diz para que o leilão serve.'],
        wrong: [
          ['A composição', 'Composição é a ordem das partes: prenda, lances, “vendido”.'],
          ['O tema', 'O assunto das falas são as prendas e os preços.'],
          ['O estilo', 'O estilo está no vocabulário brincalhão do leiloeiro.'],
          ['A esfera', 'Ela responde a “onde circula?”, e ele respondeu a “para quê?”.'],
        ],
      },
      {
        q: '“Se entendi bem, você quer a feira no sábado, é isso?”, pergunta Nara antes de dar sua opinião. Que movimento ela faz?',
        right: ['Retomada', 'Nara repete a ideia do colega para ter certeza dela.'],
        wrong: [
          ['Concessão', 'Entender uma ideia ainda não é admitir que ela acerta.'],
          ['Refutação', 'Nenhuma prova foi derrubada.'],
          ['Proposta', 'A sugestão do sábado partiu do outro.'],
          ['Contra-argumento', 'Ela ainda não deu razão alguma contra o sábado.'],
        ],
      },
      {
        q: 'Na mesma escola, Jonas fez dois seminários para ensinar a turma, com as mesmas partes e a mesma linguagem formal. O primeiro tratou da falta de água; o segundo, das queimadas. O que mudou?',
        right: ['O tema', 'Trocou-se o assunto, e o gênero continuou o mesmo.'],
        wrong: [
          ['O estilo', 'Mudaria se ele passasse da fala formal à gíria.'],
          ['A composição', 'As partes se repetiram nas duas apresentações.'],
          ['A finalidade', 'Nas duas vezes, ele queria ensinar.'],
          ['A esfera', 'Os dois seminários circularam na escola.'],
        ],
      },
    ],
  },
});
