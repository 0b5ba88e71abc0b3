// A pupil's attempts at the bimester exams, above her quizzes.
import { html, nothing } from 'lit-html';
import type { Tables } from '../../platform/supabase.ts';
import { formatDateTime, formatGrade } from '../../school/wording.ts';
import { counted } from '../page.ts';
import { idsOf, type MergedStudent } from '../roster/merge.ts';

/**
 * One row as the select in `columns` returns it; `exam` and `incidents` are joined from other
 * tables under these names.
 */
interface Attempt {
  tentativa_numero: number;
  status: 'em_andamento' | 'finalizada' | 'abortada';
  acertos: number | null;
  questoes_total: number;
  nota: number | null;
  created_at: string;
  exam: { titulo: string; nota_maxima: number };
  incidents: { counts: boolean }[];
}

/**
 * The word before each colon is the alias that becomes the field's name in Attempt, and the two
 * must agree.
 */
const columns =
  '*, exam:bimester_exam_templates(titulo, nota_maxima), incidents:bimester_exam_incidents(counts)';

/**
 * An open attempt has no result yet, so its score and hits are replaced by a circle and a phrase.
 * Only incidents marked as counting enter the number.
 */
function line({ exam, status, incidents, ...attempt }: Attempt) {
  const open = status === 'em_andamento';
  const details = [
    `${attempt.tentativa_numero}ª tentativa`,
    formatDateTime(attempt.created_at),
    open ? 'em andamento' : `${status}, ${attempt.acertos} de ${attempt.questoes_total} certas`,
    counted(incidents.filter(({ counts }) => counts).length, 'incidente'),
  ];
  // Half of the highest grade passes: with a maximum of 10, a 5 gives 10 >= 10 and is good, a 4.9
  // gives 9.8 and is bad. A missing grade is taken as 0. An aborted attempt is bad whatever its
  // grade.
  const passed = status === 'finalizada' && Number(attempt.nota) * 2 >= exam.nota_maxima;
  const look = open ? 'pending' : passed ? 'good' : 'bad';
  return html`<p class="db-quiz ${look}">
    <span>${exam.titulo}</span>
    <b>${open ? '○' : `${formatGrade(attempt.nota)} de ${formatGrade(exam.nota_maxima)}`}</b>
    <small>${details.join(' · ')}</small>
  </p>`;
}

export async function loadDashboardExams(client: Tables, student: MergedStudent) {
  // Asks for all of her ids, oldest attempt first. An error is thrown on to the dashboard, which
  // shows it in the panel.
  const { data, error } = await client
    .from('bimester_exam_attempts')
    .select(columns)
    .in('aluno_id', idsOf(student))
    .order('created_at');
  if (error) throw error;
  // Renders as empty, so a pupil without attempts gets no bare heading.
  if (data.length === 0) return nothing;
  return html`<section id="db-exams">
    <h2>✍ Provas bimestrais</h2>
    ${data.map(line)}
  </section>`;
}
