import type { Store } from 'redux';
import { routes } from './routes';
import { layouts } from './screens';
import { getSupportLayout } from './selectors';

/** Brings the page with whom to call: whoever needs it may have no connection by then. */
export const loadPages = ({ getState }: Store<object>) =>
  Promise.all([
    routes.SupportScreen(),
    ...Object.values(layouts[getSupportLayout(getState())]).map(load => load()),
  ]);
