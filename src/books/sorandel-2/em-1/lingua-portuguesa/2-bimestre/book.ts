/*
 * Reuses the first school's book whole and overrides just its topic source and its options, which
 * bookOptions combines with the original's.
 */
import { book, bookOptions } from '#book/write.ts';
import original from '../../../../1-serie/lingua-portuguesa/2-bimestre/book.ts';
import { quiz } from './quiz-options.ts';

export default book({
  ...original,
  topicsFrom: '1-serie/lingua-portuguesa/2-bimestre',
  options: bookOptions(
    { shell: { place: 'nearest-centre' }, effects: { stillOnIos: false }, quiz },
    original.options,
  ),
});
