// The section in which the teacher publishes a notice, sees who has confirmed it, and takes it back.
import { html, render, type TemplateResult } from 'lit-html';
import { ask } from '../../frame/dialog.ts';
import { field, part } from '../../frame/parts.ts';
import { readAllRows } from '../../platform/all-rows.ts';
import { getBackend } from '../../platform/backend.ts';
import { latestOnly } from '../../platform/latest.ts';
import type { Tables } from '../../platform/supabase.ts';
import { reasonOf } from '../../platform/unreached.ts';
import { formatDateTime } from '../../school/wording.ts';
import { fillSelect, onClick, onSubmit, say, whileBusy } from '../page.ts';
import { idsOf, type MergedStudent } from '../roster/merge.ts';
import { allStudents, onRosterLoad } from '../roster/students.ts';
import {
  defaultTitle,
  everybody,
  filterStudentsByMagoTarget,
  getMagoTargetLabel,
  targetChoices,
} from './targets.ts';

interface Notice {
  id: string;
  titulo: string | null;
  texto: string;
  /**
   * Null means everybody. Otherwise it is a kind and a value, such as "turma:A", or a bare class
   * name in the older form.
   */
  turma_destino: string | null;
  created_at: string;
}

/**
 * Both the loading query and the insert select these, so that each row is a full Notice. Keep them
 * in step with the interface.
 */
const columns = 'id,titulo,texto,turma_destino,created_at';
const cardsFailed = 'Aviso publicado, mas a distribuição das notificações internas falhou.';

/**
 * Set by prepareNotices, which has to run before anything here loads, publishes or deactivates.
 */
let client: Tables;
const beginRequest = latestOnly();

export function prepareNotices(backend: Tables): void {
  client = backend;
  // The targets come from the students themselves, so the list is filled anew with each roster
  // load; fillSelect keeps a choice that is still offered.
  onRosterLoad(() => fillSelect('mago-turma-destino', everybody, targetChoices(allStudents)));
  onSubmit('mago-form', () => whileBusy('btn-publish-mago', publishMagoMessage, '⌛ Publicando…'));
  onClick('mago-clear-btn', () => {
    part<HTMLFormElement>('mago-form').reset();
    say('mago-compose-msg', '');
  });
}

export async function loadMagoSection(): Promise<void> {
  // Publishing and deactivating load the section again, so loads can overlap. Each one checks this
  // before it draws its outcome, lest an older answer cover a newer one.
  const isLatest = beginRequest();
  // An empty state hides the status line. Without notices both wrappers are hidden and the old
  // boxes are removed, which also happens while loading and after a failure.
  const show = (state: string, notices: Notice[] = []) => {
    part('mago-loading').textContent = state;
    part('mago-loading').hidden = !state;
    part('mago-active-wrap').hidden = part('mago-resp-wrap').hidden = !notices.length;
    render(notices.map(box), part('mago-active-wrap'));
  };
  show('Carregando…');
  try {
    // The id settles the order of notices with the same created_at, so that it doesn't vary
    // between queries.
    const notices = await readAllRows<Notice>(() =>
      client
        .from('mago_mensagens')
        .select(columns)
        .eq('ativo', true)
        .order('created_at', { ascending: false })
        .order('id'),
    );
    // Confirmations are read for the newest notice alone. With no notices there is no second
    // query, and the section ends up empty without an error.
    const confirmed = notices[0] && (await readConfirmations(notices[0].id));
    if (!isLatest()) return;
    // The lists are filled while their wrapper is still hidden; show then reveals them together
    // with the boxes.
    if (confirmed) showResponses(notices[0]!, confirmed);
    show('', notices);
  } catch {
    if (isLatest()) show('Erro ao carregar.');
  }
}

async function readConfirmations(noticeId: string): Promise<Set<string>> {
  const rows = await readAllRows<{ respondente_id: string }>(() =>
    client
      .from('mago_respostas')
      .select('respondente_id')
      .eq('mensagem_id', noticeId)
      .order('respondente_id'),
  );
  return new Set(rows.map((row) => row.respondente_id));
}

const box = ({ id, titulo, texto, turma_destino, created_at }: Notice): TemplateResult =>
  html`<article class="mago-notice">
    <b>${titulo || defaultTitle}</b>
    <p>${texto}</p>
    <div class="row apart">
      <small
        >${getMagoTargetLabel(allStudents, turma_destino)} · ${formatDateTime(created_at)}</small
      >
      <button class="button-plain danger" @click=${() => deactivateMagoMessage(id)}>
        🗑 Desativar
      </button>
    </div>
  </article>`;

function showResponses(notice: Notice, respondents: Set<string>): void {
  // The audience is worked out from the present roster, so a confirmation by somebody outside it
  // appears in neither list.
  const audience = filterStudentsByMagoTarget(allStudents, notice.turma_destino);
  // A pupil may have confirmed under her account or her profile, so either id counts.
  const hasConfirmed = (student: MergedStudent) => idsOf(student).some((id) => respondents.has(id));
  renderMagoList('mago-resp-confirmados', 'mago-list-conf', audience.filter(hasConfirmed));
  renderMagoList(
    'mago-resp-pendentes',
    'mago-list-pend',
    audience.filter((one) => !hasConfirmed(one)),
  );
}

