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
        q: 'O artigo de Gil está correto e bem revisado, mas os colegas de Tarauacá bocejam com os casos que ele escolheu, todos do Canadá. Que conselho responde a esse problema?',
        right: ['Usar exemplos da região', 'O leitor presta atenção no que vê da janela.'],
        wrong: [
          [
            'Olhar uma coisa por vez',
            'Separar as revisões apanha erros, e o texto já está correto.',
          ],
          ['Deixar o título para o fim', 'O título não é a causa do bocejo.'],
          ['Consultar mais uma fonte', 'Os fatos estão certos; falta aproximá-los de quem lê.'],
          ['Encurtar os parágrafos', 'Mais curtos, os casos continuariam distantes.'],
        ],
      },
      {
        q: 'Um artigo explica por que certo sapo do Acre canta antes da chuva. O título é “Um fato sobre um animal”. Que qualidade mais falta a ele?',
        right: ['Especificidade', 'Serviria para mil textos: não diz que bicho nem que fato.'],
        wrong: [
          ['Fidelidade', 'Ele não promete nada que o artigo deixe de entregar.'],
          ['Simplicidade', 'Todas as palavras são fáceis.'],
          ['Brevidade', 'São só cinco palavras.'],
          ['Correção', 'Não há erro de língua nem de informação.'],
        ],
      },
      {
        q: '“Você já pisou numa praia de rio sem saber que havia ovos debaixo do seu pé?” Que papel essa frase cumpre num artigo sobre tracajás?',
        right: ['Despertar a curiosidade', 'É o gancho, que fisga o leitor com uma cena próxima.'],
        wrong: [
          ['Limitar a conclusão', 'O trecho dos limites diria até onde o estudo vale.'],
          ['Apresentar uma evidência', 'Nenhuma observação ou medida é relatada.'],
          ['Traduzir um termo', 'Nenhuma palavra é definida.'],
          ['Explicar uma causa', 'A pergunta não diz por que os ovos ficam na areia.'],
        ],
      },
      {
        q: 'Num texto sobre evaporação, Bia troca “isso acontece em todos os açudes” por “isso pode acontecer em outros açudes”. O que ela ganha com isso?',
        right: ['Cautela', 'A frase deixa de prometer mais do que foi observado.'],
        wrong: [
          ['Proximidade', 'Nenhum lugar conhecido do leitor entrou no texto.'],
          ['Humor', 'A nova frase é tão séria quanto a antiga.'],
          ['Concisão', 'O número de palavras é o mesmo.'],
          ['Autoridade', 'Nenhum especialista foi acrescentado.'],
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
        q: 'Noé terminou o rascunho e já conferiu os fatos e a ordem dos passos. O que ele deve fazer em seguida?',
        right: [
          'Acertar a pontuação',
          'Com o conteúdo resolvido, chega a vez da revisão de linguagem.',
        ],
        wrong: [
          ['Confrontar as fontes', 'Essa é a revisão de conteúdo, que ele acabou de fazer.'],
          ['Chamar um leitor de teste', 'É o último passo, depois das duas revisões.'],
          ['Fichar as leituras', 'O fichamento pertence à pesquisa, lá no começo.'],
          ['Montar o roteiro', 'O roteiro antecede o rascunho.'],
        ],
      },
    ],
  },
});
