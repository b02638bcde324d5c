import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { settings } from './settings';

/** Hides the tab bar while it is in the way. */
export function useWithoutTabBar(isInTheWay: boolean) {
  const dispatch = useDispatch();
  useEffect(() => {
    if (!isInTheWay) return;
    const showTabBar = settings.actions.showBottomTabBarReducer;
    dispatch(showTabBar(false));
    return () => void dispatch(showTabBar(true));
  }, [isInTheWay, dispatch]);
}
