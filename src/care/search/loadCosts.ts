import type { CostProgress, CostProgressRequest } from '@/services/member/findCare';
import { creatorOf, type PayloadAction } from '@/slices/actions';
import { ask, flow, VOID } from '@/slices/flowMiddleware';
import { myCareTeam } from '../state';

const PAUSE = 5000;
const MOST_ROUNDS = 12;
const MOST_EMPTY = 2;

interface LoadCosts {
  request: CostProgressRequest;
  /** Asks for the list again, once its costs are known. */
  listAgain: PayloadAction;
}

/** Waits for the costs of a list. There is one such wait at a time, and it ends with the page that needs it. */
export const loadCosts = creatorOf<LoadCosts>('FIND_CARE_LOAD_COSTS');

flow<LoadCosts>(
  loadCosts,
  async ({ request, listAgain }, { dispatch, wait }) => {
    let empty = 0;
    for (let round = 1; round <= MOST_ROUNDS && empty < MOST_EMPTY; round++) {
      const outcome = await ask({ dispatch }, myCareTeam.actions.actionCostLoaderRequest(request));
      if (!(await wait(PAUSE))) return VOID;
      const { max = 0, progress = 0 } =
        (outcome.ended === 'succeeded' && (outcome.answer as CostProgress | null)) || {};
      if (!max || !progress) empty += 1;
      else if (max === progress) break;
    }
    await ask({ dispatch }, listAgain);
    return undefined;
  },
  { endsOlder: true },
);
