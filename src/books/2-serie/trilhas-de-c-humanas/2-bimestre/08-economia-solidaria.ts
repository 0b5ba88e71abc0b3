/*
 * Builds one Portuguese-language lesson on cooperatives, community banks and related kinds of
 * business, and exports it as a single value. The writing helpers turn prose, lists, tables and a
 * figure into blocks, and topic receives them grouped as reading, activities, open questions,
 * curiosities and a quiz. Data flows one way: the helper calls are evaluated first, as arguments,
 * and no state is kept here. The sections lean on each other in content, since later prompts reuse
 * the eleven owners, the sewing machine and the leaking bucket introduced in the reading.
 */
import { figure, gauge, heading, list, sortZones, source, table, topic } from '#book/write.ts';
import { guided, vote } from './pieces.ts';

/**
 * Figures must be changed together. The gauge follows 100 / (1 - share kept): 50% gives 200 reais,
 * 75% gives 400 and 90% gives 1000; at 100% the division has no finite result, so the range stops
 * at 90. In the June question, 5000 - 1600 - 400 leaves 3000 over 200 hours, so 60 hours earn 900;
 * the wrong 780 subtracts the reserve twice. The 2200 surplus gives 200 each only with eleven
 * members. The quiz key has ten letters from A to E, matching ten questions with one right and
 * four wrong answers, so adding or removing a question means adjusting the key.
 */
