import { choice, trueFalse } from '#book/write.ts';

type Written = Parameters<typeof choice>[1];

const numbered = (text: string, at: number) => `${at + 1}. ${text}`;

/**
 * A theme's cases, one try each. `label` numbers a case; without it the number opens its text. `miss`
 * opens the line after a wrong answer. The right option isn't marked then: each reason names it.
 */
export const cases = (
  name: string,
  { label = '', miss, items, ...rest }: Omit<Written, 'words'> & { label?: string; miss: string },
) =>
  choice(name, {
    showRight: false,
    ...rest,
    items: label ? items : items.map((item, at) => ({ ...item, text: numbered(item.text, at) })),
    words: { label, right: '✅ Correto! {why}', wrong: `❌ ${miss} {why}`, score: '' },
  });

/** Statements to judge. Each reason opens with its statement's verdict. */
export const statements = (
  name: string,
  ...items: [text: string, isTrue: boolean, why: string][]
) =>
  trueFalse(name, {
    title: 'Verdadeiro ou falso?',
    items: items.map(([text, isTrue, why], at) => [
      numbered(text, at),
      isTrue,
      `${isTrue ? 'Verdadeiro.' : 'Falso.'} ${why}`,
    ]),
    words: { label: '', wrong: '❌ Incorreto. {why}', score: '' },
  });
