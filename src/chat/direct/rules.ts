// What a conversation shows of a message, and what its reader may do with it.
import { PREFIX } from '../../people/game-events.ts';
import type { ChatMessageRow } from '../../people/messages.ts';

export interface Viewer {
  id: string;
  isTeacher: boolean;
}

/** A game's event, also a broken one; the mark before any other object is an ordinary text. */
export function isGameSystemMessage({ content }: Pick<ChatMessageRow, 'content'>): boolean {
  if (!content?.startsWith(PREFIX)) return false;
  try {
    return (
      (JSON.parse(content.slice(PREFIX.length)) as { scope?: string } | null)?.scope === 'game'
    );
  } catch {
    return true;
  }
}

const expiryTexts = {
  image: '🕐 Foto expirada',
  video: '🕐 Vídeo expirado',
  audio: '🕐 Áudio expirado',
};

/** The words that stand in the place of a message which can't be seen any more; else null. */
export function goneText(row: ChatMessageRow, viewer: Viewer, now = Date.now()): string | null {
  if (row.deleted_at) return '🚫 Mensagem apagada';
  if (row.type === 'text') return null;
  if (!row.media_path || Date.parse(row.media_expires_at ?? '') < now) return expiryTexts[row.type];
  const viewed = row.view_once && row.type !== 'audio' && row.viewed_by.includes(viewer.id);
  return viewed && !viewer.isTeacher ? '👁 Visualizado' : null;
}

export function allowedActions(row: ChatMessageRow, readerId: string) {
  const own = row.sender_id === readerId && !row.deleted_at;
  const copy = row.type === 'text' && !row.deleted_at;
  return { copy, edit: own && copy, remove: own };
}

export function fileEnding(name: string): string {
  const ending = name.slice(name.lastIndexOf('.') + 1).replace(/[^a-z0-9]/gi, '');
  return ending.slice(0, 16) || 'bin';
}

export function fmtSize(bytes: number): string {
  if (bytes < 1024) return `${bytes}B`;
  const kilobytes = bytes / 1024;
  return kilobytes < 1024 ? `${kilobytes.toFixed(1)}KB` : `${(kilobytes / 1024).toFixed(1)}MB`;
}

export const clockText = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
