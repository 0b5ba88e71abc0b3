import { book } from '#book/write.ts';
import original from '../../../../1-serie/lingua-portuguesa/1-bimestre/book.ts';

// The second school studies the same book. At its own address it keeps its own answers and results.
export default book({
  ...original,
  topicsFrom: '1-serie/lingua-portuguesa/1-bimestre',
  grade: '1ª série',
});
