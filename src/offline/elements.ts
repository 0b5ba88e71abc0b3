// Writing on this room's printed markup. What comes from a feed or a manifest is only ever text.

export const part = <Kind extends HTMLElement = HTMLElement>(id: string) =>
  document.getElementById(id) as Kind;

export function setTexts(texts: Record<string, string>): void {
  for (const [id, text] of Object.entries(texts)) part(id).textContent = text;
}

export function setList(id: string, items: string[]): void {
  part(id).replaceChildren(
    ...items.map((textContent) => Object.assign(document.createElement('li'), { textContent })),
  );
}

export const isApple = (): boolean =>
  /ipad|iphone|ipod/i.test(navigator.userAgent) && !('MSStream' in window);
