// Somebody else's profile: of a student who signs in by name, or of an account.
import { html, nothing } from 'lit-html';
import { isUuid, readerOfDevice } from '../people/reader.ts';
import { readStoredAlunoSession } from '../people/student.ts';
import type { SupabaseClient } from '../platform/supabase.ts';
import { boxes, card, drawPage, emptyCard, progress, quizTotals, standingBoxes } from './card.ts';
import { idInAddress, readProfile, readStudent, withPlaceNames, type Person } from './person.ts';
import { shownLevel, type QuizStats } from './rules.ts';

const id = idInAddress();
const viewer = readerOfDevice();

/**
 * Named one by one, since readProfile asks for every column by default.
 */
const accountColumns =
  'id,student_code,nome_completo,serie,turma,numero_chamada,avatar_url,pontos,nivel,role,created_at,escola_id,grupo_turma_id';

const notFound = () =>
  emptyCard(
    'ESCUDEIRO NÃO ENCONTRADO',
    viewer
      ? nothing
      : html`<p>Só quem é da escola vê os perfis.</p>
          <a class="button" href="/auth/login.html">Entrar</a>`,
  );

const messageButton = () =>
  viewer === id
    ? nothing
    : html`<a class="button" href="/auth/chat.html?with=${encodeURIComponent(id)}">
        ✉ ENVIAR MENSAGEM
      </a>`;

const headOf = (person: Person) => ({ face: person, name: person.nome_completo || '—' });

/**
 * Null when there is no row, which quizTotals shows as zeros.
 */
const readStats = async (client: SupabaseClient) =>
  (await client.rpc('get_public_quiz_stats', { p_id: id }).maybeSingle<QuizStats>()).data;

function studentCard(person: Person, facts: Parameters<typeof boxes>[0], stats: QuizStats | null) {
  // The public rule hides a level below 10 points: 9 points with nivel 1 show as level 0, so no
  // frame is drawn.
  const [level, points] = [shownLevel.public(person), person.pontos ?? 0];
  return card({ ...headOf(person), level, underName: messageButton() }, [
    boxes({ ...facts, 'ID DO ALUNO': person.student_code, ...standingBoxes(level, points) }),
    progress(level, points),
    quizTotals(stats),
  ]);
}

export async function showPublicStudent(client: SupabaseClient): Promise<void> {
  // Checked before any request: an id that isn't a UUID, or a device without a reader, gets the
  // same card as an unknown student.
  if (!isUuid(id) || !viewer) return drawPage(notFound());
  // Her own id leads to her own page, where she can change the picture.
  if (readStoredAlunoSession()?.id === id) {
    return location.replace(`/auth/perfil-custom.html?id=${encodeURIComponent(id)}`);
  }
  const [person, stats] = await Promise.all([readStudent(client, id), readStats(client)]);
  if (!person) return drawPage(notFound());
  // `boxes` would print a 0, so || null turns the number 0 into its dash.
  const facts = { SÉRIE: person.serie, 'Nº CHAMADA': person.numero_chamada || null };
  drawPage(studentCard(person, facts, stats));
}

export async function showPublicAccount(client: SupabaseClient): Promise<void> {
  // A bad id or a missing viewer skips the read and ends like a row that wasn't found.
  const row = isUuid(id) && viewer ? await readProfile(client, id, accountColumns) : null;
  if (!row) return drawPage(notFound());
  // An admin's card has a title instead of a level and is drawn before the school, group and quiz
  // reads, which it doesn't need.
  if (row.role === 'admin') {
    const head = { ...headOf(row), level: 0, title: 'MESTRE', underName: messageButton() };
    return drawPage(card(head, boxes({ FUNÇÃO: 'Professor / Administrador' })));
  }
  const [person, stats] = await Promise.all([withPlaceNames(client, row), readStats(client)]);
  const facts = {
    ESCOLA: person.escola_nome || '-',
    GRUPO: person.grupo_turma_nome || '-',
    SÉRIE: person.serie,
    TURMA: person.turma,
  };
  drawPage(studentCard(person, facts, stats));
}
