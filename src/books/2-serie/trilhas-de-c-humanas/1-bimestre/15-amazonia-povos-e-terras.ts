/*
 * Builds one school lesson on land rights in the Amazon and hands it over as the module's default
 * export. The whole module is a single call to topic, whose argument is assembled from the results
 * of the other imported helpers mixed with plain strings, so all of it is evaluated once on
 * import. The reading introduces six kinds of land tenure and the stages of demarcation; the
 * activities and the quiz then test exactly those ideas. A change to a definition or to the
 * sequence of stages in the reading therefore has to be carried into the activities, answers and
 * explanations further down.
 */
import { callout, choice, figure, heading, order, picker, source, topic } from '#book/write.ts';

/**
 * The 'c15' passed to picker, order and choice repeats the topic id, so change them together.
 * Picker items follow the numbers in the drawing's alt text, one to six. The order items stand in
 * the sequence the reading gives, from identification to registration, and the quiz question on
 * boundary markers relies on it: after physical demarcation comes homologation. In choice, answer
 * is a zero-based index into options: the rubber-trail line has answer 2, 'Reserva extrativista',
 * so reordering options silently changes the answers. In the quiz, right is one pair of answer and
 * explanation, while wrong holds four such pairs.
 */
export default topic({
  id: 'c15',
  title: 'A Amazônia, seus povos e suas terras',
  skills: ['EM13CHS102', 'EM13CHS601'],

  reading: [
    'Numa curva do rio Anhori, que inventamos, há seis vizinhos. Todos conhecem a mesma cheia e reclamam do mesmo mosquito. Mas faça a cada um a pergunta mais disputada da Amazônia: de quem é esta terra? Você ouvirá seis respostas.',
    figure('15-seis-vizinhos.svg', {
      alt: 'Um rio corta a floresta. Na margem de cima: 1, uma maloca; 2, três casas em volta de um tambor; 3, uma seringueira riscada, com a tigela. Na margem de baixo: 4, quatro lotes com uma casa em cada um; 5, um boi atrás de uma cerca; 6, mata sem nenhuma casa, com um ponto de interrogação.',
      caption: 'Qual dos seis vizinhos é o mais fácil de roubar?',
    }),
    picker('c15', {
      title: 'De quem é esta terra?',
      instruction: 'Visite os seis vizinhos do desenho.',
      items: [
        {
          emoji: '1️⃣',
          title: 'Terra indígena',
          text: 'Pertence à **União**, isto é, ao país, e o povo que vive nela tem a posse permanente. Só ele pode usar a mata, o solo e as águas. Ninguém pode vendê-la, nem o governo.',
        },
        {
          emoji: '2️⃣',
          title: 'Território quilombola',
          text: 'É propriedade da comunidade inteira. O **título coletivo** sai em nome da associação, e a terra não pode ser vendida nem dividida.',
        },
        {
          emoji: '3️⃣',
          title: 'Reserva extrativista',
          text: 'A terra é pública. As famílias que vivem da seringa, da castanha ou da pesca recebem o direito de usá-la, e combinam as regras num plano.',
        },
        {
          emoji: '4️⃣',
          title: 'Assentamento',
          text: 'O governo divide uma área entre famílias sem terra. É a **reforma agrária**. Cada uma recebe um lote e pode, anos depois, ganhar o título dele.',
        },
        {
          emoji: '5️⃣',
          title: 'Propriedade particular',
          text: 'Tem dono, escritura e preço. Na floresta amazônica, a lei manda conservar, em regra, 80% da mata da fazenda.',
        },
        {
          emoji: '6️⃣',
          title: 'Floresta sem destino',
          text: 'É pública, e o governo ainda não decidiu se será reserva, parque ou outra coisa. Parece terra de ninguém. É terra de todos, e por isso a preferida dos ladrões.',
        },
      ],
    }),

    heading('Com a ajuda dos grilos'),
    'Conta-se que os falsários guardavam escrituras novas numa gaveta cheia de grilos. Semanas depois, o papel saía amarelo e roído, com cara de antigo. Daí viria a palavra **grilagem**, o roubo de terra pública com documento falso. O inseto se aposentou. Hoje, o grileiro derruba a mata, põe gado, declara a área como sua num cadastro do governo e espera uma lei que o perdoe. O cadastro, porém, não prova quem é o dono.',

    heading('Demarcar é reconhecer'),
    'A Constituição chama de **originários** os direitos dos indígenas às terras que tradicionalmente ocupam. Quer dizer que são mais antigos que o próprio Brasil. A **demarcação** não dá terra a ninguém: mede e põe no papel o que já existia.',
    'O caminho é longo. Pesquisadores fazem a **identificação** da área, e quem discorda apresenta sua contestação. O ministro da Justiça declara os limites, e só então os marcos vão para o chão. Falta ainda a **homologação**, o decreto do presidente, antes do registro no cartório. Pela Constituição, tudo deveria ter acabado em 1993. Muitos povos continuam na fila.',
    'Uma disputa atrasa essa fila. Pela tese do **marco temporal**, os povos só teriam direito às terras que ocupavam em 5 de outubro de 1988, dia da Constituição. Quem a defende diz que ela dá segurança a quem comprou terra de boa-fé. Quem a combate lembra que muitos povos tinham sido expulsos antes dessa data. Em 2023, o Supremo rejeitou a tese, e o Congresso a escreveu numa lei. A briga seguiu nos tribunais.',

    heading('Quem prefere não ser visitado'),
    'Há povos que vivem sem contato com o resto da sociedade. São os **povos isolados**, e não estão parados no tempo nem perdidos. Muitos descendem de quem escapou das correrias, os ataques do tempo da borracha. Afastar-se foi uma decisão. Desde 1987, o Brasil procura respeitá-la: protege o território e observa de longe. Um simples resfriado pode matar uma aldeia que nunca o teve.',
    callout(
      'No Acre',
      'Em junho de 2014, jovens de um grupo isolado se aproximaram da aldeia Simpatia, dos Ashaninka, no alto rio Envira. Foram eles que escolheram o dia. Pegaram gripe, receberam tratamento e voltaram para a mata.',
    ),
  ],

  activities: [
    order('c15', {
      title: 'Da aldeia ao cartório',
      instruction:
        'Ponha em ordem as etapas da demarcação. Se esquecer alguma, procure a lógica: estudar, decidir, medir, assinar.',
      items: [
        'Identificação: pesquisadores estudam a área com o povo que vive nela',
        'Contestação: quem discorda apresenta seus documentos',
        'Declaração: o ministro da Justiça reconhece os limites',
        'Demarcação física: marcos e placas vão para o chão',
        'Homologação: o presidente da República assina o decreto',
        'Registro: a terra entra no livro do cartório',
      ],
    }),
    choice('c15', {
      title: 'Uma placa no lugar errado',
      instruction:
        'O vento misturou as placas do rio Anhori. Em que terra cada conversa aconteceu?',
      options: [
        'Terra indígena',
        'Território quilombola',
        'Reserva extrativista',
        'Floresta sem destino',
      ],
      items: [
        {
          text: '“Nosso plano de uso permite duas estradas de seringa por família. A terceira, só com a assembleia.”',
          answer: 2,
          why: 'A terra é pública, e quem vive da mata combina as regras num plano.',
        },
        {
          text: '“O título saiu! Está em nome da associação, com o sobrenome de ninguém e a terra de todos.”',
          answer: 1,
          why: 'O título coletivo pertence à comunidade inteira.',
        },
        {
          text: '“Põe a cerca hoje. Até alguém decidir para que serve isto aqui, já virou pasto.”',
          answer: 3,
          why: 'É a voz de um grileiro. A demora do governo trabalha para ele.',
        },
        {
          text: '“A terra é da União, doutor, mas pescar neste lago, só nós podemos.”',
          answer: 0,
          why: 'O uso das águas, do solo e da mata é exclusivo do povo que vive ali.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Dois vizinhos do desenho usam o mesmo lago, e o peixe está acabando. Escolha quais são e escreva a conversa em que eles chegam a uma regra.',
      hint: 'Dê um medo a cada um antes de começar. Dois irmãos que dividem uma bicicleta brigam pela hora, mas um teme chegar atrasado, e o outro, nunca ser ouvido. A regra boa responde aos dois medos.',
    },
    {
      ask: '“É muita terra para pouca gente”, diz alguém sobre uma terra indígena. Responda com dois fatos do texto e uma pergunta.',
      hint: 'Para “é muito livro para pouco leitor”, um fato seria que a biblioteca serve também a quem ainda vai nascer. Pergunte para que serve o tamanho. E se a frase vale para qualquer dono de muita terra.',
    },
    {
      ask: 'Como se protege alguém com quem não se pode conversar?',
      hint: 'Imagine um vizinho que pôs no portão o aviso “não bata”. Você vê fogo no terreno ao lado do dele. O que dá para fazer sem abrir o portão?',
    },
  ],

  curiosities: [
    'A maior terra indígena do Brasil é a Yanomami, entre Roraima e o Amazonas. Ela é maior que Portugal.',
    'A maior parte dos moradores da Amazônia brasileira vive em cidades. O açaí chega lá de barco, e muita gente também.',
  ],

  quiz: {
    key: 'BBBBB',
    questions: [
      {
        text: [
          '**Relatório nº 12.** Abrimos nove quilômetros de estrada nesta região desabitada, que a defesa da fronteira nos manda ocupar com urgência. Dois homens tiveram febre. O solo é escuro e ótimo para a lavoura, como se vê pelas bananeiras, que crescem em fila. No sexto quilômetro, uma trilha larga e limpa nos poupou dois dias. À noite, achamos boa água num igarapé, com pedras já arrumadas para o banho. De manhã faltavam duas panelas; no lugar delas havia um cesto de castanhas. Seguimos cedo. Não vimos ninguém.',
          source('Escrito para este livro, como se fosse de 1971.'),
        ],
        q: 'Sem perceber, o autor do relatório reúne provas de que a região',
        right: [
          'tinha moradores que não quiseram aparecer.',
          'Bananeiras em fila, trilha limpa, pedras arrumadas e uma troca feita durante a noite: havia moradores, e eles viram o engenheiro. Chamar a terra de desabitada facilitava tomá-la.',
        ],
        wrong: [
          [
            'daria bom lucro a quem fosse plantar ali.',
            'Isso ele percebe muito bem, e anota como vantagem.',
          ],
          [
            'já tinha sido aberta por outra expedição.',
            'Isso explicaria a trilha. Uma expedição, porém, não planta bananeiras nem deixa castanhas no lugar das panelas.',
          ],
          [
            'servia de caminho para contrabandistas.',
            'A trilha poderia sugerir isso, se não fossem a plantação e o lugar de banho.',
          ],
          [
            'guardava os restos de uma fazenda antiga.',
            'As bananeiras em fila lembram uma fazenda, mas trilha de lugar abandonado não fica limpa.',
          ],
        ],
      },
      {
        text: [
          'Mãe, a senhora já pode vir. Nosso lugar é o 47, com água e uma subida que cansa. Antes era uma fazenda só, enorme e sem uma vaca; agora somos noventa famílias, as mesmas que esperavam na beira da estrada. Há um castanhal que ninguém derruba, e no baixio tiramos açaí junto com os outros. Na margem de lá mora o povo da professora Bartira, que nos ensinou onde o peixe dorme. Vender, não posso: só daqui a dez anos, com o título no meu nome. E quem disse que eu quero vender?',
          'Claudomiro',
          source('Carta escrita para este livro.'),
        ],
        q: 'Pelo que conta à mãe, Claudomiro mora',
        right: [
          'num assentamento.',
          'Uma fazenda dividida em lotes para famílias sem terra, com título individual depois de um prazo, é obra da reforma agrária.',
        ],
        wrong: [
          [
            'numa terra indígena.',
            'O povo de Bartira talvez more em uma, do outro lado do rio. Ali não haveria lote nem título individual.',
          ],
          [
            'num território quilombola.',
            'O título seria coletivo e não permitiria vender, nem em dez anos nem em cem.',
          ],
          [
            'numa reserva extrativista.',
            'A castanha e o açaí lembram uma reserva. Nela, porém, a terra continua pública.',
          ],
          [
            'numa floresta sem destino.',
            'O governo já decidiu para que serve a área: dividiu-a entre noventa famílias.',
          ],
        ],
      },
      {
        text: [
          'Senhora secretária,',
          'A reunião do dia 12 foi animada. Vieram antes da obra, como se deve, e em pleno plantio, o que nos custou duas manhãs e está perdoado. O engenheiro falou por três horas de vazão, jusante e compensação. Na primeira fila, nossas avós balançavam a cabeça, e ele anotou: “concordam”. Elas espantavam mosquito. Dos cento e trinta presentes, nove acompanham uma conversa em português, e de preferência sobre pescaria. Voltem com quem saiba traduzir, e comecem do começo. O café continua por nossa conta.',
          source('Carta de uma associação indígena inventada.'),
        ],
        q: 'Para a associação, a reunião não valeu como consulta prévia porque',
        right: [
          'a conversa foi numa língua que poucos entendem.',
          'Consultar é informar de um modo que permita decidir. Sem tradução, até um gesto contra mosquito virou aprovação.',
        ],
        wrong: [
          [
            'a decisão sobre a obra já estava tomada.',
            'Seria motivo bastante, mas a carta reconhece que vieram antes.',
          ],
          [
            'a data atrapalhou o trabalho na roça.',
            'Custou duas manhãs, e a associação faz questão de perdoar.',
          ],
          [
            'as mulheres da aldeia foram impedidas de assistir.',
            'As avós estavam na primeira fila. O que não podiam era acompanhar.',
          ],
          [
            'o engenheiro se recusou a ouvir perguntas.',
            'Três horas de fala sugerem pouca escuta, só que a carta pede outra coisa: tradução.',
          ],
        ],
      },
      {
        q: 'Os marcos de cimento e as placas de uma terra indígena acabam de ser fincados nos limites dela. Qual é a próxima etapa da demarcação?',
        right: [
          'A homologação, pelo presidente',
          'Depois da medição no chão, falta o decreto que confirma todo o processo. Só então a terra segue para o cartório.',
        ],
        wrong: [
          [
            'A identificação, por pesquisadores',
            'O estudo da área abre o processo, muito antes das placas.',
          ],
          [
            'A declaração, pelo ministro',
            'É ela que autoriza a fincar os marcos; portanto, já aconteceu.',
          ],
          [
            'A contestação, por quem discorda',
            'Os documentos contrários são examinados logo depois do estudo.',
          ],
          [
            'O registro, no livro do cartório',
            'Essa é a última etapa, e ainda há uma assinatura no caminho.',
          ],
        ],
      },
      {
        q: 'A Constituição chama de originários os direitos dos povos indígenas às suas terras. Por isso, demarcar uma terra indígena significa',
        right: [
          'confirmar um direito anterior ao governo.',
          'Originário é o que vem da origem, antes do próprio Estado. O governo mede e registra, sem dar nada de presente.',
        ],
        wrong: [
          [
            'dividir um direito entre famílias sem terra.',
            'Isso é reforma agrária, que cria assentamentos.',
          ],
          [
            'passar um direito ao nome de uma associação.',
            'Assim se titula um território quilombola. A terra indígena continua a ser da União.',
          ],
          [
            'dar um direito de uso em reserva pública.',
            'É o que acontece nas reservas extrativistas, com um plano de uso.',
          ],
          [
            'criar um direito para reparar um dano antigo.',
            'Muitos danos pedem mesmo reparação. O direito à terra, porém, não nasce com a demarcação nem depende deles.',
          ],
        ],
      },
    ],
  },
});
