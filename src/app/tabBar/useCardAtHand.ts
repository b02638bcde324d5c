import { useEffect } from 'react';
import { useStore } from 'react-redux';

/** In milliseconds. What the member looks at comes first. */
const PATIENCE = 3000;

/** Loads the ID card quietly once the member has settled in, so that it opens without a connection. */
export function useCardAtHand(isSettled: boolean) {
  const store = useStore<object>();
  useEffect(() => {
    if (!isSettled) return;
    const timer = setTimeout(() => {
      // Without a connection there is nothing to load ahead: the page itself asks again.
      import('@/features/idCard/loadAhead').then(({ loadAhead }) => loadAhead(store)).catch(() => {});
    }, PATIENCE);
    return () => clearTimeout(timer);
  }, [store, isSettled]);
}
