import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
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
import { leaveAll } from '@/navigation/unsent';
import { signOut } from '@/session/signOut';
import { SIGNED_IN, SIGNED_OUT } from '../routes';
import { keepPages, pagesLeft } from './pagesLeft';
import { RouteStack } from './RouteStack';

const Root = createPageStack();
const loadCard = () => import('@/features/idCard/loadAhead');
const loadMainTabs = () => import('./MainTabNavigator');

/** In milliseconds. On a quick line the home stands by then, and has the processor to itself. */
const UNTIL_CARD = 500;

/** What doesn't come now is asked for again when the home opens. */
function loadHomeAhead() {
  const home = SIGNED_IN.home().then(({ loadAhead }) => loadAhead());
  Promise.all([loadMainTabs(), home])
    .then(() => pause(UNTIL_CARD))
    // Without a connection, nobody could read that there is none, nor show their card.
    .then(() =>
      Promise.all([SIGNED_IN.defaultErrorMessage(), loadCard().then(({ loadPages }) => loadPages())]),
    )
    .catch(() => {});
  // The first figure that a device writes takes it far longer than all others.
  formatMoney(0);
}

/** Two sides, signed out and signed in. The second one's code comes while the member signs in. */
export function AppNavigation() {
  const store = useStore<object>();
  const texts = useTexts('general');
  const [initialState] = useState(() => pagesLeft(store.getState()));
  const askToSignOut = () =>
    showAlert({
      title: texts.logout,
      message: texts.logoutQuestion,
      buttons: [
        { title: texts.cancel, cancels: true },
        { title: texts.logoutYes, onPress: () => leaveAll(() => signOut(store.dispatch, 'loginExpired')) },
      ],
    });
  // A press that no screen takes goes back one page. It never closes a phone's app, and at home it asks first.
  useHardwareBack(() => {
    if (NavigationService.getRouteName() === 'home') askToSignOut();
    else if (navigationRef.isReady() && navigationRef.canGoBack())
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
