/**
 * Answers may come in another order than their requests. Call what this gives as a request begins;
 * the function that it returns tells whether that request is still the latest.
 */
export function latestOnly(): () => () => boolean {
  let newest = 0;
  return () => {
    const request = ++newest;
    return () => request === newest;
  };
}
