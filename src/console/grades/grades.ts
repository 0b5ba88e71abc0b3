/*
 * Lets an admitted teacher narrow the report card by school, class, bimester and discipline, and
 * shows the grades that match. At the start init reads a catalogue of rows once, and `offer` fills
 * the selects from it without asking the server again. Each choice limits the ones after it, so
 * they are refilled in that order. Submitting the form fetches the grades themselves, and an
 * answer overtaken by a newer request is dropped. One status line reports progress and failures
 * throughout.
 */
import { html, render } from 'lit-html';
import { field, part } from '../../frame/parts.ts';
import { getBackend } from '../../platform/backend.ts';
import { latestOnly } from '../../platform/latest.ts';
import { backendConfigured } from '../../platform/settings.ts';
import { reasonOf, unreachedText } from '../../platform/unreached.ts';
import { fetchCatalog, fetchRows, type ReportCardRow } from '../../results/report-card.ts';
import { distinctSorted, formatDateTime, formatGrade } from '../../school/wording.ts';
import { admitTeacher } from '../access.ts';
import { fillSelect, onClick, onSubmit } from '../page.ts';

/**
 * Filled once by init; until then the selects have nothing to offer.
 */
let catalog: ReportCardRow[] = [];
/**
 * Each call starts a request and returns a check that tells whether it is still the latest.
 */
const beginRequest = latestOnly();

const updateStatus = (text: string) => void (part('page-status').textContent = text);
/**
 * An empty string means that nothing is chosen.
 */
const chosen = (name: string) => field(`filter-${name}`).value;

/** Offers what the rows hold that agree with the choices made before this one. */
function offer(column: 'escola' | 'turma' | 'disciplina', ...before: (keyof ReportCardRow)[]) {
  // Narrows the catalogue one choice at a time, and an open choice doesn't narrow it. With a
  // school chosen but no class, the disciplines of all that school's classes remain.
  const rows = before.reduce((left, name) => {
    const wanted = chosen(name);
    // Compared as text, since a select's value is text even where the row holds a number.
    return wanted ? left.filter((row) => String(row[name]) === wanted) : left;
  }, catalog);
  const values = distinctSorted(rows.map((row) => row[column]));
  // The old choice may not exist among the new values, so it is cleared before they are filled in.
  field(`filter-${column}`).value = '';
  fillSelect(
    `filter-${column}`,
    `Selecione a ${column}`,
    values.map((value) => ({ value, label: value })),
  );
}

const populateDisciplineOptions = () => offer('disciplina', 'escola', 'turma', 'bimestre');

function onSchoolChange(): void {
  // The class comes first: this clears it, and the disciplines are then not narrowed by a class of
  // the former school.
  offer('turma', 'escola');
  populateDisciplineOptions();
}

async function init(): Promise<void> {
  // The listeners are set before anything is awaited, so the retry button works even if a later
  // step fails.
  part('filter-escola').addEventListener('change', onSchoolChange);
  part('filter-turma').addEventListener('change', populateDisciplineOptions);
  part('filter-bimestre').addEventListener('change', populateDisciplineOptions);
  onSubmit('grades-form', loadGrades);
  onClick('grades-retry', () => location.reload());

  updateStatus('Carregando autenticacao do professor...');
  if (!backendConfigured()) return updateStatus('Supabase nao configurado.');
  const client = await getBackend();
  if (!client) throw new Error(unreachedText);
  const teacher = await admitTeacher(client);
  // Nobody was admitted, so no filters are read.
  if (!teacher) return;
  part('prof-name').textContent = teacher.name || 'Professor';

  updateStatus('Carregando filtros do boletim externo...');
  catalog = (await fetchCatalog()).rows;
  // The schools depend on no other choice. onSchoolChange then fills classes and disciplines for
  // the state with no school chosen.
  offer('escola');
  onSchoolChange();
  updateStatus('Selecione escola, turma, bimestre e disciplina para abrir as notas do relatorio.');
}

async function loadGrades(): Promise<void> {
  const filter = Object.fromEntries(
    ['escola', 'turma', 'bimestre', 'disciplina'].map((name) => [name, chosen(name)]),
  );
  // All four are required; one empty value stops here and leaves the table as it is.
  if (Object.values(filter).includes('')) {
    return updateStatus('Preencha todos os filtros para abrir as notas.');
  }
  // Begun after the check, so submitting an incomplete form doesn't make a running request
  // outdated.
  const isLatest = beginRequest();
  updateStatus('Carregando notas do relatorio...');
  // Success and failure are brought to one shape, rows and a status, so both pass the same check
  // below. At most 1000 rows are asked for.
  const { rows, status } = await fetchRows({ ...filter, limit: 1000 }).then(
    (rows) => ({ rows, status: 'Notas carregadas diretamente do relatorio zadoval.' }),
    (error: Error) => ({ rows: [], status: reasonOf(error) || 'Falha ao carregar notas.' }),
  );
  // A slower, older answer would otherwise overwrite both the table and the status of the newer
  // one.
  if (!isLatest()) return;
  // After a failure the rows are empty, so the former grades don't stay under the new filter; the
  // status line gives the reason.
  renderTable(rows);
  updateStatus(status);
}

function renderTable(rows: ReportCardRow[]): void {
  const line = (row: ReportCardRow) =>
    html`<tr>
      <th scope="row">${row.aluno_nome} <small>${row.turma}</small></th>
      <td>${formatGrade(row.nota_prova)}</td>
      <td>${formatGrade(row.nota_trabalhos)}</td>
      <td><b>${formatGrade(row.nota_total)}</b></td>
      <td><small>${formatDateTime(row.atualizado_em, '--')}</small></td>
    </tr>`;
  const heads = ['Aluno', 'Prova', 'Trabalhos', 'Final', 'Atualizado'];
  const table = html`<table>
    <thead>
      <tr>
        ${heads.map((head) => html`<th scope="col">${head}</th>`)}
      </tr>
    </thead>
    <tbody>
      ${rows.map(line)}
    </tbody>
  </table>`;
  // Rendered into a new element that then replaces all of the wrap's content, so neither the
  // former table nor what the page held there at first remains.
  const area = document.createElement('div');
  render(
    rows.length ? table : html`<p class="state">Nenhuma nota encontrada para esse filtro.</p>`,
    area,
  );
  part('grades-table-wrap').replaceChildren(area);
}

init().catch((error: Error) => {
  updateStatus(reasonOf(error) || 'Falha ao carregar filtros do boletim.');
  // Offered only when the start has failed, and it reloads the page. A failed grade request can
  // simply be submitted again.
  part('grades-retry').hidden = false;
});
