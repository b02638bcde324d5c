import type { Joined } from '../joined';
import type { AccountSetupTexts } from './accountSetup';
import type { LandingTexts } from './landing';
import type { SummaryTexts } from './summary';
import type { SurveyTexts } from './survey';
import type { TaskTexts } from './tasks';
import type { TourTexts } from './tour';
import type { TourCareTexts } from './tourCare';

/** The first steps with a new plan. Each file has the texts for a part of them. */
export interface OnboardingTexts
  extends Joined<
    [TaskTexts, LandingTexts, SurveyTexts, SummaryTexts, AccountSetupTexts, TourTexts, TourCareTexts]
  > {}
