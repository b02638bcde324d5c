import { set } from 'date-fns/set';
import type { LoginTexts } from '@/texts/login';

type Greeting = keyof Pick<LoginTexts, 'morningGreeting' | 'afternoonGreeting' | 'eveningGreeting'>;

/** Exactly at a boundary, the result is "evening". */
export function greetingAt(now: Date): Greeting {
  const at = (hours: number, minutes = 0, seconds = 0) =>
    set(now, { hours, minutes, seconds, milliseconds: 0 });
  const noon = at(11, 59, 59);
  if (now > at(0) && now < noon) return 'morningGreeting';
  return now > noon && now < at(16, 59, 59) ? 'afternoonGreeting' : 'eveningGreeting';
}
