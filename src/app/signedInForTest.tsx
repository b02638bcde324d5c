import { act, fireEvent, render, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AlertHost } from '@/components/AlertHost';
import { metrics } from '@/components/drawForTest';
import { startSession } from '@/features/login/startSession';
import { AppNavigation } from '@/navigation/AppNavigation';
import { NavigationService } from '@/navigation/NavigationService';
import { login } from '@/session/login';
import { storeAccessAndRefreshToken } from '@/session/tokenPair';
import { forgetAll } from '../../sandbox/memory';
import { startBackEnd, tokensOf } from './backEndForTest';
import { createStore } from './store';

/** The whole app with the sandbox behind it, and this member at home. */
export async function signIn(member: string) {
  forgetAll();
  const backEnd = startBackEnd();
  const store = createStore(backEnd.send);
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <AppNavigation />
        <AlertHost />
      </Provider>
    </SafeAreaProvider>,
  );
  const pageIs = (name: string) => waitFor(() => expect(NavigationService.getRouteName()).toBe(name));
  await pageIs('login');
  await act(async () => {
    await storeAccessAndRefreshToken(tokensOf(member), store.dispatch, store.getState());
    await store.dispatch(login.actions.requestUserInterstitial());
    await startSession(store);
  });
  await pageIs('home');
  return { ...backEnd, store };
}

type Element = Parameters<typeof fireEvent.press>[0];

/** Presses, and waits for what follows at once. */
export const press = (element: Element) => act(async () => fireEvent.press(element));
