import type { Page } from 'playwright-core';

/** Answers a question as a student does: marks an option, confirms it, begins the quiz if asked. */
export async function answer(page: Page, cardId: string, option: number): Promise<void> {
  const card = page.locator(`#${cardId}`);
  await card.locator('.qmc-opt').nth(option).click();
  await card.getByRole('button', { name: 'Confirmar resposta' }).click();
  const begin = page.getByRole('button', { name: 'Iniciar quiz' });
  if (await begin.isVisible()) await begin.click();
}

/** The right letters of each quiz, as the page judges them. */
export const rightLetters = (page: Page): Promise<Record<string, string>> =>
  page.evaluate(() => {
    const { items } = JSON.parse(document.getElementById('quiz-data')!.textContent) as {
      items: Record<string, { correct: number }[]>;
    };
    return Object.fromEntries(
      Object.entries(items).map(([id, questions]) => [
        id,
        questions.map(({ correct }) => 'ABCDE'[correct]).join(''),
      ]),
    );
  });
