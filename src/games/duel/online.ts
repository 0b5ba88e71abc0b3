// Two students on their own devices. Each page reads the match's messages, hears the new ones, and
// replays them all into the board.
import { part, setTexts } from '../../frame/parts.ts';
import * as events from '../../people/game-events.ts';
import { findPeople, markMessagesRead, sendText, type Person } from '../../people/messages.ts';
import { isUuid } from '../../people/reader.ts';
import { readAllRows } from '../../platform/all-rows.ts';
import { getBackend } from '../../platform/backend.ts';
import { answerWithin } from '../../platform/pause.ts';
import { listenLive } from '../../platform/live.ts';
import { backendConfigured } from '../../platform/settings.ts';
import { hydrateIdentity, type Player } from './player.ts';
import { deriveOnlineMatchState, type MatchMessage } from './replay.ts';
import { openTable, renderBoard, renderWording, say } from './table.ts';
import { onlineWording, opponentOf } from './wording.ts';

const link = new URLSearchParams(location.search);
const matchId = link.get('match') ?? '';
/**
 * Lower case, because it is compared letter by letter with the sender ids of the messages. A
 * missing or malformed id becomes empty, which makes the link incomplete.
 */
const opponentId = isUuid(link.get('opponent')) ? link.get('opponent')!.toLowerCase() : '';
const linkIsWhole = Boolean(matchId && opponentId);
/**
 * Twenty-one days in milliseconds, 1,814,400,000: older messages aren't asked for.
 */
const memory = 21 * 24 * 60 * 60 * 1000;
/** Longest wait for a move to be stored; after it the board is hers again. */
const patience = 12_000;
const loadFailure = 'Nao foi possivel carregar esta partida online agora.';
const sendFailure = 'Nao foi possivel enviar a jogada agora. Tente novamente.';

/**
 * Stays null for an admin or when nobody is signed in; `playOnlineMove` then refuses every click.
 */
let player: Player | null = null;
let opponent: Person | undefined;
/**
 * The whole state of the match. Order matters, since the replay counts a move only when its side
 * is to play.
 */
let messages: MatchMessage[] = [];
/**
 * The cell of the move on its way. Cell 0 is a real cell, so this is compared with undefined and
 * not tested for truth.
 */
let sending: number | undefined;
let expiryCheck: ReturnType<typeof setTimeout> | undefined;

const replay = () =>
  deriveOnlineMatchState(
    messages,
    {
      matchId,
      playerId: player?.id ?? '',
      side: events.normalizeSide(link.get('side')),
      opponent,
    },
    Date.now(),
  );

function render(): void {
  const match = replay();
  // The board opens only in an accepted, unfinished match, on her turn, with no move still on its
  // way.
  const open = match.phase === 'active' && match.next === match.side && sending === undefined;
  renderBoard(match, !open, sending);
  renderWording(onlineWording(match, player?.nome_completo ?? '', linkIsWhole));

  // Each render drops the timer of the one before, so at most one is pending.
  clearTimeout(expiryCheck);
  const expiry = match.phase === 'waiting' && events.getInviteExpiry(match.invitePayload);
  // No message arrives when an invite runs out, so the page wakes itself. The 150 ms carry it past
  // the moment: with 5 seconds left it renders again after 5,150 ms.
  if (expiry) expiryCheck = setTimeout(render, expiry - Date.now() + 150);
}

const isNew = (known: MatchMessage[]) => (message: MatchMessage) =>
  !known.some(({ id }) => id === message.id);

/**
 * Only the opponent's unread rows are marked. If that doesn't succeed, the database function is
 * asked instead, which gets the two students and no message ids.
 */
async function markRead(rows: MatchMessage[]): Promise<void> {
  const client = await getBackend();
  const ids = rows
    .filter((row) => row.sender_id === opponentId && !row.read_at)
    .map(({ id }) => id);
  if (!client || !player || (await markMessagesRead(client, player.id, ids))) return;
  await client.rpc('mark_chat_read', { p_sender_id: opponentId, p_receiver_id: player.id });
}

async function readMatch(playerId: string): Promise<MatchMessage[]> {
  const client = await getBackend();
  // Thrown, not returned as an empty list, so that `loadOnlineMatch` can tell a failed read from a
  // match without messages.
  if (!client) throw new Error('The backend is out of reach');
  // Only this match is asked for, so no amount of chat or earlier games can crowd it out.
  const rows = await readAllRows<MatchMessage>(() =>
    client
      .from('chat_messages')
      .select('id, sender_id, receiver_id, content, created_at, read_at')
      .in('sender_id', [playerId, opponentId])
      .in('receiver_id', [playerId, opponentId])
      .like('content', `${events.PREFIX}%${matchId}%`)
      .gte('created_at', new Date(Date.now() - memory).toISOString())
      .order('created_at')
      .order('id'),
  );
  // The text pattern finds the id anywhere in a message; the parsed event decides whether it
  // belongs to this match.
  return rows.filter((row) => events.gameEventOf(row)?.matchId === matchId);
}

