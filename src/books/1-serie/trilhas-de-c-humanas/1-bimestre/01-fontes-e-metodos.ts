/*
 * Builds one complete lesson on historical sources and research methods as a single nested value
 * and exports it. The helpers from the book module wrap headings, lists, tables, figures and
 * quoted texts, while the local games module supplies the memory game, the speed quiz and two
 * shared strings. The helper calls nested in the argument are evaluated first, in written order,
 * and their results go into one call to topic when the module loads. The reading introduces the
 * terms that the activities, the open questions and the final quiz then test, so a definition
 * changed there has to be followed through the later sections.
 */
import {
  callout,
  figure,
  heading,
  list,
  match,
  sortZones,
  source,
  steps,
  table,
  topic,
} from '#book/write.ts';
import { memoryGame, pairsMissing, placing, speedQuiz } from './games.ts';

/**
 * Answers in the speed quiz are zero-based positions in options: the poronga item has answer 2,
 * which selects 'Material', so reordering options means renumbering answer. The final quiz works
 * differently: right stands apart from the four wrong entries, each a pair of option text and
 * explanation, and key carries one letter per question, five for five, so its length must follow
 * the question list. The matching activity writes its total into the messages ("4 pares", "de 4"),
 * so a fifth pair needs both texts edited, whereas the sorting texts use {total}, here 5 + 3 = 8
 * items. In each table the first array is the header row.
 */
