import { useEffect, useEffectEvent } from 'react';

/** Milliseconds without a change. */
const REST = 400;

/** Keeps what stands in a form as soon as the member rests. */
export function useKeepWhileTyping(values: object, isWritten: boolean, keep: () => void) {
  const keepNow = useEffectEvent(keep);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change starts the rest anew
  useEffect(() => {
    if (!isWritten) return;
    const timer = setTimeout(keepNow, REST);
    return () => clearTimeout(timer);
  }, [values, isWritten]);
}
