/** @jest-environment node */

import { holdClock } from '../../../src/app/clockForTest';
import { appealOperations } from '../../../src/services/member/appeals';
import { authorizationOperations } from '../../../src/services/member/authorizations';
import { claimOperations } from '../../../src/services/member/claims';
import { answered, memberAsks } from '../../askForTest';
import { forgetAll } from '../../memory';
import { lastDayForReview, lastDayToAppeal } from './deadlines';

// The rule for appeals goes by the year of the decision, not of the last day. A decision of
// 2024-12-31 gets 60 days and ends on 2025-03-01, while one of 2026-12-06 gets 65 days under the
// same kind of plan. Months are cut to their length: four months after 2026-10-31 is 2027-02-28,
// as February has no 31st.
test.each([
  ['advantage', '2024-12-31', '2025-03-01', undefined],
  ['advantage', '2026-12-06', '2027-02-09', undefined],
  ['supplement', '2026-12-06', '2027-04-05', undefined],
  ['employer', '2026-12-06', '2027-06-04', '2027-04-06'],
  ['marketplace', '2026-10-31', '2027-04-29', '2027-02-28'],
] as const)('%s, decided on %s: an appeal until %s, a review until %s', (kind, decided, appeal, review) =>
  expect([lastDayToAppeal(kind, decided), lastDayForReview(kind, decided)]).toEqual([appeal, review]),
);

test.each([
  // The last days to appeal the refused MRI and the refused approval, and to go on after a refused appeal.
  ['ada', '2027-06-04', '2027-03-14', '2027-01-07'],
  ['bea', '2027-02-09', '2026-11-19', undefined],
])('%s reads the last days that hold for their plan', async (userId, ...days) => {
  // The demo's bills are dated back from today, so the fixed days in the table hold only while the
  // clock stands here.
  holdClock('2026-12-25');
  forgetAll();
  const ask = memberAsks(userId);
  const refused = { status: ['Denied'] };
  const { data: claims = [] } = await answered(ask, claimOperations.getClaimsList, refused);
  const mri = claims.find(({ facility }) => facility === 'Calvera Imaging Center');
  const { data: asked = [] } = await answered(ask, authorizationOperations.getAuthorizationsList, refused);
  const { data: appeals = [] } = await answered(ask, appealOperations.getAppeals, { status: ['Closed'] });
  // The results keep the order of the requests, whichever is answered first, so they line up with
  // the columns of the table.
  const details = await Promise.all([
    answered(ask, claimOperations.getClaimDetails, { claimid: mri?.id ?? '' }),
    answered(ask, authorizationOperations.getAuthorizations, { claimid: asked[0]?.id ?? '' }),
    answered(ask, appealOperations.getAppealDetails, { claimId: appeals[0]?.id ?? '' }),
  ]);
  const [claim, authorization, appeal] = details;
  // Counted back by 180 days for Ada and 65 for Bea, both refused claims were decided on
  // 2026-12-06.
  expect([
    claim.data?.claimDetails.appealDeadline,
    authorization.data?.appealDeadline,
    appeal.data?.appealDeadline,
  ]).toEqual(days);
});
