/** What Prof. Velmo says: one of `welcome` when the book opens, one of `click` when touched. */
export const phrases = {
  welcome: ['', '', '', '', ''],
  click: ['', '', '', '', ''],
};
