const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

export const escaped = (text: string): string =>
  text.replace(/[&<>"]/g, (character) => escapes[character]!);

const withoutStars = (text: string) => text.replaceAll('*', '');

/** A span, since a button doesn't break with the line. */
const spokenWord = (_: string, word: string, help = '') =>
  `<span class="esp-tok" role="button" tabindex="0" data-esp="${withoutStars(word)}" data-pt="${withoutStars(help)}">${word}</span>`;

/** No line begins with a dot between two names, or breaks after the hyphen of "-ing". */
export const unbroken = (text: string): string =>
  text.replaceAll(' ·', '\u00a0·').replace(/(^|[\s(“>])-(?=\p{L})/gu, '$1-\u2060');

/**
 * A text of a book as safe markup: **two stars** make it strong, *one star* makes it italic, and
 * [[hola|olá]] is a word that is spoken when touched, with its meaning after the bar; `mark` makes
 * something else of it.
 */
export function inline(text: string, mark = spokenWord): string {
  return unbroken(
    escaped(text)
      .replace(/R\$ (?=\d)/g, 'R$$\u00a0')
      .replace(/\[\[([^|\]]+)(?:\|([^\]]*))?\]\]/g, mark)
      .replace(/\*\*(.+?)\*\*/g, '<strong>$1</strong>')
      .replace(/\*(.+?)\*/g, '<em>$1</em>'),
  );
}

/** The same text without its marks. */
export const plain = (text: string): string =>
  withoutStars(text.replace(/\[\[([^|\]]+)(?:\|[^\]]*)?\]\]/g, '$1'));
