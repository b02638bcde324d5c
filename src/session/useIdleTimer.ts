import { useEffect, useEffectEvent, useRef } from 'react';
import { type TimeLeft, whenUnused } from '@/native/input/whenUnused';

const MINUTE = 60_000;

/**
 * Reports once when nobody has used the app for `minutes`. Null turns it off. `lasting` keeps the period while a phone
 * removes the app's pages and draws them anew.
 */
export function useIdleTimer(minutes: number | null, onIdle: () => void, lasting?: TimeLeft) {
  const own = useRef<TimeLeft>({});
  const report = useEffectEvent(onIdle);
  useEffect(() => {
    const timeLeft = lasting ?? own.current;
    if (minutes !== null) return whenUnused(minutes * MINUTE, () => report(), timeLeft);
    timeLeft.current = undefined;
  }, [minutes, lasting]);
}
