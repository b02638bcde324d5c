/*
 * Connects the card for a nurse's call to the store and to navigation: editing opens care
 * management with the call's appointment ID.
 */
import { useSelector } from 'react-redux';
import { NurseCallCard } from '@/components/outside/NurseCallCard';
import { useGoToPage } from '@/links/useGoToPage';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import type { ScheduledCall } from '@/services/member/careManagement';

interface NextCallProps {
  call: ScheduledCall;
  isRow?: boolean;
}

/** A nurse's call, for all places on the home that show it. */
export function NextCall({ call, isRow }: NextCallProps) {
  const isLooking = useSelector(mayOnlyLook);
  const goToPage = useGoToPage();
  const edit = () => goToPage({ on: 'careManagement', appointmentId: call.appointmentId });
  // People who may only look get undefined instead of a handler, so they can't start an edit from
  // here.
  return <NurseCallCard call={call} page="DASHBOARD" isRow={isRow} onEdit={isLooking ? undefined : edit} />;
}
