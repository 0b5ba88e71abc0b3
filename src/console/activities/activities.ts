// The window in which the teacher publishes, changes, closes and removes extra activities.
import { html, nothing, render, type TemplateResult } from 'lit-html';
import { ask } from '../../frame/dialog.ts';
import { showOver } from '../../frame/overlay.ts';
import { field, part } from '../../frame/parts.ts';
import type { Tables } from '../../platform/supabase.ts';
import { formatDateTime } from '../../school/wording.ts';
import { onClick, onSubmit, say, whileBusy } from '../page.ts';
import { checkedGroups, eaLoadTurmas } from './groups.ts';
import { deadlineIn, eaStatusInfo, findProblem, hoursLeft, type ExtraActivity } from './rules.ts';

const messageTime = 4000;

let client: Tables;
/** The activity in the form; none for a new one. */
let editedId: string | undefined;
let hiding: ReturnType<typeof setTimeout> | undefined;

export function prepareActivities(backend: Tables): void {
  client = backend;
  onClick('ea-new-btn', () => eaOpenForm());
  onClick('ea-cancel-btn', eaBackToList);
  onSubmit('ea-form-view', eaSaveActivity);
  part('ea-f-horas').addEventListener('input', eaUpdatePrazoPreview);
}

export function openExtraActivityPanel(): void {
  showOver(part('ea-modal'));
  eaBackToList();
  void eaLoadActivities();
}

function eaBackToList(): void {
  part('ea-form-view').hidden = true;
  part('ea-list-view').hidden = false;
  part('ea-new-btn').focus();
}

function eaShowMsg(text: string, look: 'error' | 'success' = 'error'): void {
  say('ea-msg', text, look);
  clearTimeout(hiding);
  hiding = setTimeout(() => say('ea-msg', ''), messageTime);
}

/** The procedure's answer; a call that failed is an answer with an empty `error`. */
async function answerOf(
  called: PromiseLike<{ data: unknown; error: unknown }>,
): Promise<{ error?: string; items?: ExtraActivity[] }> {
  const { data, error } = await called;
  return error ? { error: '' } : (data ?? {});
}

async function eaLoadActivities(): Promise<void> {
  const list = part('ea-activities-list');
  const state = (text: string) => render(html`<p class="state">${text}</p>`, list);
  // The pressed button goes with its card; the keyboard stays in the window.
  if (list.contains(document.activeElement)) part('ea-new-btn').focus();
  state('Carregando…');
  const { error, items } = await answerOf(client.rpc('admin_list_extra_activities'));
  if (error !== undefined) state('Erro ao carregar atividades.');
  else if (!items?.length) state('Nenhuma atividade publicada ainda.');
  else render(items.map(card), list);
}

function card(activity: ExtraActivity): TemplateResult {
  const { id, tema, subtema, prazo_at, ativa, turmas } = activity;
  const { label, look } = eaStatusInfo(activity);
  return html`<article class="ea-card panel">
    <div>
      <h3>${tema}</h3>
      ${subtema ? html`<p class="soft">${subtema}</p>` : nothing}
    </div>
    <p class="row">
      <span class="chip ${look}">${label}</span>
      <small>Prazo: ${formatDateTime(prazo_at)}</small>
    </p>
    <p class="row">
      ${turmas.map((one) => html`<span class="chip ea-group">${one.escola_nome} · ${one.nome_exibicao}</span>`)}
    </p>
    <div class="row">
      <button class="button-plain" @click=${() => eaEditActivity(id)}>✏ Editar</button>
      <button class="button-plain" @click=${() => eaToggleAtiva(id, !ativa)}>
        ${ativa ? '⏸ Encerrar' : '▶ Reativar'}
      </button>
      <button class="button-plain danger" @click=${() => eaDeleteActivity(id)}>🗑 Excluir</button>
    </div>
  </article>`;
}

/** Reads it anew: another device may have changed it since the list was drawn. */
async function eaEditActivity(id: string): Promise<void> {
  const { items } = await answerOf(client.rpc('admin_list_extra_activities'));
  const activity = items?.find((item) => item.id === id);
  if (activity) eaOpenForm(activity);
  else eaShowMsg('Erro ao carregar atividades.');
}

function eaOpenForm(activity?: ExtraActivity): void {
  editedId = activity?.id;
  part('ea-list-view').hidden = true;
  part('ea-form-view').hidden = false;
  part('ea-save-btn').textContent = activity ? 'Salvar Alterações' : 'Publicar';
  field('ea-f-tema').value = activity?.tema ?? '';
  field('ea-f-subtema').value = activity?.subtema ?? '';
  field('ea-f-questoes').value = activity?.questoes ?? '';
  field('ea-f-anexo-url').value = activity?.anexo_url ?? '';
  field('ea-f-anexo-tipo').value = activity?.anexo_tipo ?? '';
  field('ea-f-horas').value = hoursLeft(activity?.prazo_at);
  eaUpdatePrazoPreview();
  void eaLoadTurmas(client, activity?.turmas.map((group) => group.grupo_turma_id) ?? []);
  part('ea-f-tema').focus();
}

function eaUpdatePrazoPreview(): void {
  const deadline = deadlineIn(field('ea-f-horas').value);
  part('ea-prazo-preview').textContent =
    deadline && `⏳ Disponível até: ${formatDateTime(deadline)}`;
}

async function eaSaveActivity(): Promise<void> {
  const text = (name: string) => field(`ea-f-${name}`).value.trim();
  const draft = {
    tema: text('tema'),
    questoes: text('questoes'),
    anexoUrl: text('anexo-url'),
    hours: text('horas'),
    groupIds: checkedGroups(),
  };
  const problem = findProblem(draft);
  if (problem) return eaShowMsg(problem);

  const id = editedId;
  const args = {
    p_tema: draft.tema,
    p_subtema: text('subtema') || null,
    p_questoes: draft.questoes,
    p_anexo_url: draft.anexoUrl || null,
    p_anexo_tipo: text('anexo-tipo') || null,
    p_prazo_at: deadlineIn(draft.hours),
    p_grupo_turma_ids: draft.groupIds,
  };
  await whileBusy('ea-save-btn', async () => {
    const { error } = await answerOf(
      id
        ? client.rpc('admin_update_extra_activity', { p_id: id, ...args })
        : client.rpc('admin_create_extra_activity', args),
    );
    if (error !== undefined) return eaShowMsg(error || 'Erro ao salvar atividade.');
    eaBackToList();
    eaShowMsg(id ? 'Atividade atualizada!' : 'Atividade publicada!', 'success');
    void eaLoadActivities();
  });
}

async function eaToggleAtiva(id: string, ativa: boolean): Promise<void> {
  const { error } = await answerOf(
    client.rpc('admin_set_extra_activity_ativa', { p_id: id, p_ativa: ativa }),
  );
  if (error !== undefined) eaShowMsg('Erro ao atualizar status.');
  else await eaLoadActivities();
}

async function eaDeleteActivity(id: string): Promise<void> {
  const question = 'Excluir esta atividade extra? Essa ação não pode ser desfeita.';
  if (!(await ask(question, { yes: 'Excluir', danger: true }))) return;
  const { error } = await answerOf(client.rpc('admin_delete_extra_activity', { p_id: id }));
  if (error !== undefined) return eaShowMsg('Erro ao excluir atividade.');
  eaShowMsg('Atividade excluída.', 'success');
  await eaLoadActivities();
}
