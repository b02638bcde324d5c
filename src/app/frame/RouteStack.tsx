import type { ParamListBase, StackNavigationState } from '@react-navigation/native';
import type { ReactElement, ReactNode } from 'react';
import { Loaded } from '@/module/Loaded';
import type { Load } from '@/native/page/useCode';
import { createPageStack } from '@/navigation/pageStack';
import { WayBackContext } from '@/navigation/WayBackContext';

const Stack = createPageStack();

/** There is one home, and one choice of plans: whatever leads there finds the page that is open already. */
const SINGLE = ['home', 'interstitial'];

/** Any other route opened with other parameters is another page: a doctor opened from a doctor, a claim from a claim. */
const pageOf =
  (name: string) =>
  ({ params = {} }: { params?: object }) =>
    SINGLE.includes(name) ? name : JSON.stringify(params);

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
        <Stack.Screen key={name} name={name} getId={pageOf(name)}>
          {({ route }) => (
            <WayBackContext value={position > 0}>
              <Loaded name={name} load={load} props={route.params ?? {}} />
            </WayBackContext>
          )}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}
