import { useStore } from 'react-redux';
import { useSending } from '@/components/form/useSending';
import { digitsOf } from '@/format/digits';
import { careManagement, isAtSameTime } from '@/member/careManagement';
import { useTexts } from '@/member/texts';
import type { ScheduledCall, ScheduleSlot } from '@/services/member/careManagement';
import { ask } from '@/slices/flowMiddleware';
import { startOf } from '../scheduler/days';

const { actions } = careManagement;

interface ArrangeCall {
  wanted: ScheduledCall;
  /** The call to reschedule. Its time still belongs to the member. */
  moved?: ScheduledCall;
  onArranged: () => void;
  /** Called if somebody else has taken the time. */
  onTaken: () => void;
}

/** Schedules a call only once. If the answer is lost, the list of scheduled calls shows whether it worked. */
export function useArrangeCall({ wanted, moved, onArranged, onTaken }: ArrangeCall) {
  const store = useStore<object>();
  const texts = useTexts('careManagement');
  const { appointmentDate, appointmentTime, phoneNumber } = wanted;

  const hasArrived = async () => {
    const outcome = await ask(store, actions.actionScheduledCallsRequest());
    if (outcome.ended !== 'succeeded') return undefined;
    // A new time is proof enough: the plan may keep the number that the member chose, whatever a helper enters.
    const isProof = (call: ScheduledCall) =>
      !isAtSameTime(wanted, moved) || digitsOf(call.phoneNumber).endsWith(phoneNumber);
    const arranged = outcome.answer?.data?.find(call => isAtSameTime(call, wanted) && isProof(call));
    if (arranged) store.dispatch(actions.actionScheduleCallSuccess({ data: arranged }));
    return arranged !== undefined;
  };
  const isTaken = async () => {
    if (isAtSameTime(wanted, moved)) return false;
    const outcome = await ask(store, actions.actionNurseHoursRequest(startOf(appointmentDate)));
    if (outcome.ended !== 'succeeded') return false;
    const isFree = ({ time, label, available }: ScheduleSlot) =>
      available && (time || label) === appointmentTime;
    const { scheduleTimes = [] } = outcome.answer?.data ?? {};
    // An empty list doesn't say whether the time is taken.
    return scheduleTimes.length > 0 && !scheduleTimes.some(isFree);
  };
  return useSending(actions.actionScheduleCallRequest, {
    isWritten: true,
    words: { sent: texts.scheduledCall, refused: texts.notArranged, unknown: texts.maybeArranged },
    hasArrived,
    succeeded: onArranged,
    failed: async end => {
      if (end === 'refused' && (await isTaken())) onTaken();
    },
  });
}
