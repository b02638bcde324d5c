/** @jest-environment node */
import { appointmentOperations } from '../../src/services/member/appointments';
import { careManagementOperations } from '../../src/services/member/careManagement';
import { careTeamOperations } from '../../src/services/member/careTeam';
import { costOperations } from '../../src/services/member/costs';
import { rewardsOperations } from '../../src/services/member/rewards';
import { sessionOperations } from '../../src/services/member/session';
import type { Operation } from '../../src/services/operation';
import { answered, memberAsks } from '../askForTest';
import { providerNamed, providers } from '../care/providers';
import { registered } from '../care/records';
import { forgetAll } from '../memory';
import { coverOf } from './cover';
import { plan } from './plans';

// The last tests open plans for a member, and what one of them leaves behind must not reach the
// next.
afterEach(forgetAll);

/**
 * Only the number and the two dates matter to coverOf, so the other fields can stay empty. Every
 * case shares the year 2026, and the day asked about is what moves.
 */
const planNumbered = (number: string) =>
  plan(
    number,
    {
      app: 'digital',
      segment: '',
      planName: '',
      effectiveDate: '2026-01-01',
      expirationDate: '2026-12-31',
    },
    {},
  );

// Both the first and the last day of a plan count as running. The dental plan makes members wait
// six months for a crown, so from 2026-01-01 it is "coming" until 2026-06-30 and "running" from
// 2026-07-01. Care that isn't covered gives "none" whatever the day, because coverOf checks that
// before it looks at the dates.
test.each([
  ['an HMO', '1001', 'visit', '2025-12-31', 'coming'],
  ['an HMO', '1001', 'visit', '2026-01-01', 'running'],
  ['an HMO', '1001', 'cleaning', '2026-12-31', 'running'],
  ['an HMO', '1001', 'visit', '2027-01-01', 'ended'],
  ['an HMO', '1001', 'glasses', '2026-03-01', 'none'],
  ['a Medicare supplement', '1003', 'cleaning', '2026-03-01', 'none'],
  ['a dental plan', '1024', 'cleaning', '2026-03-01', 'running'],
  ['a dental plan', '1024', 'crown', '2026-06-30', 'coming'],
  ['a dental plan', '1024', 'crown', '2026-07-01', 'running'],
  ['a dental plan', '1024', 'visit', '2026-03-01', 'none'],
] as const)('%s (%s) gives a %s on %s: %s', (_kind, contract, kind, day, cover) =>
  expect(coverOf(planNumbered(contract), kind, day)).toBe(cover),
);

const { key } = providerNamed('Dr. Nadia Brandt');
const office = providers.find(({ booksOnline }) => booksOnline)?.key ?? '';

const NEW: readonly (readonly [what: string, operation: Operation, request: object])[] = [
  ['price', costOperations.getProviderCostDetails, { providerKey: key, locale: 'EN' }],
  ['doctor for the care team', careTeamOperations.getFavoriteProviderUpdate, { providerId: key }],
  ['primary care doctor', careTeamOperations.addHMO, { ostrelcvProviderId: registered('C', key) }],
  ['nurse’s call', careManagementOperations.getNurseSchedule, {}],
  ['visit', appointmentOperations.vendorInitCall, { npi: registered('1', office) }],
  ['reward', rewardsOperations.putRewardsActivation, {}],
];

test.each(NEW)('a plan that has ended gives no new %s', async (_what, operation, request) => {
  const gus = memberAsks('gus');
  // The plan has to be opened first, because the check for an ended plan looks at the plan that is
  // open when the request arrives.
  const statusFor = async (contractNumber: string) => {
    await answered(gus, sessionOperations.setInterstitialContext, { contractNumber });
    return (await gus(operation, request)).status;
  };
  // The same member sends the same request under both plans, so only the plan can explain the
  // difference. Under the second one any status but 403 will do, since this test is about the
  // refusal alone.
  expect(await statusFor('C1007')).toBe(403);
  expect(await statusFor('C1001')).not.toBe(403);
});
