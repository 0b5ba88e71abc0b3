/*
 * Builds the advertising lesson as one data object and hands it to topic() when the module loads,
 * so importing the file is all it takes to get the finished topic. The reading tells a single
 * story from Tuesday to Friday: two rival stalls give the examples for the four AIDA steps, then
 * for the target audience, then for misleading ads. The activities and notebook questions draw on
 * that story instead of explaining themselves, so their reasons mention the straw, the shade and
 * the last seats. A change to a price, a day or a slogan in the reading therefore has to be
 * followed through the exercises below it.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';
import { pairs, sentences, statements, typed, wall } from './pieces.ts';

/**
 * The 1 given to wall and to each activity helper agrees with the id t1; a copied topic needs both
 * changed. Prices interlock: the Thursday sign says 3 dollars and the straw adds 2, which makes
 * the 5 dollars on the other board, and the second statement is true only because the 3 was real.
 * Each statement carries its own true or false before its reason, unlike the first bimestre's
 * helper, which takes two separate lists. In typed, a list holds several accepted words, while
 * "action" stands alone because the AIDA order leaves one answer. Each ___ marks the gap.
 */
export default topic({
  id: 't1',
  title: 'Publicidade e persuasão',
  skills: ['EF09LI05'],
  reading: [
    'Rhonda e Marlon são irmãos e vendem água de coco no mercado de Castries, na ilha de Santa Lúcia. Um fica à esquerda do portão, o outro à direita. O coqueiro é o mesmo, e o preço também.',
    'Numa terça-feira, Rhonda vendeu quarenta cocos. Marlon vendeu dois, e um foi para Rhonda.',
    figure('01-dois-quadros.svg', {
      alt: 'Dois quadros-negros, um de cada lado de um portão. No da esquerda está escrito: Coconut water, 5 dollars. No da direita: Hey, you in the sun! Cold. Sweet. And in the shade.',
      caption: 'O mesmo coco. Em que quadro você pararia?',
    }),

    heading('Quatro degraus'),
    'O quadro de Marlon informa. O de Rhonda conversa, e ela completava em voz alta:',
    callout(
      'Hey, you in the sun!',
      'This coconut was on a tree at six o’clock this morning. It is cold and sweet, and there is [[shade|sombra]] behind this table. Come closer. Five dollars.',
    ),
    'Cada frase leva quem passa um degrau acima. Os publicitários chamam a escada de **AIDA**, pelas iniciais, e sobem por ela há mais de cem anos.',
    table(
      ['Etapa', 'O que acontece com você'],
      ['**Attention**, atenção', 'Estava andando. Parou.'],
      ['**Interest**, interesse', 'Colhido hoje, às seis? Conte mais.'],
      ['**Desire**, desejo', 'Já sente o gelado, o doce e a sombra.'],
      ['**Action**, ação', 'Sabe o que fazer: chegar mais perto, com cinco dólares.'],
    ),
    'O último degrau tem nome próprio, *call to action*: o convite para agir. Ele quase sempre começa por um verbo. *Come. Try. Call.*',

    heading('Com quem ele fala?'),
    'Rhonda não escreveu para o mundo. Escreveu para quem estava no sol. Esse é o seu **público-alvo** (*target audience*): as pessoas que o anúncio quer alcançar. Quem será o deste?',
    callout(
      'Whales don’t wait',
      'Every morning, Captain Tremaine takes twelve people to meet the [[whales|baleias]]. Most days, the whales come too. You bring a hat. We bring the mango juice. Two [[seats|lugares]] left for Thursday. Call Corinne before five!',
    ),
    source('Anúncios inventados para este livro.'),
    'Procure nele as pequenas alavancas: *you* e *we*, que já põem você no barco; *two seats left*, que apressa; *before five*, que apressa mais. E repare em *most days*, quase todos os dias. É a parte honesta. Tire essas duas palavras, e o anúncio promete o que baleia nenhuma assinou.',

    heading('Convencer não é enganar'),
    'Na quarta-feira, Marlon reagiu: *PICKED TODAY*, colhido hoje. Os cocos eram de segunda. Na quinta veio *ONLY 3 DOLLARS*, e o canudo, que ninguém anunciou, custava mais dois.',
    'Se o portão ficasse no Brasil, as duas placas seriam **publicidade enganosa** (*misleading advertising*). Ela pode mentir, como na quarta, ou calar o que importa, como na quinta. Quem a proíbe é uma lei, o **Código de Defesa do Consumidor**, de 1990. O cliente pode se queixar ao Procon, que tenta um acordo e pode multar, ou ir à Justiça, que pode obrigar a loja a pagar.',
    'E o **CONAR**, de que se fala quando um comercial causa briga? É uma entidade privada, mantida pelo próprio setor da publicidade. Ele julga as queixas e recomenda mudar ou suspender o anúncio. Lei ele não faz, nem multa.',
    'Na sexta, Marlon escreveu a verdade: *SHE IS MY SISTER. HELP.* Vendeu trinta e oito.',
    wall(
      1,
      'Só isso, em vermelho, na primeira segunda-feira. *The* é um artigo: depois dele tem de vir alguma coisa. O muro conseguiu a atenção de Porto Acre inteira sem mostrar produto nenhum. Na lista da Raylane há três apostas em sorvete. Seu Abdoral, que pintou as placas da cidade por cinquenta anos, olhou e disse que o T estava bom.',
    ),
    callout(
      'Para ler mais',
      'O Código de Defesa do Consumidor é a Lei nº 8.078, de 1990. A publicidade enganosa está no artigo 37. E o CONAR conta, no seu site, os casos que já julgou.',
    ),
  ],

  activities: [
    pairs(1, {
      shade: 'sombra',
      seat: 'lugar para sentar',
      price: 'preço',
      customer: 'cliente',
      misleading: 'enganoso',
      'target audience': 'público-alvo',
    }),
    sentences(
      1,
      [
        '“Baleias não esperam.” (passeio de barco)',
        'Whales don’t wait.',
        'isn’t',
        '“Don’t” nega o verbo que vem depois dele. Com três palavras, o slogan cabe num grito.',
      ],
      [
        '“Chegue mais perto e prove este coco.” (quadro de Rhonda)',
        'Come closer and try this coconut.',
        'tree these',
        'Dois convites, dois verbos no começo: come, try. “These” pediria mais de um coco.',
      ],
      [
        'Um bom anúncio fala com você.',
        'A good ad talks to you.',
        'yours',
        'Falar com alguém é “talk to”. E o adjetivo chega antes: good ad.',
      ],
    ),
    statements(
      1,
      [
        'O CONAR é o órgão do governo que multa quem anuncia mentiras.',
        false,
        'Ele é privado, do próprio setor, e recomenda. Quem pode multar é o Procon.',
      ],
      [
        'Um anúncio pode enganar com palavras verdadeiras.',
        true,
        'O coco custava mesmo três dólares. O que enganou foi o canudo, de que ninguém falou.',
      ],
      [
        'O público-alvo são todas as pessoas que passam pelo anúncio.',
        false,
        'São as que ele quer alcançar. Pelo quadro de Rhonda passou também quem vinha pela sombra.',
      ],
      [
        'Na AIDA, o preço vem no primeiro degrau.',
        false,
        'Não há lugar fixo para ele. Rhonda o guardou para o fim, quando o coco já parecia gelado.',
      ],
      [
        '“Two seats left” apressa o leitor até quando é verdade.',
        true,
        'O que é pouco parece valer mais. Se os dois lugares existem, a pressa é honesta, e continua sendo pressa.',
      ],
    ),
    typed(
      1,
      [
        'The people that an ad wants to reach are its target ___.',
        ['audience', 'market', 'group', 'customers'],
        'Quem está no sol, quem tem a quinta-feira livre.',
      ],
      ['Attention, interest, desire, ___.', 'action', 'É o degrau em que o leitor se mexe.'],
      [
        'An ad that says “picked today” on old coconuts is ___. (enganoso)',
        ['misleading', 'false', 'deceptive', 'dishonest', 'untrue'],
        'Enganoso: leva a pessoa a crer no que não é.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Escreva em inglês um anúncio para uma cadeira que balança sem ser de balanço. Uma frase para cada etapa da AIDA.',
      hint: 'O defeito pode ser o começo. Para um relógio atrasado: “Late again? So is this clock. You are never alone. Take it home today.” Quatro frases curtas, e nenhuma mentira. Que lado bom tem o que não funciona direito?',
    },
    {
      ask: 'Uma loja de redes pôs na vitrine “Only one left!”. Atrás do balcão há trinta iguais. O que a frase faz com quem passa, e o que diria a lei?',
      hint: 'Compare com outra vitrine: “Último dia!”, todo dia, há dois meses. A frase mexe com o medo de perder. Pergunte se a pessoa compraria do mesmo jeito sabendo do resto. A resposta costuma separar a pressa da mentira.',
    },
    {
      ask: 'A água de coco era a mesma dos dois lados do portão. O que os clientes de Rhonda levaram a mais?',
      hint: 'Pense em dois cadernos iguais, pelo mesmo preço. Um vem numa pilha. O outro, a vendedora embrulha e escreve o seu nome no papel. Liste o que muda antes, durante e depois da compra. Alguma dessas coisas cabe num copo?',
    },
    {
      ask: 'Captain Tremaine quer agora levar avós com seus netos. Que duas frases do anúncio das baleias você trocaria? Escreva as novas em inglês.',
      hint: 'Mudou o público, mudam as promessas. Um anúncio de bicicleta para quem entrega pão diz “Strong basket”. Para quem está aprendendo a andar, “It waits for you”. O que avós querem saber de um barco, e os netos nem perguntam?',
    },
  ],
});
