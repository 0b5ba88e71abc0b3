/** The curriculum's skills, in a pupil's words. */
export const skills = {
  EM13LP37: {
    label: 'EM13LP37',
    tag: 'Referência: Plano de Curso, p. 19',
    desc: 'Comparar os projetos editoriais de veículos públicos, privados e independentes, para ter mais opções de onde se informar e entender por que a democracia precisa de uma mídia com muitas vozes.',
  },
  EM13LP38: {
    label: 'EM13LP38',
    tag: 'Referência: Plano de Curso, p. 20',
    desc: 'Comparar como fontes diferentes contam o mesmo fato, notar o que cada uma escolheu mostrar ou deixar de fora e lembrar que nenhuma notícia é totalmente neutra, nem a que você escreve.',
  },
  EM13LP39: {
    label: 'EM13LP39',
    tag: 'Referência: Plano de Curso, p. 21',
    desc: 'Antes de acreditar em uma notícia ou em uma foto, conferir quem publicou, quando e onde, procurar outras fontes e consultar sites de checagem, para barrar as notícias falsas.',
  },
  EM13LP40: {
    label: 'EM13LP40',
    tag: 'Referência: Plano de Curso, p. 22',
    desc: 'Entender a pós-verdade: como as notícias falsas se espalham e o que acontece quando a crença pesa mais que os fatos. Aceitar rever o que você pensa quando a apuração mostra outra coisa.',
  },
  EM13LP46: {
    label: 'EM13LP46',
    tag: 'Referência: Plano de Curso, p. 23',
    desc: 'Contar o que um texto literário significou para você, comparar a sua leitura com a do grupo e conversar sobre as diferenças, mesmo quando uma não combina com a outra.',
  },
  EM13LP48: {
    label: 'EM13LP48',
    tag: 'Referência: Plano de Curso, p. 24',
    desc: 'Ler clássicos do Ocidente, principalmente os portugueses, e descobrir o que a literatura brasileira manteve, o que adaptou e o que recusou ao longo da sua história.',
  },
  EM13LP50: {
    label: 'EM13LP50',
    tag: 'Referência: Plano de Curso, p. 25',
    desc: 'Descobrir como obras de autores e gêneros diferentes conversam entre si, na mesma época ou em épocas distantes, e como a literatura e as outras artes se inspiram umas nas outras.',
  },
};
