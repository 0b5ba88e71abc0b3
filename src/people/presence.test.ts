/*
 * Checks presence on a clock moved by hand, against stubs for the backend and the live channel.
 * One mock counts the writes; the other hands back the listener through which news is fed in. The
 * stubbed reader has a student's token, so a beat reaches its write before any await.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { isOnline, startHeartbeat, watchPresence } from './presence.ts';

const { upsertWithKeepalive, listenLive } = vi.hoisted(() => ({
  upsertWithKeepalive: vi.fn(),
  listenLive: vi.fn(),
}));
vi.mock('../platform/backend.ts', () => ({
  upsertWithKeepalive,
  studentToken: () => 'token',
  getBackend: async () => null,
}));
vi.mock('../platform/live.ts', () => ({ listenLive }));
vi.mock('./reader.ts', () => ({ hasAccountSession: () => false, readerOfDevice: () => 'ana' }));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const ago = (milliseconds: number) => new Date(Date.now() - milliseconds).toISOString();

test('online is who was seen less than two minutes ago', () => {
  // The limit itself is already offline, a time ahead of this clock is online, and an unreadable
  // date gives NaN, for which the comparison is false.
  const times = [ago(119_999), ago(-5000), ago(120_000), '', null, 'ontem'];
  expect(times.map((time) => isOnline(time))).toEqual([true, true, false, false, false, false]);
});

test('the heart beats every minute, only while the page is visible', () => {
  const page = Object.assign(new EventTarget(), { hidden: false });
  vi.stubGlobal('document', page).stubGlobal('navigator', { onLine: true });
  const beatsAfter = (hidden: boolean, milliseconds: number) => {
    Object.assign(page, { hidden }).dispatchEvent(new Event('visibilitychange'));
    vi.advanceTimersByTime(milliseconds);
    return upsertWithKeepalive.mock.calls.length;
  };
  startHeartbeat();
  // The start beats at once and the first minute adds a second beat; ten hidden minutes add none,
  // and showing the page again beats without waiting.
  expect([beatsAfter(false, 60_000), beatsAfter(true, 600_000), beatsAfter(false, 0)]).toEqual([
    2, 2, 3,
  ]);
});

test('whoever falls silent turns offline, without any news', () => {
  const show = vi.fn();
  watchPresence({ channel: 'dots', show });
  listenLive.mock.lastCall![0].tables[0].hear({ id: 'bia', last_seen: ago(0) });
  // Reviews run every 5 seconds: the one at 120 drops bia, the one at 125 finds nothing new and
  // stays silent.
  vi.advanceTimersByTime(125_000);
  expect(show.mock.calls).toEqual([[new Set(['bia'])], [new Set()]]);
});
