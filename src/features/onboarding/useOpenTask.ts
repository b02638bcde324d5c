/*
 * Gives one function for each task of the onboarding, which opens the page where that task is
 * done.
 */
import { useStore } from 'react-redux';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import type { OnboardingScreens } from './screens';
import { getSurveyTarget } from './selectors';

/** Opens the tasks that have their pages in this feature. */
export function useOpenTask() {
  const { getState } = useStore<object>();
  const { navigate } = useModule<OnboardingScreens>();
  return {
    ACCOUNT_SET_UP: () => navigate('AccountSetup'),
    EXPLORE_MY_PLAN: () => navigate('ExploreMyPlan'),
    HEALTH_SURVEY: () => {
      // Read when the task is opened, so the latest state decides. Assessments are a module of
      // their own; other targets are screens of this one.
      const target = getSurveyTarget(getState());
      if (target === 'assessments') NavigationService.navigate('assessments', { type: 'openHRA' });
      else navigate(target);
    },
  };
}
