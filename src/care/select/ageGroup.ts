import { differenceInCalendarMonths } from 'date-fns/differenceInCalendarMonths';
import { readDate } from '@/format/readDate';
import type { SearchedMember } from '@/services/member/findCareStart';

/** Who turns 18 this month is seen as an adult. */
const ADULT_MONTHS = 18 * 12;

/** Whose doctors a person sees, as far as their birthday is known. */
export function ageGroupOf({ dob }: SearchedMember = {}): 'children' | 'adults' | undefined {
  const born = dob && readDate(dob);
  if (!born) return undefined;
  return differenceInCalendarMonths(new Date(), born) < ADULT_MONTHS ? 'children' : 'adults';
}
