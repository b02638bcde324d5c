import { useSelector } from 'react-redux';
import { NurseCallCard } from '@/components/outside/NurseCallCard';
import { useGoToPage } from '@/links/useGoToPage';
import { careManagement } from '@/member/careManagement';
import { mayOnlyLook } from '@/member/memberInfo';
import { useTexts } from '@/member/texts';
import { HomePart } from '../HomePart';
import { getCallState, getNextCall } from '../partContents';

/** The next call that a nurse makes to the member. */
export function NurseCall() {
  const { missingCall } = useTexts('dashboard');
  const state = useSelector(getCallState);
  const call = useSelector(getNextCall);
  const isLooking = useSelector(mayOnlyLook);
  const goToPage = useGoToPage();
  const edit = () => goToPage({ on: 'careManagement', appointmentId: call?.appointmentId });
  return (
    <HomePart
      state={state}
      missing={missingCall}
      request={careManagement.actions.actionScheduledCallsRequest}
    >
      {call ? <NurseCallCard call={call} page="DASHBOARD" onEdit={isLooking ? undefined : edit} /> : null}
    </HomePart>
  );
}
