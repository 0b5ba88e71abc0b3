export const unreachedText = 'Sem conexão com a escola: confira a internet.';

/**
 * Why something failed, for the reader. A browser's own words for a lost network are English, and
 * markup is the error page of a gateway on the way.
 */
export const reasonOf = ({ message }: { message: string }): string =>
  /failed to fetch|load failed|networkerror|<[a-z!']/i.test(message) ? unreachedText : message;

/** What the content worker answers when another site can't be reached. */
export const unreachedStatus = 408;

/** Turns that answer back into the network failure that it stands for. */
export function failWhenUnreached(answer: Response): Response {
  if (answer.status === unreachedStatus) throw new TypeError('Failed to fetch');
  return answer;
}
