/*
 * Runs the closing work of a task when its last page opens, and returns the handler for the button
 * to the home. On mount it marks the task as completed in the store, records the step, sends the
 * experience event and asks for the onboarding data again. If that leaves nothing open, it also
 * dispatches tellAllDone. A kept flag stops a repeat, and members who may only look don't trigger
 * any of this.
 */
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { getOrvStatus } from '@/member/plan/contracts';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useExperience } from '@/member/useExperience';
import { NavigationService } from '@/navigation/NavigationService';
import { useKeptState } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { isTaskSettled } from '../selectors';
import { unboxYourPlan } from '../state';
import { FINISHED, type Finished } from '../useHandOffs';
import { useRecordStep } from '../useRecordStep';
import { tellAllDone } from './tellAllDone';

const { accountSetUpCompleted, exploreMyPlanCompleted, healthSurveyCompleted, ubypInitRequest } =
  unboxYourPlan.actions;

/** The assessment is completed on its own page, before this one opens. */
const ENDINGS = {
  healthSurvey: { complete: healthSurveyCompleted, step: 'HEALTH_SURVEY_COMPLETED', name: 'health_survey' },
  exploreMyPlan: {
    complete: exploreMyPlanCompleted,
    step: 'EXPLORE_MY_PLAN_COMPLETED',
    name: 'explore_my_plan',
  },
  accountSetup: { complete: accountSetUpCompleted, step: 'ACCOUNT_SETUP_COMPLETED', name: 'account_set_up' },
  HRASurvey: undefined,
} as const satisfies Record<Finished, object | undefined>;

/**
 * Choosing a doctor isn't among them, so an open SELECT_MY_PCP doesn't hold back the report that
 * all is done.
 */
const TASKS = ['ACCOUNT_SET_UP', 'EXPLORE_MY_PLAN', 'HEALTH_SURVEY'] as const;

/** The names for the button to the home: the event, and the screen view for members with Medicare. */
const WAYS_HOME: Readonly<Record<Finished, readonly [event: string, medicareView: string]>> = {
  healthSurvey: ['ubyp_complete_survey', 'Unbox Account | All Set'],
  HRASurvey: ['ubyp_complete_survey', 'Unbox HRA (ORV) | All Set'],
  exploreMyPlan: ['ubyp_complete_explore', 'Unbox HRA (ORV) | All Set'],
  accountSetup: ['ubyp_complete_account', 'Unbox Account (ORV) | All Set'],
};

/** Marks a task as completed, once per visit, and tells the plan. The member's answers aren't included. */
export function useEnding(comingFrom: Finished) {
  // The store is read at the moment of need instead of through a selector, so the code below can
  // see the state after its own dispatches.
  const { dispatch, getState } = useStore<object>();
  const { sendExperience } = useExperience('Unbox');
  const { events, writeTime } = FINISHED[comingFrom];
  const record = useRecordStep(events, { writeTime });
  const [isTold, setTold] = useKeptState('ending told', false);

  // An effect event sees the current props and state without being a dependency, so the effect can
  // run on mount alone. HRASurvey has no ending and returns early, before the flag is set.
  const end = useEffectEvent(() => {
    const ending = ENDINGS[comingFrom];
    if (isTold || !ending || mayOnlyLook(getState())) return;
    setTold(true);
    const { complete, step, name } = ending;
    dispatch(complete(true));
    record(step);
    sendExperience({ eventType: step.toLowerCase(), name, type: 'other', region: 'ubyp' });
    // This must come after complete(true) is dispatched. State read earlier would not yet count
    // the task that was just finished.
    const root = getState();
    // Members with Medicare are excluded. For others, finishing the survey with the account and
    // the tour already settled reports the end, but arriving from accountSetup doesn't.
    const isAllDone = !getOrvStatus(root) && TASKS.every(task => isTaskSettled(root, task));
    if (isAllDone && comingFrom !== 'accountSetup') dispatch(tellAllDone({ writeTime }));
    dispatch(ubypInitRequest());
  });
  useEffect(() => end(), []);

  return function goHome() {
    // The event depends just on the finished task. The second name is used for Medicare, and other
    // members share one screen view whatever they finished.
    const [event, medicareView] = WAYS_HOME[comingFrom];
    record('COMPLETE_BACK_TO_DASHBOARD_CTA');
    sendEvent(event, {});
    sendScreenView(getOrvStatus(getState()) ? medicareView : 'Unbox Account | All Set');
    NavigationService.openPages({ name: 'home' });
  };
}
