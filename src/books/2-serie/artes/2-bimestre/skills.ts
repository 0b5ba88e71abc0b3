/** The curricula's skills, in a pupil's words. */
export const skills = {
  EM13LGG501: {
    label: 'EM13LGG501',
    tag: 'Competência 5 · Linguagens e suas Tecnologias',
    desc: 'Escolher e usar os movimentos do corpo com consciência e intenção nas práticas corporais, como a dança e os jogos, para conviver bem com as outras pessoas, com empatia, ética e respeito.',
  },
  EM13LGG202: {
    label: 'EM13LGG202',
    tag: 'Competência 2 · Linguagens e suas Tecnologias',
    desc: 'Descobrir que interesses, poderes e visões de mundo há no que se diz com a arte, o corpo e a palavra, e entender, com olhar crítico, como esses discursos circulam e espalham sentidos e ideologias.',
  },
  REFMUS: {
    label: 'Música, 9º ano',
    tag: 'Referência curricular · Arte, 9º ano (Ensino Fundamental) · p. 169',
    desc: 'Improvisar, compor e fazer arranjos com instrumentos, com a voz e com sons do próprio corpo, para dizer suas ideias em música, individualmente ou em grupo. Vem do 9º ano e volta neste bimestre.',
  },
  REFDANCA: {
    label: 'Dança, 9º ano',
    tag: 'Referência curricular · Arte, 9º ano (Ensino Fundamental) · p. 167',
    desc: 'Investigar os vários modos como a dança expressa, representa e vai à cena, e apreciar criações de artistas e grupos do Brasil e de outros países, de várias épocas. Também é uma retomada do 9º ano.',
  },
};
