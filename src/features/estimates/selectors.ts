import { getSearchedRelative } from '@/care/selectors';
import { getCurrentSelectedContract, getPrimaryUser } from '@/member/plan/contracts';
import { getDashboardConfig } from '@/member/plan/memberInfo';

/** For whom costs are worked out: everybody has paid something else of their limits. */
export const getPartyId = (root: object): string | undefined =>
  getSearchedRelative(root)?.individualptyid ||
  getDashboardConfig(root)?.partyId ||
  getCurrentSelectedContract(root)?.partyId ||
  getPrimaryUser(root)?.loggedInPartyId;
