// The panel at the foot of the window with the focused element's values, ready to be copied.
import { html, nothing, type TemplateResult } from 'lit-html';
import { keyed } from 'lit-html/directives/keyed.js';
import { lengthsOf, positionCss } from './box.ts';
import { sizeControls, textControls } from './controls.ts';
import { levelOf, measure, windowLabel, type Selected } from './frames.ts';
import { redraw, restack } from './selection.ts';

/**
 * Kept outside the template, since valuePanel runs anew at each draw.
 */
let bodyHidden = false;
/** The panel slides out of view with what it last showed. */
let content: unknown = html`<p>Selecione um elemento no sidebar para ver seus valores</p>`;

function toggleBody(): void {
  bodyHidden = !bodyHidden;
  redraw();
}

export function valuePanel(focused: Selected | undefined): TemplateResult {
  // Keyed by the selection object: the same one keeps its DOM through a redraw, so a slider
  // survives being dragged, while another gets fresh controls that hold nothing of the last. With
  // no focus, content isn't touched and the old values stay during the slide.
  if (focused) content = keyed(focused, focused.item.multiSel ? ofAll(focused) : ofOne(focused));
  return html`<div id="hud-val-panel" class=${focused ? 'in-view' : ''}>
    <div id="hud-eye-bar">
      <button id="hud-eye-btn" title="Ocultar / mostrar painel" @click=${toggleBody}>
        ${bodyHidden ? '🙈' : '👁'}
      </button>
    </div>
    <div id="hud-val-body" ?hidden=${bodyHidden}>${content}</div>
  </div>`;
}

/**
 * The window's label comes first and is read at each draw; the chips follow in the order given.
 */
const heading = (key: string, ...chips: string[]) =>
  html`<p class="hud-heading">
    <b>${key}</b> ${[`${windowLabel()}px`, ...chips].map((chip) => html`<span>${chip}</span>`)}
  </p>`;

/**
 * Place, level and position CSS are left out, because one element's measures wouldn't hold for all
 * the matches.
 */
function ofAll(selected: Selected): TemplateResult {
  const { key, sel, textEdit, sizeEdit } = selected.item;
  return html`${heading(key)}
    <p class="hud-heading hud-note">⚡ Aplicado a todos os <b>${sel}</b> (tabela + modal)</p>
    ${textEdit ? textControls(selected) : nothing} ${sizeEdit ? sizeControls(selected) : nothing}`;
}

const stacking = [
  ['↓', 'Enviar para trás', -1],
  ['↑', 'Trazer para frente', 1],
  ['⤵', 'Ao fundo', 'back'],
  ['⤴', 'À frente de tudo', 'front'],
] as const;

function ofOne(selected: Selected): TemplateResult {
  // Measured again at each draw, so the figures follow a drag. With a left of 50 in a stage 1000
  // wide, the panel shows '50px' and '5.0% do palco', and the CSS to copy says `5.0%`.
  const measured = measure(selected);
  // A z-index of auto reads as 0 here.
  const level = levelOf(selected.element);
  return html`${heading(selected.item.key, measured.badge)}
    <div class="hud-metrics">
      ${Object.entries(lengthsOf(measured)).map(
        ([label, { pixels, shown }]) =>
          html`<p><span>${label}</span> <b>${pixels}</b> <span>${shown}</span></p>`,
      )}
      <p>
        <span>z-index</span> <b id="hud-z-val">${level}</b>
        <span class="hud-buttons">
          ${stacking.map(
            ([sign, title, where]) =>
              html`<button title=${title} @click=${() => restack(selected, where)}>
                ${sign}
              </button>`,
          )}
        </span>
      </p>
    </div>
    <div>
      CSS para copiar:
      <pre id="hud-pos-css">${positionCss(measured, level, windowLabel())}</pre>
    </div>
    ${selected.item.textEdit ? textControls(selected) : nothing}`;
}
