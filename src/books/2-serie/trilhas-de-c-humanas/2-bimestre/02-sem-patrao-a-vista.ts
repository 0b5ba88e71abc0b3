/*
 * Builds one textbook topic on informal and app-based work as a single value, made when the module
 * loads and handed out as the default export. Nearly all of it is literal Portuguese text nested
 * in helper calls, so the inner calls run first and their results sit in the arrays beside plain
 * strings. The story of Natanael in the reading is picked up again by the gauge, several guided
 * questions and the quiz, so a change to his case has to be carried through all of them. No state
 * is kept here and no function is declared; order matters only inside the arrays.
 */
import {
  barChart,
  callout,
  gauge,
  heading,
  sortZones,
  source,
  table,
  topic,
  verse,
} from '#book/write.ts';
import { guided, vote } from './pieces.ts';

/**
 * Edit figures in groups. The gauge rates must balance: 8 − 2.5 − 1.5 = 4, so 12 deliveries give
 * 96 − 30 − 18 = 48 reais, and full 240 is 30 × 8, the top of the range. Genivaldo's answer is
 * (180 − 60) ÷ 10 = 12, and each wrong value comes from a specific slip. Vila Aroeira gives 200 +
 * 150 + 50 = 400 in 1,000, or 40%. Djanira's offers are close, 24,000 against 11 × 2,200 = 24,200,
 * so small edits flip the result. The key has ten letters for ten questions, each with one right
 * and four wrong answers.
 */
