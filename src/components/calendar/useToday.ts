import { useEffect, useState } from 'react';
import { dayOf } from '@/format/dayOf';

const PAUSE = 5000;
const today = () => dayOf(new Date());

/** Today on the member's own clock, such as "2026-12-31". Pages that are open at midnight are updated. */
export function useToday(): string {
  const [day, setDay] = useState(today);
  useEffect(() => {
    const timer = setInterval(() => setDay(today()), PAUSE);
    return () => clearInterval(timer);
  }, []);
  return day;
}
