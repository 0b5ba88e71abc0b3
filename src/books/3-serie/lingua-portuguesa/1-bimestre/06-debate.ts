/*
 * Teaches how to find out what two people really disagree about, using a quarrel over a bakery
 * oven that beeps during a radio interview. A table sorts disagreements into fact, word, measure,
 * means and value, and the reading then adds the burden of proof and faithful restatement. The
 * stepped activity has the reader choose replies to provocative claims, with a comment on each
 * reply. Two open prompts apply the table and restatement to the reader's own life. The closing
 * quiz reuses the same categories on short dialogues, so its answers make sense only with the
 * table's vocabulary in mind.
 */
import { callout, heading, quiz, source, table, topic } from '#book/write.ts';

/**
 * Row order in the table matters, since the next paragraph speaks of one person arguing on the
 * first row (fact) and the other on the fifth (value), and the callout names the same five kinds.
 * In the activity, `accepted` holds a reply that is sound but leaves something undone, and `wrong`
 * entries carry feedback too, unlike the one-string entries of the closing quiz. Galdino's
 * question opens a quotation with “Você quer, and each option closes it with ”, so every option
 * needs that mark. In the library dialogue both sides accept day 30 at 23:30; disputing the time
 * would make it a disagreement of fact.
 */
export default topic({
  id: 'c06',
  title: 'Debate: discordar de quê?',
  skills: ['EM13LP25'],

  reading: [
    'Todo sábado, às sete e doze, no meio da entrevista, o forno apita. O padeiro diz que aquilo é normal. Jussara diz que aquilo é um absurdo. Discutiram por três semanas sem sair do lugar, e o pão queimou duas vezes.',
    'Na quarta semana, dona Zaíra perguntou por carta: “Vocês discordam de quê?” Ninguém soube responder. Havia cinco discussões dentro de uma.',
    table(
      ['Discordam de…', 'No caso do forno', 'O que ajuda'],
      ['**um fato**', 'Ele apitou três vezes no dia 8?', 'ouvir a gravação'],
      ['**uma palavra**', 'Apito é “barulho”?', 'combinar o que ela quer dizer'],
      ['**uma medida**', 'Dois segundos é muito?', 'fixar um número'],
      ['**um meio**', 'Mudar o alarme ou mudar a hora do pão?', 'testar os dois'],
      [
        '**um valor**',
        'O que vem antes: o pão no ponto ou a conversa limpa?',
        'dar razões, e ceder',
      ],
    ),
    'Quando um fala na primeira linha e o outro responde na quinta, os dois têm razão e ninguém avança. A gravação não decide o que é mais importante. E uma bela frase sobre o valor do pão não diz quantas vezes o forno apitou.',

    heading('De quem é o peso?'),
    '“Todo mundo adora o apito”, disse o padeiro. “Prove que não.” Devagar. Quem afirma traz a prova: é o **ônus da prova**. Se bastasse desafiar o outro a desmentir, haveria uma onça invisível em cada sala.',

    heading('Repetir para avançar'),
    'Antes de responder, Jussara tentou dizer a ideia dele com as palavras dela: “Você não quer apitar. Quer é que alguém tire o pão na hora certa”. Ele concordou. Isso é uma **reformulação**, e só vale quando o dono da ideia assina embaixo. Quem repete para ridicularizar fez outra coisa.',
    'A partir daí, faltava apenas escolher um meio. Testaram uma luz, e o padeiro não a via. Testaram um sobrinho, e ele dormia. Na sexta semana, Xisto fez do apito a vinheta do intervalo. Desde então, o intervalo é às sete e doze, e nunca mais um pão queimou.',
    callout(
      'Cinco fichas',
      'Escreva *fato*, *palavra*, *medida*, *meio* e *valor* em cinco papéis. Na próxima discussão da sua turma, levante a ficha da vez. Quantas vezes ela muda?',
    ),
  ],

  activities: [
    quiz('quizdebate6', {
      title: 'Simulador de debate',
      inSteps: true,
      questions: [
        {
          text: [
            '*“A exposição do museu foi um sucesso: não sobrou um ingresso.”*',
            source('Situação inventada.'),
          ],
          q: 'O que responder?',
          right: [
            'Quantos ingressos havia? E o que a gente está chamando de sucesso?',
            'Você pediu a medida e o sentido da palavra. Com os dois, a conversa anda.',
          ],
          accepted: [
            'Ingresso vendido mostra que muita gente foi, mas não que alguém gostou.',
            'É verdade, e mostra onde o argumento falha. Falta dizer o que mostraria o contrário.',
          ],
          wrong: [
            [
              'Você fala assim porque é amigo do pintor e ganhou o ingresso de graça.',
              'Mesmo que seja verdade, fala da pessoa. A exposição continua sem resposta.',
            ],
            [
              'Na cidade vizinha houve uma exposição bem melhor, e com menos gente.',
              'Muda de exposição. Uma pode ser melhor, e esta ainda assim ter ido bem.',
            ],
          ],
        },
        {
          text: [
            '*“Prove que a casa da esquina não é mal-assombrada.”*',
            source('Situação inventada.'),
          ],
          q: 'O que responder?',
          right: [
            'Quem ouviu os passos foi você. A que horas, e de que lado da casa?',
            'Devolve o peso da prova a quem afirma e, em vez de fechar a porta, pede um fato que se pode conferir.',
          ],
          accepted: [
            'A prova cabe a quem afirma, e quem está afirmando é você.',
            'Certíssimo: é o ônus da prova. Só que a conversa para aí, e talvez haja mesmo um barulho.',
          ],
          wrong: [
            [
              'Não consigo provar, então é possível que ela seja.',
              'Não poder desmentir uma coisa não a torna mais provável.',
            ],
            [
              'Passei a infância naquela rua e nunca vi fantasma nenhum.',
              'Aceita um peso que não era seu. E ninguém falou em ver: ele ouviu.',
            ],
          ],
        },
        {
          text: [
            '*“Derrubar o cinema velho é progresso: no lugar vai haver um estacionamento.”*',
            source('Situação inventada.'),
          ],
          q: 'O que responder?',
          right: [
            'Ganham-se vagas e perde-se uma sala. O que faz mais falta aqui, e a quem?',
            'Reconhece o ganho e põe a questão onde ela está: entre dois valores.',
          ],
          accepted: [
            'Chamar a obra de progresso já decide a questão antes de a gente discutir.',
            'Você viu a palavra que julga. Agora falta entrar na questão que ela escondia.',
          ],
          wrong: [
            [
              'Sempre houve um cinema ali, e por isso sempre deve haver.',
              'O tempo de vida de uma coisa não basta para que ela continue.',
            ],
            [
              'Quem só pensa em carro não entende nada de filme.',
              'Ataca quem falou. E há quem vá de carro ao cinema.',
            ],
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Lembre uma discussão sem importância que durou demais. Em que linha da tabela cada pessoa estava?',
      hint: 'Escolha uma que hoje dê vontade de rir, como “cachorro-quente é sanduíche?”. Aí, um discute uma palavra, e o outro, talvez, o direito de comer em paz. Escreva a frase que teria acabado com tudo em um minuto.',
    },
    {
      ask: 'Reformule, em duas frases, uma opinião de que você discorda. Quem a defende precisaria responder: “É isso mesmo”.',
      hint: 'Tire os adjetivos e procure o que a pessoa quer proteger. De quem é contra música na feira, pode-se dizer: “Você quer ouvir o preço sem gritar”. Se puder, mostre a alguém que pensa assim. O que ele corrigiu?',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          '— O combinado era devolver o livro em abril. Veio atrasado.',
          '— Vim no dia 30.',
          '— Às onze e meia da noite. A biblioteca fecha às seis, e com ela fecha abril.',
          '— Abril acaba à meia-noite. Está no calendário da sua parede.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Os dois discordam',
        right: [
          'do sentido de uma palavra',
          'Sobre o dia e a hora não há dúvida: a questão é o que “abril” quer dizer naquele combinado. Parece briga de números, mas os números são os mesmos para ambos.',
        ],
        wrong: [
          ['de um fato'],
          ['de uma medida'],
          ['do melhor meio de fazer algo'],
          ['do valor das coisas'],
        ],
      },
      {
        text: [
          'Orestes duvidou de que a mesa de sinuca do salão entorte com a chuva. Melissa, que joga nela, nunca reparou. Yago contou que a notícia lhe chegou por Hortênsia, e Hortênsia confirmou: entorta, sim, e sempre. Servílio propôs consertar o telhado.',
          source('Ata inventada para este livro.'),
        ],
        q: 'Quem tem o ônus da prova?',
        right: [
          'Hortênsia',
          'É ela que sustenta a afirmação. Yago a passou adiante, mas contou de quem vinha, e quem duvida não precisa provar a dúvida.',
        ],
        wrong: [['Orestes'], ['Melissa'], ['Yago'], ['Servílio']],
      },
      {
        text: [
          '— Desligar a fonte? Ela gasta tão pouco! Vi a conta.',
          '— Eu também vi. Com esse pouco, a biblioteca abre aos domingos.',
          '— E quem vai ler, sem um barulhinho de água na praça?',
          '— Quem não tem livro em casa.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Os dois discordam',
        right: [
          'do que é mais importante',
          'A conta é a mesma, e ambos a acham pequena. Resta saber o que vem antes, a água ou o domingo de leitura: é um conflito de valores.',
        ],
        wrong: [
          ['do que aconteceu'],
          ['do tamanho do gasto'],
          ['do sentido de “pouco”'],
          ['do jeito de desligar a fonte'],
        ],
      },
      {
        text: [
          'O uniforme da banda é bonito, e nos desfiles faz falta. Sei que esquenta, e que existe tecido melhor. Mas hoje faz 38 graus, e com 38 graus eu voto contra até o meu próprio casaco. Voltamos a isso em junho?',
          source('Fala de Galdino numa reunião, escrita para este livro.'),
        ],
        q: 'Para reformular com fidelidade o que Galdino propõe, alguém diria: “Você quer',
        right: [
          'deixar a decisão para junho.”',
          'A proposta está na pergunta final. O desfile e o tecido são coisas que ele reconhece pelo caminho, sem pedir nada sobre elas.',
        ],
        wrong: [
          ['o uniforme só nos desfiles.”'],
          ['um uniforme de outro tecido.”'],
          ['acabar com o uniforme da banda.”'],
          ['que a banda toque sem casaco.”'],
        ],
      },
      {
        text: [
          '— Vinícius precisa decorar o poema até sexta.',
          '— Também acho. É só escrever vinte vezes.',
          '— Escrever cansa a mão e deixa a cabeça passear. Ele que o diga andando.',
          '— Andando, ele decora a calçada.',
          source('Conversa entre dois tios, escrita para este livro.'),
        ],
        q: 'O que ajudaria a resolver esse desacordo?',
        right: [
          'testar os dois caminhos',
          'Eles querem a mesma coisa, na mesma sexta-feira, e só divergem no meio. Uma estrofe para cada método, e o próprio Vinícius mostra qual funciona.',
        ],
        wrong: [
          ['conferir um registro'],
          ['combinar o sentido de uma palavra'],
          ['fixar um número'],
          ['decidir o que vale mais'],
        ],
      },
    ],
  },
});
