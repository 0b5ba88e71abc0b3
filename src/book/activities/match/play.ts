/*
 * Plays the two-column matching game. A tap goes through tapEnd, which picks an item or forms a
 * link; with "each" the link is judged at once, with "end" it is kept until judgeAll. Links, pick,
 * miss and message are shared by all the functions, and show draws the card from them, so it has
 * to run after each change.
 */
import { html, nothing } from 'lit-html';
import { action, draw, fill, rich, toneOf, verdict, type Verdict } from '../draw.ts';
import { disorder } from '../shuffle.ts';
import { wake } from '../wake.ts';
import type { Match } from './record.ts';
import { isRight, linkOf, tapEnd, type End, type Link } from './rules.ts';

const missMs = 600;

wake<Match>('match', (card, { pairs, check = 'each', ...record }, host) => {
  const words = {
    score: 'Acertos: {correct}/{total}',
    right: '🏆 Perfeito! Todos os {total} pares conectados corretamente!',
    wrong: '❌ {correct} de {total} corretos. Tente reiniciar e refazer!',
    open: '⚠️ Conecte todos os pares antes de verificar!',
    ...record.words,
  };
  const total = pairs.length;
  const written = pairs.map((_, pair) => pair);
  let mixed = written;
  let links: Link[] = [];
  let picked: End | undefined;
  let miss: Link | undefined;
  let said: Verdict | undefined;

  const correct = () => links.filter(isRight).length;
  const say = (wording: string) => fill(wording, { correct: correct(), total });

  function start() {
    host.restart();
    // Only the right column is mixed. Both columns hold pair numbers, so a link is right when its
    // two numbers are equal.
    mixed = disorder(written);
    links = written.filter((pair) => host.kept.read(pair) === true).map((pair) => [pair, pair]);
    picked = miss = undefined;
    // The message has to be set before report, which draws it. If all pairs were kept, the closing
    // line shows at once.
    praise();
    report();
  }

  function praise() {
    // Without a "found" wording nothing is said until the last pair.
    const wording = correct() === total ? words.right : correct() > 0 && words.found;
    said = wording ? { tone: 'right', text: say(wording) } : undefined;
  }

  function startAgain() {
    // Kept pairs must be forgotten first, or start would read them back as links.
    for (const pair of written) host.kept.write(pair, undefined);
    start();
  }

  function report() {
    host.progress({ done: correct() === total, score: correct(), total });
    show();
  }

  function tap(end: End) {
    // A linked item takes no more taps, so with "end" a wrong link stays until the restart.
    if (linkOf(links, end)) return;
    const move = tapEnd(picked, end);
    picked = move.picked;
    miss = undefined;
    if (move.link && check === 'each') return judgeOne(move.link);
    if (move.link) links.push(move.link);
    show();
  }

  function judgeOne(link: Link) {
    if (isRight(link)) {
      links.push(link);
      host.kept.write(link[0], true);
    } else miss = link;
    host.after(missMs, () => {
      // Another tap may have cleared this miss or put a newer one in its place. Comparing the link
      // itself keeps an old timer from ending the new mark early.
      if (miss !== link) return;
      miss = undefined;
      show();
    });
    praise();
    // With a line for the end, Prof. Velmo waits for it.
    host[record.mascot && record.mascot.done ? 'step' : 'answer'](isRight(link), link[0]);
    report();
  }

  function judgeAll() {
    const tone = toneOf(correct() === total);
    // With 2 of 3 pairs joined she is asked to finish; the count of right pairs is told only when
    // all are joined.
    said =
      links.length < total
        ? { tone: 'warning', text: words.open }
        : { tone, text: say(words[tone]) };
    if (correct() === total) host.answer(true);
    report();
  }

  function item(end: End) {
    const { side, pair } = end;
    const link = linkOf(links, end);
    // A miss of [0, 2] marks left item 0 and right item 2. With "end" a link gets only its number,
    // which doesn't give away whether it is right.
    const mark = miss?.[side] === pair ? 'wrong' : link && check === 'each' ? 'right' : '';
    return html`<button
      type="button"
      class="act-option ${mark}"
      data-end="${side}-${pair}"
      aria-pressed=${picked?.side === side && picked.pair === pair}
      aria-disabled=${Boolean(link)}
      @click=${() => tap(end)}
    >
      ${link ? html`<b class="match-number">${links.indexOf(link) + 1}</b>` : nothing}${rich(pairs[pair]![side])}
    </button>`;
  }

  const show = () =>
    draw(
      card,
      html`<div class="match-columns">
          <div>${written.map((pair) => item({ side: 0, pair }))}</div>
          <div>${mixed.map((pair) => item({ side: 1, pair }))}</div>
        </div>
        ${verdict(said)}
        <div class="act-row apart">
          ${check === 'end' ? action('Verificar', judgeAll, true) : html`<p class="act-note" role="status">${say(words.score)}</p>`}
          ${action('🔄 Reiniciar', startAgain)}
        </div>`,
    );

  start();
});
