// The app guard's rules: which absences of a reader become incidents, and when one is over.
import {
  watchAbsence,
  type Incident,
  type IncidentType,
  type Surroundings,
} from '../../frame/absence/detector.ts';
import { ledOutEvent } from '../../frame/absence/window.ts';
import { secondsBetween } from '../../frame/reading-history/log.ts';

const GRACE_LOAD_MS = 2200;
const GRACE_EXIT_MS = 1500;
const DEDUPE_MS = 1800;
/** Longest way out: a cheap phone takes its time to open another application. */
const LEADING_OUT_MS = 10_000;

export interface ReadingIncident extends Incident {
  /** Of a split screen: how much of the screen was left at the last measure. */
  metric?: string;
  /** The book itself had led her out. */
  ledOut?: boolean;
}

export interface Closing {
  reason: string;
  confirmed: boolean;
  seconds: number;
  metric: string;
}

export interface GuardDuties {
  touch: boolean;
  /** Writes the incident down and gives the way to complete it. */
  record(incident: ReadingIncident): (closing: Closing) => void;
  /** `count` is its number on this page. */
  show(incident: ReadingIncident, count: number): void;
}

/** Gives the way to close the incident on show, which answers false while the window is reduced. */
export function guardReading({ touch, record, show }: GuardDuties, page: Surroundings) {
  let current: (ReadingIncident & { at: number; complete(closing: Closing): void }) | null = null;
  let last: { type?: IncidentType; at: number } = { at: 0 };
  let violations = 0;
  let splitReported = false;
  let ledOutAt = -Infinity;
  page.window.addEventListener(ledOutEvent, () => (ledOutAt = page.now()));

  function registerIncident(incident: ReadingIncident): void {
    const { type } = incident;
    const at = page.now();
    if (current?.type === type) return;
    // In a split screen the other half takes the focus; that is the same incident.
    if (type === 'janela_flutuante' && (current?.type === 'split_screen' || page.measure())) return;
    if (last.type === type && at - last.at < DEDUPE_MS) return;
    last = { type, at };
    violations += 1;
    current = { ...incident, at, complete: record(incident) };
    show(incident, violations);
  }

  /** Who did what her book offers is accused of nothing; the teacher can still read of it. */
  function onAbsence(incident: Incident): void {
    const leftAt = page.now() - incident.secondsAway * 1000;
    const ledOut = leftAt - ledOutAt < LEADING_OUT_MS;
    ledOutAt = -Infinity;
    if (ledOut) record({ ...incident, ledOut });
    else registerIncident(incident);
  }

  function onMeasure(metric: string | null): void {
    const begins = !splitReported;
    splitReported = metric !== null;
    if (!metric) return;
    if (begins) registerIncident({ type: 'split_screen', secondsAway: 0, metric });
    if (current?.type === 'split_screen') current.metric = metric;
  }

  page.after(GRACE_LOAD_MS, () => {
    const delays = { shortestAbsence: GRACE_EXIT_MS, blurDelay: touch ? 500 : 350, settling: 750 };
    watchAbsence({ ...delays, onAbsence, onMeasure }, page);
    page.after(600, () => page.document.hidden || onMeasure(page.measure()));
  });

  return function finalizeIncident(reason: string, confirmed: boolean): boolean {
    if (!current) return true;
    const split = current.type === 'split_screen';
    if (split && page.measure()) return false;
    const seconds = split ? secondsBetween(current.at, page.now()) : current.secondsAway;
    current.complete({ reason: reason.trim(), confirmed, seconds, metric: current.metric ?? '' });
    if (split) splitReported = false;
    current = null;
    return true;
  };
}
