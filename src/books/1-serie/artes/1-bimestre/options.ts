/*
 * Sets how this arts book is displayed and how its quizzes behave, starting from the shared
 * plainQuiz settings and changing one quiz; book.ts passes the result on unchanged.
 */
import { plainQuiz } from '#book/quiz/families.ts';
import { bookOptions, numbered } from '#book/write.ts';

/**
 * The reading dots name the cover, the summary and five numbered "b" entries, in step with
 * sections b1 to b5 of book.ts; the closing section "fim" gets no entry here. In the quiz settings
 * "except" comes after the spread, so it replaces any "except" that plainQuiz may bring instead of
 * merging with it. The entry is tied to topic 9 of section b5 by its key, so renumbering the
 * topics means renaming it as well.
 */
export const options = bookOptions({
  shell: {
    cover: 'cover',
    presentation: false,
    tabs: 'topics',
    theme: { on: 'root', plain: 'light' },
    place: 'largest-share',
    readingDots: { dots: { cover: '📖', sumario: '📚', ...numbered('b', 5) } },
  },
  effects: { cover: { burst: 10, every: 1100 } },
  // The key of this one would run through the alphabet.
  quiz: { ...plainQuiz, except: { qz_b5t9: { order: 'dealt' } } },
  mascot: { welcome: { after: 1800 }, box: 'offer' },
});
