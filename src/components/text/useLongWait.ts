import { useEffect, useState } from 'react';

/** In milliseconds: a shorter wait needs no explanation. */
const LONG = 2000;

/** Whether somebody has waited so long that the page should explain it. */
export function useLongWait(isWaiting = true, time = LONG) {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setLong(true), time);
    return () => {
      clearTimeout(timer);
      setLong(false);
    };
  }, [isWaiting, time]);
  return isWaiting && isLong;
}
