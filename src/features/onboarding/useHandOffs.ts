import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import { writtenRecordTime } from '@/services/recordTime';
import {
  getAccountSetupItems,
  getExploreMyPlanItems,
  getHealthSurveyItems,
  getSummaryPageItems,
  type StepEvent,
  type StepOf,
} from './events';
import { useOpenTask } from './useOpenTask';
import { useRecordStep } from './useRecordStep';

/** The task that has just been completed, as named by its last page. */
export type Finished = 'healthSurvey' | 'HRASurvey' | 'accountSetup' | 'exploreMyPlan';

type OwnStep = StepOf<
  typeof getHealthSurveyItems | typeof getAccountSetupItems | typeof getExploreMyPlanItems
>;

/** The name of each task in events, with its own list of steps. */
export const FINISHED: Readonly<
  Record<
    Finished,
    {
      ctaType: string;
      events: () => readonly StepEvent<OwnStep>[];
      writeTime?: () => string;
    }
  >
> = {
  healthSurvey: {
    ctaType: 'UBYP Questionnaire',
    events: getHealthSurveyItems,
    writeTime: writtenRecordTime,
  },
  HRASurvey: { ctaType: 'UBYP Health Risk Assessment', events: getHealthSurveyItems },
  accountSetup: { ctaType: 'UBYP Account Setup', events: getAccountSetupItems },
  exploreMyPlan: { ctaType: 'UBYP Explore My Plan', events: getExploreMyPlanItems },
};

/** Leads from the end of one task to the next. */
export function useHandOffs(comingFrom: Finished) {
  const open = useOpenTask();
  const { ctaType, events, writeTime } = FINISHED[comingFrom];
  const recordOwn = useRecordStep(events, { writeTime });
  const record = useRecordStep(getSummaryPageItems, { writeTime });
  const count = (name: string) => sendEvent('cta_click', { cta_name: name, cta_type: ctaType });

  return {
    exploreMyPlan: () => {
      count('Explore My Plan');
      open.EXPLORE_MY_PLAN();
      recordOwn('EXPLORE_MY_PLAN_CTA');
    },
    accountSetup: () => {
      count('Account Setup');
      open.ACCOUNT_SET_UP();
      record('COMPLETE_ACCOUNT_SETUP_CTA');
    },
    healthSurvey: () => {
      count('Health Survey');
      open.HEALTH_SURVEY();
      record('COMPLETE_HEALTH_SURVEY_CTA');
    },
    /** Pressing the button isn't enough to complete this task: the member must choose a doctor. */
    primaryCarePhysician: () => {
      // The event has this spelling.
      count('Primary Care Physicain');
      NavigationService.navigate('careTeam', { screen: 'addPcp' });
      record('COMPLETE_PCP_CTA');
    },
  };
}
