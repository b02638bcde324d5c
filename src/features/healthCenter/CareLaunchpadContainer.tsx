import { FeatureHost } from '@/module/FeatureHost';
import { layouts } from './screens';

/** The paths by which links know the screens. */
const SCREENS: Readonly<Record<string, string>> = {
  '/healthAndWellness': 'healthAndWellness',
  '/careplan': 'careChecklist',
  '/conditionWellness': 'careAndCondition',
};

export default function CareLaunchpadContainer({ screen = '' }: { screen?: string }) {
  return (
    <FeatureHost
      name="CareLaunchpad"
      layouts={layouts}
      link={{}}
      layoutOf={() => 'digital'}
      screen={SCREENS[screen] ?? screen}
    />
  );
}
