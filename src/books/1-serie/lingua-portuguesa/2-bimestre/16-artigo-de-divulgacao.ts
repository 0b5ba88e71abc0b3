import { heading, order, steps, table, topic } from '#book/write.ts';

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
    'O bom título é **claro**, **curto**, **específico**, **atraente** e **fiel** ao que o texto entrega. O gancho fisga, de preferência com algo da região do leitor: a gente presta atenção no que vê da janela. Já o trecho dos limites diz até onde a conclusão vale, e por isso aumenta a confiança no texto.',
    'Uma analogia boa usa algo que o leitor **conhece**, parece-se com o fenômeno no **funcionamento**, e não só na aparência, é **breve**, **não assusta** à toa e **avisa onde para de valer**.',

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
        q: 'Um texto começa assim: “A Defesa Civil interditou ontem, às 15h, a rua da beira do rio, depois de um deslizamento.” E segue com horários e desvios. A que gênero pertence?',
        right: ['Notícia de jornal', 'O texto informa o fato do dia: quem, quando e onde.'],
        wrong: [
          ['Verbete de enciclopédia', 'Um verbete definiria “deslizamento”, sem data nem rua.'],
          ['Artigo de divulgação', 'Ele explicaria por que os barrancos deslizam.'],
          ['Artigo de opinião', 'Nenhuma posição é defendida.'],
          ['Artigo acadêmico', 'Faltam método e discussão para especialistas.'],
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
        q: 'Para explicar o coração a crianças de um seringal, Lu escreve uma linha só: “Ele funciona como a bomba hidráulica de um submarino.” Bombear é mesmo o que ele faz. Que qualidade falta à analogia?',
        right: [
          'Ser familiar ao público',
          'Explicar o desconhecido por outro desconhecido não ajuda.',
        ],
        wrong: [
          ['Ser exata no mecanismo', 'Os dois empurram líquido, e nisso a comparação acerta.'],
          ['Ser breve', 'Ela ocupa uma linha.'],
          ['Ser livre de sustos', 'Não há ameaça na imagem.'],
          ['Ser ligada ao assunto', 'Ela trata diretamente do trabalho do coração.'],
        ],
      },
      {
        q: 'Numa única leitura, Gil corrigiu doze vírgulas e não notou que tinha escrito “Marte” no lugar de “Lua”. Que conselho responde a esse problema?',
        right: [
          'Olhar uma coisa por vez',
          'Conteúdo e linguagem pedem passadas separadas, pois a atenção é limitada.',
        ],
        wrong: [
          ['Usar exemplos da região', 'Isso atrai o leitor, mas não apanha erros.'],
          ['Deixar o título para o fim', 'O engano não estava no título.'],
          ['Consultar mais uma fonte', 'Ele sabia o dado certo; só não viu a troca.'],
          ['Encurtar os parágrafos', 'O tamanho do texto não causou a distração.'],
        ],
      },
      {
        q: 'O artigo mostra que certo sapo produz uma substância ainda em estudo, sem uso comprovado. O título é “Sapo do Acre cura a gripe”. Que qualidade falta a ele?',
        right: ['Fidelidade', 'O título promete uma cura que o texto não entrega.'],
        wrong: [
          ['Clareza', 'Qualquer um entende a frase.'],
          ['Brevidade', 'São só seis palavras.'],
          ['Atrativo', 'Ele chama a atenção até demais.'],
          ['Especificidade', 'Diz qual bicho, de onde e qual doença.'],
        ],
      },
      {
        q: '“Os pesquisadores observaram apenas vinte ninhos, todos na mesma praia.” Que papel essa frase cumpre num artigo sobre tracajás?',
        right: [
          'Marcar o alcance da conclusão',
          'É o trecho dos limites: avisa que o achado pode não valer em toda parte.',
        ],
        wrong: [
          ['Sugerir uma atitude ao leitor', 'A frase não aconselha nada.'],
          ['Despertar a curiosidade inicial', 'O gancho traria uma cena ou uma pergunta.'],
          ['Traduzir um termo da ciência', 'Nenhuma palavra é definida.'],
          [
            'Explicar a causa do fenômeno',
            'Ela fala do estudo, e não do comportamento dos animais.',
          ],
        ],
      },
      {
        q: 'Num texto sobre evaporação para leitores de Feijó, Bia troca “um lago da Finlândia” por “o açude atrás da escola”. O que ela ganha com isso?',
        right: [
          'Proximidade',
          'O leitor reconhece o lugar e pode ver o fenômeno por conta própria.',
        ],
        wrong: [
          ['Cautela', 'O grau de certeza ficou igual.'],
          ['Rigor', 'A explicação é igualmente correta com qualquer dos dois.'],
          ['Concisão', 'A nova expressão nem é mais curta.'],
          ['Autoridade', 'Nenhum especialista foi acrescentado.'],
        ],
      },
      {
        q: '“A memória é como um caderno. Mas atenção: ao contrário do caderno, ela muda um pouco a cada vez que é consultada.” O que a segunda frase faz com a analogia?',
        right: [
          'Mostra onde ela deixa de valer',
          'Avisar da diferença impede que o leitor leve a imagem longe demais.',
        ],
        wrong: [
          ['Repete-a para que seja lembrada', 'Em vez de repetir, ela corrige.'],
          ['Atribui-a a quem a inventou', 'A frase não cita autor.'],
          ['Troca-a por outra mais simples', 'Nenhuma comparação nova aparece.'],
          ['Confirma-a com um experimento', 'Não se relata teste algum.'],
        ],
      },
      {
        q: 'Noé terminou o rascunho agora. Para não polir frases que talvez sejam cortadas, o que ele deve fazer em seguida?',
        right: [
          'Confrontar texto e fontes',
          'A revisão de conteúdo vem primeiro e decide o que permanece.',
        ],
        wrong: [
          ['Trocar palavras repetidas', 'Seria polir o que ainda pode sair.'],
          ['Escolher o assunto', 'Essa decisão foi a primeira de todas.'],
          ['Acertar a pontuação', 'É revisão de linguagem, que fica para depois.'],
          ['Montar o roteiro', 'O roteiro antecede o rascunho.'],
        ],
      },
    ],
  },
});
