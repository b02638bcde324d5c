import { getSearchedRelative } from '@/care/selectors';
import { getCurrentSelectedContract, getPrimaryUser } from '@/member/plan/contracts';
import { getDashboardConfig } from '@/member/plan/memberInfo';

/**
 * The person for whom costs are calculated. This matters because everybody has used a different amount of their limits.
 */
export const getPartyId = (root: object): string | undefined =>
  getSearchedRelative(root)?.individualptyid ||
  getDashboardConfig(root)?.partyId ||
  getCurrentSelectedContract(root)?.partyId ||
  getPrimaryUser(root)?.loggedInPartyId;
