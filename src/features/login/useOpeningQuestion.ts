import { useState } from 'react';
import { startStopwatch } from '@/native/device/stopwatch';
import { whenOver } from '@/native/device/whenOver';

/** In milliseconds. After this time, somebody else may be using the device. */
const PATIENCE = 60_000;

type Answer = (isWanted: boolean) => void;

/** Asks whether to open the plan of the member who has signed in. `answer` is undefined while nothing is asked. */
export function useOpeningQuestion() {
  const [answer, setAnswer] = useState<Answer>();

  const isWanted = (attempt: AbortSignal) =>
    new Promise<boolean>(resolve => {
      const passed = startStopwatch();
      const isOver = () => attempt.aborted || passed() > PATIENCE;
      const end = (isYes: boolean) => {
        stopLooking();
        setAnswer(undefined);
        resolve(isYes && !isOver());
      };
      const stopLooking = whenOver(isOver, () => end(false));
      setAnswer(() => end);
    });
  return { answer, isWanted };
}
