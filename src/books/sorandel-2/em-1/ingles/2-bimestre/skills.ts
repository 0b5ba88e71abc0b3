import type { Skill } from '#book/book.ts';

/** What the curriculum asks of English, in a pupil's words. */
export const skills: Record<string, Skill> = {
  EF09LI05: {
    label: 'EF09LI05',
    tag: 'Habilidade / Objetivo de Aprendizagem · Inglês, 9º ano',
    desc: 'Perceber com que recursos um anúncio convence: as palavras que escolhe, as cores, as imagens, o tamanho das letras. Retomada neste bimestre: em anúncios de vários países.',
  },
  EF09LI11: {
    label: 'EF09LI11',
    tag: 'Habilidade / Objetivo de Aprendizagem · Inglês, 9º ano',
    desc: 'Usar palavra e imagem para convencer, conforme o lugar onde o texto vai circular. Retomada neste bimestre: em cartazes e campanhas de interesse de todos.',
  },
  EF09LI14: {
    label: 'EF09LI14',
    tag: 'Habilidade / Objetivo de Aprendizagem · Inglês, 9º ano',
    desc: 'Ligar argumentos em inglês com palavras de adição, contraste, condição e conclusão, e notar o que cada uma faz com quem lê.',
  },
  EM13LGG401: {
    label: 'EM13LGG401',
    tag: 'Habilidade / Objetivo de Aprendizagem · Linguagens, Ensino Médio',
    desc: 'Ver que as línguas mudam, viajam e se misturam conforme a história, o lugar e quem fala. Aplicada neste bimestre: às formas e às palavras que o inglês leva aos anúncios.',
  },
};
