/*
 * Runs a word game inside one card: it shows a word, offers translations, takes a single answer
 * and moves on after a pause until the lives are gone. The state is a handful of variables in the
 * closure given to wake, and the whole card is drawn anew from them after each change. Control
 * goes round in a loop: start calls next, next deals a turn and reports it, a tap calls answer,
 * and answer asks the host to call next again later. An undefined turn stands for the end of the
 * game, both for the host and for the screen.
 */
import { html } from 'lit-html';
import { keyed } from 'lit-html/directives/keyed.js';
import { action, draw, toneOf, verdict, type Verdict } from '#book/activities/draw.ts';
import { shuffle } from '#book/activities/shuffle.ts';
import { voiceIn } from '#book/activities/voice.ts';
import { wake } from '#book/activities/wake.ts';
import type { Flash } from './record.ts';

/**
 * The instruction in record.ts says "três vidas" in words and the solver in sample.ts misses three
 * times, so another number here has to be carried over to both.
 */
const livesInAGame = 3;
/**
 * Used for display alone: the host gets the plain count of hits. One hit shows as 10, the text
 * that sample.ts waits for at the end.
 */
const pointsAHit = 10;
/**
 * Time to read the verdict before the next word replaces it. The solver in sample.ts moves its
 * clock by the same 1300, so the two numbers change together.
 */
const pauseMs = 1300;

/**
 * One question from its dealing to its answer. A new object is made for each, and show uses that
 * object as the key of what it draws, so the same word dealt again still counts as a new turn.
 */
interface Turn {
  word: string;
  /** The words whose translations are offered. */
  options: readonly string[];
  /**
   * Absent while the question is open, and set once. The lock in answer, the marks on the options
   * and the verdict all test it against undefined.
   */
  chosen?: string;
}

