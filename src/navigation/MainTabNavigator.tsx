import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { RouteStack } from './RouteStack';
import { SIGNED_IN } from './routes';

const Tab = createBottomTabNavigator();

/** The signed-in side: one tab that holds every route, under a tab bar of our own. */
export default function MainTabNavigator() {
  return (
    <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={() => null}>
      <Tab.Screen name="dashboard">{() => <RouteStack routes={SIGNED_IN} />}</Tab.Screen>
    </Tab.Navigator>
  );
}
