// A student's place in the school while she signs in, and the record that her sign-in leaves.
import { normalizeAlunoSessionScope, type AlunoSession } from '../people/student.ts';

/** Where a line of the class list places a student. */
export type Identity = Omit<
  AlunoSession,
  'id' | 'nome_completo' | 'role' | 'school_switch_enabled' | 'multi_school'
>;

type Nullable<T> = { [Field in keyof T]?: T[Field] | null };

/** A line of the class list, as the backend answers it. Every field may be missing. */
export type RosterLine = Nullable<Identity> & {
  nome_completo?: string | null;
  turma_original?: string | null;
  escola_id?: string | null;
  grupo_turma_id?: string | null;
};

/** The student's record that a successful sign-in answers, with the token that speaks for her. */
export type SignInAnswer = RosterLine & {
  id: string;
  role?: string | null;
  access_token: string;
};

export function toIdentity(line: RosterLine): Identity {
  const place = normalizeAlunoSessionScope(line as Partial<AlunoSession>);
  return {
    student_code: place.student_code || '',
    escola_slug: place.escola_slug || null,
    escola_nome: place.escola_nome || '',
    grupo_turma_slug: place.grupo_turma_slug || null,
    grupo_turma_nome: place.grupo_turma_nome || '',
    serie: place.serie || '',
    turma: place.turma || line.turma_original || '',
    segmento: place.segmento || '',
    numero_chamada: place.numero_chamada || null,
  };
}

/** What the answer says counts more than the class list, also where it says nothing. */
export const toAlunoSession = (identity: Identity, answer: SignInAnswer): AlunoSession => ({
  id: answer.id,
  nome_completo: answer.nome_completo || '',
  role: answer.role || 'aluno',
  ...toIdentity({ ...identity, ...answer }),
});

/** A class group is often called like its grade; then the name stands there once. No line begins with a dot. */
const joined = (...parts: (string | null | undefined | false)[]) =>
  [...new Set(parts.filter(Boolean))].join('\u00a0· ');

export const formatAlunoMeta = (student: AlunoSession): string =>
  joined(
    student.escola_nome,
    student.grupo_turma_nome || student.serie,
    student.turma,
    student.student_code,
  );

/** The lines by which a student recognises herself among others of her name. */
export const describeMatch = (line: RosterLine): string[] =>
  [
    joined(
      line.escola_nome,
      line.grupo_turma_nome,
      line.serie,
      line.turma_original && `Turma ${line.turma_original}`,
    ),
    `Nº ${line.numero_chamada || '—'}`,
    line.student_code || '',
  ].filter(Boolean);

/** The line that confirms to a student which entry of the class list is hers. */
export const describeRosterLine = (line: RosterLine): string =>
  joined(
    line.escola_nome,
    line.grupo_turma_nome,
    line.serie,
    line.numero_chamada ? `Nº ${line.numero_chamada}` : null,
  );
