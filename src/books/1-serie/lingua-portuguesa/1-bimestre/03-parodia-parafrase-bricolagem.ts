/*
 * Assembles the lesson on paródia, paráfrase, bricolagem and pastiche and exports the result of
 * topic. The reading starts from one proverb rewritten four ways, and the later paragraphs, the
 * figure and the closing list all refer back to that table. Two games follow, one classifying
 * rewrites of another proverb and one matching terms to definitions, then the quiz applies the
 * same distinctions to new passages. The test running through all of it is what survives from the
 * source: the idea, the form, pieces of several texts, or the style. Helper calls finish before
 * topic runs, since they are arguments inside its object.
 */
import {
  callout,
  figure,
  heading,
  list,
  memory,
  source,
  table,
  topic,
  verse,
} from '#book/write.ts';
import { ask } from './games.ts';

/**
 * Table rows are cited by position: the text says the third group stitched proverbs and the fourth
 * invented a saying, so reordering rows breaks those sentences, and the figure's alt text repeats
 * the third row word for word. In ask, answer is a zero-based index into the shared options: the
 * tax sentence has 1, which is Paródia, and the one made of three sayings has 2, Bricolagem.
 * Reordering options means renumbering every item. The braces in the memory words sit in ordinary
 * quotes, so JavaScript leaves {attempts}, {found} and {total} as literal text; keep those names
 * intact when rewording.
 */