function renderMagoList(countId: string, listId: string, students: MergedStudent[]): void {
  const line = ({ nome_completo, grupo_turma_nome, serie }: MergedStudent) =>
    html`<li class="mago-pupil">
      ${nome_completo || '(sem nome)'} <small>${grupo_turma_nome || serie || '—'}</small>
    </li>`;
  const list = part(listId);
  // The list must lie inside a details element, or setting its handler below throws.
  const fold = list.closest('details')!;
  // A list may be the whole school: it is drawn when it is opened.
  const draw = () =>
    fold.open &&
    render(students.length ? students.map(line) : html`<li class="soft">Nenhum</li>`, list);
  // Assigning the property replaces the handler of the previous load. With addEventListener the
  // old ones would stay and draw outdated pupils too.
  fold.ontoggle = draw;
  // Refreshes a list that is already open. A closed one keeps its old rows until it is opened,
  // though its count is updated below.
  draw();
  part(countId).textContent = String(students.length);
}

async function publishMagoMessage(): Promise<void> {
  const titulo = field('mago-titulo').value.trim() || defaultTitle;
  const texto = field('mago-texto').value.trim();
  // The empty option becomes null, the stored form of "everybody".
  const target = field('mago-turma-destino').value.trim() || null;
  if (!texto) return say('mago-compose-msg', 'Escreva a mensagem antes de publicar.');
  say('mago-compose-msg', '');

  // The insert gives back the stored row, because the push and the cards need its new id.
  const { data: notice, error } = await client
    .from('mago_mensagens')
    .insert({ titulo, texto, ativo: true, turma_destino: target })
    .select(columns)
    .single();
  // Returning here leaves the form as it is, so the text can be sent again.
  if (error) return say('mago-compose-msg', `Erro: ${reasonOf(error) || 'falha ao publicar'}`);

  // At once: the teacher may pocket her phone as soon as she reads that it is published.
  triggerMagoPush(notice);
  const whom = target ? getMagoTargetLabel(allStudents, target) : '📢 todos os alunos';
  // The notice is already stored: a failure reported for the cards only changes the wording of the
  // success message, and doesn't take the notice back.
  const cards = await prepareCards(notice);
  say('mago-compose-msg', `✓ Mensagem publicada para ${whom}! ${cards}`.trim(), 'success');
  // The title is kept for the next notice; only the text and the target are emptied.
  field('mago-texto').value = field('mago-turma-destino').value = '';
  await loadMagoSection();
}

/** Puts the notice on its students' profiles, and tells how that went. */
async function prepareCards({ id, titulo, texto, turma_destino }: Notice): Promise<string> {
  const { data, error } = await client.rpc('create_admin_notice_notifications', {
    p_titulo: titulo,
    p_mensagem: texto,
    p_turma_destino: turma_destino,
    p_mago_message_id: id,
  });
  const answer = data as { notifications_created?: unknown; error?: string } | null;
  // The call can fail as a whole, or succeed and carry an error in its answer. Both count as
  // failure.
  const problem = error ?? answer?.error;
  if (problem) {
    console.warn(`[KLV admin] ${cardsFailed}`, problem);
    return cardsFailed;
  }
  const count = answer?.notifications_created;
  // Without a numeric count nothing is claimed about the cards. Zero is a real answer and gets its
  // own sentence.
  if (typeof count !== 'number') return '';
  return count > 0
    ? `${count} notificações internas preparadas.`
    : 'Nenhum aluno elegível foi encontrado para o destino selecionado.';
}

/**
 * Not awaited, so publishing goes on without the outcome of the push. It names both ids of a pupil
 * who has an account and a separate profile, and sends nothing when there is no backend.
 */
function triggerMagoPush({ id, titulo, texto, turma_destino }: Notice): void {
  const body = {
    titulo,
    texto,
    kind: 'teacher-message',
    turmaDestino: turma_destino,
    targetAlunoIds: filterStudentsByMagoTarget(allStudents, turma_destino).flatMap(idsOf),
    messageId: id,
    targetUrl: '/index.html',
  };
  void getBackend().then((backend) => backend?.functions.invoke('send-push', { body }));
}

async function deactivateMagoMessage(id: string): Promise<void> {
  const question = 'Desativar esta mensagem? Os alunos não a verão mais.';
  if (!(await ask(question, { yes: 'Desativar', danger: true }))) return;
  // The row is kept and only marked inactive, which takes it out of the loading query. Selecting
  // the id returns the rows that were really changed.
  const { data, error } = await client
    .from('mago_mensagens')
    .update({ ativo: false })
    .eq('id', id)
    .select('id');
  // The notices stay on show: she may want to press again.
  if (error) return say('mago-compose-msg', `Erro: ${reasonOf(error) || 'falha ao desativar'}`);
  // An update that matches no row gives no error but an empty list, so that case is reported as a
  // failure here.
  say('mago-compose-msg', data.length ? '' : 'Erro: falha ao desativar');
  await loadMagoSection();
}
