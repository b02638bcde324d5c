import { useState } from 'react';
import { startStopwatch } from '@/native/device/stopwatch';
import { whenOver } from '@/native/device/whenOver';
import { isSeen } from '@/native/page/isSeen';
import { SignInError } from '@/native/signIn/SignInError';

/** In milliseconds. After this time, somebody else may be using the device. */
const PATIENCE = 2 * 60_000;

/**
 * Before a plan opens: the member may have given up on a slow line and left, or have typed their password in a window that
 * somebody else has opened. `answer` is undefined while nothing is asked.
 */
export function useOpeningQuestion() {
  const [answer, setAnswer] = useState<(isYes: boolean) => void>();

  const ask = () =>
    new Promise<void>((resolve, reject) => {
      const passed = startStopwatch();
      const isOver = () => passed() > PATIENCE;
      const end = (isYes: boolean) => {
        stopLooking();
        setAnswer(undefined);
        if (isOver()) reject(new SignInError('unanswered'));
        else if (isYes) resolve();
        else reject(new SignInError('closed'));
      };
      const stopLooking = whenOver(isOver, () => end(false));
      setAnswer(() => end);
    });
  return {
    answer,
    /** Fails unless the member sees the page, or wants to open the plan. `passed` tells how long they have been signing in. */
    makeSure: async (passed: () => number) => {
      if (!(await isSeen(passed))) await ask();
    },
  };
}
