/*
 * Assembles a chapter on reading and study methods in a single topic call and exports it. The
 * reading moves from ways of reading, through note-taking, to ways of remembering, and each stage
 * feeds later parts: the timed activity puts the methods in sequence, and the quiz asks the
 * student to recognise them in small scenes. All its builders, the step-by-step reveal included,
 * come from the writing module, and they are evaluated before topic is called. The open question
 * asks for recall of the preceding chapter, so it relies on this one not coming first in the book.
 */
import { callout, figure, heading, list, reveal, source, table, topic } from '#book/write.ts';

/**
 * The reveal steps add up to the half hour in their title: 2 + 3 + 15 + 7 + 3 = 30 minutes, so
 * changing one duration means adjusting another or the title. The run-together word in the last
 * curiosity is deliberate, since it shows what text without spaces looks like; a spelling
 * correction would remove the example. In the diary question, each day carries its own strategy:
 * inference on Monday, anticipation on Tuesday, checking and relating on Wednesday. The
 * explanations name those days, so moving a sentence to another day makes them false. The five
 * letters of key must stay matched in number to the five questions.
 */
export default topic({
  id: 't15',
  title: 'Estratégias de leitura e de estudo',
  skills: ['EM13LP28'],

  reading: [
    'Você chega ao fim da página e percebe que não lembra nada. Os olhos passaram por todas as linhas, mas a cabeça tinha ido pescar. Acontece com todo mundo, e o remédio começa por uma pergunta feita antes de ler: o que eu quero deste texto?',
    heading('Uma leitura para cada objetivo'),
    table(
      ['Leitura', 'Para quê, e como'],
      ['**panorâmica** (*skimming*)', 'Para ter uma ideia geral: títulos, imagens, começo e fim.'],
      ['**de busca** (*scanning*)', 'Para achar um dado: o olho caça um nome ou número.'],
      ['**analítica**', 'Para entender a fundo: devagar, parte por parte.'],
      ['**crítica**', 'Para avaliar: pergunta se as razões convencem.'],
    ),
    'Enquanto lê, o bom leitor faz quatro coisas. Pelo título, **antecipa** o que virá. Ao avançar, **verifica** se o palpite estava certo. **Infere** o que não está escrito, juntando pistas: se a personagem entra pingando e fecha o guarda-chuva, choveu. E **relaciona** o texto com o que já viveu ou leu.',
    heading('Deixar rastro'),
    'Sublinhe pouco, e só depois de terminar o parágrafo. Página toda grifada é igual a página sem grifo. Em livro emprestado, use o caderno e escolha o registro que combina com a matéria:',
    list(
      '**Resumo**: as ideias principais em texto corrido, com suas palavras.',
      '**Fichamento**: trechos e notas com autor, título e página, para citar depois.',
      '**Mapa mental**: um conceito no centro e seus ramos em volta.',
      '**Linha do tempo**: acontecimentos na ordem das datas.',
    ),
    heading('Para não esquecer'),
    'Reler dá a sensação de saber, porque tudo parece familiar. As pesquisas sobre memória indicam caminhos melhores. No **autoteste**, você fecha o livro e tenta lembrar. No **estudo espaçado**, volta ao assunto em dias diferentes. Na **intercalação**, mistura tipos de exercício na mesma sessão. Na **autoexplicação**, diz a si mesmo o porquê de cada passo.',
    figure('15-memoria.svg', {
      alt: 'Gráfico sem números. A linha de quem estuda uma vez só cai depressa. A de quem revisa volta a subir a cada revisão e cai cada vez mais devagar.',
      caption: 'Um esquema, sem medidas: a cada revisão, o esquecimento fica mais lento.',
    }),
    'Três encontros de vinte minutos costumam render mais que uma hora na véspera. E o sono faz parte do estudo, porque ajuda a firmar o que foi aprendido.',
    callout(
      'Sem mesa e sem silêncio',
      'O autoteste cabe no ônibus, no barco e na fila. Escreva a pergunta de um lado de um papelzinho e a resposta do outro. Os que você errar voltam amanhã; os que acertar, só na semana que vem.',
    ),
  ],

  activities: [
    reveal('meia-hora', {
      title: 'Meia hora de estudo, passo a passo',
      form: 'timeline',
      single: true,
      items: [
        {
          label: 'Passo 1 · 2 minutos',
          title: 'Sobrevoe',
          text: 'Olhe títulos, tabelas e negritos. De que o capítulo parece tratar?',
        },
        {
          label: 'Passo 2 · 3 minutos',
          title: 'Pergunte',
          text: 'Transforme cada subtítulo numa pergunta e anote no caderno.',
        },
        {
          label: 'Passo 3 · 15 minutos',
          title: 'Leia',
          text: 'Vá atrás das respostas. Onde travar, volte uma frase e procure a palavra que atrapalhou.',
        },
        {
          label: 'Passo 4 · 7 minutos',
          title: 'Responda sem olhar',
          text: 'Feche o livro e fale ou escreva o que descobriu. É a parte mais difícil e a que mais ensina.',
        },
        {
          label: 'Passo 5 · 3 minutos',
          title: 'Confira e marque a volta',
          text: 'Corrija o que faltou e escolha o dia da próxima revisão.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Sem olhar, escreva tudo o que lembra do capítulo anterior. Confira e monte um plano de três revisões para o que faltou.',
      hint: 'Dê a si mesmo cinco minutos e aceite o branco: o esforço de procurar já é estudo. Marque com outra cor o que só apareceu na conferência e escolha dias e horários que existam de verdade na sua semana.',
    },
  ],

  curiosities: [
    'No século XIX, Hermann Ebbinghaus decorou listas de sílabas sem sentido só para medir a velocidade com que as esquecia.',
    'Seus olhos não deslizam pela linha: dão pulinhos e paradas. Observe alguém lendo e você verá os saltos.',
    'Muitos manuscritos antigos não tinham espaço entre as palavras. Lerassimdavaumtrabalhão, e a voz alta ajudava bastante.',
  ],

  quiz: {
    id: 'quiz15',
    key: 'CBADA',
    questions: [
      {
        q: 'Saiu a lista de aprovados, com doze páginas. Nina corre o dedo pela coluna até a letra N. Que leitura ela faz?',
        right: ['De busca', 'Ela procura um dado e ignora todo o resto.'],
        wrong: [
          ['Panorâmica', 'Nina não quer uma ideia geral do documento.'],
          ['Analítica', 'Analisar exigiria examinar parte por parte.'],
          ['Crítica', 'Ela não está julgando os critérios da seleção.'],
        ],
      },
      {
        text: [
          '**Segunda.** Comecei o conto. Há dois pratos na mesa, e um deles nunca se suja: a dona da casa é viúva, embora ninguém diga isso.',
          '**Terça.** Parei quando batem à porta. Aposto que é o filho que foi embora.',
          '**Quarta.** Não era o filho. Era a vizinha, com um bolo igual ao que minha tia leva a quem está de luto.',
          source('Diário de leitura, escrito para este livro.'),
        ],
        q: 'O bom leitor trabalha enquanto lê. Na terça-feira, a autora do diário',
        right: [
          'imagina o que ainda vai acontecer',
          'É a antecipação: ela faz uma aposta antes de virar a página.',
        ],
        wrong: [
          [
            'confere no texto um palpite anterior',
            'A verificação vem na quarta, e o palpite estava errado.',
          ],
          [
            'deduz o que o conto deixou por dizer',
            'Ela faz essa inferência na segunda, com a pista do prato limpo.',
          ],
          [
            'liga a história à sua própria vida',
            'Isso acontece na quarta, quando o bolo lembra o da tia.',
          ],
        ],
      },
      {
        q: 'Daqui a um mês, Ivo escreverá um trabalho com citações de três livros, que precisa devolver amanhã. Que registro deve fazer hoje?',
        right: ['Fichamento', 'Ele guarda os trechos exatos, com obra e página.'],
        wrong: [
          ['Resumo', 'Com as próprias palavras, ele perderia as frases a citar.'],
          ['Mapa mental', 'O mapa mostra relações entre ideias, sem conservar trechos.'],
          ['Linha do tempo', 'Ela ordena datas, e Ivo precisa de citações.'],
        ],
      },
      {
        text: [
          'Eu já fechava o livro e tentava lembrar, e as regras vinham. Na prova, porém, caiu uma frase que eu nunca tinha visto. Agora estudo na cozinha, e minha irmã acha que converso com o fogão. “O verbo vai para o plural porque quem chegou foram as canoas.” Quando não consigo terminar o porquê, volto à página. Ontem fiz assim com dez frases, todas de concordância.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'Depois da prova, o estudante mudou de técnica. Ele passou a',
        right: [
          'dizer a si mesmo a razão de cada passo',
          'É a autoexplicação. Saber o porquê ajuda diante de uma frase nova.',
        ],
        wrong: [
          [
            'tentar lembrar a matéria sem consulta',
            'O autoteste funciona bem, mas ele já o fazia antes da prova.',
          ],
          [
            'alternar tipos diferentes de exercício',
            'Na intercalação haveria mistura. As dez frases eram do mesmo assunto.',
          ],
          ['rever o assunto em dias espaçados', 'Ele fala de uma única sessão, a de ontem.'],
        ],
      },
      {
        text: [
          'Professora, levei para casa o manual do projetor, porque o técnico volta em agosto. São quarenta páginas, com um desenho bonito na capa e o telefone da fábrica na página 3. Liguei, e ninguém atende. O aparelho vai parar de novo, nós duas sabemos. Quando isso acontecer, quero explicar à turma por que parou, peça por peça. *Gerusa*',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'O objetivo decide o modo de ler. Para cumprir o que promete, Gerusa deve',
        right: [
          'estudar devagar uma parte de cada vez',
          'Explicar peça por peça pede uma leitura analítica, que vai a fundo.',
        ],
        wrong: [
          [
            'percorrer os títulos e as ilustrações',
            'A leitura panorâmica lhe daria uma ideia do manual, e isso ela já tem.',
          ],
          [
            'procurar no índice um dado preciso',
            'Foi assim, com uma leitura de busca, que ela achou o telefone.',
          ],
          [
            'avaliar se as razões do autor convencem',
            'A leitura crítica serve para julgar argumentos, e o manual não defende uma opinião.',
          ],
        ],
      },
    ],
  },
});
