// One of the feed's three views: its filters, its list, and the notes being typed in it.
import { html, nothing, render } from 'lit-html';
import { repeat } from 'lit-html/directives/repeat.js';
import { part } from '../../frame/parts.ts';
import { bucketCards, type Hands } from './cards.ts';
import { decide, decideAll, type BulkAction, type Desk } from './decisions.ts';
import {
  bucketsOf,
  choicesOf,
  filterEvents,
  placeOf,
  type Choice,
  type Filters,
} from './grouping.ts';
import { typeLabels } from './rows.ts';

/**
 * The ids named here are used by the page around the view, so two layouts must not share one.
 */
export interface Layout {
  host: string;
  title: string;
  /** What the ids of its lists begin with. */
  filters: string;
  list: string;
  count: string;
  empty: string;
  loading: { text: string; id?: string };
  /** The empty choice of its status list; a view without one shows the saved rows. */
  anyStatus?: string;
  bulk: Partial<Record<BulkAction, string>>;
}

/** How many more events are drawn each time she nears the end of the list. */
const step = 40;

const types = [...typeLabels].map(([value, label]) => ({
  value,
  label: value === 'saida_pagina' ? 'Saida da Pagina' : label,
}));

const statuses = [
  { value: 'pendente', label: '⏳ Pendentes' },
  { value: 'descartado', label: '✅ Descartadas' },
  { value: 'registrado', label: '🗂 Registradas' },
];

export interface Reading {
  busy: boolean;
  error: string;
}

/**
 * Filters, limit and typed notes belong to this one view and last as long as the page. The log and
 * the reading state are shared with the other views.
 */
export function openView(layout: Layout, desk: Desk, reading: Reading) {
  const host = part(layout.host);
  const inWindow = layout.host === 'gm-feed';
  // Without a status list nothing resets this value, so such a view keeps to the saved rows.
  const status = layout.anyStatus ? '' : 'registrado';
  const filters: Filters = { day: '', school: '', group: '', tipo: '', status };
  let most = step;

  const hands: Hands = {
    notes: new Map(),
    async decideOne(decision, id) {
      // The note is dropped once it is written; after a failure it stays in the field for another
      // try. An empty note is passed as '' and not left out, which marks this as a decision about
      // one row.
      if (await decide(desk, decision, [id], hands.notes.get(id) ?? '')) hands.notes.delete(id);
      // The draw that the log asked for may have run before the note was dropped; this one empties
      // the field.
      draw();
    },
    decideBlock: (decision, ids) => void decide(desk, decision, ids),
  };

  function showMore(): void {
    // With 95 events the limit goes from 40 to 80 to 120, and at 120 the button is hidden.
    most += step;
    draw();
  }
  const nearEnd = new IntersectionObserver((seen) => {
    if (seen.some(({ isIntersecting }) => isIntersecting)) showMore();
  });

  function list(name: keyof Filters, all: string, choices: Choice[]) {
    // A chosen day, school or group can vanish with its last row. The filter then falls back to
    // the empty choice, or the list would stay empty under a choice that can no longer be seen.
    if (!choices.some(({ value }) => value === filters[name])) filters[name] = '';
    const choose = ({ target }: Event) => {
      filters[name] = (target as HTMLSelectElement).value;
      // A new choice makes a new list, which starts again at 40.
      most = step;
      draw();
    };
    const option = ({ value, label }: Choice) =>
      html`<option value=${value} .selected=${value === filters[name]}>${label}</option>`;
    return html`<select id="${layout.filters}-${name}" aria-label=${all} @change=${choose}>
      ${repeat([{ value: '', label: all }, ...choices], ({ value }) => value, option)}
    </select>`;
  }

  // Plain markup, not a template's text: a running action writes its own label there.
  const bulkButtons = Object.entries(layout.bulk).map(([action, label]) => {
    // Made once for the view; each draw puts the same elements back, so a disabled state and a
    // busy label survive it.
    const button = Object.assign(document.createElement('button'), {
      type: 'button',
      className: `button-plain ${action === 'delete' ? 'danger' : ''}`,
      textContent: label,
      onclick: () => decideAll(desk, action as BulkAction),
    });
    // setBusy finds the buttons by this attribute, in whichever view they stand.
    button.dataset.bulk = action;
    return button;
  });

  function draw(): void {
    // A closed window or a hidden tab costs no drawing. It misses nothing, because opening it
    // draws it afresh.
    if (!host.closest('dialog')?.open || host.hidden) return;
    const { events } = desk.log;
    const { day, school, group } = choicesOf(events);
    // Built before the filtering below, since list may reset a filter whose choice is gone. The
    // choices come from the whole log, so one filter does not shorten the list of another.
    const lists = [
      list('day', 'Todos os dias', day),
      list('school', 'Todas as escolas', school),
      list('group', 'Todas as turmas', group),
      list('tipo', 'Todos os tipos', types),
      layout.anyStatus ? list('status', layout.anyStatus, statuses) : nothing,
    ];
    const kept = filterEvents(events, filters);
    const buckets = bucketsOf(kept);
    const count = `${kept.length} evento(s) · ${buckets.length} grupo(s)`;
    // While a reading runs or has failed, an empty list does not prove that there are no rows, so
    // the text saying so is held back.
    const state =
      reading.busy || reading.error ? nothing : html`<p class="state">${layout.empty}</p>`;

    // Rows that arrive neither push the one that she works on off the list nor take her cursor.
    const focused = host.querySelector<HTMLElement>('.guard-event :focus');
    const focusedId = focused?.closest<HTMLElement>('.guard-event')?.dataset.id;
    // If 30 events stand in the buckets before hers and her student has 20, the limit rises from
    // 40 to 50. For a row that the filters have dropped placeOf gives 0, and the limit stays.
    if (focusedId) most = Math.max(most, placeOf(focusedId, buckets));

    render(
      html`<header class="row apart">
          <h2 id="${layout.host}-title">${layout.title}</h2>
          ${
            inWindow
              ? html`<button type="button" class="button-plain" aria-label="Fechar" data-close>
                  ✕
                </button>`
              : nothing
          }
        </header>
        ${inWindow ? nothing : html`<p class="soft">De todos os alunos, não só deste.</p>`}
        <div class="guard-filters">${lists}</div>
        <div class="row guard-actions">
          <button type="button" class="button-plain" @click=${desk.reload}>🔄 Atualizar</button>
          ${bulkButtons}
        </div>
        <p class="row apart soft">
          <span id=${layout.count}>${inWindow ? count : `(${count})`}</span>
          <span id=${layout.loading.id ?? nothing} ?hidden=${!reading.busy}
            >${layout.loading.text}</span
          >
        </p>
        <div id=${layout.list} class="stack">
          ${reading.error ? html`<p class="message" role="alert">Erro: ${reading.error}</p>` : nothing}
          ${kept.length ? bucketCards(buckets, most, hands) : state}
        </div>
        <button
          type="button"
          class="button-plain guard-more"
          ?hidden=${kept.length <= most}
          @click=${showMore}
        >
          Mostrar mais
        </button>`,
      host,
    );
    // The button exists only after the first render. Observing the same element again on later
    // draws has no effect.
    nearEnd.observe(host.querySelector('.guard-more')!);
    // Moving an element within the page can take its focus away; this gives it back to the field
    // or button she was on.
    if (focused && focused !== document.activeElement) focused.focus();
  }

  // rewind does not draw, so the caller must do so afterwards. The filters and the typed notes are
  // kept.
  return {
    draw,
    /** From the top, when it is opened again. */
    rewind: () => void (most = step),
  };
}
