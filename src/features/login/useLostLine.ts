import { useRef, useState } from 'react';
import type { SignInFailure } from '@/native/signIn/SignInError';
import { lostLine } from '@/services/lostLine';
import { noteReach } from '@/services/reach';

/** Continues a sign-in automatically when a lost connection is back, unless that takes too long. */
export function useLostLine() {
  const [isWaiting, setWaiting] = useState(false);
  const giveUp = useRef(() => {});

  const newLine = () => {
    const line = lostLine();
    giveUp.current = line.giveUp;
    return async (): Promise<SignInFailure | undefined> => {
      // Requests to the provider aren't monitored, so the lost connection is reported here.
      noteReach('NETWORK_ERROR');
      setWaiting(true);
      const end = await line.untilGood();
      setWaiting(false);
      return end === 'good' ? undefined : end;
    };
  };
  return { isWaiting, newLine, giveUp: () => giveUp.current() };
}
