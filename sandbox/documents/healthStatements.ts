/*
 * Derives the health statements from the member's decided claims. A period's name, "2026-11" or
 * "2026", serves as its guid in the list and as the prefix that picks its claims for the PDF, so
 * both must keep the same form of name.
 */
import type { HealthStatementsRequest } from '../../src/services/member/statements';
import type { Asking, Call } from '../answering';
import { decidedClaimsFor } from '../members/claims/claimsFor';
import { dateInWords, day, writtenDay } from '../members/days';
import { languageOf } from '../members/openPlan';
import { makePdf } from '../pdf';
import { words } from '../words';
import { dollars } from '../writing';
import { figuresOf } from './figures';

type Period = 'monthly' | 'annual';

/**
 * A date is cut to 7 or 4 characters: "2026-11-05" becomes "2026-11" or "2026".
 */
const lengths = { monthly: 'yyyy-mm'.length, annual: 'yyyy'.length };

/** The months or years in which somebody was treated, newest first. The current one doesn't have a statement yet. */
export function periodsOf(asking: Asking, period: Period) {
  const nameOf = (date = '') => date.slice(0, lengths[period]);
  // Both sides have the same length and leading zeros, so comparing them as text compares them in
  // time.
  const running = nameOf(day());
  const names = new Set(decidedClaimsFor(asking).map(({ record }) => nameOf(record.service)));
  return [...names].filter(name => name < running);
}

/** The last day of "2026-11" or "2026". */
function lastDayOf(name: string) {
  // A year gets month 12. Day 0 of the following month is the last of this one: "2026-11" gives
  // new Date(2026, 11, 0), so "2026-11-30".
  const [year = '', month = '12'] = name.split('-');
  return `${year}-${month}-${new Date(Number(year), Number(month), 0).getDate()}`;
}

/** The end of the period, in the back end's format. */
export const dateOf = (name: string) => writtenDay(lastDayOf(name));

export function statementsFor(call: Call<HealthStatementsRequest>, period: Period) {
  const years = call.request.planYear;
  // An empty list of years, or none, means no filter.
  const found = periodsOf(call, period).filter(
    name => !Array.isArray(years) || !years.length || years.includes(name.slice(0, lengths.annual)),
  );
  const { range } = call.request as { range?: number[] };
  // The end is inclusive, so [0, 9] gives up to ten statements. The total counts them before this
  // cut.
  const [start = 0, end = found.length] = range ?? [call.request.start, call.request.end];
  return {
    data: found.slice(start, end + 1).map(name => ({ guid: name, date: dateOf(name) })),
    totalNoOfHealthStatements: found.length,
  };
}

/** The total costs of the claims in a period, followed by each claim. */
export function statementPdf(asking: Asking, name: string) {
  const claims = decidedClaimsFor(asking).filter(({ record }) => record.service?.startsWith(name));
  // Without the check of the name, an empty one would match each claim that has a date.
  if (!name || !claims.length) return undefined;
  const language = languageOf(asking);
  const lines = [
    dateInWords(lastDayOf(name), language),
    '',
    ...figuresOf(
      claims.map(({ details }) => details.claimPaid ?? {}),
      language,
    ),
    '',
    ...claims.map(({ record: { service = '', facility, totalMemberResponsibility } }) =>
      [dateInWords(service, language), facility, dollars(totalMemberResponsibility)].join(', '),
    ),
  ];
  return makePdf(words('Health statement', 'Resumen de salud')[language], language, lines);
}
