// The lobby's online part: her classmates, and the invitation to one of them.
import { html, render } from 'lit-html';
import { avatar } from '../../frame/avatar.ts';
import { part, setTexts } from '../../frame/parts.ts';
import * as events from '../../people/game-events.ts';
import { sendText } from '../../people/messages.ts';
import { getBackend } from '../../platform/backend.ts';
import { backendConfigured } from '../../platform/settings.ts';
import { unreachedText } from '../../platform/unreached.ts';
import { setInlineMessage } from './parts.ts';
import { completeIdentity, hydrateIdentity, knowsGroup, type Player } from './player.ts';

/**
 * What a card and an invitation need of a ranking row. The text fields may be null, so whoever
 * shows them supplies a fallback; `id` can't be, because `loadClassmates` drops rows without one.
 */
interface Classmate {
  id: string;
  nome_completo: string | null;
  serie: string | null;
  grupo_turma_nome: string | null;
}

const search = part('roster-search') as HTMLInputElement;
const openBoard = part('pending-open-btn') as HTMLAnchorElement;
/**
 * Read once, before any invitation changes the link, so that clearing an invitation can bring the
 * page's own address back.
 */
const localMatch = openBoard.href;
/**
 * Shared by the whole roster: while one invitation is on its way, a click on another classmate's
 * button does nothing either.
 */
let busy = false;

const say = (text?: string, kind?: 'ok' | 'err') =>
  setInlineMessage('online-inline-msg', text, kind);
/** A group may be named as its grade is: that is said once. */
const joined = (...texts: (string | null)[]) => [...new Set(texts)].filter(Boolean).join(' - ');

/**
 * An empty text hides the element as well, so one call both sets and clears the notice.
 */
function showEmpty(text: string): void {
  setTexts({ 'online-empty': text });
  part('online-empty').classList.toggle('hidden', !text);
}

/**
 * Without a player only the note is written, and the identity texts stay as the page has them.
 * Admin is tested first, because an admin is also a player and would otherwise be told to invite.
 */
function renderIdentity(player: Player | null): void {
  let note = html`<strong>Como funciona:</strong> o modo online precisa de um aluno logado para
    saber quem envia e quem recebe o convite.`;
  if (player?.role === 'admin') {
    setTexts({
      'identity-name': 'Modo online bloqueado para admin',
      'identity-meta':
        'Os convites online continuam reservados para alunos. O modo local segue liberado.',
    });
    note = html`<strong>Modo local livre:</strong> o tabuleiro separado pode ser aberto normalmente
      para jogar presencialmente.`;
  } else if (player) {
    setTexts({
      'identity-name': player.nome_completo,
      'identity-meta': joined(player.serie, player.grupo_turma_nome || 'Turma da biblioteca'),
    });
    note = html`<strong>Como funciona:</strong> clique em convidar para disparar o duelo. O
      tabuleiro abre em <em>partida.html</em> quando voce quiser acompanhar.`;
  }
  // Whatever the page already had here goes first, so that it can't stand beside the rendered
  // note.
  part('online-note').replaceChildren();
  render(note, part('online-note'));
}

/** Null when the school can't be reached. */
async function loadClassmates(player: Player): Promise<Classmate[] | null> {
  // An empty list, not null: the school wasn't out of reach, there is just no group to ask for.
  // Past this line both slugs are non-empty, which the `!` marks below rely on.
  if (!knowsGroup(player)) return [];
  const answer = await (
    await getBackend()
  )
    ?.from('ranking_all')
    .select('id, nome_completo, serie, numero_chamada, grupo_turma_nome')
    .eq('escola_slug', player.escola_slug!)
    .eq('grupo_turma_slug', player.grupo_turma_slug!)
    .neq('id', player.id)
    .order('numero_chamada');
  // A missing client and an answer without data both end as null, while a group with nobody else
  // in it gives an empty list. `startLobby` words the two cases differently.
  return answer?.data?.flatMap((row) => (row.id ? { ...row, id: row.id } : [])) ?? null;
}

/**
 * Called without an invitation it undoes the last one: the text is emptied, the link leads to the
 * local match again and the box is hidden.
 */
function setPendingInvite(invite?: { name: string; link: string }): void {
  setTexts({
    'pending-text': invite
      ? `Convite enviado para ${invite.name}. O aviso fica disponivel por ate 2 minutos no inicio do app, e o tabuleiro separado ja pode ser aberto para acompanhar a espera.`
      : '',
  });
  openBoard.href = invite?.link ?? localMatch;
  part('pending-box').classList.toggle('show', Boolean(invite));
}

/**
 * Sends the invitation as a chat message, then offers the board link only if an id came back for
 * it. The match id is made here and goes into both the message and the link, which is how the two
 * pages meet in one match.
 */
