/*
 * Assembles one lesson on community fishery management as plain data and passes it to topic(),
 * exporting the result. The helper calls are evaluated first, and their results sit in the
 * reading, activities and quiz arrays in the order written. One set of invented lake figures runs
 * through the lesson: the table in the reading supplies the inputs, and the typed gap exercise
 * asks for results worked out from them. Nothing computes those results in code, so the table,
 * answers, hints and tolerances have to be kept in agreement by hand. The ordering exercise
 * likewise draws most of its events from the closing section of the reading.
 */
import { figure, gaps, heading, list, order, source, table, topic } from '#book/write.ts';

/**
 * Gap answers form a chain, so one changed table cell can alter several: 240 × 30% = 72 fish; 72 ×
 * 50 = 3600 kg; 3600 × 9 = 32400 reais; minus 3240 leaves 29160, and 29160 / 18 = 1620 per family.
 * Tolerances follow a one-fish slip: 50 kg, then 50 × 9 = 450 reais, then 405 / 18 = 22.5, covered
 * by 25. The order items are written oldest first, with no separate key, so their sequence carries
 * the solution. Bands run from the highest threshold down to 0, which leaves a message for a score
 * of nothing correct; 4 of 6 is about 67%, above the 60 mark.
 */
export default topic({
  id: 'c07',
  title: 'Bioeconomia e manejo comunitário',
  skills: ['CHSOA1C2'],

  reading: [
    'O lago está liso. Nicodemos segura o lápis e não respira. A água estala à esquerda, e ele faz um risco no papel. Depois, outro. Quem passa acha que o homem está contando o vento.',
    'O **pirarucu** é um peixe que respira ar. De tempos em tempos, sobe à tona, e pelo barulho um pescador experiente distingue o adulto do jovem. Em Mamirauá, no Amazonas, cientistas compararam essa conta com a deles, feita com redes e marcas. Deram quase o mesmo número. A dos pescadores saiu mais barata.',
    figure('07-contagem.svg', {
      alt: 'Um homem numa canoa faz riscos num papel. À direita, um pirarucu põe a cabeça fora da água. Debaixo dela há mais nove. Dos dez peixes, sete são verdes e três são alaranjados.',
      caption: 'Três podem ir para a panela. Qual é o trabalho dos outros sete?',
    }),
    'Da contagem sai a **cota**: de cada dez adultos, pescam-se no máximo três. No ano seguinte, conta-se de novo, e o lago diz se a regra estava certa. Tirar da natureza no ritmo em que ela repõe se chama **manejo**.',

    heading('O que é de todos acaba?'),
    'Um lago é um **recurso de uso comum**: muitos tiram dele, e o que um leva falta ao outro. Em 1968, o biólogo Garrett Hardin imaginou um pasto aberto a todos. Cada criador põe mais uma vaca, porque o lucro é dele e o estrago é dividido. O pasto morre. Hardin chamou a isso **tragédia dos comuns** e só via duas saídas: dar um dono ao pasto ou entregá-lo ao governo.',
    'A cientista política Elinor Ostrom foi visitar pastos, pesqueiros e canais de verdade. Muitos duravam havia séculos, sem dono e sem tragédia. Em 2009, ela se tornou a primeira mulher a ganhar o Nobel de Economia. Nos acordos duradouros, encontrava quase sempre as mesmas peças:',
    list(
      '**Limite:** sabe-se onde fica o recurso e quem pode usá-lo.',
      '**Regra da casa:** quem usa ajuda a escrever.',
      '**Vigilância:** alguém olha, e presta contas aos outros.',
      '**Castigo que cresce:** começa por uma conversa e só no fim chega à expulsão.',
      '**Lugar para brigar:** perto, rápido e barato.',
    ),
    'Nos rios da Amazônia, isso se chama **acordo de pesca**. Em Manoel Urbano também há lagos assim.',

    heading('Do lago ao prato'),
    'Pescar, limpar, gelar, transportar, vender: essa fila de trabalhos é a **cadeia produtiva**. No meio dela costuma estar o **atravessador**, que compra na beira do rio e revende na cidade. Ele paga pouco. Às vezes, é também o único que aparece com gelo e dinheiro na mão. Reunidas numa **cooperativa**, as famílias juntam peixe bastante para encher o próprio barco.',
    table(
      ['Lago da Onça Mansa', 'Neste ano'],
      ['Adultos contados', '240'],
      ['Cota', '30%'],
      ['Peso médio do peixe', '50 kg'],
      ['Preço do atravessador', 'R$ 5,50 o quilo'],
      ['Preço da cooperativa', 'R$ 9 o quilo'],
      ['Para pagar a vigilância', '10% da venda'],
      ['Famílias', '18'],
    ),
    source('Lago e números inventados para este livro.'),

    heading('Quando a pressa mandava'),
    'Os navios a vapor chegaram ao Amazonas em 1853 e, por décadas, desceram cheios de borracha. As sementes levadas a Londres em 1876 viraram plantações na Ásia, que em 1913 já vendiam mais do que a floresta. Os seringais quebraram. Em 1943, a guerra pediu borracha de novo e trouxe às pressas os **soldados da borracha**, na maioria nordestinos. Só em 1990 surgiram as primeiras reservas extrativistas, onde o relógio é o da mata.',
  ],

  activities: [
    gaps('c07', {
      title: 'As contas da Onça Mansa',
      instruction: 'Os números vêm da tabela do lago. Pode fazer as contas no papel.',
      form: 'typed',
      items: [
        {
          text: 'Com 240 adultos e uma cota de 30%, podem ser pescados ___',
          answer: 72,
          tolerance: 1,
          unit: 'peixes',
          hint: '💡 Dica: dez por cento de 240 são 24.',
        },
        {
          text: 'A 50 quilos cada um, os peixes da cota pesam ___',
          answer: 3600,
          tolerance: 50,
          unit: 'quilos',
          hint: '💡 Dica: vinte peixes de 50 quilos já dariam mil.',
        },
        {
          text: 'O atravessador paga R$ 5,50 o quilo. A cooperativa, que vende a R$ 9, consegue a mais ___',
          answer: 3.5,
          tolerance: 0.5,
          unit: 'reais',
          hint: '💡 Dica: vá de 5,50 até 9.',
        },
        {
          text: 'Vendida a R$ 9 o quilo, a cota inteira rende ___',
          answer: 32400,
          tolerance: 450,
          unit: 'reais',
          hint: '💡 Dica: faça a conta a 10 reais o quilo e tire um real de cada.',
        },
        {
          text: 'Tirados os 10% da vigilância, cada uma das 18 famílias recebe ___',
          answer: 1620,
          tolerance: 25,
          unit: 'reais',
          hint: '💡 Dica: a vigilância custa 3.240. Divida o que sobrou.',
        },
      ],
      words: {
        right: '✅ Correto! A resposta é {answer}.',
        wrong: '❌ Errado. A resposta correta é aproximadamente {answer}. Você digitou {typed}.',
        open: '❌ Digite um número válido.',
      },
    }),
    order('c07', {
      title: 'Da pressa ao manejo',
      instruction: 'Ponha os acontecimentos em ordem, do mais antigo ao mais recente.',
      items: [
        '🚢 Os primeiros navios a vapor sobem o Amazonas',
        '🌱 Sementes de seringueira desembarcam em Londres',
        '📉 A borracha plantada na Ásia passa a da floresta',
        '🪖 Os soldados da borracha partem para os seringais',
        '🌳 Nascem as primeiras reservas extrativistas',
        '⚖️ Uma lei manda repartir o que rende a biodiversidade',
      ],
      mascot: { done: 'Cronologia perfeita! O relógio da mata agradece. 🏆' },
      bands: [
        [100, '🏆', 'Ordem perfeita! Você domina a história da bioeconomia!'],
        [
          60,
          '📚',
          '{correct}/{total} na posição correta. Quase lá! Verde = correto, Vermelho = incorreto.',
        ],
        [
          0,
          '🔄',
          '{correct}/{total} na posição correta. Tente novamente! Verde = correto, Vermelho = incorreto.',
        ],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Hardin e Ostrom visitam o bebedouro da sua escola, ou outra coisa que todos usam e ninguém possui. O que cada um anota no caderno?',
      hint: 'Numa biblioteca de bairro, ele anotaria os livros que não voltaram. Ela procuraria a ficha em que alguém, à mão, escreveu quem os levou. Depois de ouvir os dois, que peça do acordo você acrescentaria?',
    },
    {
      ask: 'A contagem deste ano achou só 40 adultos, e a comunidade tem dívidas. Escreva a sua fala na assembleia.',
      hint: 'Numa horta que perdeu metade dos canteiros, alguém desenhou duas colunas: “se colhermos tudo” e “se esperarmos”. Em cada uma pôs três datas: amanhã, daqui a um ano, daqui a cinco. Comece pela dívida. Ela também é real.',
    },
    {
      ask: 'O atravessador da Onça Mansa perdeu os fregueses. Escreva a carta em que ele se defende e, depois, a resposta.',
      hint: 'O dono de uma van escolar contaria que acorda às quatro e espera quem se atrasa. Dê ao atravessador um trabalho e um risco de verdade. A resposta fica melhor quando a carta quase convence.',
    },
  ],

  curiosities: [
    '👅 A língua do pirarucu é dura e áspera. Seca, já serviu para ralar guaraná.',
    '🐟 Quando os filhotes nascem, a cabeça do pai escurece, e eles somem na sombra dela.',
    '🐄 Em Törbel, na Suíça, uma regra de 1517 dizia: no pasto de todos, só entra a vaca que o dono consegue alimentar no inverno.',
    '🐝 A flor da castanheira é fechada à força. Só abelhas grandes e fortes conseguem abri-la, e elas moram na mata.',
  ],

  quiz: {
    questions: [
      {
        text: [
          '**Livro de ocorrências do Lago Verde**',
          '*Abril.* Assembleia cheia. Escrevemos as regras, da placa na boca do lago à multa em farinha, que dobra a cada vez. *Maio.* Lourival e o cunhado brigaram por um remo. O conselho os ouviu na mesma tarde, e saíram abraçados. *Junho.* Este livro fica na casa de Lourival, na cidade, onde é mais seco. *Julho.* Nada a anotar. *Agosto.* Nada a anotar. *Setembro.* Fomos todos contar os peixes. Contamos a placa.',
          source('Registro escrito para este livro.'),
        ],
        q: 'Um recurso de uso comum dura quando o acordo tem todas as peças. Qual faltou ao Lago Verde?',
        right: [
          'A vigilância',
          'Quem anota mora na cidade, e por isso não há nada a anotar. As regras são da casa, e a briga do remo foi resolvida. Só que ninguém olhava o lago.',
        ],
        wrong: [
          ['O limite'],
          ['A regra da casa'],
          ['O castigo que cresce'],
          ['O lugar para brigar'],
        ],
      },
      {
        text: [
          table(
            ['Castanha', 'Preço do quilo'],
            ['Com casca, na beira do rio', 'R$ 7'],
            ['Sem casca, seca, em saco de 25 quilos', 'R$ 35'],
            ['A mesma, em caixinhas, com uma arara na tampa', 'R$ 110'],
          ),
          'Nosso secador se pagou em dois anos, e o barco, em três. Hoje, vendemos o saco diretamente à loja do aeroporto. A terceira linha, copiei da vitrine dela. Para a próxima assembleia, levo uma balança pequena e o meu sobrinho, que desenha araras.',
          source('Carta e preços inventados para este livro.'),
        ],
        q: 'Que etapa da cadeia produtiva a cooperativa quer assumir agora?',
        right: [
          'A embalagem',
          'Balança pequena e arara: é a caixinha que triplica o preço. A secagem e o transporte já são dela, e à loja ela já vende.',
        ],
        wrong: [['A colheita'], ['A secagem'], ['O transporte'], ['A venda à loja']],
      },
      {
        text: [
          '**LAGO DO GAVIÃO: ANTES DE PESCAR**',
          'Quem vem de fora leva um de nós na canoa.',
          'De novembro a março, com os troncos cobertos pela água, ninguém pesca.',
          'Cada canoa volta com três pirarucus, no máximo. O quarto costuma trazer o lago junto.',
          'Peixe maior que você se puxa a quatro mãos. Se ele insistir, dê-lhe a corda.',
          'Crianças, só as que sabem nadar até a placa.',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'Um acordo de pesca pode ter muitas finalidades. As regras desse cartaz servem sobretudo para',
        right: [
          'evitar acidentes no lago',
          'Troncos escondidos, canoa pesada demais, peixe que arrasta gente: cada regra afasta um perigo. O descanso de cinco meses lembra a proteção dos filhotes, mas o motivo escrito são os troncos.',
        ],
        wrong: [
          ['proteger a reprodução dos peixes'],
          ['dividir a pesca por igual'],
          ['manter o preço do peixe'],
          ['reservar o lago aos moradores'],
        ],
      },
      {
        q: 'As famílias de um rio decidem, em reunião, os meses, os tamanhos e as redes permitidas. O órgão ambiental publica a decisão, e ela passa a valer para todos. Elas fizeram',
        right: [
          'um acordo de pesca',
          'A regra nasce de quem pesca e ganha força de norma. A cota pode ser uma das linhas dele, e a cooperativa cuida da venda.',
        ],
        wrong: [
          ['uma cooperativa'],
          ['uma cota de pesca'],
          ['uma cadeia produtiva'],
          ['uma reserva extrativista'],
        ],
      },
      {
        text: [
          'Paguei a multa duas vezes, e com gosto: um pirarucu valia três. Minha filha me pediu que parasse. Prometi, e comprei um remo mais silencioso. Na terceira noite, havia gente no porto. Ninguém disse nada. Zenóbio, que naquele mês só jantava farinha, ergueu a lanterna para eu não tropeçar com o peixe nas costas. Foi o último. Hoje o lago está cheio, ganho mais do que antes, e me chamam para a contagem. Ainda não sei onde pôr os olhos quando ele acende a lanterna.',
          source('Depoimento de Clodomir, escrito para este livro.'),
        ],
        q: 'O que fez Clodomir passar a cumprir o acordo?',
        right: [
          'A vergonha diante dos vizinhos',
          'Multa ele pagava com gosto, e a promessa à filha durou um remo. O que o parou foi a gentileza de quem ele estava roubando. A fartura e o dinheiro vieram depois.',
        ],
        wrong: [
          ['O medo de outra multa'],
          ['O pedido de alguém da família'],
          ['O aumento da própria renda'],
          ['A volta dos peixes ao lago'],
        ],
      },
    ],
  },
});
