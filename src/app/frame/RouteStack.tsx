import type { ParamListBase, StackNavigationState } from '@react-navigation/native';
import type { ReactElement, ReactNode } from 'react';
import { Loaded } from '@/module/Loaded';
import type { Load } from '@/native/page/useCode';
import { createPageStack } from '@/navigation/pageStack';
import { WayBackContext } from '@/navigation/WayBackContext';

const Stack = createPageStack();

/** There is only one home and one choice of plans: links to them return to the page that is already open. */
const SINGLE = ['home', 'interstitial'];

/** Other routes with different parameters are new pages: a doctor opened from a doctor, for example. */
const pageOf =
  (name: string) =>
  ({ params = {} }: { params?: object }) =>
    SINGLE.includes(name) ? name : JSON.stringify(params);

interface RouteStackProps {
  routes: Readonly<Record<string, Load>>;
  /** Draws what surrounds the pages. */
  frame?: (stack: { state: StackNavigationState<ParamListBase>; children: ReactNode }) => ReactElement;
}

/** A stack of routes whose screens load when they first open. The screens draw their own headers. */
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
