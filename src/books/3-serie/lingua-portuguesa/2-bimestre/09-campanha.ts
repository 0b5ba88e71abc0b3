/*
 * Builds one Portuguese lesson on campaign language as plain data and hands it to topic(), whose
 * result is the default export. The reading comes first and defines the terms (slogan, palavra de
 * ordem, jingle, promessa vaga, apelo à identificação) that the quizzes then use as answer
 * options, so renaming or dropping a term there affects the questions too. A one-question mini
 * quiz practises the idea of appeals, two open prompts ask for writing, and a ten-question quiz
 * closes the lesson. Nothing is computed here and no state is kept; strings and the results of the
 * imported helpers are simply nested in reading order.
 */
import { callout, figure, heading, list, quiz, source, table, topic, verse } from '#book/write.ts';

/**
 * The ids share the suffix s09, so change them together. The final quiz's key has ten letters for
 * ten questions, and each question offers one right and four wrong options, matching the range A
 * to E; adding, removing or reordering questions means revisiting the key. Each option there pairs
 * an answer with an explanation, while the mini quiz gives its three wrong options none.
 * Explanations lean on exact details of the passage, so edit both together: the street-light
 * banner states 30 de junho, two pracinhas, twelve posts and today's darkness, which rules out
 * four options and leaves only the responsible party unstated.
 */