export default topic({
  id: 'b1',
  title: 'Fontes e métodos',
  skills: ['CHSOA1C1'],

  reading: [
    'Há um roçado de macaxeira no fim do ramal. Uma pesquisadora mede a umidade da terra. Outro quer saber por que a família só planta depois de consultar a avó. Os dois fazem ciência, mas só ele pode ouvir do seu objeto de estudo: “O senhor entendeu tudo errado.”',
    heading('Tópico 1 · Como se estuda gente'),
    'As **Ciências Naturais** investigam a matéria e a vida. As **Ciências Humanas** (História, Geografia, Sociologia e Filosofia) investigam o que as pessoas fazem, pensam e constroem juntas. Esse trabalho tem dificuldades próprias:',
    list(
      'Quem sabe que é observado muda de conduta.',
      'O pesquisador faz parte da sociedade que estuda e tem as suas preferências.',
      'Um acontecimento não se repete igual para ser visto de novo.',
      'O mesmo gesto quer dizer coisas diferentes em cada cultura.',
      'Há experiências que seriam possíveis, mas fariam mal a alguém.',
    ),
    'Nada disso transforma pesquisa em palpite. O pesquisador segue um **método**, um caminho que outros podem conferir. Quem escolhe o método é a pergunta.',
    table(
      ['Método', 'O que faz'],
      ['Quantitativo', 'Conta e calcula: quantas famílias do ramal vivem da roça?'],
      ['Qualitativo', 'Escuta e interpreta: o que plantar significa para elas?'],
      ['Documental', 'Examina registros originais: o que dizem as atas da associação?'],
      ['Bibliográfico', 'Estuda obras publicadas: o que outros autores já concluíram?'],
      ['Comparativo', 'Põe casos lado a lado: por que em Brasiléia foi diferente?'],
    ),
    heading('Tópico 2 · As pistas do passado'),
    'Todo vestígio da vida humana pode virar **fonte histórica**. A **fonte primária** vem da época estudada ou de quem a viveu. A **fonte secundária** é feita depois, por quem analisa as primárias. Pela forma, uma fonte é escrita (um diário), oral (um depoimento), visual (um retrato) ou material (uma ferramenta).',
    figure('01-fontes.svg', {
      alt: 'Uma carta, uma moeda e um retrato, as fontes primárias, apontam para um livro aberto, a fonte secundária.',
      caption: 'O livro de História é escrito a partir dos vestígios.',
    }),
    'Ser primária não é ser verdadeira. Há fontes que exageram, que se contradizem e até que fingem uma origem que não têm. E toda fonte tem **silêncios**: alguém ou algo ficou de fora. Quem a lê também pode errar, pondo numa época as ideias de outra. É o **anacronismo**.',
    callout(
      'No Acre',
      'O livro de contas de um seringal registra cada quilo de borracha e cada dívida. Não registra o medo, a saudade nem o que os indígenas da região sabiam da mata. Para isso, é preciso ouvir os mais velhos. Quando o saber de um povo é desprezado até sumir, fala-se em **epistemicídio**.',
    ),
    'Diante de um pergaminho ou de uma mensagem no grupo da família, o interrogatório é o mesmo:',
    steps(
      'Quem produziu? Comece sempre por aqui.',
      'Quando foi feito?',
      'Onde aconteceu?',
      'Foi feito para informar, vender, convencer ou fazer rir?',
      'Está inteiro, ou alguém cortou e alterou?',
    ),
    'Por fim, compare com outras fontes que não tenham copiado a primeira.',
  ],

  activities: [
    sortZones('b1', {
      title: 'Primária ou secundária?',
      instruction: placing,
      check: 'end',
      zones: [
        {
          key: 'primary',
          emoji: '📜',
          label: 'Fonte primária',
          items: [
            'Carta de um soldado da borracha, de 1943',
            'Fotografia do porto de Xapuri, de 1910',
            'Moeda do Império, de 1870',
            'Pintura de uma rua, feita no local em 1825',
            'Diário de uma professora, de 1960',
          ],
        },
        {
          key: 'secondary',
          emoji: '📚',
          label: 'Fonte secundária',
          items: [
            'Livro de 1995 sobre a Revolução Acreana',
            'Artigo acadêmico de 2010 sobre a abolição',
            'Documentário de 2020 sobre o Egito antigo',
          ],
        },
      ],
      words: {
        empty: '⚠️ Mova pelo menos um item para uma categoria antes de verificar!',
        right: '✅ Parabéns! Todos os {total} itens classificados corretamente!',
        wrong:
          '❌ {correct} de {placed} corretos. Itens em vermelho estão na categoria errada. Tente corrigir!',
      },
    }),
    memoryGame('b1', {
      title: 'Memória do pesquisador',
      symbol: '❓',
      pairs: [
        ['Fonte primária', 'Vem da época estudada'],
        ['Fonte secundária', 'Analisa os vestígios depois'],
        ['Fonte oral', 'Depoimento falado'],
        ['Fonte material', 'Objeto ou construção'],
        ['Método quantitativo', 'Conta e calcula'],
        ['Método qualitativo', 'Escuta e interpreta'],
        ['Método documental', 'Examina atas e registros'],
        ['Método bibliográfico', 'Estuda obras publicadas'],
      ],
      words: {
        found: '✅ Par encontrado! {found}/{total} pares. Continue!',
        done: '🏆 Parabéns! Todos os {total} pares encontrados em {attempts} tentativas!',
      },
    }),
    match('b1', {
      title: 'Cada pesquisa com seu método',
      instruction: 'Toque em um método e depois na pesquisa que o usa.',
      check: 'end',
      pairs: [
        ['Quantitativo', 'Calcular a taxa de abandono escolar'],
        ['Qualitativo', 'Entrevistar parteiras sobre o ofício'],
        ['Bibliográfico', 'Discutir os livros de Milton Santos'],
        ['Documental', 'Ler no arquivo as cartas de Pedro II'],
      ],
      words: {
        open: pairsMissing,
        right: '✅ Perfeito! Todos os 4 pares conectados corretamente!',
        wrong: '❌ {correct} de 4 corretos. Tente reiniciar e refazer!',
      },
    }),
    speedQuiz('speed-b1', {
      title: 'Quiz relâmpago: pistas',
      words: { wrong: '❌ Errado. A resposta certa era: {answer}.' },
      ends: [
        'Excelente! Você domina as Ciências Humanas!',
        'Bom! Revise os conceitos que errou.',
        'Reveja o conteúdo do Bloco I. Você consegue!',
      ],
      items: [
        {
          text: 'Uma poronga, a lamparina do seringueiro, é que tipo de fonte?',
          options: ['Visual', 'Oral', 'Material', 'Escrita'],
          answer: 2,
        },
        {
          text: 'Sua avó conta como foi a primeira noite com luz elétrica no ramal. Que fonte é essa?',
          options: [
            'Primária e oral',
            'Secundária e oral',
            'Primária e visual',
            'Secundária e visual',
          ],
          answer: 0,
        },
        {
          text: 'Muitos jovens deixam o município. O que o método qualitativo ajuda a entender?',
          options: [
            'Quantos eles são',
            'Que idade média eles têm',
            'Quanto gastam na viagem',
            'Como vivem a despedida',
          ],
          answer: 3,
        },
        {
          text: 'Proibidos de ensinar suas curas, os pajés morrem sem aprendizes. Que nome tem essa perda?',
          options: ['Anacronismo', 'Epistemicídio', 'Contradição', 'Silêncio'],
          answer: 1,
        },
        {
          text: 'O que se pergunta primeiro a uma fonte?',
          options: ['Para que serve', 'Se está inteira', 'Quem a produziu', 'De onde veio'],
          answer: 2,
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um objeto antigo da sua casa. O que ele conta sobre a sua família, e o que ele cala?',
      hint: 'Descubra quem o usou e para quê. Depois anote uma pergunta que só uma pessoa poderia responder.',
    },
    {
      ask: 'Você quer entender por que alguns colegas faltam na época das chuvas. Monte uma pesquisa com dois métodos.',
      hint: 'Separe o que dá para contar na lista de chamada do que só aparece numa conversa.',
    },
  ],

  quiz: {
    id: 'b1',
    key: 'BCBCC',
    questions: [
      {
        text: [
          'Terceira semana no mercado. Quando abro o caderno, os feirantes baixam a voz; por isso anoto tudo depois, no ônibus. Hoje perguntei a duas vendedoras como decidem quem pode levar fiado. Escrevi duas páginas sobre a bondade de dona Suely e meia linha sobre a outra. Reli à noite e ri de mim. Dona Suely me dava banana frita quando eu saía da escola. Um químico não deve favor ao sal que pesa.',
          source('Caderno de uma pesquisadora, escrito para este livro.'),
        ],
        q: 'Estudar gente traz dificuldades que um químico não tem. Qual delas entortou a anotação de hoje?',
        right: [
          'O pesquisador tem laços com quem observa.',
          'A banana frita da infância pesou mais do que as respostas. Perceber isso já é parte do método.',
        ],
        wrong: [
          [
            'As pessoas mudam quando são observadas.',
            'Os feirantes baixam mesmo a voz, mas esse problema ela contornou: escreve no ônibus.',
          ],
          [
            'O mesmo gesto muda de sentido em cada grupo.',
            'Vender fiado pode querer dizer muita coisa. Ela nem chegou a comparar esses sentidos.',
          ],
          [
            'O acontecimento não se repete para ser revisto.',
            'O mercado abre amanhã, e as duas vendedoras estarão lá.',
          ],
          [
            'A experiência pode fazer mal a quem participa.',
            'A ética protege quem é estudado. Aqui houve uma conversa, e o prejuízo foi da anotação.',
          ],
        ],
      },
      {
        q: 'Uma equipe grava 200 entrevistas longas com castanheiros de uma reserva. O relatório interpreta, pelas palavras deles, o que é “viver bem”. Qual foi o método?',
        right: [
          'Qualitativo',
          'O que define o método é a busca de sentidos, e não o número de entrevistas.',
        ],
        wrong: [
          ['Quantitativo', 'Duzentos é muita gente, mas as respostas não viraram cálculo.'],
          ['Documental', 'Esse examina registros que já existiam, como atas e cartas.'],
          ['Comparativo', 'Faltaria um segundo caso para pôr ao lado da reserva.'],
          ['Bibliográfico', 'A equipe foi a campo, em vez de estudar obras publicadas.'],
        ],
      },
      {
        q: 'Em 1500, Pero Vaz de Caminha contou ao rei, numa carta, o que viu e ouviu na praia. Hoje um professor lê essa carta em voz alta. Para quem estuda a chegada dos portugueses, a carta é uma fonte…',
        right: ['primária e escrita.', 'Foi posta no papel na época, por quem estava lá.'],
        wrong: [
          ['primária e oral.', 'Ler em voz alta não transforma uma carta em depoimento falado.'],
          ['secundária e oral.', 'Assim seria a palestra de um historiador sobre 1500.'],
          ['secundária e escrita.', 'Esse é o caso do livro didático que comenta a carta.'],
          ['secundária e visual.', 'Um mapa da viagem desenhado hoje é que entraria aqui.'],
        ],
      },
      {
        text: [
          'Aos sete de setembro de 1913, foi entregue ao público o trapiche novo, que poupará às mercadorias a lama do barranco. Mandou erguê-lo o coronel Severo Prates, por onze contos de réis, quantia que repetiu duas vezes no discurso. Em quarenta dias, onde havia mato, apareceram oitenta metros de madeira de lei. Tocou a banda. Serviu-se vinho às autoridades, cujos nomes seguem em folha anexa.',
          source('Ata escrita para este livro, à maneira da época.'),
        ],
        q: 'Toda fonte tem silêncios. O que esta ata deixa de contar sobre o trapiche?',
        right: [
          'Quem o construiu',
          'Madeira não “aparece” sozinha. Os convidados do vinho ganharam uma folha de nomes; os carpinteiros, nenhuma linha.',
        ],
        wrong: [
          ['Quanto ele custou', 'Onze contos de réis, e o coronel fez questão de repetir.'],
          ['Para que ele servia', 'A ata explica: as mercadorias já não passariam pela lama.'],
          ['Quem o encomendou', 'O nome do coronel vem por inteiro, com o preço ao lado.'],
          ['Quando ficou pronto', 'A data abre o documento, como convém a uma ata.'],
        ],
      },
      {
        text: [
          '**Gildete:** Gente, vacina! (*foto de um cartaz: “Nesta quinta e sexta, das 8h às 17h, vacina contra a gripe. Posto do bairro.”*)',
          '**Lindomar:** De quem é a foto?',
          '**Gildete:** Da minha prima, que é enfermeira lá. Dá para ler até o telefone da gráfica.',
          '**Lindomar:** Estou na frente do posto. Fechado. E o muro da sua foto é azul.',
          '**Gildete:** E daí?',
          '**Lindomar:** Daí que ele é branco desde o Natal.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Conferir uma fonte é fazer perguntas a ela. Qual Gildete esqueceu, antes de repassar a foto?',
        right: [
          'Quando foi feita?',
          'O muro entrega: a foto é de antes do Natal. “Nesta quinta” era outra quinta.',
        ],
        wrong: [
          [
            'Quem a fez?',
            'Isso ela sabia: a prima, que trabalha no posto. Uma fonte de confiança também envelhece.',
          ],
          [
            'Onde foi feita?',
            'O muro de outra cor faz pensar em outro posto. Mas é o mesmo, pintado depois.',
          ],
          ['Para que foi feita?', 'O cartaz queria avisar os vizinhos, e no dia certo avisou.'],
          ['Foi cortada ou alterada?', 'A imagem está inteira, com o telefone da gráfica e tudo.'],
        ],
      },
    ],
  },
});
