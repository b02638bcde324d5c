import { useDispatch } from 'react-redux';
import { unboxYourPlan } from '@/features/onboarding/state';
import type { EventRecord } from '@/services/member/session';
import { recordTime } from '@/services/recordTime';

/** Records what a new member did, by the name that the back end's list of events has for it. */
export function useRecordStep(events: readonly EventRecord[]) {
  const dispatch = useDispatch();
  return (name: string): EventRecord => {
    const event = events.find(({ subSubCapability }) => subSubCapability === name) ?? {};
    dispatch(
      unboxYourPlan.actions.postRecordEventRequest({
        ...event,
        eventRecordTimestamp: recordTime(),
        additionalAttributes: {},
      }),
    );
    return event;
  };
}
