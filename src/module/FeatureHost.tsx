import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { Params } from '@/navigation/moduleStack';
import { sendScreenView } from '@/services/analytics';
import { FeatureModule, type Layouts } from './FeatureModule';

/** A link may ask for another generation than the member's own, and only then for any of its screens. */
export interface LinkedLayout {
  layout?: string;
  screen?: string;
}

export interface FeatureHostProps {
  name: string;
  layouts: Layouts;
  /** The parameters of the route. */
  link: LinkedLayout;
  /** The member's own generation. */
  layoutOf: (root: object) => string;
  /** The screen that opens in it, instead of the first. */
  screen?: string;
  params?: Params;
  /** For generations whose screens are counted one by one, as pages of their own. */
  countsScreens?: boolean;
}

/** What a route shows: its feature, which keeps the generation and the screen that it opened with. */
export function FeatureHost({ link, layoutOf, screen, countsScreens, ...module }: FeatureHostProps) {
  const { getState } = useStore<object>();
  const route = useRoute();
  useEffect(() => {
    performance.mark?.(`route ${route.name}`);
    sendScreenView(route.name);
  }, [route.name]);
  const [opened] = useState(() =>
    link.layout && link.layout in module.layouts ? link : { layout: layoutOf(getState()), screen },
  );
  return (
    <FeatureModule {...module} layout="" {...opened} onOpen={countsScreens ? sendScreenView : undefined} />
  );
}
