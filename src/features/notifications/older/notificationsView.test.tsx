/*
 * Renders the older list view once on each of three routes and compares the tracking requests that
 * were sent. Only U65 may send one, and it must carry the event code from the sign-in.
 */
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeForTest } from '@/app/storeForTest';
import { type Route, setRoute } from '@/services/platform';
import { login } from '@/session/login';
import NotificationsView from './NotificationsView';

// The list is replaced by nothing, since only the view's own effect matters here.
jest.mock('../Notifications', () => () => null);

test.each<[Route, object[]]>([
  ['U65', [{ eventCode: 'PUSHNOTIFICATIONS', trackingEventCode: 'E7' }]],
  ['digital', []],
  ['legacy', []],
])('on %s a visit is counted as %j', async (route, visits) => {
  setRoute(route);
  const { store, sent } = storeForTest(() => ({ ok: true, status: 200, data: {} }));
  store.dispatch(login.actions.loginSuccess({ trackingEventCode: 'E7' }));
  await render(
    <Provider store={store}>
      <NotificationsView />
    </Provider>,
  );
  expect(sent.filter(({ path }) => path === '/member/track').map(({ request }) => request)).toEqual(visits);
});
