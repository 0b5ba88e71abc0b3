import { figure, source, type Quiz } from '#book/write.ts';

export const quiz: Quiz = {
  id: 'b3',
  questions: [
    {
      text: [
        figure('07-quiz-pedacos.svg', {
          alt: 'Quatro desenhos, cada um com um pedaço dentro de um círculo. Favo: seis lados iguais, vários, encostados; no círculo, um deles. Galho: ele se abre em três, e cada ramo se abre em três; no círculo, um dos ramos com os seus raminhos. Espiral: uma linha que dá voltas; no círculo, um trecho da linha. Escada: dois paus e seis degraus; no círculo, um degrau.',
        }),
      ],
      q: 'Em qual dos desenhos o pedaço do círculo, aumentado, repete a forma do todo?',
      right: [
        'No galho',
        'O ramo se divide como o galho inteiro. Essa semelhança entre parte e todo é a autossimilaridade dos fractais.',
      ],
      wrong: [
        [
          'No favo',
          'O favo repete a mesma peça, sempre do mesmo tamanho, e uma peça não contém um favo. Na autossimilaridade, a parte traz o todo.',
        ],
        [
          'Na espiral',
          'O trecho aumentado é só uma curva, sem voltas dentro. A autossimilaridade pede que a parte repita o todo.',
        ],
        [
          'Na escada',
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
        'Em *Cravos*, peça de dança-teatro que Pina Bausch criou em 1982, milhares de flores estão em pé no palco. Os bailarinos entram vestidos para uma festa e andam com cuidado entre elas. Depois correm, brincam, são vigiados, discutem, e já ninguém olha onde pisa. Quando a luz se apaga, quem está na plateia reconhece no chão o caminho de cada um.',
      ],
      q: 'Nessa peça, o chão coberto de cravos',
      right: [
        'guarda as marcas do que se passou em cena',
        'As flores pisadas contam a noite. Na dança-teatro, o cenário também é personagem.',
      ],
      wrong: [
        [
          'separa os bailarinos de quem os assiste',
          'As flores estão no palco inteiro, entre os próprios bailarinos. Em Cravos, o chão vai registrando o que eles fazem.',
        ],
        [
          'mantém os movimentos lentos até o fim',
          'O cuidado é só do começo; depois eles correm. O que os cravos fazem até o fim é guardar marcas.',
        ],
        [
          'transforma a tristeza da história em festa',
          'Festa há nas roupas, e logo vêm a vigilância e a briga. Os cravos de Pina Bausch ficam com as marcas de tudo.',
        ],
      ],
    },
    {
      text: [
        'Procuramos seis pessoas. Tem balé? Traga. Tem capoeira, quadrilha, setenta anos, cadeira de rodas? Traga também. No primeiro mês, cada um mostra aos outros o que o corpo dele sabe. A peça vai sair daí, e ainda não tem nome. Ensaiamos de segunda a sexta, às sete em ponto. Não é brincadeira, embora a gente ria bastante.',
        source('Anúncio de uma companhia de dança contemporânea, escrito para este livro.'),
      ],
      q: 'Para essa companhia, a técnica de dança é algo que',
      right: [
        'varia com as pessoas que formam o elenco',
        'A dança contemporânea não tem uma técnica única. Qualquer corpo pode dançar, e cada um traz a sua.',
      ],
      wrong: [
        [
          'se aprende com quem tem mais anos de palco',
          'Ali todos mostram o que sabem, sem um mestre só. A dança contemporânea não escolhe uma técnica nem um tipo de corpo.',
        ],
        [
          'se dispensa quando há vontade de participar',
          'Ninguém precisa de diploma, mas o ensaio é diário e pontual. Há técnica, e mais de uma: é dança contemporânea.',
        ],
        [
          'vem pronta da dança que cada peça escolhe',
          'A peça nem nome tem. Na dança contemporânea, o movimento nasce dos corpos que estão na sala.',
        ],
      ],
    },
  ],
};
