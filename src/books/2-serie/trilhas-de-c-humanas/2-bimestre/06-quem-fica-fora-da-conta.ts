/*
 * Builds one textbook topic, in Portuguese, about people and work that official counts miss, and
 * exports it as the module's default value. It is all data: the helper calls run while the module
 * loads, and their results are nested in the argument of a single topic call, with no state or
 * functions kept here. The reading introduces the terms that the later parts rely on, such as work
 * versus employment and the four signs of article 149. The sorting activity reuses those four
 * signs as its zones, and the quiz tests them on invented texts, so a change of wording in the
 * reading has to be carried through to both.
 */
import {
  callout,
  figure,
  heading,
  list,
  sortZones,
  source,
  table,
  topic,
  verse,
} from '#book/write.ts';
import { guided, vote } from './pieces.ts';

/**
 * The quiz key has ten letters from A to E, matching ten questions of five options (one right,
 * four wrong), so adding or removing a question or option upsets that match. Options pair an
 * answer with feedback that quotes its text, so figures must change together. In Deodato's week,
 * unpaid work is 6 + 4 + 10 = 20 hours; the wrong answers come from slips: 10 counts care alone,
 * 16 omits the roof, 22 is the paid 14 + 8, and 28 adds the ice. The guided meal question gives
 * 160 × 3 = 480 kilos, or 2.4 for each of 200 children.
 */
