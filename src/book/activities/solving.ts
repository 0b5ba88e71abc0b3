// For each type's `sample.ts`: how a test plays an activity to its end.
import type { Locator } from 'playwright-core';

/** Works a control by touch or by keyboard, whichever is being tried. */
export type Press = (control: Locator) => Promise<void>;

/** Plays without a miss. With `slip`, one wrong move comes first, and must be shown as wrong. */
export type Solve<Written> = (
  card: Locator,
  record: Written,
  how: { press: Press; slip: boolean },
) => Promise<void>;

export const button = (card: Locator, name: string) => card.getByRole('button', { name });

export const shownAsWrong = (card: Locator) => card.locator('.act-verdict.wrong').first().waitFor();
