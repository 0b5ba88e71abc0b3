// Whom a notice can be aimed at, and who that is on the roster.
import { byLabel, optionsOf, type Choice } from '../roster/filters.ts';
import type { MergedStudent } from '../roster/merge.ts';

export const defaultTitle = 'Mensagem do Mago Supremo';
export const everybody = '📢 Geral — todos os alunos';

const fields = { school: 'escola_slug', group: 'grupo_turma_slug', turma: 'turma' } as const;

/** Null for everybody. A text without a prefix is the older form of a class. */
function parseMagoTarget(stored: string | null) {
  const [, type = 'turma', value = ''] = /^(?:(school|group|turma):)?([^]*)$/.exec(
    stored?.trim() ?? '',
  )!;
  return stored?.trim() ? { type: type as keyof typeof fields, value } : null;
}

export function filterStudentsByMagoTarget(students: MergedStudent[], stored: string | null) {
  const target = parseMagoTarget(stored);
  return target ? students.filter((one) => one[fields[target.type]] === target.value) : students;
}

export function getMagoTargetLabel(students: MergedStudent[], stored: string | null): string {
  const target = parseMagoTarget(stored);
  if (!target) return '📢 Geral';
  const [first] = filterStudentsByMagoTarget(students, stored);
  if (target.type === 'school') return `🏫 ${first?.escola_nome || target.value}`;
  if (target.type === 'group') return `🧭 ${first?.grupo_turma_nome || target.value}`;
  return `🏰 Turma ${target.value}`;
}

/** A class is stored by its name alone, so its option says how far that name reaches. */
export function targetChoices(students: MergedStudent[]): Choice[] {
  const prefixed = (kind: 'escola' | 'grupo_turma', prefix: string, heading: string) =>
    optionsOf(students, kind).map(({ value, label }) => ({
      value: `${prefix}:${value}`,
      label: `${heading} — ${label}`,
    }));
  const classes = new Set(students.map(({ turma }) => turma.trim()).filter(Boolean));
  return [
    ...prefixed('escola', 'school', '🏫 Escola'),
    ...prefixed('grupo_turma', 'group', '🧭 Grupo'),
    ...Array.from(classes, (name) => ({
      value: `turma:${name}`,
      label: `🏰 Turma ${name} — todas as escolas e séries`,
    })),
  ].sort(byLabel);
}
