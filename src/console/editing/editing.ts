// The form in which the teacher makes, corrects and removes a pupil's account and resets her
// password. The official class list is never written.
import { render } from 'lit-html';
import { avatar } from '../../frame/avatar.ts';
import { ask, tell } from '../../frame/dialog.ts';
import { showOver } from '../../frame/overlay.ts';
import { field, part } from '../../frame/parts.ts';
import { avatarMaxBytes, avatarPath, freshAddress, storeAvatar } from '../../people/avatars.ts';
import { chatAddress } from '../../people/messages.ts';
import { getBackend } from '../../platform/backend.ts';
import type { Tables, Written } from '../../platform/supabase.ts';
import { reasonOf, unreachedText } from '../../platform/unreached.ts';
import { onClick, onSubmit, say, whileBusy } from '../page.ts';
import type { MergedStudent } from '../roster/merge.ts';
import { allStudents, loadStudents } from '../roster/students.ts';

/** One opening of the form. */
interface Editing {
  /**
   * The pupil as the roster had her when the form was opened; saving falls back on it for what the
   * form doesn't offer.
   */
  student: MergedStudent;
  /**
   * Only held here until saving, which uploads it.
   */
  picture?: File;
  /**
   * An object URL for `picture`; it keeps the file in memory until it is revoked.
   */
  preview?: string;
}

let client: Tables;
/**
 * Replaced by a new object at each openEdit. The actions are handed the current one as `attempt`
 * and compare it with this later, to learn whether their form is still the one in view.
 */
let editing: Editing;

const sheet = () => part<HTMLDialogElement>('edit-modal');

export function prepareEditing(backend: Tables): void {
  client = backend;
  part('edit-file').addEventListener('change', onFileSelect);
  // The arrow functions read `editing` when the button is used; passing it directly would fix the
  // value from before any form was opened.
  onSubmit('edit-form', () => saveStudent(editing));
  onClick('edit-delete-btn', () => confirmarDelete(editing));
  onClick('edit-reset-btn', () => confirmarResetSenha(editing));
}

/** A link to the teacher's own conversation with the pupil; hidden while she has no sign-in. */
export function pointToChat(id: string, { profile_id, aluno_id }: MergedStudent): void {
  // The profile's id goes first and the account's id stands in for it. With neither there is
  // nobody to address.
  const partner = profile_id ?? aluno_id;
  part(id).hidden = !partner;
  if (partner) part<HTMLAnchorElement>(id).href = chatAddress(partner);
}

/**
 * Fills every field anew, since the form is one element shared by all pupils. An id that isn't in
 * the roster opens nothing.
 */
export function openEdit(id: string): void {
  const student = allStudents.find((one) => one.id === id);
  if (!student) return;
  // A new object also drops a picture that was picked for the pupil before.
  editing = { student };
  part('edit-title').textContent = student.nome_completo || 'Editar Aluno';
  field('edit-nome').value = student.nome_completo;
  field('edit-serie').value = student.serie;
  field('edit-turma').value = student.turma;
  field('edit-numero').value = String(student.numero_chamada || '');
  // Emptied so that picking the same file again still fires a change event.
  field('edit-file').value = '';
  say('edit-msg', '');
  render(avatar(student), part('edit-avatar'));
  pointToChat('edit-message-link', student);

  // Both actions work on an account row; the text becomes the button's tooltip and says why it is
  // disabled.
  const needsAccount = {
    'edit-delete-btn': 'Aluno apenas na lista oficial',
    'edit-reset-btn': 'A conta do aluno ainda nao foi criada',
  };
  for (const [button, why] of Object.entries(needsAccount)) {
    field(button).disabled = !student.has_account;
    field(button).title = student.has_account ? '' : why;
  }
  // A save from an earlier opening may still be running with this button busy, so its state and
  // its label are both set again.
  field('edit-save-btn').disabled = false;
  part('edit-save-btn').textContent = student.has_account ? 'Salvar' : 'Criar conta e salvar';
  showOver(sheet());
}

function onFileSelect(): void {
  const picture = field('edit-file').files?.[0];
  if (!picture) return;
  if (picture.size > avatarMaxBytes) {
    // Clears the input, so the refused file isn't shown as chosen and can be picked again.
    field('edit-file').value = '';
    return void tell('Arquivo muito grande. Máximo 2MB.');
  }
  // The previous preview is no longer displayed, and without this its file would be held until the
  // page is left.
  if (editing.preview) URL.revokeObjectURL(editing.preview);
  // Changes the object in place: a new one would make a running save believe that the form had
  // been closed.
  Object.assign(editing, { picture, preview: URL.createObjectURL(picture) });
  // A copy carries the preview, so the roster's own record keeps its picture until something is
  // saved.
  render(avatar({ ...editing.student, avatar_url: editing.preview }), part('edit-avatar'));
}

