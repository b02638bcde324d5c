import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { wasBackEndOut, wasPlanReached, whenReached } from '@/services/reach';

/** In milliseconds, before each retry. They grow, so that persistent failures cause little traffic. */
const PAUSES = [500, 3000, 10_000, 30_000, 60_000];
/** The index of the first pause in an outage, as all members of the plan retry then. */
const AT_OUTAGES = 2;

interface Rules {
  /** Retries other failures too, because the member can do nothing else meanwhile. */
  always?: boolean;
}

/**
 * Retries automatically, so that nobody has to press a button: after a lost connection as soon as the plan
 * can be reached, and after an outage in increasing intervals. Returns whether the connection was lost.
 */
export function useAskAgain(
  state: 'loading' | 'failed' | (string & {}),
  askAgain: (() => unknown) | undefined,
  { always = false }: Rules = {},
) {
  const [isAsking, setAsking] = useState(false);
  /** An answer may come so soon that `isAsking` is never drawn. */
  const [answers, setAnswers] = useState(0);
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
    setAnswers(count => count + 1);
  });
  const isSoon = always || failure.isLost;
  const isWaiting = hasFailed && askAgain !== undefined && (isSoon || failure.isOutage);

  useEffect(() => {
    if (now === 'loading' || hasFailed) return;
    // The page may only now notice that it shows an old answer, which doesn't count as success.
    const timer = setTimeout(() => {
      tries.current = 0;
    });
    return () => clearTimeout(timer);
  }, [now, hasFailed]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: waits anew after each answer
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
  }, [isWaiting, isSoon, answers]);
  return failure.isLost;
}
