import type { MonthlyReward } from '../../src/services/member/rewards';
import type { Asking } from '../answering';
import { languageOf } from '../members/openPlan';
import { bookFor, type Earning, pointsIn } from './books';

const written = (earned: readonly Earning[]) => pointsIn(earned).toLocaleString('en-US');

/** What each activity earned in a month, and in that year so far. */
export function monthOf(asking: Asking, { year, month }: { year: string; month: string }): MonthlyReward[] {
  const language = languageOf(asking);
  const until = `${year}-${month}`;
  const inYear = bookFor(asking).earned.filter(
    ({ date }) => date.startsWith(year) && date.slice(0, until.length) <= until,
  );
  const names = new Set(inYear.map(({ name }) => name[language]));
  return [...names].map(description => {
    const same = inYear.filter(({ name }) => name[language] === description);
    return {
      description,
      YTD: written(same),
      // For other adults, there are only totals of whole years.
      MTD: written(same.filter(({ date, person }) => person && date.startsWith(until))),
    };
  });
}
