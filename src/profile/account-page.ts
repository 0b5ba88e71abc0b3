// The profile of an account: the reader's own, or the one that the address names.
import { html, nothing } from 'lit-html';
import { ask, tell } from '../frame/dialog.ts';
import { rememberIntro } from '../frame/intro-seen.ts';
import { part } from '../frame/parts.ts';
import { forgetStudent } from '../frame/sign-out.ts';
import { avatarMaxBytes, avatarPath, freshAddress, storeAvatar } from '../people/avatars.ts';
import { watchPresence } from '../people/presence.ts';
import { cachedRoleKey, hasAccountSession, isUuid, readerOfDevice } from '../people/reader.ts';
import { local } from '../platform/store.ts';
import type { SupabaseClient, Written } from '../platform/supabase.ts';
import { reasonOf } from '../platform/unreached.ts';
import { formatMonth } from '../school/wording.ts';
import { arcanePower, boxes, card, drawPage, emptyCard, power } from './card.ts';
import { editProfile } from './edit.ts';
import { readAccountResults } from './account-results.ts';
import { idInAddress, readProfile, withPlaceNames, type Person } from './person.ts';
import { choosePicture, pictureButton } from './picture/choose.ts';
import { shownLevel } from './rules.ts';

interface Shown {
  person: Person;
  isOwner: boolean;
  /** The reader is the teacher. */
  isAdmin: boolean;
  /** How many students have an account; counted for a teacher's profile. */
  squires: number | null;
  results?: unknown;
}

let client: SupabaseClient;
let shown: Shown;
let online = false;
let uploading = false;

const viewer = readerOfDevice();
const id = idInAddress() || viewer;

/** `forTeacher` is the page's place for what only the teacher gets, such as classroom alerts. */
export async function showAccount(backend: SupabaseClient, forTeacher?: () => void): Promise<void> {
  if (!hasAccountSession()) return location.replace('/auth/login.html');
  client = backend;
  if (!(await loadProfile())) return drawPage(emptyCard('Perfil não encontrado'));
  if (shown.isAdmin) forTeacher?.();
  watchPresence({
    channel: `pres-perfil-${id}`,
    id,
    show(present) {
      online = present.has(id);
      draw();
    },
  });
}

function rememberRole(isAdmin: boolean): void {
  part('btn-admin').hidden = !isAdmin;
  if (!isAdmin) return local.remove(cachedRoleKey);
  forgetStudent();
  local.writeText(cachedRoleKey, 'admin');
  rememberIntro();
}

async function countSquires(): Promise<number | null> {
  const counted = client.from('profiles').select('id', { count: 'exact', head: true });
  return (await counted.eq('role', 'aluno')).count;
}

async function loadProfile(): Promise<boolean> {
  const isOwner = id === viewer;
  const row = isUuid(id) ? await readProfile(client, id) : null;
  if (!row) return false;
  const [person, reader, squires] = await Promise.all([
    withPlaceNames(client, row),
    isOwner ? row : readProfile(client, viewer, 'role'),
    row.role === 'admin' ? countSquires() : null,
  ]);
  const isAdmin = reader?.role === 'admin';
  rememberRole(isAdmin);
  Object.assign(window, {
    __klvCurrentProfile: person,
    __klvCurrentProfileMeta: { isOwner, isAdmin },
  });
  shown = { person, isOwner, isAdmin, squires };
  draw();
  if ((isOwner || isAdmin) && person.role !== 'admin') {
    shown.results = await readAccountResults(client, person, isOwner);
    draw();
  }
  return true;
}

function draw(): void {
  const { person, isOwner, isAdmin, squires, results } = shown;
  const ofTeacher = person.role === 'admin';
  const level = ofTeacher ? 5 : shownLevel.account(person);
  const since = { 'MEMBRO DESDE': formatMonth(person.created_at) };
  const presence = online ? 'online agora' : 'offline';
  const head = {
    face: person,
    name: person.nome_completo || '(sem nome)',
    level,
    title: ofTeacher ? '⚜ MAGO SUPREMO ⚜' : '',
    place: person.grupo_turma_nome || person.serie,
    onPicture: html`${isOwner ? pictureButton('ALTERAR', () => choosePicture(uploadAvatar), uploading) : nothing}
      <span
        class="presence-dot ${online ? 'online' : 'offline'}"
        role="img"
        title=${presence}
        aria-label=${presence}
      ></span>`,
  };
  const facts = ofTeacher
    ? [arcanePower(), boxes({ ESCUDEIROS: squires, ...since })]
    : [
        boxes({
          ESCOLA: person.escola_nome,
          GRUPO: person.grupo_turma_nome,
          SÉRIE: person.serie,
          'Nº CHAMADA': person.numero_chamada,
          'ID DO ALUNO': person.student_code,
          ...since,
        }),
        power(level, person.pontos ?? 0),
      ];
  const edit = html`<button type="button" class="button" @click=${openEditor}>
    ✏ EDITAR PERGAMINHO
  </button>`;
  const remove = html`<button type="button" class="button-plain danger" @click=${removeAccount}>
    🗑 Remover Aluno
  </button>`;
  const actions = [isOwner || isAdmin ? edit : nothing, isAdmin && !isOwner ? remove : nothing];
  drawPage([card(head, [facts, actions]), results]);
}

/** Row rights refuse by changing no row, and that is no success. */
function checkDone({ data, error }: { data: unknown[] | null; error: Error | null }): void {
  if (error) throw error;
  if (!data?.length) throw new Error('Nada foi alterado. Entre de novo e tente outra vez.');
}

const update = async (changes: Written<'profiles'>) =>
  checkDone(await client.from('profiles').update(changes).eq('id', id).select('id'));

const openEditor = () =>
  editProfile(shown.person, async (changes) => {
    await update(changes);
    // What was saved is on show even if the network drops right now.
    Object.assign(shown.person, changes);
    void loadProfile().catch(draw);
  });

async function uploadAvatar(file: File): Promise<void> {
  if (file.size > avatarMaxBytes) return tell('A imagem deve ter no máximo 2 MB.');
  uploading = true;
  draw();
  try {
    const avatar_url = await storeAvatar(client, avatarPath(id, file.name), file);
    await update({ avatar_url });
    shown.person = { ...shown.person, avatar_url: freshAddress(avatar_url) };
  } catch (error) {
    void tell(`Erro ao enviar foto: ${reasonOf(error as Error)}`);
  }
  uploading = false;
  draw();
}

async function removeAccount(): Promise<void> {
  if (!(await ask('Remover este aluno permanentemente?', { yes: 'Remover', danger: true }))) return;
  const { error } = await client.rpc('remove_account', { p_id: id });
  if (error) return tell(`Erro ao remover: ${reasonOf(error)}`);
  location.assign('/auth/admin.html');
}
