/** Milliseconds to read a text without hurry: about fifteen letters a second. */
export const readingTime = (text: string): number => (text.length / 15) * 1000;
