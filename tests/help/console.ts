// The teacher at her console, by keyboard.
import type { Page } from 'playwright-core';
import { desktop } from './browser.ts';
import { visitAs } from './home.ts';
import { teacherSignIn } from './school.ts';

export const teacher = teacherSignIn.email;

export async function openConsole(size = desktop) {
  const page = await visitAs(teacher, '/auth/admin.html', size);
  await page.locator('.student-card').first().waitFor();
  return page;
}

export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).first().press('Enter');

/** Agrees to the question that the page has asked. */
export const agree = (page: Page) => page.locator('.klv-dialog .button').press('Enter');

export const textOf = async (page: Page, selector: string) =>
  (await page.locator(selector).allInnerTexts()).join(' | ').replace(/\s+/g, ' ').trim();
