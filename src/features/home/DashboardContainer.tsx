import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import { FeatureModule } from '@/module/FeatureModule';
import { settings } from '@/session/settings';
import { layouts } from './screens';
import { getHomeLayout } from './selectors';
import { useArrival } from './useArrival';

interface HomeParams {
  /** Another generation than the member's own, such as a link may ask for. */
  layout?: string;
  screen?: string;
  /** It was put beneath another page, and has what it had before. */
  routeReset?: boolean;
}

/** Nearly all members get one of these homes. */
export const loadAhead = () => Promise.all([layouts.navredesign.Dashboard(), layouts.dashboard.Dashboard()]);

export default function DashboardContainer({ layout, screen, routeReset = false }: HomeParams) {
  const { dispatch, getState } = useStore<object>();
  // A home keeps its generation for as long as it is open.
  const [shown] = useState(() =>
    layout && Object.hasOwn(layouts, layout) ? { layout, screen } : { layout: getHomeLayout(getState()) },
  );
  useArrival(shown.layout, routeReset);
  // Whatever page hid the tab bar, it is there when the member comes back.
  useFocusEffect(
    useCallback(() => {
      dispatch(settings.actions.showBottomTabBarReducer(true));
    }, [dispatch]),
  );
  return <FeatureModule name="Dashboard" layouts={layouts} {...shown} />;
}
