import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useAskAgain } from '@/components/page/useAskAgain';
import { careManagement, nextCallOf, wasMissed } from '@/member/careManagement';
import type { ScheduledCall } from '@/services/member/careManagement';

/**
 * The call that the member moves: handed over, one of those that are arranged, or simply the next. A nurse makes one call
 * at a time, so that whoever arranges another one gives up the one before, and has to see it.
 */
export function useCallToMove(appointmentId?: string, handedOver?: ScheduledCall) {
  const { dispatch } = useStore();
  const calls = useSelector((root: object) => careManagement.read(root).scheduledCallsSuccess);
  const hasFailed = useSelector((root: object) => Boolean(careManagement.read(root).scheduledCallsError));
  const isMissing = !handedOver && !calls;
  const ask = () => dispatch(careManagement.actions.actionScheduledCallsRequest());
  const start = useEffectEvent(ask);
  useEffect(() => {
    if (isMissing) void start();
  }, [isMissing]);
  const isUnknown = isMissing && hasFailed;
  useAskAgain(isUnknown ? 'failed' : 'shown', ask);
  const named = calls?.data?.find(call => appointmentId && call.appointmentId === appointmentId);
  const call = handedOver ?? named ?? nextCallOf(calls?.data);
  return {
    // A time that has passed is nobody's to keep.
    call: call && wasMissed(call) ? undefined : call,
    /** Asks once more, where nobody knows whether there is one. */
    askAgain: isUnknown ? ask : undefined,
  };
}
