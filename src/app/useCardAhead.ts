import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { login } from '@/session/login';
import { hasOnePlan } from '@/session/openedPlan';
import { settings } from '@/session/settings';

function isOpeningOnlyPlan(root: object) {
  const lists = login.read(root).userInterstitialSuccess;
  return settings.read(root).initializing && lists !== null && hasOnePlan(lists);
}

/** In milliseconds. If the plan opens sooner, the home needs the processor, and loads the card afterwards. */
const ON_SLOW_LINES = 300;

/**
 * Members who sign in at a counter need the ID card first, so it loads together with the plan. Pictures of cards are
 * large, and wait for the home.
 */
export function useCardAhead() {
  const store = useStore<object>();
  const isOpening = useSelector(isOpeningOnlyPlan);
  useEffect(() => {
    if (!isOpening) return;
    // If this fails, it is tried again once the home is open.
    const timer = setTimeout(() => {
      import('@/features/idCard/loadAhead').then(({ loadDrawnCard }) => loadDrawnCard(store)).catch(() => {});
    }, ON_SLOW_LINES);
    return () => clearTimeout(timer);
  }, [store, isOpening]);
}
