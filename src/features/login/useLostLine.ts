import { useRef, useState } from 'react';
import type { SignInFailure } from '@/native/SignInError';
import { noteReach, whenReached } from '@/services/reach';

/** What gets lost so often on a line that seems good doesn't come through it. */
const TRIES = 3;
/** In milliseconds. After that, somebody else may sit at the screen. */
const PATIENCE = 5 * 60_000;

/** Lets a sign-in go on by itself when the line that has lost a part of it is good again. */
export function useLostLine() {
  const [isWaiting, setWaiting] = useState(false);
  const stop = useRef(() => {});

  const newLine = () => {
    let tries = 0;
    return async (): Promise<SignInFailure | undefined> => {
      tries += 1;
      if (tries > TRIES) return 'offline';
      // The provider's own answers tell nobody else of the line.
      noteReach('NETWORK_ERROR');
      setWaiting(true);
      const since = Date.now();
      const end = await new Promise<SignInFailure | undefined>(resolve => {
        const giveUp = whenReached(() => resolve(Date.now() - since < PATIENCE ? undefined : 'late'));
        stop.current = () => {
          giveUp();
          resolve('closed');
        };
      });
      setWaiting(false);
      return end;
    };
  };
  return { isWaiting, newLine, giveUp: () => stop.current() };
}
