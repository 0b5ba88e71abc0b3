// A pupil's results against the quizzes that her books hold: by discipline, then by bimester.
import { bimesters, LIBRARY_CONFIG } from '../../school/catalogue.ts';
import type { MergedStudent } from '../roster/merge.ts';

export interface CatalogRow {
  book_path: string;
  quiz_id: string;
  quiz_label: string | null;
}

export interface ResultRow extends CatalogRow {
  correct: number;
  total: number;
}

export interface ReportedQuiz {
  label: string;
  /** Missing while she hasn't done it. */
  result?: { correct: number; total: number; good: boolean };
}

export interface DisciplineReport {
  name: string;
  icon: string;
  /** The quizzes of the four bimesters. */
  columns: ReportedQuiz[][];
  quizzes: number;
  done: number;
  correct: number;
  total: number;
  /** Percent; null while no question has been answered. */
  accuracy: number | null;
}

/** Which books are hers. */
export interface Shelf {
  /** What all their paths contain. */
  folder: string;
  /** Shown even without a quiz. */
  disciplines: string[];
}

const looks = new Map([
  ['lingua-portuguesa', { name: 'Língua Portuguesa', icon: '📖' }],
  ['trilhas-de-c-humanas', { name: 'Ciências Humanas', icon: '🌍' }],
  ['trilhas-de-linguagens', { name: 'Trilhas de Linguagens', icon: '✍️' }],
  ['artes', { name: 'Artes', icon: '🎨' }],
  ['ingles', { name: 'Inglês', icon: '🇬🇧' }],
  ['espanhol', { name: 'Espanhol', icon: '🇪🇸' }],
]);

/** The second school's books lie by class group, the first school's by grade. */
export function shelfOf(student: Pick<MergedStudent, 'serie' | 'grupo_turma_slug'>): Shelf {
  const paths = LIBRARY_CONFIG['sorandel-2']!.groups.find(
    ({ key }) => key === student.grupo_turma_slug,
  )?.disciplines.map(({ path }) => /^\.\/(.*\/)(.*)$/.exec(path)!);
  if (paths) return { folder: paths[0]![1]!, disciplines: paths.map((path) => path[2]!) };

  const grade = student.serie.replace(/\D/g, '');
  const usual = ['lingua-portuguesa', 'trilhas-de-c-humanas', 'trilhas-de-linguagens'];
  return { folder: `${grade}-serie/`, disciplines: grade === '1' ? usual : [...usual, 'artes'] };
}

const bookPath = /livros\/(?:\d+-serie|sorandel-2\/[^/]+)\/([^/]+)\/(\d+)-bimestre/;
const keyOf = (row: CatalogRow) => `${row.book_path}\n${row.quiz_id}`;

/** Of two results of one quiz the later in the list counts. */
export function buildQuizReport(
  shelf: Shelf,
  catalog: CatalogRow[],
  results: ResultRow[],
): DisciplineReport[] {
  const resultOf = new Map(results.map((row) => [keyOf(row), row]));
  const emptyColumns = () => bimesters.map((): ReportedQuiz[] => []);
  const disciplines = new Map(shelf.disciplines.map((slug) => [slug, emptyColumns()]));
  const seen = new Set<string>();

  for (const row of catalog) {
    const [, slug, bimester] = bookPath.exec(row.book_path) ?? [];
    if (!slug || seen.has(keyOf(row))) continue;
    seen.add(keyOf(row));
    if (!disciplines.has(slug)) disciplines.set(slug, emptyColumns());
    const saved = resultOf.get(keyOf(row));
    disciplines.get(slug)![Number(bimester) - 1]?.push({
      label: row.quiz_label || row.quiz_id,
      result: saved && {
        correct: saved.correct,
        total: saved.total,
        good: saved.total > 0 && saved.correct * 2 >= saved.total,
      },
    });
  }
  return Array.from(disciplines, ([slug, columns]) => sumUp(slug, columns));
}

function sumUp(slug: string, columns: ReportedQuiz[][]): DisciplineReport {
  const results = columns.flat().flatMap(({ result }) => result ?? []);
  const correct = results.reduce((sum, result) => sum + result.correct, 0);
  const total = results.reduce((sum, result) => sum + result.total, 0);
  return {
    ...(looks.get(slug) ?? { name: slug.replace(/-/g, ' '), icon: '📚' }),
    columns,
    quizzes: columns.flat().length,
    done: results.length,
    correct,
    total,
    accuracy: total > 0 ? Math.round((correct * 100) / total) : null,
  };
}
