// How the chats and the bell tell when something was written.
import { formatDate, formatDayAndMonth, formatTime } from '../school/wording.ts';

export const day = 24 * 60 * 60 * 1000;

type Moment = string | number | Date;

export const isSameDay = (one: Moment, other: Moment): boolean =>
  new Date(one).toDateString() === new Date(other).toDateString();

/** Over a day of a conversation. */
export function conversationDay(time: string, now = new Date()): string {
  if (isSameDay(time, now)) return 'HOJE';
  if (isSameDay(time, new Date(now).setDate(now.getDate() - 1))) return 'ONTEM';
  return formatDayAndMonth(time).toUpperCase();
}

/** Over a day of the guild's room. */
export const roomDay = (time: string, now = new Date()): string =>
  isSameDay(time, now) ? 'Hoje' : formatDate(time);

/** The bell counts periods of 24 hours, not days of the calendar. */
export function formatNotifTime(time: string, now = new Date()): string {
  const periods = Math.floor((now.getTime() - Date.parse(time)) / day);
  return periods === 0 ? formatTime(time) : periods === 1 ? 'ontem' : formatDate(time).slice(0, 5);
}

export const byCreation = (one: { created_at: string }, other: { created_at: string }): number =>
  Date.parse(one.created_at) - Date.parse(other.created_at);
