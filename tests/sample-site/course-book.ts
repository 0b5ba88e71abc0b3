// A language course's quizzes: one of a topic, one that is mixed at each visit, and a mock exam whose
// marks have no icons.
import { book, bookOptions, topic } from '../../src/book/write.ts';
import { quiz } from '../../src/books/sorandel-2/8-9/espanhol/2-bimestre/quiz-options.ts';
import { sample } from './book.ts';

/**
 * The exclamation marks tell the type checker that the section, the topic and its quiz exist, as
 * `sample` has them. All three quizzes below share these questions and differ by id.
 */
const questions = sample.sections[0]!.topics[0]!.quiz!;

/**
 * `options` and `sections` replace those of `sample` whole; nothing of them is merged. Under
 * `except` the ids pick the quiz: `quizT2` gets an entry written out in full, while `quizT10`
 * keeps its borrowed settings and changes only the marks. An id renamed in the sections must be
 * renamed there too. The first quiz hangs on a topic, the other two on sections without topics.
 */
export const courseBook = book({
  ...sample,
  title: 'Curso',
  options: bookOptions({
    shell: { tabs: 'topics', place: 'none' },
    mascot: {},
    quiz: {
      ...quiz,
      except: {
        ...quiz.except,
        quizT2: {
          order: 'each-visit',
          kept: {
            entry: 'mc-{page}',
            fields: { optIndex: 'chosen', optText: 'text' },
          },
          save: {
            button: 'Salvar resultado',
            entry: 'quiz-result-c{number}',
            holds: { done: true, correct: 'correct', total: 'total', topicId: 'topic' },
            saved: 'Salvo: {correct}/{total}, {percent}%',
          },
        },
        quizT10: { ...quiz.except!.quizT10, marks: { right: '', wrong: '', other: '' } },
      },
    },
  }),
  sections: [
    {
      id: 't1',
      title: 'Letras',
      about: 'Um tópico',
      topics: [
        topic({
          id: 't1',
          title: 'Letras',
          reading: ['Um texto.'],
          quiz: { ...questions, id: 'quizT1' },
        }),
      ],
    },
    {
      id: 't2',
      title: 'Letras mexidas',
      about: 'Nunca na mesma ordem',
      topics: [],
      quiz: { ...questions, id: 'quizT2' },
    },
    {
      id: 't10',
      title: 'Simulado',
      about: 'Tudo de novo',
      topics: [],
      quiz: { ...questions, id: 'quizT10' },
    },
  ],
});
