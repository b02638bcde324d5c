import { whenReached } from './reach';

/** What a seemingly good connection loses this often will not get through. */
const TRIES = 3;

/** For something that the connection has cut off: when to try it again, and when to stop trying. */
export function lostLine() {
  let tries = 0;
  let stop = () => {};
  return {
    /** Waits until the connection is good, unless it has already failed too often. */
    async untilGood(): Promise<'good' | 'offline' | 'closed'> {
      tries += 1;
      if (tries > TRIES) return 'offline';
      return new Promise(resolve => {
        const stopListening = whenReached(() => resolve('good'));
        stop = () => {
          stopListening();
          resolve('closed');
        };
      });
    },
    giveUp: () => stop(),
  };
}
