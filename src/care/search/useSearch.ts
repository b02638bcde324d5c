import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useKeptState } from '@/navigation/useModule';
import { myCareTeam } from '../state';
import type { Wanted } from './wanted';

/**
 * Begins the search of a page once. Who comes back to the page finds it as they left it, filters too, unless they have
 * searched for something else meanwhile.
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
