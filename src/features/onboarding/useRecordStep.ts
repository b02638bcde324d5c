import { useStore } from 'react-redux';
import { mayOnlyLook } from '@/member/memberInfo';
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

/**
 * Tells the plan how a new member gets on: it knows from this where they go on, on whichever device. Whoever only looks at
 * somebody's plan takes none of their steps.
 */
export function useRecordStep<Step extends string>(
  events: () => readonly StepEvent<Step>[],
  { writeTime = recordTime, isAtHome }: RecordRules = {},
) {
  const { dispatch, getState } = useStore<object>();
  return (step: Step) => {
    const event = events().find(({ subSubCapability }) => subSubCapability === step);
    if (mayOnlyLook(getState())) return event ?? {};
    dispatch(
      unboxYourPlan.actions.postRecordEventRequest({
        ...event,
        eventRecordTimestamp: writeTime(),
        additionalAttributes: isAtHome ? {} : { usageTypeFlag: getBenefitsType(getState()) ?? '' },
      }),
    );
    return event ?? {};
  };
}
