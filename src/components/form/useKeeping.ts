import { useEffect, useEffectEvent, useRef } from 'react';
import { useUnsent } from './useUnsent';

/** In milliseconds without a change. */
const REST = 400;

interface Keeping {
  keep: () => void;
  forget: () => void;
  /** It's on its way, so there's no warning that it wasn't sent. */
  hasLeft?: boolean;
}

/** Calls `keep` when the member pauses while writing. */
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
 * Saves a form whenever the member pauses. If they choose to leave it, they are asked first, and nothing
 * stays. Call the returned function before the page closes itself.
 */
export function useKeeping(values: object, isWritten: boolean, { keep, forget, hasLeft }: Keeping) {
  const isUnsent = isWritten && !hasLeft;
  useKeptAtRest(values, isUnsent, keep);
  const wasWritten = useRef(false);
  const forgetNow = useEffectEvent(forget);
  useEffect(() => {
    // Whoever has taken everything back has written nothing.
    if (wasWritten.current && !isWritten) forgetNow();
    wasWritten.current = isWritten;
  }, [isWritten]);
  return useUnsent(isUnsent ? 'written' : 'nothing', { onLeave: forget });
}
