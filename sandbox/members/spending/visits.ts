import { services } from '../claims/catalogue';
import { ledgerOf } from '../claims/ledger';
import { newYear } from '../days';
import { kindNames, kindOfCare } from '../kindsOfCare';
import { termsOf } from '../planTerms';

/** Care that the plan only covers a limited number of times a year, and how often somebody has had it this year. */
export function visitsOf(contract: string, person: number) {
  const { visits = {} } = termsOf(contract).priceList;
  const had = ledgerOf(contract)
    .filter(
      ({ date, bill, ...of }) => date >= newYear() && of.person === person && bill.status === 'Processed',
    )
    .flatMap(({ lines }) => lines.map(({ service }) => services[service].care));
  return kindNames.flatMap(kind => {
    const allowed = visits[kind];
    const used = had.filter(other => other === kind).length;
    return allowed ? { kind, name: kindOfCare(kind).name, used, allowed } : [];
  });
}
