// The two games that come back from topic to topic.
import { choice, match } from '#book/write.ts';

type Statement = readonly [text: string, isTrue: boolean, why: string];

/** One statement after the other, in the order written. Each reason opens with its verdict. */
export const statements = (topic: string, title: string, ...items: Statement[]) =>
  choice(`vf-${topic}`, {
    title,
    form: 'steps',
    pause: false,
    showRight: false,
    options: ['✅ Verdadeiro', '❌ Falso'],
    items: items.map(([text, isTrue, why]) => ({
      text,
      answer: isTrue ? 0 : 1,
      why: `${isTrue ? 'VERDADEIRO.' : 'FALSO.'} ${why}`,
    })),
    // Eight right answers are excellent in every game, also in the one that has no more than eight.
    bands: [
      [Math.round(800 / items.length), '🏆', 'Excelente!'],
      [Math.round(600 / items.length), '📚', 'Bom trabalho!'],
      [0, '🔄', 'Revise o conteúdo!'],
    ],
    words: {
      label: 'Questão {n} de {total} · Acertos: {correct}',
      wrong: '❌ Errado. {why}',
      score: '',
      end: 'Fim! Você acertou {correct} de {total}.',
    },
  });

export const pairs = (
  topic: string,
  title: string,
  ...couples: (readonly [left: string, right: string])[]
) =>
  match(topic, {
    title,
    pairs: couples,
    words: {
      score: '',
      found: '✅ {correct} par(es) encontrado(s)!',
      right: '🏆 Todos os pares encontrados! Excelente!',
    },
    mascot: { done: 'Todos os pares! Nem o remanso levou um. 🏆' },
  });
