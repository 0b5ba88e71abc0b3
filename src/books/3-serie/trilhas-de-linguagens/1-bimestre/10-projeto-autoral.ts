/*
 * Defines the closing project lesson, in which the student picks a portfolio, a diary or a channel
 * and justifies what goes in. The reading sets out the three paths, then the notion of a selection
 * criterion, then five working steps; the checklist turns much of that advice into items to tick.
 * The quiz tests the same distinctions by giving a case and asking which path or principle it
 * shows. Its wrong options mostly reuse the remaining paths, so their explanations rely on the
 * definitions in the second reading paragraph. The exported value is whatever topic returns for
 * this object.
 */
import { callout, checklist, figure, heading, source, steps, table, topic } from '#book/write.ts';

/**
 * The text counts on its place in the book: it calls itself the last task, and an open question
 * mentions ten topics, so adding or moving a chapter makes both stale. The checklist sets two
 * templates, one for progress and one for completion; with three of its six items ticked, the
 * share is 50%, and the done wording belongs to 100%. In the caption question, the four options
 * mirror the table's four rows, notebook, fridge, group and wall, so a row cannot be dropped
 * alone. Mural appears as a wrong option twice because the lesson treats it as a medium that could
 * hold any path.
 */
export default topic({
  id: 'c10',
  title: '⭐ Portfólio, Diário Digital ou Canal',
  skills: ['EM13LP17', 'EM13LP45'],

  reading: [
    'O grupo da turma 301 tem 14.382 mensagens. Se o ano acabasse hoje, o que vocês salvariam? Esta é a última tarefa do livro: escolher, arrumar e mostrar.',
    'Há três caminhos, e todos podem ser feitos em papel. O **portfólio** reúne os seus melhores trabalhos e explica cada escolha. O **diário** acompanha uma ideia por várias semanas, com os erros dentro. O **canal** fala a um público sobre um assunto, em episódios: pode ser um mural, um programa no pátio ou páginas grampeadas.',
    figure('10-tres-caminhos.svg', {
      alt: 'Três objetos lado a lado: uma pasta com duas folhas escolhidas à mostra, um caderno com uma linha do tempo que sobe e desce, e um microfone com três etiquetas numeradas.',
      caption: 'Portfólio, diário, canal. O que cada um faz com o tempo?',
    }),
    heading('A escolha é o trabalho'),
    'Juntar tudo não é fazer um portfólio, assim como uma gaveta não é uma exposição. O que dá forma é o **critério**, a razão por que isto entrou e aquilo não. Ele cabe em uma frase: “Textos em que mudei de opinião”. O leitor não precisa concordar com o critério. Precisa percebê-lo.',
    table(
      ['Sem critério', 'Com critério'],
      ['“Meus trabalhos do bimestre”', '“Três textos que eu refaria, e como”'],
      ['“Fotos da cidade”', '“Portas azuis de Acrelândia”'],
    ),
    heading('Do começo ao fim'),
    steps(
      'Escreva para quem é e o que essa pessoa ganha.',
      'Escolha o caminho e o critério.',
      'Reúna mais do que precisa e corte pela metade.',
      'Dê a cada peça uma legenda com o motivo da escolha.',
      'Mostre a alguém, ouça e mude uma coisa.',
    ),
    callout(
      'O que fica fora',
      'Endereço, rotina, dor recente e foto de quem não autorizou. Um projeto autoral mostra o que você pensa. Para isso não é preciso mostrar tudo o que você vive.',
    ),
  ],

  activities: [
    checklist('c10', {
      title: 'Meu projeto, passo a passo',
      items: [
        'Sei para quem é.',
        'Meu critério cabe em uma frase.',
        'Cada peça tem uma legenda com o motivo.',
        'Dei crédito ao que não é meu.',
        'Pedi licença a quem aparece.',
        'Alguém de fora leu e entendeu.',
      ],
      words: { count: '{percent}%', done: '{percent}% ⭐ Pronto para mostrar!' },
    }),
  ],

  questions: [
    {
      ask: 'Escolha um trabalho seu deste ano e escreva a legenda dele: o que é, por que entrou no projeto e o que você faria diferente.',
      hint: 'A legenda boa não elogia. “Desenho da ponte, março. Entrou porque foi o primeiro em que a água parece andar. Hoje eu não pintaria o céu.” Fique em três frases e deixe o leitor julgar.',
    },
    {
      ask: 'Olhe os dez tópicos deste livro. Que pergunta de investigador você levará para a próxima coisa que ler na rede? Por quê?',
      hint: 'Pense em uma vez em que você se enganou e na pergunta que teria ajudado. Quem uma vez comprou um par de sapatos do mesmo pé aprende a abrir a caixa. Qual é a sua caixa?',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          'Entraram onze fotos. Ficaram de fora a mais bonita, que era um pôr do sol, e a mais curtida, que era eu. Quem abrir a pasta verá onze mãos: a que descama peixe, a que assina com o dedo, a que segura a prova. Minha avó perguntou pelo pôr do sol. Eu disse que ele não tinha dedos.',
          source('Apresentação de um portfólio inventado.'),
        ],
        q: 'A resposta dada à avó revela que o autor do portfólio seguiu',
        right: [
          'um critério.',
          'Só entram mãos. A foto mais bonita fica de fora porque não pertence àquele conjunto.',
        ],
        wrong: [
          ['uma moda.', 'A foto mais curtida ficou de fora, e a moda a teria salvado.'],
          [
            'uma ordem.',
            'As fotos podem estar em qualquer sequência. O que se decidiu foi quais entram.',
          ],
          ['um conselho.', 'O conselho da avó ia na direção contrária.'],
        ],
      },
      {
        q: 'Mirela quer registrar como a sua opinião sobre um assunto muda ao longo de dois meses, com dúvidas e recuos. O caminho mais adequado a ela é',
        right: ['o diário.', 'Ele guarda o percurso, com data e rasura.'],
        wrong: [
          [
            'o portfólio.',
            'Reúne o melhor, já escolhido. As dúvidas do meio do caminho costumam cair fora.',
          ],
          [
            'o canal.',
            'Fala a um público em episódios. Serviria para contar depois o que ela descobriu.',
          ],
          ['o mural.', 'É um suporte. Nele caberia qualquer um dos três.'],
        ],
      },
      {
        text: [
          table(
            ['Onde', 'Legenda do mesmo desenho'],
            ['Caderno', 'Desenho que fiz em maio.'],
            [
              'Geladeira',
              'Maio. Primeira vez em que desenhei sem apagar; o traço torto do telhado ficou.',
            ],
            ['Grupo', 'Meu melhor desenho, todos adoraram!'],
            ['Mural', 'Desenho de uma casa com telhado, porta e duas janelas.'],
          ),
          source('Legendas inventadas.'),
        ],
        q: 'A legenda que explica por que o desenho faz parte do projeto é a',
        right: [
          'da geladeira.',
          'Ela diz o que aquele trabalho tem de próprio: foi feito sem apagar.',
        ],
        wrong: [
          ['do caderno.', 'Dá a data e para aí.'],
          ['do grupo.', 'Elogia, e o leitor continua sem saber o motivo.'],
          ['do mural.', 'Descreve o que já se vê.'],
        ],
      },
      {
        q: 'Cada semana, Kelvin grampeia quatro páginas sobre uma receita da sua rua e as entrega aos vizinhos, numeradas. O tipo de projeto autoral que ele escolheu é',
        right: [
          'o canal.',
          'Fala a um público, sobre um assunto, em episódios. Papel também serve.',
        ],
        wrong: [
          ['o portfólio.', 'Reuniria os melhores trabalhos, já escolhidos.'],
          ['o diário.', 'Acompanharia uma ideia dele, com rasuras.'],
          ['o mural.', 'Mural é suporte. O dele são folhas grampeadas, que andam de casa em casa.'],
        ],
      },
    ],
  },
});
