import { getSearchedRelative } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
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

/** How often the member has chosen a provider. With each choice, prices and hospitals may be others. */
export const getChoices = (root: object): number => myCareTeam.read(root).choices;