export default topic({
  id: 't8',
  title: 'Economia solidária',
  skills: ['CHSOA3C3', 'CHSOA2C3'],

  reading: [
    'Em Bujari há uma máquina de costura com onze donas e uma capa. A máquina é industrial, atravessa jeans como se fosse papel e custou mais do que qualquer uma das onze podia pagar. A capa custou quatro horas de reunião. Seis queriam azul, cinco queriam verde.',
    'Numa fábrica, isso levaria um minuto, e ninguém perguntaria nada às costureiras. Por que alguém escolheria o jeito demorado?',

    heading('Uma cabeça, um voto'),
    'Rosalina e as outras dez formaram uma **cooperativa**, um negócio que pertence a quem trabalha nele. Funciona com algumas regras antigas:',
    list(
      '**Cada pessoa tem um voto**, tenha posto muito ou pouco dinheiro. Numa empresa de ações, quem tem mais ações tem mais votos.',
      '**As sobras se repartem.** Pagas as contas e guardada uma reserva, o que resta volta para as sócias, conforme o trabalho de cada uma.',
      '**A porta fica aberta.** Entra e sai quem quer, e as contas estão à vista.',
      '**Os sócios estudam**, porque quem vota precisa entender do assunto.',
      '**Uma cooperativa ajuda a outra.**',
    ),
    'Decidir em conjunto o que se faz, como e por quanto é **autogestão**. No Brasil, sete pessoas já podem abrir uma cooperativa de trabalho. A lei, de 2012, garante a elas descanso semanal e um ganho mínimo.',

    heading('A que só tem a placa'),
    'Certas firmas mandam os empregados assinar uma ficha e começam a chamá-los de “cooperados”. As férias somem. A assembleia nunca acontece. O dono é o mesmo, agora com crachá de presidente. Isso é uma **falsa cooperativa**, prima da pejotização do tema 2.',

    heading('O bairro é um balde'),
    figure('08-balde.svg', {
      alt: 'Um balde com três casas dentro. De cima caem moedas. Na parede do balde há três furos. Por dois deles as moedas escapam, com as palavras “compras fora” e “juros”. O terceiro está tapado por uma rolha, com a palavra “padaria”.',
      caption: 'Todo mês cai dinheiro no balde. Por que ele não enche?',
    }),
    'Em 1997, moradores do Conjunto Palmeiras, em Fortaleza, saíram perguntando de porta em porta o que se comprava, e onde. Quase tudo vinha de longe. O salário chegava ao bairro, dava boa-tarde e ia embora.',
    'No ano seguinte nasceu ali o Banco Palmas, um **banco comunitário**. Ele emprestava a quem quisesse produzir no próprio bairro, e depois lançou uma **moeda social**, o palma. Cada uma vale um real e só é aceita por ali. Quem recebe em palmas compra do padeiro, que procura a costureira, que corta o cabelo na esquina. Hoje há mais de cem bancos desse tipo no país.',

    heading('Primos que se confundem'),
    table(
      ['Nome', 'O que procura, e quem decide'],
      [
        '**Economia solidária**',
        'Trabalho e renda para quem participa. Decidem todos, em assembleia.',
      ],
      [
        '**Empreendedorismo social**',
        'Resolver um problema, e usar nisso o lucro. Decide quem fundou.',
      ],
      [
        '**Economia criativa**',
        'Viver de arte e invenção: música, moda, jogos. Quem decide varia com o negócio.',
      ],
      [
        '**Comércio justo**',
        'Pagar ao produtor um preço que o sustente. Ele e o comprador acertam juntos.',
      ],
    ),
    'Nenhum deles faz milagre. Cooperativa também quebra, reunião cansa, e em mês fraco se reparte preocupação.',
    'A capa, por fim, saiu listrada de azul e verde. Quem passa acha feia. As onze acham que ficou justa. O que mais, no Brasil, poderia ter onze donas?',
  ],

  activities: [
    gauge('t8', {
      title: 'O que uma nota de cem faz antes de ir embora',
      instruction:
        'Alguém gasta cem reais na feira. Arraste e escolha que parte de cada compra continua no bairro.',
      ends: ['Nada fica', 'Quase tudo fica'],
      range: [0, 90],
      unit: '%',
      start: 0,
      readings: [
        {
          from: 0,
          text: 'A feira vende cem reais, e a nota pega o primeiro ônibus. Foi um prazer.',
        },
        {
          from: 25,
          text: 'Quem recebeu a nota também compra alguma coisa por ali. Somando tudo, o bairro vende entre 130 e 200 reais.',
        },
        {
          from: 50,
          text: 'As vendas ficam entre 200 e 400 reais. O feirante consertou o sapato, e o sapateiro jantou fora.',
        },
        {
          from: 75,
          text: 'As vendas passam de 400 reais. A nota já cumprimenta todo mundo pelo nome.',
        },
        {
          from: 90,
          text: 'Com a mesma nota, chega-se a mil reais em vendas. Ninguém fabricou dinheiro. Ele só demorou a sair.',
        },
      ],
    }),
    sortZones('t8', {
      title: 'Leia a placa, depois olhe pela janela',
      instruction: 'Toque num caso e diga o que ele é de verdade.',
      zones: [
        {
          emoji: '🤝',
          label: 'Cooperativa',
          items: [
            'Os doze catadores votam o preço do papelão e repartem as sobras',
            'A presidente perdeu a eleição e voltou para o balcão, ao lado das colegas',
          ],
        },
        {
          emoji: '🎭',
          label: 'Falsa cooperativa',
          items: [
            'Os “sócios” da limpeza souberam por um aviso que tinham virado sócios',
            'Há atas de assembleia em dia, e nenhum cooperado esteve em uma',
          ],
        },
        {
          emoji: '🏢',
          label: 'Empresa comum',
          items: [
            'Quem tem metade das ações escolhe sozinho a diretora',
            'Dois irmãos são donos da loja e registram as quatro vendedoras',
          ],
        },
      ],
    }),
    vote('t8v', 'Uma cidade pequena pode apoiar um só caminho para criar trabalho. Qual?', [
      [
        'Cooperativas.',
        '🤝 **Cooperativas.** O ganho e as decisões ficam com quem põe a mão na massa, e o negócio não se muda de cidade por um imposto menor. O ponto fraco é o começo: sem patrão, também não há quem adiante o dinheiro.',
      ],
      [
        'Negócios criados para resolver um problema social.',
        '💡 **Empreendedorismo social.** Junta a pressa de uma empresa com uma boa causa, como levar água limpa a quem não tem. O ponto fraco é a escolha da causa, que fica na cabeça de quem fundou.',
      ],
      [
        'Música, moda, jogos, festas e artesanato.',
        '🎨 **Economia criativa.** Usa o que o lugar já sabe fazer, e cada sucesso leva o nome da cidade para longe. O ponto fraco é a renda incerta: um ano de festa pode ser seguido por dois de silêncio.',
      ],
      [
        'Empregos com carteira, em empresas comuns.',
        '📘 **Emprego formal.** O salário tem dia certo, e com ele vêm férias e proteção na doença. O ponto fraco é que a decisão mora longe: se a matriz fechar a filial, a cidade fica sabendo pelo rádio.',
      ],
    ]),
  ],

  questions: [
    guided(
      'Onze donas, uma máquina. Escreva o que elas devem fazer em três dias difíceis: o da encomenda urgente, o do conserto caro e a véspera da festa junina.',
      {
        title: 'Como prever uma briga antes que ela aconteça?',
        hint: 'Imagine cada dia como uma cena, com duas pessoas que têm razão. O que cada uma delas diria? A regra precisa dar às duas algo que possam aceitar: um turno, uma ordem, uma troca. Escreva também o que acontece quando ninguém se lembrar da regra, porque esse dia sempre chega.',
        example: [
          'O único violão de uma banda de quatro',
          'Dia difícil: dois ensaios marcados para a mesma noite.',
          'Regra: toca primeiro quem vai se apresentar antes.',
          'Se ninguém lembrar: decide o baterista, que não quer o violão.',
        ],
        closing:
          'Dar a última palavra a quem não disputa nada foi a melhor ideia da banda. Quem faria esse papel entre as onze? Se todas usam a máquina, talvez seja preciso inventar outra saída.',
      },
    ),
    guided(
      'Sobraram R$ 1.200. Severina trabalhou 50 horas, Oscarina, 30, e Arminda, 20. Reparta por horas e depois por cabeça. Quem prefere cada conta, e por quê?',
      {
        title: 'Como repartir uma sobra de dois jeitos?',
        hint: 'Por cabeça, basta dividir pelo número de sócias. Por horas, descubra antes quanto vale uma hora: sobra dividida pelo total de horas. Depois multiplique. Confira somando todas as partes, que têm de dar o valor inteiro. Só então pense nos motivos de cada uma, inclusive nos que ela não diria alto.',
        example: [
          'Dois irmãos e R$ 90 de goiabada',
          'Por cabeça: R$ 45 para cada um.',
          'Por horas: 2 de um lado e 4 do outro. A hora vale R$ 15, e as partes são R$ 30 e R$ 60.',
          'O das duas horas lembra que as goiabas eram do quintal dele.',
        ],
        closing:
          'As horas não contaram tudo. O que elas deixam de contar no caso das três costureiras? Termine com a regra que você levaria à assembleia.',
      },
    ),
    guided(
      'Desenhe o balde do lugar onde você mora: por onde o dinheiro entra, por onde escapa? Escolha um furo e invente uma rolha.',
      {
        title: 'Como descobrir por onde o dinheiro escapa?',
        hint: 'Pense em coisas, e não nas contas da sua família. Que produtos chegam de caminhão? O que se compra só pela internet? Que conserto só se faz em outra cidade? Cada resposta é um furo. Uma boa rolha é algo que alguém do lugar já sabe fazer, ou quase.',
        example: [
          'O balde de uma vila de pescadores',
          'Entra: venda de peixe, aposentadorias, dois turistas perdidos.',
          'Escapa: gelo, que vem da cidade e chega pela metade.',
          'Rolha: uma máquina de gelo no galpão da escola de samba, parado até fevereiro.',
        ],
        closing:
          'O galpão já existia, e a solução custou uma conversa com a bateria. Antes de comprar alguma coisa para a sua rolha, procure o que está parado por perto e pergunte de quem é.',
      },
    ),
    guided(
      'Com um colega, pergunte a alguém que vende numa feira ou num mercadinho de onde vêm três produtos da banca. Qual deles poderia ser feito mais perto?',
      {
        title: 'Como conversar com quem está trabalhando?',
        hint: 'Escolha a hora em que não há fila e diga logo que são três perguntas rápidas, para a escola. Se a pessoa preferir não responder, agradeça e procure outra banca. Não pergunte quanto ela ganha. Produtos têm histórias fáceis de contar: de onde vêm, quantos dias viajam, o que se perde no caminho.',
        example: [
          'Três coisas de uma banca de flores',
          'Rosas: outro estado, dois dias de caminhão, uma em cada dez chega triste.',
          'Margaridas: o sítio do cunhado.',
          'Laços: um rolo que dura desde 2015.',
        ],
        closing:
          'As rosas não nascem bem naquele clima, e tudo certo: nem tudo precisa ser de perto. Explique por que o produto que você escolheu poderia ser, e o que ainda faltaria para isso.',
      },
    ),
    guided(
      '“Onde todos mandam, ninguém manda.” Ache uma situação em que a frase está certa e outra em que está errada. O que muda entre as duas?',
      {
        title: 'Como testar um ditado com dois casos?',
        hint: 'Ditados soam verdadeiros porque, ao ouvi-los, cada um de nós logo se lembra do caso que combina. Faça o contrário e procure primeiro o que não combina. Depois compare os dois: o tamanho do grupo, a pressa, o preço do erro, quem sofre com ele. A diferença que você achar já é metade da sua resposta.',
        example: [
          '“Quem espera sempre alcança”',
          'Certo: o bolo no forno. Abrir antes estraga.',
          'Errado: o ônibus que mudou de rota em março.',
          'O que muda: no forno, algo acontece enquanto se espera.',
        ],
        closing:
          'Agora o ditado pode ser reescrito: “Quem espera alcança, se houver forno.” Faça o mesmo com a frase da questão, e diga o que as onze donas da máquina achariam da nova versão.',
      },
    ),
    guided(
      'Invente uma moeda que só valha na sua escola e que se ganhe com tempo, e não com reais. Dê a ela nome, desenho e três coisas que possa comprar.',
      {
        title: 'Como inventar uma moeda que vale uma hora?',
        hint: 'Existem lugares em que se troca hora por hora: uma de violão por uma de matemática. Decida primeiro o que se pode oferecer, e lembre que todo mundo sabe alguma coisa. Depois pense nos espertos. O que impede alguém de só receber, ou de juntar cem horas debaixo do colchão?',
        example: [
          'A moeda de um prédio: o bule',
          'Um bule vale uma hora. No desenho, um bule com bigode.',
          'Compra: regar plantas, ouvir ensaio de flauta, montar armário.',
          'Regra dos espertos: bule guardado por mais de um mês esfria e volta para o pote.',
        ],
        closing:
          'Ouvir o ensaio de flauta era o serviço mais caro do prédio, e quase ninguém o aceitava. O que aconteceria na escola se todos quisessem comprar a mesma coisa?',
      },
    ),
    guided(
      'As encomendas caíram pela metade. Conte o que acontece nos três meses seguintes em duas oficinas iguais: uma é cooperativa, a outra tem um patrão.',
      {
        title: 'Como contar a mesma crise em dois lugares?',
        hint: 'Use as mesmas datas nas duas histórias, para que se possa compará-las. Em cada mês, responda: quem decide, o que se corta, quem fica sabendo por último? Não faça do patrão um monstro nem da cooperativa um paraíso. Cada oficina deve ter um momento bom e um momento feio.',
        example: [
          'A seca em duas hortas',
          'Primeiro mês: na horta do dono, ele compra um poço. Na dos sócios, marcam reunião.',
          'Segundo: o dono demite dois. Os sócios colhem menos, todos, e resmungam.',
          'Terceiro: chove. O dono não acha os dois que demitiu.',
        ],
        closing:
          'O poço foi uma ótima decisão, e rápida. A demissão também foi rápida. Termine a sua história dizendo em qual das oficinas você preferiria estar no primeiro mês, e em qual no terceiro.',
      },
    ),
  ],

  curiosities: [
    'Em 1844, vinte e oito trabalhadores de Rochdale, na Inglaterra, abriram um armazém cooperativo. No estoque havia farinha, aveia, açúcar, manteiga e velas. 🕯️',
    'O Barcelona, clube de futebol, pertence aos sócios, que elegem o presidente. Escalar o time, infelizmente, não está em votação. ⚽',
    'No País Basco, na Espanha, uma escola técnica aberta por um padre deu origem a um grupo de cooperativas com dezenas de milhares de trabalhadores.',
    'Maricá, no estado do Rio, paga um benefício em mumbucas. A moeda tem o nome de um rio da cidade e compra até pão de queijo. 🧀',
    'Em 2001, operárias argentinas se viram sozinhas na fábrica de ternos Brukman: os patrões tinham sumido. Elas ligaram as máquinas. 🧵',
  ],

  quiz: {
    id: 'qt8',
    key: 'ABCDEABEDC',
    questions: [
      {
        text: [
          'Às nove e dez, Rosalina leu o pedido: novecentas camisas para os jogos escolares, em vinte dias. Fez-se a conta no quadro. Com a nossa máquina, daria em quarenta e três. Ismênia propôs recusar; outra, dormir menos. Votou-se, onze mãos, e ganhou uma ideia que não estava no papel: ligar para as meninas da Linha Reta, de Petrolina, que são dezenove, têm três máquinas e em maio costumam ficar paradas. Metade das camisas, metade do dinheiro.',
          source('Ata de uma cooperativa, inventada para este livro.'),
        ],
        q: 'O problema das camisas se resolveu graças a um princípio das cooperativas:',
        right: [
          'a ajuda entre cooperativas',
          'Em vez de perder o pedido ou o sono, elas dividiram as camisas com quem seria, em outra parte, a concorrência.',
        ],
        wrong: [
          [
            'um voto para cada pessoa',
            'Foi assim que se escolheu a saída. O que fez as camisas ficarem prontas, porém, foram as três máquinas de Petrolina.',
          ],
          [
            'a repartição das sobras',
            'Metade do dinheiro vai para a Linha Reta. Isso é o acerto do serviço, e as sobras só se contam no fim do ano.',
          ],
          [
            'a entrada livre de sócias',
            'Ninguém entrou na cooperativa. As dezenove continuam donas das suas próprias máquinas.',
          ],
          [
            'o estudo de quem participa',
            'A conta no quadro mostrou o tamanho do problema. Sozinha, ela só dava quarenta e três dias.',
          ],
        ],
      },
      {
        text: [
          'Seja bem-vinda à Cooperativa Mãos Dadas! Aqui ninguém é empregado. A senhora entrou porque quis e sai quando quiser, sem multa. O pagamento é por peça, pela tabela do sindicato, e as contas do mês estão no corredor, com os recibos. Sabemos que a sua vida é corrida. Por isso enviamos em anexo, já pronta, a ata da assembleia de março do ano que vem. É só assinar na linha 14.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'O que denuncia essa cooperativa como falsa é',
        right: [
          'a decisão tomada sem as sócias',
          'A assembleia de março já aconteceu, e ainda nem é março. Alguém votou pelas catorze.',
        ],
        wrong: [
          [
            'o pagamento abaixo do combinado',
            'Ela recebe pela tabela do sindicato. Há falsas cooperativas que pagam direitinho.',
          ],
          [
            'a entrada forçada dos empregados',
            'Essa senhora entrou porque quis. Em outras falsas cooperativas, um aviso no mural obriga todos.',
          ],
          [
            'a falta de clareza nas contas',
            'As contas estão no corredor, com recibo e tudo. Só as decisões é que ninguém viu nascer.',
          ],
          [
            'a dificuldade para sair do grupo',
            'Sai-se quando se quer, sem multa. A porta está aberta, e a sala de reuniões, vazia.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Mês de junho', 'Valor'],
            ['Vendas', 'R$ 5.000'],
            ['Tecido, linha e luz', 'R$ 1.600'],
            ['Reserva para consertos', 'R$ 400'],
            ['Horas de Rosalina', '40'],
            ['Horas de Ismênia', '60'],
            ['Horas de Severina', '100'],
          ),
          source('Exemplo inventado para este livro.'),
        ],
        q: 'Se o que restou for repartido pelas horas de trabalho, Ismênia recebe',
        right: [
          'R$ 900',
          'Restaram R$ 3.000 para 200 horas: quinze reais a hora. Ismênia fez sessenta.',
        ],
        wrong: [
          ['R$ 600', 'Essa é a parte de Rosalina, que trabalhou quarenta horas em junho.'],
          [
            'R$ 780',
            'A reserva foi descontada duas vezes. A máquina agradece, e Ismênia nem tanto.',
          ],
          ['R$ 1.000', 'Assim se reparte por cabeça, em três partes iguais. Pediu-se por horas.'],
          [
            'R$ 1.500',
            'As horas dela foram aplicadas às vendas inteiras, como se o tecido saísse de graça.',
          ],
        ],
      },
      {
        text: [
          'Em Porto Lilás o dinheiro se chama boto e vale um real. Na barraca de peixe ganha até um descontinho. Felisberto teve a ideia no dia em que um ônibus furou o pneu, e quarenta pessoas desceram, fotografaram a igreja e subiram de novo. Agora, quem desce troca dez reais por uma nota com um boto de chapéu, olha para ela e quer saber onde se gasta. Alguns a levam para casa, de lembrança. Esses já pagaram o almoço e nem sentaram.',
          source('Reportagem inventada para este livro.'),
        ],
        q: 'Porto Lilás criou a sua moeda com a intenção de',
        right: [
          'prender a atenção de quem passa',
          'A nota faz o passageiro perguntar onde se gasta, e a resposta fica longe do ônibus. Moedas sociais têm mais de um uso.',
        ],
        wrong: [
          [
            'conservar no lugar o dinheiro dos moradores',
            'Foi para isso que nasceu o palma, em Fortaleza. O boto foi inventado num pneu furado, de olho em outros bolsos.',
          ],
          [
            'baixar os preços das bancas da feira',
            'O descontinho existe, e é um agrado. Sozinho, não faria ninguém descer do ônibus.',
          ],
          [
            'emprestar a quem quer abrir um negócio',
            'Bancos comunitários fazem isso. Na reportagem, ninguém pede nem recebe empréstimo.',
          ],
          [
            'guardar a memória dos bichos do rio',
            'O boto saiu bem na nota, de chapéu e tudo. Mas ele está ali a serviço.',
          ],
        ],
      },
      {
        text: [
          'Leônidas é o único dono da Vista Boa e paga em dia os seus seis funcionários. As armações dos óculos são pintadas por uma artista do porto, e há quem compre um par só pela onça na haste. Para cada par vendido na capital, outro vai de graça a um aluno de ramal que não enxerga o quadro. E o lucro do ano? Virou um barco, com uma letra E enorme pintada na popa.',
          source('Caso inventado para este livro.'),
        ],
        q: 'A Vista Boa é um exemplo de',
        right: [
          'empreendedorismo social',
          'Há um dono, salários e lucro, e tudo rema para o mesmo problema: quem não enxerga o quadro.',
        ],
        wrong: [
          [
            'economia criativa',
            'A onça na haste ajuda a vender. Se fosse o coração do negócio, o lucro teria virado mais onças.',
          ],
          [
            'cooperativa de trabalho',
            'Dar óculos é cooperar com alguém. Numa cooperativa, porém, os seis funcionários também seriam donos e votariam.',
          ],
          [
            'banco comunitário',
            'Um banco desses empresta a quem produz no bairro. Leônidas dá, e nem pede de volta.',
          ],
          [
            'comércio justo',
            'Talvez a artista receba muito bem. O texto não diz quanto, e é disso que o comércio justo trata.',
          ],
        ],
      },
      {
        text: [
          'Companheiras, aprendi com vocês a falar em pé. As reuniões, que no começo me davam sono, hoje são melhores que a novela. Votei contra a capa listrada, perdi, e já me acostumei com ela. Minha filha começa em agosto o curso técnico, e aquela menina almoça todos os dias, inclusive nos meses em que ninguém encomenda nada. Na segunda eu volto para a fábrica. Deixem a minha cadeira perto da janela.',
          source('Carta escrita para este livro.'),
        ],
        q: 'A autora da carta sai da cooperativa porque',
        right: [
          'precisa de uma renda mais segura',
          'A filha almoça também nos meses sem encomenda. A fábrica tem muitos defeitos, e um dia certo de pagar.',
        ],
        wrong: [
          [
            'se cansou das longas reuniões',
            'Elas davam sono, no começo. Agora ganham da novela, e isso é um elogio sério.',
          ],
          [
            'discordou de uma decisão do grupo',
            'A capa listrada venceu, ela perdeu, e as duas já fizeram as pazes.',
          ],
          [
            'vai acompanhar a filha nos estudos',
            'A filha é o motivo por trás do motivo. Quem vai para o curso é ela; a mãe vai para a fábrica.',
          ],
          [
            'prefere trabalhar por conta própria',
            'Ela troca onze sócias por um patrão, e ainda pede que lhe guardem a cadeira.',
          ],
        ],
      },
      {
        text: [
          '**PÃO DE ONZE MÃOS**',
          'Misture as vontades e deixe descansar uma noite. Com pressa também sai, só que mais duro. Uma pitada de desconfiança ajuda a conferir o troco. Se alguém ficar calado no fundo da tigela, mexa devagar.',
          'Fermento, o que houver em casa. Quem pede um balde ao vizinho vê a massa crescer linda, dobrar, sair pela janela. No fim do mês, o vizinho vem buscar o fermento, a forma e o forno.',
          source('Receita escrita para este livro.'),
        ],
        q: 'Segundo a receita, o maior perigo para uma cooperativa é',
        right: [
          'a dívida',
          'O fermento emprestado faz crescer depressa e volta para o dono levando o forno.',
        ],
        wrong: [
          ['a pressa', 'Com ela o pão sai mais duro. Duro, mas sai, e alguém acaba comendo.'],
          [
            'a desconfiança',
            'Pois é, ela entrou como tempero. Uma pitada ajuda a conferir o troco.',
          ],
          ['o silêncio', 'Para quem fica calado no fundo da tigela há remédio: mexer devagar.'],
          [
            'a concorrência',
            'O vizinho leva o forno, e parece um rival. Ele só veio buscar o que tinha emprestado.',
          ],
        ],
      },
      {
        text: [
          '— Sobraram dois mil e duzentos. Dá duzentos para cada uma.',
          '— A agulha grossa está pedindo aposentadoria.',
          '— O meu neto está pedindo sapato.',
          '— Quando eu entrei, dona Urânia, a senhora dizia que máquina parada não calça ninguém.',
          '— Quando você entrou, eu não tinha neto.',
          '(*A máquina tosse. As onze olham para ela, e depois para os próprios pés.*)',
          source('Cena escrita para este livro.'),
        ],
        q: 'A discussão entre as sócias opõe',
        right: [
          'repartir agora e guardar para depois',
          'Sapato ou agulha: é a escolha de toda cooperativa quando sobra dinheiro. A tosse da máquina também vota.',
        ],
        wrong: [
          [
            'ouvir as antigas e ouvir as novatas',
            'A novata cita a veterana, e isso faz barulho. Se fosse questão de idade, Urânia não teria mudado de ideia.',
          ],
          [
            'pagar por hora e pagar por cabeça',
            'Duzentos para cada uma é por cabeça, e ninguém reclamou disso. A dúvida é se haverá duzentos.',
          ],
          [
            'cuidar da família e ir às reuniões',
            'O neto entra na conversa pelos pés. Urânia está na reunião, e bem acordada.',
          ],
          [
            'produzir muito e produzir com capricho',
            'Nem quantidade nem costura torta são assunto. Só a agulha é que anda cansada.',
          ],
        ],
      },
      {
        text: [
          '**SABONETE BOA ESPUMA**',
          'Murumuru, água e um perfume discreto. 90 gramas. Feito à mão por Iraci e irmãs, em Bujari.',
          'De cada dez sabonetes sai uma aula de natação para uma criança da beira do rio. Quarenta e duas já sabem boiar. A quadragésima terceira está de maiô, no trapiche, esperando que você se suje.',
          source('Rótulo inventado para este livro.'),
        ],
        q: 'Para convencer o comprador, o rótulo aposta principalmente',
        right: [
          'na ajuda a uma causa',
          'Há uma menina de maiô à espera. Depois disso, é difícil devolver o sabonete à prateleira.',
        ],
        wrong: [
          [
            'no nome de quem fabrica',
            'Iraci e as irmãs assinam o produto, em meia linha. O resto do rótulo está no trapiche.',
          ],
          [
            'na origem do ingrediente',
            'O murumuru é uma palmeira amazônica e renderia uma bela história. Ganhou uma palavra.',
          ],
          [
            'no trabalho feito à mão',
            '“Feito à mão” costuma encarecer as coisas. Aqui está entre o peso e o endereço.',
          ],
          [
            'no efeito sobre a pele',
            'Do que ele faz com a pele não se diz nada. Supõe-se que lave.',
          ],
        ],
      },
      {
        text: [
          'A padaria de Zózimo tem um patrão, que é ele, e três empregadas com carteira. Faz pão francês, como as outras, e vende a quem entrar, por ordem de fome. O lucro ele gasta em rádios antigos. Em 2021, quando o forno morreu, o banco da praça lhe negou um novo. Cento e quarenta vizinhos pagaram então um ano de pão adiantado. O banco fica bem em frente, e o gerente entra na fila com os demais.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O que distingue essa padaria de uma empresa comum é',
        right: [
          'de onde veio o dinheiro do forno',
          'Os fregueses fizeram as vezes do banco e recebem os juros quentinhos. No resto, é uma padaria como as outras.',
        ],
        wrong: [
          [
            'quem toma as decisões do dia a dia',
            'Cento e quarenta pessoas pagaram, e nenhuma ganhou voto. Manda Zózimo.',
          ],
          [
            'quem fica com o lucro no fim do mês',
            'O lucro fica com o dono, e toca na sala dele em ondas curtas.',
          ],
          [
            'como são tratados os empregados',
            'Carteira assinada é o que se espera de qualquer empresa, comum ou não.',
          ],
          [
            'para quem se vende o que é produzido',
            'Vende-se a quem entrar, e até ao gerente do banco. Isso ela tem em comum com todas.',
          ],
        ],
      },
    ],
  },
});
