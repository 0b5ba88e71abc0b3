/** In the words of the national curriculum. */
export const skills = {
  EM13LGG301: {
    label: 'EM13LGG301',
    tag: 'Competência 3 · Criar em diferentes linguagens',
    desc: 'Participar de processos de produção individual e colaborativa em diferentes linguagens (artísticas, corporais e verbais), levando em conta suas formas e seus funcionamentos, para produzir sentidos em diferentes contextos.',
  },
  EM13LGG503: {
    label: 'EM13LGG503',
    tag: 'Competência 5 · O corpo no projeto de vida',
    desc: 'Vivenciar práticas corporais e significá-las em seu projeto de vida, como forma de autoconhecimento, autocuidado com o corpo e com a saúde, socialização e entretenimento.',
  },
  EM13LGG701: {
    label: 'EM13LGG701',
    tag: 'Competência 7 · Tecnologias digitais',
    desc: 'Explorar tecnologias digitais da informação e comunicação (TDIC), compreendendo seus princípios e funcionalidades, e utilizá-las de modo ético, criativo, responsável e adequado a práticas de linguagem em diferentes contextos.',
  },
};
