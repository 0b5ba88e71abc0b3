/** What Prof. Velmo says anywhere in the book. */
const welcome = [
  'Chegou! Pode entrar de sapato. Se tiver tinta na sola, melhor ainda. 🎨',
  'Sou o Prof. Velmo. Passei a manhã carimbando a mesa. Era para ser o papel. 🐟',
  'Este livro tem cordel, fractal, dança e floresta. Eu disse que não cabia. Coube! 📚',
  'Senta aí! Só não naquela cadeira: ela é uma instalação. Ou está quebrada. 🪑',
];

/**
 * Kept apart from the greetings so that the exported click list can join the two. A line added
 * here turns up for clicks alone, while a line added to the greetings turns up in both lists.
 * Several jokes lean on the book's subjects: the name carved in wood comes out reversed, as a
 * print does, and the sextilha, which should have six lines, ends up with nine.
 */
const click = [
  'Oi! Eu estava em pose de estátua. Você acaba de estragar uma obra efêmera. 🗿',
  'Fiz uma máscara igualzinha a mim. Ontem ela deu aula, e ninguém notou. 🎭',
  'Gravei meu nome na madeira. Agora me chamo Omlev. Achei elegante. 🪵',
  'Tentei uma sextilha e saíram nove versos. Sou generoso. 📜',
  'Arrumei as folhas do quintal por cor. O vento não respeita artista. 🍂',
  'Meu dançarino preferido é o gato da vizinha. Cai de pé e não explica a peça. 🐈',
  'Pus um funk por cima do hino da escola. A diretora quer conversar. 📻',
];

/**
 * Phrases for the whole book, grouped by the occasion that calls for them. The click list is a new
 * array of seven lines of its own followed by the four greetings, eleven in all, so the greetings
 * come back after the welcome is over. The gossip entries are curiosities about artists, computers
 * and fractals, told in the mascot's voice; their facts need checking when they are edited, since
 * pupils will read them as true. The noGossip lines answer a refused offer, so each has to make
 * sense straight after a "no".
 */
export const phrases = {
  welcome,
  click: [...click, ...welcome],
  angry: [
    'Ei! Sou professor, não carimbo! 😡',
    'Mais um cutucão e eu viro arte abstrata! 😤',
    'Isso é uma performance? Porque eu não autorizei! 🛑',
    'Assim você gasta a minha textura! 😠',
  ],
  gossip: [
    'Michelangelo assinou uma escultura só, a Pietà. Conta-se que ouviu alguém elogiar o autor errado. Eu assino até a marmita. 🗿',
    'Depois de um acidente, Frida Kahlo passou meses na cama. Puseram um espelho por cima, e ela pintou quem viu. 🪞',
    'Já velho e sem poder ficar de pé, Henri Matisse trocou o pincel pela tesoura. Dizia que desenhava na cor. ✂️',
    'Leonardo da Vinci escrevia da direita para a esquerda, espelhado. Teria dado um ótimo gravador de cordel. 📝',
    'Hokusai, o da grande onda, trocou de nome umas trinta vezes. Imagine a chamada na escola dele. 🌊',
    'Van Gogh via da janela do hospital o céu de A noite estrelada. Pintou o quadro de dia, de memória. 🌌',
    'Uma das primeiras fotos postas num computador, em 1957, é a de um bebê. Tinha 176 pixels de lado. O bebê era maior. 👶',
    'Em 1963, Ivan Sutherland já desenhava na tela com uma caneta de luz. O computador só faltava ocupar o quarteirão. 💡',
    'O primeiro longa-metragem todo animado por computador estreou em 1995. Os atores eram brinquedos e não pediram café. 🧸',
    'Existe um brócolis, o romanesco, em que cada ponta é um brocolizinho feito de brocolizinhos. Almocei um fractal! 🥦',
    'O ar que você respirou agora entrou num cano que se dividiu em dois, e em dois, mais de vinte vezes. Há uma árvore aí dentro. 🫁',
    'O relâmpago se ramifica como um rio visto do avião. Só que ele tem mais pressa. ⚡',
  ],
  noGossip: [
    'Tudo bem. Vou contar para a parede, que tem textura e bons ouvidos. 😑',
    'Não quer? Então gravo em madeira e espero você no século que vem. 🪵',
    'Certo, certo. Guardo a minha curiosidade numa caixinha. Dentro de outra caixinha. 📦',
    'Recusado com elegância. Anotei aqui, ao contrário, para doer menos. 📝',
  ],
  correct: [
    'Arrasou! Resposta certa!',
    'Isso aí! Tô orgulhoso!',
    'Perfeito! Você domina o assunto!',
  ],
  wrong: ['Quase! Relê o conteúdo!', 'Não desiste, vai lá de novo!', 'Errar faz parte! Continue!'],
};

/** What he says in one place only: an offer as she arrives, and in the forest its own comments on answers. */
export const phrasesIn = {
  bloco1: {
    newContent: [
      'Psiu! Este bloco tem textura. Passe a mão na tela: viu como ela mente? Quer uma curiosidade? 🖐️',
      'Chegamos ao cordel! Eu ia contar o fim, mas só no folheto. Aceita uma curiosidade no lugar? 📜',
      'Cuidado com a goiva, que ela não sabe voltar atrás. Vai uma história de artista antes? 🪵',
      'Linha, luz, sombra… e um professor curioso. Conto uma que aprendi ontem? ✏️',
    ],
  },
  bloco2: {
    newContent: [
      'Não jogue nada fora neste bloco! Minha tampinha da sorte sumiu aqui. Quer uma curiosidade? ♻️',
      'Já fiz um retrato de farinha. Ventou. Posso contar uma coisa mais séria? 🌬️',
      'Aqui até tronco queimado fala. Antes de ouvir o dele, quer ouvir uma minha? 🌳',
      'Andei em linha reta na grama e cheguei à cantina. Arte ou fome? Curiosidade? 🥾',
    ],
  },
  bloco3: {
    newContent: [
      'Dentro deste bloco há um bloquinho, e dentro dele… Quer uma curiosidade? 🌀',
      'Meu computador travou e saiu uma obra-prima. Foi de propósito, juro. Conto uma verdadeira? 💻',
      'Tire a sapatilha, que aqui se dança de tudo. Uma curiosidade para aquecer? 💃',
      'Sou feito de pixels, e cada um deles é lindo. Quer saber uma boa? 🟨',
      'Estou neste GIF desde 1987 e ainda não achei a saída. Aceita uma curiosidade? 🎞️',
    ],
  },
  bloco4: {
    newContent: [
      'Entre devagar: esta é a floresta. No Acre vivem muitos povos indígenas, e os Yawanawá são um deles. Quer uma curiosidade? 🌿',
      'De Rio Branco até aqui foi um pulo. O Acre é a casa dos Yawanawá, dos Huni Kuin e de muitos outros povos. Conto uma boa? 🦜',
      'Neste bloco, quem ensina são os donos da casa: Yawanawá, Huni Kuin e outros povos do nosso estado. Uma curiosidade antes? 🍃',
    ],
    correct: ['Acertou! A floresta te ensina! 🌿'],
    wrong: ['Relê o conteúdo! A floresta tem muitos segredos! 🌿'],
  },
  sumario: { newContent: ['Opa! No sumário! Quer uma curiosidade antes de mergulhar? 🎨'] },
};
