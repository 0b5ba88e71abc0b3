// The dashboard's first tab.
import { html, nothing, type TemplateResult } from 'lit-html';
import { readAllRows } from '../../platform/all-rows.ts';
import type { Tables } from '../../platform/supabase.ts';
import { compareTexts } from '../../school/wording.ts';
import { counted } from '../page.ts';
import { idsOf, type MergedStudent } from '../roster/merge.ts';
import {
  buildQuizReport,
  shelfOf,
  type CatalogRow,
  type DisciplineReport,
  type ReportedQuiz,
  type ResultRow,
} from './quiz-report.ts';

/**
 * Shared by all three queries, because buildQuizReport matches results to the catalogue by the
 * path and id together.
 */
const quizColumns = 'book_path,quiz_id,quiz_label';

/**
 * Reads what she has done and what her books hold, then lets buildQuizReport match the two. If her
 * results can't be read the whole load fails; if the catalogue can't, the fallback below takes its
 * place.
 */
export async function loadDashboardQuizzes(
  client: Tables,
  student: MergedStudent,
): Promise<TemplateResult> {
  const shelf = shelfOf(student);
  // The percent signs let the folder stand anywhere in the path.
  const folder = `%${shelf.folder}%`;
  // The results are ordered by completion because the later of two results for one quiz counts in
  // the report. The id settles equal times, so rows keep one order from page to page. A failed
  // catalogue read becomes an empty list, which is treated like an empty catalogue.
  const [results, registered] = await Promise.all([
    readAllRows<ResultRow>(() =>
      client
        .from('quiz_results')
        .select(`${quizColumns},correct,total`)
        .in('user_id', idsOf(student))
        .order('completed_at')
        .order('id'),
    ),
    readAllRows<CatalogRow>(
      () =>
        client
          .from('quiz_catalog')
          .select(quizColumns)
          .ilike('book_path', folder)
          .eq('is_active', true)
          .order('book_path')
          .order('quiz_id'),
      4000,
    ).catch(() => []),
  ]);
  // Where no book has told its quizzes, what she and others have saved tells them.
  const catalog = registered.length
    ? registered
    : [
        ...results.filter(({ book_path }) => book_path.includes(shelf.folder)),
        ...(await readAllRows<CatalogRow>(
          () =>
            client.from('quiz_results').select(quizColumns).ilike('book_path', folder).order('id'),
          2000,
        )),
      ];
  // "quiz-2" before "quiz-10", as in the book.
  catalog.sort(
    (a, b) => compareTexts(a.book_path, b.book_path) || compareTexts(a.quiz_id, b.quiz_id),
  );
  // The report keeps the catalogue's order within a bimester, so the sort has to come first. It
  // also skips repeated quizzes, which the fallback list is full of when many pupils have done the
  // same one.
  return html`${buildQuizReport(shelf, catalog, results).map(discipline)}`;
}

/**
 * `place` is the index that map passes in; the first discipline starts unfolded.
 */
function discipline(report: DisciplineReport, place: number): TemplateResult {
  const { name, icon, columns, quizzes, done, correct, total, accuracy } = report;
  const figure = (value: number | string, label: string) => html`<li><b>${value}</b> ${label}</li>`;
  // Null means that no question has been answered, and then the rate and the sums of hits and
  // errors are left out rather than shown as zero.
  const rate = accuracy === null ? '' : ` · ${accuracy}% acertos`;
  return html`<section class="db-disc">
    <details class="fold" ?open=${place === 0}>
      <summary>
        <span class="db-disc-icon" aria-hidden="true">${icon}</span>
        <span>
          <b>${name}</b>
          <small>${done}/${quizzes} quizzes realizados${rate}</small>
        </span>
      </summary>
      <div class="db-bimesters">
        ${columns.map(
          (column, at) =>
            html`<div>
              <h3>${at + 1}º BIMESTRE</h3>
              ${column.length ? column.map(quiz) : html`<p class="soft">—</p>`}
            </div>`,
        )}
      </div>
    </details>
    <ul class="db-sums">
      ${figure(done, 'realizados')} ${figure(quizzes - done, 'pendentes')}
      ${
        accuracy === null
          ? nothing
          : [
              figure(correct, 'acertos'),
              figure(total - correct, 'erros'),
              figure(`${accuracy}%`, 'taxa'),
            ]
      }
    </ul>
  </section>`;
}

function quiz({ label, result }: ReportedQuiz): TemplateResult {
  // Gives the style, the mark and the words together, so they can't disagree. With 3 of 4 right it
  // is good, "✓ 3/4", and the errors are 4 - 3 = 1.
  const [look, score, detail] = result
    ? [
        result.good ? 'good' : 'bad',
        `${result.good ? '✓' : '✗'} ${result.correct}/${result.total}`,
        `${counted(result.correct, 'acerto')} · ${counted(result.total - result.correct, 'erro')}`,
      ]
    : ['pending', '○', 'Não realizado'];
  return html`<p class="db-quiz ${look}">
    <span>${label}</span> <b>${score}</b> <small>${detail}</small>
  </p>`;
}
