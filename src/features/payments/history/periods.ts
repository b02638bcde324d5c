import { startOfYear } from 'date-fns/startOfYear';
import { subMonths } from 'date-fns/subMonths';
import { subYears } from 'date-fns/subYears';
import { readDate } from '@/format/readDate';

export const PERIODS = ['allDates', 'lastThreeMonths', 'thisYear', 'lastYear'] as const;
export type Period = (typeof PERIODS)[number];

const LIMITS: Readonly<Record<Period, (now: Date) => { from?: Date; until?: Date }>> = {
  allDates: () => ({}),
  lastThreeMonths: now => ({ from: subMonths(now, 3) }),
  thisYear: now => ({ from: startOfYear(now) }),
  lastYear: now => ({ from: startOfYear(subYears(now, 1)), until: startOfYear(now) }),
};

/** The entries in this period, latest first. Entries without a date are always part of the complete list. */
export function entriesIn<Entry>(
  entries: readonly Entry[],
  period: Period,
  dayOf: (entry: Entry) => string | undefined,
): Entry[] {
  const { from, until } = LIMITS[period](new Date());
  const timeOf = (entry: Entry) => readDate(dayOf(entry) ?? '')?.getTime() ?? Number.NaN;
  return entries
    .filter(entry => {
      const time = timeOf(entry);
      return (!from || time >= from.getTime()) && (!until || time < until.getTime());
    })
    .sort((one, other) => (timeOf(other) || 0) - (timeOf(one) || 0));
}

/** The entries of one contract, or of all. */
export const entriesOf = <Entry extends { contractId?: string }>(
  entries: readonly Entry[] | null,
  contractId?: string,
) => (entries ?? []).filter(entry => !contractId || entry.contractId === contractId);

/** Selects and sorts the entries of a list. */
export type Arrange = <Entry extends object>(
  entries: readonly Entry[],
  dayOf: (entry: Entry) => string | undefined,
) => Entry[];

export interface HistoryProps {
  arrange: Arrange;
  /** Without it, the list is about all plans. */
  contractId?: string;
}
