// Plays any activity by its type's own `sample.ts`.
import type { Locator, Page } from 'playwright-core';
import { expect } from 'vitest';
import { activityId, type Activity } from '../../src/book/activities/activity.ts';
import type { Press, Solve } from '../../src/book/activities/solving.ts';

const solvers = import.meta.glob<{ solve: Solve<Activity> }>('../../src/**/activities/*/sample.ts');

export const byTouch: Press = (control) => control.tap();
export const byKeyboard: Press = (control) => control.press('Space');
/** At once and without a look at the screen, where only the activity's rules are in question. */
export const byScript: Press = (control) =>
  control.evaluate((element: HTMLElement) => element.click());

/** An activity in a picker's detail is seen once its card was chosen. */
function openPicker(activity: Element): void {
  const detail = activity.closest('.picker-details > div');
  if (!detail) return;
  const { children, previousElementSibling: cards } = detail.parentElement!;
  cards!.querySelectorAll<HTMLElement>('.act-option')[[...children].indexOf(detail)]!.click();
}

export async function playActivity(
  page: Page,
  activity: Activity,
  { press = byTouch, slip = false, folders = [] as string[] } = {},
): Promise<Locator> {
  const load = [...folders.map((folder) => `books/${folder}`), 'book']
    .map((folder) => solvers[`../../src/${folder}/activities/${activity.type}/sample.ts`])
    .find(Boolean);
  if (!load) throw new Error(`activities/${activity.type}/sample.ts must export solve`);
  const id = activityId(activity);
  const card = page.locator(`#${id}`);
  await card.evaluate(openPicker);
  await page.evaluate((target) => globalThis.goTo!(target), id);
  // On a busy machine its turn to wake comes late.
  await card.dispatchEvent('click');
  expect(await card.getAttribute('data-klv-activity-complete'), `${id}, untouched`).not.toBe('1');
  await (await load()).solve(card, activity, { press, slip });
  await page.locator(`#${id}[data-klv-activity-complete="1"]`).waitFor();
  if (activity.won?.dialog && !slip) {
    await page.locator('#modalGen').getByText(activity.won.dialog).waitFor();
    await page.keyboard.press('Escape');
  }
  return card;
}
