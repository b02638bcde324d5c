import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { Loaded } from '@/framework/module/Loaded';
import { navigationRef } from './NavigationService';
import { RouteStack } from './RouteStack';
import { SIGNED_OUT } from './routes';

const Root = createNativeStackNavigator();
const loadMainTabs = () => import('./MainTabNavigator');

/** Two sides, signed out and signed in. The second one's code comes after sign-in. */
export function AppNavigation() {
  useEffect(() => {
    // The phone's back button never closes the app: a press that no screen handles ends here.
    const listener = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => listener.remove();
  }, []);
  return (
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator screenOptions={{ headerShown: false, gestureEnabled: false }}>
        <Root.Screen name="LoginStack">{() => <RouteStack routes={SIGNED_OUT} />}</Root.Screen>
        <Root.Screen name="PrimaryStack">{() => <Loaded load={loadMainTabs} props={{}} />}</Root.Screen>
      </Root.Navigator>
    </NavigationContainer>
  );
}
