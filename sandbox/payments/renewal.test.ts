/** @jest-environment node */

import { sessionOperations } from '../../src/services/member/session';
import { preBillOperations } from '../../src/services/older/prebill';
import { answered, memberAsks } from '../askForTest';

test.each([
  ['emil', 'C1005', 'The first bill at the new price is the one for January.', 'Pay your premium'],
  ['hope', 'C1008', 'Cobramos el nuevo precio a partir de enero.', ''],
  // The employer pays, and decides when.
  ['dina', 'C1014', 'You keep your member ID card and your doctors.', ''],
])('%s, who keeps the plan %s, reads last: %s', async (userId, contractNumber, last, toPay) => {
  const ask = memberAsks(userId);
  await answered(ask, sessionOperations.setInterstitialContext, { contractNumber });
  const { data } = await answered(ask, preBillOperations.getPrebill);
  const { thanks = [], confirmation = [] } = data?.prebillContent ?? {};
  expect([thanks.at(-1), confirmation[1], confirmation.length]).toEqual([last, toPay, 5]);
});
