// Which of the backend's exams belongs to this page.
import type { SupabaseClient } from '../platform/supabase.ts';

export interface ExamTemplate {
  id: string;
  grupo_turma_id: string | null;
  titulo: string;
  instrucoes: string | null;
  disciplina_nome: string;
  bimestre: number;
  questoes_por_prova: number | null;
  nota_maxima: number;
  max_tentativas: number | null;
  active_question_count: number;
}

export const questionsOf = (template: ExamTemplate): number => template.questoes_por_prova || 20;

/** Of attempts, and of incidents. */
export const limitOf = (template: ExamTemplate): number => template.max_tentativas || 3;

/** What one right answer is worth: "0,3". */
export const worthOf = (template: ExamTemplate): string =>
  String(Number((template.nota_maxima / questionsOf(template)).toFixed(3))).replace('.', ',');

/** The group's own before any other, then the fuller bank; else the order that they came in. */
export function bestTemplate(
  templates: ExamTemplate[],
  groupId?: string,
): ExamTemplate | undefined {
  const own = ({ grupo_turma_id }: ExamTemplate) => Number(grupo_turma_id === groupId);
  return [...templates].sort(
    (a, b) => own(b) - own(a) || b.active_question_count - a.active_question_count,
  )[0];
}

/** True when she has ended her last attempt; an answer that doesn't come leaves it to the start. */
export async function hasNoAttemptLeft(
  client: SupabaseClient,
  template: ExamTemplate,
  aluno_id: string,
): Promise<boolean> {
  const { count } = await client
    .from('bimester_exam_attempts')
    .select('id', { count: 'exact', head: true })
    .match({ template_id: template.id, aluno_id })
    .neq('status', 'em_andamento');
  return (count ?? 0) >= limitOf(template);
}

/** `page` is the body's data. Null when the templates could not be read. */
export async function findTemplate(client: SupabaseClient, page: DOMStringMap) {
  const { bookPath, disciplinaSlug, bimestre, grupoTurmaSlug } = page;
  const [group, { data: rows }] = await Promise.all([
    grupoTurmaSlug
      ? client.from('grupos_turma').select('id').eq('slug', grupoTurmaSlug).maybeSingle()
      : null,
    client
      .from('bimester_exam_templates')
      .select()
      .match({ livro_path: bookPath, disciplina_slug: disciplinaSlug, ativo: true })
      .eq('bimestre', Number(bimestre))
      .order('created_at', { ascending: false }),
  ]);
  if (!rows) return null;
  const counted = rows.map(async (row) => {
    const bank = client.from('bimester_question_bank').select('id', { count: 'exact', head: true });
    const { count } = await bank.match({ template_id: row.id, ativo: true });
    return { ...row, active_question_count: count ?? 0 };
  });
  return bestTemplate(await Promise.all(counted), group?.data?.id);
}
