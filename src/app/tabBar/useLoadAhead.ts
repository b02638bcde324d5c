import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { getRoute } from '@/services/platform';

/** In milliseconds. What the member looks at comes first; somebody at a counter presses for the card at once. */
const UNTIL_CARD = 500;
const PATIENCE = 3000;

/**
 * Brings quietly what members need most, once they have settled in: the ID card and whom to call, which then open without
 * a connection, and what a search for care begins with. What only others know by name comes last.
 */
export function useLoadAhead(isSettled: boolean) {
  const store = useStore<object>();
  useEffect(() => {
    if (!isSettled) return;
    // Without a connection there is nothing to load ahead: the page itself asks again.
    const card = setTimeout(() => {
      import('@/features/idCard/loadAhead')
        .then(({ loadAhead }) => loadAhead(store, { canWait: true }))
        .catch(() => {});
    }, UNTIL_CARD);
    const timer = setTimeout(() => {
      // Whoever loses the line has to find the way out all the same.
      import('@/features/menu/DrawerScreenContainer').catch(() => {});
      import('@/features/support/loadPages').then(({ loadPages }) => loadPages(store)).catch(() => {});
      if (getRoute() === 'digital')
        import('@/care/search/prepareSearch')
          .then(({ prepareSearch }) => prepareSearch(store))
          .catch(() => {});
      import('@/compat').catch(() => {});
    }, PATIENCE);
    return () => {
      clearTimeout(card);
      clearTimeout(timer);
    };
  }, [store, isSettled]);
}
