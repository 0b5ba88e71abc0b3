/** In the words of the curricula. */
export const skills = {
  EM13LGG501: {
    label: 'EM13LGG501',
    tag: 'Competência 5 · Linguagens e suas Tecnologias',
    desc: 'Selecionar e utilizar movimentos corporais de forma consciente e intencional para interagir socialmente em práticas corporais, de modo a estabelecer relações construtivas, empáticas, éticas e de respeito às diferenças.',
  },
  EM13LGG202: {
    label: 'EM13LGG202',
    tag: 'Competência 2 · Linguagens e suas Tecnologias',
    desc: 'Analisar interesses, relações de poder e perspectivas de mundo nos discursos das diversas práticas de linguagem (artísticas, corporais e verbais), compreendendo criticamente o modo como circulam, constituem-se e (re)produzem significação e ideologias.',
  },
  REFMUS: {
    label: 'Música, 9º ano',
    tag: 'Referência curricular · Arte, 9º ano (Ensino Fundamental) · p. 169',
    desc: 'Explorar e criar improvisações, composições e arranjos com a voz, os sons do corpo e instrumentos, expressando ideias musicais de maneira individual, coletiva e colaborativa. Esta habilidade vem do 9º ano, e este bimestre a retoma.',
  },
  REFDANCA: {
    label: 'Dança, 9º ano',
    tag: 'Referência curricular · Arte, 9º ano (Ensino Fundamental) · p. 167',
    desc: 'Pesquisar e analisar diferentes formas de expressão, representação e encenação da dança, reconhecendo e apreciando composições de artistas e grupos brasileiros e estrangeiros de diferentes épocas. Também ela vem do 9º ano e é retomada aqui.',
  },
};
