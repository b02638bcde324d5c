import { whenReached } from './reach';

/** What gets lost so often on a line that seems good doesn't come through it. */
const TRIES = 3;

/** Of one thing that the line has cut: when to try it again, and when no longer. */
export function lostLine() {
  let tries = 0;
  let stop = () => {};
  return {
    /** Waits for the line, unless it has lost this too often. */
    async untilGood(): Promise<'good' | 'offline' | 'closed'> {
      tries += 1;
      if (tries > TRIES) return 'offline';
      return new Promise(resolve => {
        const giveUp = whenReached(() => resolve('good'));
        stop = () => {
          giveUp();
          resolve('closed');
        };
      });
    },
    giveUp: () => stop(),
  };
}
