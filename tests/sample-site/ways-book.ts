// A book with the ways through it that only some books take, and a Prof. Velmo who knows where he is.
import { plainQuiz } from '../../src/book/quiz/families.ts';
import { book, bookOptions, memory, numbered, topic } from '../../src/book/write.ts';
import { sample } from './book.ts';

/**
 * Only the questions are taken, without id or key, so that each quiz below is given its own id.
 */
const { questions } = sample.sections[0]!.topics[0]!.quiz!;
/**
 * `at` runs from 0 to 11 and is printed as 1 to 12. The repeated sentence has 20 characters, so
 * twenty of them make each paragraph longer than 400, and a topic's reading nearly 5000. Each
 * paragraph also carries one word marked with its translation.
 */
const long = Array.from(
  { length: 12 },
  (_, at) => `Parágrafo ${at + 1}, com [[hello|olá]]. ${'Texto e mais texto. '.repeat(20)}`,
);
/**
 * The name sets the two games apart: one belongs to the topic `t1`, the other to the whole section
 * `b2`.
 */
const pairs = (name: string) =>
  memory(name, {
    title: 'Pares',
    pairs: [
      ['um', '1'],
      ['dois', '2'],
    ],
  });

/**
 * The ids `b1` and `b2` tie the parts together: they name the sections, the phrases in `phrasesIn`
 * and the places listed in `offer`, so they must change together. In `b1` the curiosities, game
 * and quiz belong to its only topic; in `b2` they belong to the section, above two topics that
 * have only a reading. The last section has no topics, just a reading, and is unlisted.
 * `belowBook` spreads this book and replaces its title and options, so a change to the sections or
 * phrases here reaches both.
 */
export const waysBook = book({
  ...sample,
  title: 'Caminhos',
  options: bookOptions({
    shell: {
      place: 'forget',
      theme: { on: 'root', plain: 'light', cycles: true },
      swipe: true,
      curtain: true,
      tabEntry: 'tab-{topic}',
      wayBack: 'tabs',
      readingDots: {
        dots: { capa: 'Capa', ...numbered('b', 2, 1) },
        by: 'reading',
        entry: 'read',
        list: 'ids',
      },
    },
    mascot: {
      plain: 5000,
      ofTopic: true,
      inTurn: true,
      offer: { after: 100, share: 0.2, in: ['b1', 'b2'], until: 'heard' },
      box: { form: 'next', random: true },
    },
  }),
  phrases: { welcome: ['Olá!'], click: ['Toque geral.'], noGossip: ['Tá bom.'] },
  phrasesIn: {
    b1: { newContent: ['Quer saber do primeiro?'], remark: ['Você já sabe.'] },
    b2: { remark: ['Só um recado.'] },
  },
  sections: [
    {
      id: 'b1',
      title: 'Um tópico',
      about: 'Com três partes',
      badge: 'Oralidade',
      topics: [
        topic({
          id: 't1',
          title: 'Um tópico',
          reading: long,
          curiosities: ['Primeira.', 'Segunda.'],
          activities: [pairs('t1')],
          quiz: { id: 'q1', questions },
        }),
      ],
    },
    {
      id: 'b2',
      title: 'Dois tópicos',
      about: 'E o que é dos dois',
      curiosities: ['Do bloco.'],
      activities: [pairs('b2')],
      quiz: { id: 'q2', questions },
      topics: [
        topic({ id: 't2', title: 'Segundo', reading: long }),
        topic({ id: 't3', title: 'Terceiro', reading: long }),
      ],
    },
    {
      id: 'fim',
      title: 'Até logo',
      about: 'Uma palavra final',
      unlisted: true,
      topics: [],
      reading: ['Fim.'],
    },
  ],
});

/** Its topics one at a time, below the summary, with marks and words of its own. */
export const belowBook = book({
  ...waysBook,
  title: 'Abaixo',
  options: bookOptions({
    shell: { presentation: false, theme: { on: 'root', plain: 'light' }, place: 'forget' },
    mascot: {},
    quiz: {
      ...plainQuiz,
      save: {
        button: 'Salvar resultado',
        entry: 'quiz-result-{quiz}',
        holds: { correct: 'correct', total: 'total', date: 'now' },
        saved: '✓ Salvo em {date} às {time}',
        soFar: [
          '📝',
          '{correct} de {answered} até agora (de {total} no total).',
          'Salve ou continue.',
        ],
      },
    },
    extras: {
      spokenWords: { lang: 'en-US', rate: 0.9 },
      translator: {
        languages: ['en', 'pt'],
        sources: ['words', 'dictionary', 'memory'],
        dictionary: { en: { brand: 'marca' } },
      },
      pager: 'below',
      mascotSwitch: 'mascot-enabled',
      studyMarks: {
        entry: 'topics-done',
        button: 'Terminei este tema',
        done: '⭐ Estudo concluído!',
        byQuiz: true,
        counts: true,
      },
      search: {
        title: ['Busca do livro', 'Pesquise sem sair da Arvelune'],
        ready: 'Pesquise conceitos, autores e temas.',
        loading: 'Carregando: "{query}".',
        home: 'Carregando a página inicial.',
        loaded: 'Carregado.',
        outside: 'Abrir no navegador interno',
        empty: ['Busca', 'A busca vai abrir aqui', 'Digite um termo acima.'],
      },
    },
  }),
});
