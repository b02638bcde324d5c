import type { ParamListBase, StackNavigationState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactElement, ReactNode } from 'react';
import { type Load, Loaded, WayBackContext } from '@/module/Loaded';

const Stack = createNativeStackNavigator();

/** The page that stands in for missing features is another one for each of them. */
const featureOf = ({ params }: { params?: { feature?: string } }) => params?.feature;

interface RouteStackProps {
  routes: Readonly<Record<string, Load>>;
  /** Draws what stands around the pages. */
  frame?: (stack: { state: StackNavigationState<ParamListBase>; children: ReactNode }) => ReactElement;
}

/** A stack of routes whose screens load when they first open. They draw their own headers. */
export function RouteStack({ routes, frame }: RouteStackProps) {
  return (
    <Stack.Navigator layout={frame} screenOptions={{ headerShown: false, gestureEnabled: false }}>
      {Object.entries(routes).map(([name, load], position) => (
        <Stack.Screen key={name} name={name} getId={name === 'ComingSoonPage' ? featureOf : undefined}>
          {({ route }) => (
            <WayBackContext value={position > 0}>
              <Loaded load={load} props={route.params ?? {}} />
            </WayBackContext>
          )}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}
