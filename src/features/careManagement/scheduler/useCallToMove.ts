import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { careManagement } from '@/member/careManagement';
import type { ScheduledCall } from '@/services/member/careManagement';

/** The call that the member wants to move: handed over, or one of those that are arranged. */
export function useCallToMove(appointmentId?: string, handedOver?: ScheduledCall) {
  const { dispatch } = useStore();
  const calls = useSelector((root: object) => careManagement.read(root).scheduledCallsSuccess);
  const isMissing = Boolean(appointmentId) && !handedOver && !calls;
  useEffect(() => {
    if (isMissing) dispatch(careManagement.actions.actionScheduledCallsRequest());
  }, [isMissing, dispatch]);
  return handedOver ?? calls?.data?.find(call => appointmentId && call.appointmentId === appointmentId);
}
