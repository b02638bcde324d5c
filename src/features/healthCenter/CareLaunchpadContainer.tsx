import { FeatureHost } from '@/module/FeatureHost';
import { layouts } from './screens';

/** The paths that links use for the screens. */
const SCREENS: Readonly<Record<string, string>> = {
  '/healthAndWellness': 'healthAndWellness',
  '/careplan': 'careChecklist',
  '/conditionWellness': 'careAndCondition',
};

interface CareLaunchpadParams {
  screen?: string;
  /** Scrolls to the videos on the wellness page, or to the programs on the mental health page. */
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
