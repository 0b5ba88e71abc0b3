/*
 * Builds one lesson on writing a popular science article and exports the value that topic returns
 * for it. The reading takes a model text apart in a table, from title to closing, then gives a
 * five-step writing process with content revision ahead of language revision. The later sections
 * lean on both sequences: the ordering activity repeats the order of the table, the first open
 * question asks for one line per part of the model, and several quiz answers depend on which step
 * comes before which. Reordering the table or the steps therefore means rechecking those answers.
 */
import { heading, order, source, steps, table, topic } from '#book/write.ts';

/**
 * The order activity lists its six sentences already in the sequence of the model table: title,
 * hook, explanation, evidence, limit, closing. Keep them that way when editing, since no separate
 * answer is given. Some quiz passages contain deliberate slips that the question asks about, so
 * leave them in: the nut passage packs the kernels before sorting them, and the flower passage
 * stretches one week in July to the whole year. Explanations also quote details, as with “dez a
 * vinte e cinco” matching the source note's 10 to 25. The key's nine letters match the nine
 * questions, each with five options.
 */
export default topic({
  id: 'c16',
  title: 'Escrevendo um artigo de divulgação',
  skills: ['EM13LP12', 'EM13LP32'],

  reading: [
    'Seu primo de onze anos pergunta por que o rio Acre é barrento. Você sabe a resposta, leu duas fontes, e mesmo assim ele boceja na segunda frase. Saber é metade do trabalho. Neste tópico você vai escrever a outra metade.',
    'O **artigo de divulgação** mora entre dois vizinhos. Do **artigo acadêmico**, feito para especialistas, ele toma o rigor. Da **notícia**, que conta o fato do dia, toma a leveza. Não é **verbete**, que só define, nem **artigo de opinião**, que defende uma causa: seu compromisso é fazer o leigo entender um como ou um porquê.',

    heading('Um modelo desmontado'),
    'O texto é nosso, e a pesquisa escolar citada nele é inventada.',
    table(
      ['Parte', 'Texto'],
      ['**Título**', 'Por que o nosso rio tem cor de café com leite?'],
      [
        '**Gancho**',
        'Encha uma garrafa no rio e espere até amanhã. No fundo vai aparecer um pedaço de barranco.',
      ],
      [
        '**Explicação**',
        'São os sedimentos, grãos finíssimos de terra. Como o pó no suco mexido, eles flutuam enquanto a água se agita.',
      ],
      [
        '**Evidência**',
        'Uma turma encheu garrafas por um mês e achou mais barro nos dias de chuva.',
      ],
      ['**Limite**', 'A coleta foi feita num ponto só, e pode não valer para o rio todo.'],
      ['**Fecho**', 'Da próxima vez que cruzar a ponte, repare: o chão está viajando.'],
    ),
    'O bom título é claro, curto, específico, atraente e fiel ao que o texto entrega. O gancho fisga, de preferência com algo da região do leitor: a gente presta atenção no que vê da janela. Já o trecho dos limites diz até onde a conclusão vale, e por isso aumenta a confiança no texto.',
    'Uma analogia boa usa algo que o leitor conhece e que se parece com o fenômeno no funcionamento, e não só na aparência. Ela é breve, não assusta à toa e avisa onde para de valer.',

    heading('Do plano ao ponto final'),
    steps(
      '**Pesquisa**: reúna e fiche as fontes.',
      '**Roteiro**: escreva uma linha para cada parágrafo. Mudar a ordem agora custa um risco de lápis.',
      '**Rascunho**: escreva tudo, sem parar para enfeitar.',
      '**Revisão de conteúdo**: os fatos batem com as fontes? Falta algum passo? Sobra algum?',
      '**Revisão de linguagem**: frases, pontuação, ortografia.',
    ),
    'As duas revisões são separadas porque a atenção não dá conta de tudo ao mesmo tempo: quem caça vírgula não vê o dado trocado. E a de conteúdo vem antes, pois não adianta lixar a tábua que vai sair da parede.',
    'Por último, entregue o texto a um **leitor de teste**. Peça que ele explique o que entendeu. Se explicar errado, o conserto é no texto.',
  ],

  activities: [
    order('c16', {
      title: 'Monte o artigo',
      instruction: 'Siga o modelo do tópico, do título ao fecho. A medição é inventada.',
      items: [
        'Por que o pote de barro refresca a água?',
        'Encoste a mão no pote da sua avó: ele está suando.',
        'A água atravessa o barro e, ao evaporar, leva calor embora.',
        'Uma turma mediu: no pote, a água ficou mais fria que na garrafa.',
        'O teste, porém, só foi feito em dias secos.',
        'Quem diria: a primeira geladeira da casa não tinha tomada.',
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um porquê da natureza do Acre e faça o roteiro do seu artigo, com uma linha para cada parte do modelo.',
      hint: 'Prefira uma pergunta que você mesmo já fez: a friagem, as praias do rio, a fumaça de setembro. O livro de Ciências ou de Geografia serve de fonte. Deixe o título por último.',
    },
    {
      ask: 'Escreva o artigo, em até vinte linhas, e leia para alguém mais novo. O que precisou mudar?',
      hint: 'Observe o rosto de quem ouve e marque no papel onde a atenção caiu. No fim, em vez de perguntar “entendeu?”, peça que a pessoa conte a explicação de volta e anote o que ficou de fora.',
    },
  ],

  quiz: {
    id: 'q16',
    key: 'CEADBEACD',
    questions: [
      {
        text: [
          'Por que a água do igarapé é mais fresca onde há mata na beira? Deixe dois copos no quintal, um no sol e outro na sombra, e você terá a resposta em uma hora. A mata ciliar, que é a da margem, faz com a água o que a telha faz com a casa. Na medição de uma escola, a diferença chegou a quatro graus. Por isso, ninguém pode aceitar o corte das árvores do Igarapé Fundo: assine a nossa lista e venha à praça no domingo.',
          source('Texto e medição inventados para este livro.'),
        ],
        q: 'Para ser um artigo de divulgação do começo ao fim, esse texto precisaria',
        right: [
          'deixar de defender uma causa',
          'O fim convoca o leitor para uma luta. Pode ser justa, mas o artigo de divulgação quer fazer entender um porquê.',
        ],
        wrong: [
          ['traduzir o termo de especialista', '“Mata ciliar” vem explicada na mesma frase.'],
          ['dizer em que fato se apoia', 'A medição da escola é a evidência.'],
          [
            'partir de algo que o leitor conhece',
            'O quintal, os copos e a telha já fazem esse serviço.',
          ],
          [
            'explicar como o fenômeno acontece',
            'A explicação está na sombra, que protege a água como a telha protege a casa.',
          ],
        ],
      },
      {
        q: 'Com as fontes já fichadas, Ivo anota: “1. cena da friagem; 2. de onde vem o ar frio; 3. o que dizem as medições; 4. despedida.” Para que serve essa anotação?',
        right: [
          'Para decidir a ordem das ideias',
          'O roteiro organiza o caminho antes da redação.',
        ],
        wrong: [
          ['Para acertar o tom das frases', 'As frases nem foram escritas.'],
          ['Para conferir a verdade dos fatos', 'Essa conferência é a revisão de conteúdo.'],
          ['Para guardar a origem dos dados', 'Isso foi feito nas fichas.'],
          ['Para testar a reação do leitor', 'Ainda não há texto para alguém ler.'],
        ],
      },
      {
        q: 'Para explicar o coração a crianças, Lu escreve: “Ele é como uma manga, do mesmo tamanho e quase do mesmo formato.” Elas continuam sem saber o que ele faz. Que qualidade falta à analogia?',
        right: [
          'Imitar o funcionamento',
          'A semelhança é só de aparência; uma bomba de água explicaria mais.',
        ],
        wrong: [
          ['Ser familiar ao público', 'Toda criança conhece uma manga.'],
          ['Caber em poucas palavras', 'Ela ocupa uma linha.'],
          ['Evitar sustos inúteis', 'Não há ameaça na imagem.'],
          ['Usar algo concreto', 'A fruta se vê e se pega.'],
        ],
      },
      {
        text: [
          'Como a castanha chega ao pacote? O ouriço, que guarda de dez a vinte e cinco sementes, cai da árvore e é aberto a facão. As sementes secam por alguns dias. Depois, uma prensa de manivela quebra a casca de cada uma. As amêndoas são embaladas a vácuo, isto é, sem ar, e assim duram meses. Em seguida, duas pessoas escolhem as amêndoas e jogam fora as estragadas.',
          source(
            'Trecho de artigo, escrito para este livro. Na ficha da fonte: “10 a 25 sementes por ouriço”.',
          ),
        ],
        q: 'Conteúdo e linguagem se revisam em duas leituras, porque a atenção não dá conta de tudo. O autor fez uma só, de olho nas vírgulas, e deixou passar',
        right: [
          'uma etapa fora de ordem',
          'As amêndoas são escolhidas antes de o pacote ser fechado. A frase está bem escrita, e por isso o erro se esconde.',
        ],
        wrong: [
          ['um número diferente da fonte', 'É o mesmo número, escrito por extenso.'],
          ['uma expressão sem explicação', '“A vácuo” é explicado logo depois: sem ar.'],
          [
            'uma informação repetida',
            'O ouriço e a semente são abertos em momentos diferentes, cada um com a sua casca.',
          ],
          ['uma pergunta sem resposta', 'O caminho até o pacote é contado, embora com um tropeço.'],
        ],
      },
      {
        text: [
          'O pirarucu precisa subir à tona para respirar, e o pescador só tem de esperar por ele. Um único peixe rende carne para muitas famílias. O pai fica perto dos filhotes: quem o arpoa deixa o cardume sem defesa. Some essas três coisas a muitos anos de pesca sem regra, e entenderá por que tantos lagos ficaram vazios. Onde as comunidades passaram a contar os peixes e a limitar a pesca, eles voltaram.',
          source('Artigo escrito para este livro.'),
        ],
        q: 'Um bom título é claro, curto, específico, atraente e fiel ao texto. Para esse artigo, o melhor é',
        right: [
          'Por que o pirarucu quase sumiu?',
          'A respiração, o tamanho e o cuidado com os filhotes entram no texto para explicar os lagos vazios.',
        ],
        wrong: [
          [
            'Por que o pirarucu sobe à tona?',
            'A resposta cabe na primeira frase; o resto do artigo ficaria de fora.',
          ],
          ['Por que o pirarucu cresce tanto?', 'O tamanho é citado, mas não é explicado.'],
          ['Por que o pirarucu cuida dos filhotes?', 'O texto conta que ele cuida, e não por quê.'],
          [
            'Por que o pirarucu voltou aos lagos?',
            'A volta ocupa só a última frase: é o fecho, e não o assunto.',
          ],
        ],
      },
      {
        text: [
          'Quem visita a flor do maracujá? Uma turma observou sessenta flores em seis sítios de três municípios, durante uma semana de julho. Duas pessoas vigiavam a mesma flor e só anotavam o que as duas tivessem visto. Em cada dez visitantes, oito eram mamangavas, aquelas abelhas grandes e barulhentas. Nesses sítios, portanto, é delas que o maracujá mais depende o ano inteiro.',
          source('Trecho de artigo, com pesquisa inventada para este livro.'),
        ],
        q: 'O trecho dos limites diz até onde vale a conclusão. A desse artigo vai longe demais, e o leitor precisa de um aviso sobre',
        right: [
          'a época das observações',
          'Uma semana de julho não mostra quem visita a flor no ano inteiro.',
        ],
        wrong: [
          [
            'o número de flores',
            'O total foi informado, e o salto da conclusão é outro: de uma semana para o ano.',
          ],
          ['a escolha dos lugares', 'A conclusão só fala dos sítios observados.'],
          [
            'a atenção de quem observou',
            'Havia duas pessoas em cada flor, justamente para evitar enganos.',
          ],
          ['a espécie da planta', 'A conclusão só fala do maracujá, que foi a planta estudada.'],
        ],
      },
      {
        text: [
          '**Primeira versão.** Em Londres, há manhãs em que a neblina esconde as pontes, e os barcos acendem as luzes. É a condensação: o ar esfria, e o vapor vira gotinhas.',
          '**Segunda versão.** Em Xapuri, há manhãs em que a neblina esconde a outra margem, e o catraieiro acende a lanterna. É a condensação: o ar esfria, e o vapor vira gotinhas.',
          source(
            'Começos de um artigo para o jornal de uma escola de Xapuri, escritos para este livro.',
          ),
        ],
        q: 'O que a segunda versão oferece a seus leitores, e a primeira não?',
        right: [
          'Um cenário familiar',
          'Quem já esperou a catraia na neblina quer saber de onde ela vem. A ciência é a mesma nas duas.',
        ],
        wrong: [
          ['Um termo explicado', 'A condensação é explicada nas duas, com as mesmas palavras.'],
          ['Um perigo apontado', 'Nas duas, alguém acende uma luz para navegar.'],
          ['Uma causa revelada', 'O ar que esfria aparece em ambas.'],
          ['Uma cena concreta', 'As pontes de Londres também formam uma cena; só que distante.'],
        ],
      },
      {
        q: '“A memória é como um disco rígido. Ou melhor, pense num caderno de anotações.” O que a segunda frase faz com a analogia?',
        right: ['Troca-a por outra', 'Entra no lugar uma imagem que mais leitores conhecem.'],
        wrong: [
          ['Marca o seu limite', 'Para isso, diria em que a memória difere do disco.'],
          ['Explica o seu mecanismo', 'Nada se diz sobre o funcionamento do disco.'],
          ['Indica a sua origem', 'A frase não cita autor.'],
          ['Apoia-a num dado', 'Não se relata medida nem teste.'],
        ],
      },
      {
        q: 'Noé terminou o rascunho e já conferiu os fatos e a ordem dos passos. Que tarefa pertence à revisão que falta?',
        right: [
          'Acertar a pontuação',
          'Com o conteúdo resolvido, chega a vez da revisão de linguagem.',
        ],
        wrong: [
          ['Confrontar as fontes', 'Essa é a revisão de conteúdo, que ele acabou de fazer.'],
          [
            'Chamar um leitor de teste',
            'É o último passo, e não uma revisão: quem lê é outra pessoa.',
          ],
          ['Fichar as leituras', 'O fichamento pertence à pesquisa, lá no começo.'],
          ['Montar o roteiro', 'O roteiro antecede o rascunho.'],
        ],
      },
    ],
  },
});
