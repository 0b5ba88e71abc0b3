import type { ChoiceItem } from './record.ts';

/** Long enough to read a reason without hurry: about fifteen letters a second. */
export const readingTime = (text: string): number => Math.max(2000, (text.length / 15) * 1000);

export const isRight = ({ answer }: ChoiceItem, choice: number): boolean => answer === choice;

/** The trophy is for seven in ten. */
export const wonRound = (right: number, total: number): boolean => right / total >= 0.7;
