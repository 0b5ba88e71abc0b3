/*
 * Holds the quiz for the third block, on fractals, digital images and dance. Questions move from
 * recognising a form, through naming a technique or an artist, to reading what a scene does. The
 * wrong answers are neighbours of the right one, such as other digital genres or other dance
 * pioneers, and their explanations say what sets each apart before returning to the right idea.
 * Four prompts are open sentences, so each answer has to finish its prompt grammatically.
 */
import { figure, source, type Quiz } from '#book/write.ts';

/**
 * The branch drawing works because the part repeats the rule of the whole: three branches with
 * three twigs each make nine, and the circled branch again splits in three. The honeycomb and the
 * ladder merely repeat a piece, and the circled stretch of spiral has no turns inside it. In the
 * leaves scene the sleepers stir one by one before the trampled path is noticed, which rules out
 * the answer about keeping the footprints. In the rehearsal, yesterday is everyday gesture, today
 * ballet and tomorrow perhaps capoeira, so the word "hoje" in the prompt decides the answer.
 */
export const quiz: Quiz = {
  id: 'b3',
  questions: [
    {
      text: [
        figure('07-quiz-pedacos.svg', {
          alt: 'Quatro desenhos numerados, cada um com um pedaço dentro de um círculo. 1, um favo: seis lados iguais, vários, encostados; no círculo, um deles. 2, uma espiral: uma linha que dá voltas; no círculo, um trecho da linha. 3, um galho: ele se abre em três, e cada ramo se abre em três; no círculo, um dos ramos com os seus raminhos. 4, uma escada: dois paus e seis degraus; no círculo, um degrau.',
        }),
      ],
      q: 'Em qual dos desenhos o pedaço do círculo, aumentado, repete a forma do todo?',
      right: [
        'No desenho 3',
        'O ramo se divide como o galho inteiro. Essa semelhança entre parte e todo é a autossimilaridade dos fractais.',
      ],
      wrong: [
        [
          'No desenho 1',
          'O favo repete a mesma peça, sempre do mesmo tamanho, e uma peça não contém um favo. Na autossimilaridade, a parte traz o todo.',
        ],
        [
          'No desenho 2',
          'O trecho aumentado é só uma curva, sem voltas dentro. A autossimilaridade pede que a parte repita o todo.',
        ],
        [
          'No desenho 4',
          'Há repetição, mas um degrau não tem outros degraus. Na autossimilaridade, a parte é parecida com o conjunto.',
        ],
      ],
    },
    {
      text: [
        'Samuel abriu a foto da formatura num editor de texto, em vez de num editor de imagens. Apareceram páginas de letras sem sentido. Ele apagou três linhas, salvou e abriu de novo como foto: a fila da frente estava cortada em faixas, cada uma mais para um lado, com um verde que não existia no salão. Mandou imprimir assim.',
      ],
      q: 'O trabalho de Samuel é um exemplo de',
      right: [
        'glitch art',
        'Ele provocou um erro no arquivo e ficou com o resultado. A falha digital é a matéria dessa arte.',
      ],
      wrong: [
        [
          'pixel art',
          'Na pixel art, quem cria escolhe a cor de cada quadradinho. Samuel deixou a escolha para a falha do arquivo: glitch art.',
        ],
        [
          'cinemagraph',
          'No cinemagraph, a foto fica parada e um só detalhe se mexe. Na de Samuel nada se mexe, e o erro é que chama a atenção: glitch art.',
        ],
        [
          'GIF animado',
          'Um GIF passa vários quadros, um depois do outro, e recomeça. Samuel tem um quadro só, com defeito: glitch art.',
        ],
      ],
    },
    {
      text: [
        'Aula aberta no gramado atrás da biblioteca, às seis da manhã. Deixe o sapato em casa. Vista uma roupa em que caiba vento. Ninguém vai contar até oito: primeiro a gente olha as nuvens e as folhas da mangueira, depois responde com os braços. Quem estudou passos pode esquecer por uma hora.',
        source('Anúncio escrito para este livro.'),
      ],
      q: 'As ideias que orientam essa aula são as de',
      right: [
        'Isadora Duncan',
        'Pioneira da dança moderna, ela dançava descalça e buscava na natureza um movimento que a academia não ensinava.',
      ],
      wrong: [
        [
          'Pina Bausch',
          'A criadora da dança-teatro partia de gestos do dia a dia e das lembranças do elenco. Pés descalços e nuvens são de Isadora Duncan.',
        ],
        [
          'Rudolf Laban',
          'Laban estudou e anotou todo tipo de movimento, até o dos operários. Quem trocou os passos pelo vento foi Isadora Duncan.',
        ],
        [
          'Kurt Jooss',
          'Jooss unia técnica e teatro para contar histórias, como a de “A mesa verde”. A aula segue Isadora Duncan.',
        ],
      ],
    },
    {
      text: [
        'Em *Cravos*, de 1982, Pina Bausch cobriu o palco de flores. A turma de Samuel quis um chão que também trabalhasse e cobriu o dela de folhas secas.',
        'A cena é de madrugada. A irmã mais velha vai embora sem avisar, de sapato na mão. No primeiro passo, o pai se vira na rede. Ela espera, pisa de lado, pisa na ponta do pé. A avó tosse. Quando ela chega à porta, há um caminho amassado no chão e a família inteira acordada.',
      ],
      q: 'Como os cravos na dança-teatro de Pina Bausch, as folhas participam da cena. Nessa fuga, elas mudam a história ao',
      right: [
        'denunciar os passos da moça',
        'A cada estalo, acorda mais um. Na dança-teatro, o cenário age, como o chão de cravos age sobre quem o pisa.',
      ],
      wrong: [
        [
          'abafar os passos da moça',
          'É o que ela tenta fazer, descalça. As folhas a denunciam: na dança-teatro, o chão pode contrariar quem dança, como em Cravos.',
        ],
        [
          'guardar os passos da moça',
          'O caminho amassado fica, como entre os cravos de Pina Bausch. Só que aqui a família acorda antes de vê-lo: o estalo já tinha denunciado a fuga.',
        ],
        [
          'retardar os passos da moça',
          'Ela vai devagar por medo do barulho, e é o barulho que muda a história. Como em Cravos, o chão faz parte do elenco: ele a denuncia.',
        ],
      ],
    },
    {
      text: [
        'Na companhia há um capoeirista, duas irmãs que dançam quadrilha desde pequenas e Ítalo, que gira uma cadeira de rodas como ninguém. A cena é uma fila de posto de saúde. Ontem cada um mostrou como espera: um pé coça o outro, a parede vira travesseiro. A diretora riu e anotou para depois. Hoje ela quer a fila mais elegante do mundo: pescoço comprido, braços redondos, cada pose com nome e lugar certo, e ninguém com peso. “Posso gingar um pouquinho?” “Amanhã.”',
        source('Texto escrito para este livro.'),
      ],
      q: 'A dança contemporânea não tem uma técnica única. Para o ensaio de hoje, essa companhia buscou os movimentos',
      right: [
        'na leveza medida do balé',
        'Poses com nome e um corpo que parece não pesar vêm de lá. Amanhã a fonte pode ser outra, com os mesmos corpos.',
      ],
      wrong: [
        [
          'na ginga baixa da capoeira',
          'O rapaz pediu para gingar e vai ter de esperar. A dança contemporânea aceita todas as técnicas, e a de hoje é o balé.',
        ],
        [
          'nos pares da quadrilha',
          'As irmãs a trazem no corpo, mas ninguém formou par. Hoje todos, Ítalo também, fazem poses de balé: nenhuma técnica é de um corpo só.',
        ],
        [
          'nos gestos distraídos da espera',
          'O pé que coça o outro ficou para depois. Cada ensaio de dança contemporânea escolhe de novo, e este escolheu o balé.',
        ],
      ],
    },
  ],
};
