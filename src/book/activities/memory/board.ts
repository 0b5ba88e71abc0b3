/*
 * Plays a memory board on a given card, for the memory activity as well as the language games. The
 * rules return a new game for each tap; tap compares it with the one before to decide what to tell
 * the host, and show draws the board from it. A miss is turned back after a delay, a pair stays
 * open.
 */
import { html } from 'lit-html';
import { prepareSpeech, speakText } from '../../../platform/speech.ts';
import { bandOf, percentOf, type Bands } from '../closing.ts';
import { action, draw, fill, verdict } from '../draw.ts';
import type { Host } from '../wake.ts';
import type { MemoryBoard } from './record.ts';
import { dealMemory, openFor, turnBack, turnCard } from './rules.ts';

/** An emoji, which a card shows large. */
const isPicture = (label: string) => !/[\p{L}\p{N}]/u.test(label);
const longestWord = (text: string) => Math.max(...text.split(' ').map(({ length }) => length));

export function playMemory(card: HTMLElement, record: MemoryBoard, host: Host): void {
  const { pairs, symbol = '?', voiceLang } = record;
  const words = {
    pairs: 'Pares encontrados: {found} / {total}',
    attempts: 'Tentativas: {attempts}',
    done: '🏆 Todos os {total} pares em {attempts} tentativas!',
    ...record.words,
  };
  // Without bands of its own, a board has a single one from 0, so any finished game gets the
  // "done" wording.
  const bands: Bands = record.bands ?? [[0, '', words.done]];
  let game = dealMemory(pairs);

  const found = () => game.matched.length / 2;
  // A board without pairs is never done, though 0 of 0 are found.
  const isDone = () => pairs.length > 0 && found() === pairs.length;
  const report = () => host.progress({ done: isDone(), score: found(), total: pairs.length });
  const say = (wording: string) =>
    fill(wording, { found: found(), total: pairs.length, attempts: game.attempts });

  function start() {
    host.restart();
    game = dealMemory(pairs);
    report();
    show();
  }

  function tap(place: number) {
    const before = game;
    game = turnCard(game, place);
    const { label, pair } = game.deck[place]!;
    const isShown = game.open.includes(place) || game.matched.includes(place);
    // This comes before the check for an unchanged game, so tapping an open or matched card reads
    // it aloud again. A closed card tapped while two lie open stays silent, as its word isn't
    // shown.
    if (voiceLang && isShown && label === pairs[pair]![0]) void speakText(label, voiceLang);
    if (game === before) return;
    show();
    const hit = game.matched.length > before.matched.length;
    // The last pair is reported as the answer, every earlier attempt as a step. The first card of
    // an attempt changes no count and reports nothing.
    if (isDone()) host.answer(true, pair);
    else if (game.attempts > before.attempts) host.step(hit, pair);
    if (hit) report();
    // A match empties the open list, so only a miss gets past this line.
    if (game.open.length < 2) return;
    // A label of 30 characters stays for 30 × 45 = 1350 ms, one of 10 for the least time, 850 ms
    // unless the record sets another.
    host.after(openFor(label, record.turnBack), () => {
      game = turnBack(game);
      show();
    });
  }

  function show() {
    const [, emoji, text = ''] = bandOf(bands, percentOf(found(), game.attempts));
    // The default band has an empty emoji, which leaves a space in front; it is trimmed when the
    // line is drawn.
    const praise = isDone() ? `${emoji} ${text}` : found() > 0 && words.found;
    const long = pairs.flat().some((text) => text.length > 14 || longestWord(text) > 11);
    draw(
      card,
      html`<p class="act-row apart act-note" role="status">
          <span>${say(words.pairs)}</span> <span>${say(words.attempts)}</span>
        </p>
        <div class="lg-memory-grid ${long ? 'long' : ''} ${pairs.length > 6 ? 'many' : ''}">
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
                <span class="lg-memory-face lg-memory-front">${symbol}</span>
                <span
                  class="lg-memory-face lg-memory-back ${isPicture(label) ? 'picture' : ''}"
                  style="--letters:${longestWord(label)}"
                  >${label}</span
                >
              </span>
            </button>`;
          })}
        </div>
        ${verdict(praise ? { tone: 'right', text: say(praise).trim() } : null)}
        <div class="act-row">${action('Reiniciar jogo', start)}</div>`,
    );
  }

  if (voiceLang) prepareSpeech();
  start();
}
