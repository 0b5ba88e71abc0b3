// A tiny book that differs from the library's first one in every option.
import { seeded } from '../../src/book/quiz/families.ts';
import { book, lookOf, media, topic } from '../../src/book/write.ts';
import { options as languages2 } from '../../src/books/1-serie/trilhas-de-linguagens/2-bimestre/options.ts';
import { options as portuguese1 } from '../../src/books/1-serie/lingua-portuguesa/1-bimestre/options.ts';

/**
 * The number goes into every text, so no two questions share an option: `question(2)` has "certa
 * 2" and "errada 2a" to "errada 2d", five options in all. Each pair is an option and its
 * explanation, and `as const` keeps the pairs as fixed tuples.
 */
const question = (number: number) =>
  ({
    q: `Qual é a letra número ${number}?`,
    right: [`certa ${number}`, `porque é a ${number}`],
    wrong: [
      [`errada ${number}a`, `porque ${number}a não é`],
      [`errada ${number}b`, `porque ${number}b não é`],
      [`errada ${number}c`, `porque ${number}c não é`],
      [`errada ${number}d`, `porque ${number}d não é`],
    ],
  }) as const;

/**
 * The options are borrowed from two books of the library, and what stands after a spread replaces
 * the borrowed value, as `order: seeded` does. The other sample books build on this one: they
 * spread it and take the quiz from the first topic of its first section. Moving that quiz, or
 * putting a section before it, would break them.
 */
export const sample = book({
  look: lookOf('portuguese', 'waves'),
  finished: true,
  options: {
    shell: { ...portuguese1.shell, tabs: 'parts', unknownSkill: 'Descrição não disponível.' },
    effects: portuguese1.effects,
    quiz: { ...languages2.quiz, order: seeded },
    mascot: languages2.mascot,
  },
  title: 'Amostra',
  subtitle: 'Um livro só de opções',
  grade: '1ª série',
  bimester: '1º bimestre',
  presentation: ['Um parágrafo.'],
  sections: [
    {
      id: 'c01',
      title: 'Letras',
      about: 'Todas elas',
      topics: [
        topic({
          id: 'c01',
          title: 'Letras',
          reading: [
            'Um texto.',
            media({
              kind: 'external',
              src: 'https://exemplo.example/mapa',
              title: 'Mapa',
              source: 'mapa',
            }),
          ],
          activities: [],
          questions: [],
          quiz: { id: 'q01', key: 'ABC', questions: [question(1), question(2), question(3)] },
        }),
      ],
    },
  ],
  skills: { X1: { label: 'X1', desc: '' } },
  phrases: { welcome: ['Olá!'], newContent: ['Quer saber?'], gossip: ['Dizem que sim.'] },
  symbols: ['📜'],
  sectionSymbols: { c01: ['✍️'] },
  explanations: { right: '', wrong: '' },
});
