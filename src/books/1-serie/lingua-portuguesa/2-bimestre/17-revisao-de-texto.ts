import { callout, checklist, heading, steps, table, topic } from '#book/write.ts';
import { connectives } from './connectives.ts';

export default topic({
  id: 'c17',
  title: 'Revisar e reescrever',
  skills: ['EM13LP02'],

  reading: [
    'Leia depressa: “O menino levou o o caderno para casa.” Viu o artigo dobrado? Com o próprio texto é ainda mais difícil. Você sabe o que quis dizer, e o cérebro lê a intenção no lugar do papel. É a **cegueira do autor**.',
    'Há remédios. **Deixar o texto descansar** faz você esquecer o que pretendia. **Ler em voz alta** revela a frase sem fôlego. **Ler de trás para a frente**, palavra por palavra, mostra erros de grafia. **Resumir cada parágrafo na margem** expõe a ordem das ideias. E **pedir a leitura de um colega** traz alguém que não mora na sua cabeça.',

    heading('Primeiro a casa, depois a pintura'),
    'A **macroestrutura** é o texto visto de longe: tese, ordem dos parágrafos, progressão, conclusão. A **microestrutura** é o texto visto de perto: concordância, pontuação, grafia, escolha de palavras. Revise nessa ordem.',
    table(
      ['Problema', 'Antes e depois'],
      ['**Ambiguidade**', '*Ana disse a Bia que ela passou.* → Ana disse a Bia: “Você passou.”'],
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
        q: 'Eva desconfia de que seus parágrafos estão fora de ordem, mas a cada releitura tudo lhe parece natural. Que técnica ataca diretamente esse problema?',
        right: ['Resumir na margem', 'Uma linha por parágrafo deixa o esqueleto à vista.'],
        wrong: [
          ['Circular os verbos', 'Ajuda na concordância, dentro de cada frase.'],
          ['Ler em voz alta', 'Serve sobretudo para o ritmo e o fôlego das frases.'],
          ['Consultar o dicionário', 'Ele resolve dúvidas de escrita e de significado.'],
          ['Ler de trás para a frente', 'Palavra por palavra, isso apanha erros de grafia.'],
        ],
      },
      {
        q: '“Assim que o vaqueiro viu a porteira aberta e a cerca caída.” Que problema o revisor deve apontar?',
        right: [
          'Frase incompleta',
          '“Assim que” promete um fato principal, e o ponto chega antes dele.',
        ],
        wrong: [
          ['Ambiguidade', 'Nenhuma palavra admite duas leituras.'],
          ['Conectivo trocado', 'A ligação de tempo serve; falta o que vinha depois.'],
          ['Redundância', 'Porteira e cerca são informações diferentes.'],
          ['Falta de concordância', 'Verbo e adjetivos combinam com os seus termos.'],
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
        q: 'Um revisor fez cinco anotações. Qual delas trata da macroestrutura?',
        right: [
          '“Isto já foi dito lá em cima.”',
          'A falta de progressão entre parágrafos é problema do texto todo.',
        ],
        wrong: [
          ['“Isto não concorda com o sujeito.”', 'Concordância é assunto de dentro da frase.'],
          ['“Este termo enfraquece a ideia.”', 'A escolha de uma palavra se vê de perto.'],
          [
            '“Aqui a ordem das palavras confunde.”',
            'A ordem dentro de uma frase pertence à microestrutura.',
          ],
          [
            '“Este período está comprido demais.”',
            'O conserto se faz na própria frase, com a pontuação.',
          ],
        ],
      },
      {
        q: '“Seu título é ótimo. No último parágrafo há uma frase de seis linhas; que tal dividi-la em duas?” O que falta para essa devolutiva ficar completa?',
        right: ['Explicar o efeito', 'O colega não conta o que a frase longa causou na leitura.'],
        wrong: [
          ['Sugerir uma saída', 'A sugestão é dividir a frase.'],
          ['Poupar a pessoa', 'O comentário já fala só do texto.'],
          ['Localizar o problema', 'Sabemos que está no último parágrafo.'],
          ['Reconhecer um acerto', 'O título foi elogiado.'],
        ],
      },
      {
        q: '“A abertura é boa, mas na linha 3 faltou o ponto e eu me perdi; ponha um depois de ‘rio’, seu relaxado.” O que estraga esse comentário?',
        right: ['Mudar de alvo no fim', 'A crítica sai do texto e atinge a pessoa.'],
        wrong: [
          ['Tratar de muitos erros', 'Só um problema é apontado.'],
          ['Deixar o autor sem rumo', 'A solução foi dada.'],
          ['Calar as qualidades', 'A abertura recebeu elogio.'],
          ['Ser vago sobre o lugar', 'Ele indica a linha e até a palavra.'],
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
        q: 'Você mostrou que o celular distrai na aula. O parágrafo seguinte mostrará um caso parecido, o do celular que distrai no trânsito. Como ele deve começar?',
        right: ['“Do mesmo modo...”', 'Aproxima dois casos semelhantes.'],
        wrong: [
          ['“Em contrapartida...”', 'Avisaria que vem a visão oposta.'],
          ['“Desse modo...”', 'Faria da distração no trânsito uma consequência da aula.'],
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
