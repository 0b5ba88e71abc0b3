// Finding, making and writing the parts of a page. Whatever is written here is only ever text.

/** A printed element that the page is known to have. */
export const part = <Kind extends HTMLElement = HTMLElement>(id: string) =>
  document.getElementById(id) as Kind;

/** An input, a list or a text area. */
export const field = (id: string) => part<HTMLInputElement>(id);

/** Texts by the id of their element. */
export function setTexts(texts: Record<string, string | number>): void {
  for (const [id, value] of Object.entries(texts)) {
    const text = String(value);
    // A screen reader would say an unchanged line again.
    if (part(id).textContent !== text) part(id).textContent = text;
  }
}

export function newElement<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  className: string,
  text = '',
): HTMLElementTagNameMap[Tag] {
  const element = document.createElement(tag);
  element.className = className;
  element.textContent = text;
  return element;
}
