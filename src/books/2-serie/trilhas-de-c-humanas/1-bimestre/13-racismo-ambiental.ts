/*
 * Builds one lesson on environmental racism as a single object literal and exports what topic
 * returns for it. Plain strings and helper results sit side by side in the reading array, so array
 * order is the order of the argument. The helpers nested in the literal run while the module
 * loads, before topic receives the finished object. Later sections lean on the reading: the
 * sorting activity uses the first three rows of its table, and the quiz cites a 1987 study that
 * the reading dates only as five years after 1982. A change to the reading therefore has to be
 * carried through to the activities and the quiz.
 */
import {
  callout,
  figure,
  heading,
  list,
  reveal,
  sortZones,
  source,
  table,
  topic,
} from '#book/write.ts';

/**
 * The id 'c13' is repeated by hand in reveal and sortZones, so the three must change together.
 * Each quiz question has one right pair and four wrong pairs, answer first and explanation second,
 * and the explanations quote figures from the question. In the incinerator question, distance
 * rises through 300 m, 900 m, 2 km and 6 km while income rises through 700, 950, 1600 and 4800;
 * residents go 4, 9, 2, 6 thousand and schools 2, 5, 1, 3. Editing one figure can make a second
 * answer fit or falsify an explanation. Warren's 2003 cleanup likewise counts twenty-one years
 * from 1982.
 */
