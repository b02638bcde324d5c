import { addYears } from 'date-fns/addYears';
import { isAfter } from 'date-fns/isAfter';
import { subDays } from 'date-fns/subDays';
import { readDate } from '@/format/readDate';

/** The last day of the plan's year: after it, the deductible starts over. */
export function deductibleEnd(planBegan: string | undefined, today: Date): Date | undefined {
  const began = planBegan ? readDate(planBegan) : undefined;
  if (!began) return undefined;
  const years = today.getFullYear() - began.getFullYear();
  const next = addYears(began, years);
  return subDays(isAfter(next, today) ? next : addYears(began, years + 1), 1);
}
