// Sixty steps to the second, on a screen of any rate.

const stepMs = 1000 / 60;
/** After a stall the world doesn't run ahead unseen. */
const mostAtOnce = 4;

/** Gives a function that is told each frame's time, and tells how many steps are due. */
export function startPace(): (now: number) => number {
  let before: number | undefined;
  // A quarter of a step in hand: frames that come a little early or late still get one step each.
  let owed = 0.25;
  return (now) => {
    owed += before === undefined ? 1 : (now - before) / stepMs;
    before = now;
    const due = Math.floor(owed);
    owed -= due;
    return Math.min(due, mostAtOnce);
  };
}
