/*
 * Settles how the Portuguese book behaves around its content: the shell, the decorative effects,
 * the quiz and the mascot's timing. The quiz starts from the shared `plainQuiz` family and
 * replaces parts of it, and the finished object goes through `bookOptions` to the module that
 * defines the book.
 */
import { plainQuiz } from '#book/quiz/families.ts';
import { bookOptions, numbered } from '#book/write.ts';

/**
 * `plainQuiz` is spread first so that the keys after it win; moved to the end, it would take back
 * any key it shares with them. The spread is shallow, so `save` or `bands` replaces a whole value
 * of the same name and doesn't merge with it. Bands run downwards from 90 to 0, and 0 leaves no
 * low score without a message. The names in `offer.in` must match the keys of `phrasesIn` in the
 * mascot module, and the 30 in `numbered` agrees with the subtitle's thirty topics.
 */
export const options = bookOptions({
  shell: {
    cover: 'cover',
    tabs: 'topics',
    theme: { on: 'root', plain: 'light' },
    place: 'largest-share',
    readingDots: { dots: numbered('t', 30) },
    unknownSkill: '',
  },
  effects: { cover: { burst: 10, every: 1100 }, sections: { every: 3000, spread: 2000 } },
  quiz: {
    ...plainQuiz,
    title: '{label}',
    bands: [
      [90, '🏆', '{correct}/{total} corretas!', 'Curadoria impecável! Manda ver! 🔥'],
      [70, '😄', '{correct}/{total} corretas!', 'Muito bem! Você domina o conteúdo!'],
      [50, '📚', '{correct}/{total} corretas.', 'Bom esforço! Revise e volte com tudo.'],
      [0, '🤔', '{correct}/{total} corretas.', 'Releia o conteúdo. Você chega lá!'],
    ],
    save: {
      button: '💾 Salvar resultado',
      hint: 'Salvar resultado para registrar no perfil e no Zuvavor ar Izizi.',
      saved: '✅ Resultado salvo',
      savedBefore: '✅ Resultado salvo. Resultado já registrado nesta sessão.',
    },
    celebrate: { from: 100, ms: 5200, onSaving: true },
    // Saved results have these two names without accents; the teacher's list doesn't.
    except: {
      qzT29: { title: 'Simulado Integrado de Preparacao', listedAs: '{label}' },
      qzB10: { title: 'Bloco X - Producao Final e Avaliacao Bimestral', listedAs: '{label}' },
    },
  },
  mascot: {
    welcome: { after: 1800 },
    plain: 9000,
    offer: { after: 500, for: 9000, share: 0.5, in: ['sumario', 'apresentacao'], until: 'heard' },
    box: { form: 'next', closes: 'shrinks' },
  },
});
