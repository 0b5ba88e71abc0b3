/*
 * Tests the guard, the answer sheet and the choice of a template without a real page or server.
 * The guard runs on a staged page whose events and clock the tests drive, and what it tells is
 * collected as strings. The answer sheet gets fresh storage for each test and a save function with
 * scripted delays and failures, so a reload, a second tab or a classmate is just another sheet on
 * the same storage.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { stagedPage } from '../../tests/help/staged-page.ts';
import { memoryStorage } from '../../tests/help/memory-storage.ts';
import { pause } from '../platform/pause.ts';
import { local } from '../platform/store.ts';
import { AnswerSheet } from './answer-sheet.ts';
import { KlvExamGuard } from './guard.ts';
import { openRecord } from './record.ts';
import { bestTemplate, type ExamTemplate } from './template.ts';

describe('the guard', () => {
  async function guarded(touch = true) {
    const stage = stagedPage();
    const told: string[] = [];
    const guard = new KlvExamGuard({
      touch,
      page: stage.page,
      onIncident: ({ type, secondsAway }) => told.push(`${type} ${secondsAway}`),
    });
    // The second start must find the guard active and return; otherwise two watchers would run,
    // and stop could reach just one of them.
    await Promise.all([guard.start(), guard.start()]);
    return { ...stage, told, guard };
  }

  test('counts the shortest absence, and one incident of any kind in 1.5 s', async () => {
    const { told, hideFor, blurFor, wait, resizeTo } = await guarded();
    blurFor(240);
    hideFor(200);
    // The 240 ms blur stays under the guard's 250 ms delay, while 200 ms hidden counts, as 0
    // seconds. This blur falls within 1.5 s of that incident and is dropped; the 500 ms after it
    // end the span, so the resize counts.
    blurFor(1000);
    wait(500);
    resizeTo('50%');
    expect(told).toEqual(['saida_app 0', 'split_screen 0']);
  });

  test('lets a window on a desk have any size', async () => {
    const { told, resizeTo } = await guarded(false);
    resizeTo('50%');
    expect(told).toEqual([]);
  });

  test('asks before leaving, and its own question is no second incident', async () => {
    const { told, fire, blurFor } = await guarded();
    expect(fire('beforeunload')).toBe(false);
    blurFor(5000);
    expect(told).toEqual(['saida_pagina 0']);
  });

  test('remembers no absence from before it was stopped', async () => {
    const { told, guard, fire, wait } = await guarded();
    // She is away for 1 s and not back before stop; the focus after the restart must not complete
    // that old absence.
    fire('blur');
    wait(1000);
    await guard.stop();
    expect(fire('beforeunload')).toBe(true);
    await guard.start();
    fire('focus');
    expect(told).toEqual([]);
  });
});

describe('the answer sheet', () => {
  beforeEach(() => void vi.stubGlobal('localStorage', memoryStorage()));

  /** A server at which each request takes the next of these times; a negative one fails. */
  function school(...delays: number[]) {
    const stored: Record<string, string> = {};
    async function save(question: string, letter: string) {
      const delay = delays.shift() ?? 0;
      if (delay < 0) throw new Error('offline');
      await pause(delay);
      stored[question] = letter;
    }
    const open = (student = 'ana') =>
      new AnswerSheet(
        openRecord(local, 'exam', student),
        `of-${student}`,
        { ...stored },
        save,
        () => {},
      );
    return { stored, open };
  }

  test.each(['one tab', 'two tabs'])('the last of two quick choices wins, in %s', async (tabs) => {
    const { stored, open } = school(30, 0);
    const first = open();
    const second = tabs === 'one tab' ? first : open();
    // In one tab B joins the running send, which sees after 30 ms that A is outdated and sends B.
    // In two tabs B arrives first and A overwrites it; the first sheet then finds B in the shared
    // record and sends it again.
    await Promise.all([first.choose('q', 'A'), second.choose('q', 'B')]);
    expect([stored.q, first.stateOf('q')]).toEqual(['B', 'saved']);
  });

  test('a failed choice stays unsaved through a reload and a classmate, and is sent first', async () => {
    const { stored, open } = school(0, -1, -1);
    const sheet = open();
    await sheet.choose('q', 'A');
    await expect(sheet.choose('q', 'C')).rejects.toThrow();
    expect(sheet.stateOf('q')).toBe('failed');
    await expect(sheet.sendUnsaved()).rejects.toThrow();
    // A classmate on the same device must not wipe the choice C that is still waiting.
    open('bia');
    await open().sendUnsaved();
    expect(stored).toEqual({ q: 'C' });
  });

  test('works on a device that stores nothing', async () => {
    vi.stubGlobal('localStorage', undefined);
    const { stored, open } = school(-1);
    const sheet = open();
    await sheet.choose('q', 'D').catch(() => {});
    await sheet.sendUnsaved();
    expect(stored).toEqual({ q: 'D' });
  });

  test('hands in what the server may lack, or may yet overwrite with an older choice', async () => {
    // The four outcomes in order: sure A is saved, late A fails, late B is saved, lost C fails.
    // Late stays in doubt though B arrived, because the failed request with A might still land
    // after it.
    const { open } = school(0, -1, 0, -1);
    const sheet = open();
    await sheet.choose('sure', 'A');
    await sheet.choose('late', 'A').catch(() => {});
    await sheet.choose('late', 'B');
    await sheet.choose('lost', 'C').catch(() => {});
    expect(sheet.inDoubt()).toEqual({ late: 'B', lost: 'C' });
  });
});

test("the group's own template comes first, then the fuller, then the newer", () => {
  const templates = [
    { id: 'own', grupo_turma_id: 'g', active_question_count: 12 },
    { id: 'newer', grupo_turma_id: 'h', active_question_count: 30 },
    { id: 'older', grupo_turma_id: null, active_question_count: 30 },
  ] as ExamTemplate[];
  // Group g gets its own template despite 12 questions against 30. The other two cases match no
  // group, and of the two templates with 30 the one listed first wins.
  const chosen = ['g', 'none', undefined].map((group) => bestTemplate(templates, group)?.id);
  expect(chosen).toEqual(['own', 'newer', 'newer']);
});
