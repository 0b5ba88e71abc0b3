import { html, nothing } from 'lit-html';
import { keyed } from 'lit-html/directives/keyed.js';
import { repeat } from 'lit-html/directives/repeat.js';
import { action, bar, draw } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import { oneOf } from '#book/chance.ts';
import { announce } from '#book/events.ts';
import type { DanceBeat, Rhythm } from './record.ts';
import { afterHit, afterMiss, beatLasts, beatsInAGame, freshScore, rankOf } from './rules.ts';

interface Beat {
  /** Its place among the game's beats. */
  at: number;
  look: string;
  symbol: string;
  state: 'open' | 'hit' | 'missed';
}

const cheers = ['BOOM!', 'INCRÍVEL!', 'PERFEITO!', 'ARRASOU!', 'TOP!', '🔥', '✨', '💥'];
const fadeMs = 200;
const messageMs = 1200;
/** So long after a game a tap is still meant for a beat that has just vanished. */
const lateMs = 600;

const invite = ({ name }: Rhythm) => `${name} selecionado! Pressione Iniciar ▶`;

wake<DanceBeat>('dance-beat', (card, { rhythms }, host) => {
  let rhythm = rhythms[0]!;
  let isPlaying = false;
  let score = freshScore;
  let beats: Beat[] = [];
  let round = 0;
  let endedAt = 0;
  let result = '';
  let invitation = invite(rhythm);
  let message = '';
  let said = 0;
  let messageTimer = 0;

  const floor = () => card.querySelector<HTMLElement>('.dance-floor')!;

  function choose(chosen: Rhythm) {
    rhythm = chosen;
    invitation = invite(rhythm);
    show();
  }

  function start() {
    if (isPlaying || Date.now() - endedAt < lateMs) return;
    isPlaying = true;
    score = freshScore;
    round = 0;
    result = '';
    addBeat();
    floor().focus({ preventScroll: true });
    floor().scrollIntoView({ block: 'nearest' });
  }

  function addBeat() {
    const { interval, colours, symbols } = rhythm;
    const place = (side: string) => `${side}:calc(5px + ${Math.random()} * (100% - 64px))`;
    const beat: Beat = {
      at: round,
      look: `${place('left')};${place('top')};background:${oneOf(colours)};z-index:${beatsInAGame - round}`,
      symbol: oneOf(symbols)!,
      state: 'open',
    };
    beats.push(beat);
    round += 1;
    host.after(beatLasts * interval, () => miss(beat));
    if (round < beatsInAGame) host.after(interval, addBeat);
    else host.after(2 * interval, end);
    show();
  }

  function hit(beat?: Beat) {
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
    if (score.lives === 0) end();
  }

  function close(beat: Beat, state: Beat['state']) {
    beat.state = state;
    host.after(fadeMs, () => {
      beats = beats.filter((other) => other !== beat);
      show();
    });
  }

  function say(text: string) {
    message = text;
    said += 1;
    clearTimeout(messageTimer);
    messageTimer = window.setTimeout(say, messageMs, '');
    show();
  }

  function rest() {
    isPlaying = false;
    endedAt = Date.now();
    beats = [];
    host.restart();
  }

  function end() {
    rest();
    const { points, hits } = score;
    const rank = rankOf(points);
    round = beatsInAGame;
    result = `Fim de jogo! ${rank} (${points} pts)`;
    invitation = '🎮 Jogue de novo!';
    show();
    announce('book:say', { text: `Você fez ${points} pontos! ${rank} 💃` });
    host.progress({ done: true, score: hits, total: beatsInAGame });
  }

  function stop() {
    if (!isPlaying) return;
    rest();
    round = 0;
    invitation = `Jogo parado. Placar: ${score.points} pts`;
    show();
  }

  /** Hits the oldest beat, wherever on the floor the keyboard is. */
  function strike(event: KeyboardEvent) {
    if (![' ', 'Enter'].includes(event.key) || (event.target as Element).closest('.act-action'))
      return;
    event.preventDefault();
    if (!event.repeat) hit(beats.find(({ state }) => state === 'open'));
  }

  const show = () =>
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
          class="dance-stage ${isPlaying ? 'playing' : ''}"
          style="--interval:${rhythm.interval}ms;--lights:${score.combo / beatsInAGame};${lights()}"
        >
          <div class="dance-board">
            <p>Pontos <b>${score.points}</b></p>
            <p>Combo <b>${score.combo}</b></p>
            <p role="img" aria-label="Vidas: ${score.lives}">${'❤️'.repeat(score.lives)}</p>
            ${isPlaying ? action('Parar', stop) : nothing}
          </div>
          ${bar(round / beatsInAGame)}
          <div
            class="dance-floor"
            role="group"
            aria-label="Pista de dança"
            tabindex="0"
            data-next
            @keydown=${strike}
          >
            <p class="dance-crowd" aria-hidden="true">
              ${Array.from({ length: Math.floor(score.combo / 3) }, (_, at) => html`<span>${at % 2 ? '🕺' : '💃'}</span>`)}
            </p>
            ${keyed(said, html`<p class="dance-message">${message}</p>`)}
            ${repeat(
              beats,
              ({ at }) => at,
              (beat) =>
                html`<button
                  type="button"
                  class="dance-beat ${beat.state}"
                  style=${beat.look}
                  tabindex="-1"
                  @pointerdown=${() => hit(beat)}
                  @click=${() => hit(beat)}
                >
                  ${beat.symbol}
                </button>`,
            )}
            <div class="dance-start" role="status">
              ${
                isPlaying
                  ? nothing
                  : html`<p class="dance-symbols" aria-hidden="true">${rhythm.symbols.join(' ')}</p>
                      ${result ? html`<p class="dance-result">${result}</p>` : nothing}
                      <p>${invitation}</p>
                      ${action('Iniciar ▶', start, true)}`
              }
            </div>
          </div>
        </div>`,
    );

  const lights = () => rhythm.colours.map((colour, at) => `--light-${at + 1}:${colour}`).join(';');

  show();
  document.addEventListener('visibilitychange', () => document.hidden && stop());
  // Also when its tab is closed.
  new IntersectionObserver((changes) => changes.pop()!.intersectionRatio < 0.25 && stop(), {
    threshold: 0.25,
  }).observe(floor());
});
