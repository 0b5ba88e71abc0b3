/*
 * Sets how this book behaves: its shell, cover effect, quiz and mascot. The quiz starts from the
 * shared plainQuiz settings, and what is written after that spread replaces them.
 */
import { bookOptions, numbered } from '#book/write.ts';
import { plainQuiz } from '#book/quiz/families.ts';

/**
 * The names in braces are places for values: 7 right out of 10 would read 7/10 (70%).
 */
const saved =
  '📌 Resultado enviado e salvo: {correct}/{total} ({percent}%) — registrado em {date} às {time}. Este resultado fica guardado mesmo se você fechar o livro.';

/**
 * The quiz bands go from the highest floor down to 0, so that the lowest results have a message
 * too: 7 of 10 is 70 percent and belongs to the second band, 6 of 10 to the third. In kept and
 * save, the keys on the left, such as optIndex and pct, name the saved fields, and the words on
 * the right say which value fills them. Renaming a key changes the shape of what is saved.
 */
export const options = bookOptions({
  shell: {
    cover: 'cover',
    tabs: 'topics',
    theme: { on: 'root', plain: 'light' },
    place: 'largest-share',
    readingDots: {
      dots: { cover: '📖', sumario: '📚', apresentacao: '🗺️', ...numbered('b', 4) },
    },
    unknownSkill: '',
  },
  effects: { cover: { burst: 10, every: 1100 } },
  quiz: {
    ...plainQuiz,
    order: 'each-visit',
    explain: { right: '✅ Correto!', wrong: '❌ Errado.', of: 'chosen' },
    bands: [
      [90, '🏆', '{correct}/{total} corretas!', 'Você é demais! Manda ver! 🔥'],
      [70, '😄', '{correct}/{total} corretas!', 'Muito bem! Está dominando o conteúdo!'],
      [50, '📚', '{correct}/{total} corretas.', 'Bom esforço! Revise com calma.'],
      [0, '🤔', '{correct}/{total} corretas.', 'Releia o conteúdo! Você chega lá!'],
    ],
    kept: {
      entry: 'mc-{page}',
      fields: { optIndex: 'chosen', correct: 'right', feedback: 'said', optText: 'text' },
    },
    save: {
      button: 'Salvar resultado',
      entry: 'result-{quiz}',
      holds: {
        quizId: 'quiz',
        label: 'label',
        correct: 'correct',
        total: 'total',
        pct: 'percent',
        savedAt: 'date',
      },
      saved,
    },
  },
  mascot: {
    welcome: { after: 1800 },
    offer: { after: 1500, share: 0.3, in: ['apresentacao'], until: 'offered' },
    inTurn: true,
    ofTopic: true,
    box: 'next',
  },
});
