/*
 * Builds the schoolbook topic on what surrounds a news fact, its circumstance, cause and
 * consequence, and exports it as the module's default. The reading traces one story backwards to a
 * missing ladle, names the three ideas, then changes the headline to show that the same event can
 * move from fact to cause. The sorting activity, the open questions and a ten-question quiz apply
 * those ideas to fresh stories. Everything is literal data handed to topic() once the nested
 * helper calls have returned, and later parts refer back to earlier ones, so a change to the ladle
 * story or to the reflection box has to be followed down the object.
 */
import { callout, heading, list, source, steps, topic } from '#book/write.ts';
import { classify, reflect } from './pieces.ts';

/**
 * The quiz key has ten letters for ten questions, drawn from A to E to match one right and four
 * wrong options, each letter used twice. Options carry no letter of their own, so adding, removing
 * or reordering questions means changing the key too. Each option pairs its text with feedback
 * that cites the passage: 27 dominoes counted out of 28 makes the missing piece the cause, while
 * rain stays a circumstance. Steps run from effect to cause, so the ladle must come last. In
 * classify(), the zone holding a sentence is its answer. One hint sends pupils back to the
 * reflect() box, which must therefore stay.
 */
export default topic({
  id: 't20',
  title: 'Em volta do fato',
  skills: ['EF69LP03'],

  reading: [
    'Às oito da noite de sábado, na feira da Cadeia Velha, a banda tocava para três cadeiras e um cachorro. Às seis havia trezentas pessoas. Vamos andar para trás:',
    steps(
      'A feira se esvaziou porque a comida acabou.',
      'A comida acabou porque a fila do tacacá passou para o pastel, e a do pastel, para o milho.',
      'O tacacá acabou primeiro porque Aurélia o serviu com uma caneca, e nela cabe o dobro.',
      'Ela usou a caneca porque a concha tinha sumido.',
    ),
    'Uma concha. Quase cabe no bolso.',

    heading('Cada coisa no seu lugar'),
    'Rudá escreveu a manchete: “Some a concha do tacacá”. Com o fato escolhido, o resto da história se arrumou em volta dele:',
    list(
      '**Circunstância** é o que situa o fato: onde, quando, de que modo. *No sábado, às seis, na feira, sem que ninguém visse.*',
      '**Causa** é o que o provocou. Aqui, ninguém sabia. Rudá escreveu isso mesmo: “ainda não se sabe”.',
      '**Consequência**, ou **decorrência**, é o que o fato provocou: a caneca, as filas, a banda sozinha.',
    ),
    'A causa responde a “por quê?”. A consequência responde a “e depois, no que deu?”. Mas nem tudo o que vem depois é consequência. Naquela noite também choveu, e a concha não teve nada com isso.',

    heading('Se a manchete muda'),
    'Açucena leu e trocou o título: “Sem comida, feira fecha duas horas antes”.',
    'Agora o fato é a feira fechada. E a concha? Virou causa. Um acontecimento não nasce causa nem consequência: depende do fato que se põe no meio.',
    callout(
      'Faça a fila',
      'Escreva um fato no meio de uma folha. À esquerda, o que o provocou. À direita, o que veio dele. Embaixo, onde e quando. Veja que lado ficou vazio: é para lá que o repórter vai.',
    ),
    'Na segunda-feira, o cachorro devolveu a concha. Estava limpíssima.',
  ],

  activities: [
    classify('t20-relogio', {
      title: '🕰️ Parou o relógio da praça',
      instruction:
        'Esse é o fato. O que cada frase diz dele? Toque em uma frase, depois no lugar dela. No fim, verifique.',
      zones: [
        {
          emoji: '⬅️',
          label: 'Causa',
          items: [
            'Uma andorinha fez ninho entre as engrenagens.',
            'A palha do ninho travou a roda maior.',
          ],
        },
        {
          emoji: '📍',
          label: 'Circunstância',
          items: [
            'Foi na terça-feira, às 10h20.',
            'O relógio fica na torre, em frente à sorveteria.',
            'Tudo se passou sem nenhum barulho.',
          ],
        },
        {
          emoji: '➡️',
          label: 'Consequência',
          items: [
            'Três pessoas perderam o barco das onze.',
            'O coral almoçou às quatro da tarde.',
            'O padeiro, que se guia por ele, queimou os pães.',
          ],
        },
      ],
    }),
    reflect(
      't20',
      'Que coisa pequena já mudou o seu dia inteiro?',
      'Uma chave no bolso errado, um sapato que molhou, um bom-dia que virou conversa. Na hora, quase ninguém percebe que aquilo foi o começo. Só quando se anda para trás é que a coisa pequena aparece, com cara de inocente.',
    ),
  ],

  questions: [
    {
      ask: 'Escolha um fato de ontem e escreva uma circunstância, uma causa e uma consequência dele.',
      hint: 'Se o fato fosse “o bolo murchou”, a circunstância seria o domingo à tarde, a causa, o forno aberto cedo demais, e a consequência, um pudim inventado às pressas. Comece pelo fato em uma linha só. Depois faça três perguntas: onde e quando? Por quê? E no que deu?',
    },
    {
      ask: 'Conte uma história de trás para a frente, até chegar à primeira causa.',
      hint: 'Comece pela cena final, como “a avó dormiu na rede da vizinha”. Pergunte por quê, responda em uma frase e pergunte de novo. Quatro ou cinco passos bastam. Pare quando a resposta for pequena e um pouco boba. As melhores cadeias costumam terminar assim.',
    },
    {
      ask: 'Como saber se um acontecimento foi consequência de outro ou só veio depois dele?',
      hint: 'Apague o primeiro acontecimento e veja se o segundo continua possível. Se a luz não tivesse acabado, o sorvete teria derretido? E o carteiro, teria passado? ⚠️ Dê um exemplo seu de cada tipo, sem concha, feira nem relógio, e explique o teste que você fez.',
    },
    {
      ask: 'Escreva duas manchetes para a mesma história, mudando o fato que fica no meio.',
      hint: 'Um menino espirra, a vela apaga, e a festa canta parabéns no escuro. A manchete pode ser o espirro, a vela ou a cantoria. Escolha uma história sua com três acontecimentos em fila. Depois de cada manchete, diga o que virou causa e o que virou consequência.',
    },
    {
      ask: 'Por que um jornal deve escrever “ainda não se sabe” quando não conhece a causa?',
      hint: 'Imagine que uma canoa apareceu solta no rio e que alguém escreveu logo: “Dono esqueceu o nó”. No dia seguinte, descobre-se que a corda era velha. Quem saiu perdendo? Pense no dono, no leitor e no jornal. Depois diga o que se ganha ao deixar o espaço em branco por um dia.',
    },
    {
      ask: 'Faça a linha do tempo de um dia seu que mudou por causa de algo pequeno.',
      hint: 'Volte à caixa de reflexão deste tema e escolha uma lembrança leve. Marque na linha o momento em que tudo podia ter sido diferente. À esquerda dele, escreva a causa, se souber qual foi. À direita, ponha as consequências, da mais próxima à mais distante. Até que hora do dia elas chegaram?',
    },
  ],

  quiz: {
    id: 't20quiz',
    label: 'Contexto da notícia e ponto de vista',
    key: 'BCEAEDCABD',
    questions: [
      {
        text: [
          heading('Racha o sino da capela do Marapé'),
          'Foi na segunda-feira, com a padaria já fechada e o último ônibus ainda por passar. O noivo ajudava a puxar a corda, e o sino soltou um som de panela. No dia seguinte, sem as badaladas das quatro, a rua inteira dormiu até as nove.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Nessa notícia, a padaria fechada aparece como',
        right: [
          'uma circunstância, porque diz quando tudo se passou',
          'Padaria fechada, ônibus por passar: é um jeito de dizer que já era noite.',
        ],
        wrong: [
          [
            'uma consequência, porque vem do fato principal',
            'O que veio da rachadura foi o sono até as nove. A padaria tinha fechado antes dela.',
          ],
          [
            'o fato principal, porque abre o texto',
            'Ela está na primeira frase, mas a manchete pôs o sino no meio da história.',
          ],
          [
            'a causa, porque explica o fato principal',
            'O que explica a rachadura deve ser procurado na corda, e não no forno.',
          ],
          [
            'uma circunstância, porque diz onde tudo se passou',
            'O lugar é a capela, e está na manchete. A padaria só ajuda a saber a hora.',
          ],
        ],
      },
      {
        text: [
          'O coral ensaiou na calçada porque a porta do salão estava trancada. Estava trancada porque a chave não saía da mão de um bebê. Não saía porque ele dormia, e ninguém teve coragem de acordá-lo. Do lado de fora, a avó cantou a parte dela bem baixinho. Os grilos fizeram o resto.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'No começo dessa cadeia de causas está',
        right: [
          'o sono que ninguém quis interromper',
          'O bebê dormia, a chave ficou com ele, e o coral foi parar na calçada.',
        ],
        wrong: [
          [
            'a música que a avó cantou baixinho',
            'Ela cantou assim porque estava na calçada, perto do bebê. É o fim da história.',
          ],
          ['a porta que ninguém conseguiu abrir', 'Ela explica a calçada, e também tem uma causa.'],
          ['a chave que o bebê segurava na mão', 'Por que não a tiraram dele? A cadeia continua.'],
          [
            'o ensaio que se fez do lado de fora',
            'Esse é o fato que a cadeia explica, contado na primeira frase.',
          ],
        ],
      },
      {
        text: [
          'Às quatro da manhã, a rua ainda é larga. Às cinco, há duas barracas onde ontem se passava. “Licença!” “Olha o ovo!” Um tomate rola e some. Cada barraca quer ser atendida antes, e a que mais grita fica no fundo. Quando chega a primeira freguesa, de sacola vazia, Cauã já andou sete quilômetros.',
          source('Reportagem escrita para este livro.'),
        ],
        q: 'Essa reportagem mostra a feira pela perspectiva de quem',
        right: [
          'carrega as caixas até as barracas',
          'É ele quem pede licença, leva os ovos e anda sete quilômetros sem sair da rua.',
        ],
        wrong: [
          [
            'compra as verduras antes dos vizinhos',
            'A primeira freguesa só chega no fim, quando muita coisa já aconteceu.',
          ],
          [
            'vende os tomates no fundo da feira',
            'Quem vende espera no lugar. O olhar do texto não para de andar.',
          ],
          [
            'mora na rua e acorda com os gritos',
            'Há vozes às cinco da manhã, e ninguém ali reclama de sono.',
          ],
          [
            'varre o chão depois da última venda',
            'O tomate no chão faria pensar nisso, mas a feira ainda nem abriu.',
          ],
        ],
      },
      {
        text: [
          '**Pauta de segunda:** Por que o bebedouro da praça do Tucumã vive seco? Ouvir quem joga bola ali.',
          '**Pauta de terça:** Por que os bebedouros das praças de Rio Branco vivem secos? Ouvir quem joga bola em cada uma. Levar água.',
          source('Pautas escritas para este livro.'),
        ],
        q: 'De uma pauta para a outra, o que mudou?',
        right: [
          'A abrangência, pois o assunto foi mais longe',
          'Uma praça virou todas as da cidade. A pergunta e os olhos continuam os mesmos.',
        ],
        wrong: [
          [
            'A perspectiva, pois outras pessoas serão ouvidas',
            'Serão mais pessoas, mas do mesmo lugar: o de quem joga e tem sede.',
          ],
          [
            'O ângulo, pois a reportagem faz outra pergunta',
            'Nas duas se pergunta por que falta água. Só o número de bebedouros cresceu.',
          ],
          [
            'A causa, pois surgiu outro motivo para o problema',
            'O motivo ainda é desconhecido. É para descobri-lo que existe a pauta.',
          ],
          [
            'A consequência, pois agora alguém leva água',
            'Quem leva água é o repórter, avisado de que vai passar sede.',
          ],
        ],
      },
      {
        text: [
          'Um homem devolveu à biblioteca do Macuco um livro emprestado em 1974. *O café da bibliotecária ainda não estava coado, e os postes da rua continuavam acesos.* Ele entrou de costas, pôs o volume no balcão e saiu sem se virar. A multa daria para comprar a estante, e foi perdoada.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'A frase em itálico informa ao leitor',
        right: [
          'em que momento o fato aconteceu',
          'Café por coar e postes acesos: era muito cedo. A frase responde a “quando?”.',
        ],
        wrong: [
          [
            'de que modo o fato aconteceu',
            'O modo vem na frase seguinte: de costas, sem se virar.',
          ],
          [
            'em que lugar o fato aconteceu',
            'A rua aparece, mas o lugar já tinha sido dito: a biblioteca do Macuco.',
          ],
          [
            'por que motivo o fato aconteceu',
            'Talvez ele tenha escolhido a hora por vergonha. A frase não chega a dizer isso.',
          ],
          ['com que resultado o fato aconteceu', 'O resultado vem no fim: a multa perdoada.'],
        ],
      },
      {
        text: [
          '**Texto 1.** Às sete, a água do lago ainda está fria. Briana entra de uma vez, para não pensar. Conta trinta braçadas e volta.',
          '**Texto 2.** Senhor diretor do parque: às sete, a água do lago ainda está fria. Entro de uma vez, para não pensar, e conto trinta braçadas. Um banquinho na margem ajudaria na volta. Briana',
          source('Trecho de reportagem e carta, escritos para este livro.'),
        ],
        q: 'Os dois textos falam do mesmo lago. O que muda de um para o outro é',
        right: [
          'o gênero, que passa a ter outra finalidade',
          'O primeiro conta a manhã de Briana. O segundo é uma carta, e pede um banquinho.',
        ],
        wrong: [
          [
            'a perspectiva, que passa a ser de outra pessoa',
            'Nos dois, o lago é o de Briana. Ela só troca o “ela” pelo “eu”.',
          ],
          [
            'a abrangência, que passa a ser de outro tamanho',
            'É o mesmo lago nos dois textos, e nenhum deles fala de outro.',
          ],
          [
            'a circunstância, que passa a ser de outra hora',
            'Os dois começam às sete, quase com as mesmas palavras.',
          ],
          [
            'a causa, que passa a ter outra explicação',
            'A água está fria nos dois textos, e nenhum deles explica por quê.',
          ],
        ],
      },
      {
        text: [
          heading('Palhaço do circo perde o barco'),
          'O circo ia estrear no Macuco na quinta-feira. O mágico, resfriado, estava de nariz vermelho. Os ingressos, mais baratos desde janeiro, acabaram cedo, e as crianças contavam piadas na fila. Às sete, soube-se que o palhaço tinha ficado no porto. O dono olhou para a cadeira vazia e pediu que todos voltassem no sábado.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Qual destas informações é uma consequência do fato da manchete?',
        right: [
          'A estreia ficou para outro dia',
          'Sem palhaço, o dono preferiu esperar. O sábado veio do barco perdido.',
        ],
        wrong: [
          [
            'A plateia contou as piadas dele',
            'As crianças já contavam piadas na fila, antes de saberem da cadeira vazia.',
          ],
          [
            'O mágico usou o nariz vermelho',
            'O nariz vem do resfriado, e o mágico não queria substituir ninguém.',
          ],
          [
            'O ingresso ficou mais barato',
            'Com um artista a menos, seria justo. Mas o preço é o mesmo desde janeiro.',
          ],
          [
            'A sessão teve lugares vazios',
            'Vazia ficou a cadeira do palhaço. Os ingressos tinham acabado.',
          ],
        ],
      },
      {
        text: [
          heading('O chafariz que ninguém escuta'),
          'Dizem que o chafariz da praça canta. Inaê, do sobrado ao lado, ouviu-o pela última vez em um feriado, às cinco da manhã. A avenida foi alargada duas vezes. No ponto de táxi, seu Gerson explica: “A gente vê a água abrir a boca.” Lê-se na placa: “Aqui mora o sossego.”',
          source('Reportagem escrita para este livro.'),
        ],
        q: 'Que foto combina melhor com o ângulo dessa reportagem?',
        right: [
          'A dos carros que passam em volta da água',
          'A pergunta do texto é por que não se ouve a água. A resposta tem rodas.',
        ],
        wrong: [
          [
            'A da água que cai, vista bem de perto',
            'Ficaria bonita, e o leitor quase ouviria o chafariz. Era o contrário.',
          ],
          [
            'A da placa com a frase sobre o sossego',
            'A frase é engraçada depois de lido o texto. Sozinha, ela diz que há silêncio.',
          ],
          [
            'A de Inaê, que sorri na janela de casa',
            'Inaê é uma das vozes da reportagem. O assunto é o que a impede de ouvir.',
          ],
          [
            'A do ponto de táxi, com seu Gerson ao volante',
            'Ele conta bem o caso, mas a água ficaria fora da moldura.',
          ],
        ],
      },
      {
        text: [
          'O campeonato de dominó do Macuco parou ontem na partida final. Chovia, a plateia estava em cima das cadeiras, e o juiz, que chegou atrasado, contou as pedras. Eram vinte e sete, e deviam ser vinte e oito. Em silêncio, todos levantaram os copos. O vice-campeão demorou um pouco mais que os outros.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Qual foi a causa da interrupção do jogo?',
        right: [
          'Uma peça que sumiu de cima da mesa',
          'Faltava uma das 28 pedras. Ela talvez estivesse embaixo de um copo.',
        ],
        wrong: [
          [
            'Uma chuva que molhou os jogadores',
            'Chovia, e o jogo seguia. A chuva é uma circunstância.',
          ],
          [
            'Um juiz que chegou depois da hora',
            'Ele se atrasou, mas estava lá quando tudo parou. Foi até quem contou.',
          ],
          [
            'Uma plateia que fez barulho demais',
            'Ela subiu nas cadeiras para ver melhor. Do barulho, nada se diz.',
          ],
          [
            'Um jogador que saiu antes do fim',
            'O vice-campeão demorou a levantar o copo. Da mesa ele não saiu.',
          ],
        ],
      },
      {
        text: [
          'O correio foi para a avenida. Dizem que o prédio novo é fresco e que o escolheram pelo tamanho. Ayrton, o pipoqueiro, nunca entrou: o carrinho não passa na porta. Na praça antiga, ele vende a metade e lê o dobro. Já sabe o nome de cinco passarinhos. Dois atendem.',
          source('Reportagem escrita para este livro.'),
        ],
        q: 'Essa reportagem trata da mudança do correio mostrando sobretudo',
        right: [
          'as consequências, aos olhos de quem ficou',
          'Menos pipoca, mais leitura, cinco passarinhos: é a vida na praça depois da mudança.',
        ],
        wrong: [
          [
            'as consequências, aos olhos de quem se mudou',
            'De quem trabalha no prédio novo, só se ouve um “dizem”.',
          ],
          [
            'as causas, aos olhos de quem tomou a decisão',
            'O tamanho do prédio é um motivo. Ele passa depressa, e sem dono.',
          ],
          [
            'as causas, aos olhos de quem não foi ouvido',
            'Ayrton talvez não tenha sido ouvido. Ele conta como vive, e não por que mudaram.',
          ],
          [
            'as circunstâncias, aos olhos de quem passava',
            'Ayrton não estava de passagem. Ele continua lá, todos os dias.',
          ],
        ],
      },
    ],
  },
});
