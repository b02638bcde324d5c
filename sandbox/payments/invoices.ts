/*
 * Works out a plan's bills from its contract and premium, without storing them. Each bill covers
 * the calendar month of its due day and was created one month before that day. An id joins the
 * contract number without its first character to year and month: C1004 due in January 2027 gives
 * I-1004-2701.
 */
import { endOfMonth } from 'date-fns/endOfMonth';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { subMonths } from 'date-fns/subMonths';
import type { Contract } from '../../src/services/member/session';
import { startOfMonth } from '../members/days';
import { type Premium, premiumIn } from './premiums';

export interface Invoice {
  id: string;
  amount: number;
  created: string;
  due: string;
  from: string;
  thru: string;
}

const written = (date: Date) => format(date, 'yyyy-MM-dd');

function invoiceOf(contractNumber: string, premium: Premium, due: Date): Invoice {
  return {
    id: `I-${contractNumber.slice(1)}-${format(due, 'yyMM')}`,
    amount: premiumIn(premium, written(due)),
    created: written(subMonths(due, 1)),
    due: written(due),
    from: format(due, 'yyyy-MM-01'),
    thru: written(endOfMonth(due)),
  };
}

const MONTHS_KEPT = 12;

/** The bills of the last year, latest first, but only since the plan started. */
export function invoicesOf(
  { contractNumber = '', effectiveDate = '' }: Contract,
  premium: Premium,
): Invoice[] {
  const latest = parseISO(premium.due?.() ?? startOfMonth());
  // Counting back from the latest day each time keeps a 31st from shrinking to 28 for good. Bill 0
  // stays even before the plan's start, so the list is never empty.
  return Array.from({ length: MONTHS_KEPT }, (_month, ago) =>
    invoiceOf(contractNumber, premium, subMonths(latest, ago)),
  ).filter(({ due }, ago) => ago === 0 || due >= effectiveDate);
}
