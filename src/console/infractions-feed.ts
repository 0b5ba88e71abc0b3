// The place that the console keeps for the infractions feed, which is another room's. The feed
// fills `guard-bell-btn` (with `guard-badge`), `db-guard-badge-tab`, `db-panel-guard` and
// `db-panel-records`; the ways to it appear only when the page hands one to `startConsole`.
import type { MergedStudent } from './roster/merge.ts';

export interface InfractionsFeed {
  /** After every load of the roster, and so never for anybody but the teacher. */
  setStudents(students: MergedStudent[]): void;
  /** The top bar's button and the menu's entry. */
  openGuardPanel(): void;
  /** A dashboard has opened, or has changed its tab. */
  showStudent(student: MergedStudent, tab: 'quiz' | 'chat' | 'guard' | 'records'): void;
}
