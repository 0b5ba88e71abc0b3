/** The curriculum's skills, in a pupil's words. */
export const skills = {
  EM13LGG101: {
    label: 'EM13LGG101',
    desc: 'Entender como as mensagens são feitas e como circulam, em palavras, imagens, sons e gestos, para escolher com bons motivos o que serve a você e à sua comunidade.',
  },
  EM13LGG102: {
    label: 'EM13LGG102',
    desc: 'Perceber as visões de mundo, os interesses e os preconceitos que há no que a mídia diz, para explicar melhor a realidade e agir sobre ela.',
  },
  EM13LGG201: {
    label: 'EM13LGG201',
    desc: 'Usar as linguagens da arte, do corpo e da palavra em situações diferentes, sabendo que elas têm história e mudam conforme o grupo e a ocasião.',
  },
  EM13LGG301: {
    label: 'EM13LGG301',
    desc: 'Criar, por conta própria ou em grupo, textos e obras em várias linguagens, levando em conta como cada uma funciona e onde vai circular.',
  },
  EM13LGG401: {
    label: 'EM13LGG401',
    desc: 'Ler com olho crítico para compreender que as línguas variam, mudam com o tempo e estão ligadas à cultura e ao poder.',
  },
  EM13LGG601: {
    label: 'EM13LGG601',
    desc: 'Conhecer a arte de diferentes tempos e lugares e entender por que algumas manifestações são logo reconhecidas, enquanto outras precisam lutar por isso.',
  },
  EM13LGG702: {
    label: 'EM13LGG702',
    desc: 'Avaliar como as tecnologias digitais mexem com quem você é e com o seu convívio, para escolher, entender e produzir conteúdo com senso crítico.',
  },
};
