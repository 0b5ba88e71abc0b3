// What the lobby and the match page both do to their markup.

export const part = (id: string): HTMLElement => document.getElementById(id)!;

export function write(texts: Record<string, string>): void {
  for (const [id, text] of Object.entries(texts)) {
    // A screen reader would say an unchanged line again.
    if (part(id).textContent !== text) part(id).textContent = text;
  }
}

/** An empty text hides the message. */
export function setInlineMessage(id: string, text = '', kind: 'ok' | 'err' = 'ok'): void {
  write({ [id]: text });
  part(id).className = text ? `inline-msg show ${kind}` : 'inline-msg';
}
