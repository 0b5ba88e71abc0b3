const tens = ['', 'X', 'XX', 'XXX'];
const ones = ['', 'I', 'II', 'III', 'IV', 'V', 'VI', 'VII', 'VIII', 'IX'];

/** The number of one of a book's blocks: Roman, or in digits where there are too many for that. */
export const numeral = (value: number, blocks: number): string =>
  blocks < 40 ? tens[Math.floor(value / 10)]! + ones[value % 10]! : String(value).padStart(2, '0');
