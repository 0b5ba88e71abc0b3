// Notices that the reader has left: for another app, for a floating window, for a part of the screen.
// An incident is an accusation, so whatever has an innocent cause is none.
import { focusStaysInPage, guardsOnDuty, measureWindow } from './window.ts';

export type IncidentType = 'saida_app' | 'janela_flutuante' | 'split_screen' | 'saida_pagina';

export interface Incident {
  type: IncidentType;
  secondsAway: number;
}

/** Times are milliseconds. */
export interface DetectorOptions {
  /** A page hidden for less than this was not left. */
  shortestAbsence: number;
  /** A lost focus counts from this long after it was lost. */
  blurDelay: number;
  /** The window is measured once it has kept its size this long; 0 measures at once. */
  settling: number;
  onAbsence(incident: Incident): void;
  /** How much of the screen is left, or null at full size. */
  onMeasure(metric: string | null): void;
}

export interface Surroundings {
  document: EventTarget & Pick<Document, 'hidden' | 'activeElement'>;
  window: EventTarget & { visualViewport?: EventTarget | null };
  now(): number;
  /** Gives the way to call it off. */
  after(milliseconds: number, action: () => void): () => void;
  measure(): string | null;
}

export const thisPage = (): Surroundings => ({
  document,
  window,
  now: Date.now,
  after(milliseconds, action) {
    const timer = setTimeout(action, milliseconds);
    return () => clearTimeout(timer);
  },
  measure: measureWindow,
});

/** The browser's question before leaving takes the focus; no timer runs until it is answered. */
const afterLeavePrompt = 1000;

const editable = 'input, textarea, select, [contenteditable]:not([contenteditable="false"])';

/** Watches until the returned function is called, which forgets everything. */
export function watchAbsence(options: DetectorOptions, page: Surroundings): () => void {
  const { document, window } = page;
  let awaySince: number | null = null;
  let reduced = false;
  let prompting = false;
  let left = false;
  const timers = { blur() {}, resize() {}, prompt() {} };

  function restart(name: keyof typeof timers, delay: number, action: () => void): void {
    timers[name]();
    timers[name] = page.after(delay, action);
  }

  function comeBack(type: IncidentType, shortest: number): void {
    if (awaySince === null || document.hidden) return;
    const away = page.now() - awaySince;
    awaySince = null;
    if (away >= shortest) options.onAbsence({ type, secondsAway: Math.round(away / 1000) });
  }

  function measure(): void {
    // The on-screen keyboard takes its room from the page.
    if (document.hidden || (!reduced && document.activeElement?.closest(editable))) return;
    const metric = page.measure();
    reduced = metric !== null;
    options.onMeasure(metric);
  }

  const onResize = () =>
    options.settling ? restart('resize', options.settling, measure) : measure();

  const listeners: [EventTarget | null | undefined, string, () => void][] = [
    [document, 'visibilitychange', onVisibility],
    [window, 'blur', onBlur],
    [window, 'focus', onFocus],
    [window, 'resize', onResize],
    [options.settling ? window.visualViewport : null, 'resize', onResize],
    [window, 'beforeunload', onLeavePrompt],
    [window, 'pagehide', onLeft],
    [window, 'pageshow', () => (left = false)],
  ];

  function onVisibility(): void {
    if (!document.hidden) comeBack('saida_app', options.shortestAbsence);
    else if (!left) awaySince = page.now();
  }

  function onBlur(): void {
    if (prompting || left) return;
    restart('blur', options.blurDelay, () => {
      if (!document.hidden && !focusStaysInPage(document.activeElement)) awaySince ??= page.now();
    });
  }

  function onFocus(): void {
    timers.blur();
    comeBack('janela_flutuante', 0);
  }

  function onLeavePrompt(): void {
    timers.blur();
    awaySince = null;
    prompting = true;
    restart('prompt', afterLeavePrompt, () => (prompting = false));
  }

  /** The browser may keep the page for the way back; she was elsewhere in the library meanwhile. */
  function onLeft(): void {
    timers.blur();
    awaySince = null;
    left = true;
  }

  for (const [target, type, listener] of listeners) target?.addEventListener(type, listener);
  guardsOnDuty.add(listeners);
  return () => {
    for (const [target, type, listener] of listeners) target?.removeEventListener(type, listener);
    for (const callOff of Object.values(timers)) callOff();
    guardsOnDuty.delete(listeners);
  };
}
