import { differenceInCalendarMonths } from 'date-fns/differenceInCalendarMonths';
import { readDate } from '@/format/readDate';
import type { SearchedMember } from '@/services/member/findCareStart';

/** Counted in months: anybody who turns 18 this month is treated as an adult. */
const ADULT_MONTHS = 18 * 12;

/** Whether a person sees children's or adults' doctors. Undefined if their birthday is unknown. */
export function ageGroupOf({ dob }: SearchedMember = {}): 'children' | 'adults' | undefined {
  const born = dob && readDate(dob);
  if (!born) return undefined;
  return differenceInCalendarMonths(new Date(), born) < ADULT_MONTHS ? 'children' : 'adults';
}
