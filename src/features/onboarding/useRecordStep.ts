import { useStore } from 'react-redux';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { recordTime } from '@/services/recordTime';
import type { StepEvent } from './events';
import { getBenefitsType } from './selectors';
import { unboxYourPlan } from './state';

interface RecordRules {
  /** For pages that log the time in another format. */
  writeTime?: () => string;
  /** On the home, only the step is logged. */
  isAtHome?: boolean;
}

export const stepRecord = (
  root: object,
  event: StepEvent | undefined,
  { writeTime = recordTime, isAtHome }: RecordRules,
) => ({
  ...event,
  eventRecordTimestamp: writeTime(),
  additionalAttributes: isAtHome ? {} : { usageTypeFlag: getBenefitsType(root) ?? '' },
});

/** People who only look at a member's plan can open the onboarding, but their steps aren't logged for the member. */
const isTheirs = (root: object, event: StepEvent | undefined) =>
  event?.subCapability === 'DASHBOARD' || !mayOnlyLook(root);

/** Logs the progress of a new member. The plan uses this to continue at the right place on any device. */
export function useRecordStep<Step extends string>(
  events: () => readonly StepEvent<Step>[],
  rules: RecordRules = {},
) {
  const { dispatch, getState } = useStore<object>();
  return (step: Step) => {
    const event = events().find(({ subSubCapability }) => subSubCapability === step);
    if (isTheirs(getState(), event))
      dispatch(unboxYourPlan.actions.postRecordEventRequest(stepRecord(getState(), event, rules)));
    return event ?? {};
  };
}
