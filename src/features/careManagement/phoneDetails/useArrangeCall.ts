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
  /** The call that is moved: its time is the member's own. */
  moved?: ScheduledCall;
  onArranged: () => void;
  /** Somebody else has this time now. */
  onTaken: () => void;
}

/** Arranges a call once. Whether it stands after a lost answer, the list of arranged calls tells. */
export function useArrangeCall({ wanted, moved, onArranged, onTaken }: ArrangeCall) {
  const store = useStore<object>();
  const texts = useTexts('careManagement');
  const { appointmentDate, appointmentTime, phoneNumber } = wanted;

  const hasArrived = async () => {
    const outcome = await ask(store, actions.actionScheduledCallsRequest());
    if (outcome.ended !== 'succeeded') return undefined;
    // Whoever moves a call may have changed no more than its number.
    const arranged = outcome.answer?.data?.find(
      call => isAtSameTime(call, wanted) && digitsOf(call.phoneNumber).endsWith(phoneNumber),
    );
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
    // Where none are told, nobody knows.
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