export default topic({
  id: 't2',
  title: 'Informalidade e trabalho por aplicativo',
  skills: ['CHSOA2C4', 'CHSOA3C1'],

  reading: [
    'Natanael entrega comida em Contagem, Minas Gerais. Numa noite de chuva, recusou três corridas. De manhã, o celular não tocou. Às dez, ele abriu a conversa do aplicativo e escreveu: “Fui bloqueado? Quem decidiu?”',
    '“Olá, Natanael! Sou a Íris, sua assistente virtual. Entendemos a sua frustração. 💙”',
    '“Quero falar com uma pessoa.”',
    '“Entendemos a sua frustração. 💙”',
    'Ele já tinha discutido com três patrões na vida. Nenhum era tão educado, e com todos dava para saber onde ficava a porta.',

    heading('Fora do papel'),
    'No Brasil, quase quatro em cada dez pessoas que trabalham estão na **informalidade**. São empregados sem carteira assinada, quem vende por conta própria sem registro, quem ajuda no negócio da família sem salário. Trabalham tanto quanto os outros, ou mais. O que lhes falta aparece no dia em que quebram o pé: sem contribuir para a **Previdência**, não há auxílio nem aposentadoria.',
    barChart('t2', {
      title: 'De cada cem pessoas que trabalham, quantas são informais?',
      unit: '%',
      bars: [
        {
          label: 'Pará',
          value: 58,
          text: '📊 **58% no Pará.** Foi a maior taxa do país em 2024. Onde há poucas fábricas e muita distância, vive-se mais do que se colhe, se pesca e se vende por conta própria.',
        },
        {
          label: 'Brasil',
          value: 39,
          text: '📊 **39% no Brasil.** São quase 40 milhões de pessoas. Se morassem todas num só estado, ele seria o segundo mais populoso do país.',
        },
        {
          label: 'São Paulo',
          value: 31,
          text: '📊 **31% em São Paulo.** A taxa é menor, e o número de pessoas é enorme. Porcentagem baixa de muita gente continua sendo muita gente.',
        },
        {
          label: 'Santa Catarina',
          value: 26,
          text: '📊 **26% em Santa Catarina.** Foi a menor do país. Mesmo ali, uma em cada quatro pessoas trabalha sem essa proteção.',
        },
      ],
      source: 'IBGE, PNAD Contínua, média de 2024. Valores arredondados.',
    }),

    heading('Como se reconhece um emprego'),
    'Para a lei brasileira, não importa o nome que está no contrato. Importa o que acontece. Se houver cinco sinais, há **vínculo de emprego**, com férias, décimo terceiro e o resto.',
    table(
      ['Sinal', 'O que se pergunta'],
      ['**Pessoa física**', 'Quem trabalha é gente, e não uma firma?'],
      ['**Pessoalidade**', 'Tem de ser aquela pessoa, ou pode ir outra no lugar?'],
      ['**Habitualidade**', 'Repete-se, ou foi só uma vez?'],
      ['**Pagamento**', 'Recebe por isso?'],
      ['**Subordinação**', 'Alguém dá ordens, controla e pune?'],
    ),
    'Há quem tente apagar o primeiro sinal. A empresa pede que a pessoa abra uma firma no próprio nome e mande nota fiscal todo mês. Contratar firmas é legal, e muita gente prefere trabalhar assim. Quando a firma só serve para esconder um empregado, fala-se em **pejotização**, de PJ, pessoa jurídica.',

    heading('O chefe que é uma conta'),
    'Com Natanael, a briga é sobre o último sinal. Ele liga o aplicativo quando quer e pode recusar corridas. Por outro lado, um programa escolhe quem recebe o pedido, fixa o preço, dá nota e bloqueia. É a **gestão por algoritmo**. As empresas dizem que só aproximam quem vende de quem entrega. Muitos entregadores dizem que nunca foram tão vigiados.',
    'Os países responderam de modos diferentes. Em 2021, uma lei da Espanha passou a presumir que entregadores são empregados. No mesmo ano, o tribunal mais alto do Reino Unido pôs motoristas numa categoria do meio, com parte dos direitos. No Brasil, em 2024, o governo propôs regras para motoristas, e a questão do vínculo chegou ao Supremo Tribunal Federal.',
    callout(
      'Isto pode ter mudado',
      'Quando este texto foi escrito, com o que se sabia no fim de 2025, nem o Congresso nem o Supremo tinham dado a palavra final. Pergunte a um professor em que pé está a discussão.',
    ),
  ],

  activities: [
    gauge('t2', {
      title: 'O que a tela mostra e o que chega em casa',
      instruction:
        'Arraste e escolha quantas entregas Natanael faz num dia. Os valores são inventados. As despesas existem.',
      ends: ['Nenhuma', 'Trinta'],
      range: [0, 30],
      unit: 'entregas',
      start: 12,
      outputs: [
        { label: 'A tela mostra', times: 8, unit: 'reais', full: 240 },
        { label: 'Gasolina e óleo', times: 2.5, unit: 'reais', full: 240 },
        { label: 'Desgaste da moto e do celular', times: 1.5, unit: 'reais', full: 240 },
        { label: 'Chega em casa', times: 4, unit: 'reais', full: 240 },
      ],
    }),
    sortZones('t2', {
      title: 'O que acontece de verdade?',
      instruction: 'Esqueça o nome do contrato e procure os cinco sinais.',
      zones: [
        {
          emoji: '📘',
          label: 'Emprego registrado',
          items: [
            'Lindalva bate ponto na padaria e tem carteira assinada',
            'O vigia da escola tira férias em julho, por contrato',
          ],
        },
        {
          emoji: '🎭',
          label: 'Emprego disfarçado',
          items: [
            'A recepcionista emite nota fiscal e pede licença para almoçar',
            'O “sócio” da clínica leva advertência por chegar atrasado',
          ],
        },
        {
          emoji: '🧰',
          label: 'Por conta própria',
          items: [
            'Belarmino conserta fogões, faz o preço e escolhe os clientes',
            'A fotógrafa mandou a prima no lugar dela, e o noivo nem notou',
          ],
        },
      ],
    }),
    vote('t2v', 'Como a lei deveria tratar quem trabalha por aplicativo?', [
      [
        'Como empregado, com todos os direitos.',
        '📘 **Empregado.** Férias, décimo terceiro e proteção em caso de acidente viriam de uma vez. Em troca, as empresas poderiam aceitar menos gente e marcar horários, e há entregadores que não querem isso.',
      ],
      [
        'Numa categoria nova, com parte dos direitos.',
        '🧩 **Categoria própria.** A regra seria feita sob medida, com Previdência e ganho mínimo por hora. O receio é que outras empresas também queiram trocar empregados por essa versão mais barata.',
      ],
      [
        'Como autônomo, dono do próprio horário.',
        '🧰 **Autônomo.** Quem busca o filho às quatro e volta às seis valoriza essa liberdade. Ela pesa menos quando o ganho é tão baixo que a única escolha possível é ficar ligado o dia todo.',
      ],
      [
        'Depende de quanto cada plataforma manda.',
        '📱 **Caso a caso.** Parece justo: quem fixa preço e pune responde por isso, e quem só faz um anúncio, não. Na prática, alguém teria de examinar cada programa, e os programas mudam toda semana.',
      ],
    ]),
  ],

  questions: [
    guided(
      'Lembre-se de cinco pessoas que você viu trabalhando hoje. Quais parecem estar na informalidade? Que pista você usou em cada caso?',
      {
        title: 'Que pistas mostram um trabalho informal?',
        hint: 'Não pergunte nada a ninguém: use os olhos e a memória. Uniforme, crachá, placa com CNPJ e horário fixo apontam para um lado. Preço escrito à mão, criança ajudando e banca que muda de esquina apontam para o outro. Nenhuma pista é prova, e você pode anotar a sua dúvida.',
        example: [
          'Três pessoas numa rodoviária',
          'Motorista de uniforme: provavelmente formal. Pista: escala pendurada no vidro.',
          'Vendedora de água: provavelmente informal. Pista: correu quando viu o fiscal.',
          'Homem que varre: não sei. A vassoura tem o nome de uma empresa, e a camisa tem o de outra.',
        ],
        closing:
          'O caso do varredor é o mais interessante dos três. Se você tiver um assim, explique o que precisaria descobrir para resolvê-lo.',
      },
    ),
    guided(
      'Uma moça limpa a mesma casa todas as terças e sextas. Aplique os cinco sinais ao caso dela. Qual deles dá mais discussão?',
      {
        title: 'Como usar os cinco sinais num caso?',
        hint: 'Faça uma lista com os cinco e responda “sim”, “não” ou “depende”. Cada “depende” pede uma pergunta: o que você precisaria saber? No fim, não some pontos. Basta um sinal faltar de verdade para o vínculo cair, e por isso os advogados brigam tanto pelo mais fraco.',
        example: [
          'O violonista que toca num bar às sextas',
          'Pessoa física: sim. Habitualidade: sim, há dois anos. Pagamento: sim.',
          'Pessoalidade: depende. Ele já mandou um primo, e ninguém reclamou?',
          'Subordinação: depende. Quem escolhe as músicas?',
        ],
        closing:
          'No bar, duas perguntas resolvem o caso. Na casa, pense em quem traz os produtos, quem decide por onde começar e o que acontece se ela faltar. Depois troque “terças e sextas” por “todos os dias” e veja que sinal mudou.',
      },
    ),
    guided(
      'Escreva a mensagem que Natanael deveria ter recebido no lugar da resposta da Íris. Ela pode manter o bloqueio, mas precisa ser justa.',
      {
        title: 'O que faz uma punição ser justa?',
        hint: 'Pense no que você gostaria de saber se estivesse do outro lado. Que regra foi quebrada? Em que dia? Quem conferiu? Por quanto tempo vale? E, se houver engano, com quem se fala e até quando? Uma mensagem curta consegue dizer tudo isso sem pedir desculpas a cada linha.',
        example: [
          'Aviso de uma biblioteca',
          '“Wanderleia, o livro *Torto arado* venceu no dia 3, e seus empréstimos estão suspensos até o dia 17.',
          'Se você o devolveu na caixa da porta, pode ser falha nossa: na semana passada ela emperrou. Fale com Palmira, no balcão, de manhã.”',
        ],
        closing:
          'O aviso tem regra, data, prazo, pessoa e até uma desculpa possível. Depois de escrever o seu, releia como se fosse Natanael, com a prestação da moto na mão.',
      },
    ),
    guided(
      'Uma loja oferece a Djanira duas propostas: R$ 1.800 com carteira ou R$ 2.200 como PJ, sem férias nem décimo terceiro. Qual paga mais em um ano?',
      {
        title: 'Como comparar dois pagamentos diferentes?',
        hint: 'O erro comum é comparar só o mês. Com carteira, o ano tem doze salários, o décimo terceiro e um terço a mais nas férias; além disso, a empresa deposita 8% no fundo de garantia. Como PJ, recebe-se pelo mês trabalhado: se Djanira descansar um mês, serão onze.',
        example: [
          'Outra loja: R$ 2.000 com carteira ou R$ 2.500 como PJ',
          'Com carteira: 24.000 + 2.000 + 667 = R$ 26.667. Com o fundo, cerca de R$ 28.800.',
          'Como PJ, com um mês de descanso: 11 × 2.500 = R$ 27.500.',
        ],
        closing:
          'Os descontos de cada lado também contam, e ficaram fora para simplificar. Feita a sua conta, responda a uma pergunta que não tem número: quanto vale, para Djanira, saber que o salário vem se ela adoecer?',
      },
    ),
    guided(
      '“Quem liga e desliga quando quer é livre.” Dê um argumento a favor e um contra. Depois decida, como se fosse juíza do caso de Natanael.',
      {
        title: 'Como pesar dois lados antes de decidir?',
        hint: 'Escreva primeiro o argumento de que você menos gosta, e com capricho: quem defende essa ideia deveria poder ler e dizer “é isso mesmo”. Só então escreva o outro. A decisão precisa responder aos dois, e pode trazer uma condição, do tipo “é livre, desde que…”.',
        example: [
          'Outra frase: “Quem paga pode furar a fila.”',
          'A favor: o dinheiro extra pode baratear o ingresso dos outros.',
          'Contra: o tempo de quem não pode pagar passa a valer menos.',
          'Decisão: no parque de diversões, sim, se houver limite; no posto de saúde, não.',
        ],
        closing:
          'A decisão ficou diferente em cada lugar, e isso não é fraqueza. Veja se a sua também muda quando, no lugar de Natanael, está alguém que faz duas entregas por semana.',
      },
    ),
    guided(
      'Como se arranjava um bico antes do celular? Converse com alguém mais velho e compare: o que ficou mais fácil, e o que se perdeu?',
      {
        title: 'Como comparar o bico de ontem e o de hoje?',
        hint: 'Peça à pessoa um caso, e não uma opinião: o primeiro serviço que ela arranjou, quem a indicou, como combinaram o preço. Diga para que é a conversa e não escreva nomes. Depois monte duas colunas com as mesmas perguntas, porque só se compara o que responde à mesma coisa.',
        example: [
          'Fretes em 1985 e hoje, num cais',
          'Quem indicava? O dono do bar / o aplicativo.',
          'Quem fazia o preço? Os dois, em pé / um programa.',
          'E se desse errado? Todo mundo ficava sabendo / uma nota baixa, sem explicação.',
        ],
        closing:
          'A coluna antiga tem defeitos escondidos: quem não se dava com o dono do bar não carregava nada. Procure o defeito da sua coluna preferida e escreva-o embaixo dela.',
      },
    ),
    guided(
      'Sua turma vai criar um aplicativo de entregas para a cidade. Escreva cinco regras sobre preço, nota, bloqueio, descanso e voto.',
      {
        title: 'Como escrever uma regra que funciona?',
        hint: 'Regra boa diz quem faz o quê e o que acontece se não fizer. “Respeitar a todos” é bonito e não resolve nenhuma briga. Depois de cada regra, imagine alguém esperto tentando driblá-la, e conserte o furo. Imagine também alguém distraído, que a quebra sem querer.',
        example: [
          'Empréstimo de bicicletas numa escola',
          '“Cada um usa por duas horas.” Furo: e se o pneu furar longe? Conserto: avisa-se na secretaria, e o relógio para.',
          '“Quem atrasa lava a bicicleta.” Furo: nenhum até agora. Temos as bicicletas mais limpas do bairro, e cada vez mais gente atrasada.',
        ],
        closing:
          'Mostre as suas cinco regras a um colega e peça que ele tente trapacear. Se ele conseguir, agradeça e reescreva.',
      },
    ),
  ],

  curiosities: [
    'O correio a cavalo mais famoso dos Estados Unidos durou só dezoito meses. Em 1861, o telégrafo o dispensou sem aviso prévio. 🐎',
    'Em Mumbai, na Índia, há mais de um século, entregadores levam milhares de marmitas por dia ao dono certo. O aplicativo deles são letras e cores pintadas na tampa. 🍱',
    '“Freelance” aparece num romance de Walter Scott como o soldado de lança livre: lutava por quem pagasse. Nota fiscal, ele não emitia.',
    'Em 1º de julho de 2020, entregadores de várias capitais desligaram os aplicativos ao mesmo tempo. A greve ficou conhecida como Breque dos Apps. 🛵',
    'O registro de MEI, para quem trabalha por conta própria, começou a valer em 2009. Há nele costureira, chaveiro, amolador de facas e até adestrador de animais. 🐕',
  ],

  quiz: {
    id: 'qt2',
    key: 'BDAECBDAEC',
    questions: [
      {
        text: [
          'Parabéns, Otacília, a vaga de atendente é sua! Seu horário será das 8h às 18h, com uma hora de almoço, no balcão da frente. O uniforme é por nossa conta. Baixe o nosso aplicativo, que avisa a gerente quando alguém se atrasa. Traga na segunda o cartão do CNPJ; se ainda não tiver, a moça da recepção abre um para você em dez minutos, todo mundo aqui fez assim. A nota vence no dia 30. Férias a gente vê depois.',
          source('E-mail escrito para este livro.'),
        ],
        q: 'O que a empresa propõe a Otacília é um caso de',
        right: [
          'pejotização',
          'Horário, uniforme e gerente são de emprego. O CNPJ aberto na recepção serve para que ele não pareça um.',
        ],
        wrong: [
          [
            'trabalho autônomo',
            'No papel, sim, ela teria a própria firma. Mas autônomo não pede licença para chegar às 8h10.',
          ],
          [
            'trabalho eventual',
            'Eventual é o que acontece uma vez ou outra. Aqui já se marcou até a hora do almoço.',
          ],
          [
            'trabalho por aplicativo',
            'O aplicativo existe, e só vigia o relógio. Não é ele que distribui os clientes.',
          ],
          [
            'emprego registrado',
            'O começo do e-mail parece isso. Falta a carteira, e o fim explica por quê.',
          ],
        ],
      },
      {
        text: [
          'Senhor editor, pago em dia as multas de trânsito. Elas chegam com a rua, a hora e uma foto em que saio mal. Ontem, depois de quarenta minutos à espera de uma sopa e mais vinte debaixo d’água, por R$ 6,50, entreguei o pedido morno a um senhor que me deu uma estrela. Está no direito dele. Hoje a tela amanheceu com um rostinho triste e as palavras “acesso suspenso”. Procurei a rua, a hora, a foto. Só achei o rostinho.',
          source('Carta a um jornal, escrita para este livro.'),
        ],
        q: 'O entregador escreve ao jornal para se queixar',
        right: [
          'da falta de explicação para a suspensão',
          'A comparação com a multa diz tudo: punição que se preze traz o motivo.',
        ],
        wrong: [
          [
            'do valor que recebe por entrega',
            'Os R$ 6,50 estão lá, e doem. Ele passa por eles a caminho de outra coisa.',
          ],
          [
            'do risco de trabalhar debaixo de chuva',
            'A água faz parte da noite ruim. Não é dela que ele pede contas.',
          ],
          [
            'da demora dos restaurantes na cozinha',
            'Quarenta minutos por uma sopa irritam qualquer um. Mesmo assim, a carta vai adiante.',
          ],
          [
            'da avaliação que recebeu de um cliente',
            'Ele mesmo diz que o senhor estava no direito dele.',
          ],
        ],
      },
      {
        text: [
          table(
            ['A quinta-feira de Genivaldo', 'Quanto'],
            ['Tempo com o aplicativo ligado', '10 horas'],
            ['Tempo em corridas', '6 horas'],
            ['Valor que a tela mostrou', 'R$ 180'],
            ['Gasolina e desgaste da moto', 'R$ 60'],
          ),
          source('Exemplo inventado para este livro.'),
        ],
        q: 'Contando todo o tempo em que ficou à disposição, Genivaldo ganhou por hora',
        right: [
          'R$ 12',
          'Dos R$ 180 se tiram os R$ 60 de despesas. Os R$ 120 se dividem por dez horas, e não só pelas horas em movimento.',
        ],
        wrong: [
          ['R$ 6', 'É o que ele gastou por hora: R$ 60 em dez horas. O ganho ficou de fora.'],
          [
            'R$ 18',
            'São os R$ 180 da tela em dez horas. A moto também almoça, e isso não foi descontado.',
          ],
          [
            'R$ 20',
            'As despesas saíram, mas a conta usou seis horas. Nas outras quatro ele esperava, de capacete.',
          ],
          [
            'R$ 30',
            'Esse é o número da propaganda: R$ 180 em seis horas, sem espera nem gasolina.',
          ],
        ],
      },
      {
        text: [
          'Marluce afina o piano do clube há onze anos, na primeira semana de cada mês, e recebe no ato. Uma vez mandaram outro afinador. “O piano estranhou”, disse a pianista, e nunca mais se tocou no assunto. Ela aparece às duas da tarde ou às cinco da manhã, com as próprias ferramentas. Quando o diretor sugeriu que começasse pelas notas graves, Marluce lhe estendeu a chave de afinar e perguntou se ele preferia fazer.',
          source('Caso inventado para este livro.'),
        ],
        q: 'Para haver ali um vínculo de emprego, está faltando',
        right: [
          'a subordinação',
          'Ela escolhe a hora, o método e as ferramentas. A única ordem que tentaram lhe dar voltou com uma chave.',
        ],
        wrong: [
          [
            'a pessoa física',
            'Marluce é gente, e de temperamento. Nenhuma firma entrou na história.',
          ],
          [
            'a pessoalidade',
            'O piano estranhou o substituto. Tem de ser ela, e esse sinal é dos mais fortes do caso.',
          ],
          [
            'a habitualidade',
            'Uma vez por mês parece pouco. Mas já são onze anos, sempre na mesma semana.',
          ],
          ['o pagamento', 'Ela recebe no ato. Disso ninguém duvida, nem o diretor.'],
        ],
      },
      {
        text: [
          '**19h02** 🏅 Quirino, você é Parceiro Prata! Obrigado por pilotar com a gente.',
          '**20h40** 🌧️ Chuva na região: tem muito cliente com fome.',
          '**21h55** 🔥 Faltam só 4 entregas para o Ouro! A de agora é curtinha, R$ 5,20.',
          '**22h48** 🥲 Já vai? Seu amigo Gildásio está a 2 entregas de ultrapassar você.',
          source('Avisos de um aplicativo inventado.'),
        ],
        q: 'Os avisos foram escritos para levar o entregador a',
        right: [
          'ficar ligado por mais tempo',
          'Medalha, chuva, contagem e rival: tudo aparece quando ele poderia parar. Às 22h48, a frase até pergunta.',
        ],
        wrong: [
          [
            'aceitar corridas mais baratas',
            'A de R$ 5,20 está ali, embrulhada num prêmio. Ela é um degrau: o que se quer são as quatro.',
          ],
          [
            'dirigir com mais segurança',
            'O aviso de chuva poderia pedir cuidado. Ele fala de clientes com fome.',
          ],
          [
            'convidar amigos para o serviço',
            'Gildásio já trabalha lá. Ele entra na mensagem como concorrente.',
          ],
          [
            'avaliar melhor os clientes',
            'Os clientes só aparecem famintos. Ninguém pede a Quirino uma opinião sobre eles.',
          ],
        ],
      },
      {
        text: [
          'Excelência, meu chefe antigo gritava. O de agora é um telefone, e manda mais do que ele. Ao mesmo tempo, desligo às quatro para buscar a menina, e isso nenhum chefe me deu. Os senhores discutem há meses se sou uma coisa ou outra. Meu avô criava mulas. Nunca vi ninguém, no curral, perder a tarde resolvendo se aquilo era cavalo ou jumento. Ele dava capim de mula, carga de mula, e à noite fechava a porteira do mesmo jeito.',
          source('Carta a um deputado, escrita para este livro.'),
        ],
        q: 'A autora da carta quer que a lei trate os entregadores como',
        right: [
          'um grupo à parte, com regras próprias',
          'A mula não é cavalo nem jumento, e nem por isso fica sem capim. A porteira fechada é a proteção.',
        ],
        wrong: [
          [
            'empregados comuns, com carteira',
            'O telefone que manda mais que o chefe aponta para aí. Logo depois, a menina aponta para o outro lado.',
          ],
          [
            'autônomos, como os comerciantes',
            'Ela gosta de desligar às quatro. Mas também quer carga medida e porteira fechada.',
          ],
          [
            'sócios, com parte dos lucros',
            'Ninguém na carta pede uma fatia da empresa. O avô era dono das mulas, e elas não reclamavam disso.',
          ],
          [
            'temporários, com prazo marcado',
            'O que tem hora é a saída da escola. O serviço continua no dia seguinte.',
          ],
        ],
      },
      {
        text: [
          '— Há quantos anos o senhor vende sorvete, seu Firmiano?',
          '— Vinte e dois. Esta é a minha primeira folga. (*Bate com a bengala no gesso.*)',
          '— E contribui desde quando?',
          '— Minha filha, já contribuí com picolé para metade desta fila.',
          '— É que aqui no sistema…',
          '— Dezembro está chegando. Dezembro é que é o mês.',
          '(*A moça vira a tela para ele. A tela está em branco.*)',
          source('Cena escrita para este livro.'),
        ],
        q: 'A situação do sorveteiro mostra a falta que faz',
        right: [
          'a proteção da Previdência',
          'Com o pé quebrado e a tela em branco, não há auxílio. As contribuições dele foram todas de picolé.',
        ],
        wrong: [
          [
            'o descanso das férias',
            'Vinte e dois anos sem folga dão o que pensar. Só que não é por isso que ele está naquela fila.',
          ],
          [
            'o décimo terceiro salário',
            'Dezembro aparece como o mês do sorvete, e não como o do salário dobrado.',
          ],
          [
            'o pagamento da hora extra',
            'Ele deve ter trabalhado muitas. O balcão em que se sentou cuida de outra coisa.',
          ],
          ['o aviso prévio na demissão', 'Ninguém o demitiu. Foi o pé que parou de comparecer.'],
        ],
      },
      {
        text: [
          table(
            ['Quem trabalha em Vila Aroeira', 'Pessoas'],
            ['Empregados com carteira e servidores', '500'],
            ['Empregados sem carteira', '200'],
            ['Por conta própria, com CNPJ', '100'],
            ['Por conta própria, sem CNPJ', '150'],
            ['Ajudam a família, sem salário', '50'],
          ),
          source('Vila inventada para este livro.'),
        ],
        q: 'A taxa de informalidade dessa vila é de',
        right: [
          '40%',
          'Somam-se os sem carteira, os sem CNPJ e os que ajudam de graça: 400 em mil.',
        ],
        wrong: [
          ['20%', 'Essa conta parou nos empregados sem carteira. Há informais que não têm patrão.'],
          [
            '35%',
            'Ficaram esquecidas as cinquenta pessoas que ajudam a família. Elas costumam ser esquecidas.',
          ],
          [
            '45%',
            'Entraram os cem que têm CNPJ, e saíram os cinquenta sem salário. Trocou-se um grupo pelo outro.',
          ],
          [
            '50%',
            'São todos os que não têm carteira. Mas quem trabalha por conta própria com CNPJ está registrado.',
          ],
        ],
      },
      {
        q: 'Chama-se gestão por algoritmo a situação em que',
        right: [
          'um programa reparte as tarefas, os preços e os castigos',
          'É o caso de Natanael: quem escolhe, paga e bloqueia é uma conta que ninguém lhe mostra.',
        ],
        wrong: [
          [
            'uma fábrica substitui os seus operários por máquinas',
            'Isso é automação. Na gestão por algoritmo, as pessoas continuam lá, e correndo.',
          ],
          [
            'uma equipe toma decisões por votação na internet',
            'Seria um modo de decidir em conjunto. O algoritmo dispensa a votação.',
          ],
          [
            'um chefe acompanha os funcionários por mensagens',
            'A tela é a mesma, mas há alguém do outro lado. Com esse ainda dá para discutir.',
          ],
          [
            'um vendedor abre a sua própria loja em um site',
            'Ele faz o preço e escolhe o horário. O programa, aí, é só a vitrine.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Escolho uma sombra na calçada',
            'e fico quieto, para não espantar.',
            'Dizem que de noite passam os grandes.',
            'Já apostei nisso, já rezei por isso.',
            '',
            'De repente, um puxão na mão.',
            'Olho: é dos pequenos. Solto.',
            'O sol muda de lado.',
            'Em casa vão perguntar quantos vieram.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'O poema apresenta a espera por entregas como se fosse',
        right: [
          'uma pescaria',
          'O silêncio, o puxão, o pequeno que se solta, a pergunta em casa: o celular faz as vezes da linha.',
        ],
        wrong: [
          [
            'uma aposta',
            'A palavra está lá, num verso só. O resto da cena acontece na beira de alguma água.',
          ],
          ['uma oração', 'Ele diz que já rezou. Nem por isso ficou de joelhos.'],
          [
            'um namoro',
            'Há espera e há surpresa. Devolver a namorada por ser pequena seria outra história.',
          ],
          [
            'uma caçada',
            'Também se fica quieto para caçar. Mas, na caçada, o puxão na mão não existe.',
          ],
        ],
      },
    ],
  },
});