export default topic({
  id: 't03',
  title: 'Paródia, paráfrase e bricolagem',
  skills: ['EM13LP03', 'EM13LP04', 'REC8EF1'],

  reading: [
    'A professora escreveu no quadro: “Água mole em pedra dura tanto bate até que fura”. Pediu que cada grupo fizesse outro texto a partir dele. Vieram quatro respostas, e nenhuma usava a fonte do mesmo jeito.',
    table(
      ['O grupo escreveu', 'O que fez'],
      ['Com insistência, até o fraco vence o obstáculo.', '**paráfrase**'],
      ['Água mole em pedra dura tanto bate até que a conta chega.', '**paródia**'],
      ['Água mole, em terra de cego, não move moinho.', '**bricolagem**'],
      ['Remo curto em rio comprido chega tarde, mas sabido.', '**pastiche**'],
    ),
    heading('Dizer o mesmo, dizer o avesso'),
    'A **paráfrase** troca as palavras e conserva a ideia. Você a usa quando explica a matéria a um colega. Uma boa paráfrase é fiel: não **acrescenta** opinião, não **omite** uma parte importante, não **exagera** e não **inverte** o que foi dito. Se a fonte diz “alguns”, você não pode escrever “todos”.',
    'A **paródia** faz o caminho contrário. Conserva o bastante da forma para que a fonte seja reconhecida e desvia o sentido, para criticar ou fazer rir. Ela tem sempre um alvo, que pode ser o próprio texto-fonte ou algo de fora: um costume, um governo, o preço da água.',
    'O poema mais retomado do Brasil talvez seja a *Canção do exílio*, que Gonçalves Dias escreveu em Portugal, em 1843, com saudade das palmeiras e do sabiá. Em *Canto de regresso à pátria*, de 1925, Oswald de Andrade trocou as palmeiras por “palmares”, palavra que faz lembrar o quilombo. Com poucas letras, pôs a escravidão dentro da paisagem perfeita. Leia os dois poemas lado a lado e procure o que cada um sente falta de rever.',
    heading('Colar e imitar'),
    'A **bricolagem** monta um texto novo com pedaços de vários outros, como uma colcha de retalhos. O terceiro grupo costurou três provérbios. Um cartaz de recortes de revista e uma música feita de trechos de outras seguem o mesmo princípio.',
    figure('03-retalhos.svg', {
      alt: 'Três provérbios em tiras de cores diferentes. De cada tira saiu um pedaço, e os três pedaços foram costurados: Água mole, em terra de cego, não move moinho.',
      caption: 'Três fontes, um texto novo.',
    }),
    'O **pastiche** imita o jeito de um autor ou de um gênero, sem zombar e sem refazer uma obra determinada. O quarto grupo inventou um ditado que parece antigo: tem duas metades, rima e lição. Esse aproveitamento do estilo alheio é uma forma de **estilização**.',
    'Na dúvida, pergunte o que sobrou da fonte:',
    list(
      'Sobrou a ideia? Paráfrase.',
      'Sobrou a forma, com o sentido desviado? Paródia.',
      'Sobraram pedaços de várias fontes? Bricolagem.',
      'Sobrou o estilo? Pastiche.',
    ),
    callout(
      'No trabalho escolar',
      'A paráfrase dispensa as aspas, mas não dispensa o crédito. A ideia continua sendo de outra pessoa. Comece por “Segundo a autora…” ou “De acordo com a reportagem…”.',
    ),
  ],

  activities: [
    ask('retomadas', {
      title: 'O que fizeram com o provérbio?',
      instruction: 'A fonte é “De grão em grão, a galinha enche o papo”.',
      options: ['Paráfrase', 'Paródia', 'Bricolagem'],
      items: [
        {
          text: 'De taxa em taxa, o banco enche o papo.',
          answer: 1,
          why: 'O elogio à paciência virou crítica às cobranças.',
        },
        {
          text: 'De grão em grão, cão que ladra não cai longe do pé.',
          answer: 2,
          why: 'São retalhos de três ditados, costurados numa frase.',
        },
        {
          text: 'Quem junta um pouco por dia acaba tendo muito.',
          answer: 0,
          why: 'A galinha sumiu, mas a lição é a mesma.',
        },
        {
          text: 'De vídeo em vídeo, lá se foi a madrugada.',
          answer: 1,
          why: 'O molde é reconhecível, e agora zomba de um hábito.',
        },
      ],
    }),
    memory('mg01', {
      title: 'Jogo da Memória',
      instruction: 'Encontre cada termo dos três primeiros tópicos e a sua definição.',
      crown: false,
      symbol: '❓',
      turnBack: 900,
      words: {
        attempts: 'Movimentos: {attempts}',
        pairs: 'Pares: {found}/{total}',
        done: '🏆 Todos os {total} pares em {attempts} movimentos!',
      },
      mascot: { done: '🏆 Jogo da Memória completo! Você dominou os conceitos!' },
      pairs: [
        ['Texto', 'Unidade de sentido feita para comunicar'],
        ['Discurso', 'Valores e posições que um texto transmite'],
        ['Leitor previsto', 'Quem o autor imagina ao escrever'],
        ['Paráfrase', 'Outras palavras, o mesmo sentido'],
        ['Paródia', 'Recriação que desvia o sentido para criticar'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha uma cantiga de roda. Escreva uma paráfrase e uma paródia da primeira estrofe. Qual é o alvo da sua paródia?',
      hint: 'Para a paráfrase, conte a cantiga como quem dá um recado, sem cantar. Para a paródia, faça o oposto: guarde a melodia e as rimas e ponha dentro delas algo que incomoda você no dia a dia.',
    },
  ],

  curiosities: [
    '“Paródia” vem do grego e quer dizer algo como “canto ao lado”. É a segunda voz, aquela que desafina de propósito.',
    'Dois versos da Canção do exílio foram parar, um pouco mudados, no Hino Nacional. Procure as aspas na letra, perto dos bosques.',
    'Em francês, “bricolage” é o conserto caseiro feito com o que se tem à mão. Quem já remendou sandália com prego entende do assunto.',
  ],

  quiz: {
    id: 'quiz03',
    key: 'ADCBC',
    questions: [
      {
        text: [
          verse(
            'Se essa rua, se essa rua fosse minha,',
            'eu deixava cada buraco no lugar:',
            'só no fundo, só no fundo de um buraco',
            'o teu pé, o teu pé quer descansar.',
            '',
            'Nessa rua, nessa rua tem galinha,',
            'tem menino, tem cadeira, tem avó.',
            'Tu que cruzas, tu que cruzas sem ver nada,',
            'deixas lá, deixas lá somente o pó.',
          ),
          source('Versos escritos para este livro.'),
        ],
        q: 'Ao desviar o sentido da cantiga “Se essa rua fosse minha”, a paródia critica',
        right: [
          'a pressa dos motoristas que passam pela vila',
          'O buraco vira aliado, porque obriga a tirar o pé do acelerador.',
        ],
        wrong: [
          [
            'a demora do governo em cumprir uma promessa',
            'Os buracos lembram obra parada, só que a voz da cantiga prefere que fiquem.',
          ],
          [
            'a cobrança de taxas por um serviço ruim',
            'A rua é ruim, mas ninguém fala do que se paga por ela.',
          ],
          [
            'o descuido dos moradores com o que é de todos',
            'Galinha e cadeira na rua são a vida do lugar, que os versos defendem.',
          ],
        ],
      },
      {
        text: [
          '**Fonte:** Quase metade das bancas da feira de sábado é de mulheres, que vendem principalmente farinha e hortaliça. Se chove, algumas deixam de vir, porque o ramal fica difícil.',
          '**Paráfrase:** De acordo com a reportagem, a maior parte das bancas da feira de sábado pertence a mulheres. Elas oferecem sobretudo verduras e farinha. Em dia de chuva, há as que faltam, já que a estrada piora.',
          source('Textos escritos para este livro.'),
        ],
        q: 'Comparada à fonte, a paráfrase deixa de ser fiel porque',
        right: [
          'exagera uma quantidade citada',
          '“Quase metade” é menos que a metade; “a maior parte” é mais.',
        ],
        wrong: [
          ['omite uma condição importante', 'A chuva continua lá, decidindo quem vem à feira.'],
          [
            'acrescenta uma opinião própria',
            '“A estrada piora” parece um juízo, mas só repete que o ramal fica difícil.',
          ],
          [
            'inverte uma afirmação feita',
            'Farinha e verdura trocaram de ordem, e isso não muda a ideia.',
          ],
        ],
      },
      {
        q: 'Admiradora dos cordelistas, Joana escreve uma história inédita em sextilhas, com as rimas e o vocabulário típicos deles. O que ela aproveitou de suas fontes?',
        right: ['O estilo', 'Imitar o jeito de escrever, com assunto novo, é fazer pastiche.'],
        wrong: [
          ['O enredo', 'A história é inédita, inventada por ela.'],
          ['Os trechos', 'Recortar e colar versos prontos daria uma bricolagem.'],
          ['A opinião', 'Conservar a ideia de alguém é próprio da paráfrase.'],
        ],
      },
      {
        q: 'Olavo recortou uma manchete, duas linhas de bula e o fim de um anúncio. Pôs tudo em sequência, sem mudar uma palavra, e chamou de poema. O que ele fez?',
        right: ['Uma bricolagem', 'O sentido novo nasce da montagem de pedaços alheios.'],
        wrong: [
          ['Uma paráfrase', 'Parafrasear exige dizer com outras palavras.'],
          ['Uma estilização', 'Ele não escreveu à maneira de ninguém: usou as próprias peças.'],
          ['Uma tradução', 'Os recortes continuam na língua em que estavam.'],
        ],
      },
      {
        text: [
          'Seu Benício prometeu a canoa para o domingo da regata, porque o freguês pagava o dobro. Como não havia tábua seca, usou madeira verde e inventou um jeito de curvá-la no vapor da panela. Pintada de azul, era a mais bonita do porto. Na metade da prova, a tábua torceu, a emenda abriu e o freguês chegou a nado. Da margem, a mulher de seu Benício comentou: “O apressado come cru”.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Uma paráfrase do provérbio que encerra a história é',
        right: [
          'A afobação estraga o resultado.',
          'Mudam as palavras e fica a ideia de que não esperar tem seu preço.',
        ],
        wrong: [
          [
            'A aparência engana o observador.',
            'A canoa bonita faria pensar em “Quem vê cara não vê coração”.',
          ],
          [
            'A ganância leva ao prejuízo.',
            'O pagamento em dobro pediria outro provérbio: “Quem tudo quer tudo perde”.',
          ],
          [
            'A necessidade ensina a agir.',
            'O truque da panela cabe nessa frase, que parafraseia “A dor ensina a gemer”.',
          ],
        ],
      },
    ],
  },
});
