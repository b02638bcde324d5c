import type { ProcedureEstimate } from '@/services/member/estimateRecords';
import { partsOf } from './parts';

const part = (estimatedCost?: number): ProcedureEstimate => ({
  estimatedCost,
  procedures: [{ costAvailabilityStatus: estimatedCost === undefined ? 'NOT_AVAILABLE' : 'AVAILABLE' }],
});
const limit = (max: number, firstBar: number) => ({ max, firstBar, secondBar: 0 });

test.each<[string, number | undefined, (number | undefined)[], boolean[]]>([
  ['is reached by an earlier part', 600, [45, 355, 0], [false, false, true]],
  ['is not reached: care may cost nothing', 600, [45, 100, 0], [false, false, false]],
  ['was reached before', 1000, [0, undefined, 0], [true, false, true]],
  ['is not known', undefined, [45, 0], [false, false]],
])('a part for nothing, where the limit of the year %s', (_name, paid, costs, expected) => {
  const price = {
    procedureEstimates: costs.map(part),
    inNetworkMemberOutOfPocket: paid === undefined ? undefined : limit(1000, paid),
  };
  expect(partsOf(price).map(({ isPastLimit }) => isPastLimit)).toEqual(expected);
});

test('without any price there are no parts to show', () => {
  expect(partsOf({ costAvailability: { status: 'NOT_AVAILABLE' }, procedureEstimates: [part()] })).toEqual(
    [],
  );
});
