/** @jest-environment node */

import { holdsIn, law } from '../../src/texts/law';
import { members } from './members';
import { termsOf } from './planTerms';
import { kindOf } from './planYear';

const contracts = members.flatMap(({ plans }) => plans.map(({ contract }) => contract.contractNumber ?? ''));

test.each(contracts)('the plan %s asks for no more in a year than the law allows', contract => {
  const { OON: _outside, ...inNetwork } = termsOf(contract).limits;
  const most = Math.max(0, ...Object.values(inNetwork).map(({ outOfPocket = 0 }) => outOfPocket));
  expect(most).toBeLessThanOrEqual(holdsIn(law.mostOutOfPocket[kindOf(contract)]));
});

test.each(contracts.filter(contract => kindOf(contract) === 'advantage'))(
  'medicine from the pharmacy has no part in the maximum of the Medicare plan %s',
  contract => expect(termsOf(contract).uncounted).toEqual(['generic', 'brand', 'specialty']),
);
