// A page and its clock for tests of the guards' rules.
import type { Surroundings } from '../../src/frame/absence/detector.ts';

export function stagedPage() {
  // A real event target with writable fields, so listeners work as on a page while the test
  // decides what they read.
  const document = Object.assign(new EventTarget(), {
    hidden: false,
    activeElement: null as Element | null,
  });
  const window = new EventTarget();
  const timers = new Set<{ at: number; action: () => void }>();
  let now = 100_000;
  let metric: string | null = null;

  const page: Surroundings = {
    document,
    window,
    now: () => now,
    measure: () => metric,
    after(milliseconds, action) {
      const timer = { at: now + milliseconds, action };
      timers.add(timer);
      return () => timers.delete(timer);
    },
  };

  const fire = (type: string) => window.dispatchEvent(new Event(type, { cancelable: true }));
  const setHidden = (hidden: boolean) => {
    // Changed before the event, as handlers read `hidden` when they are called.
    document.hidden = hidden;
    document.dispatchEvent(new Event('visibilitychange'));
  };

  // Time moves one millisecond at a time, so timers fire in the order they fall due, also those
  // set by another timer during the wait. From 100000, a timer of 20 fires when `now` is 100020,
  // even within `wait(50)`.
  function wait(milliseconds: number): void {
    for (const end = now + milliseconds; now < end;) {
      now += 1;
      // Deleted before it runs, so a timer fires once even if its action waits again.
      for (const timer of timers) if (timer.at <= now && timers.delete(timer)) timer.action();
    }
  }

  return {
    page,
    fire,
    wait,
    setHidden,
    hideFor(milliseconds: number) {
      setHidden(true);
      wait(milliseconds);
      setHidden(false);
    },
    blurFor(milliseconds: number) {
      fire('blur');
      wait(milliseconds);
      fire('focus');
    },
    resizeTo(share: string | null) {
      metric = share;
      fire('resize');
    },
    focusOn(tag: string) {
      // Understands only plain selectors joined by ", ": with the tag "textarea", "input,
      // textarea" matches. `closest` gives a boolean too, enough for a check of truth.
      const is = (selector: string) => selector.split(', ').includes(tag);
      document.activeElement = { matches: is, closest: is } as unknown as Element;
    },
  };
}

export type Stage = ReturnType<typeof stagedPage>;
