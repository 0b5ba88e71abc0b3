import { bookOptions } from '#book/write.ts';

// Only what differs from src/book/defaults.ts.
export const options = bookOptions({ quiz: { count: 4 } });
