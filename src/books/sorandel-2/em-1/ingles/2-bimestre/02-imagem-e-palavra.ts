/*
 * Builds the lesson on images and words as one topic() value, created on import. A sign painter's
 * weekly orders come first and set the plan for the rest: the first three days supply the icon,
 * the index and the symbol, and Thursday's order, trust, is held back to introduce anchoring. The
 * bank's tree then appears with two captions, one before the storm and one after, to show the same
 * drawing changing its meaning. The exercises take up these cases again, with a sorting game in
 * place of the word pairs used by the topics on either side. The questions ask the pupil to make
 * new signs and captions.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';
import { classify, sentences, statements, wall } from './pieces.ts';

/**
 * Fish, steam and cross keep one order in the notebook, the figure, its caption of weekdays and
 * the table, so moving one order means moving it in all four. In classify, each answer repeats one
 * of the two options letter for letter, four items for each. The close cases carry the lesson:
 * small print is "Verbal" because it is words, but the size of the letters is "Não verbal". The
 * odd word in each sentence is wrong for the reason given beside it: "know" fails because
 * "everybody" takes "knows", and "images" because "this" takes one thing. An edited translation
 * needs both checked again.
 */
export default topic({
  id: 't2',
  title: 'A imagem e a palavra',
  skills: ['EF09LI05'],
  reading: [
    callout(
      'Isatu’s orders for the week',
      '**Monday.** Foday sells fish. Paint a fish.',
      '**Tuesday.** Mr. Sorie sells soup. Last year I painted the soup, and people saw a lake. Paint the [[steam|vapor]].',
      '**Wednesday.** The [[pharmacy|farmácia]] wants its green cross again. A cross doesn’t look like medicine, but everybody knows it.',
      '**Thursday.** The bank wants “[[trust|confiança]].” How do you paint trust?',
    ),
    source('Caderno escrito para este livro.'),
    'Isatu pinta placas em Freetown, capital de Serra Leoa. Na mesma rua há quem leia inglês, quem leia pouco e quem nunca leu, e todos compram sopa. Por isso ela trabalha com duas linguagens. A **verbal** é feita de palavras, escritas, ditas ou cantadas. A **não verbal** é todo o resto: a cor, o desenho, o gesto, a música, até o tamanho das letras.',

    heading('Três jeitos de apontar'),
    figure('02-placas.svg', {
      alt: 'Três placas penduradas. Na primeira, um peixe. Na segunda, uma tigela da qual sobe vapor. Na terceira, uma cruz verde.',
      caption: 'Segunda, terça e quarta-feira.',
    }),
    'As três placas dizem o que se vende ali, e cada uma chega lá por um caminho. Quem os separou foi o filósofo americano Charles S. Peirce.',
    table(
      ['Nome', 'Como ele aponta', 'Exemplo'],
      ['**Ícone**', 'Parece com a coisa', 'O peixe de Foday'],
      ['**Índice**', 'Foi causado por ela', 'O vapor: há algo quente embaixo'],
      ['**Símbolo**', 'As pessoas combinaram', 'A cruz verde'],
    ),
    'A rigor, na placa da sopa Isatu pintou o retrato de um índice. O índice mesmo sobe do prato.',
    'Para não trocar os nomes, faça ao desenho três perguntas. Você parece com a coisa? Foi ela que deixou você aí? Ou alguém me ensinou? Pegadas na lama são um índice, porque um pé passou. A pomba da paz é um símbolo: nenhuma pomba assinou tratado.',
    'E o que se combina num lugar pode não valer no outro. Uma escola quis uma coruja na placa, porque em muitos países ela quer dizer sabedoria. Isatu perguntou na vizinhança. Para boa parte da rua, coruja era mau agouro. A escola ficou com um lápis.',

    heading('Quinta-feira: a confiança'),
    'Confiança não tem cara, nem solta vapor. Isatu pintou uma árvore enorme. O primeiro freguês entrou no banco e pediu mudas de manga.',
    'A culpa não era da árvore. Uma imagem sozinha diz muitas coisas ao mesmo tempo. Isatu subiu de novo na escada e escreveu embaixo:',
    callout('Na placa do banco', 'We were here before your grandmother.'),
    'Agora a árvore queria dizer uma coisa só: somos antigos, pode confiar. O francês Roland Barthes deu a isso um nome de porto, **ancoragem**. A imagem balança, e o texto a prende num sentido.',
    'Em 2023, a árvore mais famosa de Freetown, a Cotton Tree, caiu numa tempestade, depois de séculos de pé. A cidade ficou triste, e o banco ficou com um problema na parede. Isatu não tocou no desenho. Trocou a frase:',
    callout('Na placa do banco, depois da tempestade', 'We are [[still|ainda]] here.'),
    'A mesma tinta, outra árvore. A de antes era velha. A de agora resiste.',
    wall(
      2,
      'A segunda palavra chegou na segunda-feira, e as apostas mudaram: um hotel, uma água mineral, um restaurante de peixe. Weslen notou o que ninguém tinha notado. Atrás do muro passa o rio de verdade. Nesse anúncio, a imagem já estava lá. Falta saber para onde o texto vai puxar a âncora.',
    ),
  ],

  activities: [
    classify(
      2,
      {
        title: '🗂️ Verbal ou não verbal?',
        instruction: 'Que linguagem cada recurso usa?',
        options: ['Verbal', 'Não verbal'],
      },
      [
        'O refrão cantado de um comercial de rádio',
        'Verbal',
        'Cantadas ou escritas, são palavras. A melodia é que não é.',
      ],
      [
        'O tamanho das letras de uma placa',
        'Não verbal',
        'As letras formam palavras. O tamanho grita ou cochicha, e isso não está no dicionário.',
      ],
      [
        'O vermelho no fundo de um cartaz de liquidação',
        'Não verbal',
        'A cor apressa antes que se leia qualquer coisa.',
      ],
      ['“We are still here”, embaixo de uma árvore', 'Verbal', 'É a frase que ancora o desenho.'],
      [
        'O cheiro de pão que a padaria solta na calçada',
        'Não verbal',
        'É um índice, e dos mais eficientes: o pão está mesmo lá dentro.',
      ],
      ['O preço dito em voz alta pelo vendedor', 'Verbal', 'Falada, a palavra continua palavra.'],
      [
        'As letras miúdas no pé do anúncio',
        'Verbal',
        'Quase ninguém lê, e são palavras do mesmo jeito. Às vezes, as mais importantes.',
      ],
      [
        'O sorriso da pessoa na foto',
        'Não verbal',
        'Um rosto fala sem palavras. O que ele vende, a legenda conta.',
      ],
    ),
    sentences(
      2,
      [
        'Pinte vapor, não sopa.',
        'Paint steam, not soup.',
        'isn’t',
        'Entre duas coisas que se opõem basta “not”. “Isn’t” precisaria de um sujeito.',
      ],
      [
        'Todo mundo conhece este símbolo.',
        'Everybody knows this symbol.',
        'know',
        '“Everybody” são muitos, e o verbo vai no singular: everybody knows.',
      ],
      [
        'As palavras mudam esta imagem.',
        'Words change this image.',
        'images',
        'Fala-se das palavras em geral, e em inglês isso dispensa o artigo: words. Depois de “this” vem uma coisa só.',
      ],
    ),
    statements(
      2,
      [
        'Um símbolo se entende sem que ninguém ensine.',
        false,
        'É o contrário: ele vale porque as pessoas combinaram. A coruja mostrou o que acontece com quem não estava na conversa.',
      ],
      [
        'Marcas de pneu na areia são um índice.',
        true,
        'O carro passou e as deixou. Elas não se parecem com ele.',
      ],
      [
        'A mesma imagem pode vender coisas diferentes.',
        true,
        'Depende do texto que a ancora. A árvore já foi velhice e já foi resistência.',
      ],
      [
        'A ancoragem acontece quando o desenho repete o que a frase diz.',
        false,
        'Ela acontece quando a frase escolhe um dos sentidos do desenho.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Isatu precisa de uma placa para quem conserta relógios, e o cliente não quer relógio nenhum no desenho. Que índice ela poderia pintar?',
      hint: 'Pergunte o que esse trabalho deixa para trás. Um barbeiro deixa cabelo no chão; um sapateiro, um freguês esperando de meia. O índice é um rastro, ou um efeito. O que acontece com as pessoas quando o relógio delas para?',
    },
    {
      ask: 'Um desenho mostra um cachorro dormindo diante de uma porta. Escreva duas legendas em inglês: uma vende a porta, a outra vende o tapete.',
      hint: 'Um barco em terra seca aceita “Ready for the rain”, que vende o barco, e “Closed until November”, que avisa das férias. Pergunte de cada vez: o que o leitor vai olhar primeiro, depois desta frase?',
    },
    {
      ask: 'Um cartaz traz um par de botas cheias de flores e nenhuma palavra. Invente três donos para ele, e dê uma frase a cada um.',
      hint: 'Uma escada encostada numa nuvem já serviria a uma escola, a um pintor e a uma festa junina. Os donos precisam ser bem diferentes. A frase de cada um pode ter quatro palavras, desde que mude as botas.',
    },
    {
      ask: 'Que sinal, gesto ou desenho da sua cidade um visitante não entenderia? Explique-o a ele em inglês, em uma ou duas frases.',
      hint: 'Numa vila de pescadores inventada, um pano na janela avisa que há peixe. Para quem chega: “A cloth in the window means fresh fish.” O verbo “means” já faz metade do serviço. Escolha algo que você só sabe porque alguém lhe ensinou.',
    },
  ],
});
