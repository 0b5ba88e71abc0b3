// The home page as the tests' people find it.
import type { BrowserContext, BrowserContextOptions, Page } from 'playwright-core';
import { phone, visit } from './browser.ts';
import { accountDevice, studentDevice } from './signed-in.ts';

type Preparation = (context: BrowserContext) => Promise<unknown>;

/** Its pictures are at hand, so the loading screen is short. */
const picturesAtHand: Preparation = (context) =>
  context.addInitScript(() => {
    if (location.protocol !== 'about:') localStorage.setItem('klv-cache-complete', '1');
  });

export const introSeen: Preparation = (context) =>
  context.addInitScript(() => {
    if (location.protocol !== 'about:') sessionStorage.setItem('klv-nav', '1');
  });

export const libraryIsOpen = (page: Page) =>
  page.locator('#screen-loading').waitFor({ state: 'detached' });

export async function visitHome(
  { path = '/index.html', ...device }: BrowserContextOptions & { path?: string },
  ...prepare: Preparation[]
): Promise<Page> {
  const page = await visit(path, { ...phone, ...device }, async (context) => {
    for (const step of [picturesAtHand, ...prepare]) await step(context);
  });
  await libraryIsOpen(page);
  return page;
}

/** Signs in a student's name, or an account's e-mail. */
const signIn = (who: string) => (who.includes('@') ? accountDevice : studentDevice)(who);

/** For a student of the sample school who has seen the intro. */
export async function visitHomeAs(
  student: string,
  options: BrowserContextOptions & { path?: string } = {},
  ...prepare: Preparation[]
): Promise<Page> {
  const { device } = await signIn(student);
  return visitHome({ ...options, ...device }, introSeen, ...prepare);
}

/** After `who` has signed in; an empty `who` is a visitor. */
export async function visitAs(
  who: string,
  path: string,
  screen: BrowserContextOptions = phone,
  ...prepare: Preparation[]
): Promise<Page> {
  const device = who ? (await signIn(who)).device : {};
  return visit(path, { ...screen, ...device }, async (context) => {
    for (const step of [introSeen, ...prepare]) await step(context);
  });
}
