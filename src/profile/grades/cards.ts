// A student's bimester grades and her latest notifications, as cards of her profile.
import { html, nothing, render } from 'lit-html';
import { groupBy } from '../../platform/lists.ts';
import type { SupabaseClient } from '../../platform/supabase.ts';
import { formatGrade } from '../../school/wording.ts';
import { section } from '../card.ts';
import './grades.css';

/**
 * A grade may be missing or null; both go to formatGrade as they are.
 */
type Grades = Partial<Record<'nota_prova' | 'nota_trabalhos' | 'nota_final', number | null>>;

export interface BimesterGradeRow extends Grades {
  bimestre: number;
  disciplina_nome: string | null;
  disciplina_slug: string;
}

export interface StudentNotificationRow {
  tipo: string;
  titulo: string | null;
  mensagem: string | null;
  payload: Grades | null;
}

export interface StudentCardData {
  grades: BimesterGradeRow[];
  notifications: StudentNotificationRow[];
}

export async function loadForCustomAluno(db: SupabaseClient, id: string): Promise<StudentCardData> {
  const [grades, notifications] = await Promise.all([
    db.rpc('get_student_bimester_grades', { p_aluno_id: id }),
    db.rpc('get_student_notifications', { p_aluno_id: id }),
  ]);
  // The rows lie in `items`. Null data, or an object without items, becomes an empty list, whose
  // card gradeCards leaves out.
  const itemsOf = <Item>(data: unknown) => (data as { items?: Item[] } | null)?.items ?? [];
  return { grades: itemsOf(grades.data), notifications: itemsOf(notifications.data) };
}

/**
 * Reads the tables themselves, so the order is set here: bimester and then discipline for
 * gradeTables, newest first for the notifications, of which gradeCards keeps the first four.
 */
export async function loadForAuthAluno(db: SupabaseClient, id: string): Promise<StudentCardData> {
  const [grades, notifications] = await Promise.all([
    db
      .from('bimester_grades')
      .select()
      .eq('aluno_id', id)
      .order('bimestre')
      .order('disciplina_nome'),
    db
      .from('student_notifications')
      .select()
      .eq('aluno_id', id)
      .order('created_at', { ascending: false }),
  ]);
  // Null data becomes an empty list, so callers can use length and slice unchecked.
  return {
    grades: grades.data ?? [],
    notifications: (notifications.data ?? []) as StudentNotificationRow[],
  };
}

const gradeLine = (row: BimesterGradeRow) =>
  html`<tr>
    <th scope="row">${row.disciplina_nome || row.disciplina_slug}</th>
    <td>${formatGrade(row.nota_prova)}</td>
    <td>${formatGrade(row.nota_trabalhos)}</td>
    <td>${formatGrade(row.nota_final)}</td>
  </tr>`;

/**
 * One template serves every table: lit-html makes new elements from it wherever it is used, so
 * sharing it moves nothing.
 */
const columnHeads = html`<tr class="column-heads">
  ${['Disciplina', 'Prova', 'Trab.', 'Final'].map((head) => html`<th scope="col">${head}</th>`)}
</tr>`;

/**
 * One table for each bimester, under a heading with its number. gradesSection passes a sign to go
 * before that number; gradeCards leaves it empty.
 */
const gradeTables = (grades: BimesterGradeRow[], sign = '') =>
  groupBy(grades, (row) => row.bimestre).map(
    ([bimester, rows]) =>
      html`<h4>${sign}${bimester}º Bimestre</h4>
        <table class="grade-table">
          ${columnHeads} ${rows.map(gradeLine)}
        </table>`,
  );

/** For the teacher who looks at a student. */
export const gradesSection = (grades: BimesterGradeRow[]) =>
  section(
    '✍ NOTAS BIMESTRAIS',
    html`<div id="bimester-grades-body">
      ${
        grades.length > 0
          ? gradeTables(grades, '🧾 ')
          : html`<p class="empty">Nenhuma nota bimestral registrada ainda.</p>`
      }
    </div>`,
    'bimester-grades-section',
  );

/**
 * Grades are printed for the type 'nota_bimestral' alone. Its payload may still be null, hence the
 * ?. before each grade.
 */
const notification = ({ tipo, titulo, mensagem, payload }: StudentNotificationRow) =>
  html`<div class="notification">
    <h4>${titulo}</h4>
    <p>${mensagem}</p>
    ${
      tipo === 'nota_bimestral'
        ? html`<p>
            Prova: <b>${formatGrade(payload?.nota_prova)}</b> · Trabalhos:
            <b>${formatGrade(payload?.nota_trabalhos)}</b> · Final:
            <b>${formatGrade(payload?.nota_final)}</b>
          </p>`
        : nothing
    }
  </div>`;

/** A card that would be empty is left out. */
export const gradeCards = ({ grades = [], notifications = [] }: Partial<StudentCardData> = {}) => [
  grades.length > 0 ? section('NOTAS BIMESTRAIS', gradeTables(grades)) : nothing,
  notifications.length > 0
    ? section('NOTIFICAÇÕES E NOTAS', notifications.slice(0, 4).map(notification))
    : nothing,
];

/**
 * Without a container nothing happens. A second call with the same container updates the cards
 * there instead of adding more.
 */
function appendCards(container: HTMLElement | null | undefined, data: StudentCardData): void {
  if (container) render(gradeCards(data), container);
}

// Puts the loaders and appendCards within reach of scripts that don't import this module; renaming
// a key breaks whoever looks it up by name.
Object.assign(globalThis, {
  KLVStudentNotifications: { loadForCustomAluno, loadForAuthAluno, appendCards },
});
