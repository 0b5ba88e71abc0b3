/*
 * Draws a poll that takes one vote and answers it with a comment or with made-up bars. `chosen` is
 * -1 until the vote and fixed after it.
 */
import { html, nothing } from 'lit-html';
import { draw, rich, verdict } from '../draw.ts';
import { wake } from '../wake.ts';
import type { Poll } from './record.ts';

wake<Poll>('poll', (card, { question, options, why }, host) => {
  let chosen = -1;
  let widths = options.map(() => 0);

  function vote(option: number) {
    // The buttons are only `aria-disabled` and still take clicks, so a second vote is stopped
    // here.
    if (chosen >= 0) return;
    chosen = option;
    // The chosen option gets 65 and each other one a random whole number from 20 to 79, so the
    // widths needn't add up to 100 and another bar may be the longest.
    widths = options.map((_, at) => (at === option ? 65 : Math.floor(20 + 60 * Math.random())));
    host.progress({ done: true, score: 0, total: 0 });
    show();
  }

  const note = () => {
    if (chosen < 0) return 'Aqui não há resposta certa.';
    return why
      ? 'Nenhum voto é contado. Pergunte à turma!'
      : 'As barras são só uma ilustração: nenhum voto é contado. Pergunte à turma!';
  };

  const show = () =>
    draw(
      card,
      html`${question ? html`<p><b>${rich(question)}</b></p>` : nothing}
        ${options.map(
          (text, at) =>
            html`<button
              type="button"
              class="act-option vote-opt ${at === chosen ? 'voted' : ''}"
              aria-disabled=${chosen >= 0}
              @click=${() => vote(at)}
            >
              ${rich(text)}${at === chosen ? ' ✓\u00a0Seu\u00a0voto' : ''}
              ${why ? nothing : html`<span class="vote-fill" style="width:${widths[at]}%"></span>`}
            </button>`,
        )}
        ${why ? verdict(chosen >= 0 && { tone: 'warning', text: typeof why === 'string' ? why : why[chosen]! }) : nothing}
        <p class="act-note" role="status">${note()}</p>`,
    );

  show();
});
