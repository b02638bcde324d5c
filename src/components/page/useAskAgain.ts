import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { wasPlanReached, whenReached } from '@/services/reach';

/** In milliseconds, before each further try: what fails again and again is left in peace. */
const PAUSES = [500, 3000, 10_000, 30_000, 60_000];

interface Rules {
  /** Also where the line is not to blame: nothing else can be done meanwhile. */
  always?: boolean;
}

/**
 * Asks again by itself for what a bad line has lost, as soon as the plan can be reached: nobody has to press for that.
 * Tells whether it was the line.
 */
export function useAskAgain(
  state: 'loading' | 'failed' | (string & {}),
  askAgain: (() => unknown) | undefined,
  { always = false }: Rules = {},
) {
  const hasFailed = state === 'failed';
  const [failure, setFailure] = useState({ hasFailed: false, isLost: false });
  if (hasFailed !== failure.hasFailed)
    setFailure({ hasFailed, isLost: hasFailed ? !wasPlanReached() : failure.isLost });
  const tries = useRef(0);
  const ask = useEffectEvent(() => askAgain?.());
  const isWaiting = hasFailed && askAgain !== undefined && (always || failure.isLost);

  useEffect(() => {
    if (state === 'loading' || hasFailed) return;
    // A page may find only now that what it shows is old: that is no answer.
    const timer = setTimeout(() => {
      tries.current = 0;
    });
    return () => clearTimeout(timer);
  }, [state, hasFailed]);
  useEffect(() => {
    if (!isWaiting) return;
    let stop = () => {};
    const pause = PAUSES[Math.min(tries.current, PAUSES.length - 1)];
    tries.current += 1;
    const timer = setTimeout(() => {
      stop = whenReached(() => void ask());
    }, pause);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [isWaiting]);
  return failure.isLost;
}
