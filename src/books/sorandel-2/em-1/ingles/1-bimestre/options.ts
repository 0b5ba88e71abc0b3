/*
 * The book's behaviour is set here as data: navigation and reading marks, quiz order, scoring and
 * saving, the mascot's timing, and the spoken words and translator. One list of topic ids is
 * generated first and feeds both the reading dots and the pages where the mascot makes its offer,
 * so those two cannot drift apart. Names in braces inside strings are placeholders, not template
 * literals, and must keep their spelling and their plain quotes. The finished object is exported
 * for the book module, which passes it on unchanged.
 */
import { scoreBands } from '#book/quiz/families.ts';
import { bookOptions, numbered } from '#book/write.ts';

/**
 * Only the keys of this object are read below, once for the dot labels and once for the mascot's
 * pages, so the count of 10 has to follow the number of chapters in the book. It is declared
 * before the options because they read it while the module loads. A key such as t10 becomes the
 * dot label T10 through the upper-casing, and the spread places these labels after the three fixed
 * ones, since objects keep string keys like these in insertion order.
 */
const topics = numbered('t', 10);

/**
 * Score bands run from the highest threshold down and end at 0, so no percentage is left without a
 * message. In the twenty-question exam each answer is worth 5%: 17 right is 85% and lands in the
 * 81 band, 16 is 80% and stays in the 61 one, and only 20 reaches the celebration at 100. The
 * exam's badges match its questions by position: splitting on spaces gives nineteen, and the
 * twentieth is added separately because its label contains a space and would be cut in two. The
 * except key must equal the quiz id in the assessment topic.
 */
export const options = bookOptions({
  shell: {
    cover: 'cover',
    theme: { on: 'root', plain: 'light', key: 'klv-theme' },
    tabEntry: 'klv-tab-{topic}',
    wayBack: 'tabs',
    essays: { title: 'Questão {n} — {title}' },
    readingDots: {
      dots: {
        cover: 'Capa',
        sumario: 'Sumário',
        apresentacao: 'Apres.',
        ...Object.fromEntries(Object.keys(topics).map((id) => [id, id.toUpperCase()])),
      },
      by: 'reading',
      entry: 'read',
      list: 'ids',
    },
  },
  effects: { cover: { burst: 8, every: 3000 } },
  quiz: {
    order: 'dealt',
    letter: 'A',
    marks: { right: '✓', wrong: '✗', other: '' },
    explain: {
      right: '',
      wrong: '',
      of: 'none',
      all: { button: '📋 Explicação completa de todas as alternativas' },
    },
    score: '',
    bands: scoreBands(
      [81, '🏆', 'Excelente! Desempenho perfeito!'],
      [61, '⭐', 'Muito bom! Você está dominando o conteúdo!'],
      [41, '📚', 'Bom esforço! Releia os pontos que errou.'],
      [0, '💪', 'Continue estudando! Reveja as explicações.'],
    ),
    kept: {
      entry: 'quizT{number}Datamc-{index}',
      fields: { oi: 'chosen', correct: 'right' },
    },
    save: {
      button: '💾 Salvar resultado',
      entry: 'quiz-result-quizT{number}Data',
      holds: { total: 'correct', totalQ: 'total', topicId: 'topic', savedAt: 'now' },
      saved: '✅ Resultado salvo: {correct}/{total}',
    },
    celebrate: { from: 100, ms: 5500, words: ['🎉 PERFEITO! 🎉', 'Acertou tudo!'] },
    summaryMark: 'saved',
    except: {
      // What each question of the exam draws on.
      quizT10Container: {
        badges: [
          ...'T1 T2 T3 T4 T5 T6 T7 T8 T1+T3 T4+T6 T7 T8 T1+T7 T4+T5 T8 T1 T4+T5 T6+T7 T8'.split(
            ' ',
          ),
          'Integração T1-T8',
        ],
      },
    },
  },
  mascot: {
    welcome: { after: 1800 },
    plain: 6000,
    offer: {
      after: 1800,
      share: 0.3,
      in: ['sumario', 'apresentacao', ...Object.keys(topics)],
      until: 'heard',
    },
  },
  extras: {
    spokenWords: { lang: 'en-US', rate: 0.85, recorded: true },
    translator: {
      languages: ['en', 'pt', 'es'],
      sources: ['words', 'memory', 'page', 'machine'],
      live: true,
      missing: 'Tradução indisponível offline.',
    },
  },
});
