/** The curriculum's skills for languages in the upper school, in a pupil's words. */
export const skills = {
  LGG101: {
    label: 'EM13LGG101',
    desc: 'Entender como as mensagens são feitas e por onde circulam, para escolher, com bons motivos, a que serve a você e aos outros.',
  },
  LGG201: {
    label: 'EM13LGG201',
    desc: 'Usar a palavra, o corpo e a arte em situações diferentes, sabendo que cada linguagem tem história e muda com o lugar, o grupo e a ocasião.',
  },
  LGG301: {
    label: 'EM13LGG301',
    desc: 'Criar, só ou em grupo, textos e outras obras, pensando no que cada linguagem permite e em quem vai receber o resultado.',
  },
  LGG401: {
    label: 'EM13LGG401',
    desc: 'Ler textos com olho crítico para perceber que as línguas variam, têm história e estão ligadas à cultura e ao poder.',
  },
  LGG501: {
    label: 'EM13LGG501',
    tag: 'Práticas corporais: aqui, os gestos de quem cumprimenta',
    desc: 'Escolher e usar os movimentos do corpo de propósito, para conviver com respeito, empatia e atenção às diferenças.',
  },
};
