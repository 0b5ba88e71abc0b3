/** The curriculum's skills, in a pupil's words. */
export const skills = {
  EM13LGG301: {
    label: 'EM13LGG301',
    tag: 'Competência 3 · Criar em diferentes linguagens',
    desc: 'Criar por conta própria e em grupo, com a arte, o corpo e a palavra. Levar em conta como cada linguagem funciona, para dizer algo que faça sentido em cada situação.',
  },
  EM13LGG503: {
    label: 'EM13LGG503',
    tag: 'Competência 5 · O corpo no projeto de vida',
    desc: 'Experimentar práticas corporais e pensar no lugar delas nos seus planos de vida: para se conhecer, cuidar do corpo e da saúde, conviver e se divertir.',
  },
  EM13LGG701: {
    label: 'EM13LGG701',
    tag: 'Competência 7 · Tecnologias digitais',
    desc: 'Descobrir como funcionam as tecnologias digitais e usá-las para se expressar com criatividade, ética e responsabilidade, do jeito que cada situação pede.',
  },
};
