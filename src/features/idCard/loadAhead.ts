import type { Store } from 'redux';
import type { SendOptions } from '@/slices/flowMiddleware';
import { routes } from './routes';
import { layouts } from './screens';
import { getIdCardLayout } from './selectors';
import { loadPieces } from './useCards';

/** Loads the code for the card's pages. Most members have the drawn card. */
export const loadPages = (layout: keyof typeof layouts = 'virtualcard') =>
  Promise.all([routes.idCard(), ...Object.values(layouts[layout]).map(load => load())]);

/** Loads the card and its page in advance, because there may be no connection at a counter. */
export function loadAhead(store: Store<object>, options?: SendOptions) {
  const layout = getIdCardLayout(store.getState());
  const pieces = layout === 'virtualcard' ? (['idCards', 'virtualCard'] as const) : (['idCards'] as const);
  return Promise.all([loadPieces(store, pieces, options), loadPages(layout)]);
}

/** The same, unless the card is a picture. */
export const loadDrawnCard = async (store: Store<object>) =>
  getIdCardLayout(store.getState()) === 'virtualcard' ? loadAhead(store) : undefined;
