import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { leavePage } from '@/components/page/leavePage';
import { useTexts } from '@/member/texts';
import { Loaded } from '@/module/Loaded';
import { mayLeaveApp, useHardwareBack } from '@/native/useHardwareBack';
import { NavigationService, navigationRef } from '@/navigation/NavigationService';
import { leaveAll } from '@/navigation/unsent';
import { signOut } from '@/session/signOut';
import { SIGNED_OUT } from '../routes';
import { RouteStack } from './RouteStack';

const Root = createNativeStackNavigator();
const loadMainTabs = () => import('./MainTabNavigator');

/** Two sides, signed out and signed in. The second one's code comes after sign-in. */
export function AppNavigation() {
  const store = useStore<object>();
  const texts = useTexts('general');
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
    <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
      <Root.Navigator screenOptions={{ headerShown: false, gestureEnabled: false }}>
        <Root.Screen name="LoginStack">{() => <RouteStack routes={SIGNED_OUT} />}</Root.Screen>
        <Root.Screen name="PrimaryStack">{() => <Loaded load={loadMainTabs} props={{}} />}</Root.Screen>
      </Root.Navigator>
    </NavigationContainer>
  );
}
