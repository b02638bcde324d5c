import type { HealthStatementsRequest } from '../../src/services/member/statements';
import type { Call } from '../answering';
import { words } from '../care/table';
import { day } from '../members/days';
import { languageOf } from '../members/openPlan';
import { claimsFor } from '../services/claimsFor';
import { makePdf } from '../web/pdf';

type Asking = Pick<Call, 'member' | 'memory'>;
type Period = 'monthly' | 'annual';

const lengths = { monthly: 'yyyy-mm'.length, annual: 'yyyy'.length };

/** The months or years in which somebody was treated, the newest first. The one that still runs has no statement yet. */
export function periodsOf(asking: Asking, period: Period) {
  const nameOf = (date = '') => date.slice(0, lengths[period]);
  const running = nameOf(day());
  const names = new Set(claimsFor(asking).map(({ record }) => nameOf(record.service)));
  return [...names].filter(name => name < running);
}

/** The last day of the period, as the back end writes it. */
export function dateOf(name: string) {
  const [year = '', month = '12'] = name.split('-');
  const last = new Date(Number(year), Number(month), 0).getDate();
  return `${month}/${last}/${year}`;
}

export function statementsFor(call: Call<HealthStatementsRequest>, period: Period) {
  const years = call.request.planYear;
  const found = periodsOf(call, period).filter(
    name => !Array.isArray(years) || !years.length || years.includes(name.slice(0, lengths.annual)),
  );
  const { range } = call.request as { range?: number[] };
  const [start = 0, end = found.length] = range ?? [call.request.start, call.request.end];
  return {
    data: found.slice(start, end + 1).map(name => ({ guid: name, date: dateOf(name) })),
    totalNoOfHealthStatements: found.length,
  };
}

/** The sums of the claims in that time. */
export function statementPdf(asking: Asking, name: string) {
  const claims = claimsFor(asking).filter(({ record }) => record.service?.startsWith(name));
  if (!name || !claims.length) return undefined;
  const language = languageOf(asking);
  const sum = (amounts: readonly unknown[]) =>
    `$${amounts.reduce<number>((total, amount) => total + Number(amount ?? 0), 0).toFixed(2)}`;
  return makePdf(words('Health statement', 'Estado de salud')[language], [
    dateOf(name),
    `${words('Claims', 'Reclamaciones')[language]}: ${claims.length}`,
    `${words('Billed', 'Facturado')[language]}: ${sum(claims.map(({ record }) => record.claimCharge))}`,
    `${words('You pay', 'Usted paga')[language]}: ${sum(claims.map(({ record }) => record.totalMemberResponsibility))}`,
  ]);
}
