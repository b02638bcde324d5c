import { useRef, useState } from 'react';
import type { SignInFailure } from '@/native/signIn/SignInError';
import { lostLine } from '@/services/lostLine';
import { noteReach } from '@/services/reach';

/** In milliseconds. After that, somebody else may sit at the screen. */
const PATIENCE = 5 * 60_000;

/** Lets a sign-in go on by itself when the line that has lost a part of it is good again. */
export function useLostLine() {
  const [isWaiting, setWaiting] = useState(false);
  const giveUp = useRef(() => {});

  const newLine = () => {
    const line = lostLine();
    giveUp.current = line.giveUp;
    return async (): Promise<SignInFailure | undefined> => {
      // The provider's own answers tell nobody else of the line.
      noteReach('NETWORK_ERROR');
      setWaiting(true);
      const since = Date.now();
      const end = await line.untilGood();
      setWaiting(false);
      if (end !== 'good') return end;
      return Date.now() - since < PATIENCE ? undefined : 'late';
    };
  };
  return { isWaiting, newLine, giveUp: () => giveUp.current() };
}
