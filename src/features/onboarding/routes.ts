import { coming } from '@/module/coming';

interface OnboardingParams {
  /** Without one, the list of first steps opens. */
  screen?: 'UnBoxYourPlan' | 'Questionary' | 'AccountSetup' | 'ExploreMyPlan' | 'HRA';
  enableCareManagement?: boolean;
}

export const routes = {
  unboxYourPlan: coming<OnboardingParams>(),
  /** Where new Medicare members start. */
  onBoarding: coming(),
};
