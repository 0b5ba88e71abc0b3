/*
 * Assembles the lesson on how a printed page steers the eye, and exports it as one `topic` object.
 * The reading starts from a notice that fails, shows it redone, and then names six tools using
 * that second version as the example, so the two figures must stay ahead of the list. Designer
 * profiles follow as slides whose `text` arrays mix a nested `figure` with plain paragraphs. The
 * activities and quiz draw on the same vocabulary, and everything is evaluated once, on import,
 * with no state of its own.
 */
import { callout, figure, heading, list, pictures, source, topic } from '#book/write.ts';
import { deck, pairs, slider } from './pieces.ts';

/**
 * The number six is stated in the reading prose, so adding or dropping a tool means changing that
 * sentence, the `list` and the matching `deck` cards. Quiz entries vary in shape: the one about
 * wrong distances has no `text` and rests on the Harry Beck slide, with a distractor, Jeffrey
 * Shaw, taken from the new media lesson. The last one uses a `figure` as its passage, so `alt`
 * must carry every fact the options test: price, day, place, hour and the faint event name. That
 * name is the answer because it comes last, tiny and nearly the background colour, after 2 reais
 * and SÁBADO.
 */
export default topic({
  id: 'c06',
  title: 'Design Gráfico',
  skills: ['EM13LGG301', 'EM13LGG701'],

  reading: [
    figure('06-aviso.svg', {
      alt: 'Um aviso pregado numa parede de tábuas. A palavra AVISO é enorme e vermelha, entre duas estrelas. Embaixo, quatro linhas em letras maiúsculas, todas iguais, dizem que o barco das seis passa a sair às cinco. Há ainda ondas, um barquinho e uma moldura.',
      caption: 'A que horas sai o barco? Conte quantos segundos você levou para achar.',
    }),
    'Na segunda-feira, onze pessoas perderam esse barco no porto de Marechal Thaumaturgo. Todas sabiam ler, e todas tinham passado pelo aviso. Uma delas, Deoclécio, o tinha escrito.',
    'No dia seguinte, Cosme se sentou ao lado da parede com um caderno e anotou para onde iam os olhos de quem chegava. Primeiro, para “AVISO”. Depois, para as estrelas. Depois, para o rio, porque lá vinha gente conhecida. Até o “cinco” não chegou ninguém.',
    'O olho não percorre um papel inteiro: dá alguns pulos e vai embora. O **design gráfico** organiza letras, imagens e vazios para que esses pulos caiam no lugar certo. Quem desenha decide três coisas: o que se vê primeiro, o que se vê depois e o que pode ficar para o fim.',

    heading('Onde o olho pisa'),
    figure('06-aviso-novo.svg', {
      alt: 'O mesmo aviso, refeito. O número 1 marca a hora, “5 h”, enorme e vermelha, no meio. O número 2 marca a linha de cima, “O barco agora sai às”. O número 3 marca a linha de baixo, pequena: “Antes era às 6”. Um barquinho preto está no canto.',
      caption: 'Siga os números. O que se vê primeiro nem está no alto.',
    }),
    'Na 1ª série, você viu um cartaz falar com quem passa de moto. Agora abra a caixa de ferramentas dele. São seis, e todas empurram o olho.',
    list(
      '**Hierarquia**: o mais importante aparece mais. A hora é enorme, e o resto espera a vez.',
      '**Tipografia**: o desenho das letras e o arranjo delas. Letra cheia de voltas convida para um casamento. Num porto, atrasa.',
      '**Cor**: uma só, bem posta, chama. Cinco brigam. E há quem não distinga o vermelho do verde, por isso ela nunca trabalha sozinha.',
      '**Espaço branco**: o vazio em volta das coisas, que pode até ser azul. Quanto mais vazio em volta de uma palavra, mais alto ela fala.',
      '**Grid**: as linhas invisíveis em que tudo se encosta. No aviso novo, as três frases começam no mesmo ponto, uma debaixo da outra, e o olho desce por ali como por uma escada.',
      '**Logo**: o sinal de quem fala. Aqui é o barquinho, pequeno e no canto. Ninguém perde a viagem por não saber de quem é o barco.',
    ),

    heading('Gente que conduziu olhos'),
    slider('slider06', 'Quatro designers', [
      {
        title: 'Harry Beck',
        label: 'Reino Unido, 1933',
        text: [
          figure('06-beck.svg', {
            alt: 'À esquerda, um barbante enrolado com oito contas espalhadas. À direita, o mesmo barbante esticado entre duas estacas, com as contas em fila, todas à mesma distância.',
          }),
          'No mapa do metrô de Londres, as linhas se torciam como as ruas lá de cima. Beck, desenhista técnico, fez uma pergunta simples: quem está debaixo da terra precisa de ruas? Esticou as linhas e pôs as estações a distâncias parecidas. O mapa ficou errado em quilômetros e certo para quem só quer saber onde descer.',
        ],
      },
      {
        title: 'Bea Feitler',
        label: 'Brasil e Estados Unidos, anos 1960 e 1970',
        text: [
          figure('06-feitler.svg', {
            alt: 'Quatro revistas abertas, em fila: uma quase vazia, uma vermelha com um círculo enorme, uma cheia de linhas e uma azul com uma lua. Embaixo, uma tesoura e um tubo de cola.',
          }),
          'Carioca, tinha vinte e poucos anos quando passou a dividir a direção de arte da revista *Harper’s Bazaar*, em Nova York. Mais tarde deu cara à feminista *Ms*. Para ela, página nenhuma existia sozinha. Depois de uma cheia, uma quase vazia; depois do sussurro, o grito. Revista tem ritmo, como música.',
        ],
      },
      {
        title: 'Aloísio Magalhães',
        label: 'Brasil, 1965',
        text: [
          figure('06-magalhaes.svg', {
            alt: 'Um muro de tijolos com desenhos de criança feitos a giz: um barco, uma pipa, um sol. Um pedaço de giz começa mais um. No chão há outros pedaços.',
          }),
          'O Rio de Janeiro fazia quatrocentos anos e precisava de um símbolo. O pernambucano Aloísio repetiu e espelhou o número 4, sem enfeite. Era tão simples que o povo o desenhava a giz nos muros, de cabeça. Poucos designers receberam elogio melhor.',
        ],
      },
      {
        title: 'Susan Kare',
        label: 'Estados Unidos, 1984',
        text: [
          figure('06-kare.svg', {
            alt: 'Uma folha de papel quadriculado com um peixe feito de quadradinhos azuis e um lápis ao lado. Numa tela pequena aparece o mesmo peixe, minúsculo.',
          }),
          'Quase todo computador só respondia a comandos digitados. No Macintosh, daria para apontar uma figura. Mas que figura? Kare comprou papel quadriculado e pintou quadradinho por quadradinho: uma lixeira, um relógio, um balde de tinta. Cada **ícone** tinha de ser entendido por alguém que nunca vira um.',
        ],
      },
    ]),
    pictures('Veja o mapa que mente bem', 'Harry Beck mapa metrô Londres 1933'),
    callout(
      'Três segundos',
      'Escreva numa folha um aviso de verdade: a reunião, o jogo, o bolo à venda. Mostre-o a um colega, conte até três e esconda. Pergunte o que ele viu. Se a resposta for “uma moldura bonita”, você já sabe por onde começar. Refaça e mostre a outra pessoa.',
    ),
  ],

  activities: [
    deck('memGrid06', 'Memória do design', [
      '🔤 Tipografia',
      '🎨 Cor',
      '⬜ Espaço Branco',
      '📐 Grid',
      '🏷️ Logo',
      '⚖️ Hierarquia',
    ]),
    pairs('matchGame06', 'O defeito e o remédio', [
      ['Tudo no cartaz tem o mesmo tamanho', 'Escolher uma coisa e deixá-la gritar'],
      ['As linhas começam cada uma num lugar', 'Encostá-las todas numa linha invisível'],
      ['Não cabe mais nem uma vírgula', 'Tirar coisas até aparecer o papel'],
      ['A letra do açougue parece de batizado', 'Procurar outra que tenha a voz do lugar'],
    ]),
  ],

  questions: [
    {
      ask: 'Escolha um papel que todo mundo ignora na sua escola. Em que ordem o olho passa por ele, e onde desiste?',
      hint: 'Faça como Cosme: fique por perto e observe três pessoas, sem avisar. No cardápio de uma cantina, por exemplo, o olho pode ir ao desenho do suco, pular para o preço mais alto e fugir. Numere os pulos num esboço do papel. O que estava no lugar em que o olho desistiu?',
    },
    {
      ask: 'Beck errou as distâncias para acertar o caminho. Desenhe o trajeto da sua casa à escola com essa mesma coragem.',
      hint: 'Liste antes o que alguém de fora precisa saber para não se perder. Para chegar a um sítio, talvez bastem uma ponte, uma mangueira e um cachorro bravo. Só o que está na lista entra no desenho, e as curvas que não mudam nada viram reta. Depois pergunte a um colega onde ele se perderia.',
    },
    {
      ask: 'Quem conduz o olho também pode escondê-lo de alguma coisa. Quando isso vira trapaça?',
      hint: 'Pegue uma embalagem qualquer e procure a menor letra. Numa caixa de biscoito, “com morango” pode ter dois dedos de altura, e “aroma artificial”, o tamanho de uma formiga. Nada ali é mentira. Imagine que você é pago para desenhar essa caixa: que tamanho daria à formiga, e o que diria ao dono da fábrica?',
    },
  ],

  curiosities: [
    'Antes dos computadores, as letras eram pecinhas de metal guardadas em caixas. As maiúsculas ficavam na caixa alta, e até hoje se chamam assim. 🔠',
    'O sinal & nasceu de duas letras abraçadas, o “e” e o “t” do latim et. Estão juntas há quase dois mil anos. Que casal! 💞',
    'Aloísio Magalhães também desenhou cédulas de dinheiro brasileiras. Algumas não tinham lado certo: de ponta-cabeça, davam na mesma. 💵',
    'Há letras feitas para placas de estrada, testadas de noite, com chuva e de carro. Duvido que a minha caligrafia passe da primeira curva. 🛣️',
  ],

  quiz: {
    id: 'q06',
    questions: [
      {
        text: [
          'A receita do pão de queijo está na parede da cozinha desde março, completa e com letra bonita. Elpídio a leu inteira, duas vezes, e pôs o queijo no fogo. É que ao lado do queijo havia uma estrelinha. Refiz o cartaz: agora há um “1” do tamanho de um prato, e junto dele está escrito “acenda o forno”. Ontem Elpídio acendeu o forno, cruzou os braços e esperou os aplausos. Do resto não leu uma linha.',
          source('Relato escrito para este livro.'),
        ],
        q: 'A nova hierarquia do cartaz fez com que Elpídio passasse a',
        right: [
          'começar pelo passo certo',
          'O “1” enorme levou o olho dele ao forno. Para o passo dois, falta desenhar o “2”.',
        ],
        wrong: [
          [
            'ler o texto até o fim',
            'Isso ele fazia antes, e duas vezes. Agora para na primeira linha.',
          ],
          [
            'saber a receita de cor',
            'Ele continua dependendo da parede, só que de um pedaço menor dela.',
          ],
          ['terminar antes dos outros', 'Ele parou depois do forno, à espera de aplausos.'],
          [
            'entender o papel do queijo',
            'O queijo saiu do fogo porque perdeu a estrelinha, e não porque foi explicado.',
          ],
        ],
      },
      {
        text: [
          'Prezada Ismênia, a placa da oficina ficou linda. O azul se enxerga do meio do rio, “Motores” vem antes do resto, e você deixou um bom pedaço de madeira em paz. Mas, desde segunda, já me encomendaram dois bolos e um buquê. Uma moça quis marcar a igreja. Ontem parei diante do “M” e contei: ele tem mais laços do que uma noiva. Eu conserto hélice. *Antenor.*',
          source('Carta escrita para este livro.'),
        ],
        q: 'O que Ismênia precisa mudar nessa placa é',
        right: [
          'a tipografia',
          'O “M” rendado fala de casamento. Com outro desenho de letra, a placa volta a cheirar a óleo.',
        ],
        wrong: [
          ['a cor', 'O azul chama de longe, como devia.'],
          ['o espaço branco', 'É o pedaço de madeira “em paz”, e Antenor gostou dele.'],
          ['a hierarquia', 'O mais importante já vem antes. Só que vem vestido de festa.'],
          ['o grid', 'Das linhas e de como se encostam, a carta não se queixa.'],
        ],
      },
      {
        q: 'Um desenho com distâncias erradas ajudou milhões de pessoas a não se perder. A ideia foi de',
        right: [
          'Harry Beck',
          'No mapa dele, o metrô de Londres tem linhas esticadas e estações espaçadas por igual.',
        ],
        wrong: [
          ['Bea Feitler', 'Ela conduzia o olho de uma página à seguinte, nas revistas.'],
          ['Aloísio Magalhães', 'O desenho dele que correu os muros era o símbolo de uma festa.'],
          ['Susan Kare', 'Ela guiou muita gente, mas pela tela do computador.'],
          [
            'Jeffrey Shaw',
            'Na cidade de letras dele se anda de bicicleta, e se perder faz parte da obra.',
          ],
        ],
      },
      {
        text: [
          '— Metade do cartaz ficou vazia. Acabou a tinta?',
          '— Sobrou.',
          '— Ah, é para o título aparecer. Deu certo: li do outro lado da rua.',
          '— Que bom. Amarrou o lápis no prego?',
          '— Amarrei. E a hora em que o médico chega, onde eu ponho?',
          '— Não ponha. Quem vir o barco dele é que sabe.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Nesse cartaz, o espaço branco foi deixado para',
        right: [
          'receber informações do público',
          'Para isso serve o lápis: quem avista o barco avisa os outros.',
        ],
        wrong: [
          ['separar assuntos diferentes', 'O assunto é um só: o médico e o barco dele.'],
          [
            'destacar o título de longe',
            'O título ganhou com o vazio. Para isso, porém, ninguém precisaria de um lápis.',
          ],
          ['economizar material de pintura', 'A tinta sobrou, sem que ninguém tivesse planejado.'],
          [
            'representar a ausência do médico',
            'Seria uma bela ideia para um museu. Ali, as pessoas querem saber a hora.',
          ],
        ],
      },
      {
        text: [
          figure('06-quiz-cartaz.svg', {
            alt: 'Um cartaz azul. Enorme e amarelo: 2 reais. Grande e branco: SÁBADO. Menor, lado a lado: no porto, às 8 h. Depois de um traço e de um espaço vazio, no canto de baixo, em letra miúda, inclinada e quase da cor do fundo: corrida de canoas.',
            caption: 'Cartaz inventado para este livro.',
          }),
        ],
        q: 'Quem passa depressa por esse cartaz vai embora sem saber',
        right: [
          'o que vai acontecer',
          'A corrida está no canto, miúda e quase da cor do fundo. O olho desiste antes.',
        ],
        wrong: [
          ['quanto vai custar', 'O preço é a primeira coisa que se vê, e de muito longe.'],
          ['em que dia vai ser', 'O sábado vem logo depois do preço.'],
          ['em que lugar vai ser', 'O porto está na terceira linha, em letra bem clara.'],
          ['a que horas vai ser', 'As oito horas estão ao lado do porto, do mesmo tamanho.'],
        ],
      },
    ],
  },
});
