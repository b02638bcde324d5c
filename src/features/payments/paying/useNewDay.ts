import { useEffect, useState } from 'react';
import { today } from '../rules/order';

const PAUSE = 5000;

/** Draws a page again when midnight has passed: what is paid "today" is paid on the day that its button is pressed. */
export function useNewDay() {
  const [, setDay] = useState(today);
  useEffect(() => {
    const timer = setInterval(() => setDay(today()), PAUSE);
    return () => clearInterval(timer);
  }, []);
}
