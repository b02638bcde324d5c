/*
 * Hands HomePart the state of the scheduled calls, the text for when they are missing and the
 * action that requests them.
 */
import { useSelector } from 'react-redux';
import { careManagement } from '@/member/careManagement';
import { useTexts } from '@/member/texts';
import { HomePart } from '../HomePart';
import { getCallState, getNextCall } from '../partContents';
import { NextCall } from './NextCall';

/** The next call from a nurse, unless it's already at the top. */
export function NurseCall() {
  const { missingCall } = useTexts('dashboard');
  const state = useSelector(getCallState);
  // May be empty even after an answer, in which case HomePart gets null as its content.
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
