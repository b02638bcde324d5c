import { useSelector } from 'react-redux';
import { careManagement } from '@/member/careManagement';
import { useTexts } from '@/member/texts';
import { HomePart } from '../HomePart';
import { getCallState, getNextCall } from '../partContents';
import { NextCall } from './NextCall';

/** The next call that a nurse makes to the member, unless the first card tells it already. */
export function NurseCall() {
  const { missingCall } = useTexts('dashboard');
  const state = useSelector(getCallState);
  const call = useSelector(getNextCall);
  return (
    <HomePart
      state={state}
      missing={missingCall}
      request={careManagement.actions.actionScheduledCallsRequest}
    >
      {call ? <NextCall call={call} /> : null}
    </HomePart>
  );
}
