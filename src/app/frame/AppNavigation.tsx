import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { confirmSignOut } from '@/components/feedback/confirmSignOut';
import { leavePage } from '@/components/page/leavePage';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { Loaded } from '@/module/Loaded';
import { mayLeaveApp, useHardwareBack } from '@/native/input/useHardwareBack';
import { showAddress } from '@/native/page/addressBar';
import { pause } from '@/native/pause';
import { addressOf } from '@/navigation/addresses';
import { HomeAheadContext } from '@/navigation/HomeAheadContext';
import { holdNavigation, NavigationService, navigationRef } from '@/navigation/NavigationService';
import { createPageStack } from '@/navigation/pageStack';
import { isPlanEntered } from '@/session/settings';
import { SIGNED_IN, SIGNED_OUT } from '../routes';
import { keepPages, pagesLeft } from './pagesLeft';
import { RouteStack } from './RouteStack';

const Root = createPageStack();
const loadCard = () => import('@/features/idCard/loadAhead');
const loadMainTabs = () => import('./MainTabNavigator');

/** In milliseconds. On a fast connection, the home is open by then and no longer needs the processor. */
const UNTIL_CARD = 3000;

/** Anything that doesn't load now is requested again when the home opens. */
function loadHomeAhead() {
  const tabs = loadMainTabs();
  const home = SIGNED_IN.home().then(({ loadAhead }) => loadAhead());
  Promise.all([tabs, home])
    .then(() => pause(UNTIL_CARD))
    // These must already be there if the connection is lost, to say so and to show the ID card.
    .then(() =>
      Promise.all([SIGNED_IN.defaultErrorMessage(), loadCard().then(({ loadPages }) => loadPages())]),
    )
    .catch(() => {});
  // The first formatted amount takes a device much longer than all others.
  formatMoney(0);
  return tabs.then(
    () => true,
    () => false,
  );
}

/** The signed-out and the signed-in side. The code of the second loads while the member signs in. */
export function AppNavigation() {
  const store = useStore<object>();
  const texts = useTexts('general');
  const [initialState] = useState(() => pagesLeft(store.getState()));
  const askToSignOut = () =>
    confirmSignOut(store.dispatch, {
      origin: 'loginExpired',
      title: texts.logout,
      message: texts.logoutQuestion,
      no: texts.cancel,
      yes: texts.logoutYes,
    });
  // Unhandled back presses go back one page. On phones they never close the app, and at home they ask first.
  useHardwareBack(() => {
    if (NavigationService.getRouteName() === 'home') askToSignOut();
    else if (navigationRef.isReady() && (navigationRef.canGoBack() || isPlanEntered(store.getState())))
      leavePage(store, navigationRef.getCurrentRoute()?.params);
    else return !mayLeaveApp;
    return true;
  });
  return (
    <NavigationContainer
      ref={holdNavigation}
      initialState={initialState}
      onStateChange={pages => {
        keepPages(pages);
        showAddress(addressOf(pages));
      }}
      documentTitle={{ enabled: false }}
    >
      <Root.Navigator screenOptions={{ headerShown: false, gestureEnabled: false }}>
        <Root.Screen name="LoginStack">
          {() => (
            <HomeAheadContext value={loadHomeAhead}>
              <RouteStack routes={SIGNED_OUT} />
            </HomeAheadContext>
          )}
        </Root.Screen>
        <Root.Screen name="PrimaryStack">{() => <Loaded load={loadMainTabs} props={{}} />}</Root.Screen>
      </Root.Navigator>
    </NavigationContainer>
  );
}
