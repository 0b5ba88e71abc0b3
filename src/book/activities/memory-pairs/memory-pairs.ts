/*
 * Builds a memory card element and returns it for the caller to place. The whole state is one game
 * value: a tap replaces it with what turnCard returns, and draw renders the card from it again.
 * When two cards lie open, a timer turns them back; progress is reported at the start, on a
 * restart and on each pair found.
 */
import { html, render } from 'lit-html';
import { setActivityProgress } from '../progress.ts';
import type { LanguageMemoryConfig } from './record.ts';
import { dealMemory, turnBack, turnCard } from './rules.ts';
import '../language-games.css';

const turnBackMs = 850;

export function createMemoryCard({ title, subtitle, pairs }: LanguageMemoryConfig): HTMLElement {
  const card = document.createElement('div');
  card.className = 'card fi lg-card';
  let game = dealMemory(pairs);
  let settling = 0;

  // The matched list holds places of cards, two for each pair.
  const found = () => game.matched.length / 2;
  // Without the length check an empty list would count as done, with 0 of 0 found.
  const progress = () =>
    setActivityProgress(
      card,
      'memory-game',
      pairs.length > 0 && found() === pairs.length,
      found(),
      pairs.length,
    );

  function restart() {
    // A timer left over from the old game would act on the new one, since it reads the game only
    // when it fires.
    clearTimeout(settling);
    game = dealMemory(pairs);
    progress();
    draw();
  }

  function tap(place: number) {
    const next = turnCard(game, place);
    // The same object back means that the tap changed nothing. Stopping here also keeps such a tap
    // from setting a second timer.
    if (next === game) return;
    // This has to be compared before the old game is replaced.
    const matches = next.matched.length > game.matched.length;
    game = next;
    draw();
    if (matches) progress();
    if (game.open.length < 2) return;
    settling = window.setTimeout(() => {
      game = turnBack(game);
      draw();
    }, turnBackMs);
  }

  function draw() {
    // A closed card is announced only by its place, and its faces are hidden from screen readers,
    // so the word isn't given away.
    render(
      html`
        <h4>🧠 ${title || 'Memória de vocabulário'}</h4>
        <p class="lg-muted">${subtitle || 'Encontre cada palavra e a tradução correspondente.'}</p>
        <p class="lg-memory-head lg-mini" role="status">
          <span>
            Pares encontrados: <span class="lg-memory-score">${found()}</span> / ${pairs.length}
          </span>
          <span>Tentativas: <span class="lg-memory-moves">${game.attempts}</span></span>
        </p>
        <div class="lg-memory-grid">
          ${game.deck.map(({ label, pair }, place) => {
            const matched = game.matched.includes(place);
            const revealed = game.open.includes(place);
            return html`<button
              type="button"
              class="lg-memory-card ${matched ? 'matched' : ''} ${revealed ? 'revealed' : ''}"
              data-pair-id="p-${pair}"
              aria-label=${matched || revealed ? label : `Carta ${place + 1}, virada`}
              @click=${() => tap(place)}
            >
              <span class="lg-memory-inner" aria-hidden="true">
                <span class="lg-memory-face lg-memory-front">?</span>
                <span class="lg-memory-face lg-memory-back">${label}</span>
              </span>
            </button>`;
          })}
        </div>
        <div class="lg-actions">
          <button type="button" class="lg-btn lg-btn-main lg-memory-restart" @click=${restart}>
            Reiniciar jogo
          </button>
        </div>
      `,
      card,
    );
  }

  progress();
  draw();
  return card;
}
