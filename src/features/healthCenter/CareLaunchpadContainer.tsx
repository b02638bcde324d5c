import { FeatureHost } from '@/module/FeatureHost';
import { layouts } from './screens';

/** The paths by which links know the screens. */
const SCREENS: Readonly<Record<string, string>> = {
  '/healthAndWellness': 'healthAndWellness',
  '/careplan': 'careChecklist',
  '/conditionWellness': 'careAndCondition',
};

interface CareLaunchpadParams {
  screen?: string;
  /** Health and wellness opens at its films, mental health at its programs. */
  scrollToWellnessVideo?: boolean;
  navigateToAvailablePrograms?: boolean;
}

export default function CareLaunchpadContainer({ screen = '', ...params }: CareLaunchpadParams) {
  return (
    <FeatureHost
      name="CareLaunchpad"
      layouts={layouts}
      link={{}}
      layoutOf={() => 'digital'}
      screen={SCREENS[screen] ?? screen}
      params={params}
    />
  );
}
