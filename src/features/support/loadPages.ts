import type { Store } from 'redux';
import { routes } from './routes';
import { layouts } from './screens';
import { getSupportLayout } from './selectors';

/** Preloads the page with phone numbers, because members who need it may have no connection by then. */
export const loadPages = ({ getState }: Store<object>) =>
  Promise.all([
    routes.SupportScreen(),
    ...Object.values(layouts[getSupportLayout(getState())]).map(load => load()),
  ]);
