/** What the content worker answers when another site can't be reached. */
export const unreachedStatus = 408;

/** Turns that answer back into the network failure that it stands for. */
export function failWhenUnreached(answer: Response): Response {
  if (answer.status === unreachedStatus) throw new TypeError('Failed to fetch');
  return answer;
}
