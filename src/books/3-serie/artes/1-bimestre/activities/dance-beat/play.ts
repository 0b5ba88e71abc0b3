/*
 * Runs a tapping game on a card: symbols pop up on a floor and must be hit before their time is
 * over. The state lives in the variables of the wake callback, and show redraws the card from
 * them. start resets them and calls addBeat, which plans its own next call until twenty beats are
 * out, then plans end. A beat is settled by hit or miss, and both go through close and say. A game
 * finishes in end, after the last beat or the last life, or is broken off by stop, which reports
 * no progress.
 */
import { html, nothing } from 'lit-html';
import { keyed } from 'lit-html/directives/keyed.js';
import { repeat } from 'lit-html/directives/repeat.js';
import { action, bar, draw } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import { oneOf } from '#book/chance.ts';
import { announce } from '#book/events.ts';
import type { DanceBeat, Rhythm } from './record.ts';
import { afterHit, afterMiss, beatLasts, beatsInAGame, freshScore, rankOf } from './rules.ts';

/**
 * One symbol on the floor. It is changed in place and its timers hold on to the same object, so it
 * must not be replaced by a copy.
 */
interface Beat {
  /** Its place among the game's beats. */
  at: number;
  symbol: string;
  /**
   * Inline style, drawn by lot once when the beat is made, so redraws leave the beat where it is.
   */
  look: string;
  /**
   * Leaves open once, for hit or missed. Only an open beat can score or cost a life.
   */
  state: 'open' | 'hit' | 'missed';
}

const cheers = ['BOOM!', 'INCRÍVEL!', 'PERFEITO!', 'ARRASOU!', 'TOP!', '🔥', '✨', '💥'];
/** One more of them dances after every third hit in a row. */
const crowd = ['💃', '🕺', '💃', '🕺', '💃', '🕺'];
const fadeMs = 200;
const messageMs = 1200;
/** So long after a game a tap is still meant for a beat that has just vanished. */
const lateMs = 600;

/**
 * The random share stays below 1, so the offset runs from 5px to just under 100% - 59px: on a
 * floor 400px wide, from 5px to 341px.
 */
const place = (side: string) => `${side}:calc(5px + ${Math.random()} * (100% - 64px))`;
const invite = ({ name }: Rhythm) => `${name} selecionado! Pressione Iniciar ▶`;

