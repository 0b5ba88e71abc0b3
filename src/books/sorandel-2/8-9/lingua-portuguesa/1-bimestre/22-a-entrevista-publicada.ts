/*
 * Builds a lesson on turning a recorded conversation into a printed interview, then tests it with
 * a quiz that also reaches into humour. Helpers from the shared writing module and from the local
 * pieces module return values that are nested in one object, which topic receives and the module
 * exports. The reading shows a finished page first, then works back to one sentence before and
 * after editing, so the later explanation leans on the sample. The activities and questions refer
 * back to that sample and to each other, which makes wording here a shared dependency. The quiz
 * brings its own short texts, each placed ahead of its question.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';
import { clipping, reflect, sequence } from './pieces.ts';

/**
 * Florinda's sentence “Quem vê a linha briga menos” appears in the clipping's headline, its last
 * answer and the table; keep them identical, as the rejected title shows how “não briga” would
 * alter her claim. The last question sends pupils to the reflect box, so that activity must stay.
 * Quiz key has ten letters for ten questions, and its range A to E fits one right and four wrong
 * options; change them together. Each option pairs an answer with its reason. In the radio
 * question, two months and radios survive editing but the backyard vanishes, so only the place
 * misleads. Humour items use terms taught in t23.
 */
export default topic({
  id: 't22',
  title: 'A entrevista publicada',
  skills: ['EF69LP03'],

  reading: [
    'A gravação tem quarenta minutos. Onze são de um liquidificador.',
    'Rudá entrevistou Florinda na barraca de vitaminas, e cada resposta boa veio junto com uma banana. Ele ouviu tudo duas vezes, com um dedo no outro ouvido. Na sexta-feira, a conversa cabia em meia página:',
    clipping('t22-entrevista', {
      title: 'Meia página de conversa',
      kicker: 'Tucumã',
      headline: '“Quem vê a linha briga menos”',
      deck: 'Florinda pinta campos de futebol há 31 anos e nunca ficou para o jogo',
      byline: 'Entrevista a Rudá',
      text: [
        'Às seis da manhã, Florinda, 63 anos, já desenhou uma área inteira. Anda de costas, com um balde de tinta e um barbante. O campo do Tucumã é o quarto da semana.',
        '**Como se faz uma linha reta?** Olhando para longe. Quem olha para o pincel faz cobra.',
        '**E quando sai torta?** Em 1998, um lado deste campo saiu torto. Os canhotos adoraram. Ficou.',
        '**Para que tanto capricho?** Antes era um grito só: “Saiu!”, “Não saiu!”. Agora eles apontam para o chão. Quem vê a linha briga menos.',
      ],
      notes: {
        headline:
          'O título traz a **tese da entrevistada**, a ideia que ela defende. As aspas avisam: a frase é dela.',
        byline: 'Rudá perguntou e editou. O nome dele responde pelas duas coisas.',
        lead: 'A **abertura** apresenta quem vai falar e dá vontade de ouvir.',
        text: 'Em **pergunta e resposta**, sempre se sabe quem fala. Cada pergunta abre um **subtema**: a técnica, o erro, a utilidade.',
      },
    }),
    source('Entrevista escrita para este livro.'),

    heading('Para onde foram os outros minutos?'),
    'Passar da conversa à página é **editar**. Veja uma fala antes e depois:',
    table(
      ['Na gravação', 'Na página'],
      [
        '“A linha, né… quem vê a linha, não é que não briga. Briga menos.”',
        '“Quem vê a linha briga menos.”',
      ],
    ),
    'Saíram o “né” e a volta que a frase deu. Açucena ainda quis um título mais curto: “Quem vê a linha não briga”. Cabia melhor. Só que Florinda nunca disse isso. Ela conhece futebol.',
    'Editar permite cortar repetições, juntar respostas do mesmo subtema e mudar a ordem das perguntas. A ideia de quem falou continua inteira.',
    callout(
      'Entrevista de papel',
      'Pergunte a alguém o que todo mundo entende errado no trabalho dele. Anote, corte pela metade e leia em voz alta para a pessoa. Depois faça a melhor pergunta da entrevista: “Foi isso que você disse?”',
    ),
    'Florinda leu a página e só reclamou de uma falta: a banana.',
  ],

  activities: [
    sequence(
      't22-ordem',
      '🎙️ A entrevista caiu no chão',
      'Bonifácio, 78 anos, conserta brinquedos numa calçada do Bosque.',
      '— Qual foi o conserto mais difícil?',
      '— Um pião que não rodava.',
      '— E o que havia de errado com ele?',
      '— Com ele, nada. O menino era canhoto e enrolava a fieira ao contrário.',
      '— Então o senhor não consertou coisa nenhuma!',
      '— Consertei, sim. Ensinei o menino.',
    ),
    reflect(
      't22',
      'Que pergunta você gostaria que alguém lhe fizesse?',
      'Perguntam ao goleiro pelos gols, e quase nunca pela espera entre dois chutes. À costureira, pelo preço, e não pela roupa que teve pena de entregar. Uma boa pergunta mostra que alguém reparou em você.',
    ),
  ],

  questions: [
    {
      ask: 'Escreva a abertura de uma entrevista com alguém que faz bem uma coisa pequena.',
      hint: 'Três frases bastam: quem é, o que está fazendo quando você chega e um número ou detalhe que dê vontade de ouvir. “Zélio, 60 anos, abre cocos sem derramar. Já abriu oito mil.” Escolha a pessoa e observe as mãos dela por um minuto, antes de escrever qualquer adjetivo.',
    },
    {
      ask: 'Quando um corte na fala de alguém passa a ser uma mentira?',
      hint: 'Experimente com uma fala inventada: “Gosto de chuva quando estou em casa”. Corte uma palavra de cada vez e pergunte se a pessoa ainda assinaria embaixo. Em algum ponto ela vai dizer que não. Que palavra era essa, e que trabalho ela fazia na frase?',
    },
    {
      ask: 'Que título você tiraria de uma conversa que ouviu nesta semana?',
      hint: 'Procure uma frase que diga o que a pessoa pensa, e não só o que ela fez. Numa conversa sobre pescaria, “Peixe não gosta de conversa” promete mais do que “Fui ao lago no domingo”. ⚠️ Use uma conversa sua, sem campo nem linha, e troque os nomes por outros.',
    },
    {
      ask: 'Que três subtemas caberiam numa entrevista com quem faz pão de madrugada?',
      hint: 'Um subtema é uma gaveta do assunto. Com um carteiro, poderiam ser os cachorros, as cartas que voltam e os sapatos. Pense no que a pessoa vê, no que ela carrega e no que ninguém lhe pergunta. Depois escreva uma pergunta aberta para abrir cada gaveta.',
    },
    {
      ask: 'Por que uma entrevista publicada costuma guardar o jeito de falar da pessoa?',
      hint: 'Leia em voz alta: “O felino evadiu-se”. Agora imagine que quem disse isso foi a sua vizinha, do portão, de chinelo. Alguma coisa não combina. O que o leitor fica sabendo de alguém pelas palavras que ele escolhe? Pense também no que ela sentiria ao se ler no jornal.',
    },
    {
      ask: 'Que pergunta você gostaria de ouvir, e o que contaria em resposta?',
      hint: 'Volte à caixa de reflexão deste tema. Não precisa ser nada sério: pode ser sobre a cicatriz do joelho, a coleção de tampinhas ou o bolo que não cresceu. Escreva a pergunta de um jeito que não caiba em “sim” ou “não”. Depois responda como quem fala, e corte o que se repetir.',
    },
  ],

  quiz: {
    id: 't22quiz',
    label: 'Entrevista e humor',
    key: 'BCADCDEABE',
    questions: [
      {
        text: [
          '**O senhor já errou um letreiro?** Pintei “Assougue”, com dois esses. Estava assim no papel do dono, e eu copiei. Vinha gente tirar foto. Uma semana depois, refizemos a palavra: ele pagou a tinta, e eu entrei com a manhã. Quem escreve e quem copia seguram a mesma escada.',
          source('Entrevista com um pintor de letreiros, escrita para este livro.'),
        ],
        q: 'O entrevistado defende que um erro como esse',
        right: [
          'deve ser assumido também pelo freguês',
          'Um pagou a tinta, o outro deu a manhã. A escada, no fim, é dos dois.',
        ],
        wrong: [
          [
            'deve ser corrigido antes que a tinta seque',
            'O conserto veio, mas uma semana depois, e sem pressa nenhuma.',
          ],
          [
            'pode ser aproveitado como atração da loja',
            'As fotos mostram que daria certo. Mesmo assim, a palavra foi refeita.',
          ],
          [
            'pode ensinar mais do que o trabalho certo',
            'É uma ideia conhecida, mas ele não conta o que aprendeu com os dois esses.',
          ],
          [
            'deve ser esquecido por quem o cometeu',
            'Ele se lembra de tudo, até da letra do papel.',
          ],
        ],
      },
      {
        text: [
          '**Na gravação:** “Olha, conserto rádios por teimosia. Minha tia consertava na cozinha. Em dois meses ela me ensinou, mas no quintal, por causa da fumaça.”',
          '**Na página:** “Minha tia consertava rádios na cozinha e, em dois meses, me ensinou. Continuo por teimosia.”',
          source('Fala e edição escritas para este livro.'),
        ],
        q: 'Por causa da edição, o leitor da página vai se enganar sobre',
        right: [
          'o lugar em que se aprendeu o ofício',
          'O quintal sumiu no corte, e a fumaça voltou para a cozinha.',
        ],
        wrong: [
          ['a pessoa com quem se aprendeu o ofício', 'Foi a tia, na gravação e na página.'],
          [
            'o motivo por que se continua no ofício',
            'A teimosia mudou de lugar na fala e continua sendo o motivo.',
          ],
          ['o tempo em que se aprendeu o ofício', 'São dois meses nas duas versões da fala.'],
          ['o aparelho que se conserta no ofício', 'São rádios antes e depois do corte.'],
        ],
      },
      {
        text: [
          'De manhã vêm os que devem desculpas, e esses me fazem rasgar muito papel. À tarde, os apaixonados, que falam tão baixo que me dói o pescoço. Antigamente era tudo para parente longe. Ontem apareceu um menino de sete anos: queria uma carta para o dentista.',
          source(
            'Entrevista com Jeremias, que escreve cartas para os outros, inventada para este livro.',
          ),
        ],
        q: 'Qual é o subtema desse trecho da entrevista?',
        right: [
          'quem são os fregueses que o procuram',
          'Arrependidos, apaixonados e um menino: a resposta é um desfile de fregueses.',
        ],
        wrong: [
          [
            'como ele aprendeu a escrever cartas',
            'Ele já aparece trabalhando. Do começo, não conta nada.',
          ],
          [
            'o que o ofício exige do corpo dele',
            'O pescoço dói numa frase, por causa de quem fala baixo.',
          ],
          [
            'o que mudou no ofício com os anos',
            'O “antigamente” passa depressa e serve para apresentar os de hoje.',
          ],
          [
            'quanto tempo ele leva em cada carta',
            'Há manhã e tarde no trecho, mas ninguém mede a demora.',
          ],
        ],
      },
      {
        text: [
          'Das 90 barbearias de Santos que ainda usam tesoura, 62 só cortam depois que Poliana amola. A conversa com ela durou duas horas, e publicamos um terço. Foi na calçada do Marapé, entre uma pedra molhada e um gato que não se assusta com faísca.',
          source('Abertura de entrevista, com números inventados para este livro.'),
        ],
        q: 'Nessa abertura, a última frase serve para',
        right: [
          'situar o leitor no cenário da conversa',
          'Calçada, pedra, gato: quem lê já pode se sentar ao lado deles.',
        ],
        wrong: [
          [
            'mostrar por que vale a pena ouvi-la',
            'Isso fazem as 62 barbearias, logo na primeira frase.',
          ],
          [
            'adiantar uma ideia que ela defende',
            'Poliana ainda não falou. Só o gato deu a opinião dele sobre as faíscas.',
          ],
          [
            'avisar o leitor dos cortes na gravação',
            'O aviso existe, mas está no meio: “publicamos um terço”.',
          ],
          [
            'explicar uma palavra própria do ofício',
            '“Amolar” é do ofício, e a abertura passa sem explicar o que é.',
          ],
        ],
      },
      {
        text: [
          'Lavo placas de rua há vinte anos. O carteiro agradece, e da escada eu nunca olho para baixo. No mês em que fiquei doente, chegou uma reclamação: “Não se lê mais nada.” Na mesma noite caiu um temporal, e de manhã a cidade inteira tinha nome outra vez. Se o jornal quiser uma frase minha, fale de quem trabalhou por mim.',
          source('Fala de Akin, escrita para este livro.'),
        ],
        q: 'Que título resume a ideia que Akin quer ver publicada?',
        right: [
          '“Chuva forte é a minha melhor ajudante”',
          'Foi o temporal que lavou as placas enquanto ele estava de cama.',
        ],
        wrong: [
          [
            '“Só se nota a limpeza quando ela falta”',
            'A reclamação diria isso, e daria um bom título. Akin pediu outro.',
          ],
          [
            '“Placa limpa é presente para o carteiro”',
            'O carteiro agradece, mas não subiu na escada por ninguém.',
          ],
          ['“Altura se vence olhando para a frente”', 'É o conselho da escada, dito de passagem.'],
          [
            '“Reclamação por escrito é a que funciona”',
            'As placas ficaram limpas logo depois da carta. Quem as limpou não sabe ler.',
          ],
        ],
      },
      {
        text: [
          figure('23-quiz-topo.svg', {
            alt: 'Tirinha de três quadros. “Dia 1”: um caracol com uma bandeira está diante de uma encosta enorme. “Dia 9”: ele sobe a encosta. “O topo!”: visto de longe, o caracol está com a bandeira em cima de uma pedrinha, ao lado de uma bota.',
          }),
          source('Tirinha desenhada para este livro.'),
        ],
        q: 'A graça dessa tirinha do caracol está em',
        right: [
          'um obstáculo pequeno tratado como enorme',
          'Nove dias para subir uma pedra menor que a bota: é um exagero, e o último quadro quebra a expectativa.',
        ],
        wrong: [
          [
            'uma palavra entendida em outro sentido',
            '“Topo” quer dizer o que sempre quis. O que muda é o tamanho da pedra.',
          ],
          [
            'um elogio que diz o contrário do que parece',
            'Ninguém elogia o caracol. Seria ironia se a bota dissesse “que atleta!”.',
          ],
          [
            'uma troca de lugar entre duas personagens',
            'A bota chega no fim e não assume o papel de ninguém.',
          ],
          [
            'uma esperteza que se volta contra o dono',
            'Ele não tentou enganar ninguém, e até chegou aonde queria.',
          ],
        ],
      },
      {
        text: [
          figure('23-quiz-degrau.svg', {
            alt: 'Uma porta fica alta demais em relação ao chão. Embaixo dela há dois tijolos. Ao lado, uma árvore grande, com um ninho, cresceu dentro de um carrinho de mão. Uma placa diz: “Degrau pronto em 2 dias”.',
          }),
          source('Charge desenhada para este livro.'),
        ],
        q: 'Essa charge faz uma crítica. Qual é o alvo dela?',
        right: [
          'o atraso de uma obra',
          'Dois dias viraram anos: deu tempo de crescer uma árvore no carrinho.',
        ],
        wrong: [
          ['o preço de uma obra', 'A placa traz um número, mas é de dias, e não de reais.'],
          ['o tamanho de uma obra', 'Um degrau é pequeno, e ninguém ali pede outro maior.'],
          ['a inutilidade de uma obra', 'Com a porta nessa altura, o degrau faria muita falta.'],
          [
            'a sujeira de uma obra',
            'Sobraram dois tijolos e um carrinho. Quem chama a atenção é a árvore.',
          ],
        ],
      },
      {
        text: [
          '**Imagem:** duas primas olham para dentro da mesma panela, de boca aberta.',
          '**Frase:** “Mas a gente tinha combinado canjica!”',
          'Minha madrinha, que é do Recife e mora em São Paulo, riu até perder o ar. Meu irmão, que nunca saiu da rua, perguntou se a panela estava vazia.',
          source('Meme descrito para este livro.'),
        ],
        q: 'Para rir desse meme, é preciso conhecer',
        right: [
          'uma palavra que muda com a região',
          'No Recife, canjica é um creme de milho verde. Em São Paulo, leva milho branco em grãos.',
        ],
        wrong: [
          [
            'uma cena que já circulou em outro meme',
            'Há memes assim. A madrinha, porém, riu por causa dos lugares em que viveu.',
          ],
          [
            'um fato que saiu no jornal da semana',
            'Seria o caso de muita charge. Aqui, nada aconteceu além de uma panela.',
          ],
          [
            'uma briga antiga daquela família',
            'As primas se espantam juntas. O irmão, que é da família, nem entendeu.',
          ],
          [
            'uma receita que é difícil de acertar',
            'Nada indica que o doce deu errado. Cada uma esperava outro.',
          ],
        ],
      },
      {
        text: [
          '**1.** Guto ajeita a gravata, encosta a escada num galho fino da laranjeira e sobe.',
          '**2.** O galho se dobra, e a escada o devolve ao chão, com uma laranja na cabeça.',
          '**3.** Guto agradece palmas que ninguém bateu, pendura a laranja no mesmo galho e confere o nó da gravata.',
          '*E volta ao quadro 1.*',
          source('Gif descrito para este livro.'),
        ],
        q: 'O que a repetição sem fim acrescenta a essa cena?',
        right: [
          'a impressão de que ele ensaia um número',
          'Gravata, tombo e agradecimento, sempre iguais: Guto treina para uma plateia.',
        ],
        wrong: [
          [
            'a impressão de que ele não aprende nada',
            'Pareceria, se ele se espantasse. Mas Guto arruma tudo para cair outra vez.',
          ],
          [
            'a impressão de que a árvore se vinga dele',
            'É ele quem devolve a laranja ao galho, com toda a gentileza.',
          ],
          [
            'a impressão de que o pomar não tem fim',
            'Há uma laranjeira só, e talvez uma laranja só.',
          ],
          [
            'a impressão de que o tempo anda para trás',
            'A laranja volta ao galho, mas pela mão dele, depois do tombo.',
          ],
        ],
      },
      {
        text: [
          '**De onde vem o Vagaroso?** Do meu irmão escolhendo uma camisa. E um pouco de mim.',
          '**E quando ninguém ri?** Uma vez, pus uma seta: “Ele está parado, viram?” Até o caracol ficou com vergonha. Agora deixo o leitor quieto. A porta ele acha sozinho.',
          source('Entrevista de Tiê ao jornal A Catraia, escrita para este livro.'),
        ],
        q: 'Nessa entrevista, Tiê defende que uma tirinha',
        right: [
          'perde a força quando alguém a explica',
          'A seta explicava a piada, e a piada morreu. O leitor gosta de achar a porta.',
        ],
        wrong: [
          [
            'melhora quando o autor ri de si mesmo',
            'Ela confessa que há “um pouco de mim” no caracol, e logo muda de assunto.',
          ],
          [
            'deve fazer rir antes de fazer pensar',
            'Ela fala de rir e de entender, sem pôr um antes do outro.',
          ],
          [
            'funciona melhor sem nenhuma palavra',
            'O problema era o que a seta dizia. Outras palavras continuam bem-vindas.',
          ],
          [
            'nasce de coisas vistas dentro de casa',
            'Vagaroso nasceu assim. É a origem dele, e não uma regra para as tirinhas.',
          ],
        ],
      },
    ],
  },
});
