import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { login } from '@/session/login';
import { hasOnePlan } from '@/session/openedPlan';
import { settings } from '@/session/settings';

function isOpeningOnlyPlan(root: object) {
  const lists = login.read(root).userInterstitialSuccess;
  return settings.read(root).initializing && lists !== null && hasOnePlan(lists);
}

/** Whoever signs in at a counter presses for the ID card before anything else: it comes together with the plan. */
export function useCardAhead() {
  const store = useStore<object>();
  const isOpening = useSelector(isOpeningOnlyPlan);
  useEffect(() => {
    // What doesn't come is asked for again once the home stands.
    if (isOpening)
      import('@/features/idCard/loadAhead').then(({ loadAhead }) => loadAhead(store)).catch(() => {});
  }, [store, isOpening]);
}
