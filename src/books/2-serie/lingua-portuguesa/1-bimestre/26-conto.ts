/*
 * Assembles a lesson on the short story around a tiny tale placed first, which the rest of the
 * reading then takes apart. The circus story comes before the term for what it leaves unsaid, and
 * the list of conflict, climax and outcome points back to its dimmed lights and bare feet.
 * Changing the tale therefore means rechecking the paragraphs after it. The summary of the Machado
 * de Assis story also serves the quiz, where a question asks the reader to spot a detail that
 * contradicts it. The activity and the open questions share another invented story, the one about
 * the salt cellar.
 */
import { callout, heading, list, order, source, topic } from '#book/write.ts';

/**
 * The ordering items are written in story order, from thirty years of silence, through Monday with
 * one free table, to Tuesday with six, so moving an entry changes the solution. The book-card
 * passage is wrong on purpose: it leaves the boy at the Roda, while the reading brings him home in
 * his father's arms, and correcting it would remove the answer. In the last quiz question the
 * numbers 1 to 4 are typed into the strings and the options say “A terceira” and so on, so the
 * sentences must keep their places. Over two hundred stories at one a week gives 200 / 52, roughly
 * the four years quoted.
 */
export default topic({
  id: 'c26',
  title: 'O conto',

  reading: [
    callout(
      'O circo',
      'Gilda comprou dois bilhetes. Pôs a blusa amarela, passou perfume, chegou cedo. Com a bolsa, guardou a cadeira ao lado. Quando as luzes se apagaram, tirou os sapatos e esticou os pés em cima dela.',
    ),
    source('Conto escrito para este livro.'),
    'Alguém não veio. Onde isso está escrito? Em parte nenhuma, e você leu assim mesmo. O que o texto cala para que o leitor complete é uma **elipse**.',

    heading('Um nó só'),
    'O conto é uma narrativa curta. Num romance cabem dez problemas. No conto, em geral, cabe um.',
    list(
      '**Conflito**: alguém quer uma coisa, e outra se põe no caminho. Gilda quer companhia.',
      '**Clímax**: o ponto em que já não dá para voltar. As luzes se apagam.',
      '**Desfecho**: o que sobra depois. Dois pés descalços, e uma pessoa que resolveu ver o circo.',
    ),
    'Quem escolhe o que se mostra é o **narrador**. Este nos deu o perfume e nos negou o nome do ausente. O escritor americano Edgar Allan Poe diria que fez bem: para ele, cada frase de um conto deve preparar o mesmo efeito, desde a primeira. É a **unidade de efeito**.',

    heading('Um pai, uma mãe'),
    'Em *Pai contra mãe*, de 1906, Machado de Assis volta ao Rio de Janeiro da escravidão. Cândido Neves não para em emprego nenhum. Ganha a vida capturando pessoas que fugiram de quem as escravizava, pela recompensa anunciada nos jornais.',
    'Nasce-lhe um filho, e não há dinheiro nem casa. A tia da mulher insiste: o menino deve ir para a **Roda**, onde se deixavam recém-nascidos que outros criariam. A caminho de lá, Cândido reconhece na rua uma mulher dos anúncios, Arminda. Ela está grávida e suplica que a solte. Ele a amarra e a arrasta até o senhor. Ali, depois da luta, ela perde o filho. Cândido recebe o prêmio e volta para casa com o dele nos braços.',
    'O narrador conta isso em voz baixa, quase sem condenar ninguém. É a maior elipse do conto, e quem a preenche é você: que país era aquele, em que um pai salvava o filho destruindo o de outra mulher?',
    callout(
      'Quando o encontrar',
      'Leia a última frase duas vezes. Quem a diz é o coração de Cândido, e está em paz. Por que isso assusta mais do que um grito?',
    ),
  ],

  activities: [
    order('c26', {
      title: 'O saleiro',
      instruction:
        'Este conto inventado perdeu a ordem. Comece pela situação e vá até o desfecho. Onde ele vira?',
      items: [
        'Fazia trinta anos que Lino e Micael almoçavam na mesma pensão, em mesas distantes, sem se falar.',
        'Na segunda-feira, só havia uma mesa livre.',
        'Sentaram-se os dois, cada um atrás do seu jornal.',
        'Lino provou a sopa: nem um grão de sal. O saleiro estava do outro lado.',
        'Sem baixar o jornal, Micael o empurrou com um dedo.',
        'Na terça-feira havia seis mesas livres. Eles ocuparam uma.',
      ],
      won: { dialog: 'O conto está em ordem, e a sopa, no ponto!' },
    }),
  ],

  questions: [
    {
      ask: 'Conte uma espera em cinco frases. Depois, apague aquela que diz como ela terminou. O leitor ainda descobre?',
      hint: 'Uma mulher espera o resultado de um concurso de tortas. Em vez de “ela ganhou”, mostre-a comprando uma prateleira. Procure um objeto ou um gesto que só exista depois da notícia. Se dois leitores entenderem coisas diferentes, falta uma pista. Ou será que assim ficou melhor?',
    },
    {
      ask: 'Conte a um colega o caso do saleiro pela voz da dona da pensão. O que ela sabe que o narrador calou?',
      hint: 'Quem serve a mesa há trinta anos ouve muito. Numa história de dois irmãos e uma bicicleta, o vizinho saberia quem a escondeu, e o cachorro, onde. Decida primeiro o que a dona nunca contaria a ninguém. Que frase dela deixaria isso escapar?',
    },
  ],

  quiz: {
    id: 'quiz-c26-1',
    questions: [
      {
        text: [
          'Toda manhã, Nazário compra o jornal e o abre num banco da praça, na hora em que os outros vão para a oficina. Cumprimenta pelo nome quem passa na outra calçada. Se lhe perguntam as notícias, limpa os óculos: “Leia você, que tem a voz bonita”. Ontem, um menino avisou que o navio da foto estava de cabeça para baixo. “É o vento”, explicou Nazário. À noite, dobrou a folha e guardou-a com as cartas da filha, todas fechadas.',
          source('Conto escrito para este livro.'),
        ],
        q: 'O conto não diz, mas deixa entender, que Nazário',
        right: [
          'não sabe ler',
          'O navio virado, a voz emprestada e as cartas fechadas contam o mesmo segredo.',
        ],
        wrong: [
          [
            'enxerga mal',
            'Os óculos e a foto sugerem isso. Mas ele reconhece quem passa do outro lado da praça.',
          ],
          [
            'perdeu o emprego',
            'Ele não vai à oficina com os outros. Se um dia trabalhou lá, o texto não mostra.',
          ],
          [
            'brigou com a filha',
            'As cartas fechadas podem parecer mágoa. O jornal de cabeça para baixo conta outra história.',
          ],
        ],
      },
      {
        text: [
          'Magno levou doze ovos da cozinha de Dandara em 1989. Fez um bolo, e com o bolo arranjou uma noiva. Em março, os dois vizinhos quiseram ser síndicos do prédio. Na reunião, ele prometeu lâmpadas, portão novo e contas claras. Dandara levantou-se, pôs sobre a mesa uma caixa de ovos vazia e tornou a sentar-se. Ninguém entendeu, a não ser um. Magno pediu licença, foi ao mercado e não quis o troco.',
          source('Conto escrito para este livro.'),
        ],
        q: 'O conflito desse conto nasce de',
        right: [
          'uma dívida',
          'Os ovos nunca voltaram. Trinta e tantos anos depois, a caixa vazia vem cobrá-los.',
        ],
        wrong: [
          ['uma promessa', 'As da campanha são novas. O que separa os dois é de 1989.'],
          [
            'um segredo',
            'Só os dois sabem do caso, é certo. O que incomoda Dandara não é o silêncio, são os ovos.',
          ],
          ['um ciúme', 'Houve uma noiva, e graças ao bolo. Dela, Dandara não se queixa.'],
        ],
      },
      {
        text: [
          'A barra do vestido estava um dedo torta, e a luz caía justamente ali. A sanfona entrou cedo na valsa. Paciência. Casamento só começa quando se esquecem de mim e o pai tira o sapato. Às onze, a noiva encostou a testa no ombro da mãe. Prendi a respiração. Durou meio segundo, e era a última do rolo. Amanhã ela vai jurar que não chorou. Tenho como provar.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Quem narra esse conto é',
        right: [
          'o fotógrafo',
          'A luz, o meio segundo, a última do rolo de filme e a prova para amanhã: tudo cabe numa câmera.',
        ],
        wrong: [
          [
            'a costureira',
            'Ela também veria a barra torta. Não teria, porém, como provar um choro.',
          ],
          ['o sanfoneiro', 'Um músico notaria a entrada adiantada, e talvez não a confessasse.'],
          ['o padrinho', 'Ele conhece a família. Mas quer ser lembrado na festa, e não esquecido.'],
        ],
      },
      {
        text: [
          '“Cândido Neves vive de capturar pessoas que fugiram da escravidão. Sem dinheiro, ouve da tia da mulher que deve levar o recém-nascido à Roda. No caminho, encontra Arminda, que está grávida, e a entrega ao senhor. Ela perde o filho. Ele recebe a recompensa, mas já é tarde: o menino ficou na Roda.”',
          source('Ficha escrita para este livro, com um engano.'),
        ],
        q: 'A ficha resume “Pai contra mãe”, de Machado de Assis, e troca uma informação. Qual?',
        right: [
          'O destino do menino',
          'No conto, Cândido volta para casa com o filho. É isso que torna o final tão duro.',
        ],
        wrong: [
          [
            'O trabalho de Cândido',
            'É esse mesmo: ele persegue, por dinheiro, quem fugiu da escravidão.',
          ],
          ['O conselho da tia', 'Foi ela, sim, quem insistiu na Roda.'],
          ['A gravidez de Arminda', 'Está no conto, e é por ela que Arminda suplica.'],
        ],
      },
      {
        text: [
          '1. Quando a avó chegou de viagem, o neto varria a sala, coisa nunca vista.',
          '2. Ele quis saber do barco, das malas, dos joelhos dela.',
          '3. Tinha quebrado o jarro azul e estava com medo da bronca.',
          '4. “E o meu jarro?”, perguntou a avó. O neto elogiou-lhe o chapéu.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Que frase se deve cortar, para que a elipse funcione?',
        right: [
          'A terceira',
          'Ela conta o que a vassoura, as perguntas e o chapéu deixavam adivinhar.',
        ],
        wrong: [
          ['A primeira', 'A vassoura é a primeira pista. Sem ela, o elogio perde a graça.'],
          ['A segunda', 'Tanto interesse pelos joelhos da avó já levanta suspeitas.'],
          [
            'A quarta',
            'O jarro aparece, mas ninguém diz o que houve com ele. O chapéu é a confissão.',
          ],
        ],
      },
    ],
  },

  curiosities: [
    'Edgar Allan Poe queria que um conto fosse lido de uma sentada só. Se a sopa esfriou duas vezes, talvez você esteja num romance. 🍲',
    'Machado de Assis escreveu mais de duzentos contos. Lendo um por semana, você teria companhia para uns quatro anos. 📚',
    'Antes da última página de um conto, aposte em voz alta como ele acaba. Se perder, volte e procure a pista que passou por você. 🔎',
  ],
});
