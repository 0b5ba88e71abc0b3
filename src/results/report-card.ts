// The schools' report card. The server gives a student her own rows and the teacher all.
import { readAllRows } from '../platform/all-rows.ts';
import { getBackend } from '../platform/backend.ts';
import { firstText } from '../platform/unchecked.ts';
import { distinctSorted, foldName } from '../school/wording.ts';

/**
 * One line of the report card as `fetchRows` selects it, with the column names of the table. A
 * grade is null where there is none, which differs from a grade of 0, and `bimestre` may be a
 * number or a text, so code that computes with it converts it first.
 */
export interface ReportCardRow {
  escola: string;
  turma: string;
  aluno_nome: string;
  disciplina: string;
  bimestre: number | string;
  nota_trabalhos: number | null;
  nota_prova: number | null;
  nota_total: number | null;
  atualizado_em: string | null;
}

export interface ReportCardCatalog {
  escolas: string[];
  turmas: string[];
  disciplinas: string[];
  bimestres: number[];
}

export interface StudentReportContext {
  escola: string;
  turma: string;
  alunoNome: string;
}

/**
 * Each field that is set narrows the read. An empty text or a 0 counts the same as a field left
 * out.
 */
export interface ReportCardFilter extends Partial<StudentReportContext> {
  /** Without one, every row is read. */
  limit?: number;
  disciplina?: string;
  bimestre?: number | string;
}

export interface StudentGradesAnswer {
  items: ReportCardRow[];
  context: StudentReportContext;
  error?: string;
}

type Place = 'escola_nome' | 'escola' | 'serie' | 'turma' | 'grupo_turma_nome';
export type ReportedStudent = Partial<
  Record<Place | 'nome_completo' | 'aluno_nome', string | null>
>;

const order = ['escola', 'turma', 'aluno_nome', 'disciplina', 'bimestre'];
const columns =
  'escola,turma,aluno_nome,disciplina,bimestre,nota_trabalhos,nota_prova,nota_total,atualizado_em';
const failure = 'Falha ao consultar o boletim.';

/** Rejects with an error whose message may be shown. */
export async function fetchRows(filter: ReportCardFilter = {}): Promise<ReportCardRow[]> {
  const client = await getBackend();
  if (!client) throw new Error(failure);
  const { escola, turma, alunoNome: aluno_nome, disciplina, limit } = filter;
  // Without a bimester this is `Number(undefined)`, so NaN. NaN is falsy and drops out below with
  // the other empty fields, while "2" and 2 both ask for 2.
  const wanted = { escola, turma, aluno_nome, disciplina, bimestre: Number(filter.bimestre) };
  const query = () => {
    const rows = client.from('boletim_normalizado').select(columns);
    // The return value of `order` is ignored, so this relies on the builder being changed in
    // place. The first column weighs most: school, then class, student, discipline and bimester.
    for (const column of order) rows.order(column);
    // Only the truthy fields go into the match, since an empty text would otherwise ask for rows
    // with an empty column.
    return rows.match(Object.fromEntries(Object.entries(wanted).filter(([, value]) => value)));
  };
  // A limit of 0 turns into undefined and reads every row.
  const rows = await readAllRows(query, limit || undefined).catch((error: Error) => {
    throw new Error(error.message || failure);
  });
  // As in `boletim`; of a view the types don't know which columns are always filled.
  return rows as ReportCardRow[];
}

/**
 * `distinctSorted` gives texts, so the bimesters are turned back into numbers afterwards: 2, "2"
 * and "x" become [2], because NaN, zero and negatives are dropped.
 */
export const catalogOf = (rows: ReportCardRow[]): ReportCardCatalog => ({
  escolas: distinctSorted(rows.map((row) => row.escola)),
  turmas: distinctSorted(rows.map((row) => row.turma)),
  disciplinas: distinctSorted(rows.map((row) => row.disciplina)),
  bimestres: distinctSorted(rows.map((row) => row.bimestre))
    .map(Number)
    .filter((bimester) => Number.isFinite(bimester) && bimester > 0),
});

/**
 * One unfiltered read serves both parts, so the choices match the rows they come with.
 */
export async function fetchCatalog() {
  const rows = await fetchRows();
  return { rows, catalog: catalogOf(rows) };
}

const resolveStudentContext = (student: ReportedStudent): StudentReportContext => ({
  escola: firstText(student.escola_nome, student.escola).trim(),
  turma: firstText(student.serie, student.turma, student.grupo_turma_nome).trim(),
  alunoNome: firstText(student.nome_completo, student.aluno_nome).trim(),
});

/**
 * Missing data about the student comes back as `error` in the answer, but a failed read rejects; a
 * caller has to handle both.
 */
export async function fetchStudentGrades(student: ReportedStudent): Promise<StudentGradesAnswer> {
  const context = resolveStudentContext(student);
  const { escola, turma, alunoNome } = context;
  // This check must come before the reads: `fetchRows` drops empty fields, so a missing name would
  // fetch the rows of the whole class.
  if (!escola || !turma || !alunoNome) {
    return { items: [], context, error: 'Dados insuficientes para localizar o boletim do aluno.' };
  }
  const exact = await fetchRows({ ...context, limit: 300 });
  if (exact.length > 0) return { items: exact, context };
  // The school's lists often spell a name in capitals or without its accents.
  const ofClass = await fetchRows({ escola, turma, limit: 2000 });
  const name = foldName(alunoNome);
  // With no match the list is empty and no error is set.
  return { items: ofClass.filter((row) => foldName(row.aluno_nome) === name), context };
}

Object.assign(globalThis, {
  KLVReportBoletimApi: {
    fetchRows,
    fetchCatalog,
    fetchStudentGrades,
    resolveStudentContext,
    normalizeText: foldName,
  },
});
