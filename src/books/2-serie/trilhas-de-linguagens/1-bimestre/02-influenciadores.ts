/*
 * Takes an invented sponsored post apart to show how influence works, then gives the pupil tools
 * to judge other posts. The numbered steps explain the four marks in the figure, so their order
 * must match the drawing: the caption asks about number 4, which is the notice in small print. The
 * table names three controls of the voice, and the gauge lets the pupil try the first of them. The
 * law quoted afterwards supplies the rule for the sorting activity and for the last quiz question,
 * where Deusimar fails because his notice comes only at the end.
 */
import {
  callout,
  figure,
  gauge,
  heading,
  quote,
  sortZones,
  source,
  steps,
  table,
  topic,
} from '#book/write.ts';

/**
 * The gauge's readings start at 0, 21, 41, 61 and 81 and must keep rising in certainty, since its
 * ends read “Duvida” and “Garante”; a position of 50 belongs to “costuma ajudar”. In `sortZones`
 * an item's right place is the zone that lists it, so moving an item changes the answer. The fair
 * question multiplies two columns: the actress has 3,000 followers in town, the announcer 9,000,
 * the traveller 12,000 and the comedian 8,000. The traveller wins without leading either column,
 * so that neither can be read alone. Recompute all four products before changing a number.
 */
export default topic({
  id: 'c02',
  title: 'Influenciadores',
  skills: ['EM13LP07', 'EM13LP43'],

  reading: [
    '“Gente, vocês me pediram muito!” Ninguém pediu. Mas a frase faz um milagre: transforma anúncio em favor.',
    'Zenaide tem catorze mil seguidores, um quintal com galinhas e um sabonete que uma loja lhe mandou. Inventamos a publicação dela para você desmontar.',
    figure('02-publi.svg', {
      alt: 'Tela de celular com a foto de um sabonete e a legenda “Gente! Minha pele é outra. Vocês precisam disso!”. No fim, em letra miúda, “#publi”. Quatro números marcam as partes.',
      caption: 'Quanto tempo você levou para achar o número 4?',
    }),
    steps(
      '**O chamado.** “Gente” fala com milhares como quem fala na cozinha.',
      '**O testemunho.** É um caso pessoal no lugar da prova. Quem viu a pele dela no mês passado?',
      '**A ordem.** “Precisam” vende necessidade antes de vender sabonete.',
      '**O aviso.** Chega por último, do tamanho de uma formiga.',
    ),
    'Zenaide é uma **influenciadora**: sua opinião pesa nas escolhas de quem a acompanha. Artistas de rádio já vendiam sabonete assim. A novidade está na vizinhança. Sabemos o nome das galinhas, a hora do café, o dia em que choveu no varal. Em 1956, pesquisadores da televisão deram nome a esse laço: **relação parassocial**. Parece amizade, só que apenas um dos lados conhece o outro.',

    heading('Três botões na voz'),
    'Você já viu que um *talvez* dosa a certeza. Esse é um dos botões da **modalização**, o jeito de mostrar, dentro da frase, o que pensamos do que estamos dizendo. Há outros dois.',
    table(
      ['Botão', 'Do fraco ao forte'],
      ['**Certeza**', '*pode ajudar* → *resolve*'],
      ['**Obrigação**', '*se quiser, experimente* → *você precisa*'],
      ['**Avaliação**', '*é bonitinho* → *felizmente, voltou!*'],
    ),
    gauge('certeza', {
      title: 'Gire o botão da certeza',
      instruction: 'Arraste e leia a mesma dica. A partir de que ponto você pediria uma prova?',
      ends: ['Duvida', 'Garante'],
      readings: [
        { from: 0, text: '“Tem quem diga que este chá ajuda a dormir.”' },
        { from: 21, text: '“Talvez este chá ajude a dormir.”' },
        { from: 41, text: '“Este chá costuma ajudar a dormir.”' },
        { from: 61, text: '“Este chá ajuda a dormir.”' },
        { from: 81, text: '“Este chá acaba com a insônia. Eu garanto!”' },
      ],
    }),

    heading('Anúncio com cara de anúncio'),
    quote(
      'A publicidade deve ser veiculada de tal forma que o consumidor, fácil e imediatamente, a identifique como tal.',
      'Código de Defesa do Consumidor, artigo 36',
    ),
    'O Código é de 1990, quando ninguém tinha seguidores, e vale para quem tem. O aviso deve vir à vista e no começo. O Conar, conselho que cuida da ética na propaganda, recomenda avisar também quando o pagamento foi um presente ou uma viagem.',
    'Para escolher quem vai anunciar, as marcas olham números. **Alcance** é quanta gente viu. **Engajamento** é quanta gente reagiu. Nenhum dos dois diz se a pessoa entende do assunto, nem onde moram os que a seguem. Para encher a feira de sábado em Tarauacá, um milhão de fãs em Portugal serve pouco.',
    callout(
      'A banca ganha',
      'No Brasil, apostas são proibidas para menores de 18 anos. O vídeo mostra a tela de quem ganhou; a fila dos que perderam não cabe no enquadramento. Se alguém que você conhece não consegue parar de apostar, isso é assunto de saúde, e o posto pode orientar.',
    ),
  ],

  activities: [
    sortZones('avisos', {
      title: 'Dica, anúncio ou disfarce?',
      says: { right: 'é mesmo: {zone}', wrong: 'fica em: {zone}' },
      zones: [
        {
          key: 'dica',
          emoji: '🧺',
          label: 'Dica',
          items: ['“Paguei seis reais na feira e gostei”', '“A biblioteca agora abre aos sábados”'],
        },
        {
          key: 'anuncio',
          emoji: '📢',
          label: 'Anúncio avisado',
          items: [
            '“Publicidade”, na primeira linha',
            '“A loja me deu este boné, e eu conto por quê”',
          ],
        },
        {
          key: 'disfarce',
          emoji: '🎭',
          label: 'Anúncio disfarçado',
          items: [
            '“Achei por acaso!”, num passeio pago pela marca',
            '“#publi” depois de outras trinta etiquetas',
            '“Meu segredinho”, com comissão por venda',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Faça uma lista de três pessoas que influenciam você e não têm um único seguidor. O que cada uma fez para merecer a sua confiança?',
      hint: 'Parta de uma coisa que você sabe fazer: dar um nó, temperar o feijão, driblar para a esquerda. Quem estava do lado quando aprendeu? Depois pense no que essa pessoa nunca tentou lhe vender.',
    },
    {
      ask: 'Escreva a fala de um vídeo que venda, com total sinceridade, um objeto velho da sua mochila. Use os três botões da voz.',
      hint: 'Um colega tentou com um guarda-chuva: “Provavelmente abre. Infelizmente, abre para o lado. Você precisa ter três braços.” Escolha um defeito que dê para amar.',
    },
    {
      ask: 'Uma criança de oito anos quer tudo o que o ídolo dela mostra. Como explicar que aquilo é anúncio, sem falar mal do ídolo?',
      hint: 'Lembre-se de um truque que você só enxergou depois que alguém mostrou, como a moeda atrás da orelha. Que pergunta simples faria a criança descobrir sozinha quem pagou o quê?',
    },
  ],

  curiosities: [
    '🧼 Fabricantes de sabão pagavam as radionovelas nos Estados Unidos. Daí o apelido “soap opera”.',
    '🏀 Mil seguidores parecem pouco? Experimente pôr todos na quadra da escola.',
    '🥖 Minha vizinha não tem perfil. Mas, quando elogia um pão, a padaria esvazia.',
    '🎁 Presente de marca para criador de conteúdo tem apelido: “recebido”. Raramente é de graça.',
    '📺 “Amigo” de tela é coisa antiga: nos anos 1950, já se respondia ao boa-noite da TV.',
  ],

  quiz: {
    questions: [
      {
        text: [
          'Família, senta aqui. Vocês me viram chorar quando a água entrou em casa, viram minha mãe aprender a dançar. Hoje quem precisa de vocês sou eu. A mochila que desenhei saiu! Tem três cores e um zíper que eu mesma testei na areia. Mochila melhor existe, não vou mentir. Mas, quando eu cruzar com você na rua e ela estiver nas suas costas, vou saber: essa pessoa é das minhas, estava comigo desde o começo. O primeiro lote é pequeno. Um beijo em cada um.',
          source('Fala de vídeo inventada para este livro.'),
        ],
        q: 'O principal recurso usado para convencer o público é',
        right: ['a intimidade.'],
        wrong: [['a urgência.'], ['a franqueza.'], ['a experiência.']],
      },
      {
        text: [
          '**Antes:** Gente, que alegria, o creme de cupuaçu voltou! Pode ser que ele amacie o seu cabelo. Experimentem!',
          '**Depois:** Gente, o creme de cupuaçu voltou, que alegria! Experimentem: ele amacia o seu cabelo.',
          source('Duas versões da mesma legenda, inventadas para este livro.'),
        ],
        q: 'Ao reescrever a legenda, a vendedora reforçou',
        right: ['a certeza com que afirma.'],
        wrong: [
          ['a firmeza com que ordena.'],
          ['a alegria com que avalia.'],
          ['a intimidade com que chama.'],
        ],
      },
      {
        text: [
          'A associação de feirantes tem dinheiro para um único vídeo. Para encher a feira no sábado, quer falar ao maior número possível de moradores da cidade.',
          table(
            ['Perfil', 'Seguidores', 'Moram na cidade'],
            ['Atriz', '300 mil', '1%'],
            ['Locutora', '12 mil', '75%'],
            ['Viajante', '60 mil', '20%'],
            ['Comediante', '20 mil', '40%'],
          ),
          source('Dados inventados para este livro.'),
        ],
        q: 'Com base na tabela, a associação deve procurar',
        right: ['o viajante.'],
        wrong: [['a atriz.'], ['a locutora.'], ['o comediante.']],
      },
      {
        text: [
          '12 de março. Há um ano almoço com o Jovino na tela, e ele nunca me perguntou se eu queria sal. Pintei a parede do verde que ele escolheu. Comprei a frigideira que lhe pagam para mostrar, e ela frita que é uma beleza. Hoje ele ensinou a podar maracujá. Vovó passou com a bacia, olhou a tela e disse: “Esse aí está cortando justamente os galhos que iam dar fruta”. Fui rever os vídeos antigos. No canal inteiro não aparece um maracujá maduro. Continuo almoçando com ele. A poda, aprendo com a vovó.',
          source('Diário fictício, escrito para este livro.'),
        ],
        q: 'O que fez a autora do diário mudar de atitude foi perceber que o criador de vídeos',
        right: ['pouco entendia do que ensinava.'],
        wrong: [
          ['nem sabia que ela existia.'],
          ['vinha escolhendo por ela.'],
          ['ganhava por aquilo que elogiava.'],
        ],
      },
      {
        text: [
          'Quatro moradores gravaram um vídeo na mesma lanchonete.',
          table(
            ['Quem', 'O que se ouve', 'O que recebeu'],
            ['Francinete', '“Que tapioca, meu povo! Corram!”', 'nada: pagou a conta'],
            ['Deusimar', '“Entrei por acaso…” No fim: “É publi!”', 'um mês de lanches'],
            ['Izaura', '“Publicidade: vim provar o suco.”', 'duzentos reais'],
            ['Odair', '“Ganhei este bolo da casa. Está seco.”', 'o bolo'],
          ),
          source('Caso inventado para este livro.'),
        ],
        q: 'Pelo Código de Defesa do Consumidor, a publicidade deve ser reconhecida fácil e imediatamente. Quem descumpriu essa regra?',
        right: ['Deusimar'],
        wrong: [['Francinete'], ['Izaura'], ['Odair']],
      },
    ],
  },
});
