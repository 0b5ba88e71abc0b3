import {
  accordion,
  callout,
  checklist,
  clock,
  heading,
  picker,
  sheet,
  source,
  table,
  topic,
  verse,
} from '#book/write.ts';

export default topic({
  id: 't7',
  title: 'O Festival da Turma',
  skills: ['LGGOA3C3', 'LGGOA3C4', 'LGGOA4C1'],

  reading: [
    'Chegou o dia. Falta um extensor, sobra um chapéu, e a caixa amarela das pilhas virou mesa de som. Gilmar pergunta onde começa a fila. Ninguém tinha pensado em fila. Pensam agora, e ela funciona.',
    'Um festival junta o que o bimestre ensinou em **estações**: lugares por onde os grupos passam, com um tempo para cada um. Quem visita também faz. A sua escola pode montar o dela com mesas, papel e gente. Nada precisa de tomada.',
    heading('Antes de abrir a porta'),
    table(
      ['Pergunta', 'Uma resposta possível'],
      ['Para quem?', 'Duas turmas e as famílias que puderem'],
      ['O que a pessoa leva?', 'Um gesto aprendido, uma ideia, uma pilha a menos'],
      ['Quem fica de fora?', 'Quem não sobe escada: a estação 3 desce'],
    ),
    heading('O júri que ouve'),
    'Na primeira hora, um **júri simulado** discute uma pergunta do bimestre: *As redes devem mostrar avisos em fotos retocadas?* Dois grupos defendem, dois perguntam, e o júri decide por escrito. A nota não é de quem fala mais alto, e sim de quem respondeu ao melhor argumento do outro lado.',
    heading('O bimestre em seis dobras'),
    accordion({
      'Redes e saúde mental': [
        'Comparar-se com a vitrine cansa. O efeito das redes varia com a pessoa, a hora e o uso.',
      ],
      'Sustentabilidade digital': [
        'O maior gasto vem antes de ligar o aparelho. Usar por mais tempo é a melhor economia.',
      ],
      'Patrimônio imaterial': ['Guarda-se fazendo, e ensinando quem fará.'],
      'Corpo conectado': ['O número é uma estimativa. O corpo também fala.'],
      'RPG e saúde digital': ['A melhor posição é a próxima. Dor manda parar.'],
      'Campanha e debate': ['Um problema, um público, um gesto, um dia.'],
    }),
    callout(
      'Quando acabar',
      'Guardem dez minutos para a pergunta mais difícil: o que faríamos diferente? Anotem. A turma do ano que vem vai agradecer sem saber a quem.',
    ),
  ],

  activities: [
    picker('t7-mapa', {
      title: 'Mapa do festival',
      instruction: 'Onde cada tema aparece?',
      items: [
        {
          emoji: '🎭',
          title: 'Cenas curtas',
          label: 'Estação 1',
          text: 'Redes e saúde mental viram teatro: o medo de ficar de fora, a plateia calada, a solidão de quem tem mil contatos.',
        },
        {
          emoji: '♻️',
          title: 'Campanhas verdes',
          label: 'Estação 2',
          text: 'Os cartazes e carrosséis de sustentabilidade, ao lado da caixa de coleta, que é a parte mais importante.',
        },
        {
          emoji: '🤸',
          title: 'Saberes do corpo',
          label: 'Estação 3',
          text: 'Fichas de práticas corporais da Amazônia e, se um mestre aceitar o convite, uma roda.',
        },
        {
          emoji: '🧘',
          title: 'Pausa boa',
          label: 'Estação 4',
          text: 'Três movimentos, de pé ou sentado, e um cartaz que ensina a levar a pausa para casa.',
        },
        {
          emoji: '📣',
          title: 'Antes e durante',
          label: 'Divulgação',
          text: 'As peças da campanha circulam nos dias anteriores, na rede ou no mural, e convidam a escola.',
        },
        {
          emoji: '⚖️',
          title: 'Júri simulado',
          label: 'Primeira hora',
          text: 'O debate abre o festival e reúne os argumentos de todo o bimestre.',
        },
      ],
    }),
    clock('t7-estacao', {
      title: 'Quanto tempo tem o grupo?',
      instruction: 'Cada grupo tem dois minutos por estação. Treine para caber!',
      choices: [
        { label: '2 minutos', from: 120 },
        { label: '3 minutos', from: 180 },
        { label: '5 minutos', from: 300 },
      ],
      marks: [
        [30, '⚠️ 30 segundos restantes!'],
        [10, '🔴 10 segundos!'],
      ],
      words: { over: '⏰ Tempo esgotado!' },
      mascot: {
        right: '⏰ Tempo acabou! O grupo tem 2 minutos por estação. Treine para caber!',
      },
    }),
    sheet('t7-organizador', {
      title: 'Organizador do grupo',
      instruction: 'Escolha a estação e o papel do seu grupo no júri.',
      fields: {
        estacao: {
          label: 'Estação',
          options: [
            'Estação 1: cenas curtas',
            'Estação 2: campanhas verdes',
            'Estação 3: saberes do corpo',
            'Estação 4: pausa boa',
          ],
        },
        juri: { label: 'No júri', options: ['Defende', 'Pergunta', 'Decide', 'Medeia'] },
        checklist: {
          label: 'Já temos',
          ticks: [
            'Lugar e hora combinados',
            'Material separado',
            'Licença de quem aparece',
            'Versão para quem não enxerga, não ouve ou não anda',
            'Alguém para arrumar depois',
          ],
        },
      },
    }),
    checklist('t7', {
      title: 'Meus hábitos, no fim do bimestre',
      instruction: 'Marque os que você já tem. Ninguém vê.',
      items: [
        'Celular em silêncio ou modo avião antes de dormir',
        'Nada de redes na primeira hora depois de acordar',
        'Horários certos para olhar as redes',
        'Perceber quando rolo a tela sem rumo, e parar',
        'Pelo menos uma hora do dia sem tela nenhuma',
        'Não medir meu corpo pelas fotos dos outros',
        'Levar aparelhos velhos ao ponto de coleta',
        'Consertar antes de trocar, quando dá',
      ],
    }),
  ],

  questions: [
    {
      ask: 'Qual estação do festival você visitaria primeiro? O que esperaria levar dela?',
      hint: 'Responda como visitante, e não como organizador. De uma barraca de pamonha se leva a pamonha, o cheiro e a receita. Separe o que cabe na mão do que cabe na cabeça.',
    },
    {
      ask: 'Prepare um argumento para cada lado do júri: avisos em fotos retocadas ajudam ou não?',
      hint: 'Um lado pode falar do direito de saber; o outro, de um aviso que ninguém lê. Etiquetas de comida servem de comparação. Dê a cada lado um exemplo, e não só um princípio.',
    },
    {
      ask: 'Planeje a sua estação para uma pessoa cega e para uma criança de cinco anos. O que muda?',
      hint: 'Percorra a estação com as mãos e depois de joelhos. Uma exposição de panelas fica melhor quando se pode bater nelas. Talvez a mudança sirva a todos.',
    },
    {
      ask: 'Escreva o convite do festival para alguém que não gosta de festivais.',
      hint: 'Descubra o que essa pessoa gosta de fazer e ofereça isso. “Tem sombra, cadeira e ninguém vai pedir que você dance.” Diga a verdade: ela vai conferir.',
    },
    {
      ask: 'Que pergunta do júri ficou sem resposta? Proponha como a turma poderia investigá-la.',
      hint: 'Transforme a dúvida em algo que se observe. “Ninguém lê avisos” pode ser testado com um aviso falso na porta. Quantas pessoas, por quanto tempo, quem anota?',
    },
    {
      ask: 'Avalie o trabalho do seu grupo em um parágrafo honesto, que comece pelo que deu certo.',
      hint: 'Use fatos: “montamos em vinte minutos” diz mais do que “fomos ótimos”. Para o que falhou, escreva o que fariam, e não quem errou.',
    },
    {
      ask: 'O que você pensava sobre o próprio corpo e as telas no começo do bimestre, e o que pensa agora? Conte só o que quiser.',
      hint: 'Mudanças pequenas contam melhor. “Agora reparo quando prendo a respiração lendo mensagens.” Se nada mudou, explique o que o convenceria. Não é preciso mostrar a ninguém.',
    },
  ],

  curiosities: [
    '🎪 Em muitos festivais gregos antigos, teatro, poesia e atletismo disputavam prêmios na mesma semana. A plateia levava almofada.',
    '🏞️ O Festival de Parintins acontece desde 1965, no fim de junho, em uma ilha aonde só se chega de barco ou de avião.',
    '⚖️ No júri de verdade, no Brasil, sete pessoas comuns decidem. Não podem conversar entre si sobre o caso.',
  ],

  quiz: {
    id: 'qz_final',
    label: 'Revisão Geral do Bimestre',
    questions: [
      {
        text: [
          'Catorze expositores, cem cadeiras, um caminhão de som. Choveu. Ficaram a Pérola, o Wilson, a tia do Wilson e um violão. Foi o único ano em que todos os expositores se assistiram.',
          source('Lembrança inventada de um festival.'),
        ],
        q: 'Para quem conta, a chuva deu ao festival',
        right: [
          'tempo para se verem.',
          'Sem público a atender, eles puderam assistir uns aos outros.',
        ],
        wrong: [
          ['espaço para dançarem.', 'Ninguém dança na lembrança.'],
          ['motivo para desistirem.', 'Ficaram poucos, e ficaram.'],
          ['dinheiro para o ano seguinte.', 'Com quatro pessoas na plateia?'],
          ['assunto para reclamarem.', 'O tom é de carinho, e não de queixa.'],
        ],
      },
      {
        q: 'Adiar a troca de um celular por dois anos reduz o seu impacto principalmente porque evita',
        right: [
          'uma nova fabricação.',
          'É nela, com a mineração, que costuma estar a maior parte da energia gasta.',
        ],
        wrong: [
          ['novas recargas da bateria.', 'Com o aparelho velho ou novo, haverá recargas.'],
          ['uma viagem até a loja.', 'O transporte é a parte menor da conta.'],
          ['o uso de centros de dados.', 'Os dois aparelhos usariam os mesmos.'],
          ['o descarte da embalagem.', 'Papelão se recicla bem, e pesa pouco no total.'],
        ],
      },
      {
        text: [
          verse(
            'Ensina-me o nó, meu avô.',
            'Não o nome: o nó.',
            'O nome está na internet,',
            'com foto, seta e legenda.',
            '',
            'Eu quero a parte em que a corda',
            'escapa, e a tua mão, por cima,',
            'não corrige. Espera.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'O que o neto procura, e não encontra na internet, é',
        right: [
          'a espera da mão do avô.',
          'A mão que não corrige e espera não aparece na seta nem na legenda.',
        ],
        wrong: [
          ['o nome certo do nó.', 'O nome está na internet.'],
          ['a história daquela corda.', 'A corda escapa, e é só.'],
          ['o elogio de quem sabe.', 'Ele pede que não o corrijam, e não que o elogiem.'],
          ['a firmeza de um bom nó.', 'Um nó firme também se aprende com foto e seta.'],
        ],
      },
      {
        q: 'Um aplicativo diz que Raul “falhou” por andar 7.000 passos, e não 10.000. A partir do que se estudou, é correto dizer que',
        right: [
          'a meta não é um limite de saúde.',
          'Ela nasceu de um produto, e há benefício com menos passos.',
        ],
        wrong: [
          [
            'o aparelho contou os passos errado.',
            'Pode ter errado um pouco, mas não é isso que a lição discute.',
          ],
          ['a caminhada só vale se for medida.', 'A perna não consulta o relógio.'],
          ['o esforço deveria ser maior à noite.', 'Nada no estudo fala de horário.'],
          ['o resultado depende do calçado.', 'Calçado dá conforto, e não muda a meta.'],
        ],
      },
      {
        text: [
          table(
            ['Estação', 'Visitantes', 'Souberam repetir o que aprenderam'],
            ['Vídeo sobre postura', '200', '12'],
            ['Três movimentos em roda', '60', '51'],
          ),
          source('Dados inventados de um festival.'),
        ],
        q: 'A comparação favorece a segunda estação quando se avalia',
        right: [
          'o que ficou da visita.',
          'Quem fez com o corpo soube repetir. Quem assistiu, quase nunca.',
        ],
        wrong: [
          ['o tamanho do público.', 'Nisso o vídeo ganhou, e com folga.'],
          ['a rapidez da atividade.', 'A tabela não informa o tempo.'],
          ['o cuidado na montagem.', 'Nada permite medi-lo aqui.'],
          ['a alegria dos visitantes.', 'Talvez. Ninguém perguntou.'],
        ],
      },
      {
        q: '“Se entendi, você acha que o aviso cansaria o leitor.” No júri simulado, essa frase serve para',
        right: ['confirmar o argumento do outro.', 'Responde-se melhor ao que foi mesmo dito.'],
        wrong: [
          ['encerrar o tempo do outro.', 'Quem cuida do tempo é o mediador.'],
          ['ridicularizar o exemplo do outro.', 'O tom é de escuta.'],
          ['mudar o assunto em debate.', 'Ela volta ao ponto.'],
          ['apresentar um dado novo.', 'A frase resume, e não acrescenta.'],
        ],
      },
      {
        text: [
          '**Rede:** Você está há 50 minutos aqui. Quer continuar?',
          '**Lúcio:** Sim.',
          '**Rede:** Tem certeza?',
          '**Lúcio:** Agora que você perguntou, não.',
          source('Diálogo inventado.'),
        ],
        q: 'A segunda pergunta da rede devolve a Lúcio',
        right: ['uma decisão.', 'A primeira resposta foi automática. A segunda exigiu pensar.'],
        wrong: [
          ['uma lembrança.', 'Ele não se lembra de nada em especial.'],
          ['uma culpa.', 'O tom é neutro, e ele não se desculpa.'],
          ['uma promessa.', 'Nada é prometido.'],
          ['uma companhia.', 'A pergunta o faz sair.'],
        ],
      },
      {
        q: 'Antes de apresentar no palco uma dança de outro povo, o primeiro passo é',
        right: [
          'perguntar se ela pode sair de lá.',
          'Algumas danças são festa aberta, outras são reza. Quem sabe é o próprio povo.',
        ],
        wrong: [
          ['escolher quem a dançará melhor.', 'Bem dançada ou não, talvez ela não deva estar ali.'],
          ['estudar a música que a acompanha.', 'O estudo pode esperar a resposta.'],
          ['gravar uma versão para o ensaio.', 'Gravar também pede licença.'],
          ['preparar o cartaz que a explica.', 'O cartaz ajuda depois que a licença existe.'],
        ],
      },
      {
        text: [
          'Hoje desmontamos as mesas. Sob a número 3 havia um bilhete: “Ano passado esquecemos as tesouras.” Procuramos as tesouras. Tínhamos esquecido. Embaixo, escrevemos: “Nós também. Tragam duas.”',
          source('Diário de um festival inventado.'),
        ],
        q: 'O bilhete e a resposta mostram que avaliar um trabalho serve para',
        right: [
          'deixar recados a quem vem.',
          'A turma aprendeu tarde com o bilhete, e deixou um melhor.',
        ],
        wrong: [
          ['dividir as culpas do grupo.', 'Ninguém é acusado. Esqueceram todos.'],
          ['comemorar o que funcionou.', 'O assunto são as tesouras que faltaram.'],
          ['provar o esforço de cada um.', 'O bilhete nem é assinado.'],
          ['calcular o material gasto.', 'Falta contar as tesouras, e não o gasto.'],
        ],
      },
      {
        q: 'Uma turma quer que as famílias levem aparelhos velhos ao festival. O texto mais eficaz para o convite é',
        right: [
          '“Sábado, 8h: traga o que está na gaveta.”',
          'Diz quando, o que fazer e onde está o aparelho esquecido.',
        ],
        wrong: [
          [
            '“O lixo eletrônico é um perigo mundial.”',
            'É verdade, e o leitor não sabe o que fazer com ela.',
          ],
          ['“Seja você também um amigo do planeta!”', 'Simpático, sem verbo que se cumpra.'],
          ['“Conheça a lei da logística reversa.”', 'Informa quem já se interessa.'],
          [
            '“Nossa turma estudou o tema com dedicação.”',
            'Fala da turma, e não do que se espera da família.',
          ],
        ],
      },
    ],
  },
});
