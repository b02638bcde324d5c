import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { CostProgressRequest } from '@/services/member/findCare';
import { flowEnded, type PayloadAction } from '@/slices/actions';
import { getSearchedMember } from '../selectors';
import { myCareTeam } from '../state';
import { loadCosts } from './loadCosts';
import { entityTypeOf } from './outOfState';

interface ListCosts {
  /** The search as text, which identifies it. */
  search: string;
  /**
   * The name under which the costs are being calculated. Undefined if they have arrived or won't. An empty name means
   * that they can be requested immediately.
   */
  hash?: string;
  procedureCode?: CostProgressRequest['procedureCode'];
  /** Reloads the list, now with its costs. Outside the plan's state, each page requests its own costs instead. */
  listAgain?: PayloadAction;
}

/** Waits for the costs of the current list. True while they are loading. */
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
    // Once one page has its costs, those of the other pages are ready too.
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: waits once for each list, and again if cancelled
  useEffect(() => wait(), [list, isPriced, costWait === null]);

  return isPriced && !(isOwn && costWait.isOver);
}
