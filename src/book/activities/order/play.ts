import { html } from 'lit-html';
import { action, draw, fill, rich, toneOf, verdict } from '../draw.ts';
import { disorder } from '../shuffle.ts';
import { wake } from '../wake.ts';
import type { Order } from './record.ts';

wake<Order>('order', (card, { items, ...record }, host) => {
  const words = {
    right: '🏆 Perfeito! Está tudo na ordem.',
    wrong: 'Você acertou {correct} de {total}. As posições em vermelho precisam ser ajustadas.',
    ...record.words,
  };
  const total = items.length;
  let rows: number[] = [];
  let checked = false;
  const correct = () => rows.filter((row, at) => row === at).length;

  function start() {
    rows = disorder(items.map((_, at) => at));
    checked = false;
    host.progress({ done: false, score: 0, total });
    show();
  }

  function move(at: number, step: number) {
    const to = at + step;
    if (to < 0 || to >= total) return;
    [rows[at], rows[to]] = [rows[to]!, rows[at]!];
    checked = false;
    show();
    // The keyboard travels with the row.
    card.querySelector<HTMLElement>(`li:nth-child(${to + 1}) [data-step="${step}"]`)!.focus();
  }

  function judge() {
    checked = true;
    host.answer(correct() === total);
    host.progress({ done: correct() === total, score: correct(), total });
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

  function show() {
    const tone = toneOf(correct() === total);
    draw(
      card,
      html`<ol class="order-rows">
          ${rows.map(
            (row, at) =>
              html`<li class=${checked ? toneOf(row === at) : ''} data-row=${row}>
                <b>${checked ? (row === at ? '✓' : '✗') : at + 1}</b>
                <span>${rich(items[row]!)}</span>
                ${arrow(at, -1, '▲', 'Mover para cima')} ${arrow(at, 1, '▼', 'Mover para baixo')}
              </li>`,
          )}
        </ol>
        ${verdict(checked && { tone, text: fill(words[tone], { correct: correct(), total }) })}
        <div class="act-row">
          ${action('Verificar', judge, true)} ${action('🔄 Reiniciar', start)}
        </div>`,
    );
  }

  start();
});
