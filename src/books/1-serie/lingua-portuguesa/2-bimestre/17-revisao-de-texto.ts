/*
 * Builds one Portuguese lesson on revising and rewriting as a single nested value, handed to topic
 * as the default export. Control runs inside out: the helper calls for headings, tables, callouts
 * and sources run first, and their results sit in arrays beside plain strings, so array order is
 * reading order. The reading sets up terms that the activities, open questions and quiz then rely
 * on, such as the author's blindness, large structure before small, and the parts of useful
 * feedback. Renaming or dropping a term in the reading therefore leaves later prompts and answer
 * explanations pointing at nothing.
 */
import { callout, checklist, figure, heading, source, steps, table, topic } from '#book/write.ts';
import { connectives } from './connectives.ts';

/**
 * Several sample sentences are wrong on purpose, so a spelling pass must spare them: the doubled
 * “o o” opens the lesson, and “os livro” is what a quiz explanation quotes. The quiz key has nine
 * letters for nine questions, all from A to E, and each question has one right and four wrong
 * options, five in total; adding or removing a question means changing the key's length too. Each
 * option pairs its wording with an explanation. The first open question promises three problems
 * found in the table: unclear “eles”, the repeated school garden, and a misplaced “portanto”.
 */
export default topic({
  id: 'c17',
  title: 'Revisar e reescrever',
  skills: ['EM13LP02'],

  reading: [
    'Leia depressa: “O menino levou o o caderno para casa.” Viu o artigo dobrado? Com o próprio texto é ainda mais difícil. Você sabe o que quis dizer, e o cérebro lê a intenção no lugar do papel. É a **cegueira do autor**.',
    'Há remédios. **Deixar o texto descansar** faz você esquecer o que pretendia. **Ler em voz alta** revela a frase sem fôlego. **Ler de trás para a frente**, palavra por palavra, mostra erros de grafia. **Resumir cada parágrafo na margem** expõe a ordem das ideias. E **pedir a leitura de um colega** traz alguém que não mora na sua cabeça.',

    heading('Primeiro a casa, depois a pintura'),
    'A **macroestrutura** é o texto visto de longe: tese, ordem dos parágrafos, progressão, conclusão. A **microestrutura** é o texto visto de perto: concordância, pontuação, grafia, escolha de palavras. Revise nessa ordem.',
    figure('17-de-longe-e-de-perto.svg', {
      alt: 'À esquerda, uma folha vista de longe, em quatro blocos: tese, razão 1, razão 2 e conclusão. À direita, uma lupa mostra a frase “as aulas começam”, com o S e o M acrescentados em vermelho.',
      caption: 'A mesma folha, em duas revisões: primeiro os blocos, depois as letras.',
    }),
    table(
      ['Problema', 'Antes e depois'],
      [
        '**Ambiguidade**',
        '*Irene disse à prima que ela passou.* → Irene disse à prima: “Você passou.”',
      ],
      [
        '**Falta de progressão**',
        '*O lixo é um problema. O lixo é algo ruim.* → O lixo entope os bueiros e alaga a rua.',
      ],
      ['**Conectivo trocado**', '*Estudou, portanto foi mal.* → Estudou, porém foi mal.'],
      ['**Redundância**', '*Subiu para cima.* → Subiu.'],
      ['**Frase incompleta**', '*Quando a aula acabou.* → Quando a aula acabou, saímos.'],
    ),
    'Cuidado também com o tamanho. O **período longo demais** empilha tantos *que* e *onde* que o leitor esquece o começo: divida-o. Já uma fila de frases curtinhas soa como soluço: junte algumas. O bom ritmo alterna.',
    'Confira cada conectivo pelo serviço que presta. *Por outro lado* e *em contrapartida* abrem a visão oposta; *desse modo* tira a consequência; *do mesmo modo* aproxima casos parecidos; *em outras palavras* explica de novo; *em suma* resume; *antes de tudo* dá prioridade.',

    heading('Como comentar o texto de um colega'),
    '“Está horrível” machuca e não ensina. “Está lindo” não machuca, e também não ensina. O comentário útil, ou **devolutiva**, tem quatro partes e um cuidado:',
    steps(
      '**Reconhece** algo que funcionou.',
      '**Localiza** o problema.',
      '**Explica** o efeito sobre o leitor.',
      '**Sugere** uma saída, para que o autor saiba por onde começar.',
    ),
    'O cuidado é **falar do texto, e não da pessoa**.',
    callout(
      'Uma devolutiva inteira',
      '“Gostei da cena da abertura. No segundo parágrafo, a palavra ‘eles’ me deixou sem saber se eram os pais ou os alunos. Que tal repetir o nome?”',
    ),
    'Quem recebe ouve até o fim, agradece e decide. O texto continua sendo do autor.',
  ],

  activities: [
    connectives('c17', 'Conserte a ligação', [
      {
        text: 'A cidade oferece mais empregos. ___, o aluguel é bem mais caro.',
        answer: 'Por outro lado',
        wrong: ['Em outras palavras', 'Desse modo'],
      },
      {
        text: 'O time perdeu o goleiro, o técnico e o ônibus. ___, foi um desastre.',
        answer: 'Em suma',
        wrong: ['Em contrapartida', 'Antes de tudo'],
      },
      {
        text: 'O músico ensaia todo dia. ___, o escritor precisa praticar.',
        answer: 'Do mesmo modo',
        wrong: ['Em outras palavras', 'Em contrapartida'],
      },
    ]),
    checklist('c17', {
      title: 'Antes de entregar',
      items: [
        'Consigo dizer a ideia principal em uma frase.',
        'Cada parágrafo acrescenta alguma coisa.',
        'Cada “ele” e cada “seu” tem um dono só.',
        'Os conectivos marcam a relação que eu quis.',
        'Li em voz alta sem perder o fôlego.',
        'Conferi grafia, acentos e pontuação.',
      ],
    }),
  ],

  questions: [
    {
      ask: 'Revise: “A escola tem uma horta. A horta é da escola. Os alunos falaram com os professores e eles vão cuidar dela, portanto falta água.”',
      hint: 'Há três problemas diferentes, e todos estão na tabela do tópico. Dê nome a cada um antes de mexer. Num deles você terá de decidir o que o autor quis dizer, porque a frase não conta.',
    },
    {
      ask: 'Troque um texto com um colega e escreva uma devolutiva completa.',
      hint: 'Leia uma vez sem lápis, só como leitor, e repare onde precisou voltar. Escolha o tropeço mais importante, em vez de listar todos. Antes de entregar, imagine-se recebendo esse mesmo bilhete.',
    },
  ],

  quiz: {
    id: 'q17',
    key: 'CEADBEACD',
    questions: [
      {
        text: [
          'Pessoal do jornal: a reunião ficou para sexta, às duas, na varanda da biblioteca. Vamos escolher a foto da capa e dividir as páginas. Cada um traz o seu, como combinei com a Jussara. Não esqueçam, porque sem isso não dá para começar!',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Quem escreveu releu o bilhete três vezes e não viu defeito: é a cegueira do autor. O que ele sabe e deixou de dizer é',
        right: [
          'o que se deve levar',
          '“O seu” pode ser caderno, lanche ou retrato. Na cabeça do autor a palavra estava lá, e ele a leu onde ela não está.',
        ],
        wrong: [
          ['quem foi convidado', 'O bilhete se dirige ao pessoal do jornal.'],
          ['onde será o encontro', 'Será na varanda da biblioteca.'],
          ['para que é a reunião', 'É para escolher a foto e dividir as páginas.'],
          ['quando todos se reúnem', 'O dia e a hora estão na primeira frase.'],
        ],
      },
      {
        text: [
          'Dona Nair guardava cartas numa lata. Um dia, ela chamou a neta, que nunca tinha visto um selo. A menina lhe pediu que lesse uma, e a avó as leu todas. O avô e o tio escutavam da varanda. No fim, ele enxugou os olhos e foi ver os bois.',
          source('Trecho de conto, escrito para este livro.'),
        ],
        q: 'Que palavra do trecho o revisor deve trocar, para desfazer uma ambiguidade?',
        right: ['“ele”', 'Pode ser o avô ou o tio. O conserto é repetir o nome.'],
        wrong: [
          ['“ela”', 'Até ali, só dona Nair tinha aparecido.'],
          ['“que”', 'Retoma a neta, a palavra logo antes.'],
          ['“lhe”', 'A menina faz o pedido à avó, a única outra pessoa na cena.'],
          ['“as”', 'O que a avó leu foram as cartas.'],
        ],
      },
      {
        q: '“O esporte faz bem. O esporte é benéfico. O esporte traz benefícios.” Que conserto resolve o defeito principal do trecho?',
        right: [
          'Acrescentar efeitos concretos',
          'Dizer que melhora o sono ou cria amizades traz a progressão que falta.',
        ],
        wrong: [
          ['Unir as frases com conectivos', 'Ligar repetições não as faz avançar.'],
          ['Inverter a ordem das frases', 'Em qualquer ordem, a informação é uma só.'],
          ['Pôr os verbos em outro tempo', 'O presente está adequado.'],
          [
            'Trocar o sujeito por um pronome',
            'Com “ele”, as três frases continuariam dizendo o mesmo.',
          ],
        ],
      },
      {
        text: [
          'A biblioteca da escola deveria abrir aos sábados.',
          'Durante a semana, quem mora longe corre para o ônibus quando a aula acaba, e os livro ficam na estante.',
          'No sábado, as famílias vêm à feira, e a feira fica perto da escola, e muita gente passaria na biblioteca, e levaria um livro.',
          'Por isso, o melhor é que a biblioteca feche mais tarde de segunda a sexta.',
          source('Rascunho escrito para este livro.'),
        ],
        q: 'Primeiro se revisa a macroestrutura, depois a microestrutura. Nesse rascunho, a revisão deve começar por',
        right: [
          'refazer a conclusão',
          'Ela abandona a tese, que pedia o sábado. É um defeito do texto inteiro, e o conserto pode mudar as outras frases.',
        ],
        wrong: [
          [
            'acertar a concordância',
            '“Os livro” precisa de conserto, mas só depois que a ordem das ideias estiver firme.',
          ],
          ['dividir o período longo', 'A frase cheia de “e” cansa; é problema de dentro da frase.'],
          [
            'cortar a palavra repetida',
            '“Feira” aparece duas vezes seguidas, o que se resolve de perto, no fim.',
          ],
          [
            'inverter os parágrafos do meio',
            'A ordem deles funciona: primeiro o problema da semana, depois a vantagem do sábado.',
          ],
        ],
      },
      {
        text: [
          'Rute, o susto na canoa me pegou! Na segunda página há nove falas seguidas, só com travessão, e precisei voltar para ver quem tinha medo da cobra, a mãe ou a menina. Que tal pôr um “disse a menina” aqui e ali, ou dar a cada uma um jeito próprio de falar?',
          source('Devolutiva escrita para este livro.'),
        ],
        q: 'Uma devolutiva sugere saídas para que o autor saiba por onde começar. Esta ajuda Rute a',
        right: [
          'mostrar de quem é cada fala',
          'As duas sugestões, o “disse a menina” e o jeito próprio, resolvem essa dúvida do leitor.',
        ],
        wrong: [
          [
            'encurtar um diálogo comprido',
            'As nove falas podem ficar; o que atrapalha é não saber quem as diz.',
          ],
          ['aumentar o suspense da cena', 'O susto é o que já funciona, e foi elogiado.'],
          ['corrigir o uso do travessão', 'O sinal está certo; ele só não basta para o leitor.'],
          [
            'explicar o medo da personagem',
            'O colega quis saber quem tem medo, e não por que tem.',
          ],
        ],
      },
      {
        text: [
          'Que texto arrastado! O assunto até presta, reconheço. Mas tem uma parte aí em que a mesma palavra volta tanto que eu bocejei. Arranje um sinônimo e resolva isso.',
          source('Comentário escrito para este livro.'),
        ],
        q: 'O tom desse comentário desanima. E, mesmo que o autor o desculpe, será difícil aproveitá-lo, porque o colega não',
        right: [
          'localiza o problema',
          '“Uma parte aí” pode ser qualquer uma, e nem a palavra repetida foi citada.',
        ],
        wrong: [
          ['reconhece um acerto', 'De má vontade, mas reconhece: o assunto presta.'],
          ['explica o efeito', 'O efeito foi o bocejo.'],
          ['sugere uma saída', 'A saída sugerida é usar um sinônimo.'],
          ['se atém ao texto', 'É do texto que ele fala, ainda que com dureza.'],
        ],
      },
      {
        q: '“O bairro ganhou um posto novo; portanto, os moradores continuam sem consulta.” Que relação o conectivo deveria marcar?',
        right: ['Contraste', 'O segundo fato frustra o que o primeiro prometia: cabe “porém”.'],
        wrong: [
          ['Consequência', 'É a que “portanto” marca, e por isso a frase soa absurda.'],
          ['Condição', 'As duas partes são fatos, e não hipóteses.'],
          ['Finalidade', 'Ninguém constrói um posto para deixar o povo sem consulta.'],
          ['Explicação', 'A falta de consulta não é o motivo de haver posto novo.'],
        ],
      },
      {
        q: 'Você mostrou que o celular distrai na aula. O parágrafo seguinte contará como ele ajuda quem pesquisa. Que expressão deve abrir esse parágrafo?',
        right: ['“Em contrapartida...”', 'Avisa que vem o outro lado da questão.'],
        wrong: [
          ['“Do mesmo modo...”', 'Anunciaria um caso parecido com o primeiro.'],
          ['“Desse modo...”', 'Faria da pesquisa uma consequência da distração.'],
          ['“Em outras palavras...”', 'Promete repetir a mesma ideia com mais clareza.'],
          ['“Antes de tudo...”', 'Serve para abrir uma série pelo mais importante.'],
        ],
      },
      {
        q: '“Visitei a escola que fica no ramal onde mora a professora que organizou a feira que premiou o aluno que criou o filtro que limpa a água.” O leitor perde o fôlego. O que o autor deve fazer?',
        right: [
          'Dividir o período',
          'Com dois ou três pontos, o leitor respira e não esquece o começo.',
        ],
        wrong: [
          ['Juntar as orações', 'Esse é o remédio para a fila de frases curtinhas.'],
          ['Desfazer a ambiguidade', 'Cada “que” retoma a palavra vizinha, sem dupla leitura.'],
          ['Cortar a redundância', 'Nenhuma informação aparece duas vezes.'],
          ['Uniformizar os tempos', 'Presente e passado estão onde o sentido pede.'],
        ],
      },
    ],
  },
});
