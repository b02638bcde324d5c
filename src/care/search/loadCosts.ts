import type { CostProgress, CostProgressRequest } from '@/services/member/findCare';
import { creatorOf, type PayloadAction } from '@/slices/actions';
import { ask, flow, type Outcome, VOID } from '@/slices/flowMiddleware';
import { myCareTeam } from '../state';
import { finalCostRequestsFor } from './outOfState';

const PAUSE = 5000;
const MOST_ROUNDS = 12;
const MOST_EMPTY = 2;

interface LoadCosts {
  /** Identifies the list, so that its costs aren't loaded twice. */
  list: string;
  request: CostProgressRequest;
  /**
   * Reloads the list, now with its costs. Outside the plan's state, the costs are requested for each visible provider
   * instead.
   */
  listAgain?: PayloadAction;
}

/** Waits until the costs of a list have been calculated. A newer search cancels the wait for the previous one. */
export const loadCosts = creatorOf<LoadCosts>('FIND_CARE_LOAD_COSTS');

const { actions } = myCareTeam;

function progressIn(outcome: Outcome<CostProgress> | undefined): 'coming' | 'empty' | 'complete' {
  if (!outcome || outcome.ended === 'void') return 'coming';
  const { max, progress } = (outcome.ended === 'succeeded' && outcome.answer) || {};
  if (!Number(max) || !Number(progress)) return 'empty';
  return Number(max) === Number(progress) ? 'complete' : 'coming';
}

flow<LoadCosts>(
  loadCosts,
  async ({ list, request, listAgain }, { dispatch, getState, wait }) => {
    dispatch(actions.changeCostWait({ list, isOver: false }));
    let latest: Outcome<CostProgress> | undefined;
    const look = async () => {
      latest = undefined;
      latest = await ask({ dispatch }, actions.actionCostLoaderRequest(request));
    };
    let empty = 0;
    for (let round = 1; request.hash && round <= MOST_ROUNDS && empty < MOST_EMPTY; round++) {
      void look();
      if (!(await wait(PAUSE))) return VOID;
      const progress = progressIn(latest);
      if (progress === 'complete') break;
      if (progress === 'empty') empty += 1;
    }
    if (myCareTeam.read(getState()).costWait?.list !== list) return VOID;
    const last = listAgain
      ? [listAgain]
      : finalCostRequestsFor(getState()).map(cost => actions.actionOOSFinalCostRequest(cost));
    dispatch(actions.actionCostLoaderFetchingFlag(false));
    await Promise.all(last.map(action => ask({ dispatch }, action)));
    if (myCareTeam.read(getState()).costWait?.list === list)
      dispatch(actions.changeCostWait({ list, isOver: true }));
    return undefined;
  },
  { endsOlder: true },
);
