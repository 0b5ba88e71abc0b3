/** The curriculum's skills, in the book's own plain words. */
export const skills = {
  h1: {
    label: 'ARTE — 8º ano (p. 150)',
    tag: 'EF69AR31',
    desc: 'Perceber como a arte conversa com a vida: o que uma dança, um quadro ou uma peça tem a ver com a história de um povo, com a política, com o dinheiro, com a beleza e com o respeito entre as pessoas.',
  },
  h2: {
    label: 'ARTE — 9º ano (p. 163)',
    tag: 'EF69AR35',
    desc: 'Usar a câmera, o celular e outros recursos para conhecer, criar, registrar e compartilhar arte, pensando no que se faz e respeitando o trabalho de quem criou.',
  },
};
