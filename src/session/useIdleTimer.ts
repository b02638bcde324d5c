import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type Rest, whenUnused } from '@/native/input/whenUnused';

const MINUTE = 60_000;

/**
 * Reports once when nobody has used the app for `minutes`, and returns whether the last of them has begun. Null turns it
 * off. `lasting` keeps the period while a phone removes the app's pages and draws them anew.
 */
export function useIdleTimer(minutes: number | null, onIdle: () => void, lasting?: Rest) {
  const own = useRef<Rest>({});
  const [isEnding, setEnding] = useState(false);
  const report = useEffectEvent(onIdle);
  useEffect(() => {
    const rest = lasting ?? own.current;
    if (minutes === null) {
      rest.usedAt = undefined;
      return;
    }
    const tell = (left: number) => setEnding(left <= MINUTE);
    const stop = whenUnused(minutes * MINUTE, () => report(), rest, tell);
    return () => {
      stop();
      setEnding(false);
    };
  }, [minutes, lasting]);
  return isEnding;
}