export default topic({
  id: 't6',
  title: 'Quem fica fora da conta',
  skills: ['CHSOA3C2', 'CHSOA3C1'],

  reading: [
    'A canoa de Hosana encostou às sete da manhã. Ela é recenseadora, e faltavam nove casas naquele trecho do rio Abunã, em Plácido de Castro. Subiu o barranco, tirou a prancheta do saco plástico e começou pela pergunta mais fácil.',
    '“A senhora trabalhou na semana passada?”',
    '“Não”, disse Jurema. “Só um instante, que a farinha está no forno.”',
    figure('06-barranco.svg', {
      alt: 'Uma casa de palafita na beira do rio, com seis números. 1: um forno de farinha com fumaça. 2: um bebê numa rede de dormir. 3: um roçado de mandioca. 4: uma rede de pesca pendurada para conserto. 5: uma canoa que leva duas crianças com mochilas. 6: galinhas e um cercado.',
      caption: 'Seis trabalhos e nenhum emprego. Qual deles faria mais falta amanhã?',
    }),
    'Hosana escreveu “não”. Depois virou a folha e anotou no verso o que ninguém tinha mandado perguntar.',
    table(
      ['Pergunta', 'Frente da folha', 'Verso'],
      ['Trabalhou?', 'Não', 'Torrou quarenta quilos de farinha'],
      ['Tem renda?', 'Não', 'Troca farinha por sal, café e conserto de motor'],
      ['Quantos moram aqui?', 'Cinco', 'Nove almoçaram'],
    ),
    source('Formulário inventado. O do IBGE faz mais perguntas.'),

    heading('Trabalho e emprego'),
    'Em 2013, estatísticos de muitos países puseram ordem nessa conversa. **Trabalho** é toda atividade que produz algo para si ou para os outros. **Emprego** é a parte feita em troca de pagamento ou lucro. O que Jurema faz se chama **produção para o próprio consumo**. O Brasil também a mede, numa tabela que quase nunca chega ao jornal.',

    heading('Ninguém nasceu de repente'),
    'O Censo de 2010 encontrou 897 mil indígenas. O de 2022, quase 1,7 milhão. Nasceram crianças, mas boa parte do salto veio da pergunta, que passou a ser feita em muito mais lugares. Quem decide a resposta é a própria pessoa: é a **autodeclaração**. Os quilombolas só ganharam uma pergunta em 2022. Apareceu 1,3 milhão de pessoas, que estavam ali havia séculos.',
    'Vacina, merenda e professor se calculam por cabeça. Por isso a **invisibilidade estatística** dá fome, e não só raiva.',

    heading('Três papéis que faltam'),
    list(
      '**A certidão.** Quem nunca foi registrado não tira documento, não vota e não se aposenta. É o **sub-registro**, mais comum onde o cartório fica a dias de barco.',
      '**O título.** De cada cem quilombolas, só uns quatro vivem em terra já titulada. Muitos dos outros plantam sem saber até quando.',
      '**O diploma.** O migrante que dava aulas no seu país descarrega caminhões no nosso até que o papel seja aceito. Já as leis do trabalho valem para ele desde o primeiro dia, com visto ou sem.',
    ),

    heading('Quatro sinais, e basta um'),
    'Quem não está em lista nenhuma é mais fácil de explorar. O artigo 149 do Código Penal pune o **trabalho análogo à escravidão**, isto é, parecido com ela. Não é preciso haver corrente:',
    list(
      '**Trabalho forçado:** por ameaça ou violência, a pessoa não pode recusar.',
      '**Jornada exaustiva:** o serviço vai além do que o corpo aguenta.',
      '**Condições degradantes:** a água, a comida ou o abrigo não são dignos de gente.',
      '**Prisão por dívida:** só sai quem paga uma conta que o patrão faz crescer.',
    ),
    'Desde 1995, fiscais já tiraram mais de 60 mil pessoas dessa situação, em fazendas, obras, oficinas de costura e casas de família.',
    callout(
      'Se você souber de um caso',
      'Ligue para o **Disque 100** ou escreva ao **Sistema Ipê**, na internet. Nenhum dos dois exige o seu nome. Não vá até lá nem avise o patrão: o resgate é serviço de gente treinada.',
    ),

    heading('Quem escreve o formulário'),
    'Na 1ª série, a educação decolonial perguntava quem ficou fora do livro. Ela também pergunta quem fez a prancheta. Em muitos cantos da Amazônia, comunidades desenham os próprios mapas, com o lago que está em descanso e o cemitério que o satélite toma por mato. É a **cartografia social**.',
    'Antes de descer o barranco, Hosana quis saber que pergunta a outra poria na folha. Jurema limpou as mãos no avental. “O que é que para, se a pessoa parar?” Faça essa pergunta ao país inteiro.',
  ],

  activities: [
    sortZones('t6', {
      title: 'Que sinal é este?',
      instruction: 'Os casos são inventados. Toque em um e depois no sinal que o denuncia.',
      zones: [
        {
          emoji: '🚧',
          label: 'Trabalho forçado',
          items: [
            'Quem pede para ir embora é ameaçado pelo vigia da carvoaria',
            'Na colheita, um homem armado escolhe quem não pode recusar o turno',
          ],
        },
        {
          emoji: '🕛',
          label: 'Jornada exaustiva',
          items: [
            'Costuram das seis da manhã às onze da noite, todos os dias, até desmaiar',
            'Há dois meses sem folga, o cortador de cana já não fecha a mão',
          ],
        },
        {
          emoji: '⛺',
          label: 'Condições degradantes',
          items: [
            'Dormem debaixo de uma lona, ao lado dos galões de veneno',
            'Bebem da mesma poça em que o gado mata a sede',
          ],
        },
        {
          emoji: '📒',
          label: 'Prisão por dívida',
          items: [
            'A conta da foice e do colchão sobe todo mês, e ninguém sai devendo',
            'A cozinheira só pode viajar quando pagar a passagem de vinda',
          ],
        },
      ],
    }),
    vote('t6v', 'O que faria mais diferença para quem hoje fica fora da conta?', [
      [
        'Pagar pelo trabalho de cuidar da mata e do rio.',
        '🌳 **Reconhecer.** Manter um lago limpo passaria a valer dinheiro, e desde 2021 uma lei permite esse pagamento. Fica a dúvida sobre quem põe preço num lago, e sobre o que acontece no ano em que o dinheiro não vier.',
      ],
      [
        'Abrir o emprego com carteira a quem nunca teve um.',
        '📘 **Incluir.** O registro traz auxílio na doença e aposentadoria, e há quem espere por isso a vida toda. Fica a dúvida sobre o que a pessoa teria de deixar em troca: a casa, o horário, o roçado.',
      ],
      [
        'Garantir a terra e deixar que cada povo decida.',
        '🪶 **Dar autonomia.** Com a terra segura, planeja-se para os netos, e não para o próximo despejo. Fica a dúvida sobre a escola, o posto e a estrada, que custam caro e não nascem junto com o título.',
      ],
      [
        'Combinar as três medidas, conforme o lugar.',
        '🧺 **Combinar.** A castanheira, a diarista e o refugiado precisam de coisas diferentes, e a medida única erra com alguém. Fica a dúvida sobre o tempo: o que se faz sob medida demora, e a fila é comprida.',
      ],
    ]),
  ],

  questions: [
    guided(
      'Escolha uma pessoa da sua casa e faça o verso da folha dela: que trabalhos de ontem nenhum formulário anotaria?',
      {
        title: 'Como enxergar um trabalho que ninguém anota?',
        hint: 'Siga o dia na ordem, da primeira luz à última. Anote só o que outra pessoa teria de fazer se essa viajasse: é assim que se separa um trabalho de um passatempo. Em cada linha, ponha um verbo e uma medida. Quantos? Por quanto tempo? Para quem? Se a pessoa estiver por perto, mostre-lhe a folha e pergunte o que ficou faltando.',
        example: [
          'O verso da folha de um porteiro de hospital',
          'Explicou a onze pessoas onde fica o raio X.',
          'Segurou um bebê enquanto a mãe assinava papéis.',
          'Guardou na gaveta uma dentadura, à espera do dono.',
        ],
        closing:
          'No contrato dele está escrito “controlar a entrada”. Terminada a sua lista, procure a linha que faria mais falta e diga quem teria de assumi-la.',
      },
    ),
    guided(
      'Reescreva a pergunta “A senhora trabalhou na semana passada?” para que Jurema pudesse dizer que sim. Depois teste a sua versão com duas pessoas.',
      {
        title: 'Como fazer uma pergunta que não engana?',
        hint: 'A palavra “trabalhou” já chega à cabeça dos outros com patrão e salário. Troque-a por coisas que se possam ver. Diga de que dias você fala e dê exemplos bem diferentes, para que ninguém pense que só um deles vale. Se a pessoa pedir explicação, a pergunta ainda não está pronta.',
        example: [
          '“Você lê?”, quis saber a biblioteca',
          'Quase todos responderam que não.',
          'Segunda versão: “Nos últimos sete dias, você leu uma receita, uma legenda, uma bula, um capítulo?”',
          'Todos tinham lido. Um deles, a bula de um cavalo.',
        ],
        closing:
          'A cidade era a mesma. Só a pergunta tinha melhorado. Conte o que as suas duas pessoas responderam, onde hesitaram e que palavra você trocou por causa delas.',
      },
    ),
    guided(
      'Uma vila tem 200 crianças, e 160 estão na lista da merenda. Todo mês chegam 3 quilos de comida para cada nome da lista. Quanto cada criança recebe de verdade?',
      {
        title: 'Quanto custa não estar na lista?',
        hint: 'Descubra primeiro quanto chega: isso depende do papel. Depois divida pelas pessoas que existem: isso depende da vida. A distância entre as duas contas é o preço da lista errada. Repare em quem o paga, porque não são só os que ficaram sem nome.',
        example: [
          'As doses de uma vacina',
          'A lista tem 50 pessoas, e o barco traz 50 doses.',
          'Moram ali 80. Faltam 30 doses.',
          'A enfermeira pode sortear ou voltar em um mês. Em um mês, passam por lá quatro barcos de visitantes.',
        ],
        closing:
          'O risco dos 30 acabou sendo de todos os 80. Veja se no seu caso acontece algo parecido. Por fim, ponha os seus números numa frase para a porta da prefeitura. Ela precisa caber num fôlego e dispensar calculadora.',
      },
    ),
    guided(
      'Zoraide já fez sessenta partos e não tem diploma. O posto novo não a deixa entrar na sala. Escreva a carta da vila à Secretaria de Saúde.',
      {
        title: 'Como defender, numa carta, um saber sem diploma?',
        hint: 'Quem vai ler tem um medo justo: e se algo der errado? Comece por reconhecê-lo. Depois peça uma coisa que possa ser concedida inteira, em vez de “mais respeito”. Os fatos da vila convencem melhor que os elogios: números, distâncias, um caso contado em duas linhas.',
        example: [
          'Carta sobre um pescador',
          '“Senhor capitão, sabemos que só piloto formado pode guiar navios, e o naufrágio de 2009 nos fez gostar dessa regra.',
          'Felisberto conhece cada pedra da barra. Pedimos que ele vá a bordo, longe do leme, e possa falar.”',
        ],
        closing:
          'O capitão podia negar o leme. Negar uma cadeira e uma opinião já ficava feio. Que cadeira a vila pediria para Zoraide? E o que ela ensinaria à enfermeira, e a enfermeira a ela?',
      },
    ),
    guided(
      '“O alojamento é ruim, mas a casa deles é pior”, diz o fazendeiro ao fiscal. O que você responderia?',
      {
        title: 'Como responder a uma comparação esperta?',
        hint: 'Toda comparação escolhe uma régua. Antes de discutir o resultado, pergunte por que essa, e não outra: a casa do próprio fazendeiro, a lei, o lucro da safra. Depois leve a frase a sério e veja que absurdos ela permitiria. Se houver nela um pedaço de verdade, guarde-o.',
        example: [
          '“Atrasei uma hora, mas o médico atrasa duas”',
          'A régua é a pior da cidade.',
          'Levada a sério, a frase perdoa qualquer atraso de uma hora e cinquenta e nove.',
          'O pedaço de verdade: o médico também nos deve uma conversa.',
        ],
        closing:
          'A sua resposta pode ter uma linha só, desde que o fiscal possa dizê-la sem perder a calma. Escreva embaixo o que o fazendeiro tentaria em seguida, porque ele não vai ficar calado.',
      },
    ),
    guided(
      'Pergunte a uma pessoa mais velha por um trabalho que ela via na infância e que desapareceu. Quem o fazia? Ficou registrado em algum papel?',
      {
        title: 'Como ajudar alguém a lembrar de um ofício?',
        hint: 'Essas lembranças moram nos sentidos. Em vez de pedir uma lista, pergunte que barulhos se ouviam de manhã, quem passava na porta, o que se consertava em vez de jogar fora. Conte para que é, peça licença para anotar e não escreva nomes. Se uma lembrança doer, largue o lápis e faça companhia.',
        example: [
          'O acendedor de lampiões, contado por uma vizinha dele',
          'Barulho: a escada encostando no poste.',
          'Quem: um homem magro, que as crianças seguiam até a esquina.',
          'Papel: um recibo de querosene, com o nome errado.',
        ],
        closing:
          'Às vezes, o que sobra de um trabalho é uma conta a pagar. Em que gaveta o seu ofício pode ter deixado rastro? E que trabalho de hoje você acha que só vai sobrar em gavetas?',
      },
    ),
    guided(
      'Desenhe o mapa do lugar onde você mora com cinco coisas que um satélite não enxerga. A quem ele seria útil?',
      {
        title: 'O que pôr num mapa que o satélite não faz?',
        hint: 'O satélite vê telhado, rio e estrada. Escapam dele os combinados, as histórias e os horários: onde se espera carona, que caminho vira lama em fevereiro. Escolha coisas que todos já conhecem e que não exponham ninguém. Invente um sinal para cada uma e explique-o numa legenda.',
        example: [
          'Mapa de um pátio, feito por quem o varre',
          'Ondinhas: poça que volta sempre, chova ou não.',
          'Nota musical: canto em que o eco ajuda quem ensaia.',
          'Três pontinhos: banco das conversas difíceis. Varrer mais tarde.',
        ],
        closing:
          'Quando a escola resolveu construir um muro, esse mapa salvou o eco. Diga quem deveria ver o seu antes de mexer no lugar, e que sinal essa pessoa não entenderia sozinha.',
      },
    ),
  ],

  curiosities: [
    'O primeiro censo do Brasil, em 1872, contou também as pessoas escravizadas e anotou a profissão delas. Coluna para salário, claro, não havia.',
    'A palavra “indígena” só entrou entre as opções de cor ou raça do Censo em 1991. Os povos estavam na fila desde 1500. ⏳',
    'Os incas contavam gente e colheita com nós em cordões, os quipos. Lá, o recenseador que perdia o fio da meada perdia mesmo. 🧶',
    'Por lei, as respostas do Censo são secretas. Nem a Justiça pode usá-las contra quem respondeu. E eu, que morro de curiosidade, também não.',
    'Para contar os Yanomami, o último Censo precisou de helicóptero. O formulário viajou do lado da janela. 🚁',
  ],

  quiz: {
    id: 'qt6',
    key: 'ADBECADBEC',
    questions: [
      {
        text: [
          'Rua das Cabaças, 14. Na segunda, às dez, a cortina se mexeu. Na quarta, às sete da noite, tocava uma cúmbia, que parou. No sábado levei um colega que fala espanhol. Um menino abriu dois dedos de porta e explicou, num português melhor que o meu, que ali não morava ninguém. Depois quis saber se o homem da ponte, o da fronteira, também ganhava uma cópia da minha lista. Contei sete pares de chinelos na escada e marquei: “casa vazia”.',
          source('Diário de uma recenseadora, inventado para este livro.'),
        ],
        q: 'Essa família ficou fora da conta por causa',
        right: [
          'do medo de responder',
          'O menino não pergunta o que há na lista, e sim quem mais vai lê-la. As respostas são secretas por lei, e faltou alguém lhe contar.',
        ],
        wrong: [
          [
            'do endereço da casa',
            'A recenseadora achou o número 14 nas três vezes. Até os chinelos ela achou.',
          ],
          [
            'do horário das visitas',
            'De manhã, à noite e no sábado havia gente: cortina, música, menino.',
          ],
          [
            'da língua das perguntas',
            'A cúmbia e o colega fazem pensar nisso. O menino resolveu a questão em bom português.',
          ],
          [
            'da falta de documentos',
            'Talvez falte algum, e daí venha o receio. Mas o Censo não pede documento a ninguém.',
          ],
        ],
      },
      {
        text: [
          'A pousada é linda. Guio os pescadores das seis às duas, como o que eles comem e durmo num quarto com ventilador. Vim de avião pequeno, e a passagem ficou na minha conta. Depois entraram o uniforme, o remédio da malária e as ligações para a minha mãe, a doze reais o minuto. Em junho pedi para ir à festa de São João. O gerente, um doce de pessoa, abriu o caderno: “Claro! Assim que a gente zerar.” Já são três São Joões.',
          source('Relato inventado para este livro.'),
        ],
        q: 'Dos quatro sinais do artigo 149, o relato mostra',
        right: [
          'a prisão por dívida',
          'O caderno cresce mais depressa que o salário, e é ele que decide a data da viagem. Nem foi preciso levantar a voz.',
        ],
        wrong: [
          [
            'o trabalho forçado',
            'Ele não consegue ir embora, e isso confunde. O que o segura, porém, é uma conta, sem ameaça nem violência.',
          ],
          [
            'a jornada exaustiva',
            'Das seis às duas são oito horas. Três anos sem visitar a mãe cansam de outro jeito.',
          ],
          [
            'as condições degradantes',
            'Quarto, ventilador e a comida dos hóspedes: o lugar engana justamente por ser bom.',
          ],
          [
            'nenhum dos quatro',
            'O gerente é gentil, e a pousada é bonita. A lei não pergunta por nenhuma das duas coisas.',
          ],
        ],
      },
      {
        text: [
          '**NÃO DEIXE A CONTA IR EMBORA SOZINHA!**',
          'A moça do Censo chega na quinta. Prenda o ganso e ponha água para o café. Diga o nome de todos, também o da menina que nasceu ontem. Antes que ela feche a bolsa, vire este papel: do outro lado há um quadro igual ao dela, e um lápis custa pouco.',
          'Em 2010 disseram que éramos onze casas. Ninguém aqui tinha como mostrar que eram trinta.',
          source('Cartaz de uma associação de moradores, escrito para este livro.'),
        ],
        q: 'O cartaz foi feito para convencer os moradores a',
        right: [
          'guardar um registro das respostas',
          'O quadro no verso é para ser preenchido em casa. Se o número oficial vier errado outra vez, haverá com que comparar.',
        ],
        wrong: [
          [
            'receber bem a recenseadora',
            'O ganso preso e o café ajudam. São a recepção, e o cartaz quer o que vem depois.',
          ],
          [
            'incluir as crianças pequenas',
            'A menina de ontem tem de ser dita, e ganhou uma frase. O título e o verso tratam de outra coisa.',
          ],
          [
            'corrigir os dados do censo antigo',
            'O erro de 2010 explica a pressa. Ninguém propõe consertá-lo agora.',
          ],
          [
            'conferir quantas casas existem',
            'Isso eles já sabiam em 2010: eram trinta. Faltava poder provar.',
          ],
        ],
      },
      {
        text: [
          table(
            ['A semana de Deodato', 'Horas'],
            ['Pesca que vendeu no porto', '14'],
            ['Pesca que a família comeu', '6'],
            ['Gelo que carregou, por diária', '8'],
            ['Telhado da escola, em mutirão', '4'],
            ['Cuidados com o pai doente', '10'],
          ),
          source('Exemplo inventado para este livro.'),
        ],
        q: 'Quantas dessas horas são trabalho, mas não são emprego?',
        right: [
          '20 horas',
          'Peixe para a panela, mutirão e cuidado: 6 + 4 + 10. Ninguém pagou por eles, e alguém teria de fazê-los.',
        ],
        wrong: [
          [
            '10 horas',
            'Entrou só o cuidado com o pai. O peixe do jantar também não foi vendido a ninguém.',
          ],
          [
            '16 horas',
            'Ficou de fora o telhado. Trabalho voluntário é trabalho, mesmo quando termina em churrasco.',
          ],
          ['22 horas', 'Essas são as pagas: a pesca do porto e o gelo. Foi pedida a outra metade.'],
          [
            '28 horas',
            'O gelo veio parar aqui por engano. Diária é pagamento, ainda que sem carteira assinada.',
          ],
        ],
      },
      {
        q: 'Desde 2013, os estatísticos separam “trabalho” de “emprego”. Emprego é o trabalho feito',
        right: [
          'em troca de pagamento ou lucro',
          'O que se faz para a própria família, ou de graça para os outros, é trabalho do mesmo jeito. Só aparece em outra tabela.',
        ],
        wrong: [
          [
            'com registro na carteira',
            'Quem vende sem registro também está empregado, para a estatística. É um emprego informal.',
          ],
          [
            'sob as ordens de um patrão',
            'A dona de uma banca não tem patrão e entra na conta, porque vive do que vende.',
          ],
          [
            'fora da casa da pessoa',
            'A costureira que recebe encomendas na sala é contada. O endereço não decide.',
          ],
          [
            'durante a semana inteira',
            'Uma hora paga na semana já basta para o IBGE. É pouco, e há quem critique essa regra.',
          ],
        ],
      },
      {
        text: [
          'Mano, o diploma passou! Três anos, duas provas e um carimbo do tamanho de um pires. Já sou residente, e na igreja me chamam de doutor: abrem a boca para mim antes do amém. Ainda tropeço nas palavras. No domingo avisei ao pastor que ele estava com a vingança inflamada, e o homem foi para casa pensar. Por enquanto, eu só olho. Uma cadeira de dentista usada custa o mesmo que a casa onde durmo, e na casa cabem as crianças.',
          source('Carta de um dentista haitiano, escrita para este livro.'),
        ],
        q: 'O que ainda impede o dentista de atender é',
        right: [
          'o preço do equipamento',
          'Entre a cadeira e a casa, ele ficou com a casa. O resto do caminho já está andado.',
        ],
        wrong: [
          [
            'a validade do diploma',
            'Levou três anos, e é a primeira notícia da carta: passou, com carimbo.',
          ],
          [
            'o visto de permanência',
            'É o obstáculo em que se pensa logo, em se tratando de um migrante. Ele já é residente.',
          ],
          [
            'o domínio da língua',
            'A gengiva do pastor virou vingança, e a confusão é boa. Ela atrapalha a conversa, não o consultório.',
          ],
          [
            'a confiança dos pacientes',
            'Abrem a boca antes do amém. Confiança maior, só com anestesia.',
          ],
        ],
      },
      {
        text: [
          verse(
            'O pote da praça está sempre cheio.',
            'Bebe o padre, bebe o prefeito, bebe o cão.',
            'Um dia veio um sapo na água:',
            'deram nome ao sapo e fizeram canção.',
            '',
            'Na terça, o pote amanheceu no fundo.',
            'Juntou gente em volta, olhando lá dentro.',
            'O prefeito coçou o chapéu um segundo:',
            '“Não havia um rapaz?”, perguntou ao vento.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'No poema, quem enche o pote só é notado quando',
        right: [
          'deixa de aparecer',
          'O pote vazio faz a praça descobrir que havia alguém. E ninguém sabe o nome dele.',
        ],
        wrong: [
          [
            'comete um descuido',
            'Veio um sapo, e foi o sapo que ganhou nome e canção. Do rapaz, nem uma palavra.',
          ],
          [
            'termina a tarefa',
            'O pote cheio é a tarefa terminada. Todos bebem, e ninguém pergunta nada.',
          ],
          ['cobra pelo serviço', 'Bem que podia. No poema, ele não abre a boca nem estende a mão.'],
          ['atende os poderosos', 'O padre e o prefeito bebem antes do cão, e agradecem como ele.'],
        ],
      },
      {
        text: [
          table(
            ['Sinal no mapa', 'Significa'],
            ['Cruzes', 'Cemitério dos antigos; a mais velha é de 1911'],
            ['Peixe dormindo', 'Lago em descanso até agosto'],
            ['Espiral', 'Redemoinho: passar pela esquerda, com as crianças sentadas'],
            ['Bolinhas', 'Casas com criança (23)'],
            ['Linha vermelha', 'Das bolinhas até a escola, com saída às 4h50'],
            ['Escala', 'Um palmo são trinta minutos de remo infantil'],
          ),
          source('Legenda de um mapa feito por uma comunidade inventada.'),
        ],
        q: 'A comunidade desenhou esse mapa sobretudo para',
        right: [
          'reclamar da distância da escola',
          'Até a escala é medida em remo de criança. As bolinhas, a linha e o redemoinho contam a mesma viagem.',
        ],
        wrong: [
          [
            'provar que vive ali há muito tempo',
            'A cruz de 1911 serviria para isso. Ela é um sinal entre seis, e a linha vermelha passa longe.',
          ],
          [
            'combinar os lugares de pesca',
            'Há um lago em descanso. Para repartir a pesca, faltaria dizer quem vai aonde.',
          ],
          [
            'avisar os barqueiros dos perigos',
            'O redemoinho está lá, com instruções. Repare em quem deve ficar sentado.',
          ],
          [
            'guardar os nomes dos lugares',
            'Nenhum lugar tem nome próprio nessa legenda. Há horários, e isso é uma pista.',
          ],
        ],
      },
      {
        text: [
          'Deodato propôs contar tudo: casas, canoas e castanheiras. Ismênia lembrou que, na safra, metade das casas fica fechada, e todos aceitaram esperar março. Para anotar, escolheu-se a professora, que tem letra de gente. Deodato disse que, com a lista na mão, se consegue enfermeira. Ismênia respondeu que em 1998 houve uma lista muito caprichada, e que no verão apareceu um comprador de madeira sabendo o número de cada árvore. A reunião parou às nove, com chuva.',
          source('Ata de uma associação, inventada para este livro.'),
        ],
        q: 'O que ainda divide essa comunidade é a dúvida sobre',
        right: [
          'o uso que se fará dos números',
          'A mesma lista pode trazer uma enfermeira ou um caminhão. Quem já viu o caminhão pensa duas vezes.',
        ],
        wrong: [
          [
            'a época certa de fazer a contagem',
            'A safra atrapalhava, e março resolveu. Isso já passou na votação.',
          ],
          [
            'a pessoa que deve anotar tudo',
            'A tarefa ficou com a professora, por unanimidade e por caligrafia.',
          ],
          [
            'o que deve entrar na lista',
            'Casas, canoas e castanheiras: ninguém pediu que se tirasse uma delas. O receio é de quem vai ler.',
          ],
          [
            'o número de casas do lugar',
            'Ele muda com a safra, é verdade. Saber quantas são é fácil; o difícil vem depois.',
          ],
        ],
      },
      {
        text: [
          'Senhor coordenador, segue o cadastro do ramal. À palavra “ocupação”, uma senhora jurou que a terra era da mãe dela; agora pergunto “o que a senhora faz?”, e rende mais. Na casa 9 escrevi três moradores, os que tinham dormido ali. Na parede havia onze ganchos de rede. Oito pessoas quebram castanha a dois dias dali e voltam em março, quando eu já terei ido embora. Por isso peço uma linha a mais na ficha: “De quem são os outros ganchos?”',
          source('Relatório de um cadastro municipal, inventado para este livro.'),
        ],
        q: 'A autora do relatório propõe que a ficha',
        right: [
          'conte quem passa meses fora',
          'Cada gancho vazio é um morador que está na castanha. Pela ficha, ele não vive em lugar nenhum.',
        ],
        wrong: [
          [
            'troque as palavras difíceis',
            'A confusão da “ocupação” ela já resolveu por conta própria, na conversa.',
          ],
          [
            'registre os objetos da casa',
            'Os ganchos interessam pelo que penduram. Ela quer saber de quem são, e não quantos há.',
          ],
          [
            'pergunte de quem é a terra',
            'A senhora respondeu a isso sem que ninguém perguntasse. Foi um mal-entendido.',
          ],
          [
            'seja preenchida duas vezes ao ano',
            'Voltar em março resolveria. Não é o que ela pede: pede uma linha.',
          ],
        ],
      },
    ],
  },
});
