/*
 * Collects the problems of a reading text into one flat list, in the order of its blocks. The
 * words of a block go through `text`, and some kinds add checks of their own; an empty list means
 * that nothing was found.
 */
import { isActivity } from '../activities/activity.ts';
import { text, type Problem } from '../texts.ts';
import type { Reading } from './blocks.ts';

export function readingProblems(
  where: string,
  blocks: Reading,
  figures: readonly string[],
): Problem[] {
  return blocks.flatMap((block): Problem[] => {
    if (typeof block === 'string') return text(where, block);
    // Activities add nothing here, and leaving early narrows `block` to the kinds that the switch
    // knows.
    if (isActivity(block)) return [];
    switch (block.type) {
      case 'not-written':
        return [{ where, what: `not written yet: ${block.about}`, missing: true }];
      case 'figure':
        return [
          ...text(`${where}, alt text of ${block.file}`, block.alt),
          ...(figures.includes(block.file)
            ? []
            : [{ where, what: `figures/ has no ${block.file}` }]),
        ];
      case 'media':
        return [
          ...text(where, block.title),
          ...(/^(https?:\/\/|\/|\{(search|videos)\}\/)/.test(block.src)
            ? []
            : [{ where, what: `not an address: "${block.src}"` }]),
        ];
      case 'heading':
      case 'source':
        return text(where, block.text);
      // Empty lines only part the stanzas, so they are dropped first.
      case 'verse':
        return block.lines.filter(Boolean).flatMap((line) => text(where, line));
      case 'quote':
        return [...text(where, block.text), ...text(where, block.source)];
      case 'list':
      case 'steps':
        return block.items.flatMap((item) => text(where, item));
      case 'callout':
        return [block.title, ...block.text].flatMap((part) => text(where, part));
      // A glossary comes here too, as it keeps this type. Each pair is a word and its meaning.
      case 'vocabulary':
        return Object.entries(block.words).flatMap((pair) =>
          pair.flatMap((part) => text(where, part)),
        );
      case 'cards':
        return block.items.flatMap((card) =>
          Object.values(card).flatMap((part) => (part === undefined ? [] : text(where, part))),
        );
      case 'saved-results':
        return [];
      case 'accordion':
        return Object.entries(block.panels).flatMap(([title, parts]) =>
          [title, ...parts].flatMap((part) => text(where, part)),
        );
      // The column titles go in as the first row, so they are checked like cells. The other rows
      // are measured against their number.
      case 'table':
        return [block.columns, ...block.rows].flatMap((row) => [
          ...row.flatMap((cell) => text(where, cell)),
          ...(row.length === block.columns.length ? [] : [{ where, what: 'a table row is short' }]),
        ]);
    }
  });
}
