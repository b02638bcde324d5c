import type { Store } from 'redux';
import { routes } from './routes';
import { layouts } from './screens';
import { getIdCardLayout } from './selectors';
import { loadPieces } from './useCards';

/** Brings the card and its page before anybody asks for them: at a counter there may be no connection. */
export function loadAhead(store: Store<object>) {
  const layout = getIdCardLayout(store.getState());
  return Promise.all([
    loadPieces(store, layout === 'virtualcard' ? ['idCards', 'virtualCard'] : ['idCards'], { canWait: true }),
    routes.idCard(),
    ...Object.values(layouts[layout]).map(load => load()),
  ]);
}
