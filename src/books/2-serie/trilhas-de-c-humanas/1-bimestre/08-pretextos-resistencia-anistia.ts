/*
 * Builds one chapter of the course book, on the pretexts behind the 1937 and 1964 coups, the
 * resistance to both regimes and the 1979 amnesty, and exports it as the result of a single topic
 * call. The argument is plain data mixed with builder calls, which run inline and leave their
 * results in the same arrays as ordinary paragraphs. Content flows one way: the reading sets out
 * the facts, and the activities, open questions and quiz then lean on them. No variable ties those
 * parts together, so a fact changed in the reading has to be changed by hand wherever a later part
 * repeats it.
 */
import {
  callout,
  cards,
  figure,
  heading,
  match,
  sortZones,
  source,
  table,
  topic,
} from '#book/write.ts';

/**
 * The string c08 is written three times: as the topic id and as the first argument of both match
 * and sortZones. Nothing derives one from another, so a renumbered chapter needs all three edited
 * together, along with the 08- prefix of the figure's file name if that naming is to stay in step.
 * The activities are built while the argument object is being evaluated, before topic itself is
 * called, so they can't read the id from the surrounding object and have to be given it.
 */
export default topic({
  id: 'c08',
  title: 'Pretextos, resistência e anistia',
  skills: ['EM13CHS101', 'EM13CHS602'],

  reading: [
    'Nova York, setembro de 1971. As modelos entram, e o público demora a entender: nos vestidos claros da brasileira Zuzu Angel há canhões, pássaros em gaiolas, um sol atrás das grades. O filho dela, Stuart, tinha sido preso no Rio de Janeiro em maio e não aparecia mais. Nenhuma delegacia dizia onde ele estava. A mãe resolveu perguntar com linha e agulha, longe da censura.',
    figure('08-vestido.svg', {
      alt: 'Um vestido branco de mangas largas. No peito, um sol atrás de grades. Na saia, uma pomba que voa, um pássaro na gaiola e um canhão.',
      caption: 'Desenho nosso, inspirado naquele desfile. O que cada bordado denuncia?',
    }),

    heading('Todo golpe traz uma explicação'),
    '**Pretexto** é a razão que se mostra no lugar da outra. Nem sempre ele é inventado: houve mesmo um levante comunista em 1935, e em 1964 os preços subiam e as greves se multiplicavam. O truque está no salto, que vai de um problema verdadeiro até “por isso, ninguém mais vota”.',
    table(
      ['Golpe de', '1937', '1964'],
      [
        '**O perigo anunciado**',
        'O **Plano Cohen**, um suposto plano comunista para tomar o poder',
        'Comunismo, corrupção e desordem',
      ],
      [
        '**O que se soube depois**',
        'O documento era falso, escrito por um capitão do Exército',
        'Não havia revolução em marcha, e o presidente João Goulart estava no país quando declararam vago o seu cargo',
      ],
      ['**A promessa**', 'Salvar a nação', 'Eleger um presidente no ano seguinte'],
      ['**A duração**', 'Oito anos', 'Vinte e um anos'],
    ),

    heading('Quem disse não'),
    'Os dois regimes prenderam, torturaram e mataram opositores. A **resistência** teve muitas formas, quase todas sem armas. Uma minoria pegou em armas depois de 1964 e foi esmagada.',
    cards(
      {
        icon: '🎓',
        title: 'Estudantes',
        text: 'Em junho de 1968, foram o coração da Passeata dos Cem Mil, no Rio de Janeiro.',
      },
      {
        icon: '🕯️',
        title: 'Religiosos',
        text: 'Em 1975, um ato de várias religiões na Catedral da Sé, em São Paulo, homenageou o jornalista Vladimir Herzog, morto na prisão.',
      },
      {
        icon: '🏭',
        title: 'Operários',
        text: 'A partir de 1978, as greves da região do ABC paulista desafiaram a proibição de parar.',
      },
      {
        icon: '👩‍👦',
        title: 'Famílias',
        text: 'Foram de quartel em quartel atrás de notícias e guardaram cada papel que pudesse virar prova.',
      },
    ),

    heading('Anistia: esquecer o quê?'),
    '**Anistia** vem da mesma raiz de amnésia: a lei decide esquecer certos crimes. Os comitês que se espalharam pelo Brasil a queriam “ampla, geral e irrestrita”, para presos, exilados e demitidos. A **Lei da Anistia**, de agosto de 1979, trouxe muita gente de volta. Mas excluiu condenados por ações armadas e, ao incluir os “crimes conexos”, protegeu também os agentes do Estado que torturaram e mataram. Nenhum deles cumpriu pena por isso.',
    'A Argentina escolheu outro caminho e julgou seus comandantes em 1985. No Brasil, o Supremo manteve a lei em 2010, e a Corte Interamericana de Direitos Humanos, no mesmo ano, afirmou que ela não pode impedir a investigação. Em 2014, a **Comissão Nacional da Verdade** reuniu os nomes de 434 mortos e desaparecidos e apontou a morte de milhares de indígenas. A discussão sobre **memória e justiça** continua.',
    callout(
      'No Acre',
      'José Augusto de Araújo foi o primeiro governador eleito pelos acreanos, em 1962. Em maio de 1964, com o palácio sob pressão dos militares, teve de deixar o cargo. Um capitão ficou no lugar.',
    ),
    callout(
      'Se a leitura pesar',
      'Pare, respire e converse com alguém de confiança. O CVV atende de graça, a qualquer hora, pelo 188.',
    ),
  ],

  activities: [
    match('c08', {
      title: 'Desmonte o pretexto',
      instruction: 'Para cada frase há uma pergunta que a derruba. Ligue as duas.',
      pairs: [
        [
          '“O perigo é grande demais para esperar o voto.”',
          'Quem mediu o perigo, e quem conferiu?',
        ],
        ['“É só por uns meses.”', 'Em que dia acaba, e quem obriga a cumprir?'],
        ['“Quem não deve não teme.”', 'Que juiz independente diz quem deve?'],
        ['“O povo inteiro está do nosso lado.”', 'Quem discorda pode falar?'],
      ],
    }),
    sortZones('c08', {
      title: 'A lei de 1979 na prática',
      instruction: 'Quem foi alcançado pela anistia, e quem ficou de fora quando ela foi aprovada?',
      check: 'end',
      zones: [
        {
          key: 'dentro',
          emoji: '📄',
          label: 'Alcançado',
          items: [
            'Professora demitida por suas opiniões',
            'Escritor exilado no Chile e, depois, na França',
            'Policial acusado de torturar presos políticos',
            'Estudante condenado por distribuir panfletos',
          ],
        },
        {
          key: 'fora',
          emoji: '🚪',
          label: 'Deixado de fora',
          items: [
            'Militante condenado pelo sequestro de um diplomata',
            'Militante condenada por assalto a banco para financiar a luta armada',
          ],
        },
      ],
      words: {
        right: '✅ Isso mesmo. Repare em quem está na mesma lista da professora.',
        wrong: '❌ {correct} de {placed} no lugar. Releia o parágrafo sobre a Lei da Anistia.',
      },
    }),
  ],

  questions: [
    {
      ask: 'Escolha um bordado do vestido e escreva o que ele diz que uma notícia de jornal, em 1971, não poderia dizer.',
      hint: 'Experimente antes com outro objeto: uma cadeira vazia numa foto de formatura. Ninguém escreveu nada, e mesmo assim se pergunta quem falta. Que pergunta o seu bordado provoca em quem olha?',
    },
    {
      ask: 'Uma lei pode pedir que um país esqueça? Compare o caminho do Brasil com o da Argentina e defenda uma posição.',
      hint: 'Liste primeiro o que cada caminho protege. Perdoar pode evitar que uma briga recomece; julgar pode evitar que alguém tente de novo. Depois pense em quem fala: uma família que ainda procura um parente daria a mesma resposta que o governo da época?',
    },
    {
      ask: 'Pergunte a uma pessoa de mais de sessenta anos o que ela lembra do rádio, da escola ou do trabalho nos anos 1970. O que a lembrança dela confirma deste texto, e o que não aparece nele?',
      hint: 'Comece por coisas pequenas, como o que se cantava na escola ou o preço da borracha. Há quem se lembre de medo, quem se lembre de obras e quem não se lembre de política nenhuma. Anote sem corrigir, e só então compare. Se a pessoa não quiser falar, agradeça e respeite.',
    },
  ],

  curiosities: [
    'O capitão que escreveu o Plano Cohen chamava-se Olímpio Mourão Filho. Em 31 de março de 1964, já general, foi ele quem pôs as primeiras tropas do golpe na estrada.',
    'Em 2013, o Congresso anulou a sessão de 1964 que havia declarado vaga a Presidência. João Goulart tinha morrido 37 anos antes.',
    'Zuzu Angel morreu em 1976, num acidente de carro. Em 1998, uma comissão oficial reconheceu a responsabilidade do regime.',
  ],

  quiz: {
    key: 'BBBBB',
    questions: [
      {
        text: [
          '**COMUNICADO Nº 1**',
          'Compatriotas! O pão custa hoje o triplo do que custava em janeiro, e as filas dobram a esquina. Nenhuma família pode esperar mais. Por essa razão, assumimos o governo nesta madrugada. A votação de domingo será remarcada assim que os preços baixarem. Alguns deputados desonestos já foram afastados. Aos países vizinhos, garantimos a paz. Contamos com o aplauso que já se ouve nas praças. Será por pouco tempo.',
          source('Comunicado de um país inventado.'),
        ],
        q: 'Todo golpe procura um pretexto. O deste comunicado, usado para deixar a população sem votar, é',
        right: [
          'o agravamento da crise econômica.',
          'Pão caro e filas abrem o texto e marcam até a data do voto, que espera os preços baixarem. O problema pode ser real; o salto é concluir dele que ninguém deve votar.',
        ],
        wrong: [
          [
            'a corrupção da classe política.',
            'Os deputados desonestos entram de passagem, como um serviço a mais. A eleição não depende deles.',
          ],
          [
            'o pedido de apoio vindo das ruas.',
            'O aplauso serve para mostrar aprovação depois do ato, e não para explicar por que ele aconteceu.',
          ],
          [
            'a ameaça de uma guerra na fronteira.',
            'Os vizinhos são citados para ouvir que nada mudará para eles.',
          ],
          [
            'o risco de um levante armado interno.',
            'Esse foi o pretexto brasileiro de 1937. O comunicado não menciona rebeldes.',
          ],
        ],
      },
      {
        text: [
          'Em 1937, o governo leu no rádio um plano comunista que era falso. Em 1964, os novos governantes prometeram eleger um presidente no ano seguinte, o que não fizeram.',
        ],
        q: 'Nos dois casos, o que se disse ao país serviu para',
        right: [
          'fazer a população aceitar a falta do voto.',
          'Um perigo enorme e uma promessa de brevidade têm o mesmo efeito: quem acredita neles aceita perder o voto “só por enquanto”. Num caso foram oito anos; no outro, 21.',
        ],
        wrong: [
          [
            'organizar a defesa contra um ataque em marcha.',
            'É o que o anúncio de 1937 fingia fazer. O ataque estava só no papel.',
          ],
          [
            'ganhar tempo para preparar uma eleição limpa.',
            'Era essa a promessa de 1964, e o voto direto para presidente só voltou em 1989.',
          ],
          [
            'livrar de processos os agentes da repressão.',
            'Disso se encarregou a anistia, em 1979, quando o regime já preparava a saída.',
          ],
          [
            'conseguir no exterior apoio ao novo governo.',
            'O apoio de fora também interessava, mas o rádio e a promessa falavam a quem estava perdendo o voto aqui dentro.',
          ],
        ],
      },
      {
        text: [
          '— Vó Otília, a senhora teve medo?',
          '— Tive. A gente bateu o cartão, foi cada uma para o seu lugar e cruzou os braços. O silêncio era tanto que se ouvia o relógio. O chefe gritou, o telefone tocou, e nada se mexeu até pagarem o que deviam.',
          '— E ninguém ajudou?',
          '— O padre guardou comida para as crianças. Um rapaz pintou um verso no muro, tão bonito que demoraram a apagar. Minha prima escreveu para um jornal de Lisboa. Mas o que fez o dono descer a escada foi o silêncio.',
          source('Conversa inventada, situada em São Paulo em 1978.'),
        ],
        q: 'A forma de resistência que Otília considera decisiva consistiu em',
        right: [
          'interromper a produção para cobrar direitos.',
          'O silêncio que fez o dono descer é o das máquinas paradas. Era uma greve, como as que a partir de 1978 desafiaram a proibição imposta pela ditadura.',
        ],
        wrong: [
          [
            'proteger as famílias com a ajuda da igreja.',
            'A comida do padre permitiu aguentar, e ela a conta entre as ajudas.',
          ],
          [
            'denunciar os abusos à imprensa estrangeira.',
            'A carta para Lisboa existiu, mas o patrão cedeu por outro motivo.',
          ],
          [
            'espalhar mensagens por meio da poesia.',
            'O verso no muro ficou na lembrança pela beleza, sem resolver o salário.',
          ],
          [
            'recusar o diálogo com os chefes da fábrica.',
            'Elas queriam justamente ser ouvidas; o que recusaram foi ligar as máquinas.',
          ],
        ],
      },
      {
        text: [
          'Nos anos 1970, comitês de todo o país pediam uma anistia “ampla, geral e irrestrita” para os perseguidos.',
        ],
        q: 'A lei de 1979 atendeu a esse pedido só em parte, pois',
        right: [
          'excluiu alguns condenados e incluiu torturadores.',
          'Ficaram de fora os condenados por ações armadas, enquanto os “crimes conexos” acabaram cobrindo agentes do Estado. A anistia foi menor para uns e maior para outros.',
        ],
        wrong: [
          [
            'soltou os presos e manteve os exilados longe.',
            'Os exilados voltaram, e muitos foram recebidos com festa nos aeroportos.',
          ],
          [
            'perdoou militares punidos e esqueceu os civis.',
            'Estudantes, professores e políticos civis estavam entre os anistiados.',
          ],
          [
            'perdoou os dois lados e exigiu que confessassem.',
            'Nenhuma confissão foi pedida. Na África do Sul, anos mais tarde, contar a verdade foi condição para o perdão.',
          ],
          [
            'perdoou os guerrilheiros e esqueceu os grevistas.',
            'Foi quase o contrário: sindicalistas punidos foram alcançados, e condenados por ações armadas ficaram de fora.',
          ],
        ],
      },
      {
        text: [
          'Senhor redator,',
          'Minha família já recebeu a indenização e o pedido de desculpas. A avenida aqui de perto perdeu o nome do general, e ainda espero ler certos papéis sobre meu irmão. Ontem, porém, meu neto de dezesseis anos me perguntou se a ditadura “era aquele tempo sem ladrão”. Entendi o que não pode esperar. Ele precisa de datas, de nomes, de bons livros e de uma professora com tempo para as perguntas difíceis. O resto eu continuo cobrando, como cobro desde 1973.',
          'Dagmar, aposentada',
          source('Carta escrita para este livro.'),
        ],
        q: 'Na carta, a medida de memória que Dagmar considera mais urgente é',
        right: [
          'ensinar esse período às gerações mais novas.',
          'A pergunta do neto muda a ordem das cobranças: livros, datas e professora apontam para a escola. Sem isso, papéis e placas novas não dirão nada a quem nasceu depois.',
        ],
        wrong: [
          [
            'abrir os documentos que faltam conhecer.',
            'Ela ainda espera por eles, e os põe no “resto” que continua a cobrar.',
          ],
          [
            'reparar com dinheiro as famílias atingidas.',
            'A indenização, no caso dela, já foi paga.',
          ],
          [
            'trocar os nomes de ruas que lembram o regime.',
            'A avenida mudou de nome, e o neto continuou sem saber por quê.',
          ],
          [
            'julgar os responsáveis que ainda estão vivos.',
            'É uma cobrança de muitas famílias, mas esta carta não fala de tribunal.',
          ],
        ],
      },
    ],
  },
});
