/*
 * Builds a lesson on the woodcut, centred on the fact that a print comes out mirrored. A failed
 * name plate opens the reading, the four steps explain how the block is made and printed, and the
 * figure shows the reversal with an animal that changes direction. Later parts deal with folheto
 * covers and numbered prints, which two of the open questions take up again. The sorting activity
 * returns to the mirror and asks which words survive it, so it depends on the opening having been
 * read.
 */
import { callout, figure, heading, sortZones, steps, topic } from '#book/write.ts';

/**
 * A word belongs in the first zone if it passes two tests: it reads the same backwards, and each
 * letter is its own mirror image. `OVO` passes both. `ARARA` and `ASA` read the same backwards but
 * fail on R and S, while `TATU` has symmetrical letters but turns into UTAT. Check a new word both
 * ways, in capitals. The labels are feminine to agree with “palavra” and complete “sai {zone}”.
 * The `steps` follow the real order of work, since the ink catches on the relief that carving
 * leaves.
 */
export default topic({
  id: 'b1t3',
  title: 'A Xilogravura',
  skills: ['EM13LGG601', 'EM13LGG603'],

  reading: [
    'Aldenor levou uma tarde para abrir o próprio nome numa tábua. Passou a tinta, deitou o papel por cima, esfregou com as costas de uma colher. Levantou a folha devagar, com a oficina inteira em volta, e leu: RONEDLA.',
    'Riram todos, ele também. Ninguém tinha avisado que a gravura sai **espelhada**, como a palavra que as ambulâncias levam na frente.',

    heading('Um carimbo do tamanho de uma tábua'),
    '**Gravura** é a arte de tirar imagens de uma **matriz**, uma superfície trabalhada que passa o desenho para o papel. Quando a matriz é de madeira, o nome é **xilogravura**. *Xilo* vem do grego e quer dizer isso mesmo, madeira.',
    steps(
      '**Desenhar** na tábua, ao contrário do que se quer ler no papel.',
      '**Entalhar** com a **goiva**, uma lâmina em forma de calha. Ela tira da madeira tudo o que vai ficar branco.',
      '**Entintar** com um rolo. A tinta pega só nas partes altas, o **relevo**.',
      '**Imprimir**: papel por cima, colher, paciência.',
    ),
    figure('03-matriz.svg', {
      alt: 'À esquerda, uma tábua entalhada com um tatu que anda para a esquerda, ao lado de uma goiva. À direita, o papel impresso: o mesmo tatu, em preto, anda para a direita.',
      caption: 'Na tábua ele vai para um lado. No papel, volta.',
    }),
    'Repare que a goiva não desenha o preto. Ela tira o branco. Quem grava pensa de trás para a frente duas vezes: no lado e na cor.',

    heading('A capa que faltava'),
    'Nos primeiros folhetos de cordel, a capa trazia pouco mais que letras e enfeites. Um desenho pedia um **clichê**, placa de metal que se encomendava na cidade grande, e clichê era caro. Madeira havia em qualquer quintal.',
    'J. Borges vendia folhetos em Bezerros, vizinha de Caruaru. Para um dos primeiros que escreveu, não tinha dinheiro nem para o clichê nem para quem gravasse. Pegou um pedaço de tábua e gravou ele mesmo. Morreu em 2024, com obras em museus de vários países.',
    'As figuras dele são chapadas, sem sombra nem profundidade. Não lhe faltava técnica: a capa tem um palmo, e quem deve vê-la está passando com um saco de feijão. O preto cheio e o contorno firme contam tudo de uma vez.',

    heading('Sete de cinquenta'),
    'De uma matriz saem muitas **estampas**, e nenhuma é cópia da outra: todas são originais. O conjunto forma a **tiragem**. Por isso o artista escreve a lápis, no canto, algo como 7/50, a sétima de cinquenta. Um quadro a óleo mora em uma parede só. Uma gravura pode morar em cinquenta casas, e custar cinquenta vezes menos.',
    callout(
      'Sem tábua e sem lâmina',
      'Lave uma bandeja de isopor e corte as bordas. Risque o desenho com um lápis sem ponta, afundando bem: o que afunda fica branco. Passe guache quase seco com uma esponja, deite o papel e esfregue com a mão. Faça três estampas. A segunda costuma ser a melhor, e ninguém sabe explicar por quê.',
    ),
  ],

  activities: [
    sortZones('b1t3', {
      title: 'Aldenor quer saber',
      instruction:
        'Estas palavras foram gravadas na tábua do jeito que se leem, sem inverter nada. Como cada uma sai no papel? Toque na palavra e depois na resposta.',
      says: { right: 'sai {zone}', wrong: 'sai {zone}. Confira letra por letra num espelho' },
      zones: [
        { emoji: '👍', label: 'certa mesmo assim', items: ['OVO', 'ATA', 'UAU'] },
        { emoji: '🙃', label: 'trocada', items: ['ARARA', 'TATU', 'ASA'] },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha uma história que você conhece bem e planeje a capa do folheto. Só valem preto e branco, sem cinza. O que fica de fora?',
      hint: 'Quem passa na feira vê a capa por um segundo. Imagine que você tem direito a duas figuras e a um objeto. Para a história do João e do pé de feijão, bastariam um gigante, um menino e um machado? Rabisque pequeno, do tamanho de uma caixa de fósforos. Se ali já se entende, a capa está pronta.',
    },
    {
      ask: 'Uma amiga diz: “Se existem cinquenta iguais, nenhuma é a original.” O que você responde?',
      hint: 'Compare três coisas: a foto de um quadro no celular, o quadro na parede do museu e a estampa número sete. Qual delas foi feita pela mão de quem criou? Qual pode existir sem que outra exista antes? Procure também um exemplo fora da arte, como uma fornada de pães.',
    },
    {
      ask: 'J. Borges gravou a própria capa porque não podia pagar por ela. Que outra arte, comida ou brinquedo nasceu de alguma coisa que faltava?',
      hint: 'A falta pode ser de dinheiro, de ingrediente, de espaço, de luz. Olhe para um carrinho de lata, uma colcha de retalhos, uma roda de samba com prato e faca. O que se usaria se não faltasse nada? E o que se perderia se, de repente, aparecesse o material “certo”?',
    },
  ],
});
