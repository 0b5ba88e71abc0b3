/*
 * Draws a poem of three lines at random and shows it as cuttings from newspapers. A press picks
 * the words into `lines`, and `poemView` gives each cutting its paper, tilt and delay. The count
 * of draws is the key of the sheet, so each poem is built as new elements.
 */
import { html } from 'lit-html';
import { keyed } from 'lit-html/directives/keyed.js';
import { shuffle } from '#book/activities/shuffle.ts';
import { action, draw } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import { between, oneOf } from '#book/chance.ts';
import type { Poem } from './record.ts';

/** The newspapers that the words are cut from. */
const papers = ['news', 'loud', 'typed', 'poster', 'night', 'ad', 'tale'];
const unread = [['', '', ''], ['', '', ''], ['']];

wake<Poem>('poem', (card, { subjects, verbs, adverbials, endings }, host) => {
  let drawn = 0;
  let lines = unread;

  const sentence = () => [subjects, verbs, adverbials].map((hat) => oneOf(hat)!);

  function drawPoem() {
    const [subject, verb, adverbial] = sentence();
    lines = [[subject!, verb!, `${adverbial},`], sentence(), [`${oneOf(endings)}.`]];
    drawn += 1;
    show();
    host.progress({ done: true, score: 0, total: 0 });
  }

  function poemView() {
    // Seven papers for 3 + 3 + 1 cuttings, so each has its own. The first waits 0.09 s and the
    // last 0.63 s; blank ones take no paper and do not wait.
    const [...left] = shuffle(papers);
    const cut = (text: string) =>
      html`<span
        class="poem-cut ${text ? left.pop() : 'blank'}"
        style="--turn:${between(-3, 3)}deg;--wait:${(papers.length - left.length) * 0.09}s"
        >${text}</span
      > `;
    return lines.map((words) => html`<p class="poem-line">${words.map(cut)}</p>`);
  }

  const show = () =>
    draw(
      card,
      html`<div class="act-row">${action('🎲 Sortear um poema', drawPoem, true)}</div>
        <div class="poem-sheet" role="status">${keyed(drawn, poemView())}</div>`,
    );

  show();
});
