const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

export const escaped = (text: string): string =>
  text.replace(/[&<>"]/g, (character) => escapes[character]!);

const joiner = '\u2060';

const withoutMarks = (text: string) => text.replaceAll('*', '').replaceAll(joiner, '');

/** A span, since a button doesn't break with the line. */
const spokenWord = (_: string, word: string, help = '') =>
  `<span class="esp-tok" role="button" tabindex="0" data-esp="${withoutMarks(word)}" data-pt="${withoutMarks(help)}">${word}</span>`;

/**
 * No line begins with "a.C." or with a dot between two names, and none ends on "1925–", on "K-", on the
 * hyphen of "-ing" or on the emoji that opens the text.
 */
export const unbroken = (text: string): string =>
  text
    .replace(/^(\p{Extended_Pictographic}\S*) /u, '$1\u00a0')
    .replace(/ (?=·|[ad]\.C\.)/g, '\u00a0')
    .replace(/(\d–)(?=\d)/g, `$1${joiner}`)
    .replace(/(^|[\s(“*[])(\p{L}?-)(?=\p{L})/gu, `$1$2${joiner}`);

/**
 * A text of a book as safe markup: **two stars** make it strong, *one star* makes it italic, and
 * [[hola|olá]] is a word that is spoken when touched, with its meaning after the bar; `mark` makes
 * something else of it.
 */
export function inline(text: string, mark = spokenWord): string {
  return escaped(unbroken(text))
    .replace(/R\$ (?=\d)/g, 'R$$\u00a0')
    .replace(/\[\[([^|\]]+)(?:\|([^\]]*))?\]\]/g, mark)
    .replace(/\*\*(.+?)\*\*/g, '<strong>$1</strong>')
    .replace(/\*(.+?)\*/g, '<em>$1</em>');
}

/** The same text without its marks. */
export const plain = (text: string): string =>
  withoutMarks(text.replace(/\[\[([^|\]]+)(?:\|[^\]]*)?\]\]/g, '$1'));
