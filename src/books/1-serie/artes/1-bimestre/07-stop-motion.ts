import { callout, figure, heading, steps, topic } from '#book/write.ts';

export default topic({
  id: 'b4t7',
  title: 'Stop Motion',

  reading: [
    'Ponha uma borracha em cima da mesa e tire uma foto. Empurre a borracha um dedo para a frente. Outra foto. Empurra, foto, empurra, foto. Agora passe as imagens bem depressa na tela. A borracha anda sozinha.',
    'Só que em todas as fotos ela está parada. Quem a fez andar foi o seu cérebro, que recebeu uma imagem, depois outra, e completou o caminho entre as duas.',
    'Animar desse jeito se chama **stop motion**, e cada foto é um **quadro**.',

    heading('Doze por segundo'),
    'Com doze quadros em cada segundo, o olho já aceita o truque. Faça a conta: um minuto de filme pede 720 fotos. *A fuga das galinhas* dura quase uma hora e meia.',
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
    'Gente também serve de boneco. Peça a um colega que pule, dê um passo e pule de novo, muitas vezes. Fotografe só o alto de cada pulo. No filme, ele atravessa a quadra voando.',

    heading('O seu estúdio'),
    steps(
      '**Uma frase.** “A castanha foge do ouriço.” Se a história não cabe em uma frase, não vai caber em dez segundos.',
      '**O celular preso.** Fita adesiva e uma pilha de livros resolvem. Se ele balança, o mundo do filme balança junto.',
      '**A luz parada.** Feche a cortina e acenda a lâmpada. Com a luz do dia, cada nuvem que passa faz o filme piscar.',
      '**Mexe, tira a mão, fotografa.** De pouquinho em pouquinho, até o fim da frase.',
      '**A montagem.** Um aplicativo gratuito de animação junta as fotos, doze por segundo.',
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
      hint: 'São sessenta fotos, dá para fazer em uma tarde. Na hora de mostrar, o difícil é ficar calado: observe onde a pessoa ri, franze a testa ou pergunta “o que é isso?”. Anote o que ela contou com as palavras dela. Se a história que ela viu não for a sua, procure a foto em que as duas se separaram.',
    },
  ],

  quiz: {
    key: 'CADBE',
    questions: [
      {
        q: 'Em cada foto a borracha está parada. Mesmo assim, quando as fotos passam depressa, todo mundo a vê andar. Segundo o texto, de onde vem esse movimento?',
        right: [
          'Do cérebro, que liga uma imagem à outra.',
          'Ele recebe duas posições e completa o caminho. O movimento que você vê nunca foi fotografado.',
        ],
        wrong: [
          [
            'Da câmera, que filma o empurrão da mão.',
            'A câmera só tira fotos, e a mão sai de perto antes de cada uma.',
          ],
          [
            'Do aplicativo, que desenha as fotos que faltam.',
            'O aplicativo mostra as suas fotos, uma depois da outra. Ele não precisa inventar nenhuma.',
          ],
          [
            'Do celular, que balança um pouco a cada foto.',
            'Celular balançando faz a cena inteira tremer. A borracha anda melhor quando ele está bem preso.',
          ],
          [
            'Da tela, que guarda um rastro da foto anterior.',
            'A tela troca uma foto pela outra sem deixar sobra. Quem faz a ligação é você.',
          ],
        ],
      },
      {
        q: 'Você anima um jacaré de massinha. Na primeira cena ele passeia; na segunda, dispara atrás do almoço. Nas duas são doze quadros por segundo. O que precisa mudar para ele correr?',
        right: [
          'A distância entre uma posição e a seguinte.',
          'O tempo entre as fotos é igual. Se o jacaré avança mais de uma para a outra, ele parece mais rápido.',
        ],
        wrong: [
          [
            'A pressa da mão que empurra o boneco na mesa.',
            'Você pode levar uma hora entre duas fotos, e o jacaré corre do mesmo jeito. O filme não vê a sua mão.',
          ],
          [
            'A quantidade de luz que cai sobre a cena.',
            'Mudar a luz no meio faz o filme piscar. A velocidade continua a mesma.',
          ],
          [
            'O número de fotos, que deve ser bem maior.',
            'Com mais fotos para o mesmo caminho, os espaços diminuem e o jacaré fica mais lento.',
          ],
          [
            'A massinha, que precisa ficar mais leve.',
            'Jacaré leve e jacaré pesado obedecem às fotos. Olhe outra vez para os espaços entre as bolas do desenho.',
          ],
        ],
      },
      {
        q: 'Duas amigas querem fazer um filme de dez segundos, com doze quadros por segundo. Antes de começar, calculam quantas fotos terão de tirar. Qual das contas está certa?',
        right: [
          'Doze vezes dez, ou seja, 120 fotos.',
          'Doze fotos para cada um dos dez segundos. Dá para fazer em um sábado, com intervalo para o lanche.',
        ],
        wrong: [
          [
            'Doze mais dez, ou seja, 22 fotos.',
            'Com 22 fotos, o filme acaba em menos de dois segundos. São doze para cada segundo.',
          ],
          [
            'Uma para cada segundo: dez fotos.',
            'Assim a borracha não anda, dá saltos. O olho só aceita o truque com umas doze por segundo.',
          ],
          [
            'A mesma conta do texto: 720 fotos.',
            'Essas 720 são de um minuto inteiro. O filme delas tem a sexta parte disso.',
          ],
          [
            'Doze fotos, que se repetem dez vezes.',
            'Aí a mesma cena de um segundo passaria dez vezes. Serve para uma figurinha, não para uma história.',
          ],
        ],
      },
      {
        q: 'O filme ficou pronto, mas pisca: clareia e escurece o tempo todo, embora o boneco se mova bem. O celular estava preso ao lado de uma janela aberta. Pelas instruções do texto, o que aconteceu?',
        right: [
          'A luz do dia mudou entre uma foto e outra.',
          'Cada nuvem deixou sua marca em algumas fotos. Cortina fechada e lâmpada acesa teriam resolvido.',
        ],
        wrong: [
          [
            'A pilha de livros escorregou no meio da cena.',
            'Aí a imagem inteira sairia do lugar. O que mudou foi a claridade.',
          ],
          [
            'O boneco andou demais de uma foto para a seguinte.',
            'Isso o deixaria apressado. Para clarear e escurecer, outra coisa precisa mudar.',
          ],
          [
            'As fotos passaram depressa demais na montagem.',
            'Fotos depressa demais deixam tudo corrido. Elas não escurecem o boneco.',
          ],
          [
            'A mão de alguém apareceu em alguns quadros.',
            'Se fosse a mão, eles veriam dedos na cena. O texto fala de nuvens.',
          ],
        ],
      },
      {
        q: 'Em 1912, o público viu besouros que namoravam, brigavam e iam ao cinema. Conta-se que houve quem elogiasse o adestrador. O que esse engano revela sobre o filme?',
        right: [
          'Que o truque fez besouros mortos parecerem vivos.',
          'Ninguém pensou em arame nem em fotografia. As pessoas viram personagens, e não há elogio maior para quem anima.',
        ],
        wrong: [
          [
            'Que os besouros tinham aprendido a atuar em grupo.',
            'Eles estavam mortos. Quem atuava era o animador, uma foto de cada vez.',
          ],
          [
            'Que o público daquele tempo nunca tinha visto um inseto.',
            'Besouro todo mundo conhecia. Por isso mesmo a cena espantava tanto.',
          ],
          [
            'Que os bonecos de massinha ainda enganavam pouca gente.',
            'O texto não compara besouros com massinha. Os dois podem enganar muito bem.',
          ],
          [
            'Que a história era confusa e pouca gente a entendeu.',
            'Namoro, briga e cinema, todos entenderam. O engano foi sobre como aquilo tinha sido feito.',
          ],
        ],
      },
    ],
  },
});
