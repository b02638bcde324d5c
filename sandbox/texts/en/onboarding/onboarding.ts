import type { OnboardingTexts } from '../../../../src/texts/onboarding/onboarding';
import { accountSetup } from './accountSetup';
import { landing } from './landing';
import { summary } from './summary';
import { survey } from './survey';
import { tasks } from './tasks';
import { tour } from './tour';
import { tourCare } from './tourCare';

export const unBoxYourPlan: OnboardingTexts = {
  ...tasks,
  ...landing,
  ...survey,
  ...summary,
  ...accountSetup,
  ...tour,
  ...tourCare,
};
