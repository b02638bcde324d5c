import type { Store } from 'redux';
import { getIdCardLayout } from './selectors';
import { loadPieces } from './useCards';

/** Brings the card before anybody asks for it: at a counter there may be no connection. */
export const loadAhead = (store: Store<object>) =>
  loadPieces(
    store,
    getIdCardLayout(store.getState()) === 'virtualcard' ? ['idCards', 'virtualCard'] : ['idCards'],
    { canWait: true },
  );
