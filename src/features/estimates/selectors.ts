import { getCurrentSelectedContract, getPrimaryUser } from '@/member/contracts';
import { getDashboardConfig } from '@/member/memberInfo';

/** For whom costs are worked out. */
export const getPartyId = (root: object): string | undefined =>
  getDashboardConfig(root)?.partyId ||
  getCurrentSelectedContract(root)?.partyId ||
  getPrimaryUser(root)?.loggedInPartyId;