export default topic({
  id: 'c13',
  title: 'Racismo ambiental e justiça ambiental',
  skills: ['EM13CHS301', 'EM13CHS601'],

  reading: [
    'Setembro de 1982, Carolina do Norte, Estados Unidos. Uma fila de caminhões traz terra encharcada de óleo tóxico. O governo do estado decidiu enterrá-la no condado de Warren, pobre e de maioria negra. Homens, mulheres e pastores se deitam no asfalto, diante das rodas. Em poucas semanas, a polícia prende mais de quinhentas pessoas.',
    'Elas perderam: o aterro foi aberto. Mas deixaram uma pergunta no ar. Por que justamente ali? Cinco anos depois, um estudo cobriu o país inteiro e mostrou que a cor dos moradores ajudava a prever onde estaria o lixo tóxico, mais até do que a renda. Já havia um nome para isso: **racismo ambiental**.',

    heading('Siga o vento'),
    figure('13-vento-e-rio.svg', {
      alt: 'Corte de uma cidade. À esquerda, no alto de um morro arborizado, duas casas grandes. À direita, na baixada, uma fábrica, três casas pequenas e um monte de lixo. O vento e o rio correm da esquerda para a direita: a fumaça cobre as casas pequenas, e a água, limpa até a fábrica, segue marrom.',
      caption: 'O ar e a água são de todos. A fumaça e a lama, de quem?',
    }),
    'Como se chega a essa cidade? Quase nunca por um plano maldoso. O aterro precisa de um terreno, e procura-se o mais barato. No morro há advogados; na baixada, gente que trabalha no dia da reunião. O aterro vai para a baixada, o terreno perde valor e, por ser barato, atrai a fábrica seguinte. Depois de algumas voltas, nasce uma **zona de sacrifício**: o lugar que adoece para que o resto funcione.',
    'Quem mora na baixada? Volte às desigualdades que vêm da escravidão e da tomada das terras indígenas, e a resposta aparece. Para haver racismo ambiental, não é preciso que alguém odeie alguém. Basta que o dano caia, de novo, sobre os mesmos povos.',
    'Em 2015, uma barragem de rejeitos de mineração se rompeu em Mariana, Minas Gerais. Morreram dezenove pessoas. A lama desceu o rio Doce até o mar e atingiu o povo Krenak, que chama o rio de Watu e o trata como parente. Não era só a água de beber. Era onde se ensinava a nadar, a pescar e a rezar.',

    heading('O que seria justo?'),
    'A **justiça ambiental** não pede que a fumaça seja repartida por igual. Pede que se produza menos fumaça, e que ninguém seja escolhido para respirá-la.',
    table(
      ['Dimensão', 'A pergunta'],
      ['**Distribuição**', 'Quem fica com o dano, e quem fica com o lucro?'],
      ['**Participação**', 'Quem foi ouvido antes da decisão?'],
      ['**Reconhecimento**', 'O modo de vida de cada povo contou como algo de valor?'],
      ['**Reparação**', 'Quem causou o dano vai consertá-lo e pagar por ele?'],
      ['**Precaução**', 'Se há um risco sério e pouca certeza, dá para esperar?'],
    ),
    'A Constituição, no artigo 225, garante a todos um ambiente equilibrado. Ela exige um **estudo de impacto ambiental** antes de obras que possam causar grande estrago, e manda publicá-lo. Nas grandes obras costuma haver também uma **audiência pública**, em que qualquer morador pode perguntar.',
    callout(
      'No Acre',
      'Em agosto e setembro, a fumaça das queimadas entra em todas as casas, inclusive nas de quem não queimou nada. Mas uns fecham a janela e ligam o ar, e outros passam o dia no roçado, na garupa ou na obra. O céu é o mesmo, e o pulmão não.',
    ),
  ],

  activities: [
    reveal('c13', {
      title: 'Onde pôr o aterro?',
      instruction:
        'Uma cidade inventada tem quatro terrenos: Morro das Flores, Baixada, Estrada Velha e Campo Novo. Vire as cartas e veja quem “ganha” com cada critério.',
      form: 'flip',
      hints: ['Toque para escolher este critério', 'Toque para voltar'],
      items: [
        {
          label: '💰',
          title: 'O terreno mais barato',
          text: ['**Baixada.** É barata desde que abriram ali o matadouro.'],
        },
        {
          label: '🤫',
          title: 'O lugar com menos reclamações',
          text: ['**Baixada.** A reunião foi numa terça, às dez da manhã.'],
        },
        {
          label: '🚚',
          title: 'O que já tem caminhão passando',
          text: ['**Baixada.** São os caminhões do matadouro.'],
        },
        {
          label: '🧪',
          title: 'O solo que menos deixa vazar',
          text: ['**Morro das Flores.** O engenheiro leu, tossiu e pediu para repetir o teste.'],
        },
      ],
    }),
    sortZones('c13', {
      title: 'Que justiça faltou?',
      instruction: 'Cada queixa aponta para uma das três primeiras perguntas da tabela.',
      zones: [
        {
          key: 'distribuicao',
          emoji: '⚖️',
          label: 'Distribuição',
          items: [
            '“A energia vai para a capital, e o barulho da usina fica”',
            '“O bairro rico produz mais lixo e não tem nenhum lixão”',
          ],
        },
        {
          key: 'participacao',
          emoji: '🗣️',
          label: 'Participação',
          items: [
            '“Soubemos da obra quando o trator chegou”',
            '“A audiência foi marcada para a véspera de Natal”',
          ],
        },
        {
          key: 'reconhecimento',
          emoji: '🪶',
          label: 'Reconhecimento',
          items: [
            '“No mapa deles, nosso lugar sagrado se chama área livre”',
            '“O relatório diz que pescar em família não é trabalho”',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Copie o desenho da cidade, mas inverta o vento e o rio. O que muda na vida de cada casa? E o que os moradores do morro fariam na semana seguinte?',
      hint: 'Comece por uma coisa só, como a roupa no varal. Siga-a durante um dia, com o vento novo. Depois pense em quem tem tempo, telefone e amigos para resolver o problema depressa.',
    },
    {
      ask: 'Pode haver racismo sem que ninguém naquela sala queira ser racista?',
      hint: 'Experimente com outro caso: um prédio só com escadas. O arquiteto não tinha nada contra quem usa cadeira de rodas; apenas não pensou nessa pessoa. O que pesa mais para ela, a intenção ou a escada?',
    },
    {
      ask: 'Uma empresa quer abrir uma fábrica de cimento ao lado de um quilombo inventado, Pedra do Sino. Escreva três perguntas para a audiência pública que não possam ser respondidas com “fiquem tranquilos”.',
      hint: 'Para uma pista de corrida perto de uma escola, “vai fazer barulho?” é fraca. “Quantas horas por dia, e quem mede?” é melhor. Boas perguntas pedem número, nome ou data.',
    },
  ],

  curiosities: [
    'O aterro de Warren, anunciado como seguro, precisou de uma limpeza que custou milhões de dólares. Ela terminou em 2003, vinte e um anos depois dos protestos.',
    'Na Nova Zelândia, uma lei de 2017 reconheceu o rio Whanganui como pessoa, com direitos próprios. O povo maori já dizia: “Eu sou o rio, e o rio sou eu.”',
  ],

  quiz: {
    key: 'BBBBB',
    questions: [
      {
        text: [
          'Quatro bairros e a sua distância de um incinerador de lixo:',
          list(
            '**Olaria, 300 metros:** renda de R$ 700; 62% de negros; 4 mil moradores; 2 escolas; fundado em 1985.',
            '**Cruzeiro, 900 metros:** renda de R$ 950; 81% de negros; 9 mil moradores; 5 escolas; fundado em 1940.',
            '**Estação, 2 quilômetros:** renda de R$ 1.600; 48% de negros; 2 mil moradores; 1 escola; fundado em 1990.',
            '**Laranjal, 6 quilômetros:** renda de R$ 4.800; 55% de negros; 6 mil moradores; 3 escolas; fundado em 1962.',
          ),
          source('Cidade e números inventados.'),
        ],
        q: 'A injustiça ambiental precisa ser medida. Nesses bairros, a distância do incinerador acompanha melhor',
        right: [
          'a renda dos moradores.',
          'Quanto mais longe da fumaça, maior a renda, sem nenhuma exceção. No estudo norte-americano de 1987, a cor pesava mais. Só os dados dizem o que acontece em cada lugar.',
        ],
        wrong: [
          [
            'a cor dos moradores.',
            'Os dois bairros vizinhos da fumaça têm mais negros, mas o de maior proporção não é o mais próximo, e o Laranjal passa da Estação.',
          ],
          ['o número de moradores.', 'A sequência é 4, 9, 2 e 6 mil: sobe e desce sem regra.'],
          [
            'a idade de cada bairro.',
            'O mais antigo, o Cruzeiro, fica perto; o segundo mais antigo, longe.',
          ],
          [
            'o número de escolas.',
            'São 2, 5, 1 e 3: o número acompanha a população, e não a fumaça.',
          ],
        ],
      },
      {
        text: [
          'Uma represa vai cobrir uma vila de pescadores. A empresa fez três audiências, entrega casas maiores e reparte os ganhos com o município. As casas ficam a vinte quilômetros da água, e o estudo classificou a pesca e a festa do rio como “sem valor econômico”.',
        ],
        q: 'Que dimensão da justiça ambiental foi esquecida?',
        right: [
          'O reconhecimento',
          'Para o estudo, só existe o que tem preço. A vida ligada ao rio, que dava sentido à vila, não contou como algo a proteger.',
        ],
        wrong: [
          [
            'A distribuição',
            'Pode-se discutir se os ganhos bastam, mas alguma divisão houve. A frase do estudo aponta para outra falta.',
          ],
          [
            'A participação',
            'Três audiências foram feitas. Os pescadores falaram, e o que disseram foi anotado como coisa sem valor.',
          ],
          [
            'A reparação',
            'As casas maiores tentam compensar a perda. Só que ninguém entendeu o que se perdia.',
          ],
          [
            'A precaução',
            'Ela entra quando há dúvida sobre um risco. Aqui todos sabem que a vila ficará debaixo da água.',
          ],
        ],
      },
      {
        text: [
          'Boa noite. Li as trezentas páginas, com a ajuda da professora e de um dicionário. Está tudo muito bem impresso. Vi que a água foi medida em março, quando a lama é da chuva; isso já mandei por escrito. Vi também, na página 112, que o porto cria oitenta vagas. Bonito. Minha pergunta é de tabuada. Somos duzentas e dez marisqueiras nesta enseada, e o cais vai cobrir o mangue inteiro. Oitenta menos duzentas e dez, doutor: em que página está o resultado?',
          source('Fala de Petrolina numa audiência pública inventada.'),
        ],
        q: 'Na audiência, Petrolina contesta o estudo de impacto principalmente porque ele',
        right: [
          'deixa fora da conta um trabalho que já existe.',
          'A “tabuada” é o centro da fala: o porto abre oitenta vagas e tira o sustento de duzentas e dez mulheres. Para o estudo, o trabalho delas não existia.',
        ],
        wrong: [
          [
            'mede a água numa época que favorece a empresa.',
            'A crítica a março é dela também, e já seguiu por escrito. A pergunta da noite é outra.',
          ],
          [
            'usa uma linguagem que os moradores não entendem.',
            'O dicionário mostra o esforço que a leitura pediu. Ela entendeu muito bem.',
          ],
          [
            'trata como passageiro um dano que não tem volta.',
            'O mangue coberto seria um dano assim, mas ela não diz que o estudo o chame de passageiro.',
          ],
          [
            'promete mais vagas do que o porto pode criar.',
            'Ela aceita as oitenta vagas (“bonito”). O que falta é subtrair.',
          ],
        ],
      },
      {
        text: [
          'Os técnicos de uma cidade escolheram quatro vezes o terreno mais barato. Os quatro aterros ficaram ao lado de bairros negros, e nenhum documento traz comentários preconceituosos.',
        ],
        q: 'Há racismo ambiental nesse caso?',
        right: [
          'Sim, pois os mesmos moradores ficam com o dano.',
          'O racismo ambiental se reconhece pelo resultado. Um critério que parece neutro, como o preço, pode repetir a desvantagem de quem já vinha sendo empurrado para os piores terrenos.',
        ],
        wrong: [
          [
            'Sim, pois todo aterro desvaloriza a vizinhança.',
            'Todo aterro tem impacto. O que importa aqui é quem mora ao lado dele, quatro vezes seguidas.',
          ],
          [
            'Sim, pois os técnicos sabiam quem morava ali.',
            'O caso não conta o que eles sabiam, e a resposta não depende disso: o racismo ambiental dispensa a intenção.',
          ],
          [
            'Não, pois faltou a intenção de discriminar.',
            'É o engano mais comum. A intenção agrava o caso, mas a fumaça não depende dela.',
          ],
          [
            'Não, pois o preço é um critério igual para todos.',
            'A regra não menciona cor, e o preço baixo tem história: ninguém com escolha quis morar ali.',
          ],
        ],
      },
      {
        text: [
          'Prezados senhores,',
          'Recebi o formulário da indenização. O valor está certo, conferi até os centavos, e meu irmão já sabe que telhado vai comprar. A carta de desculpas é bem escrita; quem a fez devia escrever mais. Devolvo tudo em branco por causa do item 9, “assinatura do trabalhador”. Meu pai carregou tambores no pátio dos senhores durante quinze anos, sem máscara, e entrou com o pedido quando ainda subia escada. Isso foi em 2007. Informem, por favor, quem assina no lugar dele, e se há um campo para a data em que parou de tossir.',
          'Ermelinda',
          source('Carta escrita para este livro.'),
        ],
        q: 'Com a resposta que dá à empresa, Ermelinda sugere que a reparação',
        right: [
          'chegou tarde demais para quem adoeceu.',
          'Ela não diz que o pai morreu: deixa que o item 9 o diga. O dinheiro e as desculpas estão certos, e já não há quem os receba.',
        ],
        wrong: [
          [
            'foi menor que o prejuízo da família.',
            'Sobre o valor ela não reclama: conferiu os centavos.',
          ],
          [
            'veio sem que ninguém se desculpasse.',
            'A carta de desculpas existe, e ela até elogia o estilo, com ironia.',
          ],
          [
            'provocou uma briga entre os irmãos.',
            'O irmão faz planos para o telhado, e ela os conta sem censura.',
          ],
          [
            'exigiu documentos demais dos parentes.',
            'O formulário trava num item só, e não pelo tamanho: falta a mão que assinaria.',
          ],
        ],
      },
    ],
  },
});
