import { useEffect, useState } from 'react';

/** In milliseconds. Until then nobody wonders. */
const LONG = 2000;

/** Whether somebody has waited for so long that they should read why. */
export function useLongWait(isWaiting = true) {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setLong(true), LONG);
    return () => {
      clearTimeout(timer);
      setLong(false);
    };
  }, [isWaiting]);
  return isWaiting && isLong;
}
