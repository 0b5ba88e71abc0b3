/*
 * Builds one Portuguese lesson as a single data object, passed to `topic` and exported as the
 * default. The path runs from reading to practice to test: the prose shows how small words steer a
 * conclusion, `reveal` lays out connectives by the relation they express, and `gaps` then asks for
 * a connective given that relation. Open questions and a multiple-choice quiz close the lesson and
 * return to the reading's ideas, such as “até”, “só” and the label that sums up earlier text. The
 * module keeps no mutable state of its own, and its helper calls run once, when it is first
 * imported.
 */
import { callout, gaps, heading, reveal, source, table, topic } from '#book/write.ts';

/**
 * The id `c02` is typed again in `reveal` and `gaps`, so a rename touches three places. Counts are
 * hand-written too: “Nove divisórias” must match the nine entries, and a sixth gap sentence would
 * change “de 5” in the existing hints. `{answer}` and `{why}` in `words.right` bear the names of
 * item fields; filled from the first item, they read “contudo” expressa relação adversativa. Where
 * `___` opens a sentence, answer and wrong choices are capitalised alike, so case gives no clue.
 * In the quiz, `right` pairs the answer with its explanation, while `wrong` holds four one-element
 * arrays per question.
 */
export default topic({
  id: 'c02',
  title: 'Coerência e coesão',
  skills: ['EM13LP02'],

  reading: [
    'O roteiro de sábado tinha vinte segundos a mais. Ofélia pegou o lápis vermelho e só riscou palavras miúdas, dessas que ninguém acha importantes. Coube. No ar, a história era outra.',
    table(
      ['No papel', 'No ar', 'O que sumiu'],
      ['*Até* o sapo saiu da lagoa.', 'O sapo saiu da lagoa.', 'Os outros tinham saído antes.'],
      [
        'A bióloga *ainda* procura a causa.',
        'A bióloga procura a causa.',
        'Faz tempo, e ela não desistiu.',
      ],
      ['*Só* três ovos vingaram.', 'Três ovos vingaram.', 'Era pouco.'],
    ),
    'Você já sabe que a **coesão** costura as frases. Mas há pontos de costura que, além de unir, puxam o pano para um lado. Eles se chamam **operadores argumentativos**.',

    heading('Para que lado?'),
    '“Vieram dez pessoas.” É muito ou é pouco? A frase não diz. “Vieram *quase* dez” anima o dono da festa. “Vieram *apenas* dez” manda guardar as cadeiras. Repare na conta: quase dez são nove, talvez oito. Há menos gente na frase mais contente.',
    'O operador não muda o fato. Muda a conclusão a que o leitor chega com ele.',

    heading('A etiqueta do pacote'),
    '“O laboratório fechou as portas e não avisou ninguém. Esse *fechamento* durou um mês.” Agora troque a palavra: esse *abandono*, esse *descanso*, esse *descuido*. Um nome que embrulha numa palavra tudo o que foi dito antes faz um **encapsulamento**. Ele economiza espaço e, de passagem, julga. Quem cola a etiqueta decide com que cara o leitor abre o pacote.',

    heading('E a coerência?'),
    'Uma frase pode estar toda costurada e não parar em pé: “O sapo canta porque é quinta-feira; portanto, leve um casaco”. A **coerência** é o sentido que o conjunto consegue ter. Na redação, as duas costumam quebrar no mesmo lugar: um *portanto* que não conclui nada, um *além disso* que só repete.',
    callout(
      'A prova do lápis',
      'Pegue um parágrafo seu e risque todas as palavras miúdas. Leia em voz alta. O que se perdeu? Se não se perdeu nada, elas estavam de folga.',
    ),
  ],

  activities: [
    reveal('c02', {
      title: 'A gaveta dos conectivos',
      instruction: 'Nove divisórias. Quando uma se abre, a outra se fecha.',
      single: true,
      items: [
        {
          title: '➕ Aditivos',
          text: [
            '*e, nem, também, além disso, não só… mas também*',
            'Ex.: Xisto não ouviu a pergunta nem a resposta.',
          ],
        },
        {
          title: '↔️ Adversativos',
          text: [
            '*mas, porém, contudo, entretanto, no entanto, só que*',
            'Ex.: A previsão era de sol; no entanto, o Prof. Velmo chegou pingando.',
          ],
        },
        {
          title: '🔀 Alternativos',
          text: ['*ou, ou… ou, ora… ora, quer… quer*', 'Ex.: Ora o microfone chia, ora se cala.'],
        },
        {
          title: '🏁 Conclusivos',
          text: [
            '*logo, portanto, por isso, assim, por conseguinte*',
            'Ex.: O forno apitou; logo, são sete e doze.',
          ],
        },
        {
          title: '💬 Explicativos',
          text: [
            '*pois, porque, que, porquanto*',
            'Ex.: Fale mais baixo, que a massa está descansando.',
          ],
        },
        {
          title: '🧗 Concessivos',
          text: [
            '*embora, ainda que, mesmo que, apesar de, por mais que*',
            'Ex.: Por mais que procurasse, Eurico não achou o outro pé da bota.',
          ],
        },
        {
          title: '🌱 Causais',
          text: [
            '*porque, já que, visto que, uma vez que, como*',
            'Ex.: Como ninguém se oferecia, dona Zaíra leu a carta ela mesma.',
          ],
        },
        {
          title: '💥 Consecutivos',
          text: [
            '*tão… que, tanto… que, de modo que, de forma que*',
            'Ex.: Riu tanto que o ponteiro do volume encostou no fim.',
          ],
        },
        {
          title: '🎯 Finais',
          text: [
            '*para que, a fim de que, para, com o intuito de*',
            'Ex.: Forraram a parede a fim de que o eco fosse morar em outro lugar.',
          ],
        },
      ],
    }),
    gaps('c02', {
      title: 'Qual conectivo cabe?',
      instruction: 'A relação está escrita embaixo de cada frase. Toque na palavra que a expressa.',
      items: [
        {
          text: 'Fazia quarenta graus à sombra; ___, a sorveteria estava fechada.',
          hint: 'Frase 1 de 5 · Relação: **adversativa**',
          answer: 'contudo',
          wrong: ['logo', 'pois', 'além disso'],
          why: 'adversativa',
        },
        {
          text: '___ o eco não entrasse na gravação, penduraram cobertores.',
          hint: 'Frase 2 de 5 · Relação: **final**',
          answer: 'Para que',
          wrong: ['Embora', 'Já que', 'Por mais que'],
          why: 'final',
        },
        {
          text: '___ tivesse ensaiado três dias, Eurico errou o próprio nome.',
          hint: 'Frase 3 de 5 · Relação: **concessiva**',
          answer: 'Embora',
          wrong: ['Como', 'Para que', 'Porque'],
          why: 'concessiva',
        },
        {
          text: 'A mosca pousou no microfone; ___, o programa abriu com um zumbido.',
          hint: 'Frase 4 de 5 · Relação: **conclusiva**',
          answer: 'por isso',
          wrong: ['no entanto', 'ainda que', 'ou'],
          why: 'conclusiva',
        },
        {
          text: 'Feche a janela, ___ o vento está lendo o roteiro antes de nós.',
          hint: 'Frase 5 de 5 · Relação: **explicativa**',
          answer: 'pois',
          wrong: ['mas', 'portanto', 'a fim de que'],
          why: 'explicativa',
        },
      ],
      words: {
        right: '✅ Correto! “{answer}” expressa relação {why}. Ótima escolha!',
        wrong: '❌ Incorreto. Essa palavra cria outra relação. Tente outra!',
      },
    }),
  ],

  questions: [
    {
      ask: 'Escreva sobre o mesmo jogo, com o mesmo placar, uma frase de quem torcia por cada time. Só podem mudar as palavras miúdas.',
      hint: 'Experimente com uma viagem de ônibus: “Faltam ainda duas horas” e “Faltam só duas horas”. O relógio é o mesmo. No jogo, pense em quem queria mais tempo e em quem queria o apito final. “Já”, “ainda”, “apenas”, “até” e “quase” estão à disposição.',
    },
    {
      ask: 'Procure num texto de jornal ou de livro um caso de encapsulamento. Que outras duas etiquetas o autor poderia ter usado?',
      hint: 'Ele costuma vir no começo de uma frase, com “esse”, “essa” ou “tal”. Se o texto conta que alguém devolveu uma carteira e continua com “essa esquisitice”, você já sabe o que o autor acha do mundo. Troque a etiqueta por uma neutra e por uma de elogio. Qual das três você assinaria?',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          'Quando o frevo começou, o avô largou a bengala. A juíza, que tinha sentença no dia seguinte, tirou os sapatos. O padeiro dançou com farinha no cabelo, e a diretora, com o crachá. Até o goleiro saiu do canto.',
          source('Trecho de crônica escrita para este livro.'),
        ],
        q: 'Para quem conta a festa, a maior surpresa foi ver dançar',
        right: [
          'o goleiro',
          '“Até” o põe no fim da fila dos prováveis. A bengala do avô e a sentença da juíza são obstáculos, mas nenhuma palavra diz que espantaram mais.',
        ],
        wrong: [['o avô'], ['a juíza'], ['o padeiro'], ['a diretora']],
      },
      {
        text: [
          'Piedade e a irmã brigaram por causa de um gato e passaram dois anos sem se falar. No mês passado, uma em Pelotas, outra em Epitaciolândia, cada qual adotou um filhote, sem saber da outra. As duas lhe deram o nome de Desculpa. ________ acabou com a briga.',
          source('Trecho de reportagem inventada para este livro.'),
        ],
        q: 'Que etiqueta resume o que aconteceu e completa o texto?',
        right: [
          'Essa coincidência',
          'Mesmo mês, mesmo bicho, mesmo nome, e nenhuma sabia da outra: foi o acaso que resolveu tudo. A teimosia existiu, mas ela explica os dois anos de silêncio.',
        ],
        wrong: [['Essa teimosia'], ['Essa generosidade'], ['Essa esperteza'], ['Esse descuido']],
      },
      {
        text: [
          'Yago tomou o chá da avó durante uma semana. ________, a tosse passou.',
          source('Caso inventado para este livro.'),
        ],
        q: 'Melissa está convencida de que esse chá piora qualquer tosse. Como ela começaria a segunda frase?',
        right: [
          'Apesar disso',
          'Para ela, o chá atrapalhou, e a tosse passou mesmo assim. “Por isso” é como a avó contaria, e “enquanto isso” não toma partido.',
        ],
        wrong: [['Por isso'], ['Enquanto isso'], ['Além disso'], ['Em vez disso']],
      },
      {
        text: [
          'O sobrinho bateu em todas as portas da rua. O maestro tem dois violões, o padrinho tem três, e o vizinho dorme abraçado ao dele. Os três mandaram lembranças. Na sexta-feira, o rapaz já ensaiava com o violão da tia Alvina, o banquinho da tia Alvina e o chapéu da tia Alvina, que empresta até a quem não conhece.',
          source('Trecho de conto escrito para este livro.'),
        ],
        q: 'Que frase resume o caso?',
        right: [
          'Só Alvina emprestou o violão ao sobrinho.',
          '“Só” restringe a palavra que vem depois dele. Entre tantos donos de violão, ela foi a única. Emprestou também o banco e o chapéu, e a outras pessoas.',
        ],
        wrong: [
          ['Alvina emprestou só o violão ao sobrinho.'],
          ['Alvina emprestou o violão só ao sobrinho.'],
          ['Alvina só não emprestou o violão ao sobrinho.'],
          ['Alvina emprestou ao sobrinho só um violão velho.'],
        ],
      },
      {
        text: [
          '**Hortênsia:** É fresca, mas o telhado é velho.',
          '**Nereu:** Tem pomar, só que fica longe de tudo.',
          '**Galdino:** Embora o telhado seja velho, é fresca.',
          '**Kauany:** Apesar do pomar, ninguém dorme com aquele galo.',
          '**Piedade:** Por mais bonita que seja a varanda, a água não sobe.',
          source('Comentários sobre uma casa à venda, escritos para este livro.'),
        ],
        q: 'Quem está mais perto de ficar com a casa?',
        right: [
          'Galdino',
          'Há um elogio e uma queixa em cada frase. Na de Galdino, “embora” põe a queixa de lado, e o elogio conclui. Nas outras, quem conclui é o defeito.',
        ],
        wrong: [['Hortênsia'], ['Nereu'], ['Kauany'], ['Piedade']],
      },
    ],
  },
});