wake<DanceBeat>('dance-beat', (card, { rhythms }, host) => {
  let rhythm = rhythms[0]!;
  let isPlaying = false;
  let score = freshScore;
  let beats: Beat[] = [];
  let round = 0;
  let endedAt = 0;
  /** Its result stays until the next game. */
  let isOver = false;
  let invitation = invite(rhythm);
  let message = { text: '' };
  let messageTimer = 0;

  const floor = () => card.querySelector<HTMLElement>('.dance-floor')!;

  function choose(chosen: Rhythm) {
    rhythm = chosen;
    invitation = invite(rhythm);
    show();
  }

  function start() {
    // endedAt starts at 0, which lets the first game begin at once. stop leaves it alone, so only
    // a finished game holds back the next one for 600 ms.
    if (isPlaying || Date.now() - endedAt < lateMs) return;
    isPlaying = true;
    score = freshScore;
    round = 0;
    isOver = false;
    // Draws the playing state too, so the start button is gone before the focus moves to the
    // floor, where strike listens for keys.
    addBeat();
    floor().focus({ preventScroll: true });
    floor().parentElement!.scrollIntoView({ block: 'nearest' });
  }

  function addBeat() {
    // Read afresh for each beat: a rhythm chosen during a game applies from the next beat on.
    const { interval, colours, symbols } = rhythm;
    // Beats overlap: at an interval of 900 this one lasts 1620 ms, and the next appears while it
    // still has 720 ms left.
    const ms = beatLasts * interval;
    const beat: Beat = {
      at: round,
      symbol: oneOf(symbols)!,
      // The older of two lies on top.
      look: `${place('left')};${place('top')};z-index:${beatsInAGame - round};background:${oneOf(colours)};--ms:${ms}ms`,
      state: 'open',
    };
    beats.push(beat);
    round += 1;
    // Planned for a beat that gets hit as well; miss then finds it no longer open and does
    // nothing.
    host.after(ms, () => miss(beat));
    // The twentieth beat plans the end instead, two intervals on. At 900 that is 1800 ms, just
    // after its own 1620 ms have run out.
    if (round < beatsInAGame) host.after(interval, addBeat);
    else host.after(2 * interval, end);
    show();
  }

  function hit(beat?: Beat) {
    // One tap can bring both pointerdown and click, and the second must not score again. This also
    // covers a key pressed while no beat is open.
    if (beat?.state !== 'open') return;
    score = afterHit(score);
    close(beat, 'hit');
    say(oneOf(cheers)! + (score.combo > 2 ? ` x${score.combo}` : ''));
  }

  function miss(beat: Beat) {
    if (beat.state !== 'open') return;
    score = afterMiss(score);
    close(beat, 'missed');
    say('Perdeu! ❌');
    // The third miss ends the game early. It comes after say, so the last drawing is the one with
    // the result.
    if (score.lives === 0) end();
  }

  function close(beat: Beat, state: Beat['state']) {
    beat.state = state;
    // The closed beat stays in the list for 200 ms, drawn with its new state as a class, and is
    // then dropped by identity.
    host.after(fadeMs, () => {
      beats = beats.filter((other) => other !== beat);
      show();
    });
  }

  function say(text: string) {
    // A new object even for the same text: keyed compares identity, so two cheers of “TOP!” in a
    // row still get a new paragraph each.
    message = { text };
    // Without this, the timer of the previous text would wipe the new one before its 1200 ms are
    // over.
    clearTimeout(messageTimer);
    messageTimer = window.setTimeout(say, messageMs, '');
    show();
  }

  function rest() {
    isPlaying = false;
    beats = [];
    host.restart();
  }

  function end() {
    rest();
    endedAt = Date.now();
    // Fills the bar even when the lives ran out before all the beats had come.
    round = beatsInAGame;
    isOver = true;
    invitation = '🎮 Jogue de novo!';
    show();
    const { points, hits } = score;
    announce('book:say', {
      text: `Você fez ${points} pontos! ${rankOf(points)} 💃`,
      mood: points >= 120 ? 'happy' : 'thinking',
    });
    host.progress({ done: true, score: hits, total: beatsInAGame });
  }

  function stop() {
    // The floor can also go out of sight between games, and then the result and its invitation
    // have to stay.
    if (!isPlaying) return;
    rest();
    round = 0;
    invitation = `Jogo parado. Placar: ${score.points} pts`;
    show();
  }

  /** Hits the oldest beat, wherever on the floor the keyboard is. */
  function strike(event: KeyboardEvent) {
    // On an .act-action element, such as a focused start button, these keys must keep their usual
    // effect, which preventDefault would take away.
    if (![' ', 'Enter'].includes(event.key) || (event.target as Element).closest('.act-action'))
      return;
    event.preventDefault();
    // A held key repeats its event but hits just one beat. New beats are pushed at the end, so the
    // first open one is the oldest.
    if (!event.repeat) hit(beats.find(({ state }) => state === 'open'));
  }

  const board = () =>
    html`<div class="dance-board">
      <p>Pontos <b>${score.points}</b></p>
      <p>Combo <b>${score.combo}</b></p>
      <p role="img" aria-label="Vidas: ${score.lives}">${'❤️'.repeat(score.lives)}</p>
      ${isPlaying ? action('Parar', stop) : nothing}
    </div>`;

  const beatButton = (beat: Beat) =>
    html`<button
      type="button"
      class="dance-beat ${beat.state}"
      style=${beat.look}
      tabindex="-1"
      @pointerdown=${() => hit(beat)}
      @click=${() => hit(beat)}
    >
      ${beat.symbol}
    </button>`;

  const betweenGames = () =>
    html`${
        isOver
          ? html`<p>Fim de jogo! <b>${rankOf(score.points)}</b> (${score.points} pts)</p>`
          : html`<p class="dance-symbols" aria-hidden="true">${rhythm.symbols.join(' ')}</p>`
      }
      <p>${invitation}</p>
      ${action('Iniciar ▶', start, true)}`;

  // The crowd grows with the combo, and slice drops the fraction: a combo of 7 gives 7 / 3 = 2.33,
  // so two dancers. The longest possible, 20, gives six, which is the whole crowd.
  function show() {
    const [left, right, below] = rhythm.colours;
    draw(
      card,
      html`<div class="dance-rhythms">
          ${rhythms.map(
            (one) =>
              html`<button
                type="button"
                class="act-option"
                aria-pressed=${one === rhythm}
                @click=${() => choose(one)}
              >
                ${one.name}
              </button>`,
          )}
        </div>
        <div
          class="dance-stage"
          style="--left:${left};--right:${right};--below:${below};--power:${score.combo / beatsInAGame}"
        >
          ${board()} ${bar(round / beatsInAGame)}
          <div
            class="dance-floor ${isPlaying ? 'playing' : ''}"
            role="group"
            aria-label="Pista de dança"
            tabindex="0"
            data-next
            @keydown=${strike}
          >
            <p class="dance-crowd" style="--interval:${rhythm.interval}ms" aria-hidden="true">
              ${crowd.slice(0, score.combo / 3).map((dancer) => html`<span>${dancer}</span>`)}
            </p>
            ${keyed(message, html`<p class="dance-message">${message.text}</p>`)}
            ${repeat(beats, ({ at }) => at, beatButton)}
            <div class="dance-between" role="status">${isPlaying ? nothing : betweenGames()}</div>
          </div>
        </div>`,
    );
  }

  // Has to come before the watch, because floor() looks up an element that this first drawing puts
  // into the card.
  show();
  host.watch(floor(), (isSeen) => isSeen || stop(), 0.25);
});
