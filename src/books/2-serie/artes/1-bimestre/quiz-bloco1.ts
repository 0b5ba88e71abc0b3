/*
 * Holds the quiz for the first block, five questions on visual elements, woodcut and cordel. Each
 * question gives something to read or look at, then the question, one right answer and three wrong
 * ones. An answer is a pair, the text to choose and the explanation that goes with it. The right
 * answer sits in its own field, so there is no index to keep in step, and no explanation refers to
 * an answer by its position. The explanations rely on details in the passage, so the two have to
 * be edited together.
 */
import { figure, source, type Quiz } from '#book/write.ts';

/**
 * Each wrong answer matches a detail planted in the passage. In the gourd letter the four drawings
 * add outline, texture, light to dark, then the cast shadow; the neighbour asks about litres after
 * the third, so shading must come before the shadow on the table. In the woodcut, a black bird
 * facing right needs a raised bird facing left. Board 1 fails on direction, board 3 on carving,
 * board 2 on both, and board 4 alone passes. The alt texts carry the same facts as the pictures,
 * so they must change with them.
 */
export const quiz: Quiz = {
  id: 'b1',
  questions: [
    {
      text: [
        'De longe, o quadro é um retângulo branco. Uma placa pede que a pessoa feche os olhos e encoste a mão. Então aparece uma onça: o corpo é de lixa, as manchas são de algodão e o fundo é de papel de seda, tudo da mesma cor.',
      ],
      q: 'Que elemento visual revela a onça?',
      right: [
        'A textura tátil',
        'Lixa, algodão e seda são iguais para o olho e diferentes para os dedos. É a textura real da superfície.',
      ],
      wrong: [
        [
          'A textura visual',
          'Essa engana o olho numa folha lisa, como as escamas a lápis. Aqui o olho não acha nada, e quem descobre é a mão: textura tátil.',
        ],
        [
          'O volume',
          'Volume é o espaço que um corpo ocupa, e a onça está no mesmo plano do fundo. O que muda é a superfície: textura tátil.',
        ],
        [
          'A direção',
          'A direção conduz o olhar por linhas, e no retângulo branco não se vê nenhuma. A mão é que encontra a textura tátil.',
        ],
      ],
    },
    {
      text: [
        'Prima Zuleica,',
        'desenhei a cabaça da capa quatro vezes e mostrei todas à vizinha. Primeiro, só a linha de fora: ela viu um biscoito. Depois copiei os veios da casca, um por um, e ela viu um biscoito duro. Na terceira, deixei quase branco o lado da janela e fui apertando o lápis, devagar, até o outro lado. Ela perguntou quantos litros cabiam. Na última, risquei uma mancha comprida na mesa. “Agora sentou”, ela disse.',
        'Onofre',
        source('Carta escrita para este livro.'),
      ],
      q: 'Que recurso fez a vizinha enxergar volume na cabaça?',
      right: [
        'O claro-escuro',
        'Um lado quase branco, o outro escuro e nenhum degrau entre eles: a folha é plana, e a cabaça parece cheia.',
      ],
      wrong: [
        [
          'O contorno',
          'Ele deu a forma, e a forma era a de um biscoito. O volume só apareceu com a passagem da luz à sombra, o claro-escuro.',
        ],
        [
          'A sombra projetada',
          'É a mancha na mesa, que deu apoio à cabaça. Quando ela foi riscada, a vizinha já tinha perguntado pelos litros, por causa do claro-escuro.',
        ],
        [
          'A textura visual',
          'Os veios contam como é a casca, e o biscoito ficou duro. Quem abriu espaço para a água foi o claro-escuro.',
        ],
      ],
    },
    {
      text: [
        figure('03-quiz-tabuas.svg', {
          alt: 'No alto, a estampa: papel branco com um pássaro preto, de bico para a direita. Embaixo, quatro tábuas. Tábua 1: pássaro alto, bico para a direita, fundo cavado. Tábua 2: pássaro cavado, bico para a direita, fundo alto. Tábua 3: pássaro cavado, bico para a esquerda, fundo alto. Tábua 4: pássaro alto, bico para a esquerda, fundo cavado.',
          caption: 'Nas tábuas, a madeira escura ficou alta. A clara foi cavada.',
        }),
      ],
      q: 'De qual das matrizes saiu a estampa de cima?',
      right: [
        'Da tábua 4',
        'Na xilogravura, a parte alta recebe a tinta, e a imagem sai espelhada.',
      ],
      wrong: [
        [
          'Da tábua 1',
          'O preto está certo, mas a xilogravura sai espelhada: esse pássaro iria para a esquerda.',
        ],
        [
          'Da tábua 2',
          'O que foi cavado não pega tinta. Dessa matriz sairia um pássaro branco num fundo preto, e virado para a esquerda.',
        ],
        [
          'Da tábua 3',
          'O lado está certo. Só que o pássaro foi cavado, e na xilogravura o que se cava fica branco.',
        ],
      ],
    },
    {
      text: [
        figure('01-quiz-trapiche.svg', {
          alt: 'Um cartaz em preto e branco, com o título “Volto já” em letras grandes. As tábuas de um trapiche começam largas, embaixo, e se estreitam até uma menina muito pequena, de pé no fim dele, à direita. À esquerda, três canoas vazias e um pescador bem maior do que ela.',
        }),
        source('Cartaz feito para este livro.'),
      ],
      q: 'Uma coisa se destaca pelo tamanho, outra pela cor. O que se destaca neste cartaz pela direção das linhas?',
      right: [
        'A menina',
        'Ela é a menor figura, e as tábuas do trapiche se juntam aos pés dela. O olho vai atrás das linhas.',
      ],
      wrong: [
        [
          'As canoas',
          'São três, brancas sobre o preto, e chamam pelo contraste. As linhas do trapiche passam longe delas: a direção é a da menina.',
        ],
        [
          'O pescador',
          'Ele aparece por ser grande e estar perto. Siga as tábuas com o dedo: elas saem do lado dele e levam até a menina.',
        ],
        [
          'O título',
          'As letras são enormes, e por isso se leem primeiro. Isso é tamanho. A direção está nas tábuas, que apontam para a menina.',
        ],
      ],
    },
    {
      text: [
        'Dona Belmira trouxe seu folheto de número cem e foi aplaudida. O técnico passou o filme em que ela ensina a contar as sílabas de um verso. Ela agradeceu e disse que essa parte já sabia. O que falta é quem aprenda: o neto leva jeito, mas à tarde ensaca arroz no mercado. Ficou decidido que ele e mais dois jovens receberão uma bolsa para passar as tardes na banca da avó, e que o papel dos folhetos está garantido por três anos.',
        source('Ata de uma reunião inventada para este livro.'),
      ],
      q: 'Em 2018, o Iphan registrou o cordel como patrimônio cultural do Brasil. A decisão da ata cumpre que parte desse registro?',
      right: [
        'Apoiar quem faz cordel',
        'Com bolsa e papel, o saber de dona Belmira tem como passar adiante. Patrimônio imaterial só existe enquanto alguém o pratica.',
      ],
      wrong: [
        [
          'Documentar como se faz cordel',
          'Isso é o filme, que já estava pronto. A decisão foi outra, dar apoio a quem mantém vivo o patrimônio: uma bolsa e papel.',
        ],
        [
          'Ouvir quem faz cordel',
          'Ela foi ouvida, e dali saiu a ideia. Mas o que a reunião decide é um apoio, para que o patrimônio registrado tenha herdeiros.',
        ],
        [
          'Reconhecer o valor do cordel',
          'O reconhecimento veio em 2018, e os aplausos o repetem. Agora se trata de apoio: o registro também promete ajudar quem pratica.',
        ],
      ],
    },
  ],
};
