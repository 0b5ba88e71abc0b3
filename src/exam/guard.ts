// Watches over an exam. It only tells the page; what an incident costs is the page's business.
import {
  thisPage,
  watchAbsence,
  type Incident,
  type Surroundings,
} from '../frame/absence/detector.ts';
import { isTouchDevice } from '../frame/absence/window.ts';

const throttle = 1500;

export interface ExamGuardOptions {
  onIncident?(incident: Incident): unknown;
  page?: Surroundings;
  touch?: boolean;
}

export class KlvExamGuard {
  readonly #options: ExamGuardOptions;
  readonly #page: Surroundings;
  /**
   * Doubles as the active flag: it holds the function that ends the watch, and null while the
   * guard is stopped.
   */
  #stopWatching: (() => void) | null = null;
  #lastIncidentAt = 0;
  #wakeLock: WakeLockSentinel | null = null;

  constructor(options: ExamGuardOptions = {}) {
    this.#options = options;
    this.#page = options.page ?? thisPage();
  }

  get active(): boolean {
    return this.#stopWatching !== null;
  }

  async start(): Promise<void> {
    if (this.active) return;
    // Set before the first await, so a second start that comes meanwhile returns at the check
    // above.
    this.#stopWatching = watchAbsence(
      {
        shortestAbsence: 0,
        blurDelay: 250,
        settling: 0,
        onAbsence: (incident) => this.#emitIncident(incident),
        onMeasure: (metric) => {
          const touch = this.#options.touch ?? isTouchDevice();
          // Counts with touch alone: a resized window on a desk is no incident.
          if (metric && touch) this.#emitIncident({ type: 'split_screen', secondsAway: 0 });
        },
      },
      this.#page,
    );
    this.#page.window.addEventListener('beforeunload', this.#onBeforeUnload);
    await this.requestFullscreen();
    await this.requestWakeLock();
  }

  async stop(): Promise<void> {
    this.#stopWatching?.();
    this.#stopWatching = null;
    this.#page.window.removeEventListener('beforeunload', this.#onBeforeUnload);
    await this.#holdWakeLock(null);
  }

  async requestFullscreen(): Promise<void> {
    try {
      if (!document.fullscreenElement) await document.documentElement.requestFullscreen();
    } catch {
      // Refused or not offered; the exam goes on without.
    }
  }

  /** A screen that goes dark while she thinks would count as leaving. */
  async requestWakeLock(): Promise<void> {
    try {
      await this.#holdWakeLock(await navigator.wakeLock.request('screen'));
      // stop may have run while the request was pending and found no lock to release; one that
      // arrives late is let go here.
      if (!this.active) await this.#holdWakeLock(null);
    } catch {
      // As with the full screen.
    }
  }

  async #holdWakeLock(lock: WakeLockSentinel | null): Promise<void> {
    const earlier = this.#wakeLock;
    // Swapped before the release is awaited, so overlapping calls don't both take the same earlier
    // lock.
    this.#wakeLock = lock;
    await earlier?.release().catch(() => {});
  }

  #emitIncident(incident: Incident): void {
    const now = this.#page.now();
    // One limit for incidents of different kinds, and a dropped one doesn't move the mark: of
    // incidents at 10000, 11000 and 11600 ms the second is dropped, and the third passes, 1600 ms
    // after the first.
    if (now - this.#lastIncidentAt < throttle) return;
    this.#lastIncidentAt = now;
    this.#options.onIncident?.(incident);
  }

  /**
   * An arrow function in a field, so that `this` holds when the window calls it and
   * removeEventListener gets the very function that was added.
   */
  readonly #onBeforeUnload = (event: Event): void => {
    this.#emitIncident({ type: 'saida_pagina', secondsAway: 0 });
    event.preventDefault();
    // Older browsers ask only when this is set.
    Reflect.set(event, 'returnValue', '');
  };
}
