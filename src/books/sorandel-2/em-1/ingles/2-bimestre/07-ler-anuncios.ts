/*
 * Shows how to read an advertisement twice: quickly for the general idea, then closely for a
 * single fact and for the conditions in small print. An invented penguin trip carries the
 * argument, since its loud price holds only for small children. A shop sign repeats the lesson
 * with limiting words instead of a footnote mark, and a table of false cognates explains the
 * vocabulary that could mislead a Portuguese reader. The activities reuse both advertisements and
 * then move the two ways of reading to everyday cases such as a leaflet or a pile of adverts.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';
import { classify, pairs, sentences, statements, wall } from './pieces.ts';

/**
 * The prices have to match across the poster, the figure's `alt` text and the explanations. The
 * title shouts R50, the † line limits that to children under five, and adults pay R480; one
 * statement's answer is true only because of that limit. The † must stay both in the title and at
 * the start of the note, or the reading loses the mark it tells pupils to follow. One `source`
 * credits both adverts, hence its plural and its place after the second. The `classify` rows give
 * three "Scanning" and two "Skimming", spelled as in `options`. The `wall` text assumes the prize
 * given in topic 6.
 */
export default topic({
  id: 't7',
  title: 'Ler anúncios: do título às letras miúdas',
  skills: ['EF09LI05'],
  reading: [
    'As letras eram tão pequenas que Lindiwe foi buscar um pote de água.',
    'Funciona. Um pote redondo, de vidro liso e bem cheio, engorda as letras que estão logo atrás dele. O cartaz ficava na estação de trem da Cidade do Cabo, na África do Sul. Sipho, o irmão dela, tinha cinquenta rands no bolso e queria ver pinguins. Eles existem: moram numa praia perto dali.',
    figure('07-anuncio.svg', {
      alt: 'Um cartaz com quatro números. 1: o título, See the penguins! 2: o desenho de dois pinguins. 3: o preço, enorme, R50, seguido de uma cruzinha. 4: no pé da página, linhas de letras tão pequenas que não se leem; um pote de água na frente delas aumenta duas palavras: adults R480.',
      caption: 'Por onde o seu olho começou?',
    }),
    callout(
      'SEE THE PENGUINS! ONLY R50†',
      'A comfortable bus. A guide with an [[exquisite|belíssimo]] hat. Lunch by the sea.',
      'Every Saturday, 8:30 a.m., from Platform 4. Bring [[sensible|sensatos, práticos]] shoes: the beach is all [[rocks|pedras]].',
      '† Children under five. Adults R480. Lunch is for the guide. Penguins are wild birds and may be away.',
    ),

    heading('De longe: o que querem vender?'),
    'No bimestre passado você usou o **skimming** em avisos e jornais, para pegar a ideia geral. Um anúncio já vem arrumado para isso: título, imagem, preço enorme. Em três segundos, Sipho sabia que era um passeio, que havia pinguins e que saía barato. Duas das três coisas eram verdade.',

    heading('De perto: quanto custa?'),
    'Para achar um dado serve o **scanning**. Procure os sinais que andam com a resposta: *R* ou *$* para o preço, *a.m.* e *p.m.* para a hora. E não salte a cruzinha. Às vezes ela é um asterisco; nos dois casos, é a porta dos fundos do título.',
    'Atrás dela moram as **letras miúdas** (*small print*). Ali o anúncio toma de volta, em voz baixa, o que deu aos gritos. Nem precisa de cruzinha. Na loja ao lado da estação, bastaram umas palavras sem barulho:',
    callout(
      'THE BIG SMALL SALE',
      'Hats **from** R20! **Up to** 70% off everything! A free jar of honey for every customer, **while stocks last**. (We have one jar.)',
    ),
    source('Anúncios inventados para este livro.'),
    table(
      ['A palavra miúda', 'O que ela faz'],
      ['*from*, a partir de', 'Algum chapéu custa 20. Os outros, não.'],
      ['*up to*, até', 'O desconto pode ser 70%, e pode ser 5%.'],
      ['*while stocks last*', 'Enquanto durar o estoque: um pote.'],
    ),
    'Thandi, a mais velha dos três, lê anúncio de baixo para cima. Chega ao título por último, e já não se assusta com ele.',

    heading('Palavras de vitrine que enganam'),
    '*Sensible shoes* não são sapatos que choram à toa. São sapatos sensatos, baixos e firmes. Numa loja, os **falsos cognatos** gostam de se esconder entre os elogios e as etiquetas:',
    table(
      ['Em inglês', 'Parece', 'E é'],
      ['*sensible*', 'sensível', 'sensato, prático'],
      ['*exquisite*', 'esquisito', 'belíssimo, refinado'],
      ['*large*', 'largo', 'grande: é o L das roupas'],
      ['*collar*', 'colar', 'gola; no cachorro, coleira'],
      ['*jar*', 'jarra', 'pote de vidro'],
    ),
    'Se a frase ficou estranha, desconfie primeiro da palavra. O chapéu da guia era lindo.',
    'Sipho foi pedir explicações a ela. Zodwa ajeitou o chapéu, pegou o pote e leu o cartaz até o pé. Trabalhava ali havia dois anos, e foi assim que soube do almoço.',
    wall(
      7,
      'Uma segunda frase! Ela abre com um verbo, e verbo que abre anúncio costuma ser convite: *come*, venha. Mas para onde? A lista reabriu com um circo, uma pousada e um dentista. Quem só passou os olhos parou no ponto da semana anterior e perdeu a novidade. O menino de seis anos quis saber se precisava devolver o picolé.',
    ),
  ],

  activities: [
    pairs(7, {
      'small print': 'letras miúdas',
      headline: 'título, manchete',
      'up to': 'até',
      'while stocks last': 'enquanto durar o estoque',
      jar: 'pote de vidro',
      collar: 'gola',
    }),
    sentences(
      7,
      [
        '“Os pinguins podem estar fora.” (letras miúdas)',
        'The penguins may be away.',
        'are',
        '“Away” é longe, fora. Depois de “may”, o verbo vem puro: may be.',
      ],
      [
        '“Traga sapatos sensatos.” (cartaz do passeio)',
        'Bring sensible shoes.',
        'sensitive',
        'O sapato prático é “sensible”. “Sensitive” é sensível, e isso se diz de gente e de dente.',
      ],
    ),
    statements(
      7,
      [
        'Num anúncio, “from R50” e “R50” prometem o mesmo preço.',
        false,
        '“From” é “a partir de”. O barato pode ser uma coisa só, lá no fundo da loja.',
      ],
      [
        'Quem procura no cartaz só a hora da saída está fazendo skimming.',
        false,
        'Caçar um dado é scanning. O skimming diria que se trata de um passeio.',
      ],
      [
        'Uma camisa “large” é uma camisa grande.',
        true,
        'O L da etiqueta é esse. Camisa larga, folgada, é “loose”.',
      ],
      [
        'As letras miúdas podem mudar o que o título promete.',
        true,
        'Cinquenta rands era verdade, para quem tem menos de cinco anos.',
      ],
    ),
    classify(
      7,
      {
        title: '🔍 De longe ou de perto?',
        instruction: 'Que leitura resolve cada caso?',
        options: ['Skimming', 'Scanning'],
      },
      [
        'Achar no folheto o telefone para cancelar o passeio.',
        'Scanning',
        'Você quer um dado só, e um número salta aos olhos no meio das letras.',
      ],
      [
        'Saber se o papel debaixo da porta vende seguro ou pizza.',
        'Skimming',
        'Título e figura bastam para a ideia geral.',
      ],
      [
        'Descobrir quanto paga uma pessoa de setenta anos.',
        'Scanning',
        'É um dado só. Procure o preço e, perto dele, a idade.',
      ],
      [
        'Ver se a piscina do hotel abre às segundas.',
        'Scanning',
        'Salte até “Monday”. O resto do folheto pode esperar.',
      ],
      [
        'Separar, numa pilha de dez anúncios, os que falam de viagem.',
        'Skimming',
        'Três segundos para cada um. Ninguém lê dez vezes as letras miúdas para isso.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Escreva em inglês um anúncio de três linhas para uma bicicleta sem freio. Depois escreva as letras miúdas, com o que as três linhas calaram.',
      hint: 'Para uma casa com goteira: “Fresh water in every room!” E embaixo, bem pequeno: “When it rains.” Tudo é verdade, e o título fica engraçado. Procure primeiro um jeito de elogiar o defeito.',
    },
    {
      ask: '“FREE BREAKFAST† with every room. † Coffee, bread and fruit not included.” O que sobrou desse café da manhã? Reescreva o título, em inglês, para ele não precisar da cruzinha.',
      hint: 'Outro cartaz gritava “Open all night!” e cochichava “on Fridays”. O conserto foi juntar as duas vozes: “Open on Friday nights”. Ficou menos barulhento. Pergunte o que o hóspede encontra de fato na mesa.',
    },
    {
      ask: 'Thandi lê anúncios de baixo para cima. O que ela ganha com isso, e o que ela perde?',
      hint: 'Há quem leia primeiro a última página de um livro de mistério. Essa pessoa não é enganada, nem surpreendida. Pense num anúncio que só quer fazer rir e noutro que quer a sua assinatura. Ela deveria ler os dois do mesmo jeito?',
    },
  ],
});
