/** What the build printed for a script: JSON in a script element with that id. */
export function pageData<T>(id: string): T {
  return JSON.parse(document.getElementById(id)?.textContent || 'null') as T;
}

/** The other side: the value as the text of such an element. */
export const printedData = (value: unknown): string =>
  JSON.stringify(value).replaceAll('<', '\\u003c');
