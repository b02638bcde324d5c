import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import { FeatureModule } from '@/module/FeatureModule';
import { settings } from '@/session/settings';
import { layouts } from './screens';
import { getHomeLayout } from './selectors';
import { useArrival } from './useArrival';

interface HomeParams {
  /** A generation other than the member's own, which a link may request. */
  layout?: string;
  screen?: string;
  /** The home was placed below another page, and still has its earlier content. */
  routeReset?: boolean;
}

/** Loads the homes that nearly all members have. */
export const loadAhead = () => Promise.all([layouts.navredesign.Dashboard(), layouts.dashboard.Dashboard()]);

export default function DashboardContainer({ layout, screen, routeReset = false }: HomeParams) {
  const { dispatch, getState } = useStore<object>();
  // An open home never changes its generation.
  const [shown] = useState(() =>
    layout && Object.hasOwn(layouts, layout) ? { layout, screen } : { layout: getHomeLayout(getState()) },
  );
  useArrival(shown.layout, routeReset);
  // Another page may have hidden the tab bar, so the home shows it again.
  useFocusEffect(
    useCallback(() => {
      dispatch(settings.actions.showBottomTabBarReducer(true));
    }, [dispatch]),
  );
  return <FeatureModule name="Dashboard" layouts={layouts} {...shown} />;
}
