import { flow } from '@/slices/flowMiddleware';
import { makeSlice } from '@/slices/makeSlice';
import { choiceCalls } from './account/choiceCalls';
import { codeCalls } from './account/codeCalls';
import { contactCalls } from './account/contactCalls';
import { emptyFieldsIn, formCalls } from './account/formCalls';
import { paperCalls } from './account/paperCalls';
import { personCalls } from './account/personCalls';

/** What the plan knows about the member personally, and what of it they may change. */
export const myAccount = makeSlice(
  'myAccount',
  {
    state: {
      /** Signals a change to pages that show emergency contacts. */
      emergencyContactValue: null as string | null,
    },
    calls: { ...contactCalls, ...codeCalls, ...personCalls, ...choiceCalls, ...paperCalls, ...formCalls },
    shared: ['addedOrUpdatedEmergencyContact'],
  },
  { addedOrUpdatedEmergencyContact: 'emergencyContactValue' },
);

const { actionNavigateToBackRequest, actionNavigateToBackSuccess, actionNavigateToBackFailure } =
  myAccount.actions;

flow(actionNavigateToBackRequest, async (form, { dispatch }) => {
  const failure = emptyFieldsIn(form);
  dispatch(failure ? actionNavigateToBackFailure(failure) : actionNavigateToBackSuccess(true));
  return failure ? { ended: 'failed', failure } : undefined;
});
