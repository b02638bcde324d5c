import { useRef, useState } from 'react';
import { isSecondTap } from '@/native/input/secondTap';
import { awaitFaults, leadToFault } from './faults';

/** What a press does. If it returns a promise, the button can't be pressed again until that has settled. */
export type Press = () => unknown;

/** Identifies what was pressed last. */
let last: object | undefined;

let presses = 0;
/** How often the member has pressed something. Tells what answers a press from what a page opens with. */
export const countPresses = () => presses;

interface Pressing {
  /** The page has disabled it for another reason. */
  isBusy?: boolean;
  /** It continues with what is on the page. If there are errors, the focus moves to the first one. */
  goesOn?: boolean;
}

/** For everything that can be pressed: a second press does nothing while the first one is still working. */
export function usePress(press: Press | undefined, { isBusy = false, goesOn = false }: Pressing = {}) {
  const running = useRef(false);
  const [isRunning, setRunning] = useState(false);

  const pressOnce = async (event?: { nativeEvent: object }) => {
    if (event) {
      // A double tap is meant for the first button: the page may have changed below the finger since.
      if (isSecondTap(event) && last !== running) return;
      last = running;
    }
    if (running.current || isBusy) return;
    presses += 1;
    if (goesOn) awaitFaults();
    const result = press?.();
    if (goesOn) setTimeout(leadToFault);
    if (!(result instanceof Promise)) return;
    running.current = true;
    setRunning(true);
    await result.finally(() => {
      running.current = false;
      setRunning(false);
      if (goesOn) setTimeout(leadToFault);
    });
  };
  return { pressOnce, isBusy: isBusy || isRunning };
}
