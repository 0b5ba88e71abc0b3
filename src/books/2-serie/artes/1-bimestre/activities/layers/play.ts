/*
 * Lets the reader switch layers on and off and shows the chosen ones with a rating. The set
 * `active` is the only state: `toggle` changes it, reports progress and calls `show`, which draws
 * the whole card anew from it.
 */
import { html } from 'lit-html';
import { draw } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import type { Layers } from './record.ts';

/**
 * In order of how many layers are on, starting from one.
 */
const ratings = [
  '🌱 Simples',
  '🌿 Básica',
  '🌳 Intermediária',
  '🌲 Complexa',
  '🎋 Multissemiótica completa!',
];

wake<Layers>('layers', (card, { layers }, host) => {
  const active = new Set<Layers['layers'][number]>();

  function toggle(layer: Layers['layers'][number]) {
    // `delete` returns false when the layer wasn't in the set, and only then is it added, so one
    // line serves both ways.
    if (!active.delete(layer)) active.add(layer);
    // Progress follows the present state: switching the last layer off reports it as not done
    // again.
    host.progress({ done: active.size > 0, score: 0, total: 0 });
    show();
  }

  // Filtering `layers`, not listing `active`, keeps the badges in the record's order whatever the
  // order of the clicks. The rating stops at the last one: three layers on give index 2, six give
  // min(6, 5) - 1 = 4. With none on there is no rating to look up, hence the separate text.
  const preview = () =>
    active.size === 0
      ? html`<p class="layers-empty">Ative camadas acima para montar sua produção</p>`
      : html`${layers
            .filter((layer) => active.has(layer))
            .map(({ icon, label }) => html`<p class="layers-badge">${icon} ${label}</p>`)}
          <p><i>${ratings[Math.min(active.size, ratings.length) - 1]}</i></p>`;

  const show = () =>
    draw(
      card,
      html`<div class="layers-switches">
          ${layers.map(
            (layer) =>
              html`<button
                type="button"
                class="act-option"
                aria-pressed=${active.has(layer)}
                @click=${() => toggle(layer)}
              >
                <span aria-hidden="true">${layer.icon}</span> ${layer.name}
              </button>`,
          )}
        </div>
        <div class="layers-preview" role="status">${preview()}</div>`,
    );

  // Nothing is on yet, so this first drawing shows the switches and the invitation to use them.
  show();
});
