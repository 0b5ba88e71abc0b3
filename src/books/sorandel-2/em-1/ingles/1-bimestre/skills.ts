import type { Skill } from '#book/book.ts';

/** What the curriculum asks of English, in a pupil's words. */
export const skills: Record<string, Skill> = {
  leitura: {
    label: 'Estratégias de Leitura',
    tag: 'Língua Inglesa · EF06LI08, EF07LI06 e EF07LI08',
    desc: 'Ter uma ideia do texto inteiro antes de entender cada palavra: pelo título, pela organização dos parágrafos, pelas palavras parecidas com as nossas e pelo desenho da página. Aplicada neste bimestre: tópicos 1, 2 e 3.',
  },
  generos: {
    label: 'Novos Gêneros Digitais',
    tag: 'Língua Inglesa · EF09LI13',
    desc: 'Reconhecer como se escreve em mensagens, blogues e outros textos nascidos na internet: abreviações, letras misturadas com números, símbolos e carinhas. Aplicada neste bimestre: tópicos 4, 5 e 6.',
  },
  EM13LGG101: {
    label: 'EM13LGG101',
    tag: 'Habilidade BNCC · Ensino Médio',
    desc: 'Entender como as mensagens são feitas e por onde circulam, para escolher com bons motivos. Aplicada neste bimestre: ao examinar quem escreveu um texto em inglês, para quem e com que palavras.',
  },
  EM13LGG403: {
    label: 'EM13LGG403',
    tag: 'Habilidade BNCC · Ensino Médio',
    desc: 'Usar o inglês como língua de contato com o mundo, sabendo que ele muda com o lugar e com quem fala. Aplicada neste bimestre: nas cartas, avisos e bilhetes que chegam de vários países.',
  },
};
