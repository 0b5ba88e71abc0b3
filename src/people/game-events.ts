// Invitations, answers and moves of a game travel as direct messages: a mark, then a JSON object.
import { newUuid } from '../platform/ids.ts';

export const GAME_ID = 'tic_tac_toe';
export const PREFIX = 'KLV_GAME::';
export const INVITE_TTL_MS = 120_000;

export type Side = 'X' | 'O';

/** Another device wrote it: any field may be missing, or be something else. */
export interface GameEventEnvelope {
  scope?: string;
  v?: number;
  game?: string;
  kind?: 'invite' | 'accept' | 'decline' | 'move';
  matchId?: string;
  inviterId?: string;
  inviterName?: string;
  inviterSerie?: string;
  inviterSide?: string;
  inviteeId?: string;
  inviteeName?: string;
  inviteeSerie?: string;
  inviteId?: string;
  cell?: number;
  side?: string;
  playerId?: string;
  playerName?: string;
  createdAt?: string | number;
  expiresAt?: string | number;
}

export function serialize(payload?: GameEventEnvelope | null): string {
  if (!payload || typeof payload !== 'object') return '';
  try {
    return PREFIX + JSON.stringify({ scope: 'game', v: 1, ...payload });
  } catch {
    return PREFIX;
  }
}

export function parse(content: unknown): GameEventEnvelope | null {
  if (typeof content !== 'string' || !content.startsWith(PREFIX)) return null;
  try {
    const payload = JSON.parse(content.slice(PREFIX.length)) as GameEventEnvelope | null;
    return payload?.scope === 'game' ? payload : null;
  } catch {
    return null;
  }
}

const isTicTacToeEvent = (payload?: GameEventEnvelope | null): boolean => payload?.game === GAME_ID;

/** The tic-tac-toe event that a message carries, if it carries one. */
export function gameEventOf(message: { content: unknown }): GameEventEnvelope | null {
  const payload = parse(message.content);
  return isTicTacToeEvent(payload) ? payload : null;
}

/** What the teacher reads in place of the event's code. */
export const gameLabel = '🎮 Jogo da velha';

export const createMatchId = newUuid;

export const normalizeSide = (value: unknown): Side => (value === 'O' || value === 'o' ? 'O' : 'X');

/** In milliseconds; 0 for whatever is no time. */
export const timeOf = (value: unknown): number =>
  typeof value === 'string' || typeof value === 'number' ? new Date(value).getTime() || 0 : 0;

/** In milliseconds; 0 when none can be told. */
export function getInviteExpiry(payload?: GameEventEnvelope | null): number {
  const created = timeOf(payload?.createdAt);
  return timeOf(payload?.expiresAt) || (created && created + INVITE_TTL_MS);
}

export function isInviteExpired(payload?: GameEventEnvelope | null, nowTs?: number): boolean {
  const expiry = payload?.kind === 'invite' ? getInviteExpiry(payload) : 0;
  return expiry !== 0 && expiry <= (Number(nowTs) || Date.now());
}

export interface MatchLink {
  mode?: 'local' | 'online';
  matchId?: string;
  opponentId?: string;
  /** The side of whoever will open the link. */
  side?: string;
  inviteId?: string;
}

export function buildTicTacToeHref(basePath: string, options: MatchLink = {}): string {
  const parameters = {
    mode: options.mode,
    match: options.matchId,
    opponent: options.opponentId,
    side: options.side && normalizeSide(options.side),
    invite: options.inviteId,
  };
  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(parameters)) if (value) query.set(name, value);
  return String(query) ? `${basePath}?${query}` : basePath;
}

const service = {
  GAME_ID,
  PREFIX,
  serialize,
  parse,
  isTicTacToeEvent,
  createMatchId,
  normalizeSide,
  INVITE_TTL_MS,
  getInviteExpiry,
  isInviteExpired,
  buildTicTacToeHref,
};

declare global {
  var KLVGameEvents: typeof service | undefined;
}

globalThis.KLVGameEvents = service;
