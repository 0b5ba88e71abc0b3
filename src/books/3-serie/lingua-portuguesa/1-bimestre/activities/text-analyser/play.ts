/*
 * Lets her write a text or pick a sample, and lists what the analysis finds in it. Two variables
 * hold the state, the text and the last result; each handler changes them and then draws the whole
 * card again. Editing clears the result, so the list on the page belongs to the text above it.
 */
import { html, nothing } from 'lit-html';
import { live } from 'lit-html/directives/live.js';
import { action, draw, verdict } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import { analyse } from './analyse.ts';
import type { TextAnalyser } from './record.ts';

wake<TextAnalyser>('text-analyser', (card, { samples = [] }, host) => {
  let text = '';
  // Undefined before a run or after an edit, empty after a run on a blank text, filled after a
  // real one. The page tells the three apart.
  let found: string[] | undefined;

  function write(value: string) {
    text = value;
    found = undefined;
    show();
  }

  function run() {
    // Outer spaces are trimmed so that they do not add to the length, which decides the medium.
    found = text.trim() ? analyse(text.trim()) : [];
    // A blank run does not finish the activity, and a later edit does not take the finish back.
    if (found.length > 0) host.progress({ done: true, score: 0, total: 0 });
    show();
  }

  const result = () =>
    found?.length
      ? html`<div class="analysis">
          <b>🔍 Análise das Condições de Produção:</b>
          <ul>
            ${found.map((chip) => html`<li>${chip}</li>`)}
          </ul>
          <p class="act-note">
            <i
              >⚠️ Esta análise é automática e indicativa. A interpretação completa exige leitura
              atenta do contexto.</i
            >
          </p>
        </div>`
      : nothing;

  // The field is compared with its live value in the page, so drawing during typing does not write
  // the same text over it.
  const show = () =>
    draw(
      card,
      html`${
          samples.length > 0
            ? html`<div class="act-row">
                ${samples.map((sample) => action(sample.title, () => write(sample.text)))}
              </div>`
            : nothing
        }
        <textarea
          class="act-field"
          rows="5"
          aria-label="Texto para analisar"
          placeholder="Escreva ou cole um texto aqui"
          .value=${live(text)}
          @input=${({ target }: Event) => write((target as HTMLTextAreaElement).value)}
        ></textarea>
        <div class="act-row">${action('Analisar', run, true)}</div>
        ${verdict(
          found?.length === 0 && {
            tone: 'warning',
            text: '⚠️ Cole um texto antes de analisar!',
          },
        )}
        <div role="status">${result()}</div>`,
    );

  host.progress({ done: false, score: 0, total: 0 });
  show();
});
