/** In milliseconds: by how much a device may set its own clock right. */
const CORRECTION = 60_000;

/**
 * Returns a function that tells how many milliseconds have passed since. Somebody may have put the clock back, and the
 * device's other measure of time may stand still while it sleeps, so the longer time counts. If the clock was put back,
 * nobody knows how much time has passed, and the answer is infinite.
 */
export function startStopwatch() {
  const [date, running] = [Date.now(), performance.now()];
  return () => {
    const byClock = Date.now() - date;
    const awake = performance.now() - running;
    return byClock < awake - CORRECTION ? Number.POSITIVE_INFINITY : Math.max(byClock, awake);
  };
}
