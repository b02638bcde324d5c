import { useEffect, useState } from 'react';
import { dayOf } from '@/format/dayOf';

const PAUSE = 5000;
const today = () => dayOf(new Date());

/** The day on the member's own clock, such as "2026-12-31": a page that is open at midnight is drawn again. */
export function useToday(): string {
  const [day, setDay] = useState(today);
  useEffect(() => {
    const timer = setInterval(() => setDay(today()), PAUSE);
    return () => clearInterval(timer);
  }, []);
  return day;
}
