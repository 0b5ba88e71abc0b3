/** The curriculum's skills, in a pupil's words. */
export const skills = {
  EM13LP05: {
    label: 'EM13LP05',
    tag: 'Todos os campos de atuação social',
    desc: 'Examinar que posição um texto argumentativo defende e como faz isso: sustentando, rebatendo ou negociando. Avaliar a força dos argumentos e usar os recursos da língua para tomar a sua própria posição.',
  },
  EM13LP07: {
    label: 'EM13LP07',
    tag: 'Todos os campos de atuação social',
    desc: 'Perceber as marcas de certeza, obrigação ou avaliação que mostram a posição de quem fala ou escreve, e os jeitos de soar impessoal, para ler com olhar crítico e usar bem esses recursos nos seus textos.',
  },
  EM13LP10: {
    label: 'EM13LP10',
    tag: 'Todos os campos de atuação social',
    desc: 'Entender que a língua é viva e varia com o lugar, a época, o grupo e a situação. Ver por que uns modos de falar têm prestígio e outros são malvistos, respeitar todos e combater o preconceito.',
  },
  EM13LP12: {
    label: 'EM13LP12',
    tag: 'Todos os campos de atuação social',
    desc: 'Procurar em fontes de confiança, impressas ou digitais, os dados e argumentos de que o seu texto precisa para ir a fundo no tema e sustentar o que você defende, e indicar de onde cada um veio.',
  },
  EM13LP26: {
    label: 'EM13LP26',
    tag: 'Campo de atuação na vida pública',
    desc: 'Ligar leis e normas, das regras da escola aos documentos mundiais, ao contexto em que nasceram e descobrir por que e para que foram feitas, para entender melhor direitos e deveres, sobretudo os de jovens.',
  },
  EM13LP27: {
    label: 'EM13LP27',
    tag: 'Campo de atuação na vida pública',
    desc: 'Ajudar a resolver problemas coletivos: denunciar direitos desrespeitados, entrar em debates e campanhas e escrever reivindicações e normas, com espírito democrático, responsabilidade e cuidado com o ambiente.',
  },
  EM13LP28: {
    label: 'EM13LP28',
    tag: 'Campo das práticas de estudo e pesquisa',
    desc: 'Planejar como você vai estudar e usar estratégias de leitura que sirvam ao que você procura e ao tipo de assunto de que o texto trata.',
  },
};
