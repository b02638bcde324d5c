import { startStopwatch } from '@/native/device/stopwatch';
import { TIME_TO_LEAVE } from '@/native/device/timeToLeave';
import { whenOver } from '@/native/device/whenOver';
import { whenReached } from './reach';

/** What a seemingly good connection loses this often will not get through. */
const TRIES = 3;

/** For something that the connection has cut off: when to try it again, and when to stop trying. */
export function lostLine() {
  let tries = 0;
  let stop = () => {};
  /** Since the connection was first lost. */
  let passed = () => 0;
  const isLate = () => passed() >= TIME_TO_LEAVE;
  return {
    /** Waits until the connection is good, unless it has already failed too often. */
    async untilGood(): Promise<'good' | 'offline' | 'late' | 'closed'> {
      if (!tries) passed = startStopwatch();
      tries += 1;
      if (tries > TRIES) return 'offline';
      return new Promise(resolve => {
        let stopListening = () => {};
        const endWith = (end: 'good' | 'late' | 'closed') => {
          stopListening();
          stopLooking();
          resolve(end);
        };
        const stopLooking = whenOver(isLate, () => endWith('late'));
        // A device that has slept may be online before the next look.
        stopListening = whenReached(() => endWith(isLate() ? 'late' : 'good'));
        stop = () => endWith('closed');
      });
    },
    giveUp: () => stop(),
  };
}
