/** In the words of the national curriculum. */
export const skills = {
  EM13LGG601: {
    label: 'EM13LGG601',
    tag: 'Competência 6 · Patrimônio artístico e diversidade',
    desc: 'Apropriar-se do patrimônio artístico de diferentes tempos e lugares, compreendendo a sua diversidade, bem como os processos de legitimação das manifestações artísticas na sociedade, desenvolvendo visão crítica e histórica.',
  },
  EM13LGG602: {
    label: 'EM13LGG602',
    tag: 'Competência 6 · Apreciação estética',
    desc: 'Fruir e apreciar esteticamente diversas manifestações artísticas e culturais, das locais às mundiais, assim como delas participar, de modo a aguçar continuamente a sensibilidade, a imaginação e a criatividade.',
  },
  EM13LGG603: {
    label: 'EM13LGG603',
    tag: 'Competência 6 · Criação autoral e linguagens artísticas',
    desc: 'Expressar-se e atuar em processos de criação autorais individuais e coletivos nas diferentes linguagens artísticas (artes visuais, audiovisual, dança, música e teatro) e nas intersecções entre elas, recorrendo a referências estéticas e culturais, conhecimentos de naturezas diversas (artísticos, históricos, sociais e políticos) e experiências individuais e coletivas.',
  },
  EM13LGG604: {
    label: 'EM13LGG604',
    tag: 'Competência 6 · Arte e dimensões sociais',
    desc: 'Relacionar as práticas artísticas às diferentes dimensões da vida social, cultural, política e econômica e identificar o processo de construção histórica dessas práticas.',
  },
};
