import type { Store } from 'redux';
import type { SendOptions } from '@/slices/flowMiddleware';
import { routes } from './routes';
import { layouts } from './screens';
import { getIdCardLayout } from './selectors';
import { loadPieces } from './useCards';

/** Brings the pages of the card. Most members get the drawn one. */
export const loadPages = (layout: keyof typeof layouts = 'virtualcard') =>
  Promise.all([routes.idCard(), ...Object.values(layouts[layout]).map(load => load())]);

/** Brings the card and its page before anybody asks for them: at a counter there may be no connection. */
export function loadAhead(store: Store<object>, options?: SendOptions) {
  const layout = getIdCardLayout(store.getState());
  const pieces = layout === 'virtualcard' ? (['idCards', 'virtualCard'] as const) : (['idCards'] as const);
  return Promise.all([loadPieces(store, pieces, options), loadPages(layout)]);
}
