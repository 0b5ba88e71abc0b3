import { figure, source, type Quiz } from '#book/write.ts';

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
        'você escreveu que a cabaça da capa parece um biscoito. Olhei de novo e parece mesmo. O contorno está caprichado. Os veios da casca eu copiei da cabaça de verdade, um por um. Todo mundo aqui em Bom Despacho reconhece o que é, mas ninguém tem vontade de enchê-la de água. O que eu faço, se só tenho o lápis e aquela mesma folha?',
        'Onofre',
        source('Carta escrita para este livro.'),
      ],
      q: 'Para resolver o problema, Zuleica deve aconselhar o primo a',
      right: [
        'escurecer aos poucos o lado mais longe da luz',
        'O que falta é volume, e no papel ele nasce da passagem do claro ao escuro.',
      ],
      wrong: [
        [
          'engrossar o contorno para a cabaça saltar aos olhos',
          'Ela se destacaria mais, e continuaria chata como um biscoito. O volume vem da luz e da sombra.',
        ],
        [
          'riscar mais veios para a casca parecer dura',
          'Os veios dão textura, e dessa Onofre já cuidou. Uma barriga que cabe água pede volume, com luz e sombra.',
        ],
        [
          'diminuir a cabaça e levá-la para o alto da folha',
          'Isso a faria parecer distante. Para parecer cheia, ela precisa de volume: um lado claro e outro escuro.',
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
          alt: 'Um cartaz em preto e branco, com o título “Volto já”. As tábuas de um trapiche começam largas, embaixo, e se estreitam até uma menina muito pequena, de pé no fim dele, à direita. À esquerda, três canoas vazias e um pescador bem maior do que ela.',
        }),
        source('Cartaz feito para este livro.'),
      ],
      q: 'A menina é a menor figura do cartaz. Mesmo assim, o olhar chega a ela porque',
      right: [
        'as tábuas do trapiche correm para onde ela está',
        'As linhas se juntam aos pés dela e levam o olho até lá. Isso é direção.',
      ],
      wrong: [
        [
          'a roupa dela se destaca do resto pela cor',
          'Outra cor chamaria o olho, mas o cartaz inteiro é preto e branco. O caminho é feito pelas linhas: é a direção.',
        ],
        [
          'o pescador e as canoas estão de frente para ela',
          'Um olhar também dá direção a uma cena, só que o pescador olha para a água. Quem aponta para ela são as tábuas.',
        ],
        [
          'o corpo dela ocupa o centro exato da cena',
          'O centro atrai, e ela está num canto. O que conduz o olho até o canto é a direção das tábuas.',
        ],
      ],
    },
    {
      q: 'Em 2018, o Iphan registrou o cordel como patrimônio imaterial. Qual destes pedidos busca o mesmo tipo de proteção?',
      right: [
        'Apoio a uma mestra que ensina a fazer máscaras',
        'O registro cuida de um saber vivo, que passa de uma pessoa a outra, como o dos cordelistas.',
      ],
      wrong: [
        [
          'Multa a quem mudar a fachada de um mercado antigo',
          'Prédio se protege com tombamento. O registro, que o cordel recebeu, é para saberes e modos de fazer.',
        ],
        [
          'Verba a um museu que restaura matrizes de madeira',
          'Matrizes são objetos, patrimônio material. O registro reconhece a prática, e não as peças que ela deixou.',
        ],
        [
          'Indenização a um poeta que teve o folheto copiado',
          'Isso é direito autoral, que defende uma pessoa e a obra dela. O registro reconhece o que é de muita gente.',
        ],
      ],
    },
  ],
};
