import { myCareTeam } from '@/care/state';
import { getCurrentSelectedContract, getPrimaryUser } from '@/member/contracts';
import { getDashboardConfig } from '@/member/memberInfo';
import type { CarePath, ServiceCategory } from '@/services/member/estimateRecords';
import type { Option, Procedure } from '@/services/member/providers';

const _care = myCareTeam.read;

/** For whom costs are worked out. */
export const getPartyId = (root: object): string | undefined =>
  getDashboardConfig(root)?.partyId ||
  getCurrentSelectedContract(root)?.partyId ||
  getPrimaryUser(root)?.loggedInPartyId;

const _NO_CATEGORIES: readonly ServiceCategory[] = [];
const _NO_AREAS: readonly string[] = [];
const _NO_PATHS: readonly CarePath[] = [];
const _NO_OPTIONS: readonly Option[] = [];
const _NO_PROCEDURES: readonly Procedure[] = [];

// What others may read of the newest answers. The pages here ask with `useAnswer`, each for its own.
