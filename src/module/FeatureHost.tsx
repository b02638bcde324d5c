import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { Params } from '@/navigation/moduleStack';
import { sendScreenView } from '@/services/analytics';
import { FeatureModule, type Layouts } from './FeatureModule';

/** Only a link that asks for a certain generation may also choose any of its screens. */
export interface LinkedLayout {
  layout?: string;
  screen?: string;
}

export interface FeatureHostProps {
  name: string;
  layouts: Layouts;
  /** The route's parameters. */
  link: LinkedLayout;
  /** The member's own generation. */
  layoutOf: (root: object) => string;
  /** The screen of that generation to open instead of the first one. */
  screen?: string;
  params?: Params;
  /** For generations whose screens are counted individually in the statistics, like pages. */
  countsScreens?: boolean;
}

/** What a route shows: its feature, in the generation and at the screen with which it was opened. */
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
