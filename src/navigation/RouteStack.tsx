import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type Load, Loaded } from '@/framework/module/Loaded';

const Stack = createNativeStackNavigator();

/** A stack of routes whose screens load when they first open. They draw their own headers. */
export function RouteStack({ routes }: { routes: Readonly<Record<string, Load>> }) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, gestureEnabled: false }}>
      {Object.entries(routes).map(([name, load]) => (
        <Stack.Screen key={name} name={name}>
          {({ route }) => <Loaded load={load} props={route.params ?? {}} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}
