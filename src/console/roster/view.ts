// The roster on the page: its figures, its filters, its cards.
import { html, nothing, render, type TemplateResult } from 'lit-html';
import { field, part } from '../../frame/parts.ts';
import { fillSelect } from '../page.ts';
import { countStudents, filterStudents, optionsOf } from './filters.ts';
import type { MergedStudent } from './merge.ts';
import { onPortraitChange, portrait } from './portrait.ts';
import { allStudents, onRosterLoad } from './students.ts';

/** A thousand cards would make every key wait: more are drawn as the end comes into view. */
const cardsAtOnce = 12;

let open: (id: string) => void;
/**
 * Undefined until a first successful load has been filtered, and the filters and redraws return
 * early until then. An empty array means something else: loaded, but nobody matches.
 */
let kept: MergedStudent[] | undefined;
let drawn = cardsAtOnce;

const end = new IntersectionObserver(
  (entries) => {
    // With 30 kept students drawn goes 12, 24, 36, and at 36 the second test ends the growth.
    // Overshooting does no harm, as slice stops at the end of the array.
    if (!entries.some((entry) => entry.isIntersecting) || drawn >= (kept?.length ?? 0)) return;
    drawn += cardsAtOnce;
    renderStudents();
  },
  { rootMargin: '400px' },
);

export function prepareRoster(openStudent: (id: string) => void): void {
  open = openStudent;
  part('roster-filters').addEventListener('input', ({ target }) => {
    if (!kept) return;
    // The groups on offer depend on the school, so they are refilled before applyFilters reads the
    // group field.
    if (target === part('roster-school')) hydrateGroupFilter();
    drawn = cardsAtOnce;
    applyFilters();
  });
  onPortraitChange(renderStudents);
  onRosterLoad((loaded) => {
    if (!loaded) return showRosterFailure();
    fillSelect('roster-school', 'Todas as escolas', optionsOf(allStudents, 'escola'));
    // Reads the school field, so it has to follow the filling of that select.
    hydrateGroupFilter();
    updateStats();
    applyFilters();
  });
}

function hydrateGroupFilter(): void {
  const school = field('roster-school').value;
  const ofSchool = allStudents.filter((one) => !school || one.escola_slug === school);
  fillSelect('roster-group', 'Todos os grupos', optionsOf(ofSchool, 'grupo_turma'));
}

function updateStats(): void {
  // Kept out of the loop because it has a sentence of its own. For the other counts the key names
  // the element, so a new count needs a matching stat- element on the page.
  const { withoutPassword, ...cards } = countStudents(allStudents);
  for (const [name, count] of Object.entries(cards)) part(`stat-${name}`).textContent = `${count}`;
  part('stat-warning').textContent = withoutPassword
    ? `⚠ ${withoutPassword} aluno(s) ainda sem senha definida`
    : '';
}

function applyFilters(): void {
  const value = (name: string) => field(`roster-${name}`).value;
  // Starts from the whole roster, not from the previous result, so a loosened filter brings
  // students back.
  kept = filterStudents(allStudents, {
    search: value('search'),
    school: value('school'),
    group: value('group'),
    grade: value('grade'),
  });
  showRosterState(kept.length ? '' : 'Nenhum aluno encontrado.');
  renderStudents();
}

/** A line in the place of the cards; an empty one gives the cards their place back. */
export function showRosterState(text: string): void {
  part('roster-state').textContent = text;
  part('roster-state').hidden = !text;
  part('roster-list').hidden = !!text;
  part('roster-retry').hidden = true;
}

export function showRosterFailure(): void {
  showRosterState('Erro ao carregar.');
  // Must come after showRosterState, which hides the retry button.
  part('roster-retry').hidden = false;
}

function renderStudents(): void {
  if (!kept) return;
  render(kept.slice(0, drawn).map(card), part('roster-list'));
  // Watching anew tells also of an end that never left the view.
  end.disconnect();
  // An observer reports once on a newly observed element, so a drawn batch is followed by a new
  // check. Batches keep coming until the end lies more than 400px below the view or drawn reaches
  // the kept count.
  end.observe(part('roster-end'));
}

function card(student: MergedStudent): TemplateResult {
  const name = student.nome_completo || '(sem nome)';
  // An empty string falls through like null here; the number in the card uses ?? instead, so a 0
  // would be shown.
  const group = student.grupo_turma_nome || student.serie || '—';
  return html`<li class="student-card panel">
    <button
      class="student-open"
      aria-label="Abrir painel de ${name}"
      @click=${() => open(student.id)}
    ></button>
    ${portrait(student)}
    <div class="student-facts">
      ${
        student.profile_id
          ? html`<a class="student-name" href="perfil-publico.html?id=${student.profile_id}"
              >${name}</a
            >`
          : html`<span class="student-name">${name}</span>`
      }
      <small>${student.escola_nome || '—'}</small>
      <small>${group}${student.turma && ` · Turma ${student.turma}`}</small>
      <small class="row">
        <span>Nº ${student.numero_chamada ?? '—'}</span> <span>${student.student_code}</span>
        ${badge(student)}
      </small>
    </div>
  </li>`;
}

function badge({ has_account, has_password }: MergedStudent) {
  // Tested first, so a student without an account gets this one chip whatever has_password says.
  if (!has_account) return html`<span class="chip listed-only">PRE-CADASTRADO</span>`;
  return has_password ? nothing : html`<span class="chip no-password">SEM SENHA</span>`;
}
