// How a book behaves unless its own `options.ts` says otherwise.
import type { BookOptions } from './options.ts';
import { explainedQuiz } from './quiz/families.ts';

const defaults: BookOptions = {
  shell: {
    cover: 'capa',
    presentation: true,
    tabs: 'parts',
    theme: { on: 'body', plain: 'default' },
    place: 'nearest-centre',
  },
  effects: { cover: { burst: 12, every: 1200 } },
  quiz: explainedQuiz,
  mascot: { welcome: { after: 1500 }, plain: 5000, box: 'next' },
};

type Differences = { [Group in keyof BookOptions]?: Partial<BookOptions[Group]> };

/**
 * A book's options from what it does differently. The mascot is given whole: what is left out, he
 * doesn't do. A twin names the options that it differs from.
 */
export const bookOptions = (own: Differences = {}, base = defaults): BookOptions => ({
  shell: { ...base.shell, ...own.shell },
  effects: { ...base.effects, ...own.effects },
  quiz: { ...base.quiz, ...own.quiz },
  mascot: own.mascot ?? base.mascot,
  extras: { ...base.extras, ...own.extras },
});
