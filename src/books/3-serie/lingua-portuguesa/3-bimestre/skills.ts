/** The curriculum's skills, in a pupil's words. */
export const skills = {
  EM13LP11: {
    label: 'EM13LP11',
    tag: 'Todos os campos de atuação social',
    desc: 'Buscar, escolher e organizar informações, como faz quem cuida de uma curadoria, de acordo com o seu objetivo e com o projeto que você tem em mãos.',
  },
  EM13LP13: {
    label: 'EM13LP13',
    tag: 'Todos os campos de atuação social',
    desc: 'Perceber o que o volume, o ritmo, a pausa e os efeitos sonoros acrescentam às palavras, e escolher os sons com intenção quando você grava um áudio.',
  },
  EM13LP14: {
    label: 'EM13LP14',
    tag: 'Todos os campos de atuação social',
    desc: 'Analisar o que uma imagem ou um vídeo diz com o enquadramento, a luz, a cor, a montagem, os gestos e o som, e usar esses recursos nas suas próprias produções.',
  },
  EM13LP21: {
    label: 'EM13LP21',
    tag: 'Campo da vida pessoal',
    desc: 'Reunir em uma playlist comentada, um fanzine ou uma revista, com a turma, opiniões sobre músicas, séries, livros e jogos, e publicar o resultado para descobrir gostos em comum.',
  },
  EM13LP29: {
    label: 'EM13LP29',
    tag: 'Campo das práticas de estudo e pesquisa',
    desc: 'Resumir e resenhar o que você leu, com paráfrases e citações que deixem claro de quem é cada ideia, para divulgar estudos e pesquisas.',
  },
  EM13LP49: {
    label: 'EM13LP49',
    tag: 'Campo artístico-literário',
    desc: 'Perceber o jeito próprio de cada gênero literário, da crônica e do poema ao romance e à literatura marginal, e experimentar os olhares que cada um lança sobre as pessoas e o mundo.',
  },
  EM13LP52: {
    label: 'EM13LP52',
    tag: 'Campo artístico-literário',
    desc: 'Analisar obras marcantes do Brasil e de outros povos, como as portuguesas, indígenas, africanas e latino-americanas: como são feitas, de que época e cultura vêm e o que dizem hoje. É a habilidade focal do bimestre.',
  },
};
