/*
 * Builds one school topic, on automation and decent work, as a single object literal passed to
 * topic() and exported as the default. The prose is Portuguese strings with inline ** and *
 * markers, and helper calls sit in the same arrays wherever a block needs structure, such as a
 * table, a list or a source credit. The reading introduces the ideas that the later sections lean
 * on: the four supports of decent work, the age ladder for young workers and the just transition
 * return in the activities, the guided questions and the quiz. Nothing is computed here, so
 * numbers quoted across sections agree only because the text is written that way.
 */
import { callout, heading, list, picker, source, table, topic } from '#book/write.ts';
import { guided, vote } from './pieces.ts';

/**
 * Several values must change together. The quiz key has ten letters for ten questions, using A to
 * E twice each, and each question holds one right and four wrong answers, so five options.
 * Wrong-answer notes argue from details in the passage: the bakery advert is dated April 2026, so
 * someone born in 2011 is 14 or 15, and moving either year breaks that explanation. The bottle
 * washer gives 72,000 / 2,400 = 30 months, inside its five-year (60-month) life. In the
 * meter-reader example, three of five tasks are marked G, which its closing repeats.
 */
export default topic({
  id: 't16',
  title: 'Agenda 2030 e trabalho decente',
  skills: ['CHSOA2C3', 'CHSOA3C1'],

  reading: [
    'O elevador do Edifício Mantiqueira, em Contagem, tinha catorze andares, uma alavanca e Horácio. Em trinta e um anos, pelas contas dele, subiram juntos mais de mil vezes a altura do Everest. Na sexta-feira chegou o elevador novo, com botões que qualquer um aperta. Na segunda, o último ascensorista do prédio devolveu o banquinho.',
    '“A máquina vai fazer o seu trabalho”, explicou a síndica, com pena sincera. Vejamos.',
    table(
      ['O que Horácio fazia', 'E o painel?'],
      ['Levar ao andar certo', 'Faz, e não se distrai'],
      ['Segurar a porta para quem vem de bengala', 'Espera quatro segundos'],
      ['Avisar que a dentista saiu para o almoço', 'Não faz'],
      ['Estranhar que a moradora do 9º não desça há dois dias', 'Não faz'],
    ),
    'A **automação** troca pessoas por máquinas em *tarefas*, uma por uma. Um emprego some quando ninguém quer pagar pelas tarefas que sobraram.',

    heading('O que torna um trabalho decente?'),
    'Não é ser bonito nem usar gravata. Em 1999, a **Organização Internacional do Trabalho (OIT)**, em que governos, patrões e empregados votam juntos, chamou de **trabalho decente** o que se apoia em quatro pés:',
    list(
      '**Emprego:** existe vaga, e o que ela paga dá para viver.',
      '**Direitos:** ninguém é forçado nem discriminado, e criança não trabalha.',
      '**Proteção social:** quem adoece, se machuca ou envelhece não fica sem nada.',
      '**Diálogo social:** quem trabalha tem voz, sozinho ou pelo sindicato.',
    ),
    'Natanael, do tema 2, teria dificuldade com o terceiro e com o quarto. A **informalidade** costuma serrar esses dois.',

    heading('Dezessete promessas'),
    'Em 2015, os 193 países da ONU aprovaram a **Agenda 2030**, com dezessete **Objetivos de Desenvolvimento Sustentável (ODS)**. O trabalho decente é o oitavo. A Agenda não multa ninguém: cada país promete, mede e presta contas. Em 2024, a própria ONU avisou que só 17% das metas iam no ritmo combinado.',

    heading('Cedo demais'),
    'Uma das metas do oitavo objetivo é acabar com o **trabalho infantil**. No Brasil, o IBGE encontrou 1,6 milhão de crianças e adolescentes nessa situação em 2023. A lei é uma escada:',
    table(
      ['Idade', 'O que a lei permite'],
      ['**Até 13**', 'Nenhum trabalho'],
      ['**14 e 15**', 'Ser **aprendiz**, com contrato, escola e curso do ofício'],
      ['**16 e 17**', 'Emprego registrado, mas nada noturno, perigoso ou insalubre'],
      ['**18 ou mais**', 'Também esses'],
    ),
    'Arrumar a própria cama não entra na conta. Entra o serviço que produz para alguém ou que toma o lugar da escola, do descanso e da saúde. Quem souber de um caso pode falar com o Conselho Tutelar ou ligar para o **Disque 100**.',

    heading('Quem apaga a luz da mina?'),
    'Uma cidade vive do carvão. O clima precisa que a mina feche. Quem paga essa conta, o planeta ou o mineiro? Sindicatos responderam com a ideia de **transição justa**: avisar cedo, garantir renda no meio do caminho, ensinar outro ofício, trazer empregos para o mesmo lugar e decidir tudo com quem vai perder o seu.',
    callout(
      'Três semanas depois',
      'A síndica telefonou para Horácio. O painel funcionava muito bem. O prédio é que não. Que trabalhos o Brasil só vai enxergar no dia em que alguém devolver o banquinho?',
    ),
  ],

  activities: [
    picker('t16-ods', {
      title: 'Os dezessete objetivos, em carne e osso',
      instruction: 'Cada objetivo já tem gente trabalhando nele. Toque e conheça alguém.',
      firstOpen: false,
      items: [
        {
          emoji: '🪙',
          title: 'Pobreza',
          heading: '1. Erradicação da pobreza',
          text: 'Acabar com a pobreza em todas as suas formas. A assistente social preenche o cadastro sem fazer ninguém baixar os olhos.',
        },
        {
          emoji: '🍲',
          title: 'Fome',
          heading: '2. Fome zero e agricultura sustentável',
          text: 'Comida boa para todos, sem esgotar a terra. A merendeira sabe quem repete o prato às segundas-feiras.',
        },
        {
          emoji: '🩺',
          title: 'Saúde',
          heading: '3. Saúde e bem-estar',
          text: 'Vida saudável em qualquer idade. O agente comunitário conhece cada pressão alta da rua pelo nome.',
        },
        {
          emoji: '📚',
          title: 'Educação',
          heading: '4. Educação de qualidade',
          text: 'Aprender bem, do berço à velhice. A primeira aula do dia quem dá é o motorista do ônibus: geografia, às cinco da manhã.',
        },
        {
          emoji: '♀️',
          title: 'Gênero',
          heading: '5. Igualdade de gênero',
          text: 'Os mesmos direitos para mulheres e meninas. A eletricista está no alto do poste, e lá embaixo alguém pergunta pelo marido dela.',
        },
        {
          emoji: '🚰',
          title: 'Água',
          heading: '6. Água potável e saneamento',
          text: 'Água limpa e esgoto tratado em toda parte. Na estação, uma técnica conhece a água da cidade antes da cidade.',
        },
        {
          emoji: '💡',
          title: 'Energia',
          heading: '7. Energia limpa e acessível',
          text: 'Luz que não suje e que se possa pagar. O instalador leva um painel solar na canoa, embrulhado num cobertor.',
        },
        {
          emoji: '👷',
          title: 'Trabalho',
          heading: '8. Trabalho decente e crescimento econômico',
          text: 'Crescer sem gastar as pessoas. A fiscal entra na oficina e confere os quatro pés, começando pelo mais bambo.',
        },
        {
          emoji: '🏗️',
          title: 'Indústria',
          heading: '9. Indústria, inovação e infraestrutura',
          text: 'Fábricas, estradas e invenções que sirvam a mais gente. A engenheira desenha o cais; o mestre de obras lembra que o rio sobe.',
        },
        {
          emoji: '⚖️',
          title: 'Desigualdade',
          heading: '10. Redução das desigualdades',
          text: 'Menos distância entre pessoas e entre países. O intérprete de Libras carrega uma reunião inteira nas mãos.',
        },
        {
          emoji: '🏘️',
          title: 'Cidades',
          heading: '11. Cidades e comunidades sustentáveis',
          text: 'Moradia, transporte e praça ao alcance de todos. A varredora conhece a cidade melhor do que o mapa.',
        },
        {
          emoji: '♻️',
          title: 'Consumo',
          heading: '12. Consumo e produção responsáveis',
          text: 'Fazer e comprar gastando menos do planeta. O catador separa em um minuto o que a sala inteira misturou.',
        },
        {
          emoji: '🌡️',
          title: 'Clima',
          heading: '13. Ação contra a mudança global do clima',
          text: 'Frear o aquecimento e preparar-se para o que já mudou. A meteorologista acerta quase sempre, e só é lembrada nas outras vezes.',
        },
        {
          emoji: '🐟',
          title: 'Mares',
          heading: '14. Vida na água',
          text: 'Proteger os oceanos e quem vive neles. O pescador devolve o peixe pequeno e marca encontro para o ano que vem.',
        },
        {
          emoji: '🌳',
          title: 'Florestas',
          heading: '15. Vida terrestre',
          text: 'Cuidar das matas, dos solos e dos bichos. A brigadista abre uma faixa de terra nua e espera o fogo do lado de cá.',
        },
        {
          emoji: '🕊️',
          title: 'Paz',
          heading: '16. Paz, justiça e instituições eficazes',
          text: 'Menos violência e uma justiça em que se possa confiar. O defensor público explica o processo em palavras de cozinha.',
        },
        {
          emoji: '🤝',
          title: 'Parcerias',
          heading: '17. Parcerias e meios de implementação',
          text: 'Juntar países, empresas e comunidades em torno dos outros dezesseis. A tradutora escuta dois lados ao mesmo tempo e não briga com nenhum.',
        },
      ],
    }),
    vote('t16v', 'Se só desse para começar por uma coisa, qual viria primeiro?', [
      [
        'Registrar quem trabalha sem proteção nenhuma.',
        '📋 **Formalizar.** Milhões de pessoas passariam a ter auxílio se adoecessem e aposentadoria na velhice. Só que o registro custa, e um negócio muito pequeno pode fechar antes de conseguir pagá-lo.',
      ],
      [
        'Tirar do trabalho quem ainda é criança.',
        '👶 **Infância primeiro.** O que se perde aos dez anos não se recupera aos trinta, e a escola muda o resto da vida. Fica a pergunta do almoço: o que a criança ganhava fazia falta na mesa.',
      ],
      [
        'Garantir a todos uma renda mínima que dê para viver.',
        '💰 **Renda decente.** Quem tem o básico pode recusar um serviço perigoso e procurar outro melhor. Falta combinar de onde sai o dinheiro e o que acontece com os preços quando ele chega.',
      ],
      [
        'Criar empregos que cuidem do ambiente.',
        '🌿 **Economia verde.** Painéis, reflorestamento e consertos vão precisar de muita gente, e por muito tempo. Mas emprego verde também pode ser mal pago, e nem sempre nasce onde o outro morreu.',
      ],
    ]),
  ],

  questions: [
    guided(
      'Escolha um trabalho que você vê toda semana e divida-o em cinco tarefas. Quais uma máquina faria hoje? O que se perderia com a troca?',
      {
        title: 'Como dividir um emprego em tarefas?',
        hint: 'Observe sem atrapalhar e anote verbos: abrir, conferir, carregar, ouvir. Não fique só no que está no anúncio da vaga, porque muita coisa importante ninguém mandou fazer. Depois ponha ao lado de cada verbo um M, de máquina, um G, de gente, ou os dois.',
        example: [
          'O rapaz que lê o relógio da luz',
          'Anotar o número: M. Entregar a conta: M.',
          'Desviar do cachorro: G. Avisar que o fio está descascado: G.',
          'Dar notícia da vizinha que mudou de rua: G, e fora do contrato.',
        ],
        closing:
          'Três das cinco tarefas eram de gente, e a empresa pagava pelas outras duas. Veja se acontece o mesmo no trabalho que você escolheu. Isso ajuda a entender por que ele corre ou não corre perigo.',
      },
    ),
    guided(
      'Procure alguém mais velho que tenha conhecido um ofício que já não existe. O que acabou com ele, e para onde foi quem o fazia?',
      {
        title: 'Como investigar uma profissão desaparecida?',
        hint: 'Se a pessoa não se lembrar de nenhuma, ofereça pistas: quem acendia, quem entregava, quem consertava, quem datilografava? Peça o som ou o cheiro daquele trabalho, que a memória vem atrás. Explique para que é a conversa, anote com licença e não escreva o nome de ninguém.',
        example: [
          'A consertadora de meias finas, numa cidade grande',
          'Som: uma agulhinha elétrica, como um mosquito.',
          'O que acabou com ela: a meia ficou mais barata que o conserto.',
          'Para onde foi: abriu uma banca de botões. “Botão não desfia.”',
        ],
        closing:
          'Ninguém inventou uma máquina de consertar meias. O ofício morreu por causa de um preço. Descubra o que matou o seu: uma máquina, um preço, uma lei, uma moda?',
      },
    ),
    guided(
      'Horácio quer deixar um bilhete colado no painel novo, com cinco conselhos de colega para colega. Escreva-o.',
      {
        title: 'Que conselhos se dão a uma máquina?',
        hint: 'O painel já sabe os números. Falta-lhe tudo o que Horácio aprendeu com as pessoas que entravam. Pense em quem pega elevador num prédio de escritórios e moradias: a criança com medo, o entregador com pressa, o casal que acabou de brigar. Cada conselho pode guardar uma pequena história.',
        example: [
          'Do velho farol para a lâmpada automática',
          '“Pisque também nas noites claras. Há um barco que gosta de conferir.',
          'Não se assuste com as gaivotas: elas acham que você é uma janela.',
          'Em agosto, alguém vem pintar a porta. Deixe que converse.”',
        ],
        closing:
          'Nenhum conselho ensina a iluminar. Todos falam de quem está em volta da luz. Faça do quinto conselho de Horácio o mais curto, e pense se ele mostra afeto ou uma pontinha de vingança.',
      },
    ),
    guided(
      'Uma empresa que põe uma máquina no lugar de dez pessoas deveria pagar um imposto por isso? Defenda a sua posição em três frases e responda a uma objeção.',
      {
        title: 'Como responder a uma boa objeção?',
        hint: 'Antes de escolher, imagine dois bairros: num deles a fábrica paga o imposto, no outro não. O que acontece com os dez demitidos em cada um? E com o preço do produto? A objeção que vale a pena é a que faz você coçar a cabeça. Procure-a perguntando a quem discorda.',
        example: [
          'Quem usa calculadora deveria ter menos tempo de prova?',
          'Posição: não, porque se avalia o raciocínio.',
          'Objeção: então quem faz conta de cabeça está em desvantagem.',
          'Resposta: pode ser. Por isso a prova terá números pequenos.',
        ],
        closing:
          'A resposta cedeu um pouco e mudou a prova, sem largar a posição. Veja o que você está disposto a mudar na sua ideia de imposto para que ela aguente a objeção.',
      },
    ),
    guided(
      'Uma lavadora de garrafas custa R$ 72.000 e dura cinco anos. Faz o serviço de uma pessoa que custa R$ 2.400 por mês à empresa. Em quantos meses ela se paga? O que ficou fora da conta?',
      {
        title: 'Como calcular quando uma máquina se paga?',
        hint: 'Divida o preço da máquina pelo que a empresa deixa de gastar a cada mês. Compare o resultado com o tempo que ela dura. Essa é a metade fácil. Depois escreva uma lista do que não tem número na conta: quem conserta, quem compra garrafas, quem perdeu o emprego e de que vai viver.',
        example: [
          'Um triciclo de carga no lugar de um carregador',
          'Preço: R$ 9.000. Economia: R$ 1.500 por mês. Paga-se em seis meses.',
          'Fora da conta: o carregador também abria o portão.',
          'Agora há um triciclo muito econômico parado diante de um portão fechado.',
        ],
        closing:
          'A divisão estava certa, e a decisão saiu errada. Termine com uma recomendação à empresa das garrafas, em duas linhas: comprar, não comprar ou comprar com uma condição.',
      },
    ),
    guided(
      'Escolha um dos dezessete objetivos e procure na escola três sinais dele: um que vai bem, um que está parado e um que ninguém tinha notado.',
      {
        title: 'Como achar uma promessa mundial no corredor?',
        hint: 'As metas são grandes, e os sinais são pequenos. Transforme o objetivo em coisas que se veem: uma torneira, um horário, uma placa, uma fila. Ande devagar, sozinho ou em dupla, e anote o lugar e a hora. Só coisas e serviços: ninguém precisa virar exemplo.',
        example: [
          'Objetivo 12, numa biblioteca de bairro',
          'Vai bem: rascunhos feitos de folhas já usadas.',
          'Parado: a caixa de pilhas, cheia desde 2023.',
          'Ninguém tinha notado: o relógio funciona há anos com as pilhas que “acabaram” no controle da televisão.',
        ],
        closing:
          'O terceiro sinal costuma ser o melhor, porque mostra alguém cumprindo a Agenda sem saber que ela existe. Se descobrir quem foi, conte à pessoa. Ela vai rir e depois ficar pensando.',
      },
    ),
    guided(
      'A olaria que sustenta uma cidade queima lenha demais e fechará em dois anos. Escreva um acordo de cinco linhas entre os oleiros, a dona e a prefeita.',
      {
        title: 'Como escrever um acordo em que todos cedem?',
        hint: 'Comece pelo que cada lado mais teme. A dona teme quebrar; os oleiros, ficar sem salário; a prefeita, ver a cidade esvaziar. Cada linha do acordo deve acalmar um medo e dizer quem faz o quê, até quando. Se uma linha só agrada a um lado, procure o que ele dá em troca.',
        example: [
          'O circo que vai deixar de ter leões',
          'Até março: nenhum leão novo.',
          'Até julho: o domador aprende a montar a lona e mantém o salário.',
          'Em agosto: os leões vão para um santuário. O domador os acompanha e fica uma semana.',
        ],
        closing:
          'A última linha não resolve nada no papel e resolve muito no domador. Talvez os seus oleiros também precisem de uma linha dessas, que não custa dinheiro. Qual seria?',
      },
    ),
  ],

  curiosities: [
    'Em 1854, Elisha Otis subiu num elevador diante do público e mandou cortar a corda. O freio segurou, e as encomendas também subiram. 🛗',
    'Em 1945, uma greve de ascensoristas parou Nova York por quase uma semana. Depois dela, os donos dos prédios se interessaram muito por botões.',
    'Antes do despertador barato, operários ingleses pagavam alguém para bater na janela com uma vara comprida. Quem acordava o acordador, eu não descobri. ⏰',
    'A OIT é mais velha que a ONU: nasceu em 1919, junto com a paz. Aos cinquenta anos, ganhou o Nobel. Da Paz, claro. 🕊️',
    'O Brasil criou por conta própria um 18º objetivo, o da igualdade étnico-racial. No resto do mundo, a lista continua parando no dezessete.',
  ],

  quiz: {
    id: 'qt16',
    key: 'DAEBCDAEBC',
    questions: [
      {
        text: [
          'Mãe, aqui na pousada como bem, e o patrão paga no dia 5, sem falta. Quando cortei o dedo, ele mesmo me levou ao posto, e fiquei três dias parada, com salário. Às sextas, cada um dá uma ideia; a da cortina foi minha. A senhora pergunta do casamento da Queila. É que as nossas identidades ficam no cofre, para não sumirem. Pedi a minha em maio. Em junho, ele riu e disse que o mundo lá fora anda perigoso.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Para ser decente, falta a esse trabalho',
        right: [
          'a liberdade de ir embora',
          'Documento trancado é porta trancada. A gentileza do patrão torna isso mais difícil de ver, e não menos grave.',
        ],
        wrong: [
          [
            'a proteção em caso de doença',
            'O dedo cortado foi atendido, e os dias parados foram pagos. É raro, e ela sabe disso.',
          ],
          [
            'um salário regular',
            'O dinheiro chega no dia 5. O que ela não consegue é levá-lo a um casamento.',
          ],
          [
            'uma voz nas decisões',
            'A cortina saiu da reunião de sexta. Sobre o cofre é que não há reunião.',
          ],
          [
            'a segurança do corpo',
            'Um dedo cortado pode acontecer em qualquer cozinha. O perigo da carta está na última linha.',
          ],
        ],
      },
      {
        text: [
          '**PADARIA ROSCA DOURADA**, abril de 2026',
          'Procuramos aprendiz nascido em 2011, para embalar pães das 14h às 18h, longe do forno. Curso de confeitaria às sextas, por nossa conta. Trazer o boletim: quem falta à aula não veste o avental.',
          'Aqui não há papelada. Aperto de mão de padeiro não desmancha, e o último aprendiz hoje é sócio!',
          source('Anúncio inventado para este livro.'),
        ],
        q: 'O anúncio desrespeita a lei por causa',
        right: [
          'da falta de contrato',
          'O aperto de mão é simpático e não registra ninguém. Sem contrato escrito, o aprendiz fica sem a proteção que a lei lhe dá.',
        ],
        wrong: [
          [
            'da idade do candidato',
            'Quem nasceu em 2011 tem 14 ou 15 anos em abril de 2026. A lei já admite um aprendiz dessa idade.',
          ],
          [
            'do horário de trabalho',
            'Padaria faz pensar em madrugada. Esse turno acaba às seis da tarde.',
          ],
          [
            'do tipo de serviço',
            'Perto do forno haveria perigo, e o anúncio o evita. Embalar pães é serviço de aprendiz.',
          ],
          [
            'da falta de estudo',
            'O boletim vale como uniforme, e há um curso do ofício. É o que a lei pede.',
          ],
        ],
      },
      {
        text: [
          'A máquina nova dobra as camisas melhor do que eu, isso reconheço. Ganho o mesmo, e ninguém mais queima a mão no ferro. Mirtes continua ao meu lado, com as histórias dela, só que nunca sei como terminam: a camisa seguinte já chegou. Antes eu dobrava três bem depressa e ficava um instante olhando a rua. Ontem me disseram que abriram uma sorveteria em frente. Em março.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Com a máquina, essa trabalhadora perdeu principalmente',
        right: [
          'o domínio do próprio ritmo',
          'O instante da rua era dela, ganho em três dobras rápidas. Agora quem marca o tempo é a próxima camisa.',
        ],
        wrong: [
          [
            'a companhia dos colegas',
            'Mirtes está ali, a um braço de distância. O que falta é tempo para o fim das histórias.',
          ],
          [
            'o orgulho de quem dobra bem',
            'Ela admite que a máquina dobra melhor, e fala disso sem mágoa.',
          ],
          [
            'uma parte do salário',
            'O valor é o mesmo de antes, e ela não diz se gostaria que fosse maior.',
          ],
          [
            'a segurança no serviço',
            'Nisso houve ganho. A máquina cuida do ferro, e as mãos já não se queimam.',
          ],
        ],
      },
      {
        text: [
          'Prezados mineiros, é com alegria que apresentamos o Plano Amanhã Azul. A mina fecha em dezembro. Até lá haverá curso de instalador solar, e a fábrica de painéis ficará aqui mesmo, onde hoje é o campo de futebol. Durante as aulas, o salário continua. Quem já passou dos cinquenta e cinco se aposenta. O plano levou dois anos e trinta e quatro reuniões, todas na capital. As suas perguntas seguem respondidas na página 6.',
          source('Comunicado inventado para este livro.'),
        ],
        q: 'Para que a transição fosse justa, faltou aos mineiros',
        right: [
          'uma voz na decisão',
          'Trinta e quatro reuniões, e nenhuma com eles. Até as perguntas foram feitas por outros. Alguém teria lembrado do campo.',
        ],
        wrong: [
          ['um emprego no lugar', 'A fábrica nova ficará na própria cidade, em cima do futebol.'],
          [
            'um curso para o ofício',
            'O de instalador solar está no plano, e começa antes de a mina fechar.',
          ],
          [
            'uma renda na mudança',
            'O salário continua durante as aulas. Muitos planos de verdade esquecem essa parte.',
          ],
          [
            'um amparo aos mais velhos',
            'Quem passou dos cinquenta e cinco se aposenta. Se queria, a página 6 deve saber.',
          ],
        ],
      },
      {
        text: [
          'Senhora avaliadora, em Boa Sombra a água fica a uma hora do povoado. Enquanto os irmãos estão na aula, as meninas estão na trilha. Com uma bomba solar, a água viria limpa, e haveria luz à noite. A senhora pergunta se um caminhão-pipa não sairia mais barato. Sairia. Ele passaria às nove da manhã, e a senhora adivinha quem ficaria na estrada à espera dele, com o balde.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O objetivo que decide a escolha da bomba é o da',
        right: [
          'igualdade de gênero',
          'O caminhão também traria água. Só a bomba devolve às meninas a manhã que os irmãos já têm.',
        ],
        wrong: [
          [
            'água potável',
            'Nos dois projetos haveria água para beber. O que os separa é quem fica na estrada.',
          ],
          [
            'energia limpa',
            'O sol move a bomba e acende a noite. Na carta, isso vem como um ganho a mais.',
          ],
          [
            'educação de qualidade',
            'As aulas importam muito aqui. Mas elas já existem, e metade das crianças as frequenta.',
          ],
          ['saúde e bem-estar', 'Água limpa evita doenças, e a carta nem precisou lembrar disso.'],
        ],
      },
      {
        text: [
          table(
            ['Quem', 'Idade', 'Serviço, sempre com registro'],
            ['Adauto', '17', 'Garçom, das 18h à meia-noite'],
            ['Belisa', '15', 'Caixa de mercado, à tarde, sem curso'],
            ['Cirilo', '16', 'Recepcionista, das 14h às 18h'],
            ['Fausta', '13', 'Entregadora de jornais, das 7h às 8h'],
            ['Timóteo', '17', 'Pintor de torres, de manhã'],
          ),
          source('Casos inventados para este livro.'),
        ],
        q: 'Pela lei brasileira, quem pode continuar no emprego?',
        right: [
          'Cirilo',
          'Aos 16 já se pode ter emprego registrado, desde que não seja noturno, perigoso nem insalubre.',
        ],
        wrong: [
          [
            'Adauto',
            'Tem idade para o serviço, mas não para o horário. A noite só é permitida aos 18.',
          ],
          ['Belisa', 'Aos 15, só como aprendiz. Falta o curso, e sem ele é um emprego comum.'],
          ['Fausta', 'Uma hora por dia parece leve. Aos 13, porém, a lei não permite nenhuma.'],
          ['Timóteo', 'A torre é o problema. Trabalho perigoso, antes dos 18, nem de manhã.'],
        ],
      },
      {
        text: [
          'Durante vinte anos, liguei gente com gente numa mesa cheia de fios. Errei pouco: uma vez pus um noivo em contato com a noiva errada, e eles se casaram. Hoje as ligações se fazem sozinhas, caem menos, e minhas costas agradecem. Outro dia telefonei para a minha irmã. Antes do primeiro toque, fiquei esperando alguma coisa. Depois entendi e disse eu mesma, baixinho: “Um momento, por favor.”',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'Ao lembrar do antigo trabalho, a telefonista sente sobretudo',
        right: [
          'saudade',
          'O que ela esperava ao telefone era a própria voz, de vinte anos atrás.',
        ],
        wrong: [
          [
            'orgulho',
            '“Errei pouco” e o casamento mostram que ela se sabia boa. Isso abre a história, e não a fecha.',
          ],
          [
            'alívio',
            'As costas agradecem, e só elas. O resto da telefonista ficou esperando na linha.',
          ],
          [
            'revolta',
            'Ela perdeu o lugar para os fios e, mesmo assim, elogia as ligações de hoje.',
          ],
          [
            'culpa',
            'O noivo trocado poderia pesar. Ela conta o caso como quem mostra uma foto do casamento.',
          ],
        ],
      },
      {
        text: [
          'A moça explicou o registro com desenhos. Gilvânia, que vende bolo na rodoviária, achou o preço honesto, até para mês de chuva, e perguntou se valia também para pastel. Valia. Quis saber se perderia a ajuda do gás. Com aquela renda, não. Então reparou no crachá, virado para dentro, e lembrou-se do moço que em 2019 recolheu a caixinha das barraqueiras, prometeu voltar na segunda e também desenhava muito bem. Embrulhou um pedaço de bolo para a moça. Cobrou adiantado.',
          source('Caso inventado para este livro.'),
        ],
        q: 'Gilvânia desiste de se registrar porque',
        right: [
          'desconfia de quem traz a proposta',
          'Crachá virado, desenho bonito: ela já viu essa história. Quem quiser tirá-la da informalidade precisa primeiro mostrar quem é.',
        ],
        wrong: [
          [
            'teme perder uma ajuda do governo',
            'É um medo comum, e ela perguntou. A resposta a deixou tranquila quanto ao gás.',
          ],
          [
            'acha alto o preço da inscrição',
            'Achou-o honesto, mesmo pensando nos meses de chuva. O dinheiro não foi o problema.',
          ],
          [
            'pretende trocar de mercadoria',
            'O pastel é uma ideia para mais tarde, e o mesmo registro serviria.',
          ],
          [
            'tem dificuldade com a explicação',
            'Os desenhos eram claros, e as perguntas dela também. Foi a clareza, aliás, que a fez lembrar de outra pessoa.',
          ],
        ],
      },
      {
        q: 'Antes de trocar os ônibus a diesel por elétricos, uma cidade acerta com os mecânicos o curso, o salário durante as aulas e as vagas na oficina nova. Isso é um exemplo de',
        right: [
          'transição justa',
          'O ar melhora, e a conta não cai toda em cima de quem sabia consertar o motor antigo.',
        ],
        wrong: [
          [
            'automação',
            'Muda a energia do ônibus. As mãos que o consertam continuam sendo de gente.',
          ],
          [
            'aprendizagem',
            'Há um curso, mas ser aprendiz, na lei, é o primeiro contrato de um jovem com um ofício.',
          ],
          [
            'pejotização',
            'Seria o caso se os mecânicos tivessem de abrir uma firma para continuar.',
          ],
          [
            'austeridade',
            'Austeridade é apertar as contas. Com curso, salário e oficina, a cidade está gastando mais.',
          ],
        ],
      },
      {
        text: [
          '**ELE TEM TROCO PARA DEZ**',
          'e não tem boletim. O amendoim é bom. A mãe precisa, e o homem do saco espera na esquina. Tudo isso a gente sabe.',
          'Hoje, antes de olhar o pacotinho, olhe a mão que o estende. Se ela for pequena, guarde a moeda e disque **100**. A fome dele não acaba com um real. Fica ali amanhã, no mesmo sinal, esperando o seu carro.',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'O cartaz tenta mudar o comportamento',
        right: [
          'dos clientes',
          'A moeda, o pacotinho e o carro são de quem compra. Sem essa moeda, o homem da esquina perde o negócio.',
        ],
        wrong: [
          ['das famílias', 'A mãe aparece com o motivo dela, e o cartaz não lhe pede nada.'],
          [
            'dos patrões',
            'O homem do saco lucra com tudo. Não é ele quem vai ler um cartaz no sinal.',
          ],
          ['dos meninos', 'Fala-se do menino, e não com ele. Da calçada, ele nem consegue ler.'],
          ['dos fiscais', 'Eles entram depois, se alguém discar 100. O cartaz quer esse alguém.'],
        ],
      },
    ],
  },
});
