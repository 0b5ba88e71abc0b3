// The own profile of a student who signed in by name. The address's id is not asked: she is who
// the device says.
import { html } from 'lit-html';
import { toast } from '../frame/toast.ts';
import { freshAddress, storeAvatar } from '../people/avatars.ts';
import { isUuid } from '../people/reader.ts';
import { readStoredAlunoSession } from '../people/student.ts';
import { studentToken } from '../platform/backend.ts';
import type { SupabaseClient } from '../platform/supabase.ts';
import { boxes, card, drawPage, emptyCard, progress, quizTotals, standingBoxes } from './card.ts';
import { gradeCards, loadForCustomAluno, type StudentCardData } from './grades/cards.ts';
import { reportPanel } from './grades/report-panel.ts';
import { readStudent, withPlaceNames } from './person.ts';
import { choosePicture, pictureButton } from './picture/choose.ts';
import { cropPicture } from './picture/crop.ts';
import { shownLevel, statsOf } from './rules.ts';

/**
 * In bytes, 5,242,880, and held against the chosen file, before it is cropped.
 */
const largestPicture = 5 * 1024 * 1024;

export async function showOwnStudent(client: SupabaseClient): Promise<void> {
  const record = readStoredAlunoSession();
  if (!record || !isUuid(record.id)) return location.replace('/auth/login.html');
  const { id } = record;

  // Started now but awaited after the first draw, so the profile doesn't wait for grades and
  // notifications.
  const cardsRead = loadForCustomAluno(client, id);
  const [row, results] = await Promise.all([
    readStudent(client, id),
    client.from('quiz_results').select('correct, total').eq('user_id', id),
  ]);
  // No row has two meanings: without a student token the session is over and she is offered the
  // way to sign in; with one the profile is missing.
  if (!row && !studentToken()) {
    const signIn = html`<a class="button" href="/auth/login.html">Entrar</a>`;
    return drawPage(emptyCard('Sua sessão terminou. Entre de novo para continuar.', signIn));
  }
  if (!row) return drawPage(emptyCard('Perfil não encontrado'));
  const person = await withPlaceNames(client, row);
  Object.assign(window, { __klvCustomProfile: person, __klvCustomStudentSession: record });

  const [level, points] = [shownLevel.student(person), person.pontos ?? 0];
  const name = person.nome_completo || record.nome_completo || '—';
  // Made once, outside draw(), so that redrawing puts the same element back with its choices and
  // loaded grades.
  const panel = reportPanel('klv-custom-student-notes', person);

  // The file is stored first, then its address is written to the profile, and the page changes
  // last. A failure on the way rejects the promise, so the crop window stays open and the page
  // keeps the old picture.
  async function savePicture(picture: Blob): Promise<void> {
    const address = await storeAvatar(client, `aluno-${id}.jpg`, picture);
    const { error } = await client.rpc('update_aluno_avatar', { p_id: id, p_avatar_url: address });
    if (error) throw error;
    person.avatar_url = freshAddress(address);
    // The settled promise gives the same cards again without a new request.
    draw(await cardsRead);
  }

  const changePicture = () =>
    choosePicture((file) => {
      if (file.size > largestPicture) toast('Imagem muito grande (máx 5 MB)', 2800);
      else void cropPicture(file, savePicture);
    });

  function draw(cards?: StudentCardData): void {
    const head = {
      face: { ...person, nome_completo: name },
      name,
      level,
      onPicture: pictureButton('ALTERAR FOTO', changePicture),
      underName: html`<button type="button" class="button-plain" @click=${changePicture}>
        📷 Alterar foto de perfil
      </button>`,
    };
    // Facts missing from the profile come from the session kept on the device.
    const facts = boxes({
      ESCOLA: person.escola_nome || record!.escola_nome,
      GRUPO: person.grupo_turma_nome || record!.grupo_turma_nome,
      SÉRIE: person.serie || record!.serie,
      'Nº CHAMADA': person.numero_chamada || record!.numero_chamada || null,
      'ID DO ALUNO': person.student_code || record!.student_code,
      ...standingBoxes(level, points),
    });
    const totals = quizTotals(statsOf(results.data ?? []));
    drawPage([card(head, [facts, progress(level, points), totals, gradeCards(cards)]), panel]);
  }

  // The first draw has no cards, and gradeCards then leaves both out; the second adds those that
  // have something to show.
  draw();
  draw(await cardsRead);
}
