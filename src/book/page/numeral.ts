const tens = ['', 'X', 'XX', 'XXX'];
const ones = ['', 'I', 'II', 'III', 'IV', 'V', 'VI', 'VII', 'VIII', 'IX'];

/** The Roman numeral of a block, up to 39. */
export const numeral = (value: number): string => tens[Math.floor(value / 10)]! + ones[value % 10]!;
