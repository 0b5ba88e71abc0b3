import type { Skill } from '#book/book.ts';

/** The school's own codes; each names its nearest neighbour in the national curriculum. */
export const skills: Record<string, Skill> = {
  ESP8: {
    label: 'ESP8',
    tag: 'Código da escola, e não da BNCC · próximo de EM13LGG402',
    desc: 'Conversar e escrever em espanhol com gente de vários países: escolher as palavras e o tom que servem a cada pessoa, desfazer mal-entendidos e respeitar o jeito de falar de todos.',
  },
  ESP9: {
    label: 'ESP9',
    tag: 'Código da escola, e não da BNCC · próximo de EM13LGG602',
    desc: 'Conhecer em espanhol festas, obras e comidas do mundo hispânico, e contar em espanhol o que se viu, se provou e se viveu.',
  },
};
