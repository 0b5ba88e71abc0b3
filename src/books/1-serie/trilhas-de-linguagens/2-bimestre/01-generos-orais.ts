/*
 * Defines one topic on spoken genres as pure data: a reading, a true-or-false activity, open
 * questions, curiosities and a ten-question quiz. The reading comes first because the rest leans
 * on its vocabulary: the activity and the quiz reuse its genres, its kinds of argument, the
 * mediator's tasks and the moments of a seminar. Small helpers build the headings, tables, lists
 * and source notes, and they are mixed with plain strings in the same arrays. Nothing here keeps
 * state or runs later; the finished object goes through `topic` and is exported.
 */
import { callout, figure, heading, list, source, table, topic } from '#book/write.ts';
import { statements } from './practice.ts';

/**
 * The number 01 recurs in `t01`, `vf-t01`, `qt01` and `Tema 01`, so a copied topic needs all four
 * changed. `key` holds ten letters from A to E, matching ten questions with five answers each, one
 * right and four wrong; keep those counts in step. Every answer is paired with its own feedback,
 * which often cites the passage: the seminar question is settled by “Roçado, tipiti, forno”, so
 * altering that speech breaks its explanation. Likewise, the activity calls the discussion the
 * last of five moments, which holds only while the reading lists five. In `statements`, the
 * boolean is the claim's truth: true for the first and fourth.
 */
