import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { wasBackEndOut, wasPlanReached, whenReached } from '@/services/reach';

/** In milliseconds, before each further try: what fails again and again is left in peace. */
const PAUSES = [500, 3000, 10_000, 30_000, 60_000];
/** The first of these pauses where a back end is out of order: all its members wait for it. */
const AT_OUTAGES = 2;

interface Rules {
  /** Also where the line is not to blame: nothing else can be done meanwhile. */
  always?: boolean;
}

/**
 * Asks again by itself, so that nobody has to press for it: what a bad line has lost as soon as the plan can be reached,
 * and what a broken back end has kept away after a while. Returns whether it was the line.
 */
export function useAskAgain(
  state: 'loading' | 'failed' | (string & {}),
  askAgain: (() => unknown) | undefined,
  { always = false }: Rules = {},
) {
  const [isAsking, setAsking] = useState(false);
  const now = isAsking ? 'loading' : state;
  const hasFailed = now === 'failed';
  const [failure, setFailure] = useState({ hasFailed: false, isLost: false, isOutage: false });
  if (hasFailed !== failure.hasFailed)
    setFailure({
      hasFailed,
      isLost: hasFailed ? !wasPlanReached() : failure.isLost,
      isOutage: hasFailed && wasBackEndOut(),
    });
  const tries = useRef(0);
  const ask = useEffectEvent(async () => {
    setAsking(true);
    await askAgain?.();
    setAsking(false);
  });
  const isSoon = always || failure.isLost;
  const isWaiting = hasFailed && askAgain !== undefined && (isSoon || failure.isOutage);

  useEffect(() => {
    if (now === 'loading' || hasFailed) return;
    // A page may find only now that what it shows is old: that is no answer.
    const timer = setTimeout(() => {
      tries.current = 0;
    });
    return () => clearTimeout(timer);
  }, [now, hasFailed]);
  useEffect(() => {
    if (!isWaiting) return;
    let stop = () => {};
    const pause = PAUSES[Math.min(tries.current + (isSoon ? 0 : AT_OUTAGES), PAUSES.length - 1)];
    tries.current += 1;
    const timer = setTimeout(() => {
      stop = whenReached(() => void ask());
    }, pause);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [isWaiting, isSoon]);
  return failure.isLost;
}
