import { choice, trueFalse } from '#book/write.ts';

type Written = Parameters<typeof choice>[1];

/** A theme's cases, one try each. `label` numbers a case; `miss` opens the line after a wrong answer. */
export const cases = (
  name: string,
  { label, miss, ...rest }: Omit<Written, 'words'> & { label: string; miss: string },
) =>
  choice(name, {
    showRight: false,
    ...rest,
    words: { label, right: '✅ Correto! {why}', wrong: `❌ ${miss} {why}`, score: '' },
  });

/** Statements to judge. Each reason opens with its statement's verdict. */
export const statements = (
  name: string,
  ...items: [text: string, isTrue: boolean, why: string][]
) =>
  trueFalse(name, {
    title: 'Verdadeiro ou falso?',
    items: items.map(([text, isTrue, why]) => [
      text,
      isTrue,
      `${isTrue ? 'Verdadeiro.' : 'Falso.'} ${why}`,
    ]),
    words: { label: '{n}.', wrong: '❌ Incorreto. {why}', score: '' },
  });