/** An answer may come when the form is closed, or shows another pupil. */
function fail(attempt: Editing, problem: string): void {
  // If the form has moved on, the message goes to a separate dialog with the pupil's name, so it
  // isn't taken for the one now shown.
  if (attempt === editing && sheet().open) say('edit-msg', problem);
  else void tell(`${attempt.student.nome_completo}: ${problem}`);
}

/**
 * The roster is read again in either case, because the data has changed; only the form that asked
 * is closed.
 */
function finish(attempt: Editing): void {
  if (attempt === editing) sheet().close();
  void loadStudents(client);
}

/** Row rights refuse a change by finding no row for it, without an error. */
async function change(
  attempt: Editing,
  request: PromiseLike<{ data: unknown[] | null; error: { message: string } | null }>,
): Promise<void> {
  const { data, error } = await request;
  // Success is judged by the rows returned, so each request must end in select('id'). An empty
  // list without an error means that nothing was changed.
  if (data?.length) return finish(attempt);
  const noRow = 'Nada foi alterado: a conta não existe mais ou você não tem permissão.';
  fail(attempt, error ? reasonOf(error) : noRow);
}

async function saveStudent(attempt: Editing): Promise<void> {
  // Taken at submission, so a picture picked while the save runs isn't part of it.
  const { student, picture } = attempt;
  const typed = (name: string) => field(`edit-${name}`).value.trim();
  if (!typed('nome')) return say('edit-msg', 'Nome obrigatório.');
  // An emptied grade keeps the old one, while an emptied class is stored as null. turma_original
  // keeps its first value: with "A" there, moving her to "B" changes only turma. The number "12"
  // becomes 12, and empty text, words or 0 become null.
  const row: Written<'alunos'> = {
    nome_completo: typed('nome'),
    serie: typed('serie') || student.serie || null,
    turma: typed('turma') || null,
    turma_original: student.turma_original || typed('turma') || null,
    numero_chamada: parseInt(typed('numero'), 10) || null,
    escola_id: student.escola_id,
    grupo_turma_id: student.grupo_turma_id,
    segmento: student.segmento || null,
    role: 'aluno',
  };
  say('edit-msg', '');

  // The picture is uploaded before the row is written, because the row needs its address. If the
  // upload fails, the account is left untouched.
  const save = async () => {
    try {
      // Without a new picture the column stays: she may have chosen one since the roster was read.
      if (picture) {
        const backend = await getBackend();
        if (!backend) throw new Error(unreachedText);
        const path = avatarPath(student.id, picture.name);
        row.avatar_url = freshAddress(await storeAvatar(backend, path, picture));
      }
    } catch (error) {
      return fail(attempt, `Erro no upload: ${reasonOf(error as Error)}`);
    }
    const accounts = client.from('alunos');
    // With an account its row is updated, and the student code isn't sent, so the stored one
    // stays. Without one a new row is inserted, carrying the code from the roster.
    const write = student.aluno_id
      ? accounts.update(row).eq('id', student.aluno_id)
      : accounts.insert({ ...row, student_code: student.student_code || null });
    await change(attempt, write.select('id'));
  };
  await whileBusy('edit-save-btn', save, 'Salvando…');
}

async function confirmarDelete(attempt: Editing): Promise<void> {
  const { nome_completo, aluno_id } = attempt.student;
  const question = `Remover "${nome_completo || 'este aluno'}" permanentemente? Esta ação não pode ser desfeita.`;
  // `attempt` was fixed before the question, so the answer applies to the pupil named in it.
  if (!(await ask(question, { yes: 'Remover', danger: true }))) return;
  // The button is disabled without an account, and the assertion on aluno_id relies on that.
  await change(attempt, client.from('alunos').delete().eq('id', aluno_id!).select('id'));
}

async function confirmarResetSenha(attempt: Editing): Promise<void> {
  const { nome_completo, aluno_id } = attempt.student;
  const question = `Redefinir a senha de "${nome_completo}"?\nO aluno poderá criar uma nova senha no próximo acesso.`;
  if (!(await ask(question, { yes: 'Redefinir', danger: true }))) return;
  const { data, error } = await client.rpc('reset_student_password', { p_aluno_id: aluno_id });
  // The function can refuse within a successful answer, so `data` has to be looked at as well as
  // `error`.
  const refused = (data as { error?: string } | null)?.error;
  // Its own words go first; without them `error` must be set, or this branch wouldn't have been
  // entered.
  if (error || refused) return fail(attempt, refused ?? reasonOf(error!));
  finish(attempt);
  await tell(
    `Senha de "${nome_completo}" redefinida!\nO aluno poderá criar nova senha no próximo acesso.`,
  );
}
