// A student's report card, one discipline and one bimester at a time. It stays folded, and unread,
// until she opens it: somebody may be looking over her shoulder.
import { html, render } from 'lit-html';
import { reasonOf } from '../../platform/unreached.ts';
import {
  catalogOf,
  fetchStudentGrades,
  type ReportCardRow,
  type ReportedStudent,
} from '../../results/report-card.ts';
import { formatDateTime, formatGrade } from '../../school/wording.ts';
import './grades.css';

const invitation = 'Escolha a disciplina e o bimestre para ver sua nota.';

/**
 * The state lives in this closure, and draw() rebuilds the view from it, so whatever changes the
 * state must be followed by draw(). The caller gets one element and can put it back on a redraw
 * without losing the choices.
 */
export function reportPanel(id: string, student: ReportedStudent): HTMLElement {
  const panel = Object.assign(document.createElement('section'), { id });
  panel.className = 'klv-notes-shell';
  const chosen = { disciplina: '', bimestre: '' };
  let rows: ReportCardRow[] = [];
  // Set to true before the request goes out, so folding and opening again while it runs doesn't
  // send a second.
  let asked = false;
  let status = invitation;

  async function load(): Promise<void> {
    asked = true;
    status = 'Carregando notas...';
    try {
      const { items, error } = await fetchStudentGrades(student);
      rows = items;
      // With rows the invitation comes back; without them the reason shows, or a dash when none
      // was given.
      status = rows.length > 0 ? invitation : (error ?? '-');
    } catch (error) {
      status = reasonOf(error as Error) || '-';
    }
    draw();
  }

  function toggle(): void {
    // classList.toggle answers whether the panel is now open, so folding doesn't load. load() runs
    // up to its first await before draw(), which therefore already shows "Carregando notas...".
    if (panel.classList.toggle('open') && !asked) void load();
    draw();
  }

  // A choice is kept as the select's text, and "" means none yet. Both lists stay disabled while
  // there are no rows to choose from.
  const choice = (name: keyof typeof chosen, options: [value: unknown, label: string][]) =>
    html`<label>
      ${name.toUpperCase()}
      <select
        name=${name}
        ?disabled=${rows.length === 0}
        @change=${({ target }: Event) => {
          chosen[name] = (target as HTMLSelectElement).value;
          draw();
        }}
      >
        <option value="">Selecione</option>
        ${options.map(([value, label]) => html`<option value=${value}>${label}</option>`)}
      </select>
    </label>`;

  const value = (label: string, field: keyof ReportCardRow, text: string) =>
    html`<div class="info-box" data-field=${field}>
      <dt>${label}</dt>
      <dd>${text}</dd>
    </div>`;

  function draw(): void {
    const { disciplinas, bimestres } = catalogOf(rows);
    const { disciplina, bimestre } = chosen;
    // The chosen bimester is text, so both sides are made numbers: "2" finds the row of bimester
    // 2. Without a row the formatters below get undefined and '-' to fall back on. `outcome` shows
    // once both choices are made, and `status` until then.
    const row = rows.find((row) => row.disciplina === disciplina && +row.bimestre === +bimestre);
    const outcome = row
      ? `${disciplina} - ${bimestre}o bimestre`
      : 'Ainda nao ha nota disponivel para esse filtro.';
    render(
      html`<button
          type="button"
          class="quiz-title"
          aria-expanded=${panel.classList.contains('open')}
          @click=${toggle}
        >
          NOTAS <span class="chevron" aria-hidden="true">▼</span>
        </button>
        <div class="klv-notes-body">
          <p>Consulte sua nota individual por disciplina e bimestre.</p>
          <div class="klv-notes-pair">
            ${choice(
              'disciplina',
              disciplinas.map((name) => [name, name]),
            )}
            ${choice(
              'bimestre',
              bimestres.map((number) => [number, `${number}o bimestre`]),
            )}
          </div>
          <p role="status">${disciplina && bimestre ? outcome : status}</p>
          <dl class="klv-notes-pair">
            ${value('PROVA', 'nota_prova', formatGrade(row?.nota_prova, '-'))}
            ${value('TRABALHOS', 'nota_trabalhos', formatGrade(row?.nota_trabalhos, '-'))}
            ${value('NOTA FINAL', 'nota_total', formatGrade(row?.nota_total, '-'))}
            ${value('ATUALIZADO EM', 'atualizado_em', formatDateTime(row?.atualizado_em, '-'))}
          </dl>
        </div>`,
      panel,
    );
  }

  // Draws the folded panel; no grades are requested yet.
  draw();
  return panel;
}