wake<Flash>('flash', (card, { words, voiceLang }, host) => {
  // The position of a word in this list is the number that host.answer gets, so the order has to
  // stay the same through the whole game.
  const all = Object.keys(words);
  const speak = voiceIn(voiceLang);
  /** What this round through the words still has to ask. */
  let queue: string[] = [];
  let hits = 0;
  let misses = 0;
  // Undefined once the lives are used up. Until start runs at the bottom it is undefined as well,
  // but nothing is drawn before that.
  let turn: Turn | undefined;

  // Serves both the first game and the button on the end screen, so whatever a new game must
  // forget has to be reset here.
  function start() {
    host.restart();
    // Words left over from the last game are dropped, and the first deal then begins with the full
    // list.
    queue = [];
    hits = misses = 0;
    next();
  }

  function next() {
    // The lives are checked before a word is dealt. With 2 misses there is another turn; with 3
    // the turn becomes undefined, and report then sends done and draws the end screen.
    turn = misses < livesInAGame ? deal() : undefined;
    report();
  }

  // Takes the next word of the round and mixes it with up to three others. The options are words,
  // not translations; option looks up the translation when it draws.
  function deal(): Turn {
    // A new round begins only when the last one is used up, so each word is asked once before any
    // comes back. With five words the sixth turn refills the queue, and the word that closed one
    // round may open the next.
    if (!queue.length) queue = shuffle(all);
    // The assertion rests on the refill above and on words having at least one entry.
    const word = queue.pop()!;
    // The asked word is taken out first, or it could be offered twice.
    const others = shuffle(all.filter((other) => other !== word));
    // The second shuffle hides the right option, which would otherwise stand first each time. With
    // five words there are four others, three of them are kept, and four options result.
    return { word, options: shuffle([word, ...others.slice(0, 3)]) };
  }

  // Locks the turn, counts it, tells the host and draws the verdict at once. The turn stays on
  // screen, answered, until the host calls next.
  function answer(open: Turn, chosen: string) {
    // The options are only marked aria-disabled, so taps on them still arrive after an answer.
    // Without this return a second tap would count again and ask for a second call of next.
    if (open.chosen !== undefined) return;
    // Written before report draws, since the marks and the verdict are worked out from it.
    open.chosen = chosen;
    const right = chosen === open.word;
    if (right) hits += 1;
    else misses += 1;
    // The host is told which word was asked, not which was chosen, by its index in all.
    host.answer(right, all.indexOf(open.word));
    host.after(pauseMs, next);
    report();
  }

  // The game has no last word: what she has reached is the whole.
  function report() {
    // The third miss itself still reports done as false, because its turn remains on screen. Done
    // becomes true when next has run after the pause and cleared the turn.
    host.progress({ done: !turn, score: hits, total: hits });
    show();
  }

  // A function, so that each drawing reads the current hits.
  const points = () => hits * pointsAHit;

  // Lost lives turn black from the right: after one miss there are two red hearts and one black. A
  // turn adds at most one miss and none is dealt after the third, so the count given to repeat
  // does not fall below zero.
  const board = () =>
    html`<div class="act-row apart">
      <b>Pontos: ${points()}</b>
      <span role="img" aria-label="Vidas: ${livesInAGame - misses}"
        >${'❤️'.repeat(livesInAGame - misses)}${'🖤'.repeat(misses)}</span
      >
    </div>`;

  // Takes the turn first and gives back a function of one word, which playing hands to map.
  const option = (open: Turn) => (offered: string) => {
    const { word, chosen } = open;
    // Nothing is marked before the answer. After it the chosen option and the right one are: if
    // river is asked and boat is tapped, boat gets the tone of a miss, river that of a hit, and
    // the other two stay plain. After a hit both conditions meet on one button.
    const isMarked = chosen !== undefined && (offered === chosen || offered === word);
    // The attribute data-option holds the English word while the button shows its translation;
    // sample.ts finds the right option by it. With aria-disabled instead of disabled, the tapped
    // button can keep the keyboard focus.
    return html`<button
      type="button"
      class="act-option ${isMarked ? toneOf(offered === word) : ''}"
      data-option=${offered}
      aria-disabled=${chosen !== undefined}
      @click=${() => answer(open, offered)}
    >
      ${words[offered]}
    </button>`;
  };

  // The sentence is built from the asked word, so a miss teaches the right pair too: for river it
  // reads "❌ Quase! river significa rio." Before an answer there is null instead of a verdict.
  function said({ word, chosen }: Turn): Verdict | null {
    if (chosen === undefined) return null;
    const right = chosen === word;
    const text = `${right ? '✅ Correto!' : '❌ Quase!'} ${word} significa ${words[word]}.`;
    return { tone: toneOf(right), text };
  }

  // The word is itself a button, so it can be heard as often as she likes, before and after the
  // answer, without touching the score.
  const playing = (open: Turn) =>
    html`<button type="button" class="flash-word" data-next @click=${() => speak(open.word)}>
        <b lang=${voiceLang}>${open.word}</b>
        <small>toque na palavra para ouvir</small>
      </button>
      <div class="flash-options">${open.options.map(option(open))}</div>
      <div class="flash-said">${verdict(said(open))}</div>`;

  // A div takes no focus by itself; tabindex -1 lets code move the focus to it without adding a
  // stop for the Tab key. The button below calls start, which makes this the way into a new game.
  const over = () =>
    html`<div class="flash-word" tabindex="-1" data-next>
        <b>🏁 Fim de jogo!</b>
        <small>pontuação final: ${points()}</small>
      </div>
      <p class="act-note">Você pode jogar quantas vezes quiser para treinar!</p>
      <div class="act-row">${action('🔄 Jogar de novo', start, true)}</div>`;

  // With each word the keyboard goes back to it, and a screen reader reads it.
  const show = () => draw(card, html`${board()} ${keyed(turn, turn ? playing(turn) : over())}`);

  // It must come last: start leads through next and report to show, and the drawing functions are
  // constants that would throw if used before their lines have run.
  start();
});
