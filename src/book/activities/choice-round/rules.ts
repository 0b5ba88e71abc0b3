import { readingTime } from '../../reading/reading-time.ts';
import type { ChoiceItem } from './record.ts';

/** How long a reason stands before the next item comes by itself. */
export const pauseAfter = ({ why }: ChoiceItem): number => Math.max(2000, readingTime(why));

export const isRight = ({ answer }: ChoiceItem, choice: number): boolean => answer === choice;

/** The trophy is for seven in ten. */
export const wonRound = (right: number, total: number): boolean => right / total >= 0.7;
