/** The curriculum's skills, in a pupil's words. */
export const skills = {
  EM13LP02: {
    label: 'EM13LP02',
    desc: 'Perceber e construir as ligações entre as partes de um texto, usando pronomes, conectivos e outros recursos para que ele faça sentido, mantenha o assunto e avance. Organizar as ideias em causa e efeito, tese e argumentos, problema e solução, definição e exemplos.',
  },
  EM13LP09: {
    label: 'EM13LP09',
    desc: 'Comparar o que a gramática tradicional recomenda com o que as gramáticas de uso observam, perceber que a língua varia e entender por que a escola dá tanto espaço à norma-padrão.',
  },
  EM13LP12: {
    label: 'EM13LP12',
    desc: 'Buscar em boas fontes, no papel ou na tela, os dados e argumentos de que o seu texto precisa, e dizer de onde vieram, para que o seu texto vá além do senso comum e sustente o que defende.',
  },
  EM13LP32: {
    label: 'EM13LP32',
    desc: 'Escolher, em fontes variadas, só o que a sua pesquisa precisa e comparar o que elas dizem: quem as produziu, se merecem confiança, onde coincidem, se completam, se contradizem ou erram. Com isso, recortar bem o tema e tomar posição.',
  },
  EM13LP50: {
    label: 'EM13LP50',
    desc: 'Analisar como obras de autores e gêneros diferentes conversam entre si, na mesma época ou através dos séculos, e como a literatura e as outras artes se alimentam umas das outras.',
  },
};
