import type { Page } from 'playwright-core';

/** Answers a question as a student does: marks an option, confirms it, begins the quiz if asked. */
export async function answer(page: Page, cardId: string, option: number): Promise<void> {
  const card = page.locator(`#${cardId}`);
  await card.locator('.qmc-opt').nth(option).click();
  await card.getByRole('button', { name: 'Confirmar resposta' }).click();
  const begin = page.getByRole('button', { name: 'Iniciar quiz' });
  if (await begin.isVisible()) await begin.click();
}
