/*
 * Lets the reader pick one option per column and shows what they make together. `pick` stores a
 * choice and clears the last result; `create` either warns that a column is still empty or has
 * `combine` build the result and reports the activity done. Both end up in `show`, which draws
 * everything from `picked` and `work`.
 */
import { html, nothing } from 'lit-html';
import { action, draw, rich } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import type { Mashup, MashupOption } from './record.ts';

/**
 * What stands below the button: a warning with only a title, or a finished mashup. `leave` here
 * only says whether the reminder is due; its words come from the record.
 */
interface Work {
  tone: 'right' | 'warning';
  title: string;
  desc?: string;
  leave?: boolean;
}

wake<Mashup>('mashup', (card, { columns, presets, leave }, host) => {
  // One place per column, undefined until something is picked there. A second pick in the same
  // column replaces the first.
  const picked: (MashupOption | undefined)[] = columns.map(() => undefined);
  let work: Work | undefined;

  function pick(column: number, option: MashupOption) {
    picked[column] = option;
    // What she reads must be what she has picked.
    work = undefined;
    show();
  }

  function combine(picks: readonly MashupOption[]): Work {
    const names = picks.map(({ text }) => text);
    const [one, two, three] = names;
    // A preset fits only when every pick matches the name at the same place, so its picks must
    // follow the order of the columns.
    const preset = presets.find(({ picks }) => picks.every((text, at) => text === names[at]));
    return {
      tone: 'right',
      title: preset?.title ?? `🎨 ${one} + ${two} em ${three}`,
      desc:
        preset?.desc ??
        `Uma obra que combina a riqueza de "${one}" com a energia de "${two}", publicada como "${three}". Esse mashup cria diálogo entre tradição e contemporaneidade — cada elemento traz seu contexto e juntos criam algo que não existia antes.`,
      leave: picks.some((option) => option.leave),
    };
  }

  function create() {
    // Leaving out the gaps would shift later picks into the wrong column, so the result is
    // combined only when the count shows that no column is empty.
    const picks = picked.filter((option) => option !== undefined);
    if (picks.length < columns.length) {
      work = { tone: 'warning', title: '⚠️ Selecione um elemento de cada coluna primeiro!' };
      return show();
    }
    work = combine(picks);
    show();
    // Done is reported only for a full combination, never for the warning, and a later `pick`
    // doesn't take it back.
    host.progress({ done: true, score: 0, total: 0 });
    host.step(true);
  }

  const show = () =>
    draw(
      card,
      html`<div class="mashup-columns">
          ${columns.map(
            ({ title, options }, column) =>
              html`<div role="group" aria-label=${title}>
                <b aria-hidden="true">${title}</b>
                ${options.map(
                  (option) =>
                    html`<button
                      type="button"
                      class="act-option"
                      aria-pressed=${option === picked[column]}
                      @click=${() => pick(column, option)}
                    >
                      ${rich(option.text)}
                    </button>`,
                )}
              </div>`,
          )}
        </div>
        <div class="act-row">${action('🎛️ Criar mashup', create, true)}</div>
        <div class="act-verdict ${work?.tone ?? ''}" role="status">
          ${work ? html`<p><b>${rich(work.title)}</b></p>` : nothing}
          ${work?.desc ? html`<p>${rich(work.desc)}</p>` : nothing}
          ${work?.leave ? html`<p>🤝 ${rich(leave)}</p>` : nothing}
        </div>`,
    );

  show();
});