export default topic({
  id: 's09',
  title: 'Campanha: a promessa em quatro palavras',
  skills: ['EM13LP23'],

  reading: [
    'Bandeiras a entregar, segundo a caderneta de dona Eugênia:',
    table(
      ['Quem encomendou', 'O que vai no pano'],
      ['Malvina Prates', '“A hora é agora”'],
      ['Conrado Lins', '“Gente que cuida da gente”'],
      ['Iracy Bastos', '“Coragem para mudar”'],
    ),
    source('Candidatos e cidade inventados para este livro.'),
    'Os três disputavam a prefeitura de Vila Novena. Esdras, de sono, trocou os pacotes. Durante quatro dias, a gente de Malvina balançou as bandeiras de Iracy, e a de Iracy, as de Conrado. Ninguém reparou. Nem os candidatos.',

    heading('As peças da campanha'),
    list(
      'O **slogan** é a frase curta que deve grudar.',
      'A **palavra de ordem** é a frase que muitos gritam juntos, quase sempre na rua.',
      'O **jingle** é uma propaganda que aprendeu a cantar.',
      'O **santinho** é o papel com rosto, nome e número que acaba no bolso ou no chão.',
      'O **horário eleitoral** é o tempo que a lei reserva, no rádio e na TV, para candidatos e partidos.',
    ),
    'Se o slogan de um serve ao adversário, ele não promete nada de ninguém. Ou faz uma **promessa vaga**: “mais saúde”, “um novo tempo”. Mais do que quanto? Novo a partir de que dia?',

    heading('Um santinho debaixo da lupa'),
    figure('09-santinho.svg', {
      alt: 'Santinho com uma mulher sorridente, de lenço e avental, com farinha no rosto. Embaixo, em letras grandes: “Gente como você”. No rodapé há linhas miúdas. Uma lupa mostra o que dizem: “30 bancos na praça até maio”.',
      caption: 'Em qual das letras está o compromisso?',
    }),
    'O avental, a farinha e a frase grande dizem: sou igual a você. É o **apelo à identificação**. Pode ser sincero, e não conta o que ela faria na segunda-feira. Quem conta é a letra miúda. Em maio, qualquer criança poderá ir à praça e contar até trinta.',
    'Faça duas perguntas a toda propaganda:',
    list(
      '**O que daqui poderá ser conferido?** Procure quem, o quê, quanto e até quando.',
      '**Por onde mais ela me conquista?** Pela música, pela semelhança, pela esperança, pelo medo, pela raiva de alguém.',
    ),
    'O segundo caminho não é trapaça. Ninguém sai de casa num domingo por amor a uma planilha. O problema começa quando só existe ele.',

    heading('A vassoura de 1960'),
    'Em 1960, Jânio Quadros disputou a Presidência tendo por símbolo uma vassoura. O jingle mandava varrer a “bandalheira”, que era a corrupção. Toda casa tinha uma vassoura, e todo mundo sabia assobiar. Varrer com que lei, começando por onde? A música não dizia. Ele venceu, e renunciou antes de completar sete meses no cargo. O refrão ainda é lembrado.',
    'Em Vila Novena, dona Eugênia destrocou os pacotes e aproveitou para bordar, na bainha de cada bandeira, uma pergunta pequena: “Quanto, e até quando?”',
    callout(
      'O teste da troca',
      'Escolha três slogans de lojas, remédios ou sabões. Troque os nomes entre eles. Algum ainda serve só ao primeiro dono?',
    ),
  ],

  activities: [
    quiz('mini-s09', {
      title: 'Mini quiz: por onde ela conquista?',
      questions: [
        {
          text: [
            '“Eu também já esqueci o feijão no fogo.”',
            source('Frase de um programa eleitoral inventado.'),
          ],
          q: 'Essa frase procura ganhar o eleitor sobretudo',
          right: [
            'pela identificação',
            'O “também” põe os dois na mesma cozinha. Há fogo na frase, mas ela não promete proteger ninguém dele.',
          ],
          wrong: [['pelo medo'], ['pela esperança'], ['pelo orgulho do lugar']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Transforme “Vou cuidar dos jovens” numa promessa que alguém possa conferir daqui a um ano.',
      hint: 'Com “Vou cuidar dos cachorros”, as perguntas seriam: quais, quantos, onde, até quando? Poderia sair algo como “Até outubro, a vacina passa pelas oito ruas do bairro”. Depois, imagine quem iria conferir, e como. A frase ficou mais feia? Às vezes é o preço.',
    },
    {
      ask: 'Invente um cargo absurdo e um slogan que só sirva a quem o disputa.',
      hint: 'Para zelador da Lua, “Trabalho sério” não valeria, porque serve até ao zelador da Terra. “Varro a poeira e não apago as pegadas” já tem endereço. Liste três coisas que só existem no seu cargo e comece por uma delas. Depois, faça o teste da troca.',
    },
  ],

  quiz: {
    id: 'quiz-s09',
    label: 'Campanha eleitoral',
    key: 'DCEBAECADB',
    questions: [
      {
        text: [
          '“Boa noite, Vila Novena! A praça voltará a ser a mais bonita da região. O posto vai atender cem por cento melhor. Pela estrada vou lutar dia e noite, e já gastei nela dois pares de botas. O mercado sai do papel num piscar de olhos! E a escola noturna servirá jantar a partir de março.”',
          source('Programa de rádio inventado para este livro.'),
        ],
        q: 'Qual dessas promessas poderá ser conferida depois?',
        right: ['a da escola', 'Em março, às sete da noite, haverá pratos ou não haverá.'],
        wrong: [
          ['a da praça', '“A mais bonita” depende dos olhos de cada um.'],
          ['a do posto', 'O número impressiona. Mas como se mede cem por cento de melhora?'],
          ['a da estrada', 'A promessa é lutar, e não asfaltar. As botas não provam a obra.'],
          [
            'a do mercado',
            'Um piscar de olhos parece prazo, e ninguém acharia a data na folhinha.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Feche a porta, Vila Novena,',
            'Que esse vento não é daqui!',
            'Nossa rua, que era serena,',
            'Já não deixa ninguém dormir.',
            'Com Conrado na prefeitura,',
            'Tem tranca na fechadura!',
          ),
          source('Jingle inventado para este livro.'),
        ],
        q: 'Esse jingle conquista o eleitor principalmente pelo apelo',
        right: [
          'ao medo',
          'A porta, o vento de fora, a noite sem sono: primeiro vem o susto, e depois o candidato com a tranca.',
        ],
        wrong: [
          ['à gratidão', 'Ninguém ali agradece por uma obra feita. A tranca ainda está prometida.'],
          ['à esperança', 'O final alivia, mas alivia um susto que a própria música deu.'],
          [
            'à identificação',
            'Do candidato só se sabe o nome. Se ele se parece com alguém, não se diz.',
          ],
          [
            'ao orgulho do lugar',
            '“Nossa rua, que era serena” toca nisso de leve, para assustar mais.',
          ],
        ],
      },
      {
        text: [
          '**Imagem:** Iracy anda devagar por um terreno vazio e apanha um pedaço de telha.',
          '**Voz:** “Aqui ficava a cozinha. Ela tinha nove anos e só conseguiu salvar um caderno.”',
          '**Imagem:** o caderno, com as bordas queimadas, em cima de uma mesa de reunião. Ela o abre na última página escrita.',
          source('Roteiro de programa eleitoral inventado para este livro.'),
        ],
        q: 'A cena quer que o eleitor guarde a candidata como alguém que',
        right: [
          'já passou por uma perda',
          'A telha, a cozinha e as bordas queimadas contam a mesma história. O que ela fará no cargo não aparece.',
        ],
        wrong: [
          [
            'já tem muito estudo',
            'O caderno sugere isso, mas o que a câmera mostra é a queimadura.',
          ],
          [
            'já está pronta para mandar',
            'A mesa de reunião acena para isso no fim. O que está em cima dela, porém, ainda é o incêndio.',
          ],
          ['já sabe ouvir os outros', 'Não há mais ninguém na mesa. Quem escuta é o eleitor.'],
          ['já fez muito pela cidade', 'O programa não mostra nem uma obra dela.'],
        ],
      },
      {
        text: [
          'Até 30 de junho, as duas pracinhas da rua do Poço, que hoje ficam no escuro, ganharão doze postes de luz!',
          source('Faixa de campanha inventada para este livro.'),
        ],
        q: 'O que essa promessa deixa de informar?',
        right: [
          'o responsável',
          'As pracinhas “ganharão” de quem? É a velha pergunta do Romualdo: por quem?',
        ],
        wrong: [
          ['o prazo', 'É 30 de junho.'],
          ['a quantidade', 'São doze postes. Alguém poderá contá-los à noite.'],
          ['o lugar', 'As duas pracinhas têm rua.'],
          ['a situação atual', '“Hoje ficam no escuro” permite comparar o antes e o depois.'],
        ],
      },
      {
        q: 'Cem pessoas sobem a rua e exigem juntas, em voz alta, a mesma coisa, com quatro ou cinco sílabas. O que elas gritam é',
        right: [
          'uma palavra de ordem',
          'É curta e coletiva, e pede alguma coisa. Apesar do nome, costuma ter mais de uma palavra.',
        ],
        wrong: [
          ['um slogan', 'É curto também, mas assina uma campanha e pode ficar calado no cartaz.'],
          ['um jingle', 'Esse é cantado, com melodia feita para a propaganda.'],
          ['uma promessa vaga', 'Quem promete é o candidato. A rua está cobrando.'],
          ['um apelo à identificação', 'Serviria para alguém dizer que é igual a elas.'],
        ],
      },
      {
        text: [
          '**Faixa de segunda-feira:** “Chega de Josué e de buraco! Venha com a filha da feira consertar esta rua.”',
          '**Faixa de quinta-feira:** “Buraco, não! A filha da feira vai consertar esta rua com você.”',
          source('Faixas inventadas para este livro.'),
        ],
        q: 'De uma faixa para a outra, a campanha desistiu de',
        right: [
          'atacar um adversário',
          'Josué caiu da faixa. O buraco continua, na rua e na frase.',
        ],
        wrong: [
          ['prometer um serviço', 'O conserto está nas duas, e na segunda ficou até mais direto.'],
          ['lembrar a origem da candidata', 'Ela é “a filha da feira” do começo ao fim da semana.'],
          ['chamar o eleitor para perto', 'O “venha” virou “com você”. O convite é o mesmo.'],
          ['apontar um problema', 'O buraco abriu as duas faixas, sem trocadilho.'],
        ],
      },
      {
        text: [
          'A primeira frase pedia água para a vila em vinte e duas palavras, com rima e tudo. Na terceira vez, metade da passeata já estava no fim dela, e a outra metade, no começo. Doralice rasgou o papel e puxou: “Á-gua! Na vi-la! Á-gua! Na vi-la!” Um pé, outro pé. Até o cachorro acertou.',
          source('Relato escrito para este livro.'),
        ],
        q: 'A segunda palavra de ordem funcionou melhor porque',
        right: [
          'acompanha o passo',
          'A rua inteira bate o mesmo pé na mesma sílaba. O corpo ajuda a memória.',
        ],
        wrong: [
          ['repete um pedido', 'A primeira também pedia água, e já ia na terceira repetição.'],
          ['ganhou uma rima', 'A rima ficou no papel rasgado.'],
          ['aponta um culpado', 'Não há nome de ninguém em nenhuma das duas.'],
          ['explica um motivo', 'A curta explica menos que a comprida. Ali, ninguém sentiu falta.'],
        ],
      },
      {
        text: [
          'Conrado Lins nasceu na rua do Poço, casa 14, e é ali que dorme, como mostra a conta de luz ao lado. Vendeu picolé, foi escoteiro e conhece pelo nome cada cachorro do bairro. A mansão que anda nas mensagens fica em outro estado. É bonita. Se o dono quiser votar nele, será bem-vindo.',
          source('Verso de um santinho inventado para este livro.'),
        ],
        q: 'A biografia foi posta no santinho principalmente para',
        right: [
          'responder a um boato',
          'A casa 14, a conta de luz e a piada com a mansão desmentem a mesma mensagem.',
        ],
        wrong: [
          [
            'mostrar experiência',
            'Picolé e escotismo divertem, mas não preparam ninguém para o cargo.',
          ],
          [
            'criar intimidade',
            'Os cachorros fazem isso muito bem. A conta de luz, porém, tem outro serviço.',
          ],
          ['explicar uma ausência', 'Ele afirma que nunca saiu dali.'],
          ['apresentar um projeto', 'Do que ele fará na prefeitura, o papel não diz nada.'],
        ],
      },
      {
        text: [
          table(
            ['Plateia', 'O que Malvina disse'],
            [
              'Comerciantes',
              '“Senhores, em maio a feira estará coberta, porque a chuva estraga a mercadoria.”',
            ],
            [
              'Estudantes',
              '“Gente, em maio a feira tá coberta! Chuva acaba com tudo na banca, né?”',
            ],
            [
              'Avós do clube de dominó',
              '“Meus queridos, em maio a feirinha vai ter telhado. A chuva anda acabando com as couves, coitadas!”',
            ],
          ),
          source('Falas inventadas para este livro.'),
        ],
        q: 'De uma plateia para outra, a candidata muda',
        right: [
          'o tom',
          'Senhores, gente, meus queridos: a roupa da frase troca, e a promessa por baixo é uma só.',
        ],
        wrong: [
          ['a obra', 'Coberta ou com telhado, é sempre a feira.'],
          ['o prazo', 'É maio para todo mundo.'],
          ['o motivo', 'Mercadoria, banca ou couve, quem estraga é a chuva.'],
          ['o lugar', '“Feirinha” é carinho, e não outro endereço.'],
        ],
      },
      {
        q: '“Fiz muito e farei ainda mais pela nossa saúde.” Como compromisso, essa frase não passa de',
        right: [
          'uma promessa vaga',
          'Mais do quê, quanto, até quando? Daqui a quatro anos, ninguém conseguirá dizer se ela foi cumprida.',
        ],
        wrong: [
          [
            'uma prestação de contas',
            'O “fiz muito” ensaia uma. Prestar contas seria dizer o que foi feito e quanto custou.',
          ],
          [
            'um apelo à identificação',
            'O “nossa” aproxima um pouco, mas o centro da frase é “farei”.',
          ],
          ['uma palavra de ordem', 'Quem fala é uma pessoa só, e ela não exige nada.'],
          ['um ataque ao adversário', 'Ninguém mais aparece ali.'],
        ],
      },
    ],
  },
});
