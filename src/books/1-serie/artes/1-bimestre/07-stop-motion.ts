/*
 * Builds one lesson on stop motion as a single literal passed to topic, whose result is the
 * module's default export. The text defines its terms first, then gives a practical procedure,
 * then a paper variant for readers without a phone. The open questions and the quiz lean on that
 * text, so a definition or number changed in the reading also has to be checked in the hints and
 * answer explanations further down. Inner helper calls such as heading and steps run before topic,
 * because JavaScript evaluates arguments first, and their results sit in the reading array among
 * plain strings.
 */
import { callout, figure, heading, source, steps, topic } from '#book/write.ts';

/**
 * Twelve frames per second is repeated as derived numbers, so changing it means recomputing them
 * all: 60 x 12 = 720 photos a minute, 24 sheets / 12 = two seconds, 5 x 12 = sixty photos, 120 /
 * 12 = ten seconds. One millimetre per photo gives 12 mm, the "pouco mais de um centímetro" per
 * second. Spacing sets speed, so 8, 4, 2, 1 brakes and 1, 2, 4, 8 accelerates. The key has five
 * letters for five questions, each with one right pair and four wrong pairs of answer and
 * explanation; adding or removing a question breaks that match.
 */
export default topic({
  id: 'b4t7',
  title: 'Stop Motion',

  reading: [
    'Ponha uma borracha em cima da mesa e tire uma foto. Empurre a borracha um dedo para a frente. Outra foto. Empurra, foto, empurra, foto. Agora passe as imagens bem depressa na tela. A borracha anda sozinha.',
    'Só que em todas as fotos ela está parada. Quem a fez andar foi o seu cérebro, que recebeu uma imagem, depois outra, e completou o caminho entre as duas. É a **ilusão de movimento**, a mesma de todo o cinema.',
    'Animar desse jeito se chama **stop motion**, e cada foto é um **quadro**.',

    heading('Doze por segundo'),
    'Com doze quadros em cada segundo, o olho já aceita o truque. Esse número é a **taxa de quadros**. Faça a conta: um minuto de filme pede 720 fotos. *A fuga das galinhas* dura quase uma hora e meia.',
    'Nos estúdios, um dia inteiro de trabalho costuma render poucos segundos de cena. E tudo em volta precisa existir em miniatura. O suéter da boneca de *Coraline* foi tricotado à mão, com agulhas finas como arame.',

    heading('Perto, devagar. Longe, depressa.'),
    figure('07-bola.svg', {
      alt: 'À esquerda, doze fotos de uma bola que sobe e desce. À direita, as doze bolas na mesma imagem, formando um arco: no alto do pulo elas se cobrem em parte e se lê “devagar”; perto do chão ficam bem separadas e se lê “depressa”. No chão, a bola está amassada.',
      caption: 'As doze fotos de um pulo e, ao lado, todas de uma vez.',
    }),
    'No alto do pulo, uma posição quase cobre a outra, e a bola parece flutuar um instante. Perto do chão os espaços crescem, e ela despenca. O tempo entre as fotos é sempre igual. Quem manda na velocidade é a **distância** entre uma posição e a próxima.',
    'Repare também que a bola amassa quando bate no chão. Se não amassasse, pareceria de pedra.',

    heading('Um elenco esquisito'),
    'Em 1912, Ladislas Starewicz mostrou um filme em que besouros namoram, brigam e vão ao cinema. Eram besouros de verdade, mortos, com pernas de arame. Conta-se que houve quem saísse dali elogiando o adestrador. Um século depois, em 2013, chegou aos cinemas *Minhocas*, um longa-metragem brasileiro todo em stop motion.',
    'Gente também serve de boneco. Peça a um colega que pule, dê um passo e pule de novo, muitas vezes. Fotografe só o alto de cada pulo. No filme, ele atravessa a quadra voando. Animar gente viva desse jeito se chama **pixilation**.',

    heading('O seu estúdio'),
    steps(
      '**Uma frase.** “A castanha foge do ouriço.” Se a história não cabe em uma frase, não vai caber em dez segundos. Desenhe as cenas em quadrinhos: esse plano é o **storyboard**.',
      '**O celular preso.** Escolha o **enquadramento**, aquilo que cabe na imagem, e firme o aparelho com fita e livros. Se ele balança, o mundo do filme balança junto.',
      '**A luz parada.** Feche a cortina e acenda a lâmpada. Com a luz do dia, cada nuvem que passa faz o filme piscar.',
      '**Mexe, tira a mão, fotografa.** De pouquinho em pouquinho, até o fim da frase.',
      '**A montagem.** Um aplicativo gratuito de animação junta as fotos, doze por segundo.',
    ),

    heading('Sem celular'),
    'O truque é mais velho do que o cinema e cabe num bloquinho, o **folioscópio**, ou *flipbook*.',
    steps(
      'Corte 24 pedaços iguais de papel e prenda-os por um lado, com linha ou grampo. Vão render dois segundos.',
      'Na última folha, perto da borda solta, desenhe uma semente. Cada folha é um quadro.',
      'Deite a folha seguinte por cima, veja a semente através do papel e desenhe-a um pouco adiante. Repita até o fim.',
      'Solte as folhas com o polegar, de baixo para cima. Onde a semente correu? Confira ali a distância entre os desenhos.',
    ),
    callout(
      'No Acre',
      'Seu elenco está no quintal. A semente de seringueira já vem pintada, o caroço de açaí rola que é uma beleza, e o ouriço da castanha dá uma ótima caverna. Nenhum deles reclama de repetir a cena.',
    ),
  ],

  activities: [],

  questions: [
    {
      ask: 'Abra o estojo ou a gaveta da cozinha e escolha dois objetos. Que história de dez segundos eles contariam?',
      hint: 'Olhe para os objetos até que pareçam gente. Um clipe tem jeito de quem se agarra aos outros; uma tesoura, de quem chega brigando. O que um deles quer, e por que o outro atrapalha? Escreva tudo em uma frase só, com um verbo de movimento. Se aparecer a palavra “depois” duas vezes, a história ainda está comprida.',
    },
    {
      ask: 'Como animar uma tampinha de garrafa para que ela pareça tímida? Ela não tem rosto.',
      hint: 'Lembre-se de alguém tímido entrando em uma festa e repare só no movimento: vai reto ou dá voltas? Chega depressa ou aos poucos? E o que acontece quando alguém olha? Depois traduza cada coisa em distâncias entre uma foto e outra. Desenhe o caminho no papel, com um pontinho para cada posição.',
    },
    {
      ask: 'Com um computador se anima mais depressa. Por que ainda há quem passe anos empurrando bonecos?',
      hint: 'Compare um bolo feito em casa com um de fábrica, ou uma rede tecida à mão com uma de loja. O que você percebe com os olhos? E com os dedos? Pense também em quem faz, e não só em quem recebe. Se discordar e achar que é perda de tempo, ótimo: explique o que essa pessoa poderia fazer com os anos que sobrassem.',
    },
    {
      ask: 'Imagine um filme feito com uma foto por dia, durante um ano, sempre do mesmo lugar. Para onde você apontaria a câmera?',
      hint: 'Procure alguma coisa que muda tão devagar que ninguém percebe enquanto acontece. Ela pode estar no caminho da escola, na sua casa ou no seu próprio rosto. Pergunte a uma pessoa mais velha o que ali era diferente quando ela tinha a sua idade. Depois imagine o ano inteiro passando em meio minuto: qual seria a surpresa?',
    },
    {
      ask: 'Anime um objeto durante cinco segundos e mostre o resultado a alguém, sem explicar nada. O que a pessoa entendeu?',
      hint: 'São sessenta fotos, ou sessenta folhas de um bloquinho: dá para fazer em uma tarde. Na hora de mostrar, o difícil é ficar calado: observe onde a pessoa ri, franze a testa ou pergunta “o que é isso?”. Anote o que ela contou com as palavras dela. Se a história que ela viu não for a sua, procure o quadro em que as duas se separaram.',
    },
  ],

  quiz: {
    key: 'CADBE',
    questions: [
      {
        text: [
          'Tio, estudei a formiga de massinha do seu filme. Parei em cada foto, e em todas ela está quieta. Fiquei de olho entre uma foto e outra, para pegar o pulo pela metade, e não existe metade! Perguntei ao gato. Ele olhou para a tela, olhou para mim e saiu. O senhor jura que na mesa ela também não dava um passo sozinha. Então onde foi que eu vi essa formiga andar?',
          source('Carta escrita para este livro.'),
        ],
        q: 'Que resposta o tio deve dar à última pergunta?',
        right: [
          'No cérebro, que liga as fotos',
          'Ele recebe uma imagem, depois outra, e completa o caminho. É a ilusão de movimento, a mesma de todo o cinema.',
        ],
        wrong: [
          ['Na tela, que empurra a figura', 'A tela só troca uma foto parada por outra.'],
          [
            'Na câmera, que grava o passo',
            'Ela fotografou a formiga quieta, uma vez depois da outra.',
          ],
          [
            'No aplicativo, que cria o meio',
            'Ele junta as fotos em ordem. O menino procurou o meio e não achou.',
          ],
          [
            'Na massinha, que guarda o gesto',
            'A massinha ficou onde a puseram, à espera da mão do tio.',
          ],
        ],
      },
      {
        text: [
          '**Fotos 1 a 40.** O caroço de açaí sai da caverna. Sol bonito na mesa.',
          '**Fotos 41 a 80.** O celular escorregou. Voltou para o risco de lápis, com mais fita.',
          '**Fotos 81 a 120.** Nuvem. Almoço. Sol de novo. O caroço foge do ouriço.',
          '**Estreia.** Dez segundos! Minha madrinha adorou e quis saber por que relampejava tanto naquela caverna.',
          source('Diário de filmagem escrito para este livro.'),
        ],
        q: 'Que descuido explica a pergunta da madrinha?',
        right: [
          'Usar a luz da janela',
          'Sol, nuvem, sol: a cada mudança o filme pisca. Cortina fechada e lâmpada acesa resolvem.',
        ],
        wrong: [
          ['Prender mal o celular', 'Isso faria a caverna tremer. E ele voltou ao risco de lápis.'],
          ['Fazer fotos de menos', 'Cento e vinte bastam para dez segundos.'],
          [
            'Parar para o almoço',
            'O caroço esperaria uma semana sem que se notasse. Quem não espera é o sol.',
          ],
          ['Encurtar a história', 'Dez segundos são pouco, mas não trazem relâmpagos.'],
        ],
      },
      {
        q: 'Jovelino queria um jacaré em disparada. Com a câmera presa e a cortina fechada, avançou o boneco um milímetro por foto, trabalhando com muita pressa. O que se vê no filme?',
        right: [
          'O bicho se arrasta',
          'Posições muito próximas dão movimento lento: pouco mais de um centímetro por segundo.',
        ],
        wrong: [
          ['O cenário treme', 'O tremor vem de câmera solta, e a dele estava presa.'],
          ['A claridade pisca', 'Com a cortina fechada, as nuvens não mudam a luz.'],
          [
            'O bicho dispara',
            'A pressa de quem anima não aparece; para correr, o boneco precisa avançar muito a cada foto.',
          ],
          ['O cenário desliza', 'Para o fundo andar, Jovelino teria de movê-lo entre as fotos.'],
        ],
      },
      {
        text: [
          '— O computador não faria isso mais depressa?',
          '— Em uma semana, e sem dor nas costas. Levei cinco meses. Dizem que ensina paciência; a mim ensinou palavrões. Olhe aqui, no ombro do boneco, aos quarenta segundos. Esse amassadinho que treme é o meu polegar. Eu podia apagar. Só que, quando o boneco respira, a sala inteira respira junto, e desconfio que é por causa do polegar.',
          source('Entrevista com uma animadora, escrita para este livro.'),
        ],
        q: 'Por que essa animadora prefere o stop motion?',
        right: [
          'Porque nele fica a marca de quem fez',
          'O polegar treme no ombro do boneco, e a plateia sente que há alguém ali.',
        ],
        wrong: [
          [
            'Porque ele ensina a ter paciência',
            'É o que dizem. Ela responde que aprendeu palavrões.',
          ],
          [
            'Porque o tempo gasto dá valor à obra',
            'Foram cinco meses, e ela não se orgulha deles: queixa-se das costas.',
          ],
          [
            'Porque nele se controla cada detalhe',
            'Ela podia controlar até o amassado do ombro, e preferiu deixá-lo.',
          ],
          [
            'Porque o boneco parece de verdade',
            'Ele respira, mas com o ombro amassado. O que comove é outra coisa.',
          ],
        ],
      },
      {
        q: 'Num bloquinho animado, uma canoa chega ligeira e vai parando até encostar no barranco. Quantos milímetros ela deve avançar de uma folha para a seguinte?',
        right: ['8, 4, 2 e 1', 'Os espaços encolhem, e o olho entende que ela está freando.'],
        wrong: [
          ['1, 2, 4 e 8', 'Espaços que crescem mostram uma canoa ganhando velocidade.'],
          ['4, 4, 4 e 4', 'Com espaços iguais, a velocidade não muda.'],
          ['1, 8, 8 e 1', 'Assim ela sairia devagar, e a cena pede que chegue ligeira.'],
          ['8, 1, 1 e 8', 'Ela quase pararia no meio e tornaria a disparar.'],
        ],
      },
    ],
  },
});
