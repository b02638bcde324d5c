import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useAskAgain } from '@/components/page/useAskAgain';
import { careManagement, nextCallOf, wasMissed } from '@/member/careManagement';
import type { ScheduledCall } from '@/services/member/careManagement';

/**
 * The call to reschedule: the given one, the one with this id, or the next one. Members can only have one call at a
 * time, so scheduling another replaces it, and they must see that.
 */
export function useCallToMove(appointmentId?: string, handedOver?: ScheduledCall) {
  const { dispatch } = useStore();
  const calls = useSelector((root: object) => careManagement.read(root).scheduledCallsSuccess);
  const hasFailed = useSelector((root: object) => Boolean(careManagement.read(root).scheduledCallsError));
  const isMissing = !handedOver && !calls;
  const ask = () => dispatch(careManagement.actions.actionScheduledCallsRequest());
  const start = useEffectEvent(ask);
  // The call may have moved to another number since, for instance because somebody can no longer help.
  useEffect(() => void start(), []);
  const isUnknown = isMissing && hasFailed;
  useAskAgain(isUnknown ? 'failed' : 'shown', ask);
  const id = appointmentId ?? handedOver?.appointmentId;
  const named = calls?.data?.find(call => id && call.appointmentId === id);
  const call = named ?? handedOver ?? nextCallOf(calls?.data);
  return {
    // A time in the past can't be kept.
    call: call && wasMissed(call) ? undefined : call,
    /** Nobody knows yet whether there is a call, which a new one would replace. */
    isAwaited: isMissing && !hasFailed,
    /** Loads the calls again. Set only if they failed to load. */
    askAgain: isUnknown ? ask : undefined,
  };
}
