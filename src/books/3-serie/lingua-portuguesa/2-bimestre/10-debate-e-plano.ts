/*
 * Teaches how to test a politician's answer by following one library promise from a debate,
 * through the government plan, to the budget line. The reading sets up three checks in turn (was
 * it answered, can the office do it, with what money), and the mini quiz, open prompts and final
 * quiz each exercise some of them. Everything is literal data passed to topic() and exported as
 * the default. It shares the invented town and candidates with the campaign lesson, and one wrong
 * option, the horário eleitoral, is a term that lesson defines, so names and definitions should
 * stay consistent between the two.
 */
import { callout, heading, list, quiz, source, steps, table, topic } from '#book/write.ts';

/**
 * The final quiz's key again needs one letter per question, ten in all, in step with the questions
 * array; this quiz sets no label. Some answers depend on the order or wording of the passage. The
 * shuffled debate must stay out of order: its logical sequence is item four (question), two
 * (answer), one (réplica), three (tréplica), so “Havia” is the answer. In the swimming table, the
 * idosos appear only in the debate row, while oitenta vagas, ginásio, dezembro and saúde recur in
 * all three; adding the idosos to a later row, or dropping one of the others, would break the
 * single right answer.
 */
export default topic({
  id: 's10',
  title: 'Debate e plano de governo',
  skills: ['EM13LP23'],

  reading: [
    '— Candidato, eu largo o serviço às seis, e a biblioteca fecha às cinco. Com o senhor, ela vai abrir à noite?',
    'Pérsio gastou onze segundos. Conrado Lins tinha dois minutos, e usou todos. Agradeceu. Contou que a mãe lia para ele à luz de lamparina. Disse que um livro é uma porta. Perguntou quem ali gostava de ler, e o salão inteiro levantou a mão. Pérsio levantou também. Em casa, a mulher quis saber: “E aí, abre?”',
    source('Cena de um debate em Vila Novena, cidade inventada para este livro.'),

    heading('A pergunta que ficou em pé'),
    'Responder com capricho a outra pergunta é uma **esquiva**. Há muitas: uma história, um elogio, um monte de números, uma culpa antiga, um “depois eu conto”. Para achá-la, resuma a resposta em uma palavra: *sim*, *não*, *quando*, *quanto*. Não deu? Então não houve resposta.',
    'Por isso o debate tem mais de uma rodada:',
    list(
      '**réplica**: quem perguntou comenta o que ouviu, e pode cobrar;',
      '**tréplica**: quem respondeu tem a última palavra;',
      '**direito de resposta**: um tempo extra, para quem foi ofendido ou acusado.',
    ),

    heading('Isso é com quem?'),
    'Cada cargo tem a sua **competência**, que aqui quer dizer aquilo que a lei o deixa fazer.',
    table(
      ['Cargo', 'Exemplos do que lhe cabe'],
      ['Prefeito', 'creche, posto de saúde, ruas e sua iluminação, coleta de lixo'],
      ['Governador', 'ensino médio, Polícia Militar e Polícia Civil, estradas estaduais'],
      ['Presidente', 'Forças Armadas, universidades federais, relações com outros países'],
    ),
    'Várias tarefas são repartidas, como a saúde. E nenhum dos três faz lei sozinho: vereadores, deputados e senadores votam. As regras de trânsito e os crimes, por exemplo, são os mesmos no país inteiro, e mudá-los é assunto do Congresso, em Brasília. Um prefeito que os promete está prometendo com a caneta do vizinho.',

    heading('A promessa que emagreceu'),
    'Desde 2009, quem disputa prefeitura, governo de estado ou Presidência tem de entregar suas propostas à Justiça Eleitoral, e qualquer pessoa pode lê-las. É o **plano de governo**. Nele, procure a **meta**, que é uma quantidade com prazo. Depois da posse, abra o **orçamento**, a lei que diz, a cada ano, quanto dinheiro vai para onde. Foi o que Pérsio fez:',
    table(
      ['Onde', 'O que estava escrito'],
      ['No debate', '“Um livro é uma porta!”'],
      ['No plano, página 31', '“Estudar a possibilidade de ampliar o horário da biblioteca.”'],
      ['No orçamento, dois anos depois', '“Biblioteca: troca de uma porta.”'],
    ),
    source('Documentos inventados para este livro.'),
    'Ao menos a porta ele cumpriu. Para não esperar dois anos, faça três perguntas a cada promessa:',
    steps('**Ele respondeu?**', '**O cargo pode?**', '**Com que dinheiro?**'),
    callout(
      'Onze segundos',
      'Escreva uma pergunta para quem quiser governar a sua cidade. Ela tem de caber em onze segundos e poder ser respondida em uma palavra. Marque o tempo contando em voz alta.',
    ),
  ],

  activities: [
    quiz('mini-s10', {
      title: 'Mini quiz: o que ficou sem resposta?',
      questions: [
        {
          text: [
            '“Em março, a creche da vila terá vinte vagas para os filhos de quem trabalha à noite. É tarefa da prefeitura, e a prefeita serei eu.”',
            source('Promessa inventada para este livro.'),
          ],
          q: 'Que pergunta a candidata ainda precisa responder?',
          right: [
            'Com que dinheiro?',
            'Há prazo, público, quantidade e até o cargo certo. Vinte vagas custam salários e leite, e da conta ela não falou.',
          ],
          wrong: [['A partir de quando?'], ['Para que famílias?'], ['De quem é a tarefa?']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Alguém perguntou: “A piscina pública vai reabrir?” Escreva uma esquiva de quatro linhas, bem bonita, e depois a resposta de uma linha.',
      hint: 'Se a pergunta fosse sobre o zoológico, a esquiva poderia começar por um elefante da infância e terminar em aplausos. Já a resposta seria só: “Não, porque os bichos foram para outra cidade.” Leia as duas a alguém e pergunte qual convence mais. E qual informa?',
    },
    {
      ask: 'Escolha uma coisa que falta na sua rua. De quem seria a tarefa, e que linha ela ocuparia no orçamento?',
      hint: 'Para um ponto de ônibus sem banco, comece pelo dono da rua: cidade, estado ou país? A tabela do tópico ajuda. Depois, escreva a linha seca, como num orçamento: “Ponto da ladeira: um banco de quatro lugares.” O que você teve de decidir para escrevê-la?',
    },
  ],

  quiz: {
    id: 'quiz-s10',
    key: 'CDADBECBAE',
    questions: [
      {
        text: [
          '— Candidata, o posto vai abrir aos sábados?',
          '— Que bom que o senhor tocou nisso. Ontem mesmo eu pensava em quem adoece no sábado. É um assunto sério, e não se resolve de uma hora para a outra. O senhor, que conhece o posto melhor do que eu, o que faria no meu lugar?',
          source('Trecho de debate inventado para este livro.'),
        ],
        q: 'O que a candidata fez com a pergunta?',
        right: [
          'devolveu a quem a fez',
          'Ela termina perguntando, e o homem que queria uma resposta agora deve uma.',
        ],
        wrong: [
          ['respondeu com clareza', 'Tente resumir a fala em “sim” ou “não”. Não dá.'],
          ['trocou por um elogio', 'Ela elogia o homem de passagem, para lhe passar a tarefa.'],
          [
            'deixou para mais tarde',
            '“De uma hora para a outra” prepara um adiamento. Só que ela acaba pedindo a solução ali mesmo.',
          ],
          ['usou contra um rival', 'Nenhum adversário entrou na conversa.'],
        ],
      },
      {
        text: [
          'Tenho dezessete anos e estudo à noite na escola estadual, aquela da bandeira enorme na fachada. As aulas vão bem, obrigada. O que me tira o sossego é o poste da rua, em frente ao portão: apagou em abril. Até o policial da ronda já tropeçou ali. A quem eu escrevo? *Olívia*',
          source('Carta a um jornal, escrita para este livro.'),
        ],
        q: 'O pedido de Olívia deve ser enviado',
        right: [
          'à prefeitura',
          'A escola é do estado, mas a luz da rua cabe ao município. O poste não estuda ali.',
        ],
        wrong: [
          [
            'ao governo do estado',
            'Ele cuida da escola e da polícia, que só são vizinhas do problema.',
          ],
          ['ao governo federal', 'A bandeira é do país. A lâmpada, não.'],
          [
            'ao Congresso Nacional',
            'Lá se votam leis, e para este poste já há lei. Falta lâmpada.',
          ],
          ['à Justiça Eleitoral', 'Ela organiza a eleição e guarda os planos de governo.'],
        ],
      },
      {
        text: [
          table(
            ['Onde', 'O que se lê'],
            [
              'Debate',
              '“Até dezembro, oitenta vagas de natação para os idosos, no ginásio. Água é saúde!”',
            ],
            ['Plano', '“Promover a saúde com natação no ginásio: oitenta vagas até dezembro.”'],
            ['Orçamento', '“Saúde: oitenta vagas de natação no ginásio. Conclusão em dezembro.”'],
          ),
          source('Documentos inventados para este livro.'),
        ],
        q: 'No caminho do debate ao orçamento, a promessa perdeu',
        right: [
          'o público',
          'Os idosos ficaram no debate. Em dezembro, as oitenta vagas podem ser de qualquer um.',
        ],
        wrong: [
          ['o prazo', 'Dezembro chegou são e salvo à terceira linha.'],
          ['o lugar', 'É o ginásio, nas três vezes.'],
          ['a quantidade', 'São sempre oitenta vagas.'],
          ['a finalidade', 'A frase “Água é saúde!” sumiu, mas a saúde continua lá.'],
        ],
      },
      {
        text: [
          list(
            '“Então, por que a obra parou?”',
            '“Havia, e até para o telhado.”',
            '“Parou porque as telhas vieram quadradas.”',
            '“O senhor garante que havia dinheiro para o mercado?”',
          ),
          source('Falas de um debate inventado, fora de ordem.'),
        ],
        q: 'Posto em ordem o debate, “Havia, e até para o telhado” é',
        right: [
          'a resposta',
          'Vem logo depois de “havia dinheiro?”, e diz que sim. O resto da conversa nasce dela.',
        ],
        wrong: [
          ['a pergunta', 'Quem abre é a fala sobre o dinheiro do mercado.'],
          ['a réplica', 'É “Então, por que a obra parou?”, em que se cobra o que foi dito.'],
          ['a tréplica', 'É a das telhas quadradas, que fecha a conversa.'],
          [
            'o direito de resposta',
            'O nome engana. Ele é um tempo extra, e para isso seria preciso uma ofensa.',
          ],
        ],
      },
      {
        text: [
          'Candidato, li as sessenta páginas do seu plano e agradeço a letra grande. O capítulo do porto é uma beleza, com guindaste, prazo e custo. Só não achei onde o senhor vai encostar os navios. Moro em Vila Novena há setenta anos, e de mar só conheço a sardinha em lata. Na página 40, aliás, a nossa cidade troca de nome. *Magnólia*',
          source('Carta escrita para este livro.'),
        ],
        q: 'O que a leitora descobriu sobre o plano de governo?',
        right: [
          'Foi copiado de outra cidade',
          'O porto sem água já era estranho. O nome trocado, na página 40, entrega o original.',
        ],
        wrong: [
          [
            'Promete o que não cabe ao cargo',
            'Pode ser, porque porto tem regras próprias. Mas ela reclama da falta de mar.',
          ],
          [
            'Esquece os moradores mais velhos',
            'Ela tem setenta anos de cidade e até elogia o tamanho da letra.',
          ],
          ['Esconde o custo das obras', 'O custo do guindaste está lá. Falta o navio.'],
          ['Repete uma obra que já existe', 'Se existisse um porto, ela não dependeria da lata.'],
        ],
      },
      {
        text: [
          '— Quanto vai custar a reforma do teatro?',
          '— Lavínia, aos seis anos fiz papel de árvore naquele palco. Eram três atos, e eu tinha duas folhas. No segundo ato, ventou. Uma senhora da fila B me devolveu a folha que caiu. Nunca a esqueci. É por ela que estou aqui.',
          source('Trecho de debate inventado para este livro.'),
        ],
        q: 'Para escapar da pergunta, o candidato',
        right: [
          'conta uma história da infância',
          'A plateia vê a árvore, a folha, a senhora. O preço da reforma o vento levou.',
        ],
        wrong: [
          ['elogia quem fez a pergunta', 'Ele diz o nome dela, e a gentileza para aí.'],
          [
            'despeja uma porção de números',
            'Seis anos, três atos, duas folhas: são números de enfeite dentro do caso.',
          ],
          ['põe a culpa em quem veio antes', 'O único acusado é o vento.'],
          ['promete responder numa outra hora', 'Ele fala como quem já respondeu.'],
        ],
      },
      {
        q: 'Num debate, um candidato é chamado de ladrão pelo adversário. O tempo extra que ele pode receber para se defender é',
        right: [
          'o direito de resposta',
          'Nasce da ofensa, e não da ordem das falas. Pode cair em qualquer momento do debate.',
        ],
        wrong: [
          ['a réplica', 'Ela é de quem perguntou, e já estava prevista nas regras.'],
          ['a tréplica', 'Também é uma última palavra, mas faz parte da rodada comum.'],
          ['a esquiva', 'É fugir da pergunta. Não se pede ao mediador, embora se use muito.'],
          [
            'o horário eleitoral',
            'É o tempo de propaganda no rádio e na TV, que a lei já repartiu antes.',
          ],
        ],
      },
      {
        text: [
          'Prometi um galpão para guardar o arroz da cooperativa. O projeto ficou bonito, a Câmara aprovou por um voto, e o dinheiro demorou um ano. Na véspera do primeiro tijolo, Josué veio me dizer que eles agora plantam melancia. “Melancia não se guarda, prefeita. Vende-se correndo.” Mandei carta a todos os eleitores. Foi o meu discurso mais curto.',
          source('Diário de uma prefeita, inventado para este livro.'),
        ],
        q: 'Por que a promessa não foi cumprida?',
        right: [
          'A necessidade mudou',
          'Sem arroz, o galpão guardaria vento. Ela explicou isso a quem tinha votado nela.',
        ],
        wrong: [
          ['O dinheiro não veio', 'Veio, com um ano de atraso.'],
          ['A Câmara não aprovou', 'Foi por pouco, mas aprovou.'],
          ['O projeto tinha um erro', 'Dele só se sabe que “ficou bonito”. Servia ao arroz.'],
          ['A tarefa era de outro governo', 'Ninguém contesta que a prefeitura pudesse construir.'],
        ],
      },
      {
        text: [
          '**Malvina:** O mercado vai abrir aos domingos já na minha primeira semana, com os vigias e a verba que a prefeitura tem.',
          '**Iracy:** A verba é essa, e os vigias também. Só que eles descansam no domingo. Para refazer a escala com todos, preciso de quatro meses.',
          source('Trecho de debate inventado para este livro.'),
        ],
        q: 'As duas candidatas discordam sobre',
        right: [
          'o prazo',
          'Uma semana ou quatro meses: o resto da promessa é igual, até os vigias.',
        ],
        wrong: [
          ['o custo', 'Iracy confirma: “A verba é essa.”'],
          ['o objetivo', 'As duas querem o mercado aberto no domingo.'],
          ['o responsável', 'É a prefeitura, para uma e para outra.'],
          ['o pessoal', 'Os vigias são os mesmos. A escala deles é que explica a demora.'],
        ],
      },
      {
        q: 'Uma candidata a prefeita fez cinco promessas sobre o trânsito. Qual delas está fora da competência do cargo?',
        right: [
          'Baixar a idade para dirigir',
          'Essa regra vale para o país inteiro, e só muda em Brasília, no Congresso.',
        ],
        wrong: [
          [
            'Pôr um semáforo na esquina',
            'A esquina é da cidade, e a pressa de quem passa, também.',
          ],
          [
            'Fechar a avenida no domingo',
            'A prefeitura cuida das ruas e pode emprestá-las às bicicletas.',
          ],
          [
            'Mudar o ponto de ônibus',
            'O ônibus que roda dentro da cidade costuma ser assunto dela.',
          ],
          ['Pintar faixas para pedestres', 'Tinta no asfalto da rua é serviço municipal.'],
        ],
      },
    ],
  },
});
