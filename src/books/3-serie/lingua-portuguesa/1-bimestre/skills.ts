/** The curriculum's skills, in a pupil's words. */
export const skills = {
  EM13LP01: {
    label: 'EM13LP01',
    tag: 'Todos os campos de atuação social',
    desc: 'Ao ler, ouvir ou escrever, pensar em quem fala, para quem, com que objetivo, em que época e em que gênero. Assim você entende melhor o texto e escreve o que cada situação pede.',
  },
  EM13LP02: {
    label: 'EM13LP02',
    tag: 'Todos os campos de atuação social',
    desc: 'Ligar bem as partes de um texto, com conectivos e retomadas, para que ele avance sem perder o fio. Reconhecer e usar relações como causa e efeito, tese e argumento, problema e solução.',
  },
  EM13LP08: {
    label: 'EM13LP08',
    tag: 'Todos os campos de atuação social',
    desc: 'Entender como a frase se monta: a ordem dos termos, a coordenação e a subordinação, a concordância e a regência. Usar isso para ler melhor e escolher a frase que cabe em cada situação.',
  },
  EM13LP25: {
    label: 'EM13LP25',
    tag: 'Campo de atuação na vida pública',
    desc: 'Tomar parte em reuniões e debates, na escola e fora dela: escutar de verdade, esperar a sua vez, defender ideias com bons motivos e respeito e, se for preciso, mudar de posição pelo bem comum.',
  },
  EM13LP31: {
    label: 'EM13LP31',
    tag: 'Campo das práticas de estudo e pesquisa',
    desc: 'Ler, ouvir e ver divulgação científica com olhar crítico: separar a ideia central das secundárias, deixar de lado fontes que não merecem confiança e questionar textos rasos ou tendenciosos.',
  },
  EM13LP34: {
    label: 'EM13LP34',
    tag: 'Campo das práticas de estudo e pesquisa',
    desc: 'Divulgar o que você estudou ou pesquisou em artigos, relatórios, infográficos, podcasts ou seminários, pensando no público e no que é próprio de cada gênero.',
  },
  EM13LP45: {
    label: 'EM13LP45',
    tag: 'Campo jornalístico-midiático',
    desc: 'Analisar, debater, criar e publicar notícias, reportagens, artigos de opinião, resenhas e vlogs sobre assuntos locais ou do mundo, no papel de quem apura, comenta ou critica.',
  },
};
