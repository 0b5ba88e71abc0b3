/*
 * Builds one study unit as a single plain object literal, evaluated once when the module loads and
 * exported as the default. The imported topic goes into topics unchanged, while statements and
 * complete turn rows of text into the two entries of activities. Inside the quiz, source and list
 * shape parts of a question's text, so the other strings are ordinary paragraphs in reading order.
 * The data holds no functions or later mutation, so a change here is a change of wording, order or
 * answer key. The Section import is type-only and leaves nothing at run time.
 */
import { list, source, type Section } from '#book/write.ts';
import editorial from './16-editorial-e-carta.ts';
import { complete, statements } from './pieces.ts';

/**
 * The satisfies check reports a wrong shape at compile time but cannot tell whether an answer is
 * true. Each question keeps one right pair and four wrong pairs, answer first and explanation
 * second, so correctness comes from the key and not from position. Explanations quote their text,
 * so editing a passage means rereading all five. In the street market question the five bold words
 * are the five options, and only “decente” stands outside quotation marks without reporting a fact
 * or rule. Where the genre or the missing signature is the answer, source says just “Texto”, since
 * naming it would give the answer away.
 */
export default {
  id: 't16',
  title: 'Quem assina a opinião',
  about: 'O mesmo Carnaval em quatro cantos do jornal',
  topics: [editorial],

  curiosities: [
    'Em inglês, artigo de opinião é “op-ed”: a página “opposite the editorial”, em frente à do editorial. Uma olha para a outra. 📰',
    'Em 1898, o escritor Émile Zola acusou o Exército francês numa carta aberta, para defender um inocente. O processado foi ele. ✉️',
    'O Correio Braziliense de 1808 era escrito em Londres, por um homem só, Hipólito da Costa. A censura não sabia nadar. ⛵',
    'Há jornais com uma coluna fixa chamada “Erramos”. É a única em que todo repórter torce para não aparecer. 🙈',
  ],

  activities: [
    statements(
      't16',
      [
        'Um editorial não traz assinatura, e mesmo assim tem quem responda por ele.',
        true,
        'Responde o jornal. Por isso ele diz “nós” e “este jornal”.',
      ],
      [
        'Quando uma notícia cita a opinião de alguém, ela passa a ser um artigo de opinião.',
        false,
        'A opinião continua a ser de quem foi citado. O repórter responde por tê-la contado direito.',
      ],
      [
        'O mesmo jornal pode publicar um artigo que diz o contrário do seu editorial.',
        true,
        'Quem assina o artigo fala por si. Na página ao lado, o jornal fala pela casa.',
      ],
      [
        'Um articulista pode ficar mais forte ao dizer em voz alta o que o adversário diria.',
        true,
        'Rosendo disse “Carnaval tem data” antes dos outros. Quando eles chegaram, a resposta já estava sentada.',
      ],
      [
        'Um texto com jeito de editorial pode ter sido escrito por uma empresa.',
        true,
        'É o informe publicitário. O aviso costuma vir em letra miúda, no canto.',
      ],
    ),
    complete(
      't16',
      ['A opinião do próprio jornal, que ninguém assina, sai no ___.', 'editorial'],
      ['Quem escreve “Dirão que custa caro” e já responde está antecipando uma ___.', 'objeção'],
    ),
  ],

  quiz: {
    id: 'qt16',
    label: 'Editorial, artigo e carta do leitor',
    questions: [
      {
        text: [
          'Nesta cidade, quem tem sede aprendeu a esperar. “Minha avó já reclamava disso”, conta a leitora Jade, que nos escreveu. Nós, que nascemos aqui e aqui ficamos, achamos que chegou a hora de uma decisão corajosa. A partir de segunda, ela estará em todas as esquinas, gelada, em garrafas de meio litro. Chama-se Serena.',
          source('Texto escrito para este livro, como se viesse num jornal.'),
        ],
        q: 'Quem responde pela opinião que esse texto defende?',
        right: [
          'Um anunciante',
          'A decisão corajosa cabe na geladeira. O “nós” é de quem vende a água.',
        ],
        wrong: [
          [
            'O próprio jornal',
            'O “nós” e o amor à cidade imitam muito bem um editorial. O fim tem preço.',
          ],
          [
            'Uma leitora',
            'Jade escreveu e foi citada. Uma frase dela abriu caminho para a garrafa.',
          ],
          ['Uma articulista', 'Ela assinaria o texto e falaria em “eu”.'],
          ['Um repórter', 'Ele contaria que a água chegou. Não diria que é corajosa.'],
        ],
      },
      {
        text: [
          'Sou engenheira e li a reportagem duas vezes. O viaduto não “afundou”: desceu quatro centímetros, o que estava no projeto. Alguém aí tem foto da emenda, do lado da farmácia? Editado: obrigada, Solano, agora vi. Retiro o “estava no projeto”.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Pelo modo como conversa com quem lê, esse texto é',
        right: [
          'um comentário',
          'Alguém respondeu, ela viu e mudou o texto no mesmo lugar. Isso só acontece numa página que continua aberta.',
        ],
        wrong: [
          [
            'uma carta do leitor',
            'Também responde a uma reportagem. Mas carta publicada não agradece a quem ainda vai lê-la.',
          ],
          [
            'um artigo de opinião',
            'A profissão dá peso ao que ela diz, como num artigo. O “alguém aí” desce do palanque.',
          ],
          ['um editorial', 'Falaria pelo jornal, e não por uma engenheira.'],
          ['uma notícia', 'Há fatos e centímetros. Só que ela discute com a notícia.'],
        ],
      },
      {
        text: [
          'A velha estação daria uma bela biblioteca. Tem guarda à noite, fica a dois passos de tudo e conserva o relógio dos nossos avós. Sei o que o leitor está fazendo agora: apalpando o bolso. Pode tirar a mão. As estantes vêm do arquivo, o telhado é de março, e quem já esperou trem ali sabe que aqueles bancos não acabam nunca.',
          source('Artigo de opinião escrito para este livro.'),
        ],
        q: 'O articulista antecipa uma objeção sobre',
        right: [
          'o custo',
          'A mão no bolso é a objeção. Estantes, telhado e bancos são a resposta: já existem.',
        ],
        wrong: [
          ['a segurança', 'O guarda da noite entra entre as qualidades, antes da objeção.'],
          ['a distância', 'Ficar perto de tudo é outro elogio à estação.'],
          ['a tradição', 'O relógio dos avós agrada a quem gosta dela. Ninguém protestou ainda.'],
          ['o conforto', 'Os bancos aparecem porque duram. De serem macios, ele não dá notícia.'],
        ],
      },
      {
        text: [
          'Ainda que a loja em frente venda um novo pela metade do preço. Ainda que a filha lhe tenha comprado uma poltrona. Ainda que não chova desde maio. Hoje, às sete, o velho da rua da Estação levantou a porta e pendurou na calçada a tabuleta: “Consertam-se guarda-chuvas”.',
          source('Trecho de um artigo, escrito para este livro.'),
        ],
        q: 'A anáfora ajuda a apresentar o velho como alguém',
        right: [
          'teimoso',
          'Cada “ainda que” põe um obstáculo no caminho. No fim dos três, a porta sobe.',
        ],
        wrong: [
          [
            'saudoso',
            'O ofício é antigo, e o leitor talvez sinta saudade. Ele está ocupado com a tabuleta.',
          ],
          ['generoso', 'O presente, a poltrona, é da filha para ele.'],
          ['distraído', 'Seria um modo de explicar maio. Mas quem abre às sete sabe o que faz.'],
          ['cansado', 'É o que a poltrona supõe. Ele não se sentou nela.'],
        ],
      },
      {
        text: [
          'A feira passa para o domingo. “É um erro **terrível**”, disse o feirante Rosendo. Falaram dois vereadores, um padeiro e, **finalmente**, a autora do projeto, que agradeceu à plateia o “**belo** barulho”. O peixe será vendido **apenas** à sombra. Quem mora na praça ganha um sábado **decente**.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Que palavra mostra a opinião de quem escreveu a notícia?',
        right: ['“Decente”', 'Nenhum entrevistado disse isso. O repórter deve morar na praça.'],
        wrong: [
          ['“Terrível”', 'A opinião é de Rosendo, e das fortes. As aspas a devolvem a ele.'],
          ['“Finalmente”', 'Pode ser um suspiro de alívio. Aqui só diz quem falou por último.'],
          ['“Belo”', 'Está entre aspas: a autora do projeto tem ouvidos generosos.'],
          ['“Apenas”', 'Informa uma regra da feira, que vale até para quem não gosta dela.'],
        ],
      },
      {
        text: [
          list(
            '**Bruna:** Trinta dias de obra? Já vi esse filme. Dura noventa.',
            '**Hugo:** Todo mundo sabe que o ferro daquela ponte está podre. Pesquisem.',
            '**Dalva:** Parabéns pela reportagem, clara e equilibrada.',
            '**Jairo:** kkkk vocês não leem nada. Contrato no mural da prefeitura, página 3: multa por dia de atraso.',
            '**Marisa:** Trabalho com pontes há doze anos e confio nessa empresa.',
          ),
          source('Comentários escritos para este livro.'),
        ],
        q: 'Qual comentário dá ao leitor um meio de conferir o que diz?',
        right: [
          'O de Jairo',
          'Os modos são ruins, e a página é a 3. Dá para ir até o mural e ver.',
        ],
        wrong: [
          ['O de Bruna', 'A experiência pode ser verdadeira. Que obra foi aquela, e quando?'],
          ['O de Hugo', '“Pesquisem” manda o leitor procurar, e não diz onde.'],
          ['O de Dalva', 'É gentil com o repórter. Sobre a ponte, não acrescenta nada.'],
          [
            'O de Marisa',
            'Doze anos de ofício dão vontade de acreditar. Falta dizer em que a confiança se apoia.',
          ],
        ],
      },
      {
        text: [
          'Senhor redator, a moça da foto da página 5 não é “uma freguesa da padaria”. Sou eu, em 1974. Não precisa consertar nada, nem mandar repórter: a casa já encheu de vizinhos. Meu marido, que não enxerga mais, pediu que eu lhe contasse a fotografia três vezes. Fazia anos que não me chamava de moça. Essa eu fico lhe devendo. *Joaquina*',
          source('Carta escrita para este livro.'),
        ],
        q: 'Com essa carta, a leitora quer, principalmente,',
        right: [
          'agradecer uma publicação',
          'Por causa de uma foto, ela voltou a ser chamada de moça. É dessa dívida que fala.',
        ],
        wrong: [
          [
            'corrigir uma informação',
            'A legenda estava errada, e ela começa por aí. Depois, deixa o erro em paz.',
          ],
          [
            'completar uma notícia',
            'Agora se sabe quem é a moça e de que ano é a foto. Isso é o caminho da carta, e não a chegada.',
          ],
          ['pedir uma reportagem', 'De repórter, ela pede distância. A sala está cheia.'],
          [
            'contestar uma opinião',
            'A foto não defendia nada. Quem mudou de opinião talvez tenha sido o marido.',
          ],
        ],
      },
      {
        text: [
          '**Deixem a sesta em paz**',
          'O comércio quer abrir ao meio-dia. Sou contra. O sol dessa hora derrete o sorvete antes do troco, e os próprios lojistas contaram onze fregueses numa semana de teste. Dirão que cidade grande não dorme. Pois que venha descansar na nossa.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Para sair no jornal como artigo de opinião, falta a esse texto',
        right: [
          'uma assinatura',
          'Alguém diz “sou contra”. O leitor quer saber quem é, e o jornal também.',
        ],
        wrong: [
          ['uma posição', 'Está na segunda frase, e em duas palavras.'],
          ['um argumento', 'Onze fregueses numa semana são um argumento, além do sorvete.'],
          ['um título', 'Vem em cima, e já tomando partido.'],
          [
            'um assunto público',
            'Uma sesta parece coisa de cada um. O horário das lojas é de todos.',
          ],
        ],
      },
      {
        text: [
          'Em março, este jornal chamou o novo parque de desperdício. Tinha números, e a soma estava certa. No domingo, mandamos alguém contar os bancos vazios, para um segundo editorial. Ele não achou onde sentar. Ocupamos hoje a mesma página e o mesmo espaço daquele dia, para que ninguém deixe de ver.',
          source('Editorial escrito para este livro.'),
        ],
        q: 'A finalidade principal desse editorial é',
        right: [
          'voltar atrás numa opinião',
          'O jornal errou em público e desfaz o erro no mesmo lugar, com o mesmo tamanho.',
        ],
        wrong: [
          [
            'divulgar um parque da cidade',
            'Depois disso, mais gente irá ao parque. Ele entra como prova de um engano.',
          ],
          ['cobrar o custo de uma obra', 'Foi o que se fez em março.'],
          [
            'pedir mais bancos para o público',
            'Faltou lugar para um repórter. Dali sai uma confissão, e não um pedido.',
          ],
          [
            'defender os números publicados',
            'A soma continua certa, e o jornal o lembra. O que caiu foi a conclusão.',
          ],
        ],
      },
      {
        text: [
          'Este jornal defende que a biblioteca abra à noite. Quem trabalha de dia também tem direito a um romance de quinhentas páginas. Nada mais havendo a tratar, encerrou-se a sessão. A cidade gasta doze lâmpadas por noite para iluminar um general de bronze. Duas delas bastariam aos leitores.',
          source('Editorial escrito para este livro, com um engano.'),
        ],
        q: 'Romilda, a revisora, riscou desse editorial uma frase que pertencia a',
        right: [
          'uma ata',
          '“Nada mais havendo a tratar” é o jeito como as reuniões se despedem no papel.',
        ],
        wrong: [
          ['uma resenha', 'O romance só aparece pelo peso. Ninguém diz se é bom.'],
          [
            'um anúncio',
            'Fala-se em gastos e lâmpadas, mas ninguém as vende. É o argumento do jornal.',
          ],
          ['um convite', 'Chamaria o leitor para uma noite marcada.'],
          ['uma notícia', 'As doze lâmpadas são um fato, e servem à opinião. Podem ficar acesas.'],
        ],
      },
    ],
  },
} satisfies Section;
