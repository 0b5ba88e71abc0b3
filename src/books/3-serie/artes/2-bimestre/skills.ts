/** The curriculum's skills, in a pupil's words. */
export const skills = {
  EM13LGG202: {
    label: 'EM13LGG202',
    tag: 'Habilidade FOCAL',
    desc: 'Descobrir que interesses, que relações de poder e que visões de mundo há por trás de obras de arte, gestos e textos. Entender com olho crítico como essas ideias nascem, circulam e se repetem.',
  },
  EM13LGG604: {
    label: 'EM13LGG604',
    tag: 'RECOMPOSIÇÃO, habilidade da 1ª série',
    desc: 'Ligar a arte à vida em sociedade, à cultura, à política e à economia, e entender como cada prática artística foi se formando ao longo da história.',
  },
};
