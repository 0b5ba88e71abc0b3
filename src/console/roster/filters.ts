/*
 * Narrows the merged roster to the pupils that fit the chosen filters, and derives from the same
 * pupils the choices for select lists and the head counts. The functions keep no state and leave
 * the given array as it is. Choices pair a stored slug with a readable label and are sorted by
 * that label.
 */
import { compareTexts } from '../../school/wording.ts';
import type { MergedStudent } from './merge.ts';

export const grades = ['8º Ano', '9º Ano', '1ª Série', '2ª Série', '3ª Série'];

export interface Filters {
  search: string;
  school: string;
  group: string;
  grade: string;
}

export interface Choice {
  value: string;
  label: string;
}

export function filterStudents(students: MergedStudent[], filters: Filters): MergedStudent[] {
  const search = filters.search.toLowerCase();
  // An empty filter lets everybody through. The search ignores case but not accents: "lu" doesn't
  // find "Lúcia".
  const fits = (wanted: string, own: string) => !wanted || wanted === own;
  return students.filter(
    (student) =>
      fits(filters.grade, student.serie) &&
      fits(filters.school, student.escola_slug) &&
      fits(filters.group, student.grupo_turma_slug) &&
      (student.nome_completo.toLowerCase().includes(search) ||
        student.student_code.toLowerCase().includes(search)),
  );
}

export const byLabel = (one: Choice, other: Choice): number => compareTexts(one.label, other.label);

/** The schools or the class groups that these students belong to, each once. */
export function optionsOf(students: MergedStudent[], kind: 'escola' | 'grupo_turma'): Choice[] {
  const labels = new Map<string, string>();
  for (const student of students) {
    // Pupils without a slug offer no choice. The first pupil with a slug supplies its label, or
    // the slug itself when the name is empty.
    const value = student[`${kind}_slug`];
    if (value && !labels.has(value)) labels.set(value, student[`${kind}_nome`] || value);
  }
  return Array.from(labels, ([value, label]) => ({ value, label })).sort(byLabel);
}

export function countStudents(students: MergedStudent[]) {
  const inSchool = (slug: string) => students.filter((one) => one.escola_slug === slug).length;
  return {
    total: students.length,
    pdv: inSchool('padre-dornavel'),
    srd2: inSchool('sorandel-2'),
    grupos: optionsOf(students, 'grupo_turma').length,
    withoutPassword: students.filter((one) => !one.has_password).length,
  };
}
