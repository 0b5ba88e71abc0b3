/** In the words of the national curriculum. */
export const skills = {
  EM13LGG202: {
    label: 'EM13LGG202',
    tag: 'Habilidade FOCAL',
    desc: 'Analisar interesses, relações de poder e perspectivas de mundo nos discursos das diversas práticas de linguagem (artísticas, corporais e verbais), compreendendo criticamente o modo como circulam, constituem-se e (re)produzem significação e ideologias.',
  },
  EM13LGG604: {
    label: 'EM13LGG604',
    tag: 'RECOMPOSIÇÃO, habilidade da 1ª série',
    desc: 'Relacionar as práticas artísticas às diferentes dimensões da vida social, cultural, política e econômica e identificar o processo de construção histórica dessas práticas.',
  },
};
