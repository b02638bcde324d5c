import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useKeptState } from '@/navigation/useModule';
import { myCareTeam } from '../state';
import type { Wanted } from './wanted';

/**
 * Starts a page's search once. Members who return to the page find the search as they left it, including filters,
 * unless they have searched for something else since.
 */
export function useSearch(wanted: Wanted) {
  const dispatch = useDispatch();
  const [own, setOwn] = useKeptState<Wanted | null>('search', null);
  const hasBegun = useSelector((root: object) => own !== null && myCareTeam.read(root).searchedFor === own);
  const open = useEffectEvent(() => {
    if (hasBegun) return;
    const search = { ...wanted };
    setOwn(search);
    dispatch(myCareTeam.actions.beginSearch(search));
  });
  useEffect(() => open(), []);
  return hasBegun;
}
