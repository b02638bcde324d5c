import type { OlderHomeTexts } from '@/texts/olderHomes';

const noon = 12;
const evening = 17;

/** The greeting for this hour of the day. */
export function greetingAt(hour: number): keyof OlderHomeTexts {
  if (hour < noon) return 'morningGreeting';
  return hour < evening ? 'afternoonGreeting' : 'eveningGreeting';
}
