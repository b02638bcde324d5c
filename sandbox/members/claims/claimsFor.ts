import type { AppealCase } from '../../../src/services/member/appeals';
import type { Language } from '../../../src/services/member/session';
import type { Asking } from '../../answering';
import { contractOf, languageOf, planMemory } from '../openPlan';
import { sees } from '../peopleSeen';
import { authorizationsOf } from './authorizationsOf';
import { claimsOf, type DemoClaim } from './claimsOf';

/** The appeals that were sent for this plan since the sandbox started. */
export const sentAppeals = (asking: Asking) => planMemory(asking).get('appeals', (): AppealCase[] => []);

/** The current claims of the open plan, for the people whom the asking person may see. */
export function claimsFor(asking: Asking, language = languageOf(asking)): DemoClaim[] {
  const appealed = new Set(sentAppeals(asking).map(({ claimNumber }) => claimNumber));
  const isSeen = sees(asking);
  return claimsOf(contractOf(asking), language)
    .filter(({ record }) => isSeen(record.memberFname))
    .map(claim => (appealed.has(claim.record.id) ? withAppeal(claim) : claim));
}

/** The authorizations of the open plan, for the people whom the asking person may see. */
export function authorizationsFor(asking: Asking, language = languageOf(asking)) {
  const isSeen = sees(asking);
  return authorizationsOf(contractOf(asking), language).filter(({ record }) => isSeen(record.memberFname));
}

/** Only claims whose costs are known, because letters don't mention others. */
export const decidedClaimsFor = (asking: Asking, language?: Language) =>
  claimsFor(asking, language).filter(({ record }) => record.totalMemberResponsibility !== undefined);

function withAppeal({ bill, record, details }: DemoClaim): DemoClaim {
  const appeal = { days: 0, status: 'Open' };
  return {
    bill: { ...bill, appeal },
    record: { ...record, claimAppealed: 'Y' },
    details: { ...details, claimDetails: { ...details.claimDetails, claimAppealed: 'Y' } },
  };
}
