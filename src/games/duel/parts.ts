// What the lobby and the match page both do to their markup.
import { part, setTexts } from '../../frame/parts.ts';

/** An empty text hides the message. */
export function setInlineMessage(id: string, text = '', kind: 'ok' | 'err' = 'ok'): void {
  setTexts({ [id]: text });
  part(id).className = text ? `inline-msg show ${kind}` : 'inline-msg';
}
