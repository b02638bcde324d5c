import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { getRoute } from '@/services/platform';

/** In milliseconds. The current page comes first, but somebody at a counter presses for the card at once. */
const UNTIL_CARD = 500;
const PATIENCE = 3000;

/**
 * Quietly loads what members need most, once they have settled in: the ID card and phone numbers, which then
 * open without a connection, and what a search for care starts with. `compat` comes last.
 */
export function useLoadAhead(isSettled: boolean) {
  const store = useStore<object>();
  useEffect(() => {
    if (!isSettled) return;
    // Without a connection nothing can be preloaded. The page itself tries again.
    const card = setTimeout(() => {
      import('@/features/idCard/loadAhead')
        .then(({ loadAhead }) => loadAhead(store, { canWait: true }))
        .catch(() => {});
    }, UNTIL_CARD);
    const timer = setTimeout(() => {
      // The menu has the sign-out, which must work even after the connection is lost.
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
