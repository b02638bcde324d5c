/** In milliseconds: how long a page may stay visible on a computer that somebody else has woken. */
const LOOK = 2000;

/**
 * Calls `end` once a time measured with `startStopwatch` is over. A timer for the whole time would stand still while the
 * device sleeps. The returned function stops this.
 */
export function whenOver(isOver: () => boolean, end: () => void) {
  const timer = setInterval(() => {
    if (isOver()) end();
  }, LOOK);
  return () => clearInterval(timer);
}
