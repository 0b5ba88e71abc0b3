// What a step in the browser's history means on the home page.
//
// The page keeps an entry of its own below the one that the reader sees, so that a step back on the
// landing asks before it leaves. An open shelf lies on top of both:
//
//   … before the library | landing-root | landing-guard | content

export interface HistoryEntry {
  klvAppScreen?: 'landing-root' | 'landing-guard' | 'content';
  /** The open shelf of a "content" entry. */
  groupKey?: string;
}

export interface Step {
  /** State of the entry that was stepped to. */
  to: HistoryEntry | null;
  /** A window such as the settings panel lies over the page. */
  windowOpen: boolean;
  screen: 'landing' | 'shelf' | null;
  exitConfirmed: boolean;
}

export type Answer =
  | 'closeWindow'
  /** Put the open shelf's entry back on top. */
  | 'keepShelf'
  | 'closeShelf'
  | 'reopenShelf'
  /** Put the guard back in place. */
  | 'guard'
  | 'askToLeave';

export function answerStep({ to, windowOpen, screen, exitConfirmed }: Step): Answer[] {
  if (windowOpen) return ['closeWindow', screen === 'shelf' ? 'keepShelf' : 'guard'];
  // A shelf that had taken the guard's place leaves the landing without one.
  if (screen === 'shelf') {
    return to?.klvAppScreen === 'landing-root' ? ['closeShelf', 'guard'] : ['closeShelf'];
  }
  if (screen === null) return [];
  if (to?.klvAppScreen === 'content' && to.groupKey) return ['reopenShelf'];
  return exitConfirmed ? [] : ['askToLeave', 'guard'];
}
