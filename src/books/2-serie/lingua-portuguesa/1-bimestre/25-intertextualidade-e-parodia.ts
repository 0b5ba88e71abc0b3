/*
 * Builds a lesson on how later texts answer an older one and hands it to `topic` as a single
 * object, with the result as the module's default export. Everything is literal data, so the order
 * of the arrays is the order in which the argument unfolds. The reading sorts replies by what they
 * do to a base text: pay homage, update, correct or mock. The matching activity and the quiz then
 * reuse those same verbs as answers, so renaming one in the reading means renaming it further down
 * too. The `c25` in the topic id comes back in the activity and quiz ids.
 */
import { callout, figure, heading, list, match, source, table, topic, verse } from '#book/write.ts';

/**
 * Each quiz option pairs an answer with the feedback that explains it, and that feedback leans on
 * exact words in the passage. In the ferry parody the speaker crosses at two and is already
 * sighing at three, which is where “Uma hora fora” comes from; changing either hour makes the
 * feedback false. The fable keeps its branch, its two neighbours and its closed door, and changes
 * only the era, so altering the setting or the ending would make a wrong option defensible. The
 * question without a passage rests on the reading's table of poets, so that row must keep saying
 * the anthem borrows verses to praise the country.
 */
export default topic({
  id: 'c25',
  title: 'Intertextualidade e paródia',

  reading: [
    'Cante o Hino Nacional por dentro e pare nos bosques. Na letra oficial, “Nossos bosques têm mais vida” vem entre aspas. Essas palavras são de um estudante de dezenove anos, com saudade de casa.',
    'Você já o conhece: é Gonçalves Dias, em Portugal, escrevendo a *Canção do exílio*, em 1843. As palmeiras e o sabiá dele ficaram tão famosos que outros poetas lhe respondem há um século.',
    figure('25-palmeiras.svg', {
      alt: 'Quatro quadros com datas. Em 1843, um sabiá canta numa palmeira à beira do mar. Em 1925, a palmeira está entre prédios e um bonde. Em 1930, no lugar dela há uma macieira com etiqueta de preço. Em 1945, resta uma palmeira minúscula no horizonte.',
      caption: 'Um poema e três respostas. O que ficou da palmeira em cada uma?',
    }),
    table(
      ['Quem respondeu', 'O que fez'],
      [
        'Osório Duque-Estrada, letra do Hino Nacional (1909)',
        'Toma emprestados dois versos, para louvar o país inteiro.',
      ],
      [
        'Oswald de Andrade, *Canto de regresso à pátria* (1925)',
        'Também pede para voltar, mas a São Paulo, à Rua 15 e ao progresso.',
      ],
      [
        'Murilo Mendes, *Canção do exílio* (1930)',
        'Na terra dele, as macieiras são da Califórnia e as frutas custam uma fortuna. Sonha com um sabiá que tenha certidão de idade.',
      ],
      [
        'Carlos Drummond de Andrade, *Nova canção do exílio* (1945)',
        'Guarda um sabiá, uma palmeira e a palavra “longe”. O nome da terra, não diz.',
      ],
    ),

    heading('O que a resposta faz com o antigo?'),
    'Que paródia e paráfrase retomam um **texto-base**, você já sabe. A pergunta agora é outra: o que ele ganha ou perde com a visita?',
    list(
      '**Homenageia.** No hino, os versos continuam a elogiar a terra, agora com orquestra. Drummond fica com o mais puro da saudade.',
      '**Atualiza.** Oswald dá ao exilado uma cidade que cresce, com pressa e tudo.',
      '**Corrige.** No mesmo poema, as “palmeiras” viram “palmares”. A paisagem tinha esquecido o quilombo.',
      '**Zomba.** E de quem? Murilo não ri de Gonçalves Dias. Ri de um país que importava até as maçãs.',
    ),
    'Para descobrir, ponha os dois textos lado a lado e procure o **deslocamento**: o ponto em que o novo sai do caminho do velho. Em Murilo, é a fruta.',
    callout(
      'Complete em voz alta',
      '“Minha rua tem…, onde…” Duas palavras bastam, e você já está respondendo a um poeta de 1843.',
    ),
  ],

  activities: [
    match('c25', {
      title: 'Cinco respostas a um ditado',
      instruction:
        'O texto-base é “Quem canta seus males espanta”. Toque numa resposta e, depois, no que ela faz com ele.',
      pairs: [
        ['“Minha bisavó cantava, e tristeza não dormia lá em casa.”', 'Homenageia'],
        ['“Quem canta distrai os males. Na segunda-feira eles voltam.”', 'Corrige'],
        ['“Quem põe fone de ouvido seus males espanta.”', 'Atualiza'],
        ['“Quem canta seus vizinhos espanta.”', 'Zomba'],
        ['“A música alivia o sofrimento.”', 'Parafraseia'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um ditado ou um refrão antigo e responda a ele duas vezes: uma para homenagear, outra para corrigir.',
      hint: 'Experimente com “Devagar se vai ao longe”. Uma tartaruga o bordaria numa almofada. Já o motorista da ambulância acrescentaria uma condição. Procure para o seu ditado duas pessoas assim: a que lhe deve a vida e a que perdeu o ônibus por causa dele. O que cada uma diria?',
    },
    {
      ask: 'Se um poeta saudoso fosse da sua cidade e escrevesse hoje, o que ocuparia o lugar das palmeiras e do sabiá?',
      hint: 'Ele não escolheria o cartão-postal. De Penedo, talvez levasse o ronco da balsa às cinco da manhã, que ninguém aplaude e todos ouvem. Feche os olhos e procure um som e uma coisa alta, visível de longe. Depois, decida se o poema vai louvar, rir ou reclamar.',
    },
  ],

  quiz: {
    id: 'quiz-c25-1',
    questions: [
      {
        text: [
          'Gilda planta batata há trinta anos e canta para os netos a quadrinha de sempre, “Batatinha quando nasce se esparrama pelo chão, menininha quando dorme põe a mão no coração”. Só que do jeito dela:',
          verse(
            'Batatinha quando nasce',
            'não arreda do lugar:',
            'fica no escuro, quietinha,',
            'deixa a rama passear.',
            'Menininha quando dorme',
            'põe a mão onde calhar.',
          ),
          source('Versos escritos para este livro.'),
        ],
        q: 'Diante da quadrinha antiga, a versão de Gilda',
        right: [
          'corrige o que ela afirma',
          'Quem se esparrama é a rama. E a mão da menina, Gilda já viu dormir em muitos lugares.',
        ],
        wrong: [
          [
            'zomba de quem a canta',
            'O tom é brincalhão, mas quem a canta há trinta anos é ela mesma.',
          ],
          [
            'homenageia quem a criou',
            'Ela gosta da quadrinha, é verdade. Mesmo assim, desmente verso por verso.',
          ],
          [
            'atualiza a cena que ela pinta',
            'Os netos são de hoje. A horta e o sono continuam os de sempre.',
          ],
        ],
      },
      {
        text: [
          '“Gonçalves Dias atravessou um oceano. Eu atravessei o rio, e olhe o que me saiu”, escreveu Felisberto à irmã:',
          verse(
            'Minha terra fica em frente,',
            'vejo dela o meu quintal;',
            'vim de barca, às duas horas,',
            'comprar pregos e um jornal.',
            '',
            'São três horas. Já suspiro,',
            'já nem sei o que comi.',
            'Não permita Deus que eu morra',
            'sem sair vivo daqui!',
          ),
          source('Paródia da “Canção do exílio”, escrita para este livro.'),
        ],
        q: 'O riso dessa paródia tem por alvo',
        right: [
          'o próprio autor',
          'Uma hora fora, com o quintal à vista, e Felisberto já se despede da vida.',
        ],
        wrong: [
          [
            'o poeta romântico',
            'O penúltimo verso é dele, e continua solene. Engraçado é gritá-lo por causa de uma barca.',
          ],
          ['a cidade vizinha', 'Dela só sabemos que vende pregos. Reclamação, não há nenhuma.'],
          ['os leitores do jornal', 'O jornal foi uma compra. Ninguém chega a lê-lo no poema.'],
        ],
      },
      {
        text: [
          'A cigarra cantou o verão inteiro, no mesmo galho da fábula. A formiga passava embaixo, de bicicleta elétrica, com a mochila cheia de encomendas. Quando o frio chegou, a cigarra mandou uma mensagem: “Vizinha, sobrou alguma coisa?”. “O que você fez no verão?” “Cantei. Tive mil curtidas.” “Pois agora dance”, respondeu a formiga. E bloqueou a cigarra.',
          source('Fábula reescrita para este livro.'),
        ],
        q: 'Em relação à fábula antiga, o que essa versão desloca é',
        right: [
          'a época',
          'As mesmas duas vizinhas vivem a mesma história, agora com curtidas e encomendas.',
        ],
        wrong: [
          [
            'o desfecho',
            'O bloqueio parece novidade. É a velha porta fechada: a cigarra fica sem nada, como sempre.',
          ],
          ['o lugar', 'O galho é o da fábula, e a formiga continua embaixo.'],
          ['o narrador', 'Alguém de fora conta o caso, como nas versões antigas.'],
        ],
      },
      {
        q: 'Quem retomou versos da “Canção do exílio” para louvar o país, sem desviar o sentido deles?',
        right: [
          'Osório Duque-Estrada',
          'É o autor da letra do Hino Nacional. Lá, os versos dizem o mesmo que diziam em Coimbra.',
        ],
        wrong: [
          [
            'Oswald de Andrade',
            'Ele também quer voltar, mas põe no lugar da natureza a rua e o progresso.',
          ],
          ['Murilo Mendes', 'O país dele tem frutas importadas e preços de assustar.'],
          [
            'Carlos Drummond de Andrade',
            'Há homenagem, e não elogio ao país: a terra dele nem tem nome.',
          ],
        ],
      },
      {
        text: [
          '**Cremilda, na carta:**',
          verse(
            'Casa do alto da ladeira,',
            'que falta você me faz!',
            'Subo em sonho a rua inteira',
            'e não quero descer mais.',
          ),
          '**O filho, na resposta:**',
          verse(
            'Casa do alto da ladeira,',
            'eu também penso em você',
            'cada sábado de feira',
            'que não subo. E sei por quê:',
            '',
            'trinta quilos de batata,',
            'duas mãos e um garrafão.',
            'Como é linda, a nossa casa,',
            'vista aqui do rés do chão!',
          ),
          source('Versos escritos para este livro.'),
        ],
        q: 'Na resposta do filho, a saudade do poema de Cremilda vira',
        right: [
          'alívio',
          'Ele se lembra da casa quando não precisa subir até ela. As batatas explicam.',
        ],
        wrong: [
          ['orgulho', '“Como é linda” seria isso, sem o verso seguinte: linda, vista de baixo.'],
          ['remorso', 'Ele pensa na casa todo sábado, e pensa com muito gosto.'],
          ['receio', 'O peso das compras cansava. Medo da ladeira, ele não mostra.'],
        ],
      },
    ],
  },

  curiosities: [
    'Em 1968, Tom Jobim e Chico Buarque responderam à “Canção do exílio” com outra canção, “Sabiá”. Ela ganhou um festival, debaixo de vaias. 🎶',
    'Para testar uma paródia, cante o texto novo com a música do velho. Se sobrar uma sílaba, corte-a, ou respire mais fundo. 🎵',
    'Em 1864, Gonçalves Dias voltava doente da Europa quando o navio naufragou, já perto do Maranhão. Foi a única pessoa que não se salvou. ⚓',
  ],
});
