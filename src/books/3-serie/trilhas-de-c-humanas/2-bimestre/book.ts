/*
 * Assembles the second bimester's humanities book from parts kept in other modules. The seven
 * imported topics are grouped into four sections, and the options, skills and mascot phrases are
 * passed on as they come. What is written here is the book's own: title, presentation, section
 * headings and symbols.
 */
import { book, lookOf, steps } from '#book/write.ts';
import justica from './01-justica-social.ts';
import voto from './02-historia-do-voto.ts';
import eleicoes from './03-eleicoes.ts';
import substancial from './04-formal-e-substancial.ts';
import pluralismo from './05-pluralismo.ts';
import seminario from './06-seminario.ts';
import revisao from './07-revisao.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * A topic enters the book through a section's list, so a new one needs both its import and a place
 * there. The order of sections and of their topics follows the course: five subjects, then the
 * seminar, then the review, which is also what the presentation promises in words. The section ids
 * run from b1 to b4, and options.ts passes the same letter and the number 4 to numbered for its
 * reading dots, so a fifth section has to be counted there too.
 */
export default book({
  finished: true,
  options,
  look: lookOf('humanities', 'diamond'),
  title: 'Trilhas de Ciências Humanas',
  subtitle: 'Democracia e cidadania: nove cadeiras e uma cidade inteira',
  grade: '3ª série',
  bimester: '2º bimestre',
  presentation: [
    'Três Porteiras é um município que não está no mapa, porque o inventamos. Tem nove vereadores, uma ponte pela metade e gente que discorda de tudo. Ninguém lá é parecido com ninguém que exista, e quase tudo o que acontece lá acontece por aqui.',
    'Você vai acompanhar essa cidade e sair dela muitas vezes: para Canudos, para Brasília, para um salão de Versalhes onde cada deputado escolhia bem o seu vizinho. São cinco tópicos, um seminário que a turma apresenta e uma revisão.',
    steps(
      'Leia o texto e mexa no que dá para mexer.',
      'Responda às questões abertas no caderno. Se travar, a dica mostra por onde começar.',
      'Faça o quiz uma vez, sem pressa, e leia os motivos. Muitos de vocês já têm idade para votar.',
    ),
  ],
  sections: [
    {
      id: 'b1',
      title: 'Quem ficou de fora',
      about: 'O que o passado ainda cobra, e quem já pôde votar',
      topics: [justica, voto],
    },
    {
      id: 'b2',
      title: 'A regra e o jogo',
      about: 'Como se confere uma eleição, e o que ela não resolve sozinha',
      topics: [eleicoes, substancial],
    },
    {
      id: 'b3',
      title: 'Discordar em voz alta',
      about: 'Cinco lados de um galpão vazio, e a vez da sua turma',
      topics: [pluralismo, seminario],
    },
    {
      id: 'b4',
      title: 'A pauta inteira',
      about: 'O bimestre numa sessão só',
      topics: [revisao],
    },
  ],
  skills,
  phrases,
  symbols: [
    '⚖️',
    '🗳️',
    '🏛️',
    '📜',
    '✊',
    '🤝',
    '🌎',
    '💬',
    '📊',
    '🎓',
    '🔍',
    '💡',
    '🇧🇷',
    '📚',
    '🧭',
  ],
  explanations: { right: '', wrong: '' },
});
