/*
 * Opens the app for tests with a back end in the same process. `openApp` connects a new store to
 * that back end, draws the app and hands back the controls of both; `enter` then takes a member
 * past the sign-in. Everything shares the one store, so state carries over when the app is drawn
 * again.
 */
import { act, render, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AppNavigation } from '@/app/frame/AppNavigation';
import { metrics } from '@/components/drawForTest';
import { AlertHost } from '@/components/feedback/AlertHost';
import { startSession } from '@/features/login/startSession';
import { NavigationService } from '@/navigation/NavigationService';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { storeAccessAndRefreshToken } from '@/session/tokenPair';
import { startBackEnd, tokensOf } from './backEndForTest';
import { createStore } from './store';

/**
 * Leaves out the root container, and with it the end of sessions, incoming links and the stored
 * language.
 */
const pages = (
  <>
    <AppNavigation />
    <AlertHost />
  </>
);

/** The app with the sandbox behind it. */
export async function openApp(app = pages, backEnd = startBackEnd()) {
  const store = createStore(backEnd.send);
  // Otherwise, the root container finds out.
  if (app === pages) store.dispatch(settings.actions.choiceKnown());
  // Returned as well, so that a test can draw a second tree over the same store.
  const draw = () =>
    render(
      <SafeAreaProvider initialMetrics={metrics}>
        <Provider store={store}>{app}</Provider>
      </SafeAreaProvider>,
    );
  await draw();
  return { ...backEnd, store, draw };
}

export const pageIs = (name: string) => waitFor(() => expect(NavigationService.getRouteName()).toBe(name));

/** Signs a member in, as if they had returned from the provider's page. */
export async function enter(store: ReturnType<typeof createStore>, member: string) {
  // Signing in before the app has reached this page could be overtaken by its own start.
  await pageIs('login');
  await act(async () => {
    await storeAccessAndRefreshToken(tokensOf(member), store.dispatch, store.getState());
    await store.dispatch(login.actions.requestUserInterstitial());
    await startSession(store);
  });
}
