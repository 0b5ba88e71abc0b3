/*
 * Shows one question or one verdict at a time inside the activity's card. Pressing an answer calls
 * goTo with its place, which reports progress and redraws the whole card. The place lives only in
 * the drawn handlers, so no separate state needs resetting.
 */
import { html, nothing } from 'lit-html';
import { keyed } from 'lit-html/directives/keyed.js';
import { action, draw, rich } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import type { Place, Simulator, Step } from './record.ts';

wake<Simulator>('simulator', (card, { steps, verdicts }, host) => {
  const question = ({ q, opts }: Step) =>
    html`<div class="act-item">
      <p tabindex="-1" data-next><b>${rich(q)}</b></p>
      ${opts.map(
        ({ text, next }) =>
          html`<button type="button" class="act-option" @click=${() => goTo(next)}>
            ${rich(text)}
          </button>`,
      )}
    </div>`;

  function goTo(place: Place) {
    // A numeric place is looked up among the steps, so 1 shows the second question; a string key
    // skips them and falls to the verdicts below.
    const step = typeof place === 'number' ? steps[place] : undefined;
    const verdict = step ? undefined : verdicts[place];
    host.progress({ done: !step, score: 0, total: 0 });
    draw(
      card,
      html`${step ? keyed(place, question(step)) : nothing}
        <p class="act-verdict ${verdict?.tone ?? ''}" role="status">
          ${verdict ? rich(verdict.text) : nothing}
        </p>
        ${place === 0 ? nothing : html`<div class="act-row">${action('🔄 Recomeçar', () => goTo(0))}</div>`}`,
    );
  }

  goTo(0);
});