async function inviteStudent(
  player: Player,
  classmate: Classmate,
  button: HTMLButtonElement,
): Promise<void> {
  if (busy) return;
  // Set before the first await, so a quick second click already finds it true.
  busy = button.disabled = true;
  say();
  // One reading of the clock serves both times below, so they lie exactly `INVITE_TTL_MS` apart.
  const [matchId, now, name] = [
    events.createMatchId(),
    Date.now(),
    classmate.nome_completo || 'Aluno',
  ];
  const text = events.serialize({
    game: events.GAME_ID,
    kind: 'invite',
    matchId,
    inviterId: player.id,
    inviterName: player.nome_completo,
    inviterSerie: player.serie,
    inviterSide: 'X',
    inviteeId: classmate.id,
    inviteeName: name,
    inviteeSerie: classmate.serie ?? '',
    createdAt: new Date(now).toISOString(),
    expiresAt: new Date(now + events.INVITE_TTL_MS).toISOString(),
  });
  const client = await getBackend();
  const inviteId = client && (await sendText(client, { from: player.id, to: classmate.id, text }));
  busy = button.disabled = false;
  if (inviteId) {
    // The side must agree with `inviterSide` in the message: the match page goes by the link only
    // until it has found the invite.
    const seat = {
      mode: 'online',
      matchId,
      opponentId: classmate.id,
      side: 'X',
      inviteId,
    } as const;
    // `pathname` leaves the query behind, so a second invitation doesn't build on the link of the
    // first.
    setPendingInvite({ name, link: events.buildTicTacToeHref(openBoard.pathname, seat) });
    say('Convite enviado. O outro aluno vai responder no sino de notificacoes.');
    // Focus would scroll the page by itself; the position is left to the last line of this
    // function.
    openBoard.focus({ preventScroll: true });
  } else {
    say('Nao foi possivel enviar o convite agora. Tente novamente.', 'err');
  }
  // She may be far down a long list.
  part('online-inline-msg').scrollIntoView({ block: 'center' });
}

/**
 * Runs again at each change of the search field, over the list loaded at the start, so typing asks
 * nothing of the school.
 */
function renderRoster(player: Player, classmates: Classmate[]): void {
  const filter = search.value.trim().toLowerCase();
  // Name and grade are searched as one lower-case text, a null counting as empty. An empty filter
  // is contained in every text and so keeps everybody.
  const found = classmates.filter(({ nome_completo, serie }) =>
    `${nome_completo ?? ''} ${serie ?? ''}`.toLowerCase().includes(filter),
  );
  const card = (classmate: Classmate) =>
    html`<li class="roster-card">
      <span class="roster-face">${avatar(classmate)}</span>
      <span>
        <strong class="roster-name">${classmate.nome_completo || 'Aluno'}</strong>
        <span class="roster-meta"
          >${joined(classmate.serie || player.grupo_turma_nome, classmate.grupo_turma_nome) || 'Aluno da biblioteca'}</span
        >
      </span>
      <button
        type="button"
        class="button invite-btn"
        data-student-id=${classmate.id}
        @click=${({ currentTarget }: Event) =>
          inviteStudent(player, classmate, currentTarget as HTMLButtonElement)}
      >
        Convidar
      </button>
    </li>`;
  render(found.map(card), part('roster-list'));
  // An empty result has two causes, told apart by the unfiltered list: the filter matched nobody,
  // or the group has no other student.
  if (found.length) showEmpty('');
  else if (classmates.length) showEmpty('Nenhum aluno encontrado com esse filtro.');
  else showEmpty('Nenhum outro aluno cadastrado apareceu nesta turma ainda.');
}

export async function startLobby(): Promise<void> {
  part('scroll-online-btn').addEventListener('click', () =>
    part('online-panel').scrollIntoView({ behavior: 'smooth', block: 'start' }),
  );
  part('pending-clear-btn').addEventListener('click', () => {
    setPendingInvite();
    say();
  });
  // The two buttons above are wired before this exit, so they work without a backend too.
  if (!backendConfigured()) return showEmpty('Configuracao do Supabase ausente nesta pagina.');

  const found = await hydrateIdentity();
  // The group is completed before anything is shown, since both the identity line and the roster
  // query use it.
  const player = found && (await completeIdentity(found));
  renderIdentity(player);
  if (!player || player.role === 'admin') return;
  showEmpty('');
  const classmates = await loadClassmates(player);
  // Only null stops here. An empty array is truthy and goes on to `renderRoster`, which has its
  // own words for it.
  if (!classmates) return showEmpty(unreachedText);
  for (const id of ['roster-search', 'roster-list']) part(id).classList.remove('hidden');
  // Attached only now, because the handler needs the loaded list.
  search.addEventListener('input', () => renderRoster(player, classmates));
  renderRoster(player, classmates);
}
