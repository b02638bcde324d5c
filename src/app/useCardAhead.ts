import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { login } from '@/session/login';
import { hasOnePlan } from '@/session/openedPlan';
import { settings } from '@/session/settings';

function isOpeningOnlyPlan(root: object) {
  const lists = login.read(root).userInterstitialSuccess;
  return settings.read(root).initializing && lists !== null && hasOnePlan(lists);
}

/** In milliseconds. Where the plan opens sooner, the home has the processor to itself and brings the card after it. */
const ON_SLOW_LINES = 300;

/** Whoever signs in at a counter presses for the ID card before anything else: it comes together with the plan. */
export function useCardAhead() {
  const store = useStore<object>();
  const isOpening = useSelector(isOpeningOnlyPlan);
  useEffect(() => {
    if (!isOpening) return;
    // What doesn't come is asked for again once the home stands.
    const timer = setTimeout(() => {
      import('@/features/idCard/loadAhead').then(({ loadAhead }) => loadAhead(store)).catch(() => {});
    }, ON_SLOW_LINES);
    return () => clearTimeout(timer);
  }, [store, isOpening]);
}
