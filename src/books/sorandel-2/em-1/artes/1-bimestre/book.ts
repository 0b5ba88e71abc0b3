/*
 * Builds a second edition of an existing Arts book out of the first one's parts. The topics of
 * `original` are read in order, the exam among them is swapped for a review, and each then goes
 * into a section of its own without a quiz. The topics are copied by spread, so the first book
 * keeps its own. The swap compares by identity: it works only while `topicsOf` returns the very
 * object that the exam's module exports.
 */
import { topicsOf } from '#book/book.ts';
import { book, bookOptions, heading, numbered, type Section } from '#book/write.ts';
import prova, {
  farewell,
  review,
} from '../../../../1-serie/artes/1-bimestre/10-prova-bimestral.ts';
import original from '../../../../1-serie/artes/1-bimestre/book.ts';
import { presentation } from '../../../../1-serie/artes/1-bimestre/presentation.ts';

// The second school reads the same lessons without their quizzes, so the exam's topic is a review.
const topics = topicsOf(original).map((topic) =>
  topic === prova
    ? {
        ...topic,
        title: 'Revisão do Bimestre',
        reading: [...review, heading('Antes de fechar o livro'), farewell],
      }
    : topic,
);

/** Each topic is a section of its own here, and needs its line in the summary. */
const about: Record<string, string> = {
  b1: 'Da arte rupestre ao baile do palácio',
  b2t2: 'O corpo que esconde o peso e o corpo que o mostra',
  b2t3: 'Do teatro à quadra do bairro, e de volta',
  b3t4: 'O modernismo e três perguntas para qualquer obra',
  b3t5: 'O caminho de uma saia até o público',
  b4t6: 'Quem trabalha quando a luz se acende',
  b4t7: 'Como animar quadro a quadro, com ou sem celular',
  b5t8: 'De quem é uma obra, e até quando',
  b5t9: 'O palco que se mistura com vídeo, dança e sombra',
  b5t10: 'Nove perguntas para puxar pela memória',
};

/**
 * The section's id comes from its place (`t1`, `t2`), but its summary line is found by the topic's
 * own id, such as `b2t2`. A topic with no entry in `about` gets undefined, which the `!` hides
 * from the type check. `quiz: undefined` must follow the spread to win over the topic's quiz.
 */
const sections = topics.map((topic, index): Section => ({
  id: `t${index + 1}`,
  title: topic.title,
  about: about[topic.id]!,
  topics: [{ ...topic, quiz: undefined }],
}));

/**
 * The spread comes first so that the keys below it replace the first book's. The 10 for the dots
 * is written by hand and must agree with the number of sections.
 */
export default book({
  ...original,
  topicsFrom: '1-serie/artes/1-bimestre',
  options: bookOptions(
    { shell: { readingDots: { dots: numbered('t', 10), by: 'button' } } },
    original.options,
  ),
  presentation: presentation(
    '**Marque** o que já estudou no botão “Concluir esse assunto”, abaixo do título de cada tópico. A barra do sumário mostra quanto falta.',
  ),
  sections,
  symbols: '🎭 🩰 🖼️ 🎨 🎬 🎪 🎻 🕺 💃 🎞️ 📽️ 🖌️ 🏛️ ✒️ 🎼 🎹 🗿 🎵 🌀 ✨'.split(' '),
});
