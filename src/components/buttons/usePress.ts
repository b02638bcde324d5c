import { useRef, useState } from 'react';
import { isSecondTap } from '@/native/input/secondTap';
import { awaitFaults, leadToFault } from './faults';

/** What a press does: when it returns a promise, it can't be pressed again until that has settled. */
export type Press = () => unknown;

/** What was pressed last. */
let last: object | undefined;

interface Pressing {
  /** It rests for a reason of the page's own. */
  isBusy?: boolean;
  /** It leads on from what stands on the page. Where something there has to be mended first, the focus goes to it. */
  goesOn?: boolean;
}

/** For whatever is pressed: a second press does nothing while the first one is at work. */
export function usePress(press: Press | undefined, { isBusy = false, goesOn = false }: Pressing = {}) {
  const running = useRef(false);
  const [isRunning, setRunning] = useState(false);

  const pressOnce = async (event?: { nativeEvent: object }) => {
    if (event) {
      // Whoever taps twice means the first button: the page may have turned beneath the finger.
      if (isSecondTap(event) && last !== running) return;
      last = running;
    }
    if (running.current || isBusy) return;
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
