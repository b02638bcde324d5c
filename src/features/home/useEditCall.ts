import { useSelector } from 'react-redux';
import { useGoToPage } from '@/links/useGoToPage';
import { mayOnlyLook } from '@/member/memberInfo';
import type { ScheduledCall } from '@/services/member/careManagement';

/** Leads to where the call can be moved or called off; nothing for who may only look. */
export function useEditCall(call: ScheduledCall | undefined) {
  const isLooking = useSelector(mayOnlyLook);
  const goToPage = useGoToPage();
  return isLooking
    ? undefined
    : () => void goToPage({ on: 'careManagement', appointmentId: call?.appointmentId });
}
