/*
 * Plays an ordering game: rows are shuffled, moved, swapped or numbered by tapping, and then
 * judged. A row is known by its index in `items`, so the right order is 0, 1, 2 and so on, and a
 * row is right when its value equals its place. `rows` is what stands on the page and `chosen` is
 * what gets judged. The handlers change this state and then call `show`, directly or through
 * `report`, to draw the card from it.
 */
import { html } from 'lit-html';
import { closing } from '../closing.ts';
import { action, draw, rich, toneOf, verdict, type Verdict } from '../draw.ts';
import { disorder } from '../shuffle.ts';
import { wake } from '../wake.ts';
import type { Order } from './record.ts';

wake<Order>('order', (card, { items, form = 'arrows', ...record }, host) => {
  const words = {
    right: '🏆 Perfeito! Está tudo na ordem.',
    wrong: 'Você acertou {correct} de {total}. As posições em vermelho precisam ser ajustadas.',
    open: '⚠️ Numere todas as linhas antes de verificar.',
    ...record.words,
  };
  const total = items.length;
  const written = items.map((_, at) => at);
  /** The rows as they stand on the page. */
  let rows: number[] = [];
  /** Her order. With numbers it grows tap by tap, otherwise it is how the rows stand. */
  let chosen: number[] = [];
  let picked = -1;
  let said: Verdict | undefined;
  // With `chosen` at [0, 2, 1] only row 0 is at its own index, so this gives 1.
  const correct = () => chosen.filter((row, at) => row === at).length;

  function start() {
    const kept = host.kept.read(0) as string[] | null;
    // Kept are numbers by item, and this turns them into items by place. Kept ['2', '3', '1'] says
    // that item 0 came second, so the result is [2, 0, 1].
    const wasChosen = kept && written.map((at) => kept.indexOf(String(at + 1)));
    // A number that is lacking gives -1, and then the kept order is passed over for a shuffle.
    const isWhole = wasChosen?.length === total && !wasChosen.includes(-1);
    rows = isWhole && form !== 'numbers' ? wasChosen : disorder(written);
    // The same array as `rows`, not a copy: `swap` writes into `rows`, and `chosen` has to follow.
    chosen = form !== 'numbers' ? rows : isWhole ? wasChosen : [];
    picked = -1;
    said = undefined;
    // Not `judge`: a kept order is shown with its result, but isn't written or answered a second
    // time.
    if (isWhole) check();
    else report(false);
  }

  function startAgain() {
    // Must come before `start`, which begins by reading the kept order.
    host.kept.write(0, undefined);
    start();
  }

  function swap(at: number, to: number) {
    [rows[at], rows[to]] = [rows[to]!, rows[at]!];
    picked = -1;
    said = undefined;
    show();
  }

  function move(at: number, step: number) {
    const to = at + step;
    // The arrows at the ends are only `aria-disabled` and still take clicks, so the bounds are
    // checked here.
    if (to < 0 || to >= total) return;
    swap(at, to);
    // The keyboard travels with the row.
    card.querySelector<HTMLElement>(`li:nth-child(${to + 1}) [data-step="${step}"]`)!.focus();
  }

  function tap(at: number) {
    if (form === 'numbers') {
      const row = rows[at]!;
      // A second tap takes the number away and the later ones move up: from [2, 0, 1], tapping row
      // 0 leaves [2, 1].
      chosen = chosen.includes(row) ? chosen.filter((one) => one !== row) : [...chosen, row];
    } else if (picked >= 0) return swap(picked, at);
    else picked = at;
    said = undefined;
    show();
  }

  function judge() {
    // Only with numbers can this be short; otherwise `chosen` is all the rows.
    if (chosen.length < total) {
      said = { tone: 'warning', text: words.open };
      return show();
    }
    // What it keeps is each item's number.
    const numbers = written.map((row) => String(chosen.indexOf(row) + 1));
    host.kept.write(0, numbers, correct() === total);
    host.answer(correct() === total);
    check();
  }

  function check() {
    // Numbered right, the rows may as well stand so.
    if (form === 'numbers' && correct() === total) rows = chosen;
    said = closing({ bands: record.bands, words }, { correct: correct(), total });
    report(correct() === total);
  }

  function report(done: boolean) {
    // Until a check the score is told as 0, though a shuffled row may already be in place.
    host.progress({ done, score: said ? correct() : 0, total });
    show();
  }

  const arrow = (at: number, step: number, sign: string, label: string) =>
    html`<button
      type="button"
      data-step=${step}
      title=${label}
      aria-label=${label}
      aria-disabled=${!(at + step in rows)}
      @click=${() => move(at, step)}
    >
      ${sign}
    </button>`;

  function rowView(row: number, at: number) {
    const place = chosen.indexOf(row);
    // The warning about open rows is no judgement, so it colours no row.
    const isJudged = said && said.tone !== 'warning';
    const mark = row === place ? '✓' : '✗';
    const number = isJudged && form !== 'numbers' ? mark : place < 0 ? '' : place + 1;
    const text = rich(items[row]!);
    const told = row === place ? '✅ Posição correta!' : `❌ A posição correta é ${row + 1}º.`;
    return html`<li class=${isJudged ? toneOf(row === place) : ''} data-row=${row}>
      ${
        form === 'arrows'
          ? html`<b>${number}</b> <span>${text}</span> ${arrow(at, -1, '▲', 'Mover para cima')}
              ${arrow(at, 1, '▼', 'Mover para baixo')}`
          : html`<button
              type="button"
              class="order-row"
              aria-pressed=${form === 'swap' ? at === picked : place >= 0 && !isJudged}
              @click=${() => tap(at)}
            >
              <b>${number}</b>
              <span
                >${text} ${isJudged && form === 'numbers' ? html`<small>${told}</small>` : ''}</span
              >
            </button>`
      }
    </li>`;
  }

  const show = () =>
    draw(
      card,
      html`<ol class="order-rows">
          ${rows.map(rowView)}
        </ol>
        ${verdict(said)}
        <div class="act-row">
          ${action('Verificar', judge, true)} ${action('🔄 Reiniciar', startAgain)}
        </div>`,
    );

  start();
});
