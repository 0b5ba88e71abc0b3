/*
 * Puts fragments of activity markup into one section of a sample book, asks the crown runtime to
 * refresh, and compares the label it shows with the expected one. The cases share one page and run
 * in order, so a crown that outlives its content fails the case after it.
 */
import { expect, inject, test } from 'vitest';
import { phone, useBrowser, visit } from './browser.ts';

useBrowser();

const quiz = (...cards: string[]) => `<div class="quiz-section">${cards.join('')}</div>`;
const right = '<div class="qmc-card answered"><button class="qmc-opt correct"></button></div>';
const wrong = '<div class="qmc-card answered"><button class="qmc-opt wrong"></button></div>';
const open = '<div class="qmc-card"><button class="qmc-opt"></button></div>';

test('a topic is crowned when all its activities are done, however well', async () => {
  const page = await visit('/livros/amostra.html', { ...phone, baseURL: inject('sampleUrl') });
  const crownOf = (content: string) =>
    page.evaluate((html) => {
      document.querySelector('#c01 .wrap')!.innerHTML = html;
      globalThis.KLVSummaryCrownRuntime!.refresh();
      return document.querySelector('.klv-topic-crown-score')?.textContent ?? null;
    }, content);

  // Null stands for no crown. Otherwise the label is right answers over activities: one right and
  // one wrong card give 1/2, while a card still open, or a null among the stored answers, holds
  // the crown back. The revealed item counts on neither side, hence 1/1.
  const cases: [string, string | null][] = [
    ['<p>Nada para fazer.</p>', null],
    [quiz(right, wrong), '1/2'],
    [quiz(right, open), null],
    [quiz(right) + '<div class="vf-item"><p class="vf-result"></p></div>', null],
    [quiz(right) + '<div class="vf-item"><p class="vf-result ok">Isso!</p></div>', '2/2'],
    [quiz(right) + '<div class="vf-item revealed v-false"></div>', '1/1'],
    ['<div data-klv-quiz="true" data-klv-answers="[true,false,null]"></div>', null],
    ['<div data-klv-quiz="true" data-klv-answers="[true,false]"></div>', '1/2'],
    ['<div class="fill-card"><button class="fill-opt no" disabled></button></div>', '0/1'],
    [
      '<div class="memory-board"><i data-id="a" class="matched"></i><i data-id="b"></i></div>',
      null,
    ],
    ['<div><div class="memory-board"></div>Pares: 3 de 3</div>', '3/3'],
    ['<div data-klv-activity="true" data-klv-activity-complete="1"></div>'.repeat(2), '2/2'],
  ];
  // The content stands on both sides so that a failure shows which case it was.
  for (const [content, label] of cases)
    expect([content, await crownOf(content)]).toEqual([content, label]);
});
