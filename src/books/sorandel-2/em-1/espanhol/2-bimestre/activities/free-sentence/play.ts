/*
 * Lets the pupil build a sentence by pressing words, redrawing the card after every press. The
 * words chosen so far live in one array inside the callback. Both handlers change that array first
 * and then redraw, so the text on the card follows from the array alone.
 */
import { html } from 'lit-html';
import { action, draw } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import type { FreeSentence } from './record.ts';

wake<FreeSentence>('free-sentence', (card, { words }, host) => {
  // Each run of the callback starts its own list, so two cards never share a sentence. Nothing
  // here saves it.
  let sentence: string[] = [];

  function add(word: string) {
    sentence.push(word);
    // One word is not yet a sentence: after “Quiero” the length is 1 and nothing is reported,
    // after “agua” it is 2 and the activity counts as done. Score and total stay at zero because
    // there is no right answer to count. Each further word reports the same result again, and
    // clearing the sentence takes nothing back.
    if (sentence.length > 1) host.progress({ done: true, score: 0, total: 0 });
    show();
  }

  function clear() {
    // A fresh array drops the old words, and the redraw that follows brings the prompt back.
    sentence = [];
    show();
  }

  // With no words the join gives an empty, falsy text, so the prompt takes its place. The buttons
  // are drawn from the whole word list each time and none is used up, which is how the same word
  // can be pressed twice.
  const show = () =>
    draw(
      card,
      html`<p class="free-sentence" role="status">
          ${sentence.join(' ') || 'Clique nas palavras para montar uma frase...'}
        </p>
        <div class="act-row">
          ${words.map(
            (word) =>
              html`<button type="button" class="act-option" @click=${() => add(word)}>
                ${word}
              </button>`,
          )}
        </div>
        <div class="act-row">${action('Limpar', clear)}</div>`,
    );

  // The first drawing has to wait until the constant above is set. The two handlers may mention it
  // earlier because they run only on a press.
  show();
});