export default topic({
  id: 't01',
  title: 'Debate, seminário e roda de conversa',
  skills: ['LGGOA3C1', 'LGGOA3C2'],

  reading: [
    'A escola ganhou um ventilador, e há quatro salas. No recreio, todo mundo fala ao mesmo tempo, e quem grita mais parece ter razão. Para sair do barulho, a turma precisa de um jeito combinado de falar.',
    'Esses jeitos já existem. O pensador russo Mikhail Bakhtin chamou de **gêneros do discurso** as formas mais ou menos estáveis que aprendemos convivendo, como aprendemos a língua. Cada gênero tem um **tema** (do que trata), uma **composição** (a ordem das partes) e um **estilo** (as palavras que escolhe). Tem também uma finalidade e uma esfera, o lugar social onde circula: a escola, a igreja, o tribunal.',
    heading('Cinco modos de falar em público'),
    figure('01-cadeiras.svg', {
      alt: 'Três salas vistas de cima: no debate, dois grupos frente a frente; no seminário, uma pessoa diante das fileiras; na roda, todos em círculo.',
      caption: 'As cadeiras já contam quem vai falar com quem.',
    }),
    table(
      ['Gênero', 'Para que serve'],
      ['Debate regrado', 'Confrontar posições opostas, com tempo marcado.'],
      ['Seminário', 'Ensinar ao público o que se pesquisou.'],
      ['Roda de conversa', 'Trocar vivências e construir acordos entre iguais.'],
      ['Entrevista', 'Obter de alguém, com perguntas, o que essa pessoa sabe.'],
      ['Assembleia', 'Decidir uma pauta pelo voto.'],
    ),
    'No debate, o **mediador** não toma partido. Ele apresenta a questão, distribui a palavra, controla o tempo, traz de volta quem foge do assunto e resume as posições no fim. Na roda, a palavra circula, e vale a **escuta ativa**: ouvir para entender, antes de preparar a resposta.',
    'O seminário tem cinco momentos. A abertura cumprimenta e apresenta o grupo. A introdução anuncia o tema e o roteiro. O desenvolvimento explica dados e exemplos. A conclusão retoma o essencial. Na discussão, o público pergunta.',
    heading('Com que se sustenta uma ideia'),
    'A posição que você defende é a **tese**. As razões que a sustentam são os **argumentos**:',
    list(
      'De autoridade: a palavra de quem entende do assunto.',
      'De dados: números obtidos em contagem ou pesquisa.',
      'De exemplo: um caso concreto.',
      'De causa e efeito: uma coisa leva à outra.',
      'De analogia: a semelhança com uma situação de outro tipo.',
    ),
    'O outro lado também joga. O **contra-argumento** traz uma razão nova para a posição contrária. A **refutação** mostra que a prova do adversário está errada. A **concessão** admite que ele acerta num ponto. Já quem retoma repete o que ele disse, para conferir, e quem propõe sugere o que fazer.',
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
    {
      title: 'As cadeiras falam',
      ask: 'Desenhe, vistas de cima, as cadeiras da última reunião em que você esteve. O que a posição delas dizia sobre quem podia falar?',
      hint: 'Pode ter sido na igreja, na associação, na aldeia ou na cozinha. Marque com setas para onde as pessoas olhavam.',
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
        text: [
          'Gente, ontem passamos o recreio inteiro discutindo o poço da escola. Metade jura que a água é boa; a outra metade jura que não. Teve até quem pedisse para levantar a mão. Só que eu saí de lá como entrei: ninguém soube me dizer o que é um coliforme. O pessoal do 3º ano passou dois meses com essa água no laboratório e tem cartaz, tabela, tudo. Chamei os quatro para quinta.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Cada gênero oral atende a uma necessidade. Pela mensagem, a turma precisa de um encontro para',
        right: [
          'aprender com quem já estudou o assunto',
          'Opinião havia de sobra. Faltava conhecimento, e é isso que um seminário oferece.',
        ],
        wrong: [
          [
            'confrontar as razões de dois lados',
            'O recreio já foi um debate, e ninguém saiu dele sabendo mais.',
          ],
          [
            'contar e ouvir o que cada um viveu',
            'A roda troca vivências. A dúvida sobre o poço pede análise.',
          ],
          [
            'escolher uma saída pelo voto',
            'Houve quem quisesse votar, mas uma votação não limpa nem suja a água.',
          ],
          [
            'registrar as lembranças de uma pessoa',
            'Isso é trabalho de entrevista. Os convidados trazem resultados de pesquisa.',
          ],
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
        q: '“Aluno sem pausa é como terra de roçado sem descanso”, diz Elenir, a favor de um recreio maior. Seu argumento é:',
        right: [
          'De analogia',
          'Ela aproxima duas situações de tipos diferentes, o estudo e o plantio.',
        ],
        wrong: [
          ['De autoridade', 'Seria preciso recorrer a quem pesquisa o descanso.'],
          ['De dados', 'Nada foi contado nem medido.'],
          ['De exemplo', 'Elenir não relata o que houve com um aluno ou uma escola.'],
          ['De causa e efeito', 'Ela não chega a dizer o que a falta de pausa provoca.'],
        ],
      },
      {
        text: [
          'Oi, vó, a senhora veio! Gente, aquela é a minha avó, que me ensinou a torrar farinha. Com ela aprendi que farinha ruim começa na mandioca colhida fora de hora, e por isso partimos do roçado. Dali vamos ao tipiti, onde a massa é espremida. O forno fica por último: queimei dois dedos por causa dele. As perguntas, podem ir juntando.',
          source('Fala de um seminário, escrita para este livro.'),
        ],
        q: 'Nesse momento do seminário, a expositora se ocupa sobretudo de',
        right: [
          'anunciar o caminho da exposição',
          'Roçado, tipiti, forno: é o roteiro, próprio da introdução.',
        ],
        wrong: [
          ['cumprimentar quem veio assistir', 'A avó ganhou um oi, e a fala seguiu adiante.'],
          [
            'explicar um resultado da pesquisa',
            'A mandioca fora de hora aparece para justificar por onde se começa. A explicação virá depois.',
          ],
          ['retomar o que já foi mostrado', 'Nada foi mostrado ainda: o forno “fica por último”.'],
          ['responder às dúvidas da plateia', 'As perguntas estão sendo juntadas para o fim.'],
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
        text: [
          'Em dezembro, nossa horta dava couve para a merenda e ainda sobrava para a barraca de sábado. Cada turma regava no seu dia. Em fevereiro, encontramos um quintal de mato e três pés de couve secos. O boldo da dona Aldenora sobreviveu, porque é teimoso como ela. A terra não sabe o que é calendário escolar. Um portão destrancado e uma lista de vizinhos custariam menos do que recomeçar do zero a cada ano.',
          source('Texto de opinião escrito para este livro.'),
        ],
        q: 'A tese é a posição que um texto defende. Para esse autor, a horta da escola deveria',
        right: [
          'continuar aberta nas férias',
          'Entre dezembro e fevereiro ninguém entrou, e tudo secou. O portão e os vizinhos são a saída proposta.',
        ],
        wrong: [
          [
            'vender uma parte do que colhe',
            'A barraca de sábado já existia e só mostra a fartura.',
          ],
          ['ser cuidada por todas as turmas', 'Isso já acontecia durante as aulas.'],
          [
            'plantar mais remédios de quintal',
            'O boldo resistiu, e o autor brinca com isso, sem pedir outros.',
          ],
          [
            'mudar para mais perto da cozinha',
            'A couve vai para a merenda, mas a distância não é problema no texto.',
          ],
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
        text: [
          '**Ivanete:** O uniforme novo é bonito, mas a escola só avisou em janeiro. Lá em casa somos três, e o dinheiro deu para uma camisa.',
          '**Nelma:** Espere. Três irmãos, uma camisa, e o aviso em cima da hora. Então o uniforme, em si, você aceita; o que não aceita é o prazo. É por aí?',
          '**Ivanete:** É por aí.',
          source('Trecho de um debate, escrito para este livro.'),
        ],
        q: 'O que Nelma faz com a fala da adversária?',
        right: [
          'Repete a ideia para conferir se entendeu',
          'É a retomada: antes de discutir, ela se certifica do que a outra defende.',
        ],
        wrong: [
          [
            'Mostra que a prova apresentada está errada',
            'Seria uma refutação. Nelma não duvida da camisa nem do aviso.',
          ],
          [
            'Traz uma razão nova para o lado contrário',
            'Seria um contra-argumento. Todas as razões ali são de Ivanete.',
          ],
          [
            'Reconhece que a outra acerta num ponto',
            'Seria uma concessão. Quem aceita alguma coisa, na frase, é Ivanete.',
          ],
          [
            'Sugere uma saída que sirva para as duas',
            'O prazo foi apontado como problema, e ninguém propôs outro.',
          ],
        ],
      },
      {
        text: [
          'Sei cantar pedra desde pequena: o 22 é “dois patinhos na lagoa”, e quem erra o bordão leva vaia. Sei que o bingo paga o motor da luz, que se joga no terreiro da igreja e que conversa de roçado fica para depois. Domingo tia Osmarina ficou rouca e me deu o microfone. Cantei três pedras lindas. Ninguém marcou nada. Eu não tinha mostrado o prêmio nem esperado as cartelas, e o povo achou que era ensaio.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Aprendemos os gêneros do discurso convivendo com quem os usa. O que a narradora ainda precisava aprender do bingo?',
        right: [
          'A ordem das partes',
          'Prêmio, cartelas e só então as pedras: faltava a ela a composição do gênero.',
        ],
        wrong: [
          ['O jeito de dizer', 'Esse estilo ela domina, com bordão e tudo.'],
          ['O assunto que cabe ali', 'Ela sabe até que conversa deve esperar.'],
          ['A finalidade do encontro', 'O motor da luz depende daquele dinheiro, e ela sabe.'],
          ['O lugar onde ele circula', 'O terreiro da igreja é velho conhecido dela.'],
        ],
      },
    ],
  },
});
