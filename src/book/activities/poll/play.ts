import { html, nothing } from 'lit-html';
import { draw, rich } from '../draw.ts';
import { wake } from '../wake.ts';
import type { Poll } from './record.ts';

wake<Poll>('poll', (card, { question, options, says }, host) => {
  let chosen = -1;
  let widths = options.map(() => 0);

  function vote(option: number) {
    if (chosen >= 0) return;
    chosen = option;
    widths = options.map((_, at) => (at === option ? 65 : Math.floor(20 + 60 * Math.random())));
    if (says) host.say(says);
    host.progress({ done: true, score: 0, total: 0 });
    show();
  }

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
              ${rich(text)}${at === chosen ? ' ✓' : ''}<span
                class="vote-fill"
                style="width:${widths[at]}%"
              ></span>
            </button>`,
        )}
        <p class="act-note" role="status">
          ${chosen < 0 ? 'Aqui não há resposta certa.' : 'As barras são só uma ilustração: nenhum voto é contado. Pergunte à turma!'}
        </p>`,
    );

  show();
});
