/** The curriculum's skills, in a pupil's words. */
export const skills = {
  EM13LP07: {
    label: 'EM13LP07',
    tag: 'Todos os campos de atuação social',
    desc: 'Reconhecer no texto as marcas da posição de quem fala: se trata algo como certo, possível, obrigatório ou bom, ou se esconde a própria voz. Usar essas marcas com intenção quando você escreve.',
  },
  EM13LP15: {
    label: 'EM13LP15',
    tag: 'Todos os campos de atuação social',
    desc: 'Planejar, escrever, revisar e reescrever um texto até ele servir à situação: quem vai ler, onde vai circular, que gênero e que linguagem a ocasião pede e que imagem você quer passar de si.',
  },
  EM13LP16: {
    label: 'EM13LP16',
    tag: 'Todos os campos de atuação social',
    desc: 'Criar textos para falar e analisar os que você ouve: se são claros, se o assunto avança, se a linguagem combina com a ocasião e o que dizem a voz, o gesto e o olhar.',
  },
  EM13LP23: {
    label: 'EM13LP23',
    tag: 'Campo de atuação na vida pública',
    desc: 'Examinar com olhar crítico o passado e o discurso de quem se candidata, a propaganda política, as políticas públicas e os planos de governo, para entrar no debate e decidir com boas razões.',
  },
  EM13LP35: {
    label: 'EM13LP35',
    tag: 'Campo das práticas de estudo e pesquisa',
    desc: 'Montar slides que apoiem a sua fala: letra fácil de ler, conteúdo em itens, texto e imagem na medida certa e efeitos que combinem entre si.',
  },
  EM13LP48: {
    label: 'EM13LP48',
    tag: 'Campo artístico-literário',
    desc: 'Acompanhar o caminho da literatura brasileira ao lado das grandes obras ocidentais, com destaque para as de Portugal: o que ela herdou, o que conservou e onde rompeu com o modelo.',
  },
  EM13LP50: {
    label: 'EM13LP50',
    tag: 'Campo artístico-literário',
    desc: 'Comparar obras e gêneros de uma mesma época ou de épocas distantes, para ver como uma obra responde a outra e o que a literatura troca com as demais artes.',
  },
};
