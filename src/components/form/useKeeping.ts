import { useEffect, useEffectEvent } from 'react';
import { useUnsent } from './useUnsent';

/** Milliseconds without a change. */
const REST = 400;

interface Keeping {
  keep: () => void;
  forget: () => void;
}

/** Calls `keep` as soon as the member rests from writing. */
export function useKeptAtRest(values: unknown, isWritten: boolean, keep: () => void) {
  const keepNow = useEffectEvent(keep);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change starts the rest anew
  useEffect(() => {
    if (!isWritten) return;
    const timer = setTimeout(keepNow, REST);
    return () => clearTimeout(timer);
  }, [values, isWritten]);
}

/**
 * Keeps what stands in a form as soon as the member rests. Who leaves is asked first, and leaves nothing then. Call what
 * this returns before the page leaves by itself.
 */
export function useKeeping(values: object, isWritten: boolean, { keep, forget }: Keeping) {
  useKeptAtRest(values, isWritten, keep);
  return useUnsent(isWritten ? 'written' : 'nothing', { onLeave: forget });
}
