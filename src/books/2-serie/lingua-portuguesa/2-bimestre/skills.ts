/** The curriculum's skills, in a pupil's words. */
export const skills = {
  EM13LP08: {
    label: 'EM13LP08',
    tag: 'Todos os campos de atuação social',
    desc: 'Observar como a frase se monta, da ordem das palavras e dos sintagmas à ligação das orações, à concordância e à regência, para entender melhor os textos e escolher a construção que cabe em cada situação.',
  },
  EM13LP16: {
    label: 'EM13LP16',
    tag: 'Todos os campos de atuação social',
    desc: 'Criar e analisar textos orais: ver se combinam com a situação e com o gênero, se são claros e fazem o assunto avançar, e cuidar da variedade da língua, da voz, da respiração, dos gestos e do olhar.',
  },
  EM13LP19: {
    label: 'EM13LP19',
    tag: 'Campo da vida pessoal',
    desc: 'Mostrar quem você é de vários jeitos, com textos que juntam linguagens, como perfis, gifs e currículos em vídeo, e com ferramentas digitais, conforme a situação e o objetivo.',
  },
  EM13LP20: {
    label: 'EM13LP20',
    tag: 'Campo da vida pessoal',
    desc: 'Contar do que você gosta, o que faz e que assuntos mexem com você, valorizando as diferenças, para descobrir interesses em comum e criar grupos, clubes e oficinas ou participar deles.',
  },
  EM13LP21: {
    label: 'EM13LP21',
    tag: 'Campo da vida pessoal',
    desc: 'Comentar e avaliar músicas, séries, games, livros e espetáculos em uma playlist, um fanzine ou uma revista que o grupo faz em conjunto, e pôr tudo para circular e encontrar quem tem gostos parecidos.',
  },
  EM13LP24: {
    label: 'EM13LP24',
    tag: 'Campo de atuação na vida pública',
    desc: 'Analisar jeitos de participar da sociedade fora das instituições, como a arte, as intervenções na cidade e as culturas juvenis, quando mostram um problema ou chamam a pensar e agir, e tomar posição sobre eles.',
  },
  EM13LP25: {
    label: 'EM13LP25',
    tag: 'Campo de atuação na vida pública',
    desc: 'Tomar parte em assembleias, debates e reuniões da escola ou de coletivos: ouvir com atenção, falar na sua vez, justificar o que defende, considerar outras propostas e rever sua posição pelo bem comum.',
  },
};
