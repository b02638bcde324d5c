/**
 * Calls `look` every `interval` milliseconds, also in a tab behind others. There, browsers slow down the page's own timers to
 * one look a minute, but not those of a worker.
 */
export function onWorkersTick(interval: number, look: () => void) {
  const address = URL.createObjectURL(new Blob([`setInterval(() => postMessage(0), ${interval})`]));
  const worker = new Worker(address);
  worker.onmessage = look;
  return () => {
    worker.terminate();
    URL.revokeObjectURL(address);
  };
}
