/*
 * Sets how this book's shell, quiz and mascot behave, as one options value that book.ts passes on
 * to the book. The texts shown to pupils for results and unknown skills live here, apart from the
 * topics, so one edit covers the whole book.
 */
import { bookOptions } from '#book/write.ts';

/**
 * Shared by all four bands so the score line reads the same at every level. The braces sit in an
 * ordinary quoted string, so nothing is substituted here; four right out of five would read 4/5
 * questões — 80%.
 */
const result = '{correct}/{total} questões — {percent}%';

/**
 * Bands run from the highest threshold down, and the one at 0 catches whatever the others leave.
 * With five questions the score moves in steps of 20: four or five right reach 80, three reach 60,
 * two reach 40, and one or none falls to 0. Keep the descending order and the 0 entry when
 * editing. The explain texts are general because the answers in topics such as c09 and c10 carry
 * no reasons of their own.
 */
export const options = bookOptions({
  shell: {
    presentation: false,
    theme: { on: 'body', plain: 'default', key: 'tl2b-theme' },
    place: 'none',
    unknownSkill: 'Consulte o documento da BNCC para mais detalhes sobre esta habilidade.',
  },
  effects: { cover: { burst: 10, every: 1100 } },
  quiz: {
    count: 4,
    letter: 'a)',
    showRight: false,
    explain: {
      right: '✅ Correto!',
      wrong: '❌ Não foi dessa vez. Revise o conteúdo!',
      of: 'none',
    },
    bands: [
      [80, '🏆', result, 'Excelente! Domínio sólido do conteúdo.'],
      [60, '👍', result, 'Bom trabalho! Revise os erros com atenção.'],
      [40, '💪', result, 'Continue praticando! A revisão vai ajudar.'],
      [0, '📚', result, 'Releia o tópico com calma e consolide o que aprendeu.'],
    ],
  },
  mascot: { reacts: { for: 4000 }, ofTopic: true, box: { form: 'next', random: true } },
});
