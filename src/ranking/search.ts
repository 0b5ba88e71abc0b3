// Finds the ranking's students and the teacher by name.
import { html, nothing, render } from 'lit-html';
import { avatar } from '../frame/avatar.ts';
import { closeWindow, openWindow } from '../frame/overlay.ts';
import { part } from '../frame/parts.ts';
import { readerOfDevice } from '../people/reader.ts';
import { getBackend } from '../platform/backend.ts';
import { latestOnly } from '../platform/latest.ts';
import { personCard, status } from './cards.ts';
import { loadedRows } from './ranking.ts';
import { findStudents, type RankingRow } from './rules.ts';

/**
 * Looked up once as the module loads, so the search window's markup must be in the page by then.
 */
const field = part<HTMLInputElement>('search-input');
const results = part('search-results');

const beginSearch = latestOnly();

/**
 * Gives at most two teachers, and none when there is no backend or the answer holds no data. A
 * typed `_` is escaped so that it stands for itself: "a_b" is sent as `%a\_b%`.
 */
async function findTeachers(term: string): Promise<RankingRow[]> {
  const answer = await (
    await getBackend()
  )
    ?.from('profiles')
    .select('id,nome_completo,avatar_url,serie,role')
    .eq('role', 'admin')
    .ilike('nome_completo', `%${term.replace(/[\\%_*]/g, '\\$&')}%`)
    .limit(2);
  // Fills in what a ranking row has and a profile lacks. With `cadastrado` true and an `id_type`
  // other than "aluno", `profileAddress` links to the public profile page.
  return (answer?.data ?? []).map((teacher) => ({
    ...teacher,
    serie: teacher.serie || 'Professor',
    id_type: 'profile',
    cadastrado: true,
  }));
}

function resultCard(row: RankingRow) {
  // Blank parts are left out first, so a teacher without a code shows "Professor" and no stray
  // dot.
  const place = [row.serie, row.student_code].filter(Boolean).join(' · ');
  return personCard(
    row,
    'search-card',
    html`<span class="search-avatar">${avatar(row)}</span>
      <span class="rk-info">
        <span class="search-name">${row.nome_completo || '—'}</span>
        ${place ? html`<span class="rk-level">${place}</span>` : nothing}
      </span>`,
  );
}

/**
 * Draws twice: the students from the loaded rows at once, then the whole result when the teachers
 * have arrived.
 */
async function doSearch(): Promise<void> {
  // Comes before the early returns on purpose: clearing the field must also outdate a teacher
  // request that is still under way, or its answer would fill the emptied list.
  const isLatest = beginSearch();
  const term = field.value.trim();
  if (term.length < 2) return void render(nothing, results);
  if (!readerOfDevice()) return void render(status('Entre para buscar seus colegas.'), results);

  // The students are at hand; they don't wait for the network.
  const students = findStudents(loadedRows(), term);
  // With no students this leaves the list blank; the words for no result wait until the teachers
  // have answered too.
  render(students.map(resultCard), results);
  // Teachers stand before the students.
  const found = [...(await findTeachers(term)), ...students];
  if (!isLatest()) return;
  render(found.length > 0 ? found.map(resultCard) : status('Nenhum resultado encontrado'), results);
}

export function openSearch(): void {
  openWindow('search-modal');
  setTimeout(() => field.focus(), 100);
}

const closeSearch = (): void => closeWindow('search-modal');

field.addEventListener('input', doSearch);
// Fresh rows repeat the current search, so its cards don't keep older data. With an empty field
// this only clears the list.
document.addEventListener('klv-ranking-loaded', doSearch);
results.addEventListener('click', ({ target }) => {
  // The link must still be in the page when the browser follows it.
  if ((target as Element).closest('a')) setTimeout(closeSearch);
});
// Hears the window's own event, so the field is emptied however it was closed; the search that
// follows then clears the results.
part('search-modal').addEventListener('klv-window-closed', () => {
  field.value = '';
  void doSearch();
});
