/*
 * Answers a choice of months with the statements in that range, or with a sentence if there are
 * none. Each period found also serves as the ID of its statement.
 */
import { dateOf, periodsOf } from '../documents/healthStatements';
import { words } from '../words';
import { type Answer, type Asking, say, show } from './speech';

interface Choice {
  selectedTimePeriod?: { fromDate?: string; toDate?: string };
}

/** The statements for the months that the member has chosen. */
export function statementsFor(asking: Asking): Answer {
  const { fromDate = '', toDate = '' } = (asking.custom as Choice | undefined)?.selectedTimePeriod ?? {};
  // A period counts as its first day and is compared as text: 2024-03 becomes 2024-03-01, so a
  // range starting on 2024-03-15 leaves it out.
  const found = periodsOf(asking, 'monthly').filter(
    period => `${period}-01` >= fromDate && `${period}-01` <= toDate,
  );
  if (!found.length)
    return [
      say(
        words('There is no statement for that month.', 'No hay resumen de salud de ese mes.')[
          asking.language
        ],
      ),
    ];
  return [
    show(
      'statements',
      {
        statementType: 'monthlyHealthStatement',
        data: { statementsList: found.map(guid => ({ guid, key_statementDate: dateOf(guid) })) },
      },
      { text: words('Here it is:', 'Aquí está:')[asking.language] },
    ),
  ];
}
