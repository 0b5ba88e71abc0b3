/** The curriculum's skills, in a pupil's words. */
export const skills = {
  EF89LP12: {
    label: 'EF89LP12',
    tag: 'Debate regrado',
    desc: 'Planejar em grupo um debate com regras combinadas, reunir informações e argumentos e participar dele em diferentes papéis, com respeito por quem pensa de outro jeito.',
  },
  EF69LP03: {
    label: 'EF69LP03',
    tag: 'Ler a imprensa',
    desc: 'Achar o fato principal de uma notícia, o que o cerca e o que veio depois; o tema e o ângulo de uma reportagem; os assuntos e as ideias de uma entrevista; a crítica ou o humor de uma tirinha, charge ou meme.',
  },
  EF89LP03: {
    label: 'EF89LP03',
    tag: 'Ler textos de opinião',
    desc: 'Ler artigos de opinião, editoriais, comentários e charges com olhar crítico e tomar posição sobre o que eles trazem, com boas razões e com respeito.',
  },
  EF89LP06: {
    label: 'EF89LP06',
    tag: 'Recursos para persuadir',
    desc: 'Descobrir como um texto tenta convencer você, pelo título, pelas palavras escolhidas, pelas metáforas e pelas fontes que mostra ou esconde, e que efeito isso causa.',
  },
  EF69LP18: {
    label: 'EF69LP18',
    tag: 'Coesão e conectivos',
    desc: 'Ligar as frases e os parágrafos do seu texto argumentativo com conectivos que combinem com cada argumento, como “no entanto” e “em conclusão”, para que as ideias avancem sem se perder.',
  },
  EF69LP06: {
    label: 'EF69LP06',
    tag: 'Produzir e publicar',
    desc: 'Fazer e publicar textos de imprensa, de opinião, de cultura e de campanha, no papel de quem apura, comenta ou edita, para entender como eles circulam e participar com ética e responsabilidade.',
  },
};
