import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { CostProgressRequest } from '@/services/member/findCare';
import { flowEnded, type PayloadAction } from '@/slices/actions';
import { getSearchedMember } from '../selectors';
import { myCareTeam } from '../state';
import { loadCosts } from './loadCosts';
import { entityTypeOf } from './outOfState';

interface ListCosts {
  /** The search, as text. */
  search: string;
  /**
   * Costs are on their way under this name. Without one they are there, or nobody knows them; an empty one says that
   * they can be asked for at once.
   */
  hash?: string;
  procedureCode?: CostProgressRequest['procedureCode'];
  /** Brings the list with its costs. Out of state each page is asked for its own. */
  listAgain?: PayloadAction;
}

/** Waits for the costs of the list on show. True while they are on their way. */
export function useListCosts({ search, hash, procedureCode, listAgain }: ListCosts): boolean {
  const dispatch = useDispatch();
  const costWait = useSelector((root: object) => myCareTeam.read(root).costWait);
  const page = useSelector((root: object) => myCareTeam.read(root).startNumber);
  const partyId = useSelector(getSearchedMember)?.individualptyid;
  const providerType = useSelector((root: object) => entityTypeOf(myCareTeam.read(root)));
  const list = listAgain ? search : `${page} ${search}`;
  const isOwn = costWait?.list === list;

  const wait = useEffectEvent(() => {
    if (isOwn) return;
    if (costWait && !costWait.isOver) {
      dispatch(flowEnded(loadCosts.type));
      dispatch(myCareTeam.actions.changeCostWait(null));
    }
    if (hash === undefined) return;
    // Once the costs of one page are there, those of the others are.
    const isLoaded = !listAgain && costWait?.isOver && costWait.list.endsWith(search);
    const request = {
      webOrigin: 'digital',
      partyId,
      providerType,
      procedureCode,
      hash: isLoaded ? '' : hash,
    };
    dispatch(loadCosts({ list, request, listAgain }));
  });
  const isPriced = hash !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each list is waited for once, unless its wait was ended
  useEffect(() => wait(), [list, isPriced, costWait === null]);

  return isPriced && !(isOwn && costWait.isOver);
}