/**
 * Runs at the start, after each move sent, and whenever the live connection has to catch up. It
 * merges and doesn't replace, so repeating it does no harm.
 */
async function loadOnlineMatch(): Promise<void> {
  const client = await getBackend();
  // Looked up until found once, then kept.
  if (client) opponent ??= (await findPeople(client, [opponentId])).get(opponentId);
  const rows = await readMatch(player!.id).catch(() => null);
  const said = part('board-inline-msg').textContent;
  // That her move didn't go out matters more to her.
  if (!rows) return say(said === sendFailure ? said : loadFailure, 'err');
  // Clears only its own failure; other messages stay.
  if (said === loadFailure) say();
  // What was heard or sent during the read is newer than all that it brought.
  messages = [...rows, ...messages.filter(isNew(rows))];
  render();
  await markRead(rows);
}

function handleRealtimeMessage(row: MatchMessage): void {
  const event = events.gameEventOf(row);
  if (event?.matchId !== matchId || row.sender_id !== opponentId) return;
  // A read may have brought the same row before it was heard here.
  if (isNew(messages)(row)) messages.push(row);
  render();
  void markRead([row]);
  const match = replay();
  if (event.kind === 'accept') say(`${opponentOf(match)} aceitou o convite. Partida liberada.`);
  if (event.kind === 'decline') say(`${opponentOf(match)} recusou o convite.`, 'err');
  // The replay above includes this row, so a winning move has already made the phase 'finished'
  // and isn't announced as one more move.
  if (event.kind === 'move' && match.phase === 'active')
    say('Nova jogada recebida. O tabuleiro foi atualizado.');
}

async function playOnlineMove(cell: number): Promise<void> {
  if (!player || sending !== undefined) return;
  // Noted before the wait. With 4 messages known, place is 4; if the opponent's answer is heard
  // meanwhile it takes index 4, and the splice below moves it to 5, behind the move it answers.
  const place = messages.length;
  const content = events.serialize({
    game: events.GAME_ID,
    kind: 'move',
    matchId,
    cell,
    side: replay().side,
    playerId: player.id,
    playerName: player.nome_completo,
    createdAt: new Date().toISOString(),
  });
  // Set before the render, which then locks the board and marks the cell.
  sending = cell;
  say();
  render();
  const client = await getBackend();
  const move = { from: player.id, to: opponentId, text: content };
  const id = client && (await answerWithin(patience, sendText(client, move)));
  sending = undefined;
  if (id) {
    // Stands in until the read below brings the stored row with the same id, which replaces it.
    const row = {
      id,
      content,
      sender_id: player.id,
      receiver_id: opponentId,
      read_at: null,
      created_at: '',
    };
    // The other's answer may have been heard already: her own move stands before it.
    if (isNew(messages)(row)) messages.splice(place, 0, row);
  }
  render();
  if (!id) say(sendFailure, 'err');
  await loadOnlineMatch();
  // Only the answer may have been lost: a move that the school holds after all is no failure.
  if (!id && messages.some((message) => message.content === content)) say();
}

export async function startOnlineMatch(): Promise<void> {
  openTable('online', (cell) => void playOnlineMove(cell));
  part('online-empty-state').classList.toggle('hidden', linkIsWhole);
  if (!matchId)
    setTexts({ 'board-caption': 'Nenhum identificador de partida online foi encontrado.' });
  const found = backendConfigured() ? await hydrateIdentity() : null;
  // An admin counts as nobody here and gets the login wording.
  player = found?.role === 'admin' ? null : found;
  if (!player || !linkIsWhole) return render();

  const filter = `receiver_id=eq.${player.id}`;
  // Listening starts before the first read, so a message sent between the two isn't missed;
  // `isNew` keeps one that comes both ways from counting twice.
  listenLive<MatchMessage>({
    channel: `ttt-board-${player.id}-${matchId}`,
    tables: [{ table: 'chat_messages', event: 'INSERT', filter, hear: handleRealtimeMessage }],
    catchUp: loadOnlineMatch,
  });
  await loadOnlineMatch();
}
