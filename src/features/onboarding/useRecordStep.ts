import { useStore } from 'react-redux';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { recordTime } from '@/services/recordTime';
import type { StepEvent } from './events';
import { getBenefitsType } from './selectors';
import { unboxYourPlan } from './state';

interface RecordRules {
  /** For pages that write the time out. */
  writeTime?: () => string;
  /** The home tells no more than the step. */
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

/** Who only looks after a member may visit their first steps, but takes none of them in their name. */
const isTheirs = (root: object, event: StepEvent | undefined) =>
  event?.subCapability === 'DASHBOARD' || !mayOnlyLook(root);

/** Tells the plan how a new member gets on: it knows from this where they go on, on whichever device. */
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
