/*
 * Builds one school-book topic about violence, inequality and the State as a single nested value,
 * handed to `topic` and exported as the default. There is no logic of its own: the helper calls
 * run when the module is first imported, inner ones first, and their results fill the reading,
 * activities, questions and quiz. Those parts lean on each other through their wording. The
 * reading sets up Telma's city, the five questions about force and Weber's monopoly, and the
 * sorting activity, the guided questions and the quiz feedback refer back to them, so a change in
 * the reading can leave later text wrong.
 */
import {
  barChart,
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
 * Keep the figures in step when editing. Telma's 32 streets split into 19 and 13, and a guided
 * question reuses the thirteen. `key` holds ten letters from A to E for ten quiz questions, which
 * have one right and four wrong options apiece, so adding, removing or moving a question means
 * revising the key too. Feedback repeats results worked out from the tables: Barra Funda has 12
 * thefts among 10,000 people, 12 ÷ 10,000 × 100,000 = 120, while Campo Novo's 150 among 200,000
 * gives 75. Changing a table cell therefore means recalculating the feedback and rechecking which
 * answer is right.
 */
export default topic({
  id: 't5',
  title: 'Violência, desigualdade e Estado',
  skills: ['CHSOA2C1', 'CHSOA3C1'],

  reading: [
    'Telma é mototaxista numa cidade pequena do Acre e trabalha em duas cidades. A do dia tem trinta e duas ruas. A da noite tem dezenove. As outras treze continuam no lugar, com gente jantando e vendo novela. Telma é que dá a volta.',
    figure('05-mapa.svg', {
      alt: 'Mapa de uma cidade. À esquerda, ruas com postes acesos, uma escola, um posto de saúde e uma praça com árvores. À direita, ruas com muitas casas, sem postes e sem nenhum desses prédios. Uma linha vermelha contorna o lado direito sem entrar nele.',
      caption: 'O mapa que Telma tem na cabeça. A cidade é inventada. O que falta do lado de lá?',
    }),
    'Olhe de novo para o lado que ela evita. O que se vê ali não é violência. É falta de lâmpada, de escola, de posto, de praça. O medo chegou depois, e encontrou lugar.',

    heading('Quem pode usar a força?'),
    'Se alguém leva a sua bicicleta, você não pode trancar o ladrão no quartinho. A polícia pode prendê-lo, e um juiz pode mantê-lo preso. Max Weber viu nisso a marca do Estado moderno: num território, só ele reivindica, com sucesso, o **monopólio do uso legítimo da força**. Quando uma facção, uma milícia ou um grupo de justiceiros cobra taxas, julga e castiga, esse monopólio se quebra.',
    'A palavra mais importante da frase é *legítimo*. Para a força do Estado merecer esse nome, cinco perguntas precisam de resposta:',
    list(
      '**Legalidade:** a lei permite?',
      '**Necessidade:** não havia um meio mais brando?',
      '**Proporcionalidade:** a força tem o tamanho do perigo?',
      '**Igualdade:** fariam o mesmo com qualquer pessoa?',
      '**Prestação de contas:** ficou registrado, e alguém responde por isso?',
    ),
    'Um agente que passa por cima dessas perguntas não exerce o monopólio: pode estar cometendo **abuso de autoridade**, que é crime. Um policial que as respeita se arrisca por gente que nunca viu.',

    heading('O risco tem endereço e cor'),
    barChart('t5', {
      title: 'Homicídios para cada 100 mil pessoas',
      bars: [
        {
          label: 'Pessoas negras',
          value: 29.7,
          text: '📊 **29,7 entre pretos e pardos.** É quase o triplo da taxa dos demais. Os mais atingidos são homens jovens, de bairros parecidos com o lado direito do mapa.',
        },
        {
          label: 'Brasil inteiro',
          value: 21.7,
          text: '📊 **21,7 no país.** É alto para o mundo, e já foi pior: em 2017 passava de 31.',
        },
        {
          label: 'Pessoas não negras',
          value: 10.8,
          text: '📊 **10,8 entre brancos, amarelos e indígenas.** Nesse número também há diferenças grandes, e a média as esconde.',
        },
      ],
      source:
        'Ipea e Fórum Brasileiro de Segurança Pública, Atlas da Violência 2024, dados de 2022.',
    }),
    'Por quê? Há explicações que brigam entre si, e nenhuma ganhou sozinha.',
    table(
      ['Explicação', 'O que a apoia', 'Onde ela tropeça'],
      [
        '**Desigualdade**',
        'Países muito desiguais costumam ter mais homicídios.',
        'A imensa maioria dos pobres não comete crime nenhum.',
      ],
      [
        '**Impunidade**',
        'No Brasil, menos da metade dos homicídios tem solução.',
        'Pena maior assusta pouco quem não espera ser pego.',
      ],
      [
        '**Família e escola**',
        'Quem abandona os estudos cedo corre mais risco.',
        'Pais atentos também moram em ruas sem luz.',
      ],
    ),

    heading('A violência educada'),
    'Um passageiro de Telma pede sempre para descer em frente ao mercado e faz a pé os últimos dez minutos. Nas entrevistas de emprego, dá o endereço da tia. Ninguém bateu nele. Ele apenas aprendeu a achar que o lugar em que mora é um defeito seu. O sociólogo Pierre Bourdieu chamou de **violência simbólica** essa que convence quem a sofre.',
    callout(
      'Se a violência está perto de você',
      'Não a enfrente sozinho nem investigue por conta própria. Fale com um adulto de confiança. Na emergência, **190**. Para crianças e adolescentes, **Disque 100** ou o Conselho Tutelar; para mulheres, **Ligue 180**. E, quando tudo pesar demais, o **CVV, 188**, atende de graça, dia e noite.',
    ),
  ],

  activities: [
    sortZones('t5', {
      title: 'De quem é essa força?',
      instruction: 'Toque numa situação e depois no grupo dela. As cinco perguntas ajudam.',
      zones: [
        {
          emoji: '⚖️',
          label: 'Força legítima',
          items: [
            'Com ordem da juíza, a polícia entra de dia na casa e anota o que apreendeu',
            'A guarda segura pelo braço um homem que ia pular no tanque dos jacarés',
          ],
        },
        {
          emoji: '🚫',
          label: 'Abuso do Estado',
          items: [
            'Dois rapazes fazem barulho, e só o do bairro distante é revistado',
            'O agente quebra o celular de quem o filmava na praça',
          ],
        },
        {
          emoji: '🔨',
          label: 'Força particular',
          items: [
            'Comerciantes pagam homens armados para expulsar quem dorme na calçada',
            'O grupo do bairro decide sozinho quem pode abrir barraca',
          ],
        },
      ],
    }),
    vote('t5v', 'Por onde um país deveria começar a diminuir a violência?', [
      [
        'Pela desigualdade: luz, escola, renda e trabalho.',
        '🏙️ **Você começou pelo mapa.** Bairros com serviços costumam dar menos espaço ao crime e mais chance aos jovens. A obra é longa, e quem tem medo hoje à noite pergunta o que fazer até lá.',
      ],
      [
        'Pela impunidade: investigar e punir de verdade.',
        '🔎 **Você começou pela delegacia.** Crime esclarecido protege a próxima vítima e devolve a confiança na lei. Prender mais sem investigar melhor, porém, enche cadeias e deixa muitos culpados na rua.',
      ],
      [
        'Pela família: apoio a quem cria os filhos.',
        '🫂 **Você começou pela casa.** Visitas a famílias com bebês e escolas que acolhem têm bons resultados em vários países. Falta saber o que se oferece às casas em que os pais trabalham catorze horas.',
      ],
      [
        'Por tudo ao mesmo tempo, com um plano só.',
        '🧩 **Você quis o quebra-cabeça inteiro.** As cidades que mais reduziram mortes juntaram polícia, escola e obras. Com pouco dinheiro, “tudo” pode virar um pouco de cada coisa e quase nada de todas.',
      ],
    ]),
  ],

  questions: [
    guided(
      'Desenhe dois mapas da sua escola: às dez da manhã e às seis da tarde. Que cantos mudam de jeito? O que falta neles?',
      {
        title: 'Como desenhar um mapa do cuidado?',
        hint: 'Não marque pessoas, e sim lugares. Use três sinais: um para onde sempre há gente, um para onde falta luz, um para onde se passa depressa. Depois pergunte o que mudaria cada canto: uma lâmpada, um banco, uma porta aberta, um adulto por perto.',
        example: [
          'A biblioteca de uma vila, de manhã e de noite',
          'Corredor dos dicionários: sempre vazio. De manhã é calmo; de noite, comprido.',
          'Porta dos fundos: passa-se depressa. A maçaneta range, e o vigia não ouve.',
          'Mudança barata: óleo na maçaneta e a mesa de xadrez no corredor.',
        ],
        closing:
          'A mesa de xadrez funcionou melhor que um cadeado, porque pôs gente onde não havia. Procure no seu mapa um canto que só precise de companhia.',
      },
    ),
    guided(
      'Vila Serena teve 6 roubos no ano, e Porto Grande teve 300. Descubra em qual das duas o risco é maior: a primeira tem 4 mil moradores; a segunda, 400 mil.',
      {
        title: 'Por que comparar taxas, e não totais?',
        hint: 'Lugares com mais gente têm mais de quase tudo: mais roubos, mais casamentos, mais canhotos. Para comparar, ponha os dois no mesmo tamanho. Divida os casos pelos moradores e multiplique por 100 mil. O resultado diz quantos casos haveria se cada cidade tivesse 100 mil pessoas.',
        example: [
          'Onde há mais gêmeos?',
          'Pedra Lisa: 3 pares entre 2 mil pessoas. 3 ÷ 2.000 × 100.000 = 150.',
          'Montalto: 90 pares entre 100 mil pessoas. A taxa é 90.',
          'Montalto tem mais gêmeos, e em Pedra Lisa é mais fácil trocar o nome de alguém.',
        ],
        closing:
          'Depois da conta, um cuidado: em lugar pequeno, um único caso a mais muda muito a taxa. O que você pediria para ver antes de chamar uma vila de perigosa?',
      },
    ),
    guided(
      'Cansados dos furtos, os lojistas de uma rua contratam homens para “dar um jeito”. Os furtos param. Por que Weber, mesmo assim, se preocuparia?',
      {
        title: 'Como aplicar a ideia de monopólio da força?',
        hint: 'Faça aos homens contratados as cinco perguntas do texto. Depois avance um ano: quem os demite, se um dia quiser? A quem reclama o rapaz que foi castigado por engano? O monopólio existe também para que haja um balcão onde se possa reclamar.',
        example: [
          'O morador que passou a multar carros no condomínio',
          'No começo, todos gostaram: as garagens ficaram livres.',
          'No terceiro mês, ele dobrou a multa do vizinho que ouvia ópera.',
          'Não havia regra para a ópera, nem recurso, nem recibo.',
        ],
        closing:
          'Escreva a cena em que os lojistas tentam dispensar os homens. Ela pode ter só três falas. A última costuma ser deles, e é ela que explica a preocupação de Weber.',
      },
    ),
    guided(
      'O que assusta mais quem pensa em cometer um crime: uma pena enorme ou a certeza de ser descoberto? Defenda uma resposta.',
      {
        title: 'Como comparar duas medidas contra o crime?',
        hint: 'Troque o crime por uma coisa miúda que você conhece de perto, como colar na prova ou jogar lixo no chão. Imagine a escola com cada uma das medidas, e só com ela. O que as pessoas fariam na primeira semana? E na décima? Depois volte ao assunto sério e veja o que continua valendo.',
        example: [
          'Livros que não voltam à biblioteca',
          'Medida 1: um ano sem empréstimo. Ninguém confere, e ninguém acredita.',
          'Medida 2: um dia sem recreio, mas Yolanda passa na sala toda sexta com a lista.',
          'Na terceira sexta, voltaram até livros que não eram de lá.',
        ],
        closing:
          'O exemplo puxa para um lado. Faça o papel do advogado do outro: em que tipo de crime a pessoa nem pensa se vai ser descoberta? Ali, o que adiantaria?',
      },
    ),
    guided(
      '“Bairro violento tem mais uma noite de terror.” Reescreva a manchete para contar o que houve sem condenar as quatro mil pessoas que moram lá.',
      {
        title: 'Como dar uma notícia sem julgar um bairro?',
        hint: 'A manchete não diz o que aconteceu. Invente um fato pequeno e ponha-o no título: quem, o quê, onde, a que horas. Troque os adjetivos por números ou por verbos. Depois pense na moradora que vai procurar emprego amanhã e leia o seu título com os olhos dela.',
        example: [
          '“Escola-problema volta a dar vexame”',
          'O que houve? Faltou água em duas turmas, e os alunos saíram mais cedo.',
          '“Cano quebrado suspende aulas de duas turmas até quinta.”',
          'A escola sumiu do banco dos réus. Sentou-se ali um cano.',
        ],
        closing:
          'Compare o tamanho das duas manchetes. Quase sempre a justa cabe no mesmo espaço, e dá mais trabalho. Escreva também o que a moradora diria se topasse com a sua na banca de jornal.',
      },
    ),
    guided(
      'A prefeitura pôs lâmpadas numa das treze ruas de Telma, e os furtos caíram pela metade. Como saber se foram as lâmpadas?',
      {
        title: 'Como saber se uma medida funcionou?',
        hint: 'Talvez os furtos estivessem caindo na cidade inteira. Talvez o ladrão tenha só mudado de rua. Para separar as possibilidades, você precisa de uma rua parecida que não recebeu lâmpadas, e precisa contar antes e depois nas duas. Pense também em quanto tempo esperar.',
        example: [
          'O sinal novo diminuiu os atrasos?',
          'Turma com o sinal novo: de 20 atrasos para 8. Parece ótimo.',
          'Turma com o sinal velho: de 20 para 9. Hum.',
          'Naquele mês, o ônibus tinha passado a chegar dez minutos antes.',
        ],
        closing:
          'O sinal novo era só mais bonito. Escreva que números você pediria à prefeitura, de que ruas e de que meses, e que resultado o faria mudar de opinião sobre as lâmpadas.',
      },
    ),
    guided(
      '“Você fala tão bem, nem parece que é de lá.” Explique por que esse elogio pode ser violência simbólica. Depois escreva uma resposta para ele.',
      {
        title: 'Como reconhecer uma violência sem pancada?',
        hint: 'Separe o que a frase diz do que ela dá por certo. O que teria de ser verdade sobre “lá” para que o elogio fizesse sentido? Repare também no convite escondido: para aceitar o elogio, a pessoa precisa concordar com a ofensa aos vizinhos. A resposta pode ser gentil, e até engraçada.',
        example: [
          '“Desenha bem, para um canhoto.”',
          'O que se dá por certo: canhotos desenham mal.',
          'O convite: aceite ser a exceção.',
          'Resposta: “Obrigado. O professor que me ensinou usa a esquerda, e o Leonardo da Vinci também usava.”',
        ],
        closing:
          'A resposta agradeceu e devolveu a ofensa sem levantar a voz. Tente três versões da sua, da mais doce à mais salgada, e diga qual você teria coragem de usar.',
      },
    ),
  ],

  curiosities: [
    'A primeira iluminação pública de muitas cidades brasileiras era a óleo de baleia. Em noite de lua cheia, economizava-se a baleia. 🌕',
    'A Islândia tem polícia, mas os seus agentes costumam patrulhar sem arma de fogo. Quando houve uma exceção, em 2013, o chefe da polícia pediu desculpas em público.',
    'Em Bogotá, nos anos 1990, um prefeito trocou parte dos guardas de trânsito por mímicos. Os motoristas temiam mais o ridículo do que a multa. 🤡',
    'Em Medellín, na Colômbia, teleféricos e bibliotecas foram parar nos morros mais temidos da cidade. Os turistas foram atrás, e depois os sorveteiros.',
    'A palavra “vilão” vem de quem morava na vila, no campo. O preconceito contra endereço é mais velho que o número das casas.',
  ],

  quiz: {
    id: 'qt5',
    key: 'ECADBECADB',
    questions: [
      {
        text: [
          'Às seis, sumiu a bicicleta de entregas da padaria, com o pão. Às sete, seu Lourival, o padeiro, viu o rapaz e o fechou no depósito de farinha, “só até ele pensar na vida”. Às nove, chamou a polícia. O sargento algemou o rapaz, que tentava fugir, branco dos pés à cabeça. Naquela noite, o carcereiro lhe negou visita, porque era segunda. No dia seguinte, a juíza o ouviu e o mandou para casa, proibido de sair depois das oito. Uma vizinha filmou tudo e vendeu o pão.',
          source('Caso inventado para este livro.'),
        ],
        q: 'Quem rompeu o monopólio do Estado sobre o uso da força foi',
        right: [
          'o padeiro',
          'Ele prendeu, julgou e marcou a pena: duas horas de farinha. Podia ter segurado o rapaz só até a polícia chegar, e a chamou às nove.',
        ],
        wrong: [
          [
            'o sargento',
            'Usou a força, e é a isso que o monopólio se refere. Havia um suspeito tentando fugir.',
          ],
          [
            'a juíza',
            'Proibir alguém de sair à noite é um poder que a lei lhe dá, e ela o ouviu antes.',
          ],
          [
            'o carcereiro',
            'A regra da segunda-feira pode ser antipática. Ele a aplica em nome do Estado.',
          ],
          ['a vizinha', 'Filmar não é usar a força. Sobre o pão, alguém devia conversar com ela.'],
        ],
      },
      {
        text: [
          table(
            ['Município', 'Moradores', 'Bicicletas furtadas'],
            ['Aroeiras', '50.000', '40'],
            ['Barra Funda', '10.000', '12'],
            ['Campo Novo', '200.000', '150'],
            ['Dourados do Sul', '100.000', '90'],
            ['Estrela', '20.000', '20'],
          ),
          source('Municípios e números inventados.'),
        ],
        q: 'O risco de ficar a pé é maior em',
        right: [
          'Barra Funda',
          'São doze furtos, o menor número da tabela, entre só dez mil pessoas: 120 por 100 mil.',
        ],
        wrong: [
          ['Aroeiras', 'Quarenta em cinquenta mil: 80 por 100 mil.'],
          [
            'Campo Novo',
            'Ganha em quantidade, com 150. Como tem muita gente, a taxa é a menor de todas: 75.',
          ],
          ['Dourados do Sul', 'A conta já vem pronta: 90 por 100 mil.'],
          ['Estrela', 'Passou perto, com 100 por 100 mil.'],
        ],
      },
      {
        text: [
          'O guarda Moacir é um cavalheiro. Pede três vezes, por favor, e só depois recolhe o violão. Faz isso com o filho do prefeito e com o filho do pescador. Anota a hora, entrega um recibo e guarda o instrumento com a capa fechada. Já recolheu nove. Na semana passada, uma moça que tocava baixinho, às quatro da tarde, quis saber onde estava escrito que era proibido. Moacir procurou no caderno, no boné e no céu.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'A ação do guarda falha no critério da',
        right: [
          'legalidade',
          'Nem o caderno, nem o boné, nem o céu traziam a proibição. Sem lei, o resto é boa educação.',
        ],
        wrong: [
          [
            'necessidade',
            'Ele tenta antes o meio mais brando, três vezes. O erro vem de mais longe: não havia o que impedir.',
          ],
          [
            'proporcionalidade',
            'Recolher com capa e recibo é leve. O tamanho da força não é o problema.',
          ],
          ['igualdade', 'O filho do prefeito também voltou para casa sem violão.'],
          ['prestação de contas', 'Hora, recibo, caderno: poucos registram tão bem.'],
        ],
      },
      {
        q: 'Segundo Max Weber, o que distingue o Estado moderno de outros grupos é que ele',
        right: [
          'reivindica só para si o uso legítimo da força',
          'Outros grupos usam a força. O Estado é quem diz, e consegue fazer valer, quando ela é permitida.',
        ],
        wrong: [
          [
            'cobra de todos os moradores uma contribuição',
            'Condomínios, clubes e até quadrilhas cobram. O que importa é quem pode obrigar, e com que direito.',
          ],
          [
            'garante a todos os habitantes os mesmos direitos',
            'É o que uma democracia promete. Weber queria uma definição que servisse também para as ditaduras.',
          ],
          [
            'reúne pessoas da mesma língua e da mesma história',
            'Isso lembra a ideia de nação. Há Estados com dezenas de línguas, o Brasil entre eles.',
          ],
          [
            'entrega as decisões a quem foi eleito pelo povo',
            'Um rei que nunca foi eleito também pode comandar um Estado.',
          ],
        ],
      },
      {
        text: [
          'Na entrega do prêmio de redação, o senhor da comissão apertou a mão de Otacília por muito tempo. “Que beleza, menina! E mora no Alto do Cruzeiro! Ninguém diria.” Ela sorriu, agradeceu e posou para a foto. À noite, a rua estava sem luz, como sempre. Otacília contou tudo à avó, imitou a voz do homem, e as duas riram. Depois ficou séria. “Sabe o pior, vó? Na hora, eu gostei.”',
          source('Conto escrito para este livro.'),
        ],
        q: 'O que Otacília percebe à noite é um caso de violência',
        right: [
          'simbólica',
          'O elogio só funcionou porque, por um instante, ela aceitou o que ele supunha sobre o seu bairro.',
        ],
        wrong: [
          [
            'estrutural',
            'A rua sem luz, ano após ano, é violência estrutural. O que a deixa séria é outra coisa: ter gostado.',
          ],
          ['física', 'O aperto de mão foi comprido, e só.'],
          ['policial', 'Não há polícia no conto. Há uma comissão, com flores.'],
          ['doméstica', 'A casa é o único lugar em que ela pôde rir daquilo.'],
        ],
      },
      {
        text: [
          'Dizem que falta polícia. Temos a viatura, e o cabo é meu compadre. Dizem que falta pai: conheço os pais, saem às cinco e voltam às oito. Eu tinha sessenta meninos, das quatro às seis, todo dia, chovesse ou não. Em 2019, o campo virou estacionamento. Ontem passei na esquina às quatro e meia. Estavam lá uns doze, encostados no muro, sem bola. Encostado com eles, havia um rapaz mais velho, de tênis caro, que sabia o nome de todos.',
          source('Carta de um treinador, escrita para este livro.'),
        ],
        q: 'Para o treinador, o crime ganhou espaço por causa',
        right: [
          'do tempo vazio dos jovens',
          'Das quatro às seis havia bola. O rapaz do tênis caro só ocupou o horário.',
        ],
        wrong: [
          [
            'da falta de policiais na rua',
            'É o que “dizem”, e ele responde: a viatura existe, e o cabo é compadre.',
          ],
          [
            'da pouca atenção dos pais',
            'Eles trabalham quinze horas fora de casa. O treinador os conhece e não os acusa.',
          ],
          [
            'da pobreza das famílias',
            'O tênis caro entre meninos sem bola sugere isso. A carta, porém, conta uma história de horários.',
          ],
          ['da demora da Justiça', 'Nem juiz nem processo passam por essa esquina.'],
        ],
      },
      {
        text: [
          'Sargento, obrigada por passar às oito e às onze. A sirene chega bem até aqui. Aproveito para informar que o de mochila amarela é meu filho Nestor, e que o menino que corre é o irmão dele, que sai sempre atrasado. O homem de capuz, à meia-noite, é o padeiro. Somos quarenta e uma pessoas. A senhora do 14 é surda: não adianta gritar “parada!”. O café fica pronto às cinco, e a porta é a azul.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Com o bilhete, a moradora quer que os policiais',
        right: [
          'conheçam quem vive na rua',
          'Mochila, corrida, capuz, surdez: tudo o que visto do carro parece suspeito tem nome e motivo. Depois vem o café.',
        ],
        wrong: [
          [
            'passem por ali mais vezes',
            'Ela agradece as duas rondas. O que falta é alguém descer do carro.',
          ],
          [
            'desliguem a sirene à noite',
            'Há uma pontinha de ironia na sirene. O resto do bilhete fala de gente.',
          ],
          [
            'protejam os seus dois filhos',
            'Os meninos abrem a lista, e ela segue, casa por casa, até o 14.',
          ],
          [
            'investiguem um dos vizinhos',
            'O homem de capuz é apresentado para que ninguém o investigue.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Em Lagoa Funda', '2021', '2024'],
            ['Furtos no ano', '120', '70'],
            ['Moradores com medo de sair à noite', '30%', '65%'],
          ),
          'Em 2022 foi criado o grupo de mensagens Alerta Lagoa, com quatro mil participantes. O furto de um canário, em maio, foi avisado sessenta e uma vezes. A dona do canário, que é minha tia, recebeu pêsames por seis canários.',
          source('Cidade inventada para este livro.'),
        ],
        q: 'A explicação mais provável para o aumento do medo é que',
        right: [
          'os casos passaram a ser repetidos sem parar',
          'Um canário virou seis. Com menos furtos e mais avisos, a cidade parece pior do que está.',
        ],
        wrong: [
          [
            'os ladrões começaram a agir com mais violência',
            'O caso contado é o de um passarinho. Do resto, a tabela só dá o número.',
          ],
          [
            'a polícia deixou de registrar parte dos furtos',
            'O que se descreve são as mensagens. Se falta registro, a tabela não diz, e valeria conferir.',
          ],
          [
            'a cidade cresceu e recebeu gente desconhecida',
            'Seria possível. O texto não fala em ninguém que tenha chegado.',
          ],
          [
            'os moradores ficaram mais velhos e cautelosos',
            'Três anos é pouco para envelhecer uma cidade. A tia, inclusive, vai bem.',
          ],
        ],
      },
      {
        q: 'Um grupo armado cobra uma taxa dos moradores, decide brigas de vizinhos e castiga quem desobedece. Na ideia de Weber, esse grupo',
        right: [
          'disputa com o Estado o domínio da força',
          'Cobrar, julgar e castigar num território é o que o Estado quer fazer sozinho. Ali, ele perdeu o monopólio.',
        ],
        wrong: [
          [
            'exerce uma segurança privada, como a de um banco',
            'A do banco tem registro, limite e quem a fiscalize. Ela não julga brigas de vizinhos.',
          ],
          [
            'aplica com rapidez o que a Justiça decidiria',
            'Sem defesa e sem recurso, ninguém sabe o que a Justiça decidiria.',
          ],
          [
            'funciona como uma associação de moradores',
            'De uma associação se pode sair, e o pior castigo é uma ata muito comprida.',
          ],
          [
            'cria um Estado novo, com os mesmos poderes',
            'Tem a força e a taxa. Falta o que Weber pôs no meio da frase: ser aceito como legítimo.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Na minha rua, o poste é um vaga-lume',
            'que a prefeitura esqueceu de acender.',
            'A moto dá a volta, o carteiro resume,',
            'o moço do gás grita de lá: “Vem você!”',
            '',
            'Mas alguém põe água para o cão de ninguém',
            'e guarda a cadeira de quem foi ao hospital.',
            'Às nove, a rua inteira pergunta: “Tudo bem?”,',
            'de janela em janela, de quintal em quintal.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'O poema termina por olhar para a rua com',
        right: [
          'ternura',
          'Depois do “mas” vêm a água do cão, a cadeira guardada, o “tudo bem?”. A rua que ninguém visita se visita sozinha.',
        ],
        wrong: [
          ['medo', 'O medo é da moto, do carteiro e do moço do gás. Quem fala mora lá.'],
          ['revolta', 'A primeira estrofe cobra a lâmpada, com ironia. A segunda muda de assunto.'],
          [
            'saudade',
            'Alguém está no hospital e faz falta. A rua, porém, está no presente, às nove.',
          ],
          ['cansaço', 'Há motivo para estar cansado. Mesmo assim, guardam-se cadeiras.'],
        ],
      },
    ],
  },
});
